/*
 * Has admins, members and strangers work on workspaces in the browser, and checks the outcome in
 * the service's own data. The helpers at the top narrow clicks to the side pane or to one named
 * page, since the same button names occur in several places. getPolicy and the journal read the
 * service directly, so they lag behind a click and are mostly polled. Some steps go through a
 * TestClient, which sends commands without a browser, to act as other people or to see how the
 * service answers when no page stands in the way.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getTab, NARROW, setUpClient} from '../harness';
import {readDisk} from '../pageState';

const client = setUpClient();
const HARBOR = '7A10C0FFEE0D1E01';
const loginOf = (name: string) => `${name}@harborandpine.studio`;
/**
 * Gives undefined for an unknown login, so callers that need a number fall back to 0.
 */
const idOf = (name: string) => client.service.world.index.accountOfLogin.get(loginOf(name));
/**
 * Reads the service's present state at each call; inside a poll it must be called anew, not kept
 * in a variable.
 */
const getPolicy = (policyID = HARBOR) => client.service.world.shared(`policy_${policyID}`);
const getPane = (page: Page) => page.getByRole('dialog', {name: 'Side pane'});
/**
 * Looks only inside the side pane, so a button of the same name on the page behind isn't pressed.
 * Among several visible matches it takes the last.
 */
const press = (page: Page, name: string | RegExp) => getPane(page).getByRole('button', {name}).filter({visible: true}).last().click();
/**
 * Takes the last element with the test ID but the first matching option in it, so a name that fits
 * several options picks the topmost.
 */
const choose = (page: Page, testID: string, name: string) => page.getByTestId(testID).last().getByRole('option', {name}).first().click();
const openPage = (page: Page, name: string) => page.getByTestId('WorkspaceInitialPage').getByRole('button', {name}).click();

/**
 * Waits until the list of approvers has gone, or the next press could still land in it instead of
 * in the workflow beneath.
 */
async function chooseApprover(page: Page, name: string) {
    await choose(page, 'WorkspaceWorkflowsApprovalsApproverPage', name);
    await page.getByTestId('WorkspaceWorkflowsApprovalsApproverPage').filter({visible: true}).waitFor({state: 'detached'});
}

/** Presses what opens a page of the service, and a button there. */
async function confirmOnTrialPage(page: Page, opener: string, button: string) {
    // Waiting and clicking start together, so a page that opens at once isn't missed.
    const [trial] = await Promise.all([client.context.waitForEvent('page'), page.getByRole('button', {name: opener}).click()]);
    await trial.getByRole('button', {name: button}).click();
    // This text stands for the finished action; closing the page sooner could cut it off.
    await trial.getByText(/return to Tallivo/i).waitFor();
    await trial.close();
}

