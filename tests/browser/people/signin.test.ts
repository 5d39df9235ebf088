/*
 * Takes a person from the login field to the tab bar in a real browser, by magic code, second
 * factor, recovery code, link or single sign-on, and through the failures on the way. The client
 * from setUpClient opens the pages and enters logins and codes, while its service issues and
 * expires codes, holds or spoils answers and records commands. Most checks wait for a heading or
 * text first, because a code can only be read from the service once the page has asked for it.
 * Several tests use a second window or a reload to see what survives outside a single page.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {setUpClient} from '../harness';
import {readSealed} from '../pageState';

const client = setUpClient();

const KNOWN = 'ilse@harborandpine.studio';
const TWO_FACTOR = 'two-factor@fjordpost.example';

const seeHeading = (page: Page, name: string) => page.getByRole('heading', {name}).waitFor();
/**
 * Takes the first visible match, so the same words may stand on the page more than once or be
 * present but hidden.
 */
const seeText = (page: Page, text: string) => page.getByText(text).filter({visible: true}).first().waitFor();
const seeTabs = (page: Page) => page.getByTestId('tab-bar').waitFor();

/** Types without touching the field: the form must put the caret there, which it does a moment after it is drawn. */
async function typeAtCaret(page: Page, text: string) {
    // Asks for one element that is both labelled as a code and focused. Typing earlier would send
    // the keys elsewhere.
    await page.getByLabel(/code/i).and(page.locator('input:focus')).waitFor();
    await page.keyboard.type(text);
}

test('a phone number gets its code as a message, however it is written, and is the name of somebody without one as people read it', async () => {
    const page = await client.open();
    await client.enterLogin(page, '+47 912 34 501');
    await seeHeading(page, 'Check your messages');
    // A single login has been entered, so the first key is the form in which the service knows it.
    // The number "+47 912 34 501" has lost its spaces there and begins with "+4791234501@".
    const [login = ''] = [...client.service.codes.keys()];
    expect(login).toMatch(/^\+4791234501@/);
    await client.enterCode(page, login);
    await seeTabs(page);

    // The display name is set to the bare number, as for somebody who has given no name. The page
    // loaded next must show it with its spaces.
    client.service.world.change((change) => change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {5301: {displayName: '+4791234501'}}));
    await page.goto(new URL('/settings/profile', page.url()).href);
    await page.getByRole('button', {name: 'Display name +47 912 34 501'}).waitFor({timeout: 20_000});
});

test('an e-mail address goes on without what is known of phone numbers', async () => {
    await client.context.route('**/assets/readLogin-*.js', (route) => route.abort());
    const page = await client.open();
    // The spaces around the address must not reach the service, which is asked below for a code
    // under the bare address.
    await client.enterLogin(page, ` ${KNOWN} `);
    await expect.poll(() => client.service.codes.has(KNOWN)).toBe(true);
});

test('a phone number stands there again when what is known of them is fetched anew', async () => {
    // Some browsers ask once more for what they could not fetch, others only in a new page
    let isLost = true;
    // The condition is read at each request, so the same route refuses the script at first and
    // lets it through once isLost is false.
    await client.context.route('**/assets/readLogin-*.js', (route) => (isLost ? route.abort() : route.continue()));
    const page = await client.open();
    // Set up before the login is entered, so that the reload it leads to can not be missed.
    const isAnew = page.waitForRequest((request) => request.isNavigationRequest());
    // Opens the way as soon as the new page is requested, before that page can ask for its
    // scripts. The promise is awaited separately further down.
    void isAnew.then(() => {
        isLost = false;
    });
    await client.enterLogin(page, '+47 912 34 501');
    await isAnew;
    await expect.poll(() => page.getByLabel('Phone or email').inputValue()).toBe('+47 912 34 501');
    await page.keyboard.press('Enter');
    await seeHeading(page, 'Check your messages');
});

test('somebody signs in also where the browser has no room left for what the next start begins with', async () => {
    await client.context.addInitScript(() => {
        // Fills the storage with large pieces first, for speed, and then with smaller ones down to
        // a single letter, until nothing more fits. Each inner loop ends when setItem throws. The
        // growing length gives each entry a new key, so none is overwritten.
        for (const size of [1_000_000, 10_000, 100, 1]) {
            try {
                for (;;) {
                    localStorage.setItem(`other ${localStorage.length}`, 'x'.repeat(size));
                }
            } catch {
                // It is full
            }
        }
    });
    const page = await client.open();
    await client.enterLogin(page, KNOWN);
    await client.enterCode(page, KNOWN);
    await seeTabs(page);
    // Shows that the storage really was full: the page could not leave its own entry there.
    expect(await page.evaluate(() => localStorage.getItem('lastTheme'))).toBeNull();
});

