// @vitest-environment node
import {afterEach, beforeEach, expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import {approvalChain, convert, expenseOf, expensesOf, ownExpenseOf, policyOf, reportOf, violationsOf} from '../../books';
import {sortedActions} from '../../chats/chats';
import {harvest} from '../../harvester';
import {startService, type RunningService} from '../../index';
import {followersOf} from '../../store/reading';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';
import {cardsHeldBy, isInUse} from '../cards/records';
import {bankAccountsOf} from '../payments/accounts';
import {openAccount, saveSetup} from '../payments/setup';

/**
 * The ID of an expense here is that of its report with two more digits. Tests rely on this both
 * ways: they cut the last two off EXPENSE to get its report, and add 01 to INVOICE or APPROVED to
 * get an expense.
 */
const [HARBOR, COPY, INVOICE, EXPENSE] = ['7A10C0FFEE0D1E01', '00000000000000C0', '4200000000000203', '420000000000000301'];
/**
 * The first two are admins of Harbor from the start, and the first one owns it. The third belongs
 * to another company and is the customer who pays INVOICE.
 */
const [ILSE, TOMAS, MIRA] = ['ilse@harborandpine.studio', 'tomas@harborandpine.studio', 'mira@lumenprint.example'];

const [NGOZI, PRIYA] = ['ngozi@harborandpine.studio', 'priya@harborandpine.studio'];
/**
 * The first is the chat in which Priya files expenses, the second the room where Harbor's admins
 * read what has changed.
 */
const [PRIYAS_CHAT, ADMINS_ROOM] = ['4100000000000104', '4100000000000009'];
const [SUBMITTED, APPROVED, PAID] = ['4200000000000001', '4200000000000201', '4200000000000113'];

let service: RunningService;
/**
 * Looked up at each call, because somebody who closes their account and signs in again has a new
 * ID. An unknown login gives 0.
 */
const idOf = (login: string) => service.world.index.accountOfLogin.get(login) ?? 0;

// A new service for each test, so that a test may delete the workspace or close accounts without
// harm to the next.
beforeEach(async () => {
    service = await startService({quiet: true});
    service.world.change((change) => {
        // This is the account 9 that pay names. What a test needs as its starting point is written
        // directly into the world, without a command and its checks.
        change.mergeOwn(5201, 'bankAccountList', {9: {methodID: 9, accountData: {state: 'OPEN', allowDebit: true}}});
        // Nobody closes an account that holds money
        [ILSE, NGOZI, TOMAS].forEach((login) => change.mergeOwn(idOf(login), 'userWallet', {currentBalance: 0}));
        // Nor deletes a workspace that owes some
        change.merge('private_tallivoCardSettings_910001', {currentBalance: 0});
    });
});
afterEach(() => service.stop());

/**
 * Signs in anew for each command, which also gives a new account to somebody who has closed
 * theirs. Harbor is the workspace unless the parameters name another, as they are spread last.
 * Since it expects 200, a test that waits for a refusal uses a client of its own.
 */
async function send(login: string, command: string, parameters: Record<string, string | File>) {
    const client = await TestClient.signIn(service, login);
    expect(await client.send(command, {policyID: HARBOR, ...parameters})).toMatchObject({jsonCode: 200});
}

/**
 * The empty policyID replaces the one that send puts in. Tests pay by 'ACH' where the money should
 * arrive with the workspace, and by 'Elsewhere' where it should not.
 */
const pay = (paymentMethodType: string) =>
    send(MIRA, 'PayInvoice', {policyID: '', reportID: INVOICE, paymentMethodType, bankAccountID: '9'});
/**
 * In the smallest unit of the currency, so 96000 is 960.00. It is undefined, not 0, when nothing
 * waits.
 */
const balanceOf = (policyID = HARBOR) => policyOf(service.world, policyID)?.invoice?.bankAccount?.stripeConnectAccountBalance;

/**
 * Without this the workspace has an account of its own, to which the money could go on, and which
 * also stands in the way of another currency.
 */
const takeAccountAway = () => service.world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: null}));

test('a paid invoice waits in the balance, keeps its worth in another currency, and leaves for the chosen account', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    // Refused while the workspace still has its bank account. The same change goes through below,
    // after that is taken away.
    expect(await ilse.send('UpdateWorkspaceGeneralSettings', {policyID: HARBOR, currency: 'NOK'})).toMatchObject({jsonCode: 403});
    takeAccountAway();
    await pay('ACH');
    expect(balanceOf()).toBe(96000);
    // The waiting balance keeps the workspace from being deleted, as nobody would get the money.
    expect(await ilse.send('DeleteWorkspace', {policyID: HARBOR})).toMatchObject({jsonCode: 403});
    await send(ILSE, 'UpdateWorkspaceGeneralSettings', {currency: 'NOK'});
    // Compared with what convert gives, not with a fixed number, so the test holds for any rate
    // between the two.
    expect(balanceOf()).toBe(convert(96000, 'USD', 'NOK'));
    // Choosing an account is enough to send off what has gathered; no later run is needed.
    await send(ILSE, 'SetInvoicingTransferBankAccount', {bankAccountID: '7001'});
    expect(balanceOf()).toBeUndefined();
});

/**
 * The order counts: Tomas takes over the workspace first, so that the one who leaves is not its
 * owner any more. The workspace goes on naming her account 7001, which is what these tests are
 * about.
 */
const letOwnerLeave = async () => {
    await send(TOMAS, 'RequestWorkspaceOwnerChange', {});
    await send(ILSE, 'LeavePolicy', {});
};

// Either way there is no account to which the money may go. In the second case the workspace still
// names one, but its holder is no member any more.
test.each([
    ['no other', takeAccountAway],
    ['only that of somebody who has left', letOwnerLeave],
])('what invoices have brought leaves for an account that is added for them where there is %s', async (_accounts, prepare) => {
    // One of the two ways gives a promise and the other does not; await takes both.
    await prepare();
    await pay('ACH');
    expect(balanceOf()).toBe(96000);
    // Sent with Harbor's ID, which send adds, so the account is added for this workspace and the
    // balance leaves at once.
    await send(TOMAS, 'AddPersonalBankAccount', {accountNumber: '1111222233330000', routingNumber: '011401533'});
    expect(balanceOf()).toBeUndefined();
});

// Both orders have to end alike: the account is found when the invoice is sent, or the workspace
// is found when the account is added.
test.each([
    ['SendInvoice', 'AddPersonalBankAccount'],
    ['AddPersonalBankAccount', 'SendInvoice'],
])('whoever runs a workspace alone gets what invoices bring in the account of their wallet: %s, then %s', async (...commands) => {
    const [FREELANCER, OWN] = ['maya@halden.example', 'AB12'];
    await send(FREELANCER, 'CreateWorkspace', {policyID: OWN, policyName: 'Own'});
    await send(FREELANCER, 'EnablePolicyInvoicing', {policyID: OWN, enabled: 'true'});
    const invoice = {policyID: OWN, payerEmail: MIRA, transactionID: '990', amount: '5000', currency: 'USD'};
    // The policyID is empty, so the account belongs to the wallet and nothing in the command
    // points to the workspace.
    const account = {policyID: '', accountNumber: '1111222233330000', routingNumber: '011401533'};
    for (const command of commands) {
        await send(FREELANCER, command, command === 'SendInvoice' ? invoice : account);
    }
    // The freelancer has just this one account. It is compared as text, since the keys of an
    // object are texts and the stored ID may be a number.
    const [methodID] = Object.keys(bankAccountsOf(service.world, idOf(FREELANCER)));
    expect(String(policyOf(service.world, OWN)?.invoice?.bankAccount?.transferBankAccountID)).toBe(methodID);
    // Harbor has more than one admin, and an account that somebody else adds does not concern it.
    expect(policyOf(service.world, HARBOR)?.invoice?.bankAccount?.transferBankAccountID).toBeUndefined();
});

