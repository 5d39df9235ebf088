/*
 * Checks that windows of one browser context, signed in as the same person, do not mix up their
 * unfinished work. Most tests take both windows through the same flow with different values, the
 * first window before the second, and then look at the first again: a draft shared between them
 * would now show the second one's values. Reloads check that the work outlives the page's memory.
 * Where something is sent, the service's records or its journal of commands tell which window's
 * values arrived. The last test closes its only window while an order is waiting and carries on in
 * a new one.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {setUpClient} from '../harness';
import {readDisk, readSealed} from '../pageState';
import {acknowledge, chooseFromMore, getRow, HARBOR, press, save, upload} from '../workspaces/workspacePage';
import {DINNER, SHUTTLE, threadOf} from './records';
import {untilStarted, visit} from './visit';

/**
 * One client serves the whole file. Its windows share a context, so they share the session and the
 * browser's storage.
 */
const client = setUpClient();

async function openTwo() {
    // The entries are evaluated in order, so signing in is finished before the second window opens
    // and finds the session there.
    const windows = [await client.signIn(), await client.open()] as const;
    await Promise.all(windows.map(untilStarted));
    return windows;
}

/**
 * The option is sought within a named screen, since a screen beneath it may offer the same person.
 */
const choose = (page: Page, screen: string, name: string) => page.getByTestId(screen).getByRole('option', {name}).first().click();
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).first().waitFor();

test('what is begun in one window goes on there, whatever another one begins', async () => {
    const [first, second] = await openTwo();
    for (const [page, expense] of [
        [first, DINNER],
        [second, SHUTTLE],
    ] as const) {
        await visit(page, `r/${threadOf(expense)}`);
        await press(page, /^More/);
        await page.getByRole('menuitem', {name: /^Split/}).click();
        await press(page, /^Split 1: /);
        // The first window must have its draft open before the second begins one, or the order
        // that could mix them up would not be tested.
        await page.getByTestId('SplitExpenseEditPage').waitFor();
    }
    // The first window has not been touched since the shuttle was split in the second, so it must
    // still show the dinner's merchant.
    await expect.poll(() => first.getByTestId('SplitExpenseEditPage').textContent()).toContain('Bistro Wawel');

    for (const [page, person] of [
        [first, 'David Osei'],
        [second, 'Elin Berg'],
    ] as const) {
        await visit(page, 'new/chat');
        await page.getByRole('group', {name: person}).getByRole('button', {name: 'Add to group'}).click();
        await page.getByRole('checkbox', {name: person}).first().waitFor();
    }
    // A window opened last must start with nobody chosen, although the other two hold a selection.
    const later = await client.open('new/chat');
    // count() does not wait, and a list that has not loaded would also give the expected 0.
    await later.getByRole('button', {name: 'Add to group'}).first().waitFor();
    const countChosen = (page: Page) => page.getByRole('checkbox', {checked: true}).count();
    // One person each for the two windows, and none for the later one. With a shared selection the
    // numbers would be alike or add up.
    await expect.poll(() => Promise.all([first, second, later].map(countChosen))).toEqual([1, 1, 0]);
    await later.close();

    for (const [page, submitter] of [
        [first, 'David Osei'],
        [second, 'Elin Berg'],
    ] as const) {
        await visit(page, `workspaces/${HARBOR}/workflows/approvals/expenses-from`);
        await choose(page, 'WorkspaceWorkflowsApprovalsExpensesFromPage', submitter);
        await press(page, 'Next');
        await choose(page, 'WorkspaceWorkflowsApprovalsApproverPage', 'Freya Lund');
        await page.getByTestId('WorkspaceWorkflowsApprovalsCreatePage').waitFor();
    }
    // The second window has meanwhile begun a workflow for somebody else.
    await see(first, 'David Osei');

    for (const [page, login] of [
        [first, 'sofia@new.example'],
        [second, 'marek@new.example'],
    ] as const) {
        await visit(page, `workspaces/${HARBOR}/invite`);
        await page.getByTestId('WorkspaceInvitePage').getByRole('textbox').fill(login);
        // The login belongs to nobody in the list, so it is typed first and then chosen as the
        // option offered for it.
        await choose(page, 'WorkspaceInvitePage', login);
        await press(page, 'Next');
        await see(page, login);
    }
    await see(first, 'sofia@new.example');

    for (const [page, title] of [
        [first, 'Order stamps'],
        [second, 'Take the ferry'],
    ] as const) {
        await visit(page, 'new/task/title');
        await save(page, 'Title', title);
        await see(page, title);
    }
    // A reload keeps the window's history entry, while goto loads the address anew. The title has
    // to come back after both.
    await first.reload();
    await see(first, 'Order stamps');
    await first.goto(first.url());
    await see(first, 'Order stamps');
});

