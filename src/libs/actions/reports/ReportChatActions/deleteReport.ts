import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Forgets a report with its entries and expenses on this client, and if asked with all that grows out of it. The service hears nothing. */
export function deleteReport(reportID: string | undefined, shouldDeleteChildReports = false) {
    if (!reportID) {
        Log.warn('[Report] deleteReport called with no reportID');
        return;
    }
    const reportIDs = new Set([reportID]);
    const transactionIDs = new Set<string>();
    // The set grows while it is walked, and names no report twice.
    for (const current of reportIDs) {
        for (const action of Object.values(getAllReportActions(current))) {
            const transactionID = getLinkedTransactionID(action);
            if (transactionID) {
                transactionIDs.add(transactionID);
            }
            if (shouldDeleteChildReports && action.childReportID) {
                reportIDs.add(action.childReportID);
            }
        }
        const iouReportID = getReport(current)?.iouReportID;
        if (iouReportID) {
            reportIDs.add(iouReportID);
        }
    }
    const keys = [
        ...[...reportIDs].flatMap((id) => [`${REPORT}${id}`, `${REPORT_ACTIONS}${id}`]),
        ...[...transactionIDs].map((id) => `${TRANSACTION}${id}`),
    ];
    void Lodex.multiSet(Object.fromEntries(keys.map((key) => [key, null])));
}
