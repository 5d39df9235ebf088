/** Brings a fresh machine to the point where the client can be built and shown. Needs nothing but Node. */
import {execFileSync, spawnSync} from 'node:child_process';
import {accessSync, constants, existsSync, mkdirSync, readdirSync, readFileSync, statfsSync, statSync, writeFileSync} from 'node:fs';
import path from 'node:path';

export const ROOT = path.resolve(import.meta.dirname, '..');

/** In bytes. Less holds no build. */
const LEAST_ROOM = 100_000_000;

const BROWSER_NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge', 'brave-browser'];
const BROWSER_PLACES = {
    linux: ['/usr/bin', '/usr/local/bin', '/snap/bin', '/opt/google/chrome'],
    darwin: [
        '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
        '/Applications/Chromium.app/Contents/MacOS/Chromium',
        '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
        '/Applications/Brave Browser.app/Contents/MacOS/Brave Browser',
    ],
    win32: ['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA']
        .flatMap((name) => (process.env[name] ? [process.env[name]] : []))
        .flatMap((folder) => [`${folder}\\Google\\Chrome\\Application\\chrome.exe`, `${folder}\\Microsoft\\Edge\\Application\\msedge.exe`]),
};

function isProgram(file) {
    try {
        accessSync(file, constants.X_OK);
        return statSync(file).isFile();
    } catch {
        return false;
    }
}

/** The Chromium-family browser that draws the client: from the setting BROWSER, from PATH, or from the usual places. */
function findBrowser() {
    if (process.env.BROWSER_PATH) {
        return process.env.BROWSER_PATH;
    }
    const places = BROWSER_PLACES[process.platform] ?? [];
    if (process.platform !== 'linux') {
        return places.find(isProgram);
    }
    const folders = [...(process.env.PATH ?? '').split(path.delimiter), ...places];
    return BROWSER_NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name))).find(isProgram);
}

/** Installs a program where the system's package manager does so without asking. */
function install(name) {
    if (process.platform !== 'linux' || process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) {
        return;
    }
    console.log(`No ${name} found; installing it with apt-get.`);
    const apt = (...args) =>
        spawnSync('apt-get', args, {stdio: 'inherit', env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'}}).status;
    if (apt('install', '-y', '--no-install-recommends', name) !== 0) {
        apt('update');
        apt('install', '-y', '--no-install-recommends', name);
    }
}

/** The tests of the window need a display; a machine without one gets one that nobody sees. */
export function ensureDisplay() {
    if (process.platform === 'linux' && !process.env.DISPLAY && spawnSync('Xvfb', ['-help']).error) {
        install('xvfb');
    }
}

/** Finds a browser, or installs one. */
export function ensureBrowser() {
    const found = findBrowser();
    if (found) {
        return found;
    }
    install('chromium');
    const installed = findBrowser();
    if (!installed) {
        console.error(
            'New Tallivo needs a Chromium-family browser to draw its window: install Chromium or Chrome, or name one in BROWSER_PATH.',
        );
        process.exit(1);
    }
    return installed;
}

/** On a full disk the tools themselves would end with a page about their own insides. Some disks don't say how large they are. */
function ensureRoom() {
    const {blocks, bavail, bsize} = statfsSync(ROOT);
    if (blocks > 0 && bavail * bsize < LEAST_ROOM) {
        console.error(`New Tallivo needs ${LEAST_ROOM / 1_000_000} MB of room on the disk of ${ROOT}, which is almost full.`);
        process.exit(1);
    }
}

function readPackages(lockFile) {
    const file = path.join(ROOT, lockFile);
    return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
}

/** Installs the packages unless those that are there are the ones that the lock file names. */
export function ensurePackages() {
    const installed = readPackages('node_modules/.package-lock.json');
    const wanted = Object.entries(readPackages('package-lock.json')).filter(([folder, {optional}]) => folder && !optional);
    if (wanted.every(([folder, {version}]) => installed[folder]?.version === version)) {
        return;
    }
    ensureRoom();
    console.log('Installing packages.');
    execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
        cwd: ROOT,
        stdio: 'inherit',
        shell: process.platform === 'win32',
    });
}

function newestChange(target) {
    const stat = statSync(target);
    if (!stat.isDirectory()) {
        return stat.mtimeMs;
    }
    return readdirSync(target).reduce((newest, name) => Math.max(newest, newestChange(path.join(target, name))), stat.mtimeMs);
}

const BUILD_SOURCES = ['commonkit', 'lodex', 'src', 'index.html', 'vite.config.ts', 'package-lock.json', '.env', '.env.local'];

/** What people run, and what the tests do: there a missing text throws, and the tools for testing are offered. */
export const BUILDS = {
    production: path.join(ROOT, 'dist/production'),
    development: path.join(ROOT, 'dist/client'),
};

/** Builds the client's pages when a source is newer than the last build. */
export function ensureBuild(environment) {
    const stamp = `${BUILDS[environment]}.built`;
    const sources = BUILD_SOURCES.map((name) => path.join(ROOT, name)).filter(existsSync);
    if (existsSync(stamp) && Math.max(...sources.map(newestChange)) < statSync(stamp).mtimeMs) {
        return;
    }
    ensureRoom();
    console.log('Building the client.');
    process.env.ENVIRONMENT = environment;
    run('vite', 'build', '--logLevel', 'warn', '--outDir', BUILDS[environment], '--emptyOutDir');
    mkdirSync(path.dirname(stamp), {recursive: true});
    writeFileSync(stamp, '');
}

/** Runs one of the project's own tools and ends this process when it fails. */
export function run(tool, ...args) {
    const {status} = spawnSync(process.execPath, [toolPath(tool), ...args], {cwd: ROOT, stdio: 'inherit'});
    if (status !== 0) {
        process.exit(status ?? 1);
    }
}

/** The script behind a command of an installed package. */
export function toolPath(tool) {
    const folder = path.join(ROOT, 'node_modules', {tsc: 'typescript'}[tool] ?? tool);
    const {bin} = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8'));
    return path.join(folder, typeof bin === 'string' ? bin : bin[tool]);
}
