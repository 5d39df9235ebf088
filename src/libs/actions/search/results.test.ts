// @vitest-environment node
import {assert, beforeAll, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {createNewReport, createRequestedExpense} from '@src/libs/actions/expenses/create';
import {rejectMoneyRequest} from '@src/libs/actions/expenses/hold';
import {moveExpensesToReport} from '@src/libs/actions/expenses/moveExpensesToReport';
import {sendMoneyElsewhere} from '@src/libs/actions/expenses/pay/sendMoney';
import {initSplitExpenseItemData, updateSplitTransactions} from '@src/libs/actions/expenses/split';
import {dismissExpenseErrors} from '@src/libs/actions/expenses/retryReceiptUpload';
import {trackExpense} from '@src/libs/actions/expenses/tracked';
import {approveMoneyRequest} from '@src/libs/actions/expenses/workflow';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {listenForReconnect, recheckConnection} from '@src/libs/server/Network/connection';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {getExpensesOf, getSections, getSortedSections, getTotalOf} from '@src/libs/search/SearchUIUtils';
import type {SearchRow, TransactionRow} from '@src/libs/search/SearchUIUtils';
import {getSearchKey, getTypeMenuSections} from '@src/libs/search/SearchUIUtils/typeMenu';
import {findSelectedReports, leaveDoubtfulReports, toggleRows} from '@src/libs/search/selection';
import type {Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {TestClient} from '../../../../service/TestClient';
import {getService, ILSE, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import * as Search from '.';

// The returned function is run by Vitest once the tests are over. One client and one service serve
// the whole file, so what a test changes in the store or in the service's world is still there for
// the next ones.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * Numbers within a text compare by their value, so "Trip 9" comes before "Trip 10", and capitals
 * come before small letters.
 */
const collator = new Intl.Collator('en', {numeric: true, caseFirst: 'upper'});
const parse = (text: string) => buildSearchQueryJSON(text) as SearchQueryJSON;

/**
 * Builds the rows from the store alone, without a request. Tests can therefore see what the client
 * shows while an answer is outstanding.
 */
function read(query: SearchQueryJSON) {
    const snapshot = Lodex.getCached(`snapshot_${query.hash}`);
    const sections = getSections({
        query,
        data: snapshot?.data,
        hits: snapshot?.search.hits,
        currentUserEmail: loginOf('ilse'),
        currentSearch: getSearchKey(query),
    });
    const rows = getSortedSections(sections, query, (a, b) => collator.compare(a, b));
    return {hash: query.hash, snapshot, rows, keys: rows.map(({keyForList}) => keyForList), expenses: getExpensesOf(rows)};
}

/**
 * The high offset and the refresh bring more than the first page of 50 into the snapshot, on which
 * the test of the sort order relies. The service is also asked for totals here.
 */
async function findAll(text: string) {
    const queryJSON = parse(text);
    await Search.search({queryJSON, offset: 1000, isRefresh: true, shouldCalculateTotals: true});
    return read(queryJSON);
}

// Each case sets a query beside the same condition written as a predicate. In the third one a
// missing report counts as status 1, which is not among the wanted 0 and 3, so that expense is
// left out.
it.each<[string, (expense: TransactionRow) => unknown]>([
    ['cafe', ({merchant}) => merchant.includes('Café')],
    ['from:Zofia amount>10000', ({from, formattedTotal}) => from.login === loginOf('zofia') && formattedTotal > 10000],
    [
        'status:drafts,approved -category:Lodging',
        ({report, category}) => [0, 3].includes(report?.statusNum ?? 1) && report?.type === 'expense' && category !== 'Lodging',
    ],
    ['paid>2000-01-01', ({report}) => report?.statusNum === 4],
    ['paid:never reimbursable:no', ({report, reimbursable}) => report?.statusNum !== 4 && reimbursable === false],
    [
        'status:outstanding reimbursable:yes',
        ({report, reimbursable}) => report?.type === 'expense' && report.statusNum === 1 && reimbursable !== false,
    ],
    ['posted>2000-01-01', ({cardID}) => cardID],
    ['group-by:card', ({cardID}) => cardID],
    ['currency:PLN', ({currency}) => currency === 'PLN'],
])('finds what a plain filter finds: %s', async (text, isFound) => {
    // The predicate is applied to the expenses of an unfiltered search, so the expected result
    // does not depend on the filter under test.
    const expected = (await findAll('type:expense')).expenses.filter(isFound);
    const {expenses, snapshot} = await findAll(`type:expense ${text}`);
    // Two empty results would be equal and prove nothing.
    expect(expected.length).toBeGreaterThan(0);
    // Sets leave the order out of it; that a number is right is checked by the count below.
    expect(new Set(expenses.map(({keyForList}) => keyForList))).toEqual(new Set(expected.map(({keyForList}) => keyForList)));
    // Expenses carry the opposite sign of the total, hence the subtraction: converted amounts of
    // -1000 and -250 give 0 + 1000 + 250 = 1250.
    expect(snapshot?.search).toMatchObject({
        count: expected.length,
        currency: 'USD',
        total: expected.reduce((sum, {convertedAmount = 0}) => sum - convertedAmount, 0),
    });
});

// The same merchant is looked for under both types, so a result of 0 and 1 shows that the type
// alone makes the difference.
it('finds what customers owe among the invoices, not among the expenses', async () => {
    const count = async (type: string) => (await findAll(`type:${type} merchant:"Shop window"`)).expenses.length;
    expect([await count('expense'), await count('invoice')]).toEqual([0, 1]);
});

it('lists all that may have to be paid back under unapproved cash or cards, drives and per diems among them', async () => {
    // The queries come from the menu itself, so a change to what its entries ask for is noticed
    // here.
    const menu = getTypeMenuSections(Lodex.getCached('policy_'), loginOf('ilse')).flatMap(({items}) => items);
    const idsOf = async (query: string) => (await findAll(query)).expenses.map(({transactionID}) => transactionID);
    const unapproved = await idsOf('type:expense status:drafts,outstanding reimbursable:yes');
    const listed: string[] = [];
    for (const {query} of menu.filter(({key}) => key === 'unapprovedCash' || key === 'unapprovedCard')) {
        listed.push(...(await idsOf(query)));
    }
    // Comparing with an empty list makes a failure name the missing IDs. The check goes one way:
    // the two menu entries may list more than this.
    expect(unapproved.filter((id) => !listed.includes(id))).toEqual([]);
});

it('adds up what is selected in one currency', async () => {
    const {rows, snapshot} = await findAll('type:expense group-currency:EUR');
    // The client adds up a selection of all rows, and the service has added up the same results.
    // Both have to arrive at one figure in the currency that the query names.
    expect(getTotalOf(Object.values(toggleRows({}, rows)))).toEqual({total: snapshot?.search.total, currency: 'EUR'});
});

it.each(['date', 'amount', 'merchant', 'from', 'to', 'description', 'category'])(
    'sends pages in the order of the column %s',
    async (column) => {
        const text = `type:expense sortBy:${column} sortOrder:asc`;
        // Has to come before the plain search, whose first page takes the place of the longer list
        // in the snapshot.
        const {keys} = await findAll(text);
        await Search.search({queryJSON: parse(text)});
        // With 50 rows or fewer the first page would be the whole list, and the order in which the
        // service cuts it would go untested.
        expect(keys.length).toBeGreaterThan(50);
        // The client sorts whatever it holds. The two lists agree only if the service has picked
        // the same first 50 rows, also among rows with equal values.
        expect(read(parse(text)).keys).toEqual(keys.slice(0, 50));
    },
);

it('asks again for a page that has failed, and not for the one after it', async () => {
    const queryJSON = parse('type:expense');
    await Search.search({queryJSON});
    // Set after the first page has arrived, so that the one failure falls on the page asked for
    // next.
    getService().faults.fail({jsonCode: 403}, {command: 'Search', times: 1});
    const offsetsToGoOnFrom = new Set<number | undefined>();
    Lodex.connectWithoutView({
        key: `snapshot_${queryJSON.hash}`,
        // While a search is loading, the left side is true and nothing is recorded. The set so
        // gathers the offsets shown at rest, from which a list would go on to its next page.
        callback: (snapshot) => snapshot?.search.isLoading || offsetsToGoOnFrom.add(snapshot?.search.offset),
    });
    await Search.search({queryJSON, offset: 50});
    // An offset of 50 in here would mean that the failed page was taken for loaded, if only for a
    // moment, and its rows would be skipped.
    expect([...offsetsToGoOnFrom]).toEqual([0]);
    // The first page stays in place and more results are still promised, so that the failed page
    // can be asked for again.
    expect(read(queryJSON)).toMatchObject({rows: {length: 50}, snapshot: {search: {offset: 0, hasMoreResults: true}}});
    expect(Lodex.getCached('ReportNavigationLastSearchQuery')).toMatchObject({hasMoreResults: true});
});

it('keeps the results at hand when a search finds the connection lost', async () => {
    listenForReconnect();
    const {hash, keys} = await findAll('type:expense');
    const {fetch} = globalThis;
    // Rejects with a TypeError, as fetch does when the network fails, rather than with an answer
    // that carries an error code.
    vi.stubGlobal('fetch', () => Promise.reject(new TypeError('fetch failed')));
    await Search.search({queryJSON: parse('type:expense')});
    // Put back before the checks, so that a failing one does not leave the later tests without a
    // network.
    vi.stubGlobal('fetch', fetch);
    // The full list from before has to be there still, not just a first page.
    expect(read(parse('type:expense'))).toMatchObject({hash, keys});
    expect(await recheckConnection()).toBe(false);
});

it('keeps the hits of a chat when its other messages arrive', async () => {
    const {keys, rows} = await findAll('type:chat train');
    const [hit] = rows.filter((row) => row.kind === 'chat');
    // The copy gets an ID of its own and has the same text as the hit. A client that matched texts
    // by itself, or listed whatever the report holds, would show one more row.
    await Lodex.update([
        {lodexMethod: 'merge', key: `reportActions_${hit?.report?.reportID}`, value: {1: {...hit?.action, reportActionID: '1'}}},
    ]);
    // Makes sure that there was a hit at all; otherwise the key above would name no report and two
    // empty lists would be compared.
    expect(keys.length).toBeGreaterThan(0);
    expect(read(parse('type:chat train')).keys).toEqual(keys);
});

it('holds an expense, takes a refused hold back, lets it go and deletes it', async () => {
    const {hash, expenses} = await findAll('type:expense status:drafts');
    // The expense has to go through every step below: it can be deleted, has an amount that
    // changes the total, is not held yet and is not alone on its report.
    const {transactionID = ''} =
        expenses.find(
            ({canDelete, comment, amount, isFromOneTransactionReport}) =>
                canDelete && amount && !comment?.hold && !isFromOneTransactionReport,
        ) ?? {};
    // Reads the store anew at each call and sends nothing, so it shows what the last step left
    // behind.
    const find = () => read(parse('type:expense status:drafts')).expenses.find((expense) => expense.transactionID === transactionID);
    // Runs a step, waits until the service has answered and returns the row as it is then, or
    // undefined once it is gone.
    const after = async (step: () => void) => {
        step();
        await untilAnswered();
        return find();
    };
    const hold = () => Search.holdMoneyRequestOnSearch(hash, [transactionID], 'Why?');
    // Looks at the expense's own entry in the store, not at the snapshot, as a hold has to show in
    // both places.
    const readStoredHold = () => Lodex.getCached(`transactions_${transactionID}`)?.comment?.hold;
    getService().faults.fail({jsonCode: 403}, {command: 'HoldMoneyRequestOnSearch', times: 1});
    const refused = await after(hold);
    // After the refusal no trace of the hold may be left: no comment counted at the entry and no
    // hold at the stored expense.
    expect([refused?.action, refused?.reportAction?.childVisibleActionCount, readStoredHold()]).toEqual(['review', undefined, undefined]);

    await setIsOffline(true);
    // Nothing is awaited here, since offline no answer will come; the next line waits just for the
    // change to show.
    hold();
    await untilShown();
    const waiting = find();
    // The list of names is compared whole, so a second hold violation would fail the test.
    expect([waiting?.comment?.hold, waiting?.violations.map(({name}) => name)]).toEqual([expect.any(String), ['hold']]);
    expect(readStoredHold(), 'the expense itself, when it is opened').toBe(waiting?.comment?.hold);
    await setIsOffline(false);
    // The step does nothing: the hold made offline goes out by itself with the connection, and
    // only its answer is waited for.
    const held = await after(() => undefined);
    // Still one violation: the service's has taken the place of the client's instead of joining
    // it.
    expect(held?.violations.map(({name}) => name)).toEqual(['hold']);
    expect(held?.comment?.hold).toBe(readStoredHold());
    expect(getTransaction(transactionID)?.errors ?? {}, 'the refusal of the first try').toEqual({});
    // The value that the client set offline has given way to another, so later steps work with
    // what came of the answer.
    expect(held?.comment?.hold).not.toBe(waiting?.comment?.hold);

    const {snapshot, expenses: found} = await findAll('type:expense status:drafts');
    const entry = found.find((expense) => expense.transactionID === transactionID)?.reportAction;
    expect(entry?.childVisibleActionCount).toBeTruthy();
    // The chat behind the hold's entry has to come with the results, as the row refers to it.
    expect(snapshot?.data).toHaveProperty(`report_${entry?.childReportID}`);
    expect((await after(() => Search.unholdMoneyRequestOnSearch(hash, [transactionID])))?.comment?.hold).toBeFalsy();
    // Taken before the deletion, after which the row can no longer be found.
    const {convertedAmount = 0} = find() ?? {};
    const {count = 0, total = 0} = snapshot?.search ?? {};
    expect(await after(() => Search.deleteMoneyRequestOnSearch(hash, [transactionID]))).toBeUndefined();
    // The converted amount has the opposite sign of the total, so adding it takes the expense out:
    // 5000 + (-1200) = 3800. No new search is made; the client adjusts count and total itself.
    expect(Lodex.getCached(`snapshot_${hash}`)?.search).toMatchObject({count: count - 1, total: total + convertedAmount});
});

it('submits every report that is given, and shows the refusal of one that has moved on', async () => {
    const {hash, rows} = await findAll('type:expense-report action:submit');
    // Selects every row and derives the reports from that selection, the way the bulk actions get
    // theirs.
    const reports = findSelectedReports(toggleRows({}, rows), rows).map(({report}) => report);
    // One report would not show whether the others of a bulk submission are sent as well.
    expect(reports.length).toBeGreaterThan(1);
    Search.submitMoneyRequestOnSearch(hash, reports, [], 'submit');
    await untilAnswered();
    // Each report must end up submitted or with an error at it. Listing those with neither makes a
    // failure name the reports that were passed over in silence.
    expect(
        reports.filter(
            ({reportID}) =>
                !Lodex.getCached(`report_${reportID}`)?.submitted && !Lodex.getCached(`reportMetadata_${reportID}`)?.actionErrors,
        ),
    ).toEqual([]);
    // Every report has a request of its own, so the refusal of one does not hold back the rest.
    expect(getService().journal.of('SubmitReport')).toHaveLength(reports.length);
});

it('asks for a look at what may be a duplicate before its report is approved, also among all that is selected', async () => {
    const text = 'type:expense-report action:approve';
    const {rows, expenses} = await findAll(text);
    const [doubtful] = expenses;
    assert(doubtful);
    // The starting point: without the violation this very report offers approval, so the later
    // change to a review comes from the flag.
    expect(rows).toContainEqual(expect.objectContaining({keyForList: doubtful.reportID, action: 'approve'}));
    // Changes the service's data and not the client's store, so it takes a new search to see the
    // effect.
    const flag = (violations: object[]) =>
        getService().world.change((change) => change.set(`transactionViolations_${doubtful.transactionID}`, violations));
    flag([{name: 'duplicatedTransaction', type: 'warning', data: {duplicates: ['1']}}]);
    const flagged = await findAll(text);
    expect(flagged.rows).toContainEqual(expect.objectContaining({keyForList: doubtful.reportID, action: 'review'}));
    // Gives the IDs that would be approved if everything found were selected, after the doubtful
    // reports have been left out.
    const approveAll = (found: SearchRow[]) => {
        const all = toggleRows({}, found);
        return leaveDoubtfulReports(findSelectedReports(all, found), all).reports.map(({reportID}) => reportID);
    };
    expect(approveAll(rows)).toContain(doubtful.reportID);
    // The flagged report drops out and the others remain, in the same order.
    expect(approveAll(flagged.rows)).toEqual(approveAll(rows).filter((reportID) => reportID !== doubtful.reportID));
    // The next test approves reports in the same world and would otherwise meet this violation.
    flag([]);
});

it('approves what the approver has seen, and marks a report that has changed since', async () => {
    const {hash, rows} = await findAll('type:expense-report action:approve');
    // These are the reports as the client knows them now; their totals are what the approver is
    // taken to have seen.
    const reports = findSelectedReports(toggleRows({}, rows), rows).map(({report}) => report);
    const [changed, ...others] = reports.map(({reportID}) => reportID);
    const {world} = getService();
    // There must be others, to show that they are approved although one is declined.
    expect(others.length).toBeGreaterThan(0);
    // Another client's expense, of which this one has not heard.
    const {total = 0, unheldTotal = 0} = reports[0] ?? {};
    // Totals of expenses are negative here, so taking off 100 stands for one more expense of 100.
    world.change((change) => change.merge(`report_${changed}`, {total: total - 100, unheldTotal: unheldTotal - 100}));
    Search.approveMoneyRequestOnSearch(hash, reports, 'approve');
    await untilAnswered();
    // Gives the messages of the errors at a report, and an empty list where there are none.
    const isDeclined = (reportID?: string) => Object.values(Lodex.getCached(`reportMetadata_${reportID}`)?.actionErrors ?? {});
    // One message at the changed report and none at the others: the refusal concerns its own
    // report only.
    expect([isDeclined(changed), others.flatMap(isDeclined)]).toEqual([['common.genericErrorMessage'], []]);
    // In the service the report is where it was, still waiting for the same approver.
    expect(world.report(changed ?? '')).toMatchObject({statusNum: 1, managerID: ILSE.accountID});
    // Read without another search. The approved reports have left the list, and the one that
    // remains already shows the new total, so that the next approval is given for the right sum.
    const {rows: left} = read(parse('type:expense-report action:approve'));
    expect(findSelectedReports(toggleRows({}, left), left)).toMatchObject([{reportID: changed, report: {total: total - 100}}]);

    // Approves the stored report, which by now has the new total, from outside the search.
    approveMoneyRequest(Lodex.getCached(`report_${changed}`));
    await untilAnswered();
    expect(isDeclined(changed), 'once the report has been approved on its own page').toEqual([]);
});

it('pays nothing in a way that one of the reports does not allow', async () => {
    const {hash, rows} = await findAll('type:expense-report report-id:4200000000000201,4200000000000204');
    const reports = findSelectedReports(toggleRows({}, rows), rows);
    // One report of each kind is needed, since a way to pay is remembered for each kind
    // separately.
    expect(new Set(reports.map(({report}) => report.type))).toEqual(new Set(['expense', 'iou']));
    // Every workspace gets an entry for both kinds, and a report without a workspace gets one
    // under the fake ID, where the lookup searches for it.
    await Lodex.multiSet({
        userWallet: {...Lodex.getCached('userWallet'), tierName: 'SILVER'},
        nvp_private_lastPaymentMethod: Object.fromEntries(
            reports.map(({policyID}) => [policyID ?? CONST.POLICY.ID_FAKE, {expense: {name: 'Elsewhere'}, iou: {name: 'Tallivo'}}]),
        ),
    });
    // The payment is all or nothing: one report without a plan is enough for false, and the other
    // is not paid either.
    expect(Search.confirmPayment(hash, reports)).toBe(false);

    const row = rows.find(({keyForList}) => keyForList === '4200000000000201');
    assert(row?.kind === 'report' && row.policy);
    await Lodex.merge('nvp_private_lastPaymentMethod', {[row.policy.id]: {expense: {name: 'ACH'}}});
    // The remembered way is an account, but this copy of the workspace pays by hand. Its reports
    // can then only be marked as paid elsewhere, so the press has to open the row.
    const policy = {...row.policy, reimbursementChoice: 'reimburseManual'} as const;
    const open = vi.fn<() => void>();
    Search.handleActionButtonPress(hash, {...row, action: 'pay', policy}, open);
    // Another report of this workspace, which pays from an account, was marked as paid
    await Lodex.merge('nvp_private_lastPaymentMethod', {[row.policy.id]: {expense: {name: 'Elsewhere'}}});
    // This time the row keeps its real workspace. 'Elsewhere' is passed over for an expense report
    // where an account pays, which leaves no way to pay at once.
    Search.handleActionButtonPress(hash, {...row, action: 'pay'}, open);
    // Two presses and two openings: neither of them led to a payment.
    expect(open).toHaveBeenCalledTimes(2);
});

it('pays what is owed in the way that was picked, not the remembered one, and takes it off the list of what is to be paid', async () => {
    const {hash, rows} = await findAll('type:expense-report report-id:4200000000000201');
    const reports = findSelectedReports(toggleRows({}, rows), rows);
    // Remembers another way than the one picked below, so that a payment by account can only come
    // from the pick.
    await Lodex.merge('nvp_private_lastPaymentMethod', {[reports[0]?.policyID ?? '']: {expense: {name: 'Elsewhere'}}});
    expect(Search.confirmPayment(hash, reports, 'ACH', {}, 'pay')).toBe(true);
    // confirmPayment returns before the payment is made, so the result has to be polled for.
    await expect.poll(() => Lodex.getCached('report_4200000000000201')?.statusNum).toBe(4);
    // The query names the report by its ID and would still match it. It leaves the list because
    // the payment was made from the search with the key 'pay'.
    await expect.poll(() => Lodex.getCached(`snapshot_${hash}`)?.data).not.toHaveProperty('report_4200000000000201');
    // What the company had paid itself is no part of the withdrawal
    getService().world.change((change) => change.merge('transactions_420000000000020101', {reimbursable: false}));
    // Grouping by withdrawal shows which expenses the service counts as part of the money that
    // moved.
    const groups = (await findAll('type:expense group-by:withdrawal-id withdrawn:this-month report-id:4200000000000201')).rows;
    // Of the report's expenses only the reimbursable one is listed, and the group has an entry
    // behind it.
    expect(groups).toMatchObject([{kind: 'group', entryID: expect.any(String), transactions: [{transactionID: '420000000000020102'}]}]);
});

it('leaves no error at a report that was paid elsewhere when the payment is refused for it', async () => {
    const {hash, keys} = await findAll('type:expense-report status:paid');
    // The first report is paid already and the second one is not in that list, so one bulk payment
    // meets both cases.
    const reportIDs = [keys[0] ?? '', '4200000000000001'];
    const payments = reportIDs.map((reportID) => ({reportID, amount: 1, paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE}));
    await Search.payMoneyRequestOnSearch(hash, payments);
    const hasError = (reportID: string) => !!Lodex.getCached(`reportMetadata_${reportID}`)?.actionErrors;
    // The refusal is dropped where the report turns out to be paid, as nothing is left to do
    // there. At the other one the error stays.
    await expect.poll(() => reportIDs.map(hasError)).toEqual([false, true]);
});

it('leaves no error at a payment of which only the answer got lost', async () => {
    const {hash, rows} = await findAll('type:expense-report action:pay');
    const reportID = findSelectedReports(toggleRows({}, rows), rows)[0]?.reportID ?? '';
    // The service stays silent for one request, so the client cannot tell whether the payment went
    // through.
    getService().faults.fail({silence: true}, {command: 'PayMoneyRequestOnSearch', times: 1});
    await Search.payMoneyRequestOnSearch(hash, [{reportID, amount: 1, paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE}]);
    const hasError = () => !!Lodex.getCached(`reportMetadata_${reportID}`)?.actionErrors;
    // At first the lost answer has to count as a failure; without this check the test would pass
    // even if no error had ever been set.
    expect(hasError()).toBe(true);
    // Brings the service to the state in which the payment did arrive, which the client learns
    // from the next search.
    getService().world.change((change) => change.merge(`report_${reportID}`, {statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED}));
    await Search.search({queryJSON: parse('type:expense-report action:pay')});
    await expect.poll(hasError).toBe(false);
});

it('remembers the newer of two searches, whichever is answered last', async () => {
    const [older, newer] = [parse('type:expense-report'), parse('type:expense-report status:paid')];
    // Deliberately not awaited: the older search must still be running when the newer one is
    // saved.
    const slow = Search.search({queryJSON: older});
    await Search.saveLastSearchParams({queryJSON: newer});
    // Now the older search is answered, which is the moment at which it could overwrite the newer
    // one.
    await slow;
    expect(Lodex.getCached('ReportNavigationLastSearchQuery')?.queryJSON?.hash).toBe(newer.hash);
});

it('has Valetor send the file of a template', async () => {
    const queryJSON = parse('type:expense-report');
    // No templates of the user's own are passed in, so the one found here comes with the program.
    const template = Search.getExportTemplates([], {}, translateLocal).find(({templateName}) => templateName === 'report_level_export');
    assert(template);
    Search.queueExportSearchWithTemplate({queryJSON, reportIDList: [], transactionIDList: []}, template);
    await untilAnswered();
    // The file arrives as a chat message, so a search for messages with attachments is the way to
    // see it.
    const {rows} = await findAll('type:chat has:attachment "your export"');
    expect(rows).toMatchObject([{from: {accountID: CONST.ACCOUNT_ID.VALETOR}}]);
    const chat = rows[0]?.kind === 'chat' ? rows[0].report : undefined;
    expect(chat?.participants?.[ILSE.accountID]?.notificationPreference, 'in an inbox that did not show the chat').toBe('always');
});

it('pays a debt through the workspace that paid the last one', async () => {
    const reportID = '4200000000000204';
    const {world} = getService();
    // Both IDs keep their old meaning from here on: after the swap, ownerAccountID names the one
    // who pays and managerID the one who is owed.
    const {ownerAccountID, managerID} = world.report(reportID) ?? {};
    // Swaps the two sides of the debt, so that the signed-in user is the one who has to pay it.
    world.change((change) => change.merge(`report_${reportID}`, {ownerAccountID: managerID, managerID: ownerAccountID}));
    // The client does not hear of changes made directly in the world, so its store gets the same
    // swap.
    await Lodex.merge(`report_${reportID}`, {ownerAccountID: Number(managerID), managerID: Number(ownerAccountID)});
    // The workspace of the report that was paid in an earlier test; the debt is to be paid through
    // it.
    const policyID = Lodex.getCached('report_4200000000000201')?.policyID;
    const {hash, rows} = await findAll(`type:expense-report report-id:${reportID}`);
    const reports = findSelectedReports(toggleRows({}, rows), rows);
    // A workspace's ID stands where a payment type could be. That makes the plan look up the
    // workspace and move the debt there first.
    await Lodex.merge('nvp_private_lastPaymentMethod', {[reports[0]?.policyID ?? CONST.POLICY.ID_FAKE]: {iou: {name: policyID}}});
    const {reportActionID = ''} = getExpensesOf(rows)[0]?.reportAction ?? {};
    // Sets who added the expense, in the service and in the store alike, as the client checks this
    // before the move and the service sees it afterwards.
    const addedBy = (accountID: unknown) => {
        const entry = {[reportActionID]: {...getExpensesOf(rows)[0]?.reportAction, actorAccountID: Number(accountID)}};
        world.change((change) => change.merge(`reportActions_${reportID}`, entry));
        return Lodex.merge(`reportActions_${reportID}`, entry);
    };

    // A debt to which its payer has added can't become an expense report.
    await addedBy(ownerAccountID);
    expect(Search.confirmPayment(hash, reports)).toBe(false);
    // With the expense added by the one who is owed, the debt may move, so the refusals that
    // follow have other reasons.
    await addedBy(managerID);
    // Only the copies handed to confirmPayment are in euros; the stored report keeps its currency
    // for the payment at the end.
    const inEuros = reports.map((debt) => ({...debt, report: {...debt.report, currency: 'EUR'}}));
    expect(Search.confirmPayment(hash, inEuros), 'which no account pays a person').toBe(false);
    // No money reaches whoever has closed their account
    await Lodex.merge('personalDetailsList', {[Number(managerID)]: {isClosed: true}});
    expect(Search.confirmPayment(hash, reports)).toBe(false);
    // A null in a merge removes the field, which opens the account again for the last step.
    await Lodex.merge('personalDetailsList', {[Number(managerID)]: {isClosed: null}});
    expect(Search.confirmPayment(hash, reports)).toBe(true);
    // The type and the workspace show that the debt was moved, and the status that it was paid
    // after that.
    await expect.poll(() => world.report(reportID)).toMatchObject({type: 'expense', policyID, statusNum: 4});
});

it('pays an invoice of an own workspace from the account that paid the last one, and opens it once that is gone', async () => {
    const policyID = '7A10C0FFEE0D1E01';
    // Invoices come from somebody else, so a second client signs in to the same service and sends
    // one to the signed-in user.
    const sender = await TestClient.signIn(getService(), loginOf('tomas'));
    const ids = {
        transactionID: '881',
        reportActionID: '882',
        moneyRequestReportID: '883',
        chatReportID: '884',
        reportPreviewReportActionID: '885',
    };
    const invoice = {amount: 5000, currency: 'USD', merchant: 'Shop sign', created: '2026-01-05'};
    await sender.send('SendInvoice', {...ids, ...invoice, policyID, payerAccountID: ILSE.accountID});
    const {hash, rows} = await findAll('type:invoice merchant:"Shop sign"');
    const [row] = rows;
    assert(row?.kind === 'report');
    // Remembers an account for the invoices of this workspace, presses the button and says whether
    // the row was opened. That is decided before the press returns, so nothing has to be awaited;
    // true means that nothing was paid.
    const isOpenedAfter = async (bankAccountID: number | null) => {
        await Lodex.merge('nvp_private_lastPaymentMethod', {[policyID]: {invoice: {name: 'ACH', bankAccountID}}});
        const open = vi.fn<() => void>();
        Search.handleActionButtonPress(hash, row, open);
        return open.mock.calls.length > 0;
    };
    // A null takes the remembered account away, and 1 is none of the user's accounts. The service
    // derives the user's own from the account ID: for an ID of 12 it would be 12 * 10 + 1 = 121.
    const [none, gone, own] = [null, 1, ILSE.accountID * 10 + 1];
    // Without a named account the receiver would have to be a business with one; with a named
    // account that is gone there is nothing to pay from.
    expect([await isOpenedAfter(none), await isOpenedAfter(gone)]).toEqual([true, true]);
    // Nor does the account of a business pay in its place
    await Lodex.merge(`report_${row.report.chatReportID ?? ''}`, {invoiceReceiver: {type: 'policy', policyID}});
    // A named account rules out any other, so the business that now receives the invoice does not
    // step in for it.
    expect(await isOpenedAfter(gone)).toBe(true);
    // Bulk payment follows the same rule as the button on the row.
    expect(Search.confirmPayment(hash, findSelectedReports(toggleRows({}, rows), rows))).toBe(false);
    // Here the press pays, which also shows that the openings above were due to the account alone.
    expect(await isOpenedAfter(own)).toBe(false);
    await expect.poll(() => getService().world.report(row.report.reportID)).toMatchObject({statusNum: 4});

    // One that came in person from another business is paid as the one that the user has
    const supplier = await TestClient.signIn(getService(), loginOf('mira'));
    // Takes over amount, currency and date, but has its own IDs and comes from another workspace,
    // so the two invoices do not mix.
    const next = {...invoice, transactionID: '886', chatReportID: '887', policyID: '7A10C0FFEE0D1E02', payerAccountID: ILSE.accountID};
    // Sent ahead of the invoice, since the workspace has to have invoicing turned on for it.
    await supplier.send('EnablePolicyInvoicing', {policyID: next.policyID, enabled: 'true'});
    await supplier.send('SendInvoice', {...next, merchant: 'Awning'});
    // The chat gets a person as its receiver, which is what makes the payment look for a business
    // of the user's to pay as.
    await Lodex.merge('report_887', {reportID: '887', invoiceReceiver: {type: 'individual', accountID: ILSE.accountID}});
    const found = await findAll('type:invoice merchant:"Awning"');
    const selected = findSelectedReports(toggleRows({}, found.rows), found.rows);
    // 'Elsewhere' needs no account, so what is tested is the choice of the business. Had none been
    // found, the invoice would have been opened and the result would be false.
    expect(Search.confirmPayment(found.hash, selected, 'Elsewhere', {payAsBusiness: true})).toBe(true);
    // The invoice's chat now belongs to the business instead of the person.
    await expect.poll(() => getService().world.report('887')?.invoiceReceiver).toMatchObject({type: 'policy', policyID});
});

it('lists what is filed, moved, split and rejected offline as the service will, and keeps what it refuses with its error', async () => {
    const queries = ['type:expense', 'type:expense-report'];
    // Puts a row into one line of text: its key, a report's total and its expenses. These are
    // sorted, so that lists can be compared whatever their order.
    const describe = (row: SearchRow) => {
        const expenses = getExpensesOf([row]).map(
            ({transactionID, formattedTotal, from}) => `${transactionID} ${formattedTotal} ${from.login}`,
        );
        return [row.keyForList, row.kind === 'report' && row.total, ...expenses.sort()].join();
    };
    // Describes what the store shows for both queries at this moment, without asking the service.
    const list = () => queries.flatMap((text) => read(parse(text)).rows.map(describe)).sort();
    const fetchAll = async () => {
        for (const text of queries) {
            await findAll(text);
        }
        return list();
    };
    // Files an expense and finds it again by its merchant, as its ID is made on the way. Each
    // merchant may therefore be used once in this test.
    const file = async (merchant: string, participant: TransactionParticipant): Promise<Transaction> => {
        const transactionParams = {merchant, amount: 1000, currency: 'USD', created: '2026-12-30'};
        createRequestedExpense({participantParams: {participant}, transactionParams});
        await untilShown();
        return Object.values(Lodex.getCached('transactions_') ?? {}).find((expense) => expense?.merchant === merchant)!;
    };
    const workspace = {accountID: 0, reportID: '4100000000000005', isPolicyExpenseChat: true};
    // Both searches need a snapshot before the connection goes, or there would be no results for
    // the offline changes to appear in.
    await fetchAll();

    await setIsOffline(true);
    await file('A debt', {accountID: 5107});
    sendMoneyElsewhere(undefined, 700, 'USD', '', ILSE.accountID, {accountID: 5107});
    trackExpense({
        report: Lodex.getCached('report_4100000000000008'),
        participantParams: {participant: {}},
        transactionParams: {merchant: 'For oneself', amount: 300, currency: 'USD', created: '2026-12-30'},
    });
    const whole = await file('Split', workspace);
    // The 1000 is divided into 400 and 600, which add up to the whole; the amounts double as the
    // IDs of the parts.
    const splitExpenses = [400, 600].map((amount) => initSplitExpenseItemData(whole, {amount, transactionID: `${amount}`}));
    updateSplitTransactions({
        transactionData: {reportID: whole.reportID ?? '', originalTransactionID: whole.transactionID, splitExpenses},
    });
    const moved = await file('Moved', workspace);
    const target = createNewReport('7A10C0FFEE0D1E01');
    // The new report has to be in the store before an expense can be moved to it.
    await untilShown();
    moveExpensesToReport([moved.transactionID], target);
    rejectMoneyRequest('420000000000010101', 'Whose ride was it?');
    await untilShown();
    // Taken while nothing has been sent, so this list is purely the client's own forecast.
    const offline = list();

    await setIsOffline(false);
    await untilAnswered();
    // Read before the next search, so it is the answers to the writes themselves that must have
    // cleared the pending marks.
    expect(read(parse('type:expense')).expenses.filter(({pendingAction}) => pendingAction)).toEqual([]);
    const fetched = await fetchAll();
    // Any difference in a key, a total, an amount or a sender between forecast and service shows
    // up here.
    expect(offline).toEqual(fetched);

    // Set once the queue is empty, so that it strikes the next expense and none of those above.
    getService().faults.fail({jsonCode: 403}, {command: 'RequestMoney', times: 1});
    const {transactionID} = await file('Refused', workspace);
    await untilAnswered();
    // Asks for the error too, since an expense that is listed without one would look as if it had
    // been accepted.
    const isRefused = (expense: TransactionRow) => expense.transactionID === transactionID && !isEmptyObject(expense.errors);
    // Each answer is without it
    for (const _time of [1, 2]) {
        // A second round shows that the expense outlives more than the first replacement of the
        // results.
        await fetchAll();
        expect(queries.map((text) => read(parse(text)).expenses.filter(isRefused).length)).toEqual([1, 1]);
    }
    // The service does not know this expense, so no bulk action may include it.
    expect(toggleRows({}, read(parse('type:expense')).rows)).not.toHaveProperty(transactionID);
    for (const text of ['type:expense-report action:submit', 'type:expense group-by:from']) {
        // The refused expense is kept out of lists that ask for a next step and out of groups.
        expect((await findAll(text)).expenses.filter(isRefused)).toEqual([]);
    }
    dismissExpenseErrors(getTransaction(transactionID)!);
    await untilShown();
    // Once the error is dismissed, the expense and its share of the report's total are gone, and
    // the lists are back to the service's state.
    expect(list()).toEqual(fetched);
});
