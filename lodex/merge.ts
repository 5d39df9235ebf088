import {differenceWith, isEqual, unionWith} from 'es-toolkit';
import {isRecord, omit, removeNestedNullValues} from './values';
import type {StoreRecord} from './values';

/** Stands in a record that replaces what the target holds in its place, instead of merging into it. */
export const REPLACE_MARK = 'LODEX_INTERNALS__REPLACE_OBJECT_MARK';

/**
 * Stands in a change that is for a record which is there already. Where that has gone meanwhile the change goes with it, and leaves no
 * fragment behind. With a record in place of `true` that one comes instead.
 */
export const EDIT_MARK = 'LODEX_INTERNALS__ONLY_IF_PRESENT_MARK';

/**
 * Alone in a record, it says how a value changes: by the entries that a list gains and loses, or from one text to another. Whatever the
 * value has become meanwhile, the difference still holds.
 */
export const DIFFERENCE_MARK = 'LODEX_INTERNALS__DIFFERENCE_MARK';

const MARKS = [REPLACE_MARK, EDIT_MARK, DIFFERENCE_MARK];

export interface MergeOptions {
    /** Null members delete; without it they stay, to delete at a later merge. */
    shouldRemoveNestedNulls?: boolean;

    /** `mark` sets the mark where a record follows a null, a list or another plain value; `replace` obeys it. */
    objectRemovalMode?: 'none' | 'mark' | 'replace';
}

export type ReplaceNullPatch = [path: string[], record: StoreRecord];

export interface MergeResult {
    result: unknown;
    replaceNullPatches: ReplaceNullPatch[];
}

/** Later merges in one batch can leave marks below a marked record too; none of them may be stored. */
function withoutMarks(record: StoreRecord): StoreRecord {
    const result = omit(record, MARKS);
    for (const [name, member] of Object.entries(result)) {
        if (isRecord(member)) {
            result[name] = withoutMarks(member);
        }
    }
    return result;
}

/** Says what a list or text has become as the difference to what it was. */
export function differenceBetween(before: unknown, after: unknown): StoreRecord {
    return {[DIFFERENCE_MARK]: {before, after}};
}

export const isDifference = (change: unknown): change is Record<typeof DIFFERENCE_MARK, StoreRecord> =>
    isRecord(change) && DIFFERENCE_MARK in change;

function applyDifference(current: unknown, {before, after}: StoreRecord): unknown {
    if (!Array.isArray(before) || !Array.isArray(after)) {
        return current === before ? after : current;
    }
    // A list of which nothing is left may have no record any more.
    const list = current ?? [];
    if (!Array.isArray(list) || isEqual(list, before)) {
        return after;
    }
    // A copy in a search may have gained them already.
    return unionWith(
        differenceWith(list, differenceWith(before, after, isEqual), isEqual),
        differenceWith(after, before, isEqual),
        isEqual,
    );
}

function isForNothing(change: unknown, target: unknown): change is StoreRecord {
    return isRecord(change) && EDIT_MARK in change && !isRecord(target);
}

function mergeMember(current: unknown, change: StoreRecord, options: MergeOptions, patches: ReplaceNullPatch[], path: string[]): unknown {
    if (isDifference(change)) {
        return options.shouldRemoveNestedNulls ? applyDifference(current, change[DIFFERENCE_MARK]) : change;
    }
    if (options.objectRemovalMode === 'mark' && current !== undefined && !isRecord(current)) {
        patches.push([path, {...change}]);
        return mergeInto({[REPLACE_MARK]: true}, change, options, patches, path);
    }
    if (options.objectRemovalMode === 'replace' && change[REPLACE_MARK]) {
        const replacement = withoutMarks(change);
        return options.shouldRemoveNestedNulls ? removeNestedNullValues(replacement) : replacement;
    }
    return mergeInto(current, change, options, patches, path);
}

/** A record can't hold a member of this name: setting it would give the record another nature. */
const RESERVED_NAME = '__proto__';

/** Categories and tags bear any name, also "constructor", which every record seems to have. */
function ownMember(record: StoreRecord, name: string): unknown {
    const value = record[name];
    return typeof value === 'function' && !Object.hasOwn(record, name) ? undefined : value;
}

/** Whether a merge into nothing would only copy the record: it has neither nulls nor marks, at any depth. */
function isAsStored(record: StoreRecord): boolean {
    for (const name in record) {
        const member = record[name];
        if (
            member === null ||
            member === undefined ||
            MARKS.includes(name) ||
            name === RESERVED_NAME ||
            (isRecord(member) && !isAsStored(member))
        ) {
            return false;
        }
    }
    return true;
}

