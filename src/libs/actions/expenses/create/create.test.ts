// @vitest-environment node
import {PDFDocument} from 'pdf-lib';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {getReportTransactions, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {generateAccountID} from '@src/libs/people/PersonalDetailsUtils';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getChatByParticipants, getReport, isUnread} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getAll} from '@src/libs/server/Network/PersistedRequests';
import {fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {
    addActions,
    clearAllRelatedReportActionErrors,
    leaveGroupChat,
    openReport,
    readNewestAction,
    saveReportDraftComment,
    updateReportField,
} from '@src/libs/actions/reports/ReportChatActions';
import {createDraftWorkspace} from '@src/libs/actions/workspaces/create';
import {duplicateWorkspace} from '@src/libs/actions/workspaces/duplicate';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {TestClient} from '../../../../../service/TestClient';
import {dismissRefusedRecords as dismiss} from '../../../../../tests/dismissRefusedRecords';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {readFreshStart, readStore} from '../../../../../tests/storeLeaves';
import {testWholeActions} from '../../../../../tests/wholeAction';
import {
    updateMoneyRequestAmountAndCurrency,
    updateMoneyRequestDistance,
    updateMoneyRequestDistanceRate,
    updateMoneyRequestMerchant,
    updateMoneyRequestTag,
} from '../edit';
import {moveExpensesToReport} from '../moveExpensesToReport';
import {detachReceipt, replaceReceipt} from '../receipts';
import {deleteMoneyRequest} from '../remove';
import {completeSplitBill, splitBill, splitBillAndOpenReport, startSplitBill} from '../splitBill';
import {convertBulkTrackedExpensesToIOU, getTrackExpenseActionableWhisper, trackExpense} from '../tracked';
import {submitReport} from '../workflow/submitting';
import {createDistanceRequest, createInvoice, createNewReport, createPerDiemExpense, createRequestedExpense} from '.';
import type {CreateRequestedExpenseParams, ExpenseFields, ReceiptFile} from '.';

const HARBOR = '7A10C0FFEE0D1E01';
/**
 * The first three are chats and the last is an expense report that is open at the start. The tests
 * share one signed-in client, so what one puts into these chats is still there for the next.
 */
const [WORKSPACE_CHAT, PRIYA_CHAT, OWN_CHAT, OPEN_REPORT] = [
    '4100000000000005',
    '4100000000000006',
    '4100000000000008',
    '4200000000000003',
];
const [ILSE, TOMAS, PRIYA, LENA, OMAR] = [5101, 5103, 5107, 5108, 5112];
/**
 * A workspace is addressed through its chat and not through a person, hence the account ID 0.
 */
const WORKSPACE = {accountID: 0, reportID: WORKSPACE_CHAT, isPolicyExpenseChat: true};
/** What the next flow offers first. It stays when the service refuses the expense. */
const CHOICES = /^(nvp_(recentlyUsed|quickAction|tallivo_recentAttendees)|policyRecentlyUsed)/;
const ignore = [CHOICES, LODEXKEYS.NVP_LAST_DISTANCE_EXPENSE_TYPE];

/**
 * Amounts are in cents and positive, as typed. What is stored depends on where the expense ends
 * up: 1250 becomes -1250 on a workspace report, but 300 stays 300 on a report between two people.
 */
const fields = (merchant: string, amount: number, more: Partial<ExpenseFields> = {}) => ({
    merchant,
    amount,
    currency: 'USD',
    created: '2026-03-04',
    ...more,
});
/**
 * Removed transactions can leave empty entries behind, which the filter drops.
 */
const allExpenses = () => Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).filter((one) => !!one);
const expensesAt = (merchant: string) => allExpenses().filter((one) => one.merchant === merchant);
/**
 * Takes the first match, so a test that needs one certain expense must use a merchant of its own.
 * Despite the assertion it gives undefined when there is none, and the test of the refused invoice
 * relies on that.
 */
const expenseAt = (merchant: string) => expensesAt(merchant)[0]!;
/**
 * Finds a drive by its route error, because it was entered with an empty merchant. This works as
 * long as there is no more than one such drive at a time.
 */
const lostDrive = () => allExpenses().find(({errorFields}) => errorFields?.route);
const reportOf = (merchant: string) => getReport(expenseAt(merchant).reportID);
/**
 * Looks up the report action that points at the transaction. The result is undefined when the
 * report has none, which some tests expect after an expense has moved away.
 */
const entryOf = (reportID: string, {transactionID}: Transaction) =>
    Object.values(getAllReportActions(reportID)).find((entry) => getLinkedTransactionID(entry) === transactionID)!;
const request = (participant: TransactionParticipant, transactionParams: ExpenseFields, more: Partial<CreateRequestedExpenseParams> = {}) =>
    createRequestedExpense({participantParams: {participant}, transactionParams, ...more});
const track = (transactionParams: ExpenseFields) =>
    trackExpense({report: getReport(OWN_CHAT), participantParams: {participant: {}}, transactionParams});
/**
 * Describes a tracked expense that is about to go elsewhere. It reads the stored amount and the
 * entry in the own chat, so it must be called while the expense is still tracked there; after the
 * move that entry is gone.
 */
const linked = (merchant: string, more: Partial<ExpenseFields> = {}) =>
    fields(merchant, expenseAt(merchant).amount, {
        linkedTrackedExpenseReportAction: entryOf(OWN_CHAT, expenseAt(merchant)),
        linkedTrackedExpenseReportID: OWN_CHAT,
        ...more,
    });
/**
 * The default content is a plain word and no real image, so a scan that should read something off
 * the file itself needs a document from pdfOf.
 */
const receiptOf = (name: string, bytes: BlobPart = 'picture'): ReceiptFile =>
    Object.assign(new File([bytes], name), {source: `blob:${name}`});
/**
 * Writes to the service's world and not to the client's store. A test that needs the client to
 * know the change before it goes on calls catchUp afterwards.
 */
const changePolicy = (change: object) => getService().world.change((writer) => writer.merge(`policy_${HARBOR}`, change));

async function pdfOf(...lines: string[]) {
    const pdf = await PDFDocument.create();
    const page = pdf.addPage();
    lines.forEach((line, position) => page.drawText(line, {x: 40, y: 700 - position * 30, size: 12}));
    return receiptOf('bill.pdf', new Uint8Array(await pdf.save()));
}

/**
 * Asks for what happened after the last update that the client applied, and waits until that has
 * been answered.
 */
async function catchUp() {
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
}

/**
 * Must be called while the receipt still waits for its scan, since the expense is found by that
 * state. It is then followed by its ID, as the state is about to change.
 */
async function untilScanned(filename: string): Promise<Transaction> {
    await untilAnswered();
    // Takes the last match, because several expenses can carry the same file name.
    const {transactionID} = allExpenses().findLast(({receipt}) => receipt?.filename === filename && receipt.state === 'SCANREADY')!;
    // Polls the service's own record for up to ten seconds. The client learns of the result
    // through the catchUp below.
    await vi.waitFor(
        () =>
            expect(getService().record(loginOf('ilse'), `transactions_${transactionID}`)).not.toMatchObject({
                receipt: {state: 'SCANREADY'},
            }),
        10_000,
    );
    await catchUp();
    return getTransaction(transactionID)!;
}

/**
 * Adds up the amounts as first stored and ignores modified ones, so it suits reports whose
 * expenses have not been edited.
 */
function expectBalanced(report: Report | undefined) {
    expect(report?.total).toBe(getReportTransactions(report?.reportID).reduce((sum, {amount}) => sum + amount, 0));
}

