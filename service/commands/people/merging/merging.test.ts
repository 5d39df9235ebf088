// @vitest-environment node
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reportOf} from '../../../books';
import {comment, messageOf, sortedActions} from '../../../chats/chats';
import {valetorChatOf} from '../../../chats/newcomers';
import {startService, type RunningService} from '../../../index';
import {textOf} from '../../../store/records';
import {TestClient} from '../../../TestClient';
import {memberFieldsOf} from '../../expenses/exporting/bookings';

const HARBOR = '7A10C0FFEE0D1E01';
const [ILSE, TOMAS, PRIYA, ZOFIA] = ['ilse', 'tomas', 'priya', 'zofia'].map((name) => `${name}@harborandpine.studio`) as [
    string,
    string,
    string,
    string,
];
const [MIRA, NEWCOMER] = ['mira@lumenprint.example', 'new@fjordpost.example'];
/**
 * The expense chat that must outlive the one of the merged account.
 */
const PRIYAS_CHAT = '4100000000000104';
const AWAITS_TOMAS = '4200000000000100';
const {CHAT_TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;

let service: RunningService;
/**
 * After a merge the merged login leads to the heir's account, so a test that needs the former ID
 * has to read it beforehand. An unknown login gives 0.
 */
const idOf = (login: string) => service.service.accounts.find(login) ?? 0;
const reportsOf = (login: string) => service.world.homesOf(idOf(login), 'report_').flatMap((id) => reportOf(service.world, id) ?? []);
const expenseChatOf = (login: string) =>
    reportsOf(login).filter(
        ({chatType, policyID, ownerAccountID}) =>
            chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && policyID === HARBOR && ownerAccountID === idOf(login),
    );

beforeEach(async () => {
    service = await startService({quiet: true});
});
afterEach(() => service.stop());

/**
 * The command stands next to the code in the comparison, so a failure shows which command was
 * refused.
 */
async function send(client: TestClient, command: string, parameters: Record<string, string>) {
    expect([command, (await client.send(command, parameters)).jsonCode]).toEqual([command, 200]);
}

/**
 * The code is looked up under the login that is to be merged, and just after the first command has
 * been answered, since that command creates it.
 */
async function merge(client: TestClient, login: string) {
    await send(client, 'GetValidateCodeForAccountMerge', {email: login});
    await send(client, 'MergeWithValidateCode', {email: login, validateCode: service.codes.get(login) ?? ''});
}

const expense = (transactionID: string) => ({transactionID, amount: '1200', currency: 'USD', category: 'Software', tag: 'Studio'});

test.each([
    [PRIYA, TOMAS],
    [ZOFIA, ILSE],
    [ILSE, MIRA],
    [NEWCOMER, ILSE],
])('%s takes the place of %s in every record, and has one chat of a kind', async (own, other) => {
    // Just the first client is kept, but the other account is signed in as well, so the merge
    // meets an account with an open session.
    const [person] = [await TestClient.signIn(service, own), await TestClient.signIn(service, other)];
    // This formula puts a login inside a longer text, where comparing whole values would miss it.
    // The search for traces below allows for its "Filed by" prefix.
    const signature = {fieldID: 'field_id_SIGNATURE', name: 'Signature', type: 'formula', defaultValue: 'Filed by {user:email}'};
    const reportFields = JSON.stringify([signature]);
    await send(await TestClient.signIn(service, ILSE), 'CreatePolicyReportField', {policyID: HARBOR, reportFields});
    // Both IDs are taken before the merge, because afterwards the other login no longer leads to
    // otherID.
    const [accountID, otherID] = [idOf(own), idOf(other)];
    const {vault} = service.world;
    // CREATED entries are left out, so the comparison holds for what was said and done in chats,
    // however many chats are folded together.
    const countEntries = () =>
        vault
            .entries('shared', LODEXKEYS.DARUZUZION.REPORT_ACTIONS)
            .flatMap(([, entries]) => Object.values(entries as object))
            .filter(({actionName}) => actionName !== 'CREATED').length;
    const before = countEntries();
    await merge(person, other);

    expect(countEntries()).toBe(before);
    // The shared records and those of each listed person are searched, not just the heir's. The
    // login list is skipped because the merged login rightly stands there as one of the heir's
    // own.
    const people = Object.keys(service.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)).map((id) => `${Number(id)}` as const);
    const records = (['shared', ...people] as const).flatMap((scope) =>
        vault.entries(scope).filter(([key]) => key !== LODEXKEYS.LOGIN_LIST),
    );
    // Looks in the JSON text for the old login as a whole value, for the old ID under a name that
    // ends in AccountID or AccountIDs, and for the old ID as a key.
    const traces = records.filter(([, record]) =>
        new RegExp(`"(Filed by )?${other}"|AccountIDs?":\\[?${otherID}\\b|"${otherID}":`).test(JSON.stringify(record)),
    );
    expect(traces).toEqual([]);
    // The merged account's own scope must be empty too, not merely free of its login.
    expect(vault.entries(`${otherID}`)).toEqual([]);

    const chats = reportsOf(own).filter(({type, parentReportID}) => type === CONST.REPORT.TYPE.CHAT && !parentReportID);
    // A kind is the workspace ID for an own expense chat, and the list of participants for direct
    // chats and notes. Other chats yield nothing, as a person may have several of them.
    const kinds = chats.flatMap(({chatType, participants, policyID, ownerAccountID}) => {
        const isOwn = chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === accountID;
        return !chatType || chatType === CHAT_TYPE.SELF_DM || isOwn ? [isOwn ? policyID : Object.keys(participants ?? {}).join()] : [];
    });
    // A repeated kind would make the list longer than its set, so equality means that no twin is
    // left.
    expect(kinds).toEqual([...new Set(kinds)]);
    // A report or thread whose parent went away in the merge must hang under the chat that went
    // on.
    const lost = reportsOf(own).filter(({parentReportID}) => parentReportID && !reportOf(service.world, parentReportID));
    expect(lost).toEqual([]);
});

