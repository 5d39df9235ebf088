// @vitest-environment node
import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import type {RunningService} from '../../../../service';
import {TestClient} from '../../../../service/TestClient';
import {findDifferences, untilCalm} from '../../../../tests/company/checking';
import {openMember} from '../../../../tests/company/openMember';
import type {Member} from '../../../../tests/company/openMember';
import {openAccount} from '../../../../tests/company/paying';
import {changeAddress, hire} from '../../../../tests/company/people';
import {startTestService} from '../../../../tests/signedInClient';

/** What goes wrong only between several people of a company, each with a client of their own. */

let service: RunningService;
/**
 * Set once in beforeAll and shared by the tests below, so what belongs to a person rather than to
 * a workspace, such as a vacation delegate, outlives a test unless that test takes it back. Ilse
 * creates the workspaces, Omar files the expenses, and Tomás starts each test as a plain member.
 */
let ilse: Member;
let omar: Member;
let tomas: Member;
/**
 * Both IDs are replaced before each test, so settings made on a workspace do not reach the next
 * test.
 */
let studio: string;
let shop: string;

/**
 * A function and not an array, because the three members are assigned in beforeAll, after this
 * line has run.
 */
const everybody = () => [ilse, omar, tomas];
/**
 * Reads the whole journal of the service, which nothing here empties, so a command refused in one
 * test also shows up in the check after later ones.
 */
const refusals = () => service.service.journal.entries.filter(({jsonCode}) => jsonCode !== 200).map(({command}) => command);

/**
 * Runs a step, gives queued work one turn of the event loop, and then waits for untilCalm on all
 * three clients, not just on the one that acted. Tests that look at a client's own offline guess
 * mostly skip this and wait for a single setImmediate.
 */
async function act(step: () => unknown) {
    await step();
    await new Promise(setImmediate);
    await untilCalm(everybody());
}

/** What Omar files in a workspace. */
async function spend(policyID: string, ...merchants: string[]): Promise<Transaction[]> {
    // The expense goes to Omar's own chat in that workspace, which is looked up once, before the
    // first expense is filed.
    const participant = {reportID: omar.getPolicyExpenseChat(omar.accountID, policyID)?.reportID, isPolicyExpenseChat: true};
    // The expenses are filed one at a time, each settled before the next, so that a later one
    // meets the report which the earlier one has left behind.
    for (const merchant of merchants) {
        const transactionParams = {amount: 1000, currency: 'USD', merchant, created: '2026-03-04'};
        await act(() => omar.createRequestedExpense({participantParams: {participant}, transactionParams}));
    }
    // Searches all expenses in Omar's cache by merchant, including those of earlier tests, so a
    // merchant name must not be used again in another test. That is why the parameterised tests
    // put their case into the name. The result has the order of the cache, and a name filed twice
    // yields both expenses.
    return Object.values(omar.Lodex.getCached('transactions_') ?? {}).flatMap((expense) =>
        merchants.includes(expense?.merchant ?? '') && expense ? [expense] : [],
    );
}

/**
 * Sends the comment through a second client on the same login, so the member's own client learns
 * of it from the service and not from an action of its own. That second client is not among those
 * that act waits for, but act does await the send itself.
 */
async function write({login}: Member, reportID: string) {
    const window = await TestClient.signIn(service, login);
    await act(() => window.send('AddComment', {reportID, reportActionID: `${Date.now()}`, reportComment: 'What for?'}));
}

/**
 * Finds the report through the expense as this member's client sees it now, so it follows an
 * expense that has been moved, and two members can get different answers while one is offline. It
 * fails the test if the expense is on no report, so callers that empty a report must take its ID
 * beforehand.
 */
const reportOf = (member: Member, expense: Transaction | undefined) => {
    const report = member.getReport(member.getTransaction(expense?.transactionID)?.reportID);
    return report ?? expect.fail('The expense is on no report');
};

beforeAll(async () => {
    // Node has no requestAnimationFrame. Mapping it to setImmediate lets code that waits for a
    // frame go on in the next turn.
    vi.stubGlobal('requestAnimationFrame', setImmediate);
    service = await startTestService({seed: 'empty'});
    ilse = await openMember(service, 'ilse@harborandpine.studio');
    omar = await hire(service, 'omar@harborandpine.studio');
    tomas = await openMember(service, 'tomas@harborandpine.studio');
    // Vitest runs a function returned from beforeAll as the teardown, so the service stops after
    // the last test.
    return service.stop;
});

// Two new workspaces for each test, with Ilse as their creator and the other two invited as plain
// members. Tests that need Tomás as an admin raise his role themselves.
beforeEach(async () => {
    [studio = '', shop = ''] = ['Studio', 'Shop'].map(
        (policyName) => ilse.createWorkspace({policyName, shouldAddOnboardingTasks: false}).policyID,
    );
    for (const policyID of [studio, shop]) {
        // With manual reporting a report stays a draft until somebody submits it. Tests about
        // reports that are submitted at once switch to 'instant'.
        await act(() => ilse.setWorkspaceAutoReportingFrequency(policyID, 'manual'));
        const invited = {[omar.login]: omar.accountID, [tomas.login]: tomas.accountID};
        await act(() => ilse.addMembersToWorkspace(invited, '', policyID, [], 'user'));
    }
    // Vitest runs the returned function after each test. It asks that findDifferences reports
    // nothing for any of the three and that the service has refused no command. Tests that end
    // with a bare comeBack rely on this: what was guessed offline is compared here with what the
    // service made of it.
    return async () => {
        expect((await Promise.all(everybody().map(findDifferences))).flat()).toEqual([]);
        expect(refusals()).toEqual([]);
    };
});

