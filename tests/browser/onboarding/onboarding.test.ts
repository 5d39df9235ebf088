/*
 * Walks newcomers through the questions asked after signing up and checks that the answers turn
 * into the right workspace, profile and first tasks. The helpers find a question by the title of
 * its dialog, and the tests then compare what the page shows with what the service's journal and
 * world have recorded. Much of it is about interruptions: a restart, a double click, a refusal or
 * a lost connection may neither lose the way nor carry out the setup twice. Requests can arrive
 * after the page has moved on, so the service's side is mostly polled.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getTab, NARROW, setUpClient} from '../harness';
import {readDisk} from '../pageState';

const client = setUpClient();

/**
 * With this address the first question is the work address; the other addresses used here do not
 * meet it.
 */
const PRIVATE_ADDRESS = 'nora.lind@gmail.com';

const getStep = (page: Page, title: string | RegExp) => page.getByRole('dialog', {name: title});
/**
 * The checkbox has a name that ends in a colon and the title, as in ": Set up tags". The title
 * goes into the pattern unescaped, so one with a question mark or brackets would not match as
 * written.
 */
const getTask = (page: Page, title: string) => page.getByRole('checkbox', {name: new RegExp(`: ${title}$`)});
const press = (page: Page, title: string | RegExp, name = 'Continue') =>
    getStep(page, title).getByRole('button', {name, exact: true}).click();

async function answer(page: Page, title: RegExp, name: string) {
    await getStep(page, title).getByRole('radio', {name, exact: true}).click();
    await press(page, title);
}

async function giveName(page: Page) {
    await page.getByLabel('First name').fill('Nora');
    await page.keyboard.press('Enter');
}

async function addWorkEmail(page: Page, address: string) {
    await page.getByRole('textbox', {name: 'Work email'}).fill(address);
    await press(page, /your work email/, 'Add work email');
}

async function skipTestDrive(page: Page) {
    await press(page, 'Take us for a test drive', 'Skip');
    // Returning only once the address has left onboarding lets a caller take page.url() as the
    // room with the tasks.
    await page.waitForURL((url) => !url.pathname.includes('onboarding'));
}

/** Closes the client at a step, once that has been noted, and opens it without an address. */
async function restartAt(page: Page, path: string, title: string | RegExp) {
    // The client may note its place on disk some time after showing the step. Opening the root
    // address before that could bring back an earlier step, so the noted path is awaited first.
    // For 'accounting' that is '/onboarding/accounting'.
    await expect.poll(() => readDisk(page, 'onboardingLastVisitedPath')).toBe(`/onboarding/${path}`);
    await page.goto(new URL('/', page.url()).href);
    await getStep(page, title).waitFor();
}

async function followLink(page: Page, task: string, name: string) {
    await page.getByRole('button', {name: `Task: ${task}`}).click();
    await page.getByRole('link', {name, exact: true}).last().click();
}

function getProfile(login: string) {
    const {world, accounts} = client.service.service;
    // An unknown login looks up account 0. If nothing is found there the result is undefined, and
    // a polling caller tries again.
    return world.shared('personalDetailsList')[accounts.find(login) ?? 0];
}

/** A request that a restart has cut short comes again under the same key, and counts once. */
const countAccepted = (command: string) =>
    new Set(client.service.journal.of(command).flatMap(({jsonCode, parameters}) => (jsonCode === 200 ? [parameters.idempotencyKey] : [])))
        .size;

test('a manager goes on after a restart, gets one workspace, and a task leads to its page and is ticked by doing it', async () => {
    const page = await client.signUp(PRIVATE_ADDRESS);
    // The capitals check that the domain is recognised without regard to case.
    await addWorkEmail(page, 'nora@GMAIL.com');
    await page.getByText(/from a private domain/).waitFor();
    await press(page, /your work email/, 'Skip');
    await press(page, /do today/);
    await page.getByText('Select an option to move forward').waitFor();
    await answer(page, /do today/, "Manage my team's expenses");
    await answer(page, /How many/, '11-50 employees');
    await restartAt(page, 'accounting', /accounting software/);
    await answer(page, /accounting software/, 'Xero');
    await getStep(page, /What features/)
        .getByRole('checkbox', {name: 'Tags'})
        .click();
    await restartAt(page, 'interested-features', /What features/);
    // A double click could send the setup twice if nothing held the second one back; the counts
    // below expect one setup and one workspace.
    await getStep(page, /What features/)
        .getByRole('button', {name: 'Continue'})
        .dblclick();

    await skipTestDrive(page);
    await getTask(page, 'Connect to Xero').waitFor();
    await expect.poll(() => countAccepted('CompleteGuidedSetup')).toBe(1);
    await expect.poll(() => client.service.journal.of('CreateWorkspace')).toHaveLength(1);
    await expect.poll(() => getTask(page, 'Create a workspace').isChecked()).toBe(true);
    // Kept because the link leads away from the room, and the test has to return there to read the
    // tick.
    const room = page.url();
    await followLink(page, 'Set up tags', 'tags');
    await page.getByRole('button', {name: 'Add tag'}).first().click();
    await page.getByRole('textbox', {name: 'Name'}).fill('Harbour');
    await page.keyboard.press('Enter');
    await expect.poll(() => countAccepted('CreatePolicyTag')).toBe(1);
    await page.goto(room);
    await expect.poll(() => getTask(page, 'Set up tags').isChecked()).toBe(true);
    // A task that nobody has done stays open, so the tick above comes from adding a tag and not
    // from finishing the setup.
    expect(await getTask(page, 'Invite your team').isChecked()).toBe(false);
});

