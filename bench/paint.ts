import type {BrowserContext, Locator, Page} from 'playwright-core';

interface Wait {
    /** The event that begins the wait. */
    from: 'keydown' | 'mousedown' | 'click';
    /** Found in the page once the answer stands there. */
    selector: string;
    /** The text that it then holds, or has as its value. */
    text?: string;
}

/** An answer that takes longer is not coming. */
const PATIENCE = 60_000;

/** From one picture on the screen to the next, in milliseconds. */
const FRAME = 1000 / 60;

/**
 * From the moment when a person presses until the answer is painted, in milliseconds. The page itself holds the watch, so that the way of
 * the press from here to there doesn't count.
 */
export async function timeToPaint(page: Page, wait: Wait, press: () => Promise<void>): Promise<number> {
    await page.evaluate(
        ({from, selector, text, patience}) => {
            // Each log line would be copied for the driver, which takes as long as drawing a row. Nobody listens where people work.
            console.debug = () => undefined;
            const isThere = () =>
                [...document.querySelectorAll(selector)].some(
                    (element) =>
                        element.getBoundingClientRect().height > 0 &&
                        (text === undefined ||
                            (element instanceof HTMLTextAreaElement || element instanceof HTMLInputElement
                                ? element.value
                                : (element.textContent ?? '')
                            ).includes(text)),
                );
            const painted = new Promise<number>((resolve, reject) => {
                const timer = setTimeout(
                    () => reject(new Error(`After the ${from}, no ${selector} with "${text ?? ''}" was painted`)),
                    patience,
                );
                let pressedAt: number | undefined;
                const check = () => {
                    // The rows of a list come into a frame only once its room is known, and that is when observers hear of sizes.
                    const observer = new ResizeObserver(() => {
                        observer.disconnect();
                        if (pressedAt === undefined || !isThere()) {
                            requestAnimationFrame(check);
                            return;
                        }
                        clearTimeout(timer);
                        // The message arrives after the frame has been drawn.
                        const {port1, port2} = new MessageChannel();
                        port1.onmessage = () => resolve(performance.now() - (pressedAt ?? 0));
                        port2.postMessage(undefined);
                    });
                    observer.observe(document.documentElement);
                };
                // From now on, not from the press on: a page at rest draws out of turn, and would look faster than a screen can show it.
                requestAnimationFrame(check);
                const begin = (event: Event) => {
                    pressedAt = event.timeStamp;
                };
                window.addEventListener(from, begin, {capture: true, once: true});
            });
            Object.assign(window, {painted});
        },
        {...wait, patience: PATIENCE},
    );
    await press();
    return page.evaluate(() => (window as unknown as {painted: Promise<number>}).painted);
}

let presses = 0;

/** Comes each time at another moment between two frames: at always the same one, all answers would be early, or all late. */
async function waitBetweenFrames(page: Page) {
    presses += 1;
    await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(resolve)));
    await page.waitForTimeout(((presses * 0.618) % 1) * FRAME);
}

export async function pressKey(page: Page, key: string) {
    await waitBetweenFrames(page);
    await page.keyboard.press(key);
}

export async function click(target: Locator) {
    await target.hover();
    await waitBetweenFrames(target.page());
    await target.page().mouse.down();
    await target.page().mouse.up();
}

/** Of an answer within one picture, a single press tells little: most of the time is the wait for the next one. */
export async function average(press: () => Promise<number>): Promise<number> {
    const TIMES = 5;
    let total = 0;
    for (let time = 0; time < TIMES; time += 1) {
        total += await press();
    }
    return total / TIMES;
}

/** A page on which a bare element answers each click and each Enter, and a bare text field each key: no page can be faster. */
export async function openBarePage(context: BrowserContext): Promise<Page> {
    const page = await context.newPage();
    await page.setContent(`
        <button onclick="answer()">Press</button>
        <textarea onkeydown="if (event.key === 'Enter') answer()"></textarea>
        <script>
            function answer() {
                document.querySelector('p')?.remove();
                document.body.append(Object.assign(document.createElement('p'), {textContent: 'Answer'}));
            }
        </script>`);
    return page;
}

export const timeBareClick = (page: Page) =>
    average(async () => {
        await page.evaluate(() => document.querySelector('p')?.remove());
        return timeToPaint(page, {from: 'click', selector: 'p'}, () => click(page.getByRole('button')));
    });

export const timeBareKey = (page: Page, key: string) =>
    average(async () => {
        await page.evaluate(() => document.querySelector('p')?.remove());
        await page.locator('textarea').fill('');
        const answer = key === 'Enter' ? {selector: 'p'} : {selector: 'textarea', text: key};
        return timeToPaint(page, {from: 'keydown', ...answer}, () => pressKey(page, key));
    });

/** Gives a reader of how long the page has been at work so far, in milliseconds. */
export async function watchWork(page: Page) {
    const session = await page.context().newCDPSession(page);
    await session.send('Performance.enable');
    return async () => {
        const {metrics} = await session.send('Performance.getMetrics');
        return (metrics.find(({name}) => name === 'TaskDuration')?.value ?? 0) * 1000;
    };
}

/** Waits until a page has had next to nothing to do for a second, such as after taking in a large account. */
export async function waitUntilQuiet(page: Page) {
    const readWork = await watchWork(page);
    let [before, after] = [-Infinity, await readWork()];
    while (after - before > 50) {
        await page.waitForTimeout(1000);
        [before, after] = [after, await readWork()];
    }
}

/** What the page keeps, once everything that nobody needs is gone. */
export async function readMemory(page: Page) {
    const session = await page.context().newCDPSession(page);
    await session.send('HeapProfiler.collectGarbage');
    const {usedSize} = await session.send('Runtime.getHeapUsage');
    await session.detach();
    return usedSize / 1e6;
}
