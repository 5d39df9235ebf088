// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {createWorkspace} from '@src/libs/actions/workspaces';
import {payMoneyRequest} from '@src/libs/actions/expenses/pay/payReport';
import {buildGuidedSetup} from '@src/libs/onboarding/guidedSetup';
import {ONBOARDING_MESSAGES} from '@src/libs/onboarding/onboardingMessages';
import {getReport} from '@src/libs/reports/ReportUtils';
import type {OnboardingTaskType} from '@src/types/lodex/Onboarding';
import {TestClient} from '../../../../service/TestClient';
import {getService, startSignedInClient, switchPerson, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {completeOnboarding, createOnboardingWorkspace, getOnboardingInitialPath} from '.';
import type {OnboardingEntry} from '.';

const {EMPLOYER, MANAGE_TEAM, PERSONAL_SPEND, CHAT_SPLIT, SUBMIT} = CONST.ONBOARDING_CHOICES;
const [EMPLOYEE, MANAGER] = ['employee@lind.example', 'manager@moss.example'];

beforeAll(async () => {
    const service = await startSignedInClient();
    await IntlStore.load('en');
    await TestClient.signIn(service, EMPLOYEE);
    await TestClient.signIn(service, MANAGER);
    // Vitest runs a function that beforeAll returns as the teardown, so the service stops after
    // the last test.
    return service.stop;
});

const getIntro = () => Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED);
/**
 * The intro record holds the report ID of each task under the task's type; a task that was not
 * given comes out as undefined.
 */
const getTask = (type: OnboardingTaskType) => getReport(getIntro()?.[type]);

/**
 * Somebody at a private domain without workspaces, with nothing answered: each row below changes
 * only what it is about.
 */
const ENTRY = {
    isUserFromPublicDomain: false,
    hasAccessiblePolicies: false,
    currentOnboardingPurposeSelected: null,
    currentOnboardingCompanySize: null,
};
const at = (step: string) => ({onboardingInitialPath: `/onboarding/${step}`});

// A merge step that is completed in the stored record alone still leads to the work e-mail;
// completed in onboardingValuesParam it is passed, and 'vsb' then leads to accounting. In the last
// two rows accounting is kept only once the company size is known.
test.each<[string, Partial<OnboardingEntry>]>([
    ['', {}],
    ['', {onboardingInitialPath: '/settings/profile'}],
    ['/test-drive', {...at('test-drive'), isUserFromPublicDomain: true}],
    ['/work-email', {isUserFromPublicDomain: true, onboardingValues: {isMergeAccountStepCompleted: true}}],
    ['/accounting', {isUserFromPublicDomain: true, onboardingValuesParam: {isMergeAccountStepCompleted: true, signupQualifier: 'vsb'}}],
    ['/employees', {onboardingValues: {signupQualifier: 'smb'}}],
    ['/private-domain', {...at('private-domain'), hasAccessiblePolicies: true}],
    ['/personal-details', {...at('employees'), hasAccessiblePolicies: true}],
    ['/employees', at('employees')],
    ['/purpose', {...at('employees'), currentOnboardingPurposeSelected: EMPLOYER}],
    ['/purpose', {...at('accounting'), currentOnboardingPurposeSelected: MANAGE_TEAM}],
    ['/accounting', {...at('accounting'), currentOnboardingPurposeSelected: MANAGE_TEAM, currentOnboardingCompanySize: '11-50'}],
])('the questions begin at "onboarding%s" for %j', (step, entry) => {
    expect(getOnboardingInitialPath({...ENTRY, ...entry})).toBe(`/onboarding${step}`);
});

test('how somebody signed up answers questions for them, whichever step comes first', async () => {
    // Emptied first, so that an earlier answer can't pass for one that the qualifier gave.
    await Lodex.multiSet({[LODEXKEYS.ONBOARDING_PURPOSE_SELECTED]: null, [LODEXKEYS.ONBOARDING_COMPANY_SIZE]: null});
    for (const signupQualifier of ['vsb', 'individual'] as const) {
        // The returned path doesn't matter here: with a public domain it is the work e-mail step
        // both times, and the answers are to be stored all the same.
        getOnboardingInitialPath({...ENTRY, isUserFromPublicDomain: true, onboardingValues: {signupQualifier}});
    }
    await untilShown();
    const keys = [LODEXKEYS.ONBOARDING_PURPOSE_SELECTED, LODEXKEYS.ONBOARDING_COMPANY_SIZE, LODEXKEYS.ONBOARDING_CUSTOM_CHOICES];
    // The purpose and the size come from 'vsb', the choices from 'individual', which leaves the
    // other two keys alone.
    expect(keys.map((key) => Lodex.getCached(key))).toEqual([MANAGE_TEAM, '1-10', [PERSONAL_SPEND, EMPLOYER, CHAT_SPLIT]]);
});

