// @vitest-environment node
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {expenseOf, policyOf, reportOf, violationsOf} from '../../books';
import {sortedActions} from '../../chats/chats';
import {startService, type RunningService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

// The waits below may take up to 30 seconds, far beyond the default limit of a test, so the limits
// for tests and hooks are raised above them.
vi.setConfig({testTimeout: 60_000, hookTimeout: 60_000});

const [HARBOR, LUMEN] = ['7A10C0FFEE0D1E01', '7A10C0FFEE0D1E02'];
/**
 * The first expense of a report has the report's ID with 01 behind it, which the tests rely on:
 * DRAFT leads to transactions_420000000000000301.
 */
const [WITH_ILSE, DRAFT, APPROVED] = ['4200000000000001', '4200000000000003', '4200000000000201'];
const [ILSE, ZOFIA, TOMAS] = ['ilse@harborandpine.studio', 'zofia@harborandpine.studio', 'tomas@harborandpine.studio'];

let service: RunningService;
let ilse: TestClient;

// Each test gets a service of its own, so mappings, exports and renamed lists do not leak from one
// test into the next.
beforeEach(async () => {
    service = await startService({quiet: true, answerDelay: 2});
    ilse = await TestClient.signIn(service, ILSE);
});
afterEach(() => service.stop());

/**
 * A sync that has ended leaves an empty value under its key. With no entries at all the condition
 * holds at once, so commands that start no sync are not held up.
 */
const untilSynced = () =>
    vi.waitUntil(() => service.world.vault.entries('service', 'runningSync_').every(([, sync]) => !sync), {timeout: 30_000});

/** Sends a command, and waits for the end of any sync that it starts. */
async function send(command: string, parameters: Record<string, string> = {}, client = ilse) {
    // The parameters are spread after the default, so a test that passes a policyID of its own,
    // such as LUMEN, replaces HARBOR. The code returned is the command's own answer; how the sync
    // ended has to be read from the connection.
    const {jsonCode} = await client.send(command, {policyID: HARBOR, ...parameters});
    await untilSynced();
    return jsonCode;
}

/**
 * The password decides how the connection turns out: 'right' connects, while 'wrong' leads to an
 * authentication error in the last sync. Whatever is in more can override the other parameters,
 * too.
 */
const connect = (password = 'right', more = {}, client = ilse) =>
    send('ConnectPolicyToSageIntacct', {companyID: 'c', userID: 'u', password, ...more}, client);
const connectToNetSuite = () => send('ConnectPolicyToNetSuite', {netSuiteAccountID: 'a', netSuiteTokenID: 't', netSuiteTokenSecret: 's'});
const sync = () => send('SyncPolicyConnection', {connectionName: 'intacct'});
const approve = () => send('ApproveMoneyRequest', {reportID: WITH_ILSE});
/**
 * A payment made elsewhere is complete as soon as it is recorded, in contrast to the ACH payment
 * further down, which can wait for a bank account.
 */
const pay = () => send('PayMoneyRequest', {reportID: WITH_ILSE, paymentMethodType: 'Elsewhere'});
const setAutoSync = () => send('UpdateSageIntacctAutoSync', {enabled: 'true'});
const setMethod = (accountingMethod: string) => send('UpdateSageIntacctAccountingMethod', {accountingMethod});
const intacct = () => policyOf(service.world, HARBOR)?.connections?.intacct;
/**
 * An export leaves one entry of this kind in the report's history, so counting these entries shows
 * both a missing export and a double one.
 */
const exportsOf = (reportID: string) =>
    sortedActions(service.world, reportID).filter(({actionName}) => actionName === 'EXPORTINTEGRATION').length;

/**
 * Asks the search which reports are left for somebody to export by hand. The hash names the
 * snapshot in the answer, so 1 comes back as snapshot_1, whose data has keys such as
 * report_4200000000000201.
 */
async function findReportsToExport() {
    const jsonQuery = JSON.stringify({type: 'expense-report', filters: {operator: 'eq', left: 'action', right: 'export'}});
    const {lodexData} = await ilse.send('Search', {hash: '1', jsonQuery});
    return Object.keys(fieldsAt(lodexData.find(({key}) => key === 'snapshot_1')?.value, 'data'));
}

// The two counts are the exports after the approval and after the payment with a further sync.
// Under ACCRUAL the approval exports and nothing is added later, which gives 1 and 1; under CASH
// the approval does nothing and the payment exports, which gives 0 and 1.
test.each([
    ['ACCRUAL', [1, 1]],
    ['CASH', [0, 1]],
])('auto-sync exports a report once, when the %s method says', async (method, counts) => {
    // The awaits in an array run from left to right, one after the other. The approval has to
    // stand last, because the method and auto-sync must be in force when it happens. Many tests
    // below depend on this order.
    expect([await connect(), await setAutoSync(), await setMethod(method), await approve()]).toEqual([200, 200, 200, 200]);
    const whenApproved = exportsOf(WITH_ILSE);
    expect([await pay(), await sync()]).toEqual([200, 200]);
    expect([whenApproved, exportsOf(WITH_ILSE)]).toEqual(counts);
});

test.each([
    ['an approved', true],
    ['a submitted', false],
])('%s report is exported only after its payment no longer waits for a bank account', async (_, isApproved) => {
    const zofia = await TestClient.signIn(service, ZOFIA);
    // Without a bank account to receive it, the ACH payment below has to wait.
    service.world.change((change) => change.setOwn(service.service.accounts.find(ZOFIA) ?? 0, 'bankAccountList', {}));
    // The case without approval puts a plain 200 in the last place, so that both cases compare
    // against the same list.
    expect([await connect(), await setAutoSync(), await setMethod('CASH'), isApproved ? await approve() : 200]).toEqual([
        200, 200, 200, 200,
    ]);
    // The sync is part of the check: it must not pick up a report whose payment is still waiting.
    expect([await send('PayMoneyRequest', {reportID: WITH_ILSE, paymentMethodType: 'ACH'}), await sync()]).toEqual([200, 200]);
    const whileWaiting = exportsOf(WITH_ILSE);
    // The new account releases the payment, and the export follows without another sync being
    // asked for: the count goes from 0 to 1.
    expect((await zofia.send('AddPersonalBankAccount', {accountNumber: '12345678', routingNumber: '021000021'})).jsonCode).toBe(200);
    expect([whileWaiting, exportsOf(WITH_ILSE)]).toEqual([0, 1]);
});

test('a sync takes along what auto-sync has missed, and leaves what was finished before the connection to its exporter', async () => {
    await connect();
    await setMethod('ACCRUAL');
    await approve();
    // Auto-sync is still off here, so this sync leaves the approved report alone and the count
    // stays 0.
    await sync();
    expect(exportsOf(WITH_ILSE)).toBe(0);
    await setAutoSync();
    // Read between switching auto-sync on and the next sync. The report approved under the
    // connection is already reserved for auto-sync and missing from the search, while the one
    // approved before the connection is still offered to its exporter.
    const whileWaiting = await findReportsToExport();
    await sync();
    expect([exportsOf(WITH_ILSE), exportsOf(APPROVED)]).toEqual([1, 0]);
    expect(whileWaiting).toContain(`report_${APPROVED}`);
    expect(whileWaiting).not.toContain(`report_${WITH_ILSE}`);
});

/** Nobody approves or pays, and nothing waits for its submission. */
function closeReportsAtOnce() {
    const instant = {approvalMode: 'OPTIONAL', reimbursementChoice: 'reimburseNo', autoReporting: true, autoReportingFrequency: 'instant'};
    service.world.change((change) => change.merge(`policy_${HARBOR}`, instant));
}

// The first receipt can be read, so no steps follow. The blurred one cannot, so its report is
// reopened, given the amount of 1800 and submitted again. Both have to end with the same total.
test.each([
    ['it has been read', 'test_receipt_1.png', []],
    [
        'people have given what could not be read',
        'blurred.png',
        [
            ['ReopenReport', {reportID: '9900'}],
            ['UpdateMoneyRequestAmountAndCurrency', {transactionID: '9901', amount: '1800', currency: 'USD'}],
            ['SubmitReport', {reportID: '9900'}],
        ],
    ],
] as const)('a receipt that its workspace takes at once goes into the books with its amount, after %s', async (_, name, steps) => {
    const zofia = await TestClient.signIn(service, ZOFIA);
    // SCANREADY with an amount of 0 stands for a receipt whose amount is not known yet. An export
    // at this moment would carry a total of 0.
    const receipt = {receipt: new File(['?'], name), receiptState: 'SCANREADY', created: '2026-12-01', currency: 'USD', amount: 0};
    const totals: unknown[] = [];
    closeReportsAtOnce();
    expect([await connect(), await setAutoSync()]).toEqual([200, 200]);
    // The total is taken at the moment when an update carries the export entry, not at the end,
    // because a total corrected afterwards would hide an export that came too early. The listener
    // has to be in place before the expense is sent.
    service.world.onUpdate((_accountID, {data}) => {
        if (JSON.stringify(data).includes('EXPORTINTEGRATION')) {
            totals.push(reportOf(service.world, '9900')?.total);
        }
    });
    await zofia.send('RequestMoney', {...receipt, transactionID: '9901', chatReportID: '4100000000000001', moneyRequestReportID: '9900'});
    // The steps must not begin before the scan has ended, or they would correct an expense that is
    // still being read.
    await vi.waitUntil(() => expenseOf(service.world, '9901')?.receipt?.state !== 'SCANREADY', {timeout: 30_000});
    for (const [command, parameters] of steps) {
        expect(await send(command, parameters, zofia)).toBe(200);
    }
    await vi.waitUntil(() => totals.length > 0, {timeout: 30_000});
    // Several updates may carry the same entry, so the totals go into a set. A single value of
    // -1800 means that none of them saw 0; a report's total has the opposite sign of the 1800
    // spent.
    expect([exportsOf('9900'), new Set(totals)]).toEqual([1, new Set([-1800])]);
});

test('every charge of a company card goes into the books by itself where each has a report of its own', async () => {
    const [card] = Object.entries(fieldsAt(service.world.shared('cards_910001_vcf'), 'cardList'));
    // An entry of the card list is a pair of the card's name and its encrypted number, which
    // become the two parameters of AssignCard.
    const [cardName = '', encryptedCardNumber = ''] = card?.map(String) ?? [];
    closeReportsAtOnce();
    expect([await connect(), await setAutoSync()]).toEqual([200, 200]);
    expect(await send('AssignCard', {bankName: 'vcf', email: ZOFIA, cardName, encryptedCardNumber})).toBe(200);
    const charges = service.world.vault.entries('shared', 'transactions_').map(([, expense]) => expense as Transaction);
    // A charge is matched to the card by its cardNumber, which holds the same text as the key in
    // the card list.
    const reportIDs = charges.flatMap(({cardNumber, reportID = ''}) => (cardNumber === cardName ? reportID : []));
    // The list also fixes how many charges are expected: three, with one export found for the
    // report of each.
    expect(reportIDs.map(exportsOf)).toEqual([1, 1, 1]);
});

test('a report that comes approved from another workspace goes into the books by itself, too, and into none twice', async () => {
    await connect();
    // The first export, made by hand into the books of HARBOR.
    expect(await send('Report_Export', {reportIDList: APPROVED, connectionName: 'intacct', optimisticReportActions: '{}'})).toBe(200);
    await connect('right', {policyID: LUMEN}, await TestClient.signIn(service, 'mira@lumenprint.example'));
    // Ilse needs a role in LUMEN before she can set up its connection and move the report there.
    service.world.change((change) => change.merge(`policy_${LUMEN}`, {employeeList: {[ILSE]: {role: 'admin'}}}));
    await send('UpdateSageIntacctAutoSync', {policyID: LUMEN, enabled: 'true'});
    await send('UpdateSageIntacctAccountingMethod', {policyID: LUMEN, accountingMethod: 'ACCRUAL'});
    expect(await send('ChangeReportPolicy', {reportID: APPROVED, policyID: LUMEN})).toBe(200);
    // The second export comes from the move: the report arrives approved, and under ACCRUAL with
    // auto-sync that is enough for LUMEN's books.
    expect(exportsOf(APPROVED)).toBe(2);
    await setAutoSync();
    await setMethod('ACCRUAL');
    // Going back to HARBOR with the same settings adds nothing, since its books have had the
    // report from the start. The count stays at 2.
    expect([await send('ChangeReportPolicy', {reportID: APPROVED}), exportsOf(APPROVED)]).toEqual([200, 2]);
});

test('what was finished under a connection is no business of the next one, though new credentials keep it', async () => {
    await connect();
    await setMethod('ACCRUAL');
    // Auto-sync is off while the report is approved, so it is still not exported when the
    // connection changes.
    await approve();
    await connect();
    // NetSuite takes the place of the first connection. Its method and auto-sync would suit the
    // approved report, yet its sync must leave it alone, as the approval came before this
    // connection.
    await connectToNetSuite();
    await send('UpdateNetSuiteAccountingMethod', {accountingMethod: 'ACCRUAL'});
    await send('UpdateNetSuiteAutoSync', {enabled: 'true'});
    await send('SyncPolicyConnection', {connectionName: 'netsuite'});
    expect(exportsOf(WITH_ILSE)).toBe(0);
});

/** Goes on with a first sync that somebody has started a while ago. */
async function endFirstSync(accountID: number) {
    // The note holds who started the sync and how far it has come. Both writes go into one change
    // here; the test of a replaced connection below keeps them apart, to fit something in between.
    service.world.change((change) => {
        change.note(`runningSync_${HARBOR}`, {connectionName: 'intacct', accountID, stage: 0});
        change.setOwn(5101, `policyConnectionSyncProgress_${HARBOR}`, {});
    });
    await untilSynced();
}

test.each([
    ['is demoted', 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: TOMAS, role: 'user'}])}],
    ['closes their account', 'CloseAccount', {}],
])('an admin who %s exports no more, also when their first sync is still running', async (_, command, parameters) => {
    const tomas = await TestClient.signIn(service, TOMAS);
    const exporters = () => [intacct()?.config?.export?.exporter, policyOf(service.world, HARBOR)?.exporter];
    await connect('right', {}, tomas);
    // The exporter is kept in two places, in the connection's settings and on the workspace
    // itself. Both have to change hands together, which is why the helper reads both.
    expect(exporters()).toEqual([TOMAS, TOMAS]);
    expect(await send(command, parameters, command === 'CloseAccount' ? tomas : ilse)).toBe(200);
    expect(exporters()).toEqual([ILSE, ILSE]);
    // Clearing the settings and the last sync puts the connection back to where it was before its
    // first sync ended. The sync continued below runs in the name of account 5103 and would
    // otherwise have no exporter to fill in.
    service.world.change((change) =>
        change.merge(`policy_${HARBOR}`, {exporter: null, connections: {intacct: {config: null, lastSync: null}}}),
    );
    await endFirstSync(5103);
    // Finishing the sync fills both places with Ilse, although somebody else had started it.
    expect(exporters()).toEqual([ILSE, ILSE]);
});

