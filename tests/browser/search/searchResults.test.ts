/*
 * Checks how the list of results behaves while it is worked on: selecting rows, approving, paying,
 * holding and deleting, paging, and refreshing after a change. Actions start in the page and are
 * confirmed on two sides, by the rows that remain and by the commands in the service's journal.
 * Faults that hold or refuse a command make the short time between a press and its answer long
 * enough to look at. Changes by others come in through the service's world or a second TestClient.
 * All tests use the same client object, and its faults must be set before the step they are meant
 * for.
 */
import fs from 'node:fs';
import {assert, expect, test} from 'vitest';
import type {Page} from 'playwright-core';
import {TestClient} from '../../../service/TestClient';
import {fieldsAt} from '../../../service/store/records';
import {getTab, NARROW, setUpClient} from '../harness';
import {getList, openChat, say} from '../reports/chatPage';

const client = setUpClient();

const getPage = (page: Page) => page.getByTestId('SearchPage');
/**
 * Rows marked inert are left out, so one that can no longer be used isn't counted or clicked, even
 * while it is still in the document.
 */
const getRows = (page: Page) => getPage(page).locator('.result-row:not([inert]) [role=group]');

const scrollToEnd = (page: Page) =>
    getPage(page)
        .locator('.flat-list')
        .evaluate((list) => list.scrollTo(0, list.scrollHeight));

/**
 * The link must be marked as current before the test goes on. Otherwise the next step might still
 * find the rows of the search before.
 */
async function openMenuSearch(page: Page, name: RegExp) {
    const link = page.getByTestId('SearchSidebar').getByRole('link', {name});
    await link.click();
    await link.and(page.locator('[aria-current]')).waitFor();
}

/**
 * Opens the button that tells how many are selected and clicks through the names in order. A
 * second name is an entry that the first one brings up, as with "Export" and then "Basic export".
 */
async function chooseForSelection(page: Page, ...names: string[]) {
    await getPage(page)
        .getByRole('button', {name: /selected$/})
        .click();
    for (const name of names) {
        await page.getByRole('menuitem', {name}).click();
    }
}

test('an approver approves reports together, pays them, and steps from report to report', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await getRows(page).first().waitFor();
    await openMenuSearch(page, /^Reports/);
    await getRows(page).first().press('ArrowRight');
    await page
        .getByTestId('announcements')
        .getByText(/^\d+ expenses?$/)
        .waitFor();
    await getRows(page).first().getByRole('button', {name: 'Hide expenses'}).waitFor();
    await openMenuSearch(page, /^Approve/);
    await getPage(page)
        .getByRole('button', {name: /^Approve$|^Review$/})
        .first()
        .waitFor();
    const waiting = await getRows(page).count();
    await getPage(page).getByRole('checkbox', {name: 'Select all'}).click();
    // With the answers to searches held back, the service can't deliver new results. The empty
    // view below therefore has to come from what the client itself knows about the approval.
    const release = client.service.faults.hold('Search');
    await chooseForSelection(page, 'Approve');
    await getPage(page).getByTestId('EmptySearchView').waitFor();
    expect(await page.getByTestId('SearchPageFooter').count(), 'the total of what has gone').toBe(0);
    release();
    // All the selected reports go out in a single command, whatever their number. The check that
    // more than one was waiting gives this its meaning.
    await expect.poll(() => client.service.journal.of('ApproveMoneyRequestOnSearch')).toHaveLength(1);
    await page.getByTestId('announcements').getByText('Done').waitFor();
    expect(waiting).toBeGreaterThan(1);

    await openMenuSearch(page, /^Pay/);
    const reports = getRows(page).filter({hasText: 'Approved'});
    await reports.nth(1).waitFor();
    const due = await reports.count();
    await reports.nth(0).getByRole('checkbox').click();
    await reports.nth(1).getByRole('checkbox').click();
    await chooseForSelection(page, 'Pay');
    await page.getByRole('menuitem', {name: /elsewhere|Mark as paid/i}).click();
    // The locator is evaluated anew each time, so the two paid reports drop out of the count as
    // soon as they stop matching "Approved". With five due, three would remain.
    await expect.poll(() => reports.count()).toBe(due - 2);

    await openMenuSearch(page, /^Reports/);
    await getRows(page).nth(5).waitFor();
    // A slow press is one too
    await getRows(page).first().click({delay: 600});
    await expect.poll(() => page.url()).toContain('/search/r/');
    const first = page.url();
    await page.getByRole('button', {name: 'Next'}).click();
    await expect.poll(() => page.url()).not.toBe(first);
});

