// @vitest-environment node
import {isEqual, pick, sumBy} from 'es-toolkit';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getChildTransactions} from '@src/libs/expenses/getChildTransactions';
import {getReportTransactions, getTransactionDetails, isOnHold} from '@src/libs/expenses/TransactionUtils';
import * as ReportUtils from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {amountOf, convert, currencyOf, expensesOf, reportOf, reportsOfChat} from '../../../../service/books';
import {sortedActions} from '../../../../service/chats/chats';
import {fieldsAt} from '../../../../service/store/records';
import {people} from '../../../../service/seed/people';
import {TestClient} from '../../../../service/TestClient';
import {dismissRefusedRecords} from '../../../../tests/dismissRefusedRecords';
import {seeded} from '../../../../tests/seeded';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {createRequestedExpense} from './create';
import {updateMoneyRequestAmountAndCurrency, updateMoneyRequestDescription, updateMoneyRequestReimbursable} from './edit';
import {putOnHold, rejectMoneyRequest, unholdRequest} from './hold';
import {moveExpensesToReport} from './moveExpensesToReport';
import {cancelPayment, payMoneyRequest} from './pay';
import {deleteMoneyRequest} from './remove';
import {initSplitExpenseItemData, updateSplitTransactions} from './split';
import {splitBill} from './splitBill';
import {approveMoneyRequest, retractReport, submitReport, unapproveExpenseReport} from './workflow';

/** A member and the admin who approves and pays act at random, with refusals, lost replies and stretches offline. */

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;
/**
 * The workspace whose expense chat with the member holds the workspace reports of these tests. It
 * also prefixes the rate ID in the last test.
 */
const HARBOR = '7A10C0FFEE0D1E01';
/**
 * The seed picks the member by remainder: with twelve names, seed 1 plays the second, seed 2 the
 * third, and seed 24 wraps round to the first. Adding or reordering names changes the story that a
 * seed tells.
 */
const MEMBERS = ['omar', 'freya', 'tariq', 'elin', 'marco', 'hanna', 'david', 'ruth', 'noor', 'pavel', 'ines', 'kwame'];
const SEEDS = (process.env.BOOKS_SEEDS ?? '1,2,24').split(',').map(Number);
/**
 * A lower bound, as the loop adds whole stretches: with 99 steps taken, a stretch of 6 ends the
 * run at 105.
 */
const STEPS = 100;
/**
 * These must stay the keys that addUp returns, since the two objects are compared whole.
 */
const TOTALS = ['total', 'unheldTotal', 'nonReimbursableTotal', 'unheldNonReimbursableTotal'] as const;

/**
 * The random choices of this test all draw from this one generator, so adding or removing a draw
 * shifts every choice after it for the same seed.
 */
let random = seeded(0);
let member = '';
let person = '';
/**
 * Not reset between seeds: they share one service, and the merchants and transaction IDs made from
 * this number must stay distinct there.
 */
let serial = 0;
let story: string[] = [];
/**
 * What befalls the next requests, first one first. The stubbed fetch takes from the front, and an
 * empty queue lets requests through.
 */
let trouble: Array<'none' | 'refusal' | 'lostReply'> = [];
/**
 * checkTotals runs inside a store callback, so it gathers its findings here and expectTotalsShown
 * raises them within the test.
 */
const wrongTotals: string[] = [];
const elsewhere = new Map<string, TestClient>();

/**
 * An empty list gives undefined, which callers read as nothing to choose from, and still costs one
 * draw. With five items, a draw of 0.5 gives index 2.
 */
const oneOf = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)];
const other = () => (person === member ? 'ilse' : member);
const accountOf = (name: string) => people[name]?.accountID ?? 0;
/**
 * The order matters: callers take index 0 for the workspace chat and index 1 for the direct chat.
 * Either can be undefined, and both follow the current member.
 */
