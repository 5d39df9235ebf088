/*
 * Checks how search results become rows, and what is then read from those rows: actions, names,
 * totals, columns and selections. Most tests send a query text through getRows, which parses it,
 * builds the sections and sorts them, and then compare keys or a few fields. They share one small
 * set of results; a test that needs more spreads it into a new object, so the shared one stays
 * unchanged. The store and the English texts are set up before the tests run.
 */
import {beforeAll, describe, expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import {refreshSelection, toggleRows} from '@src/libs/search/selection';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import type {SearchResultsData} from '@src/types/lodex/Search';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ReportAction, ReportActionName} from '@src/types/lodex/reports/ReportAction';
import {compareValues, getColumnsToShow, getMessageText, getPartToPay, getSections, getSortedSections, getTotalOf} from '.';
import type {ReportRow, SearchRow, TransactionRow} from '.';

const ME = 1;
const ANA = 2;
const BO = 3;

// The load is awaited because several tests compare English wording, such as "Pay $7.00" or
// "invited".
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

/**
 * On an expense report the stored amount has the opposite sign of the one shown, so the default of
 * -1000 is money spent. The given fields come last and replace the defaults.
 */
const expense = (transactionID: string, reportID: string, fields: Partial<Transaction> = {}): Transaction => ({
    transactionID,
    reportID,
    amount: -1000,
    currency: 'USD',
    created: '2024-05-01',
    merchant: 'Cafe',
    ...fields,
});

/**
 * Ties an expense to the person who created it. The amount is positive here, unlike that of the
 * stored expense.
 */
const create = (transactionID: string, actorAccountID: number) => ({
    reportActionID: `a${transactionID}`,
    actionName: 'IOU' as const,
    actorAccountID,
    created: '2024-05-01 10:00:00.000',
    originalMessage: {type: 'create' as const, IOUTransactionID: transactionID, amount: 1000, currency: 'USD'},
});

/** Ana has submitted two expenses to me; Bo's report is still open. */
const data: SearchResultsData = {
    personalDetailsList: {
        [ME]: {accountID: ME, displayName: 'Me'},
        [ANA]: {accountID: ANA, displayName: 'Ana'},
        [BO]: {accountID: BO, displayName: 'Bo'},
    },
    report_10: {reportID: '10', type: 'expense', ownerAccountID: ANA, managerID: ME, stateNum: 1, statusNum: 1, created: '2024-05-02'},
    report_20: {reportID: '20', type: 'expense', ownerAccountID: BO, managerID: ANA, stateNum: 0, statusNum: 0, created: '2024-05-03'},
    transactions_1: expense('1', '10', {amount: -500, modifiedAmount: -700}),
    transactions_2: expense('2', '10', {amount: 900, created: '2024-06-01', category: 'Uncategorized'}),
    transactions_3: expense('3', '20', {merchant: '(none)'}),
    reportActions_10: {a1: create('1', ANA), a2: create('2', ANA)},
    reportActions_20: {a3: create('3', BO)},
};

/**
 * The results given here replace the shared ones and are not merged with them, so a caller that
 * wants both has to spread the shared data itself.
 */
function getRows(text: string, isActionLoadingSet?: ReadonlySet<string>, results = data): SearchRow[] {
    const query = buildSearchQueryJSON(text);
    // A text that cannot be parsed fails with its own message, not as a puzzling difference in
    // rows.
    if (!query) {
        throw new Error(`No query: ${text}`);
    }
    const rows = getSections({query, data: results, currentUserEmail: 'me@example.com', isActionLoadingSet});
    return getSortedSections(rows, query, (a, b) => a.localeCompare(b));
}
const getKeys = (rows: readonly SearchRow[]) => rows.map(({keyForList}) => keyForList);

