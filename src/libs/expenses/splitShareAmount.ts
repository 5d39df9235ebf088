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