test('what nobody has approved yet follows the currency of its workspace', async () => {
    // With the account in place the change of currency would be refused.
    takeAccountAway();
    await send(ILSE, 'UpdateWorkspaceGeneralSettings', {currency: 'NOK'});
    const currencies = () => ['4200000000000100', APPROVED].map((reportID) => reportOf(service.world, reportID)?.currency);
    // The first report is not approved yet and follows to NOK, while the approved one stays in
    // USD. It follows as soon as its approval is taken back, which the last line checks.
    expect(currencies()).toEqual(['NOK', 'USD']);
    await send(ILSE, 'UnapproveExpenseReport', {reportID: APPROVED});
    expect(currencies()).toEqual(['NOK', 'NOK']);
});

test('without a chosen one it leaves for the account that the workspace pays from, but not for that of somebody who has left', async () => {
    await letOwnerLeave();
    await pay('ACH');
    // The workspace names 7001 and yet the money stays, because the holder of that account has
    // left.
    expect([policyOf(service.world, HARBOR)?.achAccount?.bankAccountID, balanceOf()]).toEqual([7001, 96000]);
    // Tomas begins an account and openAccount finishes it. From then on the workspace has an
    // account whose holder is a member.
    beginAccount();
    service.world.change((change) => openAccount({service: service.service, change}, HARBOR));
    // A run with a clock one day ahead (24 * 60 * 60 * 1000 = 86400000 milliseconds) sends off
    // what has waited, so nobody has to choose the account.
    harvest(service.service, Date.now() + 24 * 60 * 60 * 1000);
    expect(balanceOf()).toBeUndefined();
});

test('a workspace that owes the balance of its cards is not deleted', async () => {
    // The setup for every test has set this balance to 0, so that other tests can delete the
    // workspace. Five is enough to refuse it.
    service.world.change((change) => change.merge('private_tallivoCardSettings_910001', {currentBalance: 5}));
    expect(await (await TestClient.signIn(service, ILSE)).send('DeleteWorkspace', {policyID: HARBOR})).toMatchObject({jsonCode: 403});
});

test('an invoice that is paid from a search brings its balance too', async () => {
    takeAccountAway();
    // A search pays several reports at once, so the amount, the kind of payment and the account
    // are in a JSON list here and not in parameters of their own, as pay sends them.
    const paymentData = JSON.stringify([{reportID: INVOICE, amount: 96000, paymentType: 'ACH', bankAccountID: 9}]);
    await send(MIRA, 'PayMoneyRequestOnSearch', {hash: '1', paymentData});
    expect(balanceOf()).toBe(96000);
});

test('whoever had a workspace pays in person what it was still billed, unseen by colleagues who do not bill it', async () => {
    // This is Mira's own workspace, not Harbor. Both colleagues become its admins, and one of them
    // also runs the company that bills it.
    const policyID = '7A10C0FFEE0D1E02';
    const employees = JSON.stringify([PRIYA, ILSE].map((email) => ({email, role: 'admin'})));
    await send(MIRA, 'AddMembersToWorkspace', {policyID, employees});
    // Filters a fixed list, so the order of the answer is that of the list and can be compared as
    // it is.
    const readers = () => [PRIYA, ILSE, MIRA].filter((login) => service.world.canSee(idOf(login), 'report_4100000000000007'));
    expect(readers()).toEqual([PRIYA, ILSE, MIRA]);
    await send(MIRA, 'DeleteWorkspace', {policyID});
    // Priya saw the chat just as an admin of the workspace that has ended. Ilse stays because she
    // is on the side that sends the invoice, and Mira because the debt is now hers.
    expect(readers()).toEqual([ILSE, MIRA]);
    // Ilse must also go on hearing of what is written there, not just be able to read it.
    expect(reportOf(service.world, '4100000000000007')?.participants?.[idOf(ILSE)]?.notificationPreference).toBe('always');
    // Paying still works without the workspace, which shows that the invoice has passed to Mira
    // herself.
    await pay('Elsewhere');
    expect(reportOf(service.world, INVOICE)?.statusNum).toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);
});

test('an invoice that was paid elsewhere brings no balance', async () => {
    // No money goes through the service in this case, so there is nothing to wait for an account.
    await pay('Elsewhere');
    expect(balanceOf()).toBeUndefined();
});

// Account 7001 is Ilse's, so her copy has it. Tomas copies the same parts and gets none, as he may
// not make somebody else's account pay for his workspace.
test.each([
    [ILSE, 7001],
    [TOMAS, undefined],
])("a copy by %s gets no balance, and a bank account only if it is the copier's own", async (login, bankAccountID) => {
    await pay('ACH');
    const ids = {policyID: COPY, adminsChatReportID: '91', expenseChatReportID: '92'};
    // Asks for the parts with invoices and the bank account. The company name shows that the first
    // one was really copied, so the missing balance is no accident.
    await send(login, 'DuplicatePolicy', {...ids, sourcePolicyID: HARBOR, policyName: 'Copy', parts: 'invoices,reimbursementAccount'});
    const copy = policyOf(service.world, COPY);
    expect([balanceOf(COPY), copy?.invoice?.companyName, copy?.achAccount?.bankAccountID]).toEqual([
        undefined,
        'Harbor & Pine',
        bankAccountID,
    ]);
});

// In the second case the login has no account any more when it is removed, and the report must
// find its way all the same.
test.each([
    ['second approver', []],
    ['second approver, who had closed their account', ['CloseAccount']],
])('the owner takes over a report that waited for a removed %s', async (_, commands) => {
    const reportID = '4200000000000100';
    // Tomas now passes reports on to Ngozi, so after his approval the report waits for her.
    // Without this it would not be her turn when she is removed.
    await send(ILSE, 'UpdateWorkspaceApproval', {employees: JSON.stringify([{email: TOMAS, forwardsTo: NGOZI}])});
    await send(TOMAS, 'ApproveMoneyRequest', {reportID, full: 'true'});
    for (const command of commands) {
        await send(NGOZI, command, {});
    }
    await send(ILSE, 'DeleteMembersFromWorkspace', {emailList: NGOZI});
    // 5101 is the account of the owner.
    expect(reportOf(service.world, reportID)?.managerID).toBe(5101);
});

// In the second row the approver is the owner. When she closes her account another admin takes
// over the workspace, so the questions go to Tomas.
test.each([
    {who: 'an approver', forwardsTo: NGOZI, owner: ILSE},
    {who: 'the owner', forwardsTo: ILSE, owner: TOMAS},
])('questions about a paid report go to the owner once $who who approved it has closed their account', async ({forwardsTo, owner}) => {
    const reportID = '4200000000000100';
    await send(ILSE, 'UpdateWorkspaceApproval', {employees: JSON.stringify([{email: TOMAS, forwardsTo}])});
    await send(TOMAS, 'ApproveMoneyRequest', {reportID, full: 'true'});
    await send(forwardsTo, 'ApproveMoneyRequest', {reportID, full: 'true'});
    // Has to come before the account is closed: the test is about a report on which all work is
    // done and that nobody has to act on.
    await send(ILSE, 'PayMoneyRequest', {reportID, paymentMethodType: 'Elsewhere'});
    await send(forwardsTo, 'CloseAccount', {});
    await send('jonas@harborandpine.studio', 'AddComment', {reportID, reportActionID: '91', reportComment: 'Where is it?'});
    // Read from the owner's own copy of the report. A mention there means that the comment was
    // meant for them, though its text names nobody.
    expect(service.record(owner, `report_${reportID}`)).toHaveProperty('lastMentionedTime');
});

