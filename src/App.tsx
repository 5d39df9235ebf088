import {Client} from './shell/Client';
import {ColorSchemeWrapper} from './components/ColorSchemeWrapper';
import {ComposeProviders} from './components/ComposeProviders';
import {DelegateNoAccessModalProvider} from './components/DelegateNoAccessModalProvider';
import {FullScreenContextProvider} from './components/FullScreenContextProvider';
import {LocaleContextProvider} from './components/LocaleContextProvider';
import {ModalProvider} from './components/Modal';
import {NavigationBar} from './components/NavigationBar';
import {PopoverContextProvider} from './components/Popover';
import {InputBlurContextProvider} from './components/TextInput/InputBlurContext';
import {ThemeIllustrationsProvider} from './components/ThemeIllustrationsProvider';
import {ThemeProvider} from './components/ThemeProvider';
import {ThemeStylesProvider} from './components/ThemeStylesProvider';
import {SplashScreenStateContextProvider} from './hooks/SplashScreenStateContext';
import {useDefaultDragAndDrop} from './hooks/useDefaultDragAndDrop';
import {WideRHPContextProvider} from './hooks/WideRHPContext';

/** What every screen relies on, outermost first. */
const PROVIDERS = [
    ThemeProvider,
    ThemeStylesProvider,
    ThemeIllustrationsProvider,
    LocaleContextProvider,
    PopoverContextProvider,
    WideRHPContextProvider,
    FullScreenContextProvider,
    InputBlurContextProvider,
    ModalProvider,
    DelegateNoAccessModalProvider,
];

export function App() {
    useDefaultDragAndDrop();
    return (
        <SplashScreenStateContextProvider>
            <ComposeProviders components={PROVIDERS}>
                <ColorSchemeWrapper>
                    <Client />
                </ColorSchemeWrapper>
                <NavigationBar />
            </ComposeProviders>
        </SplashScreenStateContextProvider>
    );
}
