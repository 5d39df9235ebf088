/*
 * Walks through connecting Canadian, British, Italian and Australian business accounts, then
 * through global reimbursements for a dollar account. The helpers each cover one page or a run of
 * pages, and the tests chain them in the order the form asks: account holder, company, owners,
 * signer, agreements. State lives in the local service's world, which most tests seed before
 * signing in, and in the browser's draft. What was sent is read from the service's journal, either
 * by polling or after the next page has been seen, since a screen that has moved on shows that the
 * step was taken.
 */
import {mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {readFile} from 'node:fs/promises';
import {tmpdir} from 'node:os';
import path from 'node:path';
import type {Page} from 'playwright-core';
import {expect, test, vi} from 'vitest';
import {saveSetup} from '../../../service/commands/payments/setup';
import {setUpClient} from '../harness';
import {readSealed} from '../pageState';
import {ILSE_ID} from '../screens/records';
import {getRow, HARBOR, press, save, upload, visit} from '../workspaces/workspacePage';

const client = setUpClient({answerDelay: 400});

const sees = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).last().waitFor();
const asks = (page: Page, name: string | RegExp) => page.getByRole('heading', {name}).waitFor();
/**
 * Reads the latest sending of a command. One that was never sent gives an empty object, so a `not`
 * check on it alone proves nothing.
 */
const sent = (command: string) => client.service.journal.of(command).at(-1)?.parameters ?? {};
const inputsOf = (command: string): unknown => JSON.parse(sent(command).inputs ?? '');

const countIn = (outputCurrency: string) =>
    client.service.world.change((change) => change.merge(`policy_${HARBOR}`, {achAccount: null, outputCurrency}));

async function fill(page: Page, fields: Record<string, string>) {
    for (const [name, text] of Object.entries(fields)) {
        // Taking the last visible match keeps a field of the same name on a page further back from
        // being filled.
        await page.getByLabel(name, {exact: true}).filter({visible: true}).last().fill(text);
    }
}

async function answer(page: Page, fields: Record<string, string>, button = 'Next') {
    await fill(page, fields);
    await press(page, button);
}

/**
 * The row opens a pane of choices whose search box narrows them. The exact match is needed where
 * one choice is part of another, and waiting for the pane to go keeps the next press off it.
 */
async function pick(page: Page, row: string, choice: string) {
    await press(page, new RegExp(`^${row}`));
    const pane = page.getByTestId('RowWithPane');
    await pane.getByRole('textbox').fill(choice);
    await pane.getByText(choice, {exact: true}).click();
    await pane.waitFor({state: 'detached'});
}

async function say(page: Page, question: RegExp, choice: 'Yes' | 'No') {
    await asks(page, question);
    await page.getByRole('radio', {name: choice}).click();
    await press(page, 'Confirm');
}

/**
 * Takes the labels of the document rows. Called without any, it just presses Next, which is enough
 * when the files were handed in earlier and are still held.
 */
async function handIn(page: Page, ...documents: string[]) {
    const folder = mkdtempSync(path.join(tmpdir(), 'documents-'));
    for (const name of documents) {
        const row = getRow(page, name);
        // Only one file of each document is sent: the last one
        for (const file of ['blurred.pdf', 'proof.pdf']) {
            const [chooser] = await Promise.all([page.waitForEvent('filechooser'), row.getByRole('button', {name: 'Choose file'}).click()]);
            writeFileSync(path.join(folder, file), '%PDF-1.7');
            await chooser.setFiles(path.join(folder, file));
            // The row names the file once it has taken it. Waiting for that keeps the second file
            // from overtaking the first and the folder from being deleted too early.
            await row.getByRole('button', {name: `Remove: ${file}`}).waitFor();
        }
    }
    // People tidy up their downloads while a set-up is under way
    rmSync(folder, {recursive: true});
    await press(page, 'Next');
}

async function confirmSummary(page: Page) {
    await asks(page, /double check/);
    await press(page, 'Confirm');
}

