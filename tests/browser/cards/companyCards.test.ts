/*
 * Walks through company cards in a workspace: requesting and connecting feeds, repairing them,
 * assigning cards, renaming and removing. Most steps happen in a side pane, which the short
 * helpers search, while the cards page behind it shows the outcome. The service is prepared
 * through its world, its faults or a `TestClient` that sends commands without a browser, and its
 * journal tells which commands arrived and how they ended.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getTab, NARROW, setUpClient} from '../harness';

const client = setUpClient();
const HARBOR = '7A10C0FFEE0D1E01';
const CARDS = `workspaces/${HARBOR}/company-cards`;
const FEEDS = 'sharedNVP_private_domain_member_910001';
const ALDER = 'plaid.ins_alder';
const getPane = (page: Page) => page.getByRole('dialog', {name: 'Side pane'});
const getCards = (page: Page) => page.getByTestId('WorkspaceCompanyCardsPage');
/**
 * Takes the last visible match, whereas `choose` takes the first. Both look only inside the side
 * pane, so a button of the same name on the page behind is not pressed.
 */
const press = (page: Page, name: string | RegExp) => getPane(page).getByRole('button', {name}).filter({visible: true}).last().click();
const choose = (page: Page, text: string | RegExp) => getPane(page).getByText(text).filter({visible: true}).first().click();
/**
 * A pane that is not in the document counts as hidden too, so this passes at once if none was
 * opened.
 */
const untilClosed = (page: Page) => getPane(page).waitFor({state: 'hidden'});

async function visit(page: Page, address: string) {
    // Resolves against the origin and not the current path: from /r/1, the address `search` leads
    // to /search. Each visit loads the app anew.
    await page.goto(new URL(address, new URL(page.url()).origin).href);
    return page;
}

/**
 * `selected` must be the exact name of the feed on show, since the button that opens the list
 * bears it. A wrong name leaves the click waiting until it times out.
 */
async function openFeeds(page: Page, selected: string, next: string) {
    await getCards(page).getByRole('button', {name: selected, exact: true}).click();
    await choose(page, next);
}

async function logInAtBank(open: () => Promise<void>) {
    // The bank opens in a window of its own. The wait for it starts together with the action that
    // opens it, or the event could be missed.
    const [bank] = await Promise.all([client.context.waitForEvent('page'), open()]);
    await bank.getByRole('button', {name: 'Log in and allow'}).click({noWaitAfter: true});
}

test('an admin requests a feed and assigns a card, whose holder sees its expenses', async () => {
    const page = await visit(await client.signIn(), CARDS);
    await getCards(page).getByText("Zofia's card").waitFor();
    await openFeeds(page, 'Visa cards', 'Add cards');
    await page.getByTestId('SelectCountryStep').waitFor();
    await press(page, 'Next');
    await choose(page, 'Commercial feed');
    await press(page, 'Next');
    await page.getByTestId('CardTypeStep').waitFor();
    // Pressed with no provider chosen: the message appears and the flow stays on this step.
    await press(page, 'Next');
    await page.getByText('Please select a card provider').waitFor();
    await choose(page, 'Mastercard');
    await press(page, 'Next');
    await page.getByText('Enable your Mastercard feed').waitFor();
    await press(page, 'Next');
    await page.getByLabel('Enter name of bank').fill('Quayside');
    await press(page, 'Next');
    await page.getByLabel('Distribution ID').fill('D-17');
    // Goes back one step and forward again without filling anything in. Both answers must survive
    // this, as the command checked below carries D-17 and Quayside.
    await press(page, 'Back');
    await page.getByLabel('Enter name of bank').waitFor();
    await press(page, 'Next');
    await page.getByLabel('Distribution ID').waitFor();
    await press(page, 'Next');
    await choose(page, 'Custom day of month');
    await page.getByLabel('Custom close date').fill('15');
    await press(page, 'Submit');
    await untilClosed(page);
    // Matching against an array also checks its length, so exactly one request may have been sent.
    // The closing day arrives as the text '15', not as a number.
    await expect
        .poll(() => client.service.journal.of('RequestFeedSetup').map(({parameters}) => parameters))
        .toMatchObject([{feedType: 'cdf', feedDetails: 'distributionID: D-17, bankName: Quayside', statementPeriodEndDay: '15'}]);

    await getCards(page).getByRole('button', {name: 'Assign card'}).click();
    await page.getByLabel('Name, email, or phone number').fill('zof');
    await choose(page, 'Zofia Wójcik');
    await page.getByTestId('CardSelectionStep').waitFor();
    await choose(page, /^4000/);
    await page.getByRole('radio', {name: 'Custom start date'}).click();
    await page.getByRole('combobox', {name: 'Transaction start date'}).focus();
    // The date is typed as year, month and day, and the pane then shows it as Jan 31, 2020.
    await page.keyboard.type('2020-01-31');
    await page.keyboard.press('Enter');
    await getPane(page).getByText('Jan 31, 2020').waitFor();
    await press(page, /Card name/);
    await page.getByRole('textbox', {name: 'Card name'}).fill('Printing');
    await press(page, 'Confirm');
    // The cardholder can still be changed from the last step; choosing the same person again must
    // lead back to it.
    await press(page, /Cardholder/);
    await choose(page, 'Zofia Wójcik');
    await press(page, 'Assign card');
    await untilClosed(page);
    await getCards(page).getByText('Printing').click();
    await page.getByText('Last updated').waitFor();
    await press(page, 'View transactions');
    await page.getByText('Trial Cab Company').waitFor();

    // The holder finds the expense by searching, but the address of the company cards shows them
    // the not-found text.
    const holder = await visit(await client.signInElsewhere('zofia@harborandpine.studio'), 'search?q=type:expense expense-type:card');
    await holder.getByText('Trial Cab Company').waitFor();
    await visit(holder, CARDS);
    await holder.getByText("Hmm... it's not here").first().waitFor();
});

