import type {Request} from '@src/types/lodex/Request';
import {inheritOldValues} from './inheritOldValues';
import {getAll, rewrite} from './PersistedRequests';

/** Gives the writes that wait behind a refused one the old values that it has just put back. Later ones read them from the store. */
export async function handOnOldValues(refused: Request): Promise<void> {
    const heritage = new Map<string | undefined, Request>();
    let left = refused.failureData ?? [];
    for (const {writeID, failureData = []} of getAll().filter((other) => other.writeID !== refused.writeID)) {
        const keys = new Set(failureData.map(({key}) => key));
        if (left.some(({key}) => keys.has(key))) {
            heritage.set(writeID, {...refused, failureData: left});
        }
        // A record that never came to be may begin with this write, which hands on its absence only when it is refused too.
        left = left.filter(({key, value}) => value !== null || !keys.has(key));
    }
    if (refused.writeID && heritage.size > 0) {
        await rewrite((other) => (heritage.has(other.writeID) ? inheritOldValues(other, heritage.get(other.writeID)) : other));
    }
}
