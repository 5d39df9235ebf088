import {isEqual, uniq} from 'es-toolkit';
import {removeNestedNullValues} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getChangedTotals} from '@src/libs/expenses/getChangedTotals';
import type {ExpenseChange} from '@src/libs/expenses/getChangedTotals';
import {buildOptimisticNextStep, getLeavingExpenses} from '@src/libs/expenses/NextStepBuilder';
import {
    getAllTransactionViolations,
    getCurrency,
    getReportTransactions,
    hasViolation,
    isTransactionPendingDelete,
} from '@src/libs/expenses/TransactionUtils';
import {getParentReportAction, getReport, isExpenseReport, isSettled} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {followFormula} from '../create/expenseReport';
import {getNextStepUpdates} from '../getNextStepUpdates';
import {setViolations} from './violations';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** An expense that may also go from one report to another. */
export interface BookedChange extends ExpenseChange {
    /** Those that it has afterwards; as before unless they are given. */
    violations?: TransactionViolations;
}

/** The changes as one report sees them: an expense that moves goes from the one and comes to the other. */
function seenFrom(reportID: string, changes: readonly BookedChange[]): ExpenseChange[] {
    const here = (expense: Transaction | undefined) => (expense?.reportID === reportID ? expense : undefined);
    return changes.map(({before, after}) => ({before: here(before), after: here(after)}));
}

export function getExpensesAfter(reportID: string, changes: readonly BookedChange[]): Transaction[] {
    const changedIDs = new Set(changes.map(({before}) => before?.transactionID));
    const untouched = getReportTransactions(reportID).filter(
        (expense) => !isTransactionPendingDelete(expense) && !changedIDs.has(expense.transactionID),
    );
    return [...untouched, ...seenFrom(reportID, changes).flatMap(({after}) => after ?? [])];
}

export function getConcernedReports(changes: readonly BookedChange[]): Report[] {
    const reportIDs = new Set(changes.flatMap(({before, after}) => [before?.reportID, after?.reportID]));
    return [...reportIDs].flatMap((reportID) => getReport(reportID) ?? []);
}

/** Outside a workspace's books, a debt or an invoice has the currency that all its expenses have, also once one is corrected or goes. */
function followCurrency(report: Report, {transactionCount = report.transactionCount}: Partial<Report>, expenses: Transaction[]) {
    const [common, ...others] = uniq(expenses.map((expense) => getCurrency(expense)));
    const isKnown = expenses.length === transactionCount && others.length === 0;
    return common && common !== report.currency && isKnown && !isExpenseReport(report) && !isSettled(report) ? {currency: common} : {};
}

function updateReport(report: Report, changes: readonly BookedChange[]): LodexData {
    const {reportID, parentReportID} = report;
    const totals = getChangedTotals(report, seenFrom(reportID, changes));
    const transactions = getExpensesAfter(reportID, changes);
    const violationsOf = (expense: Transaction) =>
        changes.find(({after}) => after === expense)?.violations ?? getAllTransactionViolations();
    const hasViolations = getLeavingExpenses(transactions).some((expense) => hasViolation(expense, violationsOf(expense)));
    const preview = totals.transactionCount === undefined ? undefined : getParentReportAction(report);
    const nextStep = {report: {...report, ...totals}, transactions, hasViolations};
    // A change that leaves the next step as it is must not name it: it would bring back what an earlier, refused change had made of it.
    const isSameStep = isEqual(removeNestedNullValues(buildOptimisticNextStep(nextStep)), report.nextStep);
    return joinUpdates(
        optimisticMerge(`${REPORT}${reportID}`, {
            ...totals,
            ...followFormula(report, totals, transactions),
            ...followCurrency(report, totals, transactions),
        }),
        preview
            ? optimisticMerge(`${REPORT_ACTIONS}${parentReportID}`, {
                  [preview.reportActionID]: {childMoneyRequestCount: totals.transactionCount},
              })
            : {},
        isSameStep ? {} : getNextStepUpdates(nextStep),
    );
}

/** What follows from changed expenses: their violations, and the totals, preview and next step of each report concerned. */
export function bookChanges(changes: readonly BookedChange[]): LodexData {
    return joinUpdates(
        ...changes.map(({after, violations}) => (after && violations ? setViolations(after.transactionID, violations) : {})),
        ...getConcernedReports(changes).map((report) => updateReport(report, changes)),
    );
}
