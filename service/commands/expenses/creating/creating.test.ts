// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {dayBy, expenseOf, followFormula, nameByFormula, ownExpenseOf, policyOf, reportOf, violationsOf} from '../../../books';
import {newID, sortedActions} from '../../../chats/chats';
import {startService, type RunningService} from '../../../index';
import {finishScan} from '../../../scanning/finishScan';
import {textOf} from '../../../store/records';
import {TestClient} from '../../../TestClient';

/**
 * Rates of this workspace are named after its ID, so `${HARBOR}-rate` and `${HARBOR}-usa` below
 * are looked up in its own custom units.
 */
const HARBOR = '7A10C0FFEE0D1E01';
const [ZOFIAS_CHAT, ROOM, NGOZI_CHAT, OWN_WORKSPACE_CHAT] = [
    '4100000000000001',
    '4100000000000002',
    '4100000000000004',
    '4100000000000005',
];
/**
 * These numbers have to fit the accounts that the started service holds: shares of a bill, payers
 * and owners are matched by them, while signing in goes by login.
 */
const [ILSE, NGOZI, PRIYA, RUNE] = [5101, 5106, 5107, 5301];

/**
 * One service runs for the whole suite, and what a test merges into the workspace stays there for
 * those after it. Several tests build on that, so moving, skipping or running one alone can change
 * what the others see.
 */
let service: RunningService;
let ilse: TestClient;

beforeAll(async () => {
    service = await startService({quiet: true});
    ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
});
afterAll(() => service.stop());

/**
 * Each call makes a new ID, so two calls never collide, while a test that needs the same expense
 * twice has to keep the object. Amounts count hundredths: 1000 in USD shows as $10.00 in the
 * titles further down.
 */
const expense = () => ({transactionID: newID(), amount: 1000, currency: 'USD', created: '2026-03-04', chatReportID: OWN_WORKSPACE_CHAT});
/**
 * Meant to be spread after `expense()`, whose amount of 1000 the shares have to make up. A test
 * that splits elsewhere puts its own `reportID` behind this one.
 */
const split = (...shares: Array<[number, number]>) => ({
    reportID: NGOZI_CHAT,
    splits: JSON.stringify(shares.map(([accountID, amount]) => ({accountID, amount}))),
});

// Each row spoils a valid expense in one respect, so that the refusal can be laid to that. The
// shares of 500 and 600 come to 1100 instead of 1000, but -100 and 1100 do make 1000, so there the
// sign alone is wrong, and 500 with 500 fails just for who is named.
test.each([
    ['in the workspace chat of somebody else', 'RequestMoney', {chatReportID: ZOFIAS_CHAT}],
    ['in a room', 'RequestMoney', {chatReportID: ROOM}],
    ['on the report of somebody else', 'RequestMoney', {moneyRequestReportID: '4200000000000001'}],
    ['from oneself', 'RequestMoney', {chatReportID: '', payerAccountID: ILSE}],
    ['from a name that is no login', 'RequestMoney', {chatReportID: '', payerEmail: 'nobody'}],
    ['of a negative amount from a person', 'RequestMoney', {chatReportID: NGOZI_CHAT, payerAccountID: NGOZI, amount: -5}],
    ['of a part of a cent', 'RequestMoney', {amount: 10.5}],
    ['of nothing', 'RequestMoney', {amount: 0}],
    ['in an unknown currency', 'RequestMoney', {currency: 'XXX'}],
    ['of the test drive on a real report', 'RequestMoney', {chatReportID: NGOZI_CHAT, payerAccountID: NGOZI, isTestDrive: 'true'}],
    ['by a rate that the workspace lacks', 'CreateDistanceRequest', {distance: 3, customUnitRateID: 'other'}],
    ['whose shares do not add up', 'SplitBill', split([ILSE, 500], [NGOZI, 600])],
    ['with a share of the other sign', 'SplitBill', split([ILSE, -100], [NGOZI, 1100])],
    ['shared with somebody outside the chat', 'SplitBill', split([ILSE, 500], [PRIYA, 500])],
])('an expense %s is refused', async (_name, command, parameters) => {
    // The row's fields come last so that they win over the valid defaults. An empty `chatReportID`
    // thereby takes the workspace chat away again.
    const sent = {...expense(), ...parameters};
    expect((await ilse.send(command, sent)).jsonCode).toBe(403);
    // A refusal must leave nothing behind, not even a record that the sender alone would see.
    expect(service.record('ilse@harborandpine.studio', `transactions_${sent.transactionID}`)).toBeUndefined();
});

// The same object goes out twice and so has the same `transactionID`. Comparing the whole report
// with its state after the first sending would show a total that was counted twice.
test('an expense that comes twice is filed once', async () => {
    const sent = expense();
    await ilse.send('RequestMoney', sent);
    const report = reportOf(service.world, expenseOf(service.world, sent.transactionID)?.reportID);
    expect((await ilse.send('RequestMoney', sent)).message).toBe('400 Unique Constraints Violation');
    expect(reportOf(service.world, report?.reportID)).toEqual(report);
});

