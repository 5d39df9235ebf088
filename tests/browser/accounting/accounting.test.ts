/*
 * Walks through a workspace's accounting page in a browser: connecting services, changing their
 * settings, failing and recovering, and replacing one service by another. Each test signs in, then
 * works with the row of a service, the side pane and, where permission is given in the browser, a
 * second tab. What the screen cannot prove is read from the service behind the client: its stored
 * policy and its journal of requests. Steps build on those before them, so their order within a
 * test matters.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {setUpClient} from '../harness';

const client = setUpClient({answerDelay: 400});

const HARBOR = '7A10C0FFEE0D1E01';
const ACCOUNTING = `/workspaces/${HARBOR}/accounting`;

/**
 * Resolves the path against the address the page is at, so the page must already show the app.
 * This loads the document afresh, and what was only in memory is gone.
 */
const open = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);
const rowOf = (page: Page, name: string) => page.getByRole('group', {name, exact: true});
/**
 * Takes the last match, as a pane or dialog may come after a like-named button of the page. A
 * string matches any part of a name regardless of case, so "Connect" also fits "Disconnect";
 * patterns with anchors avoid that.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last().click();
const pane = (page: Page) => page.getByRole('dialog', {name: 'Side pane'});

async function openAccounting() {
    const page = await client.signIn();
    await open(page, ACCOUNTING);
    return page;
}

/**
 * The menu item is looked for in the whole page, not in the row that holds the button.
 */
async function choose(page: Page, service: string, item: string) {
    await rowOf(page, service).getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: item}).click();
}

async function allowInBrowser(page: Page, opening: () => Promise<void>, choice = /^Allow$/) {
    // Waiting for the tab starts together with the click, because the tab may open before the
    // click has returned.
    const [tab] = await Promise.all([page.context().waitForEvent('page'), opening()]);
    await tab.getByRole('button', {name: choice}).click();
    await tab.getByText('Connection complete').waitFor();
    await tab.close();
}

/**
 * Fits a first sync only: once the text is there, a later sync would not be waited for.
 */
const untilSynced = (page: Page, service: string) =>
    rowOf(page, service)
        .getByText(/^Last synced/)
        .waitFor();