test('somebody who tracks their spending makes a workspace in their own currency, in a narrow window', async () => {
    const page = await client.signUp('nora@lind.example', NARROW);
    await answer(page, /do today/, 'Track and budget expenses');
    await press(page, /your name/);
    await page.getByText('Please input your first name to continue').waitFor();
    await giveName(page);
    await press(page, /Stay organized/, 'Create workspace');
    await page.getByLabel('Workspace name').fill('Lind Ceramics');
    await page.getByText('USD - $').click();
    await getStep(page, 'Currency').getByRole('textbox').fill('euro');
    await getStep(page, 'Currency').getByText('EUR - €').click();
    await getStep(page, 'Confirm workspace').getByText('EUR - €').waitFor();
    await press(page, 'Confirm workspace');
    await press(page, 'Invite members', 'Back');
    // The invite step has to be gone before Confirm is pressed again, as the old one could
    // otherwise be taken for the new. Going back must not make a second workspace either, which
    // the last check of this test would notice.
    await getStep(page, 'Invite members').waitFor({state: 'detached'});
    await press(page, 'Confirm workspace');
    await getStep(page, 'Invite members').getByRole('textbox').fill('books@ledger.example');
    await page.getByRole('option', {name: /books@ledger.example/}).click();
    await press(page, 'Invite members', 'Invite');

    await skipTestDrive(page);
    await getTask(page, 'Create your first report').waitFor();
    await expect.poll(() => countAccepted('CompleteGuidedSetup')).toBe(1);
    await expect.poll(() => getTask(page, 'Invite your accountant').isChecked()).toBe(true);
    // toMatchObject also compares the length of the list, so exactly one workspace was asked for,
    // with the euro that was chosen instead of the dollar shown at first.
    await expect
        .poll(() => client.service.journal.of('CreateWorkspace'))
        .toMatchObject([{parameters: {policyName: 'Lind Ceramics', currency: 'EUR'}}]);
});

// The two ways differ in their order: with the company's address the name comes first and then the
// workspaces, while a proved work address leads to the workspaces first and to the name
// afterwards.
test.each([
    {way: 'signs up with it', login: 'nora@harborandpine.studio'},
    {way: 'proves it as the work address', login: PRIVATE_ADDRESS},
])('a colleague who $way joins the workspace of the company', async ({login}) => {
    const page = await client.signUp(login);
    if (login === PRIVATE_ADDRESS) {
        await addWorkEmail(page, 'nora@harborandpine.studio');
        await client.enterCode(page, 'nora@harborandpine.studio');
    } else {
        await giveName(page);
        await restartAt(page, 'join-workspaces', 'Join a workspace');
    }
    await press(page, 'Join a workspace', 'Join now');
    if (login === PRIVATE_ADDRESS) {
        await giveName(page);
    }
    await getTask(page, 'Submit an expense').waitFor();
    await page.getByText('Harbor & Pine', {exact: true}).first().waitFor();
    await expect.poll(() => countAccepted('CompleteGuidedSetup')).toBe(1);
    await expect
        .poll(() => getProfile(login))
        .toMatchObject({firstName: 'Nora', timezone: {automatic: true, selected: expect.any(String)}});
    await followLink(page, 'Take a test drive', 'test drive');
    await page.frameLocator('iframe').getByText('Start with a receipt').waitFor();
});

test('a colleague who passes over the workspaces of the company asks for one later, and joins another', async () => {
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    // Made before the newcomer signs up, so that the company has two workspaces: one that wants
    // asking and one that can be joined at once.
    await ilse.send('CreateWorkspace', {policyID: 'AB12', policyName: 'Harbor Travel'});
    const page = await client.signUp('nora@harborandpine.studio');
    await giveName(page);
    await press(page, 'Join a workspace', 'Skip');
    await answer(page, /do today/, 'Get paid back by my employer');
    await skipTestDrive(page);
    await getTab(page, 'Workspaces').click();
    await page.getByRole('group', {name: 'Harbor Travel'}).getByRole('button', {name: 'Ask to join'}).click();
    await page.getByRole('list', {name: 'Workspaces'}).getByText('Harbor Travel').waitFor();
    await page.getByRole('group', {name: 'Harbor & Pine'}).getByRole('button', {name: 'Join now'}).click();
    await page.getByRole('list', {name: 'Workspaces'}).getByText('Harbor & Pine').waitFor();
    await expect.poll(() => countAccepted('JoinAccessiblePolicy')).toBe(1);
    await page.getByText('Join a workspace').waitFor({state: 'detached'});
});