// Both expenses name the same new report: the first creates it, the second merely joins it. The
// manager does not change by that, yet the answer to the second has to carry a merge with
// `managerID`.
test('who adds to a report hears who has it, also when it stays with them: the client may have guessed otherwise', async () => {
    const moneyRequestReportID = newID();
    await ilse.send('RequestMoney', {...expense(), moneyRequestReportID});
    const {lodexData} = await ilse.send('RequestMoney', {...expense(), moneyRequestReportID});
    const {managerID} = reportOf(service.world, moneyRequestReportID) ?? {};
    expect(lodexData).toContainEqual({
        lodexMethod: 'merge',
        key: `report_${moneyRequestReportID}`,
        value: expect.objectContaining({managerID}),
    });
});

// Both sides of a split hold a copy of the bill, so its ID is taken for the other one too.
test('nobody asks for money under the ID of a bill that the other one has', async () => {
    const bill = {...expense(), ...split([ILSE, 500], [NGOZI, 500])};
    expect((await ilse.send('SplitBill', bill)).jsonCode).toBe(200);
    const ngozi = await TestClient.signIn(service, 'ngozi@harborandpine.studio');
    const request = {...expense(), chatReportID: NGOZI_CHAT, payerAccountID: ILSE};
    expect((await ngozi.send('RequestMoney', {...request, transactionID: bill.transactionID})).jsonCode).toBe(400);
    // The same request under its own fresh ID passes, which shows that the 400 before came from
    // the ID and not from the chat or the payer.
    expect((await ngozi.send('RequestMoney', request)).jsonCode).toBe(200);
});

test('a split bill tells what its payer asks of the others by now', async () => {
    const bill = {...expense(), ...split([ILSE, 500], [NGOZI, 500])};
    await ilse.send('SplitBill', bill);
    // Shares are filed as expenses in the shared part of the vault, whereas a bill lies with each
    // of its holders. The share is found by `originalTransactionID`, which names the bill.
    const all = service.world.vault.entries('shared', 'transactions_').map(([, record]) => record as Transaction);
    const share = all.find(({comment}) => comment?.originalTransactionID === bill.transactionID);
    const transactionID = share?.transactionID ?? '';
    // Reads the copy of Ngozi, not that of the payer, since `keepBill` has to write a restated
    // bill to everybody who holds it.
    const readShares = () => {
        const {comment} = service.record('ngozi@harborandpine.studio', `transactions_${bill.transactionID}`) as Transaction;
        return comment?.splits?.map(({amount}) => amount);
    };
    await ilse.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 200, currency: 'USD'});
    // `restateShare` puts the payer's share first and gives it what the others are not asked for:
    // 1000 - 200 = 800.
    expect(readShares()).toEqual([800, 200]);
    await ilse.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 300, currency: 'CAD'});
    // The bill stays in USD, so the 300 CAD are converted before they replace the share: they come
    // to 217, and 1000 - 217 = 783 is left to the payer.
    expect(readShares()).toEqual([783, 217]);
    await ilse.send('DeleteMoneyRequest', {transactionID});
    // A deleted share asks for 0. It stays in the list with that amount, and the payer bears the
    // full 1000 again.
    expect(readShares()).toEqual([1000, 0]);
});

// Follows `passBills` through three changes of the chat: an invitation, a removal and a return.
// Priya never has a share, Ngozi has one, and that difference decides who keeps a copy.
test('whoever comes into a chat later sees what was split there, as it is by then, and keeps it only with a share in it', async () => {
    const [group, login] = [newID(), 'priya@harborandpine.studio'];
    const bill = {...expense(), ...split([ILSE, 500], [NGOZI, 500]), reportID: group};
    const key = `transactions_${bill.transactionID}`;
    await ilse.send('OpenReport', {reportID: group, emailList: 'ngozi@harborandpine.studio', chatType: 'group'});
    expect((await ilse.send('SplitBill', bill)).jsonCode).toBe(200);
    const invite = () => ilse.send('InviteToGroupChat', {reportID: group, inviteeEmails: login});
    await invite();
    // The newcomer gets the bill with the shares as they were made. Being in the chat adds no
    // share for her.
    expect(service.record(login, key)).toMatchObject({amount: 1000, comment: {splits: [{accountID: ILSE}, {accountID: NGOZI}]}});

    // Both leave in one command. Priya only looked on, so her copy is set to null, while Ngozi is
    // named in the splits and keeps hers.
    await ilse.send('RemoveFromGroupChat', {reportID: group, accountIDList: `${PRIYA},${NGOZI}`});
    expect(service.record(login, key)).toBeUndefined();
    expect(service.record('ngozi@harborandpine.studio', key)).toMatchObject({amount: 1000});
    // Changes the payer's copy alone. It is the one that `billsIn` reads, so what Priya gets on
    // her return must show the new merchant and not the state of her first visit.
    service.world.change((change) => change.mergeOwn(ILSE, key, {merchant: 'Ferry'}));
    await invite();
    expect(service.record(login, key)).toMatchObject({merchant: 'Ferry'});
});

