import {fastMerge} from '@commonkit/fastMerge';
import CONST from '@src/constants/CONST';
import {environmentURL} from '@src/libs/platform/Environment';
import {isReportMessageAttachment} from '@src/libs/reports/isReportMessageAttachment';
import {isOnItsWay} from '@src/libs/reports/keepUnsentNewest';
import Log from '@src/libs/diagnostics/Log';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils/store';
import type {AllReportActions} from '@src/libs/reports/ReportUtils/store';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {
    formatLastMessageText,
    getReportActionHtml,
    getReportActionMessage,
    getReportActionMessageText,
    isDeletedAction,
    isDeletedParentAction,
    isPendingRemove,
    isResolvedActionableWhisper,
    isReversedTransaction,
    isThreadParentMessage,
    isWhisperAction,
    isWhisperActionTargetedToOthers,
    wasActionTakenByCurrentUser,
} from './messages';
import {compareReportActions, getSortedReportActions} from './sorting';
import {
    getOriginalMessage,
    isActionableCardFraudAlert,
    isActionableJoinRequestPendingReportAction,
    isActionableMentionInviteToSubmitExpenseConfirmWhisper,
    isActionableMentionWhisper,
    isActionableReportMentionWhisper,
    isActionableTrackExpense,
    isActionOfType,
    isCreatedAction,
    isMarkAsClosedAction,
    isMoneyRequestAction,
    isMovedTransactionAction,
    isPayAction,
    isPolicyChangeLogAction,
    isReportPreviewAction,
    isSentMoneyReportAction,
    isTripPreview,
} from './types';
import type {MaybeAction} from './types';

const {TYPE} = CONST.REPORT.ACTIONS;

const DEPRECATED_TYPES = [
    TYPE.DELETED_ACCOUNT,
    TYPE.REIMBURSEMENT_REQUESTED,
    TYPE.REIMBURSEMENT_SETUP_REQUESTED,
    TYPE.DONATION,
    TYPE.REIMBURSED,
] as const;

/** Every type that a screen can show; a newer service may send others. */
const SUPPORTED_TYPES = new Set<string>(
    Object.values(TYPE).flatMap((entry): string[] => (typeof entry === 'string' ? [entry] : Object.values(entry))),
);

function isReportActionDeprecated(action: MaybeAction, key: string | number): boolean {
    if (!action) {
        return true;
    }
    // Actions that are stored under their number exist a second time under their ID.
    if (action.sequenceNumber !== undefined && String(action.sequenceNumber) === String(key)) {
        const {reportActionID, actionName} = action;
        Log.info('Front-end filtered out reportAction keyed by sequenceNumber!', false, {reportActionID, actionName});
        return true;
    }
    return isActionOfType(action, ...DEPRECATED_TYPES);
}

/**
 * Payments of an expense report show in the report itself only when they stand for sent money; the rest is told by its preview. An approver
 * does not see every report in a submitter's chat.
 */
function isVisiblePreviewOrMoneyRequest(action: ReportAction): boolean {
    if (isReportPreviewAction(action)) {
        return action.shouldShow !== false && (!!getReport(action.childReportID) || !isEmptyObject(action.errors));
    }
    return !isMoneyRequestAction(action) || action.shouldShow !== false || isPayAction(action) || isSentMoneyReportAction(action);
}

/** Whether an action is shown in its report at all. */
export function shouldReportActionBeVisible(action: MaybeAction, key: string | number, canUserPerformWriteAction = false): boolean {
    if (!action || isReportActionDeprecated(action, key) || !SUPPORTED_TYPES.has(action.actionName)) {
        return false;
    }
    if (isMovedTransactionAction(action)) {
        return !!getReport(getOriginalMessage(action)?.toReportID);
    }
    if (isActionOfType(action, TYPE.CLOSED) && !isMarkAsClosedAction(action)) {
        return false;
    }
    if (isWhisperActionTargetedToOthers(action) || (isPendingRemove(action) && !isThreadParentMessage(action))) {
        return false;
    }
    const needsWriteAccess =
        isActionableReportMentionWhisper(action) ||
        isActionableJoinRequestPendingReportAction(action) ||
        isActionableMentionWhisper(action) ||
        isActionableCardFraudAlert(action);
    if (needsWriteAccess && !canUserPerformWriteAction) {
        return false;
    }
    if (isTripPreview(action) || isActionOfType(action, TYPE.TRAVEL_UPDATE)) {
        return true;
    }
    const isQuestion =
        isActionableMentionWhisper(action) ||
        isActionableTrackExpense(action) ||
        isActionableReportMentionWhisper(action) ||
        isActionableMentionInviteToSubmitExpenseConfirmWhisper(action);
    if ((isQuestion && isResolvedActionableWhisper(action)) || !isVisiblePreviewOrMoneyRequest(action)) {
        return false;
    }
    return !isDeletedAction(action) || !!action.pendingAction || isDeletedParentAction(action) || isReversedTransaction(action);
}

