import CONST from '@src/constants/CONST';
import {getAccountIDsOfLogins, getLoginsOfAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {
    getAmountForLimits,
    getForwardsToAccount,
    getManagerLogin,
    getPolicy,
    getRuleApprovers,
    getSubmitToAccountID,
    isSubmitAndClose,
} from '@src/libs/workspaces/PolicyUtils';
import {getOriginalMessage, getSortedReportActions, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isProcessingReport} from '../kinds';
import {getAllReportActions, getCurrentUserAccountID, getCurrentUserEmail} from '../store';

/** Who approves a report, and in which order. */

const {TYPE} = CONST.REPORT.ACTIONS;

/** Everybody who has to approve a report, by login and in order. A submitter who may not approve their own is passed over. */
export function getApprovalChain(
    policy: Policy | undefined,
    expenseReport: Report | undefined,
    transactions: readonly Transaction[] = getReportTransactions(expenseReport?.reportID),
): string[] {
    if (isSubmitAndClose(policy)) {
        return [];
    }
    const [submitter] = getLoginsOfAccounts([expenseReport?.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID]);
    const chain = new Set(getRuleApprovers(policy, transactions).filter((approver) => approver !== submitter));
    const visited = new Set<string>();
    let approver = getManagerLogin(policy, expenseReport);
    while (approver && !visited.has(approver)) {
        visited.add(approver);
        chain.add(approver);
        approver = getForwardsToAccount(policy, approver, getAmountForLimits(policy, expenseReport, transactions));
    }
    return [...chain].filter((login) => login !== submitter || !policy?.preventSelfApproval);
}

/**
 * Who has approved a report, or the one that it was a part of, and handed it on since it was submitted, or came into its workspace. Whoever
 * was away counts with their stand-in.
 */
export function getAccountsPassedOnBy(newestFirst: readonly ReportAction[]): number[] {
    const start = newestFirst.findIndex((action) => isActionOfType(action, TYPE.SUBMITTED, TYPE.CHANGE_POLICY, TYPE.MOVED));
    const entries = start < 0 ? newestFirst : newestFirst.slice(0, start);
    return entries.flatMap((action) => {
        if (isActionOfType(action, TYPE.CREATED)) {
            return getOriginalMessage(action)?.passedOnBy ?? [];
        }
        return isActionOfType(action, TYPE.FORWARDED)
            ? [action.actorAccountID ?? [], getOriginalMessage(action)?.insteadOf ?? []].flat()
            : [];
    });
}

/** Who has taken a report over, or the one that it was a part of, since it was submitted. */
export function getTakerAccountID(newestFirst: readonly ReportAction[]): number | undefined {
    const newest = newestFirst.find((action) => isActionOfType(action, TYPE.CREATED, TYPE.SUBMITTED, TYPE.TAKE_CONTROL));
    if (isActionOfType(newest, TYPE.TAKE_CONTROL)) {
        return newest.actorAccountID ?? undefined;
    }
    return isActionOfType(newest, TYPE.CREATED) ? getOriginalMessage(newest)?.takenOverBy : undefined;
}

/**
 * An admin who took a report over has the last word. Without one it goes to whoever of the chain has not approved it yet. `transactions`
 * are those with which it goes on.
 */
export function getNextApproverAccountID(
    report: Report | undefined,
    isUnapproved = false,
    transactions: readonly Transaction[] = getReportTransactions(report?.reportID),
): number | undefined {
    const currentAccountID = getCurrentUserAccountID();
    const newestFirst = isProcessingReport(report)
        ? getSortedReportActions(Object.values(getAllReportActions(report?.reportID)), true)
        : [];
    const policy = getPolicy(report?.policyID);
    const takerID = getTakerAccountID(newestFirst);
    // Who took it over may be no admin any more
    if (takerID && getLoginsOfAccounts([takerID]).some((login) => policy?.employeeList?.[login]?.role === CONST.POLICY.ROLE.ADMIN)) {
        return takerID === currentAccountID && !isUnapproved ? undefined : takerID;
    }
    const chain = getApprovalChain(policy, report, transactions);
    const submitTo = getSubmitToAccountID(policy, report, transactions);
    if (isUnapproved) {
        return chain.includes(getCurrentUserEmail()) ? currentAccountID : (report?.managerID ?? submitTo);
    }
    if (chain.length === 0) {
        return submitTo;
    }
    const away = (report?.managerID === currentAccountID && report?.insteadOf) || [];
    const done = new Set([getCurrentUserEmail(), ...getLoginsOfAccounts([...getAccountsPassedOnBy(newestFirst), ...away])]);
    const next = chain.find((login) => !done.has(login));
    return next === undefined ? undefined : getAccountIDsOfLogins([next])[0];
}
