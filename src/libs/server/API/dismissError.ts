import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {fastMerge} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import {applyUpdates} from '@src/libs/server/Network/applyUpdates';
import {isHollow} from '@src/libs/server/Network/waitingWrites/marks';
import type {RecordPath} from '@src/libs/server/Network/waitingWrites/marks';

function dismissal(record: unknown, [name, ...rest]: RecordPath, fields: readonly string[]): unknown {
    if (!isRecord(record)) {
        return undefined;
    }
    let change: Record<string, unknown>;
    if (name !== undefined) {
        change = {[name]: dismissal(record[name], rest, fields)};
    } else if (fields.length > 0) {
        change = {errorFields: Object.fromEntries(fields.map((field) => [field, null]))};
    } else if (record.pendingAction === 'add' && !isHollow(record.errors)) {
        return null;
    } else {
        change = {errors: null};
    }
    // A record that was only there to carry the error goes with it.
    return !isHollow(record) && isHollow(fastMerge(record, change).result) ? null : change;
}

/**
 * Puts away an error that `optimisticMerge` has left: that of the given fields, or without any the record's own. A record that the
 * service refused to create goes with its error.
 *
 *     dismissError(`policy_${id}`, {fields: ['name']});
 *     dismissError(`policy_${id}`, {path: ['taxRates', 'taxes', taxID]});
 */
export function dismissError(key: LodexKey, {path = [], fields = []}: {path?: RecordPath; fields?: readonly string[]} = {}): void {
    void applyUpdates([[{lodexMethod: LODEX_METHOD.MERGE, key, value: dismissal(Lodex.getCached(key), path, fields)}]]);
}
