// @vitest-environment node
import {assert, beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {importLodexState} from '@src/libs/actions/diagnostics/importLodexState';
import {createRequestedExpense} from '@src/libs/actions/expenses/create';
import type {ReceiptFile} from '@src/libs/actions/expenses/create';
import {updateMoneyRequestMerchant} from '@src/libs/actions/expenses/edit';
import {replaceReceipt} from '@src/libs/actions/expenses/receipts';
import {returnRefusedTexts} from '@src/libs/actions/interface/FormActions';
import {clearLodexAndResetApp} from '@src/libs/actions/platform/App';
import {updateDateOfBirth, updateDisplayName} from '@src/libs/actions/people/PersonalDetailsActions';
import {cleanupSession} from '@src/libs/actions/people/Session';
import {resetToSignedOutState} from '@src/libs/actions/people/Session/resetToSignedOutState';
import {addNewContactMethod} from '@src/libs/actions/people/UserAccountActions';
import {addActions, editReportComment, inviteToRoom, openReport, updatePrivateNotes} from '@src/libs/actions/reports/ReportChatActions';
import {createTask} from '@src/libs/actions/reports/Task';
import {saveSearch} from '@src/libs/actions/search/savedSearches';
import {createPolicyCategory, createWorkspace} from '@src/libs/actions/workspaces';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getAllReportActions, getReport, getSelfDMReport} from '@src/libs/reports/ReportUtils';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {attachUpdates} from '@src/libs/server/API';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {TestClient} from '../../../../service/TestClient';
import {getService, ILSE, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {changedPaths, leavesOf, readStore} from '../../../../tests/storeLeaves';
import {setIsOffline} from './networkState';
import {isRunning, unpause} from './SequentialQueue';
import {setWritesAside, takeWritesUp} from './setAside';
import {findNeverSaved} from './waitingWrites/refusedRecords';

const HARBOR = '7A10C0FFEE0D1E01';
const CHAT = '4100000000000006';
/**
 * Ilse is taken out of this chat half-way through the tests, so those further down can't count on
 * her being in it.
 */
const GROUP = '4100000000000003';
const EXPENSE = '420000000000020001';
const NOTES = LODEXKEYS.FORMS.PRIVATE_NOTES_FORM_DRAFT;

// Vitest runs a function that beforeAll returns once all tests are done, here the one that stops
// the client. The tests share this one client and service, and several start with the person and
// records that the test before has left: their order matters.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * Gives one account ID for each time that the service accepted this text. Refused attempts don't
 * count, and a message that was sent twice would give its sender twice, so comparing with a list
 * of one ID also rules out duplicates.
 */
const sendersOf = (text: string) =>
    getService()
        .journal.of('AddComment')
        .filter(({parameters, jsonCode}) => parameters.reportComment === text && jsonCode === 200)
        .map(({accountID}) => accountID);

/**
 * The client goes offline first, so that the message has to wait in the queue. It stays offline
 * afterwards: a test that wants the message to leave has to go online itself.
 */
async function sayOffline(text: string) {
    await setIsOffline(true);
    await addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, text);
}

/**
 * The unsent comment comes first and the unfinished edits second; some tests look at the first
 * alone. It is a function because the drafts must be read afresh after each change of person.
 */
const getDrafts = () => [Lodex.getCached(`reportDraftComment_${CHAT}`), Lodex.getCached(`reportActionsDrafts_${CHAT}`)];

