/*
 * Works out which money actions a report can offer the current user. `getMoneyRequestOptions` is
 * the way in: it turns away kinds of report that offer nothing, settles invoice rooms and chats
 * with system accounts on their own, and hands the rest to a table of offers. Both of those last
 * paths ask `canRequestMoney` whether an expense may be filed there. The answers rest on the
 * stored reports, policies and betas as they are at the time of the call, since nothing is kept
 * here between calls.
 */
import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Permissions} from '@src/libs/people/Permissions';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {
    isAnnounceRoom,
    isChatRoom,
    isChatThread,
    isDM,
    isExpenseReport,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isIOUReport,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isReportManager,
    isReportOwner,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isTripRoom,
    isUserCreatedPolicyRoom,
} from '../kinds';
import {canAddTransaction} from '../deletionRights';
import {isReportArchived} from '../predicates';
import {getCurrentUserAccountID, getParentReport, getReport, hasClosedAccount} from '../store';

/** What a report offers to do with money. */

const {INVOICE, PAY, REQUEST, SEND, SPLIT, SUBMIT, TRACK} = CONST.IOU.TYPE;
type MoneyOption = ValueOf<typeof CONST.IOU.TYPE>;

/** Whether somebody has paid the user in a chat, and the money has nowhere to go. */
function hasIOUWaitingOnCurrentUserBankAccount(chatReport: Report | undefined): boolean {
    const iouReport = getReport(chatReport?.iouReportID);
    return !!iouReport?.isWaitingOnBankAccount && isReportOwner(iouReport);
}

/**
 * The order of the checks matters: a DM is settled before the bank account check, so a payment
 * that waits there does not stop new requests. `otherAccountIDs` must already be without the user.
 */
function canRequestMoney(report: Report | undefined, otherAccountIDs: readonly number[]): boolean {
    // Self DMs and group chats end here, yet `getOptionsAmongPeople` can still offer them tracking
    // and splitting, which do not depend on this answer alone.
    if (!report || isChatThread(report) || isTaskReport(report) || isChatRoom(report) || isSelfDM(report) || isGroupChat(report)) {
        return false;
    }
    if (isDM(report)) {
        return otherAccountIDs.length === 1;
    }
    // An expense report takes the flag from its parent chat, and from itself only when no parent
    // is found.
    const isOwnWorkspaceChat = !!((isExpenseReport(report) ? getParentReport(report) : undefined) ?? report).isOwnPolicyExpenseChat;
    // Nobody else has to be present in the user's own workspace chat; elsewhere an empty list
    // means there is no one to ask.
    if (hasIOUWaitingOnCurrentUserBankAccount(report) || (otherAccountIDs.length === 0 && !isOwnWorkspaceChat)) {
        return false;
    }
    if (isIOUReport(report) && !isReportManager(report) && !isReportOwner(report)) {
        return false;
    }
    if (isMoneyRequestReport(report)) {
        // Whoever approves a report files their own expenses elsewhere
        const takesOwn = !isExpenseReport(report) || isReportOwner(report);
        return takesOwn && canAddTransaction(report, isReportArchived(report.reportID));
    }
    return !isPolicyExpenseChat(report) || isOwnWorkspaceChat;
}

const isSystemAccount = (accountID: number | undefined) => CONST.TALLIVO_ACCOUNT_IDS.includes(accountID ?? CONST.DEFAULT_NUMBER_ID);

/** Of the accounts that are no people, only the approver of the test drive takes expenses. */
function takesTestExpenses(others: readonly number[]): boolean {
    const isEnabled = Permissions.isBetaEnabled(
        CONST.BETAS.NEWDECK_MANAGER_QUILLBY,
        Lodex.getCached(LODEXKEYS.BETAS),
        Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION),
    );
    return isEnabled && others.includes(CONST.ACCOUNT_ID.MANAGER_QUILLBY);
}

/**
 * Rows are independent and their order is the order of the result. A plain DM with one other
 * person gives SUBMIT, REQUEST, SPLIT, PAY, SEND; with two others only SPLIT is left.
 */
function getOptionsAmongPeople(report: Report, others: readonly number[]): MoneyOption[] {
    // In this one workspace SUBMIT and REQUEST drop out, and the user's own workspace chat gains
    // SPLIT, even with nobody else in it.
    const isInCampaign = report.policyID === (CONFIG.IS_IN_PRODUCTION ? CONST.CHALKWING.PROD_POLICY_ID : CONST.CHALKWING.TEST_POLICY_ID);
    const mayRequest = canRequestMoney(report, others);
    const isShared = (isChatRoom(report) && !isAnnounceRoom(report)) || isDM(report) || isGroupChat(report);
    const offers: Array<[isOffered: boolean | undefined, options: MoneyOption[]]> = [
        [mayRequest && !isInCampaign, [SUBMIT, REQUEST]],
        [isSelfDM(report) || (mayRequest && (isPolicyExpenseChat(report) || isExpenseReport(report))), [TRACK]],
        [(isShared && others.length > 0) || (isInCampaign && isPolicyExpenseChat(report) && report.isOwnPolicyExpenseChat), [SPLIT]],
        [isDM(report) && others.length === 1, [PAY, SEND]],
    ];
    return offers.flatMap(([isOffered, options]) => (isOffered ? options : []));
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getMoneyRequestOptions(
    report: Report | undefined,
    policy: Policy | undefined,
    participantAccountIDs: readonly number[],
    shouldLeaveOutOlderTypes = false,
    isArchived = false,
    isRestrictedToPreferredPolicy = false,
): MoneyOption[] {
    if (!report || isArchived || [isChatThread, isTaskReport, isInvoiceReport, isSystemChat, isTripRoom].some((isKind) => isKind(report))) {
        return [];
    }
    if (isInvoiceRoom(report)) {
        return policy?.areInvoicesEnabled && isPolicyAdmin(getPolicy(report.policyID) ?? policy) ? [INVOICE] : [];
    }
    // Closed accounts do not count, so a DM whose other side has closed theirs has no others and
    // offers nothing.
    const others = participantAccountIDs.filter((accountID) => accountID !== getCurrentUserAccountID() && !hasClosedAccount(accountID));
    // Looks at the unfiltered participants. Workspaces owned by a system account are exempt, or
    // their chats would lose the ordinary options.
    if (participantAccountIDs.some(isSystemAccount) && !isSystemAccount(getPolicy(report.policyID)?.ownerAccountID)) {
        return canRequestMoney(report, others) && takesTestExpenses(others) ? [SUBMIT] : [];
    }
    const isOutsideWorkspace = isDM(report) || isGroupChat(report) || isUserCreatedPolicyRoom(report) || isIOUReport(report);
    // TRACK is in neither list, so it survives both flags. A restricted DM with one other person
    // ends up empty, as all five of its options are removed.
    const leftOut = new Set<MoneyOption>([
        ...(shouldLeaveOutOlderTypes ? [REQUEST, SEND] : []),
        ...(isRestrictedToPreferredPolicy && isOutsideWorkspace ? [PAY, SEND, SUBMIT, REQUEST, SPLIT] : []),
    ]);
    return getOptionsAmongPeople(report, others).filter((option) => !leftOut.has(option));
}
