/*
 * Drives the built client in a browser through what can be done with an expense or its report:
 * approve, pay, delete, move, merge, split, and review as a duplicate. A test first arranges the
 * service, by changing its world, ordering faults or sending commands through a second client
 * without a browser. It then signs in and works the page by visible test ids and button names.
 * Results are looked up on the page, in the service's world or in its journal, mostly by polling,
 * because a click returns before the service has handled what it sets off.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {amountOf, expenseOf, expensesOf, reportOf} from '../../../service/books';
import {TestClient} from '../../../service/TestClient';
import {setUpClient} from '../harness';

/**
 * Registers the hooks that give each test a new service, page server and browser profile, so the
 * ids below hold in every test and no change carries over. A test also fails when one of its pages
 * threw an error.
 */
const client = setUpClient();

const [ILSE, HARBOR] = ['ilse@harborandpine.studio', '7A10C0FFEE0D1E01'];
const FAIR = '4200000000000200';
/**
 * An expense id is the id of its report plus two digits. The last two are the pair that the tests
 * treat as duplicates of each other.
 */
const [DINNER, SHUTTLE, SAME_SHUTTLE] = [`${FAIR}01`, `${FAIR}02`, `${FAIR}03`];
const TICKETS = '4200000000000204';
/**
 * The thread of an expense has the expense's id with a 5 behind it, so 9001 has thread 90015. The
 * expenses tracked further down are given thread ids by the same rule.
 */
const threadOf = (transactionID: string) => `${transactionID}5`;

/**
 * Elements that are in the document but hidden are left out, so a covered screen with the same
 * test id does not make the locator ambiguous.
 */
const see = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true});
/**
 * Takes a page or a locator, so a click can be confined to one slip, pane or dialog. If several
 * visible buttons share the name, the last in document order is clicked. A string must match the
 * whole name; a pattern may match part of it.
 */
const press = (place: Pick<Page, 'getByRole'>, name: string | RegExp) =>
    place.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
/**
 * Reads the world anew at each call, which polling needs. It works only while a test runs, since
 * the service is started before each one.
 */
const stored = (transactionID: string) => expenseOf(client.service.world, transactionID);

/**
 * Loads the address as a whole new page. It is resolved against the address already open, because
 * the server is started anew for each test, so a window must have been opened before.
 */
async function go(page: Page, address: string) {
    await page.goto(new URL(address, page.url()).href);
    await page.locator('#splash').waitFor({state: 'detached'});
}

/**
 * Unlike in press, a string given here matches any part of the entry's name, regardless of case.
 */
async function chooseFromMore(page: Page, transactionID: string, name: string | RegExp) {
    await go(page, `/r/${threadOf(transactionID)}`);
    await press(page, /^More/);
    await page.getByRole('menuitem', {name}).click();
}

test('a report is approved on its slip, and an expense is deleted from the menu of its slip', async () => {
    const page = await client.signIn();
    await go(page, '/r/4100000000000001');
    const slip = see(page, 'slip').filter({hasText: 'October client visit'});
    await slip.getByText(/^Out-of-pocket spend.*\$118\.52$/).waitFor();
    await press(slip, 'Approve');
    // Approval is read from the service and not from the slip, which could show it before the
    // command has arrived.
    await expect.poll(() => reportOf(client.service.world, '4200000000000001')?.statusNum).toBe(3);

    await go(page, '/r/4100000000000004');
    const tickets = see(page, 'slip').filter({hasText: 'Grieg Hall'});
    await tickets.click({button: 'right'});
    await page.getByText('Delete expense').click();
    // The search is limited to the dialog, whose title is also the text of the menu entry that was
    // just clicked.
    await press(page.getByRole('dialog', {name: 'Delete expense'}), 'Delete');
    await tickets.waitFor({state: 'detached'});
    await expect.poll(() => stored(`${TICKETS}01`)).toBeUndefined();
});

