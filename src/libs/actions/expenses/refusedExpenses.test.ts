// @vitest-environment node
import {pick} from 'es-toolkit';
import {assert, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getStoredMerchant, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getAllReportActions, getParentReportAction, getPolicyExpenseChat, getReport, getSelfDMReport} from '@src/libs/reports/ReportUtils';
import {getEntryErrors} from '@src/libs/reports/getEntryErrors';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {hasError} from '@src/libs/server/Network/waitingWrites/marks';
import {fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {changeReportWorkspace} from '../reports/changeReportWorkspace';
import {createRequestedExpense} from './create';
import {updateMoneyRequestMerchant} from './edit';
import {putOnHold} from './hold';
import {moveExpensesToReport} from './moveExpensesToReport';
import {sendMoneyElsewhere} from './pay';
import {deleteTrackExpense, deleteTransactions} from './remove';
import {dismissExpenseErrors, retryReceiptUpload} from './retryReceiptUpload';
import {initSplitExpenseItemData, updateSplitTransactions} from './split';
import {trackExpense} from './tracked';
import {submitReport} from './workflow';

// One service and one signed-in client serve all tests of the file, so what a test leaves in the
// store is still there for the next. This is why the tests use merchants of their own. The
// returned function runs after the last test.
beforeAll(async () => {
    const service = await startSignedInClient();
    return () => service.stop();
});

/**
 * Looks expenses up by merchant, because most of their IDs are made by the client during the test.
 * Empty records are passed over.
 */
const findAt = (merchants: readonly string[]) =>
    Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).flatMap((expense) =>
        expense && merchants.includes(getStoredMerchant(expense)) ? expense : [],
    );

test('of the expenses that are refused with their report each goes alone, and the last takes the report along', async () => {
    const merchants = ['First', 'Second', 'Third'];
    const find = () => findAt(merchants);
    await setIsOffline(true);
    // The fault is good for three requests, one for each merchant, so it is used up when the queue
    // has been sent.
    getService().faults.fail({jsonCode: 400}, {command: 'RequestMoney', times: merchants.length});
    // Waiting after each one lets the next expense find the report that the one before has begun.
    // All three have to share it, since the checks below look at the report of the first alone.
    for (const merchant of merchants) {
        const participant = {accountID: 5119, login: 'ruth@harborandpine.studio'};
        const transactionParams = {amount: 500, currency: 'USD', created: '2026-12-01', merchant};
        createRequestedExpense({participantParams: {participant}, transactionParams});
        await untilShown();
    }
    await setIsOffline(false);
    await untilAnswered();
    const [first, second, third] = find() as [Transaction, Transaction, Transaction];
    const preview = getParentReportAction(getReport(first.reportID));
    // The preview does hold the error of the refusal, but `getEntryErrors` must give null for it:
    // the expenses are dismissed one by one, not through their preview.
    expect([preview?.errors, preview && getEntryErrors(preview)]).toEqual([expect.anything(), null]);

    // Starts with the middle one, to show that the order does not matter: First and Third are
    // left, then Third alone. The preview has to stand as long as one expense remains.
    for (const [gone, ...left] of [
        [second, 'First', 'Third'],
        [first, 'Third'],
    ] as const) {
        dismissExpenseErrors(gone);
        await untilShown();
        expect(find().map(({merchant}) => merchant)).toEqual(left);
        expect(getParentReportAction(getReport(first.reportID))).toBeTruthy();
    }
    // Read before the last dismissal, because the report that names its chat is gone afterwards.
    const chat = getReport(first.reportID)?.parentReportID;
    dismissExpenseErrors(third);
    await untilShown();
    expect([find(), getReport(first.reportID)]).toEqual([[], undefined]);
    expect(Lodex.getCached(`reportActions_${chat}`)?.[preview?.reportActionID ?? '']).toBeUndefined();
});

/**
 * These IDs must exist in the data of the test service: a workspace chat in which expenses are
 * filed, a report to move them to, and below that a workspace.
 */
const CHAT = '4100000000000005';
const OFFICE_MOVE = '4200000000000002';
const LUMEN = '7A10C0FFEE0D1E02';

