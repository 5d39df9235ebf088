/*
 * Turns focus mode on by itself once the inbox lists enough chats, then shows a notice.
 * PriorityModeController reads the store and the route and picks what to mount: AutomaticSwitch
 * while a switch is still possible, the notice after it, or nothing. AutomaticSwitch draws
 * nothing; its effect checks the count and the screen and calls back to switchToFocusMode, whose
 * state change takes it away again.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {updateChatPriorityMode} from '@src/libs/actions/people/PriorityMode';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';
import Log from '@src/libs/diagnostics/Log';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {useInboxOrderedReports} from '@src/pages/home/inbox/useInboxOrderedReports';
import {variables} from '@src/styles';
import {colors} from '@src/styles/colors';

const {GSD} = CONST.PRIORITY_MODE;

const PICTURE = {padding: 20, backgroundColor: colors.pink800, borderRadius: variables.componentBorderRadiusCard};

/**
 * The button, the cancel path and a press on the backdrop all end in onClose, because there is
 * nothing to decide: the mode has been changed by the time this shows.
 */
function FocusModeNotification({onClose}: {onClose: () => void}) {
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {Telescope} = useMemoizedLazyIllustrations(['Telescope']);
    const priorityModePageUrl = `${environmentURL}/settings/preferences/priority-mode`;
    return (
        <ConfirmModal
            isVisible
            image={Telescope}
            imageStyles={PICTURE}
            title={translate('focusModeUpdateModal.title')}
            prompt={<RenderHTML html={translateHTML('focusModeUpdateModal.prompt', {priorityModePageUrl})} />}
            confirmText={translate('common.buttonConfirm')}
            shouldShowCancelButton={false}
            onConfirm={onClose}
            onCancel={onClose}
            onBackdropPress={onClose}
        />
    );
}

interface AutomaticSwitchProps {
    currentRouteName: string;
    onSwitch: () => void;
}

/** Counts the chats of the inbox after each change of any report, so it is there only while the switch can still happen. */
function AutomaticSwitch({currentRouteName, onSwitch}: AutomaticSwitchProps) {
    // Expenses and their reports are records like chats, and most of them stand in no list
    const validReportCount = useInboxOrderedReports().orderedReportIDs.length;
    // The parent makes a new onSwitch at each render. As an effect event it is called in its
    // latest form without being a dependency, so those renders don't run the effect again.
    const handleSwitch = useEffectEvent(onSwitch);

    useEffect(() => {
        // Reaching the limit is enough: a count equal to it goes on, one less stops here.
        if (validReportCount < CONST.REPORT.MAX_COUNT_BEFORE_FOCUS_UPDATE) {
            Log.info('[PriorityModeController] Not switching user to focus mode as they do not have enough reports', false, {
                validReportCount,
            });
            return;
        }
        const details = {validReportCount, currentRouteName};
        // The inbox is the focused screen HOME in a narrow layout and REPORT in a wide one. The
        // route is a dependency, so somebody who has enough chats but is elsewhere gets the switch
        // on coming back. The layout is read only when the effect runs; a resize alone doesn't
        // repeat the check.
        if (currentRouteName !== (getIsNarrowLayout() ? SCREENS.HOME : SCREENS.REPORT)) {
            Log.info("[PriorityModeController] Not switching user to focus mode as they aren't on the home screen", false, details);
            return;
        }
        Log.info('[PriorityModeController] Switching user to focus mode', false, details);
        handleSwitch();
    }, [currentRouteName, validReportCount]);

    return null;
}

/** Shows a user with many chats only those that matter, once, and says so. */
export function PriorityModeController() {
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.accountID});
    const [isLoadingReportData] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    // The status is needed besides the value: before loading ends, a falsy isInFocusMode may just
    // mean that the mode isn't known yet.
    const [isInFocusMode, priorityMode] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE, {selector: (mode) => mode === GSD});
    const [hasTriedFocusMode] = useLodex(LODEXKEYS.NVP_TRY_FOCUS_MODE);
    const currentRouteName = useRootNavigationState((state) => getFocusedRoute(state)?.name ?? '');
    const [isNoticeShown, setIsNoticeShown] = useState(false);
    // Stays true as long as the controller is mounted, so a user who goes back to the other mode
    // isn't switched a second time.
    const [hasSwitched, setHasSwitched] = useState(false);

    const switchToFocusMode = () => {
        // Kept here so that the condition for AutomaticSwitch fails at the next render, even if
        // the stored mode and the tried flag haven't changed by then.
        setHasSwitched(true);
        updateChatPriorityMode(GSD, true);
        requestAnimationFrame(() => setIsNoticeShown(true));
    };

    // The link in the notice leads there.
    if (isNoticeShown && currentRouteName === SCREENS.SETTINGS.PREFERENCES.PRIORITY_MODE) {
        // Setting state during the render makes React start it over before the notice can appear
        // on the page it links to. The condition is false the second time, so this doesn't loop.
        setIsNoticeShown(false);
    }
    const isKnown = isLoadingReportData === false && !!accountID && priorityMode.status === 'loaded';
    // Only a stored false lets the counting begin; with undefined the mode is left alone.
    if (isKnown && hasTriedFocusMode === false && !hasSwitched && !isInFocusMode) {
        return <AutomaticSwitch currentRouteName={currentRouteName} onSwitch={switchToFocusMode} />;
    }
    return isNoticeShown ? <FocusModeNotification onClose={() => setIsNoticeShown(false)} /> : null;
}
