/*
 * Reveals one card and activates another in the browser, then hands the secrets that were shown to
 * `expectNowhere`. Replies are altered on their way to the page, so the code and the PIN are long
 * enough to search for. The page that `watchForSecrets` returns is used at once, with no sign-in
 * here.
 */
import type {Page} from 'playwright-core';
import {assert, expect, test} from 'vitest';
import {changeCard, findCard} from '../../../service/commands/cards/records';
import {enterCode} from '../harness';
import {watchForSecrets} from '../secrets';

const ILSE = 'ilse@harborandpine.studio';
const PHYSICAL = 81_000_001;
/** Three or four digits stand in any file by chance, so the client is given these in their place. */
const MARKED = {cvv: '730194628501', pin: '582640917335'};

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last().click();

test("a card's number, code and PIN stand in no file of the profile, no log and no dump", async () => {
    // `assert.fail` throws when the card is not found, so the test cannot go on without it.
    const {page, service, expectNowhere} = await watchForSecrets(ILSE, ({world}) =>
        world.change((change) => changeCard({change}, findCard(world, PHYSICAL) ?? assert.fail(), {state: 4})),
    );
    const leaveCard = () => page.getByTestId('TallivoCardPage').getByRole('button', {name: 'Back'}).click();
    let pan = '';
    await page.route(/RevealTallivoCardDetails|ActivatePhysicalTallivoCard/, async (route) => {
        const reply = (await (await route.fetch()).json()) as {pan?: string};
        pan ||= reply.pan ?? '';
        // Only the page gets the marked values. A reply with a card number receives the code, any
        // other the PIN.
        await route.fulfill({json: {...reply, ...(reply.pan ? {cvv: MARKED.cvv} : {pin: MARKED.pin})}});
    });

    await press(page, /^Wallet/);
    await press(page, /Software subscriptions/);
    service.codes.delete(ILSE);
    await press(page, 'Reveal details');
    await enterCode(page, service, ILSE);
    await page.getByText(MARKED.cvv).waitFor();
    await leaveCard();
    await press(page, /Physical/);
    await press(page, 'Activate physical card');
    await page.getByLabel('Last 4').focus();
    await page.keyboard.type('5508\n');
    await page.getByText(`PIN ${MARKED.pin}`).waitFor();

    await press(page, 'Got it');
    await leaveCard();

    expect(pan).toMatch(/^\d{16}$/);
    // Covers the number as it is sent and as it reads in groups of four: 1234567812345678 and 1234
    // 5678 1234 5678.
    const secrets = [pan, pan.replaceAll(/\d{4}(?=\d)/g, '$& '), ...Object.values(MARKED)];
    const {serviceFiles} = await expectNowhere(secrets, {text: 'Software subscriptions', command: 'RevealTallivoCardDetails'});
    expect(/"(cvv|pin)":/.test(serviceFiles)).toBe(false);
});