test('what was unsent when the service ended the session leaves when its author is back, and with nobody else', async () => {
    const [edits, notes] = [{1: {message: 'Half an edit'}}, {[CHAT]: {privateNotes: 'Half a note'}}];
    const drafts = ['Half a', edits, notes];
    await Lodex.multiSet({[`reportDraftComment_${CHAT}`]: 'Half a', [`reportActionsDrafts_${CHAT}`]: edits, [NOTES]: notes});
    const getAllDrafts = () => [...getDrafts(), Lodex.getCached(NOTES)];
    await sayOffline('Still mine');
    getService().expireTokens();
    // The token has expired, and the one refused Authenticate keeps the client from getting
    // another. The session therefore ends from the service's side, with the errors that are waited
    // for below, and not because somebody signed out.
    getService().faults.fail({jsonCode: 402}, {command: 'Authenticate', times: 1});
    await setIsOffline(false);
    await vi.waitUntil(() => Lodex.getCached(LODEXKEYS.SESSION)?.errors);
    await switchPerson('priya');
    expect([sendersOf('Still mine'), ...getAllDrafts()]).toEqual([[], undefined, undefined, undefined]);
    await switchPerson('ilse');
    expect(getAllDrafts()).toEqual(drafts);
    // Ilse follows herself here, which is a sign-out of her own accord. Drafts survived the
    // session that the service ended, but they don't survive this, while the message must have
    // been sent exactly once.
    await switchPerson('ilse');
    expect(sendersOf('Still mine')).toEqual([ILSE.accountID]);
    expect(getAllDrafts(), 'signing out gives drafts up').toEqual([undefined, undefined, undefined]);
});

/** What the next flow offers first, and what says how far the client is, or where and when somebody has read. */
const UNRELATED = /^(hasLoadedApp$|nvp_(quickAction|recentlyUsed))|\/timezone\/|\/lastReadTime$/;
/**
 * The uri and source are put on the File afterwards, since the standard constructor takes neither.
 */
const pictureAt = (uri: string) => Object.assign(new File(['picture'], 'sign.png'), {uri, source: uri});
const spend = (participant: TransactionParticipant, merchant: string, receipt?: ReceiptFile) =>
    createRequestedExpense({
        participantParams: {participant},
        transactionParams: {merchant, amount: 500, currency: 'USD', created: '2026-12-01', receipt},
    });

const typedMerchant = returnRefusedTexts(LODEXKEYS.FORMS.MONEY_REQUEST_MERCHANT_FORM, [EXPENSE], {
    merchant: 'Pier',
    refusedOver: {merchant: ''},
});

// Each row is one kind of write that the service will refuse. Some callbacks return a promise and
// others don't, so the test can't rely on awaiting them alone and waits for the answers
// separately.
test.each<[name: string, run: () => unknown]>([
    ['a message', () => addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, 'Refused')],
    ['a file', () => addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, 'Our sign', pictureAt('blob:sign'))],
    ['an expense on a report', () => spend({accountID: 0, reportID: '4100000000000005', isPolicyExpenseChat: true}, 'Kiosk')],
    ['one with a receipt, for somebody new', () => spend({accountID: 77, login: 'kim@elsewhere.example'}, 'Bar', pictureAt('blob:bill'))],
    ['a task', () => createTask({title: 'Paint it', shareDestination: CHAT})],
    ['a workspace', () => createWorkspace({policyName: 'Pine'})],
    ['a category', () => createPolicyCategory(HARBOR, 'Paint')],
    ['a saved search', () => saveSearch({queryJSON: buildSearchQueryJSON('type:expense merchant:Kiosk') ?? assert.fail()})],
    ['a name', () => updateDisplayName('Ilsa', 'Brandt', String, ILSE.accountID, ILSE.login)],
    ['a date of birth', () => updateDateOfBirth({dob: '1990-02-03'})],
    ['a contact method', () => addNewContactMethod('ilsa@elsewhere.example', '123456')],
    ['a private note', () => updatePrivateNotes(CHAT, ILSE.accountID, 'Likes boats')],
    ["an expense's merchant", () => attachUpdates(typedMerchant, () => updateMoneyRequestMerchant(EXPENSE, undefined, 'Pier'))],
    ["an expense's receipt", () => replaceReceipt({transactionID: EXPENSE, file: pictureAt('blob:new'), source: 'blob:new'})],
])('%s that was refused comes back with its author, and to nobody else', async (_name, run) => {
    await switchPerson('ilse');
    const before = leavesOf(await readStore());
    // Neither a command nor a number of times is given, so every request is refused until
    // stopRefusing is called. That also covers writes that send more than one command.
    const stopRefusing = getService().faults.fail({jsonCode: 403});
    await run();
    await untilAnswered();
    stopRefusing();
    const refused = leavesOf(await readStore());
    // These are the paths that the refused write has changed and left changed, without those that
    // move for other reasons. Everything below is checked against this list, so a new kind of
    // write needs no expectations of its own.
    const left = changedPaths(before, refused).filter((path) => !UNRELATED.test(path));
    // Without this the test could pass for nothing: if the refusal left no trace, the list would
    // be empty and both comparisons below would hold by themselves.
    expect(left.join()).toContain('error');
    // This has to come before the reset, which leaves the store as for nobody signed in. What
    // hasn't been set aside by then can't be given back.
    await setWritesAside();
    await resetToSignedOutState();
    await switchPerson('priya');
    const others = leavesOf(await readStore());
    expect(left.filter((path) => others.has(path))).toEqual([]);
    await switchPerson('ilse');
    const back = leavesOf(await readStore());
    // It isn't enough that a path is there again, its value must be the one it had after the
    // refusal. A path that the write had removed counts as unchanged if it is still missing, as
    // both lookups then give undefined.
    expect(left.filter((path) => back.get(path) !== refused.get(path))).toEqual([]);
});

