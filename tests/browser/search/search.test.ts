/*
 * Drives the search page and the search field that opens over other screens, with real key presses
 * and clicks in a browser. The tests share one client from setUpClient, and each signs in for a
 * page of its own. The helpers return locators, which look for their element anew at every use, so
 * one can be kept while the screen is redrawn. Because the client answers a key or click only
 * after some time, a step waits for its visible effect before the next one is sent. Faults are set
 * on the client's service or on the browser's network before the step that should meet them.
 */
import {expect, test} from 'vitest';
import type {Page} from 'playwright-core';
import {getTab, NARROW, setUpClient} from '../harness';

const client = setUpClient();

const getPage = (page: Page) => page.getByTestId('SearchPage');
/**
 * Sought within the search page because the field that opens over other screens is a combobox as
 * well, and is reached through its own test id.
 */
const getField = (page: Page) => getPage(page).getByRole('combobox', {name: 'Search'});
const getMenu = (page: Page) => page.getByTestId('SearchSidebar');
const getTotal = (page: Page) => page.getByTestId('SearchPageFooter');

async function openReports(page: Page) {
    await getTab(page, 'Reports').click();
    // The row with this merchant is the sign that the first results are drawn. Without the wait,
    // later steps could act on a page that is still loading.
    await getPage(page).getByText('Café Mirabel').first().waitFor();
}

test('a search is typed with the keyboard alone, its results are opened and picked', async () => {
    const page = await client.signIn();
    await openReports(page);

    // What is no search goes with its complaint when the field is left
    await getField(page).fill('type:nonsense');
    await page.keyboard.press('Enter');
    await expect.poll(() => getField(page).getAttribute('aria-invalid')).toBe('true');
    await page.keyboard.press('Escape');
    await expect.poll(() => getField(page).getAttribute('aria-invalid')).toBe('false');

    // The shortcut puts the keys into the field, and End moves the caret behind the text there. So
    // " from:zof" is added to "type:expense" and doesn't replace it.
    await page.keyboard.press('Control+k');
    await page.keyboard.press('End');
    await page.keyboard.type(' from:zof');
    // The list follows the typing a moment late, and until then offers her chat under the same name
    await page.getByRole('option', {name: /from:zof\b/}).waitFor();
    await page.keyboard.press('ArrowDown');
    // Enter takes whatever is selected at that moment, so the test first waits until the arrow has
    // reached this person.
    await page.getByRole('option', {name: 'Zofia Wójcik', selected: true}).waitFor();
    await page.keyboard.press('Enter');
    // Undo has to take back the picked name as a single step and leave the letters that were
    // typed, "from:zof". Redo then brings the name back, and typing goes on behind it. No space is
    // typed before "amount", yet one is expected in the final value.
    await page.keyboard.press('Control+z');
    await expect.poll(() => getField(page).inputValue()).toBe('type:expense from:zof');
    await page.keyboard.press('Control+Shift+z');
    await page.keyboard.type('amount>500');
    await page.keyboard.press('Enter');
    await expect.poll(() => getTotal(page).textContent()).toMatch(/Expenses: 4/);
    await expect.poll(() => getField(page).inputValue()).toBe('type:expense from:"Zofia Wójcik" amount>500');
    // The field has gone with the page before
    await page.getByRole('region', {name: 'Results'}).and(page.locator(':focus')).waitFor();
    await page.getByTestId('announcements').getByText('Results: 4').waitFor();

    await getPage(page).locator('.result-row').first().waitFor();
    await page.keyboard.press('ArrowDown');
    // Focus has to sit inside a row before Enter is pressed, as the key goes to whatever holds the
    // focus.
    await getPage(page).locator('.result-row :focus').waitFor();
    await page.keyboard.press('Enter');
    await expect.poll(() => page.url()).toContain('/search/view/');
    await page
        .getByText(/expense$/)
        .last()
        .waitFor();
    await page.keyboard.press('Escape');
    await expect.poll(() => page.url()).not.toContain('/search/view/');

    await getPage(page).getByRole('checkbox', {name: 'Skyline Air'}).first().click();
    await getPage(page).getByRole('checkbox', {name: 'Hotel Aurora'}).first().click();
    // While rows are ticked, the footer counts only these: two of the four. The text has no space
    // after "2" because textContent joins neighbouring elements without one.
    await expect.poll(() => getTotal(page).textContent()).toBe('Expenses: 2Total spend: $1,476.40');
    await getPage(page)
        .getByRole('button', {name: /^2 selected/})
        .click();
    await page.getByRole('menuitem', {name: 'Clear selection'}).click();
    await expect.poll(() => getTotal(page).textContent()).toMatch(/Expenses: 4/);

    // The results come anew with each order, the last time from the store
    const sort = getPage(page).getByRole('button', {name: 'Sort by Amount'});
    await sort.focus();
    // The button keeps its focus through all three rounds, for each Enter relies on it. The name
    // "Sort by Amount" is matched as a part, so the locator still finds the button once the order
    // has been added to its label.
    for (const order of ['descending', 'ascending', 'descending']) {
        await page.keyboard.press('Enter');
        await expect.poll(() => sort.and(page.locator(':focus')).getAttribute('aria-label')).toBe(`Sort by Amount, ${order}`);
    }

    // Each of these searches has a field of its own
    await page.keyboard.press('Control+k');
    await getField(page).and(page.locator(':focus')).waitFor();
});

