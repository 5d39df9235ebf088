/*
 * Walks through the wallet in a browser and checks the outcome on two sides: what the page shows,
 * and what the service behind it has noted in its journal or holds in its world. The helpers find
 * controls by role, label or text and wait for them, so the order of the presses in a test is the
 * order of the forms on the page. Tests change the service's data before the sign-in or in the
 * middle of a walk, and have a single request refused by a route that is used up after one call.
 * The last test instead searches what the browser leaves behind for secrets typed on the way.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {linkWallet, walletOf} from '../../../service/commands/payments/accounts';
import {getTab, setUpClient} from '../harness';
import {readSealed} from '../pageState';
import {watchForSecrets} from '../secrets';

const client = setUpClient();

/**
 * This is a locator and not an element: it is looked up anew at each use, so it may be built
 * before the pane exists and still holds after the pane was closed and reopened.
 */
const getPane = (page: Page) => page.getByRole('dialog', {name: 'Side pane'});
/**
 * Serves as an assertion, since it fails on a timeout. Hidden matches are left out, because a page
 * that stays in the document while covered may hold the same text. A string matches any part of a
 * text, regardless of case.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).first().waitFor();
/** An address field proposes places, which makes it a combobox. */
const getFields = (page: Page) => getPane(page).getByRole('textbox').or(getPane(page).getByRole('combobox')).all();
/**
 * Of several visible buttons with the name, the last in the document gets the click, so a dialog
 * that comes after the page wins over it. A string must be the whole name; for a pattern, exact
 * has no effect, and the pattern needs its own anchors.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
/**
 * This clicks and does not set a state, so a second call on a box that is already ticked would
 * normally clear it.
 */
const tick = (page: Page, role: 'radio' | 'checkbox', name: string | RegExp) => page.getByRole(role, {name}).first().click();
/**
 * Reads the journal as it is now, without waiting. Where the request may still be on its way, the
 * call belongs inside expect.poll.
 */
const sent = (command: string) => client.service.journal.of(command);
/** Where the keys have gone by themselves. */
const getFocused = (page: Page) => getPane(page).locator(':focus');
/** The store writes to the disk a moment after a change. */
const untilSaved = (page: Page, key: string, text: string | RegExp) => expect.poll(() => readSealed(page, key)).toMatch(text);

/**
 * The keys are whole labels and are answered in the order written. Each text replaces what the
 * field held, so the same helper serves for corrections. Hidden fields are skipped, as an earlier
 * step may have one with the same label.
 */
async function fill(page: Page, answers: Record<string, string>) {
    for (const [label, text] of Object.entries(answers)) {
        await getPane(page).getByLabel(label, {exact: true}).filter({visible: true}).first().fill(text);
    }
}

/**
 * The name is the part of the login before the @. The wait at the end lets callers press a button
 * of the wallet straight away.
 */
async function openWallet(name: string) {
    const page = await client.signIn(`${name}@harborandpine.studio`);
    await getTab(page, 'Account').click();
    await page.getByText('Wallet', {exact: true}).first().click();
    await shown(page, 'Tallivo Wallet (Beta)');
    return page;
}

/**
 * The row must hold exactly one button, or the click fails as ambiguous. The menu item is looked
 * for on the whole page, not inside the row.
 */
async function chooseForRow(page: Page, row: string, item: string) {
    await page.getByRole('group', {name: row}).getByRole('button').click();
    await page.getByRole('menuitem', {name: item}).click();
}

/**
 * The state is a button that opens a list with a search field, so fill alone can't answer it. The
 * form is left filled but not sent; the caller presses on.
 */
async function fillAddress(page: Page) {
    await fill(page, {'Personal address': '48 Cannery Wharf', City: 'Portland', 'Zip / Postcode': '97201'});
    await press(page, /^State/);
    await page.getByLabel('Search', {exact: true}).filter({visible: true}).last().fill('Oregon');
    await page.getByText('Oregon').last().click();
}

/**
 * The same button is pressed before and after the ticking. The two boxes must be there between the
 * presses, or the ticks time out.
 */