// Connecting makes the first sync, and the choice in the tab makes the second one fail. The first
// "Sync now" is therefore the one that shows the error, and the next clears it.
test('QuickBooks Online is connected in the browser, set up, fails a sync, recovers and is disconnected', async () => {
    const page = await openAccounting();
    // A row that is not connected has a single button, so it needs no name; with two, the click
    // would fail.
    await allowInBrowser(page, () => rowOf(page, 'QuickBooks Online').getByRole('button').click(), /second sync fail/);
    await untilSynced(page, 'QuickBooks Online');

    await press(page, /^Import$/);
    await press(page, /^Classes/);
    await pane(page).getByRole('switch', {name: 'Import'}).click();
    await press(page, /^Displayed as Tags/);
    await pane(page).getByText('Report fields').click();
    await pane(page)
        .getByRole('button', {name: /^Displayed as Report fields/})
        .waitFor();
    // The pane can show the new choice before the service has stored it, so the policy itself is
    // polled until it has a report field for the classes.
    await expect.poll(() => client.service.world.shared(`policy_${HARBOR}`).fieldList).toHaveProperty('tallivo_field_id_CLASSES');

    // What the workspace has made by hand is still its own
    await open(page, `/workspaces/${HARBOR}/reports`);
    await press(page, /^Cost center/);
    await press(page, /^List values/);
    await press(page, 'Add value');
    await page.getByRole('textbox', {name: 'Value'}).fill('Warehouse');
    await page.keyboard.press('Enter');
    await pane(page).getByRole('group', {name: 'Warehouse'}).waitFor();

    await open(page, `${ACCOUNTING}/quickbooks-online/export/out-of-pocket/type`);
    // Choosing this type must bring up a bank account that is already filled in, which the wait
    // below checks.
    await pane(page).getByText('Check', {exact: true}).click();
    await pane(page)
        .getByRole('button', {name: /^Bank account 1010 Operating account/})
        .waitFor();

    await open(page, `/workspaces/${HARBOR}/categories`);
    // `count` does not wait. Without an imported category on the screen first, it would also find
    // no button on a page that is still loading.
    await page.getByText('Insurance').waitFor();
    expect(await page.getByRole('button', {name: 'Add category'}).count()).toBe(0);

    await open(page, ACCOUNTING);
    await choose(page, 'QuickBooks Online', 'Sync now');
    await page.getByText(/Can't connect to QuickBooks Online \("The trial system/).waitFor();
    await choose(page, 'QuickBooks Online', 'Sync now');
    await page.getByText(/Can't connect/).waitFor({state: 'hidden'});
    await choose(page, 'QuickBooks Online', 'Disconnect');
    await press(page, 'Disconnect');
    await rowOf(page, 'QuickBooks Online').getByRole('button', {name: 'Connect'}).waitFor();
});

// Goes from Sage Intacct to NetSuite to QuickBooks Desktop without disconnecting by hand; each new
// connection has to remove the one before it.
test('wrong credentials have a way out, and one service takes the place of another', async () => {
    const page = await openAccounting();
    const enterCredentials = async (password: string) => {
        await page.getByLabel('Company ID').fill('harbor');
        await page.getByLabel('User ID').fill('ilse');
        await page.getByLabel('Password').fill(password);
        await page.keyboard.press('Enter');
    };
    await rowOf(page, 'Sage Intacct').getByRole('button').click();
    await press(page, 'Next');
    await enterCredentials('wrong');
    await page.getByText(/due to an authentication error/).waitFor();
    // After a refusal the row's menu offers the form again, so the user need not start over.
    await choose(page, 'Sage Intacct', 'Enter your credentials');
    await enterCredentials('right');
    await untilSynced(page, 'Sage Intacct');
    await open(page, `${ACCOUNTING}/sage-intacct/import/user-dimensions`);
    await press(page, 'Add user-defined dimension');
    await page.getByLabel('Integration name').fill('Region');
    await pane(page).getByText('Tag', {exact: true}).click();
    await press(page, 'Confirm');
    await pane(page)
        .getByRole('button', {name: /dimension Region/})
        .waitFor();

    await open(page, ACCOUNTING);
    await rowOf(page, 'NetSuite').getByRole('button').click();
    // With another service still connected, a dialog asks first; only its button begins the setup.
    await page.getByRole('dialog', {name: 'Connect NetSuite'}).getByRole('button', {name: 'Connect'}).click();
    for (const title of [
        'Install the Tallivo bundle',
        'Enable token-based authentication',
        'Enable SOAP web services',
        'Create an access token',
    ]) {
        // Each heading is awaited before going on, so that a click cannot land on the step before.
        await page.getByRole('heading', {name: title}).waitFor();
        await press(page, 'Next');
    }
    for (const label of ['NetSuite Account ID', 'Token ID', 'Token Secret']) {
        await page.getByLabel(label).fill('123');
    }
    // Going back and forth must keep the three values, as they are confirmed without being entered
    // again.
    await press(page, 'Back');
    await press(page, 'Next');
    await press(page, 'Confirm');
    await untilSynced(page, 'NetSuite');
    await open(page, `${ACCOUNTING}/netsuite/import/custom-lists`);
    await press(page, 'Add custom list');
    await press(page, /^Name/);
    await page.getByText('Vehicles').click();
    await press(page, 'Next');
    await page.getByLabel('Transaction field ID').fill('field_1');
    await press(page, 'Next');
    await pane(page).getByText('Tags', {exact: true}).click();
    // Reloading in the middle must lead back to this same step, with the list and the field ID
    // chosen earlier still kept.
    await page.reload();
    await pane(page).getByText('Tags', {exact: true}).click();
    await press(page, 'Next');
    // Refuses this one command until the returned function is called, so everything else goes on
    // working.
    const stopRefusing = client.service.faults.fail({jsonCode: 403}, {command: 'UpdateNetSuiteCustomLists'});
    await press(page, 'Confirm');
    await pane(page)
        .getByText(/something went wrong/)
        .waitFor();
    stopRefusing();
    // The refused entry is kept as a draft: the form opens ready to confirm, with nothing filled
    // in again.
    await press(page, 'Add custom list');
    await press(page, 'Confirm');
    await pane(page)
        .getByRole('button', {name: /^Custom list Vehicles/})
        .waitFor();
    await open(page, `${ACCOUNTING}/netsuite/advanced`);
    await pane(page).getByRole('switch', {name: 'Auto-sync'}).click();

    await open(page, ACCOUNTING);
    await rowOf(page, 'QuickBooks Desktop').getByRole('button').click();
    await page.getByRole('dialog', {name: 'Connect QuickBooks Desktop'}).getByRole('button', {name: 'Connect'}).click();
    await allowInBrowser(page, () => pane(page).getByRole('button', {name: 'Connect', exact: true}).click());
    await untilSynced(page, 'QuickBooks Desktop');
    // Equality with a single key shows that both earlier services are gone, not just that the new
    // one has been added.
    await expect.poll(() => Object.keys(client.service.world.shared(`policy_${HARBOR}`).connections ?? {})).toEqual(['quickbooksDesktop']);

    await choose(page, 'QuickBooks Desktop', 'Reinstall connector');
    await allowInBrowser(page, () => pane(page).getByRole('button', {name: 'Connect', exact: true}).click());
    // The row already says when it last synced, so the closing of the pane is what shows that the
    // reinstallation is through.
    await pane(page).waitFor({state: 'hidden'});
});

test('Xero is connected after a second factor, takes an approved report, and reconciles cards once it syncs by itself', async () => {
    const page = await openAccounting();
    await rowOf(page, 'Xero').getByRole('button').click();
    await press(page, 'Enable two-factor authentication');
    await press(page, 'Copy');
    await press(page, 'Next');
    // The key is shown as eight groups of four characters, 32 in all, from A to Z and 2 to 7.
    // Waiting for it makes sure that it exists before a code is worked out from it.
    await page.getByText(/^([A-Z2-7]{4} ?){8}$/).waitFor();
    await pane(page).getByRole('textbox').last().focus();
    await page.keyboard.type(client.service.twoFactorCode('ilse@harborandpine.studio'));
    await press(page, 'Got it');
    await allowInBrowser(page, () => page.getByRole('dialog', {name: 'Connect Xero'}).getByRole('button', {name: 'Connect'}).click());
    await untilSynced(page, 'Xero');

    await open(page, '/r/4200000000000201');
    // The second click lands where the report is exported a moment later
    await page.getByRole('button', {name: /^Pay \$/}).dblclick({delay: 100});
    // The first export goes through directly and leaves a message in the report. The second finds
    // the report already exported and has to be confirmed.
    for (const again of [false, true]) {
        await page.getByRole('button', {name: 'More'}).first().click();
        await page.getByRole('menuitem', {name: 'Export', exact: true}).click();
        await page.getByRole('menuitem', {name: 'Export to Xero'}).click();
        await (again
            ? press(page, 'Yes, export again')
            : page
                  .getByText(/exported.*Xero/)
                  .first()
                  .waitFor());
    }
    // One answer for each pass of the loop; a refused export would show up here as another code.
    await expect.poll(() => client.service.journal.of('Report_Export').map(({jsonCode}) => jsonCode)).toEqual([200, 200]);

    await open(page, ACCOUNTING);
    await press(page, 'Card reconciliation');
    // Reconciliation depends on auto-sync, so the link leads to that switch first, and the way
    // back returns to the pane where reconciliation is turned on.
    await pane(page).getByRole('link', {name: 'auto-sync'}).click();
    await pane(page).getByRole('switch', {name: 'Auto-sync'}).click();
    await pane(page).getByRole('button', {name: 'Back'}).last().click();
    await pane(page).getByRole('switch', {name: 'Continuous Reconciliation'}).click();
    // Until the request has been made there is no first entry; the optional access then gives
    // undefined and polling goes on.
    await expect.poll(() => client.service.journal.of('ToggleCardContinuousReconciliation')[0]?.jsonCode).toBe(200);
});
