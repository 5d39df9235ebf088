import {mapValues} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import {hasError, isMark} from './marks';
import {getAll, rewrite} from './PersistedRequests';

/** What a later write puts back, once it is known that the earlier one never took place. */
function inherit(later: unknown, earlier: unknown): unknown {
    if (earlier === undefined) {
        return later;
    }
    if (!isRecord(later) || !(isRecord(earlier) || (earlier === null && hasError(later)))) {
        // Where the later write removed a whole record, the earlier one only knows some of its fields.
        return isRecord(earlier) ? later : earlier;
    }
    const inherited = mapValues(later, (value, name) => (isMark(name) ? value : inherit(value, earlier && earlier[name])));
    return earlier?.pendingAction === 'add' ? {...inherited, pendingAction: 'add'} : inherited;
}

function inheritUpdate(later: LodexUpdate, earlier: LodexUpdate): LodexUpdate {
    if (later.key !== earlier.key) {
        return later;
    }
    if (earlier.value === null) {
        // The record never came to be. Entries of it that carry their own error stay, such as a message that was typed there.
        return isRecord(later.value) && Object.values(later.value).some(hasError) ? later : earlier;
    }
    const areMerges = later.lodexMethod === LODEX_METHOD.MERGE && earlier.lodexMethod === LODEX_METHOD.MERGE;
    return areMerges ? {...later, value: inherit(later.value, earlier.value)} : later;
}

/**
 * A write that waits behind a refused one took that one's values for the old ones. It gets the true ones here, so that a field that went
 * from A to B to C ends on A when both changes are refused.
 */
export async function handOnOldValues({writeID, failureData: restored = []}: Request): Promise<void> {
    const keys = new Set(restored.map(({key}) => key));
    const isConcerned = (other: Request) => other.writeID !== writeID && !!other.failureData?.some(({key}) => keys.has(key));
    if (!writeID || !getAll().some(isConcerned)) {
        return;
    }
    // Writes that are made from now on read the true values from the store.
    const waiting = new Set(getAll().map((other) => other.writeID));
    await rewrite((other) =>
        waiting.has(other.writeID) && isConcerned(other)
            ? {...other, failureData: other.failureData?.map((update) => restored.reduce(inheritUpdate, update))}
            : other,
    );
}
