/*
 * Drives real browser pages through the security settings: a second factor, access for sidekars,
 * switching between accounts and locking one. The tests share the client from setUpClient; its
 * service hands out codes, expires tokens, injects faults and keeps a journal of commands, so a
 * test can compare what the page shows with what was asked of the service. The tests with a
 * delegate grant the access through the service first and only then sign the delegate in and use
 * the switcher. readDisk gathers what the browser has stored, for the checks that secrets and
 * account data are not left readable there.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getTab, setUpClient} from '../harness';
import {getComposer, getList, openChat, say} from '../reports/chatPage';
import {GROUP} from '../screens/records';

const client = setUpClient();

const ILSE = 'ilse@harborandpine.studio';
const JONAS = 'jonas@harborandpine.studio';
/**
 * Kept as text because it is only put into paths and compared with them, and because as a number
 * it would lie beyond Number.MAX_SAFE_INTEGER and be rounded to a different id.
 */
const JONAS_DRIVE = '4200000000000100015';

/** What belongs to the device, and the defaults with which the client begins. */
const KEPT_KEYS = new Set([
    'window',
    'nvp_preferredLocale',
    'nvp_preferredTheme',
    'activeClients',
    'deviceID',
    'account',
    'network',
    'shouldShowComposeInput',
    'updateAvailable',
    'updateRequired',
    'isOpenAppFailureModalOpen',
    // The key that hides the rest, which the page can use but not read
    'values',
]);

/**
 * More than one match is allowed here: hidden ones are dropped and the last in the document is
 * clicked. That lets a test press the same name twice, once to open a confirmation and once to
 * confirm it. A plain string also matches part of a name and ignores case.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last().click();
/**
 * Unlike press, this wants a single match, since waitFor fails when two headings fit the name.
 */
const seeHeading = (page: Page, name: string) => page.getByRole('heading', {name}).waitFor();
/** The switcher, which names whose account is shown. Their sidekars stand by name on the page beside it. */
const getSwitcher = (page: Page, name: string) =>
    page.getByTestId('InitialSettingsPage').getByRole('button', {name: new RegExp(`^${name}`)});
const seeAccountOf = (page: Page, name: string) => getSwitcher(page, name).waitFor();

/**
 * The first argument must be the name that is shown at the moment, or the switcher is not found.
 * The function returns right after the click, so callers wait with seeAccountOf before they go on.
 */
async function switchAccount(page: Page, from: string, to: string) {
    await getSwitcher(page, from).click();
    await page.getByRole('menuitem', {name: new RegExp(to)}).click();
}

/**
 * Works through the service alone, without a page. Call it before the delegate signs in, as the
 * tests do, so that the access is already there when the page loads.
 */
async function letIlseActForJonas() {
    const owner = await TestClient.signIn(client.service, JONAS);
    // Asks for a code first, because AddDelegate below sends the one that the service then holds
    // for the owner.
    await owner.send('ResendValidateCode');
    await owner.send('AddDelegate', {delegateEmail: ILSE, role: 'all', validateCode: client.service.codes.get(JONAS) ?? ''});
}

async function openSecurity(page: Page) {
    await getTab(page, 'My settings').click();
    await page.getByRole('button', {name: 'Security', exact: true}).click();
}