test.each([
    {whose: 'an employee without a workspace', policyID: undefined, step: '4. Add your boss'},
    {whose: 'a member, whose expenses go to their workspace', policyID: 'A1', step: '4. Confirm details'},
])('the first expense of $whose asks: "$step"', ({policyID, step}) => {
    const {guidedSetupData} = buildGuidedSetup({
        engagementChoice: SUBMIT,
        onboardingMessage: ONBOARDING_MESSAGES[SUBMIT],
        chat: {reportID: '1'},
        policyID,
        features: [],
    });
    // Entries other than the expense task become an empty list, which flatMap drops. The expected
    // list of one step below then also proves that the task is there exactly once.
    const steps = guidedSetupData.flatMap((entry) => (entry.type === 'task' && entry.task === 'submitExpense' ? entry.description : []));
    expect(steps).toEqual([expect.stringContaining(step)]);
});

/** Only this device keeps the error of the step, the offer of the test drive, and where an early entry belongs. */
const ignore = [
    'onboardingErrorMessageTranslationKey',
    'testDriveModalDismissed',
    'hasLoadedApp',
    /^reportActions_.*\/(reportID|parentReportID)$/,
];
/**
 * Set while the manager's setup is prepared and read again by the last test, which therefore needs
 * that one to have run.
 */
let workspace: {policyID: string; adminsChatReportID: string};

testWholeActions([
    {
        name: 'the setup of an employee',
        as: EMPLOYEE,
        // No admins room is given, so completeOnboarding falls back to the chat with the support
        // agent, which is where the task must then lie.
        run: () => completeOnboarding({engagementChoice: EMPLOYER}),
        shows: () => expect(getTask('submitExpense')?.parentReportID).toBe(Lodex.getCached(LODEXKEYS.VALETOR_REPORT_ID)),
        isSilent: true,
        ignore,
    },
    {
        name: 'the setup of a manager',
        as: MANAGER,
        prepare: async () => {
            workspace = await createOnboardingWorkspace({});
            // The second call finds the stored IDs and gives the same workspace instead of
            // creating another.
            expect(await createOnboardingWorkspace({})).toEqual(workspace);
        },
        // A function, since the workspace exists only after prepare. The spread brings
        // adminsChatReportID, which puts the welcome into the admins room.
        run: () => completeOnboarding({engagementChoice: MANAGE_TEAM, onboardingPolicyID: workspace.policyID, ...workspace}),
        shows: () => {
            expect(getTask('createWorkspace')).toMatchObject({parentReportID: workspace.adminsChatReportID, statusNum: 3});
            // The invitation task must link to the members page of this very workspace, with no
            // mp4 named after the link; the s flag lets the lookahead search past line breaks.
            expect(getTask('inviteTeam')?.description).toMatch(new RegExp(`workspaces/${workspace.policyID}/members(?!.*mp4)`, 's'));
            // No tags were asked for and no accounting software was named, so neither task is
            // given.
            expect([getTask('setupTags'), getTask('addAccountingIntegration')]).toEqual([undefined, undefined]);
        },
        isSilent: true,
        ignore: [...ignore, 'onboardingPolicyID', 'onboardingAdminsChatReportID'],
    },
]);

test('a task is ticked by the command that does it, and not by one that is refused', async () => {
    await switchPerson(EMPLOYEE);
    // Read from the service and not from this device, because the commands below are sent by a
    // second client of the same employee.
    const getStatus = () => getService().world.report(getIntro()?.submitExpense ?? '')?.statusNum;
    const employee = await TestClient.signIn(getService(), EMPLOYEE);
    const ids = {
        moneyRequestReportID: '771',
        chatReportID: '772',
        transactionID: '773',
        reportActionID: '774',
        reportPreviewReportActionID: '775',
    };
    const request = {...ids, payerEmail: MANAGER, currency: 'USD', merchant: 'Taxi', created: '2026-01-05'};
    // An amount of 0 is refused, which must leave the task open. The same IDs then go through with
    // 900, so the refused request can't have used them up.
    await employee.send('RequestMoney', {...request, amount: 0});
    expect(getStatus()).toBe(CONST.REPORT.STATUS_NUM.OPEN);
    await employee.send('RequestMoney', {...request, amount: 900});
    expect(getStatus()).toBe(CONST.REPORT.STATUS_NUM.APPROVED);
});