test('a connection that another one replaces while it syncs does not come back', async () => {
    await connect();
    // The first connection is left with a sync at stage 0. It is not continued until the other
    // connection has been made, so that it ends on a workspace that has moved on.
    service.world.change((change) => change.note(`runningSync_${HARBOR}`, {connectionName: 'intacct', accountID: 5101, stage: 0}));
    const body = new URLSearchParams({policyID: HARBOR, authToken: ilse.authToken, choice: 'working', origin: ''});
    await fetch(`${service.url}/api/AuthorizeQuickbooksDesktop?`, {method: 'POST', body});
    service.world.change((change) => change.setOwn(5101, `policyConnectionSyncProgress_${HARBOR}`, {}));
    // If the old sync wrote its result without looking whether its connection is still there,
    // intacct would appear beside quickbooksDesktop below.
    await untilSynced();
    expect(Object.keys(policyOf(service.world, HARBOR)?.connections ?? {})).toEqual(['quickbooksDesktop']);
});

test('credentials that are turned away let nothing be exported, and new ones find the settings as they were', async () => {
    const exportReport = () => send('Report_Export', {reportIDList: APPROVED, connectionName: 'intacct', optimisticReportActions: '{}'});
    await connect('wrong');
    // After a first attempt with wrong credentials the settings cannot be changed either, hence
    // the 403 for auto-sync.
    expect([intacct()?.lastSync?.isAuthenticationError, await setAutoSync()]).toEqual([true, 403]);
    await connect();
    await setAutoSync();
    // This time the wrong credentials meet a connection that worked and has auto-sync on. They
    // block the export but must not wipe the setting.
    await connect('wrong');
    expect(await exportReport()).toBe(403);
    await connect();
    // The export runs first and the settings are read after it. Auto-sync is still on although
    // nobody has set it again since the credentials were refused.
    expect([await exportReport(), intacct()?.config?.autoSync?.enabled, intacct()?.lastSync?.isSuccessful]).toEqual([200, true, true]);
});

