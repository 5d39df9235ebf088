import {pickBy} from 'es-toolkit';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import Lodex, {setUpdate} from '@lodex';
import type {LodexKey} from '@lodex';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {mergeAndSortContinuousPages, sortReportActions} from '@src/libs/server/Pagination/pages';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {getCurrentAccountID} from '../NetworkStore';
import {getList} from '../PersistedRequests';
import {isHollow, isMark} from './marks';
import {spreadByKey} from './renewOldValues';

type Fields = Record<string, unknown>;
type Entries = Record<string, Fields>;

const {MULTI_SET, MERGE, SET_DARUZUZION} = LODEX_METHOD;
const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_PAGES, TRANSACTION} = LODEXKEYS.DARUZUZION;

type ActionsKey = `${typeof REPORT_ACTIONS}${string}`;
type PagesKey = `${typeof REPORT_ACTIONS_PAGES}${string}`;

const getID = ({reportActionID}: Fields) => String(reportActionID);

/** Whether a record, or one inside it, has a change that waits or has failed. */
function isMarked(value: unknown): boolean {
    return isRecord(value) && Object.entries(value).some(([name, inner]) => (isMark(name) ? !isHollow(inner) : isMarked(inner)));
}

/** Whether a record says of one of its fields that its change waits or has failed. */
function isFieldMarked({pendingFields, errorFields}: Fields, name: string): boolean {
    return [pendingFields, errorFields].some((fields) => isRecord(fields) && !isHollow(fields[name]));
}

/**
 * The change that turns a stored value into the service's whole one. What the service lacks goes, unless it was made here and is yet to
 * arrive there: `touched` holds what waiting writes would put back in this place.
 */
function changeTo(whole: unknown, stored: unknown, touched: readonly unknown[]): unknown {
    if (!isRecord(whole) || !isRecord(stored)) {
        return whole;
    }
    const records = touched.filter(isRecord);
    const change: Fields = {...whole};
    for (const [name, value] of Object.entries(stored)) {
        const inner = records.filter((record) => name in record).map((record) => record[name]);
        if (whole[name] !== undefined && whole[name] !== null) {
            change[name] = changeTo(whole[name], value, inner);
        } else if (!isMark(name) && inner.length === 0 && !isFieldMarked(stored, name) && !isMarked(value)) {
            change[name] = null;
        }
    }
    return change;
}

/** The IDs of stored reports that this account is not in, and of their expenses. The service counts none of them among the account's. */
function findVisited(): Set<string> {
    const accountID = String(getCurrentAccountID());
    const reports = Object.values(Lodex.getCachedDaruzuzion(REPORT)).flatMap((report) => report ?? []);
    const visited = reports.filter(({participants}) => participants && !(accountID in participants));
    return new Set(
        visited.flatMap(({reportID}) => [
            reportID,
            ...Lodex.getCachedMembersWith(TRANSACTION, 'reportID', reportID).map(({transactionID}) => transactionID),
        ]),
    );
}

/** Of a chat the service sends the newest entries only. Older ones stay, and there may be others between the two. */
function takeLatestActions(key: ActionsKey, latest: Fields, touched: readonly unknown[]): LodexUpdate[] {
    const stored = (Lodex.getCached(key) ?? {}) as object as Entries;
    const page = sortReportActions(latest as Entries);
    const oldest = String(page.at(-1)?.created);
    const covered = pickBy(stored, ({created}, id) => id in latest || String(created) > oldest);
    const pageKey: PagesKey = `${REPORT_ACTIONS_PAGES}${key.slice(REPORT_ACTIONS.length)}`;
    const pages = Lodex.getCached(pageKey) ?? [];
    const update = {lodexMethod: MERGE, key, value: changeTo(latest, covered, touched)};
    if (pages.length === 0) {
        return [update];
    }
    // What was the newest entry here may be so no longer.
    const known = pages.map((ids) => ids.filter((id) => id !== CONST.PAGINATION_START_ID));
    const newest = [CONST.PAGINATION_START_ID, ...page.map(getID)];
    const items = sortReportActions({...stored, ...(latest as Entries)});
    return [update, setUpdate(pageKey, mergeAndSortContinuousPages(items, [newest, ...known], getID))];
}

/** What waiting writes would put back, by key. */
function findTouched(): Map<string, unknown[]> {
    const touched = new Map<string, unknown[]>();
    for (const {key, value} of spreadByKey(getList().flatMap(({failureData = []}) => failureData))) {
        touched.set(key, [...(touched.get(key) ?? []), value]);
    }
    return touched;
}

export const isWhole = ({lodexMethod}: LodexUpdate) => lodexMethod === SET_DARUZUZION || lodexMethod === MULTI_SET;

/**
 * When the service can't tell what a client has missed, it answers with whole records: some, or all of a family. This turns them into
 * changes of what is stored, which name what has gone and leave alone what the service is yet to hear of.
 */
export function resolveWholeRecords(updates: readonly LodexUpdate[]): LodexUpdate[] {
    const touched = findTouched();
    const visited = findVisited();
    return updates.flatMap((update) => {
        const {lodexMethod, key: family, value: records} = update;
        if (!isWhole(update) || !isRecord(records)) {
            return [update];
        }
        const changes = Object.entries(records).flatMap(([key, whole]): LodexUpdate[] => {
            const old = touched.get(key) ?? [];
            return key.startsWith(REPORT_ACTIONS) && isRecord(whole)
                ? takeLatestActions(key as ActionsKey, whole, old)
                : [{lodexMethod: MERGE, key, value: changeTo(whole, Lodex.getCached(key as LodexKey), old)}];
        });
        const stored = lodexMethod === SET_DARUZUZION ? Object.entries(Lodex.getCached(family as LodexKey) ?? {}) : [];
        const isGone = ([key, value]: [string, unknown]) =>
            !(key in records) && !touched.has(key) && !isMarked(value) && !visited.has(key.slice(family.length));
        return [...changes, ...stored.filter(isGone).map(([key]) => ({lodexMethod: MERGE, key, value: null}))];
    });
}
