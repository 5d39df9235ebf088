/*
 * Builds the page of a signed-in user: the providers, the navigator, and the overlays and gates
 * that lie beside it. AuthScreens wraps UserScreens in the shared providers, and UserScreens
 * starts the work that lasts as long as somebody is signed in. The navigator is drawn at once,
 * while the tab bar, the side panel and the gates wait until navigation reports that it is ready.
 */
import {useEffect, useState} from 'react';
import {NoDropZone} from '@src/components/media/DragAndDrop';
import {AttachmentModalContextProvider} from '@src/components/media/AttachmentModalContext';
import {CardDetailsContextProvider} from '@src/components/cards/CardDetailsContext';
import {DelegateNoAccessModalProvider} from '@src/components/people/DelegateNoAccessModalProvider';
import {LockedAccountModalProvider} from '@src/components/people/LockedAccountModalProvider';
import {PlaybackContextProvider} from '@src/components/media/VideoPlayerContexts/PlaybackContext';
import {VideoPopoverMenuContextProvider} from '@src/components/media/VideoPlayerContexts/VideoPopoverMenuContext';
import {VolumeContextProvider} from '@src/components/media/VideoPlayerContexts/VolumeContext';
import {SearchRouterContextProvider} from '@src/hooks/search/SearchRouterContext';
import {ProductTrainingContextProvider} from '@src/components/onboarding/ProductTraining/ProductTrainingContext';
import {ComposeProviders} from '@src/components/providers/ComposeProviders';
import {ThemeIllustrationsProvider} from '@src/components/providers/ThemeIllustrationsProvider';
import {KYCWallRefContextProvider} from '@src/components/payments/KYCWallRefContext';
import {EmojiPicker} from '@src/components/reports/EmojiPicker';
import {EntryPreviewContext} from '@src/components/reports/EntryPreviewContext';
import {PopoverReportActionContextMenu} from '@src/components/reports/ReportActionContextMenu';
import {SearchContextProvider} from '@src/components/search/SearchContext';
import Navigation from '@src/libs/Navigation/Navigation';
import {RootStackNavigator} from '@src/libs/Navigation/navigators/RootStackNavigator';
import {onDemand} from '@src/libs/platform/onDemand';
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

/**
 * Made once, outside of any component: a new object at each drawing would make all readers of the
 * context draw again, and a new onDemand component would be mounted afresh and lose its state. The
 * preview's code is imported on demand, not together with these screens.
 */
const LENT_BY_THE_CHAT = {EntryPreview: onDemand(() => import('@src/pages/home/report/EntryPreview'))};

/** What the screens of users rely on beside what all do, outermost first. Imported without the rest of their folders, as in `App`. */
const PROVIDERS = [
    ThemeIllustrationsProvider,
    PlaybackContextProvider,
    VolumeContextProvider,
    VideoPopoverMenuContextProvider,
    AttachmentModalContextProvider,
    SearchRouterContextProvider,
    ProductTrainingContextProvider,
    CardDetailsContextProvider,
    DelegateNoAccessModalProvider,
    LockedAccountModalProvider,
];

/**
 * A component of its own, since hooks see only the providers above the component that calls them.
 * In AuthScreens, which draws the providers itself, the hooks below could not reach them. For the
 * same reason they cannot use the search and KYC contexts here, which this component draws.
 */
function UserScreens() {
    // Goes from false to true once and never back while this is mounted. Two separate places below
    // depend on it, because the tab bar has to stand before the navigator and the rest after it.
    const [isNavigationReady, setIsNavigationReady] = useState(false);
    // The void matters: without it the effect would return the promise, and React accepts only a
    // function for cleaning up, or nothing.
    useEffect(() => void Navigation.isNavigationReady().then(() => setIsNavigationReady(true)), []);
    useSignedInStart();
    useFirstVisit();
    useCurrentDate();
    useGlobalShortcuts();
    // The order here is also the order in the document, and thus that of the Tab key. The modals,
    // the context menu and the emoji picker at the end do not wait for navigation, but stand
    // inside the search and KYC providers like all the rest.
    return (
        <SearchContextProvider>
            <KYCWallRefContextProvider>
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
            </KYCWallRefContextProvider>
        </SearchContextProvider>
    );
}

/** Everything that a signed-in user sees. */
export function AuthScreens() {
    // A provider may use the contexts of those before it in the list, not of those after it: the
    // one for locked accounts is innermost and can reach all others, the one for illustrations
    // none of them.
    return (
        <ComposeProviders components={PROVIDERS}>
            <UserScreens />
        </ComposeProviders>
    );
}
