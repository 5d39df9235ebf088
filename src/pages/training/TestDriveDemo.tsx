/*
 * Shows the tour page in a fullscreen modal with a banner above it. While it is open, an effect
 * completes the matching onboarding task if that is still due. Closing runs in two stages: the
 * banner or the modal sets isVisible to false, and once the modal is hidden, leave records the
 * tour as viewed and navigates away.
 */
import {useEffect, useRef, useState} from 'react';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {Modal} from '@src/components/layers/Modal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useOnboardingTaskReport} from '@src/hooks/reports/useOnboardingTaskReport';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useIsPaidPolicyAdmin} from '@src/hooks/workspaces/useIsPaidPolicyAdmin';
import {completeTestDriveTask, getOnboardingAdminsRoomID, setSelfTourViewed} from '@src/libs/actions/onboarding/testDrive';
import Navigation from '@src/libs/Navigation/Navigation';
import {getTestDriveURL} from '@src/libs/onboarding/getTestDriveURL';
import {resolveServiceURL} from '@src/libs/server/Network/apiRoot';
import {hasSeenTourSelector} from '@src/libs/store/selectors/account';
import {colors} from '@src/styles/colors';
import {TestDriveBanner} from './TestDriveBanner';

/**
 * Runs after the modal has hidden. Going back comes first, so that the demo screen is not left
 * beneath the admins room in the history. Without such a room the user stays on the screen they
 * came from.
 */
function leave() {
    setSelfTourViewed();
    Navigation.goBack();
    const reportID = getOnboardingAdminsRoomID();
    if (reportID) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    }
}

/** The product tour over the whole window. Opening it ticks its task. */
export default function TestDriveDemo() {
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const [isVisible, setIsVisible] = useState(true);
    const [introSelected] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    const [hasSeenTour, {status}] = useLodex(LODEXKEYS.NVP_ONBOARDING, {selector: hasSeenTourSelector});
    const isAdmin = useIsPaidPolicyAdmin();
    const {taskReport, isOnboardingTaskParentReportArchived: isArchived} = useOnboardingTaskReport(CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR);
    // A refusal takes the tick back, which must not send it again.
    const isTicked = useRef(false);

    // Until the onboarding value has loaded, hasSeenTour may be undefined and would pass for a
    // tour not yet seen, hence the check on status. A missing task report also passes here,
    // because its undefined stateNum differs from APPROVED, so the effect tests for the report
    // itself.
    const isToBeTicked = status === 'loaded' && !hasSeenTour && taskReport?.stateNum !== CONST.REPORT.STATE_NUM.APPROVED;
    useEffect(() => {
        // The report may arrive after the first render; the effect then runs again and ticks it.
        if (isToBeTicked && taskReport && !isTicked.current) {
            // Set before the action, so that store updates caused by it find the mark already in
            // place.
            isTicked.current = true;
            completeTestDriveTask(taskReport, isArchived);
        }
    }, [isToBeTicked, taskReport, isArchived]);

    const title = translate('onboarding.testDrive.embeddedDemoIframeTitle');
    // Hides the modal without navigating, so that leave runs once, from onModalHide, for the
    // banner and the modal alike.
    const close = () => setIsVisible(false);
    // The banner stands outside the offline view, so its button remains within reach when the tour
    // itself is blocked.
    return (
        <Modal
            isVisible={isVisible}
            type={CONST.MODAL.MODAL_TYPE.FULLSCREEN}
            accessibilityLabel={title}
            onClose={close}
            onModalHide={leave}
        >
            <TestDriveBanner onPress={close} />
            <FullPageOfflineBlockingView>
                {/* Without an origin of its own the page reaches neither the store nor the desktop. */}
                <iframe
                    title={title}
                    // Without a tab stop of its own, the keyboard would stay in the banner
                    // oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex
                    tabIndex={0}
                    src={resolveServiceURL(getTestDriveURL(shouldUseNarrowLayout, introSelected, isAdmin))}
                    sandbox="allow-scripts"
                    referrerPolicy="no-referrer"
                    style={{flex: 1, width: '100%', border: 0, backgroundColor: colors.white}}
                />
            </FullPageOfflineBlockingView>
        </Modal>
    );
}