/**
 * Ends on the summary page in each flow that uses it. The business type is picked in the British
 * and Italian runs, not in the Canadian and dollar ones; picking a row that isn't there would hang
 * the test.
 */
async function chooseKindAndVolumes(page: Page, needsBusinessType = false) {
    await pick(page, 'Incorporation type', 'Partnership');
    await pick(page, 'Business category', 'Technology');
    if (needsBusinessType) {
        await pick(page, 'Business type', 'Privately held');
    }
    await press(page, 'Next');
    await pick(page, 'Annual payment volume in', 'Over 1,000,000');
    await press(page, 'Next');
    await pick(page, 'Average reimbursement amount in', 'Up to 250');
    await press(page, 'Next');
}

/**
 * The caller names the address fields and documents that its case shows: a Canadian address has a
 * province, a Polish one none. A label that the page lacks would time out.
 */
async function describeSigner(page: Page, country: string, address: Record<string, string>, ...documents: string[]) {
    await save(page, 'Legal full name', 'Zofia Wójcik');
    await save(page, 'Job title', 'Director');
    await answer(page, {'Date of birth': '1980-02-03'});
    await pick(page, 'Country', country);
    await answer(page, address);
    await handIn(page, ...documents);
}

async function agree(page: Page, button: string) {
    await asks(page, 'Please confirm the agreements below');
    // `all()` lists what is there at that moment without waiting, which is why the heading is
    // awaited first. A click toggles, so the boxes must start unticked.
    for (const box of await page.getByRole('dialog', {name: 'Side pane'}).getByRole('checkbox').all()) {
        await box.click();
    }
    await press(page, button);
}

/** Signs on the trial page, and hands in the copy that it gives. */
async function signForm(page: Page) {
    const [trial] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Take me to Docusign')]);
    await trial.getByText('Trial', {exact: true}).waitFor();
    const [download] = await Promise.all([trial.waitForEvent('download'), press(trial, 'Sign and download')]);
    const copy = await readFile(await download.path());
    await trial.close();
    await upload(page, download.suggestedFilename(), copy);
    await page.getByRole('button', {name: /^Remove/}).waitFor();
}

const APPROVED_REPORT = '4200000000000201';
const HOLDER = {'Account holder name': 'Harbor & Pine', 'Account holder address': '1 Bay Street', 'Account holder city': 'Portside'};

