// @vitest-environment node
import {assert, beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {changeReportWorkspace} from '@src/libs/actions/reports/changeReportWorkspace';
import {payThroughWorkspace} from '@src/libs/actions/payments/payThroughWorkspace';
import {updateReportField, updateReportName} from '@src/libs/actions/reports/ReportChatActions';
import {createWorkspace, dismissWorkspaceError} from '@src/libs/actions/workspaces';
import {getReportTransactions, getTransaction, isOnHold} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportPrimaryAction} from '@src/libs/reports/PrimaryReportActionUtils';
import {
    getAllReportActions,
    getAllReports,
    getAvailableReportFields,
    getParentReport,
    getParentReportAction,
    getPolicyExpenseChat,
    getReport,
} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {TestClient} from '../../../../service/TestClient';
import {dismissRefusedRecords} from '../../../../tests/dismissRefusedRecords';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {createRequestedExpense} from './create';
import {exportToIntegration, markAsManuallyExported} from './exportReport';
import {markRejectViolationAsResolved, putTransactionsOnHold, rejectMoneyRequest, unholdRequest} from './hold';
import {cancelPayment, payInvoice, payMoneyRequest, sendMoneyElsewhere, sendMoneyWithWallet} from './pay';
import {
    addReportApprover,
    approveMoneyRequest,
    assignReportToMe,
    reopenReport,
    retractReport,
    submitReport,
    unapproveExpenseReport,
} from './workflow';

const [HARBOR, LUMEN] = ['7A10C0FFEE0D1E01', '7A10C0FFEE0D1E02'];
/**
 * IDs of reports that are there from the start. An expense's ID is its report's ID plus two
 * digits, so the first of MILEAGE is 4200000000000003 followed by 01, and it keeps that ID when it
 * moves to another report.
 */
const [ZOFIAS, PARTLY_HELD, MILEAGE, JONAS, AMELIES] = ['001', '002', '003', '100', '101'].map((end) => `4200000000000${end}`) as [
    string,
    string,
    string,
    string,
    string,
];
const [APPROVED, INVOICE, DEBT] = ['4200000000000201', '4200000000000203', '4200000000000204'];
const [ILSE, TOMAS, NGOZI, PRIYA] = [5101, 5103, 5106, 5107];

/**
 * Reads the store anew at each call, so a callback sees the report as it stands at that moment. A
 * missing report fails the test here, not later as an undefined field.
 */
function report(reportID: string | undefined) {
    const found = getReport(reportID);
    assert(found);
    return found;
}

function policy(policyID: string) {
    const found = getPolicy(policyID);
    assert(found);
    return found;
}

const changeHarbor = (fields: object) => getService().world.change((change) => change.merge(`policy_${HARBOR}`, fields));
/**
 * Finds a report through an expense in it. Submitting, rejecting or paying in part can move an
 * expense to another report, whose ID the test can't know beforehand.
 */
const reportOf = (transactionID: string) => report(getTransaction(transactionID)?.reportID);
/**
 * Adds up the amounts with their stored sign and converts nothing, so it matches a report's total
 * as long as the expenses share the report's currency.
 */
const sumOf = (reportID: string) => getReportTransactions(reportID).reduce((sum, {amount}) => sum + amount, 0);

/**
 * Checks that the copies of a report's state agree: its own numbers, those its parent action
 * holds, and the total against the sum of its expenses. In this table 0/0 is a draft, 1/1
 * submitted, 2/3 approved and 2/4 paid. Leaving out the actor asserts that the next step names
 * nobody.
 */
function standsAt(reportID: string, stateNum: number, statusNum: number, messageKey?: string, actorAccountID?: number) {
    expect(report(reportID)).toMatchObject({stateNum, statusNum, total: sumOf(reportID)});
    expect(getParentReportAction(report(reportID))).toMatchObject({childStateNum: stateNum, childStatusNum: statusNum});
    for (const step of [report(reportID).nextStep, Lodex.getCached(`reportNextStep_${reportID}`)]) {
        expect([step?.messageKey, step?.actorAccountID]).toEqual([messageKey, actorAccountID]);
    }
}

