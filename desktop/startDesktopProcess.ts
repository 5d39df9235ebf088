/*
 * Connects a shell to the client: it fills the menu, answers the messages of the pages, and then
 * loads the start page. Links, tokens and shared files wait in variables of the one running call
 * until the window or a page takes them. Everything is registered before the first load, since
 * links may come and pages may ask from then on. After it, a waiting link is opened and the
 * regular update checks begin.
 */
import {platformConstants} from '@src/constants/const/platform';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import {isSupportedLocale} from '@src/languages/locales';
import type {Locale} from '@src/languages/locales';
import ROUTES from '@src/constants/ROUTES';
import {readSharedFile} from './readSharedFile';
import {createDownloadQueue} from './downloads/createDownloadQueue';
import {getMenuTexts} from './menuTexts';
import {APP_ORIGIN, linkToAppAddress, takeHandOverToken} from './shell/addresses';
import {openOutside} from './shell/openOutside';
import type {DesktopShell, MenuItem} from './shell/types';
import {createUpdateControl} from './updates/createUpdateControl';

const {MENU_HELP_URLS} = platformConstants;
const UPDATE_INTERVAL = 8 * 60 * 60 * 1000;
const LOCATIONS = ['granted', 'denied', 'prompt'];

/** What a page may have saved: files of the service, of the web, and those that it made itself. */
const DOWNLOAD_PROTOCOLS = new Set(['http:', 'https:', 'blob:', 'data:']);

/**
 * Checks what a page sent before it reaches the download queue. Undefined means that there is
 * nothing to queue. A name such as "../../a.pdf" shrinks to "a.pdf", and one that is no string
 * becomes ''.
 */
function readDownload(payload: unknown): {url: string; filename: string} | undefined {
    if (typeof payload !== 'object' || !payload) {
        // The page fetches the file by itself.
        return undefined;
    }
    const url: unknown = Reflect.get(payload, 'url');
    const options: unknown = Reflect.get(payload, 'options');
    const filename: unknown = typeof options === 'object' && options ? Reflect.get(options, 'filename') : undefined;
    // `canParse` has to come first, because `new URL` throws on an address that it cannot read.
    if (typeof url !== 'string' || !URL.canParse(url) || !DOWNLOAD_PROTOCOLS.has(new URL(url).protocol)) {
        return undefined;
    }
    // Often somebody else chose the name; it must not lead to another folder.
    return {url, filename: typeof filename === 'string' ? filename.replace(/^.*[/\\]/s, '') : ''};
}