test('an admin changes the currency and connects a Canadian account, over a restart, up to the signature', async () => {
    countIn('NOK');
    const home = {street: '2 Elm Street', city: 'Bend', state: 'OR', zip: '97701', country: 'US', current: true};
    client.service.world.change((change) => change.mergeOwn(ILSE_ID, 'private_personalDetails', {addresses: [home]}));
    const page = await client.signIn();
    await visit(page, 'workflows');
    await press(page, /^Add bank account/);
    await press(page, 'Update workspace currency');
    await page.getByRole('textbox').last().fill('CAD');
    await page.getByText(/^CAD - /).click();
    await press(page, /^Connect manually/);
    await sees(page, 'Canada');
    await press(page, 'Confirm');

    // Two digits fall short of the required 5 to 12, so the page stays. The correction below fills
    // in the number alone, as the other fields keep their text.
    await answer(page, {'Account number': '12', 'Institution and transit number': '00312345', 'Bank name': 'Maple Bank'});
    await sees(page, 'Please enter 5 to 12 digits');
    await pick(page, 'Account type', 'Checking');
    await answer(page, {'Account number': '7654321'});
    await answer(page, {...HOLDER, 'Account holder state or province': 'ON', 'Account holder postal code': 'M5J 2N8'});
    await press(page, /^Bank name/);
    // Back throws this edit away: the summary still says Maple Bank, and so does the finished
    // account at the end.
    await fill(page, {'Bank name': 'Given up'});
    await press(page, 'Back');
    await sees(page, 'Maple Bank');
    // The refusal leaves the summary open with its data, so after lifting the fault the same
    // button can send the command again.
    const stopRefusing = client.service.faults.fail({jsonCode: 403}, {command: 'BankAccount_CreateCorpay'});
    await confirmSummary(page);
    await sees(page, /unexpected error occurred/);
    stopRefusing();
    await confirmSummary(page);

    await asks(page, "What's the business name?");
    await press(page, 'Back');
    await sees(page, 'XXXX4321');
    await confirmSummary(page);
    await save(page, 'Legal business name', 'Pine Canada');
    // A website is demanded for this account, while the British and Italian runs go on with an
    // empty one.
    await save(page, 'Company website', '');
    await sees(page, 'This field is required');
    await save(page, 'Company website', 'pine.example.com');
    await answer(page, {'Business address': '1 Bay Street', City: 'Toronto', 'State / Province': 'ON', 'Zip / Postcode': 'M5J 2N8'});
    await answer(page, {'Phone number': '416 555 0199'});
    await save(page, 'Registration number', '123456789');
    await save(page, 'BN', '123456789RT0001');
    await chooseKindAndVolumes(page);
    await confirmSummary(page);

    await say(page, /^Do you own 25%/, 'Yes');
    // The typed text is normalised before sending: the scheme is put before the bare host, and 416
    // 555 0199 gains the country code to become +14165550199.
    expect(inputsOf('SaveCorpayOnboardingCompanyDetails')).toMatchObject({
        websiteUrl: 'https://pine.example.com',
        businessContactNumber: '+14165550199',
    });
    // What the profile tells need only be confirmed, and its country leads to the same questions as a chosen one
    await answer(page, {'Legal first name': 'Ilse'});
    // This share limits what the next owner may hold: 60 + 41 is 101 and gets refused, 60 + 40 is
    // exactly 100 and passes.
    await save(page, 'Ownership', '60');
    for (const known of ['Date of birth', 'Personal address']) {
        await page.getByLabel(known, {exact: true}).filter({visible: true}).last().waitFor();
        await press(page, 'Next');
    }
    await save(page, 'Last 4 of SSN', '4711');
    await handIn(page, 'Proof of beneficial owner');
    // Moving abroad drops the digits, and shows the documents again
    await press(page, /^Address/);
    await pick(page, 'Country', 'France');
    // The street isn't filled in again, so the old one stays, while the state goes: the service
    // later gets 2 Elm Street, Lyon, 69001.
    await answer(page, {City: 'Lyon', 'Zip / Postcode': '69001'}, 'Confirm');
    await handIn(page);
    await confirmSummary(page);
    await say(page, /^Do any individuals own/, 'Yes');
    await answer(page, {'Legal first name': 'Omar', 'Legal last name': 'Haddad'});
    await save(page, 'Ownership', '41');
    await sees(page, 'Please enter a valid percentage number');

    // Reloading before the draft is stored would lose the second owner's name, so the sealed draft
    // is read until the name is in it.
    await expect.poll(() => readSealed(page, 'reimbursementAccountDraft')).toContain('Haddad');
    await page.reload();
    await press(page, /^Continue setup/);
    // The yes is given again after the restart, but the answers behind it are still there, so the
    // flow goes straight to the summary with its file.
    await say(page, /^Do you own 25%/, 'Yes');
    await sees(page, 'proof.pdf');
    await confirmSummary(page);
    await say(page, /^Do any individuals own/, 'Yes');
    // The share that was refused is asked for again
    await save(page, 'Ownership', '40');
    await answer(page, {'Date of birth': '1985-01-02'});
    await pick(page, 'Country', 'Germany');
    await answer(page, {'Personal address': 'Markt 3', City: 'Bonn', 'Zip / Postcode': '53111'});
    await handIn(page, 'Proof of beneficial owner');
    await confirmSummary(page);
    await asks(page, 'Owners');
    await press(page, 'Confirm');

    await say(page, /^Are you a director at Pine Canada/, 'Yes');
    // `handIn` gave two files for the document; the name of the second shows that it replaced the
    // first.
    expect(sent('SaveCorpayOnboardingBeneficialOwner')).toMatchObject({beneficialOwner_currentUser_proofOfOwnership: 'proof.pdf'});
    expect(sent('SaveCorpayOnboardingBeneficialOwner').inputs).toContain('"2 Elm Street, Lyon, 69001"');
    // The digits 4711 were given while the address was American, and must not travel with a French
    // one.
    expect(sent('SaveCorpayOnboardingBeneficialOwner').inputs).not.toContain('ssnLast4');
    await describeSigner(
        page,
        'Canada',
        {'Personal address': '4 King Street', City: 'Toronto', 'State / Province': 'ON', 'Zip / Postcode': 'M5H 1A1'},
        'Proof of director(s)',
    );
    await confirmSummary(page);
    await agree(page, 'Next');
    await signForm(page);
    await press(page, 'Submit');
    await asks(page, "Let's finish in chat!");
    await asks(page, 'All set!');
    await press(page, 'Done');
    await sees(page, /Maple Bank.*4321/);

    client.service.world.change((change) => change.merge(`report_${APPROVED_REPORT}`, {currency: 'CAD'}));
    await page.goto(new URL(`/r/${APPROVED_REPORT}`, page.url()).href);
    await press(page, /^Pay /);
    await expect
        .poll(() => client.service.journal.of('PayMoneyRequest'))
        .toMatchObject([{jsonCode: 200, parameters: {paymentMethodType: 'ACH'}}]);
});

