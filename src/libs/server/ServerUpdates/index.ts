import {delay} from 'es-toolkit';
import Lodex from '@lodex';
import {withLock} from '@lodex/locks';
import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {hasOtherWindows, isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import {storeBeforeNumber} from '@src/libs/server/Network/lostWrites';
import {getAuthToken, isOffline} from '@src/libs/server/Network/NetworkStore';
import {mergeWholeRecords} from '@src/libs/server/Network/waitingWrites/wholeRecords';
import {getCurrentRequest, pause, unpause} from '@src/libs/server/Network/SequentialQueue';
import {triggerMultiEventHandler} from '@src/libs/server/Pusher/multiEvents';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexUpdatesFromServer} from '@src/types/lodex/LodexUpdatesFromServer';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {actFor, applyNews, noteListener} from './applyNews';
import type {News} from './applyNews';

/**
 * The service numbers every change of an account. Numbered changes are applied one batch at a time across all windows, and none before
 * those that it follows: when some are missing, they are fetched first.
 */
const LOCK = 'serverUpdates';
const LAST_UPDATE_ID = LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT;

const LONGEST_WAIT_FOR_ANSWER = 2000;

const REFETCH_DELAY = 5000;

/** Their replies hold everything up to their number, whatever was applied before. */
const COMMANDS_THAT_CATCH_UP = new Set<string>([WRITE_COMMANDS.OPEN_APP, WRITE_COMMANDS.RECONNECT_APP]);

let refetchTimer: ReturnType<typeof setTimeout> | undefined;

/** Reads past this window's cache: another window may have applied the last batch a moment ago. */
async function readLastUpdateID(): Promise<number> {
    let lastUpdateID = 0;
    await Lodex.modify(LAST_UPDATE_ID, (stored) => {
        lastUpdateID = Number(stored ?? 0);
        return undefined;
    });
    return lastUpdateID;
}

/** Signing out takes the number away, which must not come back after it. */
const noteReached = (updateID: number, isForAnother: () => boolean) =>
    actFor(isForAnother, async () => {
        await storeBeforeNumber();
        await Lodex.set(LAST_UPDATE_ID, updateID);
    });

/** A client that has applied nothing yet misses nothing: it is about to load everything. */
function isMissingUpdates(previousUpdateID: number, lastUpdateID: number): boolean {
    return lastUpdateID > 0 && previousUpdateID > lastUpdateID;
}

/** The queue may wait for the answer: whoever signs out must not wait with it. */
const askForUpdates = (updateIDFrom: number, updateIDTo?: number) =>
    makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_LODEX_MESSAGES, {updateIDFrom, updateIDTo, canCancel: true});

/** Fetches the updates after one number, up to another or the newest, and gives the number that they reach. It may take its time. */
async function fetchUpdates(updateIDFrom: number, updateIDTo?: number): Promise<{updates: readonly LodexUpdate[]; reached: number}> {
    Log.info('[ServerUpdates] Fetching missing updates', false, {updateIDFrom, updateIDTo});
    const response = await askForUpdates(updateIDFrom, updateIDTo);
    if (response?.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        throw new Error(`The missing updates were refused: ${response?.jsonCode}`);
    }
    return {updates: response.lodexData ?? [], reached: Math.max(Number(response.lastUpdateID ?? 0), updateIDTo ?? 0)};
}

async function catchUp(isForAnother: () => boolean, updateIDFrom: number, updateIDTo?: number): Promise<number> {
    const {updates, reached} = await fetchUpdates(updateIDFrom, updateIDTo);
    if (!(await applyNews({updates, isForAnother}))) {
        throw new Error('The missing updates are of another account');
    }
    await noteReached(reached, isForAnother);
    return reached;
}

/** The next numbered record finds the same gap, but none may come. A client that is offline asks when it is back. */
function fetchAgainLater(error: unknown): undefined {
    Log.hmmm('[ServerUpdates] Missing updates could not be fetched', {error});
    clearTimeout(refetchTimer);
    refetchTimer = setTimeout(() => {
        if (getAuthToken() && !isOffline() && isClientTheLeader()) {
            void fetchPendingUpdates();
        }
    }, REFETCH_DELAY);
    return undefined;
}

