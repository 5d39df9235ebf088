// @vitest-environment node
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {unescapeText} from '@commonkit/escapeText';
import {spreadByKey} from '@src/libs/server/Network/waitingWrites/spreadByKey';
import {markClosedAccounts} from '../../Accounts';
import {followFormula, personOf, policyOf, reportOf} from '../../books';
import {sortedActions} from '../../chats/chats';
import {startService, type RunningService} from '../../index';
import {personalPolicyIDOf} from '../../store/personalPolicy';
import {merged, type Fields} from '../../store/records';
import {TestClient} from '../../TestClient';

// Each test starts a service of its own and signs several people in, so hooks and tests both get a
// minute.
vi.setConfig({testTimeout: 60_000, hookTimeout: 60_000});

const HARBOR = '7A10C0FFEE0D1E01';
/** Tomas approves it first, then Ilse. */
const REPORT = '4200000000000100';

/**
 * Replaced before each test, so nothing one test changes is there in the next. Helpers read it
 * when they are called, not when the file loads.
 */
let service: RunningService;
beforeEach(async () => {
    service = await startService({quiet: true});
});
afterEach(() => service.stop());

const login = (name: string) => `${name}@harborandpine.studio`;
/**
 * The login of whoever the report waits for at this moment. Call it after the step whose effect is
 * to be seen.
 */
const manager = () => service.service.accounts.loginOf(reportOf(service.world, REPORT)?.managerID ?? 0);
const signIn = (name: string) => TestClient.signIn(service, login(name));
/**
 * Sets the delegate through the command itself, in a new session of the person who goes away. The
 * answer is handed back unchecked; the tests look at where reports end up.
 */
const goAway = async (name: string, delegate: string) =>
    (await signIn(name)).send('SetVacationDelegate', {vacationDelegateEmail: delegate, overridePolicyDiffWarning: 'true'});
/**
 * Gives the code of the answer, so that a test can compare it together with the next manager.
 */
const approve = async (name: string) => (await (await signIn(name)).send('ApproveMoneyRequest', {reportID: REPORT})).jsonCode;

test('a vacation delegate approves in the place of who is away, and what was waiting stays with them', async () => {
    const {accounts} = service.service;
    const furtherLogin = 'ngozi@fjordpost.example';
    // Ilse will name Ngozi by this second address, while the report has to go to the account
    // behind it.
    service.world.change((change) => accounts.changePrivate(change, accounts.find(login('ngozi')) ?? 0, {secondaryLogins: [furtherLogin]}));
    await goAway('tomas', login('priya'));
    await goAway('ilse', furtherLogin);
    // Tomas can still approve although he is away, since the report was with him before. The next
    // step falls to Ilse, and only there does a delegate come in. The approval stands first in the
    // array because manager() must be read after it.
    expect([await approve('tomas'), manager()]).toEqual([200, login('ngozi')]);
    expect(await approve('ngozi')).toBe(200);
    // Two people have approved by now. The entry found first has to be Ngozi's, since it names
    // whom she stood in for.
    const entry = sortedActions(service.world, REPORT).find(({actionName}) => actionName === 'APPROVED');
    expect(entry?.originalMessage).toMatchObject({managerOnVacation: 'Ilse Brandt'});
});

test('whoever reads of a submission learns who got the report in the place of whom', async () => {
    const reportID = '4200000000000003';
    // Set before the submission, because the delegate is chosen when a report moves on.
    await goAway('ilse', login('priya'));
    await (await signIn('ilse')).send('SubmitReport', {reportID});
    const entry = sortedActions(service.world, reportID).find(({actionName}) => actionName === 'SUBMITTED');
    expect(entry?.originalMessage).toMatchObject({to: login('priya'), vacationer: 'Ilse Brandt'});
});