const getChatIDs = () => [
    ReportUtils.getPolicyExpenseChat(accountOf(member), HARBOR)?.reportID,
    ReportUtils.getChatByParticipants([member, 'ilse'].map(accountOf))?.reportID,
];

/**
 * Takes expenses and report actions alike, as both carry these two fields. An error on an edit
 * doesn't count, because the record itself still stands.
 */
const isRefused = (record?: Pick<Transaction, 'pendingAction' | 'errors'>) => record?.pendingAction === 'add' && !!record.errors;
const counts = (expense: Transaction) => expense.pendingAction !== 'delete' && !isRefused(expense);
const getExpenses = ({reportID}: Report) => getReportTransactions(reportID).filter(counts);

/**
 * The missing chat IDs are filtered out first, or a report without a parent would match an
 * undefined one. Reports whose preview is being deleted are on their way out and are not acted on
 * or compared.
 */
function getReports(): Report[] {
    const chatIDs = getChatIDs().filter(Boolean);
    return Object.values(ReportUtils.getAllReports())
        .filter((report) => !!report)
        .filter((report) => ReportUtils.isMoneyRequestReport(report) && chatIDs.includes(report.parentReportID))
        .filter(({pendingFields}) => pendingFields?.preview !== 'delete');
}

/**
 * Amounts run from 4 to 9003, and for JPY from 400 to 900300 in whole hundreds, which
 * expectSameBooks demands of every JPY share. USD comes up three times in five.
 */
function newMoney() {
    const currency = oneOf(['USD', 'USD', 'USD', 'EUR', 'JPY']) ?? '';
    return {currency, amount: (4 + Math.floor(random() * 9000)) * (currency === 'JPY' ? 100 : 1)};
}

/**
 * The numbered merchant marks one creation, so that expectSameBooks can notice when a repeated
 * request has made a second expense.
 */
function newFields() {
    serial += 1;
    return {...newMoney(), merchant: `Shop ${serial}`, created: '2026-03-04', category: 'Software'};
}

/**
 * A missing stateNum counts as 0. State 1, which a submitted report has, is still undecided, and 2
 * no longer is.
 */
const isUndecided = ({stateNum = 0}: Report) => stateNum < 2;
const isOwn = (report: Report) => isUndecided(report) && ReportUtils.isReportOwner(report);
const awaitsUser = (report: Report) => ReportUtils.canApproveIOU(report, getPolicy(report.policyID));
const threadOf = (expense: Transaction) => findExpenseEntry(expense)?.childReportID;

/** Each step says what it did, and nothing when there was nothing to do it with. */
function withReport(fits: (report: Report) => boolean, act: (report: Report) => unknown) {
    // The candidates are gathered when the step runs, not when the table is built, so they reflect
    // the store at that moment. An act that returns false did nothing; undefined counts as done,
    // since many actions return nothing.
    return () => {
        const report = oneOf(getReports().filter((candidate) => getExpenses(candidate).length > 0 && fits(candidate)));
        return report && act(report) !== false ? report.reportID : undefined;
    };
}

/**
 * Works as withReport does, but draws from all pairs of report and expense, so a report with five
 * expenses comes up five times as often as one with a single expense.
 */
function withExpense(fits: (report: Report, expense: Transaction) => boolean, act: (expense: Transaction, report: Report) => unknown) {
    return () => {
        const all = getReports().flatMap((report) => getExpenses(report).map((expense) => ({report, expense})));
        const {report, expense} = oneOf(all.filter((found) => fits(found.report, found.expense))) ?? {};
        return report && expense && act(expense, report) !== false ? `${expense.transactionID} of ${report.reportID}` : undefined;
    };
}

/**
 * A participant with an accountID means a direct request, which is always reimbursable and costs
 * no draw for it. In the workspace about one expense in five is not reimbursable.
 */
function create(participant: object) {
    const transactionParams = {...newFields(), reimbursable: 'accountID' in participant || random() > 0.2};
    const {iouReport} = createRequestedExpense({participantParams: {participant}, transactionParams});
    return `${transactionParams.amount} ${transactionParams.currency} on ${iouReport?.reportID}`;
}

