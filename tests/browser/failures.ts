import path from 'node:path';
import type {BrowserContext} from 'playwright-core';

/** What the windows of a failed test showed last is kept here; with TRACES=1 also all that they did, for Playwright's trace viewer. */
const FOLDER = path.resolve(import.meta.dirname, '../../dist/failures');

export async function startTrace(context: BrowserContext) {
    if (process.env.TRACES) {
        await context.tracing.start({screenshots: true, snapshots: true});
    }
}

export async function keepFailure(test: string, contexts: BrowserContext[]) {
    const name = test.replace(/\W+/g, '-');
    for (const [person, context] of contexts.entries()) {
        for (const [index, page] of context.pages().entries()) {
            const file = path.join(FOLDER, `${name}-${person + 1}-${index + 1}.png`);
            await page.screenshot({path: file, timeout: 10_000}).catch(() => console.log(`${file} could not be taken.`));
        }
        if (process.env.TRACES) {
            await context.tracing.stop({path: path.join(FOLDER, `${name}-${person + 1}.zip`)});
        }
    }
}
