import Lodex from '@lodex';
import Log from '@src/libs/diagnostics/Log';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {repairRecord, repairStored, repairUpdates} from '@src/libs/store/repairRecord';

/**
 * Applies lists that belong together as one change. When an entry of one list is invalid that list alone is left out: a reply that the
 * store refuses must not make a write go out again. With `isBeneath` they go under the changes that still wait.
 */
export async function applyUpdates(lists: ReadonlyArray<readonly LodexUpdate[] | undefined>, {isBeneath = false} = {}): Promise<void> {
    const updates = lists.flatMap((list) => list ?? []);
    if (updates.length === 0) {
        return;
    }
    try {
        await Lodex.update(repairUpdates(updates, isBeneath ? repairStored : repairRecord), {isBeneath});
    } catch (error) {
        Log.alert('[Network] Store updates were refused', {error, keys: updates.map(({key}) => key).slice(0, 20)});
        if (lists.length > 1) {
            for (const list of lists) {
                await applyUpdates([list], {isBeneath});
            }
        }
    }
}
