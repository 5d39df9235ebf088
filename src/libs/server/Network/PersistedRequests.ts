import {isEqual} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import {mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {holdWindowOpen} from '@src/libs/platform/holdWindowOpen';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {ConflictAction, Request} from '@src/types/lodex/Request';
import {isOfAnother} from './NetworkStore';
import {isHollow, leaveOut} from './waitingWrites/marks';
import {findTotals, haveTotals} from './waitingWrites/reckoning';

/**
 * The writes that the service has not answered yet, oldest first; the one being sent stays in the list until its reply. All windows
 * share the stored list, so a change of it is worked out on what is stored at that moment, under a lock. Until then this window sees
 * the change laid over the list it knows.
 */
type List = readonly Request[];
type Change = (list: List) => List;

/** Changes on their way to the store. */
let changes: readonly Change[] = [];
let nextSave: Promise<void> | undefined;
let ongoing: Request | undefined;
let answeredID: string | undefined;
/** What lies over the store. */
let laid: {layers: ReadonlyArray<readonly LodexUpdate[]>; totals: readonly LodexUpdate[]} = {layers: [], totals: []};
let view: {stored: List | undefined; changes: readonly Change[]; list: List} | undefined;

const applyAll = (list: List): List => changes.reduce((result, change) => change(result), list);

/** All writes without an answer, oldest first. */
export function getList(): List {
    const stored = Lodex.getCached(LODEXKEYS.PERSISTED_REQUESTS);
    if (view?.stored !== stored || view?.changes !== changes) {
        view = {stored, changes, list: applyAll(stored ?? [])};
    }
    return view.list;
}

/** Totals that can't be reckoned keep nothing from being shown, stored or sent. */
function getTotals(shown: readonly LodexUpdate[]): readonly LodexUpdate[] {
    try {
        return findTotals(shown);
    } catch (error) {
        Log.alert('[PersistedRequests] The totals of reports could not be reckoned', {error});
        return [];
    }
}

/** Lays what the writes have changed over what the service has said. */
export function showWaiting() {
    const waiting = getList().filter(({accountID, writeID}) => writeID !== answeredID && !isOfAnother(accountID));
    const layers = waiting.flatMap(({shown}) => (shown ? [shown] : []));
    if (layers.length !== laid.layers.length || layers.some((layer, index) => layer !== laid.layers[index])) {
        laid = {layers, totals: []};
        void Lodex.layOver(layers);
    }
    const totals = getTotals(layers.flat());
    if (!isEqual(totals, laid.totals)) {
        laid = {layers, totals};
        void Lodex.layOver([...layers, totals]);
    }
}

async function storeChanges() {
    try {
        await Lodex.modify(LODEXKEYS.PERSISTED_REQUESTS, (stored) => {
            const list = [...applyAll(stored ?? [])];
            changes = [];
            nextSave = undefined;
            return list;
        });
    } catch (error) {
        // What was not stored stays in memory and goes with the next change.
        nextSave = undefined;
        Log.alert('[PersistedRequests] The list of unsent writes could not be stored', {error});
    }
}

/** Changes made in one turn are stored together. */
function change(step: Change): Promise<void> {
    changes = [...changes, step];
    showWaiting();
    nextSave ??= storeChanges();
    return nextSave;
}

function isSame(one: Request, other: Request | undefined): boolean {
    return other !== undefined && one.writeID === other.writeID;
}

/** The database refuses functions, and would then refuse the whole list. */
function toStorable({checkAndFixConflictingRequest: _check, resolve: _resolve, reject: _reject, ...request}: Request): Request {
    return request;
}

/**
 * A waiting write that now says what a new one says too: it goes by the new one's name, also to the service. On a full disk another window
 * may have sent it as it was, without a word of that here, and the service would answer what it knows already with no more than before.
 */
function absorb(changed: Request, {writeID, shown, data}: Request): Request {
    return {
        ...toStorable(changed),
        writeID,
        data: {...changed.data, idempotencyKey: data?.idempotencyKey},
        shown: [...(changed.shown ?? []), ...(shown ?? [])],
        absorbedIDs: [...(changed.absorbedIDs ?? []), changed.writeID ?? ''],
    };
}

/** Carries out what a conflict rule has answered. Its indices count the waiting writes that the rule was given. */
function carryOut(action: ConflictAction, list: List, waiting: List, request: Request): List {
    switch (action.type) {
        case 'noAction':
            return list;
        case 'push':
            return [...list, request];
        case 'replace': {
            const old = waiting[action.index];
            const replacement = action.request ? absorb(action.request, request) : request;
            const placeID = old?.placeID ?? old?.writeID;
            return old ? list.map((other) => (isSame(other, old) ? {...replacement, placeID} : other)) : [...list, replacement];
        }
        case 'delete': {
            const removed = action.indices.map((index) => waiting[index]);
            const rest = list.filter((other) => !removed.some((old) => isSame(other, old)));
            const next = action.pushNewRequest ? [...rest, request] : rest;
            return action.nextAction ? carryOut(action.nextAction, next, waiting, request) : next;
        }
    }
}

function withoutOngoing(list: List): Request[] {
    return list.filter((request) => !isSame(request, ongoing));
}

/** The waiting writes, without the one that this window is sending. */
export function getAll(): Request[] {
    return withoutOngoing(getList());
}

/** A write as the list has it now: it may have been rewritten while it was on its way. */
export function getLatest(request: Request): Request {
    return (request.writeID && getList().find((other) => isSame(other, request))) || request;
}

export function getOngoingRequest(): Request | null {
    return ongoing ?? null;
}

/** How many writes wait or are being sent. */
export function getLength(): number {
    return getList().length;
}

/** The IDs of all writes without an answer, also of those that went into another. */
export function getWriteIDs(): string[] {
    return getList().flatMap(({writeID, absorbedIDs = []}) => [...absorbedIDs, ...(writeID ? [writeID] : [])]);
}

/** Brings this window's list up to date with the stored one. */
export async function refresh() {
    await nextSave;
    await Lodex.modify(LODEXKEYS.PERSISTED_REQUESTS, () => undefined);
}

/**
 * Adds a write, or does what its conflict rule says instead. The rule may run several times: on what this window knows, and again on
 * the stored list. Resolves once stored, and says whether the write itself was kept.
 */
export async function save(request: Request): Promise<boolean> {
    const added = toStorable(request);
    const resolveConflict = request.checkAndFixConflictingRequest;
    let isKept = true;
    const stored = change((list) => {
        const waiting = withoutOngoing(list);
        const action = resolveConflict?.(waiting).conflictAction ?? {type: 'push'};
        const next = carryOut(action, list, waiting, added);
        isKept = next.some((other) => isSame(other, added));
        return next;
    });
    // After a crash the shown change, or an emptied draft, must never be on disk without its write.
    Lodex.storeFirst(LODEXKEYS.PERSISTED_REQUESTS, stored);
    await holdWindowOpen(stored);
    Log.info(`[SequentialQueue] '${request.command}' command ${isKept ? 'queued' : 'not needed'}. Queue length is ${getLength()}`);
    return isKept;
}

/** They change nothing, and a new session sends its own. */
const NOT_WORTH_KEEPING = new Set<string>([WRITE_COMMANDS.OPEN_APP, WRITE_COMMANDS.RECONNECT_APP, WRITE_COMMANDS.PUSHER_PING]);

export const isWorthKeeping = ({command}: Request) => !NOT_WORTH_KEEPING.has(command);

async function keepForAuthor(request: Request) {
    const {author} = request;
    if (author && isWorthKeeping(request)) {
        await Lodex.modify(LODEXKEYS.SET_ASIDE_REQUESTS, (stored = []) => [...stored, {author, request, changes: []}]);
    }
}

/** Takes the oldest write for sending. From here on it counts as one that may have reached the service, also after a crash. */
export async function processNextRequest(): Promise<Request> {
    if (ongoing) {
        Log.info(`Ongoing Request already set returning same one ${ongoing.command}`);
        return ongoing;
    }
    const [next] = getList();
    if (!next) {
        throw new Error('No requests to process');
    }
    ongoing = next;
    await (next.isRollback
        ? nextSave
        : change((list) => list.map((other) => (isSame(other, next) ? {...other, isRollback: true} : other))));
    // Another window may have changed or removed the write before it was marked.
    ongoing = getList().find((other) => isSame(other, next));
    if (ongoing && isOfAnother(ongoing.accountID)) {
        // Its user has left while another window was still at work.
        await keepForAuthor(ongoing);
        await endRequestAndRemoveFromQueue(ongoing);
    }
    return ongoing ?? processNextRequest();
}

/** From now on the store has what became of the write. Its place in the queue goes later: a crash in between sends it again, which counts once. */
export function hideAnswered({writeID}: Request) {
    answeredID = writeID;
    showWaiting();
}

export async function endRequestAndRemoveFromQueue(request: Request) {
    ongoing = undefined;
    await change((list) => list.filter((other) => !isSame(other, request)));
    Log.info(`[SequentialQueue] '${request.command}' removed from the queue. Queue length is ${getLength()}`);
}

/** Takes writes out of the list that wait elsewhere by now. */
export function remove(writeIDs: ReadonlySet<string | undefined>): Promise<void> {
    return change((list) => list.filter(({writeID}) => !writeIDs.has(writeID)));
}

/** Puts the write that could not be sent back among the waiting ones. Its place and its mark are in the list already. */
export function rollbackOngoingRequest() {
    ongoing = undefined;
}

/** Changes what the waiting writes say, for when something they are about turns out to be something else. */
export function rewrite(step: (request: Request) => Request): Promise<void> {
    return change((list) => list.map(step));
}

/** Writes the list to disk once more. */
export function storeAgain(): Promise<void> {
    return change((list) => list);
}

/** Forgets all writes; for signing out. */
export async function clear() {
    ongoing = undefined;
    await change(() => []);
}

// Another window that takes a write from the list has stored before what became of it. Both have to show together.
Lodex.readAlong(LODEXKEYS.PERSISTED_REQUESTS, (stored) => {
    const waiting = new Set(stored?.map(({writeID}) => writeID));
    const settled = (Lodex.getCached(LODEXKEYS.PERSISTED_REQUESTS) ?? []).filter(({writeID}) => !waiting.has(writeID));
    return settled.flatMap(({shown = []}) => shown.map(({key}) => key));
});

// Other windows add writes too, and their answers come to the one that leads.
Lodex.connectWithoutView({key: LODEXKEYS.PERSISTED_REQUESTS, callback: showWaiting});
Lodex.connectWithoutView({key: LODEXKEYS.SESSION, callback: showWaiting});
Lodex.beforeNotice((keys) => {
    if (getLength() > 0 && haveTotals(keys)) {
        showWaiting();
    }
});

/** What is left of a waiting change once somebody has changed the record by hand. */
function giveWay(update: LodexUpdate, newer: readonly unknown[]): LodexUpdate[] {
    if (update.value === null ? !newer.every(isHollow) : update.lodexMethod === LODEX_METHOD.SET) {
        // A new or emptied record is one with what has been changed in it since.
        return [{...update, lodexMethod: LODEX_METHOD.SET, value: mergeChanges(newer, update.value ?? undefined).result}];
    }
    const value = newer.reduce((rest, change) => leaveOut(rest, change, true), update.value);
    return value === undefined ? [] : [{...update, value}];
}

/** What somebody changes by hand comes on top of what waits, and stays there when that is answered. */
Lodex.onCoveredChange((key, {isSet, changes: newer}) => {
    const isReplaced = isSet || !newer.every(isRecord);
    const renewList = (updates?: readonly LodexUpdate[]) =>
        updates?.flatMap((update) => (update.key !== key ? [update] : isReplaced ? [] : giveWay(update, newer)));
    const renew = (request: Request): Request => {
        const shown = renewList(request.shown);
        return isEqual(shown, request.shown) ? request : {...request, shown};
    };
    if (getList().some((request) => renew(request) !== request)) {
        void rewrite(renew);
    }
});