test('a wrong and an expired code are refused, and a new one lets in', async () => {
    const page = await client.open();
    await client.enterLogin(page, KNOWN);
    await seeHeading(page, 'Check your inbox');
    const code = client.service.codes.get(KNOWN) ?? '';
    // Also the second press without a code leaves the caret where the code goes
    for (const _press of [1, 2]) {
        await page.getByRole('button', {name: 'Sign in', exact: true}).click();
        await seeText(page, 'Please enter your magic code');
    }
    await typeAtCaret(page, code === '111111' ? '222222' : '111111');
    await seeText(page, 'Incorrect or invalid magic code.');

    // The refusal goes with the first digit, and the caret stays behind that digit
    client.service.expireCodes();
    // The digits are the right ones this time, but the code has expired. With "123456", "1" is
    // typed here and "23456" follows once the old refusal is gone, without waiting for the caret
    // again.
    await typeAtCaret(page, code.slice(0, 1));
    await page.getByText('Incorrect or invalid magic code.').waitFor({state: 'hidden'});
    await page.keyboard.type(code.slice(1));
    await seeText(page, 'This magic code has expired.');

    await page.getByRole('link', {name: 'Request a new code'}).click();
    await seeText(page, "We've sent you a new code.");
    // The new code must have replaced the old one before it is entered, or the expired one could
    // be used again.
    await expect.poll(() => client.service.codes.get(KNOWN)).not.toBe(code);
    await client.enterCode(page, KNOWN);
    await seeTabs(page);
});

test('a second factor is asked for after the magic code, and a recovery code stands in for it once', async () => {
    const page = await client.open();
    await client.enterLogin(page, TWO_FACTOR);
    await client.enterCode(page, TWO_FACTOR);
    await seeHeading(page, 'Two-factor authentication required');
    const code = client.service.twoFactorCode(TWO_FACTOR);
    await typeAtCaret(page, code === '111111' ? '222222' : '111111');
    await seeText(page, 'Incorrect two-factor authentication code.');
    // Expires the magic code while the page is asking for the second factor. Even a right second
    // factor is then refused, and the way leads through a new magic code.
    client.service.expireCodes();
    await typeAtCaret(page, client.service.twoFactorCode(TWO_FACTOR));
    await seeText(page, 'This magic code has expired.');
    await page.getByRole('link', {name: 'Request a new code'}).click();
    await seeText(page, "We've sent you a new code.");
    await client.enterCode(page, TWO_FACTOR);
    await seeHeading(page, 'Two-factor authentication required');
    await page.getByRole('link', {name: 'Use recovery code'}).click();
    await typeAtCaret(page, 'a1b2c3d4');
    await page.keyboard.press('Enter');
    await seeTabs(page);
    // The magic code passes, the wrong factor and the expired code are refused, and the new magic
    // code and the recovery code pass.
    await expect.poll(() => client.service.journal.of('SigninUser').map(({jsonCode}) => jsonCode)).toEqual([200, 402, 402, 200, 200]);
});

test('a magic link in a second window signs both in, and leads to the page that it names', async () => {
    const first = await client.open();
    await client.enterLogin(first, KNOWN);
    await seeHeading(first, 'Check your inbox');
    // The link carries the code that was sent for the first window, which is why its heading is
    // awaited before the second one opens.
    const second = await client.open(`v/5101/${client.service.codes.get(KNOWN)}?exitTo=settings/security`);
    await Promise.all([seeTabs(first), seeHeading(second, 'Security options')]);
    // One link is used once, although both windows end up signed in.
    await expect.poll(() => client.service.journal.of('SigninUserWithLink')).toHaveLength(1);
});

test('somebody else who signs in beside a second window gets to a chat as well', async () => {
    const first = await client.signIn(KNOWN);
    const second = await client.open('settings/profile');
    // Signing out here ends the session of the first window too, where the next login is entered.
    await second.getByRole('button', {name: 'Sign out'}).click();
    await client.enterLogin(first, 'zofia@harborandpine.studio');
    await client.enterCode(first, 'zofia@harborandpine.studio');
    await first.getByRole('textbox', {name: 'Write something...'}).waitFor();
    await expect.poll(() => new URL(first.url()).pathname).toMatch(/^\/r\/\d+$/);
});

