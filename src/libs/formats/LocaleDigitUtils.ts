import type {Locale} from '@src/languages/locales';
import {translate} from './Localize';
import {memoize} from '@src/libs/basics/memoize';
import {format, formatToParts} from './NumberFormatUtils';

const PLAIN_DIGITS = Array.from('0123456789.-,');
const DECIMAL_SEPARATOR = 10;
const GROUPING_SEPARATOR = 12;
/** Long enough to be grouped in every language. */
const GROUPED_NUMBER = 1_000_000.5;

/** How a language writes the plain digits and separators, in the same order. The minus sign stays as it is. */
const getLocaleDigits = memoize(
    (locale: Locale) => {
        const digits = PLAIN_DIGITS.map((digit, index) => (index < 10 ? format(locale, index) : digit));
        for (const {type, value} of formatToParts(locale, GROUPED_NUMBER)) {
            if (type === 'decimal') {
                digits[DECIMAL_SEPARATOR] = value;
            } else if (type === 'group') {
                digits[GROUPING_SEPARATOR] = value;
            }
        }
        return digits;
    },
    {monitoringName: 'getLocaleDigits'},
);

function convert(character: string, from: readonly string[], to: readonly string[]): string {
    const index = from.indexOf(character);
    if (index < 0) {
        throw new Error(`"${character}" must be in ${JSON.stringify(from)}`);
    }
    return to[index] ?? '';
}

/** A digit, point, comma or minus as the language writes it. Any other character is an error of the caller. */
export function toLocaleDigit(locale: Locale, digit: string): string {
    return convert(digit, PLAIN_DIGITS, getLocaleDigits(locale));
}

export function fromLocaleDigit(locale: Locale, localeDigit: string): string {
    return convert(localeDigit, getLocaleDigits(locale), PLAIN_DIGITS);
}

const WRITTEN_ORDINALS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] as const;

function getOrdinalSuffix(number: number) {
    const isTeen = Math.floor((number % 100) / 10) === 1;
    if (!isTeen && number % 10 === 1) {
        return 'one';
    }
    if (!isTeen && number % 10 === 2) {
        return 'two';
    }
    return !isTeen && number % 10 === 3 ? 'few' : 'other';
}

/** "21st"; with `isWritten` the numbers up to ten are words, such as "Third". */
export function toLocaleOrdinal(locale: Locale, number: number, isWritten = false): string {
    const written = isWritten && WRITTEN_ORDINALS.find((digits) => digits === String(number));
    if (written) {
        return translate(locale, `workflowsPage.frequencies.ordinals.${written}`);
    }
    return `${number}${translate(locale, `workflowsPage.frequencies.ordinals.${getOrdinalSuffix(number)}`)}`;
}
