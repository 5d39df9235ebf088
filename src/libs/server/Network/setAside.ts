import {isEqual, pickBy} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey, RecordOf} from '@lodex';
import {isEmptyObject, isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import {isDraft} from '@src/constants/keyFacts';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import {applyUpdates} from './applyUpdates';
import {getAuthor, getAuthorNames, getCurrentAccountID} from './NetworkStore';
import * as PersistedRequests from './PersistedRequests';
import {asFallback, isFallback} from './waitingWrites/fallbacks';
import {toUpdate} from './waitingWrites/prepareLists';
import {bringsErrors, findNeverSaved, findRefused} from './waitingWrites/refusedRecords';

const {IS_USING_IMPORTED_STATE, PERSONAL_DETAILS_LIST, SESSION, SET_ASIDE_REQUESTS} = LODEXKEYS;
const {KEPT_FILE, REPORT, REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = LODEXKEYS.DARUZUZION;

type SetAside = RecordOf<typeof SET_ASIDE_REQUESTS>[number];

/** Until then nothing may be taken up. */
let spreading: Promise<void> | undefined;

/**
 * The chats in which these stand, and the user's own. Should the service not give one of them any more, what stands there goes on elsewhere,
 * as it does when a chat goes.
 */
function findChats(changes: readonly LodexUpdate[]): LodexUpdate[] {
    const ids = new Set(changes.map(({key}) => key.slice(key.indexOf('_') + 1)));
    return Object.entries(Lodex.getStored(REPORT) ?? {}).flatMap(([key, report]) =>
        report && ids.size > 0 && (ids.has(report.reportID) || report.chatType === CONST.REPORT.CHAT_TYPE.SELF_DM)
            ? [asFallback(toUpdate(key, true, report))]
            : [],
    );
}

/** The drafts of forms, but for secrets and for what a single window has begun. */
const getFormDrafts = () =>
    Object.values(LODEXKEYS.FORMS)
        .filter((key) => isDraft(key) && !Lodex.isPrivate(key) && !Lodex.isOfThisWindow(key))
        .map((key) => [key, Lodex.getCached(key)] as const);

/** What stands in composers, in messages that are being edited and in forms, or was refused. */
function getDrafts(): LodexUpdate[] {
    const families = [REPORT_DRAFT_COMMENT, REPORT_ACTIONS_DRAFTS].flatMap((family) => Object.entries(Lodex.getCached(family) ?? {}));
    const drafts = [...families, ...getFormDrafts()];
    const changes = [
        ...drafts.flatMap(([key, draft]) => (Object.keys(draft ?? {}).length > 0 ? [toUpdate(key, true, draft)] : [])),
        ...findRefused(),
    ];
    return [...findChats(changes), ...changes];
}

/** What these changes name and only this device has: files, and people whom the service has not met. */
function findNamed(changes: readonly LodexUpdate[]): LodexUpdate[] {
    const text = JSON.stringify(changes);
    const files = Object.entries(Lodex.getCached(KEPT_FILE) ?? {}).filter(([key]) => text.includes(key.slice(KEPT_FILE.length)));
    const people = pickBy(
        Lodex.getStored(PERSONAL_DETAILS_LIST) ?? {},
        (person, accountID) => !!person?.isOptimisticPersonalDetail && text.includes(accountID),
    );
    return [
        ...files.map(([key, file]) => toUpdate(key, true, file)),
        ...(isEmptyObject(people) ? [] : [toUpdate(PERSONAL_DETAILS_LIST, false, people)]),
    ];
}

/** A draft that comes back leaves alone what has been typed in its place since. */
function joinDrafts(newer: unknown, draft: unknown): unknown {
    if (isRecord(newer) && isRecord(draft)) {
        return {...draft, ...newer};
    }
    if (typeof newer !== 'string' || typeof draft !== 'string') {
        return draft;
    }
    return newer.includes(draft) ? newer : `${newer}\n${draft}`;
}

/**
 * Moves the unsent writes and the drafts to what waits for their author, before the store is emptied although the user has not given them
 * up. Says whether there were any writes.
 */
export async function setWritesAside(): Promise<boolean> {
    const author = getAuthor();
    await PersistedRequests.refresh();
    if (!author) {
        // The account has not said yet whose it is. What was done there must not leave from the next one.
        const unknown = PersistedRequests.getList().filter((request) => !request.author);
        void PersistedRequests.remove(new Set(unknown.map(({writeID}) => writeID)));
        return false;
    }
    const kept = new Set<string | undefined>();
    const findNew = () =>
        PersistedRequests.getList().filter((request) => PersistedRequests.isWorthKeeping(request) && !kept.has(request.writeID));
    let drafts: LodexUpdate[] = [];
    const namedKeys = new Set<string>();
    // Storing a receipt takes its time, in which more may be written, and what was a draft be sent.
    do {
        const [writes, oldDrafts] = [findNew(), drafts];
        writes.forEach(({writeID}) => kept.add(writeID));
        drafts = getDrafts();
        const named = findNamed([...drafts, ...writes.flatMap(({shown = []}) => shown)]).filter(({key}) => !namedKeys.has(key));
        named.forEach(({key}) => namedKeys.add(key));
        const entries = [
            ...writes.map((request) => ({author, request, changes: []})),
            ...[named, drafts].flatMap((changes) => (changes.length > 0 ? [{author, changes}] : [])),
        ];
        await Lodex.modify(SET_ASIDE_REQUESTS, (stored = []) => {
            const isOldDrafts = ({author: name, request, changes}: SetAside) => name === author && !request && isEqual(changes, oldDrafts);
            return entries.length > 0 ? [...stored.filter((entry) => !isOldDrafts(entry)), ...entries] : undefined;
        });
    } while (findNew().length > 0);
    void PersistedRequests.remove(kept);
    return kept.size > 0;
}

/** Keeps what was refused, and so is known to nobody else, while all records of the account are loaded anew. */
export async function setRefusedAside(): Promise<void> {
    const author = getAuthor();
    const refused = findNeverSaved();
    if (author && refused.length > 0) {
        const changes = [...findNamed(refused), ...findChats(refused), ...refused];
        await Lodex.modify(SET_ASIDE_REQUESTS, (stored = []) => [...stored, {author, changes}]);
    }
}

/**
 * Gives each entry a place of its own. An earlier version has left a single record, and what is taken from that could not be told again
 * among what the next reading makes of it.
 */
export function spreadSetAside() {
    spreading = Lodex.modify(SET_ASIDE_REQUESTS, (stored) => stored).catch((error: unknown) =>
        Log.alert('[SetAside] What waits for its author could not be stored anew', {error}),
    );
}

/** What was set aside for the one who is signed in now, also for accounts that have become a part of theirs. */
function getSetAside(): SetAside[] {
    const names = getAuthorNames();
    const authors = names.length > 0 ? [...names, ...(Lodex.getCached(SESSION)?.formerAccountIDs ?? []).map(String)] : [];
    return (Lodex.getCached(SET_ASIDE_REQUESTS) ?? []).filter(({author}) => authors.includes(author));
}

/** The errors among it that stand in records which are still to be loaded. */
export const getErrorsSetAside = (): LodexUpdate[] => getSetAside().flatMap(({changes}) => changes.filter(bringsErrors));

/**
 * Whether a change has anything to bring. A chat does only while the whole account is being loaded, which takes it away again should it have
 * gone. One of a former account goes on as one of this account, or has ended with that: it would stay as if it were merely visited.
 */
function isMissing(change: LodexUpdate): boolean {
    if (!isFallback(change)) {
        return true;
    }
    const {participants = {}} = change.value as Report;
    const isOfFormer = Lodex.getCached(SESSION)?.formerAccountIDs?.some((accountID) => accountID in participants);
    return !!Lodex.getCached(LODEXKEYS.IS_LOADING_APP) && !isOfFormer && !Lodex.getCached(change.key as LodexKey);
}

/** Shows and queues again what was set aside for the one who is signed in now. Imported records would take it with them when they go. */
export async function takeWritesUp(): Promise<void> {
    await spreading;
    const taken = getSetAside();
    if (taken.length === 0 || (await Lodex.get(IS_USING_IMPORTED_STATE))) {
        return;
    }
    await Promise.all(
        taken.flatMap(({request, changes}) => {
            if (!request) {
                const join = (change: LodexUpdate) =>
                    change.lodexMethod === LODEX_METHOD.SET
                        ? {...change, value: joinDrafts(Lodex.getCached(change.key as LodexKey), change.value)}
                        : change;
                // What was refused may have been changed once more, and that waits here.
                return [applyUpdates([changes.filter(isMissing).map(join)], {isBeneath: true})];
            }
            if (PersistedRequests.getWriteIDs().includes(request.writeID ?? '')) {
                return [];
            }
            return [
                PersistedRequests.save({...request, accountID: getCurrentAccountID(), shown: request.shown ?? changes}).then(
                    () => undefined,
                ),
            ];
        }),
    );
    // The session may have ended anew in the meantime: what was set aside then stays.
    await Lodex.modify(SET_ASIDE_REQUESTS, (stored = []) => stored.filter((entry) => !taken.includes(entry)));
}