test('an admin in Britain asks a director, who answers from the chat with a write that waits over a restart', async () => {
    countIn('GBP');
    const page = await client.signIn();
    await visit(page, 'workflows');
    await press(page, /^Add bank account/);
    await press(page, /^Connect manually/);
    await press(page, 'Confirm');
    await answer(page, {'Account number': '31926819', 'Sort code': '60-16-13', 'Bank name': 'Thames Bank'});
    await answer(page, {...HOLDER, 'Account holder postal code': 'EC1A 1BB'});
    await confirmSummary(page);
    await save(page, 'Legal business name', 'Pine Ltd');
    await save(page, 'Company website', '');
    await answer(page, {'Business address': '1 Bay Street', City: 'London', 'Zip / Postcode': 'EC1A 1BB'});
    await answer(page, {'Phone number': '020 7946 0000'});
    await save(page, 'Registration number', '01234567');
    await save(page, 'VRN', 'GB123456789');
    await chooseKindAndVolumes(page, true);
    await confirmSummary(page);
    await say(page, /^Do you own 25%/, 'No');
    await say(page, /^Do any individuals own/, 'No');
    await say(page, /^Are you a director/, 'No');
    await save(page, 'Email', 'zofia@harborandpine.studio');
    await asks(page, 'Hang tight...');
    await press(page, 'Send a reminder');
    await expect.poll(() => client.service.journal.of('SendReminderForCorpaySignerInformation')).toMatchObject([{jsonCode: 200}]);

    // The director works in a client of their own, so the admin's page stays open on its waiting
    // screen and later moves on without a reload.
    const director = await client.signInElsewhere('zofia@harborandpine.studio');
    await director
        .getByText(/is connecting a GBP business bank account ending in 6819/)
        .first()
        .click();
    await press(director, 'Enter signer info');
    await asks(director, /legal name/);
    // An address may name nothing but the account
    const form = new URL(director.url()).pathname;
    await director.goto(new URL(form, director.url()).href);
    const stopFailing = client.service.faults.fail({status: 503}, {command: 'SaveCorpayOnboardingDirectorInformation'});
    // Listening starts before the long form and without a time limit, because the failed answer
    // arrives after many steps. Awaiting it before the reload makes sure the write was tried and
    // refused.
    const tried = director.waitForResponse(/SaveCorpayOnboardingDirectorInformation/, {timeout: 0});
    await describeSigner(
        director,
        'Poland',
        {'Personal address': 'Rynek 5', City: 'Kraków', 'Zip / Postcode': '31-042'},
        'ID',
        'Proof of personal address',
    );
    await confirmSummary(director);
    await tried;
    await director.reload();
    await asks(director, /double check/);
    // From here nothing is pressed: the write kept over the reload goes out by itself, and its
    // success closes the pane.
    stopFailing();
    await director.getByRole('dialog', {name: 'Side pane'}).waitFor({state: 'detached'});
    await sees(director, 'This step has been completed');
    // A write that is sent again after a restart, since the queue still held it, closes the form once more.
    await vi.waitFor(
        async () => {
            await director.goto(new URL(form, director.url()).href);
            await director.getByRole('heading', {name: 'This step has been completed'}).waitFor({timeout: 10_000});
        },
        {timeout: 60_000},
    );
    expect(sent('SaveCorpayOnboardingDirectorInformation')).toMatchObject({signerCopyOfID: 'proof.pdf', signerAddressProof: 'proof.pdf'});

    await asks(page, 'This step has been completed');
    await press(page, 'Next');
    await agree(page, 'Accept and add bank account');
    await asks(page, 'All set!');
});

