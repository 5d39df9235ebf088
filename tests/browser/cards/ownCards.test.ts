/*
 * Drives the card screens in a browser page and checks them against the service that the same
 * client exposes. Each test opens a page through the shared client, walks a flow with the small
 * locator helpers, and then compares the screen with what cardsOf reads from the service's world.
 * Steps that ask for a magic code get it from the service by giveCode, so the step must have
 * caused a code to be sent before that helper is called. Where a test needs cards or settings
 * beforehand, it sends commands through a TestClient or changes the world directly, before the
 * page signs in.
 */
import type {Page} from 'playwright-core';
import {assert, expect, test} from 'vitest';
import {cardsHeldBy, changeCard, isInUse} from '../../../service/commands/cards/records';
import {TestClient} from '../../../service/TestClient';
import {getTab, NARROW, setUpClient} from '../harness';

const client = setUpClient();
const [HARBOR, LUMEN] = ['7A10C0FFEE0D1E01', '7A10C0FFEE0D1E02'];
const [ILSE, ZOFIA, JONAS] = ['ilse@harborandpine.studio', 'zofia@harborandpine.studio', 'jonas@harborandpine.studio'];
/**
 * The first is the fund that cards are issued under when a test orders them by command. The second
 * is the ID of a card, put into wallet paths.
 */
const [FUND, VIRTUAL] = [910_001, 81_000_002];

/**
 * If several visible elements carry the test ID, the last in document order is taken. The result
 * is a lazy locator, so each use looks again at the page as it is then.
 */
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true}).last();
/**
 * A string name matches any button whose name contains it, in whatever case. Pass an anchored
 * pattern or use an exact locator where one label is part of another.
 */
const press = (page: Page, testID: string, name: string | RegExp) => shown(page, testID).getByRole('button', {name}).last().click();
const choose = (page: Page, testID: string, name: string) => shown(page, testID).getByRole('option', {name}).first().click();
/**
 * Serves as an assertion too: it waits until the first match is visible and fails the test on
 * timeout.
 */
const see = (page: Page, testID: string, text: string | RegExp) => shown(page, testID).getByText(text).first().waitFor();
/**
 * Resolves against the origin and not the current address, so a path without a leading slash
 * starts at the root: from a page deep in the settings, "settings/wallet" still gives
 * /settings/wallet. It is a full page load, so state that lives in memory alone is gone
 * afterwards.
 */
const visit = (page: Page, path: string) => page.goto(new URL(path, new URL(page.url()).origin).href);
/**
 * Reads the world anew on each call, so it can stand inside a poll. A card that isInUse turns down
 * drops out of the list, and that is how the tests notice a deactivation or a replacement.
 */
const cardsOf = (accountID: number) =>
    cardsHeldBy(client.service.world, accountID).filter((card) => card.bank === 'Tallivo Card' && isInUse(card));

/** Types the code that the form has just had sent, or a wrong one. */
async function giveCode(page: Page, login: string, isRight = true) {
    const field = shown(page, 'ValidateCodeActionContent').getByLabel('Magic code');
    await field.waitFor();
    // The field can show before the request for a code has reached the service, so the code is
    // waited for. A code left from an earlier request satisfies this at once; delete it first when
    // a fresh one matters.
    await expect.poll(() => client.service.codes.get(login)).toBeTruthy();
    const code = client.service.codes.get(login) ?? '';
    await field.focus();
    // A wrong code is made from the right one by raising each digit by one, with 9 turning into 0,
    // so 109 becomes 210. It keeps its length and cannot equal the right code by chance.
    await page.keyboard.type(isRight ? code : code.replaceAll(/\d/g, (digit) => String((Number(digit) + 1) % 10)));
}

/**
 * Expects the flow to stand at the question for the card type, with the holder already settled,
 * and stops after the last button. The card does not exist yet at that point: the callers go on
 * with giveCode.
 */
async function answerIssueQuestions(page: Page, cardType: string, name: string) {
    const flow = 'IssueNewCardPage';
    await choose(page, flow, cardType);
    await choose(page, flow, 'Monthly');
    // A limit with a fraction must keep the form on this step. The whole amount is filled into the
    // same field afterwards, which shows that the refusal can be mended in place.
    await shown(page, flow).getByRole('textbox', {name: 'Card limit'}).fill('10.5');
    await press(page, flow, 'Next');
    await see(page, flow, 'Please enter a whole dollar amount');
    await shown(page, flow).getByRole('textbox', {name: 'Card limit'}).fill('300');
    await press(page, flow, 'Next');
    await shown(page, flow).getByRole('textbox', {name: 'Card name'}).fill(name);
    await press(page, flow, 'Next');
    await see(page, flow, '$300');
    await press(page, flow, 'Issue card');
}

