import CONST from '@src/constants/CONST';
import type {OptionData} from './types';

/** What a list of people needs of an option. */
export const toPersonRow = ({text, alternateText, icons, login = '', accountID = CONST.DEFAULT_NUMBER_ID}: OptionData) => ({
    text,
    alternateText,
    icons,
    login,
    accountID,
    keyForList: login || String(accountID),
});

export type PersonRow = ReturnType<typeof toPersonRow>;
