// @vitest-environment node
import {assert, beforeAll, expect, test} from 'vitest';
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {putOnHold} from '@src/libs/actions/expenses/hold';
import {moveExpensesToReport} from '@src/libs/actions/expenses/moveExpensesToReport';
import {initSplitExpenseItemData, updateSplitTransactions} from '@src/libs/actions/expenses/split';
import {submitReport} from '@src/libs/actions/expenses/workflow';
import {returnRefusedTexts} from '@src/libs/actions/interface/FormActions';
import {openApp} from '@src/libs/actions/platform/App';
import {addActions, editReportComment, leaveRoom, openReport} from '@src/libs/actions/reports/ReportChatActions';
import {
    createPolicyCategory,
    createWorkspace,
    enablePolicyTaxes,
    renamePolicyCategory,
    setPolicyCategoryApprover,
    setForeignCurrencyDefault,
    setPolicyTaxCode,
    setWorkspaceCategoryEnabled,
    updateGeneralSettings,
} from '@src/libs/actions/workspaces';
import {getReportTransactions, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getReportActionMessage} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {rewrite} from '@src/libs/server/Network/PersistedRequests';
import {fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {TestClient} from '../../../../service/TestClient';
import {getService, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {expectWholeAction, testWholeActions} from '../../../../tests/wholeAction';
import {attachUpdates, dismissError, optimisticMerge, write} from '.';

const HARBOR = '7A10C0FFEE0D1E01';
const CHAT = '4100000000000006';
const POLICY = `policy_${HARBOR}` as const;
const CATEGORIES = `policyCategories_${HARBOR}` as const;

// Vitest runs a function returned from beforeAll as the teardown, so the client stops after the
// last test. One client and one store serve all the tests here, and what a test leaves behind is
// seen by the next.
beforeAll(async () => (await startSignedInClient()).stop);

const rename = (name: string) => updateGeneralSettings(HARBOR, name, Lodex.getCached(POLICY)?.outputCurrency ?? '');
/**
 * Sends the same parameters whatever lists it is given. That makes it a carrier for any store
 * change a test needs, without an action of its own for it.
 */
const pin = (updates = optimisticMerge(`report_${CHAT}`, {isPinned: true})) =>
    write(WRITE_COMMANDS.TOGGLE_PINNED_CHAT, {reportID: CHAT, pinnedValue: true}, updates);

/**
 * Collects the steps as waiting writes while offline, then lets them go together. The first
 * requests to leave, as many as `refusals` says, are answered with 403. Tests that arm their own
 * faults for a command pass 0.
 */
async function sendTogether(steps: ReadonlyArray<() => void>, refusals: number) {
    await setIsOffline(true);
    for (const step of steps) {
        step();
        // The next step must build on what this one has shown; otherwise a second change would
        // take its old value from before the first.
        await untilShown();
    }
    getService().faults.fail({jsonCode: 403}, {times: refusals});
    await setIsOffline(false);
    await untilAnswered();
}

// Each dismissal has to name the place where the error lands: a field of the workspace for the
// name, but the path of the record itself for the new category.
testWholeActions([
    {name: 'renaming a workspace', run: () => rename('Pine'), dismiss: () => dismissError(POLICY, {fields: ['name']})},
    {name: 'adding a category', run: () => createPolicyCategory(HARBOR, 'Ink'), dismiss: () => dismissError(CATEGORIES, {path: ['Ink']})},
]);

// The second rename starts from B, which never stood. If each refusal simply put back the value
// its own write had found, the name would end on B instead of the one read here before both.
test('a field that goes from A to B to C ends on A when both changes are refused', async () => {
    const name = Lodex.getCached(POLICY)?.name;
    await sendTogether([() => rename('B'), () => rename('C')], 2);
    expect(Lodex.getCached(POLICY)).toMatchObject({name, errorFields: {name: expect.any(Object)}});
});

test('a refused change goes back to the last one that was accepted, not to what an earlier refusal put back', async () => {
    const {faults} = getService();
    const describe = (description: string) => () => void pin(optimisticMerge(`report_${CHAT}`, {description}));
    // Arms one answer for each of the three writes, in order: B gets 403, C gets 200 and D gets
    // 403. D's refusal must therefore end on C, neither on B nor on the description from before
    // the test.
    for (const jsonCode of [403, 200, 403]) {
        faults.fail({jsonCode}, {command: WRITE_COMMANDS.TOGGLE_PINNED_CHAT, times: 1});
    }
    await sendTogether([describe('B'), describe('C'), describe('D')], 0);
    expect(Lodex.getCached(`report_${CHAT}`)?.description).toBe('C');
});

// The hold and the move are accepted and only the submission fails. Undoing the submission must
// not cut down the expense that the move has just brought in, so its amount and merchant are
// compared with those read at the start.
test('a refused submission leaves a held expense whole that has just come to the report', async () => {
    const [officeMove, transactionID] = ['4200000000000002', '420000000000020002'];
    const before = getTransaction(transactionID);
    getService().faults.fail({jsonCode: 403}, {command: WRITE_COMMANDS.SUBMIT_REPORT, times: 1});
    // The reports are looked up inside the steps, so the submission sees the report as the move
    // has left it.
    const steps = [
        () => putOnHold(transactionID, 'Wait'),
        () => moveExpensesToReport([transactionID], getReport(officeMove)),
        () => submitReport(getReport(officeMove)),
    ];
    await sendTogether(steps, 0);
    expect(getTransaction(transactionID)).toMatchObject({reportID: officeMove, amount: before?.amount, merchant: before?.merchant});
});

test('the parts of an expense that was split after a refused move stand in one report only', async () => {
    const [from, to] = ['4200000000000200', '4200000000000003'];
    // The default runs only when the report has no expense, and then ends the test there instead
    // of letting it go on with undefined.
    const [expense = assert.fail()] = getReportTransactions(from);
    const {transactionID} = expense;
    getService().faults.fail({jsonCode: 403}, {command: WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT, times: 1});
    const entries = Object.keys(getAllReportActions(to));
    const splitMoved = () => {
        // One part gets 100 and the other the rest, so 2500 would become 100 and 2400. Their IDs
        // are 770 and 771, which the check below looks for.
        const splitExpenses = [100, Math.abs(expense.amount) - 100].map((amount, index) =>
            initSplitExpenseItemData(getTransaction(transactionID), {transactionID: `77${index}`, amount}),
        );
        updateSplitTransactions({transactionData: {reportID: to, originalTransactionID: transactionID, splitExpenses}});
    };
    await sendTogether([() => moveExpensesToReport([transactionID], getReport(to)), splitMoved], 0);
    // The split was made while the expense stood in the new report and names that report, yet the
    // move was refused. Both parts must follow the expense back, and the new report must keep
    // exactly the actions it had before.
    expect(getReportTransactions(from).map((part) => part.transactionID)).toEqual(expect.arrayContaining(['770', '771']));
    expect(Object.keys(getAllReportActions(to)).toSorted()).toEqual(entries.toSorted());
});

test('a refused text stays away from a field where another is being typed', async () => {
    const {WORKSPACE_SETTINGS_FORM: form, WORKSPACE_SETTINGS_FORM_DRAFT: draft} = LODEXKEYS.FORMS;
    const refused = returnRefusedTexts(form, ['Name'], {name: 'Old', refusedOver: {name: 'Pine'}});
    // Typing is a plain merge into the draft and no request, so the single refusal meets the
    // rename alone. The returned 'Old' must then give way to 'New', which is already in the field.
    const type = () => void Lodex.merge(draft, {Name: {name: 'New'}});
    await sendTogether([() => attachUpdates(refused, () => rename('Old')), type], 1);
    expect(Lodex.getCached(draft)).toEqual({Name: {name: 'New'}});
});

test('a refused text is offered whatever its field goes back to, unless that was known when it was typed', async () => {
    const {WORKSPACE_SETTINGS_FORM: form, WORKSPACE_SETTINGS_FORM_DRAFT: draft} = LODEXKEYS.FORMS;
    // Uses the typed text as the field's name too, so that the two drafts lie side by side and
    // neither hides the other.
    const saveFromForm = (typed: string, before: string) => () =>
        attachUpdates(returnRefusedTexts(form, [typed], {name: typed, refusedOver: {name: before}}), () => rename(typed));
    // Drops the draft that the test before has left, since the whole record is compared below.
    await Lodex.set(draft, null);
    await sendTogether([saveFromForm('B', 'A'), saveFromForm('C', 'B')], 2);
    // B keeps the value it was typed over. C was typed over B, which was refused as well, so
    // nothing is left in its refusedOver.
    expect(Lodex.getCached(draft)).toEqual({B: {name: 'B', refusedOver: {name: 'A'}}, C: {name: 'C', refusedOver: {}}});
});

test('a record whose creation and change are both refused shows both, and goes with its error', async () => {
    await sendTogether([() => createPolicyCategory(HARBOR, 'Glue'), () => setWorkspaceCategoryEnabled(HARBOR, ['Glue'], false)], 2);
    // The service has never accepted the category, so there is no earlier state to return to. It
    // stays visible as an addition, together with the later change.
    expect(Lodex.getCached(CATEGORIES)?.Glue).toMatchObject({pendingAction: 'add', enabled: false});
    // A failure list need not name all that the write has changed.
    const limit = mergeUpdate(CATEGORIES, {Glue: {maxExpenseAmount: 500}});
    const failureData = [mergeUpdate(CATEGORIES, {Glue: {errors: {1: 'refused'}}})];
    // The failure list names only the error and leaves out the limit. The limit of 500 is still
    // expected to stay, because the record it belongs to is itself only a refused addition.
    await sendTogether([() => void pin({optimisticData: [limit], successData: [], failureData})], 1);
    expect(Lodex.getCached(CATEGORIES)?.Glue).toMatchObject({maxExpenseAmount: 500, pendingAction: 'add'});
    await sendTogether([() => setWorkspaceCategoryEnabled(HARBOR, ['Glue'], true)], 1);
    // Dismissing at the path of the record takes away the category with all that the refused
    // writes have put on it, not just the latest error.
    dismissError(CATEGORIES, {path: ['Glue']});
    await untilShown();
    expect(Lodex.getCached(CATEGORIES)).not.toHaveProperty('Glue');
});

// The new category adds its own creation as a first step, so three writes are refused there and
// two for the known one.
test.each([
    ['new', 'Pens', [() => createPolicyCategory(HARBOR, 'Pens')]],
    ['known', 'Advertising', []],
])('a %s category that was renamed and then changed, all in vain, has its old name only', async (_kind, name, begin) => {
    const names = Object.keys(Lodex.getCached(CATEGORIES) ?? {});
    const steps = [
        ...begin,
        () => renamePolicyCategory(HARBOR, name, 'Later'),
        () => setWorkspaceCategoryEnabled(HARBOR, ['Later'], false),
    ];
    await sendTogether(steps, steps.length);
    // The set covers both rows: 'Advertising' is already among the names and adds nothing, while
    // 'Pens' adds one. 'Later' may remain in neither case.
    expect(Object.keys(Lodex.getCached(CATEGORIES) ?? {}).toSorted()).toEqual([...new Set([...names, name])].toSorted());
    expect(Lodex.getCached(CATEGORIES)?.[name]).toMatchObject({enabled: true, errors: expect.any(Object)});
});

// The last value of a row is how many requests are refused. The second row marks the waiting
// requests as rollbacks before the edit, which stands for a message already on its way, and there
// both the message and its edit must fail.
test.each([
    ['before it leaves', [], 1],
    ['on its way', [() => void rewrite((request) => ({...request, isRollback: true}))], 2],
])('the new words of a message that was edited %s stand there once when it is refused', async (_when, leave, refusals) => {
    // Finds the messages that carry an error or still wait. The edit takes the first of them, so a
    // leftover from an earlier row would be edited instead.
    const find = () => Object.values(getAllReportActions(CHAT)).filter(({errors, pendingAction}) => errors ?? pendingAction);
    const steps = [
        () => void addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, 'First words'),
        ...leave,
        () => editReportComment(getReport(CHAT), find()[0], 'Second words'),
    ];
    await sendTogether(steps, refusals);
    // Loading the app again checks that the refused message survives fresh data from the service
    // and does not appear twice.
    await openApp();
    await untilAnswered();
    expect(find().map((action) => getReportActionMessage(action)?.html)).toEqual(['Second words']);
    expect(Lodex.getCached(`reportActionsDrafts_${CHAT}`)).toBeUndefined();
    // Removes the message, because the next row looks through the same chat.
    await Lodex.merge(`reportActions_${CHAT}`, {[find()[0]?.reportActionID ?? '']: null});
});

test('what was changed in a new workspace is there when the service refuses both', async () => {
    let policyID = '';
    await sendTogether(
        [
            () => {
                // The ID is known only once this step has run. The next step reads the variable
                // when it is called, not when the list is built.
                ({policyID} = createWorkspace({policyName: 'Alpha'}));
            },
            () => updateGeneralSettings(policyID, 'Beta', 'EUR'),
        ],
        2,
    );
    expect(Lodex.getCached(`policy_${policyID}`)).toMatchObject({name: 'Beta', outputCurrency: 'EUR', errors: expect.any(Object)});
});

test('a refusal puts nothing old over what others have changed meanwhile', async () => {
    const [room, name] = ['4100000000000002', '#renamed'];
    openReport(room);
    // The room has to be loaded before the client goes offline, so that leaving it has a full
    // record to change.
    await untilAnswered();
    const phone = await TestClient.signIn(getService(), 'ilse@harborandpine.studio');
    await setIsOffline(true);
    leaveRoom(room);
    await phone.send('UpdatePolicyRoomName', {reportID: room, policyRoomName: name});
    await phone.send('AddComment', {reportID: room, reportActionID: '12345', reportComment: 'News'});
    // Brings in the new name and the comment from the other client while the leaving still waits.
    // The refusal comes after them, so putting back the whole room as it was before leaving would
    // wipe out both.
    await fetchPendingUpdates();
    getService().faults.fail({jsonCode: 403}, {command: WRITE_COMMANDS.LEAVE_ROOM, times: 1});
    await setIsOffline(false);
    await untilAnswered();
    expect(getReport(room)).toMatchObject({reportName: name, lastMessageText: 'News'});
});

test('an error shows where the record was absent, and dismissing it leaves nothing', async () => {
    const config = {connections: {xero: {config: {tenantID: '7'}}}};
    const path = ['connections', 'xero', 'config'];
    await sendTogether([() => void pin(optimisticMerge(POLICY, config, {path, pendingFields: ['tenant'], error: 'wrong'}))], 1);
    // The refused tenantID is gone, but the parents remain because the error needs a place to
    // stand. Once it is dismissed, the emptied levels must go as well, up to `connections`.
    expect(Lodex.getCached(POLICY)?.connections).toEqual({xero: {config: {pendingFields: {}, errorFields: {tenant: expect.any(Object)}}}});
    dismissError(POLICY, {path, fields: ['tenant']});
    await untilShown();
    expect(Lodex.getCached(POLICY)?.connections).toBeUndefined();
});

// Both writes change the same list of rules. Putting back the old list would lose the accepted
// rename, and keeping the list that the rename wrote would keep the refused approver. The length
// checks the one, the new name the other.
test('a refused approver does not come back with the rules that a later write has changed', async () => {
    const getRules = () => Lodex.getCached(POLICY)?.rules?.approvalRules ?? [];
    const [first = '', second = ''] = Object.keys(Lodex.getCached(CATEGORIES) ?? {});
    setPolicyCategoryApprover(HARBOR, second, 'priya@harborandpine.studio');
    await untilAnswered();
    const before = getRules().length;
    await sendTogether(
        [
            () => setPolicyCategoryApprover(HARBOR, first, 'tomas@harborandpine.studio'),
            () => renamePolicyCategory(HARBOR, second, 'Renamed'),
        ],
        1,
    );
    expect(getRules()).toHaveLength(before);
    expect(JSON.stringify(getRules())).toContain('Renamed');
});

test('features switched on and off in a workspace that waits itself leave it as it was', async () => {
    await setIsOffline(true);
    const {policyID} = createWorkspace({policyName: 'On the train'});
    await untilShown();
    const before = Lodex.getCached(`policy_${policyID}`);
    enablePolicyTaxes(policyID, true);
    await untilShown();
    enablePolicyTaxes(policyID, false);
    await untilShown();
    // Compares the whole record, so a leftover pending mark or an empty object from the two
    // switches would fail here too.
    expect(Lodex.getCached(`policy_${policyID}`)).toEqual(before);
    await setIsOffline(false);
    await untilAnswered();
    expect(Lodex.getCached(`policy_${policyID}`)).toMatchObject({name: 'On the train'});
});

test('a refused choice does not come back with what a later write has made of it', async () => {
    const readDefault = () => Lodex.getCached(POLICY)?.taxRates?.foreignTaxDefault;
    // Takes any tax code that is not the default now, so that the first step really changes
    // something.
    const [before, other = ''] = [
        readDefault(),
        Object.keys(Lodex.getCached(POLICY)?.taxRates?.taxes ?? {}).find((code) => code !== readDefault()),
    ];
    // Only the first write is refused. The accepted one gives the chosen code a new name, so the
    // default may no longer read as the refused write left it, and must still return to the old
    // value.
    await sendTogether([() => setForeignCurrencyDefault(HARBOR, other), () => setPolicyTaxCode(HARBOR, other, 'NEW')], 1);
    expect(readDefault()).toBe(before);
});

// Checks the checker: each row breaks one rule and must be rejected with the complaint in its
// first column. In turn, the refusal shows no error, the failure list is empty, the pending mark
// is never cleared, and a description is shown that the parameters don't send.
test.each([
    ['an error shows', () => pin(), false],
    ['as before', () => pin({...optimisticMerge(`report_${CHAT}`, {isPinned: true}), failureData: []}), true],
    ['no mark', () => pin({...optimisticMerge(`report_${CHAT}`, {}, {pendingFields: ['isPinned']}), successData: []}), true],
    ['next start', () => pin(optimisticMerge(`report_${CHAT}`, {description: 'Only here'})), true],
])('an action that is not whole is found out: %s', async (complaint, run, isSilent) => {
    await expect(expectWholeAction({name: complaint, as: 'priya', run, isSilent})).rejects.toThrow(complaint);
});
