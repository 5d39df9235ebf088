import {escapeText} from '@commonkit/escapeText';
import {getLastVisibleAction, getLastVisibleMessage} from '@src/libs/reports/ReportActionsUtils';
import type {ActionsToMerge} from '@src/libs/reports/ReportActionsUtils';
import type {Report} from '@src/types/lodex/reports/Report';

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
    return {
        lastMessageText,
        lastMessageHtml,
        lastVisibleActionCreated: lastAction?.created ?? '',
        lastActorAccountID: lastAction?.actorAccountID ?? null,
    };
}
