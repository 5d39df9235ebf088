import CONST from '@src/constants/CONST';
import {getChatByParticipants, getCurrentUserAccountID, getDetailsOfAccount, getPersonalDetailsList} from '@src/libs/reports/ReportUtils';
import {getParticipantsOption} from './participantOptions';

/** The approver of the test drive as somebody to send an expense to, with the user's chat with it once there is one. */
export function getManagerQuillbyParticipant() {
    const accountID = CONST.ACCOUNT_ID.MANAGER_QUILLBY;
    if (!getDetailsOfAccount(accountID)) {
        return undefined;
    }
    const chat = getChatByParticipants([accountID, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID]);
    return {...getParticipantsOption({accountID}, getPersonalDetailsList()), reportID: chat?.reportID};
}
