/*
 * Drives the inbox in a real browser: the order and marks of its rows, the keys that lead through
 * them, the dialogs that begin chats, groups and rooms, and what stands there while an account
 * loads or fails to. A test signs a page in through the shared client, acts by role and label, and
 * then polls, because the page follows the service at its own pace. What the page sent is read
 * from the service's journal, and what came of it from the service's world. A second client,
 * signed in as Priya before each test, changes chats from outside the page.
 */
import type {Page} from 'playwright-core';
import {beforeEach, expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getComposer, getList, PRIYAS_CHAT, untilInboxIsWhole} from './chatPage';
import {NARROW, setUpClient} from '../harness';
import {untilAtRest} from '../pageState';

const client = setUpClient();

const PRIYA = 'priya@harborandpine.studio';

let priya: TestClient;
beforeEach(async () => {
    priya = await TestClient.signIn(client.service, PRIYA);
});

/**
 * The action ID is the clock in milliseconds, so two calls within the same millisecond would send
 * the same ID.
 */
const write = (reportID: string, reportComment: string) =>
    priya.send('AddComment', {reportID, reportComment, reportActionID: `${Date.now()}`, clientCreatedTime: '', idempotencyKey: ''});

const getRows = (page: Page) => page.getByRole('region', {name: 'List of chats'}).locator('[data-report-id]');
/**
 * Playwright matches a name given as a string by substring and without regard to case. "Priya
 * Raman" therefore still finds the row after its label has grown to "Priya Raman, Lunch at noon?,
 * New messages".
 */
const getRow = (page: Page, name: string) => page.getByRole('region', {name: 'List of chats'}).getByRole('button', {name});
/**
 * Cuts the label at its first comma, so "Priya Raman, Lunch at noon?, New messages" counts as
 * "Priya Raman" before and after a message. A title with a comma of its own would be shortened
 * too.
 */
const listTitles = (page: Page) => getRows(page).evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-label')?.split(',')[0]));
const getPath = (page: Page) => new URL(page.url()).pathname;
const startChat = async (page: Page) => {
    await page.keyboard.press('Control+Shift+K');
    await page.getByTestId('NewChatSelectorPage').waitFor();
};

test('a message brings its chat up and marks it until it is read', async () => {
    const page = await client.signIn();
    await getRow(page, 'Priya Raman').waitFor();
    await untilInboxIsWhole(page);
    // Taken after the inbox is whole, because chats that came in later would shift the positions
    // and upset both comparisons below.
    const before = await listTitles(page);
    await write(PRIYAS_CHAT, 'Lunch at noon?');
    await getRow(page, 'Priya Raman, Lunch at noon?, New messages').waitFor();
    // A smaller index is nearer to the top. This can pass only while Priya's chat does not already
    // stand first in the test data.
    await expect.poll(async () => (await listTitles(page)).indexOf('Priya Raman')).toBeLessThan(before.indexOf('Priya Raman'));
    // Sets leave the order out: the move must neither lose a chat nor add one.
    expect(new Set(await listTitles(page))).toEqual(new Set(before));

    await getRow(page, 'Priya Raman').click();
    await expect.poll(() => getPath(page)).toBe(`/r/${PRIYAS_CHAT}`);
    // Compared as a whole, so that a "New messages" left at the end of the label would fail.
    await expect.poll(() => getRow(page, 'Priya Raman').getAttribute('aria-label')).toBe('Priya Raman, Lunch at noon?');
    expect(await getRow(page, 'Priya Raman').getAttribute('aria-current')).toBe('page');
});

test('the menu of a chat marks it unread', async () => {
    const page = await client.signIn();
    await getRow(page, 'Priya Raman').click({button: 'right'});
    await page.getByText('Mark as unread').click();
    await expect.poll(() => getRow(page, 'Priya Raman').getAttribute('aria-label')).toContain('New messages');
});

test('the arrow keys lead through the chats, and Enter opens one', async () => {
    const page = await client.signIn();
    await getRow(page, 'Priya Raman').click();
    await expect.poll(() => getPath(page)).toBe(`/r/${PRIYAS_CHAT}`);
    // A chat that opens takes the keyboard
    await getList(page).getByText('Do I need a receipt for the parcel stamps?').waitFor();
    // The locator matches once the composer itself has the focus. Without this wait the composer
    // could take the focus after the keys below have begun.
    await getComposer(page).and(page.locator(':focus')).waitFor();
    await untilInboxIsWhole(page);
    await untilAtRest(page.getByRole('region', {name: 'List of chats'}));
    // The order is read once and all later steps rely on it, so the rows have to be complete and
    // at rest by now.
    const [first, second, third] = await getRows(page).evaluateAll((rows) => rows.map((row) => row.getAttribute('data-report-id')));
    const getFocusedID = () => page.evaluate(() => document.activeElement?.getAttribute('data-report-id'));
    // A click on plain text sets the place from which Tab goes on. From there Tab has to reach the
    // row of the open chat, not simply the first row.
    await page.getByRole('heading', {name: 'Inbox'}).click();
    await page.keyboard.press('Tab');
    await expect.poll(getFocusedID).toBe(PRIYAS_CHAT);
    // Home leads to the first row, two steps down to the third, one up to the second, and one more
    // down to the third again, which Enter opens.
    await page.keyboard.press('Home');
    await expect.poll(getFocusedID).toBe(first);
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('ArrowDown');
    await expect.poll(getFocusedID).toBe(third);
    await page.keyboard.press('ArrowUp');
    await expect.poll(getFocusedID).toBe(second);
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect.poll(() => getPath(page)).toBe(`/r/${third}`);
});

