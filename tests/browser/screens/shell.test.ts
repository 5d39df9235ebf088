/*
 * Tests the frame around the screens: tabs, the create menu, shortcuts, the help panel, the
 * history of the window and where the focus goes. Each test signs in through the shared client and
 * then acts as a person would, by click, key, back, forward or reload. Because the client answers
 * these a little later, most checks poll the address, the focus or the service's journal until
 * they hold. Several steps wait for the focus or for an animation first, since the next key would
 * otherwise go to the wrong place.
 */
import {expect, test} from 'vitest';
import {getTab, NARROW, setUpClient} from '../harness';
import {untilAtRest} from '../pageState';
import {untilInboxIsWhole} from '../reports/chatPage';

const client = setUpClient();

const NEWCOMER = 'nora@example.com';

test('somebody new signs up, meets the setup questions, and stays signed in', async () => {
    const page = await client.signUp(NEWCOMER);
    await expect.poll(() => client.service.journal.of('OpenApp').length).toBe(1);

    // The reload has to find the session again: the questions return without a new sign-up, and
    // the client reports back with ReconnectApp.
    await page.reload();
    await page.getByTestId('OnboardingStep').waitFor();
    await expect.poll(() => client.service.journal.of('ReconnectApp').length).toBe(1);
    await page.locator('#splash').waitFor({state: 'detached'});
});

// A wide window shows the first settings page beside the sidebar, so the tab ends on the profile.
// A narrow one has room for the list alone and stays at "/settings".
test.each([
    {name: 'wide', viewport: undefined, account: '/settings/profile'},
    {name: 'narrow', viewport: NARROW, account: '/settings'},
])('the tabs lead through a $name window, back and forward and over a reload', async ({viewport, account}) => {
    const page = await client.signIn(undefined, viewport);
    // A function and not a value, so that each poll reads the address anew.
    const getPath = () => new URL(page.url()).pathname;
    const steps = [
        ['Reports', '/search'],
        ['Workspaces', '/workspaces'],
        ['My settings', account],
    ] as const;
    for (const [tab, path] of steps) {
        await getTab(page, tab).click();
        await expect.poll(getPath).toBe(path);
        await expect.poll(() => getTab(page, tab).getAttribute('aria-current')).toBe('page');
    }
    // The history now holds the start, "/search", "/workspaces" and the account. The reload comes
    // in the middle of it, so the steps back and forward after it show that the entries on both
    // sides outlived the load.
    await page.goBack();
    await expect.poll(getPath).toBe('/workspaces');
    await page.reload();
    await expect.poll(() => getTab(page, 'Workspaces').getAttribute('aria-current')).toBe('page');
    await page.goBack();
    await expect.poll(getPath).toBe('/search');
    await page.goForward();
    await expect.poll(getPath).toBe('/workspaces');
});

test('a tab shows its view as it was left, and coming back to it is a step forward', async () => {
    // The window is this low so that the list of chats has to scroll. Otherwise there would be no
    // scroll position to lose.
    const page = await client.signIn(undefined, {width: 1280, height: 420});
    const getPath = () => new URL(page.url()).pathname;
    await page.locator('#composer').waitFor();
    const chat = getPath();
    // Rows that arrive later would push the others down and spoil the measured place.
    await untilInboxIsWhole(page);
    const row = page.locator('[data-report-id="4100000000000003"]');
    await page
        .locator('[data-report-id]')
        .nth(4)
        .evaluate((element) => element.scrollIntoView());
    await row.scrollIntoViewIfNeeded();
    // Measured after both scrolls, since this is the place that the row has to have again at the
    // end.
    const place = await row.boundingBox();
    for (const [tab, path] of [
        ['My settings', '/settings/profile'],
        ['Inbox', chat],
        ['My settings', '/settings/profile'],
        ['Inbox', chat],
    ] as const) {
        await getTab(page, tab).click();
        await expect.poll(getPath).toBe(path);
    }
    // Polled, because the position may be restored a moment after the address has changed.
    await expect.poll(() => row.boundingBox()).toEqual(place);
    // Four clicks on tabs made four new entries after the first chat, so four steps back meet
    // settings, chat, settings and chat. If returning to a tab went back in the history instead,
    // there would be fewer.
    for (const path of ['/settings/profile', chat, '/settings/profile', chat]) {
        await page.goBack();
        await expect.poll(getPath).toBe(path);
    }
});

