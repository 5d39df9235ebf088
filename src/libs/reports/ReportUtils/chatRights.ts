/*
 * Answers, from a report, its workspace and the signed-in account, whether the user may join,
 * leave, rename, describe or otherwise manage a chat, change a task or flag a message. The
 * functions change nothing; they combine predicates about the kind of chat with roles and
 * ownership. Joining and leaving share isOpenToGuests, and several rights of admins over a room go
 * through canManageRoom. Where an exported function takes an archived flag, it counts as false
 * when left out, so the caller has to pass what it knows.
 */
import CONST from '@src/constants/CONST';
import {getPolicy, isPolicyAdmin, isPolicyOwner} from '@src/libs/workspaces/PolicyUtils';
import {isActionOfType, isDeletedAction, isWhisperAction} from '@src/libs/reports/ReportActionsUtils';
import {isAnonymousUser} from '@src/libs/people/SessionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {
    isAdminRoom,
    isArchivedNonExpenseReport,
    isChatRoom,
    isChatThread,
    isClosedReport,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isPublicAnnounceRoom,
    isPublicRoom,
    isReportManager,
    isReportOwner,
    isRootGroupChat,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isTripRoom,
    isUserCreatedPolicyRoom,
} from './kinds';
import {isCreatedTaskReportAction} from './permissions';
import {
    canUserPerformWriteAction,
    isActionCreator,
    isAllowedToComment,
    isExpenseRequest,
    isHiddenForCurrentUser,
    isTrackExpenseReport,
} from './predicates';
import {getCurrentUserAccountID, getParentReport, getReportOrDraftReport} from './store';

/** What the signed-in user may change about a chat as a whole. */

function isGuestOfPolicyExpenseChat(report: Report, policy: Policy | undefined): boolean {
    // A guest has nothing that ties them to the chat: neither admin nor owner of the workspace,
    // nor owner of the report.
    return (
        isPolicyExpenseChat(report) && !isPolicyAdmin(policy) && !isPolicyOwner(policy, getCurrentUserAccountID()) && !isReportOwner(report)
    );
}

const isOpenToGuests = (report: Report, policy: Policy | undefined) =>
    isChatThread(report) || isUserCreatedPolicyRoom(report) || isGuestOfPolicyExpenseChat(report, policy);

export function canJoinChat(report: Report, parentAction?: ReportAction, policy?: Policy, isArchived = false): boolean {
    // These kinds cannot be joined by oneself. A public announcement room is among them only when
    // a policy is passed.
    const isClosed =
        isRootGroupChat(report) ||
        isSelfDM(report) ||
        isInvoiceRoom(report) ||
        isSystemChat(report) ||
        isMoneyRequestReport(report) ||
        isExpenseRequest(report) ||
        isInvoiceReport(report) ||
        isTrackExpenseReport(report) ||
        (isPublicAnnounceRoom(report) && !!policy);
    // Joining needs a chat that is hidden from the user, while a room can be left only when it is
    // not, so a room offers one or the other.
    return !isArchived && !isClosed && !isWhisperAction(parentAction) && isHiddenForCurrentUser(report) && isOpenToGuests(report, policy);
}

function canLeaveInvoiceRoom({invoiceReceiver, ...report}: Report, policy: Policy | undefined): boolean {
    if (!invoiceReceiver || isClosedReport(report) || isPolicyAdmin(policy)) {
        return false;
    }
    // The receiver has to stay: a single person by account, a business through its admins. With
    // account 7 as the individual receiver, 7 gets false here and 8 gets true.
    return invoiceReceiver.type === 'individual'
        ? invoiceReceiver.accountID !== getCurrentUserAccountID()
        : !isPolicyAdmin(getPolicy(invoiceReceiver.policyID));
}

export function canLeaveChat(report: Report, policy?: Policy): boolean {
    // Comes before the hidden check below, so a group can be left even when it is hidden from the
    // user.
    if (isRootGroupChat(report)) {
        return true;
    }
    // Also settled ahead of the hidden check. Threads are excepted and go through the later steps.
    const isStrangersChat =
        isPolicyExpenseChat(report) &&
        !isChatThread(report) &&
        !report.isOwnPolicyExpenseChat &&
        !isReportOwner(report) &&
        !isPolicyAdmin(policy);
    if (isStrangersChat) {
        return true;
    }
    const isKept =
        (isPublicRoom(report) && isAnonymousUser()) ||
        isHiddenForCurrentUser(report) ||
        isSelfDM(report) ||
        (isPublicAnnounceRoom(report) && !!policy);
    if (isKept) {
        return false;
    }
    return isInvoiceRoom(report) ? canLeaveInvoiceRoom(report, policy) : isOpenToGuests(report, policy);
}

