import {isRecord} from '@lodex/values';

/** The names that lead from a stored record to one inside it. */
export type RecordPath = readonly string[];

/** Whether a field says how a change stands, rather than what the record holds. */
export const isMark = (name: string) => ['pendingAction', 'pendingFields', 'errors', 'errorFields', 'isRefused'].includes(name);

/** What a refusal puts into a draft is the user's text, not an old value. */
export const isDraft = (key: string) => /draft/i.test(key);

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
