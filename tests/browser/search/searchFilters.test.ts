/*
 * Builds searches through the filter pages and reads the outcome from the text of the search
 * field. A typed query is submitted first, then the filters are opened over it, changed one at a
 * time and applied with "View results". The field's text is thus both the starting point and the
 * result, which shows whether the form loses or reorders anything. The last test starts from a
 * chat instead and checks that the search is bound to it.
 */
import {expect, test} from 'vitest';
import type {Page} from 'playwright-core';
import {getTab, setUpClient} from '../harness';

const client = setUpClient();

const getField = (page: Page) => page.getByTestId('SearchPage').getByRole('combobox', {name: 'Search'});
const getList = (page: Page) => page.getByTestId('SearchAdvancedFiltersPage');
const getFilter = (page: Page) => page.getByTestId('SearchFilterPage');
const getFocused = (page: Page, text: string) => page.locator(':focus').filter({hasText: text});

async function openFilters(page: Page, query: string) {
    await getTab(page, 'Reports').click();
    await getField(page).fill(query);
    await page.keyboard.press('Enter');
    // The exact name is needed, as "Filters" would otherwise also match "Reset filters".
    await page.getByRole('button', {name: 'Filters', exact: true}).click();
}

/**
 * Opens the entry called name, lets change fill in the page behind it, and saves. An entry may be
 * a menu item or a button, so both are sought. The wait at the end matters to the next call, which
 * clicks in the list that this page covers.
 */
async function setFilter(page: Page, name: string, change: () => Promise<void>) {
    await getList(page)
        .getByRole('group')
        .getByRole('menuitem')
        .or(getList(page).getByRole('button'))
        .filter({has: page.getByText(name, {exact: true})})
        .first()
        .click();
    await getFilter(page).getByRole('button', {name: 'Save'}).waitFor();
    await change();
    await getFilter(page).getByRole('button', {name: 'Save'}).click();
    await getFilter(page).waitFor({state: 'detached'});
}

test('a search is put together filter by filter, and keeps what the form has no field for', async () => {
    const page = await client.signIn();
    await openFilters(page, '-tag:Internal date>=2020-01-01');
    const filter = getFilter(page);
    await setFilter(page, 'From', async () => {
        await filter.getByLabel('Search').fill('zof');
        await filter.getByRole('option', {name: 'Zofia Wójcik'}).click();
    });
    await setFilter(page, 'Amount', () => filter.getByLabel('Greater than').fill('12.5'));
    await setFilter(page, 'Category', async () => {
        await filter.getByLabel('Search').fill('lodg');
        await filter.getByRole('option', {name: 'Lodging'}).click();
    });
    await setFilter(page, 'Exported', () => filter.getByText('Never').click());
    await setFilter(page, 'Merchant', async () => {
        // The limit counts bytes, not characters: "é" takes two in UTF-8, so 130 of them make 260
        // and exceed 255. Enter must not save this, and the page stays open for a shorter name.
        await filter.getByLabel('Merchant').fill('é'.repeat(130));
        await page.keyboard.press('Enter');
        await filter.getByText(/260\/255/).waitFor();
        await filter.getByLabel('Merchant').fill('Hotel Aurora');
    });
    await getList(page).getByRole('button', {name: 'View results'}).click();
    // The typed parts keep their place in front, and the filters follow in the order they were
    // set. Only values with a space are quoted.
    const text =
        'type:expense -tag:Internal date>=2020-01-01 from:"Zofia Wójcik" amount>12.5 category:Lodging exported:never merchant:"Hotel Aurora"';
    await expect.poll(() => getField(page).inputValue()).toBe(text);
    await page.getByTestId('SearchPage').getByRole('checkbox', {name: 'Hotel Aurora'}).first().waitFor();

    await page.getByRole('button', {name: /^Date: After/}).click();
    // Applied without a change, the date must leave the text exactly as it was.
    await page.getByRole('button', {name: 'Apply'}).click();
    await page.getByRole('button', {name: 'Filters', exact: true}).click();
    expect(await getField(page).inputValue()).toBe(text);
    await getList(page).getByRole('button', {name: 'Reset filters'}).click();
    await getList(page).getByRole('button', {name: 'Reset filters'}).waitFor({state: 'detached'});
    // The button just pressed has vanished, so the focus has to move on to an entry of the list.
    await getFocused(page, 'Type').waitFor();
    await getList(page).getByRole('button', {name: 'View results'}).click();
    await expect.poll(() => getField(page).inputValue()).toBe('type:expense');

    // Where nothing was found, another filter is tried next
    await getField(page).fill('merchant:nobody');
    await page.keyboard.press('Enter');
    await page.getByRole('button', {name: 'Reset filters'}).click();
    await expect.poll(() => getField(page).inputValue()).toBe('type:expense');
    await getFocused(page, 'Type: Expense').waitFor();
});

test('the field over a chat searches in that chat', async () => {
    const page = await client.signIn();
    await page.getByTestId('BaseSidebarScreen').waitFor();
    await page.keyboard.press('Control+k');
    await page.getByRole('combobox', {name: 'Search'}).fill('priya');
    // The lookahead passes over suggestions that begin with "Search", which also hold the name but
    // would start a search and not open the chat.
    await page
        .getByRole('option', {name: /^(?!Search).*Priya Raman/})
        .first()
        .click();
    await page
        .getByRole('heading', {name: /Priya Raman/})
        .first()
        .waitFor();
    await page.getByTestId('SearchRouter').waitFor({state: 'detached'});
    await page.keyboard.press('Control+k');
    await page.getByRole('combobox', {name: 'Search'}).fill('the');
    await page.getByRole('option', {name: /^Search for the in .*Priya/}).click();
    await expect.poll(() => getField(page).inputValue()).toMatch(/^type:chat in:".*Priya.*" the$/);
});