/**
 * Sent money makes a report whose ID the test doesn't know, so its total, 1234 or 555, has to be
 * unique.
 */
const sentReports = (total: number) => Object.values(getAllReports()).filter((one) => one?.type === 'iou' && one.total === total);
/**
 * Set by entries further down and read by later ones, which is why those can't run on their own or
 * in another order.
 */
let ownPolicyID = '';
let ownReportID = '';

// Queued navigation is stubbed, so none of it runs here. Vitest calls the returned `stop` when the
// file is done.
beforeAll(async () => {
    vi.spyOn(Navigation, 'setNavigationActionToMicrotaskQueue').mockReturnValue();
    return (await startSignedInClient()).stop;
});

// The entries share one world and build on each other: unapproving has no `prepare` of its own and
// takes ZOFIAS as approved by the entry before. The lookups stand inside functions since this
// table is built while the module loads, before `beforeAll` has signed anybody in.
testWholeActions([
    {name: 'renaming a report', run: () => updateReportName(MILEAGE, 'Drives', report(MILEAGE).reportName)},
    {
        name: 'filling in a field',
        run: () =>
            updateReportField(report(MILEAGE), {...policy(HARBOR).fieldList!.tallivo_field_id_PURCHASE_ORDER!, value: 'PO-7'}, undefined),
    },
    {name: 'submitting', run: () => submitReport(report(MILEAGE)), shows: () => standsAt(MILEAGE, 1, 1, 'waitingToApprove', ILSE)},
    {
        name: 'retracting',
        run: () => retractReport(report(MILEAGE)),
        shows: () => expect(getParentReport(report(MILEAGE))?.iouReportID).toBe(MILEAGE),
    },
    {
        name: 'reopening',
        // The entry before took the report back, so it has to be submitted before there is
        // something to reopen.
        prepare: () => submitReport(report(MILEAGE)),
        run: () => reopenReport(report(MILEAGE)),
        shows: () => expect(report(MILEAGE).statusNum).toBe(0),
    },
    {
        name: 'holding all expenses of a draft',
        run: () =>
            putTransactionsOnHold(
                getReportTransactions(MILEAGE).map(({transactionID}) => transactionID),
                'Wait',
            ),
        shows: () => standsAt(MILEAGE, 0, 0, 'waitingToFixIssues', ILSE),
    },
    {
        name: 'taking one of them off hold again',
        run: () => unholdRequest(`${MILEAGE}01`),
        // A single expense off hold is enough to turn the step from fixing issues back to waiting
        // for the automatic submission.
        shows: () => standsAt(MILEAGE, 0, 0, 'waitingForAutomaticSubmit', ILSE),
    },
    {
        name: 'taking an expense off hold',
        run: () => unholdRequest(`${PARTLY_HELD}02`),
        // The first expense is still on hold, so it counts in the total but not in `unheldTotal`.
        shows: () => expect(report(PARTLY_HELD).unheldTotal).toBe(sumOf(PARTLY_HELD) - getTransaction(`${PARTLY_HELD}01`)!.amount),
    },
    {
        name: 'submitting without what is held',
        run: () => submitReport(report(PARTLY_HELD)),
        shows: () => {
            standsAt(PARTLY_HELD, 1, 1, 'waitingToApprove', ILSE);
            // The held expense doesn't go along: it is now in another report, a draft, while
            // PARTLY_HELD goes on to approval with a total that no longer includes it.
            standsAt(reportOf(`${PARTLY_HELD}01`).reportID, 0, 0, 'waitingToFixIssues', ILSE);
        },
        // A search sorts reports by it.
        accepted: () => expect(reportOf(`${PARTLY_HELD}01`).created).toBeTruthy(),
    },
    {
        name: 'holding two expenses',
        run: () => putTransactionsOnHold([`${ZOFIAS}01`, `${ZOFIAS}02`], 'Who <b>came</b>?'),
        shows: () => expect(getReportTransactions(ZOFIAS).filter(isOnHold)).toHaveLength(2),
    },
    {
        name: 'approving all, held or not',
        run: () => approveMoneyRequest(report(ZOFIAS), true),
        shows: () => {
            standsAt(ZOFIAS, 2, 3, 'waitingToPay', ILSE);
            expect(getReportTransactions(ZOFIAS).filter(isOnHold)).toEqual([]);
        },
    },
    {
        name: 'unapproving',
        dismiss: dismissRefusedRecords,
        run: () => unapproveExpenseReport(report(ZOFIAS)),
        shows: () => standsAt(ZOFIAS, 1, 1, 'waitingToApprove', ILSE),
    },
    {
        name: 'rejecting a held expense, which ends its hold',
        prepare: () => putTransactionsOnHold([`${ZOFIAS}01`], 'Whose?'),
        run: () => rejectMoneyRequest(`${ZOFIAS}01`, 'Private'),
        shows: () => {
            const {reportID} = reportOf(`${ZOFIAS}01`);
            standsAt(reportID, 0, 0, 'waitingToFixIssues', 5102);
            // A hold would keep the expense out of `unheldTotal`, so equality with the sum shows
            // that rejecting has ended it in the report's figures too.
            expect(report(reportID)).toMatchObject({unheldTotal: sumOf(reportID)});
            expect(getReportTransactions(reportID).filter(isOnHold)).toEqual([]);
        },
    },
    {
        name: 'resolving a rejection',
        as: 'zofia',
        isSilent: true,
        run: () => markRejectViolationAsResolved(`${ZOFIAS}01`, `${ZOFIAS}015`),
        shows: () => standsAt(reportOf(`${ZOFIAS}01`).reportID, 0, 0, 'waitingForAutomaticSubmit', 5102),
    },
    {
        name: 'rejecting the only expense of a report while it is on hold',
        ignore: ['hasLoadedApp'],
        // The rejected expense lies alone in a draft, which Zofia has to submit before Ilse can
        // reject it once more. Waiting for the answer comes before the change of person, so that
        // the service has the submission when Ilse signs in.
        prepare: async () => {
            await switchPerson('zofia');
            submitReport(reportOf(`${ZOFIAS}01`));
            await untilAnswered();
            await switchPerson('ilse');
            putTransactionsOnHold([`${ZOFIAS}01`], 'Whose?');
        },
        run: () => rejectMoneyRequest(`${ZOFIAS}01`, 'Private'),
        shows: () => {
            const {reportID, statusNum, unheldTotal} = reportOf(`${ZOFIAS}01`);
            expect([statusNum, unheldTotal]).toEqual([0, sumOf(reportID)]);
        },
        // A client of Zofia's own asks the service directly: the report must be fit for another
        // submission once the violation is resolved, not just look so in Ilse's store.
        accepted: async () => {
            const zofia = await TestClient.signIn(getService(), loginOf('zofia'));
            await zofia.send('MarkTransactionViolationAsResolved', {transactionID: `${ZOFIAS}01`});
            expect(await zofia.send('SubmitReport', {reportID: reportOf(`${ZOFIAS}01`).reportID})).toMatchObject({jsonCode: 200});
        },
    },
    {
        name: 'passing a report on',
        as: 'tomas',
        run: () => approveMoneyRequest(report(JONAS)),
        // Tomas isn't the last in the chain, so his approval leaves the report at 1/1 and changes
        // whom it waits for.
        shows: () => standsAt(JONAS, 1, 1, 'waitingToApprove', ILSE),
    },
    {
        name: 'adding an approver',
        run: () => addReportApprover(report(AMELIES), loginOf('tomas'), TOMAS),
        shows: () => standsAt(AMELIES, 1, 1, 'waitingToApprove', TOMAS),
    },
    {
        name: "an added approver's approval",
        as: 'tomas',
        run: () => approveMoneyRequest(report(AMELIES)),
        shows: () => standsAt(AMELIES, 1, 1, 'waitingToApprove', PRIYA),
    },
    {
        name: 'passing a report on past its submitter, who may not approve it',
        as: 'priya',
        // Priya forwards to Amelie, who submitted this report, and Amelie to Ngozi. With
        // self-approval prevented Amelie is skipped, so Priya's approval leads straight to Ngozi.
        prepare: () =>
            changeHarbor({
                preventSelfApproval: true,
                employeeList: {[loginOf('priya')]: {forwardsTo: loginOf('amelie')}, [loginOf('amelie')]: {forwardsTo: loginOf('ngozi')}},
            }),
        run: () => approveMoneyRequest(report(AMELIES)),
        shows: () => standsAt(AMELIES, 1, 1, 'waitingToApprove', NGOZI),
        accepted: () => changeHarbor({preventSelfApproval: false}),
    },
    {name: 'taking over', run: () => assignReportToMe(report(AMELIES)), shows: () => standsAt(AMELIES, 1, 1, 'waitingToApprove', ILSE)},
    {
        name: 'approving what was taken over',
        // After the takeover Ilse's approval is final: the report reaches state 2, not a further
        // approver.
        run: () => approveMoneyRequest(report(AMELIES)),
        shows: () => expect(report(AMELIES).stateNum).toBe(2),
    },
    {
        name: 'marking as paid',
        prepare: () => {
            // It was approved before it came into this workspace
            const move = {reportActionID: '77', actionName: 'CHANGEPOLICY', created: getDBTime()};
            getService().world.change((change) => change.merge(`reportActions_${APPROVED}`, {77: move}));
        },
        dismiss: dismissRefusedRecords,
        run: () => payMoneyRequest('Elsewhere', report(APPROVED)),
        shows: () => {
            standsAt(APPROVED, 2, 4, 'noFurtherAction');
            // The second argument is an empty list, so this field has to be found through the
            // report itself, also once it is paid.
            expect(getAvailableReportFields(report(APPROVED), []).map(({name}) => name)).toContain('Cost center');
        },
    },
    {
        name: 'cancelling the payment',
        run: () => cancelPayment(report(APPROVED)),
        shows: () => standsAt(APPROVED, 2, 3, 'waitingToPay', ILSE),
    },
    {
        name: 'paying what is not held',
        prepare: () => putTransactionsOnHold([`${ZOFIAS}03`], 'Receipt?'),
        // A hold splits the payment: what is free stays in ZOFIAS and is paid, while the held
        // expense moves to a report that still waits for approval.
        run: () => payMoneyRequest('ACH', report(ZOFIAS), {full: false}),
        shows: () => {
            standsAt(ZOFIAS, 2, 4, 'noFurtherAction');
            standsAt(reportOf(`${ZOFIAS}03`).reportID, 1, 1, 'waitingToApprove', ILSE);
        },
    },
    {
        name: 'paying somebody without a bank account',
        prepare: () => getService().world.change((change) => change.setOwn(5109, 'bankAccountList', null)),
        run: () => payMoneyRequest('ACH', report(APPROVED)),
        accepted: () =>
            expect(report(APPROVED)).toMatchObject({isWaitingOnBankAccount: true, nextStep: {messageKey: 'waitingForSubmitterAccount'}}),
    },
    {
        name: 'exporting to the accounting',
        prepare: () => changeHarbor({connections: {xero: {config: {}}}}),
        run: () => exportToIntegration(APPROVED, 'xero'),
        accepted: () =>
            expect(Object.values(getAllReportActions(APPROVED))).toContainEqual(
                expect.objectContaining({originalMessage: expect.objectContaining({label: 'Xero', inProgress: false})}),
            ),
    },
    {name: 'marking as exported', run: () => markAsManuallyExported(ZOFIAS, 'xero')},
    {
        name: 'sending money to a stranger',
        dismiss: dismissRefusedRecords,
        ignore: ['personalDetailsList', LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE],
        run: () => sendMoneyElsewhere(undefined, 1234, 'EUR', 'Lunch', ILSE, {login: 'kim@elsewhere.example'}),
        // Sent money is a debt settled at once: its report begins at status 4, with the sender as
        // manager.
        shows: () => expect(sentReports(1234)).toMatchObject([{statusNum: 4, managerID: ILSE}]),
    },
    {
        name: 'sending money from the wallet',
        dismiss: dismissRefusedRecords,
        ignore: [LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE],
        run: () => sendMoneyWithWallet(undefined, 555, 'USD', '', ILSE, {accountID: NGOZI}),
        shows: () => expect(sentReports(555)).toMatchObject([{ownerAccountID: NGOZI}]),
    },
    {
        name: 'paying an invoice as a new business',
        as: 'mira',
        // The refused payment leaves a workspace with errors besides its other records. That one
        // goes through `dismissWorkspaceError`, with its pending action, before the rest is
        // dismissed.
        dismiss: () => {
            const refused = Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {}).find((one) => one?.errors);
            dismissWorkspaceError(refused?.id ?? '', refused?.pendingAction);
            return dismissRefusedRecords();
        },
        // Makes the invoice one sent to a person, so that the change of receiver to a workspace
        // below is the payment's doing. No workspace is active, so none offers itself as the
        // paying business, though one has just been created.
        prepare: () => {
            createWorkspace({policyName: 'Neither of two'});
            const invoiceReceiver = {type: 'individual', accountID: report(INVOICE).managerID, policyID: null};
            getService().world.change((change) => change.merge(`report_${report(INVOICE).parentReportID}`, {invoiceReceiver}));
            return Lodex.set('nvp_tallivo_activePolicyID', null);
        },
        run: () => payInvoice('Elsewhere', report(INVOICE), {payAsBusiness: true}),
        shows: () => expect([report(INVOICE).statusNum, getParentReport(report(INVOICE))?.invoiceReceiver?.type]).toEqual([4, 'policy']),
    },
    {
        name: 'moving a report to another workspace',
        dismiss: dismissRefusedRecords,
        // In LUMEN expenses aren't reimbursable by default and that field is disabled, which is
        // why the whole total turns up in `nonReimbursableTotal` after the move.
        prepare: () =>
            getService().world.change((change) =>
                change.merge(`policy_${LUMEN}`, {defaultReimbursable: false, disabledFields: {reimbursable: true}}),
            ),
        run: () => changeReportWorkspace(report(PARTLY_HELD), policy(LUMEN)),
        shows: () => {
            // The expenses keep their amounts in dollars while the report takes on the euros of
            // its new workspace. `standsAt` would compare its total with the unconverted sum, so
            // it doesn't fit here.
            const total = convertCurrency(sumOf(PARTLY_HELD), 'USD', 'EUR');
            expect(report(PARTLY_HELD)).toMatchObject({policyID: LUMEN, stateNum: 0, managerID: 5201, currency: 'EUR'});
            expect(report(PARTLY_HELD)).toMatchObject({total, nonReimbursableTotal: total});
        },
        accepted: () => expect(getParentReport(report(PARTLY_HELD))).toMatchObject({policyID: LUMEN, ownerAccountID: ILSE}),
    },
    {
        name: 'moving a paid report and inviting its submitter',
        // The invitation fails along with the move and leaves its error on the workspace's
        // employee list, where it is dismissed by its path.
        dismiss: () =>
            dismissRefusedRecords().then(() => dismissError(`policy_${ownPolicyID}`, {path: ['employeeList', loginOf('zofia')]})),
        // Keeps the ID in the shared variable, since `run`, `dismiss` and the entry after this
        // need it. The parentheses make the braces a destructuring assignment and not a function
        // body.
        prepare: () => ({policyID: ownPolicyID} = createWorkspace({policyName: 'Pier 4'})),
        run: () => changeReportWorkspace(report(ZOFIAS), policy(ownPolicyID)),
        shows: () => {
            standsAt(ZOFIAS, 2, 4, 'noFurtherAction');
            expect(Object.keys(policy(ownPolicyID).employeeList ?? {})).toHaveLength(2);
        },
    },
    {
        name: 'cancelling the payment of what nobody had to submit or approve',
        prepare: () => {
            const atOnce = {approvalMode: 'OPTIONAL', autoReporting: true, autoReportingFrequency: 'instant'};
            getService().world.change((change) => change.merge(`policy_${ownPolicyID}`, atOnce));
            const participant = {reportID: getPolicyExpenseChat(ILSE, ownPolicyID)?.reportID, isPolicyExpenseChat: true};
            const transactionParams = {amount: 4875, currency: 'USD', merchant: 'Fish market', created: '2026-03-04'};
            ownReportID = createRequestedExpense({participantParams: {participant}, transactionParams}).iouReport?.reportID ?? '';
            payMoneyRequest('Elsewhere', report(ownReportID));
        },
        run: () => cancelPayment(report(ownReportID)),
        // With no approval to fall back to, the report returns to 1/1 and waits to be paid;
        // APPROVED above went back to 2/3.
        shows: () => standsAt(ownReportID, 1, 1, 'waitingToPay', ILSE),
    },
    {
        name: 'moving a debt to a workspace',
        isSilent: true,
        run: () => changeReportWorkspace(report(DEBT), policy(HARBOR)),
        shows: () => {
            // A debt has a positive total and an expense report a negative one, so the move turns
            // 4200 into -4200. The sum below checks that the expenses were turned along with the
            // report.
            expect(report(DEBT)).toMatchObject({type: 'expense', stateNum: 0, managerID: ILSE, total: -4200, unheldTotal: -4200});
            expect([sumOf(DEBT), report(DEBT).reportName?.includes('owes')]).toEqual([-4200, false]);
        },
    },
]);