test('of two admins who export a report, only one brings it into the books, unless the other means to do so again', async () => {
    const tomas = await TestClient.signIn(service, TOMAS);
    await connect();
    const exportReport = (client: TestClient, isAgain: boolean) =>
        send(
            'Report_Export',
            {reportIDList: APPROVED, connectionName: 'intacct', optimisticReportActions: '{}', isAgain: `${isAgain}`},
            client,
        );
    // Both requests are under way together, and neither admin has seen the other's export. The one
    // that comes second is refused with 403 because it does not say that it means to export again.
    expect(await Promise.all([exportReport(ilse, false), exportReport(tomas, false)])).toEqual([200, 403]);
    // The list is evaluated in order, so the first count is taken before the repeated export and
    // the last one after it: 1, then 2.
    expect([exportsOf(APPROVED), await exportReport(tomas, true), exportsOf(APPROVED)]).toEqual([1, 200, 2]);
});

test('a connection is copied with its settings, only by an admin of both workspaces, who becomes its exporter', async () => {
    const mira = await TestClient.signIn(service, 'mira@lumenprint.example');
    const copy = (client: TestClient) =>
        send('CopyExistingPolicyConnection', {policyID: LUMEN, targetPolicyID: HARBOR, connectionName: 'intacct'}, client);
    await connect('right', {policyID: LUMEN}, mira);
    await send('UpdateSageIntacctProjectsMapping', {policyID: LUMEN, mapping: 'TAG'}, mira);
    // Ilse has no admin role in LUMEN and Mira none in HARBOR, so both are refused, and the
    // undefined connection shows that nothing was copied along the way.
    expect([await copy(ilse), await copy(mira), intacct()]).toEqual([403, 403, undefined]);

    service.world.change((change) => change.merge(`policy_${LUMEN}`, {employeeList: {[ILSE]: {role: 'admin'}}}));
    expect(await copy(ilse)).toBe(200);
    // The mapping comes from LUMEN, but the exporter does not: Mira made the original connection,
    // and the copy names Ilse.
    expect(intacct()?.config).toMatchObject({mappings: {projects: 'TAG'}, export: {exporter: ILSE}});
    // Copying also imports: HARBOR keeps its own list Project and gets Projects beside it.
    expect(Object.keys(service.world.shared(`policyTags_${HARBOR}`))).toEqual(['Project', 'Projects']);
});

