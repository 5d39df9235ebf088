import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import {getParticipantAccountIDs, isAdminRoom, isExpenseReport, isPolicyExpenseChat, isThread} from './kinds';
import {isStaffLogin} from './reportBuilders/workspaceChats';

/** Whether a recording of the screen may show a chat's words: those about work, or with the maker's staff. */
export function shouldUnmaskChat(personalDetails: PersonalDetailsList | undefined, report: Report | undefined): boolean {
    if (!report?.participants || isAdminRoom(report) || (isThread(report) && (isPolicyExpenseChat(report) || isExpenseReport(report)))) {
        return true;
    }
    const accountIDs = getParticipantAccountIDs(report);
    const logins = accountIDs.flatMap((accountID) => (personalDetails?.[accountID] ? [personalDetails[accountID].login ?? ''] : []));
    return accountIDs.length <= 2 && logins.some(isStaffLogin) && !logins.every(isStaffLogin);
}
