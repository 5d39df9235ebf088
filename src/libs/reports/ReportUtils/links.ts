import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {findNavigationStateFromPath} from '@src/libs/Navigation/helpers/getNavigationStateFromPath';
import {getFocusedRoute, getParam} from '@src/libs/Navigation/helpers/state';
import {prefixes} from '@src/libs/Navigation/linkingConfig/prefixes';
import {environmentURL} from '@src/libs/platform/Environment';
import {isSearchTopmostFullScreenRoute} from '@src/libs/Navigation/helpers/routeNames';
import Navigation from '@src/libs/Navigation/Navigation';
import {getSearchParamFromUrl} from '@src/libs/text/Url';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {isInvoiceRoom, isPolicyExpenseChat} from './kinds';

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

const NUMERIC_HOST = /^https:\/\/\d{1,3}(?:\.\d{1,3}){3}/;

/** The route inside a link to the client; any other link comes back as it is. */
export function getRouteFromLink(link: string | null | undefined): string {
    const text = link ?? '';
    // A host that merely begins like one of ours is somebody else's.
    const isOwn = (prefix: string) => text.startsWith(prefix) && (prefix.endsWith('/') || /^(?:$|[/:?])/.test(text.slice(prefix.length)));
    const prefix = [...prefixes, NUMERIC_HOST.exec(text)?.[0]].find((candidate) => !!candidate && isOwn(candidate));
    return prefix ? text.slice(prefix.length).replace(/^(?::\d+)?\/?/, '') : text;
}

/** The report that a route leads to, and whether it leads to a page under that report. */
export function parseReportRouteParams(route: string): {reportID: string; isSubReportPageRoute: boolean} {
    const path = route.replace(/^\//, '');
    const screen = path.startsWith(`${ROUTES.REPORT}/`) ? getFocusedRoute(findNavigationStateFromPath(path)) : undefined;
    const reportID = getParam(screen, 'reportID') ?? '';
    return {reportID, isSubReportPageRoute: !!reportID && screen?.name !== SCREENS.REPORT};
}

/** Where the prompt to add a bank account leads from a chat. */
export function getBankAccountRoute(report: Report | undefined): string {
    if (isPolicyExpenseChat(report)) {
        return ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(report?.policyID, undefined, Navigation.getActiveRoute());
    }
    const receiver = isInvoiceRoom(report) ? report?.invoiceReceiver : undefined;
    const business = receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS ? getPolicy(receiver.policyID) : undefined;
    return business?.areInvoicesEnabled ? ROUTES.WORKSPACE_INVOICES.getRoute(business.id) : ROUTES.SETTINGS_ADD_BANK_ACCOUNT;
}