// Tags are joined by colons in the order of their lists, here Project, Classes, Locations. When
// Classes goes, the open expense drops Consulting, while the approved one moves it behind the
// lists that remain. When Projects arrives, the approved expense gets an empty place for it, so
// Studio:Workshop:Consulting becomes Studio:Workshop::Consulting.
test.each([
    ['an open', DRAFT, 'Studio:Workshop', 'Studio:Workshop'],
    ['an approved', APPROVED, 'Studio:Workshop:Consulting', 'Studio:Workshop::Consulting'],
])('the tags of %s expense stay with their lists, which go and come back', async (_, reportID, afterLoss, afterAnother) => {
    const expense = `transactions_${reportID}01`;
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    await send('UpdateSageIntacctLocationsMapping', {mapping: 'TAG'});
    service.world.change((change) => change.merge(expense, {tag: 'Studio:Consulting:Workshop'}));
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    expect(service.world.shared(expense).tag).toBe(afterLoss);
    await send('UpdateSageIntacctProjectsMapping', {mapping: 'TAG'});
    expect(service.world.shared(expense).tag).toBe(afterAnother);
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    // Both cases come back to the same tag, with Consulting in second place again, although the
    // approved expense had carried it last.
    expect(service.world.shared(expense).tag).toBe('Studio:Consulting:Workshop');
});

