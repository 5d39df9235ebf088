/*
 * Makes the client's code files vanish or fail in a running browser and checks that the window
 * recovers without losing what was typed. Requests are caught by Playwright routes, set on one
 * page or on the whole context, and `times` limits how many of them fail. `buildAnew` imitates a
 * new build for a window that is still on the old one, and ends by itself at that window's next
 * navigation. Flags set on `domcontentloaded` tell a window that was loaded anew from one that was
 * left alone. Routes and waits for a loss are set up before the step that triggers the request, or
 * the request could slip by.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getTab, setUpClient} from '../harness';

const client = setUpClient();

/** What a window meets once the pages have been built anew: its own files are gone, until it loads the new start page. */
async function buildAnew(page: Page) {
    let isOld = true;
    const startPage = '<!doctype html><script type="module" src="/assets/index-new.js"></script>';
    await page.route('**/*', (route) => {
        const request = route.request();
        // The first navigation sets this to false for good. It is worked out before `isGone`, so
        // that navigation itself already gets through to the real files.
        isOld &&= !request.isNavigationRequest();
        const isGone = isOld && /\/assets\/|^[^/]*\/\/[^/]+\/$/.test(request.url());
        // Gone files are answered with the start page and status 200, as servers of single-page
        // apps often do. The browser refuses HTML as a module, so the import fails although the
        // request succeeded.
        return isGone ? route.fulfill({contentType: 'text/html', body: startPage}) : route.fallback();
    });
}

test('a window that was left open over a new build loads anew for a page that it lacks, and asks first where something is typed', async () => {
    const page = await client.signIn();
    const openPage = (name: string) => page.getByRole('button', {name, exact: true}).click();
    await page.goto(new URL('/settings/profile/status', page.url()).href);
    // The unsaved text is what makes the client ask before it loads anew. The second half of the
    // test types nothing and expects no question.
    await page.getByRole('textbox', {name: 'Message'}).fill('Half a thought');

    await buildAnew(page);
    await openPage('Vacation delegate');
    await page.getByRole('heading', {name: 'Update available'}).waitFor();
    await page.getByRole('button', {name: 'Refresh'}).click();
    await page.getByRole('heading', {name: 'Vacation delegate'}).waitFor();

    // Nothing has been typed since the window was loaded
    await page.goto(new URL('/settings/profile', page.url()).href);
    await page.getByText('Display name').waitFor();
    // The handler of the first call is still in place, but its `isOld` has been false since the
    // refresh, so it lets everything through. This call starts with a flag of its own.
    await buildAnew(page);
    await openPage('About');
    await page.getByText('Keyboard shortcuts').waitFor();
    expect(await page.getByTestId('FailedPage').count()).toBe(0);
});

test('a page whose code was lost while it loaded ahead opens when it is asked for, and until then the window is left alone', async () => {
    const page = await client.signIn();
    const composer = page.locator('#composer');
    let isLost = true;
    await page.route('**/assets/ProfilePage*', (route) => (isLost ? route.abort() : route.fallback()));
    const loss = page.waitForEvent('requestfailed', (request) => request.url().includes('ProfilePage'));
    await page.reload();
    // `reload` has returned by now, so its own event is past. The next one can come only from the
    // window loading anew, and from then on the file is let through.
    page.on('domcontentloaded', () => (isLost = false));
    await loss;
    // Fourteen letters at 100 ms each give the window about 1.4 seconds in which an unwanted
    // reload would show.
    await composer.pressSequentially('Half a thought', {delay: 100});
    expect(isLost, 'the window was left alone').toBe(true);

    await getTab(page, 'My settings').click();
    await page.getByText('Display name').waitFor();
    expect(isLost, 'the window was loaded anew').toBe(false);
    await getTab(page, 'Inbox').click();
    // The draft was typed before the reload, so it must have been kept outside of the page's
    // memory.
    await expect.poll(() => composer.inputValue()).toBe('Half a thought');
});

test('a page that was asked for without a connection opens with the next try, and takes no text along', async () => {
    const page = await client.signIn();
    await page.goto(new URL('/settings/profile/status', page.url()).href);
    const message = page.getByRole('textbox', {name: 'Message'});
    const openPage = () => page.getByRole('button', {name: 'Vacation delegate', exact: true}).click();
    // It takes the focus by itself, and may do so before it is known what stands there
    await expect.poll(() => message.and(page.locator(':focus')).inputValue()).toBe('Back on Monday');
    await message.fill('Half a thought');
    // Here the whole connection is cut, not a single file, and the client shows another page for
    // it than for a new build.
    await client.context.setOffline(true);
    await openPage();
    await page.getByTestId('UnreachablePage').waitFor();
    await client.context.setOffline(false);
    await page.getByTestId('FailedPage').getByRole('button', {name: 'Back'}).click();
    await expect.poll(() => message.inputValue()).toBe('Half a thought');

    // With the field empty there is nothing to lose, and the same button now leads to the page.
    await message.fill('');
    await openPage();
    await page.getByRole('heading', {name: 'Vacation delegate'}).waitFor();

    // The next lost connection may follow soon
    await page.goto(new URL('/settings/profile', page.url()).href);
    await page.getByText('Display name').waitFor();
    await client.context.setOffline(true);
    await page.getByRole('button', {name: 'About', exact: true}).click();
    // A page shown earlier may still be in the document but hidden, hence the filter.
    await page.getByTestId('UnreachablePage').filter({visible: true}).waitFor();
    await client.context.setOffline(false);
    // No click comes between the connection's return and this wait: the page has to open by
    // itself.
    await page.getByText('Keyboard shortcuts').waitFor();
});

