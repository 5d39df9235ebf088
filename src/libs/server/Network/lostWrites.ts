import Lodex from '@lodex';
import type {LodexKey, LostWrite} from '@lodex';
import {withLock} from '@lodex/locks';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {init as takeTheLead, isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import Log from '@src/libs/diagnostics/Log';
import {translateLocal} from '@src/libs/formats/Localize';
import {Growl} from '@src/libs/platform/Growl';
import {getClientParts} from '@src/libs/server/clientParts';
import {actFor, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {getAuthToken, isOffline} from './NetworkStore';
import {getLength, storeAgain} from './PersistedRequests';
import {SENDING_LOCK} from './SequentialQueue';

const {REPORT_ACTIONS, REPORT_ACTIONS_PAGES, SNAPSHOT} = LODEXKEYS.DARUZUZION;
const LAST_UPDATE_ID = LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT;

const RETRY_INTERVAL = 2000;

const WARNING_INTERVAL = 60_000;
const WARNING_DURATION = 10_000;

let lastWarning = -Infinity;
let retryTimer: ReturnType<typeof setTimeout> | undefined;
let nextLead: Promise<void> | undefined;

/** Whether the disk has refused the unsent writes since it was last tried. */
let areWritesRefused = false;

/** Under these keys memory holds more than the disk, such as what somebody has typed; each with whether somebody else is signed in by now. */
const refusedKeys = new Map<string, () => boolean>();

/** The browser asks before it closes the window. */
function askBeforeClosing(event: Event) {
    if (getLength() > 0) {
        event.preventDefault();
    }
}

/** A full disk refuses every write: the user hears of it once in a while. */
function warnUser() {
    if (Date.now() - lastWarning >= WARNING_INTERVAL) {
        lastWarning = Date.now();
        Growl.error(() => translateLocal('common.changesNotStored'), WARNING_DURATION);
    }
}

/** Ends with the first that the disk refuses once more: the others wait with it. */
async function storeRefused() {
    for (const [key, isForAnother] of refusedKeys) {
        refusedKeys.delete(key);
        const isStillOurs = await actFor(isForAnother, () => Lodex.modify(key as LodexKey, (value) => value ?? null));
        if (refusedKeys.has(key)) {
            return;
        }
        if (!isStillOurs) {
            // A window that signs out tells the others what the disk held, and this it never did.
            await Lodex.giveUpRefused(key);
        }
    }
}

/** When the disk refuses once more, the handler below is called again. */
async function retry() {
    retryTimer = undefined;
    areWritesRefused = false;
    await storeAgain();
    if (!areWritesRefused) {
        window.removeEventListener('beforeunload', askBeforeClosing);
    }
    await storeRefused();
}

/**
 * Handles values that the disk refused for good; the store is started with it. They then live in this window only, and are stored again
 * until that works. Closing it needs a confirmation while unsent changes are among them.
 */
export function handleLostWrite({keys, error}: LostWrite) {
    warnUser();
    if (keys.includes(LODEXKEYS.PERSISTED_REQUESTS)) {
        Log.alert('[PersistedRequests] Unsent writes are not on disk', {error, count: getLength()});
        areWritesRefused = true;
        window.addEventListener('beforeunload', askBeforeClosing);
        if (!isOffline() && !isClientTheLeader()) {
            // No other window can know of them. One that has such writes too sends them first, or each would take the lead from the other.
            nextLead ??= withLock(SENDING_LOCK, takeTheLead).finally(() => {
                nextLead = undefined;
            });
        }
    } else if (error instanceof Error && error.name === 'DataCloneError') {
        // No disk takes it.
        return;
    } else {
        keys.forEach((key) => refusedKeys.set(key, noteAccount()));
    }
    retryTimer ??= setTimeout(() => void retry(), RETRY_INTERVAL);
}

/** Handles writes that the disk does not give back: nobody else knows of them. */
export function handleUnreadableWrites() {
    Log.alert('[PersistedRequests] Unsent writes can not be read any more');
    Growl.error(() => translateLocal('common.changesNotReadable'), WARNING_DURATION);
}

/** Handles records that the disk does not give back, or only late. Everything is loaded anew, since the service tells only what has changed. */
export async function handleLostRecords(keys: readonly string[]) {
    if (keys.every((key) => key.startsWith(SNAPSHOT))) {
        // A search is made again anyway.
        return;
    }
    const pages = keys.filter((key) => key.startsWith(REPORT_ACTIONS)).map((key) => key.replace(REPORT_ACTIONS, REPORT_ACTIONS_PAGES));
    void Lodex.multiSet(Object.fromEntries([LAST_UPDATE_ID, ...pages].map((key) => [key, null])));
    // The client may have asked for the changes already, and only now is it known who is signed in.
    await Lodex.getAllKeys();
    if (getAuthToken()) {
        getClientParts().reconnectApp();
    }
}

/** Handles a database that can't be opened. Nothing more reaches the disk until the client is started again. */
export function handleLostStorage() {
    warnUser();
    // Its own listener: the one above goes as soon as a lost write is stored, for which memory is enough.
    window.addEventListener('beforeunload', (event) => askBeforeClosing(event));
}
