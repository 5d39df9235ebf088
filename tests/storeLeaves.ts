/*
 * Takes the client's store apart for comparison, puts it back to an earlier state, and works out
 * what a fresh start would hold. `readStore` and `readFreshStart` both give records by key;
 * `leavesOf` flattens these, so that `changedPaths` can name single differing values.
 */
import Lodex from '@lodex';
import {mergeChanges} from '@lodex/merge';
import {joinIntoBatch, valueOf} from '@lodex/updateBatch';
import {isRecord} from '@lodex/values';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {TestClient} from '../service/TestClient';
import {getService} from './signedInClient';

export type Records = Map<string, unknown>;

/** Every plain value by its path, such as `policy_1/taxRates/name`. Nulls, empty records and empty lists have none. */
export type Leaves = Map<string, unknown>;

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** What the road to the service keeps for itself. */
const MACHINERY = new Set<string>([
    LODEXKEYS.NETWORK,
    LODEXKEYS.ACTIVE_CLIENTS,
    LODEXKEYS.PERSISTED_REQUESTS,
    LODEXKEYS.QUEUE_FLUSHED_DATA,
    LODEXKEYS.CONTINUED_CHATS,
    LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT,
    ...Object.values(LODEXKEYS.DERIVED),
]);

/**
 * A record `a` of `{b: [5, null]}` gives one leaf, `a/b/0` with 5: list items go by their index.
 */
export function leavesOf(records: Records): Leaves {
    const leaves: Leaves = new Map();
    const visit = (value: unknown, path: string) => {
        if (isRecord(value) || Array.isArray(value)) {
            Object.entries(value).forEach(([name, inner]) => visit(inner, `${path}/${name}`));
        } else if (value !== null && value !== undefined) {
            leaves.set(path, value);
        }
    };
    records.forEach(visit);
    return leaves;
}

/**
 * Compares with `!==`: plain values by content, but objects by identity. Whole records that are
 * equal yet built anew therefore count as changed. A path that one side lacks reads as undefined
 * there.
 */
export function changedPaths(one: Map<string, unknown>, other: Map<string, unknown>): string[] {
    return [...new Set([...one.keys(), ...other.keys()])].filter((path) => one.get(path) !== other.get(path));
}

export async function readStore(): Promise<Records> {
    const keys = [...(await Lodex.getAllKeys())].filter((key) => !MACHINERY.has(key));
    return new Map(keys.map((key) => [key, Lodex.getCached(key as never)]));
}

/**
 * Writes only the records that differ. Those added since `records` was read are set to null; the
 * keys in `MACHINERY` are left out of the reading, so they aren't reset for being new.
 */
export async function putStoreBack(records: Records) {
    const keys = changedPaths(records, await readStore());
    await Lodex.multiSet(Object.fromEntries(keys.map((key) => [key, records.get(key) ?? null])));
}

/**
 * What the signed-in person would get on a new device. Older entries of a chat, and those of `keys` that only a page asks for, are
 * taken from the service's records.
 */
export async function readFreshStart(keys: Iterable<string> = []): Promise<Records> {
    const service = getService();
    const {authToken = '', email = ''} = Lodex.getCached(LODEXKEYS.SESSION) ?? {};
    const {lodexData} = await new TestClient(service).send('OpenApp', {authToken});
    const records: Records = new Map();
    const {familySets, keys: updates} = joinIntoBatch(lodexData, () => {});
    familySets.flatMap(([, members]) => Object.entries(members)).forEach(([key, value]) => records.set(key, value));
    for (const [key, update] of updates) {
        // A set gives the whole value; otherwise the changes are merged with each other, without
        // an earlier value.
        records.set(key, update.isSet ? valueOf(update) : mergeChanges(update.changes).result);
    }
    const given = [...records.keys()];
    // If the answer holds any member of a family, it decides for that family: a key of it that is
    // missing stays missing, and isn't filled in from the service.
    const familiesGiven = Object.values(LODEXKEYS.DARUZUZION).filter((family) => given.some((key) => key.startsWith(family)));
    for (const key of keys) {
        if (!records.has(key) && !familiesGiven.some((family) => key.startsWith(family))) {
            records.set(key, service.record(email, key));
        }
    }
    // Replaces even the entries that came with the answer, for each chat it gave. Chats added
    // through `keys` aren't in `given`.
    for (const key of given.filter((name) => name.startsWith(REPORT))) {
        const actionsKey = key.replace(REPORT, REPORT_ACTIONS);
        records.set(actionsKey, service.record(email, actionsKey));
    }
    return records;
}
