/*
 * Takes expense reports through their life in a real browser: submitting, holding, approving,
 * rejecting, paying, searching, moving and deleting. Several people may be signed in side by side,
 * and changes from elsewhere come through a TestClient that talks to the service without a page.
 * The helpers find buttons, rows and headers on whichever screen lies on top, and the tests wait
 * for these or poll, since pages follow the service with a delay. Outcomes are checked on the page
 * and often in the service's world as well, which a page may run ahead of.
 */
import type {Locator, Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {expenseOf, expensesOf, reportOf, violationsOf} from '../../../service/books';
import {newID} from '../../../service/chats/chats';
import {TestClient} from '../../../service/TestClient';
import {getTab, NARROW, setUpClient} from '../harness';

const client = setUpClient();

const loginOf = (name: string) => `${name}@harborandpine.studio`;
const ZOFIAS_CHAT = '4100000000000001';
/**
 * IDs in the test data build on one another: a report's ID with two digits more is an expense of
 * it, such as 01, and a further digit leads to that expense's thread or action.
 */
const [CLIENT_VISIT, OFFICE_MOVE] = ['4200000000000001', '4200000000000002'];

/**
 * The last match is taken because a pane or dialog that opens over a screen can hold a button of
 * the same name, further on in the document. Exactness applies to strings; a regular expression
 * decides for itself.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).last();
/**
 * Screens that are hidden may stay in the document, and their rows must not be counted.
 */
const rows = (page: Page) => page.getByTestId('report-expense').filter({visible: true});
const expense = (page: Page, merchant: string) => rows(page).getByRole('button', {name: merchant});
const header = (page: Page) => page.getByTestId('money-header').last();
/**
 * Loads the page anew instead of moving within the app, so state held only in memory is gone
 * afterwards. The path needs its leading slash, or it would be resolved against the current one.
 */
const visit = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);
/**
 * Reads what the service holds, not what the page shows; the two can differ until a command has
 * arrived.
 */
const stored = (reportID: string) => reportOf(client.service.world, reportID);

/**
 * Opens a menu and clicks the entries in order, so that a later entry may lie in the submenu that
 * the one before it opens.
 */
async function choose(page: Page, menu: string, ...entries: string[]) {
    await button(page, menu).click();
    for (const entry of entries) {
        await page.getByRole('menuitem', {name: entry, exact: true}).click();
    }
}

test('a report is submitted, approved without its held expense, and paid', async () => {
    const sender = await TestClient.signIn(client.service, loginOf('zofia'));
    // Amounts are in cents: 400 + 1200 + 2000 make the $36.00 offered below, and without the held
    // 1200 the $24.00.
    for (const [merchant, amount] of [
        ['Tram', 400],
        ['Paper mill', 1200],
        ['Lunch', 2000],
    ] as const) {
        await sender.send('RequestMoney', {
            transactionID: newID(),
            merchant,
            amount,
            currency: 'USD',
            created: new Date().toISOString().slice(0, 10),
            category: 'Office supplies',
            tag: 'Norrland',
            chatReportID: ZOFIAS_CHAT,
        });
    }
    // The sender never names a report. The service puts the expenses on one and notes it on the
    // chat, so it can be read once they have been sent.
    const reportID = stored(ZOFIAS_CHAT)?.iouReportID ?? '';
    const open = async (name: string) => {
        // Everyone gets a page of their own, so that Zofia's stays open and shows what the others
        // do.
        const page = await client.signInElsewhere(loginOf(name));
        await visit(page, `/r/${reportID}`);
        return page;
    };

    const zofia = await open('zofia');
    await button(zofia, 'Submit').click();
    await header(zofia)
        .getByText(/Waiting for Tomás.* to approve/)
        .waitFor();

    const tomas = await open('tomas');
    await tomas.getByTestId('announcements').getByText('Waiting for you to approve expenses.').waitFor();
    await expense(tomas, 'Paper mill').click();
    // The position is left open, as it depends on how the three expenses are sorted.
    await header(tomas)
        .getByText(/^\d of 3$/)
        .waitFor();
    await choose(tomas, 'More', 'Hold');
    await button(tomas, 'Got it').click();
    await tomas.getByText("Explain why you're holding this expense.").waitFor();
    // Sent without a reason first, to see that it is refused. The same form then takes the reason.
    await button(tomas, 'Hold expense').click();
    await tomas.getByText('This field is required').waitFor();
    await tomas.getByRole('textbox', {name: 'Reason'}).fill('Which project?');
    await tomas.keyboard.press('Enter');
    await button(tomas, 'Remove hold').waitFor();
    await button(tomas, 'Back').click();
    await button(tomas, 'Approve').click();
    await button(tomas, 'Approve $36.00').waitFor();
    await button(tomas, 'Approve only $24.00').click();
    // Zofia's page has not been reloaded: the held expense leaves her report there too, which
    // takes three rows to two.
    await expect.poll(() => rows(zofia).count()).toBe(2);

    // Tomás's approval is not the last one. Ilse has to approve as well before she is offered to
    // pay.
    const ilse = await open('ilse');
    await button(ilse, 'Approve').click();
    await button(ilse, 'Pay $24.00').waitFor();
    await button(ilse, 'Pay $24.00').click();
    await header(zofia).getByText('Paid', {exact: true}).waitFor();
    // Totals are stored in cents with the sign reversed, so 400 + 2000 become -2400.
    expect(stored(reportID)).toMatchObject({statusNum: 4, total: -2400});
});

