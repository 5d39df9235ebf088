/*
 * Plays the life of a workspace through a real browser and checks each step twice: first in what
 * the page shows, then in what the service holds, read with `getPolicy` and `getCategories`. The
 * tests share one client and start from `signIn`, after which `openWorkspaces` and `openPage` lead
 * to the page under test. Because the client shows a change before the service has answered, the
 * reads of the service are mostly polled. Refusals are staged with `faults.fail` just before the
 * command they should hit, and being offline by aborting the requests.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {getTab, NARROW, setUpClient} from '../harness';

const client = setUpClient();

const HARBOR = '7A10C0FFEE0D1E01';
/**
 * Reads the record anew at each call, which lets a poll see it change. An undefined ID also falls
 * back to `HARBOR`; if the address gave no ID, the first test would thus compare the wrong
 * workspace and fail on its name.
 */
const getPolicy = (policyID = HARBOR) => client.service.world.shared(`policy_${policyID}`);
const getCategories = () => client.service.world.shared(`policyCategories_${HARBOR}`);

async function openWorkspaces(viewport?: typeof NARROW): Promise<Page> {
    const page = await client.signIn(undefined, viewport);
    await getTab(page, 'Workspaces').click();
    // Once the list is there, callers can press a row or a button of the page at once.
    await page.getByTestId('WorkspacesListPage').getByRole('list', {name: 'Workspaces'}).waitFor();
    return page;
}

async function openPage(page: Page, name: string) {
    // The pattern is anchored at the start only, as the accessible name of the row may go on after
    // the workspace's name.
    await page.getByRole('button', {name: /^Harbor & Pine/}).click();
    await page.getByTestId('WorkspaceInitialPage').getByRole('button', {name}).click();
}

test('a workspace is created with the keyboard, renamed and deleted', async () => {
    const page = await openWorkspaces();
    await page.getByRole('button', {name: 'New workspace'}).focus();
    await page.keyboard.press('Enter');
    const name = page.getByRole('textbox', {name: 'Workspace name'});
    // `inputValue` doesn't wait for a value, so the poll covers the time until the suggested name
    // is filled in.
    await expect.poll(() => name.inputValue()).toBe("Harborandpine's Workspace");
    await name.fill('');
    await page.keyboard.press('Enter');
    await page.getByText("You'll need to give your workspace a name").waitFor();
    await name.fill('Night Shift');
    await page.getByRole('button', {name: /^Default currency/}).press('Enter');
    await page.getByTestId('CurrencySelectionPage').getByLabel('Search').fill('nok');
    await page.getByRole('option', {name: /^NOK/}).click();
    // The form has to show the chosen currency before it is sent, or the workspace could be
    // created with the default one.
    await page.getByRole('button', {name: /^Default currency NOK/}).waitFor();
    await name.press('Enter');

    const overview = page.getByTestId('WorkspaceOverviewPage');
    await overview.getByRole('button', {name: /Night Shift/}).click();
    await name.fill('Day Shift');
    await page.keyboard.press('Enter');
    await overview.getByText('Day Shift').waitFor();
    // The ID is made during the test and is read from the address: `/workspaces/AB12/overview`
    // gives `AB12`.
    const policyID = /workspaces\/(\w+)/.exec(page.url())?.[1];
    await expect.poll(() => getPolicy(policyID)).toMatchObject({name: 'Day Shift', outputCurrency: 'NOK'});

    await overview.getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Delete'}).click();
    await page.getByRole('dialog').getByRole('button', {name: 'Delete'}).click();
    // Harbor & Pine proves that the list is drawn. Without this wait, the missing row of Day Shift
    // below could just mean that nothing had been drawn yet.
    await page.getByRole('button', {name: /^Harbor & Pine/}).waitFor();
    // For a deleted workspace the service gives an empty record, not undefined.
    await expect.poll(() => getPolicy(policyID)).toEqual({});
    await page.getByRole('button', {name: /^Day Shift/}).waitFor({state: 'detached'});

    // Only the next creation is refused. The client has already opened the new workspace by then,
    // so the error appears on its overview, and dismissing it has to take the workspace away
    // again.
    client.service.faults.fail({jsonCode: 402}, {command: 'CreateWorkspace', times: 1});
    await page.goto(new URL('/workspaces/new', page.url()).href);
    await name.fill('Never');
    await page.keyboard.press('Enter');
    await overview.getByText('An error occurred').waitFor();
    await overview.getByRole('button', {name: /dismiss|close/i}).click();
    await page.getByRole('button', {name: /^Harbor & Pine/}).waitFor();
    await page.getByRole('button', {name: /^Never/}).waitFor({state: 'detached'});
});