function mergeInto(target: unknown, source: unknown, options: MergeOptions, patches: ReplaceNullPatch[], path: string[]): unknown {
    if (source === null || source === undefined || (typeof source === 'object' && !isRecord(source))) {
        return source;
    }
    const removesNulls = options.shouldRemoveNestedNulls === true;
    const changes = isRecord(source) ? source : {};
    if (removesNulls && !isRecord(target) && isAsStored(changes)) {
        return changes;
    }
    const result: StoreRecord = {};
    if (isRecord(target)) {
        for (const name of Object.keys(target)) {
            const value = target[name];
            if (value !== undefined && name !== RESERVED_NAME && !(removesNulls && (value === null || changes[name] === null))) {
                result[name] = value;
            }
        }
    }
    for (const name of Object.keys(changes)) {
        const change = changes[name];
        // What is made by an earlier change of the same batch will be there.
        const isOfNew = name === EDIT_MARK && isRecord(target) && !(EDIT_MARK in target) && !(REPLACE_MARK in target);
        if (change === undefined || name === RESERVED_NAME || isOfNew || (removesNulls && (change === null || name === EDIT_MARK))) {
            continue;
        }
        const current = isRecord(target) ? ownMember(target, name) : undefined;
        if (removesNulls && isForNothing(change, current)) {
            if (isRecord(change[EDIT_MARK])) {
                result[name] = removeNestedNullValues(change[EDIT_MARK]);
            }
            continue;
        }
        result[name] = isRecord(change) ? mergeMember(current, change, options, patches, [...path, name]) : change;
    }
    return result;
}

/** Merges a change into a value, member by member, and changes neither. Null and absent changes, lists and files replace. */
export function fastMerge(target: unknown, source: unknown, options: MergeOptions = {}): MergeResult {
    const replaceNullPatches: ReplaceNullPatch[] = [];
    return {result: mergeInto(target, source, options, replaceNullPatches, []), replaceNullPatches};
}

function mergeAll(changes: readonly unknown[], existingValue: unknown, options: MergeOptions): MergeResult {
    const last = changes.at(-1);
    const isReplacedWhole = typeof last === 'object' && last !== null && !isRecord(last);
    if (isReplacedWhole || !changes.some((change) => typeof change === 'object' && change !== null)) {
        return {result: last, replaceNullPatches: []};
    }
    const replaceNullPatches: ReplaceNullPatch[] = [];
    let result: unknown = existingValue;
    for (const change of changes) {
        if (options.shouldRemoveNestedNulls && isDifference(change)) {
            result = applyDifference(result, change[DIFFERENCE_MARK]);
        } else if (!options.shouldRemoveNestedNulls || !isForNothing(change, result)) {
            result = mergeInto(result ?? undefined, change, options, replaceNullPatches, []);
        }
    }
    return {result, replaceNullPatches};
}

/** The value after all changes, in their order. */
export function mergeChanges(changes: readonly unknown[], existingValue?: unknown): MergeResult {
    return mergeAll(changes, existingValue, {shouldRemoveNestedNulls: true, objectRemovalMode: 'replace'});
}

/**
 * Whether a value is another one after a change was merged into it. Only what the change names is compared: a record may hold ten thousand
 * members, of which most changes touch one.
 */
export function hasChangedBy(change: unknown, before: unknown, after: unknown): boolean {
    if (before === after) {
        return false;
    }
    if (!isRecord(change) || !isRecord(before) || !isRecord(after) || REPLACE_MARK in change) {
        return !isEqual(before, after);
    }
    return Object.keys(change).some((name) => hasChangedBy(change[name], before[name], after[name]));
}

/** The change that makes one value of another, where they differ only in what `changes` name; nothing when they are equal. */
export function findChange(before: unknown, after: unknown, changes: readonly unknown[]): unknown {
    if (before === after) {
        return undefined;
    }
    if (!isRecord(before) || !isRecord(after)) {
        return isEqual(before, after) ? undefined : (after ?? null);
    }
    const areParts = changes.every((change) => isRecord(change) && !change[REPLACE_MARK]);
    const named = (areParts ? changes : [before, after]) as StoreRecord[];
    const result: StoreRecord = {};
    for (const name of new Set(named.flatMap((record) => Object.keys(record)))) {
        const inner = findChange(
            before[name],
            after[name],
            areParts ? named.flatMap((record) => (name in record ? [record[name]] : [])) : [undefined],
        );
        if (inner !== undefined) {
            result[name] = inner;
        }
    }
    return Object.keys(result).length > 0 ? result : undefined;
}

/** Joins changes into one before the stored value is known: nulls stay, and a record after a null or a plain value carries the mark. */
export function mergeAndMarkChanges(changes: readonly unknown[], existingValue?: unknown): MergeResult {
    return mergeAll(changes, existingValue, {shouldRemoveNestedNulls: false, objectRemovalMode: 'mark'});
}
