import {sum} from 'es-toolkit';
import {getSmallestStep} from '@src/libs/formats/CurrencyUtils';

/**
 * One share of a total that the payer shares with `otherShares` others. Theirs are alike and can be shown in the currency; they are
 * rounded towards zero, so that the payer's, which takes the rest, never has the other sign.
 */
export function splitShareAmount(otherShares: number, total: number, currency: string, isPayerShare = false): number {
    const step = getSmallestStep(currency);
    const share = Math.trunc(total / step / (otherShares + 1)) * step || 0;
    return isPayerShare ? total - share * otherShares : share;
}

/** Shares a total out in proportion to amounts of one sign. Rounding the running sum, not each share, makes them add up exactly. */
export function shareInProportion(total: number, amounts: readonly number[], currency: string): number[] {
    const step = getSmallestStep(currency);
    const whole = sum(amounts);
    const upTo = (count: number) =>
        count === amounts.length ? total : Math.round((total * sum(amounts.slice(0, count))) / whole / step) * step;
    return amounts.map((_amount, position) => upTo(position + 1) - upTo(position) || 0);
}