/**
 * Splits an expense in two. One that is already a part of a split is divided further under the
 * same original, and keeps its ID for the larger share.
 */
function split(expense: Transaction, {reportID}: Report) {
    const originalID = expense.comment?.originalTransactionID;
    const {amount = 0, currency} = getTransactionDetails(expense) ?? {};
    const step = currency === 'JPY' ? 100 : 1;
    // A third, rounded down to a whole step: 1000 in USD gives 333 and leaves 667, while 1000 in
    // JPY gives 300 and leaves 700, so both JPY shares stay whole hundreds.
    const cut = Math.floor(amount / step / 3) * step;
    // The other parts go along unchanged, so that the list describes the whole split and not just
    // the share being divided.
    const siblings = getChildTransactions(undefined, undefined, originalID).filter((part) => part !== expense && counts(part));
    serial += 1;
    const splitExpenses = [
        ...siblings.map((part) => initSplitExpenseItemData(part)),
        initSplitExpenseItemData(expense, {transactionID: originalID ? expense.transactionID : `7${serial}1`, amount: amount - cut}),
        initSplitExpenseItemData(expense, {transactionID: `7${serial}2`, amount: cut}),
    ];
    return updateSplitTransactions({
        transactionData: {reportID, originalTransactionID: originalID ?? expense.transactionID, splitExpenses},
    });
}

const isOwnInWorkspace = (report: Report) => isOwn(report) && ReportUtils.isExpenseReport(report);
/**
 * The admin gets undefined here, and takeStep then draws another step.
 */
const createInWorkspace = () => (person === member ? create({reportID: getChatIDs()[0], isPolicyExpenseChat: true}) : undefined);

/**
 * Keys are drawn with equal chance, so listing workspace creation under two names doubles its
 * weight. A step returns undefined when nothing fitted.
 */
const steps: Record<string, () => string | undefined> = {
    create: createInWorkspace,
    createMore: createInWorkspace,
    request: () => create({accountID: accountOf(other()), login: loginOf(other())}),
    splitBill: () => {
        const fields = newFields();
        splitBill({...fields, participants: [{accountID: accountOf(other())}], existingSplitChatReportID: getChatIDs()[1]});
        return `${fields.amount} ${fields.currency}`;
    },
    editAmount: withExpense(
        (report, {comment}) => isOwn(report) && !comment?.originalTransactionID,
        (expense) =>
            updateMoneyRequestAmountAndCurrency({
                ...newMoney(),
                transactionID: expense.transactionID,
                transactionThreadReportID: threadOf(expense),
            }),
    ),
    switchReimbursable: withExpense(isOwnInWorkspace, (expense) =>
        updateMoneyRequestReimbursable(expense.transactionID, threadOf(expense), expense.reimbursable === false),
    ),
    hold: withExpense(
        (report, expense) => !isOnHold(expense) && (isOwn(report) || awaitsUser(report)),
        ({transactionID}) => putOnHold(transactionID, 'Why?'),
    ),
    unhold: withExpense(
        (report, expense) => isOnHold(expense) && isUndecided(report),
        ({transactionID}) => unholdRequest(transactionID),
    ),
    move: withExpense(isOwnInWorkspace, ({transactionID}, {reportID}) => {
        // The target is another open or submitted workspace report of the same owner. Without one,
        // the false below makes takeStep draw again.
        const target = oneOf(getReports().filter((report) => isOwnInWorkspace(report) && report.reportID !== reportID));
        return !!target && moveExpensesToReport([transactionID], target);
    }),
    split: withExpense(isOwnInWorkspace, split),
    delete: withExpense(isOwn, (expense, report) => {
        // The deletion needs the report action that stands for the expense, so an expense without
        // one is passed over.
        const entry = findExpenseEntry(expense);
        return (
            !!entry && deleteMoneyRequest(expense.transactionID, entry, undefined, undefined, report, ReportUtils.getParentReport(report))
        );
    }),
    submit: withReport((report) => ReportUtils.canSubmitReport(report, getPolicy(report.policyID)), submitReport),
    retract: withReport((report) => isOwnInWorkspace(report) && report.stateNum === 1 && random() < 0.3, retractReport),
    approve: withReport(awaitsUser, (report) => approveMoneyRequest(report, random() < 0.5)),
    reject: withExpense(
        (report) => awaitsUser(report) && random() < 0.1,
        ({transactionID}) => rejectMoneyRequest(transactionID, 'No'),
    ),
    unapprove: withReport((report) => person === 'ilse' && report.statusNum === 3, unapproveExpenseReport),
    pay: withReport(
        (report) => ReportUtils.canIOUBePaid(report, ReportUtils.getParentReport(report), getPolicy(report.policyID), undefined, true),
        (report) => {
            // Drawn once and used by both presses, so that the second is a true repeat of the
            // first.
            const full = random() < 0.5;
            payMoneyRequest('Elsewhere', report, {full});
            // A second press, on a button that still knows the unpaid report.
            void untilShown().then(() => payMoneyRequest('Elsewhere', report, {full}));
        },
    ),
    cancelPayment: withReport(
        (report) => person === 'ilse' && ReportUtils.isExpenseReport(report) && report.statusNum === 4 && random() < 0.3,
        cancelPayment,
    ),
};

