import {mapValues, omit, pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {REPORT_TOTALS} from '@src/constants/keyFacts';
import {getAmount, getCurrency, getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import {getParentReportAction, isExpenseReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getChangedTotals} from './getChangedTotals';
import type {ExpenseChange} from './getChangedTotals';

/** Whether a new record stays only to say that the service has refused it. */
const isRefused = (record: Transaction | ReportAction | undefined) =>
    record?.pendingAction === 'add' && Object.keys(record.errors ?? {}).length > 0;

/** Whether only the service can say what an expense is worth on a report: it is foreign, and not what was converted. */
function awaitsConversion({before, after}: ExpenseChange, {currency = CONST.CURRENCY.USD}: Report): boolean {
    const isForeign = !!after && getAmount(after) !== 0 && getCurrency(after) !== currency;
    const isConverted =
        after?.convertedAmount !== undefined && getAmount(after) === getAmount(before) && getCurrency(after) === getCurrency(before);
    return isForeign && !isConverted;
}

/** What the service has, in the currency that a move to another workspace has given the report. */
function getKnownTotals(stored: Report, currency = stored.currency): Partial<Report> {
    const known = pick(stored, REPORT_TOTALS);
    if (!stored.currency || !currency || stored.currency === currency) {
        return known;
    }
    const {currency: before} = stored;
    return {...known, ...mapValues(omit(known, ['transactionCount']), (total = 0) => convertCurrency(total, before, currency))};
}

/**
 * The totals of a report while changes wait: those that the service has, and what its expenses add to them as they are now. `expenses` are
 * those that changes wait for, as the service has them and as they show.
 */
export function reckonTotals(shown: Report, stored: Report | undefined, expenses: readonly ExpenseChange[]): Partial<Report> {
    // The service knows nothing of a report that was refused with its first expense. All that is on it is here.
    const isRefusedWhole = isRefused(getParentReportAction(shown));
    const hasMoved = !!stored && stored.currency !== shown.currency;
    // A debt has another currency because all its expenses have, which then are all here.
    const isAllHere = isRefusedWhole || (hasMoved && !isExpenseReport(shown));
    const known = stored && !isAllHere ? getKnownTotals(stored, shown.currency) : {transactionCount: 0};
    const changes = isAllHere ? getReportTransactions(shown.reportID).map((after): ExpenseChange => ({after})) : expenses;
    const isCounted = (expense: Transaction | undefined) =>
        expense?.reportID === shown.reportID && expense.pendingAction !== 'delete' && (isRefusedWhole || !isRefused(expense));
    const report = {...pick(shown, ['reportID', 'currency']), ...known};
    const isGuess = (change: ExpenseChange) => isCounted(change.after) && awaitsConversion(change, report);
    const pickCounted = (expense: Transaction | undefined) => (isCounted(expense) ? expense : undefined);
    // What an earlier amount was converted to says nothing of this one.
    const forgetWorth = (expense: Transaction | undefined) => expense && {...expense, convertedAmount: undefined};
    const totals = getChangedTotals(
        report,
        changes.map((change) => ({
            before: hasMoved ? forgetWorth(pickCounted(change.before)) : pickCounted(change.before),
            after: isGuess(change) ? forgetWorth(change.after) : pickCounted(change.after),
        })),
    );
    return {...known, ...totals, ...(changes.some(isGuess) && {pendingFields: {total: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}})};
}
