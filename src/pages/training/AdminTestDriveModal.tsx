/*
 * Offers the test drive with two ways out, both of which close the modal themselves. Confirming
 * goes on to the demo, while skipping leads to the onboarding admins room if there is one.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {getOnboardingAdminsRoomID} from '@src/libs/actions/onboarding/testDrive';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {BaseTestDriveModal} from './BaseTestDriveModal';

function start() {
    // The dialog is told not to close on confirm, so it has to be dismissed here before the demo
    // opens.
    Navigation.dismissModal();
    Navigation.navigate(ROUTES.TEST_DRIVE_DEMO_ROOT);
}

function skip() {
    Log.hmmm('[AdminTestDriveModal] Skip test drive function called');
    Navigation.dismissModal();
    Log.hmmm('[AdminTestDriveModal] Running after interactions');
    // Queued so that the move to the report comes after the dismissal has been issued. Without a
    // room ID nothing more happens.
    Navigation.setNavigationActionToMicrotaskQueue(() => {
        const reportID = getOnboardingAdminsRoomID();
        if (!reportID) {
            Log.hmmm('[AdminTestDriveModal] Not an admin room');
            return;
        }
        Log.hmmm('[AdminTestDriveModal] Navigating to report', {reportID});
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    });
}

/** Offers the tour to somebody who looks after a workspace. */
export function AdminTestDriveModal() {
    const {translate} = useLocalize();
    return (
        <BaseTestDriveModal
            description={translate('testDrive.modal.description')}
            shouldCloseOnConfirm={false}
            shouldCallOnHelpWhenModalHidden
            onConfirm={start}
            onHelp={skip}
        />
    );
}
