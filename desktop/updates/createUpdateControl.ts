/*
 * Runs update checks in three ways: quietly, silently with an installation at the end, and by hand
 * with a message box. They share one updater and a few flags, and the listener for finished
 * downloads reads those flags to choose between telling the page and installing at once. The
 * version it stores is what allows an installation.
 */
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import type {Locale} from '@src/languages/locales';
import {log} from '../log';
import type {DesktopShell, MenuItem, MessageBox, ShellWindow} from '../shell/types';

/** Loaded with the first box: the texts are large, and most starts need none. */
async function describeResult(
    locale: Locale,
    result: 'available' | 'error' | 'notAvailable',
    isSilentUpdating: boolean,
): Promise<MessageBox> {
    const [{IntlStore}, {translate}] = await Promise.all([import('@src/languages/IntlStore'), import('@src/languages/translate')]);
    await IntlStore.load(locale);
    if (result === 'available') {
        return {
            type: 'info',
            title: translate(locale, 'checkForUpdatesModal.available.title'),
            detail: translate(locale, 'checkForUpdatesModal.available.message', {isSilentUpdating}),
            button: translate(locale, 'checkForUpdatesModal.available.soundsGood'),
        };
    }
    // Both remaining results share one button text: 'error' takes its title and message from its
    // own keys but the button from `notAvailable`.
    return {
        type: result === 'error' ? 'error' : 'info',
        title: translate(locale, `checkForUpdatesModal.${result}.title`),
        detail: translate(locale, `checkForUpdatesModal.${result}.message`),
        button: translate(locale, 'checkForUpdatesModal.notAvailable.okay'),
    };
}

/** Keeps the client up to date: checks, says what it found, and installs when it may. */
export function createUpdateControl(
    shell: Pick<DesktopShell, 'updater' | 'menu' | 'window' | 'showMessageBox'>,
    getLocale: () => Locale | undefined,
) {
    const {updater, menu} = shell;
    // While this is true, a finished download is installed instead of announced.
    let isSilentUpdating = false;
    let isManualUpdateCheckRunning = false;
    let downloadedUpdateVersion: string | undefined;

    // Looks the item up at each call, because the menu is filled only after this control has been
    // created.
    const findItem = (id: string) => menu.find((item) => item.id === id);

    // Does nothing until a download has been reported, so the menu and the pages may call it at
    // any time.
    function installDownloadedUpdate() {
        if (downloadedUpdateVersion) {
            updater.quitAndInstall();
        }
    }

    updater.onDownloaded((version) => {
        // Must be set before the branch below, since `installDownloadedUpdate` does nothing
        // without it.
        downloadedUpdateVersion = version;
        const [update, checkForUpdates] = [findItem('update'), findItem('checkForUpdates')];
        if (update) {
            update.isVisible = true;
        }
        if (checkForUpdates) {
            checkForUpdates.isVisible = false;
        }
        // A user with the window open is told and decides; with the window closed, or during a
        // silent update, the client restarts right away.
        if (shell.window.isVisible() && !isSilentUpdating) {
            shell.window.send(DESKTOP_EVENTS.UPDATE_DOWNLOADED, version);
        } else {
            installDownloadedUpdate();
        }
    });

    /** Looks for a newer version in the background; a failure waits for the next time. */
    async function checkQuietly() {
        try {
            // The download is awaited inside the `try` too, so that one which breaks off is logged
            // like a failed check.
            await (
                await updater.check()
            ).download;
        } catch (error) {
            log.hmmm('[Updates] The check failed', {error: error instanceof Error ? error.message : String(error)});
        }
    }

    return {
        installDownloadedUpdate,
        checkQuietly,

        /** Installs the next version without asking: at once when it is there, else when it has arrived. */
        async updateSilently() {
            // Set before the check, so that the listener already sees it when the download
            // arrives. `checkQuietly` waits for that download, and only then is the flag taken
            // back.
            isSilentUpdating = true;
            if (downloadedUpdateVersion) {
                installDownloadedUpdate();
                return;
            }
            await checkQuietly();
            isSilentUpdating = false;
        },

        /** The check that somebody asks for: it says what came of it. */
        async runManualUpdateCheck(menuItem?: MenuItem, window?: ShellWindow) {
            if (isManualUpdateCheckRunning) {
                return;
            }
            isManualUpdateCheckRunning = true;
            if (menuItem) {
                menuItem.isEnabled = false;
            }
            try {
                // A failed check becomes a value here, so that the code below can still show a box
                // for it. A download that fails later goes to the outer `catch` and is only
                // logged.
                const result = await updater.check().catch((error: unknown) => {
                    isSilentUpdating = false;
                    return {error, download: undefined};
                });
                const locale = getLocale();
                // Without a window or a known locale no box appears, and the download is not
                // waited for.
                if (window && locale) {
                    // A download decides first. Otherwise the mere presence of the `error` key
                    // marks a failure, whatever was thrown.
                    const kind = (result.download && 'available') || ('error' in result ? 'error' : 'notAvailable');
                    // The texts are awaited but the box is not, so an open box does not hold up
                    // the wait for the download.
                    void shell.showMessageBox(await describeResult(locale, kind, isSilentUpdating));
                    await result.download;
                }
            } catch (error) {
                log.hmmm('[Updates] The update did not arrive', {error: error instanceof Error ? error.message : String(error)});
            } finally {
                // Runs on every way out; otherwise the item would stay disabled and later checks
                // would return at once.
                isSilentUpdating = false;
                isManualUpdateCheckRunning = false;
                if (menuItem) {
                    menuItem.isEnabled = true;
                }
            }
        },
    };
}