// Each row changes an expense whose creation is still waiting to be sent. The name of the row
// completes the title and is also the merchant by which the expense is found again.
test.each<[name: string, change: (expense: Transaction) => unknown]>([
    ['held', ({transactionID}) => putOnHold(transactionID, 'Wait')],
    [
        'left behind by a report that was submitted',
        async ({transactionID, reportID}) => {
            // The hold has to be shown before the report is submitted, because it is what makes
            // the submission leave this expense behind.
            putOnHold(transactionID, 'Wait');
            await untilShown();
            submitReport(getReport(reportID));
        },
    ],
    ['moved to another report', ({transactionID}) => moveExpensesToReport([transactionID], getReport(OFFICE_MOVE))],
    ['taken off its report', ({transactionID}) => moveExpensesToReport([transactionID], undefined)],
    [
        'split',
        (expense) => {
            // The parts of 200 and 300 add up to the 500 of the expense and get the IDs `77200`
            // and `77300`.
            const splitExpenses = [200, 300].map((amount) => initSplitExpenseItemData(expense, {transactionID: `77${amount}`, amount}));
            const {reportID = '', transactionID: originalTransactionID} = expense;
            updateSplitTransactions({transactionData: {reportID, originalTransactionID, splitExpenses}});
        },
    ],
])('an expense that was %s before the service has refused it keeps what was entered, with its thread', async (name, change) => {
    await setIsOffline(true);
    createRequestedExpense({
        participantParams: {participant: {reportID: CHAT, isPolicyExpenseChat: true}},
        transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant: 'First try'},
    });
    await untilShown();
    // An edit made after the creation and before the change under test. If the refusal threw the
    // expense back to what was first sent, it would be called `First try` again and the search by
    // `name` would find nothing.
    updateMoneyRequestMerchant(findAt(['First try'])[0]?.transactionID ?? '', undefined, name);
    await untilShown();
    const [expense = assert.fail()] = findAt([name]);
    const entry = findExpenseEntry(expense);
    await change(expense);
    await untilShown();
    // Only the creation is set to fail. The edit and the change behind it in the queue get no
    // fault of their own, so what becomes of them follows from the refusal before them.
    getService().faults.fail({jsonCode: 400}, {command: 'RequestMoney', times: 1});
    await setIsOffline(false);
    await untilAnswered();
    const [refused = assert.fail(), ...others] = findAt([name]);
    // A second expense of this merchant would be a leftover of the change, such as a part of the
    // split.
    expect(others).toEqual([]);
    const entered = ['transactionID', 'reportID', 'amount', 'comment'] as const;
    // `expense` was read after the edit but before the change. A moved expense must therefore be
    // back on its first report, and a split one must have its whole amount again.
    expect([pick(refused, entered), refused.errors]).toEqual([pick(expense, entered), expect.any(Object)]);
    // The entry and its thread must be the same ones as before, not newly made for the refused
    // expense.
    expect(findExpenseEntry(refused)).toMatchObject(pick(entry ?? assert.fail(), ['reportActionID', 'childReportID']));
    dismissExpenseErrors(refused);
    await untilShown();
    expect(findAt([name])).toEqual([]);
});

test('a refused debt that was to become an expense report is still one', async () => {
    const login = loginOf('priya');
    await setIsOffline(true);
    createRequestedExpense({
        participantParams: {participant: {accountID: personalDetailsForLogin(login)?.accountID, login}},
        transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant: 'Owed'},
    });
    await untilShown();
    const [expense = assert.fail()] = findAt(['Owed']);
    changeReportWorkspace(getReport(expense.reportID) ?? assert.fail(), getPolicy(LUMEN) ?? assert.fail());
    await untilShown();
    // Shows that the change did take hold offline: an expense report stores the amount with the
    // opposite sign, so 500 becomes -500. The checks after the refusal would prove little without
    // this.
    expect(findAt(['Owed'])[0]?.amount).toBe(-expense.amount);
    getService().faults.fail({jsonCode: 400}, {command: 'RequestMoney', times: 1});
    await setIsOffline(false);
    await untilAnswered();
    // The sign, the report and its type `iou` are back as they were before the change of
    // workspace, although the fault was set for the creation alone.
    expect([findAt(['Owed']), getReport(expense.reportID)]).toMatchObject([[pick(expense, ['amount', 'reportID'])], {type: 'iou'}]);
    // Checked separately, because `toMatchObject` does not mind additional properties.
    expect(findAt(['Owed'])[0]).not.toHaveProperty('convertedAmount');
});

