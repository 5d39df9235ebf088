import {partition} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import {inheritOldValues} from './inheritOldValues';
import {isDraft, isMark} from './marks';
import {getAll, rewrite} from '../PersistedRequests';

/** What is left of old values once a later write has taken over those that it names itself. */
function leaveOut(old: unknown, taken: unknown): unknown {
    if (taken === undefined) {
        return old;
    }
    if (!isRecord(old) || !isRecord(taken)) {
        return undefined;
    }
    const left = Object.entries(old).flatMap(([name, value]) => {
        const rest = isMark(name) ? undefined : leaveOut(value, taken[name]);
        return rest === undefined ? [] : [[name, rest]];
    });
    return left.length > 0 ? Object.fromEntries(left) : undefined;
}

function withoutTaken(old: readonly LodexUpdate[], taken: readonly LodexUpdate[]): LodexUpdate[] {
    return old.flatMap((update) => {
        const value = taken
            .filter(({key}) => key === update.key)
            .reduce<unknown>((rest, other) => leaveOut(rest, other.value), update.value);
        return value === undefined ? [] : [{...update, value}];
    });
}

/**
 * What a refused write puts into the store. The text that it gives back to a draft stays away where something newer has been typed, or
 * has been sent and waits.
 */
export function getFailureData({writeID, failureData = []}: Request): LodexUpdate[] {
    const [drafts, others] = partition(failureData, ({key}) => isDraft(key));
    const typed = drafts.map((update) => ({...update, value: Lodex.getCached(update.key as LodexKey)}));
    const waiting = getAll().filter((other) => other.writeID !== writeID);
    const newer = [...typed, ...waiting.flatMap((other) => other.failureData ?? [])].filter(({value}) => value !== undefined);
    const [whole, parts] = partition(drafts, ({lodexMethod}) => lodexMethod === LODEX_METHOD.SET);
    return [...others, ...whole.filter(({key}) => !newer.some((other) => other.key === key)), ...withoutTaken(parts, newer)];
}

let restate: (refused: Request) => Promise<void> = () => Promise.resolve();

/** Registers what works out again the values that waiting writes have reckoned from a refused one. */
export function registerRestating(callback: typeof restate) {
    restate = callback;
}

/**
 * Gives the writes that wait behind a refused one the old values that it has just put back. Each value goes to the next write of its
 * field only: if that one is accepted, the writes after it go back to what it made; if not, it hands the value on itself.
 */
export async function handOnOldValues(refused: Request): Promise<void> {
    const heritage = new Map<string | undefined, Request>();
    let left: readonly LodexUpdate[] = refused.failureData ?? [];
    for (const {writeID, failureData = []} of getAll().filter((other) => other.writeID !== refused.writeID)) {
        const keys = new Set(failureData.map(({key}) => key));
        if (left.some(({key}) => keys.has(key))) {
            heritage.set(writeID, {...refused, failureData: [...left]});
        }
        left = withoutTaken(left, failureData);
    }
    if (refused.writeID && heritage.size > 0) {
        await rewrite((other) => (heritage.has(other.writeID) ? inheritOldValues(other, heritage.get(other.writeID)) : other));
        await restate(refused);
    }
}