test('expenses are ticked by keyboard, exported and held', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    const cafe = getRows(page).filter({hasText: 'Café Mirabel'}).first();
    await cafe.focus();
    await page.keyboard.press('Enter');
    await expect.poll(() => page.url()).toContain('/search/view/');
    await page.keyboard.press('Escape');
    // Closing the expense has to give the focus back to the very same row, since the Space that
    // follows ticks whatever is focused.
    await expect.poll(() => cafe.evaluate((row) => row === document.activeElement)).toBe(true);

    await page.keyboard.press('Space');
    await page.getByTestId('announcements').getByText('1 selected').waitFor();
    // Listening starts before the export is chosen. A download that began earlier than the wait
    // would be missed.
    const saved = page.waitForEvent('download');
    await chooseForSelection(page, 'Export', 'Basic export');
    const lines = fs
        .readFileSync(await (await saved).path(), 'utf8')
        .trim()
        .split('\r\n');
    // The first line holds the headings and is cut off. What is left must be exactly one line, for
    // the one ticked expense.
    expect(lines.slice(1)).toEqual([expect.stringContaining('Café Mirabel')]);

    await expect.poll(() => cafe.getByRole('checkbox').isChecked()).toBe(false);
    // Only the first attempt is refused. The second goes through with the same reason, which the
    // form must have kept.
    client.service.faults.fail({jsonCode: 400}, {command: 'HoldMoneyRequestOnSearch', times: 1});
    const reason = page.getByRole('textbox', {name: 'Reason'});
    await cafe.getByRole('checkbox').click();
    await chooseForSelection(page, 'Hold');
    await reason.fill('Who was there?');
    await page.getByRole('button', {name: /Hold expense/}).click();
    await getPage(page).getByText('something went wrong').waitFor();
    await cafe.getByRole('checkbox').click();
    await chooseForSelection(page, 'Hold');
    await expect.poll(() => reason.inputValue()).toBe('Who was there?');
    await page.getByRole('button', {name: /Hold expense/}).click();
    await cafe.getByText(/hold/).waitFor();
});

// Runs twice. The first value only completes the title, the second is the approval mode set on the
// policy, and the last two tell which search to open and which menu entries to choose.
test.each([
    ['approved', 'ADVANCED', /^Approve/, ['Approve']],
    ['paid', 'OPTIONAL', /^Pay/, ['Pay', 'Mark as paid']],
])('a report with something on hold stays behind while the others are %s together', async (_, approvalMode, list, steps) => {
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    // Put on hold by another person, and before the page signs in, so the approver meets the hold
    // as something already there.
    await ilse.send('HoldMoneyRequestOnSearch', {transactionIDList: '420000000000000101', comment: 'Which flight?'});
    client.service.world.change((change) => change.merge('policy_7A10C0FFEE0D1E01', {approvalMode}));
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await openMenuSearch(page, list);
    // At least two rows are needed, or nothing could leave while the held report stays.
    await getRows(page).nth(1).waitFor();
    await getPage(page).getByRole('checkbox', {name: 'Select all'}).click();
    await chooseForSelection(page, ...steps);
    await expect.poll(() => getRows(page).allInnerTexts()).toEqual([expect.stringContaining('October client visit')]);
});

/** Leaves "Try again" where the next page of results would be; the search works again from then on. */
async function failNextPage(page: Page) {
    await getTab(page, 'Reports').click();
    await getRows(page).first().waitFor();
    // No number of times is given, so every search is refused until mend() is called. It is set
    // after the first rows have arrived, so that only the page after them fails.
    const mend = client.service.faults.fail({jsonCode: 666}, {command: 'Search'});
    const retry = getPage(page).getByRole('button', {name: 'Try again'});
    // Scrolls again with each try, because the height of the list can change while it loads and
    // the old end is then no longer the end.
    await expect.poll(() => scrollToEnd(page).then(() => retry.isVisible())).toBe(true);
    mend();
    return retry;
}

test('a page that has failed is fetched again', async () => {
    const page = await client.signIn();
    const retry = await failNextPage(page);
    await retry.click();
    // Row 52 serves as the proof that the list has grown beyond its first page.
    await expect.poll(() => getPage(page).locator('[data-row="52"]').count()).toBe(1);
});

test('a page that has failed comes by itself once a change has refreshed the results', async () => {
    const page = await client.signIn();
    await failNextPage(page);
    const {world} = client.service;
    const isMeal = ([, record]: [string, unknown]) => fieldsAt(record).merchant === 'Café Mirabel';
    // An entry is a pair of key and record, and the key is what the merge needs. If no such record
    // exists, assert.fail() throws here, and the test doesn't go on with undefined.
    const [meal] = world.vault.entries('shared', 'transactions_').find(isMeal) ?? assert.fail();
    world.change((change) => change.merge(meal, {modifiedAmount: -4321}));
    // Waits only until the row is in the document, as it may lie below the part of the list that
    // is in view. "Try again" isn't pressed in this test.
    await getPage(page).locator('[data-row="52"]').waitFor({state: 'attached'});
});

