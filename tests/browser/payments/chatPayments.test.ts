/*
 * Follows the prompts that a chat shows when something is needed before money can move: a bank
 * account, a wallet or a payment card. Each test presses the prompt and works on the page it leads
 * to, and the two that go through to the end check both that the prompt is gone and that the
 * service recorded the outcome. The first two start from the same waiting payment, which is made
 * through a separate client signed in as the payer.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {reportOf} from '../../../service/books';
import {TestClient} from '../../../service/TestClient';
import {setUpClient} from '../harness';

const client = setUpClient();

const MATEUS = 5109;
const HIS_APPROVED_REPORT = '4200000000000201';

/**
 * Narrowing to visible matches and taking the last keeps a button of the same name elsewhere in
 * the document from being pressed.
 */
const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).first().waitFor();

/** Ilse pays Mateus, who has nowhere for the money to go, and he opens the report. */
async function openWaitingPayment() {
    client.service.world.change((change) => change.setOwn(MATEUS, 'bankAccountList', null));
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    // The action ID is fixed here because the wallet test later merges into action 9001 of the
    // same report.
    await ilse.send('PayMoneyRequest', {reportID: HIS_APPROVED_REPORT, paymentMethodType: 'ACH', reportActionID: '9001'});
    const page = await client.signIn('mateus@harborandpine.studio');
    await page.goto(new URL(`/r/${HIS_APPROVED_REPORT}`, page.url()).href);
    return page;
}

const getAnswer = (page: Page, name: string) => page.getByRole('article').getByRole('button', {name}).filter({visible: true});

test('a payment that waits leads to a new bank account and back, and arrives', async () => {
    const page = await openWaitingPayment();
    await getAnswer(page, 'Add bank account').click();
    await page.getByRole('dialog', {name: 'Side pane'}).getByLabel('Search', {exact: true}).fill('United States');
    await page.getByText('United States', {exact: true}).click();
    await getButton(page, 'Next').click();
    await getButton(page, 'Log in').click();
    await page.getByRole('radio', {name: /Trial savings/}).click();
    await getButton(page, 'Confirm').click();
    await shown(page, 'Personal bank account added!');
    await getButton(page, 'Continue').click();
    // The path is checked before the button's absence, which would also hold on a screen without
    // the chat.
    await expect.poll(() => new URL(page.url()).pathname).toBe(`/r/${HIS_APPROVED_REPORT}`);
    await getAnswer(page, 'Add bank account').waitFor({state: 'detached'});
    await expect
        .poll(() => reportOf(client.service.world, HIS_APPROVED_REPORT))
        .toMatchObject({isWaitingOnBankAccount: false, statusNum: 4});
});

test('a payment that waits for a wallet leads to its first step', async () => {
    const page = await openWaitingPayment();
    // Seeing the bank question first proves that the chat is already open when the action changes,
    // so the button must swap in place.
    await getAnswer(page, 'Add bank account').waitFor();
    // The local service credits any wallet at once, so it never asks this by itself
    client.service.world.change((change) =>
        change.merge(`reportActions_${HIS_APPROVED_REPORT}`, {9001: {originalMessage: {paymentType: 'Tallivo'}}}),
    );
    await getAnswer(page, 'Enable wallet').click();
    expect(await page.getByLabel('Legal first name').isEditable()).toBe(true);
});

test('the question for a payment card ends with the card', async () => {
    const page = await client.signIn('mira@lumenprint.example');
    await page
        .getByRole('button', {name: /^Valetor/})
        .first()
        .click();
    await getAnswer(page, 'Add a payment card').click();
    const answers = {
        'Name on card': 'Mira Sol',
        'Debit card number': '4242424242424242',
        'Expiration date': '1230',
        CVV: '123',
        'Zip / Postcode': '97201',
    };
    for (const [label, text] of Object.entries(answers)) {
        await page.getByLabel(label).fill(text);
    }
    await getButton(page, 'Save').click();
    await page.getByTestId('DebitCardPage').waitFor({state: 'detached'});
    // `getAnswer` sees visible buttons only, so a hidden chat would pass for an answered question.
    // The list must be back on screen first.
    await page.getByTestId('report-actions-list').filter({visible: true}).waitFor();
    await getAnswer(page, 'Add a payment card').waitFor({state: 'detached'});
    // A list of one in `toMatchObject` also fixes the length: a second card command would fail the
    // test.
    await expect.poll(() => client.service.journal.of('AddPaymentCard')).toMatchObject([{jsonCode: 200}]);
});