/** What the other person, or the user in another window, does meanwhile. The service refuses what they may not. */
async function actElsewhere() {
    // Reads the service's own records rather than the client's, because the client is offline with
    // unsent steps and its view may differ. Paid reports are left out.
    const {world} = getService();
    const reports = getChatIDs().flatMap((chatID) => reportsOfChat(world, chatID).filter(({statusNum}) => statusNum !== 4));
    // With no open report the ID is empty, and the command is sent all the same.
    const reportID = oneOf(reports)?.reportID ?? '';
    const transactionID = oneOf(expensesOf(world, reportID))?.transactionID ?? '';
    // The whole list is built before one entry is drawn, so newMoney and newFields use up draws
    // and a serial number on every call. Within the last entry newFields runs first, so the
    // transaction ID carries the number that its merchant has.
    const [who, command, parameters] = oneOf([
        ['ilse', 'ApproveMoneyRequest', {reportID, full: 'true'}],
        ['ilse', 'PayMoneyRequest', {reportID, paymentMethodType: 'Elsewhere'}],
        ['ilse', 'ApproveMoneyRequest', {reportID}],
        ['ilse', 'SubmitReport', {reportID}],
        ['ilse', 'HoldRequest', {transactionIDList: transactionID}],
        [member, 'UpdateMoneyRequestAmountAndCurrency', {transactionID, ...newMoney()}],
        [member, 'RequestMoney', {...newFields(), transactionID: `8${serial}`, chatReportID: getChatIDs()[0] ?? ''}],
    ] as const)!;
    // The answer goes into the story without being checked, as a refusal is a valid outcome here.
    const reply = await elsewhere.get(who)?.send(command, parameters);
    story.push(`  elsewhere, ${who}: ${command} ${JSON.stringify(parameters)}: ${reply?.jsonCode}`);
}

/**
 * An expense counts as reimbursable unless the field is exactly false. Take a held reimbursable
 * 500 and an unheld 300 that isn't reimbursable: the total is 800, and the other three sums are
 * 300.
 */
function addUp(expenses: Transaction[], worth: (expense: Transaction) => number) {
    const sum = (fits: (expense: Transaction) => boolean) => sumBy(expenses.filter(fits), worth);
    return {
        total: sum(() => true),
        unheldTotal: sum((expense) => !isOnHold(expense)),
        nonReimbursableTotal: sum(({reimbursable}) => reimbursable === false),
        unheldNonReimbursableTotal: sum((expense) => expense.reimbursable === false && !isOnHold(expense)),
    };
}

