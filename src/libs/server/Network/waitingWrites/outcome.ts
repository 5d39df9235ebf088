import {partition} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {getAll, rewrite} from '../PersistedRequests';
import {withoutNeedlessErrors, withoutNeedlessFallbacks} from './fallbacks';
import {isDraft, isRefusedText, leaveOut, withoutReckoned} from './marks';
import {hasMovedOn} from './prepareLists';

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
function pickFreeDrafts(drafts: readonly LodexUpdate[], {writeID}: Request): LodexUpdate[] {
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

/** What a refusal puts into the store; what the write has shown goes by itself. */
function getRefusal(request: Request, replied: readonly LodexUpdate[] = []): LodexUpdate[] {
    // A draft that the write itself has changed is no text that comes back.
    const changed = new Set(request.shown?.map(({key}) => key));
    const [drafts, others] = partition(request.failureData ?? [], ({key}) => isDraft(key) && !changed.has(key));
    const free = pickFreeDrafts(drafts, request);
    return withoutNeedlessErrors([...others, ...(hasMovedOn(request) ? free.map(offerAnyway) : free)], replied);
}

/** What the answer to a request makes of its lists. Without an answer it counts as refused. */
export function getOutcome(request: Request, answer?: Response): {accepted: LodexUpdate[]; followUp: LodexUpdate[]} {
    const isAccepted = answer?.jsonCode === CONST.JSON_CODE.SUCCESS;
    const own = isAccepted ? withoutNeedlessFallbacks(request.successData ?? [], answer.lodexData) : getRefusal(request, answer?.lodexData);
    return {
        // From now on it is so, unless the service says something else.
        accepted: isAccepted ? withoutReckoned(request.shown) : [],
        followUp: [...own, ...(request.finallyData ?? []), ...(answer?.corrections ?? [])],
    };
}

const getExpenseKeys = ({shown = []}: Request) => shown.flatMap(({key}) => (key.startsWith(LODEXKEYS.DARUZUZION.TRANSACTION) ? key : []));

/**
 * A change that waits behind a refused one of the same expense has reckoned with it: an amount that was changed after a refused move stands
 * in the total of the wrong report. Until it is answered the reports show the totals that the service has.
 */
export function forgetReckoned(refused: Request) {
    const keys = new Set(getExpenseKeys(refused));
    const isAffected = (other: Request) => other.writeID !== refused.writeID && getExpenseKeys(other).some((key) => keys.has(key));
    if (getAll().some(isAffected)) {
        void rewrite((other) => (isAffected(other) ? {...other, shown: withoutReckoned(other.shown)} : other));
    }
}
