/*
 * Splits the flat record of a search's results into maps and links the entries to each other.
 * readResults files the records by the prefix of their keys and groups the expenses by report.
 * createReportActionsLookupMaps then takes its actions and transactions and finds the action that
 * belongs to an expense. Both build new collections and leave their input as it was.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getOriginalMessage, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';
import type {FoundTransaction, SearchResultsData} from '@src/types/lodex/Search';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';

const {REPORT, POLICY, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** The records of a search sorted by what they are, each under its own ID. */
export function readResults(data: SearchResultsData = {}) {
    // Listed once, because family goes through the entries again for each prefix. A key made of
    // the REPORT prefix and 42 ends up under '42'; entries without a value are dropped.
    const entries = Object.entries(data);
    // The results hold the same records under the same keys as the store.
    const family = <Value>(prefix: string) =>
        new Map<string | undefined, Value>(
            entries.flatMap(([key, value]) => (value && key.startsWith(prefix) ? [[key.slice(prefix.length), value as Value]] : [])),
        );
    // Expenses without a transactionID are left out here, so the grouping below and the row
    // builders don't meet them.
    const transactions = [...family<FoundTransaction>(TRANSACTION).values()].filter(({transactionID}) => transactionID);
    const expensesByReport = new Map<string | undefined, FoundTransaction[]>();
    for (const transaction of transactions) {
        // Expenses without a reportID share one list under undefined.
        const expenses = expensesByReport.get(transaction.reportID) ?? [];
        expenses.push(transaction);
        expensesByReport.set(transaction.reportID, expenses);
    }
    return {
        reports: family<Report>(REPORT),
        policies: family<Policy>(POLICY),
        violations: family<TransactionViolations>(TRANSACTION_VIOLATIONS),
        reportActions: family<ReportActions>(REPORT_ACTIONS),
        nameValuePairs: family<ReportNameValuePairs>(REPORT_NAME_VALUE_PAIRS),
        people: data.personalDetailsList ?? {},
        transactions,
        expensesByReport,
    };
}

export type Results = ReturnType<typeof readResults>;

/** The entries that brought each expense onto its report, and those that put it on hold. */
export function createReportActionsLookupMaps({reportActions, transactions}: Pick<Results, 'reportActions' | 'transactions'>) {
    const moneyRequestActions = new Map<string, ReportAction>();
    // Holds every action by its ID, whatever report it is in, since a hold is known just by the ID
    // of its action.
    const all = new Map<string, ReportAction>();
    for (const actions of reportActions.values()) {
        for (const action of Object.values(actions)) {
            all.set(action.reportActionID, action);
            const transactionID = isMoneyRequestAction(action) ? getOriginalMessage(action)?.IOUTransactionID : undefined;
            if (transactionID) {
                // If several actions name the same transaction, the last one read wins.
                moneyRequestActions.set(transactionID, action);
            }
        }
    }
    const holdActions = new Map<string, ReportAction>();
    // This has to follow the loop above: a hold can be looked up once the actions of all reports
    // are collected. A hold whose action isn't among the results gets no entry.
    for (const {transactionID, comment} of transactions) {
        const hold = comment?.hold ? all.get(comment.hold) : undefined;
        if (hold) {
            holdActions.set(transactionID, hold);
        }
    }
    return {moneyRequestActions, holdActions};
}
