import {getSmallestStep} from '@src/libs/formats/CurrencyUtils';
import type {SubRate} from '@src/types/lodex/expenses/Transaction';

/** What the days of a trip come to. Each counts with the rate that shows, so that the lines add up. */
export function getPerDiemAmount(subRates: readonly SubRate[], currency: string): number {
    const step = getSmallestStep(currency);
    return subRates.reduce((sum, {rate, quantity}) => sum + Math.round(rate / step) * step * quantity, 0);
}
