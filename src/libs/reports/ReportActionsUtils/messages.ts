import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils/store';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';
import {
    getOriginalMessage,
    isActionableCardFraudAlert,
    isActionableMentionWhisper,
    isActionOfType,
    isCardIssuedAction,
    isInviteOrRemovedAction,
    isMoneyRequestAction,
} from './types';
import type {MaybeAction} from './types';

const {TYPE} = CONST.REPORT.ACTIONS;
const {MODERATOR_DECISION_HIDDEN, MODERATOR_DECISION_PENDING_HIDE, MODERATOR_DECISION_PENDING_REMOVE} = CONST.MODERATION;

/** A field of the payload that some kinds of action have and others don't. */
function getPayloadField(action: MaybeAction, field: string): unknown {
    const payload: unknown = action?.originalMessage;
    return payload && typeof payload === 'object' ? Object.entries(payload).find(([name]) => name === field)?.[1] : undefined;
}

export function getFragments(action: MaybeAction): ReportActionMessage[] {
    const message = action?.message ?? [];
    return (Array.isArray(message) ? message : [message]).filter(Boolean);
}

/** The first piece of what an action says. */
export function getReportActionMessage(action: MaybeAction): ReportActionMessage | undefined {
    return getFragments(action)[0];
}

export function getReportActionHtml(action: MaybeAction): string {
    return getReportActionMessage(action)?.html ?? '';
}

export function getReportActionText(action: MaybeAction): string {
    return getReportActionMessage(action)?.text ?? '';
}

/** All pieces read in sequence. */
export function getReportActionMessageText(action: MaybeAction): string {
    return getFragments(action)
        .map(({text}) => text ?? '')
        .join('');
}

/** The only people who see an action; empty for everyone. */
function getWhisperedTo(action: MaybeAction): number[] {
    if (!action) {
        return [];
    }
    const {message} = action;
    if (message && !Array.isArray(message) && 'whisperedTo' in message) {
        return message.whisperedTo ?? [];
    }
    const fragment = getReportActionMessage(action);
    if (fragment?.whisperedTo) {
        return fragment.whisperedTo;
    }
    const whisperedTo = getPayloadField(action, 'whisperedTo');
    if (Array.isArray(whisperedTo)) {
        return whisperedTo.map(Number);
    }
    if (action.originalMessage !== undefined && typeof action.originalMessage !== 'object') {
        const {reportActionID, actionName} = action;
        Log.info('Original message is not an object for reportAction: ', true, {reportActionID, actionName});
    }
    return [];
}

export function isWhisperAction(action: MaybeAction): boolean {
    return getWhisperedTo(action).length > 0;
}

export function isWhisperActionTargetedToOthers(action: MaybeAction): boolean {
    const whisperedTo = getWhisperedTo(action);
    return whisperedTo.length > 0 && !whisperedTo.includes(getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID);
}

/** Whether the user has answered what a whisper asked. */
export function isResolvedActionableWhisper(action: MaybeAction): boolean {
    return !!getPayloadField(action, 'resolution');
}

export function isDeletedAction(action: MaybeAction): boolean {
    if (isInviteOrRemovedAction(action) || isActionableMentionWhisper(action) || isActionableCardFraudAlert(action)) {
        return false;
    }
    if (isActionOfType(action, TYPE.HOLD, TYPE.UNHOLD, TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED)) {
        return false;
    }
    // These are worded from their payload alone, so an empty message says nothing about them.
    if (isActionOfType(action, TYPE.EXPORTED_TO_INTEGRATION) || isCardIssuedAction(action)) {
        return false;
    }
    const message = action?.message ?? [];
    if (!Array.isArray(message)) {
        return message.html === '' || !!message.deleted;
    }
    const [first] = message;
    return !first || first.html === '' || !!first.deleted || !!getPayloadField(action, 'deleted');
}

/** What stands in the place of a deleted action. */
export function getDeletedNotice(action: MaybeAction) {
    if (isMoneyRequestAction(action)) {
        return 'parentReportAction.deletedExpense';
    }
    return action?.childType === CONST.REPORT.TYPE.TASK ? 'parentReportAction.deletedTask' : 'parentReportAction.deletedMessage';
}

/** Whether people wrote below a message, so that it leaves a trace when it is deleted. */
export function isThreadParentMessage(action: MaybeAction): boolean {
    return (action?.childVisibleActionCount ?? 0) > 0;
}

/** The message is gone, but the thread that grew out of it stays. */
export function isDeletedParentAction(action: MaybeAction): boolean {
    return isThreadParentMessage(action) && (!!getReportActionMessage(action)?.isDeletedParentAction || isDeletedAction(action));
}

/** An expense that the card's bank took back. Its thread stays. */
export function isReversedTransaction(action: MaybeAction): boolean {
    return !!getReportActionMessage(action)?.isReversedTransaction && isThreadParentMessage(action);
}

const getModerationDecision = (action: MaybeAction) => getReportActionMessage(action)?.moderationDecision?.decision;

export function isPendingRemove(action: MaybeAction): boolean {
    return getModerationDecision(action) === MODERATOR_DECISION_PENDING_REMOVE;
}

/** Whether moderation keeps a message from being read at once. */
export function isHiddenByModeration(action: MaybeAction): boolean {
    const decision = getModerationDecision(action);
    return decision === MODERATOR_DECISION_PENDING_HIDE || decision === MODERATOR_DECISION_HIDDEN;
}

export function wasActionTakenByCurrentUser(action: MaybeAction): boolean {
    return !!action?.actorAccountID && action.actorAccountID === getCurrentUserAccountID();
}

/** A message as one line, short enough for the chat list. */
export function formatLastMessageText(text: string | null | undefined): string {
    const line = (text ?? '').trim().replace(CONST.REGEX.LINE_BREAK, ' ');
    // A character of two halves is left out whole.
    return line
        .slice(0, CONST.REPORT.LAST_MESSAGE_TEXT_MAX_LENGTH)
        .replace(/[\uD800-\uDBFF]$/, '')
        .trim();
}

/** Who approved while the approver was away, and for whom. */
export function getManagerOnVacation(action: MaybeAction): string | undefined {
    return isActionOfType(action, TYPE.APPROVED, TYPE.FORWARDED) ? getOriginalMessage(action)?.managerOnVacation : undefined;
}

export function getVacationer(action: MaybeAction): string | undefined {
    return isActionOfType(action, TYPE.SUBMITTED) ? getOriginalMessage(action)?.vacationer : undefined;
}

export function getSubmittedTo(action: MaybeAction): string | undefined {
    return isActionOfType(action, TYPE.SUBMITTED) ? getOriginalMessage(action)?.to : undefined;
}

/** Whether a money action belongs to one of a report's expenses. Without a list of expenses nothing is known against it. */
export function isIOUActionMatchingTransactionList(
    action: MaybeAction,
    reportTransactionIDs?: readonly string[],
    shouldAcceptOtherActions = false,
): boolean {
    if (!isMoneyRequestAction(action)) {
        return shouldAcceptOtherActions;
    }
    const transactionID = getOriginalMessage(action)?.IOUTransactionID;
    return !transactionID || !reportTransactionIDs || reportTransactionIDs.includes(transactionID);
}