test('a broken feed is repaired, and feeds are connected at a bank and through the bank-data service', async () => {
    const page = await visit(await client.signIn(), CARDS);
    await openFeeds(page, 'Visa cards', 'Chase cards');
    await untilClosed(page);
    // Here the link on the page opens the bank's window, not a button in the pane, so the pane has
    // to be closed first.
    await logInAtBank(() => page.getByText('log into your bank').click());
    await page.getByText('Card feed connection is broken').waitFor({state: 'detached'});
    await untilClosed(page);

    await openFeeds(page, 'Chase cards', 'Add cards');
    await press(page, 'Next');
    // Plain text matches any part of a label, so the anchored pattern makes sure that the whole
    // label is `Other`.
    await choose(page, /^Other$/);
    await press(page, 'Next');
    await choose(page, /^Brex$/);
    await logInAtBank(() => press(page, 'Next'));
    await choose(page, 'Last business day');
    await press(page, 'Apply');
    await untilClosed(page);

    await openFeeds(page, 'Brex cards', 'Add cards');
    await press(page, 'Next');
    await page.getByTestId('SelectFeedType').waitFor();
    await press(page, 'Next');
    // This feed is connected inside the pane, so no bank window is awaited as it was for the two
    // before.
    await press(page, 'Log in');
    await press(page, 'Submit');
    await untilClosed(page);
    await getCards(page).getByRole('button', {name: 'Quayside Bank'}).waitFor();
    // A picture that failed to load has a natural width of 0, so a larger one proves that the logo
    // arrived.
    await expect
        .poll(() =>
            getCards(page)
                .locator('img[src*="plaid/ins_quayside"]')
                .evaluate((logo: HTMLImageElement) => logo.naturalWidth),
        )
        .toBeGreaterThan(0);

    // The removal is done in a narrow window with dark colours, so these steps cover that layout
    // as well.
    await page.setViewportSize(NARROW);
    await page.emulateMedia({colorScheme: 'dark'});
    await getCards(page).getByRole('button', {name: 'Settings'}).click();
    await page.getByRole('switch', {name: 'Allow deleting transactions'}).check();
    await page.getByRole('button', {name: 'Remove card feed'}).click();
    await page.getByRole('button', {name: 'Remove', exact: true}).click();
    // With the feed removed, the page falls back to one that still has cards.
    await getCards(page).getByText("Zofia's card").waitFor();
    await expect.poll(() => client.service.journal.of('RemoveFeed').map(({jsonCode}) => jsonCode)).toEqual([200]);
});

test('a window goes on with its own feed when another one shows the next', async () => {
    const page = await visit(await client.signIn(), CARDS);
    await getCards(page).getByText("Zofia's card").waitFor();
    const other = await client.open(`/${CARDS}`);
    await openFeeds(other, 'Visa cards', 'Chase cards');
    // Makes sure the second window has really changed its feed before the first is checked.
    // Otherwise the test could pass too early.
    await getCards(other).getByText('Mateus Lima').waitFor();
    await getCards(page).getByRole('button', {name: 'Settings'}).click();
    await press(page, /Card feed name/);
    await expect.poll(() => page.getByRole('textbox', {name: 'Card feed name'}).inputValue()).toBe('Visa cards');
});

