import {Client} from './shell/Client';
import {ErrorBoundary} from './shell/errors/ErrorBoundary';
import {UpdateGuard} from './shell/errors/UpdateGuard';
import {AttachmentModalContextProvider} from './components/AttachmentModalContext';
import {ColorSchemeWrapper} from './components/ColorSchemeWrapper';
import {ComposeProviders} from './components/ComposeProviders';
import {DelegateNoAccessModalProvider} from './components/DelegateNoAccessModalProvider';
import {FullScreenContextProvider} from './components/FullScreenContextProvider';
import {ClientLocaleProvider} from './shell/ClientLocaleProvider';
import {LockedAccountModalProvider} from './components/LockedAccountModalProvider';
import {ModalProvider} from './components/Modal';
import {NavigationBar} from './components/NavigationBar';
import {PopoverContextProvider} from './components/Popover';
import {FullScreenBlockingViewContextProvider} from './components/FullScreenBlockingViewContextProvider';
import {FullScreenLoaderContextProvider} from './components/FullScreenLoaderContextProvider';
import {GrowlNotification} from './components/GrowlNotification';
import {ScrollOffsetContextProvider} from './components/ScrollOffsetContextProvider';
import {SidePanelProvider} from './shell/SidePanel/SidePanelProvider';
import {InputBlurContextProvider} from './components/TextInput/InputBlurContext';
import {ThemeIllustrationsProvider} from './components/ThemeIllustrationsProvider';
import {ThemeProvider} from './components/ThemeProvider';
import {ThemeStylesProvider} from './components/ThemeStylesProvider';
import {PlaybackContextProvider, VideoPopoverMenuContextProvider, VolumeContextProvider} from './components/VideoPlayerContexts';
import {InitialURLContextProvider} from './hooks/InitialURLContext';
import {SearchRouterContextProvider} from './hooks/SearchRouterContext';
import {SplashScreenStateContextProvider} from './hooks/SplashScreenStateContext';
import {useDefaultDragAndDrop} from './hooks/useDefaultDragAndDrop';
import {WideRHPContextProvider} from './hooks/WideRHPContext';

/** What every screen relies on, outermost first. */
const PROVIDERS = [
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
    InputBlurContextProvider,
    FullScreenBlockingViewContextProvider,
    FullScreenLoaderContextProvider,
    ModalProvider,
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
