import CONST from '@src/constants/CONST';
import type {DeepValueOf} from '@src/types/utils/DeepValueOf';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {OriginalMessage, ReportAction, ReportActionName, ReportActions} from '@src/types/lodex/reports/ReportAction';

/** Which kind of entry an action is. */

const {TYPE} = CONST.REPORT.ACTIONS;
const {REPORT_ACTION_TYPE} = CONST.IOU;

export type MaybeAction = ReportAction | null | undefined;

export function isActionOfType<Name extends ReportActionName>(
    action: MaybeAction,
    ...names: readonly Name[]
): action is ReportAction & ReportAction<Name> {
    return !!action && names.some((name) => name === action.actionName);
}

/** What only actions of this kind carry. */
export function getOriginalMessage<Name extends ReportActionName>(
    action: ReportAction<Name> | null | undefined,
): OriginalMessage<Name> | undefined {
    // The payload's type follows from the action's own.
    return action?.originalMessage as OriginalMessage<Name> | undefined;
}

const isOfType =
    <const Names extends readonly ReportActionName[]>(...names: Names) =>
    (action: MaybeAction): action is ReportAction & ReportAction<Names[number]> =>
        isActionOfType(action, ...names);

export const isCreatedAction = isOfType(TYPE.CREATED);
export const isMoneyRequestAction = isOfType(TYPE.IOU);
export const isReportPreviewAction = isOfType(TYPE.REPORT_PREVIEW);
export const isSubmittedAction = isOfType(TYPE.SUBMITTED);
export const isSubmittedAndClosedAction = isOfType(TYPE.SUBMITTED_AND_CLOSED);
export const isMovedTransactionAction = isOfType(TYPE.MOVED_TRANSACTION);
export const isTripPreview = isOfType(TYPE.TRIP_PREVIEW);
export const isReimbursementQueuedAction = isOfType(TYPE.REIMBURSEMENT_QUEUED);
export const isActionableMentionWhisper = isOfType(TYPE.ACTIONABLE_MENTION_WHISPER);
export const isActionableReportMentionWhisper = isOfType(TYPE.ACTIONABLE_REPORT_MENTION_WHISPER);
export const isActionableTrackExpense = isOfType(TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER);
export const isActionableCardFraudAlert = isOfType(TYPE.ACTIONABLE_CARD_FRAUD_ALERT);
export const isActionableMentionInviteToSubmitExpenseConfirmWhisper = isOfType(
    TYPE.ACTIONABLE_MENTION_INVITE_TO_SUBMIT_EXPENSE_CONFIRM_WHISPER,
);
export const isCardIssuedAction = isOfType(TYPE.CARD_ISSUED, TYPE.CARD_ISSUED_VIRTUAL, TYPE.CARD_ASSIGNED, TYPE.CARD_MISSING_ADDRESS);
export const isLeavePolicyAction = isOfType(TYPE.POLICY_CHANGE_LOG.LEAVE_POLICY);
export const isInviteOrRemovedAction = isOfType(
    TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM,
    TYPE.ROOM_CHANGE_LOG.REMOVE_FROM_ROOM,
    TYPE.POLICY_CHANGE_LOG.INVITE_TO_ROOM,
    TYPE.POLICY_CHANGE_LOG.REMOVE_FROM_ROOM,
);

export function isActionableJoinRequestPendingReportAction(action: MaybeAction): boolean {
    return isActionOfType(action, TYPE.ACTIONABLE_JOIN_REQUEST) && !getOriginalMessage(action)?.choice;
}

export function isPolicyChangeLogAction(action: MaybeAction): boolean {
    return !!action?.actionName?.startsWith('POLICYCHANGELOG_');
}

const TAG_CHANGES = new Set<string>([
    TYPE.POLICY_CHANGE_LOG.ADD_TAG,
    TYPE.POLICY_CHANGE_LOG.UPDATE_TAG_ENABLED,
    TYPE.POLICY_CHANGE_LOG.UPDATE_TAG_NAME,
    TYPE.POLICY_CHANGE_LOG.DELETE_TAG,
    TYPE.POLICY_CHANGE_LOG.DELETE_MULTIPLE_TAGS,
    TYPE.POLICY_CHANGE_LOG.UPDATE_TAG,
]);

