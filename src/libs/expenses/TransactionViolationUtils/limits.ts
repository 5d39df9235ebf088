/*
 * Writes a limit into a violation as English currency text, and reads it back to show it in the
 * language in use. The two directions depend on each other: describeLimit takes symbol and number
 * out of text such as writeLimit makes, finds the currency with that English symbol, and formats
 * the amount anew. Text that it can't read is shown as it was stored.
 */
import CONST from '@src/constants/CONST';
import {memoize} from '@src/libs/basics/memoize';
import {
    convertToBackendAmount,
    convertToDisplayString,
    convertToFrontendAmountAsInteger,
    getCurrencyDecimals,
} from '@src/libs/formats/CurrencyUtils';
import {format, formatToParts} from '@src/libs/formats/NumberFormatUtils';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';

/**
 * "$1,234.50" gives the symbol "$"; a space after the symbol stays out of the capture. Amounts
 * with three decimals don't match.
 */
const ENGLISH_AMOUNT = /^(\D+?)\s?\d{1,3}(?:,\d{3})*(?:\.\d{2})?$/;

/** In English no two currencies share a symbol. */
const findCurrency = memoize(
    (symbol: string) =>
        Intl.supportedValuesOf('currency').find((currency) =>
            formatToParts(CONST.LOCALES.EN, 0, {style: 'currency', currency}).some(
                ({type, value}) => type === 'currency' && value === symbol,
            ),
        ),
    {monitoringName: 'findCurrency'},
);

/** A limit as violations keep it, which is in English. */
export const writeLimit = (limit: number, currency: string = CONST.CURRENCY.USD) =>
    format(CONST.LOCALES.EN, convertToFrontendAmountAsInteger(limit, currency), {
        style: 'currency',
        currency,
        maximumFractionDigits: getCurrencyDecimals(currency),
    });

/** @public */
export function getViolationAmountLimit({data}: TransactionViolation): number {
    // A violation without a limit counts as 0.
    return Number(data?.formattedLimit?.replaceAll(CONST.VIOLATION_LIMIT_REGEX, '') ?? 0);
}

/** The limit of a violation as the language in use writes it. */
export function describeLimit(violation: TransactionViolation): string {
    const written = violation.data?.formattedLimit ?? '';
    const [, symbol] = ENGLISH_AMOUNT.exec(written) ?? [];
    const currency = symbol && findCurrency(symbol);
    return currency ? convertToDisplayString(convertToBackendAmount(getViolationAmountLimit(violation)), currency) : written;
}
