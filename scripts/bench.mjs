/**
 * `npm run bench`: how fast the client is, against something fixed in the same run.
 * `npm run bench -- store lists` measures only these.
 */
import {BUILDS, ensureBrowser, ensureBuild, ensurePackages, run} from './setup.mjs';

ensurePackages();
process.env.BROWSER_PATH = ensureBrowser();
// As people have it, without what helps in development.
ensureBuild('production');
process.env.CLIENT_PAGES = BUILDS.production;

const subjects = process.argv.slice(2).map((subject) => `bench/${subject}`);
run('vitest', 'run', '--config', 'bench/vitest.config.ts', ...subjects);
