/*
 * Opens the whole gallery in a real browser and checks it for accessibility violations, for errors
 * and for a keyboard path that reaches the controls visibly. `openGallery` gives each test a page
 * of its own, so the tests can run at the same time. For the keyboard, a listener inside the
 * window keeps a record in `window.walk`, which the test reads back while it presses Tab.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {findViolations, installAxe} from '../accessibility';
import {setUpPage} from './builtPage';

declare global {
    interface Window {
        walk: {stops: number; unseen: string[]; isOver: boolean};
    }
}

const site = setUpPage('gallery');
/** More stops than the page has: whoever gets there walks in a circle that leaves something out. */
const MAX_STOPS = 600;

async function openGallery(query: string, width: number) {
    const page = await site.browser.newPage({viewport: {width, height: 1000}, reducedMotion: 'reduce'});
    // The listeners go on filling this array after it is returned, so a test checks it last. They
    // are attached before the page loads, to catch errors of the first render too.
    const problems: string[] = [];
    page.on('pageerror', (error) => problems.push(error.stack || error.message));
    page.on('console', (message) => {
        // One of the pictures is missing on purpose
        if (message.type() === 'error' && !message.location().url.includes('.invalid/')) {
            problems.push(message.text());
        }
    });
    await installAxe(page);
    await page.goto(`${site.url}?${query}`);
    await page.getByRole('heading', {name: 'Gallery'}).waitFor();
    // A look that is read halfway through a transition would differ by chance and pass for a sign
    // of focus.
    await page.addStyleTag({content: '*, *::before, *::after {transition: none !important; animation: none !important}'});
    return {page, problems};
}

/**
 * Watches where the keyboard goes. An element that looks the same with the focus as it does without leaves people guessing where they
 * are; the caret of a text field is sign enough.
 */
const watchFocus = (page: Page) =>
    page.evaluate(() => {
        const hasCaret = (element: Element) =>
            element instanceof HTMLTextAreaElement || (element instanceof HTMLInputElement && !element.readOnly && element.type === 'text');
        const getLook = (element: Element) => {
            const looks: string[] = [];
            // The sign of focus may be drawn by a parent or a neighbour, so these count as well.
            // Each level adds up to six looks, and no new level starts once there are twelve.
            for (let at: Element | null = element; at && looks.length < 12; at = at.parentElement) {
                for (const each of [at, ...(at.parentElement?.children ?? [])].slice(0, 6)) {
                    const {outline, boxShadow, border, backgroundColor} = getComputedStyle(each);
                    looks.push(`${outline} ${boxShadow} ${border} ${backgroundColor}`);
                }
            }
            return looks.join('\n');
        };
        const walk: typeof window.walk = {stops: 0, unseen: [], isOver: false};
        let last: {element: Element; look: string} | undefined;
        window.walk = walk;
        // Runs before the browser moves the focus for this press, so it sees where the press
        // before has led. The look kept in `last` was read with the focus, and is compared once
        // the focus has gone on.
        window.addEventListener(
            'keydown',
            () => {
                const focused = document.activeElement ?? document.body;
                if (focused === last?.element) {
                    return;
                }
                if (last?.element.isConnected && !hasCaret(last.element) && getLook(last.element) === last.look) {
                    walk.unseen.push(last.element.outerHTML.slice(0, 200));
                }
                // The first press still finds the focus on the body, with no stops counted; only a
                // later return there ends the walk.
                walk.isOver ||= walk.stops > 0 && focused === document.body;
                walk.stops += 1;
                last = focused === document.body ? undefined : {element: focused, look: getLook(focused)};
            },
            true,
        );
    });

test.concurrent('every control has a name and enough contrast in a narrow, dark window', async () => {
    const {page, problems} = await openGallery('theme=dark', 420);
    expect(await findViolations(page)).toEqual([]);
    expect(problems).toEqual([]);
});

test.concurrent('the keyboard reaches every control of a wide, light window, and shows where it is', async () => {
    const {page, problems} = await openGallery('theme=light', 1280);
    expect(await findViolations(page)).toEqual([]);
    await watchFocus(page);
    let walk = await page.evaluate(() => window.walk);
    for (let presses = 1; !walk.isOver && presses <= MAX_STOPS; presses++) {
        await page.keyboard.press('Tab');
        // Asking after every press would be slow. Up to 19 presses may follow the end of the walk,
        // which does no harm, since `isOver` stays true. The last of the 600 presses is a multiple
        // of 20, so its record is read too.
        if (presses % 20 === 0) {
            walk = await page.evaluate(() => window.walk);
        }
    }
    expect(walk.unseen).toEqual([]);
    expect(walk.isOver).toBe(true);
    // A walk that drops back to the body early is over as well, with nothing unseen; the count
    // tells it from a full one.
    expect(walk.stops).toBeGreaterThan(100);
    expect(problems).toEqual([]);
});
