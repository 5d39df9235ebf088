import {omit, pickBy} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex, {setUpdate} from '@lodex';
import type {LodexKey} from '@lodex';
import {mergeChanges} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {addPage, sortReportActions} from '@src/libs/server/Pagination/pages';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getCurrentAccountID} from '../NetworkStore';
import {keepReportsOfRefused} from './keepReportsOfRefused';
import {isHollow, isMark, isNeverMade} from './marks';
import {isMadeForRefused, isRefused} from './refusedRecords';
import {spreadByKey} from './spreadByKey';

type Fields = Record<string, unknown>;
type Entries = Record<string, Fields>;

const {MULTI_SET, MERGE, SET, SET_DARUZUZION} = LODEX_METHOD;
const {POLICY, REPORT, REPORT_ACTIONS, REPORT_ACTIONS_PAGES, REPORT_DRAFT_COMMENT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** What other records are listed under, by its ID. */
const HOMES = [POLICY, REPORT, TRANSACTION];

type PagesKey = `${typeof REPORT_ACTIONS_PAGES}${string}`;

const getID = ({reportActionID}: Fields) => String(reportActionID);

/** Whether a record says of one of its fields that its change has failed. */
const isFieldMarked = ({errorFields}: Fields, name: string): boolean => isRecord(errorFields) && !isHollow(errorFields[name]);

/**
 * The change that turns a stored value into the service's whole one. What the service lacks goes, unless it was refused and says so. With
 * `isMadeSince` the record itself was refused, and so says nothing more.
 */
function changeTo(whole: unknown, stored: unknown, isMadeSince = false): unknown {
    if (!isRecord(whole) || !isRecord(stored)) {
        return whole;
    }
    const changes: Array<[string, unknown]> = [];
    for (const [name, value] of Object.entries(stored)) {
        // Categories and tags bear any name, also "constructor".
        const given = Object.hasOwn(whole, name) ? whole[name] : undefined;
        if (given !== undefined && given !== null && !isRecord(given)) {
            continue;
        }
        if (isRecord(given)) {
            changes.push([name, changeTo(given, value)]);
        } else if (isMark(name) ? isMadeSince : !isFieldMarked(stored, name) && !isRefused(value)) {
            changes.push([name, null]);
        }
    }
    return changes.length > 0 ? {...whole, ...Object.fromEntries(changes)} : whole;
}

/** Whether a record is there for what the service has refused. A workspace or a report is more than a member whom it has refused there. */
const isFailed = (key: string) =>
    ([POLICY, REPORT].some((family) => key.startsWith(family)) ? isNeverMade : isRefused)(Lodex.getStored(key as LodexKey));

/** Whether a report is only visited, holds a draft, or was made for something that the service has refused. */
function isReportKept(report: Report | undefined): boolean {
    if (!report) {
        return false;
    }
    const {reportID, participants} = report;
    return (
        (!!participants && !(String(getCurrentAccountID()) in participants)) ||
        !!Lodex.getCached(`${REPORT_DRAFT_COMMENT}${reportID}`) ||
        isMadeForRefused(report) ||
        Lodex.getCachedMembersWith(TRANSACTION, 'reportID', reportID).some(isRefused)
    );
}

/**
 * Whether the workspace, report or expense of this ID stays, with all that is listed under it, although the service does not count it
 * among the account's. What is given comes with all that is listed under it, and a report with its expenses.
 */
function isKept(id: string, given: Pick<ReadonlySet<string>, 'has'>): boolean {
    if (HOMES.some((family) => given.has(`${family}${id}`))) {
        return false;
    }
    const reportID = Lodex.getStored(`${TRANSACTION}${id}`)?.reportID;
    return (
        HOMES.some((family) => isFailed(`${family}${id}`)) ||
        isReportKept(Lodex.getStored(`${REPORT}${id}`)) ||
        (!given.has(`${REPORT}${reportID}`) && isReportKept(Lodex.getStored(`${REPORT}${reportID}`)))
    );
}

/** Of a chat the service sends the newest entries only. It says nothing of older ones. */
function pickCovered(stored: unknown, latest: Entries): Fields {
    const oldest = String(sortReportActions(latest).at(-1)?.created);
    return pickBy((stored ?? {}) as Entries, ({created}, id) => id in latest || String(created) > oldest);
}

/** Between the newest entries of a chat and those that are stored there may be others. */
function findNewestPages(whole: readonly LodexUpdate[]): LodexUpdate[] {
    return spreadByKey(whole).flatMap(({key, value}) => {
        const pageKey: PagesKey = `${REPORT_ACTIONS_PAGES}${key.slice(REPORT_ACTIONS.length)}`;
        const pages = key.startsWith(REPORT_ACTIONS) ? Lodex.getCached(pageKey) : undefined;
        if (!pages?.length || !isRecord(value)) {
            return [];
        }
        const newest = [CONST.PAGINATION_START_ID, ...sortReportActions(value as Entries).map(getID)];
        const items = sortReportActions({...(Lodex.getCached(key as LodexKey) as object), ...(value as Entries)});
        return [setUpdate(pageKey, addPage(items, pages, newest, getID))];
    });
}

export const isWhole = ({lodexMethod}: LodexUpdate) => lodexMethod === SET_DARUZUZION || lodexMethod === MULTI_SET;

/**
 * What is left of changes that the service has taken in, once whole records tell how things stand. These say nothing of what is only
 * visited, nor of older entries of a chat.
 */
export function withoutTold(changes: readonly LodexUpdate[], updates: readonly LodexUpdate[]): LodexUpdate[] {
    const whole = updates.filter(isWhole);
    const given = new Map(spreadByKey(whole).map(({key, value}) => [key, value]));
    const families = whole.flatMap(({lodexMethod, key}) => (lodexMethod === SET_DARUZUZION ? key : []));
    const isGone = (key: string) =>
        !given.has(key) && families.some((family) => key.startsWith(family) && !isKept(key.slice(family.length), given));
    return changes.flatMap((change) => {
        const {key, value} = change;
        const told = given.get(key);
        if (!key.startsWith(REPORT_ACTIONS)) {
            return given.has(key) || isGone(key) ? [] : [change];
        }
        if (isGone(key.replace(REPORT_ACTIONS, REPORT))) {
            return [];
        }
        if (!isRecord(told) || !isRecord(value)) {
            return [change];
        }
        const covered = pickCovered(mergeChanges([value], Lodex.getStored(key as LodexKey)).result, told as Entries);
        return [{...change, value: omit(value, Object.keys(covered))}];
    });
}

/** Takes whole records for parts: when the client has heard later news, what they lack may just be newer. */
export function mergeWholeRecords(updates: readonly LodexUpdate[]): LodexUpdate[] {
    const merged = updates.flatMap((update) =>
        isWhole(update) ? spreadByKey([update]).map(({key, value}) => ({lodexMethod: MERGE, key, value})) : [update],
    );
    return [...merged, ...findNewestPages(updates.filter(isWhole))];
}

/**
 * The threads whose entries these changes take away, and put on no other report. They go too, also with a draft: that goes on in the
 * report above.
 */
function findEndedThreads(changes: readonly LodexUpdate[]): Set<unknown> {
    const entries = changes.flatMap(({key, value}) =>
        key.startsWith(REPORT_ACTIONS) && isRecord(value) ? Object.entries(value).map(([id, entry]) => ({key, id, entry})) : [],
    );
    const ended = new Set<unknown>(
        entries.flatMap(({key, id, entry}) =>
            entry === null ? (Lodex.getStored(key as `${typeof REPORT_ACTIONS}1`)?.[id]?.childReportID ?? []) : [],
        ),
    );
    entries.forEach(({entry}) => isRecord(entry) && ended.delete(entry.childReportID));
    return ended;
}

/** The entries that are stored of chats which the service has given up. It may still name single ones, from which other chats hang. */
function findEntriesOfGone(updates: readonly LodexUpdate[], isLeft: (id: string) => boolean): LodexUpdate[] {
    const reports = updates.find(({lodexMethod, key}) => lodexMethod === SET_DARUZUZION && key === REPORT)?.value;
    const named = new Set(spreadByKey(updates).map(({key}) => key));
    const entries = isRecord(reports) ? Object.entries(Lodex.getStored(REPORT_ACTIONS) ?? {}) : [];
    return entries.flatMap(([key, actions]) => {
        const id = key.slice(REPORT_ACTIONS.length);
        const isKnown = named.has(key) || named.has(`${REPORT}${id}`) || isLeft(id) || isRefused(actions);
        return isKnown ? [] : [key, `${REPORT_ACTIONS_PAGES}${id}`].map((gone) => ({lodexMethod: MERGE, key: gone, value: null}));
    });
}

/** Whether an entry holds nothing but words, which go on in a composer when their chat goes. A file, a task or an expense can't. */
const isOfWords = ({actionName, isAttachmentOnly, isAttachmentWithText, originalMessage}: ReportAction) =>
    actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT &&
    !isAttachmentOnly &&
    !isAttachmentWithText &&
    !(isRecord(originalMessage) && originalMessage.taskReportID);

/**
 * The entries of a chat that is new to the service, with those for which it has refused to begin the same chat before, and those that were
 * refused in a chat that went and comes back at once.
 */
function withRefusedEntries(update: LodexUpdate, gone: ReadonlySet<string>): LodexUpdate {
    const {lodexMethod, key, value} = update;
    if (lodexMethod !== SET || !key.startsWith(REPORT_ACTIONS) || !isRecord(value)) {
        return update;
    }
    const stored = Lodex.getStored(key as `${typeof REPORT_ACTIONS}1`) ?? {};
    return {...update, value: {...pickBy(stored, (entry) => isRefused(entry) && !(entry && gone.has(key) && isOfWords(entry))), ...value}};
}

/**
 * When the service can't tell what a client has missed, it answers with whole records: some, or all of a family. This turns them into
 * changes of what is stored, which name what has gone. What comes in just before them is in `earlier`.
 */
export function resolveWholeRecords(updates: readonly LodexUpdate[], earlier: readonly LodexUpdate[] = []): readonly LodexUpdate[] {
    const ends = spreadByKey([...earlier, ...updates]).filter(({value}) => value === null);
    const endedKeys = new Set(ends.map(({key}) => key));
    const given = updates.flatMap((update) => {
        if (!isWhole(update) || !isRecord(update.value)) {
            return [withRefusedEntries(update, endedKeys)];
        }
        return Object.entries(update.value).map(([key, whole]): LodexUpdate => {
            const known: unknown = Lodex.getStored(key as LodexKey);
            const covered = key.startsWith(REPORT_ACTIONS) && isRecord(whole) ? pickCovered(known, whole as Entries) : known;
            return {lodexMethod: MERGE, key, value: changeTo(whole, covered, isNeverMade(known))};
        });
    });
    const ended = findEndedThreads(given);
    const told = new Set([...given.map(({key}) => key), ...Array.from(ended, (id) => `${REPORT}${String(id)}`)]);
    const isLeft = (id: string) => isKept(id, told);
    const gone = updates.flatMap(({lodexMethod, key: family, value: records}) => {
        const stored = lodexMethod === SET_DARUZUZION && isRecord(records) ? Object.keys(Lodex.getStored(family as LodexKey) ?? {}) : [];
        return stored
            .filter((key) => !(key in (records as Fields)) && !isFailed(key) && !isLeft(key.slice(family.length)))
            .map((key): LodexUpdate => ({lodexMethod: MERGE, key, value: null}));
    });
    return keepReportsOfRefused([...given, ...gone, ...findEntriesOfGone(updates, isLeft), ...findNewestPages(updates.filter(isWhole))]);
}
