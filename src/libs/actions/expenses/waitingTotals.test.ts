// @vitest-environment node
import {pick} from 'es-toolkit';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {getReport, getParentReport, getPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {people} from '../../../../service/seed/people';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {createRequestedExpense} from './create';
import {updateMoneyRequestAmountAndCurrency, updateMoneyRequestMerchant, updateMoneyRequestReimbursable} from './edit';
import {putOnHold} from './hold';
import {moveExpensesToReport} from './moveExpensesToReport';
import {deleteMoneyRequest} from './remove';
import {initSplitExpenseItemData, updateSplitTransactions} from './split';

const HARBOR = '7A10C0FFEE0D1E01';

/**
 * A second client of the same user. What it sends reaches the service at once, while the client
 * under test is offline with its own steps still waiting.
 */
let phone: TestClient;
let lastID = 100;

beforeAll(async () => {
    const service = await startSignedInClient('omar');
    phone = await TestClient.signIn(service, loginOf('omar'));
    // Vitest runs a function returned from beforeAll as the teardown, so the service stops after
    // the last test.
    return service.stop;
});

const hold = (id: string) => putOnHold(id, 'Why?');
const makeCompanyPaid = (id: string) => updateMoneyRequestReimbursable(id, undefined, false);
const move = (id: string, otherID: string) => moveExpensesToReport([id], getReport(otherID));
const changeTo = (amount: number, currency: string) => (transactionID: string) =>
    updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: undefined, amount, currency});
/**
 * The amounts are entered as the user types them. On an expense report they count with the
 * opposite sign: 300 USD lowers the total by 300, and the -100 EUR of giveBack raises it.
 */
const [change, changeEuros, giveBack] = [changeTo(300, 'USD'), changeTo(300, 'EUR'), changeTo(-100, 'EUR')];
const rename = (id: string) => updateMoneyRequestMerchant(id, undefined, 'D');
/**
 * Each part's ID is the original ID followed by its amount, as in 101100 and 101200 for expense
 * 101, so the amounts of one split must differ. They should also add up to what the expense holds
 * at that moment.
 */
function split(originalTransactionID: string, amounts: number[]) {
    const expense = Lodex.getCached(`transactions_${originalTransactionID}`);
    const splitExpenses = amounts.map((amount) =>
        initSplitExpenseItemData(expense, {transactionID: `${originalTransactionID}${amount}`, amount}),
    );
    expect(updateSplitTransactions({transactionData: {reportID: expense?.reportID ?? '', originalTransactionID, splitExpenses}})).toBe(
        true,
    );
}
/**
 * Looks up the expense, its entry and its reports when the step runs, so that a deletion after
 * another step starts from what that step left in the cache.
 */
function remove(id: string) {
    const expense = Lodex.getCached(`transactions_${id}`);
    const report = getReport(expense?.reportID);
    deleteMoneyRequest(id, findExpenseEntry(expense)!, undefined, undefined, report, getParentReport(report));
}

const changeThere = (transactionID: string) =>
    phone.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 200, currency: 'USD'});
/**
 * The IDs of the two report actions are made from the expense's ID with a 1 or a 2 in front, which
 * keeps them distinct for each expense held.
 */
const holdThere = (id: string) =>
    phone.send('HoldRequest', {transactionIDList: id, reportActionIDList: `1${id}`, commentReportActionIDList: `2${id}`, comment: 'Why?'});
const removeThere = (transactionID: string) => phone.send('DeleteMoneyRequest', {transactionID});
const moveThere = (transactionList: string, reportID: string) => phone.send('ChangeTransactionsReport', {transactionList, reportID});

