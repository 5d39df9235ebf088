/*
 * Fills in the forms of the set-up and moves on from them, each step starting on its own form and
 * ending past it. `enterPerson` hands over to `enterAddress`, which chooses the state through
 * `pick`. Name, date and address are fixed apart from the first name, so that alone tells two
 * people apart.
 */
import type {Page} from 'playwright-core';
import {getRow, press, save} from '../workspaces/workspacePage';

/** Steps of setting up a business bank account. */

export const field = (page: Page, name: string) => page.getByLabel(name, {exact: true}).filter({visible: true}).last();
export const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).first().waitFor();

export async function pick(page: Page, row: RegExp, choice: string) {
    await press(page, row);
    await getRow(page, choice).click();
    // The pane has to leave the page first, or the next press might land on it.
    await page.getByTestId('RowWithPane').waitFor({state: 'detached'});
}

export async function enterAddress(page: Page, streetLabel: string) {
    await field(page, streetLabel).fill('48 Cannery Wharf');
    await field(page, 'City').fill('Portland');
    await pick(page, /State/, 'Alaska');
    await field(page, 'Zip / Postcode').fill('99501');
    await press(page, 'Next');
}

export async function enterPerson(page: Page, firstName: string) {
    await field(page, 'Legal first name').fill(firstName);
    await save(page, 'Legal last name', 'Brandt');
    await field(page, 'Date of birth').fill('1984-03-09');
    await press(page, 'Next');
    await save(page, 'Last 4 of SSN', '4821');
    await enterAddress(page, 'Personal address');
    // The state is chosen as Alaska but summed up as AK.
    await see(page, '48 Cannery Wharf, Portland, AK 99501');
}

export async function answer(page: Page, question: RegExp, choice: string) {
    await page.getByRole('radiogroup', {name: question}).getByRole('radio', {name: choice}).click();
    await press(page, 'Confirm');
}

export async function enterAmounts(page: Page, cents: readonly number[], outcome: string) {
    for (const [place, amount] of cents.entries()) {
        // Places count from 0 and labels from 1, and the form takes whole units: a first amount of
        // 900 cents goes into `Transaction 1` as 9.
        await field(page, `Transaction ${place + 1}`).fill(String(amount / 100));
    }
    await press(page, 'Validate');
    await see(page, outcome);
}