// Somebody else has made Ngozi a plain member before. The reply has to say so, or the client of
// this admin would go on showing the role that it has just sent.
test('an admin who invites somebody in another role than a second admin did before hears which one they have', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    const employees = JSON.stringify([{email: NGOZI, role: 'admin'}]);
    // Uses a client of its own because send does not hand back the reply.
    const {lodexData} = await ilse.send('AddMembersToWorkspace', {policyID: HARBOR, employees, reportCreationData: '{}'});
    const told = lodexData.filter(({key}) => key === `policy_${HARBOR}`).map(({value}) => value);
    expect(told).toContainEqual({employeeList: {[NGOZI]: expect.objectContaining({role: 'user'})}});
});

test('a request to join waits for no admin once one of them has invited whoever asked', async () => {
    await send(MIRA, 'AskToJoinPolicy', {});
    // Looks for the request again at each call, so the two checks below see the state before and
    // after the invitation. If there were none, both would fail.
    const requestOfMira = () =>
        sortedActions(service.world, ADMINS_ROOM).find(
            ({actionName, actorAccountID}) => actionName === 'ACTIONABLEJOINREQUEST' && actorAccountID === idOf(MIRA),
        )?.originalMessage;
    expect(requestOfMira()).toMatchObject({choice: ''});
    await send(ILSE, 'AddMembersToWorkspace', {employees: JSON.stringify([{email: MIRA, role: 'user'}])});
    expect(requestOfMira()).toMatchObject({choice: 'accept'});
});

// Two expenses of 30.00 on different days against a limit of 50.00: neither is over it alone, nor
// is either day, but 3000 + 3000 = 6000 is more than 5000. Amounts of expenses are stored as
// negative numbers.
test('what a category comes to counts over all days of a report', async () => {
    const [one = '', other = ''] = expensesOf(service.world, '4200000000000001').map(({transactionID}) => transactionID);
    service.world.change((change) => {
        change.merge(`transactions_${one}`, {amount: -3000, category: 'Postage', created: '2026-05-04'});
        change.merge(`transactions_${other}`, {amount: -3000, category: 'Postage', created: '2026-05-06'});
    });
    await send(ILSE, 'SetPolicyCategoryMaxAmount', {categoryName: 'Postage', maxExpenseAmount: '5000', expenseLimitType: 'daily'});
    // isTotal tells the client that the sum is over the limit and not this single expense.
    const data = {formattedLimit: '$50.00', isTotal: true};
    expect(violationsOf(service.world, one)).toContainEqual(expect.objectContaining({name: 'overCategoryLimit', data}));
});

test('what is set for a category or a tag acts on expenses only while these are on', async () => {
    const report = reportOf(service.world, '4200000000000100')!;
    const [transactionID = ''] = expensesOf(service.world, report.reportID).map((expense) => expense.transactionID);
    // One expense has both a category and a tag, so the chain gets an approver from each and the
    // test can switch off one without the other.
    service.world.change((change) => change.merge(`transactions_${transactionID}`, {category: 'Postage', tag: 'Studio'}));
    // The limit is 0.01, so this expense is over it whatever it costs.
    await send(ILSE, 'SetPolicyCategoryMaxAmount', {categoryName: 'Postage', maxExpenseAmount: '1', expenseLimitType: 'expense'});
    await send(ILSE, 'SetPolicyCategoryApprover', {categoryName: 'Postage', approver: NGOZI});
    await send(ILSE, 'SetPolicyTagApprover', {tagName: 'Studio', approver: PRIYA});
    const read = () => ({
        named: approvalChain(service.world, report).filter((accountID) => [NGOZI, PRIYA].map(idOf).includes(accountID)),
        isOverLimit: violationsOf(service.world, transactionID).some(({name}) => name === 'overCategoryLimit'),
    });
    expect(read()).toEqual({named: [NGOZI, PRIYA].map(idOf), isOverLimit: true});
    await send(ILSE, 'EnablePolicyCategories', {enabled: 'false'});
    // The approver and the limit of the category go together, while that of the tag stays until
    // tags are switched off too.
    expect(read()).toEqual({named: [idOf(PRIYA)], isOverLimit: false});
    await send(ILSE, 'EnablePolicyTags', {enabled: 'false'});
    expect(read().named).toEqual([]);
});

// Both options are switched on first, since otherwise the end would look the same without any work
// of the last command.
test('without rules nothing is approved or paid by itself', async () => {
    await send(ILSE, 'EnablePolicyAutoApprovalOptions', {enabled: 'true'});
    await send(ILSE, 'EnablePolicyAutoReimbursementLimit', {enabled: 'true'});
    await send(ILSE, 'SetPolicyRulesEnabled', {enabled: 'false'});
    expect(policyOf(service.world, HARBOR)).toMatchObject({shouldShowAutoApprovalOptions: false, autoReimbursement: {limit: 0}});
});

// The tag Design has North as its parent. Under North a second level is therefore needed; under
// South there is none to choose, so South alone is complete, and Design does not belong there.
test.each([
    ['North:Design', []],
    ['North', ['allTagLevelsRequired']],
    ['South', []],
    ['South:Design', ['tagOutOfPolicy']],
])('among dependent tags "%s" gives %o', async (tag, names) => {
    // Gives one list under its own name, so that two can be spread into one object. The
    // orderWeight makes Region the first part of a tag such as North:Design and Team the second.
    const list = (name: string, orderWeight: number, tags: object) => ({[name]: {name, orderWeight, required: true, tags}});
    const regions = list('Region', 0, {North: {enabled: true}, South: {enabled: true}});
    service.world.change((change) => {
        // Uses set and not merge, so that no list from the start is left beside these two.
        change.set(`policyTags_${HARBOR}`, {...regions, ...list('Team', 1, {Design: {enabled: true, parentTags: ['North']}})});
        change.merge(`transactions_${EXPENSE}`, {tag});
    });
    await send(ILSE, 'SetPolicyRequiresTag', {requiresTag: 'true'});
    // Looks just at violations that have to do with tags, as the expense may have others.
    expect(violationsOf(service.world, EXPENSE).flatMap(({name}) => (/tag/i.test(name) ? name : []))).toEqual(names);
});

// A required list without any enabled tag asks for nothing, as nobody could choose one. With
// enabled tags the name of the violation depends on whether there is one list or several.
test.each([
    [1, true, ['missingTag']],
    [1, false, []],
    [2, true, ['someTagLevelsRequired']],
    [2, false, []],
])('among %i required lists with a tag that is enabled: %s, an expense without tags gives %o', async (count, enabled, names) => {
    // Takes the first one or both names, and the position in the array serves as the orderWeight.
    const lists = ['Region', 'Team']
        .slice(0, count)
        .map((name, orderWeight) => ({name, orderWeight, required: true, tags: {North: {enabled}}}));
    service.world.change((change) => {
        change.set(`policyTags_${HARBOR}`, Object.fromEntries(lists.map((list) => [list.name, list])));
        change.merge(`transactions_${EXPENSE}`, {tag: ''});
    });
    await send(ILSE, 'SetPolicyRequiresTag', {requiresTag: 'true'});
    expect(violationsOf(service.world, EXPENSE).flatMap(({name}) => (/tag/i.test(name) ? name : []))).toEqual(names);
});

