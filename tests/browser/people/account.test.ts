/*
 * Changes the settings of an account in the browser and checks that the change reaches the places
 * that depend on it: the same page, a second signed-in device, and the journal and world of the
 * service. Tests reach a setting through openAccount, which starts from the settings tab and so
 * works again after a pane was closed. Data that a test needs is put into the service before the
 * sign-in, so that the page starts with it. Where a file or a new window is expected, the wait for
 * it is created before the click and awaited after it.
 */
import fs from 'node:fs';
import {unzipSync} from 'fflate';
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {getTab, setUpClient} from '../harness';
import {untilAtRest} from '../pageState';

const client = setUpClient();

const ILSE = 'ilse@harborandpine.studio';
const JONAS = 'jonas@harborandpine.studio';
const NEW_LOGIN = 'ilse.holm@fjordpost.example';

/**
 * Unlike an exact match, a string here fits any button whose name contains it, regardless of case,
 * and the last visible one is clicked. Where a longer name could get in the way, the tests pass an
 * anchored pattern such as /^Download$/.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last().click();
const choose = (page: Page, name: string) => page.getByRole('option', {name}).filter({visible: true}).last().click();

/**
 * Goes through the tab each time, so it does not matter which settings page was open before. The
 * entry must be the button's whole name.
 */
async function openAccount(page: Page, entry: string) {
    await getTab(page, 'My settings').click();
    await page.getByRole('button', {name: entry, exact: true}).click();
}

test('a new name and a new picture reach colleagues at once', async () => {
    const page = await client.signIn(ILSE);
    // The colleague's page is open before the change and is not reloaded, so whatever appears
    // there has been delivered to it.
    const other = await client.signInElsewhere(JONAS);
    await openAccount(page, 'Profile');
    await press(page, /^Display name/);
    await page.getByLabel('First name').fill('Solveig');
    await page.keyboard.press('Enter');
    await page.getByRole('button', {name: /^Display name.*Solveig Brandt/}).waitFor();
    // This button is named after the first names of several people, so the new name has to show up
    // inside it.
    await other.getByRole('button', {name: /^Amélie, Jonas, Solveig/}).waitFor();

    await press(page, 'Change picture');
    await press(page, 'Select avatar 15');
    await page.getByRole('button', {name: 'Select avatar 15', pressed: true}).waitFor();
    await press(page, 'Save');
    await other.locator('img[src*="letter-avatar"]').first().waitFor();

    await press(page, 'Change picture');
    // Opened a second time, the choice must start from the picture that was saved and not from an
    // empty selection.
    await page.getByRole('button', {name: 'Select avatar 15', pressed: true}).waitFor();
    await press(page, 'Select avatar 3');
    await press(page, 'Save');
    // Waits until no picture of the first kind is left: as soon as one goes, first() stands for
    // the next.
    await other.locator('img[src*="letter-avatar"]').first().waitFor({state: 'detached'});
    await expect
        .poll(() => client.service.journal.of('UpdateUserAvatar')[1]?.parameters)
        .toMatchObject({customTallivoAvatarID: 'preset-rocket'});
    const {world} = client.service;
    const {avatar} = Object(world.shared('personalDetailsList')[world.index.accountOfLogin.get(ILSE) ?? 0]);
    // Only the path of the stored address is kept and joined to the page's own origin. The request
    // comes from the test process and not from the page.
    const picture = await fetch(new URL(new URL(avatar).pathname, page.url()));
    expect(picture.headers.get('content-type')).toBe('image/svg+xml');
});

test('a transparent picture lies on white, not on black, where it is kept without transparency', async () => {
    const page = await client.signIn(ILSE);
    await openAccount(page, 'Profile');
    await press(page, 'Change picture');
    // Not awaited here, because the chooser opens only with the press that follows; awaiting it
    // now would wait in vain.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Upload photo');
    // Shows nothing, 80 pixels wide and high
    const buffer = Buffer.from('R0lGODlhUABQAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');
    await (await chooser).setFiles({name: 'logo.gif', mimeType: 'image/gif', buffer});
    const editor = page.getByRole('dialog', {name: 'Edit photo'});
    await editor.getByRole('button', {name: 'Save'}).click();
    await editor.waitFor({state: 'detached'});
    // The image is decoded first, since one that is not ready draws nothing. The canvas has a
    // single pixel, so it receives the top left corner. An untouched canvas reads 0, 0, 0, 0 and
    // lost transparency could read 0, 0, 0, 255; white and opaque is neither of them.
    const pixel = await page.locator('img[src^="blob:"]').evaluate(async (image: HTMLImageElement) => {
        await image.decode();
        const context = new OffscreenCanvas(1, 1).getContext('2d');
        context?.drawImage(image, 0, 0);
        return [...(context?.getImageData(0, 0, 1, 1).data ?? [])];
    });
    expect(pixel).toEqual([255, 255, 255, 255]);
});

