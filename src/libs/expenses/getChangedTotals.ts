import CONST from '@src/constants/CONST';
import {getAmount, getCurrency, isOnHold} from '@src/libs/expenses/TransactionUtils';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** An expense as it is stored on one report before and after a change: it comes without `before`, and goes without `after`. */
export interface ExpenseChange {
    before?: Transaction;
    after?: Transaction;
}

type Totals = Required<Pick<Report, 'total' | 'unheldTotal' | 'nonReimbursableTotal' | 'unheldNonReimbursableTotal'>>;

export type ChangedTotals = Totals & Pick<Report, 'transactionCount'>;

/**
 * In a report's currency. A foreign expense counts with what the service has converted it to, and until then with what it is about worth.
 * What was spent and what was given back are worth the same.
 */
function getWorth(expense: Transaction, currency: string): number {
    const amount = getAmount(expense, false, false, true);
    if (amount === 0 || getCurrency(expense) === currency) {
        return amount;
    }
    const worth = expense.convertedAmount ?? convertCurrency(Math.abs(amount), getCurrency(expense), currency);
    return Math.sign(amount) * Math.abs(worth) || 0;
}

/**
 * A report's totals and count once expenses have come, gone or changed.
 *
 *     getChangedTotals(report, [{before: expense, after: heldExpense}])
 */
export function getChangedTotals(report: Report, changes: readonly ExpenseChange[]): ChangedTotals {
    const {total = 0, nonReimbursableTotal = 0, transactionCount = 0, currency = CONST.CURRENCY.USD} = report;
    const {unheldTotal = total, unheldNonReimbursableTotal = nonReimbursableTotal} = report;
    const totals: Totals = {total, unheldTotal, nonReimbursableTotal, unheldNonReimbursableTotal};
    let arrivals = 0;
    const count = (expense: Transaction | undefined, direction: 1 | -1) => {
        if (!expense) {
            return;
        }
        const worth = direction * getWorth(expense, currency);
        const isReimbursable = expense.reimbursable !== false;
        const isHeld = isOnHold(expense);
        arrivals += direction;
        totals.total += worth;
        totals.unheldTotal += isHeld ? 0 : worth;
        totals.nonReimbursableTotal += isReimbursable ? 0 : worth;
        totals.unheldNonReimbursableTotal += isReimbursable || isHeld ? 0 : worth;
    };
    for (const {before, after} of changes) {
        count(before, -1);
        count(after, 1);
    }
    return {...totals, ...(arrivals !== 0 && {transactionCount: Math.max(0, transactionCount + arrivals)})};
}
