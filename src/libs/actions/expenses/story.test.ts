// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {putOnHold} from '@src/libs/actions/expenses/hold';
import {payMoneyRequest} from '@src/libs/actions/expenses/pay';
import {approveMoneyRequest, submitReport} from '@src/libs/actions/expenses/workflow';
import {getNextStepHtml} from '@src/libs/expenses/NextStepBuilder';
import {getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {TestClient} from '../../../../service/TestClient';
import {
    getService,
    loginOf,
    startClient,
    startTestService,
    switchPerson,
    untilAnswered,
    untilShown,
} from '../../../../tests/signedInClient';

const HARBOR = '7A10C0FFEE0D1E01';
const [TOMAS, OMAR] = [5103, 5112];

// The returned `stop` is run by Vitest as the teardown after all tests.
beforeAll(async () => (await startTestService()).stop);

/**
 * What a person sees of a report, in a form that can be compared between clients. Merchants and
 * entries are sorted, so the order in which they reached the store makes no difference.
 */
const read = (reportID: string) => ({
    total: getReport(reportID)?.total,
    status: getReport(reportID)?.statusNum,
    merchants: getReportTransactions(reportID)
        .map(({merchant}) => merchant)
        .sort(),
    entries: Object.values(getAllReportActions(reportID))
        .map(({actionName}) => actionName)
        .sort(),
    step: Lodex.getCached(`reportNextStep_${reportID}`),
});
const stepOf = (reportID: string) => getNextStepHtml(read(reportID).step);

/** A client with modules of its own, which stays offline for ever: all that the next one has of it is what it has stored. */
async function createOfflineInAnotherProcess(amounts: Record<string, number>) {
    // From here on, dynamic imports load fresh modules with their own state. The static imports at
    // the top keep the instances that the test itself uses, so everything this client needs must
    // be imported below this line.
    vi.resetModules();
    const {default: store} = await import('@lodex');
    const {createRequestedExpense} = await import('./create');
    const {openApp} = await import('@src/libs/actions/platform/App');
    const {getPolicyExpenseChat} = await import('@src/libs/reports/ReportUtils');
    const {startRoad} = await import('@src/libs/server/API/start');
    const {storeOptions} = await import('@src/setup/storeOptions');
    const {waitForIdle} = await import('@src/libs/server/Network/SequentialQueue');
    const {authToken} = await TestClient.signIn(getService(), loginOf('omar'));
    store.init(storeOptions);
    // Clears the store before the session is set, since the other way round would wipe the session
    // too.
    await store.clear();
    await store.set(LODEXKEYS.SESSION, {authToken, accountID: OMAR, email: loginOf('omar')});
    startRoad();
    // The app data has to arrive while the client is still online: the workspace chat is looked up
    // in it below.
    await openApp();
    await waitForIdle();
    await store.merge(LODEXKEYS.NETWORK, {isOffline: true});

    const participant = {reportID: getPolicyExpenseChat(OMAR, HARBOR)?.reportID, isPolicyExpenseChat: true};
    const fields = {currency: 'USD', created: new Date().toISOString().slice(0, 10), category: 'Ground transport'};
    let reportID = '';
    for (const [merchant, amount] of Object.entries(amounts)) {
        const transactionParams = {...fields, merchant, amount};
        // Each expense returns the report it landed on. The last ID stands for all three, which
        // the test confirms by the total.
        reportID = createRequestedExpense({participantParams: {participant}, transactionParams}).iouReport?.reportID ?? '';
        await untilShown();
    }
    // One stored request for each expense. The number goes with the three amounts that the test
    // passes in and has to change with them.
    await vi.waitUntil(() => store.getCached(LODEXKEYS.PERSISTED_REQUESTS)?.length === 3);
    // Writes reach the disk in order, so with this one all are there.
    await store.set(LODEXKEYS.ACTIVE_CLIENTS, []);
    return reportID;
}

test('three expenses go from a member who is offline and restarts through the approver to the payer, and all three see the same', async () => {
    const employeeList = {
        'omar@harborandpine.studio': {submitsTo: 'tomas@harborandpine.studio'},
        'tomas@harborandpine.studio': {forwardsTo: ''},
    };
    // Set before the report is filed, since the steps expected below depend on it: the submitted
    // report has to wait for Tomas, and nothing may be approved or paid before the test does so
    // itself.
    getService().world.change((change) => change.merge(`policy_${HARBOR}`, {employeeList, autoApproval: null, autoReimbursement: null}));
    const reportID = await createOfflineInAnotherProcess({Ferry: 1250, Hotel: 18900, Taxi: 3333});
    // The second client starts from the disk alone, with the report and the three requests still
    // unsent.
    await startClient();
    await IntlStore.load('en');
    submitReport(getReport(reportID));
    await untilShown();
    const submitted = read(reportID);
    // 1250 + 18900 + 3333 = 23483, and the report holds it as a negative total. This is still
    // offline, so the client has worked out total, status and next step by itself.
    expect(submitted).toMatchObject({total: -23483, status: 1, step: {actorAccountID: TOMAS}});
    await setIsOffline(false);
    await untilAnswered();
    // The service's answer must change nothing: what the client showed in advance equals the final
    // state in every field that `read` covers.
    expect(read(reportID)).toEqual(submitted);

    await switchPerson('tomas');
    expect(stepOf(reportID)).toBe('<next-step>Waiting for <strong>you</strong> to approve expenses.</next-step>');
    // Remembered by its transaction ID, because the held expense ends up on another report.
    const heldID = getReportTransactions(reportID).find(({merchant}) => merchant === 'Hotel')?.transactionID ?? '';
    putOnHold(heldID, 'Which night?');
    await untilShown();
    approveMoneyRequest(getReport(reportID));
    await untilAnswered();
    expect(stepOf(reportID)).toContain('<strong>Ilse Brandt</strong> to pay');

    await switchPerson('ilse');
    payMoneyRequest('ACH', getReport(reportID)!);
    await untilAnswered();
    // Asked of the expense itself, as the ID of the report that took it over is not known
    // beforehand.
    const restID = Lodex.getCached(`transactions_${heldID}`)?.reportID ?? '';
    // Payment covers only what was not held: 1250 + 3333 = 4583. The hotel's 18900 waits for
    // approval again on a report of its own.
    const end = [read(reportID), read(restID)];
    expect(end).toMatchObject([
        {
            total: -4583,
            status: 4,
            merchants: ['Ferry', 'Taxi'],
            entries: ['APPROVED', 'CREATED', 'IOU', 'IOU', 'IOU', 'SUBMITTED'],
            step: {messageKey: 'noFurtherAction'},
        },
        {
            total: -18900,
            status: 1,
            merchants: ['Hotel'],
            entries: ['CREATED', 'IOU'],
            step: {messageKey: 'waitingToApprove', actorAccountID: TOMAS},
        },
    ]);
    // Each person signs in anew, so the comparison goes by what the service gives them. The name
    // is part of both sides only so that a failure tells whose view differs.
    for (const person of ['omar', 'tomas', 'ilse']) {
        await switchPerson(person);
        expect({person, sees: [read(reportID), read(restID)]}).toEqual({person, sees: end});
    }
});
