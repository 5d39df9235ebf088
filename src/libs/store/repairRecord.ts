import {isPlainObject, mapValues, omitBy} from 'es-toolkit';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

/** Gives what is usable of a value: the value itself when all is well, nothing when none of it is. Null removes, so it always passes. */
type Shape = (value: unknown) => unknown;

const isAbsent = (value: unknown) => value === null || value === undefined;
const check = (shape: Shape, value: unknown) => (isAbsent(value) ? value : shape(value));

const text: Shape = (value) => (typeof value === 'string' ? value : undefined);

function members(shapeOf: (name: string) => Shape | undefined): Shape {
    return (value) => {
        if (!isPlainObject(value)) {
            return undefined;
        }
        const repair = (member: unknown, name: PropertyKey) => {
            const shape = shapeOf(String(name));
            return shape ? check(shape, member) : member;
        };
        for (const name in value) {
            if (!Object.is(repair(value[name], name), value[name])) {
                return omitBy(mapValues(value, repair), (member) => member === undefined);
            }
        }
        return value;
    };
}

function record(shapes: Record<string, Shape>): Shape {
    const fields = Object.entries(shapes);
    const shapeOf = new Map(fields);
    const repair = members((name) => shapeOf.get(name));
    // Every stored record passes here when the client starts, and nearly all are sound: only the named fields of those are looked at.
    return (value) =>
        isPlainObject(value) && fields.every(([name, shape]) => Object.is(check(shape, value[name]), value[name])) ? value : repair(value);
}

const tableOf = (shape: Shape) => members(() => shape);
const texts = (...names: string[]) => Object.fromEntries(names.map((name) => [name, text]));

function listOf(shape: Shape): Shape {
    return (value) => {
        if (!Array.isArray(value)) {
            return undefined;
        }
        const items = value.map((item: unknown) => check(shape, item)).filter((item) => !isAbsent(item));
        return items.length === value.length && items.every((item, index) => item === value[index]) ? value : items;
    };
}

const fragment = record(texts('html', 'text'));
const message: Shape = (value) => (Array.isArray(value) ? listOf(fragment) : fragment)(value);
const request: Shape = (value) => (isPlainObject(value) && typeof value.command === 'string' ? value : undefined);

/** An earlier version kept a list for each author. */
const joinAuthors = (lists: object): unknown[] =>
    Object.entries(lists).flatMap(([author, entries]: [string, unknown]) =>
        Array.isArray(entries) ? entries.filter(isPlainObject).map((entry) => ({...entry, author})) : [],
    );
const setAside: Shape = (value) => listOf(record(texts('author')))(isPlainObject(value) ? joinAuthors(value) : value);

/** An empty one says no more than that the service had none at hand, and must not take the place of what is known. */
const filled: Shape = (value) => (isPlainObject(value) && Object.keys(value).length > 0 ? value : undefined);

const {DARUZUZION} = LODEXKEYS;

/** What rules read outside of any screen, such as for the inbox's order or the queue, where no error boundary helps. */
const SHAPES = new Map<string, Shape>([
    [LODEXKEYS.CURRENCY_LIST, filled],
    [LODEXKEYS.PERSONAL_DETAILS_LIST, tableOf(record(texts('login', 'displayName', 'firstName', 'lastName', 'pronouns')))],
    [LODEXKEYS.PERSISTED_REQUESTS, listOf(request)],
    [LODEXKEYS.SET_ASIDE_REQUESTS, setAside],
    [LODEXKEYS.ACTIVE_CLIENTS, listOf(text)],
    [
        DARUZUZION.REPORT,
        record({
            ...texts('reportName', 'description', 'policyName', 'lastMessageText', 'lastMessageHtml'),
            ...texts('lastVisibleActionCreated', 'lastReadTime'),
            participants: tableOf(record({})),
        }),
    ],
    [DARUZUZION.REPORT_ACTIONS, tableOf(record({...texts('actionName', 'created'), message, originalMessage: record(texts('html'))}))],
    [DARUZUZION.REPORT_ACTIONS_PAGES, listOf(listOf(text))],
    [DARUZUZION.REPORT_DRAFT_COMMENT, text],
    [DARUZUZION.POLICY, record({...texts('name', 'owner', 'outputCurrency'), employeeList: tableOf(record({}))})],
    [DARUZUZION.TRANSACTION, record(texts('merchant', 'modifiedMerchant', 'category', 'tag', 'currency', 'created'))],
    [DARUZUZION.TRANSACTION_VIOLATIONS, listOf(record({}))],
]);

/** A record, or a change of one, without the parts that are not of their type. */
export function repairRecord(key: string, value: unknown): unknown {
    const shape = SHAPES.get(key) ?? SHAPES.get(key.slice(0, key.indexOf('_') + 1));
    return shape ? check(shape, value) : value;
}

/** The same for what is to lie in the store. An account has thousands of expenses with nothing wrong: they need no record that says so. */
export function repairStored(key: string, value: unknown): unknown {
    const repaired = repairRecord(key, value);
    return Array.isArray(repaired) && repaired.length === 0 && key.startsWith(DARUZUZION.TRANSACTION_VIOLATIONS) ? null : repaired;
}

/** The same for a list of changes. One of which nothing is usable is left out. */
export function repairUpdates(updates: readonly LodexUpdate[], repair = repairRecord): LodexUpdate[] {
    return updates.flatMap((update) => {
        const {lodexMethod, key, value} = update;
        const isOfOneKey = lodexMethod === LODEX_METHOD.MERGE || lodexMethod === LODEX_METHOD.SET;
        const repaired =
            isOfOneKey && typeof key === 'string'
                ? repair(key, value)
                : check(
                      members((name) => (member) => repair(name, member)),
                      value,
                  );
        if (repaired === value) {
            return [update];
        }
        return repaired === undefined ? [] : [{...update, value: repaired}];
    });
}
