import Lodex from '@lodex';
import {withLock} from '@lodex/locks';
import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import {getAuthToken, getCurrentAccountID, isOffline} from '@src/libs/server/Network/NetworkStore';
import {applyServerUpdates} from '@src/libs/server/Network/waitingWrites/pendingChanges';
import {mergeWholeRecords} from '@src/libs/server/Network/waitingWrites/wholeRecords';
import {getCurrentRequest, pause, unpause} from '@src/libs/server/Network/SequentialQueue';
import {triggerMultiEventHandler} from '@src/libs/server/Pusher/multiEvents';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexUpdatesFromServer} from '@src/types/lodex/LodexUpdatesFromServer';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';

/**
 * The service numbers every change of an account. Numbered changes are applied one batch at a time across all windows, and none before
 * those that it follows: when some are missing, they are fetched first.
 */
const LOCK = 'serverUpdates';
const LAST_UPDATE_ID = LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT;

/** A fetch that takes longer counts as failed, so that nothing waits for it for ever. */
const MAX_FETCH_TIME = 30_000;

const REFETCH_DELAY = 5000;

/** Their replies hold everything up to their number, whatever was applied before. */
const COMMANDS_THAT_CATCH_UP = new Set<string>([WRITE_COMMANDS.OPEN_APP, WRITE_COMMANDS.RECONNECT_APP]);

/** Gives a check whether somebody else has signed in since. An answer for one account must not touch the records of another. */
function noteAccount(): () => boolean {
    const accountID = getCurrentAccountID();
    return () => accountID !== undefined && getCurrentAccountID() !== accountID;
}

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

/** A client that has applied nothing yet misses nothing: it is about to load everything. */
function isMissingUpdates(previousUpdateID: number, lastUpdateID: number): boolean {
    return lastUpdateID > 0 && previousUpdateID > lastUpdateID;
}

/** Fetches and applies the updates after one number, up to another or the newest. Gives the number reached. */
async function catchUp(updateIDFrom: number, updateIDTo?: number): Promise<number> {
    Log.info('[ServerUpdates] Fetching missing updates', false, {updateIDFrom, updateIDTo});
    const hasAccountChanged = noteAccount();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeLimit = new Promise<never>((_resolve, reject) => {
        timer = setTimeout(() => reject(new Error('The missing updates took too long')), MAX_FETCH_TIME);
    });
    const request = makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_LODEX_MESSAGES, {updateIDFrom, updateIDTo});
    const response = await Promise.race([request, timeLimit]).finally(() => clearTimeout(timer));
    if (response?.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        throw new Error(`The missing updates were refused: ${response?.jsonCode}`);
    }
    if (hasAccountChanged()) {
        throw new Error('The missing updates are of another account');
    }
    await applyServerUpdates([response.lodexData]);
    const reached = Math.max(Number(response.lastUpdateID ?? 0), updateIDTo ?? 0);
    await Lodex.set(LAST_UPDATE_ID, reached);
    return reached;
}

/** The next numbered record finds the same gap, but none may come. A client that is offline asks when it is back. */
function fetchAgainLater(error: unknown) {
    Log.hmmm('[ServerUpdates] Missing updates could not be fetched', {error});
    clearTimeout(refetchTimer);
    refetchTimer = setTimeout(() => {
        if (getAuthToken() && !isOffline() && isClientTheLeader()) {
            void fetchPendingUpdates();
        }
    }, REFETCH_DELAY);
}

