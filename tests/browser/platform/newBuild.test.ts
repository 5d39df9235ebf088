import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {getTab, setUpClient} from '../harness';

const client = setUpClient();

/** What a window meets once the pages have been built anew: its own files are gone, until it loads the new start page. */
async function buildAnew(page: Page) {
    let isOld = true;
    const startPage = '<!doctype html><script type="module" src="/assets/index-new.js"></script>';
    await page.route('**/*', (route) => {
        const request = route.request();
        isOld &&= !request.isNavigationRequest();
        const isGone = isOld && /\/assets\/|^[^/]*\/\/[^/]+\/$/.test(request.url());
        return isGone ? route.fulfill({contentType: 'text/html', body: startPage}) : route.fallback();
    });
}

test('a window that was left open over a new build loads anew for a page that it lacks, and asks first where something is typed', async () => {
    const page = await client.signIn();
    const openPage = (name: string) => page.getByRole('button', {name, exact: true}).click();
    await page.goto(new URL('/settings/profile/status', page.url()).href);
    await page.getByRole('textbox', {name: 'Message'}).fill('Half a thought');

    await buildAnew(page);
    await openPage('Vacation delegate');
    await page.getByRole('heading', {name: 'Update available'}).waitFor();
    await page.getByRole('button', {name: 'Refresh'}).click();
    await page.getByRole('heading', {name: 'Vacation delegate'}).waitFor();

    // Nothing has been typed since the window was loaded
    await page.goto(new URL('/settings/profile', page.url()).href);
    await page.getByText('Display name').waitFor();
    await buildAnew(page);
    await openPage('About');
    await page.getByText('Keyboard shortcuts').waitFor();
    expect(await page.getByTestId('FailedPage').count()).toBe(0);
});

test('a page whose code was lost with the connection opens once the connection is back, and a chat keeps its draft', async () => {
    const page = await client.signIn();
    const composer = page.locator('#composer');
    await composer.fill('Half a thought');
    await getTab(page, 'My settings').click();
    await page.getByText('Display name').waitFor();
    let isLost = true;
    await page.route('**/assets/AboutPage*', (route) => (isLost ? route.abort() : route.fallback()));
    page.on('domcontentloaded', () => (isLost = false));
    await page.getByRole('button', {name: 'About', exact: true}).click();
    await page.getByText('Keyboard shortcuts').waitFor();
    expect(isLost, 'the window was loaded anew').toBe(false);
    await getTab(page, 'Inbox').click();
    await expect.poll(() => composer.inputValue()).toBe('Half a thought');
});