// Vitest runs a function returned from beforeAll once the tests are over, so returning stop shuts
// the client down.
beforeAll(async () => (await startSignedInClient()).stop);

// The rows build on each other and need this order. The report with Stamps, for instance, goes
// from 300 to 1000, 1500 and finally 1800, and each of these totals is checked in a later row.
testWholeActions(
    [
        {
            name: 'an expense on the open report of a workspace',
            // No report is named, so the expense has to find the open one of the workspace. The
            // comment has both markup and a bare ampersand, to show that the first is parsed and
            // the second escaped.
            run: () => request(WORKSPACE, fields('Paper', 1250, {comment: '*thick* & white', category: 'Meals', reimbursable: false})),
            shows: () => {
                expect(expenseAt('Paper')).toMatchObject({
                    amount: -1250,
                    reportID: OPEN_REPORT,
                    comment: {comment: '<strong>thick</strong> &amp; white'},
                });
                // The expense is not reimbursable, so its whole amount of -1250 counts here as
                // well as in the total.
                expect(getReport(OPEN_REPORT)?.nonReimbursableTotal).toBe(-1250);
                expectBalanced(getReport(OPEN_REPORT));
            },
        },
        {
            name: 'an expense without the receipt that it needs',
            // At 50000 cents the expense breaks a rule of the workspace, which changes the next
            // step of the whole report.
            run: () => request(WORKSPACE, fields('Lens', 50000, {category: 'Software'})),
            shows: () => expect(getReport(OPEN_REPORT)?.nextStep?.messageKey).toBe('waitingToFixIssues'),
        },
        {
            name: 'a first expense for a colleague',
            // The report between two people keeps the positive 300, has the colleague as its
            // manager and hangs on the chat that already exists.
            run: () => request({accountID: PRIYA}, fields('Stamps', 300)),
            shows: () => expect(reportOf('Stamps')).toMatchObject({type: 'iou', total: 300, managerID: PRIYA, chatReportID: PRIYA_CHAT}),
        },
        {
            name: 'an expense for somebody without an account',
            // Only a login is given, so the client has to make up an account ID, a chat and a
            // report on its own.
            run: () => request({login: 'new@elsewhere.example'}, fields('Tickets', 4000)),
            // The made-up person gives the refused chat its name.
            ignore: [...ignore, `personalDetailsList/${generateAccountID('new@elsewhere.example')}/`],
            // Checks the link in both directions: the report names its chat, and the chat names
            // the report that the expense is on.
            shows: () => expect(getReport(reportOf('Tickets')?.chatReportID)?.iouReportID).toBe(expenseAt('Tickets').reportID),
        },
        {
            name: 'an expense of the test drive',
            // Goes to the same colleague as Stamps on purpose. The test drive must get a report of
            // its own that is already paid.
            run: () => request({accountID: PRIYA}, fields('Trial', 2000, {isTestDrive: true})),
            shows: () => {
                expect(reportOf('Trial')).toMatchObject({total: 2000, statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED});
                // The earlier report is still merely submitted, so the test drive has not touched
                // it.
                expect(reportOf('Stamps')?.statusNum).toBe(CONST.REPORT.STATUS_NUM.SUBMITTED);
            },
        },
        {
            name: 'a typed distance',
            // 12.5 miles at 70 cents make 875, stored as -875 on the workspace report.
            run: () =>
                createDistanceRequest({
                    participants: [WORKSPACE],
                    transactionParams: fields('12.50 mi @ $0.70 / mi', 875, {distance: 12.5, customUnitRateID: `${HARBOR}-rate`}),
                }),
            shows: () =>
                expect(expenseAt('12.50 mi @ $0.70 / mi')).toMatchObject({
                    amount: -875,
                    comment: {customUnit: {quantity: 12.5, distanceUnit: 'mi'}},
                }),
        },
        {
            name: 'a drive whose route was not known yet',
            // Merchant and amount are empty because they depend on a route that the client does
            // not have yet. The two stops lie one degree of latitude apart.
            run: () => {
                const validWaypoints = {waypoint0: {address: 'South', lat: 50, lng: 10}, waypoint1: {address: 'North', lat: 51, lng: 10}};
                createDistanceRequest({
                    participants: [WORKSPACE],
                    transactionParams: fields('', 0, {validWaypoints, customUnitRateID: `${HARBOR}-rate`}),
                });
            },
            // Only the answer brings these numbers: 111195 metres are 69.09 miles, and at 70 cents
            // each that is 4836 cents.
            accepted: () => expect(expenseAt('69.09 mi @ $0.70 / mi')).toMatchObject({amount: -4836, routes: {route0: {distance: 111195}}}),
        },
        {
            name: 'a drive to a place that the map does not know',
            run: () => {
                // The second stop has an address but no coordinates, so no route can lead to it.
                const validWaypoints = {waypoint0: {address: 'South', lat: 50, lng: 10}, waypoint1: {address: 'Atlantis'}};
                createDistanceRequest({
                    participants: [WORKSPACE],
                    transactionParams: fields('', 0, {validWaypoints, customUnitRateID: `${HARBOR}-rate`}),
                });
            },
            // The expense is kept, with an amount of 0 and an error on its route, and the next row
            // goes on from there.
            accepted: () => expect(lostDrive()).toMatchObject({amount: 0, reportID: OPEN_REPORT}),
        },
        {
            name: 'correcting its stops',
            dismiss: undefined,
            // Needs the failed drive of the row above. The explicit undefined for dismiss wins
            // over the default, since each row is spread last into the object that is handed on.
            run: () => {
                // The ID is read before the update, because lostDrive finds nothing any more once
                // the error has gone.
                const {transactionID} = lostDrive()!;
                updateMoneyRequestDistance({
                    transactionID,
                    transactionThreadReportID: entryOf(OPEN_REPORT, lostDrive()!).childReportID,
                    waypoints: {waypoint0: {address: 'South', lat: 50, lng: 10}, waypoint1: {address: 'North', lat: 51, lng: 10}},
                });
            },
            accepted: () => {
                expect(lostDrive()).toBeUndefined();
                // The correction is kept in the modified fields, so the drive is found by its
                // modified merchant and not through expenseAt.
                const isCorrected = ({modifiedMerchant}: Transaction) => modifiedMerchant === '69.09 mi @ $0.70 / mi';
                expect(allExpenses().find(isCorrected)?.modifiedAmount).toBe(-4836);
            },
        },
        {
            name: 'a per diem',
            // The workspace needs a per diem unit with this rate first, since the expense takes
            // its merchant from the name of the rate.
            prepare: () => {
                const rates = {
                    oslo: {
                        customUnitRateID: 'oslo',
                        name: 'Oslo',
                        currency: 'USD',
                        enabled: true,
                        subRates: [{id: 'day', name: 'Full day', rate: 6000}],
                    },
                };
                changePolicy({customUnits: {trips: {customUnitID: 'trips', name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, rates}}});
            },
            // Neither an amount nor a merchant is passed; both are to be derived from the
            // sub-rates and the dates.
            run: () => {
                const dates = {start: '2026-03-02 08:00:00', end: '2026-03-04 18:00:00'};
                const customUnit = {
                    customUnitID: 'trips',
                    customUnitRateID: 'oslo',
                    attributes: {dates},
                    subRates: [{id: 'day', name: 'Full day', rate: 6000, quantity: 3}],
                };
                createPerDiemExpense({
                    participantParams: {participant: WORKSPACE},
                    transactionParams: {currency: 'USD', created: '2026-03-04', customUnit},
                });
            },
            // Three full days at 6000 make 18000, negative on the workspace report. The merchant
            // joins the name of the rate with the first and last day.
            shows: () => expect(expenseAt('Oslo, 2026-03-02 - 2026-03-04').amount).toBe(-18000),
        },
        {
            name: 'an invoice',
            // Invoices have to be switched on in the workspace before one can be sent.
            prepare: () => changePolicy({areInvoicesEnabled: true}),
            // The participants have two roles: Omar receives the invoice, and the entry marked as
            // sender names the workspace that it comes from.
            run: () =>
                createInvoice(ILSE, {
                    ...fields('Logo', 90000),
                    transactionID: '1',
                    comment: {},
                    receipt: undefined,
                    participants: [{accountID: OMAR}, {isSender: true, policyID: HARBOR}],
                }),
            // The receiver becomes the manager, and the total is negative as on a workspace
            // report.
            shows: () =>
                expect(reportOf('Logo')).toMatchObject({type: 'invoice', total: -90000, managerID: OMAR, stateNum: 1, statusNum: 0}),
        },
        {
            name: 'an empty report',
            run: () => createNewReport(HARBOR),
            // The chat has to point at the new report straight away, since that is how it is found
            // here.
            shows: () =>
                expect(getReport(getReport(WORKSPACE_CHAT)?.iouReportID)).toMatchObject({type: 'expense', total: 0, transactionCount: 0}),
        },
        {
            name: 'tracking',
            // A tracked expense is on no report. That shows as the report ID '0', and the amount
            // keeps its positive sign.
            run: () => track(fields('Pens', 700)),
            shows: () => {
                expect(expenseAt('Pens')).toMatchObject({reportID: '0', amount: 700});
                // The own chat offers what can be done with the expense next; the following rows
                // take up such offers.
                expect(getTrackExpenseActionableWhisper(expenseAt('Pens').transactionID, OWN_CHAT)).toBeDefined();
            },
        },
        {
            name: 'submitting a tracked expense to a workspace',
            // Calls linked inside run, when the expense is already tracked and its entry can be
            // found.
            run: () => request(WORKSPACE, linked('Pens'), {action: 'submit'}),
            shows: () => {
                // Matching against a list of one also checks the length: the same expense has
                // moved and no second one was made. Its sign has turned from 700 to -700.
                expect(expensesAt('Pens')).toMatchObject([{amount: -700}]);
                // The thread of the expense now hangs on the report instead of the own chat.
                expect(getReport(entryOf(expenseAt('Pens').reportID!, expenseAt('Pens')).childReportID)?.parentReportID).toBe(
                    expenseAt('Pens').reportID,
                );
                // The old entry must be gone, or the expense would be shown in both places.
                expect(entryOf(OWN_CHAT, expenseAt('Pens'))).toBeUndefined();
            },
        },
        {
            name: 'moving tracked expenses onto a report between two people',
            // Two ordinary expenses and one with a negative amount, which stands for money that
            // came back.
            prepare: () => [track(fields('Tea', 250)), track(fields('Cake', 450)), track(fields('Bottles', -120))],
            run: () =>
                convertBulkTrackedExpensesToIOU(
                    ['Tea', 'Bottles', 'Cake'].map((merchant) => expenseAt(merchant).transactionID).toSpliced(1, 0, 'unknown'),
                    expenseAt('Stamps').reportID!,
                ),
            shows: () => {
                // 300 for Stamps, 250 for Tea and 450 for Cake make 1000 in three expenses.
                expect(reportOf('Stamps')).toMatchObject({total: 1000, transactionCount: 3});
                // Money that came back is owed by nobody.
                expect(expenseAt('Bottles')).toMatchObject({reportID: '0', amount: -120});
            },
        },
        {
            name: 'sharing a tracked expense with an accountant',
            prepare: () => track(fields('Ink', 900)),
            // Sharing also makes the accountant a member of the workspace. If that is refused, the
            // member has an error of its own, which has to be dismissed besides the usual records.
            dismiss: () => dismiss().then(() => dismissError(`policy_${HARBOR}`, {path: ['employeeList', loginOf('lena')]})),
            run: () =>
                trackExpense({
                    action: 'share',
                    participantParams: {participant: WORKSPACE},
                    transactionParams: linked('Ink'),
                    accountantParams: {accountant: {accountID: LENA, login: loginOf('lena')}},
                }),
            shows: () => {
                // The accountant is made an admin of the workspace and also joins its chat; the
                // expense moves onto a report there.
                expect(getPolicy(HARBOR)?.employeeList?.[loginOf('lena')]?.role).toBe('admin');
                expect(getReport(WORKSPACE_CHAT)?.participants).toHaveProperty(String(LENA));
                expectBalanced(reportOf('Ink'));
            },
        },
        {
            name: 'splitting a bill in a chat',
            // An odd number of cents, to see where the remaining one goes.
            run: () => splitBill({...fields('Lunch', 1001), participants: [{accountID: PRIYA}], existingSplitChatReportID: PRIYA_CHAT}),
            shows: () => {
                // The bill itself is the record with the report ID '-2', apart from the share on
                // the colleague's report. 1001 is split into 500 and 501, and whoever splits it
                // bears the extra cent.
                expect(expensesAt('Lunch').find(({reportID}) => reportID === '-2')?.comment?.splits).toMatchObject([
                    {accountID: ILSE, amount: 501},
                    {accountID: PRIYA, amount: 500},
                ]);
                // Only Priya's 500 is added to the 1000 of before.
                expect(reportOf('Stamps')?.total).toBe(1500);
            },
        },
        {
            name: 'splitting a bill by typed shares in a new group',
            // The typed shares make 6500 of the 9000, so the rest is not owed by either of the
            // two.
            run: () =>
                splitBillAndOpenReport({
                    ...fields('Dinner', 9000),
                    participants: [{accountID: TOMAS}, {accountID: OMAR}],
                    splitShares: {[TOMAS]: {amount: 5000}, [OMAR]: {amount: 1500}},
                }),
            shows: () => {
                expect(getChatByParticipants([ILSE, TOMAS, OMAR], true)?.chatType).toBe('group');
                // Each share is looked up in the chat with that one person. The debts lie there
                // and not in the new group.
                const owedBy = (accountID: number) => getReport(getChatByParticipants([ILSE, accountID])?.iouReportID)?.total;
                expect([owedBy(TOMAS), owedBy(OMAR)]).toEqual([5000, 1500]);
            },
        },
        {
            name: 'splitting a drive and its receipt with a workspace',
            // 3 miles at 70 cents make 210, and the receipt comes along so that both records can
            // be checked for it.
            run: () =>
                createDistanceRequest({
                    report: getReport(WORKSPACE_CHAT),
                    iouType: 'split',
                    participants: [WORKSPACE],
                    transactionParams: fields('3.00 mi @ $0.70 / mi', 210, {
                        distance: 3,
                        customUnitRateID: `${HARBOR}-rate`,
                        receipt: receiptOf('odometer.png'),
                    }),
                }),
            // The bill keeps the full 210, and the workspace gets half of it, stored as -105.
            // Sorting by amount makes the comparison independent of the order in the store.
            shows: () =>
                expect(
                    expensesAt('3.00 mi @ $0.70 / mi')
                        .map(({amount, filename}) => [amount, filename])
                        .sort(([one], [other]) => Number(one) - Number(other)),
                ).toEqual([
                    [-105, 'odometer.png'],
                    [210, 'odometer.png'],
                ]),
        },
        {
            name: 'splitting a bill by its receipt',
            // No amount is known yet, so the colleague's total has to stay at 1500 until the
            // receipt is read or filled in.
            run: () => startSplitBill({participants: [{accountID: PRIYA}], currency: 'USD', receipt: receiptOf('blurred.png')}),
            shows: () => expect(reportOf('Stamps')?.total).toBe(1500),
            // Nothing can be read from the file. The next row depends on this failure, as it
            // completes the same bill by hand.
            accepted: async () => expect((await untilScanned('blurred.png')).receipt?.state).toBe('SCANFAILED'),
        },
        {
            name: 'completing that split by hand',
            // Finds the bill by its file name, since it has no merchant yet, and hands it back
            // with the amount and merchant that somebody typed.
            run: () => {
                const bill = allExpenses().find(({receipt}) => receipt?.filename === 'blurred.png')!;
                completeSplitBill(PRIYA_CHAT, entryOf(PRIYA_CHAT, bill), {...bill, modifiedAmount: 600, modifiedMerchant: 'Taxi'});
            },
            shows: () => {
                // Half of 600 is added to 1500.
                expect(reportOf('Stamps')?.total).toBe(1800);
                // The bill and the colleague's share both keep the receipt that they were begun
                // with.
                expect(expensesAt('Taxi').map(({filename}) => filename)).toEqual(['blurred.png', 'blurred.png']);
            },
        },
    ].map((row) => ({ignore, dismiss, ...row})),
);

