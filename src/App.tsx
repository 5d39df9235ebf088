/*
 * Builds the root of the client's React tree. The splash screen state and the initial URL wrap
 * everything, then come the composed providers, and inside them the client itself. The client sits
 * behind an error boundary, the colour scheme and the update guard, in that order from outside in.
 * Announcements, growls and the navigation bar stand beside the boundary, so they share the
 * providers but not the boundary's fate.
 */
import {Client} from './shell/Client';
import {ErrorBoundary} from './shell/errors/ErrorBoundary';
import {UpdateGuard} from './shell/errors/UpdateGuard';
import {ColorSchemeWrapper} from '@src/components/providers/ColorSchemeWrapper';
import {ComposeProviders} from '@src/components/providers/ComposeProviders';
import {FullScreenContextProvider} from '@src/components/providers/FullScreenContextProvider';
import {ClientLocaleProvider} from './shell/ClientLocaleProvider';
import {ModalProvider} from '@src/components/layers/Modal';
import {NavigationBar} from '@src/components/screen/NavigationBar';
import {PopoverContextProvider} from '@src/components/layers/Popover';
import {FullScreenBlockingViewContextProvider} from '@src/components/providers/FullScreenBlockingViewContextProvider';
import {FullScreenLoaderContextProvider} from '@src/components/providers/FullScreenLoaderContextProvider';
import {Announcements} from '@src/components/feedback/Announcements';
import {GrowlNotification} from '@src/components/feedback/GrowlNotification';
import {ScrollOffsetContextProvider} from '@src/components/providers/ScrollOffsetContextProvider';
import {SidePanelProvider} from './shell/SidePanel/SidePanelProvider';
import {ThemeProvider} from '@src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/providers/ThemeStylesProvider';
import {InitialURLContextProvider} from '@src/hooks/navigation/InitialURLContext';
import {SplashScreenStateContextProvider} from '@src/hooks/navigation/SplashScreenStateContext';
import {useDefaultDragAndDrop} from '@src/hooks/files/useDefaultDragAndDrop';
import {WideRHPContextProvider} from '@src/hooks/layout/WideRHPContext';

/**
 * What every screen relies on, also those of visitors, outermost first. They come with the first page, so they are imported without the
 * rest of their folders.
 */
const PROVIDERS = [
    ThemeProvider,
    ThemeStylesProvider,
    ClientLocaleProvider,
    PopoverContextProvider,
    SidePanelProvider,
    WideRHPContextProvider,
    ScrollOffsetContextProvider,
    FullScreenContextProvider,
    FullScreenBlockingViewContextProvider,
    FullScreenLoaderContextProvider,
    ModalProvider,
];

export function App() {
    // Runs in App itself, above all the providers rendered below, so this hook can't read a
    // context that they supply.
    useDefaultDragAndDrop();
    // An error boundary catches only what its own descendants throw while rendering. A crash in
    // the client therefore leaves its three siblings mounted, while a crash in a provider or in
    // one of those siblings passes this boundary by. Moving an element across it changes which
    // failures it survives.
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
                    <Announcements />
                    <GrowlNotification />
                    <NavigationBar />
                </ComposeProviders>
            </InitialURLContextProvider>
        </SplashScreenStateContextProvider>
    );
}
