import {EDIT_MARK, fastMerge, isDifference, REPLACE_MARK} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

/** The names that lead from a stored record to one inside it. */
export type RecordPath = readonly string[];

/** Whether a field says how a change stands, rather than what the record holds. */
export const isMark = (name: string) => isPendingMark(name) || isErrorMark(name);

export const isErrorMark = (name: string) => name === 'errors' || name === 'errorFields';

/** Whether a field only says that a change waits. Such marks go with what the write has shown. */
export const isPendingMark = (name: string) => name === 'pendingAction' || name === 'pendingFields';

/** Whether these are texts of a form that go back into it, and name what they were to replace. */
export const isRefusedText = (texts: unknown) => isRecord(texts) && isRecord(texts.refusedOver);

/** Whether there is nothing in a value but nulls and empty records. */
export function isHollow(value: unknown): boolean {
    return isRecord(value) ? Object.values(value).every(isHollow) : value === null || value === undefined;
}

/** Whether a record, or one inside it, carries an error. */
export function hasError(record: unknown): boolean {
    return isRecord(record) && (!isHollow(record.errors) || !isHollow(record.errorFields) || Object.values(record).some(hasError));
}

/** Categories and tags bear any name, also "constructor". */
export const own = (record: unknown, name: string) => (isRecord(record) && Object.hasOwn(record, name) ? record[name] : undefined);

/** Whether a change makes the record. Such a one may stand there already, about to go. */
export const isNew = (change: unknown) => own(change, 'pendingAction') === 'add';

/** What the error of a report or a login stands under when the service has refused to create it. */
const CREATION_FIELDS = ['createChat', 'addWorkspaceRoom', 'addedLogin'];

/** Whether a stored record is there only because the service has refused to make it. */
export const isNeverMade = (record: unknown) =>
    isNew(record) || CREATION_FIELDS.some((name) => !isHollow(own(own(record, 'errorFields'), name)));

/** The change of a stored record that makes `change` at `path`. */
export function nestAt(path: RecordPath, change: unknown): unknown {
    return path.reduceRight((inner, name) => ({[name]: inner}), change);
}

/**
 * What is left of a change once a later one has taken over the fields that it names itself. Does the change stay on top of the later one,
 * then a record that it has removed or replaced takes the later fields in: what was there before must not show again.
 */
export function leaveOut(change: unknown, taken: unknown, isOnTop = false): unknown {
    if (taken === undefined || (change === null && isHollow(taken))) {
        return change;
    }
    if (isOnTop && isRecord(taken) && (change === null || (isRecord(change) && REPLACE_MARK in change))) {
        return fastMerge(change ?? {[REPLACE_MARK]: true}, taken).result;
    }
    if (!isRecord(change) || !isRecord(taken)) {
        return undefined;
    }
    const left = Object.entries(change).flatMap(([name, value]) => {
        const rest = leaveOut(value, taken[name], isOnTop);
        return rest === undefined ? [] : [[name, rest]];
    });
    return left.some(([name]) => name !== EDIT_MARK && name !== 'refusedOver') ? Object.fromEntries(left) : undefined;
}

function leaveOutReckoned(change: unknown): unknown {
    if (!isRecord(change)) {
        return change;
    }
    const kept = Object.entries(change).filter(([, value]) => !isDifference(value));
    return Object.fromEntries(kept.map(([name, value]) => [name, leaveOutReckoned(value)]));
}

/** Changes without the values that they have reckoned from others: those the service works out by itself. */
export const withoutReckoned = (updates: readonly LodexUpdate[] = []): LodexUpdate[] =>
    updates.flatMap((update) => (isDifference(update.value) ? [] : [{...update, value: leaveOutReckoned(update.value)}]));
