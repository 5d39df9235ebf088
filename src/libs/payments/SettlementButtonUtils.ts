/*
 * Supplies the entries of a pay button and sends an unvalidated user to a verification page. For
 * the latter it pairs pages with their verification pages, compares them in order with the path of
 * the active route, and navigates to the partner of the first that matches. Where none matches, it
 * logs a warning and the user stays put.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import Log from '@src/libs/diagnostics/Log';
import type {translateLocal} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';

const {PERSONAL_BANK_ACCOUNT, BUSINESS_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;

/** The ways to pay that a pay button chooses its entries from. */
export function getSettlementButtonPaymentMethods(walletActivated: boolean, translate: typeof translateLocal) {
    const withoutAmount = {formattedAmount: ''};
    // Each key equals the `value` of its entry, so an entry can be looked up by the chosen value.
    return {
        [PERSONAL_BANK_ACCOUNT]: {
            text: translate(walletActivated ? 'iou.settleWallet' : 'iou.settlePersonal', withoutAmount),
            icon: icons.user,
            value: PERSONAL_BANK_ACCOUNT,
        },
        [BUSINESS_BANK_ACCOUNT]: {text: translate('iou.settleBusiness', withoutAmount), icon: icons.building, value: BUSINESS_BANK_ACCOUNT},
        [ELSEWHERE]: {
            text: translate('iou.payElsewhere', withoutAmount),
            icon: icons.cash,
            value: ELSEWHERE,
            shouldUpdateSelectedIndex: false,
        },
    };
}

/** Asks the user to verify the account before paying, on the page that belongs to the one they are on. */
export function handleUnvalidatedUserNavigation(chatReportID: string, reportID?: string) {
    // One tuple builds both the confirmation page and its verification page, so the two cannot
    // differ in their parameters.
    const flow = [CONST.IOU.ACTION.CREATE, CONST.IOU.TYPE.PAY, CONST.IOU.OPTIMISTIC_TRANSACTION_ID, chatReportID] as const;
    const inChat = [
        [ROUTES.SEARCH_ROOT.route, ROUTES.SEARCH_ROOT_VERIFY_ACCOUNT],
        [ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(...flow), ROUTES.MONEY_REQUEST_STEP_CONFIRMATION_VERIFY_ACCOUNT.getRoute(...flow)],
        [ROUTES.REPORT_WITH_ID.getRoute(chatReportID), ROUTES.REPORT_VERIFY_ACCOUNT.getRoute(chatReportID)],
    ] as const;
    // Without a report ID, the chat's pages and the search root are the only candidates.
    const inReport = reportID
        ? ([
              [
                  ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}),
                  ROUTES.SEARCH_MONEY_REQUEST_REPORT_VERIFY_ACCOUNT.getRoute(reportID),
              ],
              [ROUTES.SEARCH_REPORT.getRoute({reportID}), ROUTES.SEARCH_REPORT_VERIFY_ACCOUNT.getRoute(reportID)],
              [ROUTES.REPORT_WITH_ID.getRoute(reportID), ROUTES.REPORT_VERIFY_ACCOUNT.getRoute(reportID)],
          ] as const)
        : [];
    // The path alone counts: a return target in the query names another page, and report 12 is not report 123.
    const [path = ''] = Navigation.getActiveRoute().replace(/^\//, '').split('?');
    // A page also covers what lies beneath it: `search/view/7/99` belongs to `search/view/7`. The
    // search root must match exactly, since it is tried first and would otherwise claim
    // `search/r/7`.
    const isOn = (page: string) => path === page || (page !== ROUTES.SEARCH_ROOT.route && path.startsWith(`${page}/`));
    const match = [...inChat, ...inReport].find(([page]) => isOn(page));
    if (!match) {
        Log.warn('Failed to navigate to the correct path');
        return;
    }
    Navigation.navigate(match[1]);
}
