/*
 * Builds the inbox row of one report from the report and the details handed in with it. The last
 * actor is worked out first, because the second line of the row may begin with that person's name.
 * That line is then settled in steps: the archive reason or the last message, and the welcome text
 * from getWelcomeMessage if the line is still empty. The remaining fields are read off the report,
 * its derived attributes and the helpers of ReportUtils.
 */
import {getArchiveReasonText, getLastActorDisplayName, shouldShowLastActorDisplayName} from '@src/libs/reports/OptionListUtils';
import type {OptionData} from '@src/libs/reports/OptionListUtils';
import {isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getChatRoomSubtitle,
    getCurrentUserAccountID,
    getIcons,
    getParticipantsAccountIDsForDisplay,
    getReport,
    getReportActionActorAccountID,
    getReportName,
    getReportNotificationPreference,
    isArchivedNonExpenseReport,
    isChatRoom,
    isDefaultRoom,
    isExpenseReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isOneOnOneChat,
    isPolicyExpenseChat,
    isSelfDM,
    isTaskReport,
    isThread,
    isUnread,
    shouldReportShowSubscript,
} from '@src/libs/reports/ReportUtils';
import type {Card} from '@src/types/lodex/cards/Card';
import type {ReportAttributes} from '@src/types/lodex/Derived';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';
import {getWelcomeMessage} from './getWelcomeMessage';
import {formatLabel} from '@src/libs/formats/Localize';

/**
 * isReportArchived and reportNameValuePairs arrive separately: the first steers the texts and the
 * subscript, the second only fills private_isArchived, so a caller has to keep the two in
 * agreement.
 */
export interface OptionDataParams {
    report: Report | null | undefined;
    reportAttributes?: ReportAttributes;
    oneTransactionThreadReport?: Report;
    reportNameValuePairs?: ReportNameValuePairs;
    personalDetails: PersonalDetailsList;
    policy?: Policy;
    parentReportAction?: ReportAction;
    lastMessageTextFromReport: string;
    invoiceReceiverPolicy?: Policy;
    card?: Card;
    lastAction?: ReportAction;
    localeCompare: (a: string, b: string) => number;
    isReportArchived?: boolean;
    lastActionReport?: Report;
    movedFromReport?: Report;
    movedToReport?: Report;
}

/** Whoever acted last; somebody who is not known by account still has the name on the entry. */
function getLastActor(report: Report, lastAction: ReportAction | undefined, personalDetails: PersonalDetailsList) {
    // The actor of the action wins, then the last actor stored on the report; 0 stands in when
    // neither is known, so that the lookup below has a key.
    const accountID =
        getReportActionActorAccountID(lastAction, getReport(lastAction?.childReportID), report) ?? report.lastActorAccountID ?? 0;
    const displayName = lastAction?.person?.[0]?.text;
    // With account 7 missing from personalDetails and 'Ana' on the action, the result is
    // {accountID: 7, displayName: 'Ana'}; without a name on the action it is undefined.
    return personalDetails[accountID] ?? (displayName ? {accountID, displayName} : undefined);
}

/** The row of a report in the inbox; nothing while the report or the people in it are not known. */
export function getOptionData({
    report,
    reportAttributes,
    oneTransactionThreadReport,
    reportNameValuePairs,
    personalDetails,
    policy,
    parentReportAction,
    lastMessageTextFromReport,
    invoiceReceiverPolicy,
    lastAction,
    localeCompare,
    isReportArchived = false,
}: OptionDataParams): OptionData | undefined {
    if (!report) {
        return undefined;
    }
    const accountIDs = getParticipantsAccountIDsForDisplay(report, false, false, isOneOnOneChat(report));
    // An account without details is dropped and the row is still built: IDs 4 and 5 with details
    // for 5 alone give a list of one.
    const participantsList: PersonalDetails[] = accountIDs.flatMap((accountID) => personalDetails[accountID] ?? []);
    // Outside a one-on-one chat this is undefined, which leaves accountID, login and status of the
    // row unset.
    const [onlyPerson] = isOneOnOneChat(report) ? participantsList : [];

    const lastActor = getLastActor(report, lastAction, personalDetails);
    // "Ilse owes $13.00" says by itself whom it is about, between two people as in an invoice room
    const isDebt = (isOneOnOneChat(report) || isInvoiceRoom(report)) && isReportPreviewAction(lastAction);
    let alternateText = lastMessageTextFromReport;
    // The archive reason replaces the last message even when there is one, and gets no actor's
    // name in front.
    if (isArchivedNonExpenseReport(report, isReportArchived)) {
        alternateText = getArchiveReasonText(report, policy);
    } else if (alternateText && !isDebt && shouldShowLastActorDisplayName(report, lastActor, lastAction)) {
        alternateText = formatLabel(getLastActorDisplayName(lastActor, lastAction), alternateText);
    }
    // Reached without a last message, or with an archive reason that came out empty. The current
    // user is taken out here because getWelcomeMessage does no such filtering; for threads and
    // tasks it returns no text, hence the fallback.
    if (!alternateText) {
        const others = participantsList.filter(({accountID}) => accountID !== getCurrentUserAccountID());
        alternateText = getWelcomeMessage(report, policy, others, localeCompare, isReportArchived).messageText ?? '';
    }

    const isUnreadReport = isUnread(report, oneTransactionThreadReport);
    // lastMessageText keeps the message without the name that alternateText may carry. An empty
    // reportName in the attributes also falls through to getReportName, since the operator is ||
    // and not ??. A muted report can be unread without being bold.
    return {
        reportID: report.reportID,
        keyForList: report.reportID,
        accountID: onlyPerson?.accountID,
        login: onlyPerson?.login,
        status: onlyPerson?.status,
        policyID: report.policyID,
        ownerAccountID: report.ownerAccountID,
        text: reportAttributes?.reportName || getReportName(report, policy, parentReportAction, invoiceReceiverPolicy),
        alternateText,
        subtitle: getChatRoomSubtitle(report, false, isReportArchived),
        lastMessageText: lastMessageTextFromReport,
        participantsList,
        icons: getIcons(report, personalDetails, policy, invoiceReceiverPolicy),
        shouldShowSubscript: shouldReportShowSubscript(report, isReportArchived),
        brickRoadIndicator: reportAttributes?.brickRoadStatus ?? '',
        allReportErrors: reportAttributes?.reportErrors,
        pendingAction: report.pendingFields?.addWorkspaceRoom ?? report.pendingFields?.createChat,
        isPolicyExpenseChat: isPolicyExpenseChat(report),
        isMoneyRequestReport: isMoneyRequestReport(report),
        isExpenseReport: isExpenseReport(report),
        isThread: isThread(report),
        isTaskReport: isTaskReport(report),
        isSelfDM: isSelfDM(report),
        isChatRoom: isChatRoom(report),
        isDefaultRoom: isDefaultRoom(report),
        isInvoiceRoom: isInvoiceRoom(report),
        private_isArchived: reportNameValuePairs?.private_isArchived,
        isPinned: !!report.isPinned,
        isUnread: isUnreadReport,
        isBold: isUnreadReport && getReportNotificationPreference(report) !== 'mute',
        isWaitingOnBankAccount: !!report.isWaitingOnBankAccount,
        notificationPreference: getReportNotificationPreference(report),
        lastVisibleActionCreated: report.lastVisibleActionCreated,
    };
}