test('a split receipt is seen by others once it is read, and shared out with it once, also when its payer has left the chat before', async () => {
    const [group, receipt] = [newID(), new File(['%PDF-1.7'], 'kiosk.pdf', {type: 'application/pdf'})];
    // The amount and both shares are 0 because nobody knows the sum before the receipt is read.
    // `reportID` stands behind `split` to send the bill to the group instead of the chat with
    // Ngozi.
    const bill = {...expense(), amount: 0, receipt, receiptState: 'SCANREADY', ...split([ILSE, 0], [NGOZI, 0]), reportID: group};
    const [key, {world}] = [`transactions_${bill.transactionID}`, service];
    await ilse.send('OpenReport', {reportID: group, emailList: 'ngozi@harborandpine.studio,priya@harborandpine.studio', chatType: 'group'});
    expect((await ilse.send('StartSplitBill', bill)).jsonCode).toBe(200);
    // `billFor` strips the receipt of an unfinished bill down to its state for anyone but the
    // payer. `toEqual` makes sure that no file name slips through with it.
    expect(ownExpenseOf(world, NGOZI, bill.transactionID)?.receipt).toEqual({state: 'SCANREADY'});
    await ilse.send('LeaveGroupChat', {reportID: group});
    // The payer has left the chat but has a share, so the unfinished bill is still among her own
    // records. This copy is also kept to be put back later.
    const waiting = ownExpenseOf(world, ILSE, bill.transactionID)!;
    // Finishes the scan with a total of 900 and returns the receipt's file name for each share
    // filed from this bill. The length of the list therefore tells how many shares there are.
    const read = () => {
        world.change((change) => finishScan({service: service.service, change, accountID: ILSE}, waiting, {amount: 900}));
        const expenses = world.vault.entries('shared', 'transactions_').map(([, record]) => record as Transaction);
        const shares = expenses.filter(({comment}) => comment?.originalTransactionID === bill.transactionID);
        return shares.map((share) => share.receipt?.filename);
    };
    expect([read(), ownExpenseOf(world, ILSE, bill.transactionID)?.amount]).toEqual([['kiosk.pdf'], 900]);
    // As it stands in older folders
    world.change((change) => change.setOwn(ILSE, key, waiting));
    // The bill was set back to its unread state while its share was already filed. Reading it
    // again has to bring the amount back to 900 without a second share, so the list still holds a
    // single name.
    expect([read(), ownExpenseOf(world, ILSE, bill.transactionID)?.amount]).toEqual([['kiosk.pdf'], 900]);
});

test("a card's charge on no report does not become an expense that is paid back", async () => {
    const sent = expense();
    // The charge is written straight into the account's own records, as it would come from a card
    // and not from a command. `reimbursable: false` is what must not be turned round by submitting
    // it.
    const charge = {...sent, reportID: '0', merchant: 'Ferry', managedCard: true, cardID: 7, reimbursable: false};
    service.world.change((change) => change.setOwn(ILSE, `transactions_${sent.transactionID}`, charge));
    expect((await ilse.send('AddTrackedExpenseToPolicy', sent)).jsonCode).toBe(403);
    // The comparison covers the whole record, so a refusal that had already changed a field on the
    // way would be noticed.
    expect(service.record('ilse@harborandpine.studio', `transactions_${sent.transactionID}`)).toEqual(charge);
});

test('a drive is worth what its rate says', async () => {
    // 16.09 km are about 9.998 miles, shown as 10.00, and at $0.70 each they cost $7.00. The 99999
    // that the client sends must have no influence. On a workspace report the amount is stored
    // with the opposite sign, hence -700.
    const sent = {...expense(), amount: 99999, distance: 16.09, distanceUnit: 'km', customUnitRateID: `${HARBOR}-rate`};
    await ilse.send('CreateDistanceRequest', sent);
    expect(expenseOf(service.world, sent.transactionID)).toMatchObject({amount: -700, merchant: '10.00 mi @ $0.70 / mi'});
});

test('and is filed whatever somebody has kept in place of the stops before it', async () => {
    // The value is a list with a null and an entry without address or position. Filing a drive
    // must get along with such content, since a client can store what it likes under this name.
    await ilse.send('SetNameValuePair', {name: 'nvp_tallivo_recentWaypoints', value: '[null,{"a":1}]'});
    const waypoints = JSON.stringify({waypoint0: {address: 'Quay', lat: 60, lng: 5}, waypoint1: {address: 'Mill', lat: 60.1, lng: 5}});
    const {jsonCode} = await ilse.send('CreateDistanceRequest', {...expense(), waypoints, customUnitRateID: `${HARBOR}-rate`});
    expect(jsonCode).toBe(200);
});

test('and is not taken for the way back, but for one that is filed twice', async () => {
    const [quay, mill] = [
        {address: 'Quay', lat: 60, lng: 5},
        {address: 'Mill', lat: 60.1, lng: 5},
    ];
    const drive = async (from: object, to: object) => {
        const waypoints = JSON.stringify({waypoint0: from, waypoint1: to});
        // The test before has filed a drive between the same stops on 2026-03-04. With a day of
        // their own, these three can be duplicates of each other but not of that one.
        const sent = {...expense(), created: '2026-03-07', waypoints, customUnitRateID: `${HARBOR}-rate`};
        await ilse.send('CreateDistanceRequest', sent);
        return sent.transactionID;
    };
    // The drives are awaited one after the other, so each finds the earlier ones filed. The third
    // has the position of the quay under another address, so the match has to come from the
    // coordinates and not from the text.
    const [there, back, again] = [await drive(quay, mill), await drive(mill, quay), await drive({...quay, address: 'The quay'}, mill)];
    const duplicatesOf = (transactionID: string) => violationsOf(service.world, transactionID).flatMap(({data}) => data?.duplicates ?? []);
    // The first and the third name each other, which means that filing a twin also flags the older
    // expense. The way back has the same stops in the other order and stays without a flag.
    expect([there, back, again].map(duplicatesOf)).toEqual([[again], [], [there]]);
});

