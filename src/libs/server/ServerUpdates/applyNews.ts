import {partition, pick} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import {withLock} from '@lodex/locks';
import {mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {hasOtherWindows} from '@src/libs/server/ActiveClientManager';
import {getClientParts} from '@src/libs/server/clientParts';
import {applyUpdates} from '@src/libs/server/Network/applyUpdates';
import {getCurrentAccountID, isOfAnother} from '@src/libs/server/Network/NetworkStore';
import {getLatest, hideAnswered} from '@src/libs/server/Network/PersistedRequests';
import {getOutcome} from '@src/libs/server/Network/waitingWrites/outcome';
import {keepErrorsOfExpenses, keepRefusedEntries} from '@src/libs/server/Network/waitingWrites/refusedRecords';
import {spreadByKey} from '@src/libs/server/Network/waitingWrites/spreadByKey';
import {isWhole, resolveWholeRecords, withoutTold} from '@src/libs/server/Network/waitingWrites/wholeRecords';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';

type Updates = readonly LodexUpdate[];

/** For each question on its way, what the service has told since it left. */
const newsOfQuestions = new Set<Updates[]>();

/**
 * Gathers what a question's reply may know nothing of, such as that a record was deleted meanwhile. Gives the news, which grow until the
 * function beside them is called.
 */
export function gatherNews(): [news: readonly Updates[], end: () => void] {
    const news: Updates[] = [];
    newsOfQuestions.add(news);
    return [news, () => newsOfQuestions.delete(news)];
}

/** For each key that the updates write, the fields that they name, or all of it. */
function findTouched(updates: Updates): Map<string, string[] | 'all'> {
    const touched = new Map<string, string[] | 'all'>();
    for (const {key, value, isMerge} of spreadByKey(updates)) {
        const known = touched.get(key) ?? [];
        touched.set(key, isMerge && isRecord(value) && known !== 'all' ? [...known, ...Object.keys(value)] : 'all');
    }
    return touched;
}

/** Those of the changes, or parts of them, that lie under what has been touched. */
function pickTouched(changes: Updates, touched: ReturnType<typeof findTouched>): LodexUpdate[] {
    return changes.flatMap((change) => {
        const fields = touched.get(change.key);
        if (!fields || fields === 'all' || change.lodexMethod !== LODEX_METHOD.MERGE || !isRecord(change.value)) {
            return fields ? [change] : [];
        }
        const value = pick(change.value, fields);
        return Object.keys(value).length > 0 ? [{...change, value}] : [];
    });
}

/** Brings the records that a search has found up to date with the news: its results are copies of them. */
function renewResults(update: LodexUpdate, news: Updates): LodexUpdate {
    const {key, value} = update;
    if (!key.startsWith(LODEXKEYS.DARUZUZION.SNAPSHOT) || !isRecord(value) || !isRecord(value.data)) {
        return update;
    }
    const data = {...value.data};
    for (const change of spreadByKey(news)) {
        if (change.key in data) {
            data[change.key] = mergeChanges([change.value], data[change.key]).result;
        }
    }
    return {...update, value: {...value, data}};
}

/**
 * Gives a check whether somebody else than the author of a request is signed in, or nobody any more. An answer for one account must not
 * touch the records of another.
 */
export const noteAccount =
    ({accountID = getCurrentAccountID()}: Pick<Request, 'accountID'> = {}) =>
    () =>
        isOfAnother(accountID);

/** The same for what nobody has asked for. It is for nobody once they have signed out, where an answer may be the sign-in itself. */
export function noteListener(): () => boolean {
    const accountID = getCurrentAccountID();
    return () => accountID === undefined || getCurrentAccountID() !== accountID;
}

/** While one window empties the store for the next account, no other puts anything into it. */
export const holdAccount = (step: () => Promise<void>) => withLock('account', step);

// These change together with who is signed in. A draft would else show for a moment in somebody else's composer.
Lodex.readAlong(LODEXKEYS.SESSION, (session) => {
    const {REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = LODEXKEYS.DARUZUZION;
    if (session?.accountID === getCurrentAccountID()) {
        return [];
    }
    const drafts = [REPORT_DRAFT_COMMENT, REPORT_ACTIONS_DRAFTS].flatMap((family) => Object.keys(Lodex.getCached(family) ?? {}));
    return [LODEXKEYS.ACCOUNT, ...drafts];
});

/** Acts on what the service has said unless somebody else has signed in since, maybe in another window. Resolves to whether it has. */
export async function actFor(isForAnother: () => boolean, act: () => Promise<void>): Promise<boolean> {
    let hasActed = false;
    await holdAccount(async () => {
        await Lodex.modify(LODEXKEYS.SESSION, () => undefined);
        if (!isForAnother()) {
            hasActed = true;
            await act();
        }
    });
    return hasActed;
}

/** What the service says at one time. */
export interface News {
    updates: Updates;
    /** What was missing before it, for an answer that has found a gap. */
    missing?: Updates;
    /** The request that it answers, and the answer; nothing when none came and none will. */
    request?: Request;
    answer?: Response;
    /** What the service has told since the request left, for an answer that bears no number. */
    since?: readonly Updates[];
    /** What it has told after an answer that comes late. */
    later?: Updates;
    /** Whether somebody else has signed in since: then none of it is for them. */
    isForAnother: () => boolean;
}

/** Another window may have led until a moment ago. What it has stored and this one doesn't know yet would seem to need no change. */
async function catchUpWithOthers({updates, missing = [], later = [], request}: News) {
    if (hasOtherWindows()) {
        const changes = [...missing, ...updates, ...later, ...(request?.shown ?? [])].filter((update) => !isWhole(update));
        await Lodex.refresh([...new Set(spreadByKey(changes).map(({key}) => key))]);
    }
}

/**
 * The one door by which the service's word comes into the store, be it an answer, a refusal, a push or missing updates. Whoever calls it
 * has done all waiting, but for the records that whole ones are compared with; from then on nothing comes in between. It lies beneath what
 * still waits here, and a write that has been answered waits no more. Resolves once it is on the disk, with whether it was taken in.
 */
export async function applyNews(news: News): Promise<boolean> {
    const {updates, missing = [], later = []} = news;
    if ([missing, updates, later].some((list) => list.some(isWhole))) {
        await Lodex.getAllKeys();
    }
    return actFor(news.isForAnother, async () => {
        await catchUpWithOthers(news);
        await takeIn(news);
    });
}

/** The keys that updates clear, and of these the reports that come back at once. What is only noted after the end of one is no report. */
function findCleared(updates: Updates): {gone: string[]; restored: string[]} {
    const isRestored = new Map<string, boolean>();
    for (const {key, value} of spreadByKey(updates)) {
        if (value === null) {
            isRestored.set(key, false);
        } else if (isRestored.has(key) && isRecord(value) && value.reportID) {
            isRestored.set(key, true);
        }
    }
    const [restored, gone] = partition([...isRestored.keys()], (key) => isRestored.get(key) === true);
    return {gone, restored};
}

/** Whole records that come later say all that there is under their keys: what has gone meanwhile must not come back beneath them. */
function withoutOutdated(news: Updates, later: Updates): Updates {
    const whole = new Set(spreadByKey(later.filter(isWhole)).map(({key}) => key));
    const changes = spreadByKey(news).map(({isMerge, ...change}) => ({
        ...change,
        lodexMethod: isMerge ? LODEX_METHOD.MERGE : LODEX_METHOD.SET,
    }));
    const [outdated, others] = partition(changes, ({key}) => whole.has(key));
    return [...others, ...withoutTold(outdated, later)];
}

/** Begins with all changes in one turn. Resolves once they are on the disk. */
async function takeIn({updates, request, answer, missing = [], since, later}: News): Promise<void> {
    const before = resolveWholeRecords(missing);
    const told = resolveWholeRecords(updates, missing);
    const known = since?.flat() ?? [];
    const knownAnywhere = [...known, ...(later ?? [])];
    const renewed = [...told.map((update) => renewResults(update, knownAnywhere)), ...pickTouched(known, findTouched(told))];
    const news = later ? withoutOutdated(renewed, later) : renewed;
    const {gone, restored} = findCleared([...before, ...news, ...(later ?? [])]);
    const cleared = new Set([...gone, ...restored]);
    const isAccepted = answer?.jsonCode === CONST.JSON_CODE.SUCCESS;
    const sent = request && getLatest(request);
    const arrived = (isAccepted && sent?.shown) || [];
    getClientParts().keepUnsentComments([...cleared], restored, arrived);
    const {settled, followUp} = sent ? getOutcome(sent, answer, gone) : {settled: [], followUp: []};
    const isLate = isAccepted && !!later;
    // The news tell what a repeated write has changed, in its place among the changes of others.
    const untold = isLate ? (answer.isRepeated ? [] : withoutTold(settled, later)) : settled;
    const allNews = [...before, ...news, ...(later ?? [])];
    const refused = [...keepRefusedEntries(allNews, settled), ...keepErrorsOfExpenses(allNews, [...settled, ...followUp])];
    // Two steps of one turn: the copies that searches keep of a record take on what the service says of it, and not what was shown.
    const first = applyUpdates([before, untold], {isBeneath: true});
    const after = resolveWholeRecords(later ?? [], [...missing, ...updates]);
    if (!since) {
        newsOfQuestions.forEach((gathered) => gathered.push(before, told, after));
    }
    const goneLater = findCleared(after).gone.filter((key) => !cleared.has(key));
    getClientParts().keepUnsentComments(goneLater, [], arrived);
    const second = applyUpdates([news, followUp, after, refused], {isBeneath: true});
    if (request?.writeID) {
        hideAnswered(request);
    }
    await Promise.all([first, second]);
}