test('a rejected expense comes back to its submitter, who says when the reason is gone', async () => {
    const ticket = `${CLIENT_VISIT}01`;
    const open = async (name: string) => {
        const page = await client.signInElsewhere(loginOf(name));
        await visit(page, `/r/${ticket}5`);
        return page;
    };
    const approver = await open('ilse');
    await choose(approver, 'More', 'Reject');
    await button(approver, 'Got it').click();
    await approver.getByRole('textbox', {name: 'Rejection reason'}).fill('Not our client');
    await approver.keyboard.press('Enter');
    // The report is looked up through the expense at each poll, so the check follows the expense
    // if the rejection puts it on another report.
    await expect.poll(() => stored(expenseOf(client.service.world, ticket)?.reportID ?? '')?.statusNum).toBe(0);

    const submitter = await open('zofia');
    await button(submitter, 'Mark as resolved').click();
    await button(submitter, 'Mark as resolved').waitFor({state: 'detached'});
    const violations = () => violationsOf(client.service.world, ticket).map(({name}) => name);
    // The button goes from the page first; the poll waits until the service has dropped the
    // violation too.
    await expect.poll(violations).not.toContain('autoReportedRejectedExpense');
});

test('whoever holds what they owe to a friend hears nothing of rejecting it, which they cannot', async () => {
    const ilse = await TestClient.signIn(client.service, loginOf('ilse'));
    const lunch = {transactionID: newID(), amount: 1200, currency: 'USD', created: '2026-12-04', merchant: 'Lunch'};
    await ilse.send('RequestMoney', {...lunch, payerEmail: loginOf('zofia')});
    const page = await client.signIn(loginOf('zofia'));
    // Read afresh at each call, as the expense changes in the service when it is held.
    const readExpense = () => expenseOf(client.service.world, lunch.transactionID);
    await visit(page, `/r/${readExpense()?.reportID}`);
    // No "Got it" is clicked between the menu and the reason, unlike in the tests above. If the
    // explanation came up here, the test would not get through to the reason.
    await choose(page, 'More', 'Hold');
    await page.getByRole('textbox', {name: 'Reason'}).fill('I had none');
    await page.keyboard.press('Enter');
    await expect.poll(() => readExpense()?.comment?.hold).toBeTruthy();
});

