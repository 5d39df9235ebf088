/*
 * Shows the account verification page and tells it where to return, picking the address by the
 * name of the route under which it was opened.
 */
import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import type {PageProps} from '@src/libs/Navigation/types';
import type {StepParams} from '@src/types/ExpenseStep';

const {MONEY_REQUEST, REPORT_VERIFY_ACCOUNT, SEARCH} = SCREENS;

/**
 * One entry for each route that leads here. The functions are called only for the route in use, so
 * each may rely on the parameters of its own route.
 */
const WAYS_BACK: Record<string, (params: StepParams) => string> = {
    [MONEY_REQUEST.STEP_CONFIRMATION_VERIFY_ACCOUNT]: ({action, iouType, transactionID, reportID}) =>
        ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, reportID),
    [REPORT_VERIFY_ACCOUNT]: ({reportID}) => ROUTES.REPORT_WITH_ID.getRoute(reportID),
    [SEARCH.MONEY_REQUEST_REPORT_VERIFY_ACCOUNT]: ({reportID}) => ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}),
    [SEARCH.REPORT_VERIFY_ACCOUNT]: ({reportID}) => ROUTES.SEARCH_REPORT.getRoute({reportID}),
    [SEARCH.ROOT_VERIFY_ACCOUNT]: () => ROUTES.SEARCH_ROOT.getRoute({query: ''}),
};

/** Only a validated account may pay. Afterwards the user is back where the pay button stood. */
export default function PaymentVerifyAccountPage({route}: PageProps<StepParams>) {
    // A route name without an entry gives undefined and not an error, so a new route to this page
    // needs its own line in the table.
    return <VerifyAccountPageBase navigateBackTo={WAYS_BACK[route.name]?.(route.params)} />;
}
