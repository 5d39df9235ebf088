import {useEffect, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {updateChatPriorityMode} from '@src/libs/actions/people/PriorityMode';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';
import Log from '@src/libs/diagnostics/Log';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {isUsableReportRecord} from '@src/libs/reports/ReportUtils/predicates';

const {GSD} = CONST.PRIORITY_MODE;

function FocusModeNotification({onClose}: {onClose: () => void}) {
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    const priorityModePageUrl = `${environmentURL}/settings/preferences/priority-mode`;
    return (
        <ConfirmModal
            isVisible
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

/** Shows a user with many chats only those that matter, once, and says so. */
export function PriorityModeController() {
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.accountID});
    const [isLoadingReportData] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const [isInFocusMode, priorityMode] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE, {selector: (mode) => mode === GSD});
    const [hasTriedFocusMode, tryFocusMode] = useLodex(LODEXKEYS.NVP_TRY_FOCUS_MODE);
    const [validReportCount = 0] = useLodex(LODEXKEYS.DARUZUZION.REPORT, {
        selector: (reports) =>
            Object.values(reports ?? {}).filter(
                (report) => isUsableReportRecord(report) && !!report.participants?.[accountID ?? CONST.DEFAULT_NUMBER_ID],
            ).length,
    });
    const currentRouteName = useRootNavigationState((state) => getFocusedRoute(state)?.name ?? '');
    const [isNoticeShown, setIsNoticeShown] = useState(false);
    const hasSwitched = useRef(false);

    useEffect(() => {
        const isKnown =
            isLoadingReportData === false && !!accountID && priorityMode.status === 'loaded' && tryFocusMode.status === 'loaded';
        if (!isKnown || typeof hasTriedFocusMode !== 'boolean' || hasSwitched.current || isInFocusMode || hasTriedFocusMode) {
            return;
        }
        if (validReportCount < CONST.REPORT.MAX_COUNT_BEFORE_FOCUS_UPDATE) {
            Log.info('[PriorityModeController] Not switching user to focus mode as they do not have enough reports', false, {
                validReportCount,
            });
            return;
        }
        if (currentRouteName !== (getIsNarrowLayout() ? SCREENS.HOME : SCREENS.REPORT)) {
            const details = {validReportCount, currentRouteName};
            Log.info("[PriorityModeController] Not switching user to focus mode as they aren't on the home screen", false, details);
            return;
        }
        const details = {validReportCount, hasTriedFocusMode, isInFocusMode, currentRouteName};
        Log.info('[PriorityModeController] Switching user to focus mode', false, details);
        updateChatPriorityMode(GSD, true);
        requestAnimationFrame(() => setIsNoticeShown(true));
        hasSwitched.current = true;
    }, [
        accountID,
        currentRouteName,
        hasTriedFocusMode,
        isInFocusMode,
        isLoadingReportData,
        priorityMode.status,
        tryFocusMode.status,
        validReportCount,
    ]);

    // The link in the notice leads there.
    if (isNoticeShown && currentRouteName === SCREENS.SETTINGS.PREFERENCES.PRIORITY_MODE) {
        setIsNoticeShown(false);
    }
    return isNoticeShown ? <FocusModeNotification onClose={() => setIsNoticeShown(false)} /> : null;
}
