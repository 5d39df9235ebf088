import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {asCounted, getChangedTotals, isConversionKnown} from './getChangedTotals';
import type {ChangedTotals, ExpenseChange} from './getChangedTotals';

/** One that is going counts no more, and one that the service has refused never did. */
const isCounted = ({pendingAction, errors}: Transaction) =>
    pendingAction !== 'delete' && !(pendingAction === 'add' && Object.keys(errors ?? {}).length > 0);

/** The totals of a report while changes wait: those that the service has, and what its expenses add to them as they are now. */
export function reckonTotals(shown: Report, stored: Report | undefined, expenses: readonly ExpenseChange[]): Partial<ChangedTotals> {
    const {total, unheldTotal, nonReimbursableTotal, unheldNonReimbursableTotal, transactionCount} = stored ?? {};
    const report = {...shown, total, unheldTotal, nonReimbursableTotal, unheldNonReimbursableTotal, transactionCount};
    const here = (expense: Transaction | undefined) => (expense?.reportID === shown.reportID && isCounted(expense) ? expense : undefined);
    const changes = expenses.map((expense) => {
        const [before, after] = [here(expense.before), here(expense.after)];
        const count = (one: Transaction | undefined) => one && (!after || isConversionKnown(after) ? asCounted(one, report) : one);
        return {before: count(before), after: count(after)};
    });
    const {pendingFields: _pendingFields, ...totals} = getChangedTotals(report, changes);
    return {transactionCount, ...totals};
}