test('somebody is invited as an admin and removed again, in a narrow window too', async () => {
    const page = await openWorkspaces(NARROW);
    await openPage(page, 'Members');
    // Ends on the page for the message, where both the refused and the accepted invitation go on.
    const chooseNora = async () => {
        await page.getByRole('button', {name: 'Invite member'}).click();
        await page.getByLabel('Name, email, or phone number').fill('nora@example.com');
        await page
            .getByTestId('WorkspaceInvitePage')
            .getByRole('option', {name: /nora@example.com/})
            .click();
        await page.getByRole('button', {name: 'Next'}).click();
    };
    const message = page.getByTestId('WorkspaceInviteMessagePage');
    // Taken before the refused invitation, so that the total shown afterwards proves that the
    // refused member isn't counted.
    const count = Object.keys(getPolicy().employeeList ?? {}).length;
    client.service.faults.fail({jsonCode: 403}, {command: 'AddMembersToWorkspace', times: 1});
    await chooseNora();
    await message.getByRole('button', {name: 'Invite'}).click();
    await page.getByRole('searchbox', {name: 'Find member'}).fill('nora');
    await page.getByText('There was a problem adding this workspace member').waitFor();
    await page.getByText(`Total workspace members: ${count}`).waitFor();

    await chooseNora();
    // Each emoji is seventeen letters in the message that is sent
    await message.getByRole('textbox', {name: 'Message'}).fill('😀'.repeat(1000));
    await message.getByRole('button', {name: 'Invite'}).click();
    // 1000 emoji at 17 letters make 17000, over the limit of 15000, though the field itself holds
    // only 2000 UTF-16 units. The limit is thus measured on the text as it is sent.
    await message.getByText('(17000/15000)').first().waitFor();
    await message.getByRole('textbox', {name: 'Message'}).fill('Glad to have you');
    // Going back to the choice of members and forward again must not lose the message.
    await message.getByRole('button', {name: /^Members/}).click();
    await page.getByRole('button', {name: 'Next'}).click();
    await expect.poll(() => message.getByRole('textbox', {name: 'Message'}).inputValue()).toBe('Glad to have you');
    await page.getByRole('radio', {name: 'Admin'}).click();
    await message.getByRole('button', {name: 'Invite'}).click();
    // The path is an array because a string would be split at the dot in the address.
    await expect.poll(() => getPolicy().employeeList).toHaveProperty(['nora@example.com', 'role'], 'admin');

    await page.getByRole('button', {name: 'Invite member'}).click();
    await page.getByLabel('Name, email, or phone number').fill('Nora@example.com');
    await page.getByText('nora@example.com is already a member of Harbor & Pine').waitFor();
    const number = '+14155550199@tallivo.sms';
    // Puts a member with a phone number straight into the service. The number typed next has
    // neither country code nor suffix, yet has to be recognised as the same login.
    client.service.world.change((change) => change.merge(`policy_${HARBOR}`, {employeeList: {[number]: {email: number, role: 'user'}}}));
    await page.getByLabel('Name, email, or phone number').fill('415 555 0199');
    await page.getByText('(415) 555-0199 is already a member of Harbor & Pine').waitFor();
    await page.getByTestId('WorkspaceInvitePage').getByRole('button', {name: 'Back'}).click();

    await page.getByRole('searchbox', {name: 'Find member'}).fill('nora');
    const row = page.getByRole('group', {name: /nora@example.com/});
    await row.getByRole('checkbox').click();
    await page.getByRole('button', {name: '1 selected'}).click();
    await page.getByRole('menuitem', {name: 'Remove member'}).click();
    await page.getByRole('dialog').getByRole('button', {name: 'Remove'}).click();
    await row.waitFor({state: 'detached'});
    await expect.poll(() => getPolicy().employeeList).not.toHaveProperty(['nora@example.com']);
});