// Each row names what is brought in, how an admin does so, and what Tomás then changes about it.
// The first row changes nothing, so it covers just two admins adding the same member.
test.each<[string, (admin: Member) => void, () => void]>([
    ['a new member', (admin) => admin.addMembersToWorkspace({'nils@pine.example': 1}, '', studio, [], 'user'), () => {}],
    ['taxes', (admin) => admin.enablePolicyTaxes(studio, true), () => tomas.deletePolicyTaxes(studio, ['id_TAX_RATE_1'])],
    ['tags', (admin) => admin.enablePolicyTags(studio, true), () => tomas.renamePolicyTagList(studio, 'Tag', 'Project')],
    ['a list of tags', (admin) => admin.enablePolicyTags(studio, true), () => tomas.setPolicyRequiresTag(studio, true)],
])('an admin who has brought in %s offline sees what another one has made of them meanwhile', async (_, bringIn, change) => {
    await act(() => ilse.updateWorkspaceMembersRole(studio, [tomas.login], [tomas.accountID], 'admin'));
    await ilse.goOffline();
    // Both admins make the same addition: Ilse while offline, Tomás online. Her command reaches
    // the service after his addition and his change, and must not leave her client with the state
    // as she first brought it in.
    bringIn(ilse);
    await act(() => bringIn(tomas));
    await act(change);
    await act(ilse.comeBack);
    expect(await findDifferences(ilse)).toEqual([]);
});

test('a report that somebody moves offline stands where its new approver already has it', async () => {
    const [ferry] = await spend(studio, 'Ferry');
    await act(() => omar.submitReport(reportOf(omar, ferry)));
    await act(() => ilse.addReportApprover(reportOf(ilse, ferry), tomas.login, tomas.accountID));
    await ilse.goOffline();
    ilse.changeReportWorkspace(reportOf(ilse, ferry), ilse.getPolicy(shop)!);
    // Tomás, the approver, leaves the old workspace while Ilse's move is still waiting to be sent,
    // so the service handles the move after he has gone.
    await act(() => tomas.leaveWorkspace(studio));
    await act(ilse.comeBack);
    // In the new workspace the report is still submitted, and Ilse is its manager in place of
    // Tomás.
    expect(reportOf(ilse, ferry)).toMatchObject({policyID: shop, statusNum: 1, managerID: ilse.accountID});
});

test('and is called at once as its new workspace calls its reports', async () => {
    await act(() => ilse.setPolicyDefaultReportTitle(shop, 'Shop {report:startdate}'));
    const [dory] = await spend(studio, 'Dory');
    await omar.goOffline();
    omar.changeReportWorkspace(reportOf(omar, dory), omar.getPolicy(shop)!);
    // One turn lets Omar's client apply its own change. He is offline, so the title checked next
    // is worked out by the client alone.
    await new Promise(setImmediate);
    // The expense is dated 2026-03-04 by spend, so 'Shop {report:startdate}' gives 'Shop
    // 2026-03-04'.
    expect(reportOf(omar, dory).reportName).toBe('Shop 2026-03-04');
    await act(omar.comeBack);
});

test('and the chat that it leaves goes on with the report that has taken its place there', async () => {
    const [hotel] = await spend(studio, 'Hotel');
    await ilse.goOffline();
    ilse.changeReportWorkspace(reportOf(ilse, hotel), ilse.getPolicy(shop)!);
    // The service still has the hotel report in the studio at this point, because Ilse's move has
    // not been sent. Omar's new report therefore exists before the old one leaves.
    const next = omar.createNewReport(studio);
    await act(ilse.comeBack);
    // Her client must point the chat at Omar's new report and not clear the link on account of the
    // report she moved away.
    expect(ilse.getPolicyExpenseChat(omar.accountID, studio)?.iouReportID).toBe(next?.reportID);
});

test('a draft that its submitter takes out of a deleted workspace says so offline as it does later', async () => {
    const [raft] = await spend(studio, 'Raft');
    await act(() => ilse.deleteWorkspace(studio));
    // Reads the actions of the report on which the expense was filed and returns the message of
    // the first in sorted order. It is called once offline and once after coming back, and both
    // must give the same words.
    const say = () => omar.getSortedReportActions(Object.values(omar.getAllReportActions(raft?.reportID)), true)[0]?.message;
    await omar.goOffline();
    omar.changeReportWorkspace(reportOf(omar, raft), omar.getPolicy(shop)!);
    await new Promise(setImmediate);
    expect(say()).toMatchObject([{text: 'changed the workspace to Shop'}]);
    await act(omar.comeBack);
    expect(say()).toMatchObject([{text: 'changed the workspace to Shop'}]);
});

// The dates in the title are the earliest and the latest among the expenses. Three expenses of
// $10.00 dated 2026-03-04 are filed first, and each step below changes the title by one edit,
// without any answer from the service.
test('a title that tells of expenses follows them offline, until somebody gives the report another', async () => {
    await act(() => ilse.setPolicyDefaultReportTitle(studio, '{report:startdate} {report:enddate} {report:total} {report:expensescount}'));
    const [mop, pail, soap] = await spend(studio, 'Mop', 'Pail', 'Soap');
    // Returns the title one turn after a step, read through Mop, which stays on the report
    // throughout the test.
    const titleAfter = async (step: () => unknown) => {
        await step();
        await new Promise(setImmediate);
        return reportOf(omar, mop).reportName;
    };
    const [transactionID = '', otherID = '', lastID = ''] = [mop, pail, soap].map((expense) => expense?.transactionID);
    const threadID = omar.findExpenseEntry(mop)?.childReportID;
    await omar.goOffline();
    // Mop alone moves to 2026-02-01, so the start changes while the end stays with the other two:
    // $30.00 for 3.
    expect(await titleAfter(() => omar.updateMoneyRequestDate(transactionID, threadID, undefined, undefined, '2026-02-01'))).toBe(
        '2026-02-01 2026-03-04 $30.00 3',
    );
    const edit = {transactionID, transactionThreadReportID: threadID, amount: 500, currency: 'USD'};
    // Mop falls from $10.00 to $5.00, and 5 + 10 + 10 gives $25.00, still for 3 expenses.
    expect(await titleAfter(() => omar.updateMoneyRequestAmountAndCurrency(edit))).toBe('2026-02-01 2026-03-04 $25.00 3');
    // An undefined target takes Pail off the report without putting it on another, which leaves 5
    // + 10 = $15.00 for 2.
    expect(await titleAfter(() => omar.moveExpensesToReport([otherID], undefined))).toBe('2026-02-01 2026-03-04 $15.00 2');
    const place = {report: reportOf(omar, mop), reportActions: [omar.findExpenseEntry(soap)!]};
    // Without Soap just Mop is left, so both dates are 2026-02-01 and the total is $5.00.
    expect(await titleAfter(() => omar.deleteTransactions(place, [lastID]))).toBe('2026-02-01 2026-02-01 $5.00 1');
    // Rag is filed offline at $10.00 with the usual date, which brings the end back to 2026-03-04
    // and the total to $15.00.
    expect(await titleAfter(() => spend(studio, 'Rag'))).toBe('2026-02-01 2026-03-04 $15.00 2');
    await act(omar.comeBack);
    // The new name is sent from a second client, so Omar's first client has to learn from the
    // service that the title no longer follows the expenses.
    const window = await TestClient.signIn(service, omar.login);
    await act(() => window.send('RenameReport', {reportID: reportOf(omar, mop).reportID, reportName: 'Cleaning'}));
    await omar.goOffline();
    // Pail comes back and would change total and count, but a title given by hand has to stay.
    expect(await titleAfter(() => omar.moveExpensesToReport([otherID], reportOf(omar, mop)))).toBe('Cleaning');
    await act(omar.comeBack);
});