/** Books an expense of 100 beside one of 1, and one of 1 on another report, and goes offline. */
async function prepare(currency = 'USD') {
    // The first call gives 101, 102 and 103. The small expenses append a digit to the first ID,
    // 1010 beside the expense and 1011 on the other report.
    const [id, reportID, otherID] = [1, 2, 3].map((step) => `${lastID + step}`) as [string, string, string];
    // Steps of ten keep the IDs of one test clear of the next, since all tests share one service
    // and one store.
    lastID += 10;
    const chatReportID = getPolicyExpenseChat(people.omar?.accountID, HARBOR)?.reportID ?? '';
    const fields = {currency: 'USD', created: '2026-03-04', category: 'Software', chatReportID};
    // Only the expense under test takes the currency of the argument; the two small ones stay in
    // USD.
    const expense = {...fields, merchant: 'A', amount: 100, currency};
    await phone.send('RequestMoney', {...fields, merchant: 'B', amount: 1, transactionID: `${id}0`, moneyRequestReportID: reportID});
    await phone.send('RequestMoney', {...expense, transactionID: id, moneyRequestReportID: reportID});
    await phone.send('RequestMoney', {...fields, merchant: 'C', amount: 1, transactionID: `${id}1`, moneyRequestReportID: otherID});
    // Has to come before going offline: the steps need the three expenses and both reports in this
    // client's cache.
    await fetchPendingUpdates();
    await setIsOffline(true);
    return [id, reportID, otherID] as const;
}

// Each row gives the steps taken here, the change made on the phone, and the expected fields of
// the first and the other report. The start is -101 and -1. Where both sides set an amount, the
// one from here counts, as it reaches the service later: 300 and 1 make -301, although the phone
// said 200.
test.each([
    ['is held here and there', [hold], holdThere, {total: -101, unheldTotal: -1}, {total: -1}],
    ['is held here and gets another amount there', [hold], changeThere, {total: -201, unheldTotal: -1}, {total: -1}],
    [
        'is no cost of the user here and gets another amount there',
        [makeCompanyPaid],
        changeThere,
        {nonReimbursableTotal: -200},
        {total: -1},
    ],
    ['gets another amount here and there', [change], changeThere, {total: -301}, {total: -1}],
    ['is deleted here and gets another amount there', [remove], changeThere, {total: -1, transactionCount: 1}, {total: -1}],
    ['is deleted here and there', [remove], removeThere, {total: -1, transactionCount: 1}, {total: -1}],
    ['is moved, then changed here, and changed there', [move, change], changeThere, {total: -1, unheldTotal: -1}, {total: -301}],
    ['gets another amount here and is moved there', [change], moveThere, {total: -1}, {total: -301, transactionCount: 2}],
    ['is moved here and there', [move], moveThere, {total: -1, transactionCount: 1}, {total: -101, transactionCount: 2}],
])(
    'when an expense %s, the totals are those of what shows, before and after the answer',
    async (_name, steps, there, totals, otherTotals) => {
        const [id, reportID, otherID] = await prepare();
        for (const step of steps) {
            step(id, otherID);
            // Each step is waited for before the next, so that the change after a move acts on the
            // expense in its new report.
            await untilShown();
        }
        expect(await there(id, otherID)).toMatchObject({jsonCode: 200});
        // Brings in the phone's change while the own steps still wait, so the first check covers
        // the totals of both together.
        await fetchPendingUpdates();
        const expectTotals = () => {
            // Compares just the fields that the row names; the rest of the report is free to
            // differ.
            expect(pick(getReport(reportID)!, Object.keys(totals) as never)).toEqual(totals);
            expect(pick(getReport(otherID)!, Object.keys(otherTotals) as never)).toEqual(otherTotals);
        };
        expectTotals();
        await setIsOffline(false);
        await untilAnswered();
        expectTotals();
    },
);

// In these rows 100 EUR come to 109 USD, so the start is -110. The move leaves -1 and makes the
// other report -110, and money that came back gives 109 - 1 = 108. Rows without a fourth value
// expect the other report to stay at -1.
test.each([
    ['is held and renamed', [hold, rename], {unheldTotal: -1}],
    ['goes to another report', [move], {total: -1}, -110],
    ['is no cost of the user', [makeCompanyPaid], {nonReimbursableTotal: -109}],
    ['gets an amount in the currency of the report', [change], {total: -301}],
    ['was money that came back', [giveBack], {total: 108}],
    ['is deleted after it got another amount', [changeEuros, remove], {total: -1}],
])('when a foreign expense %s, the totals are known before the answer', async (_name, steps, totals, otherTotal = -1) => {
    const [id, reportID, otherID] = await prepare('EUR');
    steps.forEach((step) => step(id, otherID));
    const expectTotals = () => expect([getReport(reportID), getReport(otherID)]).toMatchObject([totals, {total: otherTotal}]);
    expectTotals();
    // A pending total would mark a guess. There is none here, as the service has already converted
    // the 100 EUR and the steps either reuse that value, turn its sign, or do without it.
    expect([reportID, otherID].map((report) => getReport(report)?.pendingFields?.total)).toEqual([undefined, undefined]);
    await setIsOffline(false);
    await untilAnswered();
    expectTotals();
});

