/*
 * Measures a search with few and with many results: the time from Enter to the first rows, the
 * work of scrolling loaded rows against a bare list, and the time to tick a row. Expenses go into
 * the service's world before the client signs in. `show` asks one query, and `showAll` builds on
 * it to load every row, which scrolling and ticking rely on. Scrolling is judged by the page's
 * work and not by time passed, as its steps wait for frames anyway.
 */
import {test} from 'vitest';
import type {Page} from 'playwright-core';
import {expenseOf, reportOf} from '../service/books';
import {getTab, setUpClient} from '../tests/browser/harness';
import {alternate, median, note} from './figures';
import {timeToPaint, watchWork} from './paint';

const client = setUpClient();

const MODEL = '4200000000000002';
const PER_REPORT = 20;

/** Drafts of 20 expenses each, all with one merchant. */
function addExpenses(merchant: string, count: number) {
    const {world} = client.service;
    const [report, expense] = [reportOf(world, MODEL), expenseOf(world, `${MODEL}03`)];
    world.change((change) => {
        for (let position = 0; position < count; position += 1) {
            // With a count of 100, position 25 becomes expense 78100025 in report 7710001. The
            // count within the IDs keeps the sets of different size from overwriting each other.
            const reportID = `77${count}0${Math.floor(position / PER_REPORT)}`;
            const transactionID = `78${count}0${position}`;
            // The first of every 20 brings the report along. Its count is fixed at 20, so `count`
            // should be a multiple of that.
            if (position % PER_REPORT === 0) {
                change.set(`report_${reportID}`, {...report, reportID, transactionCount: PER_REPORT});
            }
            change.set(`transactions_${transactionID}`, {...expense, transactionID, reportID, merchant, receipt: undefined});
        }
    });
}

async function show(page: Page, query: string, merchant: string) {
    await page.getByTestId('SearchPage').getByRole('combobox', {name: 'Search'}).fill(query);
    // Typing is over before the clock starts. Rows left from the last search would end the wait if
    // they showed the same merchant, so timed searches have to take turns between merchants.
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
        // The wait for the service is taken out: 300 ms until painted, of which 220 lie between
        // sending the request and the start of its answer, count as 80. Without a request, nothing
        // is taken off.
        const waited = await page.evaluate(() => {
            const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
            const request = entries.findLast(({name}) => name.includes('/Search'));
            performance.clearResourceTimings();
            return request ? request.responseStart - request.requestStart : 0;
        });
        return time - waited;
    };
    // The browser keeps a limited number of these entries, and those from signing in could leave
    // no room for the search's own.
    await page.evaluate(() => performance.clearResourceTimings());
    const {many, few} = await alternate(5, {many: find('Many'), few: find('Few')});
    note({task}, {what: 'From Enter to the first of 10,000 results, against 100', value: many, against: few, aim: 2});
});

const LIST = '[data-testid=SearchPage] .flat-list';

/** Fetches page after page until the last row is there. */
async function showAll(page: Page, merchant: string, count: number) {
    await show(page, `merchant:${merchant}`, merchant);
    // Each poll scrolls to the end of what is loaded, which brings the next page, until the row
    // numbered `last` is drawn. Rows count from 1, so that number is the total.
    await page.waitForFunction(
        ({selector, last}) => {
            const list = document.querySelector(selector);
            list?.scrollTo(0, list.scrollHeight);
            return list?.querySelector(`[data-row="${last}"] .result-row`);
        },
        {selector: LIST, last: count},
        {polling: 100, timeout: 200_000},
    );
    await page.locator(LIST).evaluate((list) => list.scrollTo(0, 0));
    await page.locator(`${LIST} [data-row="1"]`).waitFor();
}

/** Lays a list over the results that has copies of one of their rows, and does nothing but put them in and take them out. */
function addBareList(list: HTMLElement | SVGElement, count: number) {
    // Runs in the page, so it can use only its arguments and the page's own objects, not constants
    // of the module.
    const model = list.querySelector('.result-row') as HTMLElement;
    const {top, left, width, height} = list.getBoundingClientRect();
    const [bare, content, step] = [document.createElement('div'), document.createElement('div'), model.offsetHeight];
    bare.id = 'bare';
    bare.style.cssText = `position: fixed; overflow: auto; top: ${top}px; left: ${left}px; width: ${width}px; height: ${height}px`;
    content.style.cssText = `position: relative; height: ${count * step}px`;
    let next = 0;
    bare.addEventListener('scroll', () => {
        // At a height of 600, rows of 50 and a scroll position of 100, rows 0 to 13 are put in, as
        // 14 * 50 reaches 700. The loop below lets 600 / 50 + 2 = 14 stay. Rows taken out never
        // come back, so the list works downwards only.
        for (; next * step < bare.scrollTop + height; next += 1) {
            const row = content.appendChild(model.cloneNode(true) as HTMLElement);
            row.style.cssText = `position: absolute; width: 100%; top: ${next * step}px`;
        }
        while (content.childElementCount > height / step + 2) {
            content.firstElementChild?.remove();
        }
    });
    bare.append(content);
    document.body.append(bare);
}

async function scroll(list: HTMLElement | SVGElement) {
    for (let step = 0; step < 100; step += 1) {
        list.scrollTop += 100;
        // A frame between the steps lets each one be drawn; without it, the page could take all
        // 100 as one jump.
        await new Promise(requestAnimationFrame);
    }
}

async function tick(page: Page) {
    const boxes = page.locator(LIST).getByRole('checkbox');
    const times: number[] = [];
    // The first tick also brings the selection's button, and each row is ticked once only.
    await boxes.first().click();
    // The box at place 1 is the second one ticked, so the answer to wait for is `2 selected`, and
    // so on up to 10.
    for (let place = 1; place < 10; place += 1) {
        const wait = {from: 'click', selector: '[data-testid=SearchPage] [role=button]', text: `${place + 1} selected`} as const;
        times.push(await timeToPaint(page, wait, () => boxes.nth(place).click()));
    }
    return median(times);
}

test('2,000 loaded rows', async ({task}) => {
    addExpenses('Few', 20);
    addExpenses('Many', 2000);
    const page = await openReports();
    await showAll(page, 'Many', 2000);

    const readWork = await watchWork(page);
    const workOf = async (selector: string) => {
        const before = await readWork();
        await page.locator(selector).evaluate(scroll);
        return (await readWork()) - before;
    };
    const work = await alternate(3, {
        results: () => workOf(LIST),
        bare: async () => {
            await page.locator(LIST).evaluate(addBareList, 2000);
            const time = await workOf('#bare');
            // Left in place, it would share its id with the next turn's list, and the locator
            // would find two.
            await page.locator('#bare').evaluate((bare) => bare.remove());
            return time;
        },
    });
    note({task}, {what: 'Scroll 2,000 loaded results, against bare elements', value: work.results, against: work.bare, aim: 2});

    const tickAmong = (merchant: string, count: number) => async () => {
        await showAll(page, merchant, count);
        return tick(page);
    };
    const {few, many} = await alternate(2, {few: tickAmong('Few', 20), many: tickAmong('Many', 2000)});
    note({task}, {what: 'Tick one result of 2,000, against one of 20', value: many, against: few, aim: 1.5});
});
