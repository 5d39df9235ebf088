/*
 * Scrolls, grows and refills a chat of numbered messages in a real browser, and checks that the
 * view holds its place. The tests change the chat through `window.chat`, which the served page
 * provides, and mostly judge the result by `readFoot`: the lowest message in view and the pixels
 * of it that are cut off. Each test calls `open` first, which sets the shared `page` that is
 * closed afterwards.
 */
import type {Page} from 'playwright-core';
import {afterEach, expect, test} from 'vitest';
import {setUpPage} from './builtPage';
import {untilAtRest} from '../pageState';
import type {ListsWindow} from './lists';

const site = setUpPage('lists');

let page: Page;

afterEach(() => page.close());

/** The lowest message in view and how much of it is hidden below, once the list has come to rest. */
async function readFoot(): Promise<[message: number, hidden: number]> {
    await untilAtRest(page.getByLabel('Messages'));
    return page.evaluate(() => {
        const list = document.querySelector('[aria-label=Messages]');
        const bottom = list ? list.getBoundingClientRect().bottom - parseFloat(getComputedStyle(list).paddingBottom) : 0;
        const messages = Array.from(document.querySelectorAll<HTMLElement>('[data-message]'), (element) => ({
            id: Number(element.dataset.message),
            box: element.getBoundingClientRect(),
        }));
        // A message that only begins within the last pixel does not count, which leaves room for
        // fractions. Higher numbers are newer and stand lower, so the highest one in view is the
        // lowest on screen.
        const lowest = messages.filter(({box}) => box.top < bottom - 1).toSorted((a, b) => b.id - a.id)[0];
        // With the foot at 590 and the message ending at 620, 30 pixels are hidden. A negative
        // number means a gap below the message.
        return [lowest?.id ?? 0, Math.round((lowest?.box.bottom ?? 0) - bottom)];
    });
}

async function open(linked = '') {
    page = await site.browser.newPage({viewport: {width: 420, height: 700}});
    await page.goto(`${site.url}${linked && `?linked=${linked}`}`);
    await page.locator('[data-message]').first().waitFor();
}

const show = (newest: number, oldest: number) =>
    page.evaluate((range) => (window as unknown as ListsWindow).chat.show(...range), [newest, oldest] as [number, number]);
const grow = (id: number, height: number) =>
    page.evaluate((size) => (window as unknown as ListsWindow).chat.grow(...size), [id, height] as [number, number]);
const scroll = async (distance: number) => {
    // The wheel turns whatever is under the mouse, so that has to be over the list first.
    await page.getByLabel('Messages').hover();
    await page.mouse.wheel(0, distance);
};

test('a chat at its newest message stays there while messages come in, pictures arrive and the window changes', async () => {
    await open();
    expect(await readFoot()).toEqual([1000, 0]);
    await show(1003, 1);
    expect(await readFoot()).toEqual([1003, 0]);
    await grow(1002, 300);
    expect(await readFoot()).toEqual([1003, 0]);
    for (const height of [450, 475, 700]) {
        await page.setViewportSize({width: 420, height});
        expect(await readFoot()).toEqual([1003, 0]);
    }
});

test('what one reads stays in its place, whatever comes in around it', async () => {
    await open();
    await show(1000, 500);
    await scroll(-2000);
    const foot = await readFoot();
    // The list must have left its foot, for there it would follow new messages instead of holding
    // its place.
    expect(foot[0]).toBeLessThan(975);
    await show(1005, 500);
    expect(await readFoot()).toEqual(foot);
    await show(1005, 400);
    expect(await readFoot()).toEqual(foot);
    await show(1015, 300);
    expect(await readFoot()).toEqual(foot);
    // This message stands two above the lowest one, so its growth has to push upwards and leave
    // the foot alone.
    await grow(foot[0] - 2, 250);
    expect(await readFoot()).toEqual(foot);
});

test('a chat fills its view at the very top, also when older messages came in on the way there', async () => {
    await open();
    await show(1000, 981);
    await readFoot();
    await page.evaluate(async () => {
        const {chat} = window as unknown as ListsWindow;
        const list = document.querySelector('[aria-label=Messages]');
        // Shorter than those before, and so than the list expects
        Array.from({length: 40}, (_, index) => chat.grow(941 + index, 30));
        chat.show(1000, 941);
        // The jumps to the top come in the very frames in which the 40 older messages are being
        // laid out; waiting for rest in between would miss that moment.
        for (let moves = 0; moves < 5; moves += 1) {
            await new Promise(requestAnimationFrame);
            list?.scrollTo(0, 0);
        }
    });
    const [lowest, hidden] = await readFoot();
    // The view is 600 pixels high and the oldest messages 30 each, so about twenty fit, from 941
    // to some 960. A negative `hidden` would be an empty strip at the foot.
    expect(lowest).toBeLessThan(970);
    expect(hidden).toBeGreaterThanOrEqual(0);
});

test('a chat opens at a linked message and uncovers newer ones below it', async () => {
    await open('700');
    expect(await readFoot()).toEqual([700, 0]);
    await scroll(500);
    expect((await readFoot())[0]).toBeGreaterThan(704);
});

test('a chat goes to a message that is still hidden, says which ones show, and comes back to the newest', async () => {
    await open('700');
    const goTo = (place: {index: number} | {offset: number}) =>
        page.evaluate((target) => (window as unknown as ListsWindow).chat.goTo(target), place);
    const readViewable = () => page.evaluate(() => (window as unknown as ListsWindow).chat.viewable);
    // Places count from the newest message: 1000 - 50 is message 950.
    await goTo({index: 50});
    await page.locator('[data-message="950"]').waitFor();
    await expect.poll(readViewable).toContain(50);
    await goTo({offset: 0});
    expect(await readFoot()).toEqual([1000, 0]);
    expect((await readViewable()).slice(0, 3)).toEqual([0, 1, 2]);
});

test('a chat takes a press while it scrolls', async () => {
    await open();
    await readFoot();
    const isMessageHit = await page.getByLabel('Messages').evaluate(async (list) => {
        // The event for this change comes with a later frame, so the listener added next still
        // catches it. The hit is then tested right after the scroll: a list that let presses
        // through while it moves would have no message at that point.
        list.scrollTop -= 100;
        await new Promise((resolve) => list.addEventListener('scroll', resolve, {once: true}));
        await new Promise(requestAnimationFrame);
        return !!document.elementFromPoint(200, 300)?.closest('[data-message]');
    });
    expect(isMessageHit).toBe(true);
});
