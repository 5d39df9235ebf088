import Lodex from '@lodex';
import {withLock} from '@lodex/locks';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import * as DeferredUpdates from '@src/libs/server/DeferredUpdates';
import Log from '@src/libs/diagnostics/Log';
import {isSignedInToAccount} from '@src/libs/people/SessionUtils';
import type {Request} from '@src/types/lodex/Request';
import {recheckConnection} from './connection';
import {describeRequest} from './describeRequest';
import {getAuthToken, isOffline, shouldFailAllRequests} from './NetworkStore';
import * as PersistedRequests from './PersistedRequests';
import {processWithMiddleware} from './pipeline';
import {RequestThrottle} from './RequestThrottle';
import {TransportError} from './transport';

/** How the service's word comes into the store. */
export interface ServerUpdates {
    fetchPendingUpdates: () => Promise<void>;
    /** Whether the service answers another write than the failed one. */
    isServiceWell: (failedCommand: string) => Promise<boolean>;
    /** Applies what a refusal of the write would do. */
    giveUp: (request: Request) => Promise<void>;
}

/** Held by the window that sends, for as long as it does. */
export const SENDING_LOCK = 'sequentialQueue';

const throttle = new RequestThrottle('SequentialQueue');
let serverUpdates: ServerUpdates = {
    fetchPendingUpdates: () => Promise.resolve(),
    isServiceWell: () => Promise.resolve(false),
    giveUp: () => Promise.resolve(),
};
let isFlushing = false;
/** The write that was tried last, and whether the service was well just before. */
let lastTried: Pick<Request, 'writeID' | 'placeID'> = {};
let wasServiceWell = false;
let isHeldBack = false;
/** Whether no write can leave for now although the client is online. */
let isOut = false;
let currentRequest: Promise<unknown> | undefined;
let lastRemoval: Promise<void> | undefined;
let waiters: ReadonlyArray<{isDone: () => boolean; resolve: () => void}> = [];

export function registerServerUpdates(updates: ServerUpdates) {
    serverUpdates = updates;
}

export function isRunning() {
    return isFlushing;
}

export function isPaused() {
    return isHeldBack;
}

/** Settles when the write on its way has been answered; at once when there is none. */
export async function getCurrentRequest(): Promise<void> {
    await currentRequest?.catch(() => undefined);
}

function checkWaiters() {
    const done = waiters.filter(({isDone}) => isDone());
    waiters = waiters.filter((waiter) => !done.includes(waiter));
    done.forEach(({resolve}) => resolve());
}

function waitUntil(isDone: () => boolean): Promise<void> {
    if (isDone()) {
        return Promise.resolve();
    }
    return new Promise((resolve) => {
        waiters = [...waiters, {isDone, resolve}];
    });
}

/** Resolves when no window has a write left to send, or none can leave because the client is offline. */
export function waitForIdle(): Promise<void> {
    return waitUntil(() => isOffline() || PersistedRequests.getLength() === 0);
}

/** Resolves when the writes made before this call have been answered, or can't leave for now, as in an outage. Later ones don't count. */
export function waitForWrites(): Promise<void> {
    const earlier = new Set(PersistedRequests.getWriteIDs());
    return waitUntil(() => isOffline() || isOut || !PersistedRequests.getWriteIDs().some((id) => earlier.has(id)));
}

/** The removal is stored together with the mark of the next write, which waits for both. */
function end(request: Request) {
    lastRemoval = PersistedRequests.endRequestAndRemoveFromQueue(request);
}

/**
 * Each write has its own tries: the one before may also have been withdrawn, or sent by another window. Those that replace one another share
 * them, or a failing one that somebody makes again and again would hold up all behind it for ever.
 */
function noteTry({writeID, placeID = writeID}: Request) {
    if (writeID !== lastTried.writeID) {
        wasServiceWell = false;
    }
    if (placeID !== lastTried.placeID) {
        throttle.clear();
    }
    lastTried = {writeID, placeID};
}

async function giveUp(request: Request, error: unknown, reason: string) {
    // While it waited for its next try it may have been withdrawn, or replaced by a newer one that has nothing to regret yet.
    if (PersistedRequests.getList().some(({writeID}) => writeID === request.writeID)) {
        await serverUpdates.giveUp(request);
    }
    Log.info(`[SequentialQueue] Removing persisted request because it ${reason}.`, false, {error, request: describeRequest(request)});
    end(request);
}

async function handleFailure(request: Request, error: unknown) {
    const {name, message, status} = error as {name?: string; message?: string; status?: string};
    if (name === CONST.ERROR.REQUEST_CANCELLED) {
        end(request);
        return;
    }
    if (shouldFailAllRequests() || (message === CONST.ERROR.THROTTLED && request.command === WRITE_COMMANDS.RESEND_VALIDATE_CODE)) {
        await giveUp(request, error, "failed and doesn't need to be retried");
        return;
    }
    PersistedRequests.rollbackOngoingRequest();
    if (!(error instanceof TransportError) && (await recheckConnection())) {
        // Nobody answers at all: the write waits for the connection instead of using up its tries.
        return;
    }
    try {
        await throttle.sleep({name, message, status}, request.command);
    } catch {
        if (request.command === WRITE_COMMANDS.OPEN_APP) {
            await giveUp(request, error, 'failed too many times');
            await Lodex.set(LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN, true);
        } else if (!isSignedInToAccount()) {
            // Whoever is still signing in sits before it: they have to hear of it, and be able to begin anew.
            await giveUp(request, error, 'failed too many times');
        } else if (message === CONST.ERROR.THROTTLED || !(await serverUpdates.isServiceWell(request.command))) {
            // Too many requests are no fault of a write.
            wasServiceWell = false;
            throttle.goOn();
            isOut = true;
            checkWaiters();
        } else if (wasServiceWell) {
            // Only if it is well before and after a try is the fault the write's own, which would hold up all behind it.
            await giveUp(request, error, 'failed too many times');
        } else {
            // An outage, which says nothing about a write however long it lasts, may have ended just now: one more try tells.
            wasServiceWell = true;
        }
    }
}

