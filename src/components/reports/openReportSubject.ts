/*
 * Chooses the page to open for a report, be it a profile, the participants or the details, and
 * navigates there. `openSubject` tries the more specific subjects first and leaves the rest to
 * `openDetails`, which may still end at a profile.
 */
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getParticipantsAccountIDsForDisplay,
    isChatThread,
    isExpenseReport,
    isIOUReport,
    isOneOnOneChat,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** A chat between two people has no details of its own but the other one's profile. */
export function openDetails(report: Report) {
    const {reportID} = report;
    // If no account ID comes back, the details page is opened after all.
    const [accountID] = isOneOnOneChat(report) ? getParticipantsAccountIDsForDisplay(report) : [];
    Navigation.navigate(
        accountID
            ? ROUTES.PROFILE.getRoute(accountID)
            : ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID, Navigation.getReportRHPActiveRoute()),
    );
}

/** Who or what the picture of a report stands for. */
export function openSubject(report: Report, parentAction: ReportAction | undefined) {
    const {reportID, ownerAccountID} = report;
    const authorID = isChatThread(report) ? parentAction?.actorAccountID : undefined;
    // An expense report without an owner falls through to the cases below.
    if (isExpenseReport(report) && ownerAccountID) {
        Navigation.navigate(ROUTES.PROFILE.getRoute(ownerAccountID));
    } else if (isIOUReport(report)) {
        Navigation.navigate(ROUTES.REPORT_PARTICIPANTS.getRoute(reportID));
    } else if (authorID && authorID > 0) {
        // An author ID of zero or less leads to no profile.
        Navigation.navigate(ROUTES.PROFILE.getRoute(authorID));
    } else {
        openDetails(report);
    }
}