test('a member who merges the account of an admin approves, submits and pays what was theirs, in one expense chat', async () => {
    const [priya, tomas] = [await TestClient.signIn(service, PRIYA), await TestClient.signIn(service, TOMAS)];
    const [chat] = expenseChatOf(TOMAS);
    // Report 91 starts in the chat of the account that is merged away, so the merge has to give it
    // both a new owner and a new parent.
    await send(tomas, 'RequestMoney', {...expense('910'), chatReportID: textOf(chat?.reportID), moneyRequestReportID: '91'});
    await merge(priya, TOMAS);

    // An array in toMatchObject must match in length as well, so this also proves that the second
    // expense chat is gone.
    expect(expenseChatOf(PRIYA)).toMatchObject([{reportID: PRIYAS_CHAT}]);
    // The higher role survives: joined ranks admin above auditor, and both above a plain member,
    // whichever account held it.
    expect(service.record(PRIYA, `policy_${HARBOR}`)).toMatchObject({role: 'admin', employeeList: {[PRIYA]: {role: 'admin'}}});
    expect(reportOf(service.world, '91')).toMatchObject({ownerAccountID: idOf(PRIYA), parentReportID: PRIYAS_CHAT});
    // This report waited for the merged account, whose right to approve it must have passed to the
    // heir.
    await send(priya, 'ApproveMoneyRequest', {reportID: AWAITS_TOMAS, full: 'true'});
    // The second expense goes into the report that came along, which brings its count to 2 and
    // shows that the report still takes expenses.
    await send(priya, 'RequestMoney', {...expense('920'), chatReportID: PRIYAS_CHAT, moneyRequestReportID: '91'});
    await send(priya, 'SubmitReport', {reportID: '91'});
    expect(reportOf(service.world, '91')).toMatchObject({transactionCount: 2, managerID: idOf(ILSE)});
    await send(await TestClient.signIn(service, ILSE), 'ApproveMoneyRequest', {reportID: '91', full: 'true'});
});

test('what one of two merged accounts owed the other is tracked, and what others owe is still paid', async () => {
    const [ilse, priya, zofia] = [
        await TestClient.signIn(service, ILSE),
        await TestClient.signIn(service, PRIYA),
        await TestClient.signIn(service, ZOFIA),
    ];
    // Here the payer and the payee become one person through the merge. Nobody can owe themselves,
    // so the expense leaves report 91 and the report disappears.
    await send(priya, 'RequestMoney', {...expense('910'), payerEmail: ILSE, chatReportID: '4100000000000006', moneyRequestReportID: '91'});
    // The payer of this one stays a different person, so report 92 has to survive with the heir as
    // its owner.
    await send(priya, 'RequestMoney', {...expense('920'), payerEmail: ZOFIA, chatReportID: '93', moneyRequestReportID: '92'});
    await merge(ilse, PRIYA);

    expect(service.record(ILSE, 'transactions_910')).toMatchObject({reportID: UNREPORTED_REPORT_ID, amount: 1200});
    expect(reportOf(service.world, '91')).toBeUndefined();
    await send(zofia, 'PayMoneyRequest', {reportID: '92', paymentMethodType: 'Elsewhere'});
    expect(reportOf(service.world, '92')).toMatchObject({ownerAccountID: idOf(ILSE), statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED});
});

