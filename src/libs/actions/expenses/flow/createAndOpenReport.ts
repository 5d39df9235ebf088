/*
 * Creates a report in a workspace and opens it where the user is, in search or as an ordinary
 * report. Without a report ID nothing is dismissed or announced.
 */
import ROUTES from '@src/constants/ROUTES';
import {createNewReport} from '@src/libs/actions/expenses/create';
import {isSearchTopmostFullScreenRoute} from '@src/libs/Navigation/helpers/routeNames';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';

export function createAndOpenReport(policyID: string | undefined) {
    const reportID = createNewReport(policyID)?.reportID;
    if (!reportID) {
        return;
    }
    const address = isSearchTopmostFullScreenRoute()
        ? ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID})
        : ROUTES.REPORT_WITH_ID.getRoute(reportID);
    Navigation.dismissModal();
    // Queued as a microtask so that the modal's dismissal is issued first.
    Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(address));
    announceDone();
}
