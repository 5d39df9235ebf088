import {StringUtils} from '@src/libs/text/StringUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';

/** The options that hold every typed word. Accents don't count. */
export const findOptions = <Option>(options: Option[], search: string, getTexts: (option: Option) => Array<string | undefined>): Option[] =>
    tokenizedSearch(options, StringUtils.normalizeAccents(search), (option) =>
        getTexts(option).map((text) => StringUtils.normalizeAccents(text ?? '')),
    );
