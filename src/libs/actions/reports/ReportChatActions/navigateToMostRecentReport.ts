import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {findLastAccessedReport, findReportKeptOf} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

/** Takes the user off a report, to the one visited before it or else to the list of chats. */
export function navigateToMostRecentReport(leftReport: Report) {
    const latest = findReportKeptOf(leftReport.reportID) ?? findLastAccessedReport(false, false, undefined, leftReport.reportID);
    Navigation.dismissModal();
    if (latest) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(latest.reportID), {forceReplace: true});
    } else {
        Navigation.goBackToHome();
    }
}
