import {pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {REPORT_TOTALS} from '@src/constants/RECKONED_FIELDS';
import {getAmount, getCurrency} from '@src/libs/expenses/TransactionUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getChangedTotals} from './getChangedTotals';
import type {ExpenseChange} from './getChangedTotals';

/** One that is going counts no more, and one that the service has refused never did. */
const isCounted = ({pendingAction, errors}: Transaction) =>
    pendingAction !== 'delete' && !(pendingAction === 'add' && Object.keys(errors ?? {}).length > 0);

/** Whether only the service can say what an expense is worth on a report: it is foreign, and not what was converted. */
function awaitsConversion({before, after}: ExpenseChange, {currency = CONST.CURRENCY.USD}: Report): boolean {
    const isForeign = !!after && getAmount(after) !== 0 && getCurrency(after) !== currency;
    const isConverted =
        after?.convertedAmount !== undefined && getAmount(after) === getAmount(before) && getCurrency(after) === getCurrency(before);
    return isForeign && !isConverted;
}

/**
 * The totals of a report while changes wait: those that the service has, and what its expenses add to them as they are now. `expenses` are
 * those that changes wait for, as the service has them and as they show.
 */
export function reckonTotals(shown: Report, stored: Report | undefined, expenses: readonly ExpenseChange[]): Partial<Report> {
    const isHere = (expense: Transaction | undefined) => expense?.reportID === shown.reportID && isCounted(expense);
    const known = stored ? pick(stored, REPORT_TOTALS) : {transactionCount: 0};
    const report = {...pick(shown, ['reportID', 'currency']), ...known};
    const changes = expenses.map(({before, after}) => ({
        before: isHere(before) ? before : undefined,
        after: isHere(after) ? after : undefined,
    }));
    const isExact = !expenses.some((expense) => isHere(expense.after) && awaitsConversion(expense, report));
    return {
        ...known,
        ...getChangedTotals(report, changes),
        ...(!isExact && {pendingFields: {total: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}),
    };
}