test('whoever has left the page to sign in open over a new build gets in all the same', async () => {
    const page = await client.open();
    // The form must be there before the old files vanish, so that the window is surely running the
    // old code when the user signs in.
    await page.getByLabel('Phone or email').waitFor();
    await buildAnew(page);
    await client.enterLogin(page, 'ilse@harborandpine.studio');
    await client.enterCode(page, 'ilse@harborandpine.studio');
    await expect.poll(() => getTab(page, 'Inbox').isVisible()).toBe(true);
});

test.each(['index', 'react', 'client'])('a start whose code gets lost on the way begins anew by itself: %s', async (file) => {
    // The browser asks for it ahead, and once more when it is needed
    await client.context.route(`**/assets/${file}-*.js`, (route) => route.abort(), {times: 2});
    const page = await client.open();
    await expect.poll(() => page.getByLabel('Phone or email').isVisible()).toBe(true);
});

test('a signed-in start from which single files get lost comes to its chats all the same, and hears what others write', async () => {
    const page = await client.signIn();
    const row = page.getByRole('region', {name: 'List of chats'}).getByRole('button', {name: 'Priya Raman'});
    await row.waitFor();
    for (const file of ['en', 'with-encryption']) {
        // Each file fails once, on the reload below, and is served at the next try.
        await client.context.route(`**/assets/${file}-*.js`, (route) => route.fulfill({status: 500}), {times: 1});
    }
    await page.reload();
    await row.waitFor();
    // A message from another user after the recovery shows that live updates work too, not just
    // the chats loaded at the start.
    const priya = await TestClient.signIn(client.service, 'priya@harborandpine.studio');
    await priya.send('AddComment', {reportID: '4100000000000006', reportActionID: '1', reportComment: 'Lunch at noon?'});
    await expect.poll(() => row.getAttribute('aria-label')).toContain('Lunch at noon?');
});

test.each(['user', 'en'])('a signed-in start that never gets one of its files says so, and goes on once it is there: %s', async (file) => {
    const page = await client.signIn();
    // Without `times` each request for the file fails until `unroute` is called with the same
    // pattern.
    await client.context.route(`**/assets/${file}-*.js`, (route) => route.abort());
    await page.reload();
    await page.getByRole('heading', {name: 'Oh no, something went wrong!'}).waitFor();
    await client.context.unroute(`**/assets/${file}-*.js`);
    await page.getByRole('button', {name: 'Refresh'}).click();
    await expect.poll(() => getTab(page, 'Inbox').isVisible()).toBe(true);
});

test('a language that gets lost costs nothing that is being written, comes where it is chosen or at a start, and gives way to English if it never comes', async () => {
    const page = await client.signIn();
    const phone = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    // Called without a number, `times` is undefined and the file stays lost until `unroute`.
    const lose = (times?: number) => client.context.route('**/assets/de-*.js', (route) => route.fulfill({status: 500}), {times});
    const composer = page.locator('#composer');
    await composer.waitFor();
    await lose(1);
    const loss = page.waitForResponse((response) => response.status() === 500);
    await phone.send('UpdatePreferredLocale', {value: 'de'});
    await loss;
    // Typing takes about 5.6 seconds. A reload or a redraw within that time would cost letters,
    // which the next check would show.
    await composer.pressSequentially('Half a thought', {delay: 400});
    expect(await composer.inputValue()).toBe('Half a thought');
    await getTab(page, 'My settings').click();
    // Going to the preferences is the moment at which the client may fetch the language again, and
    // the tab's German name proves that it did.
    await page.getByRole('button', {name: 'Preferences', exact: true}).click();
    await getTab(page, 'Posteingang').waitFor();

    // Two rounds, because a client that could recover only once would pass the first and fail the
    // second.
    for (const time of ['once', 'once more']) {
        await lose(1);
        await page.reload();
        await expect.poll(() => getTab(page, 'Posteingang').isVisible(), {message: time}).toBe(true);
    }

    await lose();
    await page.goto(new URL('/', page.url()).href);
    // The user's language is still German, but its file can't be had, so the tabs must come in
    // English.
    await getTab(page, 'Inbox').waitFor();
    await expect.poll(() => page.getByRole('button', {name: 'Priya Raman'}).first().isVisible()).toBe(true);

    const choose = async (name: string) => {
        await page.getByRole('dialog', {name: 'Language'}).getByText(name).click();
    };
    await page.goto(new URL('/settings/preferences/language', page.url()).href);
    await page.getByRole('dialog', {name: 'Language'}).waitFor();
    await client.context.unroute('**/assets/de-*.js');
    await choose('Deutsch');
    await getTab(page, 'Posteingang').waitFor();

    await lose();
    await page.goto(new URL('/settings/preferences/language', page.url()).href);
    await choose('English');
    // German was set on the phone and picked in the dialog, yet the journal must hold `de` just
    // once, followed by `en`. Trying the lost language again must not count as a new choice.
    await expect
        .poll(() => client.service.journal.of('UpdatePreferredLocale').map(({parameters}) => parameters.value))
        .toEqual(['de', 'en']);
});

test('a script that an extension of the browser puts into the page may be lost', async () => {
    const page = await client.signIn();
    // Replaces the page's timers, so that the four seconds below pass at once and whatever the
    // client has planned for that time comes due.
    await page.clock.install();
    await page.evaluate(async () => {
        const script = Object.assign(document.createElement('script'), {type: 'module', src: 'chrome-extension://none/page.js'});
        const loss = new Promise((resolve) => script.addEventListener('error', resolve));
        document.head.append(script);
        // The script must have failed before the clock moves on, or the test would pass without a
        // loss.
        await loss;
    });
    let isLoadedAnew = false;
    page.on('domcontentloaded', () => (isLoadedAnew = true));
    await page.clock.runFor(4000);
    await page.getByTestId('tab-bar').first().waitFor();
    expect(isLoadedAnew).toBe(false);
});
