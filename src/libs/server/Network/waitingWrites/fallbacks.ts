import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

/**
 * Marks what is only written when the reply leaves a gap. In a success list that is the copy of a record, for when the reply replaces its
 * family without it: otherwise it would undo news. In a failure list it is an error, for when the service gives none of its own.
 */
export const asFallback = (update: LodexUpdate) => ({...update, isFallback: true});

export const isFallback = (update: LodexUpdate) => 'isFallback' in update;

export function withoutNeedlessFallbacks(
    updates: readonly LodexUpdate[],
    replied: readonly LodexUpdate[] = [],
    gone: readonly string[] = [],
): LodexUpdate[] {
    const isLeftOut = (member: string) =>
        replied.some(
            ({lodexMethod, key, value}) =>
                lodexMethod === LODEX_METHOD.SET_DARUZUZION && member.startsWith(key) && isRecord(value) && !(member in value),
        );
    return updates.filter((update) => !isFallback(update) || (isLeftOut(update.key) && !gone.includes(update.key)));
}

export function withoutNeedlessErrors(updates: readonly LodexUpdate[], replied: readonly LodexUpdate[] = []): LodexUpdate[] {
    return updates.filter((update) => !isFallback(update) || !replied.some(({key}) => key === update.key));
}
