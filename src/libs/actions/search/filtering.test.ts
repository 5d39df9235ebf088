// @vitest-environment node
import {mapValues} from 'es-toolkit';
import {assert, beforeAll, expect, it} from 'vitest';
import Lodex from '@lodex';
import {getShownTaxCode, isDistanceRequest, isTaxTracked} from '@src/libs/expenses/TransactionUtils';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {getExpensesOf, getSections} from '@src/libs/search/SearchUIUtils';
import type {TransactionRow} from '@src/libs/search/SearchUIUtils';
import {getSearchKey} from '@src/libs/search/SearchUIUtils/typeMenu';
import {addAction, comment} from '../../../../service/chats/chats';
import {connectedTo} from '../../../../service/seed/connectedTo';
import {getService, ILSE, startSignedInClient, untilAnswered} from '../../../../tests/signedInClient';
import * as Search from '.';

const DRAFT = '4200000000000002';
const APPROVED = '4200000000000201';
/**
 * The IDs of the draft's expenses are the report's ID with two more digits, so the first ends in
 * 0201.
 */
const [FIRST, SECOND, THIRD] = [`${DRAFT}01`, `${DRAFT}02`, `${DRAFT}03`];
const COST_CENTER = 'tallivo_field_id_COST_CENTER';
const TASK = '4400000000009999';
/**
 * Thirty days back, cut to year, month and day. Written like this, dates can be compared as plain
 * strings.
 */
const MONTH_AGO = new Date(Date.now() - 30 * 86_400_000).toISOString().slice(0, 10);
const THREAD = '4300000000009999';

/**
 * Sends the text through the client and the service, then builds rows from the snapshot as the
 * search page's own helpers do. A text that gives no query fails the test at the assertion.
 */
async function find(text: string) {
    const query = buildSearchQueryJSON(text);
    assert(query);
    await Search.search({queryJSON: query, offset: 1000, isRefresh: true});
    const {data, search} = Lodex.getCached(`snapshot_${query.hash}`) ?? {};
    const rows = getSections({query, data, hits: search?.hits, currentUserEmail: ILSE.login, currentSearch: getSearchKey(query)});
    return {hash: query.hash, rows, expenses: getExpensesOf(rows)};
}

/**
 * Sorted, so that two results compare equal whatever order the rows came in.
 */
const idsOf = (expenses: TransactionRow[]) => expenses.map(({transactionID}) => transactionID).toSorted();

/**
 * Filled once the records below are in place. The predicates in the table run against it, so it
 * may only be read inside a test.
 */
let all: TransactionRow[];

beforeAll(async () => {
    const {stop} = await startSignedInClient();
    const {world} = getService();
    // The third expense's row supplies the report, the workspace and the action that the changes
    // below build on, so this search has to come first.
    const {report, policy, reportAction} = (await find(`report-id:${DRAFT}`)).expenses.find(({keyForList}) => keyForList === THIRD) ?? {};
    // Starts and ends on the same day. One trip lies far ahead and one long ago, so which of them
    // is past does not depend on the day of the test run.
    const trip = (date: string) => ({receipt: {reservationList: [{start: {date}, end: {date}}]}});
    world.change((change) => {
        change.merge(`policy_${report?.policyID}`, {
            ...connectedTo('quickbooksOnline', 'ilse'),
            fieldList: {field_id_NEW: {name: 'New', type: 'text', target: 'expense', defaultValue: 'Later'}},
            customUnits: mapValues(policy?.customUnits ?? {}, () => ({attributes: {taxEnabled: true}})),
        });
        // One attendee is known by email and the next only by a name, so the attendee filter is
        // tried on both.
        change.merge(`transactions_${FIRST}`, {...trip('2999-01-01T10:00'), comment: {attendees: [{email: 'omar@harborandpine.studio'}]}});
        change.merge(`transactions_${SECOND}`, {...trip('2001-01-01T10:00'), comment: {attendees: [{displayName: 'Greta Guest'}]}});
        // Values that the filters below single out: 777 lies just under the limit of 778, and the
        // tags around "keys" must not hinder a search for "two keys".
        change.merge(`transactions_${THIRD}`, {
            billable: true,
            tag: ':Oslo',
            taxCode: 'id_TEST',
            originalAmount: 777,
            originalCurrency: 'SEK',
            comment: {comment: 'Two <b>keys</b>'},
        });
        // Neither begun nor done, so it counts as outstanding. The title holds an entity and a
        // tag, yet has to be found as "tape & glue".
        change.set(`report_${TASK}`, {
            reportID: TASK,
            type: 'task',
            reportName: 'Order tape &amp; <strong>glue</strong>',
            ownerAccountID: ILSE.accountID,
            managerID: 5102,
            parentReportID: report?.parentReportID,
            participants: report?.participants,
            stateNum: 0,
            statusNum: 0,
        });
        // Hangs a thread on the third expense's action. The comment with a file in that thread is
        // what `has:attachment` has to find.
        change.merge(`reportActions_${DRAFT}`, {[`${reportAction?.reportActionID}`]: {childReportID: THREAD}});
        change.set(`report_${THREAD}`, {reportID: THREAD, type: 'chat', parentReportID: DRAFT});
        addAction(world, change, THREAD, comment(world, ILSE.accountID, '<a href="/menu.pdf" data-tallivo-source="/menu.pdf">Menu</a>'));
        // Gives the draft a cost center of its own, by which it differs from the other reports. In
        // the filter's name for "Due: day", the colon and the space each turn into a hyphen, hence
        // `due--day`.
        change.merge(`report_${DRAFT}`, {
            fieldList: {
                [COST_CENTER]: {...policy?.fieldList?.[COST_CENTER], value: 'Studio North'},
                field_id_DUE: {name: 'Due: day', type: 'date', target: 'expense', value: '2030-05-04'},
            },
        });
    });
    // Has to come after the changes, or the expected lists would be made from old records.
    all = (await find('type:expense')).expenses;
    // Vitest calls a function returned from here once the tests are over, which stops the client.
    return stop;
});