test('an admin issues a virtual card and a physical one to a newcomer, changes a limit and deactivates a card', async () => {
    const page = await client.signIn();
    const [list, details] = ['WorkspaceTallivoCardPage', 'WorkspaceTallivoCardDetailsPage'];
    await getTab(page, 'Workspaces').click();
    await visit(page, `workspaces/${HARBOR}/overview`);
    await press(page, 'WorkspaceInitialPage', 'Tallivo Card');
    await see(page, list, 'Software subscriptions');

    // From a member's page the holder is fixed, and the flow leads back there
    await visit(page, `workspaces/${HARBOR}/members/5102`);
    await page.getByRole('button', {name: /Issue card/}).click();
    await answerIssueQuestions(page, 'Virtual card', 'Ads');
    // The wrong code comes first, to show that the dialog stays open after a refusal and takes the
    // right code in a second try.
    await giveCode(page, ILSE, false);
    await see(page, 'ValidateCodeActionContent', 'Incorrect or invalid magic code');
    await giveCode(page, ILSE);
    // The next check reads the service once, without polling, so the flow has to be closed before
    // it.
    await page.getByTestId('IssueNewCardPage').waitFor({state: 'detached'});
    // The limit is kept in cents: 300 dollars become 30000. Matching against an array also
    // compares its length, so the refused code must not have left a second card behind.
    expect(cardsOf(5102)).toMatchObject([{state: 3, nameValuePairs: {cardTitle: 'Ads', unapprovedExpenseLimit: 30_000}}]);
    await page.getByText('Ads', {exact: true}).waitFor();

    await visit(page, `workspaces/${HARBOR}/tallivo-card`);
    await press(page, list, 'Issue card');
    // This address belongs to nobody in the workspace, so an invitation comes between the choice
    // of the holder and the questions about the card.
    await page.getByLabel('Name, email, or phone number').fill('nils@example.com');
    await choose(page, 'IssueNewCardPage', 'nils@example.com');
    await press(page, 'WorkspaceInviteMessagePage', 'Invite');
    await answerIssueQuestions(page, 'Physical card', 'Shoots');
    await giveCode(page, ILSE);
    await page.getByTestId('IssueNewCardPage').waitFor({state: 'detached'});
    await see(page, list, 'Shoots');

    // Its purchases that nobody has approved yet are more than the new limit
    await see(page, list, '$614.10');
    await shown(page, list).getByText('5508').click();
    await see(page, details, '$4,912.50');
    // One failure alone is set up. The first save meets it, and the same save done again further
    // down goes through.
    client.service.faults.fail({jsonCode: 400}, {command: 'UpdateTallivoCardLimit', times: 1});
    await press(page, details, /Card limit/);
    const limit = page.getByRole('textbox', {name: 'Card limit'});
    await limit.fill('80');
    await press(page, 'WorkspaceEditCardLimitPage', 'Save');
    // Lowering the limit below what is waiting for approval asks for a confirmation first, and the
    // command is sent from there. The name is exact because another button on the page may contain
    // the same words.
    await page.getByRole('button', {name: 'Change limit', exact: true}).click();
    await see(page, details, 'something went wrong');
    await press(page, details, /Card limit/);
    // After the refused save the form must offer the amount that was typed. Polling gives the
    // reopened field time to be filled.
    await expect.poll(() => limit.inputValue()).toBe('80');
    await press(page, 'WorkspaceEditCardLimitPage', 'Save');
    await page.getByRole('button', {name: 'Change limit', exact: true}).click();
    await press(page, details, /Limit type/);
    await choose(page, 'WorkspaceEditCardLimitTypePage', 'Monthly');
    await page.getByRole('button', {name: 'Change limit type'}).click();
    // Both edits are checked together at the service: 80 dollars are 8000 cents, and the limit
    // type was changed after the repeated save. The screen may show either before the service has
    // it, hence the poll.
    await expect.poll(() => cardsOf(5101)[0]?.nameValuePairs).toMatchObject({unapprovedExpenseLimit: 8000, limitType: 'monthly'});

    await press(page, details, 'Deactivate card');
    await page.getByRole('button', {name: 'Deactivate', exact: true}).click();
    await shown(page, list).getByText('5508').waitFor({state: 'detached'});
    // Exactly one card of this holder must still be in use, so the deactivation must not have
    // touched the others.
    await expect.poll(() => cardsOf(5101).length).toBe(1);

    // The message in the holder's chat leads an admin to the card, and from there to its expenses
    await getTab(page, 'Inbox').click();
    await page
        .getByText(/issued @?zofia/i)
        .first()
        .click();
    await page.getByRole('link', {name: 'Tallivo Card'}).click();
    await press(page, details, /Card name/);
    await page.getByRole('textbox', {name: 'Card name'}).fill('Posters');
    await press(page, 'WorkspaceEditCardNamePage', 'Save');
    await see(page, details, 'Posters');
    await press(page, details, 'View transactions');
    // The transactions page has to ask the service for this very card. The whole journal of
    // searches is turned into text, so the check holds wherever in the parameters the card's ID
    // stands.
    await expect.poll(() => JSON.stringify(client.service.journal.of('Search'))).toContain(String(cardsOf(5102)[0]?.cardID));
});

