// @vitest-environment node
import {afterAll, assert, beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getPolicyExpenseChat, getReport, getReportNameValuePairs, getRoom} from '@src/libs/reports/ReportUtils';
import type {RunningService} from '../../../../service';
import {TestClient} from '../../../../service/TestClient';
import {ILSE, startSignedInClient, untilShown} from '../../../../tests/signedInClient';
import {
    addMembersToWorkspace,
    createWorkspace,
    deleteWorkspace,
    dismissWorkspaceError,
    leaveWorkspace,
    removeMembers,
    renamePolicyCategory,
    setPolicyAutomaticApprovalLimit,
    setPolicyCategoryApprover,
    setPolicyCategoryMaxAmount,
    setPolicyCustomUnitDefaultCategory,
    setPolicyMaxExpenseAmount,
    updateGeneralSettings,
    updatePolicyDistanceRateValue,
    updateWorkspaceMembersRole,
} from '.';

const HARBOR = '7A10C0FFEE0D1E01';
const DAVID = 'david@harborandpine.studio';

/**
 * One service runs for the whole file, so what a test changes in the shared workspace is still
 * there for the tests after it.
 */
let service: RunningService;
beforeAll(async () => {
    service = await startSignedInClient();
});
afterAll(() => service.stop());
// Puts the client online and lets the queue run dry, so that a test which failed while offline
// does not leave its requests to the next.
beforeEach(async () => {
    await setIsOffline(false);
    await waitForIdle();
});

const getEmployees = (policyID = HARBOR) => getPolicy(policyID)?.employeeList ?? {};
/**
 * Refuses one request of this command and lets later ones through, so a test can repeat the same
 * action and see it succeed. Set it before the request goes out.
 */
const refuse = (command: string) => service.faults.fail({jsonCode: 403}, {command, times: 1});

// Creating and renaming both happen offline, so the service first hears of the workspace under its
// final name.
test('a workspace that is renamed before it was sent is created with its last name and currency', async () => {
    await setIsOffline(true);
    const {policyID, expenseChatReportID} = createWorkspace({policyName: 'Draft', currency: 'USD'});
    await untilShown();
    expect([getPolicy(policyID)?.pendingAction, getReport(expenseChatReportID)?.policyID]).toEqual(['add', policyID]);
    updateGeneralSettings(policyID, 'Final', 'NOK');
    await untilShown();
    // Kept from the client's own guess before anything is sent, to be compared with what stands
    // after the service has answered.
    const {customUnits, reimbursementChoice} = getPolicy(policyID) ?? {};
    await setIsOffline(false);
    await waitForIdle();
    // No separate rename reached the service: the new name and currency travelled inside the
    // request that creates the workspace.
    expect(service.journal.of('UpdateWorkspaceGeneralSettings')).toEqual([]);
    expect(service.world.shared(`policy_${policyID}`)).toMatchObject({name: 'Final', outputCurrency: 'NOK'});
    expect(getPolicy(policyID)).toMatchObject({name: 'Final', outputCurrency: 'NOK', reimbursementChoice});
    expect(getPolicy(policyID)?.customUnits).toEqual(customUnits);
    expect(getPolicy(policyID)?.pendingAction).toBeUndefined();
    expect(getRoom('policyAdmins', policyID)?.isPinned).toBe(true);

    deleteWorkspace(policyID);
    await waitForIdle();
    expect(getPolicy(policyID)).toBeUndefined();
    // The workspace is gone, but its chat stays behind as archived.
    expect(getReportNameValuePairs(expenseChatReportID)?.private_isArchived).toBeTruthy();
    expect(getRoom('policyAdmins', policyID)?.isPinned, 'nobody could leave it').toBe(false);
    // The pin has to be gone on the service as well, or it could come back with the next data the
    // client loads.
    expect(service.world.view(ILSE.accountID, `report_${getRoom('policyAdmins', policyID)?.reportID}`)).toMatchObject({isPinned: false});
});

test('what was allowed before a currency was changed offline keeps its worth', async () => {
    await setIsOffline(true);
    const {policyID} = createWorkspace({currency: 'USD'});
    await untilShown();
    setPolicyMaxExpenseAmount(policyID, '500');
    await untilShown();
    updateGeneralSettings(policyID, 'Final', 'NOK');
    await untilShown();
    // The limit of 500 dollars is kept as 50,000 hundredths. At 10.8 kroner to the dollar that
    // makes 540,000, so the worth is the same and the number is not.
    expect(getPolicy(policyID)).toMatchObject({outputCurrency: 'NOK', maxExpenseAmount: 540_000});
    await setIsOffline(false);
    await waitForIdle();
    // The service has to arrive at the same figure as the client did offline, or the limit would
    // jump once the answer comes.
    expect(service.world.shared(`policy_${policyID}`)).toMatchObject({name: 'Final', outputCurrency: 'NOK', maxExpenseAmount: 540_000});
});