test('an added approver leaves the chat of the submitter for the report that they have approved there', async () => {
    const reportID = '4200000000000001';
    const ilse = await TestClient.signIn(client.service, ILSE);
    const newApproverEmail = 'ngozi@harborandpine.studio';
    // The approver is added before their window opens, so their first load already includes the
    // report.
    expect(await ilse.send('AddReportApprover', {reportID, newApproverEmail})).toMatchObject({jsonCode: 200});
    const page = await client.signIn(newApproverEmail);
    // Where they came from is not where they go on
    await go(page, '/r/4100000000000103');
    await go(page, '/r/4100000000000001');
    await press(see(page, 'slip').filter({hasText: 'October client visit'}), 'Approve');
    await page.waitForURL((url) => url.pathname === `/r/${reportID}`);
});

test('what the service refuses of a report is said on its page and at its slip, where it can be put away', async () => {
    for (const command of ['DeleteMoneyRequest', 'ChangeTransactionsReport', 'PayMoneyRequest']) {
        client.service.faults.fail({jsonCode: 403}, {command});
    }
    const page = await client.signIn();
    await go(page, `/r/${FAIR}`);
    const row = (name: string) => see(page, 'report-expense').filter({hasText: name});
    // The checkbox toggles, so the row must be unselected at each call. The second call for the
    // same row therefore relies on the refused deletion having cleared the selection.
    const choose = async (name: string, entry: string) => {
        await row(name).getByRole('checkbox').click();
        await press(page, /selected/);
        await page.getByRole('menuitem', {name: entry}).click();
    };
    await choose('Bistro Wawel', 'Delete');
    await press(page.getByRole('dialog'), 'Delete');
    await row('Bistro Wawel')
        .getByText(/error deleting this expense/)
        .waitFor();
    await choose('Bistro Wawel', 'Move expense');
    await page.getByText('Remove expense from report').click();
    await row('Bistro Wawel')
        .getByText(/error editing this expense/)
        .waitFor();

    await go(page, `/r/${reportOf(client.service.world, FAIR)?.parentReportID}`);
    // Both refusals must stand in one element, the deletion first. The s flag lets the pattern run
    // across a line break between them.
    const refusal = page.getByText(/error deleting.*error editing/s).filter({visible: true});
    await refusal.waitFor();
    await press(page, 'Close');
    await expect.poll(() => refusal.count()).toBe(0);

    await go(page, `/r/${reportOf(client.service.world, '4200000000000201')?.parentReportID}`);
    await press(see(page, 'slip').filter({hasText: 'Print samples'}), 'Pay $184.15');
    await page.getByRole('alert').getByText('Unexpected error. Please try again later.').waitFor();
});

test('of two duplicates, which can be told apart by ear, one is kept with the chosen tag, and the other is held, also a second time', async () => {
    // The levels of a tag are joined by a colon in the store, while the page shows them as
    // "Studio, Lot 14".
    const tag = 'Studio:Lot 14';
    const ilse = await TestClient.signIn(client.service, ILSE);
    const file = new File(['Project,Lot\nStudio,Lot 14'], 'tags.csv');
    const layout = {isFirstLineHeader: 'true', isIndependent: 'true', isGLAdjacent: 'false'};
    await ilse.send('ImportMultiLevelTags', {policyID: HARBOR, file, ...layout});
    // Only one of the pair gets the new tag, so the two differ and the review has to ask which tag
    // to keep.
    await ilse.send('UpdateMoneyRequestTag', {transactionID: SAME_SHUTTLE, tag});
    const page = await client.signIn();
    await go(page, `/r/${FAIR}`);
    await page.getByRole('button', {name: /^Airport Shuttle, \$21\.50, .*Ground transport, Studio, Lot 14, Potential duplicate/}).waitFor();
    await go(page, `/r/${threadOf(SHUTTLE)}/duplicates/review`);
    const review = see(page, 'TransactionDuplicateReview');
    // The pattern ends right after the tag: in the review the name no longer carries the note
    // about a potential duplicate that it has on the report.
    await review.getByRole('button', {name: /^Airport Shuttle, \$21\.50, .*Ground transport, Studio, Lot 14$/}).waitFor();
    const keep = review.getByRole('button', {name: 'Keep this one'});
    // Both must be there before the first is taken, or the click could land on whichever was drawn
    // first.
    await expect.poll(() => keep.count()).toBe(2);
    await keep.first().click();
    await see(page, 'ReviewFieldPage').getByText('Studio, Lot 14').click();
    await see(page, 'ReviewConfirmationPage').getByText('Lot 14').waitFor();
    await press(page, 'Confirm');
    await expect.poll(() => stored(SHUTTLE)?.tag).toBe(tag);
    // An expense that is gone would count as not held too. That the first still exists is shown by
    // its tag, which was polled just before.
    const areHeld = () => [SHUTTLE, SAME_SHUTTLE].map((transactionID) => !!stored(transactionID)?.comment?.hold);
    // Looked at once, without polling, so the hold must be stored no later than the tag.
    expect(areHeld()).toEqual([false, true]);

    await go(page, `/r/${threadOf(SAME_SHUTTLE)}`);
    await press(page, 'Remove hold');
    await press(page, 'Review duplicates');
    // The locators are resolved at each use, so those made for the first round find the new page's
    // elements as well.
    await expect.poll(() => keep.count()).toBe(2);
    // This time the expense is opened from the review and kept from its own view, not by the
    // button in the list.
    await review
        .getByRole('button', {name: /^Airport Shuttle/})
        .first()
        .click();
    await press(page, 'Keep this one');
    await press(page, 'Confirm');
    await expect.poll(areHeld).toEqual([false, true]);
});