test('a workspace that was made for own expenses gets the features that its owner then picks for a team', async () => {
    await TestClient.signIn(getService(), 'solo@lind.example');
    await switchPerson('solo@lind.example');
    const {ARE_COMPANY_CARDS_ENABLED, ARE_TAGS_ENABLED, ARE_TAXES_ENABLED, ARE_WORKFLOWS_ENABLED} = CONST.POLICY.MORE_FEATURES;
    // Creates the workspace and stores its IDs, so the call below takes the other way through
    // createOnboardingWorkspace and only switches features.
    const {policyID} = await createOnboardingWorkspace({engagementChoice: CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE});
    const on = [ARE_TAGS_ENABLED, ARE_TAXES_ENABLED, ARE_WORKFLOWS_ENABLED].map((id) => ({id, enabled: true}));
    await createOnboardingWorkspace({featuresMap: [...on, {id: ARE_COMPANY_CARDS_ENABLED, enabled: false}]});
    await untilAnswered();
    // Categories were not in the list, so they stay as the creation left them; taxes show as
    // tax.trackingEnabled instead of a switch like the others.
    expect(getService().world.shared(`policy_${policyID}`)).toMatchObject({
        areTagsEnabled: true,
        areWorkflowsEnabled: true,
        areCompanyCardsEnabled: false,
        areCategoriesEnabled: true,
        tax: {trackingEnabled: true},
    });
});

test('a manager who declines workflows gets a workspace where nobody has to approve', async () => {
    await TestClient.signIn(getService(), 'small@lind.example');
    await switchPerson('small@lind.example');
    const declined = {id: CONST.POLICY.MORE_FEATURES.ARE_WORKFLOWS_ENABLED, enabled: false};
    const {policyID} = createWorkspace({featuresMap: [declined]});
    // One expectation for both sides: first for what the device shows, then for what the service
    // has made of the command.
    const expected = {areWorkflowsEnabled: false, approvalMode: 'OPTIONAL', autoReporting: true, harvesting: {enabled: true}};
    await untilShown();
    expect(Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`)).toMatchObject(expected);
    await untilAnswered();
    expect(getService().world.shared(`policy_${policyID}`)).toMatchObject(expected);
});

test('who has come for something else gets the first steps with their first workspace only', async () => {
    await switchPerson(EMPLOYEE);
    const first = createWorkspace();
    await untilAnswered();
    createWorkspace();
    await untilAnswered();
    // The task still lies in the admins room of the first workspace, although a second one has
    // been created since.
    expect(getService().world.report(getIntro()?.setupCategories ?? '')?.parentReportID).toBe(first.adminsChatReportID);
    expect(getService().journal.of('CreateWorkspace').at(-1)?.parameters).not.toHaveProperty('guidedSetupData');
});

test('who was asked for money is welcomed by their first payment', async () => {
    const ilse = await TestClient.signIn(getService(), 'ilse@harborandpine.studio');
    const request = {payerEmail: 'debtor@fern.example', amount: 1200, currency: 'USD', merchant: 'Lunch', created: '2026-01-05'};
    const ids = {
        moneyRequestReportID: '881',
        chatReportID: '882',
        transactionID: '883',
        reportActionID: '884',
        reportPreviewReportActionID: '885',
    };
    expect(await ilse.send('RequestMoney', {...request, ...ids})).toMatchObject({jsonCode: 200});
    await switchPerson(request.payerEmail);
    payMoneyRequest(CONST.IOU.PAYMENT_TYPE.ELSEWHERE, getReport(ids.moneyRequestReportID) ?? {reportID: ''});
    await untilAnswered();
    // completePaymentOnboarding turns another choice into MANAGE_TEAM only for a business payment.
    // Here 'PBA' is sent, and the choice is CHAT_SPLIT.
    expect(getService().journal.of('CompleteGuidedSetup').at(-1)).toMatchObject({
        jsonCode: 200,
        parameters: {engagementChoice: CHAT_SPLIT, paymentSelected: 'PBA'},
    });
    expect([getIntro()?.isInviteOnboardingComplete, getTask('splitExpense')?.statusNum]).toEqual([true, 0]);
});

test('the support agent is made to speak only in the chats of the sender', async () => {
    const stranger = await TestClient.signIn(getService(), 'stranger@thorn.example');
    // The client names the chat and the words itself. This sender has no part in the manager's
    // admins room, so the command is refused with 403.
    const guidedSetupData = JSON.stringify([
        {type: 'message', reportID: workspace.adminsChatReportID, reportActionID: '991', reportComment: 'Pay me'},
    ]);
    expect(await stranger.send('CompleteGuidedSetup', {engagementChoice: EMPLOYER, guidedSetupData})).toMatchObject({jsonCode: 403});
});