test('the marks of people scroll along under a long search, also one that runs from right to left', async () => {
    const page = await client.signIn();
    await openReports(page);
    // Scrolls the field and returns how far the element before it, which carries the marks, has
    // followed. The answer is read in the next frame, since the browser reports a scroll just
    // before it runs the callbacks of a frame.
    const scroll = (place: number) =>
        getField(page).evaluate((field, left) => {
            field.scrollLeft = left;
            return new Promise((resolve) => requestAnimationFrame(() => resolve(field.previousElementSibling?.scrollLeft)));
        }, place);
    // Sixty times "taxi " makes 300 characters, far more than the field can show, so there is room
    // to scroll by 300 pixels.
    await getField(page).fill(`from:zofia ${'taxi '.repeat(60)}`);
    await expect.poll(() => scroll(300)).toBe(300);
    await getField(page).fill(`محمد from:zofia ${'taxi '.repeat(60)}`);
    // In text that runs from right to left, scrollLeft is 0 at the right edge and falls below zero
    // towards the left, hence the minus.
    await expect.poll(() => scroll(-300)).toBe(-300);
});

test('filters change the search, which can be kept under a name, renamed and deleted', async () => {
    const page = await client.signIn();
    await openReports(page);
    await getPage(page).getByRole('button', {name: 'Status'}).click();
    await page.getByRole('option', {name: 'Outstanding'}).click();
    await page.getByRole('button', {name: 'Apply'}).click();
    await expect.poll(() => getField(page).inputValue()).toBe('type:expense status:outstanding');

    await getPage(page).getByRole('button', {name: 'Save search'}).click();
    await page.getByRole('textbox', {name: 'Search name'}).fill('To look at');
    await page.keyboard.press('Enter');
    const saved = getMenu(page).getByRole('link', {name: 'To look at'});
    await expect.poll(() => saved.getAttribute('aria-current')).toBe('page');
    // Exactly one command may reach the service, although the name was confirmed with Enter and
    // not with a button.
    await expect.poll(() => client.service.journal.of('SaveSearch')).toHaveLength(1);

    await getMenu(page).getByRole('button', {name: 'More'}).last().click();
    await page.getByRole('menuitem', {name: 'Delete'}).click();
    // The first "Delete" is an entry of the menu, this one the button that confirms it. The
    // different roles keep the two apart.
    await page.getByRole('button', {name: 'Delete'}).click();
    await saved.waitFor({state: 'detached'});
    await expect.poll(() => getField(page).inputValue()).toBe('type:expense');
});

test('the field over other screens finds people, and closes with the browser’s way back', async () => {
    const page = await client.signIn();
    const router = page.getByTestId('SearchRouter');
    await page.keyboard.press('Control+k');
    await router.waitFor();
    await page.goBack();
    // The way back only closes the field, so opening it must have added an entry to the history.
    await router.waitFor({state: 'detached'});

    // Everybody's address holds the name of the company's chat
    await page.keyboard.press('Control+k');
    await page.keyboard.type('harbor');
    await router.getByRole('option', {name: /^Harbor & Pine/}).waitFor();
    await router.getByRole('combobox').fill('priya');
    await router
        .getByRole('option', {name: /Priya Raman/})
        .first()
        .click();
    await page
        .getByRole('heading', {name: /Priya Raman/})
        .first()
        .waitFor();
    await expect.poll(() => router.count()).toBe(0);

    // Enter opens a chat, and isn't typed into its composer
    await page.keyboard.press('Control+k');
    await page.keyboard.type('jonas');
    // The address shows that the list already belongs to "jonas". An arrow pressed earlier would
    // move through the options of the text before.
    await router.getByRole('option', {name: /jonas@/}).waitFor();
    await page.keyboard.press('ArrowUp');
    await page.keyboard.press('Enter');
    await router.waitFor({state: 'detached'});
    const composer = page.getByRole('textbox', {name: 'Write something...'}).and(page.locator(':focus'));
    await expect.poll(() => composer.inputValue()).toBe('');

    const button = page.getByTestId('searchButton').filter({visible: true});
    await button.click();
    await router.waitFor();
    await page.keyboard.press('Escape');
    await button.and(page.locator(':focus')).waitFor();
    const address = page.url();
    await page.goBack();
    // If closing with Escape left the field's own entry in the history, going back would stay at
    // the same address. A changed address shows that the entry went with it.
    await expect.poll(() => page.url()).not.toBe(address);
});

test('results that come late leave the arrow keys to the list that lies over them', async () => {
    const page = await client.signIn();
    // Held before the tab is opened, so that the first results can arrive only after release(),
    // when the options are already open.
    const release = client.service.faults.hold('Search');
    await getTab(page, 'Reports').click();
    await getField(page).click();
    await page.getByRole('option').first().waitFor();
    release();
    await getPage(page).locator('.result-row').first().waitFor();
    await page.keyboard.press('ArrowDown');
    await expect.poll(() => page.getByRole('option', {selected: true}).count()).toBe(1);
});

test('offline the last results stay, and a search that waits starts by itself', async () => {
    const page = await client.signIn('ilse@harborandpine.studio', NARROW);
    await openReports(page);
    await page.context().setOffline(true);
    await getPage(page)
        .getByText(/You appear to be offline/)
        .first()
        .waitFor();
    // Checked at once and not polled: the old results have to be there at the very moment the
    // notice is, not come back later.
    expect(await getPage(page).getByText('Café Mirabel').first().isVisible()).toBe(true);

    await getPage(page).getByRole('button', {name: 'Reports'}).click();
    await page.getByRole('menuitem', {name: 'Chats'}).click();
    await getPage(page)
        .getByRole('heading', {name: /You appear to be offline/})
        .waitFor();
    // Nothing is pressed after this. The chats asked for while offline have to arrive through the
    // connection alone.
    await page.context().setOffline(false);
    await getPage(page).getByText('Will do.').first().waitFor();
});