test('categorizing creates the drafted workspace together with the expense, and with the first steps in it', async () => {
    // The chosen purpose is set before the workspace is made. The entries compared at the end
    // depend on the steps that come with the workspace.
    await Lodex.set(LODEXKEYS.NVP_INTRO_SELECTED, {choice: CONST.ONBOARDING_CHOICES.PERSONAL_SPEND});
    track(fields('Glue', 500));
    await untilAnswered();
    // The workspace is only a draft here, yet its IDs are known already, so the expense can be
    // sent to its chat at once.
    const {policyID, expenseChatReportID} = createDraftWorkspace({policyName: 'Shed'});
    // The draft flag and the policy from the draft collection let this one action create the
    // workspace and move the expense into it.
    trackExpense({
        action: 'categorize',
        isDraftPolicy: true,
        participantParams: {participant: {reportID: expenseChatReportID, isPolicyExpenseChat: true}},
        policyParams: {policy: Lodex.getCached(`policyDrafts_${policyID}`)},
        transactionParams: linked('Glue', {category: 'Materials'}),
    });
    await untilAnswered();
    // Asks the service and not the client. It has to have taken over the IDs that the client made
    // up for the workspace and its chat.
    expect(getService().record(loginOf('ilse'), `report_${expenseAt('Glue').reportID}`)).toMatchObject({
        policyID,
        chatReportID: expenseChatReportID,
        total: -500,
    });
    expect(expenseAt('Glue')).toMatchObject({category: 'Materials', amount: -500});
    expect(getPolicy(policyID)).toMatchObject({name: 'Shed'});
    // The admins room has no known ID here, so it is found through the workspace and the type of
    // chat.
    const room = Object.values(Lodex.getCached('report_') ?? {}).find(
        (report) => report?.policyID === policyID && report.chatType === 'policyAdmins',
    );
    const entries = Object.keys(Lodex.getCached(`reportActions_${room?.reportID}`) ?? {});
    // More than two entries show that the first steps are there, and not merely the beginning of
    // the room.
    expect(entries.length).toBeGreaterThan(2);
    // Both sides must hold the same IDs. A step that the service wrote under an ID of its own
    // would show up twice on the client.
    expect(Object.keys(getService().record(loginOf('ilse'), `reportActions_${room?.reportID}`) ?? {}).sort()).toEqual(entries.sort());
});