/**
 * For filters whose outcome is known from the records set up above, by ID instead of by a field of
 * the row.
 */
const isOneOf =
    (...ids: string[]) =>
    ({transactionID}: TransactionRow) =>
        ids.includes(transactionID);

// Pairs a query with a predicate that tells, from the row's fields or its ID, whether an expense
// belongs. Any truthy value counts as found. Values after a comma are alternatives:
// `merchant:hotel,skyline` takes either.
it.each<[string, (expense: TransactionRow) => unknown]>([
    ['feed:910001_vcf', ({bank}) => bank === 'vcf'],
    ['feed:910001_plaid.ins_alder,910002_vcf', ({bank}) => bank === 'plaid.ins_alder'],
    ['card:80005101', ({cardID}) => cardID === 80005101],
    ['attendee:Omar', ({transactionID, from}) => transactionID === FIRST || from.accountID === 5112],
    ['attendee:greta', isOneOf(SECOND)],
    [`has:attachment report-id:${DRAFT}`, isOneOf(THIRD)],
    ['billable:yes tax-rate:id_TEST description:"two keys"', isOneOf(THIRD)],
    ['purchase-currency:SEK purchase-amount<778', isOneOf(THIRD)],
    [
        'tax-rate:id_TAX_EXEMPT',
        ({policy, ...expense}) =>
            (isDistanceRequest(expense) ? expense.taxCode : isTaxTracked(policy, expense) && getShownTaxCode(policy, expense)) ===
            'id_TAX_EXEMPT',
    ],
    ['merchant:hotel,skyline', ({merchant}) => /Hotel|Skyline/.test(merchant)],
    ['tag:Norrland,none', ({tag}) => !tag || tag === 'Norrland'],
    ['has:category', ({category}) => category],
    ['has:receipt', ({receipt}) => receipt?.source],
    ['expense-type:distance', ({comment}) => comment?.customUnit?.name === 'Distance'],
    ['total>=100000', ({report}) => Math.abs(report?.total ?? 0) >= 100000],
    ['title:"office move"', ({report}) => report?.reportName === 'Office move'],
    [`date<${MONTH_AGO}`, ({date}) => date < MONTH_AGO],
    [`submitted<${MONTH_AGO}`, ({report, date}) => !!report?.stateNum && (report.submitted ?? report.created ?? date) < MONTH_AGO],
    ['submitted:never', ({report}) => !report?.stateNum],
    ['approved>2000-01-01', ({report}) => report?.type === 'expense' && [3, 4].includes(report.statusNum ?? 0)],
    ['to:5103', ({report}) => report?.managerID === 5103],
    [`payer:${ILSE.accountID} report-id:${DRAFT},${APPROVED}`, ({reportID}) => reportID === DRAFT || reportID === APPROVED],
    ['type:trip', isOneOf(FIRST, SECOND)],
    ['type:trip status:current', isOneOf(FIRST)],
    ['type:trip status:past', isOneOf(SECOND)],
    ['report-field-cost-center:"studio north"', ({reportID}) => reportID === DRAFT],
    ['report-field-due--day>2030-05-03', ({reportID}) => reportID === DRAFT],
    // What is paid has no field that came later
    [
        'report-field-new:Later',
        ({report, policy}) => report?.type === 'expense' && report.statusNum !== 4 && policy?.fieldList?.field_id_NEW,
    ],
    [
        'report-field-cost-center:Studio',
        ({report, policy}) => report?.type === 'expense' && report.reportID !== DRAFT && policy?.fieldList?.[COST_CENTER],
    ],
])('finds what a plain filter finds: %s', async (text, isFound) => {
    // An empty expectation is refused first, since a filter that finds nothing would otherwise
    // agree with it and prove nothing.
    const expected = idsOf(all.filter(isFound));
    expect(expected).not.toEqual([]);
    expect(idsOf((await find(text)).expenses)).toEqual(expected);
});