test.each([
    {role: 'user', task: 'Take a test drive', link: 'test drive', address: /product-tour/},
    {role: 'admin', task: 'Review your workspace settings', link: 'workspace settings', address: /workspaces\/\w+\/overview/},
])('who was invited as $role meets no questions, and gets their first tasks once', async ({role, task, link, address}) => {
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    const policyID = String(client.service.world.report('4200000000000002')?.policyID);
    await ilse.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: 'nora@lind.example', role}])});
    const page = await client.signIn('nora@lind.example');
    await expect.poll(() => countAccepted('CompleteGuidedSetup')).toBe(1);
    await page.goto(new URL('/valetor', page.url()).href);
    await followLink(page, task, link);
    await page.waitForURL(address);
    // A repeated setup could have been turned down and would then escape countAccepted, so the
    // refused ones are looked at as well.
    expect(client.service.journal.of('CompleteGuidedSetup').filter(({jsonCode}) => jsonCode !== 200)).toEqual([]);
});

test('a refused work address can be replaced, and one with an account leads into that account', async () => {
    const page = await client.signUp(PRIVATE_ADDRESS);
    await addWorkEmail(page, 'required@single-sign-on.example');
    await press(page, 'Couldn’t add work email', 'Back');
    await addWorkEmail(page, 'zofia@harborandpine.studio');
    // The question before it still lies in the page, with whatever it has said.
    const step = getStep(page, 'Verify your work email');
    await step.getByLabel('Magic code').first().focus();
    // Picks a code that is certain to be wrong: zeros, unless those happen to be the real code, in
    // which case ones.
    await page.keyboard.type(client.service.codes.get('zofia@harborandpine.studio') === '000000' ? '111111' : '000000');
    await step.getByText(/Incorrect or invalid magic code/).waitFor();
    // The fault hits this one command, so the right code now meets a failing service. It has to be
    // lifted before Confirm is pressed, which tries again with the code still standing in the
    // fields.
    const stopFailing = client.service.faults.fail({status: 500}, {command: 'MergeIntoAccountAndLogIn'});
    await client.enterCode(page, 'zofia@harborandpine.studio');
    await step.getByText(/something went wrong/).waitFor();
    stopFailing();
    await press(page, 'Verify your work email', 'Confirm');

    await page.getByText('Ilse Brandt').first().waitFor();
    await page.getByTestId('OnboardingStep').last().waitFor({state: 'detached'});
    const {accounts} = client.service.service;
    expect(accounts.find(PRIVATE_ADDRESS)).toBe(accounts.find('zofia@harborandpine.studio'));

    // The window now hears what is said to that account.
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    // The group is opened after the merge and names the work address, not the private one, so its
    // message reaches this window just if the window listens to the account it was merged into.
    await ilse.send('OpenReport', {reportID: '77', emailList: 'zofia@harborandpine.studio,priya@harborandpine.studio', chatType: 'group'});
    await ilse.send('AddComment', {reportID: '77', reportActionID: '78', reportComment: 'Welcome back'});
    await page.getByText('Welcome back').first().waitFor();
});

test('a refused setup leads back to the last question, and works offline the second time', async () => {
    const page = await client.signUp('nora@lind.example');
    await answer(page, /do today/, 'Chat and split expenses with friends');
    // Set before the name is given, because that is the last question here and its Enter sends the
    // setup.
    const stopRefusing = client.service.faults.fail({jsonCode: 403, message: '403 Refused'}, {command: 'CompleteGuidedSetup'});
    await giveName(page);
    await getStep(page, /your name/)
        .getByText(/something went wrong/)
        .waitFor();
    stopRefusing();

    // The refusal is lifted before the line is cut, so the request that waits offline is accepted
    // once the connection is back.
    await client.context.setOffline(true);
    await press(page, /your name/);
    await skipTestDrive(page);
    await getTask(page, 'Split an expense').waitFor();
    await client.context.setOffline(false);
    await expect.poll(() => countAccepted('CompleteGuidedSetup')).toBe(1);
    // The tasks were shown before the service had accepted the setup. A count of one shows that
    // its answer did not put a second set beside them.
    expect(await getTask(page, 'Start a chat').count()).toBe(1);
});