async function acceptTerms(page: Page) {
    await press(page, 'Enable payments');
    await tick(page, 'checkbox', /electronic disclosures/);
    await tick(page, 'checkbox', /Wallet agreement/);
    await press(page, 'Enable payments');
}

test('the balance goes to the new default account, and stands in the statement', async () => {
    const page = await openWallet('ilse');
    await shown(page, 'Remaining limit');
    // The default has to change before the transfer, because the statement is expected to name
    // Savings as its target.
    await chooseForRow(page, 'Savings', 'Make default payment method');
    await press(page, 'Transfer balance');
    // The button names the whole balance: $248.10 is the 24810 cents from which the payment tests
    // below reckon.
    await press(page, 'Transfer $248.10');
    await shown(page, 'Transfer successful!');
    await press(page, 'Done');

    await press(page, 'Statement');
    await shown(page, /Transferred to Savings/);
    // The wait for the download is set up before the press, since an event that fires before
    // anybody listens is lost.
    const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Download as PDF')]);
    expect(download.suggestedFilename()).toMatch(/^statement-\d{6}\.pdf$/);
});

test('whoever deletes the account of a company is asked about that first', async () => {
    const page = await openWallet('ilse');
    await chooseForRow(page, 'Harbor & Pine', 'Delete');
    await shown(page, 'Delete account');
    // count() does not wait, so the title of the dialog has to be on the page first. Otherwise
    // this could read 0 too early.
    expect(await page.getByText(/^Reports in Harbor & Pine are paid from this account/).count()).toBe(1);
});

test('an account abroad is added over a restart', async () => {
    const page = await openWallet('lena');
    await page.getByText('Add bank account', {exact: true}).click();
    await fill(page, {Search: 'Germany'});
    await page.getByText('Germany').click();
    // The refusal is a code in the body of an answer whose HTTP status is 200, so the page has to
    // look at jsonCode. After one use the route is spent, and the second press of "Next" reaches
    // the service.
    await page.route(/GetCorpayBankAccountFields/, (route) => route.fulfill({json: {jsonCode: 400}}), {times: 1});
    await press(page, 'Next');
    await shown(page, /something went wrong/);
    await page.getByText('Germany').first().waitFor();
    await press(page, 'Next');
    // Only the IBAN is bad here, so the complaint must be about it alone. The bank code is not
    // typed again afterwards, which means the form has to keep it.
    await fill(page, {IBAN: 'wrong', 'SWIFT/BIC code': 'TRIADEFF'});
    await press(page, 'Next');
    await shown(page, 'Please enter a valid IBAN');
    await fill(page, {IBAN: 'DE89370400440532013000'});
    await press(page, 'Next');

    // What the saved draft must contain before the next reload. In the first round that is the
    // IBAN from the form before, in the second the answers given in the first.
    let answered = /DE89370400440532013000/;
    for (const heading of ['What are your bank details?', 'What are the account holder details?']) {
        await shown(page, heading);
        // A reload before the draft is on the disk would lose the last answers, and the page would
        // not come back to this heading.
        await untilSaved(page, 'internationalBankAccountFormDraft', answered);
        await page.reload();
        await shown(page, heading);
        // The list of fields is taken at once, without waiting, so the heading must have been
        // shown before.
        const fields = await getFields(page);
        for (const field of fields) {
            await field.fill('Linden 12');
        }
        // With three fields this becomes (Linden 12.*){3}: the draft must hold the answer at least
        // three times, so a draft saved halfway does not pass.
        answered = new RegExp(`(Linden 12.*){${fields.length}}`);
        await press(page, 'Next');
    }
    await press(page, /DE89370400440532013000/);
    // An edit that is left with "Back" must not stick. The next press finds its button only if the
    // old number still stands in the summary.
    await fill(page, {IBAN: 'DE02120300000000202051'});
    await press(page, 'Back');
    await press(page, /DE89370400440532013000/);
    await fill(page, {'SWIFT/BIC code': 'QUAYDEFF'});
    // Leaving with an unsaved change raises a question. "Cancel" returns to the form with the new
    // code still in it, and "Confirm" then takes it over into the summary.
    await page.keyboard.press('Escape');
    await shown(page, 'Discard changes?');
    await press(page, 'Cancel');
    await press(page, 'Confirm');
    await shown(page, 'QUAYDEFF');
    // Going back from the summary and on again needs no typing, so the holder's details must have
    // been kept.
    await press(page, 'Back');
    await shown(page, 'What are the account holder details?');
    await press(page, 'Next');

    // A refusal is not said again to whoever leaves the pane and comes back
    const confirm = async () => {
        // The page is loaded anew between the two calls of this function, so the click meets a box
        // that was not yet ticked in that load.
        await tick(page, 'checkbox', /I accept/);
        await press(page, 'Confirm');
    };
    const refusal = getPane(page).getByText(/unexpected error occurred/);
    await page.route(/BankAccount_CreateCorpay/, (route) => route.fulfill({json: {jsonCode: 400}}), {times: 1});
    await confirm();
    await refusal.waitFor();
    // The failure must first be seen on the disk. Without this, the wait for its absence below
    // could be met before it was ever written.
    await untilSaved(page, 'reimbursementAccount', 'addBankAccountFailure');
    const address = page.url();
    await page.mouse.click(500, 300);
    // The pattern matches only a text in which the word stands nowhere; the s flag lets the dot
    // pass line breaks. It shows that closing the pane by the click beside it has cleared the
    // failure.
    await untilSaved(page, 'reimbursementAccount', /^(?!.*addBankAccountFailure)/s);
    await page.goto(address);
    // The checkbox proves that the pane has been drawn. Counting earlier would find no refusal
    // simply because nothing was there yet.
    await getPane(page).getByRole('checkbox').waitFor();
    expect(await refusal.count()).toBe(0);
    await confirm();
    await shown(page, 'Personal bank account added!');
    await press(page, 'Continue');
    await shown(page, /Ending in 3000/);
    // The list must have exactly one entry. The refused attempt was answered by the route inside
    // the browser and never came to the service.
    expect(sent('BankAccount_CreateCorpay')).toMatchObject([{jsonCode: 200}]);
});