/** Whether it asks for all of the account. A start asks for what has changed since the last one, unless there was none. */
const loadsAccount = ({command, data}: Request) =>
    command === WRITE_COMMANDS.OPEN_APP || (command === WRITE_COMMANDS.RECONNECT_APP && !data?.updateIDFrom);

async function processNext() {
    const request = await PersistedRequests.processNextRequest().catch(() => undefined);
    if (!request) {
        // Another window has just withdrawn the last one.
        return;
    }
    noteTry(request);
    try {
        const answer = processWithMiddleware(request, true);
        currentRequest = answer;
        const response = await answer;
        isOut = false;
        if (response?.jsonCode === CONST.JSON_CODE.UPDATE_REQUIRED) {
            Log.info('[SequentialQueue] The service asks for a newer version, which will send this request.');
            PersistedRequests.rollbackOngoingRequest();
            pause();
            return;
        }
        if (loadsAccount(request) && response?.jsonCode !== CONST.JSON_CODE.SUCCESS && getAuthToken()) {
            // An empty account would otherwise look like one that holds nothing.
            await Lodex.set(LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN, true);
        }
        if (response?.shouldPauseQueue) {
            Log.info("[SequentialQueue] Handled 'shouldPauseQueue' in response. Pausing the queue.");
            pause();
            void serverUpdates.fetchPendingUpdates().finally(unpause);
        }
        const {queueFlushedData} = request;
        if (queueFlushedData && response?.jsonCode === CONST.JSON_CODE.SUCCESS) {
            // Stored before the write goes, so that a crash in between can't lose it.
            await DeferredUpdates.queueLodexUpdates(queueFlushedData);
        }
        end(request);
    } catch (error) {
        await handleFailure(request, error);
    } finally {
        currentRequest = undefined;
    }
}

/** Says why sending can't go on, if it can't. */
function findObstacle(): string | undefined {
    if (isHeldBack) {
        return 'Queue is paused.';
    }
    if (isOffline()) {
        return 'We are offline.';
    }
    if (!isClientTheLeader()) {
        return 'Client is not the leader.';
    }
    return PersistedRequests.getLength() === 0 ? 'No requests to process.' : undefined;
}

/** One window at a time sends, also while the lead passes from one to the next. */
async function sendAll() {
    await PersistedRequests.refresh();
    let obstacle = findObstacle();
    while (!obstacle) {
        await processNext();
        obstacle = findObstacle();
    }
    await lastRemoval;
    Log.info(`[SequentialQueue] Unable to process. ${obstacle}`);
    if (PersistedRequests.getLength() === 0 && !isHeldBack) {
        await DeferredUpdates.flushQueue();
    }
}

/** Begins to send the waiting writes, when this window may. */
export function flush() {
    if (isHeldBack) {
        Log.info('[SequentialQueue] Unable to flush. Queue is paused.');
        return;
    }
    if (isFlushing) {
        Log.info('[SequentialQueue] Unable to flush. Queue is already running.');
        return;
    }
    // A crash may have left updates that waited for the last write.
    if (PersistedRequests.getLength() === 0 && DeferredUpdates.isEmpty()) {
        Log.info('[SequentialQueue] Unable to flush. No requests or queued Lodex updates to process.');
        return;
    }
    if (!isClientTheLeader()) {
        Log.info('[SequentialQueue] Unable to flush. Client is not the leader.');
        return;
    }
    isFlushing = true;
    withLock(SENDING_LOCK, sendAll)
        .catch((error: unknown) => Log.alert('[SequentialQueue] Sending stopped', {error}))
        .finally(() => {
            Log.info('[SequentialQueue] Finished processing queue.');
            isFlushing = false;
            checkWaiters();
            // A write that came in after the last look would otherwise wait for the next one.
            if (!findObstacle()) {
                flush();
            }
        });
}

/** Queues a write. Resolves once it is stored, and says whether it was kept or its conflict rule made it needless. */
export async function push(request: Request): Promise<boolean> {
    const isKept = await PersistedRequests.save(request);
    flush();
    return isKept;
}

export function pause() {
    if (isHeldBack) {
        Log.info('[SequentialQueue] Queue already paused');
        return;
    }
    Log.info('[SequentialQueue] Pausing the queue');
    isHeldBack = true;
}

export function unpause() {
    isHeldBack = false;
    flush();
}

/** Forgets the waiting writes and ends a pending wait; for signing out. */
export async function clear() {
    isHeldBack = false;
    await PersistedRequests.clear();
    throttle.clear();
}

// Other windows add writes to the same list, and the lead or the connection may come to this window at any time.
for (const key of [LODEXKEYS.PERSISTED_REQUESTS, LODEXKEYS.ACTIVE_CLIENTS, LODEXKEYS.NETWORK] as const) {
    Lodex.connectWithoutView({
        key,
        callback: () => {
            checkWaiters();
            if (!isFlushing && !findObstacle()) {
                flush();
            }
        },
    });
}
