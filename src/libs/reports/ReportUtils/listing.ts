/*
 * Decides whether a report appears in a list of chats and names the reason. The checks run from
 * top to bottom and the first that applies ends the search, so their order is part of the rule.
 * Exclusions that hold even for the open report come first, then the open report itself, then
 * reasons strong enough to list an empty chat, and last the exclusions of quiet chats. The helpers
 * judge access, replies and empty submissions from cached reports and their actions.
 */
import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Permissions} from '@src/libs/people/Permissions';
import {
    findOneTransactionThreadReportID,
    isCreatedAction,
    isPendingRemove,
    shouldReportActionBeVisible,
} from '@src/libs/reports/ReportActionsUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {requiresAttentionFromCurrentUser} from './attention';
import {
    getParticipantAccountIDs,
    isAdminRoom,
    isAnnounceRoom,
    isArchivedNonExpenseReport,
    isChatReport,
    isChatThread,
    isDefaultRoom,
    isProcessingReport,
    isSelfDM,
    isThread,
} from './kinds';
import {
    canUserPerformWriteAction,
    getReportNotificationPreference,
    hasTallivoGuidesEmails,
    isEmptyReport,
    isExpenseRequest,
    isListedWhenEmpty,
    isOneTransactionThread,
    isUnread,
    isUsableReportRecord,
} from './predicates';
import {getAllReportActions, getParentReportAction, getReport} from './store';

/** Which reports a list of chats holds, and why. */

const {REPORT_IN_LHN_REASONS} = CONST;

/**
 * Rooms other than the default ones pass at once, and so does a missing report, so callers must
 * check for null themselves. Of the default rooms, a domain room needs more: being archived, a
 * participant accepted by hasTallivoGuidesEmails, or the beta.
 */
export function canAccessReport(
    report: Report | null | undefined,
    betas: readonly string[] | undefined = Lodex.getCached(LODEXKEYS.BETAS),
    isReportArchived = false,
): boolean {
    if (report?.errorFields?.notFound) {
        return false;
    }
    return (
        !isDefaultRoom(report) ||
        isArchivedNonExpenseReport(report, isReportArchived) ||
        isAdminRoom(report) ||
        isAnnounceRoom(report) ||
        hasTallivoGuidesEmails(getParticipantAccountIDs(report ?? undefined)) ||
        Permissions.isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS, betas, Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION))
    );
}

/** Whether a report keeps an empty chat in the list: the one that is open grew out of it, or people answered below one of its messages. */
function hasLivelyThread(report: Report, currentReportID: string | undefined, isReportArchived: boolean): boolean {
    if (getReport(currentReportID)?.parentReportID === report.reportID) {
        return true;
    }
    // Visibility depends on whether the user can write here, so replies below a message that is
    // not shown don't count.
    const canWrite = canUserPerformWriteAction(report, isReportArchived);
    return Object.entries(getAllReportActions(report.reportID)).some(
        ([key, action]) => (action.childVisibleActionCount ?? 0) > 0 && shouldReportActionBeVisible(action, key, canWrite),
    );
}

/** Submitted without an expense, as an approver sometimes sees it for a moment. */
function isEmptySubmission(report: Report): boolean {
    // An undefined total is not 0, so a report whose total is unknown stays listed.
    if (report.total !== 0 || !isProcessingReport(report)) {
        return false;
    }
    // No cached actions at all is not proof of emptiness; exactly one, the created action, is
    // needed.
    const actions = Object.values(getAllReportActions(report.reportID));
    return actions.length === 1 && isCreatedAction(actions[0]);
}

interface ListingParams {
    report: Report | null | undefined;
    /**
     * Used in focus mode alone, to find the thread of a sole expense.
     */
    chatReport?: Report;
    currentReportId: string | undefined;
    isInFocusMode: boolean;
    betas: readonly string[] | undefined;
    excludeEmptyChats: boolean;
    doesReportHaveViolations: boolean;
    draftComment?: string;
    includeSelfDM?: boolean;
    login?: string;
    includeDomainEmail?: boolean;
    isReportArchived?: boolean;
}