test('a new name that was given offline leaves the currency that was changed elsewhere meanwhile', async () => {
    const {policyID} = createWorkspace({currency: 'USD'});
    await waitForIdle();
    const elsewhere = await TestClient.signIn(service, ILSE.login);
    await setIsOffline(true);
    // The currency passed is the one the client already has, so this is a change of name alone.
    updateGeneralSettings(policyID, 'Final', 'USD');
    // Happens while the rename waits in the queue. If the waiting request carried the unchanged
    // dollars along, it would undo the kroner set here.
    await elsewhere.send('UpdateWorkspaceGeneralSettings', {policyID, currency: 'NOK'});
    await setIsOffline(false);
    await waitForIdle();
    for (const workspace of [service.world.shared(`policy_${policyID}`), getPolicy(policyID)]) {
        expect(workspace).toMatchObject({name: 'Final', outputCurrency: 'NOK'});
    }
});

test('a workspace that the service refuses stays with its error until it is put away, without its chats', async () => {
    refuse('CreateWorkspace');
    const {policyID, expenseChatReportID} = createWorkspace({policyName: 'Nowhere'});
    await waitForIdle();
    // The workspace stays so that its error can be seen, while the chat made along with it is
    // already taken away.
    expect([!!getPolicy(policyID)?.errors, getReport(expenseChatReportID)]).toEqual([true, undefined]);
    // The pending action is passed on because dismissing a failed creation removes the workspace
    // itself, not just the message.
    dismissWorkspaceError(policyID, getPolicy(policyID)?.pendingAction);
    await untilShown();
    expect(getPolicy(policyID)).toBeUndefined();
});

test('the old name and currency stand again when the service refuses', async () => {
    refuse('UpdateWorkspaceGeneralSettings');
    // Taken before the change, since the expectations after the refusal compare with these values.
    const before = getPolicy(HARBOR);
    assert(before);
    updateGeneralSettings(HARBOR, 'Harbour', 'EUR');
    await untilShown();
    // The distance rate carries a currency of its own, which has to follow the workspace there and
    // back.
    const getRate = () => getPolicy(HARBOR)?.customUnits?.[`${HARBOR}-distance`]?.rates[`${HARBOR}-rate`]?.currency;
    expect([getPolicy(HARBOR)?.name, getRate()]).toEqual(['Harbour', 'EUR']);
    await waitForIdle();
    expect(getPolicy(HARBOR)).toMatchObject({name: before.name, outputCurrency: before.outputCurrency});
    expect(getRate()).toBe(before.outputCurrency);
    // The error sits on the name field, which is where it can be shown and dismissed.
    expect(getPolicy(HARBOR)?.errorFields?.name).toBeTruthy();
});

test('what was set in a currency that the service then refuses keeps its worth', async () => {
    const unit = getPolicy(HARBOR)?.customUnits?.[`${HARBOR}-distance`];
    const [first] = Object.values(unit?.rates ?? {});
    assert(unit && first);
    // The currency change is the request that fails; the four settings made after it are accepted,
    // though they were entered in yen.
    refuse('UpdateWorkspaceGeneralSettings');
    await setIsOffline(true);
    updateGeneralSettings(HARBOR, 'Harbour', 'JPY');
    await untilShown();
    // Entered in yen, at 150 to the dollar. 15,000 yen become 100 dollars, kept as 10,000; the
    // approval limit of 3,000 yen becomes 20 dollars, kept as 2,000.
    setPolicyMaxExpenseAmount(HARBOR, '15000');
    setPolicyAutomaticApprovalLimit(HARBOR, '3000');
    // 30,000 yen are 200 dollars, kept as 20,000.
    setPolicyCategoryMaxAmount(HARBOR, 'Lodging', '30000', 'expense');
    // The rate is given in hundredths already: 15,000 divided by 150 leaves the expected 100.
    updatePolicyDistanceRateValue(HARBOR, unit, [{...first, currency: 'JPY', rate: 15_000}]);
    await setIsOffline(false);
    await waitForIdle();
    // The currency is back to dollars, and the amounts are converted with it. Keeping the yen
    // figures would have made the limits 150 times as generous.
    expect(getPolicy(HARBOR)).toMatchObject({
        outputCurrency: 'USD',
        maxExpenseAmount: 10_000,
        autoApproval: {limit: 2000},
        customUnits: {[unit.customUnitID]: {rates: {[first.customUnitRateID]: {rate: 100, currency: 'USD'}}}},
    });
    expect(Lodex.getCached(`policyCategories_${HARBOR}`)?.Lodging?.maxExpenseAmount).toBe(20_000);
});