test("a member's page leads to their cards, a newcomer is invited on the way, and the search knows feeds", async () => {
    const page = await visit(await client.signIn(), 'workspaces/7A10C0FFEE0D1E01/members/5102');
    await getPane(page).getByText("Zofia's card").scrollIntoViewIfNeeded();
    await press(page, /Assign card/);
    // Coming from a member's page, the flow starts at the cards with that member as assignee.
    // Going back lets another person be named instead.
    await page.getByTestId('CardSelectionStep').getByRole('button', {name: 'Back'}).click();
    await page.getByLabel('Name, email, or phone number').fill('new@example.com');
    await page.getByTestId('AssigneeStep').getByRole('option', {name: 'new@example.com'}).first().click();
    await press(page, /^Invite$/);
    await choose(page, /^4000/);
    await press(page, 'Next');
    await press(page, 'Assign card');
    await getCards(page).getByText("new@example.com's card").waitFor();

    await visit(page, 'search?q=type:expense group-by:card feed:910001_vcf');
    await page
        .getByText(/Visa - \d{4}/)
        .first()
        .waitFor();
    // `count` does not wait, so it is read only after the Visa rows have appeared. An earlier zero
    // would prove nothing.
    expect(await page.getByText('Alder Bank company card').count()).toBe(0);
    await visit(page, 'search/filters/card');
    await getPane(page).getByText('Card feeds').waitFor();
});

test("a workspace's first feed, and a card's account in the accounting service", async () => {
    const [policyID, email] = ['7A10C0FFEE0D1E02', 'mira@lumenprint.example'];
    const mira = await TestClient.signIn(client.service, email);
    // Sent before the browser signs in, so that the page opens with company cards turned on.
    await mira.send('EnablePolicyCompanyCards', {policyID, enabled: 'true'});
    const page = await visit(await client.signIn(email), `workspaces/${policyID}/company-cards`);
    await page.getByText('Import company cards').waitFor();
    // The feed is requested while the page is already open. The page has to take it up by itself,
    // without a reload, for the button to assign a card to appear.
    await mira.send('RequestFeedSetup', {policyID, feedType: 'vcf'});
    await getCards(page).getByRole('button', {name: 'Assign card'}).click();
    await choose(page, 'Mira Solberg');
    await choose(page, /^4000/);
    await press(page, 'Next');
    await press(page, 'Assign card');
    await untilClosed(page);
    await getCards(page).getByText("Mira's card").click();
    await press(page, /QuickBooks Online export/);
    await page.getByText('2110 Travel card').waitFor();
    await choose(page, '2110 Travel card');
    await page.getByTestId('WorkspaceCompanyCardDetailsPage').getByText('2110 Travel card').waitFor();
    await expect.poll(() => client.service.journal.of('SetCardExportAccount').map(({jsonCode}) => jsonCode)).toEqual([200]);
});

test('without the bank-data service the flow begins at the banks: Amex, Stripe, and the names', async () => {
    // The betas are emptied before signing in. The list of banks then comes first, without the
    // country and feed type steps of the other tests.
    client.service.world.change((change) => change.setOwn(5101, 'betas', []));
    const page = await visit(await client.signIn(), CARDS);
    await getCards(page).getByText("Zofia's card").waitFor();
    await openFeeds(page, 'Visa cards', 'Add cards');
    await choose(page, /^American Express$/);
    await press(page, 'Next');
    await choose(page, 'American Express Corporate Cards');
    await press(page, 'Next');
    await page.getByText('Enable your American Express feed').waitFor();
    await press(page, 'Next');
    await page.getByLabel('Delivery file name').fill('HP-1');
    await press(page, 'Next');
    // Set just before the press and good for one command, so this request fails and the Stripe one
    // below goes through.
    client.service.faults.fail({jsonCode: 400}, {command: 'RequestFeedSetup', times: 1});
    await press(page, 'Submit');
    await getCards(page).getByText(/Oops/).waitFor();

    // The feed that failed has not taken over the page: the button still says `Visa cards`.
    await openFeeds(page, 'Visa cards', 'Add cards');
    await choose(page, /^Stripe$/);
    await press(page, 'Next');
    await page.getByText('Enable your Stripe feed').waitFor();
    await press(page, 'Submit');
    await page.getByTestId('StatementCloseDateChooser').waitFor();
    // The first press led to the closing date, and this one accepts it as it stands.
    await press(page, 'Submit');
    await untilClosed(page);
    await getCards(page).getByRole('button', {name: 'Settings'}).click();
    await press(page, /Card feed name/);
    await page.getByRole('textbox', {name: 'Card feed name'}).fill('Online');
    await page.keyboard.press('Enter');
    await expect.poll(() => client.service.journal.of('SetFeedName')).toMatchObject([{jsonCode: 200, parameters: {bankName: 'stripe'}}]);

    await visit(page, `${CARDS}/vcf/80005102/name`);
    await page.getByRole('textbox', {name: 'Card name'}).fill('Paper');
    await page.keyboard.press('Enter');
    await page.getByTestId('WorkspaceCompanyCardDetailsPage').getByText('Paper').waitFor();
});