test.each([
    ['whole yen', 'JPY', 3700, {amount: -38400, merchant: '10.37 mi @ ¥37.00 / mi'}],
    ['crowns, with a merchant as the client writes it', 'NOK', 102500, {amount: -1062925, merchant: '10.37 mi @ kr 1025.00 / mi'}],
])('and comes to %s', async (_case, currency, rate, made) => {
    const rates = {[`${HARBOR}-rate`]: {rate, currency}};
    const units = Object.entries(policyOf(service.world, HARBOR)?.customUnits ?? {});
    // The unit is looked up by its name because its ID is needed as a key for the merge.
    const [unitID = ''] = units.find(([, {name}]) => name === 'Distance') ?? [];
    // The merge changes price and currency of the existing rate and leaves its other fields.
    // Nothing sets it back, so later drives at this rate are in crowns and must not count on
    // $0.70.
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {customUnits: {[unitID]: {rates}}}));
    const sent = {...expense(), distance: 10.37, distanceUnit: 'mi', customUnitRateID: `${HARBOR}-rate`};
    await ilse.send('CreateDistanceRequest', sent);
    expect(expenseOf(service.world, sent.transactionID)).toMatchObject({currency, ...made});
});

// The rate of 1250 is ¥12.50, which shows as ¥13. Two days are thus 2 × 13 = 26 yen, stored as
// -2600, where the unrounded rate would give 25. One and a half days are refused, so there is no
// expense and its amount is undefined.
test.each([
    ['2', 200, -2600],
    ['1.5', 403, undefined],
])('%s days in a currency without decimals count whole, with the rate that shows', async (quantity, jsonCode, amount) => {
    const rates = {tokyo: {customUnitRateID: 'tokyo', name: 'Tokyo', currency: 'JPY', subRates: [{id: 'day', name: 'Day', rate: 1250}]}};
    const trips = {customUnitID: 'trips', name: 'Per Diem International', enabled: true, rates};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {customUnits: {trips}}));
    const days = {customUnitID: 'trips', customUnitRateID: 'tokyo', startDateTime: '2026-03-02 08:00', endDateTime: '2026-03-03 18:00'};
    // The sub-rate is sent with ID and quantity but without a price, so the price has to come from
    // the workspace.
    const sent = {...expense(), ...days, policyID: HARBOR, subRates: JSON.stringify([{id: 'day', quantity}])};
    expect(await ilse.send('CreatePerDiemRequest', sent)).toMatchObject({jsonCode});
    expect(expenseOf(service.world, sent.transactionID)?.amount).toBe(amount);
});

/**
 * Here the client sends name and rate as well, because the workspace can no longer supply them. 2
 * × 475 = 950, the same as 10 miles at $0.95 in the row for a drive, so one expected amount serves
 * all rows.
 */
const days = {
    customUnitID: `${HARBOR}-perDiem`,
    startDateTime: '2026-03-02 08:00',
    endDateTime: '2026-03-03 18:00',
    subRates: JSON.stringify([{id: 'day', name: 'Day', rate: 475, quantity: 2}]),
};

test.each([
    ['a drive', 'CreateDistanceRequest', {merchant: '10.00 mi @ $0.95 / mi', distance: 10, distanceUnit: 'mi'}],
    ['a per diem', 'CreatePerDiemRequest', days],
    ['a per diem of a destination that has others', 'CreatePerDiemRequest', {...days, customUnitRateID: `${HARBOR}-usa`}],
])('%s that was made offline keeps the price of a rate that has gone, and breaks a rule by it', async (_case, command, fields) => {
    // `fields` comes last, so the third row replaces the rate `gone` by a destination that exists,
    // and what is missing there is the sub-rate.
    const sent = {...expense(), customUnitRateID: 'gone', policyID: HARBOR, ...fields};
    expect(await ilse.send(command, sent)).toMatchObject({jsonCode: 200});
    expect(expenseOf(service.world, sent.transactionID)?.amount).toBe(-950);
    // The old price is accepted, but not silently: the expense is filed with a violation that an
    // approver can see.
    expect(violationsOf(service.world, sent.transactionID)).toContainEqual(expect.objectContaining({name: 'customUnitOutOfPolicy'}));
});

test("a workspace's share has the receipt of the bill, and a tax that its currency can show", async () => {
    const transactionID = newID();
    // The share without an `accountID` is the workspace's. It brings its own `transactionID`,
    // under which it is filed as an expense on a report.
    const splits = JSON.stringify([
        {accountID: ILSE, amount: 200000},
        {amount: 100000, transactionID},
    ]);
    const receipt = new File(['%PDF-1.7'], 'bar.pdf', {type: 'application/pdf'});
    const bill = {...expense(), amount: 300000, currency: 'JPY', taxCode: 'id_STANDARD', taxAmount: 10000, receipt};
    expect((await ilse.send('SplitBill', {...bill, reportID: OWN_WORKSPACE_CHAT, splits})).jsonCode).toBe(200);
    // A third of the tax would be 10000 × 100000 / 300000 = 3333.33. Yen have no decimals, so it
    // is rounded to a multiple of 100, which gives 3300, with the same sign as the amount.
    expect(expenseOf(service.world, transactionID)).toMatchObject({amount: -100000, taxAmount: -3300, receipt: {filename: 'bar.pdf'}});
});

