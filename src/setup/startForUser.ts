import {dropSentReceipts} from '@src/libs/actions/expenses/dropSentReceipts';
import {startReportChat} from '@src/libs/actions/reports/ReportChatActions/start';
import {startReportNameFormula} from '@src/libs/reports/ReportFormulaEngine';
import {startDerivedValues} from '@src/libs/store/DerivedValues';

/** Follows the chats and reports of a user. Runs once in each window, before the first signed-in screen. */
export function startForUser() {
    startReportChat();
    startDerivedValues();
    startReportNameFormula();
    dropSentReceipts();
}
