import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import type {MaybeTransaction} from './kinds';

/** What an expense shows in each of its fields; an edited value wins over the one from before. */

/** The amount as people read it. On an expense report spending is stored negative, so that money given back is negative here. */
export function getAmount(
    transaction: MaybeTransaction,
    isFromExpenseReport = false,
    isUnreportedExpense = false,
    allowNegative = false,
): number {
    const stored = transaction?.modifiedAmount || (transaction?.amount ?? 0);
    if (isFromExpenseReport && !isUnreportedExpense) {
        return stored === 0 ? 0 : -stored;
    }
    return allowNegative ? stored : Math.abs(stored);
}

export function getCurrency(transaction: MaybeTransaction): string {
    return transaction?.modifiedCurrency || transaction?.currency || CONST.CURRENCY.USD;
}

/** Comment HTML. */
export function getDescription(transaction: MaybeTransaction): string {
    return transaction?.comment?.comment ?? '';
}

export function getFormattedCreated(transaction: MaybeTransaction, dateFormat: string = CONST.DATE.FNS_FORMAT_STRING): string {
    const created = transaction?.modifiedCreated || transaction?.created;
    return created ? DateUtils.formatWithUTCTimeZone(created, dateFormat) : '';
}

/** The tax as people read it, with the sign of the amount. */
export function getTaxAmount(transaction: MaybeTransaction, isFromExpenseReport = false): number {
    const stored = transaction?.taxAmount ?? 0;
    return isFromExpenseReport && stored !== 0 ? -stored : Math.abs(stored);
}

/** The merchant as it was saved. */
export function getStoredMerchant(transaction: MaybeTransaction): string {
    return transaction?.modifiedMerchant || transaction?.merchant || '';
}
