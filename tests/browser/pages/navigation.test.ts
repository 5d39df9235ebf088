/*
 * Walks through the client's screens in a real browser and checks that the address, the history
 * and the screens in sight agree. Tests move on with `navigate`, which calls the navigation inside
 * the window, or with the browser's own Back, Forward and reload, and then poll `look` until both
 * have followed. `open` makes a new context for each test, so that none inherits storage or
 * history, and keeps it in `context` for closing.
 */
import type {BrowserContext, Page} from 'playwright-core';
import {afterEach, expect, test} from 'vitest';
import NAVIGATORS from '../../../src/constants/NAVIGATORS';
import SCREENS from '../../../src/constants/SCREENS';
import {setUpPage} from './builtPage';
import type {NavigationWindow} from './navigation';

const site = setUpPage('navigation');

let context: BrowserContext;

afterEach(() => context.close());

async function open(address: string, width: number): Promise<Page> {
    context = await site.browser.newContext({viewport: {width, height: 800}, reducedMotion: 'reduce'});
    const page = await context.newPage();
    await page.goto(new URL(address, site.url).href);
    return page;
}

/**
 * Moves within the running client. A `goto` would load the page afresh and lose the state that
 * these tests are about.
 */
const navigate = (page: Page, route: string) =>
    page.evaluate((target) => (window as unknown as NavigationWindow).testNavigation.navigate(target), route);

/** The address, and the screens in sight, the topmost last. */
async function look(page: Page) {
    // The cards come in the order of the document, so a navigator stands before the screens inside
    // it. Screens that are kept but hidden are left out.
    const screens = await page
        .locator('[data-screen]')
        .evaluateAll((cards) =>
            cards.flatMap((card) =>
                card instanceof HTMLElement && card.checkVisibility({visibilityProperty: true}) ? [card.dataset.screen] : [],
            ),
        );
    return [new URL(page.url()).pathname, ...screens];
}

const INBOX = NAVIGATORS.REPORTS_SPLIT_NAVIGATOR;
const ACCOUNT = NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR;
const PROFILE = SCREENS.SETTINGS.PROFILE.ROOT;
/**
 * Outermost first: the pane's navigator, the group of settings within it, and the screen itself.
 */
const TIMEZONE_PANE = [NAVIGATORS.RIGHT_MODAL_NAVIGATOR, SCREENS.RIGHT_MODAL.SETTINGS, SCREENS.SETTINGS.PROFILE.TIMEZONE];

test.each([1280, 420])('back, forward and reload follow the screens of a window %i wide', async (width) => {
    const page = await open('/home', width);
    await navigate(page, 'r/12');
    await expect.poll(() => look(page)).toEqual(['/r/12', INBOX, SCREENS.REPORT]);
    await navigate(page, 'settings/profile');
    await expect.poll(() => look(page)).toEqual(['/settings/profile', ACCOUNT, PROFILE]);
    await navigate(page, 'settings/profile/timezone');
    await expect.poll(() => look(page)).toEqual(['/settings/profile/timezone', ACCOUNT, PROFILE, ...TIMEZONE_PANE]);

    await page.goBack();
    await expect.poll(() => look(page)).toEqual(['/settings/profile', ACCOUNT, PROFILE]);
    await page.goBack();
    await expect.poll(() => look(page)).toEqual(['/r/12', INBOX, SCREENS.REPORT]);
    // Two steps forward without a look in between: the client has to end at the second one, even
    // if it is still busy with the first.
    await page.goForward();
    await page.goForward();
    await expect.poll(() => look(page)).toEqual(['/settings/profile/timezone', ACCOUNT, PROFILE, ...TIMEZONE_PANE]);

    await page.reload();
    await expect.poll(() => look(page)).toEqual(['/settings/profile/timezone', ACCOUNT, PROFILE, ...TIMEZONE_PANE]);
    await page.goBack();
    await expect.poll(() => look(page)).toEqual(['/settings/profile', ACCOUNT, PROFILE]);
});

