import {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {buildOptimisticPersonalDetails, findNewAccounts, getAccountIDsOfLogins} from '@src/libs/people/PersonalDetailsUtils';
import {
    buildOptimisticChatReport,
    buildOptimisticCreatedReportAction,
    getChatByParticipants,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getDetailsOfAccount,
    getPolicyExpenseChat,
    getReportOrDraftReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {addReport} from './newRecords';

export interface Person {
    accountID: number;
    login: string;
}

/** The chat that an expense shows in. */
export interface ExpenseChat {
    chatReport: Report;
    /** Only a chat that begins with the expense has these. */
    createdActionID?: string;
    lodexData?: LodexData;
}

/** A participant may name either of the two; somebody whom this client does not know gets a made-up account ID. A workspace is nobody. */
export function getPerson({accountID, login, isPolicyExpenseChat: isWorkspace}: TransactionParticipant): Person {
    if (isWorkspace) {
        return {accountID: CONST.DEFAULT_NUMBER_ID, login: ''};
    }
    const fullLogin = addSMSDomainIfPhoneNumber(login || (getDetailsOfAccount(accountID)?.login ?? ''));
    return {login: fullLogin, accountID: accountID || (fullLogin && getAccountIDsOfLogins([fullLogin])[0]) || CONST.DEFAULT_NUMBER_ID};
}

/** Shows a new chat with these people. A refused one stays with its error, unless `isKeptOnRefusal` is false. */
export function beginChat(chatReport: Report, people: readonly Person[], createdActionID?: string, isKeptOnRefusal = true): ExpenseChat {
    // Before all that the same turn adds to it.
    const created = buildOptimisticCreatedReportAction(getCurrentUserEmail(), getDBTime(Date.now() - 2), createdActionID);
    const {newLogins, newAccountIDs} = findNewAccounts(
        people.map(({login}) => login),
        people.map(({accountID}) => accountID),
    );
    const details = buildOptimisticPersonalDetails(newLogins, newAccountIDs);
    const key = `${LODEXKEYS.DARUZUZION.REPORT}${chatReport.reportID}` as const;
    const errors = isKeptOnRefusal ? errorWithTranslationKey('report.genericCreateReportFailureMessage') : undefined;
    const lodexData = joinUpdates(addReport(chatReport, created, errors), {
        ...details,
        failureData: errors ? [mergeUpdate(key, {errorFields: {createChat: errors}})] : details.successData,
    });
    return {chatReport, createdActionID: created.reportActionID, lodexData};
}

/** The chat between the user and whoever pays. The report in which the flow began counts only where it is that chat, or hangs from it. */
export function findExpenseChat(report: Report | undefined, participant: TransactionParticipant): Report | undefined {
    const begunIn = isMoneyRequestReport(report) ? getReportOrDraftReport(report?.chatReportID ?? report?.parentReportID) : report;
    const userID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    if (isInvoiceRoom(begunIn)) {
        return begunIn;
    }
    const {accountID} = getPerson(participant);
    if (accountID) {
        return getChatByParticipants([userID, accountID]);
    }
    const named = begunIn?.reportID === participant.reportID ? begunIn : getReportOrDraftReport(participant.reportID);
    const meant = named ?? (participant.policyID ? getPolicyExpenseChat(userID, participant.policyID) : begunIn);
    return isPolicyExpenseChat(meant) ? meant : undefined;
}

export function beginChatWith(person: Person, reportID?: string, createdActionID?: string, isKeptOnRefusal = true): ExpenseChat {
    const participantList = [person.accountID, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID];
    return beginChat(
        buildOptimisticChatReport({participantList, optimisticReportID: reportID}),
        [person],
        createdActionID,
        isKeptOnRefusal,
    );
}