/** How an answer was asked for. */
interface Asked extends Pick<News, 'since' | 'isForAnother'> {
    /** The number of the last update that this client had when it asked. */
    askedAt?: number;
    /** Whether other windows were open then. One that has closed since may have taken something in before. */
    hadOtherWindows?: boolean;
}

/**
 * Takes in an answer without a number, which may know nothing of what was told since it was asked for. What this window has heard itself is
 * in `since`; what another one has is fetched once more.
 */
async function takeUnnumbered(
    request: Request,
    answer: Response | undefined,
    {since = [], askedAt = 1, hadOtherWindows, isForAnother}: Asked,
) {
    const updates = answer?.lodexData ?? [];
    const take = (later?: readonly LodexUpdate[]) => applyNews({updates, request, answer, since, later, isForAnother});
    if (updates.length === 0 || !(hadOtherWindows || hasOtherWindows())) {
        await take();
        return;
    }
    await withLock(LOCK, async () => {
        const reached = await readLastUpdateID();
        const later = reached > askedAt ? await fetchUpdates(askedAt, reached).catch(fetchAgainLater) : undefined;
        if (reached > askedAt && !later) {
            // The next fetch brings again what is about to be undone.
            await noteReached(askedAt, isForAnother);
        }
        await take(later?.updates);
    });
}

/**
 * Takes in the answer to a request. A numbered one waits for what is missing before it. It is never dropped, so it may come late or repeat
 * itself: then what the service has said after it is fetched first, and lies on top again at once.
 */
export async function takeAnswer(request: Request, answer: Response | undefined, asked: Asked): Promise<void> {
    if (!answer?.lastUpdateID && !answer?.isRepeated) {
        await takeUnnumbered(request, answer, asked);
        return;
    }
    const {isForAnother} = asked;
    const updates = answer.lodexData ?? [];
    const previousUpdateID = Number(answer.previousUpdateID ?? 0);
    const lastUpdateID = Number(answer.lastUpdateID ?? 0);
    await withLock(LOCK, async () => {
        const stored = await readLastUpdateID();
        const catchesUp = COMMANDS_THAT_CATCH_UP.has(request.command);
        const hasGap = !catchesUp && isMissingUpdates(previousUpdateID, stored);
        const before = hasGap ? await fetchUpdates(stored, previousUpdateID).catch(fetchAgainLater) : undefined;
        const isBehind = hasGap && !before;
        const reached = before?.reached ?? stored;
        // It may also end where it begins: what its write has changed was too much to be told, or is no longer known. While something is
        // missing before it, that is to be fetched with the rest.
        const isUntold = !catchesUp && !isBehind && lastUpdateID > 0 && previousUpdateID >= lastUpdateID;
        const isOutdated = isUntold || (lastUpdateID < reached && (lastUpdateID > 0 || updates.length > 0));
        const isLate = !isBehind && (isOutdated || !!answer.isRepeated);
        const after = isLate ? await fetchUpdates(lastUpdateID || reached).catch(fetchAgainLater) : undefined;
        if (isOutdated && !after && lastUpdateID > 0) {
            // The next fetch brings again what is about to be undone.
            await noteReached(lastUpdateID, isForAnother);
        }
        const isTaken = await applyNews({
            missing: before?.updates,
            updates: isOutdated ? mergeWholeRecords(updates) : updates,
            later: after?.updates,
            request,
            answer,
            isForAnother,
        });
        const next = after?.reached ?? Math.max(lastUpdateID, reached);
        if (isTaken && !isBehind && (after || !isOutdated) && next !== stored) {
            await noteReached(next, isForAnother);
        }
    });
}

async function applyRecord({type, updates = [], lastUpdateID}: LodexUpdatesFromServer, isForAnother: () => boolean) {
    for (const {eventType, data} of updates) {
        if (isForAnother()) {
            return;
        }
        await (type === CONST.LODEX_UPDATE_TYPES.PUSHER
            ? triggerMultiEventHandler(eventType, data)
            : applyNews({updates: data, isForAnother}));
    }
    if (Number(lastUpdateID)) {
        await noteReached(Number(lastUpdateID), isForAnother);
    }
}