test('an imported list that an admin renames is not imported beside that, and still goes and comes back with its setting', async () => {
    const tagLists = () => Object.keys(service.world.shared(`policyTags_${HARBOR}`));
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    // Index 1 is the second list, after the workspace's own Project.
    expect(await send('RenamePolicyTaglist', {tagListIndex: '1', oldName: 'Classes', newName: 'Divisions'})).toBe(200);
    await sync();
    // The sync has to recognise its list under the new name; looking for Classes by name would add
    // a third list here.
    expect(tagLists()).toEqual(['Project', 'Divisions']);
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    expect(tagLists()).toEqual(['Project']);
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    // The name given by the admin survives the time in which the list was gone.
    expect(tagLists()).toEqual(['Project', 'Divisions']);
});

// In the first case the new name equals the old one, so the renaming changes nothing and both
// cases can share the same steps.
test.each([
    ['is gone', 'Classes'],
    ['has got another name and is gone', 'Divisions'],
])('a tag that is taken off by somebody who has not heard that its list %s does not come back with that', async (_, newName) => {
    const transactionID = `${WITH_ILSE}01`;
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    service.world.change((change) => change.merge(`transactions_${transactionID}`, {tag: 'Studio:Consulting'}));
    await send('RenamePolicyTaglist', {tagListIndex: '1', oldName: 'Classes', newName});
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    // Locations moves into the second place, which Classes had. Without the list names sent below,
    // the position alone would suggest that the member is talking about Locations.
    await send('UpdateSageIntacctLocationsMapping', {mapping: 'TAG'});
    // The member's device still knows the lists Project and Classes. Sending Studio alone under
    // these names means that Consulting was taken off on purpose, so it must not be restored
    // later.
    await send('UpdateMoneyRequestTag', {transactionID, tag: 'Studio', tagLists: JSON.stringify(['Project', 'Classes'])});
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    expect(expenseOf(service.world, transactionID)?.tag).toBe('Studio');
});

test.each([
    ['after', false],
    ['before', true],
])('the tags of a bill that waits for its amount follow their lists, also one that is back %s it is shared', async (_, isBackBefore) => {
    const [transactionID, share] = ['71', '72'];
    const known = {policyID: HARBOR, tag: 'Studio:Workshop', tagLists: JSON.stringify(['Project', 'Locations'])};
    const bringBack = () => send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    const bill = () => service.record(ILSE, `transactions_${transactionID}`) as Transaction;
    const order = {transactionID, reportID: '4100000000000005', currency: 'USD', created: '2026-12-01', merchant: 'Ferry'};
    // The first share belongs to account 5101 and has no transaction ID; the second one gets 72,
    // the expense whose tag is checked at the end.
    const splits = (...amounts: [number, number]) =>
        JSON.stringify(
            [5101, 0].map((accountID, position) => ({accountID, amount: amounts[position], transactionID: position ? share : ''})),
        );
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    await send('UpdateSageIntacctLocationsMapping', {mapping: 'TAG'});
    const receipt = {receipt: new File(['?'], 'blurred.png'), receiptState: 'SCANREADY'};
    await ilse.send('StartSplitBill', {...order, ...receipt, amount: 0, splits: splits(0, 0), tag: 'Studio:Consulting:Workshop'});
    // The blurred receipt cannot be read, so the bill is kept open until somebody completes it
    // with an amount. It is read from Ilse's own records.
    await vi.waitUntil(() => bill().receipt?.state === 'SCANFAILED', {timeout: 30_000});
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    expect(bill().tag).toBe('Studio:Workshop');
    // In the second case the list returns before the bill is shared, while the command still names
    // Project and Locations, as known says. The tag Studio:Workshop has to be read by those names,
    // not by the lists of the moment.
    if (isBackBefore) {
        await bringBack();
    }
    expect(await send('CompleteSplitBill', {...order, ...known, amount: '1000', splits: splits(500, 500)})).toBe(200);
    // This brings the list back in the first case. In the second it repeats a mapping that is
    // already set.
    await bringBack();
    expect(expenseOf(service.world, share)?.tag).toBe('Studio:Consulting:Workshop');
});

test('each part of an expense that is split meanwhile gets the tag back with its list', async () => {
    const [transactionID, parts] = ['420000000000000202', ['71', '72']];
    const readTags = () => parts.map((part) => expenseOf(service.world, part)?.tag);
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    service.world.change((change) => change.merge(`transactions_${transactionID}`, {tag: 'Studio:Consulting'}));
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    // The parts are sent with Studio alone, as Classes is gone by then. What the whole expense had
    // under that list has to be handed on to both.
    const splits = parts.map((part) => ({transactionID: part, amount: 4375, created: '2026-12-01', merchant: 'Box & Tape', tag: 'Studio'}));
    await send('Transaction_Split', {transactionID, splits: JSON.stringify(splits)});
    // Checked before the list returns, to show that the parts do not carry the lost tag in the
    // meantime.
    expect(readTags()).toEqual(['Studio', 'Studio']);
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    expect(readTags()).toEqual(['Studio:Consulting', 'Studio:Consulting']);
});

