/**
 * `npm run bench`: how fast the client is, against something fixed in the same run.
 * `npm run bench -- store lists` measures only these.
 */
import {spawnSync} from 'node:child_process';
import {ensureBrowser, ensureBuild, ensurePackages, ROOT, toolPath} from './setup.mjs';

ensurePackages();
process.env.BROWSER_PATH = ensureBrowser();
ensureBuild('development');

const subjects = process.argv.slice(2).map((subject) => `bench/${subject}`);
const {status} = spawnSync(process.execPath, [toolPath('vitest'), 'run', '--config', 'bench/vitest.config.ts', ...subjects], {
    cwd: ROOT,
    stdio: 'inherit',
});
process.exit(status ?? 1);