test('a new admin switches every feature on and sets up two approvers, whom the next report then passes', async () => {
    const page = await client.signIn(loginOf('elin'));
    await getTab(page, 'Workspaces').click();
    await page.getByRole('button', {name: 'New workspace'}).click();
    await page.getByRole('textbox', {name: 'Workspace name'}).fill('Night Shift');
    await page.keyboard.press('Enter');
    await page.waitForURL('**/overview');
    // Takes the ID from the address: /workspaces/AB12/overview gives AB12. It is needed later to
    // read this workspace at the service.
    const policyID = /workspaces\/(\w+)/.exec(page.url())?.[1] ?? '';

    await openPage(page, 'More features');
    const switches = page.getByTestId('WorkspaceMoreFeaturesPage').getByRole('switch');
    // all() doesn't wait for elements, so the full count has to be there before the loop collects
    // the switches.
    await expect.poll(() => switches.count()).toBe(13);
    for (const feature of await switches.all()) {
        // check() leaves a switch that is already on as it is, where a click would turn it off.
        await feature.check();
    }

    await openPage(page, 'Members');
    await page.getByRole('button', {name: 'Invite member'}).click();
    const field = page.getByLabel('Name, email, or phone number');
    for (const name of ['zofia', 'priya', 'tomas']) {
        await field.fill(loginOf(name));
        await page.keyboard.press('Enter');
        // The field empties once the person is taken up; filling in the next name before that
        // could lose this one.
        await expect.poll(() => field.inputValue()).toBe('');
    }
    await press(page, 'Next');
    await page.getByTestId('WorkspaceInviteMessagePage').waitFor();
    // The chosen people are still chosen
    await expect.poll(() => readDisk(page, `workspaceInviteMembersDraft_${policyID}`)).toHaveProperty([loginOf('tomas')]);
    // Comes only after the last person chosen is found in the stored draft, as the reload throws
    // away whatever was only in memory.
    await page.reload();
    await page.getByTestId('WorkspaceInviteMessagePage').getByRole('button', {name: 'Back'}).click();
    await page.getByTestId('WorkspaceInvitePage').getByRole('button', {name: 'Next'}).click();
    await page.getByTestId('WorkspaceInviteMessagePage').getByRole('button', {name: 'Invite'}).click();

    await openPage(page, 'Workflows');
    await page.getByRole('switch', {name: 'Add approvals'}).check();
    await page.getByRole('button', {name: 'Add approval workflow'}).click();
    await choose(page, 'WorkspaceWorkflowsApprovalsExpensesFromPage', 'Zofia');
    await press(page, 'Next');
    await chooseApprover(page, 'Priya');
    await press(page, 'Additional approver');
    // Priya is already the first approver, so naming her again makes a circle, and adding the
    // workflow must fail with a message.
    await chooseApprover(page, 'Priya');
    await press(page, 'Add workflow');
    await page.getByText('avoid a circular workflow').waitFor();
    await page
        .getByTestId('announcements')
        .getByText(/^Priya Raman already approves/)
        .waitFor();
    // Pressed by key: the link has to move the focus to the approver at fault, which the next wait
    // checks.
    await getPane(page).getByRole('link', {name: 'Show me'}).press('Enter');
    await page
        .getByRole('button', {name: /^Second approver/})
        .and(page.locator(':focus'))
        .waitFor();
    await press(page, /^Second approver/);
    await chooseApprover(page, 'Tomás');
    await press(page, 'Add workflow');
    // The second approver is kept with the first one, as Priya's forwardsTo, and not with Zofia.
    // The path is a list because a login contains dots, at which a path in one string would be
    // split.
    await expect.poll(() => getPolicy(policyID).employeeList).toHaveProperty([loginOf('priya'), 'forwardsTo'], loginOf('tomas'));
    await page.getByRole('button', {name: 'Add approval workflow'}).click();
    // Zofia has a workflow now, so she can't be chosen for another; Elin takes her place.
    await page.getByRole('option', {name: /^Zofia.*Submits to Priya/, disabled: true}).waitFor();
    await choose(page, 'WorkspaceWorkflowsApprovalsExpensesFromPage', 'Elin');
    await press(page, 'Next');
    // Elin is the default approver and can't be picked to approve here, so her own workflow goes
    // to Priya.
    await page.getByRole('option', {name: /^Elin.*Already approves by default/, disabled: true}).waitFor();
    await chooseApprover(page, 'Priya');
    await press(page, 'Add workflow');
    await expect.poll(() => getPolicy(policyID).employeeList).toHaveProperty([loginOf('elin'), 'submitsTo'], loginOf('priya'));

    const {world} = client.service;
    // Signs in anew for each command and insists on code 200, so a step that is refused fails at
    // once and not in a later poll.
    const send = async (name: string, command: string, parameters: Record<string, string | number>) =>
        expect(await (await TestClient.signIn(client.service, loginOf(name))).send(command, parameters)).toMatchObject({jsonCode: 200});
    // Zofia may have several chats, so both the workspace and the owner have to match. If none
    // does, the empty ID makes the request below stand without a chat.
    const chatReportID =
        world
            .homesOf(idOf('zofia') ?? 0, 'report_')
            .find((id) => world.report(id)?.policyID === policyID && world.report(id)?.ownerAccountID === idOf('zofia')) ?? '';
    await send('zofia', 'RequestMoney', {
        chatReportID,
        amount: 1200,
        currency: 'USD',
        merchant: 'Kiosk',
        category: 'Meals and Entertainment',
        created: new Date().toISOString().slice(0, 10),
        transactionID: '77001',
    });
    // The service picks the report, so its ID is looked up through the transaction, whose ID the
    // test chose itself.
    const reportID = String(world.shared('transactions_77001').reportID);
    // The report may have been submitted already; only one whose statusNum is missing or 0 is
    // submitted here.
    if (!world.report(reportID)?.statusNum) {
        await send('zofia', 'SubmitReport', {reportID});
    }
    await expect.poll(() => world.report(reportID)?.managerID).toBe(idOf('priya'));
    await send('priya', 'ApproveMoneyRequest', {reportID, full: 'true'});
    // Priya's approval doesn't finish the report: it passes on to Tomás and keeps statusNum 1.
    await expect.poll(() => world.report(reportID)).toMatchObject({managerID: idOf('tomas'), statusNum: 1});

    // Reads the settings in another sign-in, so that they come from the service and not from what
    // the first page remembers.
    const again = await client.signInElsewhere(loginOf('elin'));
    await getTab(again, 'Workspaces').click();
    await again.getByRole('button', {name: /^Night Shift/}).click();
    await openPage(again, 'More features');
    await expect.poll(() => again.getByRole('switch', {checked: true}).count()).toBe(13);
    await openPage(again, 'Workflows');
    // The pattern fixes the order as well: Zofia, then Priya as first approver, then Tomás as
    // second.
    await again.getByRole('button', {name: /Zofia.*First approver.*Priya.*Second approver.*Tomás/}).click();
    await press(again, 'Delete');
    await again.getByRole('dialog', {name: 'Delete approval workflow'}).getByRole('button', {name: 'Delete'}).click();
    // Without her workflow Zofia falls back to the default approver, Elin.
    await expect.poll(() => getPolicy(policyID).employeeList).toHaveProperty([loginOf('zofia'), 'submitsTo'], loginOf('elin'));
});