test("a workspace that submits at once and approves by itself does so also with a bill's share", async () => {
    const approval = {shouldShowAutoApprovalOptions: true, autoApproval: {limit: 10000, auditRate: 0}};
    // `instant` and the lifted need for a category stay in force after this test, and the tests on
    // submitting at once further down still find them.
    service.world.change((change) =>
        change.merge(`policy_${HARBOR}`, {autoReportingFrequency: 'instant', requiresCategory: false, ...approval}),
    );
    const transactionID = newID();
    const splits = JSON.stringify([
        {accountID: 5102, amount: 500},
        {amount: 500, transactionID},
    ]);
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    // The day is today's as Zofia has it, not the fixed one of `expense()`. The workspace's share
    // of 500 is well below the limit of 10000.
    const bill = {...expense(), created: dayBy(service.world, 5102), merchant: 'Ferry'};
    expect((await zofia.send('SplitBill', {...bill, reportID: ZOFIAS_CHAT, splits})).jsonCode).toBe(200);
    expect(reportOf(service.world, expenseOf(service.world, transactionID)?.reportID)?.statusNum).toBe(CONST.REPORT.STATUS_NUM.APPROVED);
});

test.each([
    ['goes under the category that its workspace has for drives', '', true, 'Mileage'],
    ['keeps the category that was chosen', 'Travel', true, 'Travel'],
    ['goes without one while that for drives is not offered', '', false, ''],
])('a drive %s', async (_case, category, enabled, filed) => {
    // The category is switched for each row, as the last one needs it to exist without being
    // offered.
    service.world.change((change) => change.merge(`policyCategories_${HARBOR}`, {Mileage: {enabled}}));
    const sent = {...expense(), category, distance: 10, distanceUnit: 'mi', customUnitRateID: `${HARBOR}-rate`};
    await ilse.send('CreateDistanceRequest', sent);
    // The same drive is also tracked, with no chat but with the workspace named. It is then on no
    // report, which is why it is read from the account's own records below while the first is read
    // from the shared ones.
    const tracked = {...sent, transactionID: newID(), chatReportID: ''};
    await ilse.send('TrackExpense', {...tracked, policyID: HARBOR});
    expect([expenseOf(service.world, sent.transactionID), ownExpenseOf(service.world, ILSE, tracked.transactionID)]).toMatchObject([
        {category: filed},
        {category: filed},
    ]);
});

test.each([
    ['not paid back where the workspace has ended that meanwhile', true, false],
    ['paid back where the rules that had ended that are off', false, true],
])('what was made offline is %s', async (_case, areRulesEnabled, reimbursable) => {
    // `isOn` is true unless given, so the second call of a row also turns the rules on again.
    const setMode = (defaultReimbursable: boolean, isFixed: boolean, isOn = true) =>
        service.world.change((change) =>
            change.merge(`policy_${HARBOR}`, {defaultReimbursable, disabledFields: {reimbursable: isFixed}, areRulesEnabled: isOn}),
        );
    setMode(false, true, areRulesEnabled);
    // The client asks for repayment in both rows. With the rules on, the fixed setting overrides
    // that; with them off, the fixed setting has no force and the wish stands.
    const sent = {...expense(), reimbursable: 'true'};
    await ilse.send('RequestMoney', sent);
    // Setting the workspace back after filing, but before the check, also shows that a filed
    // expense keeps its value when the default changes.
    setMode(true, false);
    expect(expenseOf(service.world, sent.transactionID)?.reimbursable).toBe(reimbursable);
});

test('where a workspace submits at once, a new report is with its approver', async () => {
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {autoReporting: true, autoReportingFrequency: 'instant'}));
    const sent = {...expense(), moneyRequestReportID: newID()};
    await ilse.send('RequestMoney', sent);
    // The report is already submitted after its first expense. Its total has the sign of stored
    // workspace amounts, so $10.00 is -1000.
    expect(reportOf(service.world, sent.moneyRequestReportID)).toMatchObject({
        stateNum: 1,
        statusNum: 1,
        total: -1000,
        managerID: expect.any(Number),
    });
});

test.each(['OPTIONAL', 'ADVANCED'])('but waits for its first expense, and for no approver (%s)', async (mode) => {
    const setMode = (approvalMode: string) => service.world.change((change) => change.merge(`policy_${HARBOR}`, {approvalMode}));
    // The mode is read before it is overwritten and put back before the check, so a failed
    // expectation does not leave the other mode to later tests.
    const {approvalMode = ''} = policyOf(service.world, HARBOR) ?? {};
    setMode(mode);
    const moneyRequestReportID = newID();
    await ilse.send('CreateAppReport', {policyID: HARBOR, chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID});
    setMode(approvalMode);
    // The workspace still submits at once from the test before, so even an empty report is past
    // the draft stage. Its next step nevertheless names the owner, who has to add something first.
    expect(reportOf(service.world, moneyRequestReportID)).toMatchObject({
        statusNum: 1,
        managerID: expect.any(Number),
        nextStep: {messageKey: 'waitingToAddTransactions', actorAccountID: ILSE},
    });
});