/** Applies a reply's changes and the outcome of its request. A reply is never dropped, so it may come late or repeat itself. */
export async function applyNumberedReply(
    {command, writeID}: Request,
    response: Response,
    ownUpdates: readonly LodexUpdate[],
): Promise<void> {
    const previousUpdateID = Number(response.previousUpdateID ?? 0);
    const lastUpdateID = Number(response.lastUpdateID ?? 0);
    const hasAccountChanged = noteAccount();
    await withLock(LOCK, async () => {
        let reached = await readLastUpdateID();
        if (hasAccountChanged()) {
            return;
        }
        let isBehind = false;
        try {
            if (!COMMANDS_THAT_CATCH_UP.has(command) && isMissingUpdates(previousUpdateID, reached)) {
                reached = await catchUp(reached, previousUpdateID);
            }
        } catch (error) {
            if (hasAccountChanged()) {
                return;
            }
            isBehind = true;
            fetchAgainLater(error);
        }
        const isOutdated = lastUpdateID < reached && !!response.lodexData?.length;
        if (isOutdated && lastUpdateID > 0) {
            // Should this window end before the later updates lie on top again, the next leader finds them missing.
            await Lodex.set(LAST_UPDATE_ID, lastUpdateID);
        }
        const news = isOutdated ? mergeWholeRecords(response.lodexData ?? []) : response.lodexData;
        await applyServerUpdates([news, ownUpdates], writeID);
        if (isBehind) {
            return;
        }
        if (lastUpdateID > reached) {
            await Lodex.set(LAST_UPDATE_ID, lastUpdateID);
        } else if (response.isRepeated || isOutdated) {
            // What the reply says may be older than what the store held: what came after it is laid over it again.
            await catchUp(lastUpdateID || reached).catch((error: unknown) =>
                Log.hmmm('[ServerUpdates] Later updates could not be fetched again', {error}),
            );
        }
    });
}

async function applyRecord({type, updates = [], lastUpdateID}: LodexUpdatesFromServer) {
    for (const {eventType, data} of updates) {
        await (type === CONST.LODEX_UPDATE_TYPES.PUSHER ? triggerMultiEventHandler(eventType, data) : applyServerUpdates([data]));
    }
    if (Number(lastUpdateID)) {
        await Lodex.set(LAST_UPDATE_ID, Number(lastUpdateID));
    }
}

/** Fetches what a record follows, then applies the record. No write leaves in the meantime. */
async function fetchMissingUpdates(record: LodexUpdatesFromServer) {
    const previousUpdateID = Number(record.previousUpdateID ?? 0);
    pause();
    try {
        await withLock(LOCK, async () => {
            let reached = await readLastUpdateID();
            if (record.shouldFetchPendingUpdates) {
                await catchUp(reached);
                return;
            }
            if (isMissingUpdates(previousUpdateID, reached)) {
                reached = await catchUp(reached, previousUpdateID);
            }
            if (Number(record.lastUpdateID) > reached) {
                await applyRecord(record);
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
async function applyInTurn(record: LodexUpdatesFromServer): Promise<boolean> {
    let isApplied = false;
    await withLock(LOCK, async () => {
        const reached = await readLastUpdateID();
        if (isMissingUpdates(Number(record.previousUpdateID ?? 0), reached)) {
            return;
        }
        isApplied = true;
        const lastUpdateID = Number(record.lastUpdateID);
        if (!lastUpdateID || lastUpdateID > reached) {
            await applyRecord(record);
        }
    });
    return isApplied;
}

/**
 * Applies a record that the service has pushed. When updates are missing before it, they are fetched first: in the background, or with
 * `shouldRunSync` before the promise resolves.
 */
export async function applyLodexUpdatesReliably(record: LodexUpdatesFromServer, {shouldRunSync = false} = {}): Promise<void> {
    if (!record.shouldFetchPendingUpdates) {
        if (await applyInTurn(record)) {
            return;
        }
        // What is missing may just be the answer to a write on its way.
        await getCurrentRequest();
        if (await applyInTurn(record)) {
            return;
        }
    }
    Log.info('[applyLodexUpdatesReliably] Fetching missing updates');
    if (shouldRunSync) {
        await fetchMissingUpdates(record);
        return;
    }
    await Lodex.set(LODEXKEYS.LODEX_UPDATES_FROM_SERVER, record);
}