/** Everything that the page keeps on disk, as text. Bytes count as the letters that they would be. */
const readDisk = (page: Page) =>
    page.evaluate(async () => {
        // The helpers stand inside the callback because page.evaluate carries only the function
        // itself into the browser; names from the module around it do not exist there.
        const asText = (value: unknown): string =>
            JSON.stringify(value, (_key, part: unknown) => {
                // JSON would write an ArrayBuffer as {} and a Uint8Array as numbered entries, and
                // a secret in either would go unnoticed. Decoded, the bytes 65 and 66 become "AB".
                // The latin1 decoder gives one letter for each byte, so no sequence is rejected or
                // merged.
                const bytes = part instanceof ArrayBuffer ? new Uint8Array(part) : part;
                return bytes instanceof Uint8Array ? new TextDecoder('latin1').decode(bytes) : part;
            });
        // Makes a promise of a database request, so that the loop below can await it. A failed
        // request rejects and ends the whole reading instead of passing for an empty store.
        const settle = <Result>(request: IDBRequest<Result>) =>
            new Promise<Result>((resolve, reject) => {
                request.addEventListener('success', () => resolve(request.result));
                request.addEventListener('error', () => reject(request.error ?? new Error('The database can not be read')));
            });
        // Holds the keys of the IndexedDB stores only. Those of localStorage and sessionStorage go
        // into the text together with their values.
        const keys: string[] = [];
        const texts = [asText(Object.entries(localStorage)), asText(Object.entries(sessionStorage))];
        for (const {name = ''} of await indexedDB.databases()) {
            // No version is given, so the database opens as it is and no upgrade starts.
            const database = await settle(indexedDB.open(name));
            for (const storeName of database.objectStoreNames) {
                const store = database.transaction(storeName).objectStore(storeName);
                // Both requests are made before anything is awaited, in one transaction, so the
                // keys and values belong to the same state. The transaction would end by itself
                // once it had no request left.
                const [names, values] = await Promise.all([settle(store.getAllKeys()), settle(store.getAll())]);
                keys.push(...names.map(String));
                texts.push(asText(values));
            }
            // A connection left open would block the page from deleting or upgrading its database,
            // and this reading is repeated while the page clears up.
            database.close();
        }
        return {keys, text: texts.join('\n')};
    });

