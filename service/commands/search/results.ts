/*
 * Answers a search with one snapshot: the page of results that was asked for and the records
 * around them. `search` reads the query, lets `find` collect the items, has `cut` split them into
 * pieces that must stay whole, and takes a page from these pieces. `recordsOf` then turns the page
 * into records keyed as in the client's store, viewed as the calling account. Currency and totals
 * are worked out from all that was found, while the records cover the page alone. A first page may
 * also be noted among the account's recent searches.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../access';
import {convert, currencyOf, reportOf} from '../../books';
import {timeNow} from '../../store/clock';
import type {Answer, Call} from '../../Command';
import {entryAbove, mayRead} from '../../store/reading';
import {fieldsAt, isFields, mergeUpdate, setUpdate, textOf, type Fields} from '../../store/records';
import {mayDelete} from '../expenses/changing/removing';
import {ownChatOf} from '../expenses/creating/tracked';
import {currencyFor, find, typeOf} from './find';
import {spentOn, withdrawalOf, withdrawalOfExpense, type Item} from './items';

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, SNAPSHOT, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {DATA_TYPES, GROUP_BY, RESULTS_PAGE_SIZE} = CONST.SEARCH;
/** How many results of a page a group takes the place of. */
const GROUP_SIZE = 2;
/**
 * Stands as the thread of an expense whose entry has no child report.
 */
const NO_THREAD = CONST.REPORT.UNREPORTED_REPORT_ID;

/**
 * Anything but an object of fields is refused with 400, so callers can read keys from the result
 * without checking it again.
 */
export function readQuery({json}: Call<'jsonQuery'>): Fields {
    const query = json('jsonQuery');
    return isFields(query) ? query : refuse({jsonCode: 400, message: 'No query'});
}

/**
 * Converts after the sign is applied, so money given back counts against the total.
 */
const worthOf = (expense: Transaction, report: Report | undefined, currency: string) =>
    convert(spentOn(expense, report), currencyOf(expense), currency);

/** The records that a client needs to show some results. */
function recordsOf(call: Call, items: Item[], currency: string): Fields {
    const {service, accountID} = call;
    const {world} = service;
    const data: Fields = {};
    // Collects account IDs while the records are gathered. Their details are looked up once, at
    // the end.
    const people = new Set<unknown>([accountID]);
    const delegates: Fields = {};
    // Leaves out records that have no value for this account, and reads a key only if it isn't
    // there yet.
    const add = (key: string) => {
        const value = data[key] ?? world.view(accountID, key);
        if (value) {
            data[key] = value;
        }
    };
    // Does nothing for a report that the account may not read or that is already in the data.
    // Whatever puts a report there by itself must therefore run after this, or the report's
    // name-value pairs, workspaces and people would be missing.
    const addReport = (reportID = '') => {
        const report = mayRead(world, accountID, reportID) && !data[`${REPORT}${reportID}`] && reportOf(world, reportID);
        if (!report) {
            return;
        }
        add(`${REPORT}${reportID}`);
        add(`${REPORT_NAME_VALUE_PAIRS}${reportID}`);
        const receiver = textOf(fieldsAt(report.invoiceReceiver).policyID);
        [report.policyID, receiver].filter((id) => world.canSee(accountID, `policy_${id}`)).forEach((id) => add(`${POLICY}${id}`));
        [report.ownerAccountID, report.managerID].forEach((id) => people.add(id));
    };
    // Entries of one report gather under one key, so several results from the same chat add to
    // each other. An entry without an ID is skipped, which lets callers pass on a lookup that
    // found nothing.
    const addEntry = (reportID: string | undefined, entry: Fields | undefined) => {
        if (entry?.reportActionID) {
            const key = `${REPORT_ACTIONS}${reportID}`;
            data[key] = Object.assign(fieldsAt(data[key]), {[textOf(entry.reportActionID)]: entry});
            people.add(entry.actorAccountID);
            Object.assign(delegates, world.delegatesIn(accountID, [entry]));
        }
    };
    // Each place's entries are indexed once by the expense that they are about, so 50 expenses of
    // one report don't read its entries 50 times.
    const entriesByPlace = new Map<string | undefined, Map<unknown, Fields>>();
    const entriesIn = (placeID: string | undefined) => {
        const entries =
            entriesByPlace.get(placeID) ??
            new Map(
                Object.values(world.shared(`${REPORT_ACTIONS}${placeID}`)).map((entry) => [
                    fieldsAt(entry, 'originalMessage').IOUTransactionID,
                    fieldsAt(entry),
                ]),
            );
        entriesByPlace.set(placeID, entries);
        return entries;
    };

    for (const {report, expenses, message, date} of items) {
        // An expense that is only tracked has no report; its entry is looked up in the account's
        // own chat.
        const placeID = report?.reportID ?? ownChatOf(world, accountID);
        addReport(placeID);
        addEntry(placeID, message);
        if (message) {
            // A message in a thread comes with the entry that the thread hangs from. Messages
            // carry no expenses, so the rest of the loop is skipped.
            addEntry(report?.parentReportID, report && entryAbove(world, accountID, {...report}));
            continue;
        }
        addReport(report?.parentReportID);
        if (report?.type === CONST.REPORT.TYPE.TASK) {
            // Follows `addReport` on purpose, which would skip a task that is already in the data.
            // The date fills in for a task that doesn't say when it began.
            data[`${REPORT}${placeID}`] = {...report, created: date};
        }
        const payment = withdrawalOf(world, report);
        for (const expense of expenses) {
            const {transactionID, comment} = expense;
            const withdrawal = withdrawalOfExpense(world, expense, payment);
            const entry = entriesIn(placeID).get(transactionID);
            const threadID = textOf(entry?.childReportID);
            addEntry(placeID, entry);
            if (entry?.childVisibleActionCount) {
                // Tells whether its comments have been read
                addReport(threadID);
            }
            // An expense on hold names the entry in its thread that tells of it, which is sent
            // even if the thread has no visible comments.
            addEntry(threadID, fieldsAt(world.shared(`${REPORT_ACTIONS}${threadID}`), comment?.hold ?? ''));
            add(`${TRANSACTION_VIOLATIONS}${transactionID}`);
            // Keys keep the order in which they are added, so expenses arrive in the order of the
            // results. An expense worth 90000 gets a `convertedAmount` of -90000, and `|| 0` keeps
            // a worth of zero from becoming -0.
            data[`${TRANSACTION}${transactionID}`] = {
                ...expense,
                transactionThreadReportID: threadID || NO_THREAD,
                isFromOneTransactionReport: world.index.transactionsOfReport.get(report?.reportID ?? '')?.size === 1,
                canDelete: mayDelete(call, expense, report),
                convertedAmount: -worthOf(expense, report, currency) || 0,
                convertedCurrency: currency,
                ...(withdrawal && {withdrawalID: withdrawal.id, debitPosted: withdrawal.time}),
            };
        }
    }
    const everybody = world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // Delegates come first, so that the full details win for anyone who is in both. IDs without
    // details are dropped.
    data[LODEXKEYS.PERSONAL_DETAILS_LIST] = {
        ...delegates,
        ...Object.fromEntries([...people].map(textOf).flatMap((id) => (everybody[id] ? [[id, everybody[id]]] : []))),
    };
    return data;
}