// The first entry of a row completes the title, the second goes into the profile as
// timezone.automatic. The selected zone is Europe/Oslo in both rows.
test.each([
    ['the profile names another time zone than the device', false],
    ['the device has travelled and the profile is to follow it', true],
])('colleagues see a status for as long as its owner has chosen, also when %s', async (_, automatic) => {
    const {world} = client.service;
    const accountID = world.index.accountOfLogin.get(ILSE) ?? 0;
    world.change((change) => change.merge('personalDetailsList', {[accountID]: {timezone: {automatic, selected: 'Europe/Oslo'}}}));
    const page = await client.signIn(ILSE);
    const other = await client.signInElsewhere(JONAS);
    await openAccount(page, 'Profile');
    await press(page, /^Status/);
    await page.getByRole('textbox', {name: 'Message'}).fill('At the dentist');
    await press(page, /^Clear after/);
    await press(page, '30 minutes');
    await press(page, /^Clear after/);
    // When the list is opened again, the icon must mark the duration chosen before. Pressing it
    // once more must leave it chosen.
    await page.getByRole('button', {name: '30 minutes'}).locator('svg').waitFor();
    await press(page, '30 minutes');
    await press(page, 'Save');
    await page.getByRole('button', {name: /^Status.*At the dentist/}).waitFor();
    await other.goto(new URL(`/a/${accountID}`, page.url()).href);
    // The colleague's page has to reckon the end of the status correctly. An end computed in the
    // wrong zone could already lie in the past, and the text would be missing.
    await expect.poll(() => other.getByText('At the dentist').count()).toBe(1);
});

test('keys reach the far end of a long list, and the mouse takes a row after they have led elsewhere', async () => {
    const page = await client.signIn(ILSE);
    await openAccount(page, 'Profile');
    await press(page, /^Timezone/);
    // The press before and the press after this use the same name. Waiting for the switch shows
    // that the time zone's own page is open, so the second press can't hit the first button again.
    await page.getByRole('switch', {checked: false}).waitFor();
    await press(page, /^Timezone/);
    // The search field must have taken the focus by itself; the keys that follow start from it.
    const search = page.getByLabel('Timezone').and(page.locator(':focus'));
    await search.waitFor();
    await page.keyboard.press('Tab');
    // UTC is the last of the options. The focus has to arrive there in one step, however much of
    // the list has been drawn so far.
    await page.keyboard.press('End');
    await page.getByRole('option', {name: 'UTC'}).and(page.locator(':focus')).waitFor();
    await page.keyboard.press('Shift+Tab');
    await search.fill('america');
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('ArrowDown');
    // nth counts from zero, so this is the tenth match, well away from the row to which the two
    // arrow presses have led.
    const row = page.getByRole('option', {name: /^America/}).nth(9);
    await row.hover();
    // Press and release are separate because taking the focus may scroll the list. A click counts
    // only if both land on the same row, so the list must be at rest before the release.
    await page.mouse.down();
    await row.and(page.locator(':focus')).waitFor();
    await untilAtRest(page.locator('.flat-list').filter({has: row}));
    await page.mouse.up();
    // One request shows that the release did choose a row; a click lost to scrolling would leave
    // the journal empty.
    await expect.poll(() => client.service.journal.of('UpdateSelectedTimezone').length).toBe(1);
});

