import {mapValues} from 'es-toolkit';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

/** The names that lead from a stored record to one inside it. */
export type RecordPath = readonly string[];

/** Whether a field says how a change stands, rather than what the record holds. */
export const isMark = (name: string) => ['pendingAction', 'pendingFields', 'errors', 'errorFields', 'refusedOver'].includes(name);

/** What a refusal puts into a draft is the user's text, not an old value. */
export const isDraft = (key: string) => /draft/i.test(key);

/** Once a write puts back other values than it has seen, what its texts were to replace is no longer known. They are offered in any case. */
export function forgetRefusedOver(update: LodexUpdate): LodexUpdate {
    if (!isDraft(update.key) || !isRecord(update.value)) {
        return update;
    }
    const value = mapValues(update.value, (texts) => (isRecord(texts) && texts.refusedOver ? {...texts, refusedOver: {}} : texts));
    return {...update, value};
}

/** Whether there is nothing in a value but nulls and empty records. */
export function isHollow(value: unknown): boolean {
    return isRecord(value) ? Object.values(value).every(isHollow) : value === null || value === undefined;
}

/** Whether a record, or one inside it, carries an error. */
export function hasError(record: unknown): boolean {
    return isRecord(record) && (!isHollow(record.errors) || !isHollow(record.errorFields) || Object.values(record).some(hasError));
}

/** The change of a stored record that makes `change` at `path`. */
export function nestAt(path: RecordPath, change: unknown): unknown {
    return path.reduceRight((inner, name) => ({[name]: inner}), change);
}

/** A change without the marks that it clears on what another has removed: clearing them would bring an empty record back. */
export function withoutRemoved(change: unknown, removal: unknown): unknown {
    if (!isRecord(change) || !isRecord(removal)) {
        return change;
    }
    const kept = Object.entries(change).filter(([name, value]) => !(removal[name] === null && isRecord(value) && isHollow(value)));
    return Object.fromEntries(kept.map(([name, value]) => [name, withoutRemoved(value, removal[name])]));
}
