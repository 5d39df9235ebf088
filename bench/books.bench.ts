/*
 * Measures what a very large account costs, on two signed-in pages that show the same report. One
 * change of an expense reaches both, and the work that it causes in the large account is set
 * against that in the small one. Then the small page closes, and the large one opens report after
 * report to show whether its memory grows. Both parts use the same page, so the second starts from
 * what the first has left loaded.
 */
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {settleReport} from '../service/books';
import {largeReportID} from '../service/seed/largeBooks';
import {people} from '../service/seed/people';
import {setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {readMemory, waitUntilQuiet, watchWork} from './paint';

const client = setUpClient({seed: 'large'});

/** Ilse and Tomas both see it; of the large company, he sees nothing. */
const SHARED_REPORT_ID = '4200000000000002';
const ROW = '[data-testid="report-expense"]';

/** Pins it for a moment, so that its row stands in sight. */
async function openReport(page: Page, reportID: string) {
    const pin = (isPinned: boolean) =>
        client.service.world.change((change) => change.mergeOwn(people.ilse?.accountID ?? 0, `report_${reportID}`, {isPinned}));
    // Rows that are already on the page get a mark, since they would otherwise end the wait for
    // the new report's rows at once.
    await page.evaluate((row) => document.querySelectorAll(row).forEach((element) => element.setAttribute('data-seen', '')), ROW);
    pin(true);
    await page.locator(`[data-report-id="${reportID}"]`).click();
    await page.locator(`${ROW}:not([data-seen])`).first().waitFor();
    pin(false);
}

async function signInToReport(name: string) {
    const page = await client.signInElsewhere(`${name}@harborandpine.studio`);
    await page.locator('[data-report-id]').first().waitFor({timeout: 120_000});
    // The account's own loading has to end before the report is opened, and the report's before
    // anything is measured.
    await waitUntilQuiet(page);
    await page.goto(new URL(`/r/${SHARED_REPORT_ID}`, page.url()).href);
    await page.locator(ROW).first().waitFor({timeout: 120_000});
    await waitUntilQuiet(page);
    return page;
}

test('an account with 10,000 expenses', async ({task}) => {
    const [full, small] = [await signInToReport('ilse'), await signInToReport('tomas')];

    let changes = 0;
    const workOnChange = async (page: Page) => {
        const readWork = await watchWork(page);
        return async () => {
            const before = await readWork();
            changes += 1;
            // The counter is shared by both measures, so no merchant comes twice. The full stop
            // matters too: hasText looks for a part of the text, and "Locksmith 1" would also be
            // found in "Locksmith 10.".
            const merchant = `Locksmith ${changes}.`;
            client.service.world.change((change) => {
                change.merge(`transactions_${SHARED_REPORT_ID}03`, {merchant});
                settleReport({service: client.service, change}, SHARED_REPORT_ID);
            });
            // Both pages have to show the change, whichever is measured, or the other would still
            // be at it when its own turn reads its starting value.
            await Promise.all([full, small].map((each) => each.locator(ROW, {hasText: merchant}).waitFor()));
            await page.waitForTimeout(200);
            return (await readWork()) - before;
        };
    };
    const work = await alternate(9, {full: await workOnChange(full), small: await workOnChange(small)});
    note({task}, {what: 'Take in a changed expense among 10,000, against among 100', value: work.full, against: work.small, aim: 1.5});
    await small.close();

    const open = async (first: number, last: number) => {
        for (let position = first; position <= last; position += 1) {
            await openReport(full, largeReportID(position));
        }
        await waitUntilQuiet(full);
        return readMemory(full);
    };
    // The first five reports load what any report needs, and that is the base. Positions 6 to 55
    // are the 50 more.
    const few = await open(1, 5);
    const many = await open(6, 55);
    note({task}, {what: 'Memory after opening 50 more reports, against before', value: many, against: few, aim: 1.2, unit: 'MB'});
});