test('a sign-in that has run out is renewed on the way to a card', async () => {
    const {world, faults} = client.service;
    // An expiry of 1 lies at the very start of 1970, so the sign-in counts as run out. It is set
    // before the page loads.
    world.change((change) => change.merge(FEEDS, {settings: {oAuthAccountDetails: {[ALDER]: {expiration: 1}}}}));
    const page = await visit(await client.signIn(), CARDS);
    const assign = () => getCards(page).getByRole('button', {name: 'Assign card'}).click();
    await openFeeds(page, 'Visa cards', 'Chase cards');
    await untilClosed(page);
    // Assigning a card on the broken feed leads to the bank first, and to the assignee only after
    // the login there.
    await logInAtBank(assign);
    await page.getByTestId('AssigneeStep').waitFor();
    // Left without assigning, so that the journal holds a single `AssignCard` at the end.
    await page.keyboard.press('Escape');
    await untilClosed(page);

    await openFeeds(page, 'Chase cards', 'Alder Bank');
    await untilClosed(page);
    await page.getByText('log into your bank').click();
    await page.getByTestId('PlaidConnectionStep').waitFor();
    // Cuts off the whole browser context. An open connection step says so in the pane, while
    // starting to assign a card brings up a dialog instead.
    await client.context.setOffline(true);
    await page.getByTestId('PlaidConnectionStep').getByText('This feature needs an active internet connection').waitFor();
    await page.keyboard.press('Escape');
    await untilClosed(page);
    await assign();
    await page.getByRole('heading', {name: 'You appear to be offline.'}).waitFor();
    await page.getByRole('button', {name: 'Got it'}).click();
    await client.context.setOffline(false);
    // The following steps need the service, so the test waits until the app itself has noticed the
    // connection.
    await page.getByText('You appear to be offline').first().waitFor({state: 'hidden'});

    // The first import fails and shows the connection issue. `Try again` returns to the login, and
    // the second import goes through because the fault is used up.
    faults.fail({jsonCode: 400}, {command: 'ImportPlaidAccounts', times: 1});
    await assign();
    await page.getByTestId('PlaidConnectionStep').getByRole('button', {name: 'Log in'}).waitFor();
    await press(page, 'Log in');
    await page.getByTestId('BankConnection').getByText('Bank connection issue').waitFor();
    await press(page, 'Try again');
    await press(page, 'Log in');
    await page.getByTestId('AssigneeStep').waitFor();
    await choose(page, 'Astrid Moen');
    await choose(page, /Trial credit card/);
    await press(page, 'Next');
    await page.getByTestId('ConfirmationStep').waitFor();
    await press(page, 'Assign card');
    await getCards(page).getByText("Astrid's card").waitFor();

    // One command in all, and it names the Alder feed, although two earlier attempts on this page
    // were broken off.
    await expect.poll(() => client.service.journal.of('AssignCard')).toMatchObject([{jsonCode: 200, parameters: {bankName: ALDER}}]);
    await visit(page, 'r/4100000000000005');
    await page
        .getByTestId('report-screen')
        .getByText(/a company card\.$/)
        .waitFor();
    await getTab(page, 'Reports').click();
    await page.getByText('Statements').click();
    await page.getByRole('button', {name: /Feed.*Alder Bank/}).waitFor();
});

test('a delegate can neither add a feed nor assign a card', async () => {
    const [ilse, jonas] = ['ilse@harborandpine.studio', 'jonas@harborandpine.studio'];
    const owner = await TestClient.signIn(client.service, ilse);
    // The order matters: this makes the service issue the code that the next command reads from
    // `codes`.
    await owner.send('ResendValidateCode');
    await owner.send('AddDelegate', {delegateEmail: jonas, role: 'all', validateCode: client.service.codes.get(ilse) ?? ''});
    const page = await client.signIn(jonas);
    await getTab(page, 'Account').click();
    await page
        .getByRole('button', {name: /^Jonas/})
        .first()
        .click();
    await page.getByRole('menuitem', {name: /Ilse/}).click();
    // The page must show Ilse's name before it moves on, or the cards could be opened while still
    // acting as Jonas.
    await page.getByRole('button', {name: /^Ilse/}).first().waitFor();

    await visit(page, CARDS);
    await getCards(page).getByRole('button', {name: 'Assign card'}).click();
    await page.getByText('Not so fast...').waitFor();
    // The addresses are opened directly as well, since hiding the flow behind the button alone
    // would leave them open.
    for (const path of ['add-card-feed', 'vcf/assign-card']) {
        await visit(page, `${CARDS}/${path}`);
        await page.getByRole('heading', {name: 'Not so fast...'}).waitFor();
    }
    // Shows that the refusal came before the flow asked the service for anything to assign.
    expect(client.service.journal.of('OpenAssignFeedCardPage')).toEqual([]);
});
