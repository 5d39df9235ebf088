// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import {startService, type RunningService} from '../../..';
import {expenseOf, ownExpenseOf, reportOf, violationsOf} from '../../../books';
import {sortedActions} from '../../../chats/chats';
import {fieldsAt} from '../../../store/records';
import {TestClient} from '../../../TestClient';
import {ownChatOf} from '../creating/tracked';

/**
 * Expenses on these reports have IDs made of the report's ID and two more digits, as in
 * `${INVOICE}01`.
 */
const [DRAFT, APPROVED, INVOICE] = ['4200000000000200', '4200000000000201', '4200000000000203'];

/**
 * One service runs for all tests here, so whatever a test writes is still in the world for the
 * next. New expenses, reports and comments therefore need IDs that no other test uses.
 */
let service: RunningService;

beforeAll(async () => {
    service = await startService({quiet: true});
});
afterAll(() => service.stop());

test('what an invoice asked for is no expense of its sender after it was deleted', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    // The owner has to be read before the deletion, because the report cannot be looked up
    // afterwards.
    const {ownerAccountID = 0} = reportOf(service.world, INVOICE) ?? {};
    const thread = {reportID: `${INVOICE}015`, reportActionID: '78'};
    expect(await ilse.send('AddComment', {...thread, reportComment: 'Due in May'})).toMatchObject({jsonCode: 200});
    expect(await ilse.send('DeleteAppReport', {reportID: INVOICE, transactionList: `${INVOICE}01`})).toMatchObject({jsonCode: 200});
    expect(reportOf(service.world, INVOICE)).toBeUndefined();
    expect(ownExpenseOf(service.world, ownerAccountID, `${INVOICE}01`)).toBeUndefined();
    // Deleting a report first moves its expenses to the owner's own chat and then, for an invoice,
    // deletes them there. An IOU entry left in this chat would mean that the second step missed
    // one.
    const ownEntries = sortedActions(service.world, ownChatOf(service.world, ownerAccountID) ?? '');
    expect(ownEntries.filter(({actionName}) => actionName === 'IOU')).toEqual([]);
});

test('deleting a draft takes nothing off an approved report', async () => {
    const mateus = await TestClient.signIn(service, 'mateus@harborandpine.studio');
    const chatReportID = reportOf(service.world, APPROVED)?.parentReportID ?? '';
    await mateus.send('RequestMoney', {transactionID: '77', amount: '700', currency: 'USD', chatReportID});
    // The request names no report, so the one that took the expense is looked up in the world.
    const reportID = expenseOf(service.world, '77')?.reportID ?? '';
    // Expense 77 lies on the draft and may go with it. The other ID is not on that report, so it
    // has to pass the stricter lookup for changeable expenses, and that fails the command with
    // 403.
    expect(await mateus.send('DeleteAppReport', {reportID, transactionList: `77,${APPROVED}01`})).toMatchObject({jsonCode: 403});
    expect(expenseOf(service.world, `${APPROVED}01`)).toMatchObject({reportID: APPROVED});
});

test('an expense that its owner takes back is closed with all that was said about it', async () => {
    const [ilse, zofia] = await Promise.all(['ilse', 'zofia'].map((name) => TestClient.signIn(service, `${name}@harborandpine.studio`)));
    const expense = {transactionID: '801', amount: 700, currency: 'USD', chatReportID: '4100000000000001'};
    await zofia?.send('RequestMoney', {...expense, moneyRequestReportID: '802', transactionThreadReportID: '803'});
    await zofia?.send('AddComment', {reportID: '803', reportActionID: '804', reportComment: 'For the client'});
    // Ilse, account 5101, opens a chat of her own under the comment 804. That puts report 805 two
    // levels below the expense: its thread 803, then the comment's thread.
    await ilse?.send('OpenReport', {reportID: '805', parentReportActionID: '804'});
    expect(service.world.canSee(5101, 'report_805')).toBe(true);
    // A reportID of '0' means no report, so the expense goes to its owner's own chat. Ilse has to
    // lose the nested chat 805 too, and not just the thread above it.
    expect(await zofia?.send('ChangeTransactionsReport', {reportID: '0', transactionList: '801'})).toMatchObject({jsonCode: 200});
    expect(service.world.canSee(5101, 'report_805')).toBe(false);
});

test('a colleague who was called into the talk about an expense stays in it while that moves within the workspace', async () => {
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    const expense = {amount: 700, currency: 'USD', chatReportID: '4100000000000001'};
    await zofia.send('RequestMoney', {...expense, transactionID: '861', moneyRequestReportID: '862', transactionThreadReportID: '863'});
    await zofia.send('AddComment', {reportID: '863', reportActionID: '864', reportComment: 'Who shared the cab?'});
    await zofia.send('InviteToRoom', {reportID: '863', inviteeEmails: 'priya@harborandpine.studio'});
    await zofia.send('CreateAppReport', {policyID: '7A10C0FFEE0D1E01', chatReportID: expense.chatReportID, moneyRequestReportID: '865'});
    const isReader = [];
    // The order matters: 865 belongs to the same workspace, so the invited reader stays, while '0'
    // leaves the workspace and ends the invitation. The results are gathered after each move and
    // compared as [true, false].
    for (const reportID of ['865', '0']) {
        expect(await zofia.send('ChangeTransactionsReport', {reportID, transactionList: '861'})).toMatchObject({jsonCode: 200});
        isReader.push(service.world.canSee(5107, 'report_863'));
    }
    expect(isReader).toEqual([true, false]);
});

