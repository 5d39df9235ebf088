import CONST from '@src/constants/CONST';
import {getAccountIDsOfLogins, getLoginsOfAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {
    getForwardsToAccount,
    getManagerLogin,
    getPolicy,
    getRuleApprovers,
    getSubmitToAccountID,
    isPolicyMember,
    isSubmitAndClose,
} from '@src/libs/workspaces/PolicyUtils';
import {getSortedReportActions, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {isProcessingReport} from '../kinds';
import {getAllReportActions, getCurrentUserAccountID, getCurrentUserEmail} from '../store';

/** Who approves a report, and in which order. */

const {TYPE} = CONST.REPORT.ACTIONS;

/** Everybody who has to approve a report, by login and in order. */
export function getApprovalChain(policy: Policy | undefined, expenseReport: Report | undefined): string[] {
    if (isSubmitAndClose(policy)) {
        return [];
    }
    const [submitter] = getLoginsOfAccounts([expenseReport?.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID]);
    const transactions = getReportTransactions(expenseReport?.reportID);
    const chain = new Set(getRuleApprovers(policy, transactions).filter((approver) => approver !== submitter));
    const visited = new Set<string>();
    let approver = getManagerLogin(policy, expenseReport);
    while (approver && !visited.has(approver)) {
        visited.add(approver);
        chain.add(approver);
        approver = getForwardsToAccount(policy, approver, expenseReport?.total ?? 0);
    }
    const approvers = [...chain];
    return approvers.at(-1) === submitter && policy?.preventSelfApproval ? approvers.slice(0, -1) : approvers;
}

export function getNextApproverAccountID(report: Report | undefined, isUnapproved = false): number | undefined {
    const currentAccountID = getCurrentUserAccountID();
    const newestFirst = isProcessingReport(report)
        ? getSortedReportActions(Object.values(getAllReportActions(report?.reportID)), true)
        : [];
    const policy = getPolicy(report?.policyID);
    const latest = newestFirst.find((action) => isActionOfType(action, TYPE.SUBMITTED, TYPE.TAKE_CONTROL));
    const takerID = isActionOfType(latest, TYPE.TAKE_CONTROL) ? latest.actorAccountID : undefined;
    // Who took it over may have left since
    if (takerID && getLoginsOfAccounts([takerID]).some((login) => isPolicyMember(policy, login))) {
        return takerID === currentAccountID && !isUnapproved ? undefined : takerID;
    }
    const chain = getApprovalChain(policy, report);
    const submitTo = getSubmitToAccountID(policy, report, getReportTransactions(report?.reportID));
    if (isUnapproved) {
        return chain.includes(getCurrentUserEmail()) ? currentAccountID : (report?.managerID ?? submitTo);
    }
    if (chain.length === 0) {
        return submitTo;
    }
    const next = chain[chain.indexOf(getCurrentUserEmail()) + 1];
    return next === undefined ? undefined : getAccountIDsOfLogins([next])[0];
}
