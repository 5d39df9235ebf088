import {isEqual} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {getAmount, getCurrency, isOnHold} from '@src/libs/expenses/TransactionUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** An expense as it is stored on one report before and after a change: it comes without `before`, and goes without `after`. */
export interface ExpenseChange {
    before?: Transaction;
    after?: Transaction;
}

type Totals = Required<Pick<Report, 'total' | 'unheldTotal' | 'nonReimbursableTotal' | 'unheldNonReimbursableTotal'>>;

export type ChangedTotals = Totals & Pick<Report, 'transactionCount'> & {pendingFields?: {total: 'update'}};

/** What an expense adds to each total, in its own currency. */
function getShare(expense: Transaction) {
    const amount = getAmount(expense, false, false, true);
    const unheld = isOnHold(expense) ? 0 : amount;
    const isReimbursable = expense.reimbursable !== false;
    const totals: Totals = {
        total: amount,
        unheldTotal: unheld,
        nonReimbursableTotal: isReimbursable ? 0 : amount,
        unheldNonReimbursableTotal: isReimbursable ? 0 : unheld,
    };
    return {currency: getCurrency(expense), totals};
}

/** Whether nothing waits that may change what a foreign expense is worth. */
export const isConversionKnown = ({pendingFields}: Transaction) => !Object.values(pendingFields ?? {}).some(Boolean);

/** A foreign expense counts with what the service has converted it to, as long as that holds. */
export function asCounted(expense: Transaction, {currency = CONST.CURRENCY.USD}: Report): Transaction {
    return expense.convertedAmount && isConversionKnown(expense)
        ? {...expense, amount: expense.convertedAmount, currency, modifiedAmount: undefined, modifiedCurrency: undefined}
        : expense;
}

/**
 * A report's totals and count once expenses have come, gone or changed, ready to be merged into it. What is in another currency
 * is left for the service to convert, and the total is marked as pending until then.
 *
 *     optimisticMerge(`report_${id}`, getChangedTotals(report, [{before: expense, after: heldExpense}]))
 */
export function getChangedTotals(report: Report, changes: readonly ExpenseChange[]): ChangedTotals {
    const {total = 0, nonReimbursableTotal = 0, transactionCount, currency = CONST.CURRENCY.USD} = report;
    const {unheldTotal = total, unheldNonReimbursableTotal = nonReimbursableTotal} = report;
    const totals: Totals = {total, unheldTotal, nonReimbursableTotal, unheldNonReimbursableTotal};
    let arrivals = 0;
    let needsConversion = false;
    for (const {before, after} of changes) {
        arrivals += Number(!!after) - Number(!!before);
        const [leaving, coming] = [before && getShare(before), after && getShare(after)];
        if (isEqual(leaving, coming)) {
            continue;
        }
        for (const [share, direction] of [
            [leaving, -1],
            [coming, 1],
        ] as const) {
            if (share?.currency !== currency) {
                needsConversion ||= !!share?.totals.total;
                continue;
            }
            for (const name of Object.keys(totals) as Array<keyof Totals>) {
                totals[name] += direction * share.totals[name];
            }
        }
    }
    return {
        ...totals,
        ...(arrivals !== 0 && {transactionCount: Math.max(0, (transactionCount ?? 0) + arrivals)}),
        ...(needsConversion && {pendingFields: {total: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}),
    };
}
