import type {BrowserContext, Page, Request} from 'playwright-core';
import {expect} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {readDisk} from '../pageState';

const QUIET_FRAMES = 8;
const PATIENCE = 60_000;

const openRequests = new WeakMap<BrowserContext, Set<Request>>();

/** Call it before the first window opens. Only the client's own server counts: what lies outside may never answer a test. */
export function watchRequests(context: BrowserContext) {
    const open = new Set<Request>();
    openRequests.set(context, open);
    context.on('request', (request) => {
        // What a document was still waiting for when the next one came is never reported as ended.
        if (request.isNavigationRequest()) {
            open.clear();
        } else if (request.url().startsWith('http://localhost')) {
            open.add(request);
        }
    });
    context.on('requestfinished', (request) => open.delete(request));
    context.on('requestfailed', (request) => open.delete(request));
}

const isFetching = (page: Page) => !!openRequests.get(page.context())?.size;

/** Waits until the client has started and has its records. */
export async function untilStarted(page: Page) {
    await page.locator('#splash').waitFor({state: 'detached'});
    const isLoading = async () => isFetching(page) || !!(await readDisk(page, LODEXKEYS.IS_LOADING_APP));
    await expect.poll(isLoading).toBe(false);
}

/** Opens an address as a link from outside would, without the seconds that a start of the client takes. */
export function visit(page: Page, address: string, note = {}) {
    return page.evaluate(
        ([path, noted]) => {
            // An entry of the history that this window has never seen is read from its address, as at the start.
            window.history.pushState({navigationIndex: 1000 + Math.floor(performance.now()), ...noted}, '', `/${path}`);
            window.dispatchEvent(new PopStateEvent('popstate'));
        },
        [address, note] as const,
    );
}

/** The same for somebody who was there before, and had come by the button of the page before. */
export const returnTo = (page: Page, address: string) => visit(page, address, {wasGoneOnTo: true});

/** Whether a screen has something to show and has stood still for a row of frames; unlike the clock, they slow down with the machine. */
function getState(page: Page, screen: string) {
    return page.evaluate(
        async ([name, frames]) => {
            const look = () => `${window.location.href} ${document.querySelectorAll('*').length} ${document.body.textContent?.length}`;
            const first = look();
            for (let frame = 0; frame < frames; frame++) {
                await new Promise(requestAnimationFrame);
            }
            // A screen that draws a dialog leaves its own card empty, and out of reach.
            const cards = [...document.querySelectorAll<HTMLElement>(`[data-screen="${name}"]`)];
            const card = cards.findLast((one) => one.checkVisibility({visibilityProperty: true}));
            const dialog = [...document.querySelectorAll<HTMLElement>('[role="dialog"]')].findLast((one) => !one.closest('[data-screen]'));
            const shown = card && (card.innerText.trim() ? card : dialog);
            if (!shown) {
                return card ? 'empty' : `at …${window.location.pathname.slice(-32)}`;
            }
            if (shown.querySelector('[aria-busy="true"]')) {
                return 'loading';
            }
            const isMoving = (one: Animation) => one.playState === 'running' && one.effect?.getTiming().iterations !== Infinity;
            return look() !== first || document.getAnimations().some(isMoving) ? 'changing' : 'shown';
        },
        [screen, QUIET_FRAMES] as const,
    );
}

/** Waits until a screen is in sight, and nothing more is fetched, drawn or moved. */
export async function untilShown(page: Page, screen: string) {
    const check = async () => {
        const wasFetching = isFetching(page);
        const state = await getState(page, screen);
        return state === 'shown' && (wasFetching || isFetching(page)) ? 'fetching' : state;
    };
    await expect.poll(check, {timeout: PATIENCE, interval: 20, message: screen}).toBe('shown');
}
