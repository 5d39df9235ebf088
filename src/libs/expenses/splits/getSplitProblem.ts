import {sumBy} from 'es-toolkit';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import type {SplitExpense, Transaction} from '@src/types/lodex/expenses/Transaction';

interface SplitProblem {
    message: string;
    /** It is told while the user types, not only at saving. */
    isLive?: boolean;
}

/** What keeps the parts of an expense from being saved. One part is enough only to undo an earlier split. */
export function getSplitProblem(
    parts: readonly SplitExpense[],
    {amount: total, currency}: Pick<Transaction, 'amount' | 'currency'>,
    wasSplit: boolean,
): SplitProblem | undefined {
    const excess = Math.sign(total) * (sumBy(parts, ({amount}) => amount) - total);
    if (excess !== 0) {
        const amount = convertToDisplayString(Math.abs(excess), currency);
        return {
            message: translateLocal(excess > 0 ? 'iou.totalAmountGreaterThanOriginal' : 'iou.totalAmountLessThanOriginal', {amount}),
            isLive: true,
        };
    }
    if (parts.some(({amount}) => amount * total <= 0)) {
        return {message: translateLocal('iou.splitExpenseZeroAmount')};
    }
    return parts.length < (wasSplit ? 1 : 2) ? {message: translateLocal('iou.splitExpenseOneMoreSplit')} : undefined;
}