/** Whether an action may stand for its report in the chat list. */
function shouldReportActionBeVisibleAsLastAction(action: MaybeAction, canUserPerformWriteAction = false): action is ReportAction {
    if (
        !action ||
        !isEmptyObject(action.errors) ||
        !shouldReportActionBeVisible(action, action.reportActionID, canUserPerformWriteAction)
    ) {
        return false;
    }
    const mayWhisper = isReportPreviewAction(action) || isMoneyRequestAction(action) || isActionableMentionWhisper(action);
    if (isWhisperAction(action) && !mayWhisper) {
        return false;
    }
    const decision = getReportActionMessage(action)?.moderationDecision?.decision;
    return !isDeletedAction(action) || isDeletedParentAction(action) || decision === CONST.MODERATION.MODERATOR_DECISION_PENDING_HIDE;
}

/** Changes to actions that are not in the store yet, by action ID; null removes. */
export type ActionsToMerge = Record<string, object | null>;

/** The newest action that may stand for a report in the chat list, also as it will be once changes apply. */
export function getLastVisibleAction(
    reportID: string | undefined,
    canUserPerformWriteAction = false,
    actionsToMerge: ActionsToMerge = {},
    allReportActions?: AllReportActions,
): ReportAction | undefined {
    const stored = allReportActions && reportID ? (allReportActions[`reportActions_${reportID}`] ?? {}) : getAllReportActions(reportID);
    const actions = isEmptyObject(actionsToMerge)
        ? getAllReportActions(reportID)
        : // What is merged here are changes to the same actions.
          (fastMerge(stored, actionsToMerge) as unknown as ReportActions);
    let last: ReportAction | undefined;
    let lastOnItsWay: ReportAction | undefined;
    for (const action of Object.values(actions)) {
        const rival = action && isOnItsWay(action) ? lastOnItsWay : last;
        const isNewer = !!action && (!rival || compareReportActions(rival, action) < 0);
        if (!isNewer || !shouldReportActionBeVisibleAsLastAction(action, canUserPerformWriteAction)) {
            continue;
        }
        if (isOnItsWay(action)) {
            lastOnItsWay = action;
        } else {
            last = action;
        }
    }
    if (!last || !lastOnItsWay) {
        return last ?? lastOnItsWay;
    }
    // The service gives an entry the time at which it arrives, yet what the same person wrote after it still waits.
    return last.actorAccountID === lastOnItsWay.actorAccountID || compareReportActions(last, lastOnItsWay) < 0 ? lastOnItsWay : last;
}

export interface LastVisibleMessage {
    lastMessageText: string;
    lastMessageHtml?: string;
}

export function getLastVisibleMessage(
    reportID: string | undefined,
    canUserPerformWriteAction = false,
    actionsToMerge: ActionsToMerge = {},
    reportAction?: ReportAction,
): LastVisibleMessage {
    const action = reportAction ?? getLastVisibleAction(reportID, canUserPerformWriteAction, actionsToMerge);
    if (isReportMessageAttachment(getReportActionMessage(action))) {
        return {lastMessageText: CONST.ATTACHMENT_MESSAGE_TEXT, lastMessageHtml: 'common.attachment'};
    }
    return {lastMessageText: isCreatedAction(action) ? '' : formatLastMessageText(getReportActionMessageText(action))};
}

/** Messages of the workspace's log link to the client, wherever it runs. */
function withOwnAddress(action: ReportAction): ReportAction {
    const {message} = action;
    if (!isPolicyChangeLogAction(action) || !Array.isArray(message) || !message[0]) {
        return action;
    }
    const [first, ...others] = message;
    return {...action, message: [{...first, html: getReportActionHtml(action).replace('%baseURL', () => environmentURL)}, ...others]};
}

/** What the list of a chat shows, newest first. */
export function getSortedReportActionsForDisplay(
    reportActions: ReportActions | null | undefined,
    canUserPerformWriteAction = false,
    shouldIncludeInvisibleActions = false,
): ReportAction[] {
    const shown = Object.entries(reportActions ?? {}).flatMap(([key, action]) => {
        const isShown = !!action && (shouldIncludeInvisibleActions || shouldReportActionBeVisible(action, key, canUserPerformWriteAction));
        return isShown ? [withOwnAddress(action)] : [];
    });
    return getSortedReportActions(shown, true);
}

/** Whether somebody wrote while this client could not hear of it. */
export function wasMessageReceivedWhileOffline(
    action: ReportAction,
    isOffline: boolean,
    lastOfflineAt: Date | undefined,
    lastOnlineAt: Date | undefined,
    getLocalDateFromDatetime: (datetime: string) => Date,
): boolean {
    if (wasActionTakenByCurrentUser(action) || !lastOfflineAt || !lastOnlineAt) {
        return false;
    }
    if (action.isOptimisticAction || action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        return false;
    }
    const created = getLocalDateFromDatetime(action.created);
    return created > lastOfflineAt && (isOffline || created < lastOnlineAt);
}
