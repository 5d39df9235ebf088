import ROUTES from '@src/constants/ROUTES';
import {environmentURL} from '@src/libs/platform/Environment';
import {isSearchTopmostFullScreenRoute} from '@src/libs/Navigation/helpers/routeNames';
import Navigation from '@src/libs/Navigation/Navigation';
import {getSearchParamFromUrl} from '@src/libs/text/Url';

const withoutSlashes = (text: string) => text.replace(/^\/|\/+$/g, '');

/** The address of a report as it can be copied: beside the search that the user is in, or by itself. */
export function getReportURLForCurrentContext(reportID: string | undefined): string {
    const base = withoutSlashes(environmentURL);
    if (!reportID) {
        return `${base}/r/`;
    }
    if (!isSearchTopmostFullScreenRoute()) {
        return `${base}/${ROUTES.REPORT_WITH_ID.getRoute(reportID)}`;
    }
    const route = Navigation.getActiveRoute().replace(/^\//, '');
    const target = (getSearchParamFromUrl(route, 'backTo') ?? route).replace(/^\//, '');
    const searchRoot = ROUTES.SEARCH_ROOT.route;
    const backTo = target.startsWith(searchRoot) ? target : searchRoot;
    return `${base}/${ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID, backTo})}`;
}
