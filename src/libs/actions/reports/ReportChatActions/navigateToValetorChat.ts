import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';

/** Opens the support chat. Before the client knows which one it is, a page waits for it. */
export function navigateToValetorChat(
    shouldDismissModal = false,
    checkIfCurrentPageActive: () => boolean = () => true,
    reportActionID?: string,
) {
    if (!checkIfCurrentPageActive()) {
        return;
    }
    const reportID = Lodex.getCached(LODEXKEYS.VALETOR_REPORT_ID);
    if (reportID && shouldDismissModal) {
        Navigation.dismissModalWithReport({reportID, reportActionID});
        return;
    }
    Navigation.navigate(reportID ? ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID) : ROUTES.VALETOR);
}
