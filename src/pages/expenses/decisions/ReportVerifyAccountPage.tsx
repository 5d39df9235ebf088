/*
 * Wraps the shared account validation and works out, from the name of the route it was opened
 * under, which report page to return to.
 */
import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';

interface ReportVerifyAccountPageProps {
    route: {name: string; params?: {reportID?: string}};
}

/** Validates the account before a payment, and leads back to where that was begun. */
export default function ReportVerifyAccountPage({route: {name, params}}: ReportVerifyAccountPageProps) {
    const reportID = params?.reportID ?? '';
    // Both search routes are built on each render, whichever one is needed. A route name that
    // isn't a key here falls through to the plain report page below.
    const origins: Record<string, string> = {
        [SCREENS.SEARCH.MONEY_REQUEST_REPORT_VERIFY_ACCOUNT]: ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}),
        [SCREENS.SEARCH.REPORT_VERIFY_ACCOUNT]: ROUTES.SEARCH_REPORT.getRoute({reportID}),
    };
    return <VerifyAccountPageBase navigateBackTo={origins[name] ?? ROUTES.REPORT_WITH_ID.getRoute(reportID)} />;
}