test('a chat that goes leaves the keyboard to the one that takes its place', async () => {
    const page = await client.signIn(PRIYA);
    // The opened chat takes the focus for its composer. Waiting for that keeps it from being taken
    // away from the room's row later.
    await getComposer(page).and(page.locator(':focus')).waitFor();
    await untilInboxIsWhole(page, 'Amélie Rousseau');
    const getFocusedID = () => page.evaluate(() => document.activeElement?.getAttribute('data-report-id'));
    const room = page.locator('[data-report-id="4100000000000002"]');
    await room.focus();
    // One step down and back up tells which row follows the room, without the test having to know
    // the order.
    await page.keyboard.press('ArrowDown');
    const next = await getFocusedID();
    await page.keyboard.press('ArrowUp');
    await priya.send('LeaveRoom', {reportID: '4100000000000002'});
    await room.waitFor({state: 'detached'});
    // A browser drops the focus to the body when the focused element leaves the document, so the
    // page has to move it to the next row itself, which may take a moment.
    await expect.poll(getFocusedID).toBe(next);
});

// The second address is typed with capitals and expected without them. The strict comparison of
// the login proves this, since the name of a row is matched without regard to case.
test.each([
    {whom: 'a colleague', typed: 'astrid', name: 'Astrid Moen', login: 'astrid@harborandpine.studio'},
    {whom: 'a new address', typed: 'New.Person@example.com', name: 'new.person@example.com', login: 'new.person@example.com'},
])('a chat with $whom begins with a search and Enter', async ({typed, name, login}) => {
    const page = await client.signIn();
    await startChat(page);
    await page.getByLabel('Name, email, or phone number').fill(typed);
    // Enter takes what the list offers at that moment, so the search must have come up with the
    // person first.
    await page.getByTestId('NewChatSelectorPage').getByRole('group', {name}).waitFor();
    await page.keyboard.press('Enter');
    await page.getByTestId('NewChatSelectorPage').waitFor({state: 'detached'});
    await getRow(page, name).and(page.locator('[aria-current]')).waitFor();
    await expect.poll(() => client.service.journal.of('OpenReport').some(({parameters}) => parameters.emailList === login)).toBe(true);
});

test('a group gathers people, loses one again, and begins under its own name', async () => {
    const page = await client.signIn();
    await startChat(page);
    const selector = page.getByTestId('NewChatSelectorPage');
    const confirmation = page.getByTestId('NewChatConfirmPage');
    await selector.getByRole('group', {name: 'Astrid Moen'}).getByRole('button', {name: 'Add to group'}).click();
    await selector.getByRole('checkbox', {name: 'Astrid Moen'}).waitFor();
    // This finds Astrid and the user too
    await page.keyboard.type('harborandpine');
    // Enter has to pass over Astrid, who is chosen already, and the user, and choose Ngozi.
    await page.keyboard.press('Enter');
    await selector.getByRole('checkbox', {name: 'Ngozi Adeyemi'}).waitFor();
    await selector.locator('input:focus').waitFor();
    // Whoever is chosen moves to the top, and the other rows with them
    await selector.getByRole('group', {name: 'Elin Berg'}).click();
    await selector.getByRole('checkbox', {name: 'Elin Berg'}).waitFor();
    await selector.getByRole('button', {name: 'Next'}).click();
    // A click on a chosen person here takes them out again. The checkbox must then be gone from
    // the selector too, as both pages show one selection.
    await confirmation.getByRole('group', {name: 'Ngozi Adeyemi'}).click();
    await confirmation.getByRole('group', {name: 'Ngozi Adeyemi'}).waitFor({state: 'detached'});
    await confirmation.getByRole('button', {name: 'Back'}).click();
    await selector.getByRole('checkbox', {name: 'Ngozi Adeyemi'}).waitFor({state: 'detached'});
    await selector.getByRole('button', {name: 'Next'}).click();
    // The user belongs to the group as its admin and cannot be taken out, hence the disabled row.
    expect(await confirmation.getByRole('group', {name: /^Ilse Brandt.*Admin$/}).getAttribute('aria-disabled')).toBe('true');

    await confirmation.getByRole('button', {name: 'Group name'}).click();
    await page.getByTestId('GroupNamePage').getByLabel('Group name').fill('Loft crew');
    await page.getByRole('button', {name: 'Save'}).click();
    await confirmation.getByRole('button', {name: 'Start group'}).click();
    await getRow(page, 'Loft crew, This chat is with Astrid and Elin.').and(page.locator('[aria-current]')).waitFor();
    // Other chats send OpenReport as well, so the whole journal is searched for the group's call.
    // Its addresses are joined by commas, with Astrid before Elin.
    await expect
        .poll(() => client.service.journal.of('OpenReport').map(({parameters}) => parameters))
        .toContainEqual(expect.objectContaining({reportName: 'Loft crew', emailList: expect.stringMatching(/^astrid@.*,elin@/)}));
});