test('a debt that is paid via a workspace becomes an expense report there, which is paid', async () => {
    const jonas = await TestClient.signIn(getService(), loginOf('jonas'));
    const debt = {transactionID: '7701', moneyRequestReportID: '78', payerEmail: loginOf('ilse'), amount: '50000', currency: 'USD'};
    await jonas.send('RequestMoney', debt);
    await switchPerson('ilse');
    await payThroughWorkspace(report('78'), policy(HARBOR));
    await untilAnswered();
    expect(report('78')).toMatchObject({type: 'expense', policyID: HARBOR, stateNum: 2, statusNum: 4, total: -50000});
});

// Ilse's client decides offline without knowing of the hold that Jonas sets meanwhile. Though the
// approval is given `true` to take in held expenses, the service refuses it and the hold stays.
test.each([
    ['approval', () => approveMoneyRequest(report(JONAS), true)],
    ['payment', () => payMoneyRequest('Elsewhere', report(JONAS))],
])('an offline %s ends no hold that came meanwhile, and says that it was refused', async (_, run) => {
    await switchPerson('ilse');
    await setIsOffline(true);
    run();
    const [transactionID = ''] = getReportTransactions(JONAS).map((expense) => expense.transactionID);
    const jonas = await TestClient.signIn(getService(), loginOf('jonas'));
    await jonas.send('HoldRequest', {transactionIDList: transactionID, comment: 'Wait'});
    await setIsOffline(false);
    await untilAnswered();
    standsAt(JONAS, 1, 1, 'waitingToApprove', ILSE);
    expect(getReportTransactions(JONAS).some(isOnHold)).toBe(true);
    expect(Object.values(getAllReportActions(JONAS)).some(({errors}) => errors)).toBe(true);
    // Takes the hold off again, because the second case and the tests after it start from JONAS as
    // submitted and free of holds.
    await jonas.send('UnHoldRequest', {transactionID});
});

