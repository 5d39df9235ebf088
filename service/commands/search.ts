/*
 * Answers a search from what the account can see: it collects items of the asked kind, narrows
 * them by status, workspace and filters, sorts them, cuts out a page and returns it as a snapshot
 * update with the records needed to show it. An item is an expense with its report, a report with
 * its expenses, or a chat comment with its report, and later steps tell these apart by which
 * fields are set. Two further handlers save and delete a search among the account's own data.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, signedIn} from '../access';
import {timeNow} from '../clock';
import type {Answer, Call, Handlers} from '../Command';
import {fieldsAt, isFields, mergeUpdate, setUpdate, textOf, type Fields} from '../records';
import {sortedActions} from '../chats';
import {matchesFilters, type Item} from './searchFilters';

const {REPORT, REPORT_ACTIONS, POLICY, TRANSACTION, TRANSACTION_VIOLATIONS, SNAPSHOT} = LODEXKEYS.DARUZUZION;
const {DATA_TYPES, REPORT_STATUS_NUMS, RESULTS_PAGE_SIZE, SORT_ORDER, STATUS} = CONST.SEARCH;
const {TYPE} = CONST.REPORT;

/** The kinds of reports that each kind of search looks through. */
const REPORT_TYPES: Record<string, readonly string[] | undefined> = {
    [DATA_TYPES.EXPENSE]: [TYPE.EXPENSE, TYPE.IOU, TYPE.INVOICE],
    [DATA_TYPES.TRIP]: [TYPE.EXPENSE, TYPE.IOU],
    [DATA_TYPES.EXPENSE_REPORT]: [TYPE.EXPENSE, TYPE.IOU],
    [DATA_TYPES.INVOICE]: [TYPE.INVOICE],
    [DATA_TYPES.TASK]: [TYPE.TASK],
    [DATA_TYPES.CHAT]: [TYPE.CHAT],
};

/**
 * For these kinds one result is one expense. The other kinds that read expenses give one result
 * for a whole report.
 */
const isMoneySearch = (type: string) => type === DATA_TYPES.EXPENSE || type === DATA_TYPES.TRIP;

/** Everything of one kind that an account can see. */
function listItems({service, accountID}: Call, type: string): Item[] {
    const {world} = service;
    const reports = world.homesOf(accountID, 'report_').map((reportID) => fieldsAt(world.view(accountID, `${REPORT}${reportID}`)));
    // A type that is missing from REPORT_TYPES makes the optional call undefined, so such a search
    // finds nothing instead of failing.
    return reports
        .filter((report) => REPORT_TYPES[type]?.includes(textOf(report.type)))
        .flatMap((report): Item[] => {
            const reportID = textOf(report.reportID);
            if (type === DATA_TYPES.CHAT) {
                return sortedActions(world, reportID)
                    .filter(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT)
                    .map((action) => ({report, action}));
            }
            const expenses = [...(world.index.transactionsOfReport.get(reportID) ?? [])].map((id) =>
                fieldsAt(world.view(accountID, `${TRANSACTION}${id}`)),
            );
            // A report with two expenses gives two results in an expense search and one in a
            // report search. Without expenses it gives none in the first, and still one in the
            // second, with an empty list.
            return isMoneySearch(type) ? expenses.map((transaction) => ({report, transaction})) : [{report, transactions: expenses}];
        });
}

function hasStatus(type: string, {report}: Item, status: unknown): boolean {
    // The status may be one name or a list of them. Empty names are dropped, and when none is left
    // the status excludes nothing.
    const wanted = [status].flat().map(textOf).filter(Boolean);
    if (wanted.length === 0) {
        return true;
    }
    if (type === DATA_TYPES.TASK) {
        return wanted.includes(report.statusNum === REPORT_STATUS_NUMS.approved ? STATUS.TASK.COMPLETED : STATUS.TASK.OUTSTANDING);
    }
    return wanted.some((name) => REPORT_STATUS_NUMS[name] === report.statusNum);
}

const SORTED_BY: Record<string, string | undefined> = {date: 'created', amount: 'amount', from: 'ownerAccountID', to: 'managerID'};

/**
 * Builds an ascending order only; search reverses the list for the other direction. A name that
 * SORTED_BY lacks is taken as the field itself.
 */
function compare(sortBy: string) {
    const field = SORTED_BY[sortBy] ?? sortBy;
    const valueOf = ({report, transaction, transactions = [], action}: Item) => {
        const newestExpense = transactions
            .map(({created}) => textOf(created))
            .sort()
            .at(-1);
        // The expense or message is asked first, then its report. A report without a creation date
        // of its own borrows that of its newest expense, which works because the dates are sorted
        // as text.
        const value = (transaction ?? action ?? report)[field] ?? report[field] ?? (field === 'created' ? newestExpense : undefined);
        // Numbers are compared without their sign, so -500 comes after 300 in ascending order.
        return typeof value === 'number' ? Math.abs(value) : textOf(value);
    };
    return (a: Item, b: Item) => {
        const [first, second] = [valueOf(a), valueOf(b)];
        return first < second ? -1 : Number(first > second);
    };
}

