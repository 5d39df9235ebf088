import {spawn} from 'node:child_process';
import path from 'node:path';
import {openBrowserWindow} from './shell/browserWindow';
import {startPageServer} from './shell/pageServer';

const ROOT = path.resolve(import.meta.dirname, '..');
const DATA = process.env.TALLIVO_DATA ?? path.join(ROOT, '.data');

/** Starts the local service as a process of its own and waits until it listens. */
async function startLocalService(): Promise<string> {
    const service = spawn(
        process.execPath,
        [...process.execArgv, path.join(ROOT, 'service/main.ts'), '--data', path.join(DATA, 'service')],
        {
            stdio: ['ignore', 'pipe', 'inherit'],
        },
    );
    process.on('exit', () => service.kill());
    return new Promise((resolve, reject) => {
        service.once('exit', (code) => reject(new Error(`The local service ended with code ${code}`)));
        service.stdout.on('data', (chunk: Buffer) => {
            process.stdout.write(chunk);
            const address = /http:\/\/127\.0\.0\.1:\d+/.exec(chunk.toString())?.[0];
            if (address) {
                resolve(address);
            }
        });
    });
}

const serviceURL = process.env.SERVICE_URL ?? (await startLocalService());
const pages = await startPageServer({directory: path.join(ROOT, 'dist/client'), serviceURL});

const hasDisplay = process.platform !== 'linux' || Boolean(process.env.DISPLAY ?? process.env.WAYLAND_DISPLAY);
if (!hasDisplay || !process.env.BROWSER_PATH) {
    console.log(`There is no display here. Open New Tallivo in a browser: ${pages.url}`);
} else {
    const {browser} = await openBrowserWindow({
        browserPath: process.env.BROWSER_PATH,
        profileFolder: path.join(DATA, 'window'),
        pagePort: pages.port,
    });
    console.log('New Tallivo is open. Close its window to end it.');
    browser.once('disconnected', () => process.exit(0));
}
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => process.exit(0));
}