test('theme and language change here and are kept by the service', async () => {
    const page = await client.signIn(ILSE);
    const getGround = () => page.evaluate(() => getComputedStyle(document.body).backgroundColor);
    await openAccount(page, 'Preferences');
    // Read before the change, so that the dark ground is judged by being different and no color
    // has to be written down here.
    const light = await getGround();
    await press(page, /^Theme/);
    await choose(page, 'Dark');
    await page.getByRole('button', {name: /^Theme.*Dark/}).waitFor();
    await expect.poll(getGround).not.toBe(light);
    await press(page, /^Language/);
    await choose(page, 'Deutsch');
    await expect.poll(() => client.service.journal.of('UpdatePreferredLocale')[0]?.parameters.value).toBe('de');
    // The theme row again, now with its label and its value in German, so the text on the open
    // page must have been replaced without a reload.
    await page.getByRole('button', {name: /^Design.*Dunkel/}).waitFor();
    await page.locator('html[lang="de"]').waitFor();
});

test('a start shows at once the theme that the system has taken on meanwhile', async () => {
    const page = await client.signIn(ILSE);
    await page.locator('html[data-theme="light"]').waitFor();
    // The app is left while the system's setting changes, so it can't react to the change and must
    // find it out at its next start.
    await page.goto('about:blank');
    await page.emulateMedia({colorScheme: 'dark'});
    // "commit" returns as soon as the new document begins to load, so the check that follows sees
    // the earliest theme.
    await page.goBack({waitUntil: 'commit'});
    // Waits only until the attribute exists and then reads it once. A polling check would also
    // pass if the page flashed light and turned dark afterwards.
    expect(await page.locator('html[data-theme]').getAttribute('data-theme')).toBe('dark');
});

test('a further login is added with a code, proved with another, and made the default one, by which the payer pays on every device', async () => {
    const otherPage = await client.signInElsewhere(ILSE);
    const page = await client.signIn(ILSE);
    await openAccount(page, 'Profile');
    await press(page, /^Contact methods/);
    await press(page, 'New contact method');
    await page.getByLabel('Email/Phone number').fill(NEW_LOGIN);
    await page.keyboard.press('Enter');
    // The first code comes to the login the account already has and the second to the new one, so
    // the two entries can't be swapped.
    await client.enterCode(page, ILSE);
    await page.getByRole('heading', {name: NEW_LOGIN}).waitFor();
    await client.enterCode(page, NEW_LOGIN);
    await press(page, 'Set as default');
    // The other device loads the page next, so the change must have reached the service by then.
    await expect.poll(() => client.service.journal.of('SetContactMethodAsDefault')).toHaveLength(1);
    await otherPage.goto(page.url());
    // The first page has made the change itself and the other has just loaded it; both must name
    // the new login as the default.
    for (const window of [page, otherPage]) {
        await window.getByRole('button', {name: new RegExp(`^${NEW_LOGIN}.*we'll use this contact method`)}).waitFor();
    }
    // The report is opened on the device that did not make the change. "Pay" must still be offered
    // there although the default login is a different one now.
    await otherPage.goto(new URL('/r/4200000000000201', page.url()).href);
    await otherPage.getByRole('button', {name: /^Pay \$/}).waitFor();
});

test('whoever closes the account, once its wallet is empty, is signed out and can not come back into it', async () => {
    const page = await client.signIn(ILSE);
    // From now on this window has yet to load the pages for visitors.
    await page.reload();
    await openAccount(page, 'Security');
    await press(page, 'Close account');
    await page.getByLabel('Enter your default contact method').fill(ILSE);
    const question = page.getByText('Closing your account cannot be undone.');
    // The button on the page and the one that answers the question have the same name, so waiting
    // for the question between the two presses is essential. The last wait keeps a second run from
    // meeting the old dialog.
    const confirm = async () => {
        await press(page, 'Close account');
        await question.waitFor();
        await press(page, 'Close account');
        await question.waitFor({state: 'detached'});
    };
    await confirm();
    await page.getByText('Please transfer your balance from the wallet page').waitFor();
    // Empties the wallet in the service while the page stays open. The second attempt goes through
    // without typing the contact method again.
    client.service.world.change((change) => change.mergeOwn(5101, 'userWallet', {currentBalance: 0}));
    await confirm();
    await page.getByLabel('Phone or email').waitFor();
    await page.waitForURL((url) => url.pathname === '/');
    await page.reload();
    // isVisible() answers at once, so it is polled until the reloaded page is ready. The form must
    // still be there, which shows that no session was left to return to.
    await expect.poll(() => page.getByLabel('Phone or email').isVisible()).toBe(true);
});

