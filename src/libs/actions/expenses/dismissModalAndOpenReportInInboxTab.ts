/*
 * Closes the open modal and chooses what is seen behind it. Over the search, a report with
 * expenses in the store opens within the search, and without one the user just gets back to it.
 * Elsewhere the report opens with the dismissal, except on a narrow layout, where the modal just
 * closes.
 */
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {isSearchTopmostFullScreenRoute} from '@src/libs/Navigation/helpers/routeNames';
import {getFocusedRoute, getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';

/** Ends a flow that has made an expense, and shows where it went. Who began in the search stays there. */
export function dismissModalAndOpenReportInInboxTab(reportID?: string) {
    if (!navigationRef.isReady()) {
        return;
    }
    const pane = navigationRef.getRootState()?.routes.at(-1)?.state;
    if (isSearchTopmostFullScreenRoute() && pane?.key) {
        if (reportID && getReportTransactions(reportID).length > 0) {
            Navigation.dismissModal();
            // Queued so that the focused route is read after the dismissal. If that already shows
            // this report, navigating would open it a second time.
            Navigation.setNavigationActionToMicrotaskQueue(() => {
                const shown = getFocusedRoute(navigationRef.getRootState());
                if (shown?.name !== SCREENS.SEARCH.MONEY_REQUEST_REPORT || getParam(shown, 'reportID') !== reportID) {
                    Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}));
                }
            });
        } else if (pane.routes.length > 1) {
            // More than one route in the pane means something lies above its first, so one step
            // back is enough.
            Navigation.pop(pane.key);
        } else {
            Navigation.dismissModal();
        }
        return;
    }
    if (reportID && !getIsNarrowLayout()) {
        Navigation.dismissModalWithReport({reportID});
    } else {
        Navigation.dismissModal();
    }
}