test('a drive is paid at the rate of its workspace, although a copy of that has another price under the same ID', async () => {
    const rateID = `${HARBOR}-rate`;
    // The copy takes over the distance rates with their IDs, so one rate ID now belongs to two
    // workspaces.
    const copyID = duplicateWorkspace(HARBOR, {name: 'Copy', parts: ['distanceRates']})!;
    await untilAnswered();
    // The copied custom unit has an ID of its own, which has to be read from the copy.
    const [unitID = ''] = Object.keys(getPolicy(copyID)?.customUnits ?? {});
    // Raises the price in the copy alone to 90 cents, while the workspace it came from stays at
    // 70.
    getService().world.change((change) => change.merge(`policy_${copyID}`, {customUnits: {[unitID]: {rates: {[rateID]: {rate: 90}}}}}));
    await catchUp();
    // The expense is on no report, so the passed policy is what says which of the two prices is
    // meant: 10 miles at 90 cents make 900.
    trackExpense({
        participantParams: {participant: {}},
        policyParams: {policy: getPolicy(copyID)},
        transactionParams: fields('10.00 mi @ $0.90 / mi', 900, {distance: 10, customUnitRateID: rateID}),
    });
    await untilAnswered();
    const {transactionID} = expenseAt('10.00 mi @ $0.90 / mi');
    const threadID = entryOf(OWN_CHAT, getTransaction(transactionID)!).childReportID;
    // Makes one edit, waits for the answer and gives the amount after it, so that the edits below
    // build on each other in order.
    const amountAfter = async (edit: () => void) => {
        edit();
        await untilAnswered();
        return getTransaction(transactionID)?.modifiedAmount;
    };
    const drive = (distance: number) => () => updateMoneyRequestDistance({transactionID, transactionThreadReportID: threadID, distance});
    // 20 miles at 90 cents make 1800. The same rate ID from the other workspace costs 70 cents,
    // which makes 1400, and 30 miles at that price make 2100. A lookup by ID alone would mix up
    // the two prices.
    expect([
        await amountAfter(drive(20)),
        await amountAfter(() => updateMoneyRequestDistanceRate(transactionID, threadID, rateID, getPolicy(HARBOR))),
        await amountAfter(drive(30)),
    ]).toEqual([1800, 1400, 2100]);

    // True while the expense is marked as having a rate that does not belong to the workspace of
    // its report.
    const isAskedForRate = () =>
        !!Lodex.getCached(`transactionViolations_${transactionID}`)?.some(({name}) => name === CONST.VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY);
    const {reportID} = createNewReport(copyID)!;
    await untilAnswered();
    // The expense comes with the 70-cent rate into a workspace that charges 90 under the same ID.
    // It has to be marked for that although the ID exists there.
    moveExpensesToReport([transactionID], getReport(reportID));
    await untilShown();
    // Checked twice, before and after the answer, because the client's own judgement and the
    // service's have to agree.
    expect(isAskedForRate()).toBe(true);
    await untilAnswered();
    expect(isAskedForRate()).toBe(true);
    updateMoneyRequestDistanceRate(transactionID, threadID, rateID, getPolicy(copyID));
    await untilShown();
    expect(isAskedForRate()).toBe(false);
    await untilAnswered();
    expect(isAskedForRate()).toBe(false);
    // Picking the rate of the copy makes 30 miles at 90 cents, so 2700, now negative on a
    // workspace report.
    expect(getReport(reportID)?.total).toBe(-2700);
});

test('an amount in another currency waits for the service to convert it', async () => {
    // A new report, so that the total comes from this single expense.
    const {reportID} = createNewReport(HARBOR)!;
    await untilAnswered();
    request(WORKSPACE, fields('Pierogi', 4000, {currency: 'PLN'}));
    await untilShown();
    // The client already shows -1000 for 4000 in the other currency, but marks the total as
    // pending because the conversion is not confirmed.
    expect(getReport(reportID)).toMatchObject({total: -1000, pendingFields: {total: 'update'}});
    await untilAnswered();
    expect(getReport(reportID)?.total).toBe(-1000);
    // The number is the same after the answer; what has changed is that it no longer waits.
    expect(getReport(reportID)?.pendingFields?.total).toBeUndefined();
});

