// @vitest-environment node
import {execFileSync} from 'node:child_process';
import {generateKeyPairSync} from 'node:crypto';
import {existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {createServer} from 'node:http';
import type {Server} from 'node:http';
import type {AddressInfo} from 'node:net';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {afterEach, beforeAll, beforeEach, describe, expect, it, vi} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import type {MenuItem, MessageBox, ShellWindow, Updater} from '../shell/types';
import {createUpdateControl} from './createUpdateControl';
import {createUpdater} from './createUpdater';
import {createManifest, isNewerVersion} from './manifest';
import type {Manifest} from './manifest';

// A missing part counts as zero, so "9.2.61-1" becomes 9, 2, 61, 1 and beats 9, 2, 61, 0, while
// "1.0" equals "1.0.0" and is not newer. Comparing as text would put "9.10.0" below "9.9.9"; as
// numbers, 10 beats 9.
it.each([
    ['9.2.61-1', '9.2.61', true],
    ['9.10.0', '9.9.9', true],
    ['1.0', '1.0.0', false],
    ['1.0.0', '1.0.1', false],
])('version %s against %s', (version, than, isNewer) => {
    expect(isNewerVersion(version, than)).toBe(isNewer);
});

describe('the updater', () => {
    const {privateKey, publicKey} = generateKeyPairSync('ed25519');
    let folder: string;
    let archive: Buffer;
    let manifest: Manifest;
    let server: Server;
    let updater: Updater;
    const onDownloaded = vi.fn<(version: string) => void>();

    /** Makes a version that needs a package. */
    function pack(helper: object) {
        const source = path.join(folder, 'source');
        // The entry under the empty name describes the root package. It also becomes package.json,
        // because `npm ci` refuses a lock file that disagrees with it.
        const packages = {'': {dependencies: {helper: 'file:desktop'}}, desktop: {}, 'node_modules/helper': helper};
        writeFileSync(path.join(source, 'package.json'), JSON.stringify(packages['']));
        writeFileSync(path.join(source, 'package-lock.json'), JSON.stringify({lockfileVersion: 3, packages}));
        archive = execFileSync('tar', ['-cz', '.'], {cwd: source});
        // The manifest signs the archive's hash, so it has to be made after the archive and again
        // whenever that changes.
        manifest = createManifest('2.0.0', 'new.tar.gz', archive, privateKey);
    }

    beforeEach(async () => {
        folder = mkdtempSync(path.join(tmpdir(), 'updates-'));
        const source = path.join(folder, 'source');
        mkdirSync(path.join(source, 'desktop'), {recursive: true});
        writeFileSync(path.join(source, 'desktop/main.ts'), 'version two');
        // A link to a folder inside the archive lets `npm ci` succeed without a registry.
        pack({resolved: 'desktop', link: true});
        // Both variables are read at each request, so a test may replace them after the server and
        // the updater were made. Any path but the feed's gets the archive, whatever its name.
        server = createServer(({url}, response) => response.end(url === '/feed.json' ? JSON.stringify(manifest) : archive));
        // Port 0 lets the system pick a free one, which is known only once the server listens; the
        // feed's address below depends on it.
        await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
        onDownloaded.mockClear();
        updater = createUpdater({
            feedURL: `http://127.0.0.1:${(server.address() as AddressInfo).port}/feed.json`,
            publicKey: publicKey.export({format: 'der', type: 'spki'}).toString('base64'),
            currentVersion: '1.0.0',
            folder: path.join(folder, 'updates'),
            restart: () => {},
        });
        updater.onDownloaded(onDownloaded);
    });
    afterEach(() => server.close());

    it('fetches a signed version once, and the next start puts it in place of the old one', async () => {
        // Both checks read the feed. The first to have its answer records 2.0.0 as the latest
        // before anything else can run, so the other finds nothing newer and is given the same
        // download.
        const checks = await Promise.all([updater.check(), updater.check()]);
        await Promise.all(checks.map(async ({download}) => download));
        // Listeners are called before the download's promise resolves, so no further waiting is
        // needed here.
        expect(onDownloaded.mock.calls).toEqual([['2.0.0']]);

        const application = path.join(folder, 'application');
        mkdirSync(path.join(application, 'desktop'), {recursive: true});
        writeFileSync(path.join(application, 'desktop/old.ts'), 'version one');
        writeFileSync(path.join(application, '.env.local'), 'kept');
        const script = pathToFileURL(path.resolve(import.meta.dirname, '../../scripts/installUpdate.mjs')).href;
        // With `-e` there is no script path in `process.argv`: the arguments follow directly after
        // the executable, hence the slice from 1.
        const install = `import {installUpdate} from '${script}'; installUpdate(...process.argv.slice(1))`;
        execFileSync(process.execPath, ['--input-type=module', '-e', install, application, path.join(folder, 'updates')]);
        expect(readFileSync(path.join(application, 'desktop/main.ts'), 'utf8')).toBe('version two');
        // The archive holds no node_modules. This file is reached through the link that `npm ci`
        // made while unpacking, which must still lead to the desktop folder after the move.
        expect(readFileSync(path.join(application, 'node_modules/helper/main.ts'), 'utf8')).toBe('version two');
        expect(existsSync(path.join(application, 'desktop/old.ts'))).toBe(false);
        expect(existsSync(path.join(application, '.env.local'))).toBe(true);
        expect(readdirSync(path.join(folder, 'updates'))).toEqual([]);
    });

    it('offers no version whose packages can not be had, so that the one before still starts', async () => {
        // npm inherits this environment, and without retries it gives up on the unreachable
        // address at once.
        vi.stubEnv('npm_config_fetch_retries', '0');
        // Packing signs the new archive too, so signature and hash pass and only the installation
        // of packages can fail.
        pack({version: '1.0.0', resolved: 'http://127.0.0.1:9/helper.tgz'});
        await expect(updater.check().then(({download}) => download)).rejects.toThrow(/npm/);
        expect(readdirSync(path.join(folder, 'updates'))).toEqual([]);
        vi.unstubAllEnvs();
    });

    // The first two fail at the signature, which covers version and hash, so `check` itself
    // rejects. An exchanged archive leaves the manifest valid and is noticed only when the
    // download compares hashes. Chaining the download onto the check catches both cases.
    it.each<[string, () => void]>([
        ['whose version was changed', () => (manifest.version = '3.0.0')],
        ['signed by somebody else', () => (manifest = createManifest('2.0.0', 'a', archive, generateKeyPairSync('ed25519').privateKey))],
        ['whose archive was exchanged', () => (archive = Buffer.from('something else'))],
    ])('refuses an update %s', async (_name, tamper) => {
        tamper();
        await expect(updater.check().then(({download}) => download)).rejects.toThrow(/sign/);
        expect(onDownloaded).not.toHaveBeenCalled();
        expect(existsSync(path.join(folder, 'updates/next'))).toBe(false);
    });
});

describe('the control of updates', () => {
    const item = (id: string, isVisible: boolean): MenuItem => ({id, label: id, isVisible, isEnabled: true, onClick: () => {}});
    const quitAndInstall = vi.fn<() => void>();
    const check = vi.fn<Updater['check']>();
    const send = vi.fn<ShellWindow['send']>();
    const showMessageBox = vi.fn<(box: MessageBox) => Promise<void>>(async () => {});
    let isVisible: boolean;
    let menu: MenuItem[];
    let announce: (version: string) => void;
    let window: ShellWindow;
    let control: ReturnType<typeof createUpdateControl>;

    beforeAll(() => IntlStore.load('en'));

    beforeEach(() => {
        // This forgets calls but keeps implementations, so a test that depends on the answer of
        // `check` sets its own.
        vi.clearAllMocks();
        isVisible = true;
        menu = [item('update', false), item('checkForUpdates', true)];
        // The window asks the variable at each call, so a test can hide it midway.
        window = {send, isVisible: () => isVisible} as unknown as ShellWindow;
        // Keeps the control's listener, so that a test can play the updater and announce a version
        // itself.
        const updater = {check, quitAndInstall, onDownloaded: (listener: typeof announce) => void (announce = listener)};
        control = createUpdateControl({updater, menu, showMessageBox, window}, () => 'en');
    });

    it('offers a version while the window is open, and installs it at once while it is not', () => {
        announce('2.0.0');
        expect(send.mock.calls).toEqual([['update-downloaded', '2.0.0']]);
        expect(menu.map((entry) => entry.isVisible)).toEqual([true, false]);
        expect(quitAndInstall).not.toHaveBeenCalled();
        isVisible = false;
        announce('2.0.1');
        expect(quitAndInstall).toHaveBeenCalledOnce();
        // Still the one call from before: the version announced to the hidden window was not sent.
        expect(send).toHaveBeenCalledOnce();
    });

    it('installs without a question when it was asked to', async () => {
        // Announces before the download resolves, in the same order as the real updater.
        check.mockImplementation(async () => ({download: Promise.resolve().then(() => announce('2.0.0'))}));
        await control.updateSilently();
        expect(quitAndInstall).toHaveBeenCalledOnce();
        // The window is visible here, so it is the silent request alone that prevents the offer.
        expect(send).not.toHaveBeenCalled();
    });

    it('runs one check of the menu at a time, until its download has ended', async () => {
        let finish = () => {};
        const download = new Promise<void>((resolve) => {
            finish = resolve;
        });
        check.mockResolvedValue({download});
        const [, entry] = menu;
        const first = control.runManualUpdateCheck(entry, window);
        // This has to return while the first check still waits for its download. If it waited as
        // well, `finish` would never be reached.
        await control.runManualUpdateCheck(entry, window);
        await vi.waitFor(() => expect(showMessageBox).toHaveBeenCalled());
        expect(entry?.isEnabled).toBe(false);
        finish();
        await first;
        expect(entry?.isEnabled).toBe(true);
        expect(check).toHaveBeenCalledOnce();
        expect(showMessageBox.mock.calls).toEqual([
            [expect.objectContaining({type: 'info', title: 'Update available', button: 'Sounds good'})],
        ]);
    });

    it.each([
        ['nothing newer', async () => ({}), {type: 'info', title: 'No update available'}],
        ['a failure', () => Promise.reject(new Error('offline')), {type: 'error', title: 'Update check failed'}],
    ])('says that a check found %s', async (_name, result, box) => {
        check.mockImplementation(result);
        // Without a menu entry there is nothing to disable, and the result must be shown all the
        // same.
        await control.runManualUpdateCheck(undefined, window);
        expect(showMessageBox).toHaveBeenCalledWith(expect.objectContaining(box));
    });
});