test('a tag brings its approver on any level, and lists are required again when tags come back', async () => {
    // Studio is the second part here, and still its approver comes first in the chain.
    service.world.change((change) => change.merge(`transactions_${EXPENSE}`, {tag: 'North:Studio'}));
    await send(ILSE, 'SetPolicyTagApprover', {tagName: 'Studio', approver: NGOZI});
    const report = reportOf(service.world, EXPENSE.slice(0, -2));
    expect(report && approvalChain(service.world, report)[0]).toBe(idOf(NGOZI));
    // The requirement is set before tags are switched off and on. It has to be there again at the
    // end without being sent a second time.
    await send(ILSE, 'SetPolicyRequiresTag', {requiresTag: 'true'});
    await send(ILSE, 'EnablePolicyTags', {enabled: 'false'});
    await send(ILSE, 'EnablePolicyTags', {enabled: 'true'});
    expect(policyOf(service.world, HARBOR)?.requiresTag).toBe(true);
});

test('what was filed without taxes gets the usual rate, but not one of 0%, which may be deleted', async () => {
    const {world} = service;
    // The default keeps the destructuring from failing on an empty list; the expense would then
    // not be found below and the test would fail there.
    const [{transactionID} = {transactionID: ''}] = expensesOf(world, '4200000000000001');
    world.change((change) => change.merge(`transactions_${transactionID}`, {taxCode: '', taxAmount: 0}));
    await send(ILSE, 'EnablePolicyTaxes', {enabled: 'true'});
    // At this point the usual rate is one of 0%, so the expense is left without a code. It gets
    // one when a rate above zero becomes the usual one.
    expect(expenseOf(world, transactionID)?.taxCode).toBe('');
    await send(ILSE, 'SetPolicyCurrencyDefaultTax', {taxCode: 'id_STANDARD'});
    expect(expenseOf(world, transactionID)?.taxCode).toBe('id_STANDARD');
    await send(ILSE, 'RequestMoney', {transactionID: '991', amount: '1000', currency: 'USD', chatReportID: '4100000000000005'});
    // The rate of 25% is contained in the amount: 1000 * 25 / 125 = 200, stored as negative like
    // the amount itself.
    expect(expenseOf(world, '991')).toMatchObject({taxCode: 'id_STANDARD', taxAmount: -200});
    // Comes from a client that still believes the expense has no tax. The empty code must not wipe
    // out the rate, and the tax follows the new amount: 2000 * 25 / 125 = 400.
    const typedBefore = {transactionID: '991', amount: '2000', currency: 'USD', taxCode: '', taxAmount: '0'};
    await send(ILSE, 'UpdateMoneyRequestAmountAndCurrency', typedBefore);
    expect(expenseOf(world, '991')).toMatchObject({taxCode: 'id_STANDARD', taxAmount: -400});
});

// Whether a tax was typed is told by comparing it with what the old rate gives. At 25% an amount
// of 1000 contains 200, so 200 counts as worked out and 150 as typed.
test('the tax of what nobody has approved yet follows the percentage of its rate, unless somebody has typed it', async () => {
    const {world} = service;
    const [customUnitID, customUnitRateID] = [`${HARBOR}-distance`, `${HARBOR}-van`];
    const expense = {amount: '1000', currency: 'USD', taxCode: 'id_STANDARD', chatReportID: '4100000000000005'};
    for (const [transactionID, taxAmount] of Object.entries({workedOut: '200', typed: '150', halfOfDrive: '100'})) {
        await send(ILSE, 'RequestMoney', {...expense, transactionID, taxAmount});
    }
    world.change((change) => {
        // Half of the tax can be claimed on this drive, so its 100 is what the rate gives as well,
        // and not something typed.
        const rates = {[customUnitRateID]: {attributes: {taxClaimablePercentage: 0.5}}};
        change.merge(`policy_${HARBOR}`, {customUnits: {[customUnitID]: {rates}}});
        change.merge('transactions_halfOfDrive', {comment: {customUnit: {customUnitID, customUnitRateID}}});
        // The same numbers on an approved report, to show that approval alone keeps them as they
        // are.
        change.merge(`transactions_${APPROVED}01`, {amount: -1000, currency: 'USD', taxCode: 'id_STANDARD', taxAmount: -200});
    });
    await send(ILSE, 'UpdatePolicyTaxValue', {taxCode: 'id_STANDARD', taxRate: '10%'});
    const taxes = ['workedOut', 'typed', 'halfOfDrive', `${APPROVED}01`].map((id) => expenseOf(world, id)?.taxAmount);
    // At 10% the tax is 1000 * 10 / 110 = 90.9, so 91, and for the drive half of it, 45.45, so 45.
    // The typed 150 and the approved 200 stay.
    expect(taxes).toEqual([-91, -150, -45, -200]);
});

test('the new code of a tax rate reaches also what was approved, and what is on no report yet', async () => {
    const {world} = service;
    world.change((change) => change.merge(`transactions_${APPROVED}01`, {taxCode: 'id_FOOD'}));
    // A tracked expense is on no report and belongs to Priya alone, which is why it is read with
    // ownExpenseOf below.
    await send(PRIYA, 'TrackExpense', {transactionID: '910', amount: '1200', currency: 'USD', taxCode: 'id_FOOD'});
    await send(ILSE, 'UpdatePolicyTaxCode', {oldTaxCode: 'id_FOOD', newTaxCode: 'id_MEAL'});
    const expenses = [expenseOf(world, `${APPROVED}01`), ownExpenseOf(world, idOf(PRIYA), '910')];
    expect(expenses.map((expense) => expense?.taxCode)).toEqual(['id_MEAL', 'id_MEAL']);
});

/** Tomas has begun an account for Harbor, which has none else. */
const beginAccount = () =>
    service.world.change((change) => {
        change.merge(`policy_${HARBOR}`, {achAccount: null});
        saveSetup({service, change}, HARBOR, {
            holderID: idOf(TOMAS),
            achData: {bankAccountID: 8, accountNumber: 'XXXX1234', state: 'SETUP'},
        });
    });