// The last two columns are the command that closes the report to changes and the one that opens it
// again.
test.each([
    ['approved', APPROVED, 'ApproveMoneyRequest', 'UnapproveExpenseReport'],
    ['paid', WITH_ILSE, 'PayMoneyRequest', 'CancelPayment'],
])('a tag whose list has gone does not count against an %s expense that may be changed again', async (_, reportID, decide, takeBack) => {
    const expense = `${reportID}01`;
    // The commands do not agree on the name under which they take the report, so its ID is given
    // under both.
    const ids = {reportID, iouReportID: reportID, paymentMethodType: 'Elsewhere'};
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    // With tags required, an expense whose tags were misread would show a violation, which the
    // empty list below rules out.
    await send('SetPolicyRequiresTag', {requiresTag: 'true'});
    service.world.change((change) => change.merge(`transactions_${expense}`, {tag: 'Studio:Consulting'}));
    await send(decide, ids);
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    // While the report is closed, its expense keeps the tag of the lost list at the end. Here that
    // is where it stood already, so the text does not change.
    expect(expenseOf(service.world, expense)?.tag).toBe('Studio:Consulting');
    expect(await send(takeBack, ids)).toBe(200);
    // Once the report can be changed again, the expense follows the lists of the moment:
    // Consulting is put aside, and Studio alone meets the requirement.
    expect([expenseOf(service.world, expense)?.tag, violationsOf(service.world, expense)]).toEqual(['Studio', []]);
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    expect(expenseOf(service.world, expense)?.tag).toBe('Studio:Consulting');
});

test('an imported field begins empty, and what a member has filled in stays, also once the field is imported again', async () => {
    const key = 'tallivo_field_id_LOCATIONS';
    const fieldOf = (reportID: string) => reportOf(service.world, reportID)?.fieldList?.[key];
    await connect();
    await send('UpdateSageIntacctLocationsMapping', {mapping: 'REPORT_FIELD'});
    expect(fieldOf(DRAFT)).toMatchObject({values: ['Head office', 'Workshop'], defaultValue: ''});
    // The whole field is sent back with a value added, as a form that was filled in would do.
    const filled = JSON.stringify({[key]: {...fieldOf(DRAFT), value: 'Workshop'}});
    expect(await send('Report_SetFields', {reportID: DRAFT, reportFields: filled})).toBe(200);
    await send('UpdateSageIntacctLocationsMapping', {mapping: 'NONE'});
    // The draft keeps the field because it holds a value. The other report had left it empty and
    // loses it.
    expect([fieldOf(DRAFT)?.value, fieldOf(WITH_ILSE)]).toEqual(['Workshop', undefined]);
    await send('UpdateSageIntacctLocationsMapping', {mapping: 'REPORT_FIELD'});
    // The field returns to the report that had lost it, and the value in the draft is not reset to
    // the empty default.
    expect([fieldOf(DRAFT)?.value, fieldOf(WITH_ILSE)?.name]).toEqual(['Workshop', 'Locations']);
});

test.each(['Locations', 'LOCATIONS'])(
    'a report field %s that was made by hand gets the values that accounting has, and stays when the import ends',
    async (name) => {
        const fields = () => policyOf(service.world, HARBOR)?.fieldList ?? {};
        const key = 'tallivo_field_id_LOCATIONS';
        await connect();
        await send('UpdateSageIntacctLocationsMapping', {mapping: 'REPORT_FIELD'});
        await send('RemovePolicyConnection', {connectionName: 'intacct'});
        // The imported field serves as a pattern for one made by hand, so it must be copied before
        // the deletion below. Annex is a value that accounting does not have.
        const own = JSON.stringify([{...fields()[key], name, values: ['Annex'], defaultValue: 'Annex'}]);
        await send('DeletePolicyReportField', {reportFields: '[]', deletedFields: JSON.stringify([key])});
        // The key is looked up before the new field is created, which proves that the imported one
        // was really gone.
        expect([key in fields(), await send('CreatePolicyReportField', {reportFields: own})]).toEqual([false, 200]);
        await connectToNetSuite();
        // The second mapping ends the import that the first one began. The field is checked after
        // both, so the values must have been added and must also have outlasted the import.
        for (const mapping of ['REPORT_FIELD', 'NETSUITE_DEFAULT']) {
            await send('UpdateNetSuiteLocationsMapping', {mapping});
        }
        expect(fields()[key]).toMatchObject({name, values: ['Annex', 'Head office', 'Workshop']});
    },
);

test('a default tax rate outlives its import, and one that an admin has disabled stays so', async () => {
    const setTax = (enabled: boolean) => send('UpdateSageIntacctSyncTaxConfiguration', {enabled: `${enabled}`});
    // Gives those of the two imported rates that are disabled at the moment; an empty list means
    // that both can be used.
    const disabled = () =>
        ['SALES', 'LODGING'].filter((code) => policyOf(service.world, HARBOR)?.taxRates?.taxes[`id_TRIAL_${code}`]?.isDisabled);
    await connect();
    await setTax(true);
    await send('SetPolicyCurrencyDefaultTax', {taxCode: 'id_TRIAL_SALES'});
    await setTax(false);
    // Ending the import disables Lodging, but Sales is the default by now and stays usable.
    expect(disabled()).toEqual(['LODGING']);
    await setTax(true);
    expect(disabled()).toEqual([]);
    // From here on Lodging is disabled by an admin and no longer by the end of an import. Neither
    // the sync nor a new import may enable it, so it is still in the list at the end.
    await send('SetPolicyTaxesEnabled', {taxFieldsArray: JSON.stringify([{taxCode: 'id_TRIAL_LODGING', enabled: false}])});
    await sync();
    await setTax(false);
    await setTax(true);
    expect(disabled()).toEqual(['LODGING']);
});

