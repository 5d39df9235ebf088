import {isEqual, omit, partition} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {differenceBetween, EDIT_MARK, mergeAndMarkChanges, mergeChanges, REPLACE_MARK} from '@lodex/merge';
import {joinIntoBatch, valueOf} from '@lodex/updateBatch';
import type {KeyUpdate} from '@lodex/updateBatch';
import {isRecord} from '@lodex/values';
import {isDraft, joinsChanges, REPORT_TOTALS} from '@src/constants/keyFacts';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexData, Request} from '@src/types/lodex/Request';
import {isFallback} from './fallbacks';
import {isMark, isNew, isRefusedText, own} from './marks';
import {pickOutcome} from './refusal';

type Fields = Record<string, unknown>;
type Updates = ReadonlyMap<string, KeyUpdate>;

export const join = (updates: readonly LodexUpdate[] = []): Updates => joinIntoBatch(updates, () => {}).keys;

export const changeOf = ({isSet, changes}: KeyUpdate) => (isSet ? valueOf({isSet, changes}) : mergeAndMarkChanges(changes).result);

const applyTo = (value: unknown, update: KeyUpdate | undefined) =>
    update ? ((update.isSet ? valueOf(update) : mergeChanges(update.changes, value).result) ?? undefined) : value;

/** What a change makes of a value that it has reckoned from the one before, rather than one that somebody has chosen. */
function findDifference(change: Fields, before: Fields, name: string): unknown {
    const [known, value] = [own(before, name), change[name]];
    const isChosen = typeof value === 'string' && !!own(change.pendingFields, name);
    const isAlike = typeof value === typeof known && Array.isArray(value) === Array.isArray(known) && value !== null;
    return joinsChanges(name) && !isChosen && isAlike ? differenceBetween(known, value) : undefined;
}

/** Marks the change as one of records that are there, so that it goes with them should they go. */
function markEdits(change: unknown, before: unknown, isShown = false, failure?: unknown): unknown {
    if (!isRecord(change) || !isRecord(before) || failure === null || isNew(change) || isNew(failure)) {
        return change;
    }
    const marked = Object.entries(change).map(([name, value]) => [
        name,
        isMark(name)
            ? value
            : (isShown && findDifference(change, before, name)) || markEdits(value, own(before, name), isShown, own(failure, name)),
    ]);
    return {...Object.fromEntries(marked), [EDIT_MARK]: true};
}

export const toUpdate = (key: string, isSet: boolean, value: unknown): LodexUpdate => ({
    lodexMethod: isSet ? LODEX_METHOD.SET : LODEX_METHOD.MERGE,
    key,
    value,
});

/** The change that an update makes, marked where it replaces a record. */
function markWhole(update: KeyUpdate): unknown {
    const change = changeOf(update);
    return update.isSet && isRecord(change) ? {...change, [REPLACE_MARK]: true} : change;
}

/** Of large records only what the changes name: a chat holds thousands of entries. */
function pickNamed(value: unknown, ...updates: Array<KeyUpdate | undefined>): unknown {
    const changes = updates.flatMap((update) => (update ? (update.isSet ? [null] : update.changes) : []));
    if (!isRecord(value) || !changes.every(isRecord)) {
        return value;
    }
    const names = new Set(changes.flatMap((change) => Object.keys(change)));
    return Object.fromEntries([...names].flatMap((name) => (Object.hasOwn(value, name) ? [[name, value[name]]] : [])));
}

/** The parts of a record that a change names. */
function pickShape(value: unknown, shape: unknown): unknown {
    if (!isRecord(value) || !isRecord(shape)) {
        return value;
    }
    return Object.fromEntries(
        Object.keys(shape).flatMap((name) => (isMark(name) ? [] : [[name, pickShape(own(value, name), shape[name])]])),
    );
}

/** What a write shows of a record. Of a list that it has worked out, what that has gained and lost; of a report's totals nothing. */
function toShown(key: string, update: KeyUpdate, before: unknown, failure: unknown): LodexUpdate {
    const change = changeOf(update);
    if (!update.isSet) {
        const shown = markEdits(change, before, true, failure);
        const isOldReport = key.startsWith(LODEXKEYS.DARUZUZION.REPORT) && isRecord(shown) && EDIT_MARK in shown;
        return toUpdate(key, false, isOldReport ? omit(shown, REPORT_TOTALS) : shown);
    }
    return Array.isArray(change) && joinsChanges(key)
        ? toUpdate(key, false, differenceBetween(before ?? [], change))
        : toUpdate(key, true, change);
}

/** The parts of a write that say what it shows while it waits, and what its answer does. */
export type WaitingLists = Pick<Request, 'shown' | 'seen' | 'successData' | 'failureData' | 'finallyData'>;

/**
 * Readies the lists of a write for the time when its answer comes. The store keeps what the service has said, and what the write has
 * changed lies over it; so nothing here repeats an old value, and nothing brings back a record that has gone meanwhile.
 */
export function prepareLists({optimisticData, successData, failureData, finallyData}: LodexData): WaitingLists {
    const changes = join(optimisticData);
    const [fallbacks, failures] = partition(failureData ?? [], isFallback);
    const failure = join(failures);
    const before = new Map<string, unknown>(
        [...changes.keys(), ...failure.keys()].map((key) => [
            key,
            pickNamed(Lodex.getCached(key as LodexKey), changes.get(key), failure.get(key)),
        ]),
    );
    const failureOf = (key: string) => {
        const update = failure.get(key);
        return update && changeOf(update);
    };
    const settle = (updates: readonly LodexUpdate[]) =>
        updates.map((update) => {
            const {lodexMethod, key, value} = update;
            if (lodexMethod !== LODEX_METHOD.MERGE) {
                return update;
            }
            const change = changes.get(key);
            const known = pickNamed(Lodex.getCached(key as LodexKey), change, {isSet: false, changes: [value]});
            return {...update, value: markEdits(value, applyTo(known, change))};
        });
    const refuse = (key: string): LodexUpdate[] => {
        const [change, update] = [changes.get(key), failure.get(key)];
        const known = before.get(key);
        if (!change && update) {
            const isWhole = update.isSet || isDraft(key);
            return [toUpdate(key, update.isSet, isWhole ? changeOf(update) : markEdits(changeOf(update), known))];
        }
        const [shown, said] = [change, update].map((part) => part && markWhole(part));
        const outcome = pickOutcome(known, shown, said, key);
        return outcome === undefined ? [] : [toUpdate(key, false, outcome)];
    };
    const isOffered = failures.some(({key, value}) => isDraft(key) && isRecord(value) && Object.values(value).some(isRefusedText));
    return {
        shown: [...changes].map(([key, update]) => toShown(key, update, before.get(key), failureOf(key))),
        ...(successData && {successData: settle(successData)}),
        ...(finallyData && {finallyData: settle(finallyData)}),
        ...(before.size > 0 && {failureData: [...[...before.keys()].flatMap(refuse), ...settle(fallbacks)]}),
        ...(isOffered && {seen: [...changes].map(([key, update]) => toUpdate(key, true, pickShape(before.get(key), changeOf(update))))}),
    };
}

/** Whether something has changed beneath a write that its author didn't know of. */
export const hasMovedOn = ({seen = []}: Request) =>
    seen.some(({key, value}) => !isEqual(pickShape(Lodex.getStored(key as LodexKey), value), value));
