import {Client} from './shell/Client';
import {ErrorBoundary} from './shell/errors/ErrorBoundary';
import {UpdateGuard} from './shell/errors/UpdateGuard';
import {AttachmentModalContextProvider} from '@src/components/media/AttachmentModalContext';
import {CardDetailsContextProvider} from '@src/components/cards/CardDetailsContext';
import {ColorSchemeWrapper} from '@src/components/providers/ColorSchemeWrapper';
import {ComposeProviders} from '@src/components/providers/ComposeProviders';
import {DelegateNoAccessModalProvider} from '@src/components/people/DelegateNoAccessModalProvider';
import {FullScreenContextProvider} from '@src/components/providers/FullScreenContextProvider';
import {ClientLocaleProvider} from './shell/ClientLocaleProvider';
import {LodexListItemProvider} from '@src/components/providers/LodexListItemProvider';
import {LockedAccountModalProvider} from '@src/components/people/LockedAccountModalProvider';
import {ModalProvider} from '@src/components/layers/Modal';
import {NavigationBar} from '@src/components/screen/NavigationBar';
import {PopoverContextProvider} from '@src/components/layers/Popover';
import {FullScreenBlockingViewContextProvider} from '@src/components/providers/FullScreenBlockingViewContextProvider';
import {FullScreenLoaderContextProvider} from '@src/components/providers/FullScreenLoaderContextProvider';
import {GrowlNotification} from '@src/components/feedback/GrowlNotification';
import {ScrollOffsetContextProvider} from '@src/components/providers/ScrollOffsetContextProvider';
import {SidePanelProvider} from './shell/SidePanel/SidePanelProvider';
import {InputBlurContextProvider} from '@src/components/controls/TextInput/InputBlurContext';
import {ThemeIllustrationsProvider} from '@src/components/providers/ThemeIllustrationsProvider';
import {ThemeProvider} from '@src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/providers/ThemeStylesProvider';
import {PlaybackContextProvider} from '@src/components/media/VideoPlayerContexts/PlaybackContext';
import {VideoPopoverMenuContextProvider} from '@src/components/media/VideoPlayerContexts/VideoPopoverMenuContext';
import {VolumeContextProvider} from '@src/components/media/VideoPlayerContexts/VolumeContext';
import {InitialURLContextProvider} from '@src/hooks/navigation/InitialURLContext';
import {SearchRouterContextProvider} from '@src/hooks/search/SearchRouterContext';
import {SplashScreenStateContextProvider} from '@src/hooks/navigation/SplashScreenStateContext';
import {useDefaultDragAndDrop} from '@src/hooks/files/useDefaultDragAndDrop';
import {WideRHPContextProvider} from '@src/hooks/layout/WideRHPContext';
import {ProductTrainingContextProvider} from '@src/components/onboarding/ProductTraining/ProductTrainingContext';

/** What every screen relies on, outermost first. They come with the first page, so they are imported without the rest of their folders. */
const PROVIDERS = [
    LodexListItemProvider,
    ThemeProvider,
    ThemeStylesProvider,
    ThemeIllustrationsProvider,
    ClientLocaleProvider,
    PopoverContextProvider,
    SidePanelProvider,
    WideRHPContextProvider,
    ScrollOffsetContextProvider,
    PlaybackContextProvider,
    FullScreenContextProvider,
    VolumeContextProvider,
    VideoPopoverMenuContextProvider,
    AttachmentModalContextProvider,
    SearchRouterContextProvider,
    ProductTrainingContextProvider,
    InputBlurContextProvider,
    FullScreenBlockingViewContextProvider,
    FullScreenLoaderContextProvider,
    ModalProvider,
    CardDetailsContextProvider,
    DelegateNoAccessModalProvider,
    LockedAccountModalProvider,
];

export function App() {
    useDefaultDragAndDrop();
    return (
        <SplashScreenStateContextProvider>
            <InitialURLContextProvider>
                <ComposeProviders components={PROVIDERS}>
                    <ErrorBoundary errorMessage="NewTallivo crash caught by error boundary">
                        <ColorSchemeWrapper>
                            <UpdateGuard>
                                <Client />
                            </UpdateGuard>
                        </ColorSchemeWrapper>
                    </ErrorBoundary>
                    <GrowlNotification />
                    <NavigationBar />
                </ComposeProviders>
            </InitialURLContextProvider>
        </SplashScreenStateContextProvider>
    );
}