test('a room gets a name that its workspace does not have yet', async () => {
    const page = await client.signIn(undefined, NARROW);
    await startChat(page);
    await page.getByRole('tab', {name: 'Room'}).click();
    const create = page.getByRole('button', {name: 'Create room'});
    // The last name has 100 letters but counts as 101, because the "#" in front is included.
    for (const [name, fault] of [
        ['', 'Please enter a room name'],
        ['Pier', 'Room names can only include lowercase letters, numbers, and hyphens'],
        ['admins', '#admins is a default room on all workspaces. Please choose another name.'],
        ['travel-desk', 'A room with this name already exists'],
        ['a'.repeat(100), 'Character limit exceeded (101/100)'],
    ] as const) {
        await page.getByLabel('Room name').fill(name);
        await create.click();
        await page.getByText(fault).waitFor();
    }
    // A space is turned into a hyphen, whereas the capital in "Pier" was refused above.
    await page.getByLabel('Room name').fill('spring move');
    await create.click();
    await page.getByText('#spring-move').filter({visible: true}).first().waitFor();
    // Reading the first entry also shows that none of the refused names was sent, since one of
    // them would stand there instead.
    await expect
        .poll(() => client.service.journal.of('AddWorkspaceRoom')[0]?.parameters)
        .toMatchObject({reportName: '#spring-move', writeCapability: 'all', visibility: 'restricted'});
    // The page sends the ID of the new room along, so the room can be looked up by it. The list
    // must hold exactly one participant.
    const {reportID} = client.service.journal.of('AddWorkspaceRoom')[0]?.parameters ?? {};
    await expect
        .poll(() => Object.values(client.service.world.report(reportID ?? '')?.participants ?? {}))
        .toMatchObject([{notificationPreference: 'daily'}]);
});

test('an inbox whose chats are on their way is not called empty', async () => {
    // Added before signing in, because an init script runs ahead of the page's own scripts in
    // documents that are opened afterwards.
    await client.context.addInitScript(() => {
        const look = () => {
            if (document.body?.innerText.includes('No chats yet')) {
                // The mark stays on the root element after the text has gone, so even a brief
                // appearance is caught. The dataset key wasEmpty is the attribute data-was-empty
                // that is read at the end.
                document.documentElement.dataset.wasEmpty = 'true';
            }
        };
        new MutationObserver(look).observe(document, {childList: true, subtree: true});
    });
    const page = await client.signIn();
    await page.locator('[data-report-id]').first().waitFor();
    expect(await page.locator('html').getAttribute('data-was-empty')).toBeNull();
});

test('an account that could not be loaded is not called empty, after a restart neither, and can be loaded again', async () => {
    // Both commands are refused until the returned functions are called, so that neither can load
    // the account, at the start or after the reload.
    const ends = ['OpenApp', 'ReconnectApp'].map((command) => client.service.faults.fail({jsonCode: 403}, {command}));
    const page = await client.signIn();
    const close = page.getByRole('dialog').getByRole('button', {name: 'Close'});
    await close.click();
    await page.reload();
    // It opens once for each refusal, whenever that comes.
    await page.addLocatorHandler(close, () => close.click());
    const refresh = page.getByTestId('BaseSidebarScreen').getByRole('button', {name: 'Refresh and try again'});
    await refresh.waitFor();
    // Counted without waiting, which is sound because the refresh button already shows that the
    // failure has been dealt with.
    expect(await page.getByText('No chats yet').count()).toBe(0);
    ends.forEach((end) => end());
    await refresh.click();
    await page.locator('[data-report-id]').first().waitFor();
});

test('an account that takes long to load says that it is still on its way', async () => {
    // Held before signing in, or the first request could be answered before the notice appears.
    // Calling the returned function lets the answer through.
    const answer = client.service.faults.hold('OpenApp');
    const page = await client.signIn();
    await page.getByRole('status').filter({hasText: 'taking longer'}).waitFor();
    answer();
    await page.locator('[data-report-id]').first().waitFor();
    expect(await page.getByText('taking longer').count()).toBe(0);
});
