import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAllReports, getReportMetadata, isHiddenForCurrentUser} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/Report';

/** Takes the user off a report, to the one visited before it or else to the list of chats. */
export function navigateToMostRecentReport(leftReport: Report) {
    const visits = Object.values(getAllReports()).flatMap((report) => {
        const lastVisitTime = getReportMetadata(report?.reportID)?.lastVisitTime;
        const isElsewhere = !!report?.reportID && report.reportID !== leftReport.reportID && !isHiddenForCurrentUser(report);
        return isElsewhere && lastVisitTime ? [{reportID: report.reportID, lastVisitTime}] : [];
    });
    const latest = visits.toSorted((one, other) => (one.lastVisitTime < other.lastVisitTime ? 1 : -1))[0];
    Navigation.dismissModal();
    if (latest) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(latest.reportID), {forceReplace: true});
    } else {
        Navigation.goBackToHome();
    }
}
