/*
 * Checks the rules behind a report's slip and two neighbours of it: who is shown as sender, how
 * expenses are ranked, named and summed, when the parts of a split are refused, and how the values
 * of a list field are grouped. The store and the English texts are loaded once beforehand, because
 * names, logins and messages are looked up there. Most cases change one detail of a plain expense
 * or preview.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {getReportFieldSections} from '@src/libs/reports/getReportFieldSections';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getPreviewSenderAccountID} from './getPreviewSenderAccountID';
import type {PreviewRecords} from './getPreviewSenderAccountID';
import {getSlipLines} from './getSlipLines';
import {getSplitProblem} from '../splits/getSplitProblem';

const [USER, OWNER, MANAGER] = [1, 2, 3];
/**
 * The ID comes from the amount, so two expenses in one list need different amounts to be told
 * apart.
 */
const expense = (amount: number, more: Partial<Transaction> = {}): Transaction => ({
    transactionID: `t${amount}`,
    amount,
    currency: 'USD',
    merchant: 'Shop',
    created: '2026-01-01',
    ...more,
});
const attended = (email: string) => expense(5, {comment: {attendees: [{email, displayName: email}]}});

// Attendees are found by login and the user by the session, so both must be stored before a case
// runs. The expected labels are English, which is why that language is loaded too.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.multiSet({
        session: {accountID: USER, email: 'me@b.co'},
        personalDetailsList: {2: {accountID: OWNER, login: 'o@b.co'}, 3: {accountID: MANAGER, login: 'm@b.co'}},
    });
    await IntlStore.load('en');
});

/**
 * A request from the owner to the manager. The cases below replace single fields of it.
 */
const preview: ReportAction = {
    reportActionID: '1',
    created: '',
    actionName: 'REPORTPREVIEW',
    childOwnerAccountID: OWNER,
    childManagerAccountID: MANAGER,
    childMoneyRequestCount: 1,
};

test.each<[string, Partial<PreviewRecords>, number | undefined]>([
    ['a request', {}, OWNER],
    ['money that was sent', {action: {...preview, childMoneyRequestCount: 0}}, MANAGER],
    ['what the user has just made', {action: {...preview, isOptimisticAction: true}}, USER],
    ['amounts of both signs', {transactions: [expense(5), expense(-5)]}, undefined],
    ['the expenses of two people', {transactions: [attended('o@b.co'), attended('m@b.co')]}, undefined],
])('the sender of the slip for %s', (_case, records, sender) => {
    // The chat has no special type and so counts as one between two people, which the case of sent
    // money needs besides its request count of 0.
    const reports = {iouReport: {reportID: '7', type: 'iou'}, chatReport: {reportID: '8', type: 'chat'}} as const;
    expect(
        getPreviewSenderAccountID({
            ...reports,
            action: preview,
            policy: undefined,
            transactions: [expense(5)],
            moneyActions: [],
            splitActions: [],
            ...records,
        }),
    ).toBe(sender);
});

// Four expenses leave two for the last line. In the first case these add up to $3.00. In the
// second one is foreign, so $18.50 - $17.00 gives $1.50. In the third the large foreign one is
// named and a small one is left over, so neither way works.
test.each([
    ['one currency', [expense(-100), expense(-200)], '$3.00'],
    ['a foreign amount among the rest', [expense(-100), expense(-200, {currency: 'PLN'})], '$1.50'],
    ['foreign amounts on both sides', [expense(-9500, {currency: 'PLN'}), expense(-200, {currency: 'PLN'})], ''],
])('the last line of a slip with %s never adds two currencies', (_case, others, amount) => {
    const report: Report = {reportID: '7', type: 'expense', currency: 'USD', total: -1850};
    expect(getSlipLines(report, [...others, expense(-900), expense(-800)]).at(-1)).toMatchObject({label: '2 more', amount});
});

test('the largest expenses of a slip are those that are worth most', () => {
    // The yen figure is the larger number but worth less than $700.00, so ranking by bare amounts
    // would fail here.
    const yen = expense(-90_000, {currency: 'JPY'});
    const [largest] = getSlipLines({reportID: '7', type: 'expense', currency: 'USD'}, [yen, expense(-70_000)]);
    expect(largest).toMatchObject({amount: '$700.00'});
});

test('a slip that names an expense by its description calls people as the chat does', () => {
    // An empty merchant makes the label fall back to the description, where the mention must turn
    // into a short name.
    const lunch = expense(-900, {merchant: '', comment: {comment: 'Lunch with <mention-user>@o@b.co</mention-user>'}});
    expect(getSlipLines({reportID: '7', type: 'expense', currency: 'USD'}, [lunch])).toMatchObject([{label: 'Lunch with @o'}]);
});

// Parts of 600 and 500 exceed 1000 by 100 cents, and -600 and -300 miss -1000 by as much. A part
// of 0 is refused although the sum is right. A single part passes only if the expense was split
// before.
test.each([
    [[600, 500], 1000, false, /\$1\.00 greater/],
    [[-600, -300], -1000, false, /\$1\.00 less/],
    [[1000, 0], 1000, false, /valid amount/],
    [[1000], 1000, false, /No splits added/],
    [[1000], 1000, true, /^$/],
])('parts %j of %i, split before: %s', (amounts, amount, wasSplit, message) => {
    const parts = amounts.map((part) => ({transactionID: '1', amount: part, created: ''}));
    expect(getSplitProblem(parts, {amount, currency: 'USD'}, wasSplit)?.message ?? '').toMatch(message);
});

// The current value comes first, then recent ones, then those on offer, the latter two sorted and
// without the current or an empty one. A recent value stays even if no longer offered, and may
// appear in both groups. Typing leaves one group of matches, whatever the case of the letters.
test.each([
    ['', [['B'], ['A', 'Gone'], ['A', 'C']]],
    ['b', [['B']]],
])('the values of a list field when "%s" is typed', (searchText, texts) => {
    const sections = getReportFieldSections(
        {current: 'B', offered: ['C', '', 'B', 'A'], recent: ['Gone', 'B', 'A'], searchText},
        (one, other) => one.localeCompare(other),
    );
    expect(sections.map(({data}) => data.map(({text}) => text))).toEqual(texts);
});