test('the expenses of one turn share a new chat and report, also when the first is refused', async () => {
    // Offline, all three commands wait in the queue, so the first can be refused while the others
    // are already built on it.
    await setIsOffline(true);
    const flow = {optimisticChatReportID: '7700000000000001', optimisticReportPreviewActionID: '7700000000000002'};
    let existingIOUReport: Report | undefined;
    // Nothing is awaited between the requests, so the store may not show the earlier ones yet.
    // Each request therefore gets the report that the one before returned, and all share the chat
    // and preview IDs set above.
    for (const amount of [100, 200, 400]) {
        existingIOUReport = request({accountID: 5120}, fields('Batch', amount), {...flow, existingIOUReport}).iouReport;
    }
    const getPreviews = () =>
        Object.values(getAllReportActions(flow.optimisticChatReportID)).filter(({actionName}) => actionName === 'REPORTPREVIEW');
    await untilShown();
    // 100, 200 and 400 on one report.
    expect(reportOf('Batch')).toMatchObject({total: 700, transactionCount: 3});
    // By whoever made them, or the chat would show them as part of what the other person wrote before
    expect(getPreviews()).toMatchObject([{actorAccountID: reportOf('Batch')?.ownerAccountID}]);
    // One refusal, which meets the first request in the queue, the one that would have created the
    // chat and the report.
    getService().faults.fail({jsonCode: 403}, {command: 'RequestMoney', times: 1});
    await setIsOffline(false);
    await untilAnswered();
    // The chat, the report and its preview live on through the two accepted expenses, without an
    // error. The total falls by the refused 100 to 600.
    expect(getPreviews()).toMatchObject([{childMoneyRequestCount: 2}]);
    expect(getPreviews()[0]?.errors).toBeUndefined();
    expect(reportOf('Batch')?.total).toBe(600);
    // The first one can still be seen, and put away
    expect(expensesAt('Batch')).toHaveLength(3);
    await dismiss();
    expect(expensesAt('Batch')).toHaveLength(2);
});

test('a refused report stays with what was put on it, until it is dismissed', async () => {
    // Without a command named, every command is refused until stop is called, the creation of the
    // report included.
    const stop = getService().faults.fail({jsonCode: 403});
    const {reportID} = createNewReport(HARBOR)!;
    await untilShown();
    // Put on a report whose creation is going to fail as well.
    request(WORKSPACE, fields('Gum', 200));
    await untilAnswered();
    stop();
    // After the refusal both records are still there, so that somebody can see what was lost.
    // Dismissing takes them away together.
    expect(getReport(reportID)).toMatchObject({reportID, type: 'expense'});
    expect(reportOf('Gum')?.reportID).toBe(reportID);
    await dismiss();
    expect(getReport(reportID)).toBeUndefined();
});

test('whoever puts one refused expense away keeps the other of the same refused report', async () => {
    // Limits the refusal to the expenses; other commands get their usual answers.
    const stop = getService().faults.fail({jsonCode: 403}, {command: 'RequestMoney'});
    await setIsOffline(true);
    // Waits after each one, so that the second finds the report that the first has begun and joins
    // it.
    for (const amount of [100, 200]) {
        request({accountID: 5118}, fields('Crayons', amount));
        await untilShown();
    }
    await setIsOffline(false);
    await untilAnswered();
    stop();
    const [first] = expensesAt('Crayons') as [Transaction];
    // Puts away one expense through its own entry, unlike dismiss, which clears everything that
    // was refused.
    clearAllRelatedReportActionErrors(first.reportID, entryOf(first.reportID ?? '', first));
    await untilShown();
    // The report has to stay as long as it holds the other refused expense.
    expect([expensesAt('Crayons').length, reportOf('Crayons')?.reportID]).toEqual([1, first.reportID]);
    await dismiss();
    expect(expensesAt('Crayons')).toEqual([]);
});

test('a split drive is refused for the reason that no way leads through its stops', async () => {
    // The same unreachable stop as before, this time in a split with a person, where the bill has
    // its entry in the chat and not on a report.
    createDistanceRequest({
        report: getReport(PRIYA_CHAT),
        iouType: 'split',
        participants: [{accountID: PRIYA}],
        transactionParams: fields('', 0, {waypoints: {waypoint0: {address: 'South', lat: 50, lng: 10}, waypoint1: {address: 'Atlantis'}}}),
    });
    await untilAnswered();
    // The drive that failed earlier has been corrected since, so the only one with a route error
    // is this bill.
    const bill = lostDrive()!;
    expect(Object.values(bill.errorFields?.route ?? {})).toEqual([expect.stringMatching('No route was found')]);
    // Dismissing the error takes the bill away completely.
    clearAllRelatedReportActionErrors(PRIYA_CHAT, entryOf(PRIYA_CHAT, bill));
    await untilShown();
    expect(lostDrive()).toBeUndefined();
});

// Three ways for the accepted expense to vanish, each with its own order of news. The callbacks
// use removeExpense, which is declared further down; that works because they run only after the
// whole module has been evaluated.
test.each<[string, (expense: Transaction) => unknown]>([
    ['', ({transactionID}) => removeExpense(transactionID)],
    [
        ' elsewhere, before everything is loaded anew',
        async ({transactionID}) => {
            // A second client of the same person deletes the expense, so this one does not know of
            // it yet.
            await (await TestClient.signIn(getService(), loginOf('ilse'))).send('DeleteMoneyRequest', {transactionID});
            reconnectApp(1_000_000);
        },
    ],
    [
        ' elsewhere, before it is opened here',
        async ({transactionID, reportID}) => {
            await (await TestClient.signIn(getService(), loginOf('ilse'))).send('DeleteMoneyRequest', {transactionID});
            // The report is opened before the client has caught up, so the answer meets a report
            // that it still shows with both expenses.
            openReport(reportID);
            await untilAnswered();
            await catchUp();
        },
    ],
])('a refused expense stays on its report when the only other one there is deleted%s', async (_where, remove) => {
    // This one is accepted and brings the report into being at the service. The next is refused
    // and exists on the client alone.
    request({accountID: 5118}, fields('Glitter', 100));
    await untilAnswered();
    const stop = getService().faults.fail({jsonCode: 403}, {command: 'RequestMoney'});
    request({accountID: 5118}, fields('Ribbon', 200));
    await untilAnswered();
    stop();
    const {reportID} = expenseAt('Glitter');
    await remove(expenseAt('Glitter'));
    await untilAnswered();
    expect(expensesAt('Glitter')).toEqual([]);
    expect(expenseAt('Ribbon').errors).toBeDefined();
    // Same report, with the total of the refused 200 alone. Without the other expense the service
    // may have no such report any more, but the client must keep it for as long as it has
    // something to show.
    expect(reportOf('Ribbon')).toMatchObject({reportID, total: 200});
    // The report must not be marked as missing while it still holds the refused expense.
    expect(reportOf('Ribbon')?.errorFields?.notFound).toBeUndefined();
    await dismiss();
    // With the last expense put away, the report goes too.
    expect([expensesAt('Ribbon'), getReport(reportID)]).toEqual([[], undefined]);
});