test('a file that is no dump is refused with a word, and the records stay', async () => {
    const page = await client.signIn();
    await page.goto(new URL('/settings/troubleshoot', page.url()).href);
    const choosing = page.waitForEvent('filechooser');
    await page.getByText('Import Lodex state').click();
    // The content is well-formed JSON, so it has to be refused for what it holds and not because
    // it can't be read.
    await (await choosing).setFiles({name: 'dump.txt', mimeType: 'text/plain', buffer: Buffer.from('{"hello":1}')});
    await page.getByText('Invalid file').waitFor();
    // The banner is counted after the message has come, when the import has already been decided.
    expect(await page.getByText('You are using imported state').count()).toBe(0);
});

test('somebody who came from the older product says why they go back, but not while offline', async () => {
    const accountID = client.service.world.index.accountOfLogin.get(ILSE) ?? 0;
    // Both records are set before the sign-in. The first carries the time of the migration, the
    // second lists the welcome for migrated users as dismissed.
    client.service.world.change((edit) => {
        edit.setOwn(accountID, 'nvp_tryNewDeck', {nudgeMigration: {timestamp: '2024-05-01 14:05:09'}});
        edit.mergeOwn(accountID, 'nvp_dismissedProductTraining', {migratedUserWelcomeModal: '2024-05-01 14:05:09'});
    });
    const page = await client.signIn(ILSE);
    await openAccount(page, 'Switch to Tallivo Classic');
    await press(page, /^I need a feature/);
    await page.getByPlaceholder('Your response').fill('Faxes');
    await press(page, 'Next');
    await page.getByRole('button', {name: 'Book a call'}).waitFor();
    // Beside the pane
    await page.mouse.click(500, 400);

    await openAccount(page, 'Switch to Tallivo Classic');
    await press(page, /I prefer Tallivo Classic/);
    await press(page, 'Next');
    // This reason can't be sent without a few words. The pane stays open, and the same button
    // works once the field is filled.
    await page.getByText('This field is required').waitFor();
    await page.getByPlaceholder('Your response').fill('Habit');
    await press(page, 'Next');
    // The settings page has a button with the same name as the one pressed below, so the search is
    // limited to this page of the survey.
    const closing = page.getByTestId('ExitSurveyConfirmPage');
    await closing.getByText('Thanks for the feedback!').waitFor();
    // Cuts off the whole browser context and not just one request. The closing page must change
    // its text by itself, and change back once the connection returns.
    await client.context.setOffline(true);
    await closing.getByText("Looks like you're stuck here...").waitFor();
    await client.context.setOffline(false);
    const opening = client.context.waitForEvent('page');
    await closing.getByRole('button', {name: 'Switch to Tallivo Classic'}).click();
    // The window is closed as soon as it opens; what counts is the request checked next.
    await (await opening).close();
    // The reason and the typed words arrive joined by a colon. This is the first such request, so
    // the earlier round, which ended at the offer of a call, has sent none.
    await expect.poll(() => client.service.journal.of('SwitchToOldDeck')[0]?.parameters.surveyResponse).toBe('preferClassic: Habit');
});

test('a recording holds the log, the records and a CPU profile; a poor connection comes and goes', async () => {
    const page = await client.signIn();
    await openAccount(page, 'Troubleshoot');
    // The second argument is the state before the click, so each call also checks that the switch
    // still stands as the test left it.
    const toggle = (name: string, checked: boolean) => page.getByRole('switch', {name, checked}).click();
    await toggle('Record Troubleshoot Data', false);
    await toggle('Simulate poor internet connection', false);
    const offline = page.getByText('You appear to be offline').filter({visible: true}).first();
    await offline.waitFor();
    // Shown, hidden and shown again proves one full round of the simulated connection. After the
    // switch is turned off, the notice must go away.
    await offline.waitFor({state: 'hidden'});
    await offline.waitFor();
    await toggle('Simulate poor internet connection', true);
    await offline.waitFor({state: 'hidden'});
    await toggle('Record Troubleshoot Data', true);
    const downloading = page.waitForEvent('download');
    await press(page, /^Download$/);
    const names = Object.keys(unzipSync(fs.readFileSync(await (await downloading).path())));
    // Other files may lie in the archive as well; only these two names are required.
    expect(names).toEqual(
        expect.arrayContaining([expect.stringMatching(/^logs-/), expect.stringMatching(/^Profile_trace_for_.+\.cpuprofile$/)]),
    );
    // This comes last because the crash replaces the page with the one for failures, and nothing
    // could be pressed after it.
    await press(page, 'Test crash');
    await page.getByTestId('FailedPage').waitFor();
});