// Three ways for Tomas to stop being an admin of Harbor: he is removed, he gets a lower role, or
// the workspace ends.
test.each([
    ['DeleteMembersFromWorkspace', {emailList: TOMAS}],
    ['UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: TOMAS, role: 'user'}])}],
    ['DeleteWorkspace', {}],
])("after %s an admin's accounts have nothing to do with the workspace", async (command, parameters) => {
    beginAccount();
    // Account 9 is his own and open, and 8 is the one he has begun for the workspace. The first
    // must no longer receive what invoices bring, and the second must vanish from his accounts.
    service.world.change((change) => change.mergeOwn(idOf(TOMAS), 'bankAccountList', {9: {methodID: 9, accountData: {state: 'OPEN'}}}));
    await send(TOMAS, 'SetInvoicingTransferBankAccount', {bankAccountID: '9'});
    // Makes sure that 8 was there before, as the last check would otherwise prove nothing.
    expect(bankAccountsOf(service.world, idOf(TOMAS))).toHaveProperty('8');
    await send(ILSE, command, parameters);
    expect(policyOf(service.world, HARBOR)?.invoice?.bankAccount?.transferBankAccountID).toBeUndefined();
    expect(bankAccountsOf(service.world, idOf(TOMAS))).not.toHaveProperty('8');
});

test('a former owner leaves with no card, and can delete the account that has paid for those of others only then', async () => {
    // Gives back the code instead of checking it, as the same command is refused first and
    // accepted later.
    const remove = async () =>
        (await (await TestClient.signIn(service, ILSE)).send('DeletePaymentBankAccount', {bankAccountID: 7001})).jsonCode;
    // Takes away just the ID and leaves the rest of achAccount. So the workspace does not pay its
    // reports from 7001 any more, and what still holds the account back is the cards.
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: {bankAccountID: null}}));
    await send(TOMAS, 'RequestWorkspaceOwnerChange', {});
    // Whoever takes over the workspace also becomes the one who pays.
    expect(policyOf(service.world, HARBOR)?.achAccount?.reimburser).toBe(TOMAS);
    expect(await remove()).toBe(403);
    await send(ILSE, 'LeavePolicy', {});
    // The elements of the array are worked out from left to right, so the cards are read before
    // the account is deleted.
    expect([cardsHeldBy(service.world, idOf(ILSE)).filter(isInUse), await remove()]).toEqual([[], 200]);
});

test('reports wait for whoever has set up the account of the workspace, and its admins hear of it', () => {
    // Neither step is a command from Tomas, and yet the report and the message in the room have to
    // name him, as the account is his.
    beginAccount();
    service.world.change((change) => openAccount({service: service.service, change}, HARBOR));
    expect(reportOf(service.world, APPROVED)?.nextStep?.actorAccountID).toBe(idOf(TOMAS));
    // The newest action comes first. The number in its text is the end of the one that
    // beginAccount has stored.
    expect(sortedActions(service.world, ADMINS_ROOM)[0]).toMatchObject({
        actorAccountID: idOf(TOMAS),
        message: [{text: 'set the payment account to the one ending in 1234'}],
    });
});

test("the admins' room says that payments were switched on or off, and not that they were on when an account comes", async () => {
    const newest = () => sortedActions(service.world, ADMINS_ROOM)[0]?.message;
    // Starts without an account and with payments by hand, so the first command brings both an
    // account and the switch. The room then hears of the account alone.
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: null, reimbursementChoice: 'reimburseManual'}));
    await send(ILSE, 'SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseYes', bankAccountID: '7001'});
    expect(newest()).toMatchObject([{text: 'set the payment account to the one ending in 4417'}]);
    await send(ILSE, 'SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseNo'});
    expect(newest()).toMatchObject([{text: 'disabled payments'}]);
    // The account is known from before, so this time the switch is the news.
    await send(ILSE, 'SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseYes'});
    expect(newest()).toMatchObject([{text: 'enabled payments'}]);
});

// Each row has a way to lose the account, and the person whom the message in the admins' room
// names for it.
test.each<[string, string, () => Promise<unknown> | void]>([
    ['whose holder has closed theirs with us', TOMAS, () => send(TOMAS, 'CloseAccount', {})],
    [
        'that its holder has deleted after leaving',
        TOMAS,
        async () => {
            await send(TOMAS, 'LeavePolicy', {});
            // Leaving alone does not take the account away: the workspace keeps it, and the owner
            // becomes the one who pays. It goes when its holder deletes it afterwards.
            expect(policyOf(service.world, HARBOR)?.achAccount).toMatchObject({bankAccountID: 8, reimburser: ILSE});
            await send(TOMAS, 'DeletePaymentBankAccount', {bankAccountID: '8'});
        },
    ],
    [
        'that its holder has deleted before leaving',
        TOMAS,
        async () => {
            // The same two commands in the other order, which have to end the same way.
            await send(TOMAS, 'DeletePaymentBankAccount', {bankAccountID: '8'});
            await send(TOMAS, 'LeavePolicy', {});
        },
    ],
    ['that an admin has taken off', ILSE, () => send(ILSE, 'RestartBankAccountSetup', {bankAccountID: '8'})],
    [
        'whose holder closed theirs when nobody looked',
        CONST.EMAIL.VALETOR,
        () => {
            // Closes the account without the command, so the workspace is not told. The next run,
            // with a clock one day ahead, notices it, and the message has no person as its sender.
            service.world.change((change) => service.service.accounts.close(change, idOf(TOMAS)));
            harvest(service.service, Date.now() + 24 * 60 * 60 * 1000);
        },
    ],
])('a workspace pays from no account %s, and its admins hear of it', async (_, teller, lose) => {
    // The account has to be for business and open for debits, as a workspace pays from no personal
    // one.
    const accountData = {accountNumber: 'XXXX1234', state: 'OPEN', type: 'BUSINESS', allowDebit: true} as const;
    service.world.change((change) => change.mergeOwn(idOf(TOMAS), 'bankAccountList', {8: {methodID: 8, accountData}}));
    // She sends the commands at the end and has to be an admin for these.
    await send(ILSE, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: NGOZI, role: 'admin'}])});
    await send(TOMAS, 'SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseYes', bankAccountID: '8'});
    await lose();
    // Who was offline meanwhile
    await send(NGOZI, 'SetWorkspacePayer', {reimburserEmail: NGOZI});
    // Names no account, as a client would that still believes there is one. It must not bring the
    // lost account back.
    await send(NGOZI, 'SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseYes'});
    expect(policyOf(service.world, HARBOR)?.achAccount).toBeUndefined();
    const news = sortedActions(service.world, ADMINS_ROOM).find(({actionName}) => actionName === 'POLICYCHANGELOG_UPDATE_ACH_ACCOUNT');
    // Searches for the newest message about the account, because her commands may have added
    // others after it.
    expect(news).toMatchObject({actorAccountID: idOf(teller), message: [{text: expect.stringContaining('1234') as string}]});
    // Any admin pays now
    expect(reportOf(service.world, APPROVED)?.nextStep?.actorAccountID).toBeUndefined();
});

// Each of the two reasons is tried alone: first the right account in the wrong currency, then,
// back in USD, an account that is personal.
test('a workspace pays from no personal account, nor from one in another currency', async () => {
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: null}));
    await send(ILSE, 'UpdateWorkspaceGeneralSettings', {currency: 'NOK'});
    const ilse = await TestClient.signIn(service, ILSE);
    const choose = async (bankAccountID: string) =>
        (await ilse.send('SetWorkspaceReimbursement', {policyID: HARBOR, reimbursementChoice: 'reimburseYes', bankAccountID})).jsonCode;
    expect(await choose('7001')).toBe(403);
    await send(ILSE, 'UpdateWorkspaceGeneralSettings', {currency: 'USD'});
    const personal = Object.keys(bankAccountsOf(service.world, idOf(ILSE))).find((id) => id !== '7001') ?? '';
    // The choices are sent one after the other. The last one shows that 7001 itself was fine and
    // that the currency was what stood in its way.
    expect([await choose(personal), await choose('7001')]).toEqual([403, 200]);
});

