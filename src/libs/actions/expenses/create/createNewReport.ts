import {WRITE_COMMANDS} from '@src/constants/commands';
import {notifyNewAction} from '@src/libs/actions/reports/ReportChatActions';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticEmptyReport,
    buildOptimisticReportPreview,
    generateReportID,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getPolicyExpenseChat,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {getNextStepUpdates} from '../getNextStepUpdates';
import {nameByFormula} from './expenseReport';
import {addNewestEntry, addReport, changeReport} from './newRecords';

/** Opens a report without expenses in the user's chat with a workspace, and gives it. The next expenses there go onto it. */
export function createNewReport(policyID: string | undefined): Report | undefined {
    const accountID = getCurrentUserAccountID();
    const [policy, chat] = [getPolicy(policyID), getPolicyExpenseChat(accountID, policyID)];
    if (!policy || !chat) {
        return undefined;
    }
    const [reportID, previewID, created] = [generateReportID(), rand64(), getDBTime()];
    const empty = buildOptimisticEmptyReport(reportID, accountID, chat, previewID, policy, created);
    const report = {...empty, reportName: nameByFormula(empty, policy), transactionCount: 0};
    const createdEntry = buildOptimisticCreatedReportAction(getCurrentUserEmail(), created);
    const preview = {
        ...buildOptimisticReportPreview(chat, report, '', undefined, reportID, previewID),
        accountID: undefined,
        childMoneyRequestCount: 0,
    };
    const errors = errorWithTranslationKey('report.genericCreateReportFailureMessage');
    void write(
        WRITE_COMMANDS.CREATE_APP_REPORT,
        {
            policyID,
            chatReportID: chat.reportID,
            moneyRequestReportID: reportID,
            moneyRequestCreatedReportActionID: createdEntry.reportActionID,
            reportPreviewReportActionID: previewID,
        },
        joinUpdates(
            addReport(report, createdEntry, errors),
            addNewestEntry(chat, preview, errors),
            changeReport(chat, {iouReportID: reportID}),
            getNextStepUpdates({report, policy, transactions: []}),
        ),
    );
    notifyNewAction(chat.reportID, accountID);
    return report;
}