test('a second factor is switched on, asked for, replaced by a recovery code and switched off; nothing of it can be read on disk', async () => {
    // This second session is there to be ended: once the factor is switched on, the other page has
    // to fall back to the login field.
    const otherPage = await client.signInElsewhere(ILSE);
    const page = await client.signIn(ILSE);
    await openSecurity(page);
    await press(page, 'Two-factor authentication');
    // Pressed before the codes were copied, so the page has to stay and ask for that first.
    await press(page, 'Next');
    await page.getByText('Please copy or download codes before continuing').waitFor();
    // Takes the runs of exactly eight hexadecimal digits. Eight codes give the one used later and
    // seven others; if none is found the list is empty and the length check below fails.
    const [recoveryCode = '', ...otherCodes] = (await page.getByTestId('COPY_CODES').innerText()).match(/\b[\da-f]{8}\b/g) ?? [];
    expect(otherCodes).toHaveLength(7);
    await press(page, 'Copy');
    await press(page, 'Next');
    // Eight groups of four make 32 characters. The spaces are only for reading, so "ABCD EFGH"
    // becomes "ABCDEFGH"; with them left in, the search on disk could miss the secret.
    const secret = (await page.getByText(/^([A-Z2-7]{4} ?){8}$/).innerText()).replaceAll(' ', '');
    // The token is taken from the journal, as the service recorded it with the command.
    const {authToken = ''} = client.service.journal.of('EnableTwoFactorAuth')[0]?.parameters ?? {};
    const {text} = await readDisk(page);
    // Proves that the reading finds plain text at all. Without this, an empty result would satisfy
    // the checks that follow.
    expect(text).toContain('Harbor & Pine');
    for (const hidden of [recoveryCode, secret, authToken]) {
        // At least eight characters are wanted, which a recovery code just reaches. A value that
        // was not found is empty and stops the test here, with a clear cause.
        expect(hidden.length).toBeGreaterThan(7);
        expect(text).not.toContain(hidden);
    }

    // A wrong code is typed over
    const code = client.service.twoFactorCode(ILSE);
    // Picks a code that is certain to be wrong: 111111, or 222222 if the right one happens to be
    // 111111.
    await page.keyboard.type(code === '111111' ? '222222' : '111111');
    await page.getByText('Incorrect two-factor authentication code.').waitFor();
    await page.keyboard.type(client.service.twoFactorCode(ILSE));
    await page.getByText('Congrats!').waitFor();
    await otherPage.getByLabel('Phone or email').waitFor();
    await press(page, 'Got it');
    await press(page, 'Back');

    await press(page, 'Sign out');
    await page.getByLabel('Phone or email').waitFor();
    // Polled, because the clearing may still be going on when the login field already shows. The
    // pattern ignores case, so it covers the login as well as the displayed name.
    await expect.poll(async () => (await readDisk(page)).text).not.toMatch(/ilse|Harbor & Pine/i);
    // Only the part of a key before the first space is compared, so "account abc" would count as
    // "account". What remains after the filter is listed in the failure.
    await expect.poll(async () => (await readDisk(page)).keys.filter((key) => !KEPT_KEYS.has(key.split(' ')[0] ?? ''))).toEqual([]);

    await client.enterLogin(page, ILSE);
    await client.enterCode(page, ILSE);
    await seeHeading(page, 'Two-factor authentication required');
    // The filter for visible elements belongs to the locator, so waiting below for it to be
    // detached also succeeds when the text is merely hidden.
    const refusal = page.getByText('Incorrect two-factor authentication code.').filter({visible: true});
    await page.keyboard.type(client.service.twoFactorCode(ILSE) === '111111' ? '222222' : '111111');
    await refusal.waitFor();
    await page.getByRole('link', {name: 'Use recovery code'}).click();
    await refusal.waitFor({state: 'detached'});
    await page.keyboard.type(recoveryCode);
    // The six digits above went off without a key press, while the recovery code is sent with
    // Enter.
    await page.keyboard.press('Enter');
    await page.getByTestId('tab-bar').waitFor();

    await openSecurity(page);
    await press(page, 'Two-factor authentication');
    await press(page, 'Disable two-factor authentication');
    await page.getByLabel('authenticator').first().waitFor();
    // The keyboard types into whatever has the focus, so the digits would be lost if they came
    // before the field had it.
    await page.locator('input:focus').waitFor();
    await page.keyboard.type(client.service.twoFactorCode(ILSE));
    await seeHeading(page, 'Two-factor authentication is now disabled');
    await press(page, 'Got it');

    // Signing out must also clear the disk when the service can not be reached. The first press
    // brings the warning about offline changes, the second one confirms.
    await client.context.setOffline(true);
    await page.getByText('You appear to be offline').first().waitFor();
    await press(page, 'Sign out');
    await page.getByText("You'll lose any offline changes if you sign out.").waitFor();
    await press(page, 'Sign out');
    await page.getByLabel('Phone or email').waitFor();
    await expect.poll(async () => (await readDisk(page)).text).not.toMatch(/ilse|Harbor & Pine/i);
});

test('a login that is not proved yet is proved before it gets a second factor', async () => {
    const login = 'unvalidated@single-sign-on.example';
    const page = await client.open();
    await client.enterLogin(page, login);
    await press(page, 'Sign in with single sign-on');
    await page.getByTestId('tab-bar').waitFor();
    await openSecurity(page);
    await press(page, 'Two-factor authentication');
    await seeHeading(page, 'Validate your account');
    // Exactly one code may have been sent by opening the page, and it has to exist before it can
    // be entered.
    await expect.poll(() => client.service.journal.of('ResendValidateCode')).toHaveLength(1);
    await client.enterCode(page, login);
    await seeHeading(page, 'Keep these recovery codes safe!');
});