test('a feature stays on while something runs on it, and approvals while a card needs them', async () => {
    // Gives the last two commands of the list something that still runs. What keeps the other
    // features on is there from the start.
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {connections: {xero: {}}, receiptPartners: {uber: {enabled: true}}}));
    const ilse = await TestClient.signIn(service, ILSE);
    // One set of parameters for all commands: most read enabled, and the one for the approval mode
    // reads value.
    const off = {policyID: HARBOR, enabled: 'false', value: JSON.stringify({approvalMode: 'OPTIONAL', approver: ILSE})};
    const commands = [
        'EnablePolicyTallivoCards',
        'EnablePolicyCompanyCards',
        'EnablePolicyWorkflows',
        'SetWorkspaceApprovalMode',
        'EnablePolicyConnections',
        'TogglePolicyReceiptPartners',
    ];
    for (const command of commands) {
        // The name of the command is compared too, so that a failure tells which one was accepted.
        expect([command, (await ilse.send(command, off)).jsonCode]).toEqual([command, 403]);
    }
});

test('a draft whose workspace is deleted waits for nothing and keeps all its fields, also after a change', async () => {
    const reportID = EXPENSE.slice(0, -2);
    // The next step is kept twice, in a record of its own and in the report. Both have to go, or a
    // client could show one that is out of date.
    const nextSteps = () => [service.world.shared(`reportNextStep_${reportID}`), reportOf(service.world, reportID)?.nextStep];
    expect(nextSteps()).toEqual([expect.objectContaining({messageKey: 'waitingForAutomaticSubmit'}), expect.anything()]);
    await send(ILSE, 'DeleteWorkspace', {});
    expect(nextSteps()).toEqual([{}, undefined]);
    const fields = reportOf(service.world, reportID)?.fieldList;
    // A change of an expense works out its report again. This must not bring the next step back,
    // nor lose fields that came from the workspace.
    await send(ILSE, 'UpdateMoneyRequestDescription', {transactionID: EXPENSE, comment: 'To the harbour'});
    expect(nextSteps()).toEqual([{}, undefined]);
    expect(reportOf(service.world, reportID)?.fieldList).toEqual(fields);
});

test('the table of a report that outlives a tax rate, its category and tag, its submitter as a member, and then its workspace, says what it did before', async () => {
    const reports = [APPROVED, PAID, SUBMITTED];
    // Builds a new file at each call. The columns are a tag and its code for each of two levels,
    // so a row such as Studio,4200,General,20 gives Studio with 4200 and, below it, General with
    // 20.
    const sheetOf = (...rows: string[]) => ({
        file: new File([['Project,Codes,Job,Codes', ...rows].join('\n')], 'Tags.csv'),
        isGLAdjacent: 'true',
        isIndependent: 'false',
    });
    await send(ILSE, 'ImportMultiLevelTags', sheetOf('Lumen Print,4100,General,10', 'Studio,4200,General,20'));
    service.world.change((change) => {
        for (const {transactionID} of reports.flatMap((reportID) => expensesOf(service.world, reportID))) {
            const comment = {attendees: [{displayName: 'Anna Meier'}]};
            // All expenses of the three reports get a rate, a tag and a person that the commands
            // below will take away or that the table has to spell out.
            change.merge(`transactions_${transactionID}`, {taxCode: 'id_REDUCED', tag: 'Lumen Print:General', comment});
        }
        change.merge(`policy_${HARBOR}`, {employeeList: {'mateus@harborandpine.studio': {customField1: 'E-17'}}});
    });
    const {authToken} = await TestClient.signIn(service, ILSE);
    // Fetches the export directly, because the reply is the text of a table and not the usual
    // answer.
    const read = (reportID: string) =>
        fetch(`${service.url}/api/ExportReportToCSV?`, {method: 'POST', body: new URLSearchParams({authToken, reportID})}).then((reply) =>
            reply.text(),
        );
    const before = await Promise.all(reports.map(read));
    // Checks one table in detail, so that the comparisons below are not between tables that lack
    // these columns. The part 4100:10 joins the codes of both levels of the tag.
    expect(before[0]).toMatch(/Reduced \(12%\).*Anna Meier.*E-17.*6200,,4100:10,Studio,None/);
    const [emailList, employees] = ['mateus@harborandpine.studio', '[{"email":"mateus@harborandpine.studio"}]'];
    // One set of parameters serves every command below, each of which takes what it knows. The
    // tagListIndex 1 means the second level, where General is.
    const codes = {taxCodes: '["id_REDUCED"]', categories: '["Advertising"]', tags: '["General"]', tagListIndex: '1'};
    const deletions = ['DeletePolicyTaxes', 'DeleteWorkspaceCategories', 'ImportMultiLevelTags', 'DeletePolicyTags'];
    // The second import leaves out Lumen Print and so deletes it. Adding the member again is also
    // part of the test: they come back without the custom field E-17, and the old tables must
    // still show it.
    for (const command of [...deletions, 'DeleteMembersFromWorkspace', 'AddMembersToWorkspace', 'DeleteWorkspace']) {
        await send(ILSE, command, {...codes, ...sheetOf('Studio,4200,General,20'), emailList, employees});
        // Compared after each command and not just at the end, so a failure shows which deletion
        // has changed a table.
        expect(await Promise.all(reports.map(read))).toEqual(before);
    }
});

test('the table of what is on no report names the tax rate that came in place of a deleted one', async () => {
    const place = {chatReportID: '4100000000000005', moneyRequestReportID: '9900'};
    // The tax fits the rate of 12%: 1120 * 12 / 112 = 120.
    const expense = {transactionID: '9901', amount: '1120', currency: 'USD', taxCode: 'id_REDUCED', taxAmount: '120'};
    await send(ILSE, 'RequestMoney', {...place, ...expense});
    // The report 0 stands for none, so the expense is taken off its report before its rate is
    // deleted.
    await send(ILSE, 'ChangeTransactionsReport', {transactionList: '9901', reportID: '0'});
    await send(ILSE, 'DeletePolicyTaxes', {taxCodes: '["id_REDUCED"]'});
    await send(ILSE, 'UpdateMoneyRequestTaxRate', {transactionID: '9901', taxCode: 'id_STANDARD', taxAmount: '224'});
    const {authToken} = await TestClient.signIn(service, ILSE);
    const body = new URLSearchParams({authToken, transactionIDList: '["9901"]'});
    const reply = await fetch(`${service.url}/api/ExportSearchToCSV?`, {method: 'POST', body});
    // The table must not keep the name of the deleted rate here. The new tax is 1120 * 25 / 125 =
    // 224, shown as 2.24.
    expect(await reply.text()).toContain('2.24,Standard (25%)');
});

// The last column says who closes the chat. For a deleted workspace it is whoever deletes it, but
// for a removed member it is the member and not the admin.
test.each([
    ['DeleteWorkspace', {}, 'policyDeleted', ILSE],
    ['DeleteMembersFromWorkspace', {emailList: PRIYA}, 'removedFromPolicy', PRIYA],
])('a chat that ends with %s says why, which is no news', async (command, parameters, reason, actor) => {
    const newest = () => {
        const {lastVisibleActionCreated, lastMessageText} = reportOf(service.world, PRIYAS_CHAT) ?? {};
        return [lastVisibleActionCreated, lastMessageText];
    };
    const before = newest();
    await send(ILSE, command, parameters);
    expect(sortedActions(service.world, PRIYAS_CHAT)[0]).toMatchObject({
        actionName: 'CLOSED',
        actorAccountID: idOf(actor),
        originalMessage: {policyName: 'Harbor & Pine', reason},
    });
    // The closing message is in the chat, and still the chat's time and text of the last message
    // stay, so it does not come up as unread or move in the list.
    expect(newest()).toEqual(before);
});

