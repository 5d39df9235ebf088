import {mergeUpdate} from '@lodex';
import type {ChangeOf} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isMadeUpAccount} from '@src/libs/actions/workspaces/members/rooms';
import {getCurrentUserAccountID, getDetailsOfAccount, isExpenseReport} from '@src/libs/reports/ReportUtils';
import {getCurrentSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {isReportInStatus} from '@src/libs/search/SearchUIUtils';
import {getSearchKey} from '@src/libs/search/SearchUIUtils/typeMenu';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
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

/** Filters are the service's business; only those of the suggested searches are known here. */
function isFoundBy(query: SearchQueryJSON, {transaction, iouReport, isInvoice}: NewExpense): boolean {
    const isOfType =
        query.type === (isInvoice ? DATA_TYPES.INVOICE : DATA_TYPES.EXPENSE) ||
        (query.type === DATA_TYPES.EXPENSE_REPORT && isExpenseReport(iouReport));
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
            return isDraft;
        case SEARCH_KEYS.APPROVE:
            return isOutstanding;
        case SEARCH_KEYS.UNAPPROVED_CASH:
            return isExpenseReport(iouReport) && (isDraft || isOutstanding) && transaction.reimbursable !== false;
        default:
            return query.flatFilters.length === 0;
    }
}

/** Shows a new expense among the results of the search on screen, if that search would find it. */
export function getSearchLodexUpdate(
    expense: NewExpense,
    query = getCurrentSearchQueryJSON(),
): Record<'optimisticData' | 'successData', LodexUpdate[]> | undefined {
    const {participant, transaction, iouReport, iouAction, policy, transactionThreadReportID, isFromOneTransactionReport} = expense;
    const [userID, otherID] = [getCurrentUserAccountID(), participant.accountID];
    if (!query || userID === undefined || otherID === undefined || !isFoundBy(query, expense)) {
        return undefined;
    }
    const write = (data: ChangeOf<SearchResultsData>) => [mergeUpdate(`${SNAPSHOT}${query.hash}`, {data})];
    const {avatar, displayName, login} = getDetailsOfAccount(userID) ?? {};
    // A workspace is nobody, and has the ID 0.
    const other = otherID ? {[otherID]: {accountID: otherID, displayName: participant.displayName, login: participant.login}} : {};
    const isMadeUp = !!otherID && isMadeUpAccount(otherID);
    const row = {
        accountID: userID,
        managerID: otherID,
        transactionThreadReportID,
        ...(isFromOneTransactionReport && {isFromOneTransactionReport}),
        ...transaction,
    };
    const data: SearchResultsData = {personalDetailsList: {...other, [userID]: {accountID: userID, avatar, displayName, login}}};
    data[`${TRANSACTION}${transaction.transactionID}`] = row;
    if (policy) {
        data[`${POLICY}${policy.id}`] = policy;
    }
    if (iouReport) {
        data[`${REPORT}${iouReport.reportID}`] = iouReport;
        data[`${REPORT_ACTIONS}${iouReport.reportID}`] = iouAction && {[iouAction.reportActionID]: iouAction};
    }
    return {optimisticData: write(data), successData: isMadeUp ? write({personalDetailsList: other}) : []};
}