// Three steps here ask for a magic code in the same session: the new contact method, the new
// sidekar and the change of the access level.
test('somebody gets access to an account, gets more of it, and loses it', async () => {
    const page = await client.signIn(ILSE);
    // What an earlier code was good for must not keep the next one from being sent.
    await getTab(page, 'My settings').click();
    await press(page, /^Contact methods/);
    await press(page, 'New contact method');
    await page.getByLabel('Email/Phone number').fill('ilse.holm@fjordpost.example');
    await page.keyboard.press('Enter');
    await client.enterCode(page, ILSE);
    await seeHeading(page, 'ilse.holm@fjordpost.example');
    await press(page, 'Back');
    await seeHeading(page, 'Contact methods');
    await press(page, 'Back');

    await openSecurity(page);
    await press(page, 'Add sidekar');
    await page.getByText('Jonas Brückner').filter({visible: true}).last().click();
    await seeHeading(page, 'Access level');
    await page.getByText('Limited', {exact: true}).filter({visible: true}).last().click();
    await page.getByText('Confirm your sidekar below.').waitFor();
    await press(page, 'Add sidekar');
    await client.enterCode(page, ILSE);
    // The button bears the name and the level together, so finding it proves the level, and
    // pressing it opens the menu that the next step uses.
    await press(page, /^Jonas.*Limited/);

    await page.getByRole('menuitem', {name: 'Change access level'}).click();
    await seeHeading(page, 'Access level');
    await page.getByText('Full', {exact: true}).last().click();
    await client.enterCode(page, ILSE);
    await press(page, /^Jonas.*Full/);

    await page.getByRole('menuitem', {name: 'Remove sidekar'}).click();
    // The menu item only opened the question; this press answers it.
    await press(page, 'Remove sidekar');
    await expect.poll(() => client.service.journal.of('RemoveDelegate').length).toBe(1);
    await page.getByText('These members can access your account').waitFor({state: 'detached'});
});

test('a wrong code is refused aloud also where a number is to get access', async () => {
    const page = await client.signIn(ILSE);
    await openSecurity(page);
    await press(page, 'Add sidekar');
    await page.getByLabel('Name, email, or phone number').fill('+1 201 555 0123');
    await page.getByText('(201) 555-0123').last().click();
    await page.getByText('Full', {exact: true}).last().click();
    await page.getByText('Confirm your sidekar below.').waitFor();
    await press(page, 'Add sidekar');
    await page.getByLabel('Magic code').first().focus();
    await page.keyboard.type('000000');
    await page.getByText('Incorrect or invalid magic code').waitFor();
    await client.enterCode(page, ILSE);
    // The refused attempt is in the journal too, so the order 402, 200 shows that the same request
    // was made again with the right code.
    await expect.poll(() => client.service.journal.of('AddDelegate').map(({jsonCode}) => jsonCode)).toEqual([402, 200]);
    // Whoever has no name is called by the number, once
    await expect.poll(() => page.getByRole('button', {name: /555-0123.*Full/}).innerText()).toMatch(/^\(201\)\s555-0123\s+Full$/);
});

test('a delegate acts in an account until the token runs out, and can go back before', async () => {
    await letIlseActForJonas();
    const page = await client.signIn(ILSE);
    await openSecurity(page);

    await switchAccount(page, 'Ilse', 'Jonas');
    await seeAccountOf(page, 'Jonas');
    await press(page, 'Add sidekar');
    await seeHeading(page, 'Not so fast...');
    await press(page, 'Got it');

    // The inbox stands at a chat that is Jonas's alone, and must not stay there
    await getTab(page, 'Inbox').click();
    await page.getByRole('button', {name: /^Valetor/}).click();
    await page.getByRole('heading', {name: 'Valetor', exact: true}).waitFor();
    // Remembered so that the chat reached by going back can be told from this one.
    const left = page.url();
    await getTab(page, 'My settings').click();
    await switchAccount(page, 'Jonas', 'Ilse');
    await seeAccountOf(page, 'Ilse');
    await getTab(page, 'Inbox').click();
    await getComposer(page).waitFor();
    // Nor does Back lead there
    await page.goBack();
    await seeAccountOf(page, 'Ilse');
    await page.goBack();
    // A chat is wanted, but a different one: "/r/12" passes unless it is the address remembered
    // above.
    await page.waitForURL((url) => /^\/r\/\d+$/.test(url.pathname) && url.href !== left);
    await openSecurity(page);

    await switchAccount(page, 'Ilse', 'Jonas');
    await seeAccountOf(page, 'Jonas');
    // Ends the owner's tokens while the delegate is acting. Moving between the pages below must
    // then lead home without the switcher.
    client.service.expireTokens(JONAS);
    await page.getByRole('button', {name: 'Profile', exact: true}).click();
    await page.getByRole('button', {name: 'Security', exact: true}).click();
    await seeAccountOf(page, 'Ilse');
    // Two returns took place, but only the one through the switcher asks the service for it, hence
    // a single entry.
    expect(client.service.journal.of('DisconnectAsDelegate'), 'the second way back was not asked for').toHaveLength(1);
});

