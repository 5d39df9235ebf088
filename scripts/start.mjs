/** `npm start`: the client in its own window, with the local service behind it. */
import {spawn} from 'node:child_process';
import {ensureBrowser, ensureBuild, ensurePackages, ROOT, toolPath} from './setup.mjs';

ensurePackages();
const browser = ensureBrowser();
ensureBuild();

const child = spawn(process.execPath, [toolPath('tsx'), 'desktop/main.ts', ...process.argv.slice(2)], {
    cwd: ROOT,
    stdio: 'inherit',
    env: {...process.env, BROWSER_PATH: browser},
});
for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => child.kill(signal));
}
child.on('exit', (code) => process.exit(code ?? 0));
