/*
 * Runs a query for an account: it lists the items of the asked type, keeps those that pass status,
 * workspace, group and filters, and puts them in the order in which they are read. Before
 * filtering it settles on a currency, because limits on amounts are meant in one. That choice can
 * also be made with the found items at hand, which then have a say in it.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {amountOf, currencyOf, isKnownCurrency, merchantOf, nameOf, policyOf, reportOf, worthInDollars} from '../../books';
import {plainText} from '../../chats/chats';
import type {Call} from '../../Command';
import {personalPolicyIDOf} from '../../store/personalPolicy';
import {textOf, type Fields} from '../../store/records';
import type {World} from '../../store/World';
import {findFilterValue, matchesFilters, statusOf} from './filters';
import {listItems, withdrawalsFor, type Item} from './items';
import {descriptionOf, expenseTypeOf, plainTitleOf} from './values';

const {DATA_TYPES, GROUP_BY, SORT_ORDER, SYNTAX_FILTER_KEYS} = CONST.SEARCH;
/**
 * Digits compare by their value, so "Trip 2" comes before "Trip 10". Where only case differs, the
 * upper case comes first.
 */
const collator = new Intl.Collator('en', {usage: 'sort', sensitivity: 'variant', numeric: true, caseFirst: 'upper'});

const managerOf = ({report}: Item, world: World) => nameOf(world, report?.managerID);

/** What each column shows, so that pages arrive in the order in which they are read. */
const COLUMNS = new Map<string, (item: Item, world: World) => string | number | undefined>([
    ['merchant', ({expenses: [expense]}) => expense && merchantOf(expense).replace(CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, '')],
    ['description', ({expenses: [expense], report}) => (expense ? descriptionOf(expense) : plainText(report?.description ?? ''))],
    ['from', ({fromID}, world) => nameOf(world, fromID)],
    ['to', ({toID}, world) => nameOf(world, toID)],
    ['assignee', managerOf],
    ['category', ({expenses: [expense]}) => expense?.category],
    ['tag', ({expenses: [expense]}) => expense?.tag],
    ['amount', ({expenses: [expense]}) => expense && Math.abs(worthInDollars(amountOf(expense), currencyOf(expense)))],
    ['taxAmount', ({expenses: [expense]}) => expense && worthInDollars(-(expense.taxAmount ?? 0), currencyOf(expense))],
    ['type', ({expenses: [expense]}) => expense && expenseTypeOf(expense)],
    ['title', ({report}, world) => plainTitleOf(world, report)],
    ['in', ({report}, world) => reportOf(world, report?.parentReportID)?.reportName],
]);

export const typeOf = (query: Fields) => textOf(query.type) || DATA_TYPES.EXPENSE;

function sort(items: Item[], query: Fields, world: World): Item[] {
    const type = typeOf(query);
    // Reports and messages always stand newest first.
    const isByColumn = type === DATA_TYPES.EXPENSE || type === DATA_TYPES.TRIP || type === DATA_TYPES.TASK;
    const isByPerson = query.groupBy === GROUP_BY.FROM;
    // Grouping by sender overrides the column that was asked for. A column that COLUMNS doesn't
    // know falls back to the date of the item.
    const read = (isByColumn && COLUMNS.get(isByPerson ? 'from' : textOf(query.sortBy))) || (({date}: Item) => date);
    const direction = isByPerson || (isByColumn && query.sortOrder === SORT_ORDER.ASC) ? 1 : -1;
    // Numbers are subtracted, all else is compared as text. That includes a number beside the
    // empty text that stands for a missing value, so missing values come first in ascending order.
    const compare = (a: string | number, b: string | number) =>
        typeof a === 'number' && typeof b === 'number' ? a - b : collator.compare(String(a), String(b));
    // Values are read once per item, not in each comparison. Ties are settled by ID whatever the
    // direction, so equal items keep their places from one page to the next.
    return items
        .map((item) => ({item, value: read(item, world) ?? ''}))
        .sort((a, b) => direction * compare(a.value, b.value) || collator.compare(a.item.id, b.item.id))
        .map(({item}) => item);
}

/** What has no card or no withdrawal belongs to no such group. */
function hasGroup(item: Item, groupBy: unknown, world: World): boolean {
    if (groupBy === GROUP_BY.CARD) {
        return item.expenses.some(({cardID}) => cardID);
    }
    // Groupings other than by card or withdrawal leave nothing out here.
    return groupBy !== GROUP_BY.WITHDRAWAL_ID || withdrawalsFor(world, item).length > 0;
}

const listed = (values: unknown) => [values].flat().map(textOf).filter(Boolean);
/**
 * Gives the value that all share, else an empty text: USD and USD give USD, while USD and EUR, USD
 * and a blank, or an empty list give ''.
 */
const commonOf = ([first = '', ...others]: readonly string[]) => (others.every((other) => other === first) ? first : '');

/**
 * Sums are given, and limits meant, in the currency that is asked for, else in the one in which all that was found is paid, else in that of
 * the workspaces that are searched, of the sender's usual one, or of their personal expenses.
 */
export function currencyFor({service: {world}, accountID}: Call, query: Fields, found: readonly Item[] = []): string {
    const asked = findFilterValue(query.filters, SYNTAX_FILTER_KEYS.GROUP_CURRENCY).toUpperCase();
    const paid = commonOf(found.map(({report}) => report?.currency ?? ''));
    const currencyOfWorkspace = (policyID: string) => policyOf(world, policyID)?.outputCurrency ?? '';
    const searched = commonOf(listed(query.policyID).map(currencyOfWorkspace));
    const usual = [textOf(world.view(accountID, LODEXKEYS.NVP_ACTIVE_POLICY_ID)), personalPolicyIDOf(accountID)].map(currencyOfWorkspace);
    // The order of this list is the order of precedence. A source that has no answer, or a mixed
    // one, gives '', and the choice passes on to the next.
    return [asked, paid, searched, ...usual].find(isKnownCurrency) ?? CONST.CURRENCY.USD;
}

/** Everything that a query finds for the sender, in its order. */
export function find(call: Call, query: Fields): Item[] {
    const {world} = call.service;
    const type = typeOf(query);
    const [statuses, policyIDs] = [listed(query.status), listed(query.policyID)];
    // Whoever looks among yen means yen
    const named = [SYNTAX_FILTER_KEYS.CURRENCY, SYNTAX_FILTER_KEYS.PURCHASE_CURRENCY]
        .map((key) => findFilterValue(query.filters, key).toUpperCase())
        .find(isKnownCurrency);
    // Nothing has been found yet, so currencyFor decides without the currency of the results. The
    // map starts empty for each search and is filled while filtering, so a name is looked up once
    // per workspace and not for each item.
    const search = {...call, currency: named ?? currencyFor(call, query), newNames: new Map<string, string[]>()};
    // An empty list of statuses or workspaces excludes nothing. Since listed drops blanks, an item
    // without a report never passes when workspaces are asked for.
    const found = listItems(call, type).filter(
        (item) =>
            (statuses.length === 0 || statuses.includes(statusOf(type, item, call) ?? '')) &&
            (policyIDs.length === 0 || policyIDs.includes(item.report?.policyID ?? '')) &&
            hasGroup(item, query.groupBy, world) &&
            matchesFilters(query.filters, item, search),
    );
    return sort(found, query, world);
}