// Here no page is visited between the two switches, so going back from the inbox has to end at the
// settings from which the first switch was made.
test('a delegate who comes right back from an account finds their own settings behind the inbox', async () => {
    await letIlseActForJonas();
    const page = await client.signIn(ILSE);
    await getTab(page, 'My settings').click();
    await switchAccount(page, 'Ilse', 'Jonas');
    await seeAccountOf(page, 'Jonas');
    await switchAccount(page, 'Jonas', 'Ilse');
    await seeAccountOf(page, 'Ilse');
    await getTab(page, 'Inbox').click();
    await getComposer(page).waitFor();
    await page.goBack();
    await expect.poll(() => new URL(page.url()).pathname).toBe('/settings/profile');
    await seeAccountOf(page, 'Ilse');
});

test('a delegate whose access ends while an expense is open comes home in all windows, and is not told that it is gone', async () => {
    await letIlseActForJonas();
    const page = await client.signIn(ILSE);
    await openSecurity(page);
    await switchAccount(page, 'Ilse', 'Jonas');
    await seeAccountOf(page, 'Jonas');
    await page.goto(new URL(`/r/${JONAS_DRIVE}`, page.url()).href);
    const windows = [page, await client.open(`/r/${JONAS_DRIVE}`)];
    // Both windows must show the expense before the access is taken away, or they would not have
    // it open when that happens.
    await Promise.all(windows.map((window) => seeHeading(window, '$29.82 expense')));
    const owner = await TestClient.signIn(client.service, JONAS);
    await owner.send('RemoveDelegate', {delegateEmail: ILSE});
    for (const window of windows) {
        // The address must be that of a chat other than the expense: "/r/77" passes, the path
        // opened above does not.
        await window.waitForURL((url) => /^\/r\/\d+$/.test(url.pathname) && !url.pathname.endsWith(JONAS_DRIVE));
        await getComposer(window).waitFor();
        // Counted once and without waiting, after the composer shows that the new chat is there.
        expect(await window.getByText('This expense is no longer available.').count()).toBe(0);
    }
});

test('what a delegate writes says so to the owner and to others, too', async () => {
    await letIlseActForJonas();
    // The other two have the chat open before anything is written, so the message reaches them
    // while they look on.
    const [jonas, amelie] = [await client.signInElsewhere(JONAS), await client.signInElsewhere('amelie@harborandpine.studio')];
    await openChat(jonas, GROUP);
    await openChat(amelie, GROUP);
    const ilse = await client.signIn(ILSE);
    await openSecurity(ilse);
    await switchAccount(ilse, 'Ilse', 'Jonas');
    await seeAccountOf(ilse, 'Jonas');
    await openChat(ilse, GROUP);
    await say(ilse, 'In his name');
    await amelie.getByTestId('announcements').getByText('Ilse Brandt on behalf of Jonas Brückner: In his name').waitFor();
    for (const page of [ilse, jonas, amelie]) {
        const entry = getList(page).getByRole('article').filter({hasText: 'In his name'});
        await entry.getByText('on behalf of Jonas Brückner').waitFor();
        // Hovering brings up a second "on behalf of" beside the one in the message, which makes
        // the two that are counted next.
        await entry.getByText('Ilse Brandt').hover();
        // Also in what the name tells
        await expect.poll(() => page.getByText('on behalf of Jonas Brückner').filter({visible: true}).count()).toBe(2);
    }
});