// The flag decides whether the news of the deletion arrives before or after the answer to the new
// expense.
test.each([
    ['', false],
    [', also when its answer comes late', true],
])('whoever puts a refused expense away keeps another that has begun its report again%s', async (_when, isLate) => {
    const {faults, journal} = getService();
    // Three expenses for one report: Chalk is accepted, Brush is refused, and Easel waits offline
    // while Chalk is deleted elsewhere.
    request({accountID: 5118}, fields('Chalk', 100));
    await untilAnswered();
    const stop = faults.fail({jsonCode: 403}, {command: 'RequestMoney'});
    request({accountID: 5118}, fields('Brush', 200));
    await untilAnswered();
    stop();
    await setIsOffline(true);
    request({accountID: 5118}, fields('Easel', 400));
    await untilShown();
    const {transactionID, reportID} = expenseAt('Chalk');
    await (await TestClient.signIn(getService(), loginOf('ilse'))).send('DeleteMoneyRequest', {transactionID});
    // Forgets the earlier requests, so that the wait below sees the one for Easel.
    journal.clear();
    // Holding gives back a function that releases the answer. In the other case nothing is held,
    // and the function does nothing.
    const answer = isLate ? faults.hold('RequestMoney') : () => {};
    await setIsOffline(false);
    await vi.waitUntil(() => journal.of('RequestMoney').length > 0);
    // In the late case the updates are fetched while the answer is still held, so the client hears
    // of the deletion first.
    await (isLate ? fetchPendingUpdates() : untilAnswered().then(catchUp));
    // The total is Easel's 400 alone: Chalk is gone, and the refused 200 of Brush does not count
    // beside an accepted expense.
    expect(reportOf('Brush')).toMatchObject({reportID, total: 400});
    answer();
    await untilAnswered();
    await dismiss();
    expect([expensesAt('Brush'), reportOf('Easel')]).toMatchObject([[], {reportID, total: 400}]);
    // Clears the report for the next case, which uses the same person and merchants.
    removeExpense(expenseAt('Easel').transactionID);
    await untilAnswered();
});

test('a refused move leaves no trace, although a later change was made on top of it', async () => {
    await setIsOffline(true);
    // The order matters: the expense names no report and goes to the one made last, so the second
    // report may not exist before Rope is on the first.
    const from = createNewReport(HARBOR)!.reportID;
    await untilShown();
    request(WORKSPACE, fields('Rope', 600));
    await untilShown();
    const to = createNewReport(HARBOR)!.reportID;
    await untilShown();
    const {transactionID} = expenseAt('Rope');
    moveExpensesToReport([transactionID], getReport(to));
    await untilShown();
    // This edit is queued behind the move and is made in the thread as it hangs on the second
    // report. Undoing the move must not bring that state back.
    updateMoneyRequestMerchant(transactionID, entryOf(to, expenseAt('Rope')).childReportID, 'String');
    // Refuses the move alone; the edit after it is accepted.
    getService().faults.fail({jsonCode: 403}, {command: 'ChangeTransactionsReport', times: 1});
    await setIsOffline(false);
    await untilAnswered();
    // The 600 is back on the first report and the second is empty again, also in its next step.
    expect([getReport(from)?.total, getReport(to)?.total]).toEqual([-600, 0]);
    expect(getReport(to)?.nextStep).toMatchObject({messageKey: 'waitingToAddTransactions'});
    // The restored entry must not look as if something were still under way.
    expect(entryOf(from, getTransaction(transactionID)!).pendingAction).toBeUndefined();
});

/**
 * Passes no thread, so these edits go by the ID of the transaction alone.
 */
const changeAmount = (transactionID: string, amount: number, currency = 'USD') =>
    updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: undefined, amount, currency});
/**
 * Reads the expense and its report at the moment of deletion, so it also works after the expense
 * has moved to another report.
 */
const removeExpense = (transactionID: string) => {
    const expense = getTransaction(transactionID)!;
    const report = getReport(expense.reportID);
    deleteMoneyRequest(transactionID, entryOf(expense.reportID!, expense), undefined, undefined, report, getReport(WORKSPACE_CHAT));
};

// Each row has the edits after a move, the replies to the move and to those edits in order, and
// the totals of both reports. They start at -700 (600 and 100) and -50. If the move is refused and
// 900 accepted, the first comes to -1000. If the move is accepted and 900 refused, the 600 moves:
// -100 and -650. If 900 is refused and 950 accepted, the first holds -1050. The euro row accepts
// any number, since its total depends on a conversion.
test.each<[string, Array<(id: string) => void>, number[], [number, number]]>([
    ['a refused move before a changed amount', [(id) => changeAmount(id, 900)], [403, 200], [-1000, -50]],
    ['both refused', [(id) => changeAmount(id, 900)], [403, 403], [-700, -50]],
    ['an accepted move before a refused amount', [(id) => changeAmount(id, 900)], [200, 403], [-100, -650]],
    ['two amounts, the last refused', [(id) => changeAmount(id, 900), (id) => changeAmount(id, 950)], [403, 200, 403], [-1000, -50]],
    ['two amounts, all refused', [(id) => changeAmount(id, 900), (id) => changeAmount(id, 950)], [403, 403, 403], [-700, -50]],
    ['two amounts, the first refused', [(id) => changeAmount(id, 900), (id) => changeAmount(id, 950)], [403, 403, 200], [-1050, -50]],
    ['a changed currency', [(id) => changeAmount(id, 900, 'EUR')], [403, 200], [expect.any(Number), -50]],
    ['a refused currency', [(id) => changeAmount(id, 900, 'EUR'), (id) => changeAmount(id, 950)], [403, 403, 200], [-1050, -50]],
    ['a deleted expense', [removeExpense], [403, 200], [-100, -50]],
    ['a refused deletion', [(id) => changeAmount(id, 900), removeExpense], [403, 200, 403], [-1000, -50]],
])('the totals of two reports hold after %s', async (name, changes, replies, totals) => {
    const {faults} = getService();
    // The second ID is filled in later, because a new expense goes to the newest report and the
    // first two belong on the first.
    const reports = [createNewReport(HARBOR)!.reportID, ''];
    await untilShown();
    // The name of the case serves as merchant, which keeps the expenses of the cases apart.
    request(WORKSPACE, fields(name, 600));
    await untilShown();
    request(WORKSPACE, fields(`${name}, beside it`, 100));
    await untilShown();
    reports[1] = createNewReport(HARBOR)!.reportID;
    await untilShown();
    request(WORKSPACE, fields(`${name}, there`, 50));
    await untilAnswered();
    const {transactionID} = expenseAt(name);

    // The steps are made offline, so each builds on the ones before it while none has been
    // answered.
    await setIsOffline(true);
    // The move comes first in each case and therefore takes the first of the replies.
    for (const step of [() => moveExpensesToReport([transactionID], getReport(reports[1])), ...changes]) {
        step(transactionID);
        await untilShown();
    }
    // Read from the queue in the order of sending, so that each reply can be matched with its
    // command by position.
    const commands = getAll().map(({command}) => command);
    replies.forEach((jsonCode, index) => {
        // A fault is set by command name, so it has to let earlier accepted commands of that name
        // pass. For the replies 403, 200, 403 with two amounts, the last one skips one. Earlier
        // refused ones are not counted, since each has a fault of its own.
        const after = commands.slice(0, index).filter((command, earlier) => command === commands[index] && replies[earlier] === 200).length;
        if (jsonCode !== 200) {
            faults.fail({jsonCode}, {command: commands[index], times: 1, after});
        }
    });
    await setIsOffline(false);
    await untilAnswered();
    const shown = reports.map((reportID) => getReport(reportID)?.total);
    expect(shown).toEqual(totals);
    // The service has to hold the same totals, or the client would be right only by accident.
    expect(reports.map((reportID) => getService().record(loginOf('ilse'), `report_${reportID}`))).toMatchObject(
        shown.map((total) => ({total})),
    );
    // No total may be left waiting once everything is answered.
    expect(reports.map((reportID) => getReport(reportID)?.pendingFields?.total)).toEqual([undefined, undefined]);
});