/**
 * Besides missing totals, the fallback turns -0 into 0, which toEqual would tell apart.
 */
const totalsOf = (report: Report) => Object.fromEntries(TOTALS.map((name) => [name, report[name] || 0]));
/**
 * Expenses are converted to the report's currency one by one, before they are added, so any
 * rounding falls on the single expense and not on the sum.
 */
const worthOn = (report: Report) => (expense: Transaction) => convert(amountOf(expense), currencyOf(expense), report.currency ?? '');
/**
 * The story since the last stretch offline began, for failure messages. It looks for the exact
 * entry that the main loop pushes.
 */
const lately = () => story.slice(story.lastIndexOf('offline')).join('\n');

/** Runs whenever a reader hears of a change: between two answers, too, nobody may see a total that its expenses don't come to. */
function checkTotals() {
    // A report that was refused with its first expense keeps what it came to.
    const isKnown = (report: Report) => !report.pendingFields?.total && !isRefused(ReportUtils.getParentReportAction(report));
    // A total that is marked as pending is openly unsettled, so it is not held against the
    // expenses.
    for (const report of getReports().filter(isKnown)) {
        const [totals, sums] = [totalsOf(report), addUp(getExpenses(report), worthOn(report))];
        if (!isEqual(totals, sums)) {
            wrongTotals.push(`${report.reportID} shows ${JSON.stringify(totals)} for ${JSON.stringify(sums)}, after\n${lately()}`);
        }
    }
}

/**
 * Emptying the list while reading it keeps one failure from being reported again by later checks
 * or seeds.
 */
const expectTotalsShown = () => expect(wrongTotals.splice(0)).toEqual([]);

/**
 * Used for both client and service, so that the two can be compared as they are. The expense lines
 * are sorted because their order carries no meaning, and isPending exposes a total that the client
 * still marks as unsettled.
 */
function describeBooks(report: Report, expenses: Transaction[]) {
    const lines = expenses.map((expense) => [expense.transactionID, amountOf(expense), currencyOf(expense), isOnHold(expense)].join(' '));
    const standing = {
        ...pick(report, ['stateNum', 'statusNum', 'currency']),
        ...totalsOf(report),
        isPending: !!report.pendingFields?.total,
    };
    return [report.reportID, {...standing, expenses: lines.sort()}] as const;
}

/**
 * Call this once the requests are answered and the refused records dismissed. It first checks the
 * service's books by themselves, so a failure there is told apart from a client that merely
 * disagrees.
 */
function expectSameBooks() {
    const {world} = getService();
    const kept = getChatIDs().flatMap((chatID) => reportsOfChat(world, chatID));
    for (const report of kept) {
        const expenses = expensesOf(world, report.reportID);
        expect(totalsOf(report), `The service's ${report.reportID}, after\n${lately()}`).toEqual(addUp(expenses, worthOn(report)));
        const unshowable = expenses.filter((expense) => currencyOf(expense) === 'JPY' && amountOf(expense) % 100 !== 0);
        // Amounts are positive on an iou report and negative on the others: -300 on an expense
        // report gives 300 and passes. Zero fails on both kinds.
        const ofOtherSign = expenses.filter((expense) => amountOf(expense) * (report.type === 'iou' ? 1 : -1) <= 0);
        expect([...unshowable, ...ofOtherSign], `No share is odd, after\n${lately()}`).toEqual([]);
        const entries = sortedActions(world, report.reportID);
        const payments = entries.filter(({originalMessage}) => fieldsAt(originalMessage).type === 'pay');
        // Cancelled payments are taken off: pay, cancel and pay again gives 2 - 1 = 1, right for a
        // paid report. A second press that paid twice would show as 2.
        const standing = payments.length - entries.filter(({actionName}) => actionName === 'REIMBURSEMENTDEQUEUED').length;
        expect(standing, `Payments of ${report.reportID}, after\n${lately()}`).toBe(report.statusNum === 4 ? 1 : 0);
    }
    // Expenses whose comment has a source are left out, since parts of a split may share a
    // merchant.
    const unsplit = kept
        .flatMap(({reportID}) => expensesOf(world, reportID))
        .filter(({merchant, comment}) => merchant.startsWith('Shop') && !comment?.source);
    expect(new Set(unsplit.map(({merchant}) => merchant)).size, `Nothing is created twice, after\n${lately()}`).toBe(unsplit.length);

    // An empty report that the service doesn't have is ignored, but one that still holds expenses
    // is kept and makes the comparison fail.
    const shown = getReports().filter((report) => reportOf(world, report.reportID) || getExpenses(report).length > 0);
    expect(
        Object.fromEntries(shown.map((report) => describeBooks(report, getExpenses(report)))),
        `Client and service, after\n${lately()}`,
    ).toEqual(Object.fromEntries(kept.map((report) => describeBooks(report, expensesOf(world, report.reportID)))));
}