test('an offline payment of what was approved is refused once that approval is taken back', async () => {
    await switchPerson('ilse');
    approveMoneyRequest(report(JONAS), true);
    await untilAnswered();
    await setIsOffline(true);
    payMoneyRequest('Elsewhere', report(JONAS));
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    // The answer is checked because a failed unapproval would leave the payment in order, and the
    // test would show nothing about the refusal.
    expect(await tomas.send('UnapproveExpenseReport', {reportID: JONAS})).toMatchObject({jsonCode: 200});
    await setIsOffline(false);
    await untilAnswered();
    standsAt(JONAS, 1, 1, 'waitingToApprove', ILSE);
});

test('an offline payment pays no debt that is asked for in another currency by then', async () => {
    const jonas = await TestClient.signIn(getService(), loginOf('jonas'));
    const debt = {transactionID: '7901', moneyRequestReportID: '79', payerEmail: loginOf('ilse'), amount: 190000};
    await jonas.send('RequestMoney', {...debt, currency: 'JPY'});
    await switchPerson('ilse');
    await setIsOffline(true);
    payMoneyRequest('Elsewhere', report('79'));
    // The number stays 190000 and just the currency changes from yen to dollars, so comparing
    // amounts alone would let the far larger debt be paid.
    await jonas.send('UpdateMoneyRequestAmountAndCurrency', {transactionID: '7901', amount: 190000, currency: 'USD'});
    await setIsOffline(false);
    await untilAnswered();
    expect(report('79')).toMatchObject({statusNum: 1, total: 190000, currency: 'USD'});
});

