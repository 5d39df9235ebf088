/*
 * Checks how far the size of a workspace slows the pages that show it. One test fills a workspace
 * a little, measures, fills it a lot and measures again, then notes the large times against the
 * small ones. Growing goes through the service's commands, measuring through clicks in the
 * browser. The order matters: grow can only add, so the small measurement has to come first.
 */
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {TestClient} from '../service/TestClient';
import {getTab, setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {timeToPaint, waitUntilQuiet} from './paint';

const client = setUpClient();

const ILSE = 'ilse@harborandpine.studio';
const HARBOR = '7A10C0FFEE0D1E01';

async function grow(members: number, categories: number, tags: number) {
    const ilse = await TestClient.signIn(client.service, ILSE);
    // The commands take their lists as JSON text. Places count from 0, so three tags are Client 0
    // to Client 2, and a later, larger call sends those same names again.
    const list = (count: number, toItem: (place: number) => object) =>
        JSON.stringify(Array.from({length: count}, (_, place) => toItem(place)));
    await ilse.send('AddMembersToWorkspace', {
        policyID: HARBOR,
        employees: list(members, (place) => ({email: `member${place}@harborandpine.studio`, role: 'user'})),
    });
    await ilse.send('ImportCategoriesSpreadsheet', {
        policyID: HARBOR,
        categories: list(categories, (place) => ({name: `Cost centre ${place}`, enabled: true})),
    });
    await ilse.send('ImportTagsSpreadsheet', {policyID: HARBOR, tags: list(tags, (place) => ({name: `Client ${place}`, enabled: true}))});
}

/**
 * Returns times under the keys workflows, tags, tab and choosing, by which the test looks them up.
 * Each part begins by bringing the page to its starting point and waiting until it is quiet, so
 * that loading does not run into the first timing.
 */
async function measure(page: Page) {
    const openMenu = async () => {
        // Resolved against the current address, the path stays on the server the client was opened
        // from.
        await page.goto(new URL(`/workspaces/${HARBOR}/members`, page.url()).href);
        await page.getByTestId('WorkspaceInitialPage').waitFor();
        await waitUntilQuiet(page);
    };
    // Searched for inside the menu alone, because a page beside it may have a button of the same
    // name.
    const goTo = (name: string) => page.getByTestId('WorkspaceInitialPage').getByRole('button', {name}).click();
    const open = (name: string, testID: string, text: string) => async () => {
        // Going back to Members first makes the next click a real change of page in each round.
        // The half second lets that page settle and lies outside the timing.
        await goTo('Members');
        await page.waitForTimeout(500);
        return timeToPaint(page, {from: 'click', selector: `[data-testid="${testID}"]`, text}, () => goTo(name));
    };
    await openMenu();
    const pages = await alternate(7, {
        workflows: open('Workflows', 'WorkspaceWorkflowsPage', 'Add approval'),
        tags: open('Tags', 'WorkspaceTagsPage', 'Client'),
    });
    // The tab comes back to where it was left.
    await page.goto(new URL('/workspaces', page.url()).href);
    const list = {selector: '[data-testid="WorkspacesListPage"]', text: 'Harbor & Pine'};
    await page.locator(list.selector).waitFor();
    await waitUntilQuiet(page);
    // With a single entry there is nothing to take turns with; alternate just repeats it. Each
    // round leaves for the inbox first, so that there is a tab to come back to.
    const {tab} = await alternate(7, {
        tab: async () => {
            await getTab(page, 'Inbox').click();
            await page.waitForTimeout(500);
            return timeToPaint(page, {from: 'click', ...list}, () => getTab(page, 'Workspaces').click());
        },
    });
    await page.goto(new URL('/r/4200000000000002', page.url()).href);
    await page.getByText('Nordic Van Rental').first().click();
    // Hidden buttons of the same name are left out, as the click has to land on the one that can
    // be seen.
    const tag = page.getByRole('button', {name: /^Project/}).filter({visible: true});
    await tag.waitFor();
    await waitUntilQuiet(page);
    const {choosing} = await alternate(7, {
        choosing: async () => {
            const time = await timeToPaint(page, {from: 'click', selector: '[role="option"]', text: 'Office move'}, () => tag.click());
            // The list has to be closed again, or the next round's click would not open it. The
            // time is already taken, so neither this nor the pause counts.
            await page.keyboard.press('Escape');
            await page.waitForTimeout(700);
            return time;
        },
    });
    return {...pages, tab, choosing};
}

test('a workspace with 800 members, 1,500 categories and 3,000 tags', async ({task}) => {
    await grow(3, 3, 3);
    const few = await measure(await client.signIn(ILSE));
    await grow(800, 1500, 3000);
    const many = await measure(await client.signInElsewhere(ILSE));
    // An aim of 2 lets the large workspace take up to twice as long as the small one. The key type
    // ties each name to a time that measure returns.
    const compare = (what: string, name: keyof typeof few) => note({task}, {what, value: many[name], against: few[name], aim: 2});
    compare('Open the workspaces with a large one among them, against a small one', 'tab');
    compare('Open the workflows of a large workspace, against a small one', 'workflows');
    compare('Open its tags', 'tags');
    compare('Open the list from which an expense takes one of them', 'choosing');
});