test('to file one of the expenses that somebody tracks leaves them nothing unread among the others', async () => {
    // The running service holds an inner service under the same name, which is renamed here so
    // that it does not hide the outer variable.
    const {service: local, world} = service;
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    for (const transactionID of ['701', '702']) {
        await ilse.send('TrackExpense', {transactionID, amount: 700, currency: 'USD', created: '2026-05-04', merchant: 'Kiosk'});
    }
    expect(await ilse.send('ChangeTransactionsReport', {transactionList: '701', reportID: DRAFT})).toMatchObject({jsonCode: 200});
    const accountID = local.accounts.find('ilse@harborandpine.studio') ?? 0;
    // A chat counts as read up to lastReadTime, so a later lastVisibleActionCreated would show it
    // as unread. Both are taken from the user's own view, because the read time is kept per
    // account.
    const {lastReadTime, lastVisibleActionCreated} = fieldsAt(world.view(accountID, `report_${ownChatOf(world, accountID)}`));
    expect(lastVisibleActionCreated).toBe(lastReadTime);
});

test('the parts of a long drive need no receipt either', async () => {
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const drive = {transactionID: '850', amount: 28000, currency: 'USD', created: '2026-12-01', distance: 400, category: 'Mileage'};
    const place = {chatReportID: '4100000000000005', customUnitRateID: '7A10C0FFEE0D1E01-rate'};
    expect(await ilse.send('CreateDistanceRequest', {...drive, ...place})).toMatchObject({jsonCode: 200});
    // The 28000 of the drive is divided into twice 14000. The parts are sent without distance,
    // rate or receipt, and still no violation may be found on them.
    const parts = ['851', '852'].map((transactionID) => ({transactionID, amount: 14000, created: '2026-12-01', category: 'Mileage'}));
    expect(await ilse.send('Transaction_Split', {transactionID: '850', splits: JSON.stringify(parts)})).toMatchObject({jsonCode: 200});
    expect(violationsOf(service.world, '851')).toEqual([]);
});

test('an expense that goes over the personal space to another workspace has the tax of that one', async () => {
    const {world} = service;
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const [harbor, shop] = ['7A10C0FFEE0D1E01', 'C0FFEE0000000001'];
    await ilse.send('CreateWorkspace', {policyID: shop, policyName: 'Shop', adminsChatReportID: '815', expenseChatReportID: '816'});
    world.change((change) => {
        // Both workspaces use the same tax code with different rates, so a move that merely kept
        // the code and the old amount would be noticed. Out of 1100 with tax included, 10% makes
        // 100 and 25% makes 220.
        change.merge(`policy_${harbor}`, {taxRates: {taxes: {full: {name: 'Full', value: '10%'}}}});
        change.merge(`policy_${shop}`, {taxRates: {taxes: {full: {name: 'Full', value: '25%'}}}});
    });
    const expense = {transactionID: '811', amount: 1100, currency: 'USD', taxCode: 'full', taxAmount: 100};
    await ilse.send('RequestMoney', {...expense, chatReportID: '4100000000000005', moneyRequestReportID: '812'});
    await ilse.send('RequestMoney', {...expense, transactionID: '813', taxAmount: 220, chatReportID: '816', moneyRequestReportID: '814'});
    const taxAmounts = [];
    for (const reportID of ['0', '812', '0', '814']) {
        expect(await ilse.send('ChangeTransactionsReport', {transactionList: '811', reportID})).toMatchObject({jsonCode: 200});
        // A filed expense is found among the shared ones and an unfiled one only with its owner,
        // so both places are tried.
        taxAmounts.push((expenseOf(world, '811') ?? ownExpenseOf(world, 5101, '811'))?.taxAmount);
    }
    // Expense reports store amounts with the opposite sign, hence -100 and -220 there and 100 in
    // the personal space. The last step shows the rate of the second workspace although the
    // expense came by way of no report at all.
    expect(taxAmounts).toEqual([100, -100, 100, -220]);

    await ilse.send('ChangeTransactionsReport', {transactionList: '813', reportID: '0'});
    // The command still sends the 220 that was right in the other workspace. What gets stored must
    // follow the 10% of the workspace that receives the expense, so -100 is expected.
    const filed = {...expense, transactionID: '813', taxAmount: 220, chatReportID: '4100000000000005', moneyRequestReportID: '812'};
    expect(await ilse.send('AddTrackedExpenseToPolicy', filed)).toMatchObject({jsonCode: 200});
    expect(expenseOf(world, '813')).toMatchObject({taxAmount: -100});

    // The parts add up to the whole, 600 + 500 = 1100 and 54 + 46 = 100, with the rounding of the
    // tax shared out between them.
    const splits = [
        {transactionID: '817', amount: 600, taxAmount: 54},
        {transactionID: '818', amount: 500, taxAmount: 46},
    ];
    await ilse.send('Transaction_Split', {transactionID: '813', splits: JSON.stringify(splits)});
    // Both parts move in one command and each gets its own tax at 25%: 600 contains 120 and 500
    // contains 100, stored as negative amounts on the expense report.
    await ilse.send('ChangeTransactionsReport', {transactionList: '817,818', reportID: '814'});
    expect(['817', '818'].map((id) => expenseOf(world, id)?.taxAmount)).toEqual([-120, -100]);
});