// The same path for two ways of becoming an approver. Zofia stands in both times, and the one who
// is away has to find the report both before and after she approves it.
test.each([
    ['the approver of a member', 'priya'],
    ['the approver of a category', 'jonas'],
])('%s finds what somebody else approves in their place', async (_, away) => {
    const {world} = service;
    const [amelie, zofia, approver] = [await signIn('amelie'), await signIn('zofia'), await signIn(away)];
    const amelieID = service.service.accounts.find(login('amelie'));
    const isHers = ({chatType, ownerAccountID, policyID}: Fields) =>
        chatType === 'policyExpenseChat' && ownerAccountID === amelieID && policyID === HARBOR;
    // Amelie's own expense chat in this workspace, picked out of the reports she has at hand. The
    // expense is sent there so that this workspace's approvers apply.
    const [chatReportID = ''] = world.homesOf(amelieID ?? 0, 'report_').filter((id) => isHers(world.report(id) ?? {}));
    const applyWhen = [{field: 'category', condition: 'matches', value: 'Travel'}];
    // Only Jonas needs a rule, for the category that the expense below carries. With an empty list
    // the report goes the usual way for a member, which leads to Priya.
    const approvalRules = away === 'jonas' ? [{applyWhen, approver: login(away)}] : [];
    world.change((change) => change.merge(`policy_${HARBOR}`, {rules: {approvalRules}}));
    // Has to come before SubmitReport, or the report would be waiting for the absent approver
    // already.
    await goAway(away, login('zofia'));
    const expense = {merchant: 'Ferry', category: 'Travel', amount: 1200, currency: 'USD', created: '2026-12-28'};
    await amelie.send('RequestMoney', {chatReportID, transactionID: '77001', ...expense});
    // The request names no report, so the one that the expense was put into is read back from the
    // transaction.
    const reportID = String(world.shared('transactions_77001').reportID);
    await amelie.send('SubmitReport', {reportID});
    const jsonQuery = JSON.stringify({type: 'expense', status: '', sortBy: 'date', sortOrder: 'desc', offset: 0, hash: 7});
    const find = async () => JSON.stringify(await approver.send('Search', {hash: 7, jsonQuery}));
    // The search is sent by the approver who is away, while the report waits for Zofia.
    expect(await find()).toContain(reportID);
    expect(await zofia.send('ApproveMoneyRequest', {reportID})).toMatchObject({jsonCode: 200});
    // Once more after the approval, when the report waits for Zofia no longer.
    expect(await find()).toContain(reportID);
});

// The logins are functions because this table is built while the file loads, when there is no
// service yet to ask for the submitter.
test.each([
    ['an outsider', () => 'mira@lumenprint.example'],
    ['the submitter', () => service.service.accounts.loginOf(reportOf(service.world, REPORT)?.ownerAccountID ?? 0)],
])('%s stands in for nobody', async (_, getDelegate) => {
    await goAway('ilse', getDelegate());
    // With no valid delegate the report goes to Ilse herself, as if she were not away.
    expect([await approve('tomas'), manager()]).toEqual([200, login('ilse')]);
});

// Ilse leads to Ngozi, Ngozi to Priya, and Priya back to Ilse. The report has to stop at Priya,
// the last one before the chain would close.
test('a vacation delegate who goes away too leaves it to their own, but nobody sends it round in a circle', async () => {
    await goAway('ilse', login('ngozi'));
    await goAway('ngozi', login('priya'));
    await goAway('priya', login('ilse'));
    expect([await approve('tomas'), manager()]).toEqual([200, login('priya')]);
});