/**
 * Wraps the fetch that stands at the time of the call. Calling it twice would stack the wrappers,
 * and one request would then take two turns from the queue.
 */
function makeTrouble() {
    const send = globalThis.fetch;
    vi.stubGlobal('fetch', async (url: string, options?: RequestInit) => {
        const command = /\/api\/(\w+)\?/.exec(url)?.[1] ?? '';
        // Commands that begin with one of these take no turn, so the planned trouble falls on the
        // remaining ones, chiefly the queued writes.
        const kind = /^(Log|Ping|Open|Reconnect|GetMissing)/.test(command) ? undefined : trouble.shift();
        // A refusal is answered here and doesn't reach the service. For a lost reply the command
        // is carried out first, and just its answer is withheld.
        const reply = kind === 'refusal' ? Response.json({jsonCode: 403, message: 'Refused by the test'}) : await send(url, options);
        if (kind) {
            // A body can be read once, so the clone is read and the reply itself stays unread for
            // the client.
            const {jsonCode, message = ''} = await reply.clone().json();
            story.push(`  sent ${command}: ${jsonCode} ${message} (${kind})`);
        }
        if (kind !== 'lostReply') {
            return reply;
        }
        // The service never refuses what it has accepted.
        trouble.unshift('none');
        // To the client this looks like a failed request, though the service has already acted on
        // it. Sending it again must not create the expense twice.
        return new Response('', {status: 502});
    });
}

/**
 * Draws until a step finds something to do. This ends because request and splitBill always can be
 * done.
 */
async function takeStep() {
    const [name, step] = oneOf(Object.entries(steps))!;
    const done = step();
    if (done === undefined) {
        return takeStep();
    }
    story.push(`${person}: ${name} ${done}`);
    await untilShown();
    // The pay step presses again after one such wait, so a second wait is needed to see what that
    // press changes.
    await untilShown();
    expectTotalsShown();
}

// The client comes first, so that its start isn't troubled and the listeners join a running store.
beforeAll(async () => {
    const service = await startSignedInClient();
    await IntlStore.load('en');
    makeTrouble();
    for (const key of [REPORT, TRANSACTION] as const) {
        // Listening to both collections catches a moment in which a report has changed and its
        // expenses haven't, or the other way round.
        Lodex.connectWithoutView({key, waitForDaruzuzionCallback: true, callback: checkTotals});
    }
    // Vitest runs a function returned from beforeAll as the teardown.
    return service.stop;
});