/** Only what somebody has put together counts as a recent search: not the menu's, nor those that are kept anyway. */
function noteRecentSearch({service, change, accountID, text}: Call<'hash'>, query: Fields) {
    const isSaved = Object.hasOwn(fieldsAt(service.world.view(accountID, LODEXKEYS.SAVED_SEARCHES)), text('hash'));
    const isFromMenu = !!query.searchKey && !query.policyID;
    // Further pages and refreshes repeat a search that was already made. The entry is keyed by the
    // query's own hash, so making the same search again renews its time instead of listing it
    // twice.
    if (textOf(query.inputQuery) && !query.offset && !query.isRefresh && !isFromMenu && !isSaved) {
        change.mergeOwn(accountID, LODEXKEYS.RECENT_SEARCHES, {
            [textOf(query.recentSearchHash)]: {query: query.inputQuery, timestamp: timeNow()},
        });
    }
}

/** Cuts results where a page may end: a group is only right with all that belongs to it. Cards and withdrawals are few enough for one page. */
function cut(found: Item[], query: Fields): Item[][] {
    if (!query.groupBy) {
        return found.map((item) => [item]);
    }
    const groups = new Map<unknown, Item[]>();
    for (const item of found) {
        // For other groupings the ID is undefined, which puts everything into one piece. The map
        // keeps groups in the order in which `find` first brings them.
        const groupID = query.groupBy === GROUP_BY.FROM ? item.fromID : undefined;
        const items = groups.get(groupID) ?? [];
        items.push(item);
        groups.set(groupID, items);
    }
    return [...groups.values()];
}

export function search(call: Call<'hash' | 'jsonQuery'>): Answer {
    const query = readQuery(call);
    const hash = call.text('hash') || refuse({jsonCode: 400, message: 'No hash'});
    const type = typeOf(query);
    const found = find(call, query);
    // A missing, unreadable or negative offset counts as 0.
    const offset = Math.max(Number(query.offset) || 0, 0);
    const pieces = cut(found, query);
    // Offsets count results, but pages are cut from pieces. With 50 results to a page, a grouped
    // search at offset 50 takes pieces 25 up to 50, and has more if there are 60.
    const size = query.groupBy ? GROUP_SIZE : 1;
    // A refresh brings all pages that the client has.
    const [start, end] = [query.isRefresh ? 0 : offset / size, (offset + RESULTS_PAGE_SIZE) / size];
    const page = pieces.slice(start, end).flat();
    const currency = currencyFor(call, query, found);
    // Taken from everything found and not from the page, so that count and total are the same on
    // every page.
    const amounts = found.flatMap(({expenses, report}) => expenses.map((expense) => worthOf(expense, report, currency)));
    // The data also holds entries and reports that only give context, so the results themselves
    // are named here.
    const hasHits = type === DATA_TYPES.CHAT || type === DATA_TYPES.TASK;
    const value = {
        data: recordsOf(call, page, currency),
        search: {
            type,
            status: query.status,
            offset,
            hasMoreResults: end < pieces.length,
            isLoading: false,
            ...(hasHits && {hits: Object.fromEntries(page.map(({id}) => [id, true]))}),
            ...(!!query.shouldCalculateTotals && {
                count: amounts.length,
                total: amounts.reduce((sum, amount) => sum + amount, 0),
                currency,
            }),
        },
    };
    noteRecentSearch(call, query);
    // A new search replaces the old results, a further page joins them.
    return {lodexData: [(start ? mergeUpdate : setUpdate)(`${SNAPSHOT}${hash}`, value)]};
}
