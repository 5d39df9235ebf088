import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAccountIDsOfLogins, getLoginsOfAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {getReportActionText, isTrackExpenseAction, wasActionTakenByCurrentUser} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticChatReport,
    buildOptimisticGroupChatReport,
    buildTransactionThread,
    generateReportID,
    getChatByParticipants,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getParticipantAccountIDs,
    getReport,
    getSelfDMReport,
    isSelfDM,
} from '@src/libs/reports/ReportUtils';
import type {NotificationPreference, Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {openReport} from './open';

/** Beginning chats with people, and threads on what has been said. */

const {ALWAYS, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** Shows the chat with exactly these people, which begins with that when there is none. A group is always a new one. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function navigateToAndOpenReport(
    logins: readonly string[],
    shouldDismissModal = true,
    reportName = '',
    avatarUri = '',
    avatar?: File,
    optimisticReportID?: string,
    isGroupChat = false,
) {
    const participantList = [...new Set([...getAccountIDsOfLogins(logins), getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID])];
    const findChat = () => (participantList.length === 1 ? getSelfDMReport() : getChatByParticipants(participantList));
    let chat = isGroupChat ? undefined : findChat();
    if (!chat) {
        chat = isGroupChat
            ? buildOptimisticGroupChatReport(participantList, reportName, avatarUri, optimisticReportID, HIDDEN)
            : buildOptimisticChatReport({participantList, notificationPreference: HIDDEN});
        openReport(chat.reportID, '', logins, chat, {avatar});
    }
    if (shouldDismissModal) {
        Navigation.dismissModalWithReport({reportID: chat.reportID});
    } else {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(chat.reportID));
    }
}

/** The same for people who are known by their accounts. */
export function openChatWithAccountIDs(accountIDs: readonly number[]) {
    navigateToAndOpenReport(getLoginsOfAccounts(accountIDs), false);
}

/** A new thread on a message, between the user and whoever wrote it, unless that one is out of the chat by now. */
export function buildThread(
    parentReportAction: ReportAction,
    parentReport: Report | undefined,
    notificationPreference: NotificationPreference,
    reportID?: string,
): Report {
    const authorID = parentReportAction.actorAccountID ?? 0;
    const isAuthorGone = !!parentReport?.participants && !parentReport.participants[authorID];
    const people = new Set([getCurrentUserAccountID(), isAuthorGone ? 0 : authorID].filter((accountID) => !!accountID).map(Number));
    return buildOptimisticChatReport({
        participantList: [...people],
        reportName: getReportActionText(parentReportAction),
        chatType: isSelfDM(parentReport) ? undefined : parentReport?.chatType || undefined,
        policyID: parentReport?.policyID ?? CONST.POLICY.OWNER_EMAIL_FAKE,
        ownerAccountID: CONST.REPORT.OWNER_ACCOUNT_ID_FAKE,
        oldPolicyName: parentReport?.policyName ?? '',
        notificationPreference,
        parentReportActionID: parentReportAction.reportActionID,
        parentReportID: parentReport?.reportID,
        optimisticReportID: reportID,
    });
}

/** Creates a thread here and at the service. */
export function openThread(thread: Report) {
    const {reportID, parentReportActionID} = thread;
    openReport(reportID, '', getLoginsOfAccounts(getParticipantAccountIDs(thread)), thread, {parentReportActionID});
}

/** Who wrote a message follows its thread from the start; others see it in their inbox once they take part. */
function getPreferenceForThreadOf(reportAction: ReportAction): NotificationPreference {
    return reportAction.childReportNotificationPreference ?? (wasActionTakenByCurrentUser(reportAction) ? ALWAYS : HIDDEN);
}

/** Shows the thread of a message. */
export function navigateToAndOpenChildReport(
    childReportID: string | undefined,
    parentReportAction: ReportAction,
    parentReportID: string | undefined,
) {
    let thread = getReport(childReportID);
    if (!thread) {
        const preference = getPreferenceForThreadOf(parentReportAction);
        thread = buildThread(parentReportAction, getReport(parentReportID), preference, childReportID);
        if (childReportID) {
            // The service has it; its screen loads the rest.
            void Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}${childReportID}`, thread);
        } else {
            openThread(thread);
        }
    }
    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(thread.reportID, undefined, undefined, Navigation.getActiveRoute()));
}

/** Opens the thread in which an expense is talked about, and gives it. */
export function createTransactionThreadReport(report: Report | undefined, iouReportAction: ReportAction | undefined): Report | undefined {
    if (!iouReportAction) {
        Log.warn('Cannot build transaction thread report without iouReportAction parameter');
        return undefined;
    }
    const moneyReport = report ?? (isTrackExpenseAction(iouReportAction) ? getSelfDMReport() : undefined);
    if (!moneyReport) {
        Log.warn('Cannot build transaction thread report without a valid report');
        return undefined;
    }
    const thread = buildTransactionThread(iouReportAction, moneyReport, undefined, generateReportID());
    openReport(thread.reportID, '', [getCurrentUserEmail()], thread, {parentReportActionID: iouReportAction.reportActionID});
    return thread;
}