// With a schedule the draft is submitted without its owner, so it goes on waiting for that.
// Without one only the owner could submit it, and they have left.
test.each([
    {enabled: false, before: 'waitingToSubmit', after: undefined},
    {enabled: true, before: 'waitingForAutomaticSubmit', after: 'waitingForAutomaticSubmit'},
])('a draft of somebody who leaves only waits for a schedule: %o', async ({enabled, before, after}) => {
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {harvesting: {enabled}}));
    // The first draft gets an expense and the second stays empty. The empty one has nothing to
    // submit, so it waits for nothing after its owner leaves, with or without a schedule.
    const [reportID, emptyID] = ['91', '92'];
    const expense = {transactionID: '910', amount: '1200', currency: 'USD', category: 'Software', tag: 'Studio'};
    await send(PRIYA, 'RequestMoney', {...expense, chatReportID: PRIYAS_CHAT, moneyRequestReportID: reportID});
    await send(PRIYA, 'CreateAppReport', {chatReportID: PRIYAS_CHAT, moneyRequestReportID: emptyID});
    const nextSteps = () => [reportID, emptyID].map((id) => service.world.shared(`reportNextStep_${id}`).messageKey);
    expect(nextSteps()).toEqual([before, 'waitingToAddTransactions']);
    await send(PRIYA, 'LeavePolicy', {});
    expect(nextSteps()).toEqual([after, undefined]);
    await send(ILSE, 'AddMembersToWorkspace', {employees: JSON.stringify([{email: PRIYA, role: 'user'}])});
    // Coming back restores what each draft waited for before.
    expect(nextSteps()).toEqual([before, 'waitingToAddTransactions']);
});

test.each([
    [PRIYA, 'LeavePolicy'],
    [ILSE, 'DeleteWorkspace'],
])('after %s sends %s, a draft in the workspace takes no more expenses of its owner', async (login, command) => {
    const [reportID, transactionID] = ['91', '910'];
    await send(PRIYA, 'CreateAppReport', {chatReportID: PRIYAS_CHAT, moneyRequestReportID: reportID});
    // The expense is Priya's own and on no report, so it outlives both ways of ending her place in
    // the workspace and could still be moved.
    await send(PRIYA, 'TrackExpense', {transactionID, amount: '1200', currency: 'USD'});
    await send(login, command, {});
    const priya = await TestClient.signIn(service, PRIYA);
    const move = {reportID, transactionList: transactionID, reportActionIDList: '911'};
    // The message is checked along with the code, so that a refusal for another reason does not
    // pass.
    expect(await priya.send('ChangeTransactionsReport', move)).toMatchObject({jsonCode: 403, message: 'This report takes no expenses'});
});

test('nobody is asked to pay what was approved for somebody who has left, until they come back', async () => {
    const owner = reportOf(service.world, APPROVED)?.ownerAccountID ?? 0;
    // Found through the owner of the report, so the test does not depend on whose report it is.
    const emailList = service.service.accounts.loginOf(owner);
    const nextStep = () => service.world.shared(`reportNextStep_${APPROVED}`).messageKey;
    const steps = [nextStep()];
    await send(ILSE, 'DeleteMembersFromWorkspace', {emailList});
    steps.push(nextStep());
    await send(ILSE, 'AddMembersToWorkspace', {employees: JSON.stringify([{email: emailList, role: 'user'}])});
    // The first two steps were read before and after the removal, the last one is read here, after
    // the return.
    expect([...steps, nextStep()]).toEqual(['waitingToPay', undefined, 'waitingToPay']);
});

// In the last two rows somebody writes to the login while it has no account, so there is already
// something under it when its owner signs in again. In the first row the list of addresses is
// empty.
test.each([
    ['a member', PRIYA, ''],
    ['a member to whom somebody has written meanwhile', PRIYA, PRIYA],
    ['an admin to whom somebody has written meanwhile', TOMAS, TOMAS],
])('%s who comes back with a new account files expenses again as a plain member', async (_, login, emailList) => {
    await send(login, 'CloseAccount', {});
    await send(ILSE, 'OpenReport', {reportID: '93', emailList});
    // From now on admins are in the chats of others
    await send(ILSE, 'SetPolicyRequiresTag', {requiresTag: 'true'});
    const client = await TestClient.signIn(service, login);
    const {world} = service;
    const isOwnChat = (id: string) =>
        reportOf(world, id)?.chatType === 'policyExpenseChat' && reportOf(world, id)?.ownerAccountID === idOf(login);
    const [chatReportID = '', ...strayChats] = world.homesOf(idOf(login), 'report_').filter(isOwnChat);
    // Exactly one chat may be theirs. A second one, left from the old account, would split their
    // expenses.
    expect(strayChats).toEqual([]);
    expect(await client.send('CreateAppReport', {policyID: HARBOR, chatReportID, moneyRequestReportID: '92'})).toMatchObject({
        jsonCode: 200,
    });
    // Holds for the former admin too: the old role does not come back with the address.
    expect(service.record(login, `policy_${HARBOR}`)).toMatchObject({role: 'user'});
    await send(ILSE, 'DeleteMembersFromWorkspace', {emailList: login});
    // Removing them has to work on the new account, not on the one that was closed.
    expect(world.homesOf(idOf(login), 'policy_')).not.toContain(HARBOR);
});

test('whom an admin names anew before they come back with a new account approves what has waited, and sees what is to be paid', async () => {
    // The owner closes her account, so Tomas takes over. What he then sends names a login that has
    // no account.
    await send(ILSE, 'CloseAccount', {});
    await send(TOMAS, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: ILSE, role: 'admin'}])});
    await send(TOMAS, 'UpdateWorkspaceApproval', {employees: JSON.stringify([{email: TOMAS, forwardsTo: ILSE}])});
    // Passes the report on to her while there is nobody to approve it. It has to wait for the
    // login, so that the new account can go on below.
    await send(TOMAS, 'ApproveMoneyRequest', {reportID: '4200000000000100', full: 'true'});
    const ilse = await TestClient.signIn(service, ILSE);
    expect(await ilse.send('ApproveMoneyRequest', {reportID: '4200000000000100', full: 'true'})).toMatchObject({jsonCode: 200});
    // This report was approved before she came back, and as an admin she has to see it to pay it.
    expect(service.world.homesOf(idOf(ILSE), 'report_')).toContain('4200000000000201');
});

test('a new admin sees what was paid before', async () => {
    const {world} = service;
    // Collected before the role changes, from all reports with expenses. The 4 is the status of a
    // report that has been paid.
    const paid = [...world.index.transactionsOfReport.keys()].filter((reportID) => {
        const report = reportOf(world, reportID);
        return report?.policyID === HARBOR && report.type === 'expense' && report.statusNum === 4;
    });
    await send(ILSE, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: PRIYA, role: 'admin'}])});
    // An empty list is contained in any other, so without this line the next one could pass with
    // nothing to compare.
    expect(paid.length).toBeGreaterThan(0);
    expect(world.homesOf(idOf(PRIYA), 'report_')).toEqual(expect.arrayContaining(paid));
});

