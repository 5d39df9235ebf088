import {format, parseISO, subMonths} from 'date-fns';
import {foldText} from '@commonkit/foldText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    codesFrom,
    dayBy,
    dayToldTo,
    fieldsOf,
    findRenamed,
    loginOf,
    nameOf,
    plainTag,
    policyOf,
    tagListsIn,
    tagsOf,
    worthInDollars,
} from '../../books';
import type {Call} from '../../Command';
import {isFields, textOf} from '../../store/records';
import {lastStatementOf} from '../cards/statements';
import {reservationsOf, type Item} from './items';
import {postedOf, VALUES} from './values';

const {CATEGORY_EMPTY_VALUE, DATA_TYPES, DATE_PRESETS, REPORT_FIELD, REPORT_STATUS_NUMS, STATUS, SYNTAX_FILTER_KEYS, TAG_EMPTY_VALUE} =
    CONST.SEARCH;
const {POLICY_CATEGORIES} = LODEXKEYS.DARUZUZION;

/** A search with the currency in which its limits are meant. */
export interface Search extends Call {
    currency: string;
    /** What was found of names that workspaces have changed, which is the same for all expenses of each. */
    newNames: Map<string, string[]>;
}

/** Whether a value that a result has passes one that is asked for. */
type Test = (actual: string, wanted: string, operator: string, search: Search) => boolean;

function isWithin<Value extends string | number>(actual: Value, operator: string, first: Value, last = first): boolean {
    const results: Record<string, boolean | undefined> = {
        eq: actual >= first && actual <= last,
        gt: actual > last,
        gte: actual >= first,
        lt: actual < first,
        lte: actual <= last,
    };
    return !!results[operator];
}

const MONTHS_BACK = new Map<string, number>([
    [DATE_PRESETS.THIS_MONTH, 0],
    [DATE_PRESETS.LAST_MONTH, 1],
]);

const isDate: Test = (told, wanted, operator, {service: {world}, accountID}) => {
    if (wanted === DATE_PRESETS.NEVER || !told) {
        return wanted === DATE_PRESETS.NEVER && !told;
    }
    const actual = dayToldTo(world, accountID, told);
    const back = MONTHS_BACK.get(wanted);
    const period = back === undefined ? wanted : format(subMonths(parseISO(dayBy(world, accountID)), back), 'yyyy-MM');
    // What is no date, such as 12/20/2026, would come before or after all days. The tilde comes after every day within the period.
    return /^\d{4}(-\d\d){0,2}$/.test(period) && isWithin(actual, operator, period, `${period}~`);
};
/** An exact amount is the one that shows, whatever its currency, and whether it was spent or given back. */
const isAmount: Test = (actual, wanted, operator, {currency}) => {
    const [amount, own = currency] = actual.split(' ');
    return operator === 'eq'
        ? Math.abs(Number(amount)) === Math.abs(Number(wanted))
        : isWithin(worthInDollars(Number(amount), own), operator, worthInDollars(Number(wanted), currency));
};
const hasText: Test = (actual, wanted) => foldText(actual).includes(foldText(wanted));
const isSame: Test = (actual, wanted) => foldText(actual) === foldText(wanted);
const isSameOrEmpty =
    (names: string): Test =>
    (actual, wanted) =>
        foldText(actual) === foldText(wanted) || (!actual && names.split(',').includes(wanted));
const isOneOfIDs: Test = (actual, wanted) => !!actual && wanted.split(',').includes(actual);
/** A feed is named by its account's number and its bank. */
const isFeed: Test = (actual, wanted) => !!actual && (wanted === actual || wanted.endsWith(`_${actual}`) || actual.endsWith(`_${wanted}`));

/** Somebody is named by ID, by login, or by the start of a word of their name. */
const isPerson: Test = (actual, wanted, _operator, {service: {world}}) => {
    if (/^\d+$/.test(wanted)) {
        return actual === wanted;
    }
    const names = Number(actual) ? `${nameOf(world, Number(actual))} ${loginOf(world, Number(actual))}` : actual;
    return ` ${foldText(names)}`.includes(` ${foldText(wanted)}`);
};

const forAll = (keys: readonly string[], test: Test) => keys.map((key) => [key, test] as const);
const TESTS = new Map<string, Test>([
    ...forAll(['date', 'submitted', 'approved', 'paid', 'exported', 'posted', 'withdrawn'], isDate),
    ...forAll(['amount', 'total', 'purchaseAmount'], isAmount),
    ...forAll(['merchant', 'description', 'title', 'keyword'], hasText),
    ...forAll(['reportID', 'withdrawalID'], isOneOfIDs),
    ...forAll(CONST.USER_VALUED_FILTER_KEYS, isPerson),
    ['category', isSameOrEmpty(CATEGORY_EMPTY_VALUE)],
    ['tag', isSameOrEmpty(TAG_EMPTY_VALUE)],
    ['feed', isFeed],
]);

const FIELD_TESTS = new Map<string | undefined, Test>([
    [CONST.REPORT_FIELD_TYPES.DATE, isDate],
    [CONST.REPORT_FIELD_TYPES.LIST, isSame],
]);