test('somebody new gets a chat for expenses, a role with its room, and goes again', async () => {
    const login = 'nora@example.com';
    // 77 is the account ID the client assumes for somebody it does not know yet. The real one is
    // looked up below, after the service has answered.
    addMembersToWorkspace({[login]: 77}, 'Hello', HARBOR, [], 'auditor');
    await untilShown();
    expect(getEmployees()[login]).toMatchObject({role: 'auditor', pendingAction: 'add'});
    await waitForIdle();
    const accountID = service.world.index.accountOfLogin.get(login) ?? 0;
    // Membership of the admins' room goes with the role: the auditor is in it, and the change to
    // user takes them out again.
    const isInAdminsRoom = () => !!getRoom('policyAdmins', HARBOR)?.participants?.[accountID];
    expect(getEmployees()[login]?.pendingAction).toBeUndefined();
    expect([!!getPolicyExpenseChat(accountID, HARBOR), isInAdminsRoom()]).toEqual([true, true]);

    updateWorkspaceMembersRole(HARBOR, [login], [accountID], 'user');
    await waitForIdle();
    expect([getEmployees()[login]?.role, isInAdminsRoom()]).toEqual(['user', false]);

    removeMembers(HARBOR, [login]);
    await waitForIdle();
    expect([getEmployees()[login], service.world.canSee(accountID, `policy_${HARBOR}`)]).toEqual([undefined, false]);
});

test('whoever submitted to a removed member submits to the owner, unless the removal is refused', async () => {
    // Written straight into the client's store, so that there is somebody whose approver is about
    // to be removed.
    await Lodex.merge(`policy_${HARBOR}`, {employeeList: {'elin@harborandpine.studio': {submitsTo: DAVID}}});
    const getApprover = () => getEmployees()['elin@harborandpine.studio']?.submitsTo;
    refuse('DeleteMembersFromWorkspace');
    // The list names the owner too. The owner is passed over and gets no pending removal, while
    // the other member does.
    removeMembers(HARBOR, [DAVID, ILSE.login]);
    await untilShown();
    expect([getEmployees()[DAVID]?.pendingAction, getEmployees()[ILSE.login]?.pendingAction, getApprover()]).toEqual([
        'delete',
        undefined,
        ILSE.login,
    ]);
    await waitForIdle();
    // The refusal brings the old approver back along with the member, and the error is left on the
    // member whose removal failed.
    expect(getApprover()).toBe(DAVID);
    expect(getEmployees()[DAVID]?.errors).toBeTruthy();
});

test('a renamed category keeps its approver and its place in other settings, and everything comes back after a refusal', async () => {
    const [unitID = ''] = Object.keys(getPolicy(HARBOR)?.customUnits ?? {});
    setPolicyCategoryApprover(HARBOR, 'Lodging', DAVID);
    setPolicyCustomUnitDefaultCategory(HARBOR, unitID, 'Lodging');
    await waitForIdle();
    const getRule = () => getPolicy(HARBOR)?.rules?.approvalRules?.[0];
    // The two other places that mention the category by name: the condition of the approval rule
    // and the default of the distance unit.
    const getMentions = () => [getRule()?.applyWhen[0]?.value, getPolicy(HARBOR)?.customUnits?.[unitID]?.defaultCategory];
    const getNames = () => Object.keys(Lodex.getCached(`policyCategories_${HARBOR}`) ?? {}).filter((name) => /Lodging|Hotels/.test(name));
    refuse('RenameWorkspaceCategory');
    renamePolicyCategory(HARBOR, 'Lodging', 'Hotels');
    await untilShown();
    // The new name replaces the old one in the list and in both mentions before the service has
    // answered.
    expect([getNames(), getMentions()]).toEqual([['Hotels'], ['Hotels', 'Hotels']]);
    await waitForIdle();
    expect([getNames(), getMentions()]).toEqual([['Lodging'], ['Lodging', 'Lodging']]);

    // Setting the approver who is already set takes the rule away, so this second call is a
    // switch, not a repetition.
    setPolicyCategoryApprover(HARBOR, 'Lodging', DAVID);
    await waitForIdle();
    expect(getRule()).toBeUndefined();
});

test('leaving closes what was the user’s own, and opens it again when the service refuses', async () => {
    // Looks for a workspace of somebody else, because this one is to be left, not deleted.
    const policyID = Object.values(Lodex.getCached('policy_') ?? {}).find((policy) => policy?.ownerAccountID !== ILSE.accountID)?.id ?? '';
    // The first attempt fails and the pending removal is taken back; the second goes through,
    // since the refusal counted for one request.
    refuse('LeavePolicy');
    leaveWorkspace(policyID);
    await untilShown();
    expect(getPolicy(policyID)?.pendingAction).toBe('delete');
    await waitForIdle();
    expect(getPolicy(policyID)?.pendingAction).toBeUndefined();
    leaveWorkspace(policyID);
    await waitForIdle();
    expect(getPolicy(policyID)).toBeUndefined();
});
