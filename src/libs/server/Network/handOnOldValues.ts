import type {Request} from '@src/types/lodex/Request';
import {inheritOldValues} from './inheritOldValues';
import {getAll, rewrite} from './PersistedRequests';

/** Gives the writes that wait behind a refused one the old values that it has just put back. Later ones read them from the store. */
export async function handOnOldValues(refused: Request): Promise<void> {
    const keys = new Set(refused.failureData?.map(({key}) => key));
    const heirs = getAll()
        .filter(({writeID, failureData}) => writeID !== refused.writeID && failureData?.some(({key}) => keys.has(key)))
        .map(({writeID}) => writeID);
    if (refused.writeID && heirs.length > 0) {
        await rewrite((other) => (heirs.includes(other.writeID) ? inheritOldValues(other, refused) : other));
    }
}
