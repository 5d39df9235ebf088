/*
 * Chooses the page to go back to from a screen about a report and passes its route to
 * Navigation.goBack. In a chat between two people the profile comes before the report's details or
 * settings, and backTo is carried into whichever route is built. Without a usable report no
 * navigation takes place.
 */
import ROUTES from '@src/constants/ROUTES';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Report} from '@src/types/lodex/reports/Report';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {isOneOnOneChat} from './kinds';
import {getParticipantsAccountIDsForDisplay} from './wording/participants';

/** Where the pages about a report lead back to. */

/** A chat between two people has no details of its own but the other one's profile. */
function getProfileRoute(report: Report, backTo?: string): string | undefined {
    const [accountID] = isOneOnOneChat(report) ? getParticipantsAccountIDsForDisplay(report) : [];
    // No ID, or an ID of 0, gives undefined, which sends both callers on to a page of the report.
    return accountID ? ROUTES.PROFILE.getRoute(accountID, backTo) : undefined;
}

export function goBackToDetailsPage(report: Report | undefined, backTo?: string, shouldGoBackToDetailsPage = false): void {
    const profileRoute = report && getProfileRoute(report, backTo);
    if (profileRoute) {
        Navigation.goBack(profileRoute);
    } else if (report?.reportID) {
        const route = shouldGoBackToDetailsPage ? ROUTES.REPORT_WITH_ID_DETAILS : ROUTES.REPORT_SETTINGS;
        Navigation.goBack(route.getRoute(report.reportID, backTo));
    } else {
        Log.warn('Missing reportID during navigation back to the details page');
    }
}

export function goBackFromPrivateNotes(report: Report | undefined, accountID: number | undefined, backTo?: string): void {
    if (!report || isEmptyObject(report) || !accountID) {
        return;
    }
    // A note that is missing or empty skips the list and falls through to the profile or the
    // details.
    if (report.privateNotes?.[accountID]?.note) {
        Navigation.goBack(ROUTES.PRIVATE_NOTES_LIST.getRoute(report.reportID, backTo));
        return;
    }
    Navigation.goBack(getProfileRoute(report, backTo) ?? ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, backTo));
}