test('an expense counts also where this client was never told of it', async () => {
    const [id, reportID] = await prepare();
    // Takes the small expense out of this client's cache while the report still counts it. A sum
    // over the known expenses would give -300 and a count of 1; the expected -301 and 2 need the
    // old total of -101 moved by the difference of -200.
    await Lodex.set(`transactions_${id}0`, null);
    change(id);
    expect(getReport(reportID)).toMatchObject({total: -301, transactionCount: 2});
    await setIsOffline(false);
    await untilAnswered();
    expect(getReport(reportID)).toMatchObject({total: -301, transactionCount: 2});
});

test('what a foreign expense comes to with another amount, or in parts, is a guess until the service says it', async () => {
    const [id, reportID, otherID] = await prepare('EUR');
    // Puts "about" before a total that is marked as pending, so that one string shows both the
    // number and whether it is a guess.
    const getTotals = () =>
        [reportID, otherID].map((report) => `${getReport(report)?.pendingFields?.total ? 'about ' : ''}${getReport(report)?.total}`);
    changeEuros(id);
    // 300 EUR come to 326, not to three times the rounded 109, and the small expense makes it
    // -327. The guess moves along with the expense: the report it leaves is back at an exact -1.
    expect(getTotals()).toEqual(['about -327', '-1']);
    move(id, otherID);
    expect(getTotals()).toEqual(['-1', 'about -327']);
    split(id, [100, 200]);
    expect(getTotals()).toEqual(['-1', 'about -327']);
    await setIsOffline(false);
    await untilAnswered();
    expect(getTotals()).toEqual(['-1', '-327']);
});

test('a debt keeps its currency when all but a foreign expense is deleted offline, and another comes meanwhile', async () => {
    // prepare hands out numbers from lastID + 1 on, so lastID itself is still free as a report ID.
    const reportID = `${lastID}`;
    const ask = (id: string, amount: number, currency: string) =>
        phone.send('RequestMoney', {transactionID: id, amount, currency, payerEmail: loginOf('ilse'), moneyRequestReportID: reportID});
    await ask(`${reportID}1`, 100, 'USD');
    await ask(`${reportID}2`, 300, 'EUR');
    await fetchPendingUpdates();
    await setIsOffline(true);
    remove(`${reportID}1`);
    // Between two people the total is positive, unlike on an expense report. With only the foreign
    // expense left, the debt shows in EUR without any conversion.
    expect(getReport(reportID)).toMatchObject({total: 300, currency: 'EUR'});
    await ask(`${reportID}3`, 100, 'USD');
    await setIsOffline(false);
    await untilAnswered();
    // The phone added its 100 USD before the deletion reached the service, so the debt stays in
    // USD there: 326 for the 300 EUR and 100 make 426.
    expect(getReport(reportID)).toMatchObject({total: 426, currency: 'USD'});
});

test('a report that was refused with its first expense never counts that one beside the parts into which it was split', async () => {
    await setIsOffline(true);
    const {iouReport} = createRequestedExpense({
        participantParams: {participant: {accountID: people.zofia?.accountID, login: loginOf('zofia')}},
        transactionParams: {amount: 300, currency: 'PLN', created: '2026-03-04', merchant: 'Tent'},
    });
    const {reportID = ''} = iouReport ?? {};
    split(getReportTransactions(reportID)[0]?.transactionID ?? '', [100, 200]);
    const totals = new Set<number | undefined>();
    // Listens from after the split until the last answer. The set keeps every distinct total, so
    // even a brief 600, the expense beside its parts, would make the test fail.
    Lodex.connectWithoutView({key: `report_${reportID}`, callback: (report) => totals.add(report?.total)});
    // Refuses just the first RequestMoney, the one that creates both the report and the expense;
    // later requests are answered as usual.
    getService().faults.fail({jsonCode: 403}, {command: 'RequestMoney', times: 1});
    await setIsOffline(false);
    await untilAnswered();
    expect([...totals]).toEqual([300]);
});
