/** `npm run browser -- chats`: the browser tests whose path holds this word, against the client as its sources are now. */
import {ensureBrowser, ensureBuild, ensureDisplay, ensurePackages, run} from './setup.mjs';

ensurePackages();
process.env.BROWSER_PATH = ensureBrowser();
ensureDisplay();
ensureBuild('development');
run('vitest', 'run', '--project', 'browser', ...process.argv.slice(2));