test('the wallet is enabled in four steps, past a failed login, the full SSN, questions and an unreadable ID', async () => {
    const lenaID = client.service.service.accounts.find('lena@harborandpine.studio') ?? 0;
    client.service.world.change((change) =>
        change.mergeOwn(lenaID, 'private_personalDetails', {legalFirstName: 'Lena', legalLastName: 'Vos'}),
    );
    const page = await openWallet('lena');
    await press(page, 'Enable wallet');
    await shown(page, 'Add your bank account');
    // Whoever works by keyboard goes on with what has come, and not with "Back", however long it takes
    await getFocused(page).waitFor();
    // The hold must stand before Enter is pressed, since that key sends the request. While the
    // answer is kept back, the focus rests on "Back"; once release() lets it through, the focus
    // must move on to the bank's login.
    const release = client.service.faults.hold('OpenTrialBankLogin');
    await getPane(page).getByRole('button', {name: 'Add bank account'}).press('Enter');
    await getFocused(page).and(page.getByLabel('Back')).waitFor();
    release();
    await getFocused(page).filter({hasText: 'Trial bank login'}).waitFor();
    await press(page, 'Simulate an error');
    await press(page, 'Try again');
    await press(page, 'Log in');
    await tick(page, 'radio', /Trial checking/);
    await press(page, 'Next');
    await press(page, 'Confirm');

    // Back from the second step and on again adds nothing twice.
    await shown(page, 'Legal first name');
    await press(page, 'Back');
    await press(page, 'Next');
    await press(page, 'Confirm');
    // What the profile tells need not be typed again
    await shown(page, 'Legal first name');
    await press(page, 'Next');
    await fill(page, {'Date of birth': '1990-04-02'});
    await page.keyboard.press('Enter');
    await fillAddress(page);
    await press(page, 'Next');
    await fill(page, {'Phone number': '503 555 0142'});
    await press(page, 'Next');
    await fill(page, {'Last 4 of SSN': '1111'});
    await press(page, 'Next');
    await shown(page, '+15035550142');
    // "Confirm" was pressed twice for the same bank account, before and after going back, yet one
    // request may have been sent.
    await expect.poll(() => sent('AddPersonalBankAccount')).toHaveLength(1);

    // Two edits with opposite ends: the city is left with "Back" and must be forgotten, the last
    // name is confirmed and must stay. The two lines shown after them check both.
    await press(page, /48 Cannery Wharf/);
    await fill(page, {City: 'Salem'});
    await press(page, 'Back');
    await press(page, /Lena Vos/);
    await fill(page, {'Legal last name': 'de Vos'});
    await press(page, 'Confirm');
    await shown(page, 'Lena de Vos');
    await shown(page, '48 Cannery Wharf, Portland, OR 97201');

    // Everything but the SSN outlives a restart.
    await untilSaved(page, 'walletAdditionalDetailsDraft', 'de Vos');
    await page.reload();
    const sendDetails = async () => {
        // Called once after a reload and once after the pane was closed and opened again. Both
        // times the form must resume at this field, or the label is not found.
        await fill(page, {'Last 4 of SSN': '1111'});
        await press(page, 'Next');
        await press(page, 'Confirm');
    };
    // A refusal is not said again to whoever comes back
    await page.route(/UpdatePersonalDetailsForWallet/, (route) => route.fulfill({json: {jsonCode: 400}}), {times: 1});
    await sendDetails();
    const refusal = getPane(page).getByText(/something went wrong/);
    await refusal.waitFor();
    await page.keyboard.press('Escape');
    // The old pane has to be gone first. Otherwise the wait for the SSN field could be met by it,
    // and the refusal would be counted in the wrong pane.
    await getPane(page).waitFor({state: 'detached'});
    await press(page, 'Enable wallet');
    await getPane(page).getByLabel('Last 4 of SSN').waitFor();
    expect(await refusal.count()).toBe(0);
    await sendDetails();
    // These nine digits lead to questions about the person, while the number used in the last test
    // leads straight to the identity check.
    await fill(page, {'Full 9 digits of SSN': '123452222'});
    await press(page, 'Next');
    await press(page, 'Confirm');
    await tick(page, 'radio', 'Portland');
    // 1992 is turned down, and 1990, the year of the birth date given above, is taken. The first
    // question is not answered again in between.
    await tick(page, 'radio', '1992');
    await press(page, 'Continue');
    await shown(page, /don't match your details/);
    await tick(page, 'radio', '1990');
    await press(page, 'Continue');
    // Several of these requests have been sent by now, so the last one is looked at. The phone
    // number was typed with spaces and shown with a country code, but goes out as ten bare digits.
    expect(sent('UpdatePersonalDetailsForWallet').at(-1)?.parameters).toMatchObject({phoneNumber: '5035550142', addressZip: '97201'});

    await shown(page, "Let's verify your identity");
    await press(page, 'Continue');
    await tick(page, 'radio', /can't be read/);
    await press(page, 'Finish check');
    await shown(page, /image quality of your ID/);
    await press(page, 'Try again');
    await getPane(page).getByRole('button', {name: 'Finish check'}).press('Enter');
    await getFocused(page).filter({hasText: 'Take a look at some fees.'}).waitFor();
    // Enter acts on whatever has the focus, so the wait before it is needed: it shows that the new
    // step has taken the focus by itself.
    await page.keyboard.press('Enter');
    await acceptTerms(page);
    await shown(page, 'Transfer balance');
});

test('somebody without an account goes through the wall and back, and pays', async () => {
    const page = await openWallet('priya');
    // Without this account there is nothing to pay from, which is what puts the forms for a bank
    // account and the identity between "Pay" and the payment.
    await chooseForRow(page, 'Everyday checking', 'Delete');
    await press(page, 'Delete');
    await getTab(page, 'Inbox').click();
    await page.getByText('Ilse Brandt', {exact: true}).first().click();
    await press(page, 'Add to this chat');
    await page.getByRole('menuitem', {name: 'Pay Ilse'}).click();
    await getPane(page).getByRole('textbox').fill('5');
    await press(page, 'Next');
    await shown(page, 'Confirm details');
    await getPane(page).getByRole('button', {name: /^Pay/}).first().click();

    await press(page, 'Log in');
    await tick(page, 'radio', /Trial savings/);
    await press(page, 'Confirm');
    await shown(page, 'Personal bank account added!');
    await press(page, 'Continue');

    await fill(page, {'Legal first name': 'Priya', 'Legal last name': 'Raman', 'Phone number': '5035550142'});
    await fillAddress(page);
    // This form asks for everything on one page and words its SSN label differently from the four
    // steps above. Labels are matched whole, so the two can't be interchanged.
    await fill(page, {'Date of birth': '1988-01-30', 'Last 4 digits of SSN': '4821'});
    await press(page, 'Continue');
    await shown(page, "Let's verify your identity");
    await press(page, 'Continue');
    await press(page, 'Finish check');
    await acceptTerms(page);
    await press(page, 'Continue to payment');

    await expect.poll(() => sent('SendMoneyWithWallet')).toMatchObject([{jsonCode: 200}]);
    // The 5 typed above are dollars and the balance is in cents: 24810 + 500 = 25310 for the
    // payee.
    await expect.poll(() => walletOf(client.service.world, 5101).currentBalance).toBe(24810 + 500);
});

const CONCERT = '4200000000000204';

/**
 * Takes the payer's bank accounts away before the sign-in, so that the page never learns of them,
 * and then opens the report by its address.
 */
async function openConcertWithoutAccount() {
    client.service.world.change((change) => {
        change.setOwn(5106, 'bankAccountList', {});
        linkWallet({service: client.service.service, change}, 5106, undefined);
    });
    const page = await client.signIn('ngozi@harborandpine.studio');
    // goto loads the app anew. The session must be on the disk by then, or the page would start
    // signed out.
    await untilSaved(page, 'session', 'authToken');
    await page.goto(new URL(`/r/${CONCERT}`, page.url()).href);
    return page;
}

/**
 * Expects the bank's login to be open already, and stops at the success page. "Continue" is left
 * to the caller, because one test changes the amount just before it.
 */
async function addTrialAccount(page: Page) {
    await press(page, 'Log in');
    await tick(page, 'radio', /Trial savings/);
    await press(page, 'Confirm');
    await shown(page, 'Personal bank account added!');
}

test("a report's pay button asks for a magic code and an account, and then pays once", async () => {
    const {world, accounts} = client.service.service;
    const page = await openConcertWithoutAccount();
    world.change((change) => {
        // The account is set back in two places, the service's private data and the record that
        // the page receives. The reload further down makes the app start from the saved record.
        accounts.changePrivate(change, 5106, {validated: false});
        change.mergeOwn(5106, 'account', {validated: false});
    });
    await untilSaved(page, 'account', '"validated":false');
    await page.reload();
    // Drops any code still kept for this login, so that an old one can't be entered in place of
    // the one this press asks for.
    client.service.codes.delete('ngozi@harborandpine.studio');
    await press(page, /^Pay/);
    await client.enterCode(page, 'ngozi@harborandpine.studio');
    await getPane(page).waitFor({state: 'detached'});

    await press(page, /^Pay/);
    // Declining to add an account closes the pane without paying, and the button must still work
    // afterwards.
    await press(page, 'Leave');
    await getPane(page).waitFor({state: 'detached'});
    await press(page, /^Pay/);
    await addTrialAccount(page);
    await press(page, 'Continue');
    // "Pay" was pressed three times on the way here, but exactly one payment may reach the
    // service.
    await expect.poll(() => sent('PayMoneyRequestWithWallet')).toMatchObject([{jsonCode: 200}]);
    // The payee gets the full 4200 cents, 29010 in all. The payer's wallet, which shows $15.00 in
    // the next test, is emptied.
    await expect.poll(() => [5101, 5106].map((accountID) => walletOf(world, accountID).currentBalance)).toEqual([24810 + 4200, 0]);
});

test('an amount that has grown behind the wall is not paid without a new press', async () => {
    const page = await openConcertWithoutAccount();
    await press(page, /^Pay/);
    await addTrialAccount(page);
    client.service.world.change((change) => change.merge(`report_${CONCERT}`, {total: 9900}));
    // The page must know the new total, 9900 cents or 99.00, before "Continue" is pressed.
    // Otherwise the test would only show what happens with the old amount.
    await expect.poll(() => page.evaluate(() => document.body.textContent)).toContain('99.00');
    await press(page, 'Continue');
    await getPane(page).waitFor({state: 'detached'});
    await getTab(page, 'Account').click();
    await shown(page, '$15.00');
    // The journal is read once, as there is nothing to wait for. The closed pane and the untouched
    // balance come first and leave a payment time to arrive.
    expect(sent('PayMoneyRequestWithWallet')).toEqual([]);
});

test('account numbers, the SSN and the tokens stand in no file of the profile, no log and no dump', async () => {
    const [iban, ssn] = ['DE89370400440532013000', '731904826'];
    const {page, takeDump, expectNowhere} = await watchForSecrets('lena@harborandpine.studio');
    // Ends on the wallet again, so the next step can start there whichever page the dump was taken
    // on.
    const closePaneAndDump = async () => {
        await page.keyboard.press('Escape');
        await getPane(page).waitFor({state: 'detached'});
        await takeDump();
        await press(page, /^Wallet/);
    };
    const addGermanAccount = async () => {
        await press(page, 'Add bank account');
        await fill(page, {Search: 'Germany'});
        await page.getByText('Germany').click();
        await press(page, 'Next');
        await fill(page, {IBAN: iban, 'SWIFT/BIC code': 'TRIADEFF'});
        await press(page, 'Next');
    };

    // One dump is taken while the number lies in a draft, one while the bank's accounts are known.
    await press(page, /^Wallet/);
    await addGermanAccount();
    await shown(page, 'What are your bank details?');
    await closePaneAndDump();
    await addGermanAccount();
    for (const heading of ['What are your bank details?', 'What are the account holder details?']) {
        await shown(page, heading);
        for (const field of await getFields(page)) {
            await field.fill('Linden 12');
        }
        await press(page, 'Next');
    }
    await tick(page, 'checkbox', /I accept/);
    await press(page, 'Confirm');
    await press(page, 'Continue');

    await press(page, 'Enable wallet');
    await shown(page, 'Add your bank account');
    await press(page, 'Add bank account');
    await press(page, 'Log in');
    await tick(page, 'radio', /Trial checking/);
    await press(page, 'Next');
    // The lookahead keeps out requests whose name goes on with "Page", so the body read next is
    // that of the command itself.
    const [request] = await Promise.all([page.waitForRequest(/AddPersonalBankAccount(?!Page)/), press(page, 'Confirm')]);
    // The account number and the access token are not known beforehand, so they are picked out of
    // the request. The check for two finds matters: with an empty list the search at the end would
    // pass without looking for them.
    const ofBank = request.postData()?.match(/11112222\d{8}|access-trial-[\w-]{36}/g) ?? [];
    expect(ofBank).toHaveLength(2);
    await shown(page, 'Legal first name');
    await closePaneAndDump();

    await press(page, 'Enable wallet');
    await fill(page, {'Legal first name': 'Lena', 'Legal last name': 'Vos'});
    await press(page, 'Next');
    await fill(page, {'Date of birth': '1990-04-02'});
    await page.keyboard.press('Enter');
    // Makes sure that the lookup of the address has really been answered, since its query is one
    // of the texts searched for at the end.
    await Promise.all([page.waitForResponse(/\/Places\/.*Cannery/), fillAddress(page)]);
    await press(page, 'Next');
    await fill(page, {'Phone number': '503 555 0142'});
    await press(page, 'Next');
    for (const [label, digits] of [
        ['Last 4 of SSN', '1111'],
        ['Full 9 digits of SSN', ssn],
    ] as const) {
        await fill(page, {[label]: digits});
        await press(page, 'Next');
        await press(page, 'Confirm');
    }
    await shown(page, "Let's verify your identity");
    await page.keyboard.press('Escape');

    // The address is sought in the form it has in the lookup's query, with a plus sign for the
    // space.
    await expectNowhere([iban, ssn, 'input=48+Cannery', ...ofBank], {text: 'Trial checking', command: 'UpdatePersonalDetailsForWallet'});
});
