import {createRequire} from 'node:module';
import type {AxeResults, RunOptions} from 'axe-core';
import type {Page} from 'playwright-core';

declare global {
    interface Window {
        axe: {run: (options: RunOptions) => Promise<AxeResults>};
    }
}

const axeFile = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Readies every document of a window for `findViolations`. Call it before the window opens an address. */
export const installAxe = (page: Pick<Page, 'addInitScript'>) => page.addInitScript({path: axeFile});

/** What keeps somebody with a screen reader, a keyboard or weak eyes from using what the window shows. */
export const findViolations = (page: Page, {shouldCompareNames = false} = {}) =>
    page.evaluate(async (enabled) => {
        // A text that fades in has its colour only at the end
        const still = new CSSStyleSheet();
        still.replaceSync('* {transition: none !important}');
        document.adoptedStyleSheets.push(still);
        const {violations} = await window.axe.run({
            runOnly: ['wcag2a', 'wcag2aa', 'wcag21aa'],
            rules: {'label-content-name-mismatch': {enabled}},
            resultTypes: ['violations'],
            iframes: false,
        });
        document.adoptedStyleSheets = document.adoptedStyleSheets.filter((sheet) => sheet !== still);
        return violations.flatMap(({id, nodes}) => nodes.map(({html, any}) => `${id}: ${html.slice(0, 200)} ${any[0]?.message ?? ''}`));
    }, shouldCompareNames);
