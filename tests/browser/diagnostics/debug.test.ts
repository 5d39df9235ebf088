/*
 * Edits reports, report actions, expenses and violations through the debug pages, and checks the
 * result in the browser's own stored data. The stored helper polls that data by key, while the
 * service's world is consulted to show that a local edit did not travel there. Because a later
 * answer from the service could overwrite a local edit, loading has to be finished before the
 * edits begin. The two tests cover a report in a wide window and an expense in a narrow one.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {getTab, NARROW, setUpClient} from '../harness';
import {readDisk} from '../pageState';

const client = setUpClient();

const REPORT = '4200000000000003';
/**
 * The ID is the report's with two digits added: 4200000000000003 gives 420000000000000301. It
 * stays a string, as a number of that size would lose its last digits.
 */
const EXPENSE = `${REPORT}01`;

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last().click();
const openTab = (page: Page, name: string) => page.getByRole('tab', {name}).filter({visible: true}).last().click();
const choose = (page: Page, name: string) => page.getByTestId('DebugDetailsConstantPickerPage').getByText(name, {exact: true}).click();
const visit = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);
/**
 * Returns a poll and not a value, so it must be awaited together with a matcher. The entry is read
 * again on every try, which allows for writes that reach the disk late.
 */
const stored = (page: Page, key: string) => expect.poll(() => readDisk<Record<string, unknown>>(page, key));