test('every row on the pages of the account tab opens its pane', async () => {
    const page = await client.signIn();
    // The keys are entries of the settings, the values the beginnings of the button names on their
    // pages. Names may go on with a current value, which is why both are turned into patterns
    // anchored at the start.
    const ROWS: Record<string, string[]> = {
        Profile: [
            'Display name',
            'Contact method',
            'Status',
            'Pronouns',
            'Timezone',
            'Legal name',
            'Date of birth',
            'Phone number',
            'Address',
        ],
        Preferences: ['Priority mode', 'Language', 'Payment currency', 'Theme'],
        Security: ['Two-factor authentication', 'Merge accounts', 'Report suspicious activity', 'Close account'],
        About: ['App download links', 'View keyboard shortcuts'],
        Troubleshoot: ['View debug console', 'Switch to Tallivo Classic'],
    };
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    await getTab(page, 'My settings').click();
    for (const [entry, rows] of Object.entries(ROWS)) {
        await page
            .getByTestId('InitialSettingsPage')
            .getByRole('button', {name: new RegExp(`^${entry}`)})
            .click();
        for (const row of rows) {
            await press(page, new RegExp(`^${row}`));
            await pane.getByRole('heading').first().waitFor();
            // A heading alone does not prove the right pane, as a page for an error may have one
            // too. The message names the row, since the loop would otherwise hide which one
            // failed.
            expect(await page.getByTestId(/^(NotFound|Failed)Page$/).count(), `the pane of ${row}`).toBe(0);
            // Clicks beside the pane to close it. It must be gone before the next row, or the wait
            // for a heading could be met by the old pane.
            await page.mouse.click(500, 400);
            await pane.waitFor({state: 'detached'});
        }
    }
});

test('an exported dump names nobody, can be looked at, and gives the own records back', async () => {
    const page = await client.signIn();
    // Opening these chats and the reports below brings their records into the browser, so that the
    // dump has names to leave out.
    for (const chat of ['Harbor & Pine', 'October client visit', '#travel-desk']) {
        await page
            .getByRole('button', {name: new RegExp(`^${chat}`)})
            .first()
            .click();
        await page.getByTestId('report-screen').getByText(chat).filter({visible: true}).first().waitFor();
    }
    await getTab(page, 'Reports').click();
    await expect.poll(() => client.service.journal.of('Search').length).toBeGreaterThan(0);
    await openAccount(page, 'Troubleshoot');
    const downloading = page.waitForEvent('download');
    await press(page, 'Export Lodex state');
    const buffer = fs.readFileSync(await (await downloading).path());

    const choosing = page.waitForEvent('filechooser');
    await page.getByText('Import Lodex state').click();
    // The very file that was just exported is read back in, so the test covers both directions
    // with the same content.
    await (await choosing).setFiles({name: 'dump.txt', mimeType: 'text/plain', buffer});
    await expect.poll(() => page.getByTestId('TroubleshootPage').filter({visible: true}).count()).toBe(0);
    // The imported state must outlast a reload, which the banner then confirms.
    await page.reload();
    const banner = page.getByText('You are using imported state').filter({visible: true}).last();
    await banner.waitFor();
    // A report in the list shows that the imported records are drawn. Without this, counting the
    // name could find zero on a page that is still empty.
    await page.locator('[data-report-id]').first().waitFor();
    expect(await page.getByText('Zofia').count()).toBe(0);
    // A click on the banner ends the import. The name is visible again afterwards, so the own
    // records were put aside and not overwritten.
    await banner.click();
    await page.getByText('Zofia').filter({visible: true}).first().waitFor();
    // Searches the raw dump regardless of case. Up to 40 characters before a find are taken along,
    // so a failure shows where the word stood; match gives null when there is none.
    expect(buffer.toString().match(/.{0,40}(?:ilse|brandt|zofia|harbor|aurora|rail strike|back on monday|bryggen)/gi)).toBeNull();
});