test('the create menu works by keyboard alone, opens its pane, and the tabs wait behind it', async () => {
    const page = await client.signIn();
    // The chat that opens first takes the focus for its composer
    await expect.poll(() => page.locator('#composer').evaluate((composer) => composer === document.activeElement)).toBe(true);
    await getTab(page, 'New').focus();
    await page.keyboard.press('Enter');
    await page.getByRole('menu').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('menu').waitFor({state: 'detached'});
    await expect.poll(() => getTab(page, 'New').evaluate((button) => button === document.activeElement)).toBe(true);

    // This key reaches the New button only because closing the menu gave the focus back to it.
    await page.keyboard.press('Enter');
    await page.getByRole('menuitem', {name: 'Start chat'}).focus();
    await page.keyboard.press('Enter');
    await expect.poll(() => new URL(page.url()).pathname).toBe('/new');
    // A set inert attribute reads as an empty string, so the check is for null and not for a
    // truthy value.
    await expect.poll(() => page.getByTestId('tab-bar').getAttribute('inert')).not.toBeNull();
    await page.getByRole('textbox', {name: 'Name, email, or phone number'}).and(page.locator(':focus')).waitFor();
    // Nobody leaves a pane that is still on its way in
    await untilAtRest(page.getByRole('dialog', {name: 'Side pane'}));
    await page.keyboard.press('Escape');
    // The menu item that opened the pane is gone by now, so the focus goes to the button that had
    // opened the menu.
    await getTab(page, 'New').and(page.locator(':focus')).waitFor();
});

test('a page takes the focus when it is opened by key, and leads back to its row in the menu or to what was left', async () => {
    const page = await client.signIn();
    // A page itself is found as a group with its title. A regular expression serves rows whose
    // name goes on after the title.
    const expectFocus = (role: 'group' | 'button' | 'textbox', name: string | RegExp) =>
        expect.poll(() => page.getByRole(role, {name}).and(page.locator(':focus')).count()).toBe(1);
    await getTab(page, 'Workspaces').click();
    // Pressing the key on the element focuses it first, so the page counts as opened by keyboard.
    await page
        .getByTestId('WorkspacesListPage')
        .getByRole('button', {name: /^Harbor & Pine/})
        .press('Enter');
    await expectFocus('group', 'Overview');
    // One step back from the page is its own row in the sidebar, and one Tab from there is the row
    // of the next page.
    await page.keyboard.press('Shift+Tab');
    await expectFocus('button', 'Overview');
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await expectFocus('group', 'Members');
    await page.keyboard.press('Shift+Tab');
    // The row belongs to the page that is already open. Enter must still move the focus into that
    // page.
    await page.keyboard.press('Enter');
    await expectFocus('group', 'Members');
    await page.getByTestId('WorkspaceInitialPage').getByRole('button', {name: 'Back'}).press('Enter');
    await expectFocus('group', 'Workspaces');
    // The first Tab has to land on the workspace that was left, so that nobody has to walk through
    // the list again.
    await page.keyboard.press('Tab');
    await expectFocus('button', /^Harbor & Pine/);

    // After a full load there is no row that the page was opened from, so Escape has to leave the
    // focus on the page beneath.
    await page.goto(new URL('/settings/profile/display-name', page.url()).href);
    await expectFocus('textbox', 'First name');
    await page.keyboard.press('Escape');
    await expectFocus('group', 'Profile');
});

test('what is typed right after a shortcut lands in the field that it opens', async () => {
    const page = await client.signIn();
    await expect.poll(() => page.locator('#composer').evaluate((composer) => composer === document.activeElement)).toBe(true);
    // The third round repeats the first shortcut with the create menu open, which holds the focus
    // at that moment.
    for (const [keys, name, menu] of [
        ['Control+Shift+K', 'Name, email, or phone number'],
        ['Control+K', 'Search'],
        ['Control+Shift+K', 'Name, email, or phone number', 'New'],
    ] as const) {
        if (menu) {
            await getTab(page, menu).click();
            await page.getByRole('menu').waitFor();
        }
        await page.keyboard.press(keys);
        // There is deliberately no wait between the shortcut and the typing. Letters pressed
        // before the field is there must not be lost or go to the composer, which had the focus at
        // first.
        await page.keyboard.type('priya r');
        const field = page.getByRole('dialog').getByLabel(name).and(page.locator(':focus'));
        await expect.poll(() => field.inputValue()).toBe('priya r');
        await page.keyboard.press('Escape');
        await page.getByRole('dialog').waitFor({state: 'detached'});
    }
    // Letters that went astray in any of the rounds would have collected here.
    expect(await page.locator('#composer').inputValue()).toBe('');
});

