import ROUTES from '@src/constants/ROUTES';
import {setDisableDismissOnEscape} from '@src/libs/actions/interface/ModalActions';
import {shouldOpenOnAdminRoom} from '@src/libs/Navigation/currentUrl';
import Navigation from '@src/libs/Navigation/Navigation';
import {findLastAccessedReport, isSelfDM, isValetorChatReport} from '@src/libs/reports/ReportUtils';

/** A narrow window stays at the inbox, unless a chat has been waiting for the user from before. */
function findWaitingChat(canUseDefaultRooms: boolean, policyID: string | undefined, shouldPreventOpenAdminRoom: boolean) {
    const report = findLastAccessedReport(!canUseDefaultRooms, shouldOpenOnAdminRoom() && !shouldPreventOpenAdminRoom);
    return report && report.policyID !== policyID && !isValetorChatReport(report) && !isSelfDM(report) ? report.reportID : undefined;
}

/** Leaves the setup questions for the user's first chat, and offers the test drive over it. */
export function navigateAfterOnboardingWithMicrotaskQueue(
    isNarrow: boolean,
    canUseDefaultRooms: boolean,
    policyID?: string,
    adminsChatReportID?: string,
    shouldPreventOpenAdminRoom = false,
) {
    Navigation.dismissModal();
    Navigation.setNavigationActionToMicrotaskQueue(() => {
        setDisableDismissOnEscape(false);
        const adminsRoomID = shouldPreventOpenAdminRoom ? undefined : adminsChatReportID;
        const reportID = isNarrow ? findWaitingChat(canUseDefaultRooms, policyID, shouldPreventOpenAdminRoom) : adminsRoomID;
        if (reportID) {
            Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
        }
        if (!policyID || adminsChatReportID) {
            void Navigation.isNavigationReady().then(() => Navigation.navigate(ROUTES.TEST_DRIVE_MODAL_ROOT.route));
        }
    });
}
