import {mapValues, partition, pickBy} from 'es-toolkit';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {EDIT_MARK} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import {isDraft} from '@src/constants/keyFacts';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {isFallback, withoutNeedlessErrors, withoutNeedlessFallbacks} from './fallbacks';
import {isNew, withoutReckoned} from './marks';
import {changeOf, join, toUpdate} from './prepareLists';
import {isAsShown, isTakenIn, resolveOutcome} from './refusal';
import {returnTexts} from './returnTexts';
import {spreadByKey} from './spreadByKey';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** What a refusal leaves of the records that the write has shown; the rest of that goes by itself. */
function getLeft({shown, failureData = [], isUndoneWhole}: Request): LodexUpdate[] {
    const outcomes = new Map(failureData.filter((update) => !isFallback(update)).map(({key, value}) => [key, value]));
    return [...join(shown)].flatMap(([key, change]) => {
        const outcome = outcomes.get(key);
        const stored = isUndoneWhole ? undefined : Lodex.getStored(key as LodexKey);
        const value = resolveOutcome(outcome, changeOf(change), stored, change.isSet);
        return value === undefined ? [] : [toUpdate(key, change.isSet && isAsShown(outcome), value)];
    });
}

/** What a refusal puts into the store besides: forms that load no more, texts that go back into them, and errors that the service has not given. */
function getFollowUp(request: Request, replied: readonly LodexUpdate[] = []): LodexUpdate[] {
    const {shown = [], isUndoneWhole} = request;
    const changed = new Set(shown.map(({key}) => key));
    const others = (request.failureData ?? []).flatMap((update): LodexUpdate[] => {
        if (isFallback(update)) {
            return [update];
        }
        // Of what the write has shown nothing may be left, once somebody has changed it by hand.
        const value = changed.has(update.key) ? undefined : resolveOutcome(update.value, undefined, undefined);
        return value === undefined ? [] : [{...update, value}];
    });
    const [drafts, rest] = partition(others, ({key}) => isDraft(key));
    const isKept = !isUndoneWhole && shown.some(({key, value}) => isTakenIn(value, Lodex.getStored(key as LodexKey)));
    return withoutNeedlessErrors([...rest, ...(isKept ? [] : returnTexts(drafts, request))], replied);
}

/** What the write has shown, without entries that the service has put into another chat: where they were to go may have been refused. */
function withoutDisplaced(shown: readonly LodexUpdate[], told: readonly LodexUpdate[] = []): readonly LodexUpdate[] {
    const entries = spreadByKey(told).filter(({key, value}) => key.startsWith(REPORT_ACTIONS) && isRecord(value));
    const places = new Map(entries.flatMap(({key, value}) => Object.keys(pickBy(value as object, Boolean)).map((id) => [id, key])));
    return shown.map((update) =>
        update.key.startsWith(REPORT_ACTIONS) && isRecord(update.value)
            ? {...update, value: pickBy(update.value, (_entry, id) => (places.get(id) ?? update.key) === update.key)}
            : update,
    );
}

/** What the service says of an entry that has gone, and may stand here with an error: it makes none where nothing is left of it. */
function markLeft(change: unknown): unknown {
    if (!isRecord(change)) {
        return change;
    }
    const marked = mapValues(change, markLeft);
    return isNew(change) ? {...marked, [EDIT_MARK]: true} : marked;
}

/** What the answer to a request makes of its lists, when it takes the records under the keys in `gone` away. Without an answer it counts as refused. */
export function getOutcome(
    request: Request,
    answer?: Response,
    gone: readonly string[] = [],
): {settled: readonly LodexUpdate[]; followUp: LodexUpdate[]} {
    const isAccepted = answer?.jsonCode === CONST.JSON_CODE.SUCCESS;
    const own = isAccepted
        ? withoutNeedlessFallbacks(request.successData ?? [], answer.lodexData, gone)
        : getFollowUp(request, [...(answer?.lodexData ?? []), ...(answer?.corrections ?? [])]);
    const corrections = (answer?.corrections ?? []).map((update) => ({...update, value: markLeft(update.value)}));
    return {
        // From now on it is so, unless the service says something else.
        settled: isAccepted ? withoutDisplaced(withoutReckoned(request.shown), answer.lodexData) : getLeft(request),
        followUp: [...own, ...(request.finallyData ?? []), ...corrections],
    };
}