/** Why a report belongs in a list of chats; null when it does not. */
export function reasonForReportToBeInOptionList({
    report,
    chatReport,
    currentReportId,
    isInFocusMode,
    betas,
    excludeEmptyChats,
    doesReportHaveViolations,
    draftComment,
    includeSelfDM = false,
    login,
    includeDomainEmail = false,
    isReportArchived = false,
}: ListingParams): ValueOf<typeof REPORT_IN_LHN_REASONS> | null {
    if (!isUsableReportRecord(report)) {
        return null;
    }
    const isNotificationsChat = !!report.participants && Object.hasOwn(report.participants, CONST.ACCOUNT_ID.NOTIFICATIONS);
    const isUnsupported = Object.values<string | undefined>(CONST.REPORT.UNSUPPORTED_TYPE).includes(report.type);
    // These come before the check for the open report, so even opening such a report does not list
    // it.
    if (
        (isNotificationsChat && isEmptyReport(report, isReportArchived)) ||
        !canAccessReport(report, betas, isReportArchived) ||
        isOneTransactionThread(report) ||
        isUnsupported
    ) {
        return null;
    }
    // Placed before the checks for emptiness and focus mode, so the open chat does not vanish from
    // the list while it is being read.
    if (report.reportID === currentReportId) {
        return REPORT_IN_LHN_REASONS.IS_FOCUSED;
    }
    if (isEmptySubmission(report)) {
        return null;
    }
    if (draftComment) {
        return REPORT_IN_LHN_REASONS.HAS_DRAFT_COMMENT;
    }
    if (requiresAttentionFromCurrentUser(report, undefined, isReportArchived)) {
        return REPORT_IN_LHN_REASONS.HAS_GBR;
    }
    if (report.isPinned) {
        return REPORT_IN_LHN_REASONS.PINNED_BY_USER;
    }
    // Once a report is paid, its violations no longer list it.
    if (doesReportHaveViolations && isExpenseRequest(report) && report.statusNum !== CONST.REPORT.STATUS_NUM.REIMBURSED) {
        return REPORT_IN_LHN_REASONS.HAS_IOU_VIOLATIONS;
    }
    const isEmpty = isEmptyReport(report, isReportArchived);
    // The actions are searched for replies just when the report is empty.
    const isQuiet = isEmpty && !hasLivelyThread(report, currentReportId, isReportArchived);
    // A quiet thread is dropped whatever excludeEmptyChats says, though a draft, a pin or needed
    // attention has already kept it above.
    if (isChatThread(report) && isQuiet) {
        return null;
    }
    if (report.errorFields?.addWorkspaceRoom) {
        return REPORT_IN_LHN_REASONS.HAS_ADD_WORKSPACE_ROOM_ERRORS;
    }
    // Focus mode returns either way, so archived chats and the self DM get no reason of their own
    // in it. A new message in the thread of a sole expense counts as unread for its report,
    // because that thread is not listed itself.
    if (isInFocusMode) {
        const threadID = findOneTransactionThreadReportID(report, chatReport, getAllReportActions(report.reportID));
        const isMuted = getReportNotificationPreference(report) === CONST.REPORT.NOTIFICATION_PREFERENCE.MUTE;
        return isUnread(report, getReport(threadID)) && !isMuted ? REPORT_IN_LHN_REASONS.IS_UNREAD : null;
    }
    if (isArchivedNonExpenseReport(report, isReportArchived)) {
        return REPORT_IN_LHN_REASONS.IS_ARCHIVED;
    }
    // Archived chats have returned by now, so an empty one stays listed unless it is a thread.
    if (excludeEmptyChats && isQuiet && isChatReport(report) && !isListedWhenEmpty(report)) {
        return null;
    }
    if (isSelfDM(report)) {
        return includeSelfDM ? REPORT_IN_LHN_REASONS.IS_SELF_DM : null;
    }
    if (login && Str.isDomainEmail(login) && !includeDomainEmail) {
        return null;
    }
    const parentReportAction = isThread(report) ? getParentReportAction(report) : undefined;
    // The parent entry must name this report as its child; the pending removal of any other entry
    // does not hide it.
    if (isPendingRemove(parentReportAction) && parentReportAction?.childReportID === report.reportID) {
        return null;
    }
    return REPORT_IN_LHN_REASONS.DEFAULT;
}
