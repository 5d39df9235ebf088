/*
 * Draws the navigation for a user or a visitor and keeps in step what lies outside of React: the
 * splash screen, the language of the document, the status bar and the notes for the next start.
 * Nothing is drawn until both the session and the last visited path are known. Once navigation is
 * ready, the splash screen is told to go, and an effect here hides it.
 */
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {useScrollOffsets} from '@src/hooks/layout/ScrollOffsetContext';
import {useSplashScreenStateContext} from '@src/hooks/navigation/SplashScreenStateContext';
import {toggleTestToolsModal} from '@src/libs/actions/diagnostics/TestTools';
import {BootSplash} from '@src/libs/platform/BootSplash';
import {NavigationRoot} from '@src/libs/Navigation/NavigationRoot';
import {StatusBar} from '@src/libs/platform/StatusBar';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import type {Session} from '@src/types/lodex/people/Session';
import {AppNavigator} from './AppNavigator';
import {rememberSignedIn} from './loadForUser';
import {noteForNextStart} from './noteForNextStart';
import {useDeepLinkPrompt} from './useDeepLinkPrompt';
import {useLastVisitedPath} from './useLastVisitedPath';
import {usePublicRoomVisit} from './usePublicRoomVisit';
import {useSessionRecording} from './useSessionRecording';

const {HIDDEN, READY_TO_BE_HIDDEN} = CONST.BOOT_SPLASH_STATE;

/**
 * No session and a session without a token both count as signed out. Being reduced to true or
 * false, the answer stays the same when one token replaces another.
 */
const hasToken = (session?: Session) => !!session?.authToken;

/** Shows the client to whoever is signed in, as soon as the store knows who that is. */
export function Client() {
    // While the store loads, this is false for everybody. Only together with the status does it
    // tell a visitor from a user not yet known.
    const [isAuthenticated = false, {status}] = useLodex(LODEXKEYS.SESSION, {selector: hasToken});
    const {splashScreenState, setSplashScreenState} = useSplashScreenStateContext();

    const {preferredLocale} = useLocalize();
    const [preferredTheme = CONST.THEME.DEFAULT, {status: themeStatus}] = useLodex(LODEXKEYS.PREFERRED_THEME);
    const {colorScheme, appBG} = useTheme();
    const {cleanStaleScrollOffsets} = useScrollOffsets();

    useEffect(() => {
        if (splashScreenState === READY_TO_BE_HIDDEN) {
            void BootSplash.hide().then(() => setSplashScreenState(HIDDEN));
        }
    }, [splashScreenState, setSplashScreenState]);

    // The next start begins with these, before the store is open.
    useEffect(() => {
        noteForNextStart('lastLocale', preferredLocale);
        // Screen readers take their voice from it, and Japanese and Chinese each their own glyphs.
        document.documentElement.lang = preferredLocale;
    }, [preferredLocale]);
    useEffect(() => {
        // Without this check each start would first note the default, false, even for somebody who
        // is signed in.
        if (status === 'loaded') {
            rememberSignedIn(isAuthenticated);
        }
    }, [status, isAuthenticated]);
    useEffect(() => {
        // Until the record is loaded, the preference is only the default and would overwrite the
        // note of the last start.
        if (themeStatus === 'loaded') {
            // The system may have another one by then, as in the morning.
            noteForNextStart('lastTheme', preferredTheme === CONST.THEME.SYSTEM ? preferredTheme : colorScheme);
        }
    }, [themeStatus, preferredTheme, colorScheme]);
    useEffect(() => {
        StatusBar.setBackgroundColor(appBG);
    }, [appBG]);

    const isPathKnown = useLastVisitedPath();
    usePublicRoomVisit(status === 'loaded');
    useSessionRecording();
    useDeepLinkPrompt(isAuthenticated);
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.DEBUG, toggleTestToolsModal);

    // This has to stay below all hooks, as React needs the same ones at each drawing. The splash
    // screen remains meanwhile, since handleReady has not been passed on yet.
    if (status !== 'loaded' || !isPathKnown) {
        return null;
    }
    const handleReady = () => {
        // Once hidden, the splash screen stays so: a later call would otherwise send it through
        // the effect above and hide it a second time.
        if (splashScreenState !== HIDDEN) {
            setSplashScreenState(READY_TO_BE_HIDDEN);
        }
    };
    return (
        <NavigationRoot authenticated={isAuthenticated} onReady={handleReady} onStateChange={cleanStaleScrollOffsets}>
            <AppNavigator authenticated={isAuthenticated} />
        </NavigationRoot>
    );
}