test('an Italian company in euros hands in its documents, finds its owners again and removes one', async () => {
    countIn('EUR');
    const page = await client.signIn();
    await visit(page, 'workflows');
    await press(page, /^Add bank account/);
    await press(page, /^Connect manually/);
    await pick(page, 'Country', 'Italy');
    await press(page, 'Confirm');
    await answer(page, {IBAN: 'IT60 X054 2811 1010 0000 0123 456', 'SWIFT/BIC code': 'TRIAITMM', 'Bank name': 'Banca Pino'});
    await answer(page, {...HOLDER, 'Account holder postal code': '20121'});
    await confirmSummary(page);
    await save(page, 'Legal business name', 'Pino Srl');
    await save(page, 'Company website', '');
    await answer(page, {'Business address': 'Via Roma 1', City: 'Milano', 'Zip / Postcode': '20121'});
    await answer(page, {'Phone number': '02 1234 5678'});
    await save(page, 'Registration number', '12345678901');
    await save(page, 'EU VAT', 'IT12345678901');
    await chooseKindAndVolumes(page, true);
    await confirmSummary(page);

    await say(page, /^Do you own 25%/, 'No');
    // The second owner comes from a differently worded question. `as const` keeps each entry a
    // pair, so `question` is typed as a RegExp rather than as text or RegExp.
    for (const [name, question] of [
        ['Ada', /^Do any individuals own/],
        ['Bo', /^Are there other/],
    ] as const) {
        await say(page, question, 'Yes');
        await answer(page, {'Legal first name': name, 'Legal last name': 'Rossi'});
        await save(page, 'Ownership', '30');
        await answer(page, {'Date of birth': '1979-05-06'});
        await pick(page, 'Country', 'Italy');
        await answer(page, {'Personal address': 'Via Po 2', City: 'Torino', 'Zip / Postcode': '10121'});
        await handIn(page, 'Proof of beneficial owner', 'Address proof', 'Codice fiscale');
        await confirmSummary(page);
    }
    // Yes leads to a name page for a further owner; going back from there reaches the row listing
    // both, and through it the owner to remove.
    await press(page, 'Back');
    await say(page, /^Do any individuals own/, 'Yes');
    await asks(page, "What's the owner's legal name?");
    await press(page, 'Back');
    await press(page, /Ada Rossi, Bo Rossi/);
    await press(page, /Ada Rossi/);
    await press(page, 'Remove');
    await asks(page, 'Owners');
    await press(page, 'Confirm');

    await say(page, /^Are you a director/, 'Yes');
    // Removing Ada has to reach the service: the match collects each surname with the word before
    // it, so a leftover entry would show.
    expect(sent('SaveCorpayOnboardingBeneficialOwner').inputs?.match(/\w+ Rossi/g)).toEqual(['Bo Rossi']);
    await describeSigner(
        page,
        'Italy',
        {'Personal address': 'Via Po 3', City: 'Torino', 'Zip / Postcode': '10121'},
        'ID',
        'Proof of personal address',
        'Codice Fiscale',
    );
    await confirmSummary(page);
    await agree(page, 'Accept and add bank account');
    await asks(page, 'All set!');
});

