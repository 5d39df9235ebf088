import type {Report} from '@src/types/lodex/reports/Report';

/** What the chat list says of a report now, for putting it back when the service refuses a change. */
export function getLastMessageFields(report: Report | undefined) {
    return {
        lastMessageText: report?.lastMessageText ?? null,
        lastMessageHtml: report?.lastMessageHtml ?? null,
        lastVisibleActionCreated: report?.lastVisibleActionCreated ?? null,
        lastActorAccountID: report?.lastActorAccountID ?? null,
    };
}
