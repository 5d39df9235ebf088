/*
 * Collects the icons, name, login and subtitle that represent a chat as the place for a task. A
 * one-on-one chat is described through its first participant, and other chats through their room
 * subtitle.
 */
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {
    getChatRoomSubtitle,
    getDetailsOfAccount,
    getIcons,
    getParticipantsAccountIDsForDisplay,
    getReportName,
    isOneOnOneChat,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

/** How the chat that a task goes into is shown. */
export function getShareDestination(chat: Report) {
    // Other chats give an empty list, so accountID is undefined and no person is looked up.
    const [accountID] = isOneOnOneChat(chat) ? getParticipantsAccountIDsForDisplay(chat) : [];
    const person = accountID ? getDetailsOfAccount(accountID) : undefined;
    return {
        icons: getIcons(chat),
        displayName: getReportName(chat),
        login: person?.login ?? '',
        subtitle: person ? formatPhoneNumber(person.login ?? person.displayName) : (getChatRoomSubtitle(chat) ?? ''),
    };
}
