/*
 * Writes numbers the way a locale does, as one text or split into typed parts such as the decimal
 * sign. Both ways draw on the same memoized formatters and use the default locale when none is
 * given.
 */
import CONST from '@src/constants/CONST';
import {memoize} from '@src/libs/basics/memoize';

/** Making a formatter costs a hundred times what using it does. */
const getNumberFormat = memoize((locale: string, options?: Intl.NumberFormatOptions) => new Intl.NumberFormat(locale, options), {
    maxSize: 10,
    monitoringName: 'NumberFormatUtils',
});

export function format(locale: string | undefined, number: number, options?: Intl.NumberFormatOptions): string {
    return getNumberFormat(locale ?? CONST.LOCALES.DEFAULT, options).format(number);
}

export function formatToParts(locale: string | undefined, number: number, options?: Intl.NumberFormatOptions): Intl.NumberFormatPart[] {
    return getNumberFormat(locale ?? CONST.LOCALES.DEFAULT, options).formatToParts(number);
}
