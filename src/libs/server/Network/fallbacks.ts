import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

/** Marks the copy of a record that is written back only when the reply replaces its family without it: otherwise it would undo news. */
export const asFallback = (update: LodexUpdate) => ({...update, isFallback: true});

export function withoutNeedlessFallbacks(updates: readonly LodexUpdate[], replied: readonly LodexUpdate[] = []): LodexUpdate[] {
    const isLeftOut = (member: string) =>
        replied.some(
            ({lodexMethod, key, value}) =>
                lodexMethod === LODEX_METHOD.SET_DARUZUZION && member.startsWith(key) && isRecord(value) && !(member in value),
        );
    return updates.filter((update) => !('isFallback' in update) || isLeftOut(update.key));
}
