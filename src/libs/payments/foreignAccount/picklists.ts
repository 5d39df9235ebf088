/*
 * Turns the provider's picklists into options for a form and looks up the text of a chosen value.
 */
import CONST from '@src/constants/CONST';

type Picklist = ReadonlyArray<{name: string; stringValue: string}> | undefined;

/** The shown text of each value that can be chosen. */
export function getCorpayPicklistOptions(list: Picklist = []): Record<string, string> {
    const offered = list.filter(({stringValue}) => stringValue !== CONST.NON_USD_BANK_ACCOUNT.CORPAY_UNDEFINED_OPTION_VALUE);
    return Object.fromEntries(offered.map(({name, stringValue}) => [name, stringValue]));
}

/**
 * Gives an empty text when the list is missing or has no such name.
 */
export const displayStringValue = (list: Picklist, name: string) => list?.find((item) => item.name === name)?.stringValue ?? '';