test('and approved at once when it keeps to the rules and stays under the limit', async () => {
    // Each switch removes a reason to hold the report back, and 1234 is below the limit of 5000.
    // Submitting at once is not set here: it is still on from the tests above.
    const rules = {
        shouldShowAutoApprovalOptions: true,
        autoApproval: {limit: 5000, auditRate: 0},
        requiresCategory: false,
        requiresTag: false,
        areRulesEnabled: false,
    };
    service.world.change((change) => change.merge(`policy_${HARBOR}`, rules));
    const receipt = new File(['Bread'], 'bread.txt');
    const sent = {...expense(), amount: 1234, receipt, moneyRequestReportID: newID()};
    await ilse.send('RequestMoney', sent);
    expect(reportOf(service.world, sent.moneyRequestReportID)?.stateNum).toBe(2);
});

test('but not with a drive that leads nowhere, which its submitter can still change', async () => {
    // Atlantis has no coordinates, so no route and no distance can be worked out.
    const waypoints = JSON.stringify({waypoint0: {address: 'Quay', lat: 60, lng: 5}, waypoint1: {address: 'Atlantis'}});
    const drive = {...expense(), amount: 0, waypoints, customUnitRateID: `${HARBOR}-rate`, moneyRequestReportID: newID()};
    await ilse.send('CreateDistanceRequest', drive);
    // The workspace still approves by itself as set in the test before, so the report stays at 1
    // because of the drive.
    expect(reportOf(service.world, drive.moneyRequestReportID)?.stateNum).toBe(1);
    const {transactionID, customUnitRateID} = drive;
    expect((await ilse.send('UpdateMoneyRequestDistanceRate', {transactionID, customUnitRateID})).jsonCode).toBe(200);
    // Choosing a rate anew is allowed but does not mend the route, so its error has to survive the
    // change.
    expect(expenseOf(service.world, transactionID)?.errorFields?.route).toBeTruthy();
});

test.each([
    ['the rate between people', ''],
    ['the rate of its workspace', `${HARBOR}-rate`],
])('and no longer says so once it is submitted with stops that have a way, when it was tracked at %s', async (_name, trackedAt) => {
    const drive = {...expense(), amount: 0, customUnitRateID: `${HARBOR}-rate`};
    const stops = (end: object) => JSON.stringify({waypoint0: {address: 'Quay', lat: 60, lng: 5}, waypoint1: end});
    // Tracked with an end that has no position, the drive first gets its route error. The next
    // command sends the same `transactionID` with stops that can be measured.
    await ilse.send('TrackExpense', {...drive, chatReportID: '', customUnitRateID: trackedAt, waypoints: stops({address: 'Atlantis'})});
    await ilse.send('AddTrackedExpenseToPolicy', {...drive, waypoints: stops({address: 'Inland', lat: 61, lng: 5})});
    const {amount, errorFields} = expenseOf(service.world, drive.transactionID)!;
    // The exact amount depends on the rate that earlier tests have left, so it is enough that
    // there is one. The error must be gone altogether, as leftovers would keep the drive marked as
    // wrong.
    expect([!!amount, errorFields]).toEqual([true, undefined]);
});

test("a report's name follows the workspace's formula until somebody renames it", async () => {
    // The start date is that of the earliest expense, and a part that means nothing, such as
    // `{unknown}`, leaves no trace in the name.
    const defaultValue = '{report:submit:from|frontPart}, {report:startdate:ddd MMM d}: {report:total}{unknown}';
    const fieldList = {text_title: {fieldID: 'text_title', defaultValue, deletable: true}};
    // `autoReporting: false` lasts beyond this test. The reports further down stay open until they
    // are submitted by a command.
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {autoReporting: false, fieldList}));
    const reportID = newID();
    const nameAfter = async (command: string, parameters: object) => {
        // The report goes under both names so that one set of parameters serves for requesting
        // money and for renaming.
        await ilse.send(command, {...expense(), moneyRequestReportID: reportID, reportID, ...parameters});
        return reportOf(service.world, reportID)?.reportName;
    };
    // The entries are awaited in order, each on top of the last. The expense of February moves the
    // start back and doubles the total to $20.00; once renamed, the report keeps its name though a
    // third expense comes in.
    expect([
        await nameAfter('RequestMoney', {}),
        await nameAfter('RequestMoney', {created: '2026-02-27'}),
        await nameAfter('RenameReport', {reportName: 'Fair'}),
        await nameAfter('RequestMoney', {}),
    ]).toEqual(['ilse, Wed Mar 04: $10.00', 'ilse, Fri Feb 27: $20.00', 'Fair', 'Fair']);
});

test('a title tells the plain number of whoever signs in by phone', () => {
    const report = {reportID: newID(), ownerAccountID: RUNE};
    const books = {service: service.service};
    // The formula is noted for a report ID without any report being filed; `nameByFormula` gets
    // the bare object instead.
    service.world.change((change) => followFormula({...books, change}, report.reportID, '{report:submit:from}{user:email|domain}'));
    // The name has to be the number and nothing else, so the part that asks for the domain must
    // add nothing for an account without an email address.
    expect(nameByFormula(service.world, report)).toBe('+4791234501');
});

