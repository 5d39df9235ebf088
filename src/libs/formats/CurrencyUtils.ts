import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Currency} from '@src/types/lodex/people/Profile';
import {format, formatToParts} from './NumberFormatUtils';

const DEFAULT_CURRENCY = CONST.CURRENCY.USD;
const DEFAULT_DECIMALS = 2;
const MAX_DECIMALS = 2;

type CurrencyList = Record<string, Currency>;

const getCurrencyList = (): CurrencyList => Lodex.getCached(LODEXKEYS.CURRENCY_LIST) ?? {};

/** How many decimals amounts in a currency show. A list that was stored long ago may name three, for which hundredths have no place. */
export function getCurrencyDecimals(currencyCode: string = DEFAULT_CURRENCY): number {
    return Math.min(getCurrencyList()[currencyCode]?.decimals ?? DEFAULT_DECIMALS, MAX_DECIMALS);
}

/** @public */
export function getCurrencyUnit(currencyCode: string = DEFAULT_CURRENCY): number {
    return 10 ** getCurrencyDecimals(currencyCode);
}

/** The least that a currency can show, in hundredths. */
export function getSmallestStep(currencyCode: string = DEFAULT_CURRENCY): number {
    return 10 ** Math.max(0, MAX_DECIMALS - getCurrencyDecimals(currencyCode));
}

export function getCurrencySymbol(currencyCode: string): string | undefined {
    return getCurrencyList()[currencyCode]?.symbol;
}

/** The symbol that the language in use writes for a currency. */
export function getLocalizedCurrencySymbol(currencyCode: string): string | undefined {
    const parts = formatToParts(IntlStore.getCurrentLocale(), 0, {style: 'currency', currency: currencyCode});
    return parts.find(({type}) => type === 'currency')?.value;
}

/** What stands before an amount that is typed: the symbol, with the blank that the language in use puts between the two. */
export function getAmountPrefix(currencyCode: string): string {
    const parts = formatToParts(IntlStore.getCurrentLocale(), 0, {style: 'currency', currency: currencyCode});
    const symbol = parts.find(({type}) => type === 'currency')?.value ?? '';
    return parts.some(({type}) => type === 'literal') ? `${symbol}\u00A0` : symbol;
}

export function isValidCurrencyCode(currencyCode: string): boolean {
    return Object.hasOwn(getCurrencyList(), currencyCode);
}

/** @public */
export function sanitizeCurrencyCode(currencyCode: string): string {
    return isValidCurrencyCode(currencyCode) ? currencyCode : DEFAULT_CURRENCY;
}

/** The currency that a country uses. */
export function getCurrencyKeyByCountryCode(currencies?: CurrencyList, countryCode?: string): string {
    const entry = countryCode && Object.entries(currencies ?? {}).find(([, {countries}]) => countries?.includes(countryCode));
    return entry ? entry[0] : DEFAULT_CURRENCY;
}

/** From an amount as people write it to the hundredths that are stored. */
export function convertToBackendAmount(amount: number): number {
    return Math.round(amount * 100);
}

/** From stored hundredths to an amount as people write it, rounded to what the currency shows. */
export function convertToFrontendAmountAsInteger(amount: number, currencyCode: string = DEFAULT_CURRENCY): number {
    // Adding zero keeps a rounded-away negative amount from being shown as "-0".
    return Number((Math.trunc(amount) / 100).toFixed(getCurrencyDecimals(currencyCode))) + 0;
}

/** The text that fills an amount field. */
export function convertToFrontendAmountAsString(
    amount: number | null | undefined,
    currencyCode: string = DEFAULT_CURRENCY,
    withDecimals = true,
): string {
    if (amount === null || amount === undefined) {
        return '';
    }
    return convertToFrontendAmountAsInteger(amount, currencyCode).toFixed(withDecimals ? getCurrencyDecimals(currencyCode) : 0);
}

function getFractionDigits(currencyCode: string) {
    return {minimumFractionDigits: Math.min(getCurrencyDecimals(currencyCode), MAX_DECIMALS), maximumFractionDigits: MAX_DECIMALS};
}

/** A stored amount as the language in use writes it, unless another is named: "$1,234.56". */
export function convertToDisplayString(
    amount = 0,
    currencyCode: string = DEFAULT_CURRENCY,
    shouldUseListSymbol = false,
    locale = IntlStore.getCurrentLocale(),
): string {
    const currency = currencyCode || DEFAULT_CURRENCY;
    const shown = convertToFrontendAmountAsInteger(amount, currency);
    const symbol = shouldUseListSymbol && getCurrencySymbol(currency);
    if (symbol) {
        return `${symbol}${format(locale, shown, {style: 'decimal', ...getFractionDigits(currency)})}`;
    }
    return format(locale, shown, {style: 'currency', currency, ...getFractionDigits(currency)});
}

/** Without decimals: "$1,235". */
export function convertToShortDisplayString(amount = 0, currencyCode: string = DEFAULT_CURRENCY): string {
    const currency = currencyCode || DEFAULT_CURRENCY;
    return format(IntlStore.getCurrentLocale(), convertToFrontendAmountAsInteger(amount, currency), {
        style: 'currency',
        currency,
        minimumFractionDigits: 0,
        maximumFractionDigits: 0,
    });
}

/** An amount in hundredths that may have fractions of its own, as taxes do. */
export function convertAmountToDisplayString(amount = 0, currencyCode: string = DEFAULT_CURRENCY): string {
    return format(IntlStore.getCurrentLocale(), amount / 100, {
        style: 'currency',
        currency: currencyCode || DEFAULT_CURRENCY,
        minimumFractionDigits: getCurrencyDecimals(currencyCode || DEFAULT_CURRENCY),
        maximumFractionDigits: CONST.MAX_TAX_RATE_DECIMAL_PLACES,
    });
}

export function convertToDisplayStringWithoutCurrency(amount: number, currencyCode: string = DEFAULT_CURRENCY): string {
    const currency = currencyCode || DEFAULT_CURRENCY;
    const shown = convertToFrontendAmountAsInteger(amount, currency);
    return formatToParts(IntlStore.getCurrentLocale(), shown, {style: 'currency', currency, ...getFractionDigits(currency)})
        .filter(({type, value}) => type !== 'currency' && (type !== 'literal' || value.trim() !== ''))
        .map(({value}) => value)
        .join('');
}