// Spreads Ilse's login over as many places as possible, changes it, and then looks for the old
// one. A new place that stores logins belongs in the first half of this test.
test('who takes another default login stays approver, payer, sidekar and vacation delegate, and is still named in chats', async () => {
    // The apostrophe is there on purpose: it is escaped in chat texts, so replacing a login has to
    // cope with both forms.
    const partnerUserID = "ilse.o'hara@fjordpost.example";
    const [ilse, tomas] = [await signIn('ilse'), await signIn('tomas')];
    // Asks for a new code and reads it only after that request, from the codes that the service
    // keeps by login.
    const withCode = async (client: TestClient, name: string, command: string, parameters: Record<string, string>) => {
        await client.send('ResendValidateCode', {});
        await client.send(command, {...parameters, validateCode: service.codes.get(login(name)) ?? ''});
    };
    await withCode(tomas, 'tomas', 'AddDelegate', {delegateEmail: login('ilse'), role: 'all'});
    await goAway('priya', login('ilse'));
    const reportComment = `<mention-user>@${login('ilse')}</mention-user>`;
    // A mention holds the login inside the text of a comment, not in a field of its own.
    await tomas.send('AddComment', {reportID: REPORT, reportActionID: '901', reportComment});
    const leftBehind = '4200000000000003';
    // A report whose workspace does not exist, so the name can only come from policyName on the
    // report. Its formula still has to be worked out again when the login changes.
    service.world.change((change) => {
        change.merge(`report_${leftBehind}`, {policyID: 'deleted', policyName: 'Shed'});
        followFormula({service: service.service, change}, leftBehind, '{report:workspacename} of {user:email}');
    });
    // Here the login gets into reports by way of a field's formula, whose text is looked for
    // below.
    const signature = {fieldID: 'field_id_SIGNATURE', name: 'Signature', type: 'formula', defaultValue: 'Filed by {user:email}'};
    await ilse.send('CreatePolicyReportField', {policyID: HARBOR, reportFields: JSON.stringify([signature])});
    // The code for adding an address goes to the old login, while the address itself is confirmed
    // with a code sent to the new one. Only then can it become the default.
    await withCode(ilse, 'ilse', 'AddNewContactMethod', {partnerUserID});
    await ilse.send('RequestContactMethodValidateCode', {email: partnerUserID});
    await ilse.send('ValidateSecondaryLogin', {partnerUserID, validateCode: service.codes.get(partnerUserID) ?? ''});
    await ilse.send('SetContactMethodAsDefault', {partnerUserID});

    expect(reportOf(service.world, leftBehind)?.reportName).toBe(`Shed of ${partnerUserID}`);
    const policy = policyOf(service.world, HARBOR);
    // Searches the whole policy as text, so that a place not listed below is noticed too.
    expect(JSON.stringify(policy)).not.toContain(login('ilse'));
    expect(policy).toMatchObject({reimburser: partnerUserID, employeeList: {[login('tomas')]: {forwardsTo: partnerUserID}}});
    // Tomas gave access to Ilse under her old login, and it has to work under the new one.
    expect((await ilse.send('ConnectAsDelegate', {to: login('tomas')})).jsonCode).toBe(200);
    const families = ['report_', 'reportActions_', 'transactions_'];
    // Unescaped before the search, or the address with its apostrophe would not be found and the
    // check for its absence further down would prove nothing.
    const readChats = () => unescapeText(JSON.stringify(families.flatMap((family) => service.world.vault.entries('shared', family))));
    expect(readChats()).not.toContain(login('ilse'));
    expect(readChats()).toContain(`Filed by ${partnerUserID}`);
    const priya = service.service.accounts.find(login('priya')) ?? 0;
    expect(service.world.view(priya, 'nvp_private_vacationDelegate')).toMatchObject({delegate: partnerUserID});
    // The way back has to be just as thorough, now with the address that needs escaping as the one
    // to be replaced.
    await ilse.send('SetContactMethodAsDefault', {partnerUserID: login('ilse')});
    expect(readChats()).not.toContain(partnerUserID);
});

/** What a device holds once it has caught up, by numbered changes or, after too long an absence, by whole records. */
async function catchUp(client: TestClient, updateIDFrom: number) {
    const {lodexData} = await client.send('ReconnectApp', {updateIDFrom});
    // Replays the updates in their order: a merge builds on the record so far, anything else
    // replaces it. The session starts with the client's own token, so an update that brings
    // somebody else's token would show.
    return spreadByKey(lodexData).reduce<Fields>(
        (records, {key, value, isMerge}) => ({...records, [key]: merged(isMerge ? records[key] : undefined, value)}),
        {session: {authToken: client.authToken}},
    );
}