test.each(SEEDS)(
    'the books hold through random steps from seed %i',
    async (seed) => {
        random = seeded(seed);
        story = [];
        trouble = [];
        member = MEMBERS[seed % MEMBERS.length] ?? '';
        person = member;
        for (const name of [member, 'ilse']) {
            elsewhere.set(name, await TestClient.signIn(getService(), loginOf(name)));
        }
        await switchPerson(person);
        // The count grows at the end of the body, by the length of the stretch.
        for (let taken = 0; taken < STEPS;) {
            // People switch between stretches, when everything sent has been answered, so no step
            // of one person waits in the queue of the other.
            if (random() < 0.2) {
                person = other();
                await switchPerson(person);
            }
            const length = oneOf([1, 1, 2, 4, 6]) ?? 1;
            // Going offline first makes the steps pile up, to be sent together over whatever has
            // happened elsewhere.
            await setIsOffline(true);
            story.push('offline');
            for (let step = 0; step < length; step++) {
                await takeStep();
            }
            if (random() < 0.4) {
                await actElsewhere();
                // The news of it come while the steps still wait.
                await fetchPendingUpdates();
                await untilShown();
                expectTotalsShown();
            }
            // Set before going online, so that it meets the first queued request. Of eight equal
            // chances five are none, two refusal and one lostReply; after twenty turns requests
            // pass untouched.
            trouble = Array.from({length: 20}, () => oneOf(['none', 'none', 'none', 'none', 'none', 'refusal', 'refusal', 'lostReply'])!);
            await setIsOffline(false);
            await untilAnswered();
            // Leftover trouble must not hit the requests that catch up and tidy up below.
            trouble = [];
            expectTotalsShown();
            // No realtime connection brings what others have done meanwhile.
            reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
            await untilAnswered();
            await dismissRefusedRecords();
            expectSameBooks();
            taken += length;
        }
    },
    240_000,
);

test('a report stays when its last expense is deleted offline while another has come', async () => {
    // This member is not in MEMBERS, so the random runs leave no reports in the workspace chat
    // used here.
    member = 'astrid';
    person = member;
    // A random run that failed midway may have left trouble in the queue.
    trouble = [];
    await switchPerson(member);
    const participant = {reportID: getChatIDs()[0], isPolicyExpenseChat: true};
    const {reportID = ''} = createRequestedExpense({participantParams: {participant}, transactionParams: newFields()}).iouReport ?? {};
    await untilAnswered();
    await setIsOffline(true);
    const [report, [expense]] = [ReportUtils.getReport(reportID), getReportTransactions(reportID)];
    deleteMoneyRequest(expense?.transactionID, findExpenseEntry(expense)!, undefined, undefined, report, undefined);
    const phone = await TestClient.signIn(getService(), loginOf(member));
    // No report is named, yet the service is expected to add this expense to the open report,
    // which the waiting deletion would otherwise leave empty.
    await phone.send('RequestMoney', {...newFields(), transactionID: '61', chatReportID: participant.reportID ?? ''});
    await setIsOffline(false);
    await untilAnswered();
    expect(getReportTransactions(reportID)).toMatchObject([{transactionID: '61'}]);
    expect(ReportUtils.getParentReportAction(ReportUtils.getReport(reportID))).toMatchObject({childMoneyRequestCount: 1});
    expectSameBooks();
});

test('a report stays submitted when its only expense is rejected offline while another has come', async () => {
    trouble = [];
    await switchPerson('ilse');
    const phone = await TestClient.signIn(getService(), loginOf('astrid'));
    const chatReportID = ReportUtils.getPolicyExpenseChat(accountOf('astrid'), HARBOR)?.reportID ?? '';
    const [reportID, transactionID] = ['65', '66'];
    // Both requests name the same report, so the second one lands on it after it was submitted.
    const request = (id: string) =>
        phone.send('RequestMoney', {...newFields(), transactionID: id, chatReportID, moneyRequestReportID: reportID});
    await request(transactionID);
    await phone.send('SubmitReport', {reportID});
    await fetchPendingUpdates();
    await setIsOffline(true);
    rejectMoneyRequest(transactionID, 'No');
    // Offline the client knows of one expense, so rejecting it empties the report and puts it back
    // to open. The service knows of the second and must correct this.
    expect(ReportUtils.getReport(reportID)).toMatchObject({stateNum: 0});
    await request('67');
    await setIsOffline(false);
    await untilAnswered();
    expect(ReportUtils.getReport(reportID)).toMatchObject({stateNum: 1, statusNum: 1, transactionCount: 1});
});

