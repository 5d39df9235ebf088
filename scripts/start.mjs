/** `npm start`: the client in its own window, with the local service behind it. A link of the client may follow, or a file to share. */
import {spawn} from 'node:child_process';
import {existsSync} from 'node:fs';
import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {installUpdate} from './installUpdate.mjs';
import {BUILDS, ensureBrowser, ensureBuild, ensurePackages, ROOT} from './setup.mjs';
import {claimInstance} from './singleInstance.mjs';

/** The desktop process ends with it when it wants to be started again as a newer version. */
const RESTART_CODE = 75;

const dataFolder = path.resolve(process.env.TALLIVO_DATA ?? path.join(ROOT, '.data'));
const [given = ''] = process.argv.slice(2);
// npm runs its scripts in the project's folder, and notes the one that the user stands in.
const givenPath = path.resolve(process.env.INIT_CWD ?? '', given);
// Any web page can link to the client. Such a link must name no file, however much it looks like a path.
const isFile = given && !/^new-tallivo:/i.test(given) && existsSync(givenPath);
const link = isFile ? pathToFileURL(givenPath).href : given;
const waitingLinks = link ? [link] : [];

process.on('uncaughtException', (error) => {
    console.error(error.code === 'ENOSPC' ? `New Tallivo needs room on the disk of ${dataFolder}, which is full.` : error);
    process.exit(1);
});

const state = {desktop: undefined};
const leave = await claimInstance(dataFolder, link, (laterLink) => {
    if (state.desktop) {
        state.desktop.send(laterLink);
    } else {
        waitingLinks.push(laterLink);
    }
});
if (!leave) {
    console.log('New Tallivo is already open.');
    process.exit();
}

installUpdate(ROOT, path.join(dataFolder, 'updates'));
// Whoever names the folder of a build has prepared the rest too; tests do, beside others that use the same packages.
if (!process.env.CLIENT_PAGES) {
    ensurePackages();
    ensureBuild('production');
}
const browser = ensureBrowser();

const start = (parameters, options) => {
    state.desktop = spawn(process.execPath, parameters, {cwd: ROOT, ...options});
    return state.desktop;
};
for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => state.desktop.kill(signal));
}
start(['--import', 'tsx', 'desktop/main.ts'], {
    stdio: ['inherit', 'inherit', 'inherit', 'ipc'],
    env: {CLIENT_PAGES: BUILDS.production, ENVIRONMENT: 'production', ...process.env, BROWSER_PATH: browser},
}).on('exit', (code) => {
    if (code !== RESTART_CODE) {
        process.exit(code ?? 0);
    }
    // The new version brings its own start script, which takes this one's place.
    leave();
    start(['scripts/start.mjs'], {stdio: 'inherit'}).on('exit', (nextCode) => process.exit(nextCode ?? 0));
});
waitingLinks.forEach((waitingLink) => state.desktop.send(waitingLink));