test('what was unsent when the session ended leaves also when the window is closed right after the next sign-in', async () => {
    const page = await client.signIn(KNOWN);
    const composer = page.getByRole('textbox', {name: 'Write something...'});
    await composer.waitFor();
    await client.context.setOffline(true);
    await composer.fill('Still unsent');
    await page.keyboard.press('Enter');
    await seeText(page, 'Still unsent');
    client.service.expireTokens();
    // Refuses the one attempt to renew the expired session, so that coming back online ends at the
    // login field with the message still unsent.
    client.service.faults.fail({jsonCode: 402}, {command: 'Authenticate', times: 1});
    await client.context.setOffline(false);
    await page.getByLabel('Phone or email').waitFor();

    // Removes the old code, so that whatever stands under this login afterwards was issued for the
    // new sign-in.
    client.service.codes.delete(KNOWN);
    await client.enterLogin(page, KNOWN);
    // Holds back the answer so that the listener below is in place before it arrives.
    const release = client.service.faults.hold('SigninUser');
    await client.enterCode(page, KNOWN);
    const answer = page.waitForResponse((response) => response.url().includes('/SigninUser'));
    release();
    await answer;
    // Gives the page a short moment with the answer before the reload cuts off whatever it was
    // still doing.
    await page.waitForTimeout(50);
    await page.reload();
    // The array must match in length as well, so the message has to arrive exactly once, under the
    // account that wrote it.
    await expect.poll(() => client.service.journal.of('AddComment')).toMatchObject([{accountID: 5101, jsonCode: 200}]);
});

test('a magic link opened where nobody began to sign in only shows its code, until it is asked for more', async () => {
    const page = await client.open('v/5101/123456');
    await seeText(page, '123456');
    // Opening the link must not use it; only the press below does, and by then the service finds
    // the code expired.
    expect(client.service.journal.of('SigninUserWithLink')).toHaveLength(0);
    await page.getByRole('button', {name: 'Sign in here instead'}).click();
    await seeHeading(page, 'Magic code expired');

    // What became of that link says nothing about the next one
    await page.reload();
    await seeHeading(page, "Here's your magic code");
});

test('a company that insists on its own page signs its people in there', async () => {
    const page = await client.open();
    await client.enterLogin(page, 'required@single-sign-on.example');
    await page.getByRole('button', {name: 'Sign in with single sign-on'}).click();
    await seeTabs(page);
    // Single sign-on takes the place of the magic code, so no SigninUser is sent.
    expect(client.service.journal.of('SigninUser')).toHaveLength(0);
});

test('a login that belongs to another account can be taken out of it by link', async () => {
    const login = 'secondary@fjordpost.example';
    const page = await client.open();
    await client.enterLogin(page, login);
    await page.getByRole('button', {name: 'Unlink'}).click();
    await seeText(page, 'Link sent!');
    // What still waits for its answer is sent again after a reload, and the link with it
    await expect.poll(() => readSealed(page, LODEXKEYS.PERSISTED_REQUESTS)).toBe('');
    await page.goto(new URL(`/u/5307/${client.service.codes.get(login)}`, page.url()).href);
    await seeText(page, 'Secondary login successfully unlinked!');
    await client.enterLogin(page, login);
    // Once unlinked, the login belongs to no account, so the page offers to join.
    await page.getByRole('button', {name: 'Join'}).waitFor();
    await expect.poll(() => client.service.journal.of('UnlinkLogin')).toHaveLength(1);
});

test('a number that messages do not reach is tried again before it gets a new code', async () => {
    const page = await client.open();
    await client.enterLogin(page, '+4791234502');
    await page.getByRole('button', {name: 'Validate'}).click();
    await seeHeading(page, 'Your number works again');
    await page.getByRole('button', {name: 'Send'}).click();
    await seeHeading(page, 'Check your messages');
    // Validating the number sends no code by itself; the single request comes from the press on
    // "Send".
    await expect.poll(() => client.service.journal.of('RequestNewValidateCode').length).toBe(1);

    await page.getByRole('link', {name: 'Go back'}).click();
    // This number meets the other outcome: validation is refused for a while, and the page has to
    // say for how long.
    await client.enterLogin(page, '+4791234503');
    await page.getByRole('button', {name: 'Validate'}).click();
    await seeText(page, 'You need to wait 2 hours and 5 minutes');
});

test('a service that does not answer leaves the way open to try again', async () => {
    const page = await client.open();
    await page.getByLabel('Phone or email').waitFor();
    const recover = client.service.faults.fail({jsonCode: 500}, {command: 'BeginSignIn'});
    await client.enterLogin(page, KNOWN);
    await seeText(page, "Couldn't retrieve account details.");
    recover();

    const release = client.service.faults.hold('BeginSignIn');
    await page.getByRole('button', {name: 'Continue'}).click();
    // Counts the held request alone, as the attempt spoiled by the fault is not recorded. Waiting
    // for it makes sure that the reload comes while an answer is still due.
    await expect.poll(() => client.service.journal.of('BeginSignIn').length).toBe(1);
    await page.reload();
    // The answer is released after the page that asked for it has gone, and must not disturb the
    // fresh attempt.
    release();
    await client.enterLogin(page, KNOWN);
    await seeHeading(page, 'Check your inbox');
});