test('every session of an account learns what was changed in another, and stays signed in', async () => {
    const partnerUserID = 'ilse.holm@fjordpost.example';
    const {accounts} = service.service;
    const accountID = accounts.find(login('ilse')) ?? 0;
    // Ilse is signed in twice: one session makes the changes, the other only hears of them.
    const [ilse, other, priya] = [await signIn('ilse'), await signIn('ilse'), await signIn('priya')];
    // Written directly, which spares the test the commands for a second factor, a confirmed
    // address and a delegate.
    service.world.change((change) => {
        accounts.changePrivate(change, accountID, {requiresTwoFactorAuth: true, recoveryCodes: ['one']});
        change.mergeOwn(accountID, 'loginList', {[partnerUserID]: {partnerUserID, validatedDate: '2026-05-01 10:00:00.000'}});
        change.mergeOwn(accountID, 'account', {delegatedAccess: {delegates: [{email: login('priya'), role: 'all'}]}});
    });
    // A third kind of session: Priya acting for Ilse, with the token that she got for it.
    const acting = Object.assign(new TestClient(service), {
        authToken: String((await priya.send('ConnectAsDelegate', {to: login('ilse')})).restrictedToken),
    });
    // Taken before the changes, so that catching up from this number has to bring both of them.
    const {lastUpdateID = 0} = await other.send('OpenApp');
    await ilse.send('SetContactMethodAsDefault', {partnerUserID});
    await ilse.send('DisableTwoFactorAuth', {twoFactorAuthCode: 'one'});
    for (const client of [ilse, other, acting]) {
        // From the number before the changes, and from 0, so that both ways of catching up are
        // covered for each session.
        for (const updateIDFrom of [lastUpdateID, 0]) {
            // Each session has to learn the new login and yet keep its own token; with another's
            // it would be signed out or act as somebody else.
            expect(await catchUp(client, updateIDFrom)).toMatchObject({
                session: {email: partnerUserID, authToken: client.authToken},
                account: {primaryLogin: partnerUserID, requiresTwoFactorAuth: false},
            });
        }
    }
});

test.each([
    ['ilse', 402],
    ['zofia', 200],
])('where accounting insists on a second factor, %s gets %i for turning theirs off', async (name, jsonCode) => {
    const client = await signIn(name);
    const {accounts} = service.service;
    // Both people get the same second factor and recovery code, and the workspace a connection
    // that has synced, so the different answers come from who asks.
    service.world.change((change) => {
        accounts.changePrivate(change, accounts.find(login(name)) ?? 0, {requiresTwoFactorAuth: true, recoveryCodes: ['one']});
        change.merge(`policy_${HARBOR}`, {connections: {xero: {lastSync: {isSuccessful: true}}}});
    });
    expect(await client.send('DisableTwoFactorAuth', {twoFactorAuthCode: 'one'})).toMatchObject({jsonCode});
});

// The first half sets a theme for Ilse and expects Tomas to have one of his own all the same. The
// second signs Tomas in twice with different languages.
test('an account has a theme and language of its own, or its devices would keep those of another for which somebody acted there', async () => {
    await (await signIn('ilse')).send('UpdateTheme', {value: 'dark'});
    const tomas = await signIn('tomas');
    const signInAgain = async (preferredLocale: string) => {
        await tomas.send('BeginSignIn', {email: login('tomas')});
        await tomas.send('SigninUser', {email: login('tomas'), validateCode: service.codes.get(login('tomas')) ?? '', preferredLocale});
        return service.record(login('tomas'), 'nvp_preferredLocale');
    };
    expect(['ilse', 'tomas'].map((name) => service.record(login(name), 'nvp_preferredTheme'))).toEqual(['dark', 'system']);
    // The first sign-in sets the language, and the second must not replace it: 'de' is offered,
    // but 'nl' stays.
    expect([await signInAgain('nl'), await signInAgain('de')]).toEqual(['nl', 'nl']);
});

test('who closes their account acts for nobody any more, also after coming back under the same login', async () => {
    const [ilse, zofia] = [await signIn('ilse'), await signIn('zofia')];
    await ilse.send('ResendValidateCode', {});
    await ilse.send('AddDelegate', {delegateEmail: login('zofia'), role: 'all', validateCode: service.codes.get(login('ilse')) ?? ''});
    await zofia.send('CloseAccount', {});
    const {world, service: host} = service;
    // The same login again, but a new account. If access were remembered by login alone, it would
    // come back with it.
    world.change((change) => host.accounts.create(change, login('zofia')));
    expect((await (await signIn('zofia')).send('ConnectAsDelegate', {to: login('ilse')})).jsonCode).not.toBe(200);
    // The entry has to be gone from Ilse's side as well, not merely be refused when it is used.
    expect(world.view(host.accounts.find(login('ilse')) ?? 0, 'account')).toMatchObject({delegatedAccess: {delegates: []}});
});

