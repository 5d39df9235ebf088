import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

const {MERGE, MERGE_DARUZUZION, SET} = LODEX_METHOD;

/** What updates say of each key; the members of a family or a batch have their keys in the value. */
export function spreadByKey(updates: readonly LodexUpdate[]) {
    return updates.flatMap(({lodexMethod, key, value}) => {
        const isMerge = lodexMethod === MERGE || lodexMethod === MERGE_DARUZUZION;
        const isOfOneKey = lodexMethod === MERGE || lodexMethod === SET || !isRecord(value);
        const members: Array<[string, unknown]> = isOfOneKey ? [[key, value]] : Object.entries(value);
        return members.map(([name, change]) => ({key: name, value: change, isMerge}));
    });
}
