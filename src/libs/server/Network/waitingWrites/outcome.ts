import {partition} from 'es-toolkit';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import CONST from '@src/constants/CONST';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {isFallback, withoutNeedlessErrors, withoutNeedlessFallbacks} from './fallbacks';
import {isDraft, withoutReckoned} from './marks';
import {changeOf, join, toUpdate} from './prepareLists';
import {isAsShown, resolveOutcome} from './refusal';
import {returnTexts} from './returnTexts';

/** What a refusal leaves of the records that the write has shown; the rest of that goes by itself. */
function getLeft({shown, failureData = []}: Request): LodexUpdate[] {
    const outcomes = new Map(failureData.filter((update) => !isFallback(update)).map(({key, value}) => [key, value]));
    return [...join(shown)].flatMap(([key, change]) => {
        const outcome = outcomes.get(key);
        const value = resolveOutcome(outcome, changeOf(change), Lodex.getStored(key as LodexKey), change.isSet);
        return value === undefined ? [] : [toUpdate(key, change.isSet && isAsShown(outcome), value)];
    });
}

/** What a refusal puts into the store besides: forms that load no more, texts that go back into them, and errors that the service has not given. */
function getFollowUp(request: Request, replied: readonly LodexUpdate[] = []): LodexUpdate[] {
    const changed = new Set(request.shown?.map(({key}) => key));
    const others = (request.failureData ?? []).flatMap((update): LodexUpdate[] => {
        if (isFallback(update)) {
            return [update];
        }
        // Of what the write has shown nothing may be left, once somebody has changed it by hand.
        const value = changed.has(update.key) ? undefined : resolveOutcome(update.value, undefined, undefined);
        return value === undefined ? [] : [{...update, value}];
    });
    const [drafts, rest] = partition(others, ({key}) => isDraft(key));
    return withoutNeedlessErrors([...rest, ...returnTexts(drafts, request)], replied);
}

/** What the answer to a request makes of its lists, when it takes the records under the keys in `gone` away. Without an answer it counts as refused. */
export function getOutcome(
    request: Request,
    answer?: Response,
    gone: readonly string[] = [],
): {settled: LodexUpdate[]; followUp: LodexUpdate[]} {
    const isAccepted = answer?.jsonCode === CONST.JSON_CODE.SUCCESS;
    const own = isAccepted
        ? withoutNeedlessFallbacks(request.successData ?? [], answer.lodexData, gone)
        : getFollowUp(request, answer?.lodexData);
    return {
        // From now on it is so, unless the service says something else.
        settled: isAccepted ? withoutReckoned(request.shown) : getLeft(request),
        followUp: [...own, ...(request.finallyData ?? []), ...(answer?.corrections ?? [])],
    };
}
