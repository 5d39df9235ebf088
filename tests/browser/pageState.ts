import type {BrowserContext, Locator, Page} from 'playwright-core';

/** A page of either browser driver. */
interface AnyPage {
    evaluate: (read: (key: string) => Promise<unknown>, key: string) => Promise<unknown>;
}

/** What the disk holds under a key, whatever the window has in memory. */
export function readDisk<Value>(page: AnyPage, key: string): Promise<Value> {
    return page.evaluate(async (name) => {
        const until = <Result>(request: IDBRequest<Result>) =>
            new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
        const database = await until(indexedDB.open('LodexDB'));
        const keys = name.endsWith('_') ? IDBKeyRange.bound(name, `${name}\uFFFF`) : name;
        return until(database.transaction('keyvaluepairs').objectStore('keyvaluepairs').get(keys)).finally(() => database.close());
    }, key) as Promise<Value>;
}

/** What the disk holds under a key that is stored encrypted, as text. The entries of some lists lie behind it, one by one. */
export function readSealed(page: Page, key: string): Promise<string> {
    return page.evaluate(async (name) => {
        const until = <Result>(request: IDBRequest<Result>) =>
            new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
        const read = async <Result>(databaseName: string, store: string, ask: (from: IDBObjectStore) => IDBRequest<Result>) => {
            const database = await until(indexedDB.open(databaseName));
            return until(ask(database.transaction(store).objectStore(store))).finally(() => database.close());
        };
        const range = IDBKeyRange.bound(`${name}#`, `${name}#\uFFFF`);
        const stored: unknown[] = [
            await read('LodexDB', 'keyvaluepairs', (store) => store.get(name)),
            ...(await read('LodexDB', 'keyvaluepairs', (store) => store.getAll(range))),
        ];
        const deviceKey = (await read('LodexDeviceKey', 'keys', (store) => store.get('values'))) as CryptoKey;
        const texts = stored.filter(Boolean).map(async (sealed) => {
            const {iv, data} = Object.values(sealed as Record<string, {text: {iv: BufferSource; data: BufferSource}}>)[0]!.text;
            return new TextDecoder().decode(await crypto.subtle.decrypt({name: 'AES-GCM', iv}, deviceKey, data));
        });
        return (await Promise.all(texts)).join('\n');
    }, key);
}

/** Waits until a list has neither moved nor changed for a row of frames; unlike the clock, they slow down with the machine. */
export function untilAtRest(list: Locator): Promise<void> {
    return list.evaluate(async (element) => {
        let last = '';
        for (let quietFrames = 0; quietFrames < 20;) {
            await new Promise(requestAnimationFrame);
            const now = [element.scrollTop, element.scrollHeight, element.clientHeight, element.textContent].join();
            quietFrames = now === last ? quietFrames + 1 : 0;
            last = now;
        }
    });
}

/**
 * The client steps back in the history when a pane closes. A busy browser may still be at it when a test goes on to another page, which
 * the end of the step would then call off: here such a page waits for that end.
 */
export async function changePagesBetweenSteps(page: Page) {
    await page.addInitScript(() => {
        const browser = window as {isStepping?: boolean};
        const go = history.go.bind(history);
        history.go = (distance) => {
            browser.isStepping = true;
            go(distance);
        };
        window.addEventListener('popstate', () => {
            browser.isStepping = false;
        });
    });
    const untilStepped = () => page.waitForFunction(() => !(window as {isStepping?: boolean}).isStepping, undefined, {polling: 20});
    const [goto, reload] = [page.goto.bind(page), page.reload.bind(page)];
    page.goto = async (...parameters) => {
        await untilStepped();
        return goto(...parameters);
    };
    page.reload = async (...parameters) => {
        await untilStepped();
        return reload(...parameters);
    };
}

/**
 * A screen that leaves is out of reach for people and their screen readers, but the browser's driver still finds the buttons and fields in
 * it by their roles and labels. Here it finds them no more.
 */
export async function hideLeavingScreens(page: Page) {
    await page.addInitScript(() => {
        const hide = (changes: MutationRecord[]) => {
            for (const {target} of changes) {
                const screen = target instanceof HTMLElement && target.querySelector(':scope > [data-screen]');
                if (screen) {
                    target.ariaHidden = target.inert && screen.getAnimations().length > 0 ? 'true' : null;
                }
            }
        };
        new MutationObserver(hide).observe(document, {subtree: true, attributeFilter: ['inert']});
    });
    const getByLabel = page.getByLabel.bind(page);
    page.getByLabel = (...parameters) => getByLabel(...parameters).and(page.locator(':not([inert][aria-hidden=true] *)'));
}

/** What is said aloud stands in the page a second time, where nobody sees it. A text that is looked for on the whole page is the shown one. */
export function findShownTexts(page: Page) {
    const getByText = page.getByText.bind(page);
    page.getByText = (...parameters) => getByText(...parameters).and(page.locator(':not([data-testid="announcements"] *)'));
}

/**
 * A button that ends something takes no press as long as it has only just come. People are slower than that, and a test waits here: the
 * browser's driver takes such a button for disabled.
 */
export async function holdSettlingButtons(context: BrowserContext) {
    await context.addInitScript(() => {
        const follow = (changes: MutationRecord[]) => {
            document.querySelectorAll<HTMLElement>('[data-settling]:not([aria-disabled="true"])').forEach((button) => {
                button.ariaDisabled = 'true';
            });
            for (const {target, attributeName} of changes) {
                if (attributeName === 'data-settling' && target instanceof HTMLElement && !target.dataset.settling) {
                    // One that is disabled by itself is no tab stop either; of a menu's items, or the rows of a list, only one ever is.
                    const isOneOfMany = target.role === 'menuitem' || !!target.closest('.flat-list [role=group]');
                    target.ariaDisabled = target.tabIndex < 0 && !isOneOfMany ? 'true' : null;
                }
            }
        };
        new MutationObserver(follow).observe(document, {
            subtree: true,
            childList: true,
            attributeFilter: ['data-settling', 'aria-disabled'],
        });
    });
}

/** The same for Enter, which presses the main button in sight. */
export function pressEnterOnceSettled(page: Page) {
    const press = page.keyboard.press.bind(page.keyboard);
    page.keyboard.press = async (key, options) => {
        if (key === 'Enter') {
            const isSettled = () => {
                const buttons = [...document.querySelectorAll('[data-settling]')];
                return !buttons.some((button) => button.checkVisibility({visibilityProperty: true}) && !button.closest('[inert]'));
            };
            await page.waitForFunction(isSettled, undefined, {polling: 20});
        }
        return press(key, options);
    };
}
