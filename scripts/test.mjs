/** `npm test`: everything that must hold before a change lands. */
import {ensureBrowser, ensureBuild, ensureDisplay, ensurePackages, run} from './setup.mjs';

ensurePackages();
process.env.BROWSER_PATH = ensureBrowser();
ensureDisplay();

/**
 * Work must be synchronous: a promise would be timed only until it is returned. A step that throws
 * prints no time and ends the run, so later ones don't start. 1234 ms shows as 1.2 s.
 */
const step = (name, work) => {
    const start = performance.now();
    work();
    console.log(`${name}: ${((performance.now() - start) / 1000).toFixed(1)} s`);
};

step('Types', () => run('tsc', '--noEmit'));
step('Lint', () => run('oxlint', '--type-aware', '--report-unused-disable-directives-severity=error'));
step('Unused exports', () => run('knip'));
step('Format', () => run('oxfmt', '--check'));
step('Unit tests', () => run('vitest', 'run', '--project', 'unit*'));
step('Build', () => ensureBuild('development'));
step('Browser tests', () => run('vitest', 'run', '--project', 'browser'));