test('what was written on an expense that is deleted elsewhere meanwhile goes on in its report', async () => {
    // A second expense stays on the report, so that the report outlives the deletion of the other.
    request(WORKSPACE, fields('Stays', 100));
    await untilShown();
    request(WORKSPACE, fields('Goes', 200));
    await untilAnswered();
    const {transactionID, reportID = ''} = expenseAt('Goes');
    const {reportActionID, childReportID} = entryOf(reportID, expenseAt('Goes'));
    await setIsOffline(true);
    // Written offline in the thread of the expense, and still in the queue when that thread
    // disappears.
    await addActions(childReportID, undefined, CONST.DEFAULT_TIME_ZONE, 'Too *late*');
    // An earlier refusal may leave no more than this
    await Lodex.merge(`reportActions_${childReportID}`, {refused: {errors: {1: 'Refused'}}});
    // Both places have a draft of their own, so the text from the thread has to be added to what
    // is already begun in the report.
    await saveReportDraftComment(childReportID, 'Was this for');
    await saveReportDraftComment(reportID, 'Thanks');
    const elsewhere = await TestClient.signIn(getService(), loginOf('ilse'));
    // The deletion happens before this client comes back, so its comment arrives for a thread that
    // is gone.
    await elsewhere.send('DeleteMoneyRequest', {transactionID, reportActionID});
    await setIsOffline(false);
    await untilAnswered();
    await catchUp();
    expect(getReport(childReportID)).toBeUndefined();
    // Nothing typed is lost: the report's own draft comes first, then the unsent comment with its
    // markup as typed, then the draft of the thread. The wait is there because the draft may be
    // written a little later.
    await vi.waitFor(() => expect(Lodex.getCached(`reportDraftComment_${reportID}`)).toBe('Thanks\nToo *late*\nWas this for'));
});

test('an expense for a report that was approved meanwhile goes onto another', async () => {
    const {reportID} = createNewReport(HARBOR)!;
    await untilAnswered();
    // Changed at the service alone and without catching up, so the client still takes the report
    // for open and puts the expense there.
    getService().world.change((change) => change.merge(`report_${reportID}`, {stateNum: 2, statusNum: 3}));
    request(WORKSPACE, fields('Late', 800));
    await untilAnswered();
    await catchUp();
    // The client has to take the expense off the approved report again, with its total, its count
    // and its entry, and show it on the open one that the service chose.
    expect(getReport(reportID)).toMatchObject({total: 0, transactionCount: 0});
    expect(reportOf('Late')?.statusNum).toBe(0);
    expect(entryOf(reportID, expenseAt('Late'))).toBeUndefined();
    expect(entryOf(expenseAt('Late').reportID!, expenseAt('Late'))).toBeDefined();
});

test('a scan fills in what stood on the receipt, and shares a split bill by it', async () => {
    // The subtotal is there as a trap: the total of 12.51 has to be found and not the 10.00 above
    // it.
    const receipt = await pdfOf('Corner Cafe', 'March 3, 2026', 'Subtotal 10.00', 'Total USD 12.51');
    // With a receipt and an amount of 0 the expense is marked as ready for a scan.
    request(WORKSPACE, fields('', 0, {receipt}));
    // Merchant, amount and date all come from the document; the date replaces the 2026-03-04 that
    // was entered.
    expect(await untilScanned('bill.pdf')).toMatchObject({
        amount: -1251,
        merchant: 'Corner Cafe',
        created: '2026-03-03',
        receipt: {state: 'SCANCOMPLETE'},
    });

    // Has the same content as the blurred receipt earlier; the name is what differs, and this scan
    // succeeds.
    startSplitBill({participants: [{accountID: PRIYA}], currency: 'USD', receipt: receiptOf('test_receipt_1.png')});
    expect((await untilScanned('test_receipt_1.png')).comment?.splits).toMatchObject([{amount: 900}, {amount: 900}]);
    // The shares exist only once the scan is through. Half of the 1800 is added to the 1800 that
    // the report had before.
    expect(reportOf('Stamps')?.total).toBe(2700);
});

test('a refused invoice stays with what it comes to', async () => {
    getService().faults.fail({jsonCode: 403}, {command: 'SendInvoice', times: 1});
    // Goes to somebody who has not had an invoice in these tests, so that it gets a report of its
    // own.
    const participants = [{accountID: LENA}, {isSender: true, policyID: HARBOR}];
    createInvoice(ILSE, {...fields('Banner', 7700), transactionID: '1', comment: {}, receipt: undefined, participants});
    await untilAnswered();
    expect(expenseAt('Banner').errors).toBeDefined();
    // A refused invoice keeps its full total and its single expense, so that it can be shown with
    // its error until it is dismissed.
    expect(reportOf('Banner')).toMatchObject({total: -7700, transactionCount: 1});
    await dismiss();
    expect(expenseAt('Banner')).toBeUndefined();
});

test.each(['takes the place of', 'comes after the deletion of'])('a receipt that %s an unreadable one is scanned too', async (how) => {
    // The names contain the case, because untilScanned finds an expense by its file name and must
    // not meet that of the other case.
    const [smudge, sharp] = [`smudge ${how}.png`, `sharp ${how}.pdf`];
    request(WORKSPACE, fields('', 0, {receipt: receiptOf(smudge)}));
    const {transactionID, receipt} = await untilScanned(smudge);
    expect(receipt?.state).toBe('SCANFAILED');
    // Only the second case removes the unreadable receipt first; the first goes straight to the
    // replacement.
    if (how.includes('deletion')) {
        detachReceipt(transactionID);
    }
    // Wraps the document in a new file, since pdfOf gives every one the same name.
    const file = new File([await pdfOf('Corner Cafe', 'Total USD 7.20')], sharp);
    replaceReceipt({transactionID, file, source: `blob:${sharp}`});
    // The same expense as before is scanned again and now gets the 7.20 of the new receipt.
    expect(await untilScanned(sharp)).toMatchObject({transactionID, amount: -720, receipt: {state: 'SCANCOMPLETE'}});
});

test('expenses for a chat that was made up here go to the one that there is', async () => {
    // Takes the chat away from the client alone, so that it makes up a new one although the
    // service still has the old.
    await Lodex.set(`report_${PRIYA_CHAT}`, null);
    await setIsOffline(true);
    // Waits each time, so that the second expense joins the made-up chat and report of the first.
    for (const merchant of ['First', 'Second']) {
        request({accountID: PRIYA}, fields(merchant, 100));
        await untilShown();
    }
    // Kept from before the answer, since the report is going to name another chat afterwards.
    const madeUpID = reportOf('First')?.chatReportID;
    await setIsOffline(false);
    await untilAnswered();
    // The made-up chat has to disappear, or the same person would be listed twice.
    await vi.waitFor(() => expect(getReport(madeUpID)).toBeUndefined());
    // Both expenses are still on one report, which now belongs to the existing chat, with 100 and
    // 100 in its total.
    expect(reportOf('Second')).toMatchObject({reportID: expenseAt('First').reportID, chatReportID: PRIYA_CHAT, total: 200});
    // The preview has moved as well; without it the chat would not show the report.
    expect(getAllReportActions(PRIYA_CHAT)).toHaveProperty(reportOf('Second')!.parentReportActionID!);
});