test('a report of a search is sorted, stepped through, talked about, saved and handed on', async () => {
    // Gives one expense a long amount that could wrap: 455357 hundredths are shown as 4,553.57. It
    // is set before signing in, so that the page loads it from the start.
    client.service.world.change((change) => change.merge(`transactions_${CLIENT_VISIT}03`, {currency: 'NOK', taxAmount: -455_357}));
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await page
        .getByTestId('SearchSidebar')
        .getByRole('link', {name: /^Approve/})
        .click();
    // Waiting for the second of these buttons makes sure that two reports were found, which the
    // steps between them below need.
    await page.getByRole('button', {name: 'Show expenses'}).nth(1).waitFor();
    await page.getByTestId('SearchPage').getByText('October client visit', {exact: true}).click();
    await expect.poll(() => rows(page).count()).toBe(8);
    // A range yields a rectangle for each line its text is broken into, so an amount that wraps
    // gives more than 1. The function runs inside the page and can use nothing from around it.
    const countLines = (cell: Element) => {
        const range = document.createRange();
        range.selectNodeContents(cell);
        return range.getClientRects().length;
    };
    expect(await rows(page).getByText('4,553.57').evaluate(countLines), 'an amount stands on one line').toBe(1);
    // Which of the two reports comes first is not assumed. From "1 of 2" the way leads by Next and
    // back by Previous, from "2 of 2" the other way round.
    const isFirst =
        (await header(page)
            .getByText(/^\d of 2$/)
            .textContent()) === '1 of 2';
    await button(page, isFirst ? 'Next' : 'Previous').click();
    await expect.poll(() => page.url()).not.toContain(`r/${CLIENT_VISIT}`);
    await button(page, isFirst ? 'Previous' : 'Next').click();
    await expect.poll(() => page.url()).toContain(`r/${CLIENT_VISIT}`);
    await button(page, 'Sort by Amount').click();
    await expect.poll(() => rows(page).first().textContent()).toContain('Hotel Aurora');

    // The arrows must follow the order that was just chosen, which makes Hotel Aurora 1 of 8 and
    // the next expense the one of $612.40.
    await expense(page, 'Hotel Aurora').click();
    await header(page).getByText('1 of 8').waitFor();
    await button(page, 'Next').click();
    await header(page).getByText('2 of 8').waitFor();
    await expect.poll(() => header(page).getByRole('heading').textContent()).toContain('$612.40');
    await button(page, 'Back').click();
    // The message below goes into the last textbox, which could still be the pane's while that is
    // closing.
    await page.getByRole('dialog', {name: 'Side pane'}).waitFor({state: 'detached'});

    await page.getByRole('textbox').last().fill('Looks right to me');
    await page.keyboard.press('Enter');
    await page.getByTestId('money-report-list').getByText('Looks right to me').waitFor();

    // The first word is the ending of the file, and the rest are the menu entries that lead to it.
    for (const [ending, ...entries] of [
        ['.csv', 'Export', 'Basic export'],
        ['.pdf', 'Download as PDF'],
    ]) {
        // The wait begins together with the clicks, because a download that started before anyone
        // listened would be missed.
        const [download] = await Promise.all([page.waitForEvent('download'), choose(page, 'More', ...entries)]);
        expect(download.suggestedFilename()).toContain(ending);
    }

    await choose(page, 'More', 'Export', 'All Data - report level');
    await button(page, 'Got it').click();
    // This export brings no file to the browser, so the service's answer in the journal is checked
    // instead.
    await expect.poll(() => client.service.journal.of('QueueExportSearchWithTemplate')[0]?.jsonCode).toBe(200);

    await choose(page, 'More', 'Change approver');
    await page.getByRole('dialog', {name: 'Side pane'}).getByRole('button', {name: 'Next'}).click();
    await page.getByRole('textbox', {name: 'Name, email, or phone number'}).fill('Priya');
    await page.getByText('Priya Raman').last().click();
    await button(page, 'Save').click();
    await expect.poll(() => stored(CLIENT_VISIT)?.managerID).toBe(5107);
    await header(page)
        .getByText(/Waiting for Priya/)
        .waitFor();

    // One step back leaves for the search, despite the steps between reports and expenses before
    // it.
    await button(page, 'Back').click();
    await page.getByTestId('SearchMoneyRequestReportPage').waitFor({state: 'hidden'});
});

/**
 * Goes by way of the search, so that the report is opened as something found and Back has a search
 * to return to.
 */
async function openFoundReport(page: Page, name: string) {
    await getTab(page, 'Reports').click();
    await page
        .getByTestId('SearchSidebar')
        .getByRole('link', {name: /^Reports/})
        .click();
    await page.getByTestId('SearchPage').getByText(name, {exact: true}).first().click();
}

test('an expense that is found has no arrows to those of a report that was left for a chat', async () => {
    const page = await client.signIn();
    await visit(page, `/r/${CLIENT_VISIT}`);
    await expense(page, 'Hotel Aurora').click();
    // By now the page knows a list of eight expenses to step through, which must not cling to the
    // expense that is found later.
    await header(page).getByText(/of 8$/).waitFor();
    await visit(page, `/r/${ZOFIAS_CHAT}`);
    await getTab(page, 'Reports').click();
    await page.getByTestId('SearchPage').getByText('Bergen Locks').first().click();
    // The header must be there before the arrows are counted, or a count of zero would prove
    // nothing.
    await header(page).getByText('$132.00 expense').waitFor();
    expect(await header(page).getByRole('button', {name: 'Next'}).count()).toBe(0);
});

