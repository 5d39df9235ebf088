import {test} from 'vitest';
import type {Page} from 'playwright-core';
import {expenseOf, reportOf} from '../service/books';
import {getTab, setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {timeToPaint} from './paint';

const client = setUpClient();

const MODEL = '4200000000000002';
const PER_REPORT = 20;

/** Drafts of 20 expenses each, all with one merchant. */
function addExpenses(merchant: string, count: number) {
    const {world} = client.service;
    const [report, expense] = [reportOf(world, MODEL), expenseOf(world, `${MODEL}03`)];
    world.change((change) => {
        for (let position = 0; position < count; position += 1) {
            const reportID = `77${count}0${Math.floor(position / PER_REPORT)}`;
            const transactionID = `78${count}0${position}`;
            if (position % PER_REPORT === 0) {
                change.set(`report_${reportID}`, {...report, reportID, transactionCount: PER_REPORT});
            }
            change.set(`transactions_${transactionID}`, {...expense, transactionID, reportID, merchant, receipt: undefined});
        }
    });
}

async function show(page: Page, query: string, merchant: string) {
    await page.getByTestId('SearchPage').getByRole('combobox', {name: 'Search'}).fill(query);
    return timeToPaint(page, {from: 'keydown', selector: '.result-row', text: merchant}, () => page.keyboard.press('Enter'));
}

async function openReports() {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await page.locator('.result-row').first().waitFor();
    return page;
}

test('the first rows of a search', async ({task}) => {
    addExpenses('Few', 100);
    addExpenses('Many', 10_000);
    const page = await openReports();
    let round = 0;
    const find = (merchant: string) => async () => {
        round += 1;
        // A query that was not asked before has no results in the store.
        const time = await show(page, `merchant:${merchant} amount<${100_000 + round}`, merchant);
        const waited = await page.evaluate(() => {
            const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
            const request = entries.findLast(({name}) => name.includes('/Search'));
            performance.clearResourceTimings();
            return request ? request.responseStart - request.requestStart : 0;
        });
        return time - waited;
    };
    await page.evaluate(() => performance.clearResourceTimings());
    const {many, few} = await alternate(5, {many: find('Many'), few: find('Few')});
    note({task}, {what: 'From Enter to the first of 10,000 results, against 100', value: many, against: few, aim: 2});
});