test('every admin sees that cards are reconciled, until the connection goes', async () => {
    const fundID = policyOf(service.world, HARBOR)?.workspaceAccountID ?? 0;
    const key = `tallivoCard_useContinuousReconciliation_${fundID}`;
    const tomas = await TestClient.signIn(service, TOMAS);
    const seen = () =>
        Promise.all(
            [ilse, tomas].map(async (client) => {
                const {lodexData} = await client.send('OpenPolicyAccountingPage', {policyID: HARBOR});
                // An answer may carry several updates for the key, and the last one is what a
                // device would end up with.
                return lodexData.findLast((update) => update.key === key)?.value;
            }),
        );
    await connect();
    // Ilse starts with a stored false of her own, which the switch has to replace rather than
    // leave in place.
    service.world.change((change) => change.setOwn(5101, key, false));
    const toggle = {workspaceAccountID: `${fundID}`, shouldUseContinuousReconciliation: 'true'};
    const {lodexData} = await ilse.send('ToggleCardContinuousReconciliation', {
        ...toggle,
        tallivoCardContinuousReconciliationConnection: 'intacct',
    });
    expect(lodexData).toContainEqual(expect.objectContaining({key, value: true}));
    // Tomas has not touched the switch, so his true shows that it is not kept for the person who
    // used it alone.
    expect(await seen()).toEqual([true, true]);
    await send('RemovePolicyConnection', {connectionName: 'intacct'});
    expect(await seen()).toEqual([false, false]);
});

test('of two admins who disconnect at once, neither is refused, and a connection made meanwhile stays', async () => {
    await connect();
    await connectToNetSuite();
    // By now NetSuite has replaced the connection. This is the request of the admin who comes too
    // late: it is answered with 200 and must not take NetSuite away.
    expect(await send('RemovePolicyConnection', {connectionName: 'intacct'})).toBe(200);
    expect(Object.keys(policyOf(service.world, HARBOR)?.connections ?? {})).toEqual(['netsuite']);
});

test('what a connection has brought stays when it ends, until a later one has imported it too', async () => {
    const tagLists = () => Object.keys(service.world.shared(`policyTags_${HARBOR}`));
    const fields = () => Object.values(policyOf(service.world, HARBOR)?.fieldList ?? {}).map(({name}) => name);
    const rates = () => Object.values(policyOf(service.world, HARBOR)?.taxRates?.taxes ?? {}).filter(({isDisabled}) => !isDisabled).length;
    const expense = `transactions_${DRAFT}01`;
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    await send('UpdateSageIntacctLocationsMapping', {mapping: 'REPORT_FIELD'});
    await send('UpdateSageIntacctSyncTaxConfiguration', {enabled: 'true'});
    service.world.change((change) => change.merge(expense, {tag: 'Studio:Consulting'}));
    const brought = [tagLists(), fields(), rates()];
    // This is the state that both later comparisons use: the two tag lists, a Locations field
    // among the report fields, and six rates that are not disabled.
    expect(brought).toEqual([['Project', 'Classes'], expect.arrayContaining(['Locations']), 6]);
    await send('RemovePolicyConnection', {connectionName: 'intacct'});
    await connect();
    expect([tagLists(), fields(), rates()]).toEqual(brought);
    expect(service.world.shared(expense).tag).toBe('Studio:Consulting');

    // Merging null removes the two tags but leaves the list itself. Importing Classes again then
    // has to fill the list that is left over, not merely notice that it exists.
    const clear = {Classes: {tags: {Consulting: null, Production: null}}};
    service.world.change((change) => change.merge(`policyTags_${HARBOR}`, clear));
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    expect(service.world.shared(`policyTags_${HARBOR}`).Classes).toHaveProperty('tags.Consulting');

    // Without disconnecting first
    await connectToNetSuite();
    expect([tagLists(), fields(), rates()]).toEqual(brought);
    await send('UpdateNetSuiteClassesMapping', {mapping: 'TAG'});
    // NetSuite has now imported Classes itself, so the list belongs to its import and goes when
    // that ends. Before this step it was a leftover that a change of connection did not touch.
    await send('UpdateNetSuiteClassesMapping', {mapping: 'NETSUITE_DEFAULT'});
    expect(tagLists()).toEqual(['Project']);
});

test('features that were off come with what is imported into them, and go with it again', async () => {
    const features = () => {
        const {areTagsEnabled, areReportFieldsEnabled, tax} = policyOf(service.world, HARBOR) ?? {};
        return [areTagsEnabled, areReportFieldsEnabled, tax?.trackingEnabled];
    };
    const importAs = async (classes: string, locations: string, tax: string) => {
        await send('UpdateSageIntacctClassesMapping', {mapping: classes});
        await send('UpdateSageIntacctLocationsMapping', {mapping: locations});
        await send('UpdateSageIntacctSyncTaxConfiguration', {enabled: tax});
    };
    // The three features are switched off before connecting, so that whatever is on later was
    // brought by an import.
    for (const command of ['EnablePolicyTags', 'EnablePolicyReportFields', 'EnablePolicyTaxes']) {
        await send(command, {enabled: 'false'});
    }
    await connect();
    await importAs('TAG', 'REPORT_FIELD', 'true');
    expect(features()).toEqual([true, true, true]);
    await importAs('NONE', 'NONE', 'false');
    expect(features()).toEqual([false, false, false]);
});