test('an expense leads to its neighbours on the same report, whatever is opened in another window', async () => {
    const [first, second] = await openTwo();
    for (const [page, report, merchant] of [
        [first, '4200000000000106', 'Hotel Aurora'],
        [second, '4200000000000108', 'City Cabs'],
    ] as const) {
        await visit(page, `r/${report}`);
        // The expense is opened from its report, as that is what gives it neighbours to step
        // through.
        await page.getByText(merchant).filter({visible: true}).first().click();
        await see(page, /^\d of \d$/);
    }
    // The pattern takes one digit on each side, as in "2 of 5". textContent fails if more than one
    // visible element matches.
    const readPlace = () =>
        first
            .getByText(/^\d of \d$/)
            .filter({visible: true})
            .textContent();
    // Read without polling, as the loop has already waited for the place to appear. By now the
    // second window has opened another report, which must not have changed it.
    expect(await readPlace()).toBe('2 of 5');
    await press(first, 'Next');
    // Moving on takes a moment, so here the place is polled.
    await expect.poll(readPlace).toBe('3 of 5');
});

test('an import and the assigning of a card go on in their window, also over a reload, and hear there how they went', async () => {
    const [first, second] = await openTwo();
    for (const [page, name] of [
        [first, 'Café'],
        [second, 'Nora'],
    ] as const) {
        await visit(page, `workspaces/${HARBOR}/categories`);
        await chooseFromMore(page, 'Import spreadsheet');
        await upload(page, 'list.csv', `Name\n${name}\n`);
        // A row for the column's heading shows that the sheet has been read, so the reload below
        // has something to lose.
        await getRow(page, 'Name').waitFor();
    }
    await first.reload();
    await press(first, 'Import');
    // The sheet holds "Name" and "Café". One added category means that the heading was not
    // imported as another.
    await acknowledge(first, '1 category has been added.');
    // The message alone would not tell which window's sheet was used; the service's record does.
    expect(client.service.world.shared(`policyCategories_${HARBOR}`)).toHaveProperty('Café');

    for (const [page, holder] of [
        [first, 'David Osei'],
        [second, 'Elin Berg'],
    ] as const) {
        await visit(page, `workspaces/${HARBOR}/company-cards`);
        await page.getByTestId('WorkspaceCompanyCardsPage').getByRole('button', {name: 'Assign card'}).click();
        await choose(page, 'AssigneeStep', holder);
        await page.getByTestId('CardSelectionStep').waitFor();
    }
    // The assignee chosen in the first window must not appear in the store on disk, which both
    // windows share.
    expect(JSON.stringify(await readDisk(first, 'assignCard_'))).not.toContain('david');
    await first.reload();
    await first.getByTestId('CardSelectionStep').getByText(/^4000/).first().click();
    await press(first, 'Next');
    await press(first, 'Assign card');
    // The step disappears when the flow is over, so the journal is read only after that.
    await first.getByTestId('ConfirmationStep').waitFor({state: 'detached'});
    // The list must match as a whole, so it also fails if a second order was sent or the other
    // window's holder was used.
    await expect
        .poll(() => client.service.journal.of('AssignCard').map(({parameters}) => parameters.email))
        .toEqual(['david@harborandpine.studio']);
});

