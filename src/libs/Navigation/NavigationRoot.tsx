/*
 * Mounts the navigation container on a state taken from the page's address and keeps what depends
 * on that state in step with it. Once the container is ready, the browser history is started
 * first, then `Navigation` is told, and the opening state is recorded. From then on, state changes
 * go through `handleStateChange`, which reads the root state from `navigationRef` and hands it to
 * the history, the preserved navigator states and the remembered tab paths. The children learn
 * through `ReadinessContext` when they may navigate.
 */
import {BaseNavigationContainer} from '@react-navigation/core';
import {useEffect, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {flushSync} from 'react-dom';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import Log from '@src/libs/diagnostics/Log';
import {BrowserHistory, readAddress} from './BrowserHistory';
import {getPathFromState} from './helpers/getPathFromState';
import {noteShown} from './helpers/goingOn';
import {isFullScreenName, isWorkspacesTabScreenName} from './helpers/routeNames';
import {getFocusedRoute} from './helpers/state';
import Navigation from './Navigation';
import {navigationRef} from './navigationRef';
import {cleanPreservedNavigatorStates} from './preservedNavigatorStates';
import {ReadinessContext} from './ReadinessContext';
import {saveSettingsTabPathToSessionStorage, saveWorkspacesTabPathToSessionStorage} from './tabPaths';
import type {AnyState} from './types';

type NavigationRootProps = {
    /** Signing in and out starts the navigation anew, from the page's address. */
    authenticated: boolean;
    /** The signed-in or the signed-out root, whichever belongs to `authenticated`. */
    children: ReactNode;
    onReady?: () => void;
    onStateChange?: (state: AnyState) => void;
};

const excludedFromTabPaths = new Set<string>(CONST.EXCLUDE_FROM_LAST_VISITED_PATH);

/** Remembers where the client and its workspaces and account tabs were left. Panes are not returned to: their drafts may be gone. */
function rememberTabPath(state: AnyState) {
    const view = state.routes.findLast((route) => isFullScreenName(route.name));
    // Wrapping the view alone leaves out whatever lies over it, so an open pane neither changes
    // the path nor counts as the focused screen.
    const focused = view && getFocusedRoute({routes: [view]});
    if (!view || !focused || excludedFromTabPaths.has(focused.name)) {
        return;
    }
    const path = getPathFromState({routes: [view]});
    // Without an auth token the last visited path is not written, while the session storage paths
    // below are saved either way.
    if (Lodex.getCached(LODEXKEYS.SESSION)?.authToken) {
        void Lodex.set(LODEXKEYS.LAST_VISITED_PATH, path);
    }
    if (isWorkspacesTabScreenName(view.name)) {
        saveWorkspacesTabPathToSessionStorage(path);
    } else if (view.name === NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR) {
        saveSettingsTabPathToSessionStorage(path);
    }
}

function Container({children, onReady, onStateChange}: Omit<NavigationRootProps, 'authenticated'>) {
    // React calls `readAddress` for the first render only, so a later change of the address does
    // not alter the initial state.
    const [initialState] = useState(readAddress);
    const [isReady, setIsReady] = useState(false);
    const history = useRef<BrowserHistory>(null);
    const stopHistory = useRef<() => void>(null);
    // The ref is read at unmount, not when the effect is set up, because `handleReady` fills it. A
    // container that never became ready has nothing to stop.
    useEffect(() => () => stopHistory.current?.(), []);

    const handleReady = () => {
        history.current = new BrowserHistory({
            getState: () => navigationRef.getRootState(),
            reset: (state) => navigationRef.resetRoot(state),
        });
        stopHistory.current = history.current.start();
        Navigation.handleReady();
        const state = navigationRef.getRootState();
        if (state) {
            noteShown(state);
            rememberTabPath(state);
        }
        onReady?.();
        // The pages wait for it: they come before the browser paints the window without them
        queueMicrotask(() => flushSync(() => setIsReady(true)));
    };

    const handleStateChange = () => {
        const state = navigationRef.getRootState();
        if (!state) {
            return;
        }
        noteShown(state);
        // Nobody waits for the sync: the steps below run at once, and a rejected one ends in the
        // log instead of as an unhandled rejection.
        history.current
            ?.sync()
            .catch((error: unknown) => Log.warn('[Navigation] The browser history lost its step', {error: String(error)}));
        cleanPreservedNavigatorStates(state);
        rememberTabPath(state);
        onStateChange?.(state);
    };

    return (
        <BaseNavigationContainer ref={navigationRef} initialState={initialState} onReady={handleReady} onStateChange={handleStateChange}>
            <ReadinessContext value={isReady}>{children}</ReadinessContext>
        </BaseNavigationContainer>
    );
}

/** Holds the navigation of the client and ties it to the page's address. */
export function NavigationRoot({authenticated, ...props}: NavigationRootProps) {
    // Another key makes React drop the whole container and mount a new one, which stops the old
    // history and reads the address again.
    return <Container key={authenticated ? 'signedIn' : 'signedOut'} {...props} />;
}
