/*
 * Checks the helpers behind the inverted list without drawing it: which items are shown for a key,
 * how queued page events are spaced, and how scrolling is announced.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {PubSub} from '@commonkit/PubSub';
import CONST from '@src/constants/CONST';
import {getShownItems} from './getShownItems';
import {PageRenderQueue} from './PageRenderQueue';
import {ScrollingSignal} from './ScrollingSignal';

// The fake clock also drives `Date.now()`, so the times measured below are exact.
beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const entries = Array.from({length: 100}, (_, index) => `${index}`);
const getKey = (entry: string) => entry;

// Once opened, the list adds a page of 30 newer items: 75 - 30 = 45, while 10 - 30 stops at 0. An
// unknown key hides nothing.
test.each([
    {key: undefined, isOpening: true, first: 0},
    {key: '75', isOpening: true, first: 75},
    {key: '75', isOpening: false, first: 45},
    {key: '10', isOpening: false, first: 0},
    {key: 'gone', isOpening: true, first: 0},
])('the list begins at $first for the key $key', ({key, isOpening, first}) => {
    const {items, hiddenCount} = getShownItems(entries, key, isOpening, getKey);
    expect([items[0], hiddenCount]).toEqual([`${first}`, first]);
});

test('pages are uncovered half a second apart, and none after the list is gone', () => {
    const states: boolean[] = [];
    const handled: Array<[number, number]> = [];
    const queue = new PageRenderQueue<number>((isRendering) => states.push(isRendering));
    const start = Date.now();
    queue.setHandler((event) => handled.push([event, Date.now() - start]));
    [1, 2, 3].forEach((event) => queue.add(event));
    vi.advanceTimersByTime(1499);
    expect(handled).toEqual([
        [1, 0],
        [2, 500],
        [3, 1000],
    ]);
    // The third event ran at 1000, yet the queue counts as rendering until its timer finds nothing
    // left at 1500.
    expect(states.at(-1)).toBe(true);
    vi.advanceTimersByTime(1);
    expect(states.at(-1)).toBe(false);
    // Event 4 is handled at once and 5 waits for the timer, which `cancel` clears, so four were
    // handled.
    [4, 5].forEach((event) => queue.add(event));
    queue.cancel();
    vi.advanceTimersByTime(2000);
    expect([handled.length, states.at(-1)]).toEqual([4, false]);
});

test('every start of scrolling has its end: after one event, after many, and when the list goes away', () => {
    const heard: unknown[] = [];
    const subscription = PubSub.subscribe(CONST.EVENTS.SCROLLING, (isScrolling) => heard.push(isScrolling));
    const signal = new ScrollingSignal();
    signal.scroll();
    vi.advanceTimersByTime(250);
    expect(heard).toEqual([true, false]);
    // Steps of 100 ms restart the 250 ms timer before it runs out, so no end is heard between
    // them.
    for (let step = 0; step < 5; step += 1) {
        signal.scroll();
        vi.advanceTimersByTime(100);
    }
    expect(heard).toEqual([true, false, true]);
    signal.end();
    vi.advanceTimersByTime(1000);
    expect(heard).toEqual([true, false, true, false]);
    PubSub.unsubscribe(subscription);
});