test('after a reload within a pane, Back leads past its steps once it is closed', async () => {
    const page = await open('/home', 1280);
    const steps = ['r/12', 'settings/profile', 'settings/profile/timezone', 'settings/profile/timezone/select'];
    for (const step of steps) {
        await navigate(page, step);
        // Each step has to arrive before the next one starts, so that each leaves its own entry in
        // the history.
        await expect.poll(async () => (await look(page))[0]).toBe(`/${step}`);
    }
    await page.reload();
    await expect.poll(async () => (await look(page)).at(-1)).toBe(SCREENS.SETTINGS.PROFILE.TIMEZONE_SELECT);
    // After the reload the client has to close the pane from what it restored, not from what it
    // remembers of the steps.
    await page.evaluate(() => (window as unknown as NavigationWindow).testNavigation.closeRHPFlow());
    await expect.poll(() => look(page)).toEqual(['/settings/profile', ACCOUNT, PROFILE]);
    // The pane had two entries, for the time zone and for its selection. Back must not open either
    // of them again, but lead to the report before the profile.
    await page.goBack();
    await expect.poll(() => look(page)).toEqual(['/r/12', INBOX, SCREENS.REPORT]);
});

test('an entry that a modal has left at a reload does not confuse the way back', async () => {
    const page = await open('/home', 1280);
    const show = async (reportID: string) => {
        await navigate(page, `r/${reportID}`);
        await expect.poll(() => look(page)).toEqual([`/r/${reportID}`, INBOX, SCREENS.REPORT]);
    };
    // The address alone could be right while another report is shown, so the navigation is asked
    // as well.
    const getShown = () =>
        page.evaluate(() => [location.pathname, (window as unknown as NavigationWindow).testNavigation.getTopmostReportId()]);
    await show('1');
    await show('2');
    // Adds an entry with the same address and a state that the navigation did not write, and the
    // reload then happens on top of it.
    await page.evaluate(() => window.history.pushState({isSearchModalOpen: false}, ''));
    await page.reload();
    await expect.poll(getShown).toEqual(['/r/2', '2']);
    await show('3');
    // The history now holds /r/2 twice, with and without the modal's entry. Even so, the first
    // Back from report 3 has to show 2, and the second one 1.
    for (const reportID of ['2', '1']) {
        await page.goBack();
        await expect.poll(getShown).toEqual([`/r/${reportID}`, reportID]);
    }
});

test('a press beside the pane closes it, with all its steps in one go', async () => {
    const page = await open('/settings/profile', 1280);
    await expect.poll(() => look(page)).toEqual(['/settings/profile', ACCOUNT, PROFILE]);
    await navigate(page, 'settings/profile/timezone');
    await expect.poll(() => look(page)).toEqual(['/settings/profile/timezone', ACCOUNT, PROFILE, ...TIMEZONE_PANE]);
    await navigate(page, 'settings/profile/timezone/select');
    // The selection covers the time zone screen, so only the last of the three names changes.
    const steps = [...TIMEZONE_PANE.slice(0, 2), SCREENS.SETTINGS.PROFILE.TIMEZONE_SELECT];
    await expect.poll(() => look(page)).toEqual(['/settings/profile/timezone/select', ACCOUNT, PROFILE, ...steps]);
    // In a window 1280 wide this point lies to the left of the pane, over the page that it covers.
    await page.mouse.click(500, 400);
    await expect.poll(() => look(page)).toEqual(['/settings/profile', ACCOUNT, PROFILE]);
});

test('a link into a pane opens the view that belongs under it', async () => {
    const page = await open('/workspaces/A/category/Food', 1280);
    // The address names only the category, yet the list of categories has to lie under the pane,
    // so that there is something to come back to.
    const view = [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, SCREENS.WORKSPACE.CATEGORIES];
    const pane = [NAVIGATORS.RIGHT_MODAL_NAVIGATOR, SCREENS.RIGHT_MODAL.WORKSPACE, SCREENS.WORKSPACE_CATEGORY_SETTINGS];
    await expect.poll(() => look(page)).toEqual(['/workspaces/A/category/Food', ...view, ...pane]);
});

test('a window that changes its width keeps the page that is open', async () => {
    const page = await open('/settings/about', 1280);
    await expect.poll(() => look(page)).toEqual(['/settings/about', ACCOUNT, SCREENS.SETTINGS.ABOUT]);
    await page.setViewportSize({width: 420, height: 800});
    // In the narrow window the sidebar can stand alone, so no page is left open beside it and the
    // address becomes /settings.
    await page.evaluate(() => (window as unknown as NavigationWindow).testNavigation.popToSidebar());
    await expect.poll(() => look(page)).toEqual(['/settings', ACCOUNT]);
    await page.setViewportSize({width: 1280, height: 800});
    // Wide again, the window has room for a page next to the sidebar. None is open, so the profile
    // fills the place and the address follows.
    await expect.poll(() => look(page)).toEqual(['/settings/profile', ACCOUNT, PROFILE]);
});