test('an expense that is opened beside its duplicates is deleted there, which ends their review', async () => {
    const receipt = {source: '/receipt.png', filename: 'receipt.png', state: 'SCANCOMPLETE'};
    // Done before signing in, so the page has the receipts from its first load.
    client.service.world.change((change) => [SHUTTLE, SAME_SHUTTLE].forEach((id) => change.merge(`transactions_${id}`, {receipt})));
    const page = await client.signIn();
    await go(page, `/r/${FAIR}`);
    await see(page, 'report-expense').filter({hasText: 'Airport Shuttle'}).first().click();
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    await press(pane, 'Review duplicates');
    await see(page, 'TransactionDuplicateReview').getByText('Airport Shuttle').first().click();
    await page.waitForURL(/search\/view.*duplicates/);
    await press(pane, 'More');
    await page.getByRole('menuitem', {name: 'Delete'}).click();
    await press(page.getByRole('dialog', {name: 'Delete expense'}), 'Delete');
    // With one of the pair deleted there is nothing left to compare, so the way leads back to the
    // report and not to the review.
    await page.waitForURL((url) => url.pathname === `/r/${FAIR}`);
    await expect.poll(() => see(page, 'report-expense').filter({hasText: 'Airport Shuttle'}).count()).toBe(1);
});

test('the arrows of an expense lead on through its report once its duplicates were looked at', async () => {
    const page = await client.signIn();
    await go(page, `/r/${FAIR}`);
    await see(page, 'report-expense').filter({hasText: 'Airport Shuttle'}).first().click();
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    // Read before the review is opened, because the counter then counts the duplicates instead, as
    // "1 of 2". The pattern takes single digits, so it fits a report of at most nine expenses.
    const place = await pane.getByText(/^\d of \d$/).innerText();
    await press(pane, 'Review duplicates');
    await see(page, 'TransactionDuplicateReview').getByText('Airport Shuttle').first().click();
    await pane.getByText('1 of 2').last().waitFor();
    // Two steps back: from the duplicate to the review, and from there to the expense that was
    // opened first.
    await press(pane, 'Back');
    await press(see(page, 'TransactionDuplicateReview'), 'Back');
    await expect.poll(() => pane.getByText(place).count()).toBe(1);
});

test('a thread that could not be created says so below its expense, and is put away without that', async () => {
    // Takes the thread's id from the action that belongs to the dinner, so that opening the row
    // has to create a thread.
    client.service.world.change((change) => change.merge(`reportActions_${FAIR}`, {[`${DINNER}1`]: {childReportID: null}}));
    const page = await client.signIn();
    await go(page, `/search/r/${FAIR}`);
    const dinner = see(page, 'report-expense').filter({hasText: 'Bistro Wawel'});
    await dinner.waitFor();
    // The fault below strikes once. Without this wait it could be used up by the opening of the
    // report itself instead of the thread.
    await expect.poll(() => client.service.journal.of('OpenReport').at(-1)?.parameters.reportID).toBe(FAIR);
    client.service.faults.fail({jsonCode: 403}, {command: 'OpenReport', times: 1});
    await dinner.click();
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    await pane.getByText('Unexpected error creating this chat').waitFor();
    await press(pane, 'Close');
    await page.waitForURL((url) => url.pathname === `/search/r/${FAIR}`);
    await dinner.waitFor();
});

