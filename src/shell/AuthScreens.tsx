import {lazy, useEffect, useState} from 'react';
import {NoDropZone} from '@src/components/media/DragAndDrop';
import {KYCWallRefContextProvider} from '@src/components/payments/KYCWallRefContext';
import {ActionSheetAwareScrollViewProvider} from '@src/components/providers/ActionSheetAwareScrollViewProvider';
import {EmojiPicker} from '@src/components/reports/EmojiPicker';
import {EntryPreviewContext} from '@src/components/reports/EntryPreviewContext';
import {PopoverReportActionContextMenu} from '@src/components/reports/ReportActionContextMenu';
import {SearchContextProvider} from '@src/components/search/SearchContext';
import Navigation from '@src/libs/Navigation/Navigation';
import {RootStackNavigator} from '@src/libs/Navigation/navigators/RootStackNavigator';
import {TopLevelNavigationTabBar} from './NavigationTabBar/TopLevelNavigationTabBar';
import {HelmgatePermissionDeniedModal} from './overlays/HelmgatePermissionDeniedModal';
import {OnboardingGate} from './overlays/OnboardingGate';
import {OpenAppFailureModal} from './overlays/OpenAppFailureModal';
import {PriorityModeController} from './overlays/PriorityModeController';
import {SearchRouterModal} from './overlays/SearchRouterModal';
import {TwoFactorRequirement} from './overlays/TwoFactorRequirement';
import {WelcomeGate} from './overlays/WelcomeGate';
import {SidePanel} from './SidePanel/SidePanel';
import {useCurrentDate} from './useCurrentDate';
import {useFirstVisit} from './useFirstVisit';
import {useGlobalShortcuts, useSignedInStart} from './useSignedInStart';

const LENT_BY_THE_CHAT = {EntryPreview: lazy(() => import('@src/pages/home/report/EntryPreview'))};

/** Everything that a signed-in user sees. */
export function AuthScreens() {
    const [isNavigationReady, setIsNavigationReady] = useState(false);
    useEffect(() => void Navigation.isNavigationReady().then(() => setIsNavigationReady(true)), []);
    useSignedInStart();
    useFirstVisit();
    useCurrentDate();
    useGlobalShortcuts();
    return (
        <SearchContextProvider>
            <KYCWallRefContextProvider>
                <ActionSheetAwareScrollViewProvider>
                    <NoDropZone>
                        {/* First for the keyboard, wherever it stands */}
                        {isNavigationReady && <TopLevelNavigationTabBar />}
                        <EntryPreviewContext value={LENT_BY_THE_CHAT}>
                            <RootStackNavigator />
                        </EntryPreviewContext>
                        {isNavigationReady && (
                            <>
                                <SidePanel />
                                <PriorityModeController />
                                <TwoFactorRequirement />
                                <OnboardingGate />
                                <WelcomeGate />
                            </>
                        )}
                        <SearchRouterModal />
                        <OpenAppFailureModal />
                        <HelmgatePermissionDeniedModal />
                        <PopoverReportActionContextMenu />
                        <EmojiPicker />
                    </NoDropZone>
                </ActionSheetAwareScrollViewProvider>
            </KYCWallRefContextProvider>
        </SearchContextProvider>
    );
}