test('what is not on hold of a debt is paid in its currency, also when that leaves only a foreign expense', async () => {
    const omar = await TestClient.signIn(getService(), loginOf('omar'));
    const debt = {moneyRequestReportID: '76', payerEmail: loginOf('ilse')};
    await omar.send('RequestMoney', {...debt, transactionID: '7601', amount: 100, currency: 'USD'});
    await omar.send('RequestMoney', {...debt, transactionID: '7602', amount: 300, currency: 'EUR'});
    await switchPerson('ilse');
    putTransactionsOnHold(['7601'], 'Why?');
    payMoneyRequest('Tallivo', report('76'), {full: false});
    await untilAnswered();
    // The held 100 in dollars leaves the report, and 300 in euros stays. The report keeps its own
    // currency, so its total is those 300 converted, 326, and not 300 in euros.
    expect(report('76')).toMatchObject({statusNum: 4, total: 326, currency: 'USD'});
});

test('a second window that pays again pays nothing, and learns that the report is paid', async () => {
    await switchPerson('ilse');
    const other = await TestClient.signIn(getService(), loginOf('ilse'));
    // An amount of 1 doesn't match the report and is refused, so the payment without an amount
    // still finds it unpaid.
    expect(await other.send('PayMoneyRequest', {reportID: JONAS, paymentMethodType: 'ACH', amount: 1})).toMatchObject({jsonCode: 403});
    expect(await other.send('PayMoneyRequest', {reportID: JONAS, paymentMethodType: 'ACH'})).toMatchObject({jsonCode: 200});
    payMoneyRequest('ACH', report(JONAS));
    await untilAnswered();
    // The journal holds the other window's payments too; the last one is this client's, refused
    // because the report is already paid. The client still ends at 2/4.
    expect(getService().journal.entries.findLast(({command}) => command === 'PayMoneyRequest')?.jsonCode).toBe(403);
    standsAt(JONAS, 2, 4, 'noFurtherAction');
});

