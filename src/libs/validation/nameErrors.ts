import CONST from '@src/constants/CONST';
import {getLengthError} from './getLengthError';

/** Letters as passports have them, with the signs that join and shorten names. */
const LEGAL_NAME = /^[\p{Script=Latin}\p{M} .'’-]*$/u;

/** All that is wrong with a part of the name that others see, as texts or their keys. Lists of people part them by commas. */
export function getDisplayNameErrors(name: string): string[] {
    const words = name.toLowerCase().split(/[\s,;]+/);
    const isReserved = CONST.DISPLAY_NAME.RESERVED_NAMES.some((reserved) => words.includes(reserved.toLowerCase()));
    return [
        /[,;]/.test(name) ? 'personalDetails.error.hasInvalidCharacter' : getLengthError(name.trim().length, CONST.DISPLAY_NAME.MAX_LENGTH),
        isReserved ? 'personalDetails.error.containsReservedWord' : undefined,
    ].filter((error) => error !== undefined);
}

export const getDisplayNameError = (name: string): string | undefined => getDisplayNameErrors(name)[0];

/** What is wrong with a part of the name that stands in documents. */
export function getLegalNameError(name: string): string | undefined {
    if (!name.trim()) {
        return 'common.error.fieldRequired';
    }
    if (!LEGAL_NAME.test(name)) {
        return 'privatePersonalDetails.error.hasInvalidCharacter';
    }
    return getLengthError(name.trim().length, CONST.LEGAL_NAMES_CHARACTER_LIMIT);
}