test('and so do the titles of a report and of what its approver sends back from it', async () => {
    await act(() => ilse.setPolicyDefaultReportTitle(studio, '{report:total} {report:expensescount}'));
    const [broom, brush] = await spend(studio, 'Broom', 'Brush', 'Comb');
    await act(() => omar.submitReport(reportOf(omar, broom)));
    await ilse.goOffline();
    ilse.rejectMoneyRequest(brush?.transactionID ?? '', 'Why?');
    await new Promise(setImmediate);
    // Of three expenses at $10.00 one is rejected: the report keeps two, $20.00, and the rejected
    // one stands on a report of its own with $10.00. Both titles are worked out while Ilse is
    // offline.
    expect([broom, brush].map((expense) => reportOf(ilse, expense).reportName)).toEqual(['$20.00 2', '$10.00 1']);
    await act(ilse.comeBack);
});

test('whoever comes into a workspace with a report that was moved offline stands there once, by the address that they have since', async () => {
    const [kite] = await spend(studio, 'Kite');
    const {policyID} = ilse.createWorkspace({policyName: 'Den', shouldAddOnboardingTasks: false});
    await act(() => ilse.goOffline());
    ilse.changeReportWorkspace(reportOf(ilse, kite), ilse.getPolicy(policyID)!);
    // Omar gets another address while Ilse's move, made under the old one, is still waiting. The
    // member list is keyed by address, so he could otherwise appear in it twice.
    await act(() => changeAddress(omar).changeAddress?.());
    await act(ilse.comeBack);
    // The login of Omar is read after the change. The keys are sorted before comparing, so the
    // expected order holds as long as his address sorts after that of Ilse.
    expect(Object.keys(ilse.getPolicy(policyID)?.employeeList ?? {}).toSorted()).toEqual([ilse.login, omar.login]);
});

test('an approver who does not see the chat of a report hands one of its expenses back', async () => {
    const [taxi] = await spend(studio, 'Taxi', 'Train');
    await act(() => omar.submitReport(reportOf(omar, taxi)));
    await act(() => ilse.addReportApprover(reportOf(ilse, taxi), tomas.login, tomas.accountID));
    await act(() => tomas.rejectMoneyRequest(taxi?.transactionID ?? '', 'Whose?'));
    // Omar finds Taxi on an open report that holds one expense of 1000, shown as a total of -1000.
    // Train is not counted in it.
    expect(reportOf(omar, taxi)).toMatchObject({statusNum: 0, total: -1000});
});

test('and the reason, which has arrived, is no draft for them once they read that report no more', async () => {
    const [canoe] = await spend(studio, 'Canoe');
    await act(() => omar.submitReport(reportOf(omar, canoe)));
    await act(() => ilse.addReportApprover(reportOf(ilse, canoe), tomas.login, tomas.accountID));
    await act(() => tomas.rejectMoneyRequest(canoe?.transactionID ?? '', 'Whose?'));
    expect(tomas.getTransaction(canoe?.transactionID)).toBeUndefined();
    // Looks at the whole collection of draft comments and not at one report, so a draft left for
    // any report would fail the test.
    expect(tomas.Lodex.getCached('reportDraftComment_')).toBeUndefined();
});

test('where reports are submitted at once, the next expense does not wait with one that was rejected', async () => {
    await act(() => ilse.setWorkspaceAutoReportingFrequency(studio, 'instant'));
    const [wax] = await spend(studio, 'Wax');
    await act(() => ilse.rejectMoneyRequest(wax?.transactionID ?? '', 'Whose?'));
    const [wick] = await spend(studio, 'Wick');
    // Wax is back on an open report, while Wick has been submitted. They must be on different
    // reports, or both would show the same status.
    expect([wax, wick].map((expense) => reportOf(ilse, expense).statusNum)).toEqual([0, 1]);
});

test('and one without expenses waits for these offline too, and calls nobody', async () => {
    await act(() => ilse.setWorkspaceAutoReportingFrequency(studio, 'instant'));
    await omar.goOffline();
    const reportID = omar.createNewReport(studio)?.reportID;
    const getStep = () => omar.getReport(reportID)?.nextStep?.messageKey;
    await new Promise(setImmediate);
    // The step is kept before Omar comes back, so the offline guess and the answer of the service
    // can be compared side by side.
    const shown = getStep();
    await act(omar.comeBack);
    expect([shown, getStep()]).toEqual(['waitingToAddTransactions', 'waitingToAddTransactions']);
    // Checked on Ilse's client: although reports are submitted at once here, an empty one must not
    // mark the chat as waiting for somebody.
    expect(ilse.getPolicyExpenseChat(omar.accountID, studio)?.hasOutstandingChildRequest).toBe(false);
});

