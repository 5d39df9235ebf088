import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Lodex from '@lodex';
import {
    getPolicy,
    getSubmitToAccountID,
    isInstantSubmitEnabled,
    isPaidGroupPolicy,
    isPolicyAdmin,
    isPolicyAuditor,
} from '@src/libs/workspaces/PolicyUtils';
import {
    getLastVisibleAction,
    getOneTransactionThreadReportAction,
    getSortedReportActions,
    getSubmittedTo,
    isActionOfType,
    isMoneyRequestAction,
    isSubmittedAction,
    isTrackExpenseAction,
    getOriginalMessage,
} from '@src/libs/reports/ReportActionsUtils';
import {getLoginsOfAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {isAnonymousUser} from '@src/libs/people/SessionUtils';
import {canDeleteCardTransactionByLiabilityType, getReportTransactions, isOnHold} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {NotificationPreference, Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {
    getParticipantAccountIDs,
    isAdminRoom,
    isArchivedNonExpenseReport,
    isArchivedReport,
    isChatReport,
    isChatRoom,
    isChatThread,
    isExpenseReport,
    isIOUReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isOneOnOneChat,
    isPolicyExpenseChat,
    isProcessingReport,
    isReportOwner,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isThread,
    isTripRoom,
    isUserCreatedPolicyRoom,
    isWorkspaceThread,
    isAnnounceRoom,
    isGroupChat,
    toReport,
} from './kinds';
import type {ReportOrID} from './kinds';
import {getAccountsPassedOnBy, getTakerAccountID} from './money/approval';
import {
    getAllReportActions,
    getCurrentUserAccountID,
    getDetailsOfAccount,
    getParentReport,
    getParentReportAction,
    getReport,
    getReportNameValuePairs,
} from './store';

/** What a report is to others around it, and to the signed-in user. */

const {ACTIONS, HELP_TYPE, NOTIFICATION_PREFERENCE, PERMISSIONS, TYPE, WRITE_CAPABILITIES} = CONST.REPORT;

const HELP_TYPES_OF_REPORTS: Partial<Record<string, ValueOf<typeof HELP_TYPE>>> = {
    [TYPE.EXPENSE]: HELP_TYPE.EXPENSE_REPORT,
    [TYPE.CHAT]: HELP_TYPE.CHAT,
    [TYPE.IOU]: HELP_TYPE.IOU,
    [TYPE.INVOICE]: HELP_TYPE.INVOICE,
    [TYPE.TASK]: HELP_TYPE.TASK,
};

export const isReportArchived = (reportID: string | undefined) => isArchivedReport(getReportNameValuePairs(reportID));

/** The thread of one expense on an expense report. */
export function isExpenseRequest(report: ReportOrID): boolean {
    const record = toReport(report);
    return isThread(record) && isExpenseReport(getParentReport(record)) && isMoneyRequestAction(getParentReportAction(record));
}

/** The thread of one expense, whatever kind of report it is on. */
export function isMoneyRequest(report: ReportOrID): boolean {
    const record = toReport(report);
    const isThreadOfIOU = isThread(record) && isIOUReport(getParentReport(record)) && isMoneyRequestAction(getParentReportAction(record));
    return isThreadOfIOU || isExpenseRequest(record);
}

/** The thread of an expense that somebody only tracks. */
export function isTrackExpenseReport(report: ReportOrID): boolean {
    const record = toReport(report);
    return isThread(record) && isSelfDM(getParentReport(record)) && isTrackExpenseAction(getParentReportAction(record));
}

/** The thread that is shown as part of its report, because the report has only this expense. */
export function isOneTransactionThread(
    report: ReportOrID,
    parentReport: Report | undefined = getParentReport(toReport(report)),
    parentReportAction: ReportAction | undefined = getParentReportAction(toReport(report)),
): boolean {
    const record = toReport(report);
    if (!record?.reportID || !isMoneyRequestAction(parentReportAction) || !parentReport) {
        return false;
    }
    const chatReport = getReport(parentReport.chatReportID);
    const action = getOneTransactionThreadReportAction(parentReport, chatReport, getAllReportActions(parentReport.reportID));
    return action?.childReportID === record.reportID;
}

/** The thread that is shown as part of a report, because the report has only this one expense. */
export const getOneTransactionThread = (report: Report | null | undefined): Report | undefined =>
    getReport(
        getOneTransactionThreadReportAction(report, getReport(report?.chatReportID), getAllReportActions(report?.reportID))?.childReportID,
    );

export function isValetorChatReport(report: ReportOrID): boolean {
    const record = toReport(report);
    if (!record?.reportID) {
        return false;
    }
    return (
        record.reportID === Lodex.getCached(LODEXKEYS.VALETOR_REPORT_ID) ||
        (isOneOnOneChat(record) && getParticipantAccountIDs(record).includes(CONST.ACCOUNT_ID.VALETOR))
    );
}

/** The user's preference for a report; somebody who takes no part in it has it hidden. */
export function getReportNotificationPreference(report: Report | null | undefined): NotificationPreference {
    const participant = report?.participants?.[getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID];
    return participant?.notificationPreference ?? NOTIFICATION_PREFERENCE.HIDDEN;
}

export function isHiddenForCurrentUser(reportOrPreference: Report | NotificationPreference | null | undefined): boolean {
    const preference = typeof reportOrPreference === 'string' ? reportOrPreference : getReportNotificationPreference(reportOrPreference);
    return preference === NOTIFICATION_PREFERENCE.HIDDEN;
}

/** Whether the user has ever been in a chat. Rooms that the service has only found for them by a name are in the store, too. */
export const hasBeenIn = (report: Report | null | undefined): boolean =>
    !isUserCreatedPolicyRoom(report) || !!report?.participants?.[getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID];

export function getDefaultNotificationPreferenceForReport(report: Report | null | undefined): NotificationPreference {
    if (isAnnounceRoom(report)) {
        return NOTIFICATION_PREFERENCE.ALWAYS;
    }
    if (report?.visibility?.startsWith(CONST.REPORT.VISIBILITY.PUBLIC)) {
        return NOTIFICATION_PREFERENCE.DAILY;
    }
    if (!report?.chatType || isGroupChat(report) || isAdminRoom(report) || isPolicyExpenseChat(report) || isInvoiceRoom(report)) {
        return NOTIFICATION_PREFERENCE.ALWAYS;
    }
    return isSelfDM(report) ? NOTIFICATION_PREFERENCE.MUTE : NOTIFICATION_PREFERENCE.DAILY;
}

/** Whether the user handed in an expense report, or has it as the own chat with a workspace. */
export const isCurrentUserSubmitter = isReportOwner;

/** Whether the user's own report stands in a workspace that they have left, or that is gone: then the chat around it is archived. */
export const hasLeftWorkspaceOf = (report: Report | undefined) => isReportOwner(report) && isReportArchived(report?.parentReportID);

export function isActionCreator(reportAction: ReportAction | null | undefined): boolean {
    return !!reportAction?.actorAccountID && reportAction.actorAccountID === getCurrentUserAccountID();
}

export function isAuditor(report: ReportOrID): boolean {
    const record = toReport(report);
    return !!record?.permissions?.includes(PERMISSIONS.AUDITOR) || isPolicyAuditor(getPolicy(record?.policyID));
}

export function isReportInGroupPolicy(report: ReportOrID, policy?: Policy): boolean {
    return isPaidGroupPolicy(policy ?? getPolicy(toReport(report)?.policyID));
}

/** Whether the user pays the invoices of a room, in person or as an admin of the business that gets them. */
export function isInvoiceReceiver(room: Report | undefined, invoiceReceiverPolicy?: Policy): boolean {
    const receiver = room?.invoiceReceiver;
    return receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL
        ? receiver.accountID === getCurrentUserAccountID()
        : isPolicyAdmin(invoiceReceiverPolicy ?? getPolicy(receiver?.policyID));
}

/** Whether a report is still with the person to whom it was submitted: the first approver, or whoever stands in for them. */
export function isAwaitingFirstLevelApproval(report: ReportOrID): boolean {
    const record = toReport(report);
    if (!record?.managerID || !isProcessingReport(record)) {
        return false;
    }
    const {managerID, policyID, reportID} = record;
    const policy = getPolicy(policyID);
    const newestFirst = getSortedReportActions(Object.values(getAllReportActions(reportID)), true);
    // Another category may have put the one who has it now first in line
    if (getAccountsPassedOnBy(newestFirst).length > 0) {
        return false;
    }
    if (managerID === getSubmitToAccountID(policy, record, getReportTransactions(reportID))) {
        return true;
    }
    const submission = newestFirst.find(isSubmittedAction);
    // What was left behind on hold has not been submitted by itself, and may be with whoever comes first for the whole alone
    const isPart = newestFirst.some((action) => isActionOfType(action, ACTIONS.TYPE.CREATED) && !!getOriginalMessage(action)?.passedOnBy);
    if (!submission && (isPart || isInstantSubmitEnabled(policy))) {
        return !getTakerAccountID(newestFirst) && !newestFirst.some((action) => isActionOfType(action, ACTIONS.TYPE.REROUTE));
    }
    const submittedTo = getSubmittedTo(submission);
    return !!submittedTo && getLoginsOfAccounts([managerID]).includes(submittedTo);
}

export function hasHeldExpenses(
    reportID: string | undefined,
    transactions: readonly Transaction[] = getReportTransactions(reportID),
): boolean {
    return transactions.some(isOnHold);
}

export function hasOnlyHeldExpenses(
    reportID: string | undefined,
    transactions: readonly Transaction[] = getReportTransactions(reportID),
): boolean {
    return transactions.length > 0 && transactions.every(isOnHold);
}

/** @public */
export function getHelpPaneReportType(report: Report | null | undefined): ValueOf<typeof HELP_TYPE> | undefined {
    if (isValetorChatReport(report)) {
        return HELP_TYPE.CHAT_VALETOR;
    }
    return report?.chatType || HELP_TYPES_OF_REPORTS[report?.type ?? ''];
}

export function hasNonReimbursableTransactions(reportID: string | undefined): boolean {
    return getReportTransactions(reportID).some(({reimbursable}) => reimbursable === false);
}

/** Whether the report lets the user post, now that it is open to posts at all. */
export function isAllowedToComment(report: Report | null | undefined): boolean {
    if (report?.permissions && report.permissions.length > 0 && !report.permissions.includes(PERMISSIONS.WRITE)) {
        return false;
    }
    return report?.writeCapability !== WRITE_CAPABILITIES.ADMINS || isPolicyAdmin(getPolicy(report.policyID));
}

/** The chat that is over and has a thread with it. Reports of expenses go on. */
export function getArchivedChatAbove(report: Report | null | undefined): Report | undefined {
    const seen = new Set<Report>();
    for (let thread = report; thread?.type === TYPE.CHAT && !seen.has(thread); thread = getParentReport(thread)) {
        seen.add(thread);
        if (thread !== report && isReportArchived(thread.reportID)) {
            return thread;
        }
    }
    return undefined;
}

export function canUserPerformWriteAction(report: Report | null | undefined, isArchived = false): boolean {
    if (!report || isEmptyObject(report) || report.errorFields?.notFound || isArchivedNonExpenseReport(report, isArchived)) {
        return false;
    }
    return !isAnonymousUser() && isAllowedToComment(report) && !getArchivedChatAbove(report);
}

/** Whether nothing has been said in a report yet. */
export function isEmptyReport(report: Report | null | undefined, isArchived = false): boolean {
    if (!report) {
        return true;
    }
    if (report.lastMessageText) {
        return false;
    }
    const lastAction = getLastVisibleAction(report.reportID, canUserPerformWriteAction(report, isArchived));
    return !lastAction || lastAction.actionName === CONST.REPORT.ACTIONS.TYPE.CREATED;
}

const isNewer = (record: Report | undefined) => !!record && (record.lastReadTime ?? '') < (record.lastVisibleActionCreated ?? '');

/** Whether somebody wrote after the user last looked, also in the thread that is shown as part of the report. */
export function isUnread(report: Report | null | undefined, oneTransactionThreadReport?: Report, isArchived = false): boolean {
    return !!report && !isEmptyReport(report, isArchived) && (isNewer(report) || isNewer(oneTransactionThreadReport));
}

/**
 * The user has read their own step in a report. What others wrote there before stays unread, since an expense is also added from elsewhere,
 * unless the user writes there too: the service counts it so, and would bring it back as new to whoever reads it before the step has left.
 * A report that begins here has no such time yet.
 */
export const getReadTimeAfterStep = (
    report: Report | undefined,
    {actionName, created}: Pick<ReportAction, 'actionName' | 'created'>,
): Pick<Report, 'lastReadTime'> =>
    report?.lastReadTime && isNewer(report) && actionName !== CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT ? {} : {lastReadTime: created};

/** Whether somebody called the user since they last looked, also in the thread that is shown as part of the report. */
export function isUnreadWithMention(report: Report | null | undefined): boolean {
    return [report, getOneTransactionThread(report)].some((place) => (place?.lastReadTime ?? '') < (place?.lastMentionedTime ?? ''));
}

export function isWorkspaceTaskReport(report: ReportOrID): boolean {
    const record = toReport(report);
    const parent = isTaskReport(record) ? getParentReport(record) : undefined;
    return isPolicyExpenseChat(parent) || isWorkspaceThread(parent);
}

/** Whether one of the people is a guide of the maker's. */
export function hasTallivoGuidesEmails(accountIDs: readonly number[]): boolean {
    return accountIDs.some((accountID) => getDetailsOfAccount(accountID)?.login?.endsWith(`@${CONST.EMAIL.GUIDES_DOMAIN}`));
}

export function doesReportBelongToWorkspace(report: Report, policyMemberAccountIDs: readonly number[], policyID?: string): boolean {
    const hasNoWorkspace = !report.policyID || report.policyID === CONST.POLICY.ID_FAKE;
    if (isOneOnOneChat(report) || (isGroupChat(report) && hasNoWorkspace)) {
        return getParticipantAccountIDs(report).some((accountID) => policyMemberAccountIDs.includes(accountID));
    }
    return report.policyID === policyID;
}

/** Whether a report is the user's own space, or hangs below it. @public */
export function isSelfDMOrSelfDMThread(report: Report | null | undefined): boolean {
    const currentAccountID = getCurrentUserAccountID();
    const seen = new Set<string>();
    for (let current = report; current && currentAccountID && !seen.has(current.reportID); current = getParentReport(current)) {
        seen.add(current.reportID);
        if (isSelfDM(current)) {
            return true;
        }
        if (!current.parentReportID) {
            const participants = getParticipantAccountIDs(current);
            return isChatReport(current) && participants.length === 1 && participants[0] === currentAccountID;
        }
    }
    return false;
}

/** Whether a record is complete enough to be listed. A report that failed to load is a stub of a few fields. */
export function isUsableReportRecord(report: Report | null | undefined): report is Report {
    if (!report?.reportID || !report.type || report.reportName === undefined) {
        return false;
    }
    return (
        !!report.participants ||
        isChatRoom(report) ||
        isChatThread(report) ||
        isReportArchived(report.reportID) ||
        isMoneyRequestReport(report) ||
        isTaskReport(report) ||
        isSelfDM(report) ||
        isSystemChat(report) ||
        isGroupChat(report)
    );
}

/** Chats that stay in the list although nobody has written in them. */
export function isListedWhenEmpty(report: Report): boolean {
    return isPolicyExpenseChat(report) || isTripRoom(report) || isSystemChat(report);
}

/** The older product's chat with the support agent: known as that one by its ID alone, since it is no chat of two. */
export function isOldDeckValetorChat(report: Report | undefined): boolean {
    return isValetorChatReport(report) && !isOneOnOneChat(report);
}

/** What the company answers for is not its holder's to delete, so only an admin takes it away from its workspace. */
export function isBoundToWorkspace(transaction: Transaction): boolean {
    const report = getReport(transaction.reportID);
    return !canDeleteCardTransactionByLiabilityType(transaction) && isExpenseReport(report) && !isPolicyAdmin(getPolicy(report?.policyID));
}
