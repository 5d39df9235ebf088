// @vitest-environment node
import {assert, beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {createNewReport, createRequestedExpense} from '@src/libs/actions/expenses/create';
import {updateMoneyRequestMerchant} from '@src/libs/actions/expenses/edit';
import {addActions, deleteReportComment, openReport} from '@src/libs/actions/reports/ReportChatActions';
import {
    addMembersToWorkspace,
    createPolicyCategory,
    createWorkspace,
    deletePolicyDistanceRates,
    deletePolicyTags,
    deletePolicyTaxes,
    deleteWorkspaceCategories,
    removeMembers,
    updateGeneralSettings,
} from '@src/libs/actions/workspaces';
import {openWorkspace} from '@src/libs/actions/workspaces/reads';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {applyNews, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import {fetchPendingUpdates, takeAnswer} from '@src/libs/server/ServerUpdates';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {News} from '../../../../../service/store/News';
import {TestClient} from '../../../../../service/TestClient';
import {getService, ILSE, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {leavesOf, putStoreBack, readStore} from '../../../../../tests/storeLeaves';
import {clearLodexAndResetApp, reconnectApp} from '.';

const HARBOR = '7A10C0FFEE0D1E01';
const PRIYA = 5107;
const PRIYA_CHAT = '4100000000000006';
const HARBOR_CHAT = '4100000000000005';
const OFFICE_MOVE = '4200000000000002';
const EXPENSE = '420000000000020001';

// Vitest calls the function that `beforeAll` gives back once the tests of the file are done, which
// stops the client. It is started only once, so the tests share its store and the service, and
// several of them first put right what an earlier one may have left.
beforeAll(async () => (await startSignedInClient()).stop);

const categories = () => Lodex.getCached(`policyCategories_${HARBOR}`) ?? {};
/**
 * A message is either one part or a list of parts; wrapping and flattening gives a list in both
 * cases.
 */
const said = () => Object.values(getAllReportActions(PRIYA_CHAT)).flatMap(({message}) => [message].flat().map((part) => part?.html));

/** What somebody gets who loads everything now. */
const loadAll = async () => (await TestClient.signIn(getService(), ILSE.login)).send('OpenApp');

/**
 * Plays a change that is too much to tell: the account's entry becomes undefined instead of
 * holding the news. The spy is returned so that a test can restore it as soon as its own change
 * has been answered.
 */
const tellNothing = () =>
    vi.spyOn(News.prototype, 'tell').mockImplementation(function (this: News, accountID) {
        // `this` is the `News` that was called, which is why the mock is a `function` and not an
        // arrow.
        this.updates.set(accountID, undefined);
    });

/**
 * Waits until the text is shown and not until it is answered, so it can be used offline too.
 */
async function say(text: string) {
    void addActions(PRIYA_CHAT, PRIYA_CHAT, CONST.DEFAULT_TIME_ZONE, text);
    await untilShown();
}

/** Takes one away of everything that a workspace or a chat lists. */
function removeAllSorts() {
    const {customUnits = {}, taxRates} = getPolicy(HARBOR) ?? {};
    // Fails the test at once when there is no distance unit, instead of sending a removal that
    // means nothing.
    const unit = Object.values(customUnits).find(({name}) => name === CONST.CUSTOM_UNITS.NAME_DISTANCE) ?? assert.fail();
    const tags = Object.values(Lodex.getCached(`policyTags_${HARBOR}`) ?? {})[0]?.tags ?? {};
    removeMembers(HARBOR, [loginOf('elin')]);
    deleteWorkspaceCategories(HARBOR, [Object.keys(categories())[0] ?? '']);
    deletePolicyTags(HARBOR, [Object.keys(tags)[0] ?? '']);
    deletePolicyDistanceRates(HARBOR, unit.customUnitID, [Object.keys(unit.rates).at(-1) ?? '']);
    deletePolicyTaxes(HARBOR, [Object.keys(taxRates?.taxes ?? {}).at(-1) ?? '']);
    // The comment is found by its text, so 'First' must have been said before this is called.
    deleteReportComment(
        PRIYA_CHAT,
        Object.values(getAllReportActions(PRIYA_CHAT)).find(({message}) => [message].flat()[0]?.html === 'First'),
    );
}

test('a client that comes back after any time has nothing that was removed meanwhile, and still what it has not sent', async () => {
    const {faults, journal} = getService();
    openReport(PRIYA_CHAT);
    await say('First');
    for (let count = 0; count < 25; count++) {
        await say(`Line ${count}`);
    }
    await untilAnswered();
    // The whole store as it is before the removals. It serves twice: to find out what they take
    // away, and to put the client back to a time when it had not heard of them.
    const before = await readStore();

    journal.clear();
    removeAllSorts();
    await untilAnswered();
    // One answer for each request of `removeAllSorts`: member, category, tag, rate, tax and
    // comment. A refused or an additional request would show here.
    expect(journal.entries.map(({jsonCode}) => jsonCode)).toEqual([200, 200, 200, 200, 200, 200]);
    const left = leavesOf(await readStore());
    // Compares paths and not values: what counts as removed was there before and is nowhere now.
    const removed = [...leavesOf(before).keys()].filter((path) => !left.has(path));
    // With nothing removed, the last expectation of this test would hold without checking
    // anything.
    expect(removed).not.toEqual([]);
    // This client becomes another one, which has heard of none of it.
    await putStoreBack(before);

    // The function that `fail` gives back ends the fault. It is called only after the answer has
    // come, so that 'Refused' is refused for certain while later requests are not.
    const refuse = faults.fail({jsonCode: 403, message: '403 Refused by the test'});
    createPolicyCategory(HARBOR, 'Refused');
    await untilAnswered();
    refuse();
    // From here on changes stay in the queue, so 'Waiting' and the text below are unknown to the
    // service when everything is loaded.
    await setIsOffline(true);
    createPolicyCategory(HARBOR, 'Waiting');
    await say('Typed on the train');
    const shown = [categories().Refused, categories().Waiting];

    // The records come from a fresh sign-in and lack both categories, one because it was refused
    // and the other because it was never sent. Applying them must leave both exactly as they were
    // shown.
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    expect([categories().Refused, categories().Waiting]).toEqual(shown);
    expect(said()).toContain('Typed on the train');

    await setIsOffline(false);
    reconnectApp();
    await untilAnswered();
    expect(said()).toContain('Typed on the train');
    expect(said()).not.toContain('First');
    expect(Object.keys(categories())).toEqual(expect.arrayContaining(['Refused', 'Waiting']));
    const stored = leavesOf(await readStore());
    // `putStoreBack` had brought these paths back, so they can be gone only because the client
    // noticed on reconnecting that they are missing from what it loaded.
    expect(removed.filter((path) => stored.has(path))).toEqual([]);
});

test('what the service has refused stays, with the reports and lists that were made for it', async () => {
    const refuse = getService().faults.fail({jsonCode: 403, message: '403 Refused by the test'});
    // Plain objects inherit a property called `constructor`. Code that looks a category up without
    // minding this would find something even where the service has sent no such category.
    createPolicyCategory(HARBOR, 'constructor');
    createWorkspace({policyName: 'Refused'});
    createNewReport(HARBOR);
    createRequestedExpense({
        participantParams: {participant: {accountID: PRIYA}},
        transactionParams: {merchant: 'Refused', amount: 300, currency: 'USD', created: '2026-03-04'},
    });
    await untilAnswered();
    refuse();
    const before = await readStore();
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    const after = await readStore();
    // Only keys are compared: a record may change its contents when everything is applied, but
    // none may vanish.
    expect([...before.keys()].filter((key) => !after.has(key))).toEqual([]);
    expect(categories().constructor).toMatchObject({name: 'constructor'});
});

test('expenses that wait while all records are thrown away count on their report as soon as that comes again', async () => {
    // Holds back the answer, so that the expenses are still unsettled when the records are thrown
    // away.
    const release = getService().faults.hold('RequestMoney');
    const spend = (merchant: string) =>
        createRequestedExpense({
            participantParams: {participant: {accountID: 0, reportID: HARBOR_CHAT, isPolicyExpenseChat: true}},
            transactionParams: {merchant, amount: 500, currency: 'USD', created: '2026-12-01'},
        });
    // The three merchants below all begin with 'Ferry', which tells these expenses from others in
    // the store.
    const findSpent = () =>
        Object.values(Lodex.getCached('transactions_') ?? {}).filter((expense) => expense?.merchant?.startsWith('Ferry'));
    for (const merchant of ['Ferry out', 'Ferry back', 'Ferry bar']) {
        spend(merchant);
        await untilShown();
    }
    // The first request has to be on its way before the records go; otherwise the test would cover
    // only expenses that still wait in the queue.
    await vi.waitUntil(() => getService().journal.of('RequestMoney').length > 0);
    const {reportID} = findSpent()[0] ?? assert.fail();
    const {total} = getReport(reportID) ?? assert.fail();
    // Collects the different totals that the report is seen with. If it came back with only one or
    // two of its three expenses counted, even briefly, a second number would stay in the set.
    const totals = new Set<number | undefined>();
    const connection = Lodex.connectWithoutView({
        key: `report_${reportID}`,
        callback: (report) => {
            // While the records are being thrown away there may be no report to read, and that
            // does not count as a total.
            if (report?.reportID) {
                totals.add(report.total);
            }
        },
    });
    // Not awaited yet: the held request is let go while the clearing is under way, and only then
    // does the test wait for it to finish.
    const cleared = clearLodexAndResetApp();
    release();
    await cleared;
    await untilAnswered();
    Lodex.disconnect(connection);
    expect([findSpent().length, getReport(reportID)?.total, [...totals]]).toEqual([3, total, [total]]);
});

test('an expense that was deleted elsewhere goes, also when a change of it has failed meanwhile', async () => {
    const refuse = getService().faults.fail({jsonCode: 403, message: '403 Refused by the test'});
    updateMoneyRequestMerchant(EXPENSE, undefined, 'Typed on the train');
    await untilAnswered();
    refuse();
    // Makes sure that the failed change has left its error on the expense, since that error is
    // what could wrongly keep it.
    expect(getTransaction(EXPENSE)?.errorFields).toHaveProperty('merchant');
    // A second client of the same user, so that the deletion happens elsewhere and not in the
    // store under test.
    const phone = await TestClient.signIn(getService(), ILSE.login);
    const {reportActionID = ''} = findExpenseEntry(getTransaction(EXPENSE)) ?? {};
    await phone.send('DeleteMoneyRequest', {transactionID: EXPENSE, reportActionID});
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    expect(getTransaction(EXPENSE)).toBeUndefined();
});

// Each row gives what the client hears, the last digit of the expense, the report on which the
// draft must end up, and the call by which the client hears of the deletion.
test.each([
    ['all that there is', '2', OFFICE_MOVE, reconnectApp],
    ['what is missing before an answer', '3', OFFICE_MOVE, () => void say('Anything')],
    [
        'what follows a late answer, where the report goes with its last expense',
        '1',
        HARBOR_CHAT,
        () => void takeAnswer({command: 'AddComment'}, {isRepeated: true}, {isForAnother: noteAccount()}),
    ],
])('what was typed about an expense that was deleted goes on above it when the client hears %s', async (_news, number, place, hear) => {
    // For '2' the expense is 420000000000000202 and its thread 4200000000000002025, the same
    // digits with a 5 after them.
    const [expense, thread] = [`42000000000000020${number}`, `42000000000000020${number}5`];
    // Two rows expect the text on `OFFICE_MOVE`. If its draft were not emptied first, the second
    // of them would find what the first had left there and pass without the draft having moved.
    await Lodex.multiSet({[`reportDraftComment_${thread}`]: 'Was this for the studio?', [`reportDraftComment_${OFFICE_MOVE}`]: null});
    // The company answers for one of them, which could not be deleted
    getService().world.change((change) => change.merge(`transactions_${expense}`, {comment: {liabilityType: null}}));
    const phone = await TestClient.signIn(getService(), ILSE.login);
    // Whose card it was doesn't matter here, and would keep the expense from being deleted.
    getService().world.change((change) => change.merge(`transactions_${expense}`, {cardID: null, managedCard: null}));
    await phone.send('DeleteMoneyRequest', {transactionID: expense});
    // The thread is still there after the deletion, so it is `hear` that makes it go.
    expect(getReport(thread)).toBeDefined();
    hear();
    await vi.waitUntil(() => !getReport(thread));
    await untilAnswered();
    // Its way leads over the disk
    await vi.waitFor(() => expect(Lodex.getCached(`reportDraftComment_${place}`)).toBe('Was this for the studio?'), {timeout: 5000});
});

test('no guess stays where a change was too much for the service to tell', async () => {
    const {service, world} = getService();
    world.change((change) => {
        const accountID = service.accounts.create(change, 'first@example.com');
        service.accounts.changePrivate(change, accountID, {secondaryLogins: ['second@example.com']});
    });
    const tell = tellNothing();
    // The invitation names the further address, so that is where the client puts its guess, while
    // the service lists the member under the main one.
    addMembersToWorkspace({'second@example.com': 78}, '', HARBOR, [], 'user');
    await untilAnswered();
    tell.mockRestore();
    const {employeeList = {}} = getPolicy(HARBOR) ?? {};
    // The guess has to be replaced and not joined: the main address has the role, and nothing is
    // left under the other.
    expect([employeeList['first@example.com']?.role, employeeList['second@example.com']]).toEqual(['user', undefined]);
});

test('what is missing before an answer without news comes in the end, also when it can not be fetched at first', async () => {
    const phone = await TestClient.signIn(getService(), ILSE.login);
    const list = JSON.stringify([{name: 'Of the phone', enabled: true}]);
    // The number of the phone's change is kept, because the answer made up below has to point at
    // it.
    const {lastUpdateID} = await phone.send('CreateWorkspaceCategories', {policyID: HARBOR, categories: list});
    const recover = getService().faults.fail({status: 502}, {command: 'GetMissingLodexMessages'});
    // Equal numbers mean that this answer brings no update of its own, but that the phone's change
    // comes before it. The client has to fetch that one, and the first attempt meets the 502.
    await takeAnswer({command: 'AddComment'}, {previousUpdateID: lastUpdateID, lastUpdateID}, {isForAnother: noteAccount()});
    recover();
    // Nothing new has been heard since the failure, so this succeeds only if the client still
    // knows that something is missing.
    await fetchPendingUpdates();
    expect(Object.keys(categories())).toContain('Of the phone');
});

test('of a change that was taken in only that stays of which all that is loaded anew says nothing', async () => {
    // The year serves as ID and as time, so '1999' is an old entry and '2099' lies later than real
    // ones.
    const entryOf = (year: string) => ({
        [year]: {reportActionID: year, actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, created: `${year}-01-01 00:00:00.000`},
    });
    await Lodex.merge(`reportActions_${PRIYA_CHAT}`, entryOf('1999'));
    await Lodex.merge('report_8', {reportID: '8', description: 'Old', participants: {[PRIYA]: {notificationPreference: 'always'}}});
    // The service does not know this number, and answers with everything.
    const lastUpdateID = 1_000_000;
    await Lodex.set(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT, lastUpdateID);
    const merge = (key: string, value: object) => ({lodexMethod: 'merge' as const, key, value});
    // What the client had shown for its own change: a new description, a pin on an old entry, and
    // new entries in two chats, of which chat 9 has no report stored here.
    const shown = [
        merge('report_8', {description: 'New'}),
        merge(`reportActions_${PRIYA_CHAT}`, {...entryOf('2099'), '1999': {isPinned: true}}),
        merge('reportActions_9', entryOf('2099')),
    ];
    const answer = {jsonCode: 200, previousUpdateID: lastUpdateID, lastUpdateID};
    await takeAnswer({command: 'UpdateRoomDescription', shown}, answer, {isForAnother: noteAccount()});
    expect(getReport('8')?.description).toBe('New');
    expect(getAllReportActions(PRIYA_CHAT)).toMatchObject({'1999': {isPinned: true}});
    // The entry of 2099 is gone from the chat that was loaded, and so is the whole list of chat 9.
    // The description and the pin above stay.
    expect([getAllReportActions(PRIYA_CHAT)['2099'], Lodex.getCached('reportActions_9')]).toEqual([undefined, undefined]);
});

test('a report on which an expense was refused keeps no next step and no other expense that the service has ended', async () => {
    // Both expenses are on the same report and unknown to the service. Only 70 has errors and a
    // pending action, so it stays, while 71 must not be kept along with it.
    const refused = {transactionID: '70', reportID: HARBOR_CHAT, pendingAction: 'add' as const, errors: {'1': 'Refused'}};
    const deleted = {transactionID: '71', reportID: HARBOR_CHAT};
    await Lodex.multiSet({transactions_70: refused, transactions_71: deleted, [`reportNextStep_${HARBOR_CHAT}`]: {type: 'neutral'}});
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    expect(getTransaction('70')?.errors).toEqual(refused.errors);
    expect([getTransaction('71'), Lodex.getCached(`reportNextStep_${HARBOR_CHAT}`)]).toEqual([undefined, undefined]);
});

test('an expense that has left a report which is gone is no longer on hold, though a draft still stands there', async () => {
    const violations = 'transactionViolations_420000000000000301';
    // The service has no violation for this expense, so the hold written below exists in the
    // client alone.
    getService().world.change((change) => change.set(violations, null));
    await Lodex.multiSet({report_72: {reportID: '72'}, reportDraftComment_72: 'Typed', [violations]: [{name: 'hold', type: 'violation'}]});
    await Lodex.merge('transactions_420000000000000301', {reportID: '72'});
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    // The draft keeps report 72 in the store, but that must not keep the hold on an expense that
    // the service places elsewhere.
    expect([getReport('72')?.reportID, Lodex.getCached(violations)]).toEqual(['72', undefined]);
});

test('a refusal to begin a chat is forgotten once the service has that chat', async () => {
    // The error is merged into a chat that the service already has, so loading everything
    // contradicts it.
    await Lodex.merge(`report_${PRIYA_CHAT}`, {errorFields: {createChat: {'1': 'Refused'}}});
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    expect(getReport(PRIYA_CHAT)?.errorFields?.createChat).toBeUndefined();
});

test('who comes back with a new account after closing theirs is the only one known by their address', async () => {
    const {service, world} = getService();
    world.change((change) => service.accounts.freeLogin(change, loginOf('noor')));
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    const known = Object.values(Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST) ?? {});
    // Nobody signs up again here, so once the address is free no person at all may be left with
    // it.
    expect(known.filter((person) => person?.login === loginOf('noor'))).toEqual([]);
});

test('a page that answers late takes back nothing of a change that was too much to tell', async () => {
    const {faults, journal} = getService();
    // Held before the page is asked for, so that its answer comes after the rename that follows.
    const answer = faults.hold('OpenWorkspace');
    openWorkspace(HARBOR);
    // The rename may only begin once the service has received the request for the page.
    await vi.waitUntil(() => journal.of('OpenWorkspace').length > 0);
    const tell = tellNothing();
    updateGeneralSettings(HARBOR, 'Pine & Harbor', 'USD');
    // Waits for the queue of writes alone, since the page is still held and has no answer yet.
    await waitForIdle();
    tell.mockRestore();
    answer();
    await untilAnswered();
    expect(getPolicy(HARBOR)?.name).toBe('Pine & Harbor');
});

test('the entries of a chat go with it', async () => {
    // These entries belong to a chat without a report, both here and at the service.
    await Lodex.merge('reportActions_7', {'1': {reportActionID: '1', actionName: 'ADDCOMMENT', created: '2026-01-01 00:00:00.000'}});
    await Lodex.set('reportActionsPages_7', [['1']]);
    await applyNews({updates: (await loadAll()).lodexData ?? [], isForAnother: () => false});
    // Reads the store itself and looks at the ends of the keys, so the entries and their pages are
    // both covered.
    expect([...(await readStore()).keys()].filter((key) => key.endsWith('_7'))).toEqual([]);
});

test('an answer that is older than what has been heard since takes none of that away, not even for a moment', async () => {
    // Taken before 'Later' is created, so this answer does not know the category.
    const answer = await loadAll();
    createPolicyCategory(HARBOR, 'Later');
    await untilAnswered();
    const isThere = new Set<boolean>();
    const connection = Lodex.connectWithoutView({
        key: `policyCategories_${HARBOR}`,
        // A single call without 'Later' would add false, and the set would no longer be just true.
        // Looking at the end state alone would miss a category that goes and comes back.
        callback: (known) => void isThere.add(!!known && 'Later' in known),
    });
    await takeAnswer({command: 'OpenApp'}, answer, {isForAnother: noteAccount()});
    Lodex.disconnect(connection);
    expect([...isThere]).toEqual([true]);
});

// In the second row the client stands at 1,000,000 while the reply follows 1,000,001. One update
// is missing between them, so the reply has to wait until that has been fetched.
test.each([
    ['what was missing', fetchPendingUpdates],
    [
        'a reply that has waited for what was missing',
        () =>
            takeAnswer(
                {command: 'AddComment'},
                {
                    previousUpdateID: 1_000_001,
                    lastUpdateID: 1_000_002,
                    lodexData: [{lodexMethod: 'merge', key: `policyCategories_${HARBOR}`, value: {'Of somebody else': null}}],
                },
                {isForAnother: noteAccount()},
            ),
    ],
])('an answer that comes after a change of the account is left alone: %s', async (_name, fetchAnswer) => {
    // The row before has ended with the session of `PRIYA`, so each row begins by making it that
    // of `ILSE`.
    await Lodex.merge(LODEXKEYS.SESSION, {accountID: ILSE.accountID});
    await Lodex.merge(`policyCategories_${HARBOR}`, {'Of somebody else': {name: 'Of somebody else', enabled: true}});
    // The service does not know this number, and answers with everything.
    await Lodex.set(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT, 1_000_000);
    const {faults, journal} = getService();
    journal.clear();
    const answer = faults.hold('GetMissingLodexMessages');
    const fetched = fetchAnswer();
    await vi.waitUntil(() => journal.entries.length > 0);
    // The account changes while the answer is held, after it was asked for in the name of the one
    // before.
    await Lodex.merge(LODEXKEYS.SESSION, {accountID: PRIYA});
    answer();
    await fetched;
    // Either answer would have taken the category away: the first because everything loaded anew
    // lacks it, the second because it merges null over it.
    expect(Object.keys(categories())).toContain('Of somebody else');
});

test('what the refusal of a write of an earlier version puts back is gone once everything has been loaded anew', async () => {
    const {transactionID, merchant} = Object.values(Lodex.getCached('transactions_') ?? {})[0] ?? assert.fail();
    const putBack = [{lodexMethod: 'merge' as const, key: `transactions_${transactionID}`, value: {merchant: 'Of the first edit'}}];
    const {faults, journal} = getService();
    const {lastUpdateID} = await loadAll();
    const answer = faults.hold('UpdateMoneyRequestMerchant');
    // Puts a write into the stored queue by hand, as if an earlier run had left it. It brings its
    // own `failureData`, which a refusal merges into the expense.
    await Lodex.modify(LODEXKEYS.PERSISTED_REQUESTS, () => [
        {command: 'UpdateMoneyRequestMerchant', data: {apiRequestType: 'write' as const}, writeID: 'old', failureData: putBack},
    ]);
    // The client may have begun to send it before it asks for what it has missed. Without an ID the service refuses it.
    await vi.waitUntil(() => journal.of('UpdateMoneyRequestMerchant').length > 0);
    // Asked for while the write is still held, so the refusal and its old merchant arrive in the
    // middle of the reconnect.
    reconnectApp(Number(lastUpdateID));
    answer();
    await untilAnswered();
    // If the write had been accepted, `failureData` would not have been used and the next line
    // would prove nothing.
    expect(journal.of('UpdateMoneyRequestMerchant').at(-1)?.jsonCode).not.toBe(200);
    expect(getTransaction(transactionID)?.merchant).toBe(merchant);
});

test('an account that could not be loaded is asked for as a whole, also once something has been heard of it', async () => {
    await Lodex.merge(LODEXKEYS.SESSION, {accountID: ILSE.accountID});
    // Only `OpenApp` fails; the category below can still be created and answered.
    const recover = getService().faults.fail({status: 502}, {command: 'OpenApp'});
    await clearLodexAndResetApp();
    // The dialog shows that loading has really failed, so the fault may end here.
    await vi.waitUntil(() => Lodex.getCached(LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN));
    recover();
    createPolicyCategory(HARBOR, 'Heard of first');
    await untilAnswered();
    // The stored number now comes from the answer about one category and not from a full load.
    // Asking only for what follows it would leave out the workspace, which the last line expects.
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
    expect(getPolicy(HARBOR)).toBeDefined();
});