/** Fetches what a record follows, then applies the record. No write leaves in the meantime. */
async function fetchMissingUpdates(record: LodexUpdatesFromServer) {
    const previousUpdateID = Number(record.previousUpdateID ?? 0);
    const isForAnother = noteListener();
    if (isForAnother()) {
        return;
    }
    pause();
    try {
        await withLock(LOCK, async () => {
            let reached = await readLastUpdateID();
            if (record.shouldFetchPendingUpdates) {
                await catchUp(isForAnother, reached);
                return;
            }
            if (isMissingUpdates(previousUpdateID, reached)) {
                reached = await catchUp(isForAnother, reached, previousUpdateID);
            }
            if (Number(record.lastUpdateID) > reached) {
                await applyRecord(record, isForAnother);
            }
        });
    } catch (error) {
        fetchAgainLater(error);
    } finally {
        unpause();
    }
}

/** Fetches whatever the service has that this client has not applied. Never rejects. */
export function fetchPendingUpdates(): Promise<void> {
    return fetchMissingUpdates({type: CONST.LODEX_UPDATE_TYPES.HTTPS, lastUpdateID: 0, shouldFetchPendingUpdates: true});
}

/**
 * Whether the service takes writes for now, whatever it says to them; a session that it doesn't know may be part of an outage. It is asked
 * with one that changes nothing, and that is another than the failed one.
 */
export async function isServiceWell(failed: string): Promise<boolean> {
    const theme = Lodex.getStored(LODEXKEYS.PREFERRED_THEME) ?? CONST.THEME.DEFAULT;
    const skinTone = Lodex.getStored(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE) ?? CONST.EMOJI_DEFAULT_SKIN_TONE;
    const answer = await (
        failed === WRITE_COMMANDS.UPDATE_THEME
            ? makeRequestWithSideEffects(WRITE_COMMANDS.UPDATE_PREFERRED_EMOJI_SKIN_TONE, {value: skinTone, canCancel: true})
            : makeRequestWithSideEffects(WRITE_COMMANDS.UPDATE_THEME, {value: theme, canCancel: true})
    ).catch(() => undefined);
    return !!answer && answer.jsonCode !== CONST.JSON_CODE.NOT_AUTHENTICATED;
}

/** The record that waits for the updates before it. */
Lodex.connectWithoutView({
    key: LODEXKEYS.LODEX_UPDATES_FROM_SERVER,
    callback: (record) => {
        if (!record || !isClientTheLeader()) {
            return;
        }
        void fetchMissingUpdates(record).then(async () => {
            if (Lodex.getCached(LODEXKEYS.LODEX_UPDATES_FROM_SERVER) === record) {
                await Lodex.set(LODEXKEYS.LODEX_UPDATES_FROM_SERVER, null);
            }
        });
    },
});

/** Applies a record when nothing is missing before it. */
async function applyInTurn(record: LodexUpdatesFromServer, isForAnother: () => boolean): Promise<boolean> {
    let isApplied = false;
    await withLock(LOCK, async () => {
        const reached = await readLastUpdateID();
        if (isMissingUpdates(Number(record.previousUpdateID ?? 0), reached)) {
            return;
        }
        isApplied = true;
        const lastUpdateID = Number(record.lastUpdateID);
        if (!lastUpdateID || lastUpdateID > reached) {
            await applyRecord(record, isForAnother);
        }
    });
    return isApplied;
}

/**
 * Applies a record that the service has pushed. When updates are missing before it, they are fetched first: in the background, or with
 * `shouldRunSync` before the promise resolves.
 */
export async function applyLodexUpdatesReliably(record: LodexUpdatesFromServer, {shouldRunSync = false} = {}): Promise<void> {
    const isForAnother = noteListener();
    if (!record.shouldFetchPendingUpdates) {
        if (await applyInTurn(record, isForAnother)) {
            return;
        }
        // What is missing may just be the answer to a write on its way. A slow one doesn't hold up what others say.
        await Promise.race([getCurrentRequest(), delay(LONGEST_WAIT_FOR_ANSWER)]);
        if (await applyInTurn(record, isForAnother)) {
            return;
        }
    }
    if (isForAnother()) {
        return;
    }
    Log.info('[applyLodexUpdatesReliably] Fetching missing updates');
    if (shouldRunSync) {
        await fetchMissingUpdates(record);
        return;
    }
    await Lodex.set(LODEXKEYS.LODEX_UPDATES_FROM_SERVER, record);
}
