/*
 * Times how long screens take to open from the menus of a workspace and of the settings, and how
 * long an ordinary account takes to start. For the screens, each menu gets a new window in which
 * its pages are opened twice: the first pass meets what that window hasn't loaded yet, the second
 * finds it there. The start is timed by the helper that signs in, which also times a window with
 * an empty page.
 */
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {setUpClient} from '../tests/browser/harness';
import {median, note} from './figures';
import {timeToPaint, waitUntilQuiet} from './paint';
import {signInAtHome} from './starts';

const client = setUpClient();

const ILSE = 'ilse@harborandpine.studio';

/** Menus by their address, and what their rows lead to: the caption, the page, and a text that it shows once it is whole. */
const MENUS = {
    '/workspaces/7A10C0FFEE0D1E01/overview': [
        ['Members', 'WorkspaceMembersPage', ILSE],
        ['Categories', 'WorkspaceCategoriesPage', 'Airfare'],
        ['Tags', 'WorkspaceTagsPage', 'Office move'],
        ['Taxes', 'WorkspaceTaxesPage', '%'],
        ['Workflows', 'WorkspaceWorkflowsPage', 'Add approval'],
        ['Rules', 'PolicyRulesPage', 'Receipt'],
    ],
    '/settings/profile': [
        ['Preferences', 'PreferencesPage', 'Language'],
        ['Security', 'SecuritySettingsPage', 'Two-factor'],
        ['Wallet', 'WalletPage', 'Bank accounts'],
        ['About', 'AboutPage', 'Report a bug'],
    ],
} as const;

/** Opens each page of a menu in turn, in milliseconds each. */
async function openAll(page: Page, menu: keyof typeof MENUS) {
    const times: number[] = [];
    for (const [name, testID, text] of MENUS[menu]) {
        // Both menus go through the same code, so the locator accepts the menu page of either.
        const row = page.locator('[data-testid="WorkspaceInitialPage"], [data-testid="InitialSettingsPage"]').getByRole('button', {name});
        // Waits for the text inside the page and not just for the page, which could stand there
        // before its content does.
        const wait = {from: 'click', selector: `[data-testid="${testID}"]`, text} as const;
        times.push(await timeToPaint(page, wait, () => row.first().click()));
        // What one page still does isn't the next one's.
        await waitUntilQuiet(page);
    }
    return times;
}

test('ten screens in a new window', async ({task}) => {
    const home = await client.signIn(ILSE);
    await waitUntilQuiet(home);
    // Three rounds of six and four pages give 30 times in each list.
    const [first, again]: [number[], number[]] = [[], []];
    for (let round = 0; round < 3; round += 1) {
        for (const menu of Object.keys(MENUS) as Array<keyof typeof MENUS>) {
            // The window has to be new in each round, or the first opening would find everything
            // loaded by the round before.
            const page = await client.open(menu);
            await page.getByTestId('tab-bar').waitFor();
            await waitUntilQuiet(page);
            first.push(...(await openAll(page, menu)));
            // Has to follow the pass above in the same window, since that one loads what this one
            // is to find.
            again.push(...(await openAll(page, menu)));
            await page.close();
        }
    }
    note(
        {task},
        {what: 'Open a screen for the first time in a window, against again', value: median(first), against: median(again), aim: 2},
    );
});

test('the start of an ordinary account', async ({task}) => {
    const starts = await (await signInAtHome(client, ILSE)).timeStarts();
    note(
        {task},
        {
            what: 'Start with an ordinary account, against a window with an empty page',
            value: starts.client,
            against: starts.empty,
            aim: 2.3,
        },
    );
});