test('money that was refused together with its receipt is sent at the next try, and not asked for', async () => {
    const {faults, journal} = getService();
    const file = new File(['Cab'], 'cab.png');
    const source = URL.createObjectURL(file);
    const login = loginOf('priya');
    faults.fail({jsonCode: 400}, {command: 'SendMoneyElsewhere', times: 1});
    // The file carries its address as `source`, which the retry below names again. The recipient
    // is given by login alone, and 5101 is the account that pays.
    sendMoneyElsewhere(undefined, 2000, 'USD', '', 5101, {login}, '2026-12-30', 'Cabs', Object.assign(file, {source}));
    await untilAnswered();
    await retryReceiptUpload(findAt(['Cabs'])[0] ?? assert.fail(), {source, filename: file.name});
    await untilAnswered();
    // Arrays in `toMatchObject` must agree in length, so exactly one such command may be in the
    // journal, and it has to bring the receipt along.
    expect(journal.of('SendMoneyElsewhere')).toMatchObject([{parameters: {recipientEmail: login, receipt: 'cab.png'}}]);
});

test('the error of a refused change stays with an expense on no report until that change is accepted', async () => {
    trackExpense({
        report: undefined,
        participantParams: {participant: {}},
        transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant: 'Stamps'},
    });
    await untilAnswered();
    const [{transactionID} = assert.fail()] = findAt(['Stamps']);
    const move = () => moveExpensesToReport([transactionID], getReport(OFFICE_MOVE));
    // Noted before the move, so that the client can ask again for all updates from this point on.
    const lastUpdateID = Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT));
    await setIsOffline(true);
    move();
    await untilShown();
    // Waits in the queue behind the move. This change is accepted while the move is refused, so
    // news of the same expense arrives that must not wipe out the error.
    updateMoneyRequestMerchant(transactionID, undefined, 'Parcel stamps');
    getService().faults.fail({jsonCode: 403}, {command: 'ChangeTransactionsReport', times: 1});
    await setIsOffline(false);
    // Asking from the older position brings in updates while the refusal is being dealt with; the
    // error has to outlast them as well.
    reconnectApp(lastUpdateID);
    await untilAnswered();
    const [expense] = findAt(['Parcel stamps']);
    // The expense is back on no report and has its new merchant. The error stands under
    // `reportID`, the field whose change was refused.
    expect(expense).toMatchObject({reportID: '0', errorFields: {reportID: expect.any(Object)}});
    // The fault was good for one request, so the same move is accepted this time, and with that
    // the error has to go.
    move();
    await untilAnswered();
    expect(hasError(findAt(['Parcel stamps'])[0])).toBe(false);
});

// Two ways to be rid of an error: dismissing it, or making another change to the same field that
// the service accepts.
test.each<[name: string, end: (expense: Transaction, threadID: string | undefined) => void]>([
    ['closed in its chat', (expense) => dismissExpenseErrors(expense)],
    ['tried again', ({transactionID}, threadID) => updateMoneyRequestMerchant(transactionID, threadID, 'Putty')],
])('a refused change of an expense that is %s leaves no error in its thread', async (name, end) => {
    createRequestedExpense({
        participantParams: {participant: {reportID: CHAT, isPolicyExpenseChat: true}},
        transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant: name},
    });
    await untilAnswered();
    const [expense = assert.fail()] = findAt([name]);
    const threadID = findExpenseEntry(expense)?.childReportID;
    const hasFailed = () => Object.values(getAllReportActions(threadID)).some(({errors}) => errors);
    getService().faults.fail({jsonCode: 400}, {command: 'UpdateMoneyRequestMerchant', times: 1});
    updateMoneyRequestMerchant(expense.transactionID, threadID, 'Paste');
    await untilAnswered();
    // Makes sure that there was an error in the thread at all; otherwise the last check would hold
    // without anything having been removed.
    expect(hasFailed()).toBe(true);
    // The refused `Paste` has been undone by now, which is why the expense can be found under its
    // first merchant again.
    end(findAt([name])[0] ?? assert.fail(), threadID);
    await untilAnswered();
    expect([hasFailed(), hasError(getTransaction(expense.transactionID))]).toEqual([false, false]);
});

