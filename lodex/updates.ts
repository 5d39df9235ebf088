import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import type {ChangeOf, LodexKey, RecordOf} from './records';
import type {LodexUpdate} from './types';

/** An entry for `update` that replaces a value; null removes it. */
export function setUpdate<Key extends LodexKey>(key: Key, value: RecordOf<Key> | null): LodexUpdate {
    return {lodexMethod: LODEX_METHOD.SET, key, value};
}

/** An entry for `update` that changes the named members only. */
export function mergeUpdate<Key extends LodexKey>(key: Key, change: ChangeOf<RecordOf<Key>> | null): LodexUpdate {
    return {lodexMethod: LODEX_METHOD.MERGE, key, value: change};
}