test('what no longer fits a search leaves its results, be it changed by somebody or by the end of a day', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await getPage(page).getByRole('combobox', {name: 'Search'}).fill('status:draft category:"Client meals"');
    await page.keyboard.press('Enter');
    await expect.poll(() => getRows(page).allInnerTexts()).toEqual([expect.stringContaining('Bistro Wawel')]);
    const {journal, world} = client.service;
    const isMeal = ([, record]: [string, unknown]) => fieldsAt(record).merchant === 'Bistro Wawel';
    const [meal] = world.vault.entries('shared', 'transactions_').find(isMeal) ?? assert.fail();
    // The draft stays a draft, but the new category no longer fits "Client meals", so the only
    // result has to go.
    world.change((change) => change.merge(meal, {category: 'Lodging'}));
    await getPage(page).getByTestId('EmptySearchView').waitFor();

    const asked = journal.of('Search').length;
    // Sets the page's clock 86,400,000 milliseconds ahead, one full day. The clock alone tells the
    // client nothing, so the event imitates somebody returning to the window. It must cause
    // exactly one more search.
    await page.clock.setFixedTime(Date.now() + 24 * 60 * 60 * 1000);
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect.poll(() => journal.of('Search').length).toBe(asked + 1);
});

test('the columns of a table are named also once a narrow window has been widened', async () => {
    const jonas = await TestClient.signIn(client.service, 'jonas@harborandpine.studio');
    const task = {taskReportID: '901', parentReportID: '4100000000000002', parentReportActionID: '902', htmlTitle: 'Water the plants'};
    await jonas.send('CreateTask', {...task, assignee: 'ilse@harborandpine.studio'});
    const page = await client.signIn('ilse@harborandpine.studio', NARROW);
    // Built on the current address to keep the server and replace only path and query.
    await page.goto(new URL('/search?q=type:task', page.url()).href);
    await getRows(page).first().waitFor();
    // The window grows without a reload, so the headings must appear in a page that was first laid
    // out for a narrow one.
    await page.setViewportSize({width: 1280, height: 800});
    await expect.poll(() => getPage(page).getByText('Title', {exact: true}).count()).toBe(1);
});

test('a message leaves the unread ones once it has been read', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await getPage(page).getByRole('combobox', {name: 'Search'}).fill('type:chat is:unread');
    await page.keyboard.press('Enter');
    const message = getRows(page).filter({hasText: 'The taxi on the 14th'});
    await message.click();
    // The service has to hear that the message was read before the results are looked at again, as
    // they leave out only what is known as read.
    await expect.poll(() => client.service.journal.of('ReadNewestAction').length).toBeGreaterThan(0);
    await page.keyboard.press('Escape');
    await message.waitFor({state: 'detached'});
});

test('after an outage the next page comes also where the results were left before they had come anew', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await getRows(page).first().waitFor();
    await openChat(page);
    await client.context.setOffline(true);
    const notice = page.getByText(/You appear to be offline/).filter({visible: true});
    await notice.first().waitFor();
    await say(page, 'On my way');
    await getTab(page, 'Reports').click();
    await getRows(page).first().waitFor();

    // The results wait for what was written
    const release = client.service.faults.hold('AddComment');
    // The connection is back, but the comment is still held, and so is the refresh that waits for
    // it. That leaves time to move to the inbox before the results come anew.
    await client.context.setOffline(false);
    await expect.poll(() => notice.count()).toBe(0);
    await getTab(page, 'Inbox').click();
    await getList(page).waitFor();
    const getAsked = () => client.service.journal.of('Search').length;
    const before = getAsked();
    release();
    // The count is taken before release(), so exactly one refresh may follow the comment, even
    // though the results are out of sight.
    await expect.poll(getAsked).toBe(before + 1);
    await page.goBack();
    await getRows(page).first().waitFor();
    await scrollToEnd(page);
    await getPage(page).locator('[data-row="52"]').waitFor({state: 'attached'});
});

test('a report that is refused says so once among its expenses', async () => {
    const page = await client.signIn();
    // The refusal stays in force for the whole test, so nothing approves the report later and
    // removes the reason.
    client.service.faults.fail({jsonCode: 400}, {command: 'ApproveMoneyRequestOnSearch'});
    await getTab(page, 'Reports').click();
    await openMenuSearch(page, /^Approve/);
    const report = getRows(page).filter({hasText: '8 expenses'});
    await report.getByRole('checkbox').click();
    await chooseForSelection(page, 'Approve');
    const refusals = getPage(page).getByText(/Please try again later/);
    await refusals.waitFor();
    await page.goto(new URL('/search?q=type:expense action:approve', page.url()).href);
    // Waits for nine rows, more than the eight expenses of the refused report, before the notices
    // are counted. Counting earlier could find one merely because the others weren't drawn yet.
    await getRows(page).nth(8).waitFor();
    await refusals.first().waitFor();
    expect(await refusals.count()).toBe(1);
});

