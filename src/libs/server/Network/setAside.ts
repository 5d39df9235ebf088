import {isEqual, pick, pickBy} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex from '@lodex';
import type {LodexKey} from '@lodex';
import {isRecord} from '@lodex/values';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {applyUpdates} from './applyUpdates';
import {getCurrentAccountID} from './NetworkStore';
import * as PersistedRequests from './PersistedRequests';
import {isOfWords} from './waitingWrites/wholeRecords';

const {ACCOUNT, SESSION, SET_ASIDE_REQUESTS} = LODEXKEYS;
const {REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = LODEXKEYS.DARUZUZION;

/** They change nothing, and a new session sends its own. */
const NOT_WORTH_KEEPING = new Set<string>([WRITE_COMMANDS.OPEN_APP, WRITE_COMMANDS.RECONNECT_APP, WRITE_COMMANDS.PUSHER_PING]);

/** What somebody did on another's behalf must never leave under that person's own session. */
function getAuthor(): string | undefined {
    const {accountID, authTokenType = ''} = Lodex.getCached(SESSION) ?? {};
    const delegate = Lodex.getCached(ACCOUNT)?.delegatedAccess?.delegate ?? '';
    return accountID ? `${accountID}${authTokenType}${delegate && ` by ${delegate}`}` : undefined;
}

/** Messages that the service has refused, and that nobody else knows. */
const getRefusedMessages = () =>
    Object.keys(Lodex.getCached(REPORT_ACTIONS) ?? {}).flatMap((key) => {
        const messages = pickBy(
            Lodex.getStored(key as `${typeof REPORT_ACTIONS}1`) ?? {},
            (action) => !!action.isOptimisticAction && !!action.errors && isOfWords(action),
        );
        return Object.keys(messages).length > 0 ? [{lodexMethod: LODEX_METHOD.MERGE, key, value: messages}] : [];
    });

/** What stands in composers and in messages that are being edited, or were refused. */
function getDrafts(): LodexUpdate[] {
    const drafts = [REPORT_DRAFT_COMMENT, REPORT_ACTIONS_DRAFTS].flatMap((family) => Object.entries(Lodex.getCached(family) ?? {}));
    return [
        ...drafts.flatMap(([key, draft]) =>
            Object.keys(draft ?? {}).length > 0 ? [{lodexMethod: LODEX_METHOD.SET, key, value: draft}] : [],
        ),
        ...getRefusedMessages(),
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
 * Keeps the unsent writes and the drafts for their author, before the store is emptied although the user has not given them up. Says
 * whether there were any writes.
 */
export async function setWritesAside(): Promise<boolean> {
    const author = getAuthor();
    if (!author) {
        return false;
    }
    const kept = new Set<string | undefined>();
    const findNew = () => PersistedRequests.getList().filter(({command, writeID}) => !NOT_WORTH_KEEPING.has(command) && !kept.has(writeID));
    await PersistedRequests.refresh();
    let drafts: LodexUpdate[] = [];
    // Storing a receipt takes its time, in which more may be written, and what was a draft be sent.
    do {
        const [writes, oldDrafts] = [findNew(), drafts];
        writes.forEach(({writeID}) => kept.add(writeID));
        drafts = getDrafts();
        const entries = [...writes.map((request) => ({request, changes: []})), ...(drafts.length > 0 ? [{changes: drafts}] : [])];
        await Lodex.modify(SET_ASIDE_REQUESTS, (stored) => {
            const earlier = (stored?.[author] ?? []).filter(({request, changes}) => request || !isEqual(changes, oldDrafts));
            return entries.length > 0 ? {...stored, [author]: [...earlier, ...entries]} : undefined;
        });
    } while (findNew().length > 0);
    return kept.size > 0;
}

/** Shows and queues again what was set aside for the one who is signed in now. */
export async function takeWritesUp(): Promise<void> {
    const author = getAuthor();
    const authors = author ? [author, ...(Lodex.getCached(SESSION)?.formerAccountIDs ?? []).map(String)] : [];
    const taken = pick(Lodex.getCached(SET_ASIDE_REQUESTS) ?? {}, authors);
    const writes = Object.values(taken).flat();
    if (writes.length === 0) {
        return;
    }
    await Promise.all(
        writes.flatMap(({request, changes}) => {
            if (!request) {
                const join = (change: LodexUpdate) =>
                    change.lodexMethod === LODEX_METHOD.SET
                        ? {...change, value: joinDrafts(Lodex.getCached(change.key as LodexKey), change.value)}
                        : change;
                return [applyUpdates([changes.map(join)])];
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
    // The session may have ended anew in the meantime: what was set aside then stands behind the rest, and stays.
    await Lodex.modify(SET_ASIDE_REQUESTS, (stored) => {
        const left = Object.entries(stored ?? {}).map(([name, entries]) => [name, entries.slice(taken[name]?.length ?? 0)] as const);
        return Object.fromEntries(left.filter(([, entries]) => entries.length > 0));
    });
}