test('whoever has passed a report on keeps it, but not an expense that is handed back from it', async () => {
    const [boat, buoy] = await spend(studio, 'Boat', 'Buoy');
    await act(() => omar.submitReport(reportOf(omar, boat)));
    await act(() => ilse.addReportApprover(reportOf(ilse, boat), tomas.login, tomas.accountID));
    // Approving passes the report on from Tomás to Ilse. He keeps sight of it afterwards, and the
    // rejection that follows must take just Boat away from him.
    await act(() => tomas.approveMoneyRequest(reportOf(tomas, boat), true));
    await act(() => ilse.rejectMoneyRequest(boat?.transactionID ?? '', 'Whose?'));
    expect([boat, buoy].map((expense) => tomas.getTransaction(expense?.transactionID)?.merchant)).toEqual([undefined, 'Buoy']);
});

test('nor one that the next approver leaves behind on hold', async () => {
    const [keel, helm] = await spend(studio, 'Keel', 'Helm');
    await act(() => omar.submitReport(reportOf(omar, keel)));
    await act(() => ilse.addReportApprover(reportOf(ilse, keel), tomas.login, tomas.accountID));
    await act(() => tomas.approveMoneyRequest(reportOf(tomas, keel), true));
    await act(() => ilse.putOnHold(helm?.transactionID ?? '', 'Why?'));
    // With false as second argument the approval leaves out what is on hold, so Helm goes to
    // another report while Keel is approved.
    await act(() => ilse.approveMoneyRequest(reportOf(ilse, keel), false));
    // Tomás still sees the report he approved, now with Keel alone: one expense of 1000 instead of
    // two.
    expect(reportOf(tomas, keel).total).toBe(-1000);
    expect([keel, helm].map((expense) => tomas.getTransaction(expense?.transactionID)?.merchant)).toEqual(['Keel', undefined]);
});

test('an admin who has taken a report over has the last word on what stays behind on hold, too', async () => {
    await act(() => ilse.updateWorkspaceMembersRole(studio, [tomas.login], [tomas.accountID], 'admin'));
    const [jib, boom] = await spend(studio, 'Jib', 'Boom');
    await act(() => omar.submitReport(reportOf(omar, jib)));
    await act(() => tomas.assignReportToMe(reportOf(tomas, jib)));
    await act(() => tomas.putOnHold(boom?.transactionID ?? '', 'Why?'));
    await tomas.goOffline();
    tomas.approveMoneyRequest(reportOf(tomas, jib), false);
    // The next line looks up Boom's report again, and it must find the one that the first approval
    // has split off, so the client gets a turn in between.
    await new Promise(setImmediate);
    tomas.approveMoneyRequest(reportOf(tomas, boom), true);
    await new Promise(setImmediate);
    const shown = reportOf(tomas, boom).statusNum;
    await act(tomas.comeBack);
    // Tomás took the report over as an admin, so his approval of the part left behind is final as
    // well, offline and after coming back.
    expect([shown, reportOf(tomas, boom).statusNum]).toEqual([3, 3]);
});

test('whoever was asked to approve a report still has what its payer leaves behind on hold', async () => {
    const [oar, sock] = await spend(studio, 'Oar', 'Sock');
    await act(() => omar.submitReport(reportOf(omar, oar)));
    await act(() => ilse.addReportApprover(reportOf(ilse, oar), tomas.login, tomas.accountID));
    await act(() => ilse.putOnHold(sock?.transactionID ?? '', 'Why?'));
    // Paying with full set to false leaves Sock behind. Its report is still submitted, with Tomás
    // as manager, although Ilse was the one who paid.
    await act(() => ilse.payMoneyRequest('Elsewhere', reportOf(ilse, oar), {full: false}));
    expect(reportOf(tomas, sock)).toMatchObject({statusNum: 1, managerID: tomas.accountID, total: -1000});
});

/** Tomás stands in for Ilse. */
const goAway = () => ilse.setVacationDelegate(ilse.login, tomas.login, true);
/**
 * Ends the delegation and has nothing to do with the comeBack of a member, which ends being
 * offline. A delegate belongs to Ilse and not to a workspace, so tests that set one have to call
 * this before they end.
 */
const comeBack = () => ilse.deleteVacationDelegate({creator: ilse.login, delegate: tomas.login});

/** Omar's reports in the studio go to Tomás, and from him to Ilse: all, or those above a limit. */
const approveInTurn = (approvalLimit?: number, first = tomas) =>
    act(() =>
        service.world.change((change) => {
            // With a limit, Tomás has the last word up to that amount and sends larger reports on
            // to Ilse. Without one, all of them go on to her.
            const tomasSends = approvalLimit ? {approvalLimit, overLimitForwardsTo: ilse.login} : {forwardsTo: ilse.login};
            // The first approver can be somebody other than Tomás, which lets a test change the
            // workflow while a report is already under way.
            const employeeList = {[omar.login]: {submitsTo: first.login}, [tomas.login]: tomasSends};
            change.merge(`policy_${studio}`, {type: 'corporate', approvalMode: 'ADVANCED', employeeList});
        }),
    );

/**
 * Written straight into the state of the service. It does not wait for the clients, so callers run
 * it through act.
 */
const approveTravelFirst = () =>
    service.world.change((change) => {
        // Just expenses in the category Travel fall under this rule, so a report with one such
        // expense brings in Tomás for it.
        const applyWhen = [{field: 'category', condition: 'matches', value: 'Travel'}];
        change.merge(`policy_${studio}`, {areRulesEnabled: true, rules: {approvalRules: [{id: '1', approver: tomas.login, applyWhen}]}});
    });