test('what was refused is still there once all records have been loaded anew', async () => {
    await switchPerson('ilse');
    // One refusal is for the message and one for the expense. Everything after them is answered
    // normally, which the loading anew further down needs.
    getService().faults.fail({jsonCode: 403}, {times: 2});
    await addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, 'Our sign', pictureAt('blob:sign'));
    spend({accountID: 77, login: 'kim@elsewhere.example'}, 'Bar');
    await untilAnswered();
    const readRefused = () => [findNeverSaved(), Lodex.getCached('keptFile_')];
    const refused = readRefused();
    // Makes sure that there is something to lose, since two empty results would be equal as well.
    // The pattern also wants the message before the expense.
    expect(JSON.stringify(refused)).toMatch(/Our sign.*Bar/);
    await clearLodexAndResetApp();
    await untilAnswered();
    expect(readRefused()).toEqual(refused);
});

test('a message that was refused and then edited goes out with its newest words in the next session', async () => {
    await switchPerson('ilse');
    // Only the first attempt is refused, so the same message can go through in the next session.
    getService().faults.fail({jsonCode: 403}, {command: 'AddComment', times: 1});
    await addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, 'Older words');
    await untilAnswered();
    const find = (words: string) => Object.values(getAllReportActions(CHAT)).find(({message}) => JSON.stringify(message).includes(words));
    // Being offline keeps the edit from reaching the service in this session. It is set aside
    // together with the refused message that it changes.
    await setIsOffline(true);
    editReportComment(getReport(CHAT), find('Older words'), 'Newer words');
    await setWritesAside();
    await resetToSignedOutState();
    await setIsOffline(false);
    await switchPerson('ilse');
    await untilAnswered();
    // The old words must be gone, or the message would stand there twice. The entry with the new
    // words may no longer be marked as waiting to be added.
    expect([find('Older words'), find('Newer words')]).toEqual([undefined, expect.not.objectContaining({pendingAction: 'add'})]);
    // This asks the service itself, as the client could show the new words without ever having
    // sent them.
    expect(getService().world.report(CHAT)?.lastMessageText).toBe('Newer words');
});

test('what was refused in a chat from which its author is removed before the next session goes on in their own', async () => {
    await switchPerson('ilse');
    // The two refusals are meant for the message and the invitation.
    getService().faults.fail({jsonCode: 403}, {times: 2});
    await addActions(GROUP, GROUP, CONST.DEFAULT_TIME_ZONE, 'See you there');
    inviteToRoom(GROUP, {'guest@elsewhere.example': 77});
    await untilAnswered();
    await setWritesAside();
    await resetToSignedOutState();
    // The change is made in the service while nobody is signed in here, so the client learns of it
    // only with the next session.
    getService().world.change((change) => change.merge(`report_${GROUP}`, {participants: {[ILSE.accountID]: null}}));
    await switchPerson('ilse');
    // The chat is gone for Ilse, so her words can't return to it. They turn up as a draft in her
    // chat with herself.
    expect([getReport(GROUP), Lodex.getCached(`reportDraftComment_${getSelfDMReport()?.reportID}`)]).toEqual([undefined, 'See you there']);
});

