/*
 * Checks that settings made on an admin's pages have their effect elsewhere: on the expense of a
 * member, in the stored policy, and in the commands the service has received. The helpers open a
 * row of settings and either type a value or choose an option, and the tests then poll the
 * service's records or read its journal.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {setUpClient} from '../harness';
import {DINNER, threadOf} from '../screens/records';
import {chooseFromMore, closed, getRow, HARBOR, openPage, press, save, visit} from './workspacePage';

const client = setUpClient();

const ZOFIA = 'zofia@harborandpine.studio';
const stored = (kind: string) => client.service.world.shared(`${kind}_${HARBOR}`);
const getPane = (page: Page) => page.getByRole('dialog', {name: 'Side pane'});

/**
 * Matches the start of the button's name, because the current value can follow the label. The
 * field is given separately where its label differs from that of the row.
 */
async function fill(page: Page, row: string, text: string, field = row) {
    await press(page, new RegExp(`^${row}`));
    await save(page, field, text);
}

async function choose(page: Page, row: string, choice: string) {
    await press(page, new RegExp(`^${row}`));
    const option = getPane(page).getByRole('option', {name: choice}).filter({visible: true});
    await option.last().click();
    // Waits for the list to go, so that the next step doesn't press something in it.
    await option.waitFor({state: 'detached'});
}

test("what an admin sets for a category, a tag and a tax acts on a member's next expense", async () => {
    const page = await client.signIn();
    await visit(page, 'taxes/rate/id_FOOD');
    await fill(page, 'Value', '20');
    await fill(page, 'Tax code', 'id_MEALS');
    // The code is part of the address, which has to follow the new one before the test goes back.
    await page.waitForURL('**/id_MEALS');
    await press(page, 'Back');
    await closed(page);
    await chooseFromMore(page, 'Settings');
    await choose(page, 'Workspace currency default', 'Standard');
    await press(page, 'Back');

    await openPage(page, 'Tags');
    await press(page, 'Add tag');
    await save(page, 'Name', 'Bergen');

    await openPage(page, 'Categories');
    await getRow(page, 'Lodging').click();
    await fill(page, 'Name', 'Beds');
    // Set against the workspace default "Standard", so the tax code of the expense tells which of
    // the two was applied.
    await choose(page, 'Default tax rate', 'Food');
    // The expense of 120 below exceeds this limit. Receipts are set to Never, and the list of
    // violations has to hold exactly one entry, the one for the limit.
    await fill(page, 'Flag amounts over', '100', 'Max amount');
    await choose(page, 'Require receipts over', 'Never');
    await choose(page, 'Approver', 'Astrid');
    await expect.poll(() => stored('policy')).toMatchObject({rules: {approvalRules: [{approver: 'astrid@harborandpine.studio'}]}});

    const member = await client.signInElsewhere(ZOFIA);
    await member.goto(new URL('/start/create/manual', member.url()).href);
    await save(member, 'Amount', '120');
    await fill(member, 'Merchant', 'Hotel Norr');
    await choose(member, 'Category', 'Beds');
    await choose(member, 'Project', 'Bergen');
    await press(member, /^Create \$120/);
    await expect.poll(() => client.service.journal.of('RequestMoney')[0]?.jsonCode).toBe(200);

    // The ID is known only from the request, so this must come after the poll that finds it
    // answered.
    const {transactionID} = client.service.journal.of('RequestMoney')[0]?.parameters ?? {};
    // The tax is contained in the amount: 120 at 20% is 100 plus 20, stored in hundredths and with
    // a negative sign as -2000.
    const expense = {category: 'Beds', tag: 'Bergen', taxCode: 'id_MEALS', taxAmount: -2000};
    await expect.poll(() => client.service.record(ZOFIA, `transactions_${transactionID}`)).toMatchObject(expense);
    await expect
        .poll(() => client.service.record(ZOFIA, `transactionViolations_${transactionID}`))
        .toMatchObject([{name: 'overCategoryLimit'}]);
});

test('billable expenses that are not tracked any more come back with the rule that makes new ones billable', async () => {
    // The default is already on but disabled, so choosing it must clear the disabled flag as well.
    const before = {defaultBillable: true, disabledFields: {defaultBillable: true}};
    client.service.world.change((change) => change.merge(`policy_${HARBOR}`, before));
    const page = await client.signIn();
    await visit(page, 'rules');
    await choose(page, 'Billable default', 'most often re-billed');
    await expect.poll(() => stored('policy')).toMatchObject({defaultBillable: true, disabledFields: {defaultBillable: false}});
});

test('the second click of a double click chooses nothing in the pane that the first has opened', async () => {
    const page = await client.signIn();
    for (const [address, name] of [
        [`/workspaces/${HARBOR}/rules`, /^Cash expense default/],
        [`/r/${threadOf(DINNER)}`, /^Category/],
    ] as const) {
        await page.goto(new URL(address, page.url()).href);
        const row = page.getByRole('button', {name}).filter({visible: true});
        const {width, height} = await row.evaluate((element) => element.getBoundingClientRect());
        // Clicks near the right end of the row, 40 pixels from its edge.
        await row.click({position: {x: width - 40, y: height / 2}});
        // A trial click waits until the option could be clicked but chooses nothing. The raw press
        // and release after it carry a click count of 2, as the second half of a double click
        // does.
        await getPane(page).getByRole('option').first().click({trial: true});
        await page.mouse.down({clickCount: 2});
        await page.mouse.up({clickCount: 2});
        // Back can be pressed only if the pane is still open, so the second click has not closed
        // it by choosing.
        await press(page, 'Back');
        await closed(page);
    }
    expect(client.service.journal.of('SetPolicyReimbursableMode')).toEqual([]);
    expect(client.service.journal.of('UpdateMoneyRequestCategory')).toEqual([]);
});