test('whom the merged account had let in does not get into the other, but who had let it in still finds it', async () => {
    const [ilse, priya, tomas] = [
        await TestClient.signIn(service, ILSE),
        await TestClient.signIn(service, PRIYA),
        await TestClient.signIn(service, TOMAS),
    ];
    // Access runs both ways through the account to be merged: it lets one person in, and is itself
    // let in by another. Just the second link may pass to the heir.
    for (const [client, login, delegateEmail] of [
        [priya, PRIYA, ZOFIA],
        [tomas, TOMAS, PRIYA],
    ] as const) {
        // Each client needs a fresh code for its own login before it can add a delegate.
        await send(client, 'ResendValidateCode', {});
        await send(client, 'AddDelegate', {delegateEmail, role: 'all', validateCode: service.codes.get(login) ?? ''});
    }
    await merge(ilse, PRIYA);
    const zofia = await TestClient.signIn(service, ZOFIA);
    expect(await zofia.send('ConnectAsDelegate', {to: ILSE})).not.toHaveProperty('restrictedToken');
    // The side of the one who was let in is cleared as well; an empty array matches nothing but an
    // empty array.
    expect(service.record(ZOFIA, LODEXKEYS.ACCOUNT)).toMatchObject({delegatedAccess: {delegators: []}});
    // The heir never got this access directly, and can have it only through the merged account.
    expect(await ilse.send('ConnectAsDelegate', {to: TOMAS})).toHaveProperty('restrictedToken');
});

test('whoever knew only the merged account hears who has taken its place', async () => {
    const [mira, zofia] = [await TestClient.signIn(service, MIRA), await TestClient.signIn(service, ZOFIA)];
    // The search names the person by account ID inside a query text, not in a field of its own, so
    // it tests the replacement in inheritText.
    await send(zofia, 'SaveSearch', {jsonQuery: JSON.stringify({hash: 1, inputQuery: `type:expense from:${idOf(TOMAS)}`}), newName: 'His'});
    const told: unknown[] = [];
    // Listening starts before the merge, and keeps just the updates that are sent to this one
    // colleague.
    service.world.onUpdate((accountID, {data}) => accountID === idOf(ZOFIA) && told.push(...data));
    await merge(mira, TOMAS);
    const person = expect.objectContaining({displayName: 'Mira Solberg', login: MIRA}) as unknown;
    expect(told).toContainEqual(
        expect.objectContaining({key: LODEXKEYS.PERSONAL_DETAILS_LIST, value: expect.objectContaining({[idOf(MIRA)]: person}) as unknown}),
    );
    expect(service.record(ZOFIA, LODEXKEYS.SAVED_SEARCHES)).toMatchObject({1: {query: `type:expense from:${idOf(MIRA)}`}});
});

test('what a colleague who was away sends to a chat that has gone on in another arrives there', async () => {
    const [ilse, priya] = [await TestClient.signIn(service, ILSE), await TestClient.signIn(service, PRIYA)];
    // This opens a second chat, 91, with the account that is merged next. It then has the same two
    // people as the chat that is kept, and goes on in it.
    await send(ilse, 'OpenReport', {reportID: '91', emailList: TOMAS});
    await merge(priya, TOMAS);
    const keptKey = 'report_4100000000000006';
    const before = service.record(ILSE, keptKey);
    // The read time lies far in the future, so it would show at once if it were carried over to
    // the kept chat, whose record must stay as it was.
    await send(ilse, 'ReadNewestAction', {reportID: '91', lastReadTime: '2099-01-01 00:00:00.000'});
    expect(service.record(ILSE, keptKey)).toEqual(before);
    // Unlike the read mark, a comment sent to the old ID must not be lost, and lands among the
    // actions of the kept chat.
    await send(ilse, 'AddComment', {reportID: '91', reportActionID: '92', reportComment: 'Hello'});
    expect(service.record(PRIYA, 'reportActions_4100000000000006')).toHaveProperty('92');
});

test.each([
    [ILSE, TOMAS],
    [ILSE, ZOFIA],
    [ZOFIA, ILSE],
])('when %s merges the account of %s, nobody in their line of approvers forwards in a circle', async (own, other) => {
    const policyKey = `${LODEXKEYS.DARUZUZION.POLICY}${HARBOR}`;
    // The line runs from ZOFIA to TOMAS to ILSE. If ILSE takes over ZOFIA, the inherited step to
    // TOMAS would lead back to ILSE, so joinRoutes drops it; in the other two cases the route ends
    // at the merged pair likewise.
    service.world.change((change) => change.merge(policyKey, {employeeList: {[ZOFIA]: {forwardsTo: TOMAS}, [TOMAS]: {forwardsTo: ILSE}}}));
    await merge(await TestClient.signIn(service, own), other);
    // The entry itself must exist, or the next check would pass for want of a member.
    expect(service.world.shared(policyKey)).toHaveProperty(['employeeList', own]);
    expect(service.world.shared(policyKey)).not.toHaveProperty(['employeeList', own, 'forwardsTo']);
});

