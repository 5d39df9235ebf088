import {isValid, parse, startOfToday, subYears} from 'date-fns';
import CONST from '@src/constants/CONST';

function isFilledIn(value: unknown): boolean {
    if (typeof value === 'string') {
        return value.trim() !== '';
    }
    return Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null && value !== false;
}

/** What to say about the inputs of a form that must not be left out and were. */
export function getFieldRequiredErrors<Values extends object, InputID extends keyof Values & string>(
    values: Values,
    inputIDs: readonly InputID[],
): {[Name in InputID]?: string} {
    const errors: {[Name in InputID]?: string} = {};
    for (const inputID of inputIDs) {
        if (!isFilledIn(values[inputID])) {
            errors[inputID] = 'common.error.fieldRequired';
        }
    }
    return errors;
}

function readDay(text: string): Date | undefined {
    const day = parse(text, CONST.DATE.FNS_FORMAT_STRING, startOfToday());
    return isValid(day) ? day : undefined;
}

/** Whether a text such as "2024-02-29" names a day. */
export function isValidDate(text: string): boolean {
    return !!readDay(text);
}

export function isValidPastDate(text: string): boolean {
    const day = readDay(text);
    return !!day && day < startOfToday();
}

/** Whether somebody born on this day is old enough to send and receive money. */
export function meetsMinimumAgeForPayment(birthday: string): boolean {
    const day = readDay(birthday);
    return !!day && day <= subYears(startOfToday(), CONST.DATE_BIRTH.MIN_AGE_FOR_PAYMENT);
}
