import {omitBy, uniqBy} from 'es-toolkit';
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isMadeUpAccount} from '@src/libs/actions/workspaces/members/rooms';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {findExpenseEntry, getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {getChildTransactions} from '@src/libs/expenses/getChildTransactions';
import {isOnHold} from '@src/libs/expenses/TransactionUtils';
import {
    getCurrentUserAccountID,
    getDetailsOfAccount,
    getReport,
    isExpenseReport,
    isInvoiceReport,
    isMoneyRequestReport,
    isReportManager,
    isReportOwner,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates} from '@src/libs/server/API';
import {getCurrentSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {isReportInStatus} from '@src/libs/search/SearchUIUtils';
import {getSearchKey, OWN_SPENDING_SEARCHES} from '@src/libs/search/SearchUIUtils/typeMenu';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexData} from '@src/types/lodex/Request';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {SearchQueryJSON, SearchResultsData} from '@src/types/lodex/Search';
import type {Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';

const {DATA_TYPES, SEARCH_KEYS, STATUS} = CONST.SEARCH;
const {SNAPSHOT, POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

interface NewExpense {
    participant: TransactionParticipant;
    transaction: Transaction;
    iouReport?: Report;
    iouAction?: ReportAction;
    policy?: Policy;
    transactionThreadReportID?: string;
    isFromOneTransactionReport?: boolean;
    isInvoice?: boolean;
}

/** Whether the results list what an expense is on, or where they list expenses, itself or what it was split from or with. */
function isAmongResults({hash, type}: SearchQueryJSON, {transaction: {transactionID, comment}, iouReport}: NewExpense): boolean {
    const results = Lodex.getCached(`${SNAPSHOT}${hash}`)?.data ?? {};
    if (type !== DATA_TYPES.EXPENSE) {
        return `${REPORT}${iouReport?.reportID}` in results;
    }
    const isIn = (id: string | undefined) => `${TRANSACTION}${id}` in results;
    const wholeID = comment?.originalTransactionID;
    return (
        isIn(transactionID) || isIn(wholeID) || getChildTransactions(undefined, undefined, wholeID).some((part) => isIn(part.transactionID))
    );
}

/** Filters are the service's business; only those of the suggested searches are known here, and what has passed them stays. */
function isFoundBy(query: SearchQueryJSON, expense: NewExpense): boolean {
    const {transaction, iouReport, isInvoice} = expense;
    const isOfType =
        query.type === (isInvoice ? DATA_TYPES.INVOICE : DATA_TYPES.EXPENSE) ||
        (query.type === DATA_TYPES.EXPENSE_REPORT && isMoneyRequestReport(iouReport));
    const isInWorkspace = !query.policyID || query.policyID.includes(iouReport?.policyID ?? '');
    if (!isOfType || !isInWorkspace || !isReportInStatus(iouReport, query.status)) {
        return false;
    }
    const [isDraft, isOutstanding] = [
        isReportInStatus(iouReport, STATUS.EXPENSE.DRAFTS),
        isReportInStatus(iouReport, STATUS.EXPENSE.OUTSTANDING),
    ];
    switch (getSearchKey(query)) {
        case SEARCH_KEYS.SUBMIT:
            // A report of which everything is on hold has nothing to submit
            return isDraft && isReportOwner(iouReport) && (!isOnHold(transaction) || isAmongResults(query, expense));
        case SEARCH_KEYS.APPROVE:
            return isExpenseReport(iouReport) && isOutstanding && isReportManager(iouReport);
        case SEARCH_KEYS.UNAPPROVED_CASH:
            return isExpenseReport(iouReport) && (isDraft || isOutstanding) && transaction.reimbursable !== false;
        default:
            return query.flatFilters.length === 0 || isAmongResults(query, expense);
    }
}

/** The search on screen, and those whose results may be looked at again before there is a connection to fetch them anew. */
function getSearchesAtHand(): SearchQueryJSON[] {
    const current = getCurrentSearchQueryJSON();
    const others = OWN_SPENDING_SEARCHES.filter(({hash}) => Lodex.getCached(`${SNAPSHOT}${hash}`)?.data);
    return uniqBy([...(current ? [current] : []), ...others], ({hash}) => hash);
}

/** The copies of a new expense's records that results hold, people aside. */
function copyRecords({participant, transaction, iouReport, iouAction, policy, ...thread}: NewExpense): SearchResultsData {
    const {transactionThreadReportID, isFromOneTransactionReport} = thread;
    const entriesID = getMoneyRequestActionsReportID(transaction);
    const row = {
        accountID: getCurrentUserAccountID(),
        managerID: participant.accountID,
        transactionThreadReportID,
        ...(isFromOneTransactionReport && {isFromOneTransactionReport}),
        ...transaction,
    };
    const records: SearchResultsData = {};
    records[`${TRANSACTION}${transaction.transactionID}`] = row;
    if (policy) {
        records[`${POLICY}${policy.id}`] = policy;
    }
    if (iouReport) {
        records[`${REPORT}${iouReport.reportID}`] = iouReport;
    }
    if (entriesID && iouAction) {
        records[`${REPORT_ACTIONS}${entriesID}`] = {[iouAction.reportActionID]: iouAction};
    }
    return records;
}

/** Shows a new expense among the results of the searches at hand that would find it. */
export function getSearchLodexUpdate(
    expense: NewExpense,
    queries = getSearchesAtHand(),
): Record<'optimisticData' | 'successData', LodexUpdate[]> | undefined {
    const {participant} = expense;
    const [userID, otherID] = [getCurrentUserAccountID(), participant.accountID];
    const found = queries.filter((query) => isFoundBy(query, expense));
    if (found.length === 0 || userID === undefined || otherID === undefined) {
        return undefined;
    }
    const {avatar, displayName, login} = getDetailsOfAccount(userID) ?? {};
    // A workspace is nobody, and has the ID 0.
    const other = otherID ? {[otherID]: {accountID: otherID, displayName: participant.displayName, login: participant.login}} : {};
    const isMadeUp = !!otherID && isMadeUpAccount(otherID);
    const records = copyRecords(expense);
    const personalDetailsList = {...other, [userID]: {accountID: userID, avatar, displayName, login}};
    const keys = found.map(({hash}) => `${SNAPSHOT}${hash}` as const);
    return {
        optimisticData: keys.map((key) => {
            // What the results have already follows its record, and a workspace of thousands is too large to wait along with each expense
            const known = Lodex.getCached(key)?.data ?? {};
            const missing = omitBy(records, (_record, name) => name in known);
            return mergeUpdate(key, {data: {...missing, personalDetailsList}});
        }),
        successData: isMadeUp ? keys.map((key) => mergeUpdate(key, {data: {personalDetailsList: other}})) : [],
    };
}

/**
 * Keeps what the service has refused to make among the results that it was made in: no answer holds it, and it would go without a word.
 * It counts neither for the sum of a group nor as something that waits to be submitted.
 */
export function keepRefusedExpenses(query: SearchQueryJSON): LodexUpdate[] {
    if (query.groupBy || query.flatFilters.length > 0) {
        return [];
    }
    const found = Object.values(Lodex.getCached(TRANSACTION) ?? {}).flatMap((transaction) => {
        if (!transaction || !wasNeverCreated(transaction)) {
            return [];
        }
        const iouReport = getReport(transaction.reportID);
        const expense = {
            participant: {accountID: iouReport?.managerID},
            transaction,
            iouReport,
            iouAction: findExpenseEntry(transaction),
            isInvoice: isInvoiceReport(iouReport),
        };
        return isFoundBy(query, expense) ? [expense] : [];
    });
    const places = found.map(({iouReport}) => iouReport?.policyID);
    return found.map((expense, index) => {
        // Each workspace once, for one of thousands takes long to join with itself
        const policy = places.indexOf(places[index]) === index ? getPolicy(places[index]) : undefined;
        return mergeUpdate(`${SNAPSHOT}${query.hash}`, {data: copyRecords({...expense, policy})});
    });
}

/** The same for expenses that come onto another report, or are new parts of one: results that lack either would not show them any more. */
export function showOnNewReport(
    expenses: ReadonlyArray<{after: Transaction; iouAction?: ReportAction}>,
    iouReport = getReport(expenses[0]?.after.reportID),
): LodexData {
    const [policy, isInvoice] = [getPolicy(iouReport?.policyID), isInvoiceReport(iouReport)];
    const lists = expenses.map(({after: transaction, iouAction}, index) => {
        // Once is enough: to join a workspace of thousands with itself for each expense holds up the window for seconds
        const place = {iouReport, isInvoice, ...(index === 0 && {policy})};
        return getSearchLodexUpdate({participant: {accountID: 0}, transaction, iouAction, ...place}) ?? {};
    });
    return joinUpdates(...lists);
}
