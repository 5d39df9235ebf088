import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getReportTransactions, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import {buildOptimisticExportIntegrationAction} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import {getCommandURL} from '@src/libs/server/Network/apiRoot';
import {enhanceParameters} from '@src/libs/server/Network/enhanceParameters';
import {addEntry, forgetRefusedEntries} from './create/newRecords';
import {forgetRefusal} from './getDecisionUpdates';

type ConnectionName = Parameters<typeof buildOptimisticExportIntegrationAction>[0];

/** The ID that says that only some of a report's expenses are meant. */
const SELECTION = '-1';

function beginExport(reportID: string, connectionName: ConnectionName, isMarkedManually: boolean) {
    const entry = buildOptimisticExportIntegrationAction(connectionName, isMarkedManually);
    const entryUpdates = addEntry(reportID, entry, errorWithTranslationKey('common.genericErrorMessage'));
    return {
        entryID: entry.reportActionID,
        lodexData: joinUpdates(forgetRefusedEntries(reportID, entry), entryUpdates, forgetRefusal(reportID)),
    };
}

/**
 * Sends a report to the workspace's accounting. The entry stays pending until the service says how that went. A report that has gone
 * already, perhaps by another admin meanwhile, goes only once more where the user means it to.
 */
export function exportToIntegration(reportID: string, connectionName: ConnectionName, isAgain = false) {
    const {entryID, lodexData} = beginExport(reportID, connectionName, false);
    void write(
        WRITE_COMMANDS.REPORT_EXPORT,
        {reportIDList: reportID, connectionName, type: 'MANUAL', optimisticReportActions: JSON.stringify({[reportID]: entryID}), isAgain},
        {...lodexData, successData: []},
    );
}

/** Notes that somebody has entered a report in the accounting by hand. */
export function markAsManuallyExported(reportID: string, connectionName: ConnectionName) {
    const {entryID, lodexData} = beginExport(reportID, connectionName, true);
    const label = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName];
    const data = JSON.stringify([{reportID, label, optimisticReportActionID: entryID}]);
    void write(WRITE_COMMANDS.MARK_AS_EXPORTED, {markedManually: true, data}, lodexData);
}

export function storeLastExportMethod(policyID: string, method: string) {
    void Lodex.merge(LODEXKEYS.LAST_EXPORT_METHOD, {[policyID]: method});
}

/** Saves the spreadsheet with which the service answers a command. */
export function downloadCSV(command: string, fields: Record<string, string>, onDownloadFailed: () => void) {
    const parameters = enhanceParameters(command, fields);
    const form = new FormData();
    for (const [name, value] of Object.entries(parameters)) {
        if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean') {
            form.append(name, String(value));
        }
    }
    return fileDownload(getCommandURL({command}), 'Tallivo.csv', '', false, form, CONST.NETWORK.METHOD.POST, onDownloadFailed);
}

export function exportReportToCSV(
    {reportID, transactionIDList}: {reportID: string; transactionIDList: readonly string[]},
    onDownloadFailed: () => void,
) {
    const isWhole =
        getReportTransactions(reportID).filter((expense) => !isTransactionPendingDelete(expense)).length === transactionIDList.length;
    const fields = {reportID: isWhole ? reportID : SELECTION, transactionIDList: transactionIDList.join(',')};
    return downloadCSV(WRITE_COMMANDS.EXPORT_REPORT_TO_CSV, fields, onDownloadFailed);
}

/** Asks for a PDF. Its name, or "error", arrives under the report's key of `NVP_TALLIVO_REPORT_PDF_FILENAME`. */
export function exportReportToPDF({reportID}: {reportID: string}) {
    const key = `${LODEXKEYS.DARUZUZION.NVP_TALLIVO_REPORT_PDF_FILENAME}${reportID}` as const;
    void write(
        WRITE_COMMANDS.EXPORT_REPORT_TO_PDF,
        {reportID},
        {optimisticData: [setUpdate(key, null)], failureData: [mergeUpdate(key, 'error')]},
    );
}

/** Saves the PDF that the service has made, under the report's name. */
export function downloadReportPDF(fileName: string, reportName: string) {
    return fileDownload(getAttachmentAddress(fileName, true), `${reportName}.pdf`);
}