test('only a code that an account has asked for itself merges another into it', async () => {
    const [ilse, zofia] = [await TestClient.signIn(service, ILSE), await TestClient.signIn(service, ZOFIA)];
    // The code is read anew at each call, so every attempt uses the latest one made for that
    // login.
    const mergeWithLastCode = () => ilse.send('MergeWithValidateCode', {email: TOMAS, validateCode: service.codes.get(TOMAS) ?? ''});
    // A code for signing in is no code for merging, even though it belongs to the right login.
    await zofia.send('BeginSignIn', {email: TOMAS});
    expect((await mergeWithLastCode()).jsonCode).not.toBe(200);
    // This one is made for merging, but was asked for by another account than the one that tries
    // to use it.
    await send(zofia, 'GetValidateCodeForAccountMerge', {email: TOMAS});
    expect((await mergeWithLastCode()).jsonCode).not.toBe(200);
    // The same merge succeeds once the account asks for the code itself, so the refusals above
    // came from the codes.
    await merge(ilse, TOMAS);
});

test('a newcomer who merges into the account of their work address loses nothing', async () => {
    const newcomer = await TestClient.signIn(service, 'priya@gmail.com');
    await send(newcomer, 'TrackExpense', {transactionID: '910', amount: '1200', currency: 'USD'});
    await send(newcomer, 'AddWorkEmail', {workEmail: PRIYA});
    // The direction is reversed here: the sender's account goes into the one of the work address,
    // along with the expense tracked before.
    await send(newcomer, 'MergeIntoAccountAndLogIn', {workEmail: PRIYA, validateCode: service.codes.get(PRIYA) ?? ''});
    expect(service.record(PRIYA, 'transactions_910')).toMatchObject({amount: 1200});
    expect(idOf('priya@gmail.com')).toBe(idOf(PRIYA));
});

test('what a workspace has noted of a former member for its books goes along with their expenses', async () => {
    service.world.change((change) => change.merge(`policy_${HARBOR}`, {employeeList: {[PRIYA]: {customField1: 'E-17'}}}));
    // The member is removed before the merge, so the note has to be found for somebody who no
    // longer has a seat in the workspace.
    await send(await TestClient.signIn(service, ILSE), 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: PRIYA});
    await merge(await TestClient.signIn(service, NEWCOMER), PRIYA);
    expect(memberFieldsOf(service.world, HARBOR, idOf(NEWCOMER))).toEqual({customField1: 'E-17'});
});

test('the support agent answers in the chat that goes on, to which the address of the other leads, and no question again', async () => {
    await service.stop();
    // The service from beforeEach is replaced by one that answers after a short delay, so a
    // question can still be waiting when the accounts are merged.
    service = await startService({quiet: true, answerDelay: 50});
    const {world} = service;
    const newcomer = await TestClient.signIn(service, NEWCOMER);
    const ilse = await TestClient.signIn(service, ILSE);
    // Both chat IDs are read before the merge, while the two logins still lead to different
    // accounts.
    const [goneID, keptID] = [NEWCOMER, ILSE].map((login) => valetorChatOf(world, idOf(login)) ?? '') as [string, string];
    const readChat = (reportID: string) => world.shared(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`);
    // As it stands after a restart, when nobody remembers that it was answered
    const old = comment(world, idOf(NEWCOMER), 'Where are receipts?', {reportActionID: '901'});
    // The old question is written straight into the records instead of being sent, so the running
    // service never takes it for one that awaits an answer.
    world.change((change) => change.set(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${goneID}`, {...readChat(goneID), 901: old}));
    // This question is asked in the chat that goes, and its answer has to turn up in the one that
    // stays.
    await send(newcomer, 'AddComment', {reportID: goneID, reportActionID: '902', reportComment: 'Where are distances?'});
    await merge(ilse, NEWCOMER);
    await send(ilse, 'AddComment', {reportID: keptID, reportActionID: '903', reportComment: 'How do I pay?'});

    const getAnswers = () =>
        sortedActions(world, keptID).flatMap((entry) =>
            entry.actorAccountID === CONST.ACCOUNT_ID.VALETOR ? [textOf(messageOf(entry).text)] : [],
        );
    // Entries come newest first, so the answer to the last question stands at the front once it
    // has arrived.
    await vi.waitUntil(() => getAnswers()[0]?.includes('its payer'));
    // Next come the answer on distances and then the greeting. An answer on receipts would have
    // shown up among them if the old question had been taken up again.
    expect(getAnswers().slice(1, 3)).toEqual([expect.stringContaining('enter your stops'), expect.stringContaining("I'm Valetor")]);
    const pointer = expect.objectContaining({preexistingReportID: keptID}) as unknown;
    // Opening the chat that went yields a pointer to the kept one, by which a client that holds
    // the old address finds its way.
    expect((await ilse.send('OpenReport', {reportID: goneID})).lodexData).toContainEqual(expect.objectContaining({value: pointer}));
});
