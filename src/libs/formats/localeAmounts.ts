import type {Locale} from '@src/languages/locales';
import {addLeadingZero, replaceAllDigits} from './AmountInputUtils';
import {fromLocaleDigit, toLocaleDigit} from './LocaleDigitUtils';

/** The typed text in plain digits, whatever the language writes. */
export function fromLocaleAmount(text: string, locale: Locale): string {
    return addLeadingZero(replaceAllDigits(text, (character) => fromLocaleDigit(locale, character)));
}

/** Number text as the language writes it, character by character, so that the caret keeps its place. */
export function toLocaleAmount(number: string, locale: Locale): string {
    return replaceAllDigits(number, (character) => toLocaleDigit(locale, character));
}

/**
 * The number in a copied amount, which may come with its currency and in the writing of another country: "$1,234.56", "1.234,56 €".
 * Nothing when the text could mean several. Where the currency `hasThousandths`, "12.500" loses the last zero, for which amounts have
 * no place.
 */
export function readCopiedAmount(copied: string, locale: Locale, hasThousandths = false): string | undefined {
    // Languages that group with spaces have no place for the point, which beside a comma is the other separator
    const isPointOther = copied.includes(',') && toLocaleDigit(locale, '.') === ',';
    const text = fromLocaleAmount(isPointOther ? copied.replaceAll('.', toLocaleDigit(locale, ',')) : copied, locale);
    const [found = '', another] = text.match(/[.,]?\d(?:[\d.,'’\s]*\d)?/g) ?? [];
    if (!found || another) {
        return undefined;
    }
    const number = found.replaceAll(/['’\s]/g, '').replace(/^(?=[.,])/, '0');
    const signs = number.replaceAll(/\d/g, '');
    const last = signs.at(-1) ?? '';
    const isLastGrouping = signs.length > 1 ? signs.startsWith(last) : /^[1-9]\d*,\d{3}$/.test(number);
    const minus = /^\D*[-−(]/.test(text) ? '-' : '';
    if (isLastGrouping) {
        return new Set(signs).size === 1 ? minus + number.replaceAll(last, '') : undefined;
    }
    const [whole = '', fraction, ...others] = last ? number.split(last) : [number];
    if (others.length > 0) {
        return undefined;
    }
    const decimals = hasThousandths ? fraction?.replace(/^(\d\d)0$/, '$1') : fraction;
    return minus + whole.replaceAll(/[.,]/g, '') + (decimals === undefined ? '' : `.${decimals}`);
}