test("a field of the workspace's with a formula says what that comes to on each report", async () => {
    const [reportID, key] = [newID(), 'tallivo_field_id_SUM'];
    // Each command gets the same parameters and takes what it needs from them, so the steps differ
    // by name and default value alone.
    const valueAfter = async (command: string, defaultValue = '') => {
        const reportFields = JSON.stringify([{fieldID: 'field_id_SUM', name: 'Sum', type: 'formula', defaultValue}]);
        await ilse.send(command, {...expense(), moneyRequestReportID: reportID, policyID: HARBOR, reportFields, deletedFields: key});
        return reportOf(service.world, reportID)?.fieldList?.[key]?.value;
    };
    // Creating or changing the field reaches a report that already exists: it shows $10.00 without
    // a further expense, and the new wording with the total of $20.00 as soon as the default is
    // set. Deleting the field takes it off the report.
    expect([
        await valueAfter('RequestMoney'),
        await valueAfter('CreatePolicyReportField', '{report:total}'),
        await valueAfter('RequestMoney'),
        await valueAfter('SetPolicyReportFieldDefault', 'Sum: {report:total}'),
        await valueAfter('DeletePolicyReportField'),
    ]).toEqual([undefined, '$10.00', '$20.00', 'Sum: $20.00', undefined]);
});

test('a formula field follows another one that it names, and how far its report is', async () => {
    // Note is listed before Sum, which it needs, so the order of the list must not matter. The two
    // also name each other, and the expected texts show that the way back from Sum to Note adds
    // nothing.
    const fields = [
        {fieldID: 'field_id_NOTE', name: 'Note', type: 'formula', defaultValue: '{field:Sum}, {report:status}'},
        {fieldID: 'field_id_SUM', name: 'Sum', type: 'formula', defaultValue: '{report:total}{field:Note}'},
    ];
    await ilse.send('CreatePolicyReportField', {policyID: HARBOR, reportFields: JSON.stringify(fields)});
    const reportID = newID();
    const noteAfter = async (command: string) => {
        // For other commands this is false, and spreading false adds no fields, so they do not
        // carry an expense.
        const added = command === 'RequestMoney' && {...expense(), moneyRequestReportID: reportID};
        await ilse.send(command, {reportID, paymentMethodType: 'Elsewhere', ...added});
        return reportOf(service.world, reportID)?.fieldList?.tallivo_field_id_NOTE?.value;
    };
    // The status in the text changes with each step although no command touches the field, so it
    // has to be worked out again on submitting, approving and paying too.
    expect([
        await noteAfter('RequestMoney'),
        await noteAfter('RequestMoney'),
        await noteAfter('SubmitReport'),
        await noteAfter('ApproveMoneyRequest'),
        await noteAfter('PayMoneyRequest'),
    ]).toEqual(['$10.00, Open', '$20.00, Open', '$20.00, Submitted', '$20.00, Approved', '$20.00, Reimbursed']);
});

test('an approved report keeps the fields with which it was approved, and one that comes back follows its workspace again', async () => {
    const [reportID, key] = [newID(), 'tallivo_field_id_SITE'];
    const valueAfter = async (command: string, defaultValue = '', type = 'text') => {
        const reportFields = JSON.stringify([{fieldID: 'field_id_SITE', name: 'Site', type, defaultValue}]);
        const fields = {reportID, moneyRequestReportID: reportID, policyID: HARBOR, reportFields, deletedFields: key};
        await ilse.send(command, {...expense(), ...fields});
        // The report's fields lie over those of the workspace. Before the report exists, or when
        // it lacks the field, the workspace's value shows through, which explains the first `Quay`
        // and the `Qauy` near the end.
        return {...policyOf(service.world, HARBOR)?.fieldList, ...reportOf(service.world, reportID)?.fieldList}[key]?.defaultValue;
    };
    // Yard is set while the report is approved with Dock, so it shows only after the approval is
    // withdrawn. In the same way the deleted field stays until the next withdrawal, and approving
    // again does not bring it back.
    expect([
        await valueAfter('CreatePolicyReportField', 'Quay'),
        await valueAfter('RequestMoney'),
        await valueAfter('SubmitReport'),
        await valueAfter('SetPolicyReportFieldDefault', 'Dock'),
        await valueAfter('ApproveMoneyRequest'),
        await valueAfter('SetPolicyReportFieldDefault', 'Yard'),
        await valueAfter('UnapproveExpenseReport'),
        await valueAfter('ApproveMoneyRequest'),
        await valueAfter('DeletePolicyReportField'),
        await valueAfter('UnapproveExpenseReport'),
        await valueAfter('ApproveMoneyRequest'),
        await valueAfter('CreatePolicyReportField', 'Qauy'),
        await valueAfter('DeletePolicyReportField'),
    ]).toEqual(['Quay', 'Quay', 'Quay', 'Dock', 'Dock', 'Dock', 'Yard', 'Yard', 'Yard', undefined, undefined, 'Qauy', undefined]);
    // Another field of that name is none of its business,
    expect([
        await valueAfter('UnapproveExpenseReport'),
        await valueAfter('CreatePolicyReportField', 'Pier'),
        await valueAfter('ApproveMoneyRequest'),
        await valueAfter('DeletePolicyReportField'),
        await valueAfter('CreatePolicyReportField', 'Dock'),
        await valueAfter('SetPolicyReportFieldDefault', 'Yard'),
        await valueAfter('DeletePolicyReportField'),
    ]).toEqual([undefined, 'Pier', 'Pier', 'Pier', 'Pier', 'Pier', 'Pier']);
    // but of a report that comes back
    await valueAfter('CreatePolicyReportField', 'Pier', 'formula');
    // The report was approved with a text field, and a formula field of the same name has been
    // created since. Coming back, it takes over the type as well as the value.
    await valueAfter('UnapproveExpenseReport');
    expect(reportOf(service.world, reportID)?.fieldList?.[key]).toMatchObject({type: 'formula', value: 'Pier'});
});