test('a holder gives the missing details, activates, reveals, and reports fraud and a loss', async () => {
    const admin = await TestClient.signIn(client.service, ILSE);
    // The cards are ordered by command, since issuing them on screen is the business of the test
    // above. Each order carries a code that was requested just before it.
    for (const command of ['CreateAdminIssuedVirtualCard', 'CreateTallivoCard']) {
        await admin.send('ResendValidateCode');
        const order = {domainAccountID: FUND, assigneeEmail: ZOFIA, limit: 30_000, limitType: 'fixed', cardTitle: 'Ads'};
        await admin.send(command, {...order, validateCode: client.service.codes.get(ILSE) ?? ''});
    }
    // Relies on the cards coming back in the order in which the loop issued them, the virtual one
    // first. Changing the order of the commands would swap the two names.
    const [virtual, physical] = cardsOf(5102);
    const page = await client.signIn(ZOFIA);
    const [card, steps] = ['TallivoCardPage', 'MissingPersonalDetailsContent'];

    await page
        .getByText(/issued .*Tallivo Card/)
        .first()
        .click();
    await page.getByRole('button', {name: 'Add shipping details'}).click();
    await page.getByLabel('Legal first name').fill('Zofia');
    await page.getByLabel('Legal last name').fill('Wojcik');
    await press(page, steps, 'Next');
    await shown(page, steps).getByLabel('Date of birth').first().fill('1990-04-02');
    await page.keyboard.press('Enter');
    await press(page, steps, /Country/);
    await page.getByRole('textbox', {name: 'Search'}).fill('IE');
    await page.getByRole('option', {name: 'Ireland'}).click();
    for (const [label, value] of Object.entries({'Address line 1': '4 Quay Street', City: 'Galway', 'State / Province': 'Connacht'})) {
        await shown(page, steps).getByLabel(label).fill(value);
    }
    await press(page, steps, 'Next');
    await page.getByLabel('Phone number').fill('2015550123');
    await press(page, steps, 'Next');
    await see(page, steps, '4 Quay Street, Galway, Connacht, IE');
    // Goes back from the summary to a single answer, alters it and tries to leave. Cancelling the
    // question about discarding must keep the step open with the new number in it.
    await press(page, steps, /^Phone number/);
    await page.getByLabel('Phone number').fill('2015550124');
    await page.keyboard.press('Escape');
    await page.getByText('Discard changes?').waitFor();
    await page.getByRole('button', {name: 'Cancel'}).click();
    // Two presses of the same label are needed: this one closes the reopened phone step, and the
    // one below accepts the summary. The wait between them for the new ending 0124 keeps the
    // second press from landing on the phone step.
    await press(page, steps, 'Confirm');
    await see(page, steps, /0124$/);
    await press(page, steps, 'Confirm');
    await giveCode(page, ZOFIA);
    await page.getByText(/added shipping details/).waitFor();
    await page.getByTestId(steps).waitFor({state: 'detached'});

    await visit(page, `settings/wallet/card/${physical?.cardID}`);
    await see(page, card, 'Not activated');
    await press(page, card, 'Activate physical card');
    await shown(page, 'ActivatePhysicalCardPage').getByLabel('Last 4').focus();
    await page.keyboard.type(physical?.lastFourPAN ?? '');
    await page.keyboard.press('Enter');
    await see(page, 'ActivatePhysicalCardPage', /^PIN \d{4}$/);
    await press(page, 'ActivatePhysicalCardPage', 'Got it');

    await press(page, card, 'Report card lost or damaged');
    await press(page, 'ReportCardLostPage', 'Next');
    await see(page, 'ReportCardLostPage', 'Reason is required');
    await page.getByRole('radio', {name: 'My card was lost or stolen'}).click();
    await press(page, 'ReportCardLostPage', 'Next');
    await press(page, 'ReportCardLostPage', 'Deactivate card');
    await giveCode(page, ZOFIA);
    await press(page, 'ReportCardLostPage', 'Got it');
    // A card that is not activated stands here again, although this test has activated one. The
    // last check of the test shows that the reported card itself is no longer in use.
    await see(page, card, 'Not activated');

    await visit(page, `settings/wallet/card/${virtual?.cardID}`);
    await press(page, card, 'Reveal details');
    await giveCode(page, ZOFIA, false);
    await see(page, card, 'Incorrect or invalid magic code');
    await page.getByTestId('ValidateCodeActionContent').waitFor({state: 'detached'});
    // Without this, giveCode would find the old code at once and might type it before the code for
    // the second attempt has been sent.
    client.service.codes.delete(ZOFIA);
    await press(page, card, 'Reveal details');
    await giveCode(page, ZOFIA);
    // The full number is shown as four groups of four digits. The spaces are taken out before its
    // last four digits are compared with those the service holds.
    const number = shown(page, card).getByText(/^(\d{4} ){3}\d{4}$/);
    const pan = (await number.innerText()).replaceAll(' ', '');
    expect(pan.slice(-4)).toBe(virtual?.lastFourPAN);

    await press(page, card, 'Report virtual card fraud');
    await press(page, 'ReportVirtualCardFraudPage', 'Deactivate card');
    await giveCode(page, ZOFIA);
    await press(page, 'ReportVirtualCardFraudConfirmationPage', 'Got it, thanks!');
    // The replacement is expected at the end of the holder's list. The list is read when this line
    // runs, so the confirmation page above has to have appeared first.
    await see(page, card, `•••• ${cardsOf(5102).at(-1)?.lastFourPAN}`);
    expect(cardsOf(5102).filter(({cardID}) => cardID === virtual?.cardID || cardID === physical?.cardID)).toEqual([]);
});