// The pattern is what the field may hold once the account has changed. The composer may have
// caught keys pressed after the change, so "" and "!!" pass but "In my name!" does not. The edit
// field has to be empty or gone.
test.each([
    ['a message', getComposer, /^!*$/],
    ['the change of a message', (page: Page) => page.getByRole('textbox', {name: 'Edit message'}), /^$/],
])('%s that is typed in one window stays with its author while another one moves to a different account', async (_what, getField, left) => {
    await letIlseActForJonas();
    const page = await client.signIn(ILSE);
    // A page of the same context shares its storage and session, so the switch in the first window
    // reaches this one.
    const other = await client.context.newPage();
    await other.goto(page.url());
    await openChat(other, GROUP);
    await say(other, 'In my name');
    // Opens the message just sent for editing, which the second case needs in order to have a
    // field at all.
    await getComposer(other).press('ArrowUp');
    await getField(other).fill('In my name');
    await getTab(page, 'My settings').click();
    // Reads through evaluateAll, which does not wait: with no such field the list is empty and the
    // result is "", which also ends the typing loop.
    const readText = () => getField(other).evaluateAll((fields) => fields.map((field) => (field as HTMLTextAreaElement).value).join());
    let longest = '';
    // Started without await, so that the typing goes on while the other window switches. One "!"
    // follows each reading until the text no longer begins with the author's words.
    const typing = (async () => {
        for (let text = 'In my name'; text.startsWith('In my name'); text = await readText()) {
            longest = text;
            await other.keyboard.press('!');
        }
    })();
    await switchAccount(page, 'Ilse', 'Jonas');
    await seeAccountOf(page, 'Jonas');
    // Ends only when the author's text has left the field; if it stayed, the test would run out of
    // time here.
    await typing;
    await openChat(other, GROUP);
    expect(await readText()).toMatch(left);

    await switchAccount(page, 'Jonas', 'Ilse');
    await seeAccountOf(page, 'Ilse');
    await openChat(other, GROUP);
    // The last key may have landed after the last reading, so a draft "In my name!!!" is right for
    // a longest of "In my name!!". Hence the comparison by containment.
    await expect.poll(readText).toContain(longest);
});

test('a locked account changes nothing until it is opened again', async () => {
    const page = await client.signIn(ILSE);
    await openSecurity(page);
    // Each LockAccount is answered with an error until the returned function is called.
    const recover = client.service.faults.fail({jsonCode: 500}, {command: 'LockAccount'});
    await press(page, 'Report suspicious activity');
    await press(page, 'Lock account');
    // The first press leads to the question, the second one confirms it. Both are needed again
    // after the failure.
    await press(page, 'Lock account');
    await seeHeading(page, 'Failed to lock account');
    recover();
    await press(page, 'Back');
    await press(page, 'Lock account');
    await press(page, 'Lock account');
    await seeHeading(page, 'Your account is locked');
    await press(page, 'Back');

    // While the account is locked, this leads to a notice instead of the setup.
    await press(page, 'Two-factor authentication');
    await seeHeading(page, 'Locked account');
    await press(page, 'Got it');
    await press(page, 'Unlock account');
    await press(page, 'Chat with Valetor');
    await page.getByText('Say hello!').waitFor();
    await page.goBack();
    await page.getByRole('button', {name: 'Report suspicious activity'}).waitFor();
    await page.getByRole('heading', {name: 'Your account is locked'}).waitFor({state: 'detached'});
    // Only the successful attempt is listed; the one answered by the injected fault leaves no
    // entry.
    await expect.poll(() => client.service.journal.of('LockAccount').map(({jsonCode}) => jsonCode)).toEqual([200]);
});