test('a thread of others that somebody has only visited is still there with the reply that they have begun', async () => {
    const thread = {reportID: '4100000000000099', parentReportID: GROUP, participants: {5105: {notificationPreference: 'always'}}} as const;
    // The thread is written to this client's store alone and Ilse isn't among its participants.
    // The service was never told of it, so it can come back only from what was set aside.
    await Lodex.multiSet({[`report_${thread.reportID}`]: thread, [`reportDraftComment_${thread.reportID}`]: 'Half a'});
    await setWritesAside();
    await resetToSignedOutState();
    await switchPerson('ilse');
    expect([getReport(thread.reportID), Lodex.getCached(`reportDraftComment_${thread.reportID}`)]).toEqual([thread, 'Half a']);
});

test('what was not to be found is looked for anew in the next session', async () => {
    openReport('12345');
    await untilAnswered();
    expect(Lodex.getCached('report_12345')?.errorFields).toHaveProperty('notFound');
    await setWritesAside();
    // The fallback to an empty object matters: JSON.stringify gives undefined for undefined, and
    // toContain needs a string to look into.
    expect(JSON.stringify(Lodex.getCached(LODEXKEYS.SET_ASIDE_REQUESTS) ?? {})).not.toContain('12345');
});

test('of an expense that was deleted meanwhile no refused edit comes back', async () => {
    getService().faults.fail({jsonCode: 403}, {command: 'UpdateMoneyRequestMerchant', times: 1});
    updateMoneyRequestMerchant(EXPENSE, undefined, 'Pier');
    await untilAnswered();
    expect(getTransaction(EXPENSE)?.errorFields).toHaveProperty('merchant');
    // The entry's ID must be read before the reset empties the store, because the deletion below
    // needs it.
    const {reportActionID = ''} = findExpenseEntry(getTransaction(EXPENSE)) ?? {};
    await setWritesAside();
    await resetToSignedOutState();
    // A second client of the same account deletes the expense, so this one has no chance to drop
    // the refused edit by itself.
    const phone = await TestClient.signIn(getService(), ILSE.login);
    await phone.send('DeleteMoneyRequest', {transactionID: EXPENSE, reportActionID});
    await switchPerson('ilse');
    // The whole record is checked and not just its errors: an edit that was laid over a deleted
    // expense would bring back a fragment of it. The expense stays deleted for the tests that
    // follow.
    expect(getTransaction(EXPENSE)).toBeUndefined();
});

test('what is sent while the unsent changes are being set aside goes with them, and is no draft any more', async () => {
    await sayOffline('Before');
    await Lodex.set(`reportDraftComment_${CHAT}`, 'Meanwhile');
    const {modify} = Lodex;
    // Steps in between two stages of the setting aside. As soon as the draft "Meanwhile" is found
    // in the set-aside record, its author sends it: the draft is removed and a message with the
    // same words joins the queue.
    const spy = vi.spyOn(Lodex, 'modify').mockImplementation(async (key, change) => {
        await modify.call(Lodex, key, change as never);
        // mockReset returns the spy, which is truthy, so it can stand in the condition and disarm
        // the spy before the writes below. Otherwise a modify among them could enter this branch
        // again. The optional call covers a record that doesn't exist yet.
        if (JSON.stringify(Lodex.getCached(LODEXKEYS.SET_ASIDE_REQUESTS))?.includes('Meanwhile') && spy.mockReset()) {
            await Lodex.set(`reportDraftComment_${CHAT}`, null);
            await sayOffline('Meanwhile');
        }
    });
    await setWritesAside();
    await resetToSignedOutState();
    await setIsOffline(false);
    await switchPerson('ilse');
    await untilAnswered();
    // Each message has left exactly once. The copy of the draft that was already set aside must
    // not come back beside the message that was made of it.
    expect([sendersOf('Before'), sendersOf('Meanwhile'), getDrafts()[0]]).toEqual([[ILSE.accountID], [ILSE.accountID], undefined]);
});

