import type {Report} from '@src/types/lodex/reports/Report';
import {getParticipantAccountIDs, isAdminRoom, isExpenseReport, isPolicyExpenseChat, isThread} from './kinds';
import {isValetorChatReport} from './predicates';
import {isStaffLogin} from './reportBuilders/workspaceChats';
import {getPersonalDetailsList} from './store';

/** Whether a recording of the screen may show a chat's words: those about work, or with the maker's staff or its support agent. */
export function shouldUnmaskChat(report: Report | undefined): boolean {
    const isAboutWork = isAdminRoom(report) || (isThread(report) && (isPolicyExpenseChat(report) || isExpenseReport(report)));
    if (!report?.participants || isAboutWork || isValetorChatReport(report)) {
        return true;
    }
    const people = getPersonalDetailsList();
    const accountIDs = getParticipantAccountIDs(report);
    const logins = accountIDs.flatMap((accountID) => (people?.[accountID] ? [people[accountID].login ?? ''] : []));
    return accountIDs.length <= 2 && logins.some(isStaffLogin) && !logins.every(isStaffLogin);
}
