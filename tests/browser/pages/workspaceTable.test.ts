/*
 * Checks in the gallery that a long table draws only some of its rows, and that a deletion covers
 * exactly the rows that are selected under the current search.
 */
import {expect, test} from 'vitest';
import {holdSettlingButtons} from '../pageState';
import {setUpPage} from './builtPage';

const site = setUpPage('gallery');

test('a table of 5,000 rows draws few of them, refuses and confirms what is done to the selected ones', async () => {
    const page = await site.browser.newPage({viewport: {width: 1000, height: 1100}, reducedMotion: 'reduce'});
    await holdSettlingButtons(page.context());
    await page.goto(`${site.url}?section=Money and workspaces`);
    await page.getByRole('tab', {name: 'Table'}).click();
    const boxes = page.getByRole('checkbox');
    // Without this wait the count below could be taken of a table that has no rows yet, and would
    // pass.
    await boxes.nth(5).waitFor();
    expect(await boxes.count()).toBeLessThan(100);

    const deleteAll = async (count: number) => {
        await page.getByRole('checkbox', {name: 'Select all'}).click();
        await page.getByRole('button', {name: new RegExp(`^${count} selected`)}).click();
        await page.getByRole('menuitem', {name: 'Delete rates'}).click();
    };

    await deleteAll(5000);
    await page.getByRole('dialog', {name: 'One rate has to stay'}).getByRole('button').click();
    // The refused deletion leaves the rows selected; this press clears them before the search.
    await page.getByRole('checkbox', {name: 'Select all'}).click();

    await page.getByRole('searchbox').fill('rate 499');
    await page.getByText('Rate 1499', {exact: true}).waitFor();
    // Fifteen rates up to 5000 contain 499: 499, 1499, 2499, 3499 and 4499, and the ten from 4990
    // to 4999.
    await deleteAll(15);
    await page.getByRole('dialog', {name: 'Delete rates'}).getByRole('button', {name: 'Delete'}).click();
    await page.getByText('No results found').waitFor();
    await page.getByRole('searchbox').fill('5000');
    // A row outside the search must have survived.
    await page.getByText('Rate 5000').waitFor();
});