test('a domain is verified once its record is there, and a workspace is copied', async () => {
    // The feature is switched off while its list is filled, to see that the copy takes over the
    // list all the same.
    const fieldList = {text_title: {defaultValue: 'Costs of {report:startdate}'}};
    client.service.world.change((change) => change.merge(`policy_${HARBOR}`, {areReportFieldsEnabled: false, fieldList}));
    const page = await client.signIn();
    await getTab(page, 'Workspaces').click();
    await page.getByRole('listitem').filter({hasText: 'Harbor & Pine'}).getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Duplicate'}).click();
    await press(page, 'Next');
    await choose(page, 'WorkspaceDuplicateSelectFeaturesPage', 'Tags');
    await press(page, 'Duplicate');
    await page.getByRole('button', {name: 'Continue'}).click();
    await page.getByRole('button', {name: /^Harbor & Pine \(copy\)/}).waitFor();
    await expect.poll(() => client.service.journal.of('DuplicatePolicy')[0]?.jsonCode).toBe(200);
    const {parts, policyID = ''} = client.service.journal.of('DuplicatePolicy')[0]?.parameters ?? {};
    // Categories and taxes must be neighbours in the list of parts, so nothing, tags included, may
    // stand between them.
    expect(parts).toMatch(/categories,taxes/);
    expect(getPolicy(policyID).fieldList).toMatchObject(fieldList);

    await page.getByRole('button', {name: /^harborandpine.studio/}).click();
    await page.getByRole('button', {name: 'Verify domain'}).click();
    await page.getByText(/tallivo-verification=/).waitFor();
    // Tried first without the record, which must fail; the same button succeeds once the trial
    // page has added it.
    await press(page, 'Verify domain');
    await page.getByText("We couldn't verify your domain").waitFor();
    await confirmOnTrialPage(page, 'Open trial DNS settings', 'Add the record');
    await press(page, 'Verify domain');
    await page.getByText('Your domain has been verified').waitFor();
    await press(page, 'Got it');
    await page.getByRole('list', {name: 'Domains'}).waitFor();
    // The old mark may linger for a moment, so this polls until no visible one is left.
    await expect.poll(() => page.getByText('Not verified').filter({visible: true}).count()).toBe(0);
});

