/*
 * Prepares a single draft with the sample receipt and its fixed values, addresses it to the given
 * login and opens the confirmation. The draft lives under the shared optimistic transaction ID, so
 * whatever was there is cleared first.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {translateLocal} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import type {FileObject} from '@src/libs/files/FileUtils';
import {generateAccountID} from '@src/libs/people/PersonalDetailsUtils';
import {generateReportID, getChatByParticipants, getCurrentUserAccountID, getPersonalDetailsList} from '@src/libs/reports/ReportUtils';
import {clearMoneyRequest, initMoneyRequest, setMoneyRequestParticipants, setMoneyRequestReceipt} from '../draft';
import {mergeDraft} from '../draft/mergeDraft';

const {ACTION, OPTIMISTIC_TRANSACTION_ID: TRANSACTION_ID, REQUEST_TYPE, TYPE} = CONST.IOU;

/** Drafts the sample receipt as an expense for the user's boss, and shows it for confirmation. */
export async function startTestDriveExpense(login: string, source: string, file: FileObject) {
    // A login that is not among the known people gets a generated account ID, and without a chat
    // between the two a new report ID is used.
    const known = Object.values(getPersonalDetailsList()).find((person) => person?.login === login);
    const accountID = known?.accountID ?? generateAccountID(login);
    const reportID =
        getChatByParticipants([getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID, accountID])?.reportID ?? generateReportID();
    const {AMOUNT: amount, CURRENCY: currency, MERCHANT: merchant} = CONST.TEST_RECEIPT;
    const comment = translateLocal('onboarding.testDrive.employeeFakeReceipt.description');

    clearMoneyRequest(TRANSACTION_ID);
    initMoneyRequest({reportID, newIouRequestType: REQUEST_TYPE.SCAN});
    setMoneyRequestReceipt(TRANSACTION_ID, source, file.name, true, file.type);
    // The flag travels through readDraftReceipt to the expense's fields, where it makes requestAll
    // complete the tour task.
    void mergeDraft(TRANSACTION_ID, {amount, currency, merchant, comment: {comment}, receipt: {isTestDriveReceipt: true}});
    // Navigation waits for the participants to be set.
    await setMoneyRequestParticipants(TRANSACTION_ID, [{accountID, login, selected: true}], true);
    Navigation.dismissModal();
    Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(ACTION.CREATE, TYPE.SUBMIT, TRANSACTION_ID, reportID));
}
