import Lodex, {mergeUpdate} from '@lodex';
import type {ChangeOf, LodexKey, RecordOf} from '@lodex';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord} from '@lodex/values';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexData} from '@src/types/lodex/Request';

type Fields = Record<string, unknown>;

/** The three lists that nearly every write carries. */
export type OptimisticLists = Required<Pick<LodexData, 'optimisticData' | 'successData' | 'failureData'>>;

export interface OptimisticMergeOptions {
    /** Fields of the record that are shown as pending until the service has answered. */
    pendingFields?: readonly string[];
    /** The text, or its translation key, that stays with the record or its fields when the service refuses. */
    error?: string;
}

function marked(names: readonly string[], mark: unknown): Fields {
    return Object.fromEntries(names.map((name) => [name, mark]));
}

/** What clears the marks of a change once the service has accepted it; nothing when there are none. */
function confirm(change: unknown): unknown {
    if (!isRecord(change)) {
        return undefined;
    }
    if (change.pendingAction === 'delete') {
        return null;
    }
    const confirmed: Fields = change.pendingAction ? {pendingAction: null, errors: null} : {};
    for (const [name, value] of Object.entries(change)) {
        if (name === 'pendingFields' && isRecord(value)) {
            confirmed.pendingFields = marked(Object.keys(value), null);
        } else if (name !== 'pendingAction') {
            const inner = confirm(value);
            if (inner !== undefined) {
                confirmed[name] = inner;
            }
        }
    }
    return Object.keys(confirmed).length > 0 ? confirmed : undefined;
}

/** What turns a changed value back into the one it was. */
function restore(change: unknown, current: unknown, error: string | undefined): unknown {
    if (!isRecord(change)) {
        return current ?? null;
    }
    if (change.pendingAction === 'add') {
        // With its error a refused record stays, for the user to see and dismiss.
        return error ? {errors: errorWithMessage(error)} : null;
    }
    if (!isRecord(current)) {
        return current ?? null;
    }
    const restored: Fields = {};
    for (const [name, value] of Object.entries(change)) {
        if (name === 'pendingFields' && isRecord(value)) {
            // Marks of an earlier change end with that change; writing them back here would leave them for ever.
            restored.pendingFields = marked(Object.keys(value), null);
        } else {
            restored[name] = name === 'pendingAction' ? null : restore(value, current[name], error);
        }
    }
    if (change.pendingAction && error) {
        restored.errors = errorWithMessage(error);
    }
    return restored;
}

/**
 * Makes the update lists of a write from one change: the change at once, its marks cleared on success, and the old values
 * back on refusal, with null for everything that was absent.
 *
 *     optimisticMerge(`policy_${id}`, {name}, {pendingFields: ['name'], error: 'workspace.editor.genericFailureMessage'})
 *
 * Records inside the change may carry a mark of their own, at any depth. A new one keeps its error when it is refused, a
 * deleted one goes when the service agrees:
 *
 *     optimisticMerge(`policyCategories_${id}`, {Food: {name: 'Food', enabled: true, pendingAction: 'add'}}, {error})
 *     optimisticMerge(`policyCategories_${id}`, {Food: {pendingAction: 'delete'}}, {error})
 */
export function optimisticMerge<Key extends LodexKey>(
    key: Key,
    changes: ChangeOf<RecordOf<Key>>,
    {pendingFields = [], error}: OptimisticMergeOptions = {},
): OptimisticLists {
    const current: unknown = Lodex.getCached(key);
    const confirmed = confirm(changes);
    const restored = restore(changes, current, error);
    if (pendingFields.length === 0) {
        return {
            optimisticData: [mergeUpdate(key, changes)],
            successData: confirmed === undefined ? [] : [{lodexMethod: LODEX_METHOD.MERGE, key, value: confirmed}],
            failureData: [{lodexMethod: LODEX_METHOD.MERGE, key, value: restored}],
        };
    }
    const cleared = {pendingFields: marked(pendingFields, null), errorFields: marked(pendingFields, null)};
    const merge = (...parts: unknown[]): LodexUpdate[] => [
        {lodexMethod: LODEX_METHOD.MERGE, key, value: Object.assign({}, ...parts.filter(isRecord)) as unknown},
    ];
    return {
        optimisticData: merge(changes, {...cleared, pendingFields: marked(pendingFields, 'update')}),
        successData: merge(confirmed, cleared),
        failureData: merge(isRecord(restored) ? restored : restore(changes, {}, error), {
            ...cleared,
            ...(error && {errorFields: Object.fromEntries(pendingFields.map((name) => [name, errorWithMessage(error)]))}),
        }),
    };
}

/** Joins the lists of several changes that travel with one write. */
export function joinUpdates(...parts: readonly LodexData[]): LodexData {
    const joined: LodexData = {};
    for (const part of parts) {
        for (const list of ['optimisticData', 'successData', 'failureData', 'finallyData', 'queueFlushedData'] as const) {
            if (part[list]) {
                joined[list] = [...(joined[list] ?? []), ...part[list]];
            }
        }
    }
    return joined;
}
