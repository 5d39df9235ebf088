import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';

/** The options that hold every typed word. */
export const findOptions = <Option>(options: Option[], search: string, getTexts: (option: Option) => Array<string | undefined>): Option[] =>
    tokenizedSearch(options, search, (option) => getTexts(option).map((text = '') => text));