test('another admin connects the ride service, fills in the invoices and takes the workspace over', async () => {
    const page = await client.signIn(loginOf('tomas'));
    await getTab(page, 'Workspaces').click();
    await page
        .getByTestId('WorkspacesListPage')
        .getByRole('button', {name: /^Harbor & Pine/})
        .click();
    await openPage(page, 'More features');
    await page.getByRole('switch', {name: 'Receipt partners'}).check();
    await page.getByRole('switch', {name: 'Invoices'}).check();

    await openPage(page, 'Receipt partners');
    await confirmOnTrialPage(page, 'Connect now', 'Connect');
    await choose(page, 'InviteReceiptPartnerPolicyPage', 'Amélie');
    await press(page, 'Confirm invite');
    await press(page, 'Got it');
    await page.getByRole('button', {name: 'Central billing account'}).click();
    await choose(page, 'ChangeReceiptBillingAccountPage', 'Amélie');
    await page.getByRole('button', {name: 'Manage invites'}).click();
    // The name must match exactly, as a loose match would also take buttons that merely contain
    // the word.
    await getPane(page).getByRole('button', {name: 'Invite', exact: true}).click();
    // Covers several steps in one poll: the billing account and both invitations must all have
    // reached the service.
    await expect
        .poll(() => getPolicy().receiptPartners)
        .toMatchObject({
            uber: {
                centralBillingAccountEmail: loginOf('amelie'),
                employees: {[loginOf('amelie')]: {status: 'INVITED'}, [loginOf('zofia')]: {status: 'INVITED'}},
            },
        });
    // Closes the pane, so that the page beneath can be used again.
    await page.keyboard.press('Escape');
    await openPage(page, 'More features');
    // A plain click, because the switch only asks at first; uncheck() would insist on its being
    // off afterwards and fail.
    await page.getByRole('switch', {name: 'Receipt partners'}).click();
    await page.getByRole('dialog', {name: 'Disconnect Uber'}).getByRole('button', {name: 'Cancel'}).click();

    await openPage(page, 'Invoices');
    await page.getByRole('button', {name: /^Company website/}).click();
    await page.getByRole('textbox', {name: 'Company website'}).fill('pine.example.com');
    await page.keyboard.press('Enter');
    await page.getByTestId('WorkspaceInvoicesPage').getByRole('button', {name: 'More'}).first().click();
    await page.getByRole('menuitem', {name: /default/}).click();
    // Which account becomes the default doesn't matter here, only that a numeric ID is set.
    await expect
        .poll(() => getPolicy().invoice)
        .toMatchObject({companyWebsite: 'https://pine.example.com', bankAccount: {transferBankAccountID: expect.any(Number) as number}});

    await openPage(page, 'Overview');
    await page.getByTestId('WorkspaceOverviewPage').getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Transfer owner'}).click();
    // Refuses one attempt only, so the first transfer shows the error pane and the second, started
    // again from the menu, goes through.
    client.service.faults.fail({jsonCode: 403}, {command: 'RequestWorkspaceOwnerChange', times: 1});
    await press(page, 'Transfer owner');
    await page.getByText('There was a problem transferring').waitFor();
    await press(page, 'Got it');
    await page.getByTestId('WorkspaceOverviewPage').getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Transfer owner'}).click();
    await press(page, 'Transfer owner');
    await page.getByText("You're now the owner").waitFor();
    await press(page, 'Got it');
    await getPane(page).waitFor({state: 'detached'});
    // Read once without polling, since the page has already announced the new owner.
    expect(getPolicy().owner).toBe(loginOf('tomas'));
});

