import CONST from '@src/constants/CONST';
import {UNITS_PER_DOLLAR} from '@src/constants/exchangeRates';

interface Currency {
    format: Intl.NumberFormat;
    /** The least that it can show, in hundredths. */
    step: number;
}

const currencies = new Map<string, Currency>();

/** Asking a format for its decimals takes as long as formatting a hundred amounts, so that is done once. */
function readCurrency(currency: string): Currency {
    const options = {style: 'currency', currency} as const;
    // Amounts are hundredths, also in the few currencies that have thousandths
    const decimals = Math.min(new Intl.NumberFormat('en', options).resolvedOptions().maximumFractionDigits ?? 2, 2);
    const format = new Intl.NumberFormat('en', {...options, minimumFractionDigits: decimals, maximumFractionDigits: decimals});
    return {format, step: 10 ** (2 - decimals)};
}

function currencyNamed(currency: string): Currency {
    const known = currencies.get(currency) ?? readCurrency(currency);
    currencies.set(currency, known);
    return known;
}

export const isKnownCurrency = (currency: string) => Object.hasOwn(UNITS_PER_DOLLAR, currency);

/** Hundredths as people read them: "$1,234.50". */
export const formatAmount = (amount: number, currency: string) => currencyNamed(currency).format.format(amount / 100);

/** The least that a currency can show, in hundredths. */
export const smallestStep = (currency: string) => currencyNamed(currency).step;

/** An amount as its currency can show it. */
export const roundIn = (currency: string, amount: number) => Math.round(amount / smallestStep(currency)) * smallestStep(currency);

/** By this, amounts of several currencies are compared. It is not rounded, so that two that differ never come out alike. */
export const worthInDollars = (amount: number, currency: string) => amount / (UNITS_PER_DOLLAR[currency] ?? 1);

/** Hundredths of one currency in hundredths of another, rounded to what that one can show. A debt converts as its credit does. */
export function convert(amount: number, from: string, to: string): number {
    if (from === to) {
        return amount;
    }
    const [source, target] = [UNITS_PER_DOLLAR[from], UNITS_PER_DOLLAR[to]];
    if (!source || !target) {
        throw new Error(`No exchange rate from ${from} to ${to}`);
    }
    return Math.sign(amount) * roundIn(to, (Math.abs(amount) * target) / source) || 0;
}

/** About what an amount in dollars is worth, as a number that somebody would choose: 4,000 yen for 25 dollars, not 3,750. */
export function suggestedAmount(inDollars: number, currency: string): number {
    const worth = convert(inDollars, CONST.CURRENCY.USD, currency);
    const step = 10 ** (String(worth).length - 1) / 2;
    return Math.round(worth / step) * step;
}