test('a title follows the initial value of a field that it names until the report is approved', async () => {
    // Only the formula is merged, so the title field keeps its other settings.
    const setTitle = (defaultValue: string) =>
        service.world.change((change) => change.merge(`policy_${HARBOR}`, {fieldList: {text_title: {defaultValue}}}));
    setTitle('{field:Berth}');
    const reportID = newID();
    const titleAfter = async (command: string, defaultValue = '') => {
        const reportFields = JSON.stringify([{fieldID: 'field_id_BERTH', name: 'Berth', type: 'text', defaultValue}]);
        await ilse.send(command, {...expense(), reportID, moneyRequestReportID: reportID, policyID: HARBOR, reportFields});
        return reportOf(service.world, reportID)?.reportName;
    };
    // The title holds no value before there is a report. Dock arrives while the report is open and
    // Yard while it is approved, so Yard appears only once the approval is withdrawn.
    expect([
        await titleAfter('CreatePolicyReportField', 'Quay'),
        await titleAfter('RequestMoney'),
        await titleAfter('SetPolicyReportFieldDefault', 'Dock'),
        await titleAfter('SubmitReport'),
        await titleAfter('ApproveMoneyRequest'),
        await titleAfter('SetPolicyReportFieldDefault', 'Yard'),
        await titleAfter('UnapproveExpenseReport'),
    ]).toEqual([undefined, 'Quay', 'Dock', 'Dock', 'Dock', 'Dock', 'Yard']);
    // Puts the usual title back, because the next tests create reports in the same workspace and
    // one of them expects a day in the name.
    setTitle(CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN);
});

test('formula fields that all repeat each other neither keep the service busy nor grow without end', async () => {
    // Each of the 14 fields names all 14 three times, which makes 42 references in a single
    // formula. Followed without a bound, they would multiply by 42 at each level.
    const names = Array.from({length: 14}, (_, index) => `F${index}`);
    const defaultValue = `{report:total}${names.map((name) => `{field:${name}}`.repeat(3)).join('')}`;
    const fields = names.map((name) => ({fieldID: `field_id_${name}`, name, type: 'formula', defaultValue}));
    await ilse.send('CreatePolicyReportField', {policyID: HARBOR, reportFields: JSON.stringify(fields)});
    const reportID = newID();
    await ilse.send('RequestMoney', {...expense(), moneyRequestReportID: reportID});
    const values = Object.values(reportOf(service.world, reportID)?.fieldList ?? {}).map(({value}) => value?.length ?? 0);
    // The longest value comes to exactly 10,000 characters, so the expansion is cut at that length
    // and not given up with an empty text.
    expect(Math.max(...values)).toBe(10_000);
});

test('an empty report is named after the day that its owner has', async () => {
    const nameIn = async (selected: string) => {
        // `automatic: false` keeps the chosen zone. The choice stays with the account after the
        // test, so the next one works out its days in the zone set last.
        await ilse.send('UpdateSelectedTimezone', {timezone: JSON.stringify({selected, automatic: false})});
        const reportID = newID();
        await ilse.send('CreateAppReport', {policyID: HARBOR, chatReportID: OWN_WORKSPACE_CHAT, moneyRequestReportID: reportID});
        return reportOf(service.world, reportID)?.reportName;
    };
    // Kiritimati is at UTC+14 and Pago Pago at UTC-11. With 25 hours between them, the two reports
    // get different dates at whatever hour the test runs.
    const tomorrow = await nameIn('Pacific/Kiritimati');
    // Without this check, a first report with no name at all would also differ from the second and
    // let the comparison pass.
    expect(tomorrow).toBeTruthy();
    // These two never share a day.
    expect(tomorrow).not.toBe(await nameIn('Pacific/Pago_Pago'));
});

test('a field for a day begins with that of its report, whichever is older', async () => {
    // The default given here is a date of its own that neither report may show: for this type the
    // value comes from the report.
    const field = {fieldID: 'field_id_DUE', name: 'Due', type: 'date', defaultValue: '2020-02-03'};
    await ilse.send('CreatePolicyReportField', {policyID: HARBOR, reportFields: JSON.stringify([field])});
    const reportID = newID();
    await ilse.send('RequestMoney', {...expense(), moneyRequestReportID: reportID});
    // One report is made after the field and the other was there before it, so both ways in which
    // a field reaches a report are covered.
    const days = [reportID, '4200000000000100'].map((id) => {
        const {ownerAccountID, fieldList} = reportOf(service.world, id)!;
        // The oldest entry marks the beginning of a report. Its times are sorted as text, so the
        // smallest string is taken for the earliest time.
        const [began] = sortedActions(service.world, id)
            .map(({created}) => textOf(created))
            .toSorted();
        // The moment is turned into a day by the owner's time zone, since near midnight the date
        // elsewhere can be another one.
        return [fieldList?.tallivo_field_id_DUE?.defaultValue, dayBy(service.world, ownerAccountID, began)];
    });
    expect(days.map(([shown]) => shown)).toEqual(days.map(([, day]) => day));
});
