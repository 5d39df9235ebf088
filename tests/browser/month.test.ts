/*
 * Plays one long story through the screens: a company is founded, linked to a bank and to its
 * accounting, and then two expenses are recorded, approved, paid, exported and found again by a
 * search. The helpers are the chapters and depend on their order, since one may start from the
 * page or the data that another has left. Three people act on pages of their own against one
 * service, whose journal tells what was really accepted. Midway the service is restarted while one
 * of them is cut off from it.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {setupOf} from '../../service/commands/payments/setup';
import {answer, enterAddress, enterAmounts, enterPerson, field, pick, see} from './payments/bankSteps';
import {getTab, setUpClient} from './harness';
import {closed, getRow, openPage, press, save} from './workspaces/workspacePage';

/** A company that did not exist this morning: Nora runs it, Finn spends its money, and Mara approves. */

const client = setUpClient({answerDelay: 400});
const [NORA, FINN, MARA] = ['nora@lind.example', 'finn@lind.example', 'mara@lind.example'];

const getPane = (page: Page) => page.getByRole('dialog', {name: 'Side pane'});
/**
 * Counts what the journal holds at the moment, so a restart of the service brings it back to zero.
 * Refused requests have another jsonCode and are left out.
 */
const countAccepted = (command: string) => client.service.journal.of(command).filter(({jsonCode}) => jsonCode === 200).length;

/**
 * Ends on the Workflows page of the new workspace and hands that page on, because connectBank
 * reads the workspace from its address and begins with a switch found there.
 */