/** Each feed closes its statements on a day of its own. */
function isOnLastStatement({expenses}: Item, operator: string, {service: {world}}: Call): boolean {
    return expenses.some((expense) => {
        const day = postedOf(expense).slice(0, 10);
        return !!day && isWithin(day, operator, ...lastStatementOf(world, expense));
    });
}

function readFilter(key: string, item: Item, call: Call): [values: unknown[], test: Test] {
    if (!key.startsWith(REPORT_FIELD.DEFAULT_PREFIX)) {
        return [(Object.hasOwn(VALUES, key) && VALUES[key]?.(item, call)) || [], TESTS.get(key) ?? isSame];
    }
    const spell = (name: string) => foldText(name).replace(/[\s,:<>!="“”-]+/g, '-');
    const field = (item.report ? fieldsOf(call.service.world, item.report) : []).find(
        ({name}) => spell(name) === spell(key.slice(REPORT_FIELD.DEFAULT_PREFIX.length)),
    );
    return [[field?.value ?? field?.defaultValue], FIELD_TESTS.get(field?.type) ?? hasText];
}

/**
 * What is asked for, also under the name or code that a workspace has given it since: searches are kept for long. An old name counts however
 * it was typed, as a present one does.
 */
function findNewNames(key: string, value: string, policyID: string | undefined, {service: {world}}: Call): string[] {
    const isMeant = (name: string) => foldText(plainTag(name)) === foldText(plainTag(value));
    switch (key) {
        case SYNTAX_FILTER_KEYS.CATEGORY:
            return [value, ...findRenamed(world, policyID, 'category', world.shared(`${POLICY_CATEGORIES}${policyID}`), isMeant)];
        case SYNTAX_FILTER_KEYS.TAG:
            return [
                value,
                ...tagListsIn(world, policyID).flatMap(({name, tags}) => findRenamed(world, policyID, tagsOf(name), tags, isMeant)),
            ];
        case SYNTAX_FILTER_KEYS.TAX_RATE:
            return [value, ...findRenamed(world, policyID, 'taxCode', policyOf(world, policyID)?.taxRates?.taxes ?? {}, isMeant)];
        default:
            return [value];
    }
}

function withNewNames(key: string, value: string, {report, expenses}: Item, search: Search): string[] {
    const policyID = codesFrom(search.service.world, {report, expense: expenses[0]});
    const place = [key, policyID, value].join();
    const names = search.newNames.get(place) ?? findNewNames(key, value, policyID, search);
    search.newNames.set(place, names);
    return names;
}

/** Whether a result passes the tree of filters that a client has sent. */
export function matchesFilters(node: unknown, item: Item, search: Search): boolean {
    // The group currency says in what the sums are given, and leaves nothing out.
    if (!isFields(node) || node.left === SYNTAX_FILTER_KEYS.GROUP_CURRENCY) {
        return true;
    }
    const {operator, left, right} = node;
    if (isFields(left)) {
        const isFirstMet = matchesFilters(left, item, search);
        return operator === 'or' ? isFirstMet || matchesFilters(right, item, search) : isFirstMet && matchesFilters(right, item, search);
    }
    const [values, test] = readFilter(textOf(left), item, search);
    const wanted = [right].flat().flatMap((value) => withNewNames(textOf(left), textOf(value), item, search));
    const isExclusion = operator === 'neq';
    const comparison = isExclusion ? 'eq' : textOf(operator);
    const isMet = (value: string) =>
        left === SYNTAX_FILTER_KEYS.POSTED && value === DATE_PRESETS.LAST_STATEMENT
            ? isOnLastStatement(item, comparison, search)
            : values.some((own) => test(textOf(own), value, comparison, search));
    if (isExclusion) {
        return !wanted.some(isMet);
    }
    // Every word must be found, but one of several values is enough.
    return left === SYNTAX_FILTER_KEYS.KEYWORD ? wanted.every(isMet) : wanted.some(isMet);
}

/** The value that a tree gives for a filter, unless it gives several. */
export function findFilterValue(node: unknown, key: string): string {
    if (!isFields(node)) {
        return '';
    }
    const values = [node.right].flat();
    return node.left === key && node.operator === 'eq'
        ? textOf(values.length === 1 ? values[0] : '')
        : findFilterValue(node.left, key) || findFilterValue(node.right, key);
}

export function statusOf(type: string, {report, expenses}: Item, {service: {world}, accountID}: Call): string | undefined {
    if (type === DATA_TYPES.TRIP) {
        const today = dayBy(world, accountID);
        return expenses.flatMap(reservationsOf).some(({end}) => textOf(end.date) >= today) ? STATUS.TRIP.CURRENT : STATUS.TRIP.PAST;
    }
    if (!report) {
        return STATUS.EXPENSE.UNREPORTED;
    }
    if (type === DATA_TYPES.TASK) {
        return report.statusNum === REPORT_STATUS_NUMS.approved ? STATUS.TASK.COMPLETED : STATUS.TASK.OUTSTANDING;
    }
    // An invoice keeps the open status while it waits to be paid.
    return Object.keys(REPORT_STATUS_NUMS).find((name) => REPORT_STATUS_NUMS[name] === (report.statusNum || report.stateNum || 0));
}