test('a report and its entries are edited, added to and deleted, and the service hears nothing of it', async () => {
    const page = await client.signIn();
    await visit(page, '/settings/troubleshoot');
    await page.getByRole('switch', {name: 'Debug mode'}).click();
    await getTab(page, 'Inbox').click();
    await page.getByTestId('DebugTabView').getByRole('button', {name: 'View'}).click();
    await page
        .getByTestId('DebugReportPage')
        .getByText(/^true · /)
        .first()
        .waitFor();
    await page.keyboard.press('Escape');
    await page.getByTestId('DebugReportPage').waitFor({state: 'detached'});

    await page
        .getByRole('button', {name: /^#travel-desk/})
        .first()
        .click({button: 'right'});
    await page.getByText('Debug', {exact: true}).click();
    const reportID = await page.getByLabel('reportID', {exact: true}).inputValue();
    const key = `report_${reportID}`;
    await page.getByLabel('reportName').fill('#by-hand');
    // A key that is not a number makes the participants invalid, so the save below must be refused
    // with a message about the expected shape.
    await page.getByLabel('participants').fill('{"someone": {}}');
    await press(page, /^visibility/);
    await choose(page, 'None');
    await press(page, /^statusNum/);
    await choose(page, 'CLOSED');
    await press(page, 'Save');
    await page.getByText(/^Invalid value - Expected: \{\[number\]/).waitFor();
    // The refused save has left the stored record alone, so its participants can be read back from
    // there to make the field valid again. The other edits in the form remain pending.
    await page.getByLabel('participants').fill(JSON.stringify((await readDisk<{participants: object}>(page, key)).participants));
    // What was typed outlasts a look at another tab
    await openTab(page, 'JSON');
    await press(page, 'Copy Lodex data');
    await page.getByRole('button', {name: 'Copied', disabled: true}).waitFor();
    await openTab(page, 'Details');
    await press(page, 'Save');
    await stored(page, key).toMatchObject({reportName: '#by-hand', statusNum: 2});
    // Choosing None has to remove the property altogether and not store an empty value under it.
    await stored(page, key).not.toHaveProperty('visibility');

    await openTab(page, 'Actions');
    await press(page, 'Create Report Action');
    const editor = page.getByLabel('Edit JSON:');
    const template = JSON.parse(await editor.inputValue());
    // A wrong type in one property must both be named in a message and block saving. The rest of
    // the template stays valid, so the message can come from nothing else.
    await editor.fill(JSON.stringify({...template, actorAccountID: 'me'}));
    await page.getByText('Invalid property: actorAccountID - Expected: number').waitFor();
    expect(await page.getByRole('button', {name: 'Save'}).isDisabled()).toBe(true);
    await editor.fill(JSON.stringify({...template, message: [{type: 'COMMENT', html: 'Made <b>up</b>', text: 'Made up'}]}, null, 2));
    // An exact match on "up" needs an element holding that word alone. The bold tag makes one, so
    // this proves that the preview renders the HTML and does not show its source or the plain
    // text.
    await page.getByTestId('DebugReportActionCreatePage').getByText('up', {exact: true}).waitFor();
    await press(page, 'Save');
    await page.getByTestId('DebugReportPage').getByText('Made up').click();
    await press(page, /^created/);
    await page.getByLabel('milliseconds').focus();
    await page.keyboard.press('Home');
    await page.keyboard.type('123');
    await page.getByTestId('DebugDetailsDateTimePickerPage').getByRole('button', {name: 'Save'}).click();
    await page.getByTestId('DebugDetailsDateTimePickerPage').waitFor({state: 'detached'});
    await press(page, 'Save');
    // The path is given as an array so that each part is taken as one key. The expected time keeps
    // all but its last three characters: one ending in .456 has to end in .123.
    await stored(page, `reportActions_${reportID}`).toHaveProperty(
        [template.reportActionID, 'created'],
        `${template.created.slice(0, -3)}123`,
    );
    await press(page, 'Delete');
    await stored(page, `reportActions_${reportID}`).not.toHaveProperty(template.reportActionID);
    // The service still has the old name after the local rename, although the page has long shown
    // the new one.
    await expect.poll(() => client.service.world.report(reportID)?.reportName).toBe('#travel-desk');

    await visit(page, `/r/${reportID}/details`);
    await press(page, 'Debug');
    await press(page, 'Delete');
    await stored(page, key).toBeFalsy();
});

test('an expense gets a category with odd signs in it, and its violations are added, changed and deleted', async () => {
    // Both signs have a meaning of their own in an address, so a name like this is cut short if it
    // travels in one without being encoded.
    const category = 'R&D #2';
    const {world} = client.service;
    world.change((edit) =>
        edit.merge(`policyCategories_${String(world.report(REPORT)?.policyID)}`, {[category]: {name: category, enabled: true}}),
    );
    const page = await client.signIn(undefined, NARROW);
    await visit(page, `/r/${REPORT}`);
    // A reply that comes later would bring the service's values back
    await stored(page, `reportMetadata_${REPORT}`).toMatchObject({hasOnceLoadedReportActions: true});
    await visit(page, `/debug/transaction/${EXPENSE}`);
    await page.getByLabel('amount', {exact: true}).fill('-4200');
    await press(page, /^category/);
    await choose(page, category);
    await page.getByTestId('DebugDetailsConstantPickerPage').waitFor({state: 'detached'});
    // The picked value passes through the address. Saving has to wait until the page has taken it
    // over and cleared it from there.
    await expect.poll(() => page.url()).not.toContain('category');
    await press(page, 'Save');
    await stored(page, `transactions_${EXPENSE}`).toMatchObject({amount: -4200, category});

    const key = `transactionViolations_${EXPENSE}`;
    await openTab(page, 'Violations');
    await press(page, 'Create transaction violation');
    await press(page, 'Save');
    await page.getByText('missingCategory', {exact: true}).click();
    await press(page, /^type/);
    await choose(page, 'warning');
    await page.getByTestId('DebugDetailsConstantPickerPage').waitFor({state: 'detached'});
    await press(page, 'Save');
    await stored(page, key).toMatchObject([{name: 'missingCategory', type: 'warning'}]);
    await press(page, 'Delete');
    // Deleting the last violation leaves an empty list and not a missing entry.
    await stored(page, key).toEqual([]);
    await page.getByRole('tab', {name: 'Violations', selected: true}).waitFor();

    // The list is empty by now, so an index of 7 points at nothing and must give the page for
    // things not found.
    await visit(page, `/debug/transaction/${EXPENSE}/violations/7`);
    await page.getByTestId('NotFoundPage').waitFor();
});
