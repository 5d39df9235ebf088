import {randomBytes} from 'node:crypto';
import path from 'node:path';
import {log} from '../../log';
import {toPageAddress} from '../addresses';
import {getMachineID} from '../machineID';
import {openOutside} from '../openOutside';
import {startPageServer} from '../pageServer';
import {readOrCreateFile} from '../readOrCreateFile';
import type {ChannelHandler, DesktopShell, MenuItem, Updater} from '../types';
import {createDownloads} from './createDownloads';
import {launchBrowser} from './launchBrowser';
import {readLocationPermission, showMenu, showMessageBox} from './pageCode';
import type {PageMessage} from './pageCode';
import {PageLink} from './PageLink';

interface BrowserShellOptions {
    browserPath: string;
    browserSwitches: string[];
    /** Folder of the client's pages. */
    pagesFolder: string;
    serviceURL: string | Promise<string>;
    /** Where this computer keeps what belongs to the client. */
    dataFolder: string;
    /** Where downloads go without a question. */
    downloadsFolder?: string;
    updater: Updater;
    onOpenLink: DesktopShell['onOpenLink'];
}

const STORE_KEY_BYTES = 32;

/** The desktop shell over a Chromium-family browser: its window, our pages, and a bridge between them and this process. */
export async function createBrowserShell(options: BrowserShellOptions): Promise<DesktopShell> {
    const {dataFolder} = options;
    const handlers = new Map<string, ChannelHandler>();
    const focusListeners = new Set<(hasFocus: boolean) => void>();
    const menu: MenuItem[] = [];
    const state = {isVisible: true, hasFocus: true};

    let openPages = () => {};
    const pages = await startPageServer({
        directory: options.pagesFolder,
        serviceURL: options.serviceURL,
        isReady: new Promise((resolve) => {
            openPages = resolve;
        }),
        answer: (channel) => handlers.get(channel)?.(),
    });
    const {browser, page} = await launchBrowser({
        browserPath: options.browserPath,
        switches: options.browserSwitches,
        profileFolder: path.join(dataFolder, 'window'),
        pagePort: pages.port,
    });
    const endBrowser = () => void browser.close().catch(() => process.exit());
    // The browser goes on without a window on some systems, and with those that outside pages opened.
    page.once('close', endBrowser);
    // A page that ends together with its browser has no time to store what is left.
    const end = () => void page.close().catch(endBrowser);
    // Only then is its profile free for the next start.
    browser.process()?.once('exit', () => process.exit());

    async function answer(id: number, find: () => unknown) {
        try {
            await link.send({type: 'answer', id, answer: await find()});
        } catch (error) {
            await link.send({type: 'answer', id, error: error instanceof Error ? error.message : String(error)});
        }
    }

    async function openMenu(x: number, y: number) {
        const items = menu.filter((item) => item.isVisible).map(({id, label, isEnabled}) => ({id, label, isEnabled}));
        if (items.length > 0) {
            const chosen = await link.run(showMenu, {items, name: 'New Tallivo', x, y});
            menu.find((item) => item.id === chosen)?.onClick();
        }
    }

    function handleMessage(message: PageMessage) {
        switch (message.type) {
            case 'send':
                handlers.get(message.channel)?.(...message.payload);
                break;
            case 'invoke':
                void answer(message.id, () => handlers.get(message.channel)?.(...message.payload));
                break;
            case 'storeKey':
                void answer(message.id, () =>
                    readOrCreateFile(path.join(dataFolder, 'store-key'), () => randomBytes(STORE_KEY_BYTES).toString('base64')),
                );
                break;
            case 'state': {
                const hadFocus = state.hasFocus;
                Object.assign(state, {isVisible: message.isVisible, hasFocus: message.hasFocus});
                if (hadFocus !== state.hasFocus) {
                    focusListeners.forEach((listener) => listener(state.hasFocus));
                }
                break;
            }
            case 'openOutside':
                // Only this window knows the pages by their own host name.
                openOutside(message.url.replace(`${toPageAddress('app://-')}/`, pages.url));
                break;
            case 'openMenu':
                void openMenu(message.x, message.y);
                break;
        }
    }

    const [session, browserSession] = await Promise.all([page.createCDPSession(), browser.target().createCDPSession()]);
    const link = new PageLink(session, handleMessage);
    const [downloads] = await Promise.all([
        createDownloads({session: browserSession, page: link, pages, folder: options.downloadsFolder}),
        link.install(),
        browserSession.send('Browser.setPermission', {
            permission: {name: 'notifications'},
            setting: 'granted',
            origin: toPageAddress('app://-'),
        }),
    ]);
    // Whoever stays with what is not saved yet has called off a restart too
    session.on('Page.javascriptDialogClosed', ({result}) => {
        if (!result) {
            process.exitCode = 0;
        }
    });
    /**
     * The user may stay with what is not saved yet, a second link overtakes the first, and any web page can link to what is no page of
     * the client: none of this is a reason to end it.
     */
    async function moveOn(step: () => Promise<unknown>) {
        try {
            await step();
        } catch {
            // The addresses in the error may hold a code that signs in
            log.info('[Desktop] The window did not reach the page that it was sent to');
        }
    }

    const hasLoaded = page.waitForNavigation({waitUntil: 'domcontentloaded'}).catch(() => undefined);
    openPages();

    let isFirstLoad = true;
    return {
        menu,
        downloads,
        updater: options.updater,
        onOpenLink: options.onOpenLink,
        quit: () => void page.close({runBeforeUnload: true}).catch(endBrowser),
        end,
        window: {
            async load(address) {
                if (isFirstLoad && address === 'app://-') {
                    // The window began with it.
                    isFirstLoad = false;
                    await hasLoaded;
                    return;
                }
                await moveOn(async () => {
                    const response = await page.goto(toPageAddress(address), {waitUntil: 'domcontentloaded'});
                    // Nothing leads on from what the browser shows for a link that is cut off, or for one to a script or a picture
                    const isPage = response?.ok() && response.headers()['content-type']?.startsWith('text/html');
                    if (response && !isPage) {
                        await page.goto(toPageAddress('app://-/'), {waitUntil: 'domcontentloaded'});
                    }
                });
            },
            async reload() {
                const start = toPageAddress('app://-/');
                await moveOn(() =>
                    page.url().startsWith(start)
                        ? page.reload({waitUntil: 'domcontentloaded'})
                        : page.goto(start, {waitUntil: 'domcontentloaded'}),
                );
            },
            async show() {
                const {windowId, bounds} = await session.send('Browser.getWindowForTarget');
                if (bounds.windowState === 'minimized') {
                    await session.send('Browser.setWindowBounds', {windowId, bounds: {windowState: 'normal'}});
                }
                await page.bringToFront();
            },
            isVisible: () => state.isVisible,
            hasFocus: () => state.hasFocus,
            onFocusChange: (listener) => void focusListeners.add(listener),
            send: (channel, ...payload) => void link.send({type: 'event', channel, payload}),
        },
        handle: (channel, handler) => void handlers.set(channel, handler),
        showMessageBox: async (box) => {
            await link.run(showMessageBox, box);
        },
        getMachineID: async () => getMachineID(dataFolder),
        getLocationPermission: async () => (await link.run(readLocationPermission)) ?? 'prompt',
    };
}
