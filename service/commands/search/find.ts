import CONST from '@src/constants/CONST';
import {merchantOf, nameOf, reportOf} from '../../books';
import {plainText} from '../../chats/chats';
import type {Call} from '../../Command';
import {textOf, type Fields} from '../../store/records';
import type {World} from '../../store/World';
import {matchesFilters, statusOf} from './filters';
import {listItems, spentOn, withdrawalFor, type Item} from './items';
import {descriptionOf, expenseTypeOf} from './values';

const {DATA_TYPES, GROUP_BY, SORT_ORDER} = CONST.SEARCH;
const collator = new Intl.Collator('en', {usage: 'sort', sensitivity: 'variant', numeric: true, caseFirst: 'upper'});

const managerOf = ({report}: Item, world: World) => nameOf(world, report?.managerID);

/** What each column shows, so that pages arrive in the order in which they are read. */
const COLUMNS = new Map<string, (item: Item, world: World) => string | number | undefined>([
    ['merchant', ({expenses: [expense]}) => expense && merchantOf(expense).replace(CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, '')],
    ['description', ({expenses: [expense], report}) => (expense ? descriptionOf(expense) : plainText(report?.description ?? ''))],
    ['from', ({fromID}, world) => nameOf(world, fromID)],
    ['to', (item, world) => (item.report?.stateNum ? managerOf(item, world) : '')],
    ['assignee', managerOf],
    ['category', ({expenses: [expense]}) => expense?.category],
    ['tag', ({expenses: [expense]}) => expense?.tag],
    ['amount', ({expenses: [expense], report}) => expense && spentOn(expense, report)],
    ['taxAmount', ({expenses: [expense]}) => expense?.taxAmount ?? 0],
    ['type', ({expenses: [expense]}) => expense && expenseTypeOf(expense)],
    ['title', ({report}) => plainText(report?.reportName ?? '')],
    ['in', ({report}, world) => reportOf(world, report?.parentReportID)?.reportName],
]);

export const typeOf = (query: Fields) => textOf(query.type) || DATA_TYPES.EXPENSE;

function sort(items: Item[], query: Fields, world: World): Item[] {
    const type = typeOf(query);
    // Reports and messages always stand newest first.
    const isByColumn = type === DATA_TYPES.EXPENSE || type === DATA_TYPES.TRIP || type === DATA_TYPES.TASK;
    const read = (isByColumn && COLUMNS.get(textOf(query.sortBy))) || (({date}: Item) => date);
    const direction = isByColumn && query.sortOrder === SORT_ORDER.ASC ? 1 : -1;
    const compare = (a: string | number, b: string | number) =>
        typeof a === 'number' && typeof b === 'number' ? Math.abs(a) - Math.abs(b) : collator.compare(String(a), String(b));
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
    return groupBy !== GROUP_BY.WITHDRAWAL_ID || !!withdrawalFor(world, item);
}

/** Everything that a query finds for the sender, in its order. */
export function find(call: Call, query: Fields): Item[] {
    const {world} = call.service;
    const type = typeOf(query);
    const listed = (values: unknown) => [values].flat().map(textOf).filter(Boolean);
    const [statuses, policyIDs] = [listed(query.status), listed(query.policyID)];
    const found = listItems(call, type).filter(
        (item) =>
            (statuses.length === 0 || statuses.includes(statusOf(type, item) ?? '')) &&
            (policyIDs.length === 0 || policyIDs.includes(item.report?.policyID ?? '')) &&
            hasGroup(item, query.groupBy, world) &&
            matchesFilters(query.filters, item, call),
    );
    return sort(found, query, world);
}
