import {pick} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import {applyUpdates} from '../applyUpdates';
import {getWriteIDs, refresh} from '../PersistedRequests';
import {renewOldValues, spreadByKey} from './renewOldValues';
import {isWhole, resolveWholeRecords} from './wholeRecords';

/**
 * What the service sends knows nothing of the changes that still wait here. They are laid over it again, so that a switch that was
 * pressed twice does not jump back when the first answer comes.
 */
const pendingChanges = new Map<string, readonly LodexUpdate[]>();

/** Keeps what a write has shown at once, for as long as it waits. It is this window's memory only. */
export function rememberPendingChanges(writeID: string, updates: readonly LodexUpdate[]) {
    pendingChanges.set(writeID, updates);
}

/** Changes what a write of this window shows while it waits. */
export function changePendingChanges({writeID = ''}: Request, change: (updates: readonly LodexUpdate[]) => readonly LodexUpdate[]) {
    const known = pendingChanges.get(writeID);
    if (known) {
        pendingChanges.set(writeID, change(known));
    }
}

export function getPendingChanges({writeID = '', absorbedIDs = []}: Request): LodexUpdate[] {
    return [...absorbedIDs, writeID].flatMap((id) => pendingChanges.get(id) ?? []);
}

/** For each key that the updates write, the fields that they name, or all of it. */
function findTouched(updates: readonly LodexUpdate[]): Map<string, string[] | 'all'> {
    const touched = new Map<string, string[] | 'all'>();
    for (const {key, value, isMerge} of spreadByKey(updates)) {
        const known = touched.get(key) ?? [];
        touched.set(key, isMerge && isRecord(value) && known !== 'all' ? [...known, ...Object.keys(value)] : 'all');
    }
    return touched;
}

/**
 * Reads from the disk the records whose marks the outcome of another window's write clears. That window may have crashed before it told
 * of them, and a change that finds nothing to do in memory never reaches the disk.
 */
export async function rereadMarkedRecords({writeID, successData = [], failureData = [], finallyData = []}: Request) {
    if (!writeID || pendingChanges.has(writeID)) {
        return;
    }
    const keys = [...findTouched([...successData, ...failureData, ...finallyData]).keys()] as LodexKey[];
    await Promise.allSettled(keys.map((key) => Lodex.modify(key, () => undefined)));
}

/** Those of the changes, or parts of them, that lie under what has been touched. */
function pickTouched(changes: readonly LodexUpdate[], touched: ReturnType<typeof findTouched>): LodexUpdate[] {
    return changes.flatMap((change) => {
        const fields = touched.get(change.key);
        if (!fields || fields === 'all' || change.lodexMethod !== LODEX_METHOD.MERGE || !isRecord(change.value)) {
            return fields ? [change] : [];
        }
        const value = pick(change.value, fields);
        return Object.keys(value).length > 0 ? [{...change, value}] : [];
    });
}

/** Only what the updates overwrite is repeated: another window may have taken the rest back a moment ago. */
function getChangesToRepeat(updates: readonly LodexUpdate[], answeredWriteID: string | undefined): LodexUpdate[] {
    if (pendingChanges.size === 0) {
        return [];
    }
    const waiting = getWriteIDs(answeredWriteID);
    const known = new Set(waiting);
    for (const id of pendingChanges.keys()) {
        if (!known.has(id)) {
            pendingChanges.delete(id);
        }
    }
    return pickTouched(
        waiting.flatMap((id) => pendingChanges.get(id) ?? []),
        findTouched(updates),
    );
}

/** For each question on its way, what the service has told since it left. */
const newsOfQuestions = new Set<Array<readonly LodexUpdate[]>>();

/**
 * Gathers what a question's reply may know nothing of, such as that a record was deleted meanwhile. Gives the news, which grow until the
 * function beside them is called.
 */
export function gatherNews(): [news: ReadonlyArray<readonly LodexUpdate[]>, end: () => void] {
    const news: Array<readonly LodexUpdate[]> = [];
    newsOfQuestions.add(news);
    return [news, () => newsOfQuestions.delete(news)];
}

/** Brings the records that a search has found up to date with the news: its results are copies of them. */
function renewResults(update: LodexUpdate, news: readonly LodexUpdate[]): LodexUpdate {
    const {key, value} = update;
    if (!key.startsWith(LODEXKEYS.DARUZUZION.SNAPSHOT) || !isRecord(value) || !isRecord(value.data)) {
        return update;
    }
    const data = {...value.data};
    for (const change of spreadByKey(news)) {
        if (change.key in data) {
            data[change.key] = mergeChanges([change.value], data[change.key]).result;
        }
    }
    return {...update, value: {...value, data}};
}

/**
 * Applies a reply that tells of no change, with the news that it touches laid over it again. A write gets one too when it has only asked, as
 * for a report that is opened.
 */
export async function applyReply(
    reply: readonly LodexUpdate[],
    news: ReadonlyArray<readonly LodexUpdate[]>,
    ownUpdates: readonly LodexUpdate[],
    answeredWriteID?: string,
): Promise<void> {
    const told = await prepare(reply);
    const touched = findTouched(told);
    await applyInOrder(() => {
        const known = news.flat();
        return [[...told.map((update) => renewResults(update, known)), ...pickTouched(known, touched)], ownUpdates];
    }, answeredWriteID);
}

async function applyInOrder(getLists: () => ReadonlyArray<readonly LodexUpdate[] | undefined>, answeredWriteID?: string) {
    let lists = getLists();
    const findRepeated = () =>
        getChangesToRepeat(
            lists.flatMap((list) => list ?? []),
            answeredWriteID,
        );
    renewOldValues(lists[0], answeredWriteID);
    if (findRepeated().length > 0) {
        // This window's copy of the queue may still hold a write that another one has withdrawn. One may also be accepted meanwhile.
        await refresh();
        lists = getLists();
    }
    await applyUpdates(...lists, findRepeated());
}

let beforeRemoval = (_keys: readonly string[]) => {};

/** Registers what runs before records go because the service says so. */
export function registerBeforeRemoval(callback: typeof beforeRemoval) {
    beforeRemoval = callback;
}

/** Readies what the service has sent for the store as it is now. */
async function prepare(updates: readonly LodexUpdate[]): Promise<readonly LodexUpdate[]> {
    let told = updates;
    if (told.some(isWhole)) {
        // What is stored is known at once when all of it has been read, and what another window has just written in the queue too.
        await Lodex.getAllKeys();
        await refresh();
        told = resolveWholeRecords(told);
    }
    beforeRemoval(spreadByKey(told).flatMap(({key, value}) => (value === null ? key : [])));
    return told;
}

/** Applies what the service has sent, which is the first list, and the outcome of the write that it answers. */
export async function applyServerUpdates(
    lists: ReadonlyArray<readonly LodexUpdate[] | undefined>,
    answeredWriteID?: string,
): Promise<void> {
    const news = await prepare(lists[0] ?? []);
    newsOfQuestions.forEach((known) => known.push(news));
    await applyInOrder(() => [news, ...lists.slice(1)], answeredWriteID);
}