// The columns are the start of the title, its end and also the merchant, the commands that the
// other device sends after submitting, and the number of errors expected on the report.
test.each([
    ['nothing is said', 'stands there already', [], 0],
    ['nothing is said', 'is on hold', [], 0],
    ['it is said', 'has gone onto another draft', ['ApproveMoneyRequest'], 1],
])('%s of a report that was submitted elsewhere before it was submitted offline, when what was added offline %s', async (...row) => {
    const [, merchant, commands, errorCount] = row;
    // Called twice with the same merchant: first online, so that the service has the report, and
    // then offline, which gives the addition that the title speaks of.
    const file = () =>
        createRequestedExpense({
            participantParams: {participant: {reportID: CHAT, isPolicyExpenseChat: true}},
            transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant},
        });
    const reportID = file().iouReport?.reportID ?? assert.fail();
    await untilAnswered();
    const phone = await TestClient.signIn(getService(), loginOf('ilse'));
    await setIsOffline(true);
    file();
    await untilShown();
    if (merchant === 'is on hold') {
        // The second of the two expenses is the one added offline. Holding the first would test
        // something else.
        putOnHold(findAt([merchant])[1]?.transactionID ?? '', 'Wait');
        await untilShown();
    }
    submitReport(getReport(reportID));
    await untilShown();
    // The other device acts while the client is offline, so its submission is there before the
    // queued one. In the last row it also approves the report, which is then no longer waiting
    // when the client's requests arrive.
    for (const command of ['SubmitReport', ...commands]) {
        expect(await phone.send(command, {reportID})).toMatchObject({jsonCode: 200});
    }
    await setIsOffline(false);
    await untilAnswered();
    const failed = Object.values(getAllReportActions(reportID)).filter(({errors}) => errors);
    const submitted = Object.values(getAllReportActions(reportID)).filter(({actionName}) => actionName === 'SUBMITTED');
    // The other device's submission leaves one `SUBMITTED` entry. Where the offline one fails, its
    // entry stays next to it with the error, which makes 1 + 1 = 2; in the other rows just the one
    // is left.
    expect([failed.length, submitted.length]).toEqual([errorCount, 1 + errorCount]);
    // The report ends as the other device left it: 3 where it was approved as well, 1 where it was
    // submitted only.
    expect(getReport(reportID)?.statusNum).toBe(errorCount ? 3 : 1);
});

test('nor is anything said to an admin who submits the report of a member offline when that has left already', async () => {
    const phone = await TestClient.signIn(getService(), loginOf('astrid'));
    const [reportID, transactionID] = ['91', '92'];
    // The member's own chat in the workspace to which `CHAT` belongs, so that the signed-in user
    // meets the report as an admin and not as its owner.
    const chatReportID = getPolicyExpenseChat(personalDetailsForLogin(loginOf('astrid'))?.accountID, getReport(CHAT)?.policyID)?.reportID;
    const expense = {amount: 500, currency: 'USD', created: '2026-12-01', merchant: 'Ink', transactionID};
    await phone.send('RequestMoney', {...expense, chatReportID: chatReportID ?? '', moneyRequestReportID: reportID});
    // The expense was filed on the other device. The client has to fetch it before going offline,
    // since `submitReport` below is given the report from the store.
    await fetchPendingUpdates();
    await setIsOffline(true);
    submitReport(getReport(reportID));
    await untilShown();
    // Submitted by the member while the admin's own submission is still waiting, so the admin's
    // comes second.
    expect(await phone.send('SubmitReport', {reportID})).toMatchObject({jsonCode: 200});
    await setIsOffline(false);
    await untilAnswered();
    expect(Object.values(getAllReportActions(reportID)).filter(({errors}) => errors)).toEqual([]);
});

test.each(['on a report', 'kept for oneself'])('an expense %s that was refused goes as others do', async (merchant) => {
    const {faults, journal} = getService();
    const transactionParams = {amount: 500, currency: 'USD', created: '2026-12-01', merchant};
    // The name of the row is the merchant and also decides how the expense is made and removed:
    // `TrackExpense` for one kept for oneself, `RequestMoney` for one on a report.
    const isTracked = merchant !== 'on a report';
    faults.fail({jsonCode: 400}, {command: isTracked ? 'TrackExpense' : 'RequestMoney', times: 1});
    if (isTracked) {
        trackExpense({report: undefined, participantParams: {participant: {}}, transactionParams});
    } else {
        createRequestedExpense({participantParams: {participant: {reportID: CHAT, isPolicyExpenseChat: true}}, transactionParams});
    }
    await untilAnswered();
    const [expense = assert.fail()] = findAt([merchant]);
    const [entry = assert.fail(), chatReport] = [findExpenseEntry(expense), getSelfDMReport()];
    const {transactionID} = expense;
    if (isTracked) {
        deleteTrackExpense({chatReportID: chatReport?.reportID, chatReport, transactionID, reportAction: entry});
    } else {
        deleteTransactions({report: getReport(expense.reportID), reportActions: [entry]}, [transactionID]);
    }
    await untilAnswered();
    // The service refused the expense and so has nothing to delete. It must vanish from the store
    // without a `DeleteMoneyRequest` in the journal.
    expect([findAt([merchant]), journal.of('DeleteMoneyRequest')]).toEqual([[], []]);
});
