import {execFile} from 'node:child_process';
import {createHash, createPublicKey} from 'node:crypto';
import {existsSync} from 'node:fs';
import {mkdir, rename, rm, writeFile} from 'node:fs/promises';
import path from 'node:path';
import {promisify} from 'node:util';
import type {Updater} from '../shell/types';
import {isNewerVersion, readManifest} from './manifest';
import type {Manifest} from './manifest';

interface UpdaterOptions {
    /** Without one, there is never a newer version. */
    feedURL: string;
    /** Ed25519, the base64 text of its SPKI form. */
    publicKey: string;
    currentVersion: string;
    /** A version that is ready to take the place of this one lies here in "next". */
    folder: string;
    restart: () => void;
}

async function fetchChecked(url: string | URL): Promise<Response> {
    const response = await fetch(url, {cache: 'no-store'});
    if (!response.ok) {
        throw new Error(`The update server answered with status ${response.status}`);
    }
    return response;
}

/** Ends with this process, so that a later one never finds it still at work in the folder. */
async function installPackages(folder: string) {
    const options = {cwd: folder, shell: process.platform === 'win32'};
    const installing = promisify(execFile)('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], options);
    const stop = () => installing.child.kill();
    process.once('exit', stop);
    await installing.finally(() => process.off('exit', stop));
}

/** Fetches newer versions from a feed. Nothing is unpacked before its signature has been checked. */
export function createUpdater({feedURL, publicKey, currentVersion, folder, restart}: UpdaterOptions): Updater {
    const listeners = new Set<(version: string) => void>();
    let latest = {version: currentVersion, download: Promise.resolve()};

    async function download({version, url, sha512}: Manifest) {
        const archive = Buffer.from(await (await fetchChecked(new URL(url, feedURL))).arrayBuffer());
        if (createHash('sha512').update(archive).digest('hex') !== sha512) {
            throw new Error('The downloaded update is not the one that was signed');
        }
        const [file, unpacked, next] = ['next.tar.gz', 'unpacked', 'next'].map((name) => path.join(folder, name)) as [
            string,
            string,
            string,
        ];
        await rm(unpacked, {recursive: true, force: true});
        await mkdir(unpacked, {recursive: true});
        try {
            await writeFile(file, archive);
            await promisify(execFile)('tar', ['-xzf', file, '-C', unpacked]);
            if (existsSync(path.join(unpacked, 'package-lock.json'))) {
                // Now, while there is a network: the next start may have none.
                await installPackages(unpacked);
            }
            await rm(next, {recursive: true, force: true});
            // Only a version that is there as a whole gets this name.
            await rename(unpacked, next);
        } finally {
            // Half a version would only fill the disk.
            await Promise.all([file, unpacked].map((place) => rm(place, {recursive: true, force: true})));
        }
        listeners.forEach((listener) => listener(version));
    }

    return {
        async check() {
            if (!feedURL) {
                return {};
            }
            const key = createPublicKey({key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki'});
            const manifest = readManifest(await (await fetchChecked(feedURL)).json(), key);
            if (isNewerVersion(manifest.version, latest.version)) {
                const previous = latest;
                const started = {version: manifest.version, download: download(manifest)};
                latest = started;
                // The next check tries again.
                started.download.catch(() => {
                    latest = latest === started ? previous : latest;
                });
                return {download: started.download};
            }
            return latest.version === currentVersion ? {} : {download: latest.download};
        },
        onDownloaded: (listener) => void listeners.add(listener),
        quitAndInstall: restart,
    };
}
