import CONST from '@src/constants/CONST';
import {UNITS_PER_DOLLAR} from '@src/constants/exchangeRates';
import {getSmallestStep} from './CurrencyUtils';

/** What an amount is about worth in another currency, until the service says it. Of an unknown currency nobody knows. */
export function convertCurrency(amount: number, from: string, to: string): number {
    const [source, target] = [UNITS_PER_DOLLAR[from], UNITS_PER_DOLLAR[to]];
    if (from === to || !source || !target) {
        return amount;
    }
    const step = getSmallestStep(to);
    return Math.round((amount * target) / source / step) * step;
}

/** The worth of an amount in dollars as a number that somebody would choose: 4,000 yen for 25 dollars, not 3,750. */
export function getSuggestedAmount(inDollars: number, currency: string): number {
    const worth = convertCurrency(inDollars, CONST.CURRENCY.USD, currency);
    const step = 10 ** (String(worth).length - 1) / 2;
    return Math.round(worth / step) * step;
}

/** By this, amounts of several currencies are ordered. It is not rounded, so that two that differ never come out alike. */
export const getWorthInDollars = (amount: number, currency: string): number => amount / (UNITS_PER_DOLLAR[currency] ?? 1);