async function foundCompany() {
    const nora = await client.signUp(NORA);
    for (const name of ["Manage my team's expenses", '1-10 employees', 'QuickBooks Online']) {
        await nora.getByRole('radio', {name, exact: true}).click();
        await press(nora, 'Continue');
    }
    await nora
        .getByRole('dialog', {name: /What features/})
        .getByRole('button', {name: 'Continue'})
        .click();
    await press(nora, 'Skip');
    await nora.getByRole('checkbox', {name: /Create a workspace/}).waitFor();
    await getTab(nora, 'Workspaces').click();
    await nora.getByRole('button', {name: /^Lind's Workspace/}).click();
    await nora.getByTestId('WorkspaceOverviewPage').waitFor();

    await openPage(nora, 'Categories');
    await press(nora, 'Add category');
    await save(nora, 'Name', 'Clay and glazes');

    await openPage(nora, 'Members');
    await press(nora, 'Invite member');
    for (const login of [FINN, MARA]) {
        await nora.getByLabel('Name, email, or phone number').fill(login);
        await getRow(nora, login).click();
    }
    await press(nora, 'Next');
    await press(nora, 'Invite');

    await openPage(nora, 'Workflows');
    await nora.getByRole('switch', {name: 'Add approvals'}).check();
    await press(nora, 'Add approval workflow');
    await getRow(nora, FINN).click();
    await press(nora, 'Next');
    await nora.getByTestId('WorkspaceWorkflowsApprovalsApproverPage').getByRole('option', {name: MARA}).click();
    await press(nora, 'Add workflow');
    await closed(nora);
    return nora;
}

async function connectBank(nora: Page) {
    // The address names the workspace, as in /workspaces/AB12/workflows, which gives AB12. It is
    // read before anything is pressed, while the page is still inside that workspace, and is
    // needed near the end to look up the deposits.
    const [, policyID = ''] = /workspaces\/(\w+)/.exec(nora.url()) ?? [];
    await nora.getByRole('switch', {name: 'Make or track payments'}).check();
    await press(nora, /bank account/);
    await press(nora, 'Connect manually');
    await press(nora, 'Confirm');
    await field(nora, 'Account number').fill('000123456789');
    await save(nora, 'Routing number', '011401533');
    await press(nora, 'Confirm');
    await enterPerson(nora, 'Nora');
    await press(nora, 'Confirm');
    await nora.getByRole('radio', {name: 'My identity is confirmed'}).click();
    await press(nora, 'Finish check');
    await save(nora, 'Legal company name', 'Lind Ceramics LLC');
    await save(nora, 'Tax ID number', '123456789');
    await save(nora, 'Company website', 'lindceramics.com');
    await save(nora, 'Phone number', '(503) 226-1211');
    await enterAddress(nora, 'Company address');
    await pick(nora, /Company type/, 'Partnership');
    await press(nora, 'Next');
    await field(nora, 'Incorporation date').fill('2015-06-01');
    await press(nora, 'Next');
    await pick(nora, /Incorporation state/, 'Alaska');
    await press(nora, 'Next');
    await field(nora, 'Search for industry classification code').fill('Pottery');
    await getRow(nora, /Pottery/).click();
    await press(nora, 'Next');
    await see(nora, 'I confirm that this company');
    await nora.getByRole('checkbox', {name: /I confirm that this company/}).click();
    await press(nora, 'Confirm');
    await answer(nora, /Do you own 25% or more/, 'Yes');
    await answer(nora, /Are there more/, 'No');
    await see(nora, /double check/);
    await press(nora, 'Confirm');
    for (const name of [/I am authorized/, /I certify/, /I accept/]) {
        await nora.getByRole('checkbox', {name}).click();
    }
    await press(nora, 'Confirm');
    // The deposits are looked up after the field for the first amount has appeared, when the setup
    // has reached that stage. They come from the service's own state, since the test does not know
    // the amounts beforehand.
    await field(nora, 'Transaction 1').waitFor();
    await enterAmounts(nora, setupOf(client.service.world, policyID).deposits ?? [], 'All set!');
    await press(nora, 'Done');
}

async function connectAccounting(nora: Page) {
    await openPage(nora, 'Accounting');
    const row = nora.getByRole('group', {name: 'QuickBooks Online', exact: true});
    // The wait for the new page begins before the click; a page that opened quickly would
    // otherwise be missed. Promise.all gives back the page first, and the result of the click is
    // dropped.
    const [trial] = await Promise.all([client.context.waitForEvent('page'), row.getByRole('button').click()]);
    await press(trial, 'Allow');
    await see(trial, 'Connection complete');
    await trial.close();
    await row.getByText(/^Last synced/).waitFor();
}

async function recordExpense(page: Page, amount: string, merchant: string) {
    await page.getByTestId('tab-bar').getByRole('button', {name: 'New', exact: true}).click();
    await page.getByRole('menuitem', {name: 'Create expense'}).first().click();
    await getPane(page).getByRole('tab', {name: 'Manual'}).click();
    await save(page, 'Amount', amount);
    await press(page, /Merchant/);
    await save(page, 'Merchant', merchant);
    await press(page, /Category/);
    // The closing search filters by this category, so both expenses have to carry it.
    await getRow(page, 'Insurance').click();
    await press(page, /^Create \$/);
    await closed(page);
}

async function addOwnAccount(page: Page) {
    await getTab(page, 'Account').click();
    await press(page, /^Wallet/);
    await press(page, 'Add bank account');
    await getPane(page).getByLabel('Search', {exact: true}).fill('United States');
    await page.getByText('United States', {exact: true}).click();
    await press(page, 'Next');
    await press(page, 'Log in');
    await page.getByRole('radio', {name: /Trial savings/}).click();
    await press(page, 'Confirm');
    await press(page, 'Continue');
    await closed(page);
    await getTab(page, 'Inbox').click();
}

async function openFinnsReport(page: Page) {
    await getTab(page, 'Inbox').click();
    await page.getByRole('region', {name: 'List of chats'}).getByRole('button', {name: /^finn/}).click();
    await page
        .getByRole('article')
        .getByText(/^Expense Report/)
        .click();
    await page.getByTestId('money-header').waitFor();
}

test('a month of a new company, from signing up to the books', async () => {
    const nora = await foundCompany();
    await connectBank(nora);
    await connectAccounting(nora);

    const finn = await client.signInElsewhere(FINN);
    const mara = await client.signInElsewhere(MARA);
    await addOwnAccount(finn);
    await recordExpense(finn, '120', 'Kiln cover');
    // The first expense has to be accepted before the line is cut. Otherwise its request could be
    // aborted too, and the count after the restart would no longer tell the two apart.
    await expect.poll(() => countAccepted('RequestMoney')).toBe(1);

    // Finn goes on working on a train, and meanwhile the service is restarted
    await finn.context().route('**/api/**', (route) => route.abort());
    await recordExpense(finn, '35.50', 'Van cover');
    // 120 and 35.50 make 155.50 on the page although the service has not heard of the second
    // expense, so the sum is the client's own.
    await see(finn, '$155.50');
    await client.restartService();
    // The journal starts empty after the restart, and the second expense has not slipped through.
    // The one accepted request awaited below is therefore that expense, sent by the client without
    // another press of a button.
    expect(countAccepted('RequestMoney')).toBe(0);
    await finn.context().unroute('**/api/**');
    await expect.poll(() => countAccepted('RequestMoney')).toBe(1);
    await press(finn, 'Submit');

    await openFinnsReport(mara);
    await press(mara, 'Approve');

    await openFinnsReport(nora);
    await press(nora, 'Pay $155.50');
    await press(nora, /^Export to QuickBooks Online/);
    await see(nora, /exported to QuickBooks Online/);

    await getTab(finn, 'Reports').click();
    const search = finn.getByTestId('SearchPage').getByRole('combobox', {name: 'Search'});
    await search.fill('type:expense status:paid exported:this-month category:Insurance');
    await search.press('Enter');
    await finn.waitForURL(/paid/);
    await see(finn, 'Van cover');
    // The footer is read again until it has caught up with the search. Two expenses with a sum of
    // $155.50 show that the one made while cut off was kept and not doubled.
    await expect.poll(() => finn.getByTestId('SearchPageFooter').textContent()).toMatch(/Expenses: 2.*\$155\.50/);
});
