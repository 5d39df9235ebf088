/*
 * Joins a trip's destination and dates into one line of text.
 */
import type {TransactionCustomUnit} from '@src/types/lodex/expenses/Transaction';

/** "Germany, 2026-12-20 - 2026-12-21" */
export function getPerDiemMerchant(
    destination: string | undefined,
    dates: NonNullable<TransactionCustomUnit['attributes']>['dates'],
): string {
    // Ten characters keep the day and cut off a time. Without dates both are undefined and equal,
    // so the destination stands alone.
    const [start, end] = [dates?.start.slice(0, 10), dates?.end.slice(0, 10)];
    return [destination, start === end ? start : `${start} - ${end}`].filter(Boolean).join(', ');
}
