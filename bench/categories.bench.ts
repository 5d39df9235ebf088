/*
 * Times three things on the categories page of a workspace: opening it, typing into its search
 * field and switching a category. The same measure runs on one page twice, first with the table
 * filled to 20 categories and then to 5,000, and the second result is set against the first. The
 * order counts, because fill adds categories and doesn't remove them.
 */
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {TestClient} from '../service/TestClient';
import {setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {timeToPaint} from './paint';

const client = setUpClient();

const ILSE = 'ilse@harborandpine.studio';
const HARBOR = '7A10C0FFEE0D1E01';
const ROW = '[data-testid="WorkspaceCategoriesPage"] [role="group"]';
const ROUNDS = 5;

/** Tops the workspace's categories up to a number. */
async function fill(count: number) {
    // Names count down from the wanted number, so a later call doesn't repeat those of an earlier
    // one. With 12 there and 20 wanted, 8 are added, "Cost centre 20" to "Cost centre 13"; going
    // on to 5,000 adds 4,980, from 5000 down to 21.
    const missing = count - Object.keys(client.service.world.shared(`policyCategories_${HARBOR}`)).length;
    const categories = Array.from({length: missing}, (_, index) => ({name: `Cost centre ${count - index}`, enabled: true}));
    const ilse = await TestClient.signIn(client.service, ILSE);
    await ilse.send('ImportCategoriesSpreadsheet', {policyID: HARBOR, categories: JSON.stringify(categories)});
}

async function measure(page: Page) {
    await page.goto(new URL(`/workspaces/${HARBOR}/tags`, page.url()).href);
    const goTo = (name: string) => page.getByTestId('WorkspaceInitialPage').getByRole('button', {name}).click();
    const rows = page.locator(ROW).filter({visible: true});
    const find = page.getByRole('searchbox', {name: 'Find category'});
    const {opening} = await alternate(ROUNDS, {
        opening: async () => {
            // The table has to be out of sight before the click, or its old rows would count as
            // the opened page.
            await goTo('Tags');
            await rows.first().waitFor({state: 'hidden'});
            return timeToPaint(page, {from: 'click', selector: ROW, text: 'Airfare'}, () => goTo('Categories'));
        },
    });
    const {typing} = await alternate(ROUNDS, {
        typing: async () => {
            // The last round left a "c" in the field. Without emptying it, the text to wait for
            // would be there before the key press.
            await find.fill('');
            await rows.first().waitFor();
            return timeToPaint(page, {from: 'keydown', selector: 'input', text: 'c'}, () => page.keyboard.press('c'));
        },
    });
    await find.fill('');
    await rows.filter({hasText: 'Airfare'}).click();
    const toggle = page.getByRole('switch', {name: 'Enabled'});
    const {switching} = await alternate(ROUNDS, {
        switching: async () => {
            await page.waitForTimeout(500);
            // Each round turns the switch over, so the state to wait for is read anew: from on,
            // the selector asks for aria-checked="false", and in the next round for "true". An odd
            // number of rounds leaves the category the other way round for the second measure,
            // which this also covers.
            const isOn = await toggle.isChecked();
            const selector = `[role="switch"][aria-label="Enabled"][aria-checked="${!isOn}"]`;
            return timeToPaint(page, {from: 'click', selector}, () => toggle.click());
        },
    });
    return {opening, typing, switching};
}

test('a table of thousands', async ({task}) => {
    await fill(20);
    const page = await client.signIn(ILSE);
    const few = await measure(page);
    await fill(5000);
    const many = await measure(page);
    note({task}, {what: 'Open a table of 5,000 categories, against one of 20', value: many.opening, against: few.opening, aim: 2});
    note({task}, {what: 'A key press in its search field', value: many.typing, against: few.typing, aim: 2});
    note({task}, {what: 'Switch one of its rows', value: many.switching, against: few.switching, aim: 2});
});