test('the arrows of an expense pass over one that is deleted meanwhile', async () => {
    const page = await client.signIn();
    await visit(page, `/r/${OFFICE_MOVE}`);
    await expense(page, 'Box & Tape').click();
    await header(page).getByText('2 of 3').waitFor();
    const elsewhere = await TestClient.signIn(client.service, loginOf('ilse'));
    await elsewhere.send('DeleteMoneyRequest', {transactionID: `${OFFICE_MOVE}03`, reportActionID: `${OFFICE_MOVE}031`});
    // The open expense was the second of three and is now the last of two, so Next stays but is
    // disabled.
    await header(page).getByText('2 of 2').waitFor();
    expect(await header(page).getByRole('button', {name: 'Next'}).isDisabled()).toBe(true);
});

test('an expense that is added to a report of a search leaves one step back to the search', async () => {
    const page = await client.signIn();
    await openFoundReport(page, 'Design fair in Kraków');
    await rows(page).first().waitFor();
    await choose(page, 'More', 'Add expense', 'Create expense');
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    await pane.getByRole('textbox', {name: 'Amount'}).fill('12');
    await page.keyboard.press('Enter');
    // The name of this button may go on after "Merchant", so just its beginning is matched.
    await button(page, /^Merchant/).click();
    await pane.getByRole('textbox', {name: 'Merchant'}).fill('Kiosk');
    await page.keyboard.press('Enter');
    await button(page, 'Create $12.00 expense').click();
    await pane.waitFor({state: 'detached'});
    await rows(page).getByText('Kiosk').waitFor();
    await button(page, 'Back').click();
    // A single Back has to reach the search. If the steps of creating the expense had stayed in
    // the history, it would end on one of them.
    await expect.poll(() => new URL(page.url()).pathname).toBe('/search');
});

test('expenses that were picked and moved are no longer picked on their new report', async () => {
    const page = await client.signIn();
    await visit(page, `/r/${OFFICE_MOVE}`);
    await page.getByRole('checkbox', {name: 'Bergen Locks'}).click();
    await choose(page, '1 selected', 'Move expense');
    await page.getByRole('dialog', {name: 'Side pane'}).getByText('Design fair in Kraków').click();
    await openFoundReport(page, 'Design fair in Kraków');
    // isChecked waits for the checkbox, so false means that the expense has arrived and is not
    // picked, rather than that it is absent.
    expect(await rows(page).getByRole('checkbox', {name: 'Bergen Locks'}).isChecked()).toBe(false);
});

test('selected expenses are held together in a narrow window, and a deleted report gives its expenses back', async () => {
    const page = await client.signIn(undefined, NARROW);
    await visit(page, `/r/${OFFICE_MOVE}`);
    await page.getByRole('checkbox', {name: 'Bergen Locks'}).click();
    await choose(page, '1 selected', 'Hold');
    await page.getByRole('textbox', {name: 'Reason'}).fill('Not ours');
    await page.keyboard.press('Enter');
    // One expense was picked, yet the header speaks of all, so the other two have to be on hold in
    // the test data already.
    await header(page)
        .getByText(/All expenses were put on hold/)
        .waitFor();

    // Noted before the deletion, since afterwards the report can no longer be asked for its
    // expenses.
    const transactionIDs = expensesOf(client.service.world, OFFICE_MOVE).map(({transactionID}) => transactionID);
    await choose(page, 'More', 'Delete');
    await page.getByText('Are you sure that you want to delete this report?').waitFor();
    await button(page, 'Delete').click();
    await expect.poll(() => stored(OFFICE_MOVE)).toBeUndefined();
    // A reportID of "0" means that an expense is on no report. The comparison also fixes the
    // number of expenses at three.
    await expect
        .poll(() => transactionIDs.map((id) => client.service.record(loginOf('ilse'), `transactions_${id}`)))
        .toMatchObject([{reportID: '0'}, {reportID: '0'}, {reportID: '0'}]);
    await expect.poll(() => page.url()).not.toContain(OFFICE_MOVE);
});

test('a deleted report gives way to its chat before the service has heard of its end', async () => {
    const page = await client.signIn();
    await visit(page, `/r/${OFFICE_MOVE}`);
    // With the command held back, the page has to leave the report on its own account. The answer
    // is released after the check, so that no request is left hanging.
    const release = client.service.faults.hold('DeleteAppReport');
    await choose(page, 'More', 'Delete');
    await button(page, 'Delete').click();
    await expect.poll(() => page.url()).toContain('4100000000000005');
    release();
});

