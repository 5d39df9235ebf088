/*
 * Checks how money ties down a workspace: which features can't be switched off, what blocks its
 * deletion, and what a chosen bank account changes. The tests first write balances or account
 * settings straight into the service's records, then work through the pages and compare what is
 * shown with the stored policy.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {getTab, setUpClient} from '../harness';
import {chooseFromMore, closed, HARBOR, openPage, press, visit} from './workspacePage';

const client = setUpClient();
const getPolicy = () => client.service.world.shared(`policy_${HARBOR}`);
/**
 * Merges into the stored policy past the pages, so only the given fields need naming.
 */
const changePolicy = (fields: object) => client.service.world.change((change) => change.merge(`policy_${HARBOR}`, fields));
/**
 * Skips hidden matches, which would otherwise be waited for in vain if they came first.
 */
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).first().waitFor();

test('cards hold their switches, a balance holds the workspace, and the cards go with it', async () => {
    // In hundredths, so the invoices page shows 96000 as $960.00.
    changePolicy({invoice: {bankAccount: {stripeConnectAccountBalance: 96000}}});
    client.service.world.change((change) => change.merge('private_tallivoCardSettings_910001', {currentBalance: 0}));
    const page = await client.signIn();
    await visit(page, 'more-features');
    for (const [name, reason] of [
        ['Tallivo Card', /can’t disable the Tallivo Card/],
        ['Company cards', /can’t disable company cards/],
        ['Workflows', /rely on approval workflows/],
    ] as const) {
        await page.getByRole('switch', {name}).click();
        await see(page, reason);
        await press(page, 'Cancel');
        // Waits for the explanation to go before the next switch is clicked beneath it.
        await page.getByText(reason).waitFor({state: 'detached'});
    }
    expect(getPolicy()).toMatchObject({areTallivoCardsEnabled: true, areCompanyCardsEnabled: true, areWorkflowsEnabled: true});

    await openPage(page, 'Overview');
    // With a balance left, Delete offers nothing but "Got it". Once the balance is $0.00, the same
    // menu item asks for confirmation instead.
    await chooseFromMore(page, 'Delete');
    await press(page, 'Got it');

    await openPage(page, 'Invoices');
    await see(page, '$960.00');
    await page.getByTestId('WorkspaceInvoicesPage').getByRole('button', {name: /more/i}).last().click();
    await page.getByRole('menuitem', {name: /default/i}).click();
    await see(page, '$0.00');

    await openPage(page, 'Overview');
    await chooseFromMore(page, 'Delete');
    await see(page, /remove all card feeds and assigned cards/);
    await press(page, 'Delete');
    await expect.poll(() => getPolicy().id).toBeUndefined();
    await getTab(page, 'Account').click();
    await page.getByRole('button', {name: 'Wallet'}).click();
    // This account has to be seen first: a wallet that is still loading would also show none of
    // the numbers counted below.
    await see(page, /4417/);
    await expect
        .poll(() =>
            page
                .getByText(/5508|1146|9032/)
                .filter({visible: true})
                .count(),
        )
        .toBe(0);
});

test('an account that is chosen offline shows at once, and holds the currency', async () => {
    changePolicy({achAccount: null, reimbursementChoice: 'reimburseManual'});
    const page = await client.signIn();
    await visit(page, 'workflows');
    await press(page, 'Add bank account');
    const account = page.getByTestId('ConnectExistingBankAccountPage').getByRole('button', {name: /4417/});
    // The account must be on the page before the connection is cut, as it could not be loaded
    // afterwards.
    await account.waitFor();
    await client.context.setOffline(true);
    await account.click();
    await see(page, /, owned by ilse@harborandpine.studio, pay from …\u20604417\?$/);
    await press(page, 'Go on');
    await closed(page);
    // Shown while still offline, so it can't stem from an answer of the service. The stored policy
    // follows after reconnecting.
    await see(page, /Alder Bank.*4417/);
    await client.context.setOffline(false);
    await expect.poll(() => getPolicy()).toMatchObject({reimbursementChoice: 'reimburseYes', achAccount: {bankAccountID: 7001}});
    await openPage(page, 'Overview');
    await see(page, /can.t be changed because/);
});
