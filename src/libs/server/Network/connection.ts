import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {getApiRoot} from './apiRoot';
import {setIsOffline, setNetworkLastOffline, setNetWorkStatus} from './networkState';
import {onReconnection} from './NetworkStore';

/** How long the service may take for a sign of life, and how often it is asked while it gives none. */
const ANSWER_TIME = 10_000;
const RECHECK_INTERVAL = 3000;

const reconnectionCallbacks = new Set<() => void>();
let isListening = false;
let recheckTimer: ReturnType<typeof setTimeout> | undefined;
let lastOutcome: Promise<unknown> = Promise.resolve();

/** Any answer counts, also a refusal. */
async function isServiceReachable(): Promise<boolean> {
    try {
        await fetch(`${getApiRoot()}api/`, {
            method: 'head',
            credentials: 'omit',
            cache: 'no-store',
            signal: AbortSignal.timeout(ANSWER_TIME),
        });
        return true;
    } catch {
        return false;
    }
}

/** Runs everything that waits for the connection to come back. */
export function triggerReconnectionCallbacks(reason: string) {
    Log.info(`[NetworkConnection] Firing reconnection callbacks because ${reason}`);
    reconnectionCallbacks.forEach((callback) => callback());
}

/** Registers what runs each time the connection comes back. Gives the function that ends this. */
export function onReconnect(callback: () => void): () => void {
    reconnectionCallbacks.add(callback);
    return () => {
        reconnectionCallbacks.delete(callback);
    };
}

export function clearReconnectionCallbacks() {
    reconnectionCallbacks.clear();
}

function recheckSoon() {
    recheckTimer ??= setTimeout(() => {
        recheckTimer = undefined;
        void recheckConnection();
    }, RECHECK_INTERVAL);
}

/** Tells whether the client is offline from now on. */
async function takeIn(hasAnswered: boolean): Promise<boolean> {
    // At the start the store may not have loaded yet.
    const network = await Lodex.get(LODEXKEYS.NETWORK);
    const wasOffline = !!network?.isOffline;
    // A poor connection is played by losing it in every other interval: all windows check, and go by the same clock.
    const isPoor = !!network?.shouldSimulatePoorConnection;
    const isReachable = hasAnswered && !(isPoor && Math.floor(Date.now() / RECHECK_INTERVAL) % 2 === 0);
    clearTimeout(recheckTimer);
    recheckTimer = undefined;
    if (!isReachable || isPoor) {
        recheckSoon();
    }
    await setNetWorkStatus(isReachable ? CONST.NETWORK.NETWORK_STATUS.ONLINE : CONST.NETWORK.NETWORK_STATUS.OFFLINE);
    if (wasOffline !== !isReachable) {
        if (!isReachable) {
            await setNetworkLastOffline(new Date().toISOString());
        }
        await setIsOffline(!isReachable, isReachable ? 'the service answers' : 'the service does not answer');
    }
    return !isReachable;
}

/**
 * Asks the service for a sign of life, sets the client online or offline by it, and tells whether it is offline. The platform's own word
 * is not enough: it calls a computer without a network offline although the service may run on it, and online when only the router answers.
 */
export async function recheckConnection(): Promise<boolean> {
    if (!isListening) {
        return false;
    }
    const hasAnswered = await isServiceReachable();
    // One by one: a connection that comes back at once would otherwise find the client not yet offline, and leave it so
    const outcome = lastOutcome.then(() => takeIn(hasAnswered));
    lastOutcome = outcome.catch(() => undefined);
    return outcome;
}

/** Starts watching the network connection. */
export function listenForReconnect() {
    if (isListening) {
        return;
    }
    isListening = true;
    onReconnection(() => triggerReconnectionCallbacks('the client is back online'));
    window.addEventListener('online', () => void recheckConnection());
    window.addEventListener('offline', () => void recheckConnection());
    // Another window may have found that out, and close before the service answers again
    Lodex.connectWithoutView({
        key: LODEXKEYS.NETWORK,
        callback: (network) => network?.networkStatus === CONST.NETWORK.NETWORK_STATUS.OFFLINE && recheckSoon(),
    });
    void recheckConnection();
}
