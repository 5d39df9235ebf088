import {isEqual, mapValues} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord} from '@lodex/values';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {forgetRefusedOver, hasError, isDraft, isMark} from './marks';
import {getList, rewrite} from '../PersistedRequests';

const {MERGE, MERGE_DARUZUZION, SET} = LODEX_METHOD;

/** What updates say of each key; the members of a family or a batch have their keys in the value. */
export function spreadByKey(updates: readonly LodexUpdate[]) {
    return updates.flatMap(({lodexMethod, key, value}) => {
        const isMerge = lodexMethod === MERGE || lodexMethod === MERGE_DARUZUZION;
        const isOfOneKey = lodexMethod === MERGE || lodexMethod === SET || !isRecord(value);
        const members: Array<[string, unknown]> = isOfOneKey ? [[key, value]] : Object.entries(value);
        return members.map(([name, change]) => ({key: name, value: change, isMerge}));
    });
}

/** `earlier` is what the writes before this one put back: what they name, this one has only seen as they showed it. */
function renew(old: unknown, news: unknown, earlier: readonly unknown[]): unknown {
    if (isRecord(old) && isRecord(news)) {
        const records = earlier.filter(isRecord);
        return mapValues(old, (value, name) =>
            isMark(name)
                ? value
                : renew(
                      value,
                      news[name],
                      records.map((record) => record[name]),
                  ),
        );
    }
    const isKept = news === undefined || isRecord(news) || hasError(old) || earlier.some((value) => value !== undefined);
    return isKept ? old : news;
}

/**
 * A waiting write puts back what it saw when it was made. What the service says of those fields meanwhile takes their place, so that a
 * refusal does not undo it: a total that the service has converted, or an approval by somebody else.
 */
export function renewOldValues(fromService: readonly LodexUpdate[] | undefined, answeredWriteID?: string) {
    const waiting = getList().filter(({writeID, failureData}) => failureData && writeID && writeID !== answeredWriteID);
    if (!fromService?.length || waiting.length === 0) {
        return;
    }
    // What replaces a record leaves nothing of the news before it: one that moves goes from its old place and comes back whole.
    const news: Record<string, ReturnType<typeof spreadByKey>> = {};
    for (const change of spreadByKey(fromService).filter(({key}) => !isDraft(key))) {
        const known = news[change.key] ?? [];
        news[change.key] = change.isMerge && known.at(-1)?.value !== null ? [...known, change] : [change];
    }
    const earlier = new Map<string, unknown[]>();
    const renewed = new Map<string | undefined, LodexUpdate[]>();
    for (const {writeID, failureData = []} of waiting) {
        const updates = failureData.map((update) =>
            (news[update.key] ?? []).reduce((old, {value, isMerge}) => {
                const before = earlier.get(update.key) ?? [];
                const isReplaced = old.lodexMethod === SET && !isMerge && before.length === 0;
                return {...old, value: isReplaced ? value : renew(old.value, value, before)};
            }, update),
        );
        for (const {key, value} of failureData.filter((update) => news[update.key])) {
            earlier.set(key, [...(earlier.get(key) ?? []), value]);
        }
        if (!isEqual(updates, failureData)) {
            renewed.set(writeID, updates.map(forgetRefusedOver));
        }
    }
    if (renewed.size > 0) {
        void rewrite((request) => (renewed.has(request.writeID) ? {...request, failureData: renewed.get(request.writeID)} : request));
    }
}