test('a session that ends while its author takes the unsent changes up again costs none of them', async () => {
    await sayOffline('Ended twice');
    await setWritesAside();
    const {modify} = Lodex;
    // The first modify while the writes are taken up is held back until they have been set aside
    // once more, as when the session ends at that moment. The spy is removed first, since
    // setWritesAside uses modify too and would otherwise end up here again.
    const spy = vi.spyOn(Lodex, 'modify').mockImplementation(async (key, change) => {
        spy.mockRestore();
        await setWritesAside();
        await modify.call(Lodex, key, change as never);
    });
    await takeWritesUp();
    await resetToSignedOutState();
    await setIsOffline(false);
    await switchPerson('ilse');
    await untilAnswered();
    expect(sendersOf('Ended twice')).toEqual([ILSE.accountID]);
});

test('what another window still writes after its user has left waits for them', async () => {
    await switchPerson('ilse');
    await sayOffline('A moment late');
    const late = Lodex.getCached(LODEXKEYS.PERSISTED_REQUESTS) ?? [];
    // The queue is emptied so that the change of person finds nothing to set aside. The copy is
    // put back when Priya is already signed in, which is how a late write from another window
    // would look.
    await Lodex.set(LODEXKEYS.PERSISTED_REQUESTS, []);
    await switchPerson('priya');
    await Lodex.modify(LODEXKEYS.PERSISTED_REQUESTS, (waiting = []) => [...waiting, ...late]);
    // Starts the queue with Ilse's message in it while Priya is signed in. The message must
    // neither go out under Priya's account nor be dropped, as the second half of the test shows.
    unpause();
    await untilAnswered();
    expect(sendersOf('A moment late')).toEqual([]);
    await switchPerson('ilse');
    await untilAnswered();
    expect(sendersOf('A moment late')).toEqual([ILSE.accountID]);
});

test('what was unsent when the account became a part of another leaves from there once its owner is back', async () => {
    await switchPerson('priya');
    await Lodex.set(`reportDraftComment_${CHAT}`, 'Half a');
    await sayOffline('Sent as Tomás');
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await tomas.send('GetValidateCodeForAccountMerge', {email: loginOf('priya')});
    const validateCode = getService().codes.get(loginOf('priya')) ?? '';
    // From here on Priya's login leads to the account of Tomás. Her client doesn't know that yet
    // and still holds a message and a draft under the old account.
    await tomas.send('MergeWithValidateCode', {email: loginOf('priya'), validateCode});
    await setIsOffline(false);
    await vi.waitUntil(() => Lodex.getCached(LODEXKEYS.SESSION)?.errors);
    await switchPerson('ilse');
    expect(sendersOf('Sent as Tomás')).toEqual([]);
    await switchPerson('priya');
    await untilAnswered();
    // Priya's message is expected under this ID, as it is the account that her login now opens.
    const accountID = getService().service.accounts.find(loginOf('tomas')) ?? 0;
    expect([sendersOf('Sent as Tomás'), getDrafts()[0]]).toEqual([[accountID], 'Half a']);
    // Had something of the old account been carried over into this chat, its ID would stand here
    // as a second participant.
    expect(Object.keys(getSelfDMReport()?.participants ?? {}), 'the own chat is that of the account').toEqual([String(accountID)]);
    // The tests below go on as Ilse without signing her in themselves.
    await switchPerson('ilse');
});