test.each<[string, () => unknown]>([
    ['a stand-in', goAway],
    ['the approver of another expense', approveTravelFirst],
])('whoever submitted what %s leaves behind on hold can still correct it', async (who, before) => {
    service.world.change((change) => change.merge(`policy_${studio}`, {type: 'corporate'}));
    await act(before);
    const [yawl, punt] = await spend(studio, `Yawl ${who}`, `Punt ${who}`);
    // The order is turned round here: transactionID is Punt, which goes on hold, and travelID is
    // Yawl.
    const [transactionID = '', travelID = ''] = [punt, yawl].map((expense) => expense?.transactionID);
    // The category matters where the approval rule is set, since it makes Tomás the approver of
    // Yawl. In the other case he acts because he stands in for Ilse.
    await act(() => omar.updateMoneyRequestCategory(travelID, omar.findExpenseEntry(yawl)?.childReportID, 'Travel'));
    await act(() => omar.submitReport(reportOf(omar, yawl)));
    await act(() => tomas.putOnHold(transactionID, 'Whose?'));
    await act(() => tomas.approveMoneyRequest(reportOf(tomas, yawl), false));
    // Looked up anew, because the approval has moved Punt to another report and an entry found
    // earlier would belong to the old one.
    const entry = omar.findExpenseEntry(omar.getTransaction(transactionID));
    expect(omar.canEditFieldOfMoneyRequest(entry, 'merchant')).toBe(true);
    await act(() => omar.updateMoneyRequestMerchant(transactionID, entry?.childReportID, 'For Lumen'));
    // Runs in both cases, although just the first has set a delegate.
    await act(comeBack);
});

test('what is approved offline without an expense on hold goes on only for its own amount', async () => {
    await approveInTurn(1500);
    const [prow, stern] = await spend(studio, 'Prow', 'Stern');
    await act(() => omar.submitReport(reportOf(omar, prow)));
    await act(() => tomas.putOnHold(stern?.transactionID ?? '', 'Why?'));
    await tomas.goOffline();
    // The whole report comes to 2000, above the limit of 1500, and would go on to Ilse. Without
    // Stern it is 1000, so the approval by Tomás is the last one, and the offline client must
    // reckon with the smaller amount.
    tomas.approveMoneyRequest(reportOf(tomas, prow), false);
    await new Promise(setImmediate);
    expect(reportOf(tomas, prow).statusNum).toBe(3);
    await act(tomas.comeBack);
});

test('and the expense on hold goes back neither to its submitter nor to whoever has approved the whole', async () => {
    await approveInTurn();
    await act(() => ilse.setWorkspaceAutoReportingFrequency(studio, 'instant'));
    const [deck, hull] = await spend(studio, 'Deck', 'Hull');
    await act(() => tomas.approveMoneyRequest(reportOf(tomas, deck)));
    await act(() => ilse.putOnHold(hull?.transactionID ?? '', 'Why?'));
    await ilse.goOffline();
    ilse.approveMoneyRequest(reportOf(ilse, deck), false);
    await new Promise(setImmediate);
    // Hull now stands on a report of its own. Approving it must be final at once, without asking
    // Tomás again, who approved the two together.
    ilse.approveMoneyRequest(reportOf(ilse, hull), true);
    await new Promise(setImmediate);
    expect(reportOf(ilse, hull).statusNum).toBe(3);
    await act(ilse.comeBack);
    await act(() => ilse.unapproveExpenseReport(reportOf(ilse, hull)));
    // Even with the approval taken back, the report must not be open to its submitter again.
    expect(omar.canAddTransaction(reportOf(omar, hull))).toBe(false);
});

test.each(['instant', 'manual'] as const)(
    'whoever is away approves nothing more after their stand-in, with reports submitted %s',
    async (frequency) => {
        await act(() => ilse.setWorkspaceAutoReportingFrequency(studio, frequency));
        await act(goAway);
        const [cabin] = await spend(studio, `Cabin ${frequency}`);
        // With 'instant' the expression is just false, as the report has already been submitted.
        await act(() => frequency === 'manual' && omar.submitReport(reportOf(omar, cabin)));
        await tomas.goOffline();
        tomas.approveMoneyRequest(reportOf(tomas, cabin));
        await new Promise(setImmediate);
        // Tomás acts for Ilse, so his approval ends the matter and the report does not go to her
        // afterwards.
        expect(reportOf(tomas, cabin).statusNum).toBe(3);
        await act(tomas.comeBack);
        await act(comeBack);
    },
);

// The first function runs before the expense is filed, the second after its report has been
// submitted and before Tomás goes offline. The expected status is 3 where his approval is the last
// one, and 1 where the report goes on to Ilse.
test.each<[string, () => unknown, () => unknown, number]>([
    ['does not go on to an approver who has come back since it went to their stand-in', () => goAway(), () => comeBack(), 3],
    ['goes on to an approver who is back before their turn', () => approveInTurn().then(goAway), () => comeBack(), 1],
    ['goes on to whom the workflow names since', () => approveInTurn(), () => approveInTurn(undefined, ilse), 1],
    ['is approved by a stand-in who is in line too', () => approveInTurn().then(goAway), () => {}, 3],
])('a report that is approved offline %s', async (way, before, after, statusNum) => {
    await act(() => ilse.setWorkspaceAutoReportingFrequency(studio, 'instant'));
    await act(before);
    const [bilge] = await spend(studio, `Bilge ${way}`);
    await act(after);
    await tomas.goOffline();
    tomas.approveMoneyRequest(reportOf(tomas, bilge));
    await new Promise(setImmediate);
    // Kept before coming back, so that the guess made offline and the answer of the service are
    // both held against the expected status.
    const shown = reportOf(tomas, bilge).statusNum;
    await act(tomas.comeBack);
    // In the last case Ilse is still away here, and without this the delegation would last into
    // the tests that follow.
    await act(comeBack);
    expect([shown, reportOf(tomas, bilge).statusNum]).toEqual([statusNum, statusNum]);
});

test('a chat calls its owner to submit a draft as long as that has expenses, also offline', async () => {
    const [rudder] = await spend(studio, 'Rudder');
    const [tiller] = await spend(shop, 'Tiller');
    // Taken while Tiller is still on it: once the draft is emptied, reportOf could no longer find
    // it through the expense.
    const target = reportOf(omar, tiller);
    const isCalled = () => [studio, shop].map((id) => omar.getPolicyExpenseChat(omar.accountID, id)?.hasOutstandingChildRequest);
    await act(() => omar.moveExpensesToReport([tiller?.transactionID ?? ''], undefined));
    const before = isCalled();
    await omar.goOffline();
    omar.moveExpensesToReport([rudder?.transactionID ?? ''], target);
    await new Promise(setImmediate);
    // At first the studio has Rudder and the emptied draft in the shop has nothing, so just the
    // studio calls. Moving Rudder into that draft turns both round.
    expect([before, isCalled()]).toEqual([
        [true, false],
        [false, true],
    ]);
    await act(omar.comeBack);
});