test('an accountant without an account joins the workspace and the chat', async () => {
    track(fields('Toner', 3000));
    await untilAnswered();
    // The account ID is made up from the login, since nobody has signed up with it yet.
    const accountant = {login: 'books@ledger.example', accountID: generateAccountID('books@ledger.example')};
    trackExpense({
        action: 'share',
        participantParams: {participant: WORKSPACE},
        transactionParams: linked('Toner'),
        accountantParams: {accountant},
    });
    await untilAnswered();
    const people = Object.keys(getReport(WORKSPACE_CHAT)?.participants ?? {}).map(Number);
    // The service has given the person a real account. That one has to replace the made-up ID
    // among the participants, or the accountant would be there twice.
    expect(people).toContain(getService().world.index.accountOfLogin.get(accountant.login));
    expect(people).not.toContain(accountant.accountID);
    expect(getPolicy(HARBOR)?.employeeList?.[accountant.login]).toMatchObject({role: 'admin'});
    expect(expenseAt('Toner').amount).toBe(-3000);
});

test('a new device offers first what was chosen on this one, but not the same again in a chat that was left', async () => {
    const GROUP = '4100000000000003';
    // Keeps the records that hold choices and leaves out emptied ones, so that a removed choice
    // and a missing one compare as equal.
    const getChoices = (records: Map<string, unknown>) => new Map([...records].filter(([key, value]) => value && CHOICES.test(key)));
    const attendees = [{email: 'guest@elsewhere.example', displayName: 'Guest'}];
    await setIsOffline(true);
    // Each action offline adds choices of its own: a currency, a category, a tag and an attendee
    // here, then another tag, another currency and a group.
    request(WORKSPACE, fields('Plums', 100, {currency: 'NOK', category: 'Client meals', tag: 'Studio', attendees}));
    await untilShown();
    updateMoneyRequestTag(expenseAt('Plums').transactionID, undefined, 'Norrland');
    track(fields('Pears', 200, {currency: 'EUR'}));
    splitBill({...fields('Figs', 300), participants: [{login: loginOf('jonas')}], existingSplitChatReportID: GROUP});
    await untilShown();
    // Taken before anything is answered, so these are the client's own predictions.
    const chosen = getChoices(await readStore());
    // The split was made last, so its chat is the one to be offered first.
    expect(chosen.get(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE)).toMatchObject({chatReportID: GROUP});
    await setIsOffline(false);
    await untilAnswered();
    // A fresh start gets its choices from the service, which must have come to the same ones from
    // the commands alone.
    expect(getChoices(await readFreshStart())).toEqual(chosen);

    // The group can no longer take an expense, so the service must stop offering it.
    leaveGroupChat(GROUP, false);
    await untilAnswered();
    expect((await readFreshStart()).get(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE)).toBeUndefined();
});

test('what others wrote stays unread while an expense waits offline, and read once it was read then', async () => {
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await tomas.send('AddComment', {reportID: WORKSPACE_CHAT, reportActionID: '9907', reportComment: 'Good morning'});
    // The client has to receive the comment before it goes offline, or there would be nothing
    // unread.
    await fetchPendingUpdates();
    await setIsOffline(true);
    request(WORKSPACE, fields('Limes', 100));
    await untilShown();
    // Adding an expense of one's own to the chat does not count as having read what others wrote.
    expect(isUnread(getReport(WORKSPACE_CHAT))).toBe(true);
    // Read while offline and after the expense was added; the later answers must not make the chat
    // unread again.
    readNewestAction(WORKSPACE_CHAT);
    await setIsOffline(false);
    await untilAnswered();
    expect(isUnread(getReport(WORKSPACE_CHAT))).toBe(false);
});

test('a report that begins offline is called after the day of its first expense, and goes to the approver of its category', async () => {
    const chat = {accountID: 0, reportID: '4100000000000104', isPolicyExpenseChat: true};
    const rule = (value: string, name: string) => ({
        id: value,
        approver: loginOf(name),
        applyWhen: [{condition: 'matches', field: 'category', value}],
    });
    // Two categories with different approvers, so that the manager of the report shows which rule
    // was used.
    changePolicy({rules: {approvalRules: [rule('Software', 'jonas'), rule('Meals', 'lena')]}});
    // Goes on as another person, whose chat with the workspace is the one above. The test after
    // this one does not switch back.
    await switchPerson('priya');
    await setIsOffline(true);
    void request(chat, fields('Fonts', 900, {category: 'Software'}));
    await untilShown();
    expect(reportOf('Fonts')).toMatchObject({reportName: 'Expense Report 2026-03-04', managerID: 5105});
    // Entered second but dated two days earlier.
    void request(chat, fields('Glyphs', 100, {category: 'Software', created: '2026-03-02'}));
    await untilShown();
    // The day in the name is the earliest date among the expenses and not that of the first one
    // entered, so it moves from the 4th to the 2nd. The service has to arrive at the same name and
    // manager.
    const report = {reportName: 'Expense Report 2026-03-02', managerID: 5105};
    expect(reportOf('Fonts')).toMatchObject(report);
    await setIsOffline(false);
    await untilAnswered();
    expect(reportOf('Fonts')).toMatchObject(report);

    // Once submitted it stays with its approver
    submitReport(reportOf('Fonts'));
    await untilAnswered();
    const {reportID: moneyRequestReportID, managerID} = reportOf('Fonts')!;
    // Has a category with another approver and an even earlier date, and is put on the submitted
    // report by its ID. The manager has to stay the same nevertheless.
    void request(chat, fields('Ligatures', 500, {category: 'Meals', created: '2026-03-01'}), {moneyRequestReportID});
    await untilAnswered();
    expect(reportOf('Ligatures')).toMatchObject({reportID: moneyRequestReportID, managerID});
});

test('a report whose title only names an empty field has the usual one until somebody fills that in, also offline', async () => {
    const site = {fieldID: 'field_id_SITE', name: 'Site', type: 'text', defaultValue: ''} as const;
    // The title consists of nothing but the field, whose default is empty, so it would come out
    // blank.
    changePolicy({fieldList: {text_title: {defaultValue: '{field:Site}'}, tallivo_field_id_SITE: site}});
    // The client must know the title before it goes offline, as it has to work out the name
    // itself.
    await catchUp();
    // Gives the name twice, as the client works it out offline and as it stands after the answer.
    // Goes online on the way, so the test has to go offline again before the next change.
    const show = async () => {
        await untilShown();
        const offline = reportOf('Signs')?.reportName;
        await setIsOffline(false);
        await untilAnswered();
        return [offline, reportOf('Signs')?.reportName];
    };
    await setIsOffline(true);
    const {reportID: moneyRequestReportID, parentReportID} = createNewReport(HARBOR)!;
    // Uses the chat that the new report hangs on instead of the fixed one, because that belongs to
    // whoever is signed in now.
    void request({...WORKSPACE, reportID: parentReportID}, fields('Signs', 900), {moneyRequestReportID});
    // With the field empty the usual name with the day of the expense is used, on both sides.
    expect(await show()).toEqual(['Expense Report 2026-03-04', 'Expense Report 2026-03-04']);
    await setIsOffline(true);
    updateReportField(reportOf('Signs')!, {...site, value: 'Quay'}, site);
    // Once the field has a value, the title consists of that value alone.
    expect(await show()).toEqual(['Quay', 'Quay']);
});
