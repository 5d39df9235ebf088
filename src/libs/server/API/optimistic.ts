import {omit} from 'es-toolkit';
import Lodex from '@lodex';
import type {ChangeOf, LodexKey, RecordOf} from '@lodex';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {fastMerge} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {hasError, nestAt} from '@src/libs/server/Network/waitingWrites/marks';
import type {RecordPath} from '@src/libs/server/Network/waitingWrites/marks';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {LodexData} from '@src/types/lodex/Request';

type Fields = Record<string, unknown>;

/** The three lists that nearly every write carries. */
export type OptimisticLists = Required<Pick<LodexData, 'optimisticData' | 'successData' | 'failureData'>>;

export interface OptimisticMergeOptions {
    /** Leads from the stored record to the one that carries `pendingFields` and `errorFields`; without it that is the stored one. */
    path?: RecordPath;
    /** The keys that are marked as pending until the service has answered. They need not be names of the changed fields. */
    pendingFields?: readonly string[];
    /** What they are marked with; "update" unless it is said. */
    mark?: PendingAction;
    /** The keys that get the error; those of `pendingFields` unless it is said. */
    errorFields?: readonly string[];
    /** The text, or its translation key, that stays with the record or its fields when the service refuses. */
    error?: string;
}

function marked(names: readonly string[], mark: unknown): Fields {
    return Object.fromEntries(names.map((name) => [name, mark]));
}

const keysOf = (value: unknown) => (isRecord(value) ? Object.keys(value) : []);

/** Fields that become pending lose their old errors, and that names them as the place for the new one. */
function withErrorFields(change: unknown): unknown {
    if (!isRecord(change)) {
        return change;
    }
    const result = Object.fromEntries(Object.entries(change).map(([name, value]) => [name, withErrorFields(value)]));
    const {pendingFields, pendingAction, errorFields} = change;
    if (isRecord(pendingFields) && !pendingAction && !isRecord(errorFields)) {
        const pending = Object.keys(pendingFields).filter((name) => pendingFields[name]);
        result.errorFields = marked(pending, null);
    }
    return result;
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
        const inner =
            (name === 'pendingFields' || name === 'errorFields') && isRecord(value) ? marked(keysOf(value), null) : confirm(value);
        if (inner !== undefined) {
            confirmed[name] = inner;
        }
    }
    return Object.keys(confirmed).length > 0 ? confirmed : undefined;
}

function restoreFields(change: Fields, current: Fields, error: string | undefined): Fields {
    const restored: Fields = {};
    for (const [name, value] of Object.entries(change)) {
        if (name === 'pendingFields' && isRecord(value)) {
            // Marks of an earlier change end with that change; writing them back here would leave them for ever.
            restored[name] = marked(keysOf(value), null);
        } else if (name === 'errorFields' && isRecord(value)) {
            restored[name] = marked(keysOf(value), error ? errorWithMessage(error) : null);
        } else if (name === 'pendingAction') {
            const wasNeverCreated = current.pendingAction === 'add' && hasError({errors: current.errors});
            restored[name] = wasNeverCreated ? 'add' : null;
        } else {
            restored[name] = restore(value, current[name], error);
        }
    }
    if (change.pendingAction && error) {
        restored.errors = errorWithMessage(error);
    }
    return restored;
}

/** A removed record comes back without the marks of an earlier change, which has ended by then. One that was refused stays new. */
function bringBack(current: unknown): unknown {
    const isSettled = !isRecord(current) || hasError({errors: current.errors});
    return isSettled ? (current ?? null) : omit(current, ['pendingAction', 'pendingFields', 'isOptimisticAction']);
}

/** What turns a changed value back into the one it was. */
function restore(change: unknown, current: unknown, error: string | undefined): unknown {
    if (!isRecord(change)) {
        return bringBack(current);
    }
    if (change.pendingAction === 'add') {
        // With its error a refused record stays, for the user to see and dismiss.
        return error ? {pendingAction: 'add', errors: errorWithMessage(error)} : null;
    }
    const restored = restoreFields(change, isRecord(current) ? current : {}, error);
    // A record that was absent goes again, unless it has to carry the error.
    return isRecord(current) || hasError(restored) ? restored : (current ?? null);
}

/**
 * Makes the update lists of a write from one change: the change at once, its marks cleared on success, and the old values
 * back on refusal, with null for everything that was absent. `dismissError` puts the error away.
 *
 *     optimisticMerge(`policy_${id}`, {name}, {pendingFields: ['name'], error: 'workspace.editor.genericFailureMessage'})
 *
 * The change always begins at the stored record; `path` says where the marks stand:
 *
 *     optimisticMerge(`policy_${id}`, {taxRates: {taxes: {[taxID]: {value}}}}, {path: ['taxRates', 'taxes', taxID], pendingFields: ['value'], error})
 *
 * Records inside the change may carry `pendingFields` or `pendingAction` of their own, at any depth. A new one keeps its error when it
 * is refused, a deleted one goes when the service agrees:
 *
 *     optimisticMerge(`policyCategories_${id}`, {Food: {name: 'Food', enabled: true, pendingAction: 'add'}}, {error})
 *     optimisticMerge(`policyCategories_${id}`, {Food: {pendingAction: 'delete'}}, {error})
 */
export function optimisticMerge<Key extends LodexKey>(
    key: Key,
    changes: ChangeOf<RecordOf<Key>>,
    {path = [], pendingFields = [], mark = 'update', errorFields = pendingFields, error}: OptimisticMergeOptions = {},
): OptimisticLists {
    const marks = {
        ...(pendingFields.length > 0 && {pendingFields: marked(pendingFields, mark)}),
        ...(errorFields.length > 0 && {errorFields: marked(errorFields, null)}),
    };
    const change = withErrorFields(keysOf(marks).length > 0 ? fastMerge(changes, nestAt(path, marks)).result : changes);
    const merge = (value: unknown): LodexUpdate[] => (value === undefined ? [] : [{lodexMethod: LODEX_METHOD.MERGE, key, value}]);
    return {
        optimisticData: merge(change),
        successData: merge(confirm(change)),
        failureData: merge(restore(change, Lodex.getCached(key), error)),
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
        if (part.isUndoneWhole) {
            joined.isUndoneWhole = true;
        }
    }
    return joined;
}