test('what has gone from the results is no longer chosen, and a whole feed is chosen among the cards', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await openMenuSearch(page, /^Approve/);
    const visit = getRows(page).filter({hasText: 'Site visit'});
    // On a slow machine a row has folded up before it is taken out.
    await page.addStyleTag({content: '.result-row-leaving {animation-duration: 1ms !important}'});
    await visit.getByRole('checkbox').click();
    await visit.getByRole('button', {name: 'Approve'}).focus();
    await page.keyboard.press('Enter');
    // Looks for the row itself and not through getRows, which stops finding a row once it is
    // inert. Here it must really have left the document.
    await getPage(page).locator('.result-row', {hasText: 'Site visit'}).waitFor({state: 'detached'});
    await expect.poll(() => getRows(page).and(page.locator(':focus')).count(), {message: 'the keys go on in the next row'}).toBe(1);
    const selection = getPage(page).getByRole('button', {name: /selected$/});
    await selection.waitFor({state: 'detached'});
    await getRows(page).filter({hasText: '8 expenses'}).getByRole('checkbox').click();
    // The selection counts expenses, not reports: ticking one report with 8 expenses gives 8.
    await expect.poll(() => selection.innerText()).toBe('8 selected');
    // A click needs exactly one match, so this also requires that a single report with this button
    // is left.
    await getRows(page).getByRole('button', {name: 'Approve'}).click();
    await getPage(page).getByTestId('EmptySearchView').waitFor();
    await selection.waitFor({state: 'detached'});

    await openMenuSearch(page, /^Expenses/);
    await getPage(page).getByRole('button', {name: 'Filters'}).click();
    await page.getByTestId('SearchAdvancedFiltersPage').getByText('Card', {exact: true}).click();
    await page.getByText('All Visa').click();
    await page.getByTestId('SearchFilterPage').getByRole('button', {name: 'Save'}).click();
    await page.getByRole('button', {name: 'View results'}).click();
    await getPage(page).getByRole('button', {name: 'Feed: Visa'}).waitFor();
    await getRows(page).filter({hasText: 'Northline Rail'}).first().waitFor();
});

test('a press that comes as a report moves up into the place of another one does not approve it', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    await openMenuSearch(page, /^Approve/);
    const buttons = getRows(page).getByRole('button', {name: 'Approve'});
    await buttons.nth(1).waitFor();
    await getPage(page).evaluate((search) => {
        // Runs right after the rows have changed, before the browser draws again, and presses the
        // first button of the first usable row. That is the worst moment for a press, when another
        // report has just taken the place of the approved one.
        const press = (changes: MutationRecord[]) => {
            const hasMoved = changes.some(({target, attributeName}) => {
                return attributeName === 'data-row' || (target instanceof Element && target.matches('.result-row-leaving'));
            });
            if (hasMoved) {
                search.querySelector<HTMLElement>('.result-row:not([inert]) [role=button]')?.click();
            }
        };
        // Naming the attributes is enough to have them observed. Both matter: the class tells that
        // a row is leaving, data-row that one has moved up.
        new MutationObserver(press).observe(search, {subtree: true, attributeFilter: ['class', 'data-row']});
    });
    await buttons.first().click();
    // One button has to remain, so the presses made by the observer haven't approved the second
    // report. The ordinary click after it still must, which brings the journal to two commands.
    await expect.poll(() => buttons.count()).toBe(1);
    await buttons.click();
    await expect.poll(() => client.service.journal.of('ApproveMoneyRequestOnSearch')).toHaveLength(2);
});

test('an expense that the service will not delete comes back at the top, with the reason', async () => {
    const page = await client.signIn();
    await getTab(page, 'Reports').click();
    const field = getPage(page).getByRole('combobox', {name: 'Search'});
    await field.fill('status:draft from:me');
    await page.keyboard.press('Enter');
    // Filters the first row and doesn't search the whole list, so the expense must be at the top
    // before it is deleted. The end of the test expects it there again.
    await getRows(page).first().filter({hasText: 'Bergen Locks'}).getByRole('checkbox').click();
    client.service.faults.fail({jsonCode: 666}, {command: 'DeleteMoneyRequestOnSearch'});
    await chooseForSelection(page, 'Delete');
    await page.getByRole('button', {name: 'Delete'}).click();
    // The reason is sought inside this row, since a notice elsewhere on the page wouldn't tell
    // which expense was refused.
    await getPage(page)
        .locator('.result-row', {hasText: 'Bergen Locks'})
        .getByText(/something went wrong/)
        .waitFor();
    await expect.poll(() => getRows(page).first().innerText()).toContain('Bergen Locks');
});