test('who looked after a report in its old workspace sees it no more as a plain member of the new one', async () => {
    await act(() => ilse.updateWorkspaceMembersRole(studio, [tomas.login], [tomas.accountID], 'admin'));
    const [lamp] = await spend(studio, 'Lamp');
    // Tomás writes on the report first, so that he has taken part in it as well as having seen it
    // as an admin.
    await write(tomas, reportOf(tomas, lamp).reportID);
    await act(() => ilse.changeReportWorkspace(reportOf(ilse, lamp), ilse.getPolicy(shop)!));
    // He is an admin of the studio but a plain member of the shop, so the move must take the
    // report from his client.
    expect(tomas.getReport(lamp?.reportID)).toBeUndefined();
});

test.each([
    ['BASIC', 0],
    ['OPTIONAL', 1],
])('with approvals %s a submitted report moves to where only its own submitter could approve', async (approvalMode, statusNum) => {
    // The shop names Omar as approver and forbids him to approve his own reports, so nobody is
    // left in the workflow to approve what he submits.
    const rules = {approvalMode, approver: omar.login, preventSelfApproval: true};
    service.world.change((change) => change.merge(`policy_${shop}`, rules));
    const [tent] = await spend(studio, `Tent ${approvalMode}`);
    await act(() => omar.submitReport(reportOf(omar, tent)));
    await act(() => ilse.addReportApprover(reportOf(ilse, tent), tomas.login, tomas.accountID));
    await ilse.goOffline();
    ilse.changeReportWorkspace(reportOf(ilse, tent), ilse.getPolicy(shop)!);
    // Read right after the call, without waiting a turn: the status must already be there when the
    // move returns.
    expect(reportOf(ilse, tent).statusNum).toBe(statusNum);
    await act(ilse.comeBack);
    expect(reportOf(ilse, tent)).toMatchObject({policyID: shop, statusNum});
    // Tomás approved in the studio, but the move must not bring him into Omar's chat in the shop.
    expect(tomas.getPolicyExpenseChat(omar.accountID, shop)).toBeUndefined();
});

test('whoever had a report to approve and only wrote there leaves the chat of its submitter with it', async () => {
    const [rug] = await spend(studio, 'Rug');
    await act(() => omar.submitReport(reportOf(omar, rug)));
    await act(() => ilse.addReportApprover(reportOf(ilse, rug), tomas.login, tomas.accountID));
    await write(tomas, reportOf(tomas, rug).reportID);
    await act(() => ilse.assignReportToMe(reportOf(ilse, rug)));
    // Having written on the report gives Tomás no lasting place: once Ilse takes the approval
    // over, the chat has to go from his client too.
    expect(tomas.getPolicyExpenseChat(omar.accountID, studio)).toBeUndefined();
});

test('a report waits no longer for its approver once its workspace does without approvals', async () => {
    const [gong] = await spend(studio, 'Gong');
    await act(() => omar.submitReport(reportOf(omar, gong)));
    await act(() => ilse.addReportApprover(reportOf(ilse, gong), tomas.login, tomas.accountID));
    const isWaiting = () => tomas.requiresAttentionFromCurrentUser(reportOf(tomas, gong));
    await act(() => ilse.enablePolicyWorkflows(studio, false));
    expect([reportOf(tomas, gong).hasParentAccess, isWaiting()]).toEqual([false, false]);
});

test('a report that its submitter has emptied waits for them, and not for its approver', async () => {
    const [cork] = await spend(studio, 'Cork');
    // Kept now, because the expense is about to leave the report and could no longer lead to it.
    const {reportID} = reportOf(omar, cork);
    await act(() => omar.submitReport(omar.getReport(reportID)));
    await omar.goOffline();
    omar.moveExpensesToReport([cork?.transactionID ?? ''], undefined);
    await new Promise(setImmediate);
    const steps = () => [omar, ilse].map(({Lodex}) => Lodex.getCached(`reportNextStep_${reportID}`)?.messageKey);
    // Omar's client knows at once that the report is empty. Ilse is online, but hears of it just
    // when he comes back, so until then her client still shows the approval.
    expect(steps()).toEqual(['waitingToAddTransactions', 'waitingToApprove']);
    await act(omar.comeBack);
    expect(steps()).toEqual(['waitingToAddTransactions', 'waitingToAddTransactions']);
});

test('what somebody who has left had submitted waits for its approver, and then for no payment, as none is offered', async () => {
    const [net] = await spend(studio, 'Net');
    const {reportID} = reportOf(omar, net);
    await act(() => omar.submitReport(omar.getReport(reportID)));
    await act(() => ilse.removeMembers(studio, [omar.login]));
    const isWaiting = () => ilse.requiresAttentionFromCurrentUser(ilse.getReport(reportID));
    // Omar has been removed, yet the report he submitted earlier still needs Ilse's approval. This
    // check makes sure that the false below comes from approving it.
    expect(isWaiting()).toBe(true);
    await ilse.goOffline();
    ilse.approveMoneyRequest(ilse.getReport(reportID));
    await new Promise(setImmediate);
    expect(isWaiting()).toBe(false);
    expect(ilse.Lodex.getCached(`reportNextStep_${reportID}`)?.messageKey).toBe('noFurtherAction');
    await act(ilse.comeBack);
});

