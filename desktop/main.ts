import path from 'node:path';
import BUILD_ENV from '@src/constants/BUILD_ENV';
import packageInfo from '../package.json' with {type: 'json'};
import {startLocalService} from './localService';
import {log, sendLogTo} from './log';
import {readServiceURL} from './readServiceURL';
import {startPageServer} from './shell/pageServer';
import {registerLinks} from './shell/registerLinks';
import {startDesktopProcess} from './startDesktopProcess';
import {createUpdater} from './updates/createUpdater';

/** The start script takes this as the wish to be started again, as the version that waits. */
const RESTART_CODE = 75;
/** A browser keeps what belongs to an origin, and the port is part of it. */
const BROWSER_PORT = 4172;

const root = path.resolve(import.meta.dirname, '..');
const dataFolder = path.resolve(process.env.TALLIVO_DATA ?? path.join(root, '.data'));
const pagesFolder = process.env.CLIENT_PAGES ?? path.join(root, 'dist/client');

/** Closes the window first once there is one, so that the browser can put its files in order. */
let quit = (): void => process.exit();
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    process.once(signal, () => {
        // Also while an update waits for the user's leave to restart
        process.exitCode = 0;
        quit();
    });
}
// The start script is gone.
process.once('disconnect', () => quit());

const {SERVICE_URL} = process.env;
const service = SERVICE_URL
    ? Promise.resolve().then(() => readServiceURL(SERVICE_URL))
    : startLocalService(path.join(root, 'service/main.ts'), path.join(dataFolder, 'service'));
service.then(sendLogTo, (error: unknown) => {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
});

/** Where the client can be opened in a browser when there is no window for it. */
async function servePagesOnly(reason: string) {
    const options = {directory: pagesFolder, serviceURL: service};
    const pages = await startPageServer({...options, port: BROWSER_PORT}).catch(() => startPageServer(options));
    await service;
    console.log(`${reason} Open New Tallivo in a browser: ${pages.url}`);
}

async function openWindow(browserPath: string) {
    // Takes its time to load, while the service already starts.
    const {createBrowserShell} = await import('./shell/browser/createBrowserShell');
    const shell = await createBrowserShell({
        browserPath,
        browserSwitches: process.env.BROWSER_SWITCHES?.split(' ').filter(Boolean) ?? [],
        pagesFolder,
        serviceURL: service,
        dataFolder,
        downloadsFolder: process.env.DOWNLOADS_FOLDER,
        updater: createUpdater({
            feedURL: BUILD_ENV.UPDATE_FEED_URL,
            publicKey: BUILD_ENV.UPDATE_PUBLIC_KEY,
            currentVersion: packageInfo.version,
            folder: path.join(dataFolder, 'updates'),
            restart: () => {
                process.exitCode = RESTART_CODE;
                shell.quit();
            },
        }),
        // The start script holds the place of the one running instance, and passes on what later starts are given.
        onOpenLink: (listener) => void process.on('message', (link) => listener(String(link))),
    });
    quit = shell.end;
    await startDesktopProcess(shell);
    console.log('New Tallivo is open. Close its window to end it.');
    registerLinks([process.execPath, path.join(root, 'scripts/start.mjs')], path.join(root, 'src/assets/logo/app-icon.svg'));
}

const hasDisplay = process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);
if (hasDisplay && process.env.BROWSER_PATH) {
    openWindow(process.env.BROWSER_PATH).catch((error: unknown) => {
        log.alert('[Desktop] The window did not open', {error: error instanceof Error ? error.message : String(error)});
        process.exitCode = 1;
        process.exit();
    });
} else {
    await servePagesOnly('There is no display here.');
}
