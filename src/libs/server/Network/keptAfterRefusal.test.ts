// @vitest-environment node
import {assert, beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {createRequestedExpense} from '@src/libs/actions/expenses/create';
import {updateMoneyRequestMerchant} from '@src/libs/actions/expenses/edit';
import {putOnHold} from '@src/libs/actions/expenses/hold';
import {replaceReceipt} from '@src/libs/actions/expenses/receipts';
import {returnRefusedTexts} from '@src/libs/actions/interface/FormActions';
import {addActions, addPolicyReport, editReportComment, inviteToRoom, openReport} from '@src/libs/actions/reports/ReportChatActions';
import {createTask, editTask} from '@src/libs/actions/reports/Task';
import {
    addMembersToWorkspace,
    createPolicyCategory,
    createWorkspace,
    setPolicyCategoryGLCode,
    updateGeneralSettings,
} from '@src/libs/actions/workspaces';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {generateAccountID} from '@src/libs/people/PersonalDetailsUtils';
import {buildOptimisticChatReport, getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import {attachUpdates} from '@src/libs/server/API';
import {TestClient} from '../../../../service/TestClient';
import {getService, ILSE, startSignedInClient, untilShown} from '../../../../tests/signedInClient';
import {setIsOffline} from './networkState';

const HARBOR = '7A10C0FFEE0D1E01';
const CHAT = '4100000000000006';
const WORKSPACE_CHAT = '4100000000000005';
const EXPENSE = '420000000000020001';
const {FORMS} = LODEXKEYS;

beforeAll(async () => (await startSignedInClient()).stop);

/**
 * With a name the comment also carries a file of that name, without one only the text. The report
 * ID may be undefined because the entry of an expense is looked up and may have none.
 */
const say = (reportID: string | undefined, text: string, name?: string) => {
    const uri = `blob:client/${name}`;
    return addActions(
        reportID,
        reportID,
        CONST.DEFAULT_TIME_ZONE,
        text,
        name ? Object.assign(new File(['picture'], name), {uri}) : undefined,
    );
};
/**
 * Built once and not within a step, since several steps need the same report ID: one creates the
 * room, the later ones write and invite into it. The chat below is used in the same way.
 */
const room = buildOptimisticChatReport({participantList: [ILSE.accountID], chatType: 'policyRoom', reportName: '#pier', policyID: HARBOR});
const chat = buildOptimisticChatReport({participantList: [ILSE.accountID, generateAccountID('kim@elsewhere.example')]});
/**
 * The client makes up the ID of the expense when it is created, so later steps look for it by its
 * merchant. If an earlier step has left nothing, this fails at once instead of passing undefined
 * on.
 */
const findExpense = () =>
    Object.values(Lodex.getCached('transactions_') ?? {}).find((expense) => expense?.merchant === 'Kiosk') ?? assert.fail();
const findTask = () =>
    Object.values(Lodex.getCached('report_') ?? {}).find((report) => report?.reportName === 'Paint the boat') ?? assert.fail();
/**
 * Filled by the step that creates the workspace. The steps after it read it when they run, so they
 * must stay behind that one.
 */
let policyID = '';

/** Each with what it leaves to be found. What comes later is about what came before, and so is refused with it. */
const STEPS: ReadonlyArray<[entered: string[], enter: () => unknown]> = [
    [[], () => say(CHAT, 'First word')],
    [
        ['Second word'],
        () =>
            editReportComment(
                getReport(CHAT),
                Object.values(getAllReportActions(CHAT)).find((action) => action.isOptimisticAction),
                'Second word',
            ),
    ],
    [['Our sign', 'keptFile_sign.png'], () => say(CHAT, 'Our sign', 'sign.png')],
    [
        ['Kiosk'],
        () =>
            createRequestedExpense({
                participantParams: {participant: {reportID: WORKSPACE_CHAT, isPolicyExpenseChat: true}},
                transactionParams: {merchant: 'Kiosk', amount: 500, currency: 'USD', created: '2026-12-01'},
            }),
    ],
    [['For the fair', 'keptFile_fair.png'], () => say(findExpenseEntry(findExpense())?.childReportID, 'For the fair', 'fair.png')],
    [
        ['keptFile_bill.png'],
        () =>
            replaceReceipt({
                transactionID: findExpense().transactionID,
                file: new File(['bill'], 'bill.png'),
                source: 'blob:client/bill.png',
            }),
    ],
    [
        ['Not yet'],
        () =>
            attachUpdates(returnRefusedTexts(FORMS.MONEY_REQUEST_HOLD_FORM, ['1'], {comment: 'Not yet', refusedOver: {comment: ''}}), () =>
                putOnHold(findExpense().transactionID, 'Not yet'),
            ),
    ],
    [
        ['Pier shop'],
        () =>
            attachUpdates(
                returnRefusedTexts(FORMS.MONEY_REQUEST_MERCHANT_FORM, ['1'], {merchant: 'Pier shop', refusedOver: {merchant: ''}}),
                () => updateMoneyRequestMerchant(EXPENSE, undefined, 'Pier shop'),
            ),
    ],
    [['Paint the boat'], () => createTask({title: 'Paint the boat', shareDestination: CHAT})],
    [['In blue'], () => editTask(findTask(), {description: 'In blue'})],
    [['Or green'], () => say(findTask().reportID, 'Or green')],
    [[], () => ({policyID} = createWorkspace({policyName: 'Boats'}))],
    [['Boats and more'], () => updateGeneralSettings(policyID, 'Boats and more', 'EUR')],
    [['Varnish'], () => createPolicyCategory(policyID, 'Varnish')],
    [['GL-77'], () => setPolicyCategoryGLCode(policyID, 'Varnish', 'GL-77')],
    [['nora@elsewhere.example'], () => addMembersToWorkspace({'nora@elsewhere.example': 77}, '', policyID, [], 'user')],
    [['#pier'], () => addPolicyReport(room)],
    [['Welcome aboard'], () => say(room.reportID, 'Welcome aboard')],
    [['guest@elsewhere.example'], () => inviteToRoom(room.reportID, {'guest@elsewhere.example': 78})],
    [['kim@elsewhere.example'], () => openReport(chat.reportID, '', ['kim@elsewhere.example'], chat)],
    [['Hello Kim'], () => say(chat.reportID, 'Hello Kim')],
];

/** The client as it is after a restart: what was in memory is gone. */
async function restart() {
    // Without this the imports below would give the modules that are loaded already, with their
    // queue and cache still in memory. The functions imported at the top of the file go on
    // belonging to the old client.
    vi.resetModules();
    const {default: store} = await import('@lodex');
    const {storeOptions} = await import('@src/setup/storeOptions');
    const {startAPI} = await import('@src/libs/server/API/start');
    const {startSession} = await import('@src/libs/actions/people/startSession');
    const {isReady} = await import('@src/libs/server/ActiveClientManager');
    const {WITHOUT_SCREENS} = await import('../../../../tests/withoutScreens');
    // The store has to be set up before the API starts, which works with it.
    store.init(storeOptions);
    startAPI({...startSession(), ...WITHOUT_SCREENS});
    // Only after the keys are known and this client is ready can the test go on with what the last
    // session left.
    await store.getAllKeys();
    await isReady();
    // One object with the functions of the new client, so that the test does not call those of the
    // old one by mistake.
    return {
        store,
        ...(await import('./networkState')),
        ...(await import('./SequentialQueue')),
        ...(await import('./setAside')),
        ...(await import('@src/libs/actions/people/Session/resetToSignedOutState')),
        ...(await import('@src/libs/actions/platform/App')),
    };
}

test('whatever was entered is there after it was refused, with all that it was about, also in the next session', async () => {
    // Keeps every write waiting, so that each step builds on things the service has never heard
    // of.
    await setIsOffline(true);
    for (const [, enter] of STEPS) {
        await enter();
        // The next step may look for what this one has made, as `findTask` does, so it must be in
        // the store by then.
        await untilShown();
    }
    const {store, waitForIdle, ...client} = await restart();
    // Gives the entered texts that are in no record any more. Keys that start with 'network' do
    // not count, so a text found only there is lost.
    const findLost = async () => {
        const records = [...(await store.getAllKeys())]
            .filter((key) => !key.startsWith('network'))
            .map((key) => [key, store.getCached(key as never)]);
        const text = JSON.stringify(records);
        // A plain search in the text of keys and values, so 'keptFile_sign.png' counts wherever it
        // stands. Steps with an empty list are not looked for: 'First word', for one, is replaced
        // by 'Second word' in the step after it.
        return STEPS.flatMap(([entered]) => entered).filter((part) => !text.includes(part));
    };
    // No command and no number of times is given, so the refusals last until `stopRefusing` is
    // called, after the queue has run empty.
    const stopRefusing = getService().faults.fail({jsonCode: 403});
    await client.setIsOffline(false);
    await waitForIdle();
    stopRefusing();
    // If the service had taken the comments, finding their texts below would prove nothing about
    // refusals.
    expect(getService().journal.of('AddComment'), 'none has been accepted').toEqual([]);
    expect(await findLost()).toEqual([]);

    // Must come before the sign-out, which clears the account's records from the store.
    await client.setWritesAside();
    await client.resetToSignedOutState();
    // Shows that the sign-out has really removed the expense. Otherwise the last check could pass
    // without anything having been brought back.
    expect(await findLost()).toContain('Kiosk');
    const {authToken} = await TestClient.signIn(getService(), ILSE.login);
    // Puts the new session in directly, as there are no screens to sign in through. It has the
    // same account ID as before, so what was set aside finds its author again.
    await store.set(LODEXKEYS.SESSION, {authToken, accountID: ILSE.accountID, email: ILSE.login});
    await client.openApp();
    await waitForIdle();
    // Refusals have stopped by now, so a text may be found as an accepted change or as something
    // handed back; either way none may be missing.
    expect(await findLost()).toEqual([]);
});