test('tags that were switched off since an earlier connection are enabled again as soon as the next one imports their list', async () => {
    const importLists = async (...names: string[]) => {
        await connect();
        for (const name of names) {
            await send(`UpdateSageIntacct${name}Mapping`, {mapping: 'TAG'});
        }
    };
    const isEnabled = () => fieldsAt(service.world.shared(`policyTags_${HARBOR}`), 'Classes', 'tags', 'Consulting').enabled;
    // Starts without any tag lists, so that those found later come from the imports.
    service.world.change((change) => change.set(`policyTags_${HARBOR}`, null));
    await importLists('Classes', 'Locations');
    await send('RemovePolicyConnection', {connectionName: 'intacct'});
    await send('EnablePolicyTags', {enabled: 'false'});
    expect(isEnabled()).toBe(false);
    // The order is turned round on purpose. Locations switches tags on first, so Classes is
    // imported when the feature is already on, and its leftover tags still have to be enabled.
    await importLists('Locations', 'Classes');
    expect(isEnabled()).toBe(true);
});

test('a list that was made by hand gets the tags that accounting has under its name, and stays when they are imported no more', async () => {
    const ours = {Classes: {name: 'Classes', orderWeight: 0, required: false, tags: {Repairs: {name: 'Repairs', enabled: true}}}};
    const tags = () => Object.values(service.world.shared(`policyTags_${HARBOR}`)).map((list) => Object.keys(fieldsAt(list, 'tags')));
    service.world.change((change) => change.set(`policyTags_${HARBOR}`, ours));
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    // The imported tags are added behind Repairs, which is not in accounting and is kept.
    expect(tags()).toEqual([['Repairs', 'Consulting', 'Production']]);
    await send('RenamePolicyTag', {tagListIndex: '0', oldName: 'Production', newName: 'Workshop'});
    await send('RenamePolicyTaglist', {tagListIndex: '0', oldName: 'Classes', newName: 'Teams'});
    // Both the list and one of its tags have other names now. The sync has to match them to what
    // it imported earlier, or Production would be added again or a second list would appear.
    await sync();
    expect(tags()).toEqual([['Repairs', 'Consulting', 'Workshop']]);
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    // An imported list would go at this point; this one began as the workspace's own and keeps
    // even the tags that came from accounting.
    expect(tags()).toEqual([['Repairs', 'Consulting', 'Workshop']]);
});

test.each(['accounting', 'accounting,tags'])(
    'a copy of a workspace with its %s has the imported lists, and loses them with their import',
    async (parts) => {
        const policyID = 'C0FFEE0000000001';
        const ids = {policyID, adminsChatReportID: '91', expenseChatReportID: '92'};
        await connect();
        await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
        expect(await send('DuplicatePolicy', {...ids, sourcePolicyID: HARBOR, policyName: 'Copy', parts})).toBe(200);
        const tagLists = () => Object.keys(service.world.shared(`policyTags_${policyID}`));
        expect(tagLists()).toContain('Classes');
        // The policyID here is that of the copy, so the mapping ends there. The lists must count
        // as imported in the copy as well, even when the tags were copied along as a part of their
        // own.
        await send('UpdateSageIntacctClassesMapping', {policyID, mapping: 'NONE'});
        expect(tagLists()).not.toContain('Classes');
    },
);

test('an employee whom an admin has removed is not invited from the books again, nor into a copy, until that import begins anew', async () => {
    const [policyID, employee] = ['C0FFEE0000000001', 'noor@trialcompany.example'];
    const ids = {policyID, adminsChatReportID: '91', expenseChatReportID: '92'};
    const isMember = (id: string) => Object.hasOwn(policyOf(service.world, id)?.employeeList ?? {}, employee);
    await connect();
    await send('UpdateSageIntacctImportEmployees', {enabled: 'true'});
    await sync();
    // Kept in a variable because the removal below changes the answer; it shows that the employee
    // had come from the books in the first place.
    const wasInvited = isMember(HARBOR);
    await send('DeleteMembersFromWorkspace', {emailList: employee});
    await sync();
    // The members are copied together with the accounting settings, so the copy must also know
    // that this employee was removed, or its own import would invite them.
    expect(await send('DuplicatePolicy', {...ids, sourcePolicyID: HARBOR, policyName: 'Copy', parts: 'accounting,members'})).toBe(200);
    expect([wasInvited, isMember(HARBOR), isMember(policyID)]).toEqual([true, false, false]);
    await send('UpdateSageIntacctImportEmployees', {enabled: 'false'});
    // Switching the import off and on forgets the removal, and the next sync invites the employee
    // again.
    await send('UpdateSageIntacctImportEmployees', {enabled: 'true'});
    await sync();
    expect(isMember(HARBOR)).toBe(true);
});

test('tags are no longer required once the only list that was required is not imported any more', async () => {
    await connect();
    await send('UpdateSageIntacctClassesMapping', {mapping: 'TAG'});
    // Index 1 is Classes, behind Project. Requiring this one list makes the workspace require tags
    // as a whole, which would be left over if the end of the import did not work it out again.
    await send('SetPolicyTagsRequired', {tagListIndex: '1', requireTagList: 'true'});
    const whileImported = policyOf(service.world, HARBOR)?.requiresTag;
    await send('UpdateSageIntacctClassesMapping', {mapping: 'NONE'});
    expect([whileImported, policyOf(service.world, HARBOR)?.requiresTag]).toEqual([true, false]);
});
