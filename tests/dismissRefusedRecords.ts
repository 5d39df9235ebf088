import {clearAllRelatedReportActionErrors, deleteReport} from '@src/libs/actions/reports/ReportChatActions';
import {getAllReportActions, getAllReports} from '@src/libs/reports/ReportUtils';
import {untilShown} from './signedInClient';

/** Puts errors away as a user would: on each entry and chat that shows one. */
export async function dismissRefusedRecords() {
    for (const {reportID, errorFields} of Object.values(getAllReports()).filter((report) => !!report)) {
        for (const entry of Object.values(getAllReportActions(reportID)).filter(({errors}) => errors)) {
            clearAllRelatedReportActionErrors(reportID, entry);
            await untilShown();
        }
        if (errorFields?.createChat) {
            deleteReport(reportID);
        }
    }
}