// A value that can't be read must not be dropped from the query, as that would bring back all
// expenses.
it.each(['date>=12/20/2026', 'date<tomorrow', 'amount>much'])('finds nothing for what it cannot read: %s', async (text) => {
    expect((await find(text)).expenses).toEqual([]);
});

it("finds a feed's last statement by the day on which it closes", async () => {
    const {world} = getService();
    const [before, after] = idsOf(all.filter(({bank}) => bank === 'vcf'));
    const now = new Date();
    // With a statement that closes on the 15th, the last closing day lies in this month only from
    // the 16th on. On 20 March that is 15 March, on 10 March it is 15 February. In January the
    // month becomes -1, which `Date.UTC` takes as December of the year before.
    const dayAt = (day: number) =>
        new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - (now.getUTCDate() > 15 ? 0 : 1), day)).toISOString().slice(0, 10);
    world.change((change) => {
        change.merge('sharedNVP_private_domain_member_910001', {settings: {companyCards: {vcf: {statementPeriodEndDay: 15}}}});
        change.merge(`transactions_${before}`, {posted: dayAt(15)});
        change.merge(`transactions_${after}`, {posted: dayAt(16)});
    });
    const found = idsOf((await find('feed:910001_vcf posted:last-statement')).expenses);
    // The closing day itself still belongs to the statement, and the day after it no longer does.
    expect([found.includes(before ?? ''), found.includes(after ?? '')]).toEqual([true, false]);
});

it('finds tasks by their assignee, and messages by their chat', async () => {
    const keysOf = async (text: string) => (await find(text)).rows.map(({keyForList}) => keyForList);
    expect(await keysOf('type:task to:5102 assignee:5102 status:outstanding title:"tape & glue"')).toEqual([TASK]);
    // The signed-in user owns the task but is not its assignee, so being the owner must not be
    // enough.
    expect(await keysOf(`type:task assignee:${ILSE.accountID}`)).toEqual([]);

    const messages = (await find('type:chat')).rows.filter((row) => row.kind === 'chat');
    const pinned = messages.filter(({report}) => report?.isPinned);
    const chatID = pinned[0]?.report?.reportID;
    // Messages in a thread count as being in the chat from which the thread hangs.
    const inChat = messages.filter(({report}) => report?.reportID === chatID || report?.parentReportID === chatID);
    // Compared as sets, since the order of the messages does not matter here.
    expect(new Set(await keysOf('type:chat is:pinned'))).toEqual(new Set(pinned.map(({keyForList}) => keyForList)));
    expect(new Set(await keysOf(`type:chat in:${chatID}`))).toEqual(new Set(inChat.map(({keyForList}) => keyForList)));
});

it('offers to export what is paid, whatever rules it has broken', async () => {
    const text = `type:expense-report report-id:${APPROVED}`;
    const [broken] = (await find(text)).expenses;
    // Sets the status and the violations in one change, so that no search sees one without the
    // other.
    const change = (statusNum: number, violations: object[]) =>
        getService().world.change((records) => {
            records.merge(`report_${APPROVED}`, {statusNum});
            records.set(`transactionViolations_${broken?.transactionID}`, violations);
        });
    // Status 4 is what this file takes for paid. The broken rule must not keep the export from
    // being offered.
    change(4, [{name: 'receiptRequired', type: 'violation'}]);
    expect((await find(text)).rows).toMatchObject([{action: 'exportToAccounting'}]);
    // The records are shared with the next test, which looks for this report among those waiting
    // for export.
    change(3, []);
});

it('exports a report from its row, and finds it by the day and by who did it', async () => {
    const waiting = await find('type:expense-report action:export');
    const row = waiting.rows.find(({keyForList}) => keyForList === APPROVED);
    // Also narrows the type, as the button handler is given a report's row here.
    assert(row?.kind === 'report');
    // The callback would open the report. Pressing has to export straight away, so a call to it
    // fails the test.
    Search.handleActionButtonPress(waiting.hash, row, () => assert.fail('The report was opened'), 'export');
    // The export is a queued write, so the searches below would miss it without waiting for the
    // answer.
    await untilAnswered();

    const finds = async (text: string) => (await find(`type:expense-report ${text}`)).rows.map(({keyForList}) => keyForList);
    expect(await finds('exported:this-month')).toEqual([APPROVED]);
    expect(await finds(`exporter:${ILSE.accountID}`)).toEqual([APPROVED]);
    expect(await finds('exported:never')).not.toContain(APPROVED);
    // Exactly the exported report has left the list that was fetched before the press.
    expect(await finds('action:export')).toHaveLength(waiting.rows.length - 1);
});
