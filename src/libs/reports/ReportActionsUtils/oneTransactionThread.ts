/*
 * Looks through a report's actions for the single money action whose thread can stand in for the
 * report. Candidates are counted in one pass, and a second one ends the search with undefined. A
 * lone payment in a direct chat is settled before that pass. The last function reduces the result
 * to the ID of the thread.
 */
import CONST from '@src/constants/CONST';
import {isOffline as isClientOffline} from '@src/libs/server/Network/NetworkStore';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import {isDeletedAction, isIOUActionMatchingTransactionList} from './messages';
import {getOriginalMessage, isMoneyRequestAction, isPayAction, isThreadCreatingAction} from './types';

const {TYPE} = CONST.REPORT;

/**
 * Having just one of the two parent IDs does not make the chat a thread; both must be set to rule
 * it out.
 */
function isDirectChat(report: Report | undefined): boolean {
    return report?.type === TYPE.CHAT && !report.chatType && !(report.parentReportID && report.parentReportActionID);
}

/** The expense whose thread is shown as part of its report, because the report has no other. */
export function getOneTransactionThreadReportAction(
    report: Report | null | undefined,
    chatReport: Report | null | undefined,
    reportActions: ReportActions | readonly ReportAction[] | null | undefined,
    isOffline = isClientOffline(),
    reportTransactionIDs?: readonly string[],
): ReportAction | undefined {
    // Other report types, such as plain chats, have no such thread.
    if (!report || !reportActions || (report.type !== TYPE.IOU && report.type !== TYPE.EXPENSE && report.type !== TYPE.INVOICE)) {
        return undefined;
    }
    // Object.values accepts both shapes of the parameter, a record keyed by ID and an array.
    const actions: readonly ReportAction[] = Object.values(reportActions);
    const moneyActions = actions.filter((action) => isMoneyRequestAction(action));
    const [onlyAction] = moneyActions;
    // This returns before the filters below, so neither the transaction list nor the deletion
    // check applies to such a payment.
    if (chatReport && isDirectChat(chatReport) && moneyActions.length === 1 && isPayAction(onlyAction) && onlyAction?.childReportID) {
        return onlyAction;
    }

    let found: ReportAction | undefined;
    for (const action of moneyActions) {
        const message = getOriginalMessage(action);
        // A payment without IOUDetails is passed over and does not count as a second expense.
        if (!isIOUActionMatchingTransactionList(action, reportTransactionIDs, true) || (message?.type === 'pay' && !message.IOUDetails)) {
            continue;
        }
        // While offline, an entry waiting for its deletion remains a candidate even if it has no
        // transaction ID.
        const isDeletedOffline = action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE && isOffline;
        if (isThreadCreatingAction(action) && (message?.IOUTransactionID || isDeletedOffline)) {
            // Two candidates mean that no single thread can represent the report.
            if (found) {
                return undefined;
            }
            found = action;
        }
    }
    // Checked after the loop, so a deleted entry that became a candidate has already counted
    // against a second one.
    const isDeleted = isMoneyRequestAction(found) && (!!getOriginalMessage(found)?.deleted || isDeletedAction(found));
    return isDeleted ? undefined : found;
}

/**
 * Undefined either when no action qualifies or when the one found has no thread report yet.
 */
export function findOneTransactionThreadReportID(
    ...parameters: Parameters<typeof getOneTransactionThreadReportAction>
): string | undefined {
    return getOneTransactionThreadReportAction(...parameters)?.childReportID;
}