test('an expense that is deleted while it is open leads back to its report, with what was typed', async () => {
    const page = await client.signIn();
    const missing: string[] = [];
    // Collects the address of whatever is answered with 404. The list must be empty at the end:
    // the page may not ask for things that are gone.
    page.on('response', (response) => missing.push(...(response.status() === 404 ? [response.url()] : [])));
    await visit(page, `/r/${OFFICE_MOVE}`);
    await expense(page, 'Nordic Van Rental').click();
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    await pane.getByRole('textbox').fill('Was this for the studio?');

    const otherWindow = await TestClient.signIn(client.service, loginOf('ilse'));
    await otherWindow.send('DeleteMoneyRequest', {transactionID: `${OFFICE_MOVE}01`});
    await page.getByText('This expense is no longer available.').waitFor();
    await pane.waitFor({state: 'detached'});
    // What was typed but not sent moves from the closed pane to the composer of the report.
    await expect.poll(() => page.getByRole('textbox').last().inputValue()).toBe('Was this for the studio?');

    // The only expense that is left is read and written as part of the report, once its own thread is closed, whatever else is open
    await client.open();
    await expense(page, 'Bergen Locks').click();
    const comment = pane.getByRole('textbox');
    await comment.fill('Ask the landlord');
    // Of three expenses one was deleted and one now leaves, so the open one remains. A report with
    // a single expense shows no rows, hence the count of zero.
    await otherWindow.send('ChangeTransactionsReport', {transactionList: `${OFFICE_MOVE}02`, reportID: '0'});
    await expect.poll(() => rows(page).count()).toBe(0);
    // Typed key by key and not filled in, as fill would replace the text and hide that the field
    // had lost it when the report changed.
    await comment.pressSequentially(' for a key');
    expect(await comment.inputValue()).toBe('Ask the landlord for a key');
    await button(page, 'Back').click();
    await pane.waitFor({state: 'detached'});
    // The second draft is added below the first, which was still waiting in the composer, instead
    // of replacing it.
    await expect.poll(() => page.getByRole('textbox').last().inputValue()).toBe('Was this for the studio?\nAsk the landlord for a key');
    expect(missing).toEqual([]);
});

test('a window that is enlarged three times shows the whole of what the keys lead to', async () => {
    // Enlarging divides the room that a page has: a window of 1290 by 780 leaves 430 by 260 at
    // three times, and one of 1366 by 650 leaves 683 by 325 at twice.
    const page = await client.signIn(undefined, {width: 430, height: 260});
    // Polls until exactly one element matches and has the focus; without the focus the list is
    // empty and cannot equal [true].
    const expectWhole = (reached: Locator) =>
        expect
            .poll(() =>
                reached.and(page.locator(':focus')).evaluateAll((elements) =>
                    elements.map((element) => {
                        const {left, top, bottom} = element.getBoundingClientRect();
                        // Asks what lies 4 pixels inside the upper and the lower edge. Something
                        // that covers the element is found in its place, and a point outside the
                        // window gives null, so both count as not whole.
                        return [top + 4, bottom - 4].every((y) => element.contains(document.elementFromPoint(left + 40, y)));
                    }),
                ),
            )
            .toEqual([true]);

    await visit(page, `/r/${OFFICE_MOVE}`);
    await page.getByRole('region', {name: 'Office move'}).focus();
    await page.keyboard.press('End');
    await page.getByRole('article').last().focus();
    await expectWhole(page.getByRole('article', {name: 'Hold on two expenses'}));

    await visit(page, '/search?q=type:expense-report');
    await page.getByRole('group', {name: /^Workshop in Lund/}).focus();
    // The names follow the order of the list, one ArrowDown apart, starting from the row that was
    // focused.
    for (const name of [/^Ngozi Adeyemi owes/, /^Client days/, /^Office move/]) {
        await page.keyboard.press('ArrowDown');
        await expectWhole(page.getByRole('group', {name}));
    }
    await page.keyboard.press('ArrowDown');
    // The shortcut is pressed from further down the list, where the search field could be out of
    // view.
    await page.keyboard.press('Control+k');
    await expectWhole(page.getByRole('combobox', {name: 'Search'}));

    // Enlarged twice, a small screen has room for the composer from the start
    await page.setViewportSize({width: 683, height: 325});
    await visit(page, `/r/${OFFICE_MOVE}`);
    // Nothing is focused by hand here: the composer has to take the keyboard when the report
    // opens, or the check fails.
    await expectWhole(page.getByRole('textbox', {name: 'Write something...'}));
});