/** @public */
export function isTagModificationAction(actionName: string): boolean {
    return TAG_CHANGES.has(actionName);
}

/** Somebody closed an expense report without paying it. Whatever else closes a report names a reason or a workspace, and shows below the chat. */
export function isMarkAsClosedAction(action: MaybeAction): boolean {
    if (!isActionOfType(action, TYPE.CLOSED)) {
        return false;
    }
    const {reason, policyName} = getOriginalMessage(action) ?? {};
    return !reason && !policyName;
}

const isIOUActionOfType =
    (...types: ReadonlyArray<DeepValueOf<typeof REPORT_ACTION_TYPE>>) =>
    (action: MaybeAction) => {
        const type = isMoneyRequestAction(action) ? getOriginalMessage(action)?.type : undefined;
        return !!type && types.includes(type);
    };

export const isPayAction = isIOUActionOfType(REPORT_ACTION_TYPE.PAY);

const isDecision = isOfType(
    TYPE.SUBMITTED,
    TYPE.SUBMITTED_AND_CLOSED,
    TYPE.RETRACTED,
    TYPE.REOPENED,
    TYPE.TAKE_CONTROL,
    TYPE.REROUTE,
    TYPE.FORWARDED,
    TYPE.APPROVED,
    TYPE.UNAPPROVED,
);

/** Whether an entry only tells how far a report has come and who has it now, as the head of its page does. */
export const isProgressAction = (action: MaybeAction): boolean => isDecision(action) || isPayAction(action);

export const isTrackExpenseAction = isIOUActionOfType(REPORT_ACTION_TYPE.TRACK);
export const isSplitBillAction = isIOUActionOfType(REPORT_ACTION_TYPE.SPLIT);
/** Actions that ask for money, rather than paying or refusing it. */
export const isRequestAction = isIOUActionOfType(REPORT_ACTION_TYPE.CREATE, REPORT_ACTION_TYPE.SPLIT, REPORT_ACTION_TYPE.TRACK);
/** Actions that open a thread about their expense. */
export const isThreadCreatingAction = isIOUActionOfType(
    REPORT_ACTION_TYPE.CREATE,
    REPORT_ACTION_TYPE.SPLIT,
    REPORT_ACTION_TYPE.TRACK,
    REPORT_ACTION_TYPE.PAY,
);

/** Whether somebody has asked for money there. What two people owe each other can't become one person's expense report. */
export const hasRequestOf = (actions: ReportActions | null | undefined, accountID: number | undefined) =>
    Object.values(actions ?? {}).some((action) => isRequestAction(action) && action.actorAccountID === accountID);

/** The entries that the service refused, or a change of them. */
export const getFailedActions = (actions: ReportActions | null | undefined): ReportAction[] =>
    Object.values(actions ?? {}).filter(({errors}) => !isEmptyObject(errors));

/** Money that was sent without having been asked for. */
export function isSentMoneyReportAction(action: MaybeAction): boolean {
    return isPayAction(action) && isMoneyRequestAction(action) && !!getOriginalMessage(action)?.IOUDetails;
}

/** The expense that a money action is about. */
export function getLinkedTransactionID(action: MaybeAction): string | undefined {
    return isMoneyRequestAction(action) ? getOriginalMessage(action)?.IOUTransactionID : undefined;
}

/** Whether the report that grows out of an action is the thread of one expense. */
export function isExpenseThreadParentAction(action: MaybeAction): boolean {
    return isRequestAction(action) || isSentMoneyReportAction(action);
}

/** The entry that stands for an expense among the entries of its report. */
export function findTransactionMoneyRequestAction(
    reportActions: readonly ReportAction[] | ReportActions | null | undefined,
    transactionID: string | undefined,
): ReportAction<'IOU'> | undefined {
    const actions: readonly ReportAction[] = Object.values(reportActions ?? {});
    return actions.filter(isMoneyRequestAction).find((action) => !!transactionID && getLinkedTransactionID(action) === transactionID);
}

/** An entry that stands for one expense, whose thread shows that expense. */
export function isExpenseEntry(action: MaybeAction): boolean {
    return isIOUActionOfType(REPORT_ACTION_TYPE.CREATE)(action) || isTrackExpenseAction(action) || isSentMoneyReportAction(action);
}