test('an expense can be kept also when what it looks like is out of sight', async () => {
    // The violation names one duplicate, "1", which the review cannot show. It is left with a
    // single expense and offers no choice between two.
    client.service.world.change((change) =>
        change.set(`transactionViolations_${SHUTTLE}`, [{name: 'duplicatedTransaction', type: 'warning', data: {duplicates: ['1']}}]),
    );
    const page = await client.signIn();
    await go(page, `/r/${threadOf(SHUTTLE)}/duplicates/review`);
    const review = see(page, 'TransactionDuplicateReview');
    await review.getByRole('button', {name: /^Airport Shuttle/}).waitFor();
    // Counted only after the expense is in sight, since a page that is still loading would have no
    // such button either.
    expect(await review.getByRole('button', {name: 'Keep this one'}).count()).toBe(0);
    await press(review, 'Keep all');
    await expect.poll(() => stored(SHUTTLE)?.comment?.dismissedViolations).toHaveProperty('duplicatedTransaction');
});

test('a merge asks for what differs, and leaves one expense', async () => {
    const page = await client.signIn();
    await chooseFromMore(page, SHUTTLE, 'Merge');
    await see(page, 'MergeTransactionsListPage').getByTestId(SAME_SHUTTLE).click();
    await press(page, 'Continue');
    await see(page, 'ReceiptReviewPage').getByRole('radio').last().click();
    await press(see(page, 'ReceiptReviewPage'), 'Continue');
    const details = see(page, 'DetailsReviewPage');
    // Continues without a choice on purpose: the step must name the missing tag and stay open.
    await press(details, 'Continue');
    await details.getByText('Please select a tag').waitFor();
    await details.getByRole('radio', {name: 'Studio'}).click();
    await press(details, 'Continue');
    await press(page, 'Merge expenses');
    await expect.poll(() => stored(SAME_SHUTTLE)).toBeUndefined();
    // Checked once, right after the other expense is gone, so the tag must be stored no later than
    // that removal.
    expect(stored(SHUTTLE)?.tag).toBe('Studio');
});