describe('the rows of a search', () => {
    // Without a sort order the newest comes first: expense 2 is from June, and report 20 is a day
    // younger than report 10. By amount only the size counts, so 700, 900 and 1000 give 1, 2, 3
    // although expense 2 is money given back. Groups are keyed by the account ID of the sender.
    // The chat search is empty because the shared data has no chat messages.
    it.each([
        ['type:expense', ['2', '1', '3']],
        ['type:expense sortBy:amount sortOrder:asc', ['1', '2', '3']],
        ['type:expense status:outstanding', ['2', '1']],
        ['type:expense status:drafts,paid', ['3']],
        ['type:expense-report', ['20', '10']],
        ['type:expense group-by:from', ['group_2', 'group_3']],
        ['type:chat', []],
    ])('%s', (text, keys) => {
        expect(getKeys(getRows(text))).toEqual(keys);
    });

    it('show who gave what to whom, and money given back as less than nothing', () => {
        // The rows arrive as expenses 2, 1 and 3, hence the order of the names.
        const [second, first, third] = getRows('type:expense') as TransactionRow[];
        // The modified amount of -700 wins over the original -500. Report 10 holds two expenses,
        // so neither is the only one of its report.
        expect(first).toMatchObject({formattedFrom: 'Ana', formattedTo: 'Me', formattedTotal: 700, isFromOneTransactionReport: false});
        expect(second).toMatchObject({formattedTotal: -900});
        // Ana is the manager of Bo's report, but it is still open, so nobody is named as its
        // receiver. The merchant "(none)" counts as no merchant.
        expect(third).toMatchObject({formattedFrom: 'Bo', formattedTo: '', formattedMerchant: '', isFromOneTransactionReport: true});
    });

    it('ask for a look at a report on which an expense was refused', () => {
        // An expense that is still pending as an addition and has errors was never created. It
        // sits on report 20, which sorts first, so the first row asks for the review.
        const refused = expense('3', '20', {pendingAction: 'add', errors: {1: 'Refused'}});
        const rows = getRows('type:expense-report', undefined, {...data, transactions_3: refused});
        expect(rows).toMatchObject([{action: 'review'}, {action: 'view'}]);
    });

    // Bo's open expense report above names no receiver, whereas an invoice names its payer even
    // with a statusNum of 0.
    it('name who has to pay an invoice from the start', () => {
        const invoice: SearchResultsData = {
            ...data,
            report_30: {reportID: '30', type: 'invoice', ownerAccountID: ME, managerID: BO, stateNum: 1, statusNum: 0},
            transactions_6: expense('6', '30', {amount: 1000}),
        };
        // Sorting is not needed to pick out one key. As a list is compared, the checks below also
        // fail if the key is missing or comes twice.
        const find = (text: string, key: string) => {
            const rows = getSections({query: buildSearchQueryJSON(text)!, data: invoice, currentUserEmail: 'me@example.com'});
            return rows.filter(({keyForList}) => keyForList === key);
        };
        expect(find('type:invoice', '30')).toMatchObject([{to: {displayName: 'Bo'}}]);
        expect(find('type:expense', '6')).toMatchObject([{formattedTo: 'Bo'}]);
        expect(getColumnsToShow(ME, find('type:expense', '6'))).toMatchObject({to: true});
    });

    it.each([
        ['type:expense', '6'],
        ['type:expense-report', '30'],
    ])('name who sent money unasked, and who got it, with %s', (text, key) => {
        // The creation entry is turned into a payment by Ana that carries IOUDetails. Bo owns the
        // report and Ana manages it, so the names come out the other way round than for submitted
        // expenses, where the owner is the sender.
        const {originalMessage, ...entry} = create('6', ANA);
        const IOUDetails = {amount: 1000, currency: 'USD'};
        const sent: SearchResultsData = {
            ...data,
            report_30: {reportID: '30', type: 'iou', ownerAccountID: BO, managerID: ANA, stateNum: 2, statusNum: 4},
            reportActions_30: {a6: {...entry, originalMessage: {...originalMessage, type: 'pay', IOUDetails}}},
            transactions_6: expense('6', '30'),
        };
        const rows = getSections({query: buildSearchQueryJSON(text)!, data: sent, currentUserEmail: 'me@example.com'});
        expect(rows.find(({keyForList}) => keyForList === key)).toMatchObject({from: {displayName: 'Ana'}, to: {displayName: 'Bo'}});
    });

    it.each([
        ['what is left to pay beside a company card', {}, 'Pay $7.00'],
        ['nothing more where all of it is to be paid', {nonReimbursableTotal: 0}, undefined],
        ['nothing of that to others', {policyID: 'other'}, undefined],
    ])('say %s', (_, fields, part) => {
        const policy = {name: 'Own', type: 'team', owner: '', outputCurrency: 'USD', reimbursementChoice: 'reimburseManual'} as const;
        // Of the total of 2700, 2000 is not to be paid back, which leaves 700, or $7.00. With
        // nothing to leave out there is no separate part to name, and on the other workspace the
        // user is no admin.
        const approved = {stateNum: 2, statusNum: 3, currency: 'USD', total: -2700, nonReimbursableTotal: -2000} as const;
        // The case's own fields come last, so that they can replace the totals or the workspace.
        // The single expense of 1000 does not add up to the report's total, which shows that the
        // part is taken from the report.
        const [row] = getRows('type:expense-report', undefined, {
            policy_own: {...policy, id: 'own', role: 'admin'},
            policy_other: {...policy, id: 'other', role: 'user'},
            report_10: {...data.report_10!, ...approved, policyID: 'own', ...fields},
            transactions_1: expense('1', '10'),
        });
        expect(getPartToPay(row as ReportRow)).toBe(part);
    });

    it('add up with money given back, also for expenses on no report', () => {
        // A report ID of 0 means no report. The stored signs are kept here, so 5000 and -2000 add
        // up to 3000.
        const tracked = {transactions_4: expense('4', '0', {amount: 5000}), transactions_5: expense('5', '0', {amount: -2000})};
        const rows = getSections({query: buildSearchQueryJSON('type:expense')!, data: tracked, currentUserEmail: 'me@example.com'});
        expect(getTotalOf(rows as TransactionRow[])).toEqual({total: 3000, currency: 'USD'});
    });

    it('stay while something is being done with their report', () => {
        // Report 10 is submitted but not approved, so the status alone would leave it out. Its
        // metadata key in the set keeps both of its expenses.
        expect(getKeys(getRows('type:expense status:approved', new Set(['reportMetadata_10'])))).toEqual(['2', '1']);
    });
});