test('pages opened beside the sidebar lead back to it once the window is narrow', async () => {
    const page = await client.signIn();
    const getPath = () => new URL(page.url()).pathname;
    // Two chats get opened, so the document may hold more than one report screen. Only the button
    // that can be seen counts.
    const back = page.getByTestId('report-screen').getByRole('button', {name: 'Back'}).filter({visible: true});
    for (const reportID of ['4100000000000003', '4100000000000006']) {
        await page.locator(`[data-report-id="${reportID}"]`).click();
        await expect.poll(getPath).toBe(`/r/${reportID}`);
    }
    await page.setViewportSize(NARROW);
    // One press has to reach the list, although the other chat was opened in between.
    await back.click();
    await expect.poll(getPath).toBe('/home');
});

/** Opens a window with the help docked beside its screens. */
async function openWithHelp() {
    const login = 'ilse@harborandpine.studio';
    const accountID = client.service.world.index.accountOfLogin.get(login) ?? 0;
    // Set before signing in, so that the client finds the panel open in the first data it loads.
    client.service.world.change((change) => change.setOwn(accountID, 'nvp_sidePanel', {open: true}));
    const page = await client.signIn(login, {width: 1600, height: 900});
    const panel = page.getByRole('complementary');
    await panel.waitFor();
    return {page, panel};
}

test('help docks beside the screens of a very wide window and stays when Escape is pressed', async () => {
    const {page, panel} = await openWithHelp();
    await page.keyboard.press('Escape');
    // The panel is still there after Escape, and its text has to follow the screen that the tab
    // opens.
    await getTab(page, 'Workspaces').click();
    await panel.getByText('A workspace holds').waitFor();
    await panel.getByText('Show more').click();
    await panel.getByText('invite members').waitFor();

    await panel.getByRole('button', {name: 'Close'}).click();
    await panel.waitFor({state: 'detached'});
    // Closing is also told to the service, and exactly once.
    await expect.poll(() => client.service.journal.of('CloseSidePanel').length).toBe(1);
});

test('help lies over the screens of a smaller window as a step of its history', async () => {
    const {page, panel} = await openWithHelp();
    // The same open panel changes its form when the window shrinks. The backdrop shows that it now
    // lies over the screens, and only then does the history hold a step for it.
    await page.setViewportSize({width: 1000, height: 800});
    await page.getByRole('button', {name: 'Modal Backdrop'}).waitFor();
    const address = page.url();
    await page.goBack();
    await panel.waitFor({state: 'detached'});
    await page.goForward();
    await panel.waitFor();
    await page.keyboard.press('Escape');
    await panel.waitFor({state: 'detached'});
    // Closing by Escape must end on the same address as before the steps back and forward, so help
    // never costs the page beneath it.
    expect(page.url()).toBe(address);
});

test('a window opened by a link shows what the link names, with the way back under it', async () => {
    const page = await client.signIn();
    // A full load at this address leaves no earlier screen of this start to return to. The client
    // itself has to put the inbox beneath the pane.
    await page.goto(new URL('/new', page.url()).href);
    await expect.poll(() => new URL(page.url()).pathname).toBe('/new');
    await page.getByRole('textbox', {name: 'Name, email, or phone number'}).waitFor();
    await page.keyboard.press('Escape');
    await expect.poll(() => new URL(page.url()).pathname).not.toBe('/new');
    await expect.poll(() => getTab(page, 'Inbox').getAttribute('aria-current')).toBe('page');
    // Null means that the attribute is gone and the tabs can be used again.
    await expect.poll(() => page.getByTestId('tab-bar').getAttribute('inert')).toBeNull();
});

test('a page that was never opened waits for the connection, while the rest of the window goes on', async () => {
    const page = await client.signIn();
    await page.locator('#composer').waitFor();
    // The connection is cut only after the chat is shown, so what is missing afterwards is the
    // profile alone.
    await client.context.setOffline(true);
    // What people begin offline may be here already, but not their colleagues' profiles
    await page.getByText('Tomás Peña').last().click();
    await page.getByRole('heading', {name: 'You appear to be offline'}).waitFor();
    expect(await page.locator('#composer').isVisible()).toBe(true);
    // Nothing is pressed after this: the waiting page has to load by itself once the connection is
    // back.
    await client.context.setOffline(false);
    await page.getByRole('heading', {name: 'Profile'}).waitFor();
});