test('each of two windows issues the card that was described there', async () => {
    const flow = 'IssueNewCardPage';
    const limitIn = (page: Page) => page.getByTestId(flow).getByRole('textbox', {name: 'Card limit'});
    const describeCard = async (page: Page, holder: string, limit: string) => {
        await untilStarted(page);
        await visit(page, `workspaces/${HARBOR}/tallivo-card/issue-new`);
        await choose(page, flow, holder);
        await choose(page, flow, 'Virtual card');
        await choose(page, flow, 'Monthly');
        await limitIn(page).waitFor();
        // Checked in each window. In the second it shows that the 300 typed in the first did not
        // carry over.
        expect(await limitIn(page).inputValue()).toBe('');
        await limitIn(page).fill(limit);
        return page;
    };
    // The first description is complete before the second window even opens.
    const first = await describeCard(await client.signIn(), 'David Osei', '300');
    const second = await describeCard(await client.open(), 'Elin Berg', '9000');
    await first.reload();
    // The limit was only typed and never confirmed with Next, and must still be there after the
    // reload.
    await expect.poll(() => limitIn(first).inputValue()).toBe('300');
    // Both windows are brought to the code prompt before either gets a code.
    for (const page of [first, second]) {
        await press(page, 'Next');
        await press(page, 'Next');
        await page.getByTestId(flow).getByRole('button', {name: 'Issue card'}).click();
    }
    const enterCode = async (page: Page, code: string) => {
        // Typing goes to whichever element has the focus, so the field is focused first.
        await page.getByTestId('ValidateCodeActionContent').getByLabel('Magic code').focus();
        await page.keyboard.type(code);
    };
    await enterCode(second, '000000');
    await see(second, 'Incorrect or invalid magic code');
    // The refusal is already visible in the second window, so a shared error would have had its
    // chance to show in the first.
    expect(await first.getByText('Incorrect or invalid magic code').count()).toBe(0);
    // Both windows have asked for one, and the last counts
    await enterCode(first, client.service.codes.get('ilse@harborandpine.studio') ?? '');
    await first.getByTestId(flow).waitFor({state: 'detached'});
    // The fallback to an empty object makes a missing order fail at the comparison below and not
    // while taking it apart.
    const {parameters} = client.service.journal.of('CreateAdminIssuedVirtualCard').at(-1) ?? {};
    // The limit is sent in cents and as text, so the 300 typed in the window arrives as 30000.
    expect(parameters).toMatchObject({assigneeEmail: 'david@harborandpine.studio', limit: '30000'});
    // Closes the code prompt. The card described behind it must still have its own holder and
    // limit, with 9000 shown as $9,000.
    await second.keyboard.press('Escape');
    await see(second, 'Elin Berg');
    await see(second, '$9,000');
});

test('a card whose order waits when the last window closes is waited for in the next one, and goes on there when it is refused', async () => {
    const [flow, path] = ['IssueNewCardPage', `workspaces/${HARBOR}/tallivo-card/issue-new`];
    const first = await client.signIn();
    await untilStarted(first);
    await visit(first, path);
    for (const answer of ['David Osei', 'Virtual card', 'Monthly']) {
        await choose(first, flow, answer);
    }
    await first.getByTestId(flow).getByRole('textbox', {name: 'Card limit'}).fill('300');
    await press(first, 'Next');
    await press(first, 'Next');
    const issue = (page: Page) => page.getByTestId(flow).getByRole('button', {name: 'Issue card'});
    await issue(first).click();
    await first.getByTestId('ValidateCodeActionContent').getByLabel('Magic code').focus();
    // From here no request gets through, so the order has to wait in the queue. This must come
    // before the code, as typing it is enough to send the order.
    await client.context.route('**/api/**', (route) => route.abort());
    const readQueue = () => readSealed(first, 'networkRequestQueue');
    // The queue may already hold other requests, so its growth is measured and not its bare
    // length.
    const {length} = await readQueue();
    // A wrong code, so that the service refuses the order once it can be reached again.
    await first.keyboard.type('000000');
    // The order has to be stored before the window closes, or the next one would find nothing to
    // wait for.
    await expect.poll(async () => (await readQueue()).length).toBeGreaterThan(length);
    await first.close();

    const second = await client.open(path);
    await see(second, 'David Osei');
    // The new window did not send the order itself, yet its button must show that one is under
    // way.
    await expect.poll(() => issue(second).getAttribute('aria-busy')).toBe('true');
    // Waiting must also survive a reload of the window that took it over.
    await second.reload();
    await see(second, 'David Osei');
    await expect.poll(() => issue(second).getAttribute('aria-busy')).toBe('true');
    // Lets requests through again, so the waiting order reaches the service and is refused.
    await client.context.unroute('**/api/**');
    await see(second, 'Incorrect or invalid magic code');
    // The card's details are still there after the refusal, so the person can go on without
    // describing it again.
    await see(second, "David's card");
});
