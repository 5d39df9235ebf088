import {isEqual, mapValues} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import {forgetRefusedOver, hasError, isDraft, isMark} from './marks';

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
    if (earlier?.pendingAction !== 'add') {
        return inherited;
    }
    // Why the record never came to be stays to be seen, unless the later refusal has a reason of its own.
    return {...inherited, pendingAction: 'add', ...(!hasError(inherited) && hasError(earlier) && {errors: earlier.errors})};
}

function inheritUpdate(later: LodexUpdate, earlier: LodexUpdate): LodexUpdate {
    if (later.key !== earlier.key || isDraft(later.key)) {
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
 * A write took what an earlier one had shown for the old values. When that one never takes place, this gives it the true ones, so that a
 * field that went from A to B to C ends on A when it is refused.
 */
export function inheritOldValues(later: Request, earlier: Request | undefined): Request {
    const failureData = earlier?.failureData ?? [];
    const inherited = later.failureData?.map((update) => failureData.reduce(inheritUpdate, update));
    return isEqual(inherited, later.failureData) ? later : {...later, failureData: inherited?.map(forgetRefusedOver)};
}