test('an admin begins a programme, and reconciles it against its settlement account', async () => {
    const account = {
        methodID: 7003,
        accountData: {
            bankAccountID: 7003,
            addressName: 'Lumen Print',
            accountNumber: 'XXXX3318',
            type: 'BUSINESS',
            state: 'OPEN',
            allowDebit: true,
        },
    };
    // Done before the sign-in, so that the first load already brings the bank account and the
    // accounting connection. The account goes into one person's own records, the settings into the
    // records shared by the workspace.
    client.service.world.change((change) => {
        change.mergeOwn(5201, 'bankAccountList', {7003: account});
        change.merge(`policy_${LUMEN}`, {
            areTallivoCardsEnabled: true,
            connections: {quickbooksOnline: {config: {autoSync: {enabled: true}}}},
        });
    });
    const page = await client.signIn('mira@lumenprint.example');
    const [programme, accounts] = ['WorkspaceTallivoCardPage', 'WorkspaceTallivoCardBankAccountsPage'];
    await visit(page, `workspaces/${LUMEN}/tallivo-card`);
    await press(page, programme, 'Issue new card');
    await press(page, accounts, 'Add a new bank account');
    // Adding an account first requires the workspace to be in dollars. The test accepts that,
    // looks at the manual connection and goes back, and the new currency must have reached the
    // service before an existing account is chosen.
    await page.getByRole('button', {name: 'Update to USD'}).click();
    await page.getByText('Connect manually').waitFor();
    await page.getByRole('button', {name: 'Back'}).last().click();
    await expect.poll(() => client.service.world.shared(`policy_${LUMEN}`).outputCurrency).toBe('USD');
    await press(page, accounts, /Lumen Print/);
    // The escape in the pattern is a word joiner, an invisible character between the ellipsis and
    // the digits. A pattern without it would not match.
    await page.getByText(/, owned by mira@lumenprint.example, settle its cards from …\u20603318\?$/).waitFor();
    await page.getByRole('button', {name: 'Go on'}).click();
    await press(page, accounts, 'Got it');
    await see(page, 'IssueNewCardPage', 'Who needs a card?');
    await press(page, 'IssueNewCardPage', 'Back');
    await see(page, programme, 'Issue and manage your Tallivo Cards');

    await visit(page, `workspaces/${LUMEN}/accounting/quickbooks-online/card-reconciliation`);
    await page.getByRole('switch', {name: 'Continuous Reconciliation'}).check();
    await press(page, 'CardReconciliationPage', /Reconciliation account/);
    await see(page, 'CardReconciliationPage', 'Account ending in 3318');
    // A switch may look checked before its command has been handled, so the stored flag itself is
    // polled.
    await expect.poll(() => client.service.world.vault.read('shared', 'tallivoCard_useContinuousReconciliation_910002')).toBe(true);
    await visit(page, `workspaces/${LUMEN}/tallivo-card/settings`);
    await press(page, 'WorkspaceCardSettingsPage', /Settlement account/);
    await see(page, 'WorkspaceSettlementAccountPage', /Reconciliation account/);
});

