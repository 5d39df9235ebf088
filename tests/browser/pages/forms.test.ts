/*
 * Drives the page of form pieces by keyboard alone, in a real browser, and checks field values,
 * focus and what reaches the disk. One built and served page is shared by the tests, while `page`
 * is replaced before each of them.
 */
import type {Locator, Page} from 'playwright-core';
import {beforeEach, expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {readDisk} from '../pageState';
import {setUpPage} from './builtPage';

const site = setUpPage('forms');

let page: Page;

beforeEach(async () => {
    // A page opened straight from the browser gets a context of its own, so a draft that one test
    // stores is not there in the next.
    page = await site.browser.newPage({viewport: {width: 420, height: 900}});
    await page.goto(site.url);
});

const press = async (...keys: string[]) => {
    for (const key of keys) {
        await page.keyboard.press(key);
    }
};
const readField = (field: Locator) => field.evaluate((element: HTMLInputElement) => [element.value, element.selectionStart]);

test('a form is filled in by keyboard alone, and its draft outlives a restart', async () => {
    const merchant = page.getByLabel('Merchant');
    await merchant.focus();
    await press('Enter');
    await page.getByText('This field is required').waitFor();
    await page.keyboard.type('Closed');
    await press('Tab');
    await page.keyboard.type('118.20');
    // Four Tabs lead from the amount to the checkbox, with ArrowDown choosing the currency on the
    // way and Space ticking the box. Four Shift+Tabs lead back, so Enter is pressed in a text
    // field.
    await press('Tab', 'Tab', 'Tab', 'ArrowDown', 'Tab', 'Space', 'Shift+Tab', 'Shift+Tab', 'Shift+Tab', 'Shift+Tab', 'Enter');
    await page.getByText('The service knows no such merchant').waitFor();

    // The reload has to wait for the disk: a draft that has not been written yet would be lost
    // with the window.
    await expect.poll(() => readDisk(page, `${LODEXKEYS.FORMS.DEBUG_DETAILS_FORM}Draft`)).toMatchObject({billable: true});
    await page.reload();
    await expect.poll(() => merchant.inputValue()).toBe('Closed');
    expect(await page.getByLabel('Amount', {exact: true}).inputValue()).toBe('118.20');
    expect(await page.getByRole('radio', {name: 'US dollar'}).getAttribute('aria-checked')).toBe('true');
    expect(await page.getByRole('checkbox').getAttribute('aria-checked')).toBe('true');
});

test('the caret of an amount stays where the typing is', async () => {
    const amount = page.getByLabel('The amount that a screen is about');
    await amount.focus();
    await page.keyboard.type('1234');
    // Three steps left of the end put the caret at 1, so the 7 lands behind the 1 and the caret
    // moves to 2. A refused letter must leave both alone.
    await press('ArrowLeft', 'ArrowLeft', 'ArrowLeft', '7');
    expect(await readField(amount)).toEqual(['17234', 2]);
    await press('x');
    expect(await readField(amount)).toEqual(['17234', 2]);
    await press('Delete');
    expect(await readField(amount)).toEqual(['1734', 2]);
    await press('Backspace');
    expect(await readField(amount)).toEqual(['134', 1]);
    // Selects the 34 behind the caret, which the point then replaces: 134 becomes 1. and then 1.5.
    await press('Shift+End', '.', '5');
    expect(await readField(amount)).toEqual(['1.5', 3]);
});

test('a pane that asks for a code has the caret ready, and gives the focus back', async () => {
    const opener = page.getByRole('button', {name: 'Ask for a magic code'});
    await opener.focus();
    await press('Enter');
    const code = page.getByRole('dialog').getByLabel('Magic code');
    // Typing before the field has the focus would send the digits elsewhere.
    await expect.poll(() => code.evaluate((element) => element === document.activeElement)).toBe(true);
    await page.keyboard.type('123456');
    await page.getByRole('dialog').getByText('Incorrect or invalid magic code').waitFor();
    await press('Escape');
    await expect.poll(() => opener.evaluate((element) => element === document.activeElement)).toBe(true);
});