test('an approver who is no admin any more keeps what they have approved, and nothing else of their colleagues', async () => {
    // The first report was approved by the one whose view is read, and the second was not.
    const seen = () => [APPROVED, '4200000000000101'].map((reportID) => service.world.canSee(idOf(ILSE), `report_${reportID}`));
    // Taking over the workspace leaves her an admin, so she still sees both. Only the change of
    // role below takes the second report away.
    await send(TOMAS, 'RequestWorkspaceOwnerChange', {});
    expect(seen()).toEqual([true, true]);
    await send(TOMAS, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: ILSE, role: 'user'}])});
    expect(seen()).toEqual([true, false]);
});

test('an admin sees the trips of colleagues, and no more once they are none', async () => {
    const seesTrip = () => service.world.canSee(idOf(PRIYA), 'report_4100000000000090');
    await send(ILSE, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: PRIYA, role: 'admin'}])});
    // Checked between the two commands, since the second result alone would also fit somebody who
    // has never seen the trip.
    expect(seesTrip()).toBe(true);
    await send(ILSE, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: PRIYA, role: 'user'}])});
    expect(seesTrip()).toBe(false);
});

// The roles are given one after another, and the last one decides. The rows with several show that
// nothing is left over from, or lost by, the earlier ones.
test.each([
    ['an admin', ['admin'], true],
    ['an admin again', ['admin', 'user', 'admin'], true],
    ['an auditor', ['auditor'], true],
    ['an auditor in place of an admin', ['admin', 'auditor'], true],
    ['a member again', ['auditor', 'user'], false],
])('whoever becomes %s sees the invoices that the company has sent: %s', async (_, roles, isShown) => {
    const {world} = service;
    for (const role of roles) {
        await send(ILSE, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: PRIYA, role}])});
    }
    // The invoice and the chat with the customer that it is in have to be shown or hidden
    // together.
    const {parentReportID} = reportOf(world, INVOICE) ?? {};
    expect([INVOICE, parentReportID].map((reportID) => world.canSee(idOf(PRIYA), `report_${reportID}`))).toEqual([isShown, isShown]);
});

test('a customer is told how an invoice is filed once they come into the workspace that sends it, and no more once they leave', async () => {
    const key = `transactions_${INVOICE}01`;
    // The tag is how the company files the invoice for itself, which an outsider is not told.
    service.world.change((change) => change.merge(key, {tag: 'Studio'}));
    await TestClient.signIn(service, MIRA);
    const told: unknown[] = [];
    service.world.onUpdate((accountID, {data}) => {
        // One batch of updates may write the same record more than once, and the last one is what
        // the client ends with.
        const {value} = data?.findLast((update) => accountID === idOf(MIRA) && update.key === key) ?? {};
        told.push(...(value ? [fieldsAt(value).tag] : []));
    });
    await send(ILSE, 'AddMembersToWorkspace', {employees: JSON.stringify([{email: MIRA, role: 'user'}])});
    await send(ILSE, 'DeleteMembersFromWorkspace', {emailList: MIRA});
    // The second entry comes from an update that brings the expense without its tag. Had there
    // been no update on leaving, the list would have just one entry and the client would keep the
    // tag.
    expect(told).toEqual(['Studio', undefined]);
});

test('somebody in the company always hears what a customer writes', async () => {
    const {parentReportID: chatReportID = ''} = reportOf(service.world, INVOICE) ?? {};
    // Asks who would be told of a new message in the chat, which is less than who can read it.
    const hears = (login: string) => followersOf(service.world.report(chatReportID) ?? {}).includes(idOf(login));
    // Ilse has hidden the chat, so once Ngozi is removed nobody in the company would hear the
    // customer. The service then has to make somebody a follower again.
    const onlooker = {[idOf(ILSE)]: {notificationPreference: 'hidden'}};
    service.world.change((change) => change.merge(`report_${chatReportID}`, {participants: onlooker}));
    await send(ILSE, 'DeleteMembersFromWorkspace', {emailList: NGOZI});
    expect([ILSE, TOMAS].map(hears)).toEqual([true, false]);
    const invoice = {chatReportID, amount: '1200', currency: 'USD', merchant: 'Plans', created: '2026-01-05', transactionID: '901'};
    await send(TOMAS, 'SendInvoice', invoice);
    // Whoever sends an invoice into the chat follows it from then on, and the one who was chosen
    // before stays.
    expect([ILSE, TOMAS].map(hears)).toEqual([true, true]);
});

test.each([
    {what: 'are removed', login: ILSE, command: 'DeleteMembersFromWorkspace'},
    {what: 'have closed their account', login: NGOZI, command: 'CloseAccount'},
])('whoever has approved a report neither sees nor gets it again once they $what', async ({login: sender, command}) => {
    const reportID = '4200000000000101';
    // The order is that of the approvals: Priya first, then Ngozi, whose approval completes the
    // report and leaves her as its manager.
    for (const login of [PRIYA, NGOZI]) {
        await send(login, 'ApproveMoneyRequest', {reportID, full: 'true'});
    }
    expect(reportOf(service.world, reportID)).toMatchObject({statusNum: 3, managerID: idOf(NGOZI)});
    await send(sender, command, {emailList: NGOZI});
    // Checked twice, because taking back the approval works out anew whom the report waits for and
    // could hand it to her again.
    expect(service.world.homesOf(idOf(NGOZI), 'report_')).not.toContain(reportID);
    await send(ILSE, 'UnapproveExpenseReport', {reportID});
    expect(service.world.homesOf(idOf(NGOZI), 'report_')).not.toContain(reportID);
    await send(ILSE, 'ApproveMoneyRequest', {reportID, full: 'true'});
    // The owner approves in place of the one who is gone, and the report is complete without
    // waiting for anybody else.
    expect(reportOf(service.world, reportID)).toMatchObject({statusNum: 3, managerID: idOf(ILSE)});
});

test('a report that somebody took over who is removed then is approved without them', async () => {
    const reportID = '4200000000000101';
    await send(ILSE, 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: NGOZI, role: 'admin'}])});
    // By taking over the report Ngozi approves it out of turn, so Priya has not approved it when
    // it is complete.
    await send(NGOZI, 'AssignReportToMe', {reportID});
    await send(NGOZI, 'ApproveMoneyRequest', {reportID, full: 'true'});
    await send(ILSE, 'DeleteMembersFromWorkspace', {emailList: NGOZI});
    await send(ILSE, 'UnapproveExpenseReport', {reportID});
    // Priya comes first in the chain, and has not been asked yet
    for (const login of [ILSE, PRIYA]) {
        await send(login, 'ApproveMoneyRequest', {reportID, full: 'true'});
    }
    // The report is complete with Priya as the last approver; nothing in it waits for the one who
    // was removed.
    expect(reportOf(service.world, reportID)).toMatchObject({statusNum: 3, managerID: idOf(PRIYA)});
});

test.each(['_FAKE_', HARBOR])(
    'nobody becomes an admin of chats that exist by creating a workspace under the ID %s, which they name',
    async (policyID) => {
        // Harbor is deleted first, so that its ID is free while chats such as Priya's still name
        // it.
        await send(ILSE, 'DeleteWorkspace', {});
        const ngozi = await TestClient.signIn(service, NGOZI);
        expect(await ngozi.send('CreateWorkspace', {policyID, policyName: 'Mine'})).toMatchObject({jsonCode: 400});
        // The refusal alone would not show that nothing was written before it, so the test also
        // looks at what Ngozi can see.
        expect(service.world.canSee(idOf(NGOZI), `report_${PRIYAS_CHAT}`)).toBe(false);
    },
);