test('Australia wants two directors, and its disclosures read', async () => {
    countIn('AUD');
    // The stored set-up already names the company and says that no individual holds 25%, so
    // continuing lands on the director question.
    const corpay = {companyName: 'Pine Pty', anyIndividualOwn25PercentOrMore: false};
    const achData = {bankAccountID: 77, accountNumber: 'XXXX1234', created: '2026-01-01', country: 'AU', currency: 'AUD', corpay};
    client.service.world.change((change) => saveSetup({service: client.service.service, change}, HARBOR, {holderID: 5101, achData}));
    const page = await client.signIn();
    await visit(page, 'workflows');
    await press(page, /^(Add bank account|Continue setup)/);
    await asks(page, 'Almost done!');
    await press(page, /^Continue setup/);
    await say(page, /^Are you a director/, 'No');
    // The addresses differ in their capital K alone and are refused, so case doesn't count. They
    // stay in the draft, and the second is used below.
    await answer(page, {'Email 1': 'kim@example.com', 'Email 2': 'Kim@example.com'});
    await sees(page, 'Emails must be different');
    await press(page, 'Back');

    await say(page, /^Are you a director/, 'Yes');
    await describeSigner(
        page,
        'Australia',
        {'Personal address': '9 Hay Street', City: 'Perth', 'Zip / Postcode': '6000'},
        'ID',
        'Proof of personal address',
        'Proof of director(s)',
    );
    // `describeSigner` has already pressed Next, which is held up until the disclosures have been
    // downloaded.
    await sees(page, 'This field is required');
    // The download is answered here, on the whole context, so it works in a new tab too and no
    // request for it goes out.
    await page.context().route(/australian-disclosures/, (route) => route.fulfill({body: ''}));
    await press(page, 'Download');
    await press(page, 'Next');
    await confirmSummary(page);
    await asks(page, 'Enter the email of a director at Pine Pty');
    // No email is typed here: the one kept from the refused attempt is sent as the second
    // signer's. The admin signs as the first, so no `signerEmail` goes along.
    await press(page, 'Next');
    await asks(page, 'Hang tight...');
    expect(sent('AskForCorpaySignerInformation')).toMatchObject({secondSignerEmail: 'Kim@example.com'});
    expect(sent('AskForCorpaySignerInformation')).not.toHaveProperty('signerEmail');
});

test('an account in US dollars gets global reimbursements, in a narrow window', async () => {
    const page = await client.signIn(undefined, {width: 420, height: 800});
    await page.goto(new URL('/settings/wallet', page.url()).href);
    await getRow(page, /Harbor & Pine/)
        .getByRole('button')
        .click();
    await page.getByRole('menuitem', {name: 'Enable global reimbursements'}).click();
    await save(page, 'Registration number', '12');
    await sees(page, 'Please provide a valid registration number');
    await save(page, 'Registration number', '12-3456789');
    await chooseKindAndVolumes(page);
    // Opening a row on the summary leads back to its page, where Confirm takes the place of Next
    // and returns to the summary.
    await press(page, /^Business category/);
    await pick(page, 'Business category', 'Education');
    await press(page, 'Confirm');
    await sees(page, 'Education');
    await confirmSummary(page);
    await agree(page, 'Next');
    await press(page, 'Submit');
    await sees(page, 'This field is required');
    await signForm(page);
    await press(page, 'Submit');
    await asks(page, 'Global reimbursements enabled!');
    expect(inputsOf('EnableGlobalReimbursementsForUSDBankAccount')).toMatchObject({natureOfBusiness: '4', consentToPrivacyNotice: true});
});