/** The records that a client needs to show some results. */
function recordsOf({service, accountID}: Call, items: Item[]): Fields {
    const {world} = service;
    const data: Fields = {};
    const people = new Set<string>();
    const add = (key: string) => {
        const value = world.view(accountID, key);
        if (value !== undefined) {
            data[key] = value;
        }
    };
    for (const {report, transaction, transactions, action} of items) {
        const reportID = textOf(report.reportID);
        add(`${REPORT}${reportID}`);
        add(`${POLICY}${textOf(report.policyID)}`);
        [report.ownerAccountID, report.managerID, action?.actorAccountID].forEach((id) => people.add(textOf(id)));
        const key = `${REPORT_ACTIONS}${reportID}`;
        // A chat search sends just the messages that were found. The spread keeps earlier hits of
        // the same report, which a plain assignment would push out. Other searches add the
        // report's actions as a whole, and skip them once they are there.
        if (action) {
            data[key] = {...fieldsAt(data[key]), [textOf(action.reportActionID)]: action};
        } else if (!data[key]) {
            add(key);
        }
        for (const {transactionID} of transactions ?? (transaction ? [transaction] : [])) {
            add(`${TRANSACTION}${textOf(transactionID)}`);
            add(`${TRANSACTION_VIOLATIONS}${textOf(transactionID)}`);
        }
    }
    const everybody = world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
    data[LODEXKEYS.PERSONAL_DETAILS_LIST] = Object.fromEntries([...people].filter((id) => everybody[id]).map((id) => [id, everybody[id]]));
    return data;
}

const amountOf = ({amount, modifiedAmount}: Fields) => Number(modifiedAmount || amount || 0);

function search(call: Call): Answer {
    const query = call.json('jsonQuery');
    const hash = call.text('hash');
    if (!isFields(query) || !hash) {
        return {jsonCode: 400, message: 'No query'};
    }
    const type = textOf(query.type) || DATA_TYPES.EXPENSE;
    const policyIDs = Array.isArray(query.policyID) ? query.policyID.map(textOf) : [];
    const found = listItems(call, type)
        .filter((item) => hasStatus(type, item, query.status))
        .filter(({report}) => policyIDs.length === 0 || policyIDs.includes(textOf(report.policyID)))
        .filter((item) => matchesFilters(query.filters, item, call))
        .sort(compare(textOf(query.sortBy)));
    // Any order other than ascending, also a missing one, counts as descending.
    if (query.sortOrder !== SORT_ORDER.ASC) {
        found.reverse();
    }
    // A missing or unreadable offset becomes 0. If a page held 50 results, offset 50 would take
    // those at positions 50 to 99.
    const offset = Number(query.offset) || 0;
    // A group is only right with all that belongs to it.
    const page = query.groupBy ? found : found.slice(offset, offset + RESULTS_PAGE_SIZE);
    // Totals cover all that was found, not just the page, so they don't change from page to page.
    // The sum is then negated: amounts of -1200 and -800 give a total of 2000.
    const expenses = found.flatMap(({transaction, transactions}) => transactions ?? (transaction ? [transaction] : []));
    const totals = {
        count: expenses.length,
        total: -expenses.reduce((sum, expense) => sum + amountOf(expense), 0),
        currency: textOf(expenses[0]?.currency) || CONST.CURRENCY.USD,
    };
    const value = {
        data: recordsOf(call, page),
        search: {
            type,
            status: query.status,
            offset,
            hasMoreResults: page.length > 0 && offset + page.length < found.length,
            isLoading: false,
            ...(query.shouldCalculateTotals ? totals : {}),
        },
    };
    // Only the first page is noted as a recent search, so loading further pages doesn't renew its
    // timestamp.
    if (textOf(query.inputQuery) && !offset) {
        call.change.mergeOwn(call.accountID, LODEXKEYS.RECENT_SEARCHES, {
            [textOf(query.recentSearchHash)]: {query: query.inputQuery, timestamp: timeNow()},
        });
    }
    // A new search replaces the old results, a further page joins them.
    return {lodexData: [(offset ? mergeUpdate : setUpdate)(`${SNAPSHOT}${hash}`, value)]};
}

export const searchHandlers: Handlers = {
    [READ_COMMANDS.SEARCH]: allow(signedIn, search),
    [WRITE_COMMANDS.SAVE_SEARCH]: allow(signedIn, ({change, accountID, json, text}) => {
        const {hash, inputQuery} = fieldsAt(json('jsonQuery'));
        // The hash is the key, so saving the same search under another name renames its entry
        // instead of adding a second.
        change.mergeOwn(accountID, LODEXKEYS.SAVED_SEARCHES, {[textOf(hash)]: {name: text('newName'), query: inputQuery}});
    }),
    [WRITE_COMMANDS.DELETE_SAVED_SEARCH]: allow(signedIn, ({change, accountID, text}) => {
        change.mergeOwn(accountID, LODEXKEYS.SAVED_SEARCHES, {[text('hash')]: null});
    }),
};