/** Opens the client in its window, and serves it from then on. */
export async function startDesktopProcess(shell: DesktopShell) {
    const {window, menu} = shell;
    let locale: Locale | undefined;
    let pendingDeepLink: string | undefined;
    let handOverToken: string | undefined;
    let sharedFile: string | undefined;
    // Until the first load is done, a link only waits; afterwards the listener opens it itself.
    let hasLoaded = false;

    // The link is cleared before the first `await`, so one that arrives during the load is not
    // wiped out. The token is set before the load, so that the loaded page can ask for it. With no
    // usable link the window just comes to the front.
    async function openPendingDeepLink() {
        const link = pendingDeepLink && takeHandOverToken(pendingDeepLink);
        pendingDeepLink = undefined;
        if (link) {
            handOverToken = link.token;
            await window.load(link.address);
        }
        await window.show();
    }
    shell.onOpenLink((link) => {
        // Each link replaces what the one before left waiting, so an ordinary link also drops a
        // shared file that no page has fetched yet.
        sharedFile = link.startsWith('file:') ? link : undefined;
        pendingDeepLink = sharedFile ? `${APP_ORIGIN}/${ROUTES.SHARE_ROOT}` : linkToAppAddress(link);
        if (hasLoaded) {
            void openPendingDeepLink();
        }
    });

    // The locale is passed as a function, since it is unknown now and may change later.
    const updates = createUpdateControl(shell, () => locale);
    const createItem = (id: keyof ReturnType<typeof getMenuTexts>, onClick: () => void): MenuItem => ({
        id,
        label: getMenuTexts()[id],
        isVisible: id !== 'update',
        isEnabled: true,
        onClick,
    });
    // The item refers to itself, which works because the callback runs only on a click, after the
    // constant is set.
    const checkForUpdates = createItem('checkForUpdates', () => void updates.runManualUpdateCheck(checkForUpdates, window));
    const keyboardShortcuts = createItem('keyboardShortcuts', () => window.send(DESKTOP_EVENTS.KEYBOARD_SHORTCUTS_PAGE));
    // The items go into the shell's own array and are changed in place later: here for labels and
    // sign-in, in the update control by their `id`.
    menu.push(
        keyboardShortcuts,
        createItem('reload', () => void window.reload()),
        checkForUpdates,
        createItem('update', updates.installDownloadedUpdate),
        createItem('learnMore', () => openOutside(MENU_HELP_URLS.LEARN_MORE)),
        createItem('documentation', () => openOutside(MENU_HELP_URLS.DOCUMENTATION)),
        createItem('communityDiscussions', () => openOutside(MENU_HELP_URLS.COMMUNITY_DISCUSSIONS)),
        createItem('searchIssues', () => openOutside(MENU_HELP_URLS.SEARCH_ISSUES)),
        createItem('quit', shell.quit),
    );

    const downloads = createDownloadQueue(shell.downloads);
    const {handle} = shell;
    handle(DESKTOP_EVENTS.DOWNLOAD, (payload) => {
        const download = readDownload(payload);
        if (download) {
            downloads.enqueueDownloadItem({win: window, url: download.url, options: {filename: download.filename}});
        }
    });
    // In front, not only open: what comes in behind other windows has not been seen.
    handle(DESKTOP_EVENTS.REQUEST_VISIBILITY, () => window.isVisible() && window.hasFocus());
    handle(DESKTOP_EVENTS.REQUEST_FOCUS_APP, () => void window.show());
    // The token is forgotten as it is handed out, so a second request gets undefined.
    handle(DESKTOP_EVENTS.REQUEST_HAND_OVER_TOKEN, () => {
        const token = handOverToken;
        handOverToken = undefined;
        return token;
    });
    // The page names no path: it gets the one file that the user has handed over, once.
    handle(DESKTOP_EVENTS.REQUEST_SHARED_FILE, () => {
        const address = sharedFile;
        sharedFile = undefined;
        return address && readSharedFile(address);
    });
    handle(DESKTOP_EVENTS.SESSION_UPDATED, (isSignedIn) => {
        // The payload is unchecked, so nothing but a literal `true` shows the item.
        keyboardShortcuts.isVisible = isSignedIn === true;
    });
    handle(DESKTOP_EVENTS.REQUEST_DEVICE_ID, shell.getMachineID);
    handle(DESKTOP_EVENTS.CHECK_LOCATION_PERMISSION, async () => {
        const permission = await shell.getLocationPermission();
        // An answer outside the three known ones counts as not yet decided.
        return LOCATIONS.includes(permission) ? permission : 'prompt';
    });
    handle(DESKTOP_EVENTS.SILENT_UPDATE, () => void updates.updateSilently());
    handle(DESKTOP_EVENTS.START_UPDATE, updates.installDownloadedUpdate);
    handle(DESKTOP_EVENTS.LOCALE_UPDATED, (code) => {
        // An unsupported code leaves both the locale and the labels as they were.
        if (typeof code !== 'string' || !isSupportedLocale(code)) {
            return;
        }
        locale = code;
        const texts: Partial<Record<string, string>> = getMenuTexts(code);
        menu.forEach((item) => {
            // An item whose `id` has no text keeps its label.
            item.label = texts[item.id] ?? item.label;
        });
    });
    window.onFocusChange((hasFocus) => window.send(hasFocus ? DESKTOP_EVENTS.FOCUS : DESKTOP_EVENTS.BLUR));

    await window.load(APP_ORIGIN);
    // No `await` stands between this line and the check below, so a link is opened either here or
    // by the listener, not by both.
    hasLoaded = true;
    if (pendingDeepLink) {
        await openPendingDeepLink();
    }

    // Not awaited, as it lasts as long as a download may; it catches a failed check itself.
    void updates.checkQuietly();
    setInterval(() => void updates.checkQuietly(), UPDATE_INTERVAL);
}
