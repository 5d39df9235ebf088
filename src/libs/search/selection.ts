import CONST from '@src/constants/CONST';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {getCurrency, isOnHold, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {isInDoubt} from '@src/libs/reports/PrimaryReportActionUtils';
import {canEditFieldOfMoneyRequest, canHoldUnholdReportAction} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getExpensesOf} from './SearchUIUtils/columns';
import type {SearchAction, SearchRow, TransactionRow} from './SearchUIUtils/types';

type OutstandingReports = Parameters<typeof canEditFieldOfMoneyRequest>[4];

/** An expense as the selection remembers it, also once it has left the results. */
function mapTransactionItemToSelectedEntry(row: TransactionRow, outstandingReportsByPolicyID?: OutstandingReports) {
    const {modifiedAmount, amount, report, reportAction, holdReportAction, policy} = row;
    const {canHoldRequest, canUnholdRequest} = canHoldUnholdReportAction(report, reportAction, holdReportAction, row, policy);
    const field = CONST.EDIT_REQUEST_FIELD.REPORT;
    const entry = {
        isSelected: true,
        canDelete: !!row.canDelete,
        canHold: canHoldRequest,
        canUnhold: canUnholdRequest,
        needsLook: isOnHold(row) || isInDoubt(row, report, row.violations),
        canChangeReport: canEditFieldOfMoneyRequest(reportAction, field, false, false, outstandingReportsByPolicyID, row, report, policy),
        action: row.action,
        reportID: row.reportID,
        policyID: report?.policyID,
        amount: typeof modifiedAmount === 'number' ? modifiedAmount : amount,
        /** The amount as people read it. */
        formattedTotal: row.formattedTotal,
        currency: getCurrency(row),
        convertedAmount: row.convertedAmount,
        convertedCurrency: row.convertedCurrency,
        isFromOneTransactionReport: row.isFromOneTransactionReport,
        ownerAccountID: reportAction?.actorAccountID ?? undefined,
    };
    return [row.keyForList, entry] as const;
}

export type SelectedTransaction = ReturnType<typeof mapTransactionItemToSelectedEntry>[1];
export type SelectedTransactions = Record<string, SelectedTransaction>;

export interface SelectedReport {
    reportID: string;
    /** What is owed for it, without a sign. */
    total: number;
    policyID?: string;
    chatReportID?: string;
    allActions: readonly SearchAction[];
    report: Report;
    policy?: Policy;
}

/** The service can do nothing with what it has refused to make. */
export const isSelectable = (expense: Transaction) => !isTransactionPendingDelete(expense) && !wasNeverCreated(expense);

export const getSelectableExpenses = (rows: readonly SearchRow[]) => getExpensesOf(rows).filter(isSelectable);

export function toSelectedReport(report: Report, {policy, allActions}: Pick<TransactionRow, 'policy' | 'allActions'>): SelectedReport {
    const {reportID, policyID, chatReportID, total = 0, nonReimbursableTotal = 0} = report;
    return {reportID, policyID, chatReportID, total: Math.abs(total - nonReimbursableTotal), allActions, report, policy};
}

/** The reports that are selected as a whole: by their own row, or by their only expense. */
export function findSelectedReports(selected: SelectedTransactions, rows: readonly SearchRow[]): SelectedReport[] {
    const isSelected = ({keyForList}: TransactionRow) => selected[keyForList]?.isSelected;
    return rows.flatMap((row) => {
        const expenses = getSelectableExpenses([row]);
        if (row.kind === 'report') {
            return expenses.length > 0 && expenses.every(isSelected) ? [toSelectedReport(row.report, row)] : [];
        }
        return expenses.flatMap((expense) =>
            expense.report && expense.isFromOneTransactionReport && isSelected(expense) ? [toSelectedReport(expense.report, expense)] : [],
        );
    });
}

/** Selects all expenses of some rows, or none of them when one is selected already. */
export function toggleRows(
    selected: SelectedTransactions,
    rows: readonly SearchRow[],
    outstanding?: OutstandingReports,
): SelectedTransactions {
    const expenses = getSelectableExpenses(rows);
    if (expenses.some(({keyForList}) => selected[keyForList]?.isSelected)) {
        const removed = new Set(expenses.map(({keyForList}) => keyForList));
        return Object.fromEntries(Object.entries(selected).filter(([transactionID]) => !removed.has(transactionID)));
    }
    const isByItself = rows.length === 1 && rows[0]?.kind === 'expense';
    const added = expenses.map((expense) => {
        const [key, entry] = mapTransactionItemToSelectedEntry(expense, outstanding);
        return [key, isByItself ? {...entry, amount: Math.abs(entry.amount || expense.amount)} : entry] as const;
    });
    return {...selected, ...Object.fromEntries(added)};
}

/** The selection as the rows now stand, without what has left them. */
export function refreshSelection(
    selected: SelectedTransactions,
    rows: readonly SearchRow[],
    areAllMatchingItemsSelected: boolean,
    outstanding?: OutstandingReports,
): SelectedTransactions {
    const current = getSelectableExpenses(rows).filter(({keyForList}) => areAllMatchingItemsSelected || selected[keyForList]);
    return Object.fromEntries(current.map((expense) => mapTransactionItemToSelectedEntry(expense, outstanding)));
}

/** Reports with something on hold or a possible duplicate ask for a look first. They stay behind, so that one stops none of the others. */
export function leaveDoubtfulReports(reports: readonly SelectedReport[], transactions: SelectedTransactions) {
    const doubtfulIDs = new Set(Object.values(transactions).flatMap(({needsLook, reportID}) => (needsLook ? [reportID] : [])));
    return {
        reports: reports.filter(({reportID}) => !doubtfulIDs.has(reportID)),
        transactions: Object.fromEntries(Object.entries(transactions).filter(([, {reportID}]) => !doubtfulIDs.has(reportID))),
    };
}

/** Whether every selected expense belongs to a selected report, and each of those offers the step without a look at it first. */
export function canTakeStep(action: SearchAction, reports: readonly SelectedReport[], transactions: SelectedTransactions): boolean {
    const reportIDs = new Set<string | undefined>(reports.map(({reportID}) => reportID));
    return (
        reports.length > 0 &&
        reports.every(({allActions}) => allActions.includes(action)) &&
        Object.values(transactions).every(({reportID, needsLook}) => reportIDs.has(reportID) && !needsLook)
    );
}