test('an admin who has no account to choose learns that the workspace has one of somebody else', async () => {
    const page = await client.signIn('tomas@harborandpine.studio');
    await visit(page, `workspaces/${HARBOR}/tallivo-card/choose-bank-account`);
    const pane = 'WorkspaceTallivoCardBankAccountsPage';
    // The whitespace class also matches a non-breaking space between the two names, which a plain
    // space in the pattern would not.
    await see(page, pane, /4417, which Ilse\sBrandt pays from/);
    // Counting does not wait, so it proves an absence only on a pane that has rendered. The line
    // above sees to that.
    expect(await shown(page, pane).getByRole('button', {name: 'Add a new bank account'}).count()).toBe(0);
});

test('a British card shows its number once its holder has given what is missing', async () => {
    client.service.world.change((change) => {
        // Everything is filled in here except the phone number, so that the flow below asks one
        // question and then goes to its summary.
        const address = {street: '4 Quay Street', city: 'Bath', state: 'Somerset', zip: 'BA1 1AA', country: 'GB', current: true};
        change.mergeOwn(5101, 'private_personalDetails', {
            legalFirstName: 'Ilse',
            legalLastName: 'Brandt',
            dob: '1985-01-02',
            addresses: [address],
        });
        // Changes the holder's last card within the same edit as the personal details. If there is
        // no card in use, the assertion stops the test here with a clear cause.
        changeCard({change}, cardsOf(5101).at(-1) ?? assert.fail(), {nameValuePairs: {feedCountry: 'GB'}});
    });
    const page = await client.signIn(ILSE, NARROW);
    await visit(page, 'settings/wallet');
    await page.getByText(/^£\d{3}\.00$/).click();
    await see(page, 'TallivoCardPage', 'up to £800');
    await press(page, 'TallivoCardPage', 'Reveal details');
    await page.getByLabel('Phone number').fill('+447400123456');
    await press(page, 'MissingPersonalDetailsContent', 'Next');
    await press(page, 'MissingPersonalDetailsContent', 'Confirm');
    await giveCode(page, ILSE);
    await see(page, 'TallivoCardPage', /^(\d{4} ){3}1146$/);
    await see(page, 'TallivoCardPage', '4 Quay Street, Bath');
    await expect.poll(() => client.service.world.view(5101, 'private_personalDetails')).toMatchObject({phoneNumber: '+447400123456'});
});

test('a delegate can neither issue, reveal nor report a card', async () => {
    const owner = await TestClient.signIn(client.service, ILSE);
    await owner.send('ResendValidateCode');
    await owner.send('AddDelegate', {delegateEmail: JONAS, role: 'all', validateCode: client.service.codes.get(ILSE) ?? ''});
    const page = await client.signIn(JONAS);
    await getTab(page, 'Account').click();
    await page
        .getByRole('button', {name: /^Jonas/})
        .first()
        .click();
    await page.getByRole('menuitem', {name: /Ilse/}).click();
    // The switch to the other account has to be complete before the first address is opened, or
    // the pages would still be loaded for the delegate's own account.
    await page.getByRole('button', {name: /^Ilse/}).first().waitFor();

    const card = `settings/wallet/card/${VIRTUAL}`;
    for (const path of [`workspaces/${HARBOR}/tallivo-card/issue-new`, `${card}/confirm-magic-code`, `${card}/report-virtual-fraud`]) {
        await visit(page, path);
        await page.getByRole('heading', {name: 'Not so fast...'}).waitFor();
    }
    // The one request counted here is the one this test sent itself while appointing the delegate.
    // Opening the page that confirms by code must not have caused another.
    await expect.poll(() => client.service.journal.of('ResendValidateCode')).toHaveLength(1);
});