test('a second try that is accepted leaves nothing of the first, which was refused', async () => {
    await switchPerson('ilse');
    const failed = () => Object.values(getAllReportActions(AMELIES)).filter(({errors}) => errors);
    const field = policy(HARBOR).fieldList!.tallivo_field_id_PURCHASE_ORDER!;
    const fillIn = () => updateReportField(report(AMELIES), {...field, value: 'PO-8'}, undefined);
    for (const run of [fillIn, () => payMoneyRequest('Elsewhere', report(AMELIES))]) {
        // Refuses commands until `stopRefusing` is called, so the first try fails and the second,
        // the same call again, gets through.
        const stopRefusing = getService().faults.fail({jsonCode: 403});
        run();
        await untilAnswered();
        stopRefusing();
        expect(failed()).toHaveLength(1);
        run();
        await untilAnswered();
        expect(failed()).toEqual([]);
    }
    expect(report(AMELIES).statusNum).toBe(4);
});

test('whoever takes a report back that its approver has put on hold can submit it again', async () => {
    const [reportID, transactionID] = ['4200000000000103', '420000000000010301'];
    await switchPerson('ilse');
    putTransactionsOnHold([transactionID], 'Whose?');
    await switchPerson('lena');
    retractReport(report(reportID));
    await untilAnswered();
    // The hold comes from the approver and outlives the retraction, so Lena has to lift it before
    // the primary action turns to submitting.
    expect(getReportPrimaryAction({report: report(reportID)})).toBe('removeHold');
    unholdRequest(transactionID);
    await untilAnswered();
    expect(getReportPrimaryAction({report: report(reportID)})).toBe('submit');
});
