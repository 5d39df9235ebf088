import {escapeText} from '@commonkit/escapeText';
import {getLastVisibleAction, getLastVisibleMessage} from '@src/libs/reports/ReportActionsUtils';
import type {ActionsToMerge} from '@src/libs/reports/ReportActionsUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {getReport} from '../store';

export type LastMessageFields = Required<
    Pick<Report, 'lastMessageText' | 'lastMessageHtml' | 'lastVisibleActionCreated' | 'lastActorAccountID'>
>;

/** What the chat list will say of a report once changes to its entries apply. */
export function optimisticReportLastData(
    reportID: string,
    changes: ActionsToMerge = {},
    canUserPerformWriteAction = false,
): LastMessageFields {
    const lastAction = getLastVisibleAction(reportID, canUserPerformWriteAction, changes);
    const {lastMessageText, lastMessageHtml = escapeText(lastMessageText)} = getLastVisibleMessage(
        reportID,
        canUserPerformWriteAction,
        changes,
        lastAction,
    );
    const lastActionCreated = lastAction?.created ?? '';
    const {lastVisibleActionCreated = lastActionCreated} = getReport(reportID) ?? {};
    return {
        lastMessageText,
        lastMessageHtml,
        // A question to the user alone may be newer than what counts as news
        lastVisibleActionCreated: lastActionCreated < lastVisibleActionCreated ? lastActionCreated : lastVisibleActionCreated,
        lastActorAccountID: lastAction?.actorAccountID ?? null,
    };
}
