/*
 * Chooses the introductory text of a chat by asking, in a fixed order, what kind of report it is;
 * the first kind that matches decides. Rooms go through getRoomHtml, which has its own order of
 * cases, and workspace chats use the policy description or a translated sentence; both pass
 * through withText to get a plain version as well. Other chats get plain text only, built last
 * from the names of the participants.
 */
import CONST from '@src/constants/CONST';
import {formatList, getFullStop, getWordSpace, translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {
    getDisplayNameForParticipant,
    getDisplayNamesWithTooltips,
    getInvoicePayerName,
    getMoneyRequestOptions,
    getPolicyName,
    getReportName,
    isAdminRoom,
    isAnnounceRoom,
    isArchivedNonExpenseReport,
    isChatRoom,
    isDomainRoom,
    isInvoiceRoom,
    isPolicyExpenseChat,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isThread,
    isTripRoom,
} from '@src/libs/reports/ReportUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';

/**
 * Which fields are set depends on the branch: messageHtml comes only from withText, phrase1 only
 * from the final branch, and a thread, a task or a missing report gives an empty object. Readers
 * must cope with each being absent.
 */
export interface WelcomeMessage {
    phrase1?: string;
    messageText?: string;
    messageHtml?: string;
}

/** What stands at the top of a room. */
function getRoomHtml(report: Report, policy: Policy | undefined, isReportArchived: boolean, reportDetailsLink: string): string {
    const reportName = getReportName(report);
    const workspaceName = getPolicyName({report});
    // A description written for the room beats everything below, the archived notice included.
    if (report.description) {
        return report.description;
    }
    // The itinerary of a trip still stands below, where that would say that there is nothing to see
    if (isArchivedNonExpenseReport(report, isReportArchived) && !isTripRoom(report)) {
        return translateLocal('reportActionsView.beginningOfArchivedRoom', {reportName, reportDetailsLink});
    }
    // An archived trip room gets past the check above and is then described by its kind, like a
    // room that is still open.
    if (isDomainRoom(report)) {
        return translateLocal('reportActionsView.beginningOfChatHistoryDomainRoom', {domainRoom: report.reportName ?? ''});
    }
    if (isAdminRoom(report)) {
        return translateLocal('reportActionsView.beginningOfChatHistoryAdminRoom', {workspaceName});
    }
    if (isAnnounceRoom(report)) {
        return translateLocal('reportActionsView.beginningOfChatHistoryAnnounceRoom', {workspaceName});
    }
    if (isInvoiceRoom(report)) {
        return translateLocal('reportActionsView.beginningOfChatHistoryInvoiceRoom', {
            invoicePayer: getInvoicePayerName(report),
            invoiceReceiver: workspaceName,
            canSend: getMoneyRequestOptions(report, policy, []).includes(CONST.IOU.TYPE.INVOICE),
        });
    }
    // The fallback for a room that matched no kind above, so a new kind of room needs its check
    // before this line.
    return translateLocal('reportActionsView.beginningOfChatHistoryUserRoom', {reportName, reportDetailsLink});
}

/**
 * The text is derived from the HTML, so the two versions cannot drift apart.
 */
const withText = (messageHtml: string): WelcomeMessage => ({messageHtml, messageText: Parser.htmlToText(messageHtml)});

/** What stands at the beginning of a chat; nothing for threads and tasks. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getWelcomeMessage(
    report: Report | null | undefined,
    policy: Policy | undefined,
    participants: readonly PersonalDetails[],
    localeCompare: (a: string, b: string) => number,
    isReportArchived = false,
    reportDetailsLink = '',
): WelcomeMessage {
    if (!report || isThread(report) || isTaskReport(report)) {
        return {};
    }
    if (isChatRoom(report)) {
        return withText(getRoomHtml(report, policy, isReportArchived, reportDetailsLink));
    }
    if (isPolicyExpenseChat(report)) {
        // With || an empty policy description counts as none and the translated sentence is used.
        const html =
            policy?.description ||
            translateLocal('reportActionsView.beginningOfChatHistoryPolicyExpenseChat', {
                submitterDisplayName: getDisplayNameForParticipant({accountID: report.ownerAccountID}),
                workspaceName: getPolicyName({report}),
            });
        return withText(html);
    }
    if (isSelfDM(report)) {
        return {messageText: translateLocal('reportActionsView.beginningOfChatHistorySelfDM')};
    }
    if (isSystemChat(report)) {
        return {messageText: translateLocal('reportActionsView.beginningOfChatHistorySystemDM')};
    }
    const phrase1 = translateLocal('reportActionsView.beginningOfChatHistory');
    // The participants are taken as given, so a caller that does not want the current user named
    // has to leave that person out beforehand, as getOptionData does. The second argument is true
    // from two participants on.
    const names = getDisplayNamesWithTooltips(participants, participants.length > 1, localeCompare).map(({displayName}) => displayName);
    // Without names the sentence would have no ending, so messageText is empty while phrase1 is
    // still returned.
    const messageText =
        names.length > 0
            ? `${phrase1}${getWordSpace()}${formatList(names)}${getFullStop()}`.replace(CONST.REGEX.WHITESPACE, ' ').trim()
            : '';
    return {phrase1, messageText};
}