test('categories change while offline, and reach the service later', async () => {
    const page = await openWorkspaces();
    await openPage(page, 'Categories');
    const table = page.getByTestId('WorkspaceCategoriesPage');
    const getRow = (name: string) => table.getByRole('group', {name});
    // The categories must have arrived before the requests are cut off, as none could be loaded
    // afterwards.
    await getRow('Lodging').waitFor();
    await client.context.route('**/api/**', (route) => route.abort());
    for (const name of ['Airfare', 'Lodging']) {
        await getRow(name).getByRole('checkbox').click();
    }
    await table.getByRole('button', {name: '2 selected'}).click();
    await page.getByRole('menuitem', {name: 'Disable categories'}).click();
    await getRow('Airfare').getByText('Disabled').waitFor();

    await table.getByRole('button', {name: 'Add category'}).click();
    const name = page.getByRole('textbox', {name: 'Name'});
    await name.fill('Airfare');
    await page.keyboard.press('Enter');
    // This answer comes with all requests aborted, so the client itself compares the name with the
    // categories it has.
    await page.getByText('A category with this name already exists').waitFor();
    await name.fill('Ferries');
    await page.keyboard.press('Enter');
    await getRow('Ferries').waitFor();
    // Checked once, without a poll: the row is already on the page while the service knows nothing
    // of it.
    expect(getCategories()).not.toHaveProperty('Ferries');

    // Takes the same pattern as `route`. Nothing is pressed after this, so the client has to send
    // the waiting changes by itself.
    await client.context.unroute('**/api/**');
    await expect.poll(getCategories).toMatchObject({Ferries: {enabled: true}, Airfare: {enabled: false}, Lodging: {enabled: false}});
});

test('a member reads what a workspace is, and can only leave it', async () => {
    const page = await client.signIn('zofia@harborandpine.studio');
    await getTab(page, 'Workspaces').click();
    await page
        .getByTestId('WorkspacesListPage')
        .getByRole('button', {name: /^Harbor & Pine/})
        .click();
    const overview = page.getByTestId('WorkspaceOverviewPage');
    await overview.getByText('Brand and space design from Bergen.').waitFor();
    // `count` doesn't wait, so a zero means something only because the description above has
    // already been drawn.
    expect(await overview.getByRole('button', {name: 'Change picture'}).count()).toBe(0);
    expect(await page.getByTestId('WorkspaceInitialPage').getByRole('button', {name: 'Members'}).count()).toBe(0);
    await overview.getByRole('button', {name: 'More'}).click();
    await expect.poll(() => page.getByRole('menuitem').allInnerTexts()).toEqual(['Leave']);
    await page.getByRole('menuitem', {name: 'Leave'}).click();
    await page.getByRole('dialog').getByRole('button', {name: 'Leave'}).click();
    await expect.poll(() => getPolicy().employeeList).not.toHaveProperty(['zofia@harborandpine.studio']);

    // The address of the workspace she has just left must lead to the page for what isn't found.
    await page.goto(new URL(`/workspaces/${HARBOR}/overview`, page.url()).href);
    const lost = page.getByTestId('FullPageNotFoundView').last();
    // A width above 1200 pixels tells a view across the window from one that fills a column. While
    // there is no box the width is undefined, and the poll tries again.
    await expect.poll(async () => (await lost.boundingBox())?.width).toBeGreaterThan(1200);
    await page.getByRole('button', {name: 'Go to workspaces'}).click();
    await getTab(page, 'Workspaces').click();
});
