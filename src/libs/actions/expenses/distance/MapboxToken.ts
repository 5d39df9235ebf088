import Lodex from '@lodex';
import type {RecordOf} from '@lodex';
import {READ_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {addBecameActiveListener} from '@src/libs/platform/addBecameActiveListener';
import {read} from '@src/libs/server/API';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

const REFRESH_INTERVAL = 25 * 60 * 1000;

type Token = RecordOf<typeof LODEXKEYS.MAPBOX_ACCESS_TOKEN>;

let currentToken: Token | undefined;
let isFetching = false;
let refreshTimer: ReturnType<typeof setTimeout> | undefined;
let stopWatching: (() => void) | undefined;

// oxlint-disable-next-line no-console -- these lines are for the debug console only, never for the log that the service gets
const debug = (message: string, ...details: unknown[]) => console.debug(`[MapboxToken] ${message}`, ...details);
const isSignedIn = () => !!Lodex.getCached(LODEXKEYS.SESSION)?.authToken;
const hasExpired = () => Date.parse(currentToken?.expiration ?? '') < Date.now();

function fetchToken() {
    read(READ_COMMANDS.GET_MAPBOX_ACCESS_TOKEN, {});
    isFetching = true;
}

/** The emptied key brings a new token. */
function clearToken() {
    debug('Deleting the token stored in Lodex');
    void Lodex.set(LODEXKEYS.MAPBOX_ACCESS_TOKEN, null);
}

function refresh() {
    if (!isSignedIn()) {
        debug('Skipping the fetch of a new token because user signed out');
        return;
    }
    debug('Fetching a new token after waiting 25 minutes');
    read(READ_COMMANDS.GET_MAPBOX_ACCESS_TOKEN, {});
}

/** Every window with a map sees to the token: the leader may show none, and a window that has just opened leads only a little later. */
function handleToken(token: Token | undefined) {
    if (!isSignedIn()) {
        debug('Ignoring changes to token because user signed out');
        return;
    }
    if (isEmptyObject(token)) {
        // Without a token the next time online fetches again, should this fetch fail.
        currentToken = undefined;
        fetchToken();
        return;
    }
    // One that has just come is fresh, also where this computer's clock is ahead, and whichever window has asked for it.
    const wasKept = !currentToken && !isFetching;
    currentToken = token;
    if (wasKept && hasExpired()) {
        debug('Token has expired after reading from Lodex');
        clearToken();
        return;
    }
    debug('Token is valid, setting up refresh');
    debug('refreshing token on an interval', REFRESH_INTERVAL, 'ms');
    clearTimeout(refreshTimer);
    refreshTimer = setTimeout(refresh, REFRESH_INTERVAL);
    isFetching = false;
}

function handleBecameActive() {
    if (hasExpired() && isSignedIn() && !isFetching) {
        debug('Token is expired after app became active');
        clearToken();
    }
}

function handleBackOnline() {
    if (!currentToken) {
        fetchToken();
    } else if (!isFetching && hasExpired()) {
        debug('Token is expired after network came online');
        clearToken();
    }
}

function init() {
    if (stopWatching) {
        debug('init() is already listening to Lodex so returning early');
        return;
    }
    let wasOffline = false;
    const connections = [
        Lodex.connect({key: LODEXKEYS.MAPBOX_ACCESS_TOKEN, callback: handleToken}),
        Lodex.connect({
            key: LODEXKEYS.NETWORK,
            callback: (network) => {
                if (wasOffline && !network?.isOffline) {
                    handleBackOnline();
                }
                wasOffline = !!network?.isOffline;
            },
        }),
    ];
    const removeActiveListener = addBecameActiveListener(handleBecameActive);
    stopWatching = () => {
        for (const connection of connections) {
            Lodex.disconnect(connection);
        }
        removeActiveListener();
    };
}

function stop() {
    debug('Stopping all listeners and timers');
    stopWatching?.();
    stopWatching = undefined;
    currentToken = undefined;
    isFetching = false;
    clearTimeout(refreshTimer);
}

/** Keeps the map service's token fresh between `init` and `stop`, that is while a route is shown. */
export const MapboxToken = {init, stop};
