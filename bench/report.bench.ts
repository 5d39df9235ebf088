/*
 * Times opening a report of 1,000 expenses and one of ten, by turns on the same page. Both are
 * filled up in the service's world before the client signs in, and their counts are checked first.
 * Each opening runs from the click on the report's entry until an expense row is painted that
 * wasn't on the page before.
 */
import {expect, test} from 'vitest';
import {expenseOf, reportOf, settleReport} from '../service/books';
import {setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {timeToPaint} from './paint';

const client = setUpClient();

const [SHORT, LONG] = ['4200000000000001', '4200000000000002'];
const ROW = '[data-testid="report-expense"]';

/** Copies a report's third expense with its entry. */
function addExpenses(reportID: string, count: number) {
    const {world} = client.service;
    const expense = expenseOf(world, `${reportID}03`);
    const entry = world.shared(`reportActions_${reportID}`)[`${reportID}031`] as {originalMessage: object};
    world.change((change) => {
        for (let position = 0; position < count; position += 1) {
            // For report 4200000000000001, position 0 gives expense 42000000000000011000 and entry
            // 420000000000000110001: the expense's ID with a 1 behind it, as with the copied pair.
            const transactionID = `${reportID}${1000 + position}`;
            const reportActionID = `${transactionID}1`;
            const originalMessage = {...entry.originalMessage, IOUTransactionID: transactionID};
            change.set(`transactions_${transactionID}`, {
                ...expense,
                transactionID,
                merchant: `Shop ${position}`,
                amount: -100 - position,
                receipt: undefined,
            });
            change.merge(`reportActions_${reportID}`, {
                [reportActionID]: {...entry, reportActionID, originalMessage, childReportID: undefined},
            });
        }
        settleReport({service: client.service, change}, reportID);
    });
}

test('a long report', async ({task}) => {
    addExpenses(SHORT, 2);
    addExpenses(LONG, 997);
    // The counts come out right only if the reports begin with eight and three expenses. Other
    // beginnings fail here and don't skew the comparison.
    expect([SHORT, LONG].map((reportID) => reportOf(client.service.world, reportID)?.transactionCount)).toEqual([10, 1000]);
    const page = await client.signIn();
    const open = (reportID: string) => async () => {
        // Marks the rows of the report that is still open. Without the mark they would match the
        // selector at once and end the wait too early.
        await page.evaluate((row) => document.querySelectorAll(row).forEach((element) => element.setAttribute('data-seen', '')), ROW);
        const time = await timeToPaint(page, {from: 'click', selector: `${ROW}:not([data-seen])`}, () =>
            page.locator(`[data-report-id="${reportID}"]`).click(),
        );
        // The service's answer is taken in before the next opening is timed.
        await page.waitForTimeout(1500);
        return time;
    };
    // The client starts on the long one, which is Ilse's own.
    const {long, short} = await alternate(5, {short: open(SHORT), long: open(LONG)});
    // A list that drew all 1,000 rows would fail here.
    expect(await page.locator(ROW).count()).toBeLessThan(200);
    note({task}, {what: 'Open a report of 1,000 expenses, against one of ten', value: long, against: short, aim: 2});
});