test('a report waits for nobody while its workspace is being deleted', async () => {
    const [crate] = await spend(studio, 'Crate');
    await act(() => omar.submitReport(reportOf(omar, crate)));
    // Crate has been submitted, so Lid starts a new draft. That gives one report to approve and
    // one to submit for the checks below.
    const [lid] = await spend(studio, 'Lid');
    await ilse.goOffline();
    ilse.deleteWorkspace(studio);
    await new Promise(setImmediate);
    const [report, policy] = [reportOf(ilse, crate), ilse.getPolicy(studio)];
    expect(ilse.requiresAttentionFromCurrentUser(report)).toBe(false);
    // The deletion has not reached the service, but the offline client must already offer neither
    // approving nor submitting.
    expect([ilse.canApproveIOU(report, policy), ilse.canSubmitReport(reportOf(ilse, lid), policy)]).toEqual([false, false]);
    await act(ilse.comeBack);
});

test('an admin keeps one of two like expenses on the draft of somebody else', async () => {
    // Filing the same merchant twice makes the two alike, and spend returns both because it
    // matches by name.
    const [kept, other] = await spend(studio, 'Ink', 'Ink');
    const review = {merchant: 'Ink', transactionID: kept?.transactionID ?? '', duplicates: [other?.transactionID ?? '']};
    await act(() => ilse.resolveDuplicates(ilse.buildMergeDuplicatesParams(review, [other], kept)));
    expect([kept, other].map((expense) => ilse.isOnHold(ilse.getTransaction(expense?.transactionID)))).toEqual([false, true]);
});

test('whoever has left a workspace deletes the part of a split that is still a draft there', async () => {
    const [paint] = await spend(studio, 'Paint');
    // The expense of 1000 is split into two halves of 500. The IDs are fixed by the test, so the
    // parts can be named later without searching for them.
    const part = {...omar.initSplitExpenseItemData(paint), amount: 500};
    const parts = ['7001', '7002'].map((transactionID) => ({...part, transactionID}));
    const transactionData = {reportID: paint?.reportID ?? '', originalTransactionID: paint?.transactionID ?? '', splitExpenses: parts};
    await act(() => omar.updateSplitTransactions({transactionData}));
    const target = omar.createNewReport(shop);
    await new Promise(setImmediate);
    // One half goes to a report in the shop, so it must survive when Omar leaves the studio and
    // deletes the other half from the draft there.
    await act(() => omar.moveExpensesToReport(['7002'], target));
    await act(() => omar.leaveWorkspace(studio));
    const [report, entry] = [omar.getReport(paint?.reportID), omar.findExpenseEntry(omar.getTransaction('7001'))];
    await act(() => omar.deleteTransactions({report, reportActions: entry ? [entry] : []}, ['7001']));
    expect(['7001', '7002'].map((id) => omar.getTransaction(id)?.amount)).toEqual([undefined, -500]);
});

test('the chat that a report has left goes on collecting where it did, whatever somebody does offline with the report there', async () => {
    await act(() => ilse.updateWorkspaceMembersRole(studio, [tomas.login], [tomas.accountID], 'admin'));
    const [sail, rope] = await spend(studio, 'Sail', 'Rope');
    await act(() => omar.putOnHold(rope?.transactionID ?? '', 'Why?'));
    await ilse.goOffline();
    ilse.submitReport(reportOf(ilse, sail));
    // Ilse has submitted the report offline, and the service still has it as a draft when Tomás
    // moves it. Her command therefore arrives for a report that is already in the shop.
    await act(() => tomas.changeReportWorkspace(reportOf(tomas, sail), tomas.getPolicy(shop)!));
    await act(ilse.comeBack);
    // The total of -1000 stands for one of the two expenses, so the one on hold is not on the
    // report that was submitted.
    expect(reportOf(ilse, sail)).toMatchObject({policyID: shop, statusNum: 1, total: -1000});
});

test('a report that comes back to whoever stands in for its approver is still in the hands of its submitter', async () => {
    await act(() => ilse.setVacationDelegate(ilse.login, tomas.login, true));
    const [tar, oakum] = await spend(studio, 'Tar', 'Oakum');
    await act(() => omar.submitReport(reportOf(omar, tar)));
    await act(() => ilse.assignReportToMe(reportOf(ilse, tar)));
    await act(() => ilse.addReportApprover(reportOf(ilse, tar), tomas.login, tomas.accountID));
    // The delegation ends here with the report already in the hands of Tomás, which also keeps it
    // out of later tests.
    await act(() => ilse.deleteVacationDelegate({creator: ilse.login, delegate: tomas.login}));
    const [report, entry] = [reportOf(omar, tar), omar.findExpenseEntry(oakum)];
    await act(() => omar.deleteTransactions({report, reportActions: entry ? [entry] : []}, [oakum?.transactionID ?? '']));
    // Omar could still delete Oakum from the submitted report, which leaves Tar with its 1000.
    expect(reportOf(omar, tar).total).toBe(-1000);
});

/** Gives the invoice that the studio sends to somebody. */
async function bill({login, accountID}: Member = omar): Promise<Report> {
    // The first participant is who gets the invoice, the second is the studio as its sender.
    const participants = [
        {login, accountID},
        {policyID: studio, isSender: true},
    ];
    const draft = {transactionID: '1', amount: 4000, currency: 'USD', merchant: 'Work', created: '2026-03-04', comment: {}, participants};
    await act(() => ilse.enablePolicyInvoicing(studio, true));
    await act(() => ilse.createInvoice(ilse.accountID, {...draft, reportID: ''}));
    // Takes the first invoice of the studio whose status is 0 or unset, whoever it was sent to. An
    // earlier one that is still unpaid could be returned instead of the new one, so callers pay it
    // before they bill again.
    return Object.values(ilse.getAllReports()).find(
        (report) => report?.type === 'invoice' && report.policyID === studio && !report.statusNum,
    )!;
}