test('a report stands right after an expense was edited offline, and taken off it meanwhile', async () => {
    member = 'astrid';
    person = member;
    trouble = [];
    await switchPerson(member);
    const chatReportID = getChatIDs()[0] ?? '';
    const phone = await TestClient.signIn(getService(), loginOf(member));
    const [reportID, transactionID] = ['62', '63'];
    // Category and tag are filled in, so the later edit of the amount is what brings up the step
    // about issues.
    const fields = {
        amount: 300,
        currency: 'USD',
        created: new Date().toISOString().slice(0, 10),
        category: 'Office supplies',
        tag: 'Studio',
        chatReportID,
    };
    await phone.send('RequestMoney', {...fields, merchant: 'Stamps', transactionID, moneyRequestReportID: reportID});
    await phone.send('RequestMoney', {...fields, merchant: 'Paper', transactionID: '64', moneyRequestReportID: reportID});
    const catchUp = async () => {
        // Asks for what came after the last update that this client has applied.
        reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
        await untilAnswered();
    };
    await catchUp();
    // Taken before the edit, as the step that must return once the edited expense is gone.
    const {nextStep} = ReportUtils.getReport(reportID) ?? {};
    await setIsOffline(true);
    updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: undefined, amount: 5000, currency: 'USD'});
    await untilShown();
    expect(ReportUtils.getReport(reportID)?.nextStep).toMatchObject({messageKey: 'waitingToFixIssues'});
    // Report 0 takes the expense off its report while the client's edit still waits to be sent.
    await phone.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: '0'});
    await setIsOffline(false);
    await untilAnswered();
    await catchUp();
    // Two expenses of 300 made -600, and the edit offline made it -5300. Without the edited 5000,
    // the remaining one leaves -300.
    expect(ReportUtils.getReport(reportID)).toMatchObject({total: -300, nextStep});
});

test('a draft waits for a drive without a way to be mended, until its amount is typed, here and in the service', async () => {
    await switchPerson('astrid');
    const [reportID, transactionID] = ['72', '73'];
    const phone = await TestClient.signIn(getService(), loginOf('astrid'));
    await phone.send('CreateDistanceRequest', {
        transactionID,
        moneyRequestReportID: reportID,
        customUnitRateID: `${HARBOR}-rate`,
        chatReportID: ReportUtils.getPolicyExpenseChat(accountOf('astrid'), HARBOR)?.reportID ?? '',
        waypoints: JSON.stringify({waypoint0: {address: '1 Fjord Lane'}, waypoint1: {address: 'Atlantis'}}),
        amount: 0,
        currency: 'USD',
        category: 'Office supplies',
        tag: 'Studio',
    });
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
    const readStep = () => ReportUtils.getReport(reportID)?.nextStep?.messageKey;
    const steps = [readStep()];
    // Every edit adds two readings: what the client works out offline, and what stands after the
    // service has answered. With the reading before them that makes five.
    for (const edit of [
        () => updateMoneyRequestDescription(transactionID, undefined, 'To the client'),
        () => updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: undefined, amount: 300, currency: 'USD'}),
    ]) {
        await setIsOffline(true);
        edit();
        await untilShown();
        steps.push(readStep());
        await setIsOffline(false);
        await untilAnswered();
        steps.push(readStep());
    }
    const [lost, mended] = ['waitingToFixIssues', 'waitingForAutomaticSubmit'];
    // The description changes nothing, so the first three readings agree. The typed amount mends
    // the draft at once offline, and the service must come to the same.
    expect(steps).toEqual([lost, lost, lost, mended, mended]);
});