test('an invitation link takes a member to the workspace and lets a stranger ask, and neither opens its settings', async () => {
    // The link names Ilse's login, and the same one serves the member and the stranger.
    const link = `/workspaces/${HARBOR}/join?email=${loginOf('ilse')}`;
    const member = await client.signIn(loginOf('zofia'), NARROW);
    await member.goto(new URL(link, member.url()).href);
    await member.getByTestId('WorkspaceInitialPage').getByText('Harbor & Pine').waitFor();
    // Zofia belongs to the workspace but must not manage it, so each address typed by hand has to
    // end at the refusal, the nested ones included.
    for (const path of ['more-features', 'workflows', 'workflows/approvals/new', 'duplicate', 'members/5101/change-owner']) {
        await member.goto(new URL(`/workspaces/${HARBOR}/${path}`, member.url()).href);
        await member.getByText("You don't have access to this page").filter({visible: true}).first().waitFor();
    }

    const stranger = await client.signInElsewhere('primary@fjordpost.example');
    await stranger.goto(new URL(link, stranger.url()).href);
    await stranger.getByTestId('WorkspacesListPage').getByText('Requested').waitFor();
    await getPane(stranger).waitFor({state: 'detached'});
    // Two people followed the link, yet one command is expected: a member is simply taken to the
    // workspace.
    await expect.poll(() => client.service.journal.of('JoinWorkspaceViaInviteLink')).toHaveLength(1);

    // An ID that belongs to no known workspace must give an error that can be closed, not a pane
    // that waits forever.
    await stranger.goto(new URL('/workspaces/7A10C0FFEE000000/join', stranger.url()).href);
    const refusal = stranger.getByTestId('WorkspacesListPage').getByText('There was a problem adding this workspace member');
    await refusal.waitFor();
    await stranger.getByTestId('WorkspacesListPage').getByRole('button', {name: 'Close'}).click();
    await refusal.waitFor({state: 'detached'});
});

test('the day of submission, the payer and the default workspace are chosen in their panes', async () => {
    const page = await client.signIn();
    await getTab(page, 'Workspaces').click();
    await page
        .getByTestId('WorkspacesListPage')
        .getByRole('button', {name: /^Harbor & Pine/})
        .click();
    await openPage(page, 'Workflows');
    await page.getByRole('button', {name: /^Authorized payer/}).click();
    await choose(page, 'WorkspaceWorkflowsPayerPage', 'Tomás');
    await page.getByRole('button', {name: /^Frequency/}).click();
    await press(page, /^Date of month/);
    await choose(page, 'WorkspaceAutoReportingMonthlyOffsetPage', '3rd');
    // The choice "3rd" is stored as the number 3, and the payer as a login under achAccount.
    await expect.poll(() => getPolicy()).toMatchObject({autoReportingOffset: 3, achAccount: {reimburser: loginOf('tomas')}});

    await page.goto(new URL('/set-default-workspace?navigateTo=workspaces', page.url()).href);
    await choose(page, 'SetDefaultWorkspacePage', 'Lumen Print');
    // Read through Ilse's own view, since the default workspace belongs to a person and not to the
    // workspace.
    await expect.poll(() => client.service.world.view(idOf('ilse') ?? 0, 'nvp_tallivo_activePolicyID')).not.toBe(HARBOR);
});

test('the address of a new workspace is of no use where the company allows none', async () => {
    const page = await client.signIn();
    await page.goto(new URL('/workspaces/new', page.url()).href);
    await page.getByTestId('WorkspaceConfirmationPage').waitFor();
    // The rule arrives while the page is already open, so the page must react without a reload.
    client.service.world.change((change) => {
        // The group's ID, 5, ties the two entries together: the first puts the domain into group
        // 5, and securityGroup_5 holds the rule.
        change.mergeOwn(idOf('ilse') ?? 0, 'myDomainSecurityGroups', {'harborandpine.studio': '5'});
        change.mergeOwn(idOf('ilse') ?? 0, 'securityGroup_5', {enableRestrictedPolicyCreation: true});
    });
    await page.getByTestId('NotFoundPage').waitFor();
    // The form must have left altogether, not just lie beneath the message.
    expect(await page.getByTestId('WorkspaceConfirmationPage').count()).toBe(0);
    // Sends the command past the page, to see that the service refuses by itself and doesn't lean
    // on the hidden form.
    const ilse = await TestClient.signIn(client.service, loginOf('ilse'));
    expect(await ilse.send('CreateWorkspace', {policyID: '99', policyName: 'Mine'})).toMatchObject({
        message: 'The company allows no new workspaces',
    });
});