test('whoever pays an invoice as a business gets the next one as that business, and so does a colleague who pays so', async () => {
    const {policyID} = omar.createWorkspace({policyName: 'Yard', shouldAddOnboardingTasks: false});
    await act(() => omar.addMembersToWorkspace({[tomas.login]: tomas.accountID}, '', policyID, [], 'admin'));
    const {reportID, parentReportID} = await bill();
    await act(() => omar.payInvoice('Elsewhere', omar.getReport(reportID)!, {payAsBusiness: true}));
    await ilse.goOffline();
    // Sent while Ilse is offline, so her client must find by itself the room of the business that
    // Omar paid as.
    const next = await bill();
    expect(next.parentReportID).toBe(parentReportID);
    await act(ilse.comeBack);
    await act(() => tomas.payInvoice('Elsewhere', tomas.getReport(next.reportID)!, {payAsBusiness: true}));
    const own = await bill(tomas);
    // Makes Yard the active workspace of Tomás, so that paying as a business means the same one as
    // for Omar.
    await tomas.Lodex.set('nvp_tallivo_activePolicyID', policyID);
    await act(() => tomas.payInvoice('Elsewhere', tomas.getReport(own.reportID)!, {payAsBusiness: true}));
    expect(omar.getReport(own.parentReportID)?.invoiceReceiver).toMatchObject({type: 'policy', policyID});
    // Whoever looks after the business no more is billed in person again
    await act(() => omar.updateWorkspaceMembersRole(policyID, [tomas.login], [tomas.accountID], 'user'));
    // Tomás is a plain member of Yard now, so the next invoice must not land in the room that
    // belongs to the business.
    expect((await bill(tomas)).parentReportID).not.toBe(own.parentReportID);
});

test('whoever looks after the business that has sent them an invoice pays it as another one', async () => {
    await act(() => ilse.updateWorkspaceMembersRole(studio, [tomas.login], [tomas.accountID], 'admin'));
    // The active workspace of Tomás is the sender itself, so it cannot simply be taken as the one
    // that pays.
    await tomas.Lodex.set('nvp_tallivo_activePolicyID', studio);
    const {reportID, parentReportID} = await bill(tomas);
    await act(() => tomas.payInvoice('Elsewhere', tomas.getReport(reportID)!, {payAsBusiness: true}));
    const payer = ilse.getReport(parentReportID)?.invoiceReceiver;
    // Just rules out the studio. Which other workspace pays is left open, as the test does not
    // know its ID.
    expect(payer).toMatchObject({type: 'policy', policyID: expect.not.stringMatching(studio)});
});

test('whoever looks after several businesses pays an invoice as one from whose account they pay it', async () => {
    const [yard, mill = '', dock = ''] = ['Yard', 'Mill', 'Dock'].map(
        (policyName) => omar.createWorkspace({policyName, shouldAddOnboardingTasks: false}).policyID,
    );
    await act(() => openAccount(service, omar, 'BUSINESS'));
    const [{methodID} = {methodID: 0}] = omar.listPayingAccounts(omar.Lodex.getCached('bankAccountList'));
    // Mill and Dock are both tied to the same account below, while Yard is not tied to it although
    // it is the active one.
    const way = {policyID: mill, reimbursementChoice: 'reimburseYes', bankAccountID: methodID, reimburserEmail: omar.login} as const;
    await act(() => omar.setWorkspaceReimbursement(way));
    await act(() => omar.setWorkspaceReimbursement({...way, policyID: dock}));
    await omar.Lodex.set('nvp_tallivo_activePolicyID', yard);
    const {reportID, parentReportID} = await bill();
    const options = {payAsBusiness: true, methodID, paymentMethod: 'bankAccount'} as const;
    await act(() => omar.payInvoice('Tallivo', omar.getReport(reportID)!, options));
    expect(ilse.getReport(parentReportID)?.invoiceReceiver).toMatchObject({
        type: 'policy',
        policyID: expect.stringMatching(`${mill}|${dock}`),
    });
});

test('whoever leaves a workspace keeps the invoices that it has sent them, and pays them', async () => {
    const invoice = await bill();
    await act(() => omar.leaveWorkspace(studio));
    expect(omar.getReportPrimaryAction({report: invoice})).toBe('pay');
    // Uses the invoice as Ilse's client returned it from bill, after Omar has left the workspace
    // that sent it.
    await act(() => omar.payInvoice('Elsewhere', invoice));
    expect(ilse.getReport(invoice.reportID)?.statusNum).toBe(4);
});

test('and finds their room open also if they have come to look after the billed workspace while they left offline', async () => {
    const {parentReportID = ''} = await bill();
    await act(() => ilse.updateWorkspaceMembersRole(studio, [tomas.login], [tomas.accountID], 'admin'));
    const invoiceReceiver = {type: 'policy', policyID: shop, accountID: null};
    // Turns the receiver of the room from Omar in person into the shop as a business, directly in
    // the state of the service.
    await act(() => service.world.change((change) => change.merge(`report_${parentReportID}`, {invoiceReceiver})));
    await tomas.goOffline();
    tomas.leaveWorkspace(studio);
    // Tomás has left the studio offline, but this makes him an admin of the billed shop before his
    // leaving is sent. The room must therefore still be open for him afterwards.
    await act(() => ilse.updateWorkspaceMembersRole(shop, [tomas.login], [tomas.accountID], 'admin'));
    await act(tomas.comeBack);
    expect(tomas.getReport(parentReportID)?.statusNum).toBe(0);
});

test('a report whose payment waits for the bank account of its submitter shows its payer what the service knows', async () => {
    await act(() => openAccount(service, ilse, 'BUSINESS'));
    // The default stands in if no account is listed, so the lookup itself does not throw.
    const [{methodID: bankAccountID} = {methodID: 0}] = ilse.listBusinessBankAccountsForCurrency(
        ilse.Lodex.getCached('bankAccountList'),
        'USD',
    );
    const way = {policyID: studio, reimbursementChoice: 'reimburseYes', bankAccountID, reimburserEmail: ilse.login} as const;
    await act(() => ilse.setWorkspaceReimbursement(way));
    const [mast] = await spend(studio, 'Mast');
    await act(() => omar.submitReport(reportOf(omar, mast)));
    await act(() => ilse.approveMoneyRequest(reportOf(ilse, mast), true));
    await act(() => ilse.payMoneyRequest('ACH', reportOf(ilse, mast)));
    // The report has been paid by Ilse but stays at 3 and is marked as waiting for an account,
    // since nothing in this test gives Omar a personal one to be paid into.
    expect(reportOf(ilse, mast)).toMatchObject({isWaitingOnBankAccount: true, statusNum: 3});
});