test('what is owed to somebody who has closed their account can only be marked as paid', async () => {
    const [ilse, zofia] = [await signIn('ilse'), await signIn('zofia')];
    const [debt, waiting, zofiaID] = ['901', '4200000000000001', service.service.accounts.find(login('zofia')) ?? 0];
    // A function, since it is asked again after the mark has been taken away.
    const isKnown = () => personOf(service.world, zofiaID).isClosed;
    const request = {payerEmail: login('ilse'), moneyRequestReportID: debt, transactionID: '902'};
    // Has to come before Zofia closes her account, so that the debt is there already.
    await zofia.send('RequestMoney', {...request, amount: 1000, currency: 'USD', merchant: 'Dinner', created: '2026-01-05'});
    expect(await zofia.send('CloseAccount')).toMatchObject({jsonCode: 200});
    const pay = async (reportID: string, paymentMethodType: string) =>
        (await ilse.send('PayMoneyRequest', {reportID, paymentMethodType})).jsonCode;
    // The wallet is refused, since there is nobody to receive the money, while a payment made
    // elsewhere can still be recorded.
    expect([await pay(debt, 'Tallivo'), await pay(debt, 'Elsewhere')]).toEqual([403, 200]);
    // Nor does the workspace pay it by itself
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {autoReimbursement: {limit: 10 ** 9}}));
    // The limit above is far higher than the report, so the amount cannot be what holds the
    // automatic payment back.
    await ilse.send('ApproveMoneyRequest', {reportID: waiting, full: 'true'});
    expect(reportOf(service.world, waiting)).toMatchObject({statusNum: 3});
    // Moved to a workspace of which they are no member, it would invite whoever gets their address next
    const policyID = '00000000000000C1';
    await ilse.send('CreateWorkspace', {policyID, policyName: 'Own', adminsChatReportID: '9003', expenseChatReportID: '9004'});
    expect(await ilse.send('ChangeReportPolicy', {reportID: waiting, policyID})).toMatchObject({jsonCode: 403});
    // The same rule for a report in a workspace: no transfer, only a note that it was paid. That
    // the second payment succeeds also shows that the report was still unpaid.
    expect([await pay(waiting, 'ACH'), await pay(waiting, 'Elsewhere')]).toEqual([403, 200]);
    // Clients offer nothing else, also for an account that was closed by an earlier version
    expect(isKnown()).toBe(true);
    // Merging null takes the mark away, which leaves the account closed but without a sign of it
    // for clients. markClosedAccounts has to put it back.
    service.world.change((change) => change.merge('personalDetailsList', {[zofiaID]: {isClosed: null}}));
    markClosedAccounts(service.world);
    expect(isKnown()).toBe(true);
});

// In both directions the displayed name follows the login. For a phone number it is the number
// alone, without the part from the @ on.
test.each([
    ['+14155550132@tallivo.sms', 'nora@lind.example', 'nora@lind.example'],
    ['nora@lind.example', '+14155550132@tallivo.sms', '+14155550132'],
])('who has no name and changes from %s to %s is called %s', async (oldLogin, newLogin, name) => {
    const {world, service: host} = service;
    const {result: accountID} = world.change((change) => host.accounts.create(change, oldLogin));
    const client = await TestClient.signIn(service, oldLogin);
    // The new login is entered as confirmed already, so the test can go straight to making it the
    // default.
    world.change((change) =>
        change.mergeOwn(accountID, 'loginList', {[newLogin]: {partnerUserID: newLogin, validatedDate: '2026-05-01 10:00:00.000'}}),
    );
    await client.send('SetContactMethodAsDefault', {partnerUserID: newLogin});
    expect(world.shared('personalDetailsList')[accountID]).toMatchObject({login: newLogin, displayName: name});
});

test('whoever is new pays in the currency of the country where their browser is at home', async () => {
    const email = 'giulia@hotelmirto.example';
    const body = new FormData();
    body.set('email', email);
    // Sent with fetch because the header is what counts here: Italian for Italy comes first, and
    // the euro has to follow from it, although US English is listed too.
    await fetch(`${service.url}/api/SignUpUser?`, {method: 'POST', body, headers: {'accept-language': 'it-IT,it;q=0.9,en-US;q=0.8'}});
    const accountID = service.service.accounts.find(email) ?? 0;
    expect(personOf(service.world, accountID)).toMatchObject({localCurrencyCode: 'EUR'});
    // Also what friends owe them
    expect(policyOf(service.world, personalPolicyIDOf(accountID))).toMatchObject({outputCurrency: 'EUR'});
});
