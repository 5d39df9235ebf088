import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import {isOfAnother} from '../NetworkStore';
import {getAll} from '../PersistedRequests';
import {isRefusedText, leaveOut} from './marks';
import {hasMovedOn} from './prepareLists';

/** Drafts that a refused write gives back. */
interface Returned extends Pick<Request, 'accountID' | 'writeID'> {
    drafts: readonly LodexUpdate[];
}

/** Texts are offered whatever their field shows by now, unless that was known when they were typed. */
function offerAnyway(update: LodexUpdate): LodexUpdate {
    if (!isRecord(update.value)) {
        return update;
    }
    const places = Object.entries(update.value).map(([place, texts]) => [
        place,
        isRefusedText(texts) ? {...(texts as object), refusedOver: {}} : texts,
    ]);
    return {...update, value: Object.fromEntries(places)};
}

/** The text that a refusal gives back to a draft stays away where something newer has been typed, or has been sent and waits. */
function pickFree({drafts, writeID}: Returned): LodexUpdate[] {
    const typed = drafts.map((update) => ({...update, value: Lodex.getCached(update.key as LodexKey)}));
    const waiting = getAll().filter((other) => other.writeID !== writeID);
    const newer = [...typed, ...waiting.flatMap(({failureData = []}) => failureData)].filter(({value}) => value !== undefined);
    return drafts.flatMap((update) => {
        const taken = newer.filter(({key}) => key === update.key);
        if (update.lodexMethod === LODEX_METHOD.SET) {
            return taken.length > 0 ? [] : [update];
        }
        const value = taken.reduce<unknown>((rest, other) => leaveOut(rest, other.value), update.value);
        return value === undefined ? [] : [{...update, value}];
    });
}

/** Some drafts each window keeps to itself. The one that sends may not be the one where the text was typed, so all of them get it. */
const otherWindows = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('returnedTexts');
otherWindows?.addEventListener('message', ({data}: MessageEvent<Returned>) => {
    if (!isOfAnother(data.accountID)) {
        void Lodex.update(pickFree(data));
    }
});

/** The changes that put what somebody typed back into its form when the service has refused it. */
export function returnTexts(drafts: readonly LodexUpdate[], request: Request): LodexUpdate[] {
    const {accountID, writeID} = request;
    const offered = hasMovedOn(request) ? drafts.map(offerAnyway) : drafts;
    const own = offered.filter(({key}) => Lodex.isOfThisWindow(key));
    if (own.length > 0) {
        otherWindows?.postMessage({accountID, writeID, drafts: own} satisfies Returned);
    }
    return pickFree({drafts: offered, writeID});
}