/** Rooms belong to their workspace, whose admins look after them. */
const canManageRoom = (report: Report, policy: Policy | undefined, isArchived: boolean) =>
    isChatRoom(report) && !isChatThread(report) && !isArchivedNonExpenseReport(report, isArchived) && isPolicyAdmin(policy);

/** Sets who may post. */
export function mayChangeWriteCapability(report: Report | undefined, policy: Policy | undefined, isArchived = false): boolean {
    // Admin rooms and invoice rooms keep their posting rule, even where canManageRoom would allow
    // a change.
    return !!report && canManageRoom(report, policy, isArchived) && !isAdminRoom(report) && !isInvoiceRoom(report);
}

export function canChangeVisibility(report: Report, policy: Policy | undefined, isArchived = false): boolean {
    return isUserCreatedPolicyRoom(report) && canManageRoom(report, policy, isArchived);
}

/** Everybody in a group or on a trip may name it; a room is named by the admins of its workspace. */
export function canRenameChat(report: Report, policy: Policy | undefined, isArchived = false): boolean {
    // A thread in a trip room falls to the stricter rule, and fails it because canManageRoom
    // refuses threads.
    const isNamedByAll = isRootGroupChat(report) || (isTripRoom(report) && !isChatThread(report));
    return isNamedByAll ? !isArchived : canChangeVisibility(report, policy, isArchived);
}

/** Whoever can write in a room can say what it is for, but not in one that is made for all of a workspace. */
export function canEditReportDescription(report: Report, policy: Policy | undefined, isArchived = false): boolean {
    // Admins need the right to write as well. Beyond that, a member passes just for a user-created
    // room that is not hidden from them.
    return (
        isChatRoom(report) &&
        !isChatThread(report) &&
        !isInvoiceRoom(report) &&
        canUserPerformWriteAction(report, isArchived) &&
        (isPolicyAdmin(policy) || (isUserCreatedPolicyRoom(report) && !isHiddenForCurrentUser(report)))
    );
}

/**
 * Without a signed-in account the lookup uses 0; whoever is not among the participants has no role
 * and is no admin.
 */
const isGroupAdmin = (report: Report) => report.participants?.[getCurrentUserAccountID() ?? 0]?.role === CONST.REPORT.ROLE.ADMIN;

/** Whether people come to the chat by invitation, and the user may invite. */
export function canInviteToChat(report: Report, isArchived = false): boolean {
    return (
        (isRootGroupChat(report) || isUserCreatedPolicyRoom(report) || isChatThread(report)) &&
        canUserPerformWriteAction(report, isArchived)
    );
}

export function canRemoveFromChat(report: Report, policy: Policy | undefined, isArchived = false): boolean {
    // Whoever cannot invite cannot remove either. After that a group goes by the role within it,
    // other chats by the workspace role or ownership of the report.
    if (!canInviteToChat(report, isArchived)) {
        return false;
    }
    return isGroupChat(report) ? isGroupAdmin(report) : isPolicyAdmin(policy) || isReportOwner(report);
}

/** Members of a group are admins of it or not. */
export const canChangeRoles = (report: Report) => isRootGroupChat(report) && isGroupAdmin(report);

/** Whoever wrote a task or has to do it can change it. */
export function canModifyTask(report: Report | undefined, isParentArchived = false): boolean {
    // A task without an assignee may be changed by anybody. The last test is also true for a
    // missing report, which is why the next line asks for one.
    const isConcerned = isReportOwner(report) || isReportManager(report) || !report?.managerID;
    return !!report && isTaskReport(report) && !report.isDeletedParentAction && !isParentArchived && isConcerned;
}

/** Whoever has to do a task ticks it off; so can its author. */
export function canActionTask(report: Report | undefined, isParentArchived = false): boolean {
    // Narrower than changing: on an unassigned task a bystander passes canModifyTask but is
    // stopped by the second half.
    return canModifyTask(report, isParentArchived) && (isReportOwner(report) || isReportManager(report));
}

/** Whether the user may report a message to the moderators. */
export function canFlagReportAction(reportAction: ReportAction | undefined, reportID: string | undefined): boolean {
    if (!reportAction || isActionCreator(reportAction)) {
        return false;
    }
    // Whispers are settled here, so the conditions on type, deletion and commenting below do not
    // apply to them.
    if (isWhisperAction(reportAction)) {
        return reportAction.actorAccountID !== CONST.ACCOUNT_ID.VALETOR;
    }
    const shownIn = getReportOrDraftReport(reportID);
    // The message that heads a thread belongs to the parent chat, so the right to comment is
    // tested there. An action with childReportID '7' shown in report '7' is judged by the parent
    // of '7'; shown in '5', by '5' itself.
    const report = reportAction.childReportID === reportID ? getParentReport(shownIn) : shownIn;
    const isComment = isActionOfType(reportAction, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) && !isCreatedTaskReportAction(reportAction);
    return isComment && !isDeletedAction(reportAction) && !!report?.reportID && isAllowedToComment(report);
}
