import {startReportChat} from '@src/libs/actions/ReportChatActions/start';
import {startDerivedValues} from '@src/libs/DerivedValues';

/** Follows the chats and reports of a user. Runs once in each window, before the first signed-in screen. */
export function startForUser() {
    startReportChat();
    startDerivedValues();
}