// A draft that was set aside is added only if the newer text doesn't have it yet: "Half a message"
// already starts with "Half a" and stays as it is, while "Something else" keeps its place and gets
// "Half a" on a new line.
test.each([
    ['', 'Half a'],
    ['Half a message', 'Half a message'],
    ['Something else', 'Something else\nHalf a'],
])('a draft comes back beside "%s", which was typed since', async (since, expected) => {
    const [comment, edits] = [`reportDraftComment_${CHAT}`, `reportActionsDrafts_${CHAT}`] as const;
    await Lodex.multiSet({[comment]: 'Half a', [edits]: {1: {message: 'One'}, 2: {message: 'Two'}}});
    // Drafts are set aside as well, but the result speaks only of changes that wait to be sent,
    // and there are none.
    expect(await setWritesAside(), 'no changes wait').toBe(false);
    await Lodex.multiSet({[comment]: since || null, [edits]: {2: {message: 'Newer'}}});
    await takeWritesUp();
    // Edits are brought together message by message. The first has nothing newer and returns as
    // "One"; the second was edited since and keeps "Newer", without the old text being added as it
    // is for a comment.
    expect(getDrafts()).toEqual([expected, {1: {message: 'One'}, 2: {message: 'Newer'}}]);
});

test('an update that the service asks for costs no unsent write, also when the screens go with it', async () => {
    getService().faults.fail({jsonCode: 426}, {command: 'AddComment', times: 1});
    await sayOffline('Refused for now');
    await sayOffline('Right behind it');
    await setIsOffline(false);
    // It also waits for the queue to stop, so that the cleanup doesn't run while a request is
    // still being handled.
    await vi.waitUntil(() => Lodex.getCached(LODEXKEYS.UPDATE_REQUIRED) && !isRunning());
    cleanupSession();
    // As after a restart
    await Lodex.set(LODEXKEYS.UPDATE_REQUIRED, false);
    unpause();
    await untilAnswered();
    // The refused message and the one queued behind it have both been sent, each of them once.
    expect([sendersOf('Refused for now'), sendersOf('Right behind it')]).toEqual([[ILSE.accountID], [ILSE.accountID]]);
});

// All three are valid JSON, so it is the content that is turned down. A device ID alone doesn't
// make a dump either.
test.each(['{"hello":1}', '[]', '{"deviceID":"theirs"}'])('%s is no dump, and nothing is touched', async (text) => {
    await expect(importLodexState(text)).rejects.toThrow('holds no store');
    // The chat is still in the store, so the text was judged before any record was replaced.
    expect(Lodex.getCached(`report_${CHAT}`)).toBeDefined();
});

test('after a look at a dump the own unsent writes leave, and nothing of the file stays', async () => {
    // Remembered now because the dump brings a device ID of its own, which must not stay.
    const deviceID = Lodex.getCached(LODEXKEYS.DEVICE_ID);
    await sayOffline('Before the import');
    await importLodexState(JSON.stringify({report_1: {reportID: '1'}, deviceID: 'theirs', stashedSession: {authToken: 'theirs'}}));
    expect(Lodex.getCached('report_1')).toBeDefined();
    // As after a reload
    await takeWritesUp();
    // This is written into a report that exists only in the dump. It has to vanish with the dump,
    // whereas the message from before the import must reach the service.
    await addActions('1', '1', CONST.DEFAULT_TIME_ZONE, 'In the dump');
    await clearLodexAndResetApp();
    await setIsOffline(false);
    await untilAnswered();
    expect([sendersOf('Before the import'), sendersOf('In the dump')]).toEqual([[ILSE.accountID], []]);
    expect([Lodex.getCached(LODEXKEYS.DEVICE_ID), Lodex.getCached(LODEXKEYS.STASHED_SESSION)]).toEqual([deviceID, undefined]);
});

test('an import that fails half-way leads back to the own records', async () => {
    // Only the next multiSet fails. Later calls reach the real one again, so the way back to the
    // own records can use it.
    vi.spyOn(Lodex, 'multiSet').mockRejectedValueOnce(new Error('Disk full'));
    await expect(importLodexState('{"report_1":{"reportID":"1"}}')).rejects.toThrow('Disk full');
    await untilAnswered();
    // The failed import must not leave the client forced offline, or it would stay cut off from
    // the service although the own records are back.
    expect(Lodex.getCached(LODEXKEYS.NETWORK)?.shouldForceOffline).toBe(false);
    expect(Lodex.getCached(`report_${CHAT}`)).toBeDefined();
});
