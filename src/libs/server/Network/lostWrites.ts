import Lodex from '@lodex';
import type {LodexKey, LostWrite} from '@lodex';
import {withLock} from '@lodex/locks';
import {DEVICE_KEYS, KEYS_TO_PRESERVE} from '@src/constants/keysToPreserve';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {hasOtherWindows, init as takeTheLead, isClientTheLeader, isOnlyWindow} from '@src/libs/server/ActiveClientManager';
import Log from '@src/libs/diagnostics/Log';
import {translateLocal} from '@src/libs/formats/Localize';
import {Growl} from '@src/libs/platform/Growl';
import {getClientParts} from '@src/libs/server/clientParts';
import {actFor, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {getAuthToken, isOffline} from './NetworkStore';
import {getLength, storeAgain} from './PersistedRequests';
import {SENDING_LOCK} from './SequentialQueue';

const {DEVICE_ID, LAST_FULL_RECONNECT_TIME, PERSISTED_REQUESTS, SESSION} = LODEXKEYS;
const {REPORT_ACTIONS, REPORT_ACTIONS_PAGES, SNAPSHOT} = LODEXKEYS.DARUZUZION;
const LAST_UPDATE_ID = LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT;

const RETRY_INTERVAL = 2000;
/** By then every other window has tried the disk, too. */
const COURTESY = 1.5 * RETRY_INTERVAL;

const WARNING_INTERVAL = 60_000;
const WARNING_DURATION = 10_000;

let lastWarning = -Infinity;
let retryTimer: ReturnType<typeof setTimeout> | undefined;
let nextLead: Promise<void> | undefined;

/** Whether the disk has refused the unsent writes since it was last tried. */
let areWritesRefused = false;

/**
 * Under these keys the disk is behind memory: it lacks what somebody has typed, or still holds what has gone. Each with whether that is of
 * an account which has been left since.
 */
const refusedKeys = new Map<string, () => boolean>();

/** Called when the disk has been tried again. */
const waiting: Array<() => void> = [];

/** Resolves once the disk has what was last written under this key. */
export async function untilStored(key: string): Promise<void> {
    if (refusedKeys.has(key)) {
        await new Promise<void>((resolve) => {
            waiting.push(resolve);
        });
        await untilStored(key);
    }
}

/** Whether the disk has refused anything since nobody was signed in. It may then hold records that its account has no more. */
let isDiskBehind = false;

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

/**
 * Stores what memory holds under these keys, or removes it with that. Says whether the disk has taken it. No other window may touch the
 * account meanwhile.
 */
async function storeInTurn(keys: readonly string[]): Promise<boolean> {
    const refused = keys.map((key) => [key, refusedKeys.get(key)] as const);
    keys.forEach((key) => refusedKeys.delete(key));
    await Promise.allSettled(
        refused.map(([key, isForAnother]) =>
            // A window that signs out tells the others what the disk held, and this it never did.
            isForAnother?.() ? Lodex.giveUpRefused(key) : Lodex.modify(key as LodexKey, (value) => value ?? null),
        ),
    );
    return !keys.some((key) => refusedKeys.has(key));
}

/** Does the same as soon as no other window is at the account. */
async function storeAnew(keys: readonly string[]): Promise<boolean> {
    let isStored = false;
    await actFor(
        () => false,
        async () => {
            isStored = await storeInTurn(keys);
        },
    );
    return isStored;
}

/**
 * Brings to the disk what it has refused, before it hears of the number of the last update: the next start would not ask again for what came
 * before that. With other windows it can't be helped, since one in which somebody has signed in meanwhile goes first.
 */
export async function storeBeforeNumber(): Promise<void> {
    const keys = [...refusedKeys.keys()].filter((key) => key !== LAST_UPDATE_ID);
    const first = keys.find((key) => key === SESSION) ?? keys[0];
    // While the disk refuses a single one, the others wait with it.
    if (first && (await isOnlyWindow()) && (await storeInTurn([first]))) {
        await storeInTurn(keys.filter((key) => key !== first));
    }
}

/**
 * Empties the disk once more of an account that was left. While it was full another window may have heard nothing of that, and have written
 * more there.
 */
function clearLeftAccount() {
    const kept = [...KEYS_TO_PRESERVE, PERSISTED_REQUESTS];
    // Somebody may have signed in since, maybe in another window.
    return actFor(
        () => !!Lodex.getCached(SESSION)?.authToken,
        () => {
            [...refusedKeys.keys()].filter((key) => !kept.some((name) => name === key)).forEach((key) => refusedKeys.delete(key));
            return Lodex.clear(kept);
        },
    );
}

/**
 * Lets a window go first in which somebody has signed in while the disk was full. No other one knows of them until then, and would sign them
 * out or show them what is of the account before. Says whether there is room.
 */
async function giveWay(): Promise<boolean> {
    if (!hasOtherWindows() || (refusedKeys.has(SESSION) && getAuthToken())) {
        return true;
    }
    const hasRoom = await storeAnew([DEVICE_ID]);
    await (hasRoom && new Promise((resolve) => setTimeout(resolve, COURTESY)));
    return hasRoom;
}

async function storeRefused() {
    if (!(await giveWay())) {
        return;
    }
    const [first] = refusedKeys.has(SESSION) ? [SESSION] : refusedKeys.keys();
    // While the disk refuses a single one, the others wait with it.
    if (first && !(await storeAnew([first]))) {
        return;
    }
    if (isDiskBehind && !getAuthToken()) {
        // Whoever was just signing out may have been refused that only now. While the disk names the account, another window puts back into it
        // what an answer says.
        if (refusedKeys.has(SESSION) && !(await storeAnew([SESSION]))) {
            return;
        }
        isDiskBehind = false;
        await clearLeftAccount();
    }
    await storeAnew([...refusedKeys.keys()]);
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
    waiting.splice(0).forEach((goOn) => goOn());
}

function retrySoon() {
    retryTimer ??= setTimeout(() => void retry(), RETRY_INTERVAL);
}

/**
 * Handles values that the disk refused for good; the store is started with it. They then live in this window only, and are stored again
 * until that works. Closing it needs a confirmation while unsent changes are among them.
 */
export function handleLostWrite({keys, error}: LostWrite) {
    warnUser();
    if (keys.includes(PERSISTED_REQUESTS)) {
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
    }
    for (const key of keys.filter((name) => name !== PERSISTED_REQUESTS)) {
        refusedKeys.set(key, DEVICE_KEYS.some((name) => name === key) ? () => false : noteAccount());
        isDiskBehind = true;
    }
    retrySoon();
}

Lodex.connectWithoutView({key: SESSION, callback: (session) => isDiskBehind && !session?.authToken && retrySoon()});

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
    void Lodex.multiSet(Object.fromEntries([LAST_UPDATE_ID, LAST_FULL_RECONNECT_TIME, ...pages].map((key) => [key, null])));
    // The client may have asked for the changes already, and only now is it known who is signed in.
    await Lodex.getAllKeys();
    if (getAuthToken()) {
        getClientParts().reconnectApp();
    }
}

/** Handles a start on a disk that is too full to be read from. */
export function handleFullDisk() {
    Growl.error(() => translateLocal('common.noRoomToStart'), WARNING_DURATION);
}

/** Handles a database that can't be opened. Nothing more reaches the disk until the client is started again. */
export function handleLostStorage() {
    warnUser();
    // Its own listener: the one above goes as soon as a lost write is stored, for which memory is enough.
    window.addEventListener('beforeunload', (event) => askBeforeClosing(event));
}