it('names the thread of a reply after its message, which only the results may hold', () => {
    const say = (reportActionID: string, text: string) =>
        ({
            reportActionID,
            actionName: 'ADDCOMMENT',
            created: '2024-05-01 10:00:00.000',
            message: [{type: 'COMMENT', html: text, text}],
        }) as ReportAction;
    // Report 40 itself is not among the results, only its message m1. The name of thread 41 has to
    // be found through the two parent IDs.
    const rows = getRows('type:chat', undefined, {
        report_41: {reportID: '41', type: 'chat', parentReportID: '40', parentReportActionID: 'm1'},
        reportActions_40: {m1: say('m1', 'Which ferry?')},
        reportActions_41: {m2: say('m2', 'The early one')},
    });
    expect(rows).toContainEqual(expect.objectContaining({keyForList: 'm2', reportName: 'Which ferry?'}));
});

it('words what nobody wrote as its chat does', () => {
    // The text is what the action carries as its ready message. The first check below can only
    // pass if the wording is built from originalMessage instead.
    const read = (actionName: ReportActionName, originalMessage: object, text = 'changed the expense') =>
        getMessageText({
            action: {
                reportActionID: '1',
                actionName,
                created: '2024-05-01 10:00:00.000',
                message: [{type: 'COMMENT', html: text, text}],
                originalMessage,
            } as ReportAction,
            report: {reportID: '40', type: 'chat'},
        });
    expect(read('MODIFIEDEXPENSE', {merchant: 'Bistro', oldMerchant: 'Cafe'})).toMatch(/merchant.*Bistro.*Cafe/);
    expect(read('INVITETOROOM', {targetAccountIDs: [BO]})).toMatch(/^invited @/);
    // The bill of a group that the user joined later
    expect(read('IOU', {type: 'split', IOUTransactionID: '99'}, 'split $100.00')).toBe('split $100.00');
});

it('orders amounts of several currencies by their worth', () => {
    // By the bare numbers the order would be 2, 1, 3. The 90,000 in dollars is worth more than
    // either amount in yen, and the two yen amounts still differ by their own size.
    const amounts: SearchResultsData = {
        ...data,
        transactions_1: expense('1', '10', {amount: -100_000, currency: 'JPY'}),
        transactions_2: expense('2', '10', {amount: -100_100, currency: 'JPY'}),
        transactions_3: expense('3', '20', {amount: -90_000}),
    };
    expect(getKeys(getRows('type:expense sortBy:amount sortOrder:desc', undefined, amounts))).toEqual(['3', '2', '1']);
});

it('orders amounts by size and other numbers by value', () => {
    // As an amount, -500 counts as 500 and goes after 300; as a tax amount it stays below 300. The
    // text comparison returns 0, so it cannot decide the result.
    const compare = (column: string) => compareValues(-500, 300, 'asc', column, () => 0);
    expect([compare('amount') > 0, compare('taxAmount') < 0]).toEqual([true, true]);
});

it('shows the columns that say something', () => {
    // Both rows come from Ana, who is looking, so the sender says nothing new, but the receiver
    // does. "Uncategorized" does not count as a category.
    expect(getColumnsToShow(ANA, getRows('type:expense status:outstanding'))).toMatchObject({
        merchant: true,
        category: false,
        from: false,
        to: true,
    });
    // The only draft is Bo's, with no real merchant and no receiver yet, so just the sender is
    // worth a column.
    expect(getColumnsToShow(ME, getRows('type:expense status:drafts'))).toMatchObject({merchant: false, from: true, to: false});
});

describe('a selection', () => {
    const reports = getRows.bind(undefined, 'type:expense-report');

    it('takes a whole report, and drops it when a part is selected', () => {
        // Report 20 sorts first, so the second row is report 10 with its two expenses.
        const [, report] = reports();
        const rows = report ? [report] : [];
        const whole = toggleRows({}, rows);
        // A selection is keyed by expense, even when the row that was toggled is a report.
        expect(Object.keys(whole)).toEqual(['1', '2']);
        expect(whole['1']).toMatchObject({amount: -700, formattedTotal: 700});
        const {1: part} = whole;
        // With only expense 1 selected, toggling the report clears the selection and does not add
        // expense 2.
        expect(toggleRows(part ? {1: part} : {}, rows)).toEqual({});
    });

    it('loses what has left the results', () => {
        // All three expenses are selected at first. Only expense 3 is on a draft report, so it
        // alone outlasts the narrower results, and empty results leave nothing selected.
        const selected = toggleRows({}, reports());
        const [drafts] = [getRows('type:expense status:drafts')];
        expect(Object.keys(refreshSelection(selected, drafts, false))).toEqual(['3']);
        expect(refreshSelection(selected, [], false)).toEqual({});
    });
});