test('a split says by how much it misses the total, and is saved when its parts add up', async () => {
    const page = await client.signIn();
    await chooseFromMore(page, DINNER, /^Split/);
    const split = see(page, 'SplitExpensePage');
    // The dinner is $186.00, and the other part stands at $93.00. With 100 here the parts make
    // $193.00, hence the 7.00 too much.
    await split.getByLabel('Split 1: Amount').fill('100');
    await split.getByText(/7\.00 greater than the original/).waitFor();
    // This save must be refused, as the parts do not add up. The screen stays open for the next
    // steps.
    await press(split, 'Save');
    await press(split, 'Add split');
    await press(split, 'Make splits even');
    // Leaving with unsaved changes asks first, and Cancel keeps the splits as they are. The same
    // is tried below for the edit page of one part.
    await page.goBack();
    await press(page.getByRole('dialog', {name: 'Discard changes?'}), 'Cancel');
    await press(split, /^Split 3: /);
    await see(page, 'SplitExpenseEditPage').getByText('Description').click();
    await page.getByRole('textbox', {name: /What's it for|Description/}).fill('Drinks');
    await press(page, 'Save');
    await see(page, 'SplitExpenseEditPage').getByText('Drinks').waitFor();
    await press(see(page, 'SplitExpenseEditPage'), 'Back');
    await press(page.getByRole('dialog', {name: 'Discard changes?'}), 'Cancel');
    await press(see(page, 'SplitExpenseEditPage'), 'Save');
    await split.getByText('Drinks').waitFor();
    await press(split, 'Save');

    // The parts are expenses of the same report that point back to the one they were split from.
    const getParts = () => expensesOf(client.service.world, FAIR).filter(({comment}) => comment?.originalTransactionID === DINNER);
    // Amounts are in cents: 18600 over three parts gives 6200 each. The sign is dropped, so the
    // check does not depend on how the store signs an expense.
    await expect.poll(() => getParts().map((part) => Math.abs(amountOf(part)))).toEqual([6200, 6200, 6200]);
    expect(getParts().filter(({comment}) => comment?.comment === 'Drinks')).toHaveLength(1);
    // Save was pressed twice on the split, but one command arrived: the first press, with the
    // wrong sum, sent nothing.
    await expect.poll(() => client.service.journal.of('Transaction_Split')).toHaveLength(1);
});

test('a tracked expense is found by its amount and put on a report, whose field is then filled in', async () => {
    const ilse = await TestClient.signIn(client.service, ILSE);
    for (const [transactionID, amount, merchant] of [
        ['9001', '1250', 'Pier Parking'],
        ['9002', '480', 'Kiosk'],
    ] as const) {
        await ilse.send('TrackExpense', {
            transactionID,
            amount,
            merchant,
            currency: 'USD',
            created: '2026-10-01',
            moneyRequestPreviewReportActionID: `${transactionID}1`,
            transactionThreadReportID: `${transactionID}5`,
        });
    }
    const page = await client.signIn();
    await go(page, `/r/${FAIR}/add-unreported-expense`);
    const list = see(page, 'AddUnreportedExpense');
    // Pressed with nothing selected, to see the message that asks for a selection.
    await press(list, 'Add to report');
    await list.getByText('Select at least one expense').waitFor();
    // "12.5" fits 1250 cents, shown as $12.50, but not the $4.80 of the kiosk. The wait for the
    // kiosk to go shows that the filter has worked before a row is picked.
    await list.getByLabel('Search').fill('12.5');
    await list.getByTestId('9002').waitFor({state: 'detached'});
    await list.getByTestId('9001').click();
    await press(list, 'Add to report');
    await expect.poll(() => stored('9001')?.reportID).toBe(FAIR);

    const getField = () => reportOf(client.service.world, FAIR)?.fieldList?.tallivo_field_id_COST_CENTER?.value;
    // The address takes the field's id without the prefix that its key has in the report's field
    // list.
    await go(page, `/r/${FAIR}/edit/policyField/${reportOf(client.service.world, FAIR)?.policyID}/field_id_COST_CENTER`);
    await see(page, 'EditReportFieldPage').getByText('Brand').click();
    await expect.poll(getField).toBe('Brand');
    await see(page, 'EditReportFieldPage').waitFor({state: 'detached'});
    // Choosing the value again leaves none, not even the workspace's default
    const field = page.getByRole('button', {name: /^Cost center/});
    // Waits until the button shows the chosen value, so the second choice starts from a field that
    // is filled in.
    await field.filter({hasText: 'Brand'}).click();
    await see(page, 'EditReportFieldPage').getByText('Brand').click();
    await expect.poll(getField).toBe('');
    await expect.poll(() => field.innerText()).toBe('Cost center');

    // The others can still be read there once the workspace is gone
    client.service.world.change((change) => change.merge('private_tallivoCardSettings_910001', {currentBalance: 0}));
    const policyID = reportOf(client.service.world, FAIR)?.policyID ?? '';
    await ilse.send('DeleteWorkspace', {policyID});
    // The page is not loaded again, so the deletion must reach the open window: the cost center
    // goes, and the purchase order stays readable.
    await field.waitFor({state: 'detached'});
    await page.getByText('Purchase order').waitFor();
});

test('the slip of a split bill tells the own share and leads to those of all', async () => {
    await client.signIn();
    // A second window of the same profile, so it is signed in already.
    const page = await client.open('/start/split/manual');
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    await pane.getByRole('textbox', {name: 'Amount'}).fill('100');
    await page.keyboard.press('Enter');
    for (const name of ['Amélie Rousseau', 'Jonas Brückner']) {
        await pane.getByLabel('Name, email, or phone').fill(name);
        await pane.getByText(name, {exact: true}).filter({visible: true}).first().click();
    }
    await press(pane, 'Next');
    await press(pane, 'Split $100.00');
    await pane.waitFor({state: 'hidden'});
    // 10000 cents among three leave one over: 3334 + 3333 + 3333. The person who splits bears the
    // odd cent, and their share is listed first.
    await see(page, 'slip').getByText('Your split $33.34').click();
    const shares = see(page, 'SplitBillDetailsPage').getByRole('listitem');
    await expect
        .poll(() => shares.allTextContents())
        .toEqual([expect.stringContaining('$33.34'), expect.stringContaining('$33.33'), expect.stringContaining('$33.33')]);
});
