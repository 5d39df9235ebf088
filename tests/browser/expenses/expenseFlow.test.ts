/*
 * Walks through creating, splitting, editing, submitting, refusing and deleting expenses, with the
 * flow's steps shown in a side pane. The tests act on the pane through helpers that wait for focus
 * or visibility, since much of the input goes to the keyboard and lands wherever the focus is.
 * What was really sent is then read from the service's journal, where getAccepted also insists on
 * the number of requests. Several tests hold or fail a command, or let a second client act
 * meanwhile, and those interventions must be in place before the step they are meant to meet.
 * Amounts are typed in whole currency units and arrive in cents, as text.
 */
import type {Locator, Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getTab, NARROW, setUpClient} from '../harness';
import {LUMEN} from '../screens/records';
import {ILSE} from '../workspaces/workspacePage';

const client = setUpClient();

const getPane = (page: Page) => page.getByRole('dialog', {name: 'Side pane'});
/**
 * Steps that lie below the current one can stay in the document, so hidden matches are left out.
 * More than one visible match makes an action fail, which is why some callers add first or last.
 */
const getButton = (page: Page, name: string | RegExp) => getPane(page).getByRole('button', {name}).filter({visible: true});
const getText = (page: Page, text: string) => getPane(page).getByText(text, {exact: true}).filter({visible: true}).first();
/**
 * Keys go to whatever has the focus. Waiting for the field to exist is therefore not enough:
 * typing earlier could lose characters or send them to the page behind the pane.
 */
const untilFocused = (page: Page, label: string) => getPane(page).getByRole('textbox', {name: label}).and(page.locator(':focus')).waitFor();

async function signInAndLoad() {
    const page = await client.signIn();
    // The name appears once the list of chats is there. Tests that need the account's data before
    // they open the create menu start here, and those about early input sign in directly.
    await page.getByText('Priya Raman').first().waitFor();
    return page;
}

async function chooseFromCreateMenu(page: Page, name: string) {
    await page.getByTestId('tab-bar').getByRole('button', {name: 'New', exact: true}).click();
    await page.getByRole('menuitem', {name}).first().click();
}

async function typeAmount(page: Page, amount: string) {
    await untilFocused(page, 'Amount');
    await page.keyboard.type(amount);
    await page.keyboard.press('Enter');
}

/** Presses a key until the focus is on something that says this. */
async function reach(page: Page, text: string, key = 'Tab') {
    await expect
        .poll(
            async () => {
                await page.keyboard.press(key);
                // The label is preferred to the text, as it is what a screen reader would say.
                // Text is cut to 60 characters, so the words looked for have to stand near its
                // beginning.
                return page.evaluate(
                    () => document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent?.slice(0, 60),
                );
            },
            {interval: 20},
        )
        .toContain(text);
}

/** What the service took of one command, once there are that many. */
async function getAccepted(command: string, count = 1) {
    await expect
        .poll(() => client.service.journal.of(command).map(({jsonCode}) => jsonCode))
        .toEqual(Array.from({length: count}, () => 200));
    // The parameters come in the order in which the requests were journalled, so callers can
    // destructure the first one or match them one by one.
    return client.service.journal.of(command).map(({parameters}) => parameters);
}

test('an amount that is typed while its pane still opens is taken', async () => {
    const page = await signInAndLoad();
    await chooseFromCreateMenu(page, 'Create expense');
    // Here the wait for focus is left out on purpose: the keys have to arrive while the pane is
    // still opening. Using typeAmount instead would take away what is tested.
    await page.keyboard.type('12.50');
    await page.keyboard.press('Enter');
    // The line breaks tie the title, the label and the amount together, so an amount that appears
    // elsewhere in the pane does not pass.
    await expect.poll(() => getPane(page).innerText()).toContain('Confirm details\nAmount\n$12.50');
});

test('money that came back goes among the own expenses', async () => {
    const page = await signInAndLoad();
    await chooseFromCreateMenu(page, 'Create expense');
    await untilFocused(page, 'Amount');
    // The sign is turned before any digit is typed, so the 25 that follows has to arrive as -2500
    // cents.
    await getButton(page, 'Flip').click();
    await page.keyboard.type('25');
    await page.keyboard.press('Enter');
    await getButton(page, /^To Harbor & Pine/).click();
    await getText(page, 'Ilse Brandt (You)').click();
    await getButton(page, 'Create -$25.00 expense').click();
    expect(await getAccepted('TrackExpense')).toMatchObject([{amount: '-2500'}]);
});

test('a reload loses nothing that was typed, and Back leads to the steps before it', async () => {
    const page = await signInAndLoad();
    await chooseFromCreateMenu(page, 'Create expense');
    await untilFocused(page, 'Amount');
    await page.keyboard.type('12.50');
    // Nothing has been submitted at this point, so the amount can come back only from what the
    // page keeps of a draft while it is being typed.
    await page.reload();
    await untilFocused(page, 'Amount');
    await page.keyboard.press('Enter');
    await getButton(page, /Harbor & Pine/).click();
    await getText(page, 'Priya Raman').click();
    await getText(page, 'Confirm details').waitFor();
    await page.reload();
    await getText(page, 'Confirm details').waitFor();
    // The history has to survive the second reload: the first Back leads to the choice of
    // recipient and the next one to the amount, still with its value.
    await getButton(page, 'Back').click();
    await getText(page, 'Choose recipient').waitFor();
    await getButton(page, 'Back').click();
    await untilFocused(page, 'Amount');
    expect(await getPane(page).getByRole('textbox', {name: 'Amount'}).inputValue()).toBe('12.50');
    await page.keyboard.press('Enter');
    await getButton(page, 'Create $12.50 expense').waitFor();
});

test('an expense that is begun while the account still loads goes to the default workspace', async () => {
    // Returns the function that lets the held answer go. The hold has to be set before the
    // sign-in, which sends this command.
    const release = client.service.faults.hold('OpenApp');
    const page = await client.signIn();
    await chooseFromCreateMenu(page, 'Create expense');
    // The progress bar proves that the step was opened without the account's data. Releasing the
    // answer earlier would turn this into an ordinary expense. Hidden ones are included because
    // the pane may not be open to accessibility queries yet.
    await page.getByTestId('IOURequestStartPage').getByRole('progressbar', {includeHidden: true}).waitFor();
    release();
    await typeAmount(page, '12.50');
    await expect.poll(() => getPane(page).innerText()).toContain('Confirm details\nAmount\n$12.50');
});

test('a new expense in one window leaves that of another alone, also in the same chat', async () => {
    await signInAndLoad();
    const begin = async (amount: string) => {
        const page = await client.open('/create/submit/start/1/4100000000000006');
        await untilFocused(page, 'Amount');
        await page.keyboard.type(amount);
        return page;
    };
    // Both windows begin at the same address, so nothing in it tells their drafts apart. The later
    // 99 must not replace the 12.50, neither when the first window reloads nor when the second
    // goes on to its confirmation.
    const page = await begin('12.50');
    const other = await begin('99');
    await page.reload();
    await untilFocused(page, 'Amount');
    await page.keyboard.press('Enter');
    await getButton(page, 'Create $12.50 expense').waitFor();
    await other.keyboard.press('Enter');
    await getButton(other, 'Create $99.00 expense').waitFor();
    await page.reload();
    await getText(page, 'Confirm details').waitFor();
    await expect.poll(() => getButton(page, 'Create $12.50 expense').count()).toBe(1);
});

test('an expense that is begun offline stays open when the account goes on loading', async () => {
    // This answer is never released. The account therefore counts as loading when the connection
    // goes and when it comes back.
    client.service.faults.hold('OpenApp');
    const page = await client.signIn();
    const offlineNotice = page.getByText('You appear to be offline').filter({visible: true}).first();
    await page.route('**/api/', (route) => route.abort());
    // Cutting off the requests does not by itself tell the page that it is offline, so the
    // browser's event is sent by hand. The route is blocked first, so that a check of the
    // connection fails as well.
    await page.evaluate(() => window.dispatchEvent(new Event('offline')));
    await offlineNotice.waitFor();
    await chooseFromCreateMenu(page, 'Create expense');
    await untilFocused(page, 'Amount');
    await page.keyboard.type('12.50');
    await page.unroute('**/api/');
    await offlineNotice.waitFor({state: 'hidden'});
    // Once the notice is gone the app has noticed the connection again, and the pane must still be
    // open with its amount. A value that is read without waiting shows that it was not emptied and
    // refilled later.
    expect(await getPane(page).getByRole('textbox', {name: 'Amount'}).inputValue()).toBe('12.50');
});

test('a typed expense is made with the keyboard alone, twice, and the second starts empty', async () => {
    const page = await client.signIn();
    // The chat takes the focus once it is open, also from a button
    await page.locator('#composer:focus').waitFor();
    /** The confirmation says its title and the row that was left, from which Tab goes on. */
    const untilBackAt = async (row: RegExp) => {
        const focused = page.locator(':focus');
        const confirmation = getPane(page).getByRole('group', {name: 'Confirm details'}).and(focused);
        // The focus first returns to the confirmation as a whole, whose description names the row
        // that was left. One Tab from there has to reach that row's button, not the first button
        // of the pane.
        await expect.poll(() => confirmation.getAttribute('aria-description')).toMatch(row);
        await page.keyboard.press('Tab');
        await getButton(page, row).and(focused).waitFor();
    };
    for (const [tab, amount, merchant] of [
        ['Inbox', '118.20', 'Café Mirabel'],
        ['Reports', '7', 'Kiosk'],
    ] as const) {
        await getTab(page, tab).focus();
        await page.keyboard.press('Enter');
        await page.getByTestId('tab-bar').getByRole('button', {name: 'New', exact: true}).focus();
        await page.keyboard.press('Enter');
        await page.getByRole('menuitem').first().waitFor();
        await reach(page, 'Create expense', 'ArrowDown');
        await page.keyboard.press('Enter');
        await untilFocused(page, 'Amount');
        // Matters in the second round: the draft of the expense just made must not supply its
        // amount to the next one.
        expect(await getPane(page).getByRole('textbox', {name: 'Amount'}).inputValue()).toBe('');
        await typeAmount(page, amount);

        await getText(page, 'Confirm details').waitFor();
        // The first attempt goes without a merchant and must be refused. From the button the focus
        // then travels backwards to the missing field.
        await reach(page, 'Create $');
        await page.keyboard.press('Enter');
        await getText(page, 'Please enter a valid merchant').waitFor();
        await reach(page, 'Merchant', 'Shift+Tab');
        await page.keyboard.press('Enter');
        await untilFocused(page, 'Merchant');
        await page.keyboard.type(merchant);
        await page.keyboard.press('Enter');
        await getText(page, merchant).waitFor();
        await untilBackAt(/^Merchant/);
        await reach(page, 'Category');
        await page.keyboard.press('Enter');
        await untilFocused(page, 'Search');
        await page.keyboard.type('Softw');
        // Enter takes a highlighted option, so the list has to be narrowed to the one that is
        // wanted before the key is pressed.
        await expect.poll(() => getPane(page).getByRole('option').allInnerTexts()).toEqual(['Software']);
        await page.keyboard.press('Enter');
        await untilBackAt(/^Category\s*Software/);
        await reach(page, 'Create $');
        await page.keyboard.press('Enter');
        // The second press comes at once, as from an impatient hand, and must not make another
        // expense. Over the two rounds that is four presses, while getAccepted below allows
        // exactly two requests.
        await page.keyboard.press('Enter');
        await getPane(page).waitFor({state: 'hidden'});
        await page.getByTestId('announcements').getByText('Done').first().waitFor();
    }
    const sent = await getAccepted('RequestMoney', 2);
    expect(sent).toMatchObject([
        {amount: '11820', merchant: 'Café Mirabel'},
        {amount: '700', merchant: 'Kiosk'},
    ]);
});

test('a bill is split three ways, and shares that miss it say by how much', async () => {
    await signInAndLoad();
    const page = await client.open('/start/split/manual');
    await typeAmount(page, '100');
    for (const name of ['Amélie Rousseau', 'Jonas Brückner']) {
        await getPane(page).getByLabel('Name, email, or phone').fill(name);
        await getText(page, name).click();
    }
    await getButton(page, 'Next').click();
    const getShare = (name: string) => getPane(page).getByRole('textbox', {name});
    // A hundred dollars do not divide by three: 3 × 33.33 is 99.99. The cent left over goes to the
    // person who splits the bill, which makes 33.34.
    await expect.poll(() => getShare('Ilse Brandt').inputValue()).toBe('33.34');

    // One share above the whole bill must be refused with the difference named. The pattern leaves
    // the amount open and checks its form alone.
    await getShare('Amélie Rousseau').fill('120');
    await getButton(page, 'Split $100.00').click();
    await getPane(page)
        .getByText(/\$\d+\.\d\d greater/)
        .waitFor();
    await getShare('Amélie Rousseau').fill('50');
    // With one share set to 50, the other 50 is divided between the two that were not touched, 25
    // each. Polling allows for the recalculation.
    await expect.poll(() => getShare('Jonas Brückner').inputValue()).toBe('25.00');
    await getButton(page, 'Split $100.00').click();

    const [bill] = await getAccepted('SplitBillAndOpenReport');
    const shares = JSON.parse(bill?.splits ?? '') as Array<{amount: number}>;
    // Sorted by value because the order of the people is not part of the check. The three shares
    // add up to 10000 cents, the whole bill.
    expect(shares.map(({amount}) => amount).toSorted((one, other) => one - other)).toEqual([2500, 2500, 5000]);
});

test('an invoice goes to somebody new, in the name and currency of a workspace that sends invoices', async () => {
    client.service.world.change((change) => {
        change.merge(`policy_${LUMEN}`, {isPolicyExpenseChatEnabled: true});
        // The default workspace is moved to one other than the sender expected below, so the test
        // fails if the invoice simply takes over the default.
        change.setOwn(client.service.service.accounts.find(ILSE) ?? 0, 'nvp_tallivo_activePolicyID', LUMEN);
    });
    const page = await client.signIn();
    await chooseFromCreateMenu(page, 'Send invoice');
    await typeAmount(page, '950');
    await getPane(page).getByLabel('Name, email, or phone').fill('pay@lantern.example');
    await getText(page, 'pay@lantern.example').click();
    await getText(page, 'Harbor & Pine').waitFor();
    await getButton(page, /Description/).click();
    await untilFocused(page, 'Description');
    await page.keyboard.type('Poster design');
    await page.keyboard.press('Enter');
    await getButton(page, /Poster design/).waitFor();
    // The workspace wants categories for what it pays, not for what it is paid
    expect(await getButton(page, /^Category/).innerText()).toBe('Category');
    await getButton(page, 'Send $950.00 invoice').click();
    expect(await getAccepted('SendInvoice')).toMatchObject([{amount: '95000', comment: 'Poster design'}]);
});

test('an invoice that is begun in its room shows the pictures of its receiver and its sender', async () => {
    const page = await signInAndLoad();
    await page.goto(new URL('/r/4100000000000007', page.url()).href);
    await page.getByRole('button', {name: 'Add to this chat'}).click();
    await page.getByRole('menuitem', {name: 'Send invoice'}).click();
    await typeAmount(page, '44');
    await getText(page, 'Lumen Print').waitFor();
    const letters = getPane(page).locator('[data-letter]').filter({visible: true});
    // The letters are compared in document order, the receiver's before the sender's. Polling
    // waits for both pictures, and a third one or a swapped pair fails.
    await expect.poll(() => letters.evaluateAll((all) => all.map((one) => one.getAttribute('data-letter')))).toEqual(['L', 'H']);
});

test('a per diem leads through workspace, destination, time and subrate in a narrow window', async () => {
    const page = await client.signIn(undefined, NARROW);
    await page.emulateMedia({colorScheme: 'dark'});
    await chooseFromCreateMenu(page, 'Create expense');
    await getPane(page).getByRole('tab', {name: 'Per diem'}).click();
    await getText(page, 'Harbor & Pine').click();
    await getText(page, 'Germany').click();
    // The dates are left as the step offers them, which is not a valid trip. The step must stay
    // open and say so.
    await getButton(page, 'Next').click();
    await getText(page, 'The trip must end after it begins').waitFor();
    await getPane(page).getByLabel('Start date').fill('2026-03-02');
    await getPane(page).getByLabel('End date').fill('2026-03-04');
    // Leaves the date field, so that its value is taken over before Next is pressed.
    await page.keyboard.press('Tab');
    await getButton(page, 'Next').click();
    await getButton(page, /Subrate/).click();
    await page.getByTestId('RowWithPane').getByText('Full day').click();
    // A quantity has to be a whole number: 2.5 is refused and 2 is accepted.
    await getPane(page).getByLabel('Quantity').fill('2.5');
    await getButton(page, 'Next').click();
    await getText(page, 'Please enter a valid quantity').waitFor();
    await getPane(page).getByLabel('Quantity').fill('2');
    await getButton(page, 'Next').click();
    await getText(page, '2 × Full day').waitFor();
    await getButton(page, /^Create .* expense/).click();
    // The merchant is put together from the destination and both dates, and the expense itself is
    // dated on the first day of the trip.
    expect(await getAccepted('CreatePerDiemRequest')).toMatchObject([
        {merchant: 'Germany, 2026-03-02 - 2026-03-04', created: '2026-03-02'},
    ]);
});

test('who adds a per diem on the page of a report stays there', async () => {
    await signInAndLoad();
    const address = '/r/4200000000000200';
    const page = await client.open(address);
    await page.getByTestId('money-header').getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Add expense'}).click();
    await page.getByRole('menuitem', {name: 'Create expense'}).click();
    await getPane(page).getByRole('tab', {name: 'Per diem'}).click();
    await getText(page, 'Germany').click();
    // Far enough ahead to lie after whatever start date the step proposes, so this test does not
    // depend on the day it runs.
    await getPane(page).getByLabel('End date').fill('2099-03-04');
    await page.keyboard.press('Tab');
    await getButton(page, 'Next').click();
    await getButton(page, /Subrate/).click();
    await page.getByTestId('RowWithPane').getByText('Full day').click();
    await getPane(page).getByLabel('Quantity').fill('2');
    await getButton(page, 'Next').click();
    await getButton(page, /^Create .* expense/).click();
    // The address is the one the test began at: adding the expense must lead neither to another
    // chat nor to another report.
    await expect.poll(() => new URL(page.url()).pathname).toBe(address);
});

test('a step opened by its address edits a saved expense, and says so when there is no draft', async () => {
    await signInAndLoad();
    // The first two addresses name a draft that nobody has begun, and the last one a kind of
    // expense that does not exist. Each must end in the view for things not found and not in an
    // empty form.
    for (const address of ['/create/submit/confirmation/1/77', '/create/submit/tag/9/1/77', '/create/gift/amount/1/77']) {
        const page = await client.open(address);
        await getPane(page).getByTestId('FullPageNotFoundView').waitFor();
        await page.close();
    }
    const page = await client.open('/edit/submit/amount/420000000000020001/4200000000000200015');
    await untilFocused(page, 'Amount');
    // Saving an empty amount must keep the step open and return the focus to the field. The amount
    // is then typed by key, which works only if it did.
    await getPane(page).getByRole('textbox', {name: 'Amount'}).fill('');
    await getButton(page, 'Save').click();
    await untilFocused(page, 'Amount');
    await page.keyboard.type('-12');
    await getButton(page, /Select a currency/i).click();
    await getPane(page).getByLabel('Search').fill('EUR');
    await page.keyboard.press('Enter');
    await getButton(page, 'Save').click();
    // The sign survives the change of currency: -12 is sent as -1200 cents, and amount and
    // currency go together in one request.
    expect(await getAccepted('UpdateMoneyRequestAmountAndCurrency')).toMatchObject([{amount: '-1200', currency: 'EUR'}]);
});

test('an edit that an approval overtakes leads back to the expense', async () => {
    const page = await client.signInElsewhere('amelie@harborandpine.studio');
    const reportID = '4200000000000101';
    await page.goto(new URL(`/r/${reportID}`, page.url()).href);
    await page.getByText('Mercado Sur', {exact: true}).filter({visible: true}).first().click();
    await getButton(page, /^Amount/).click();
    await untilFocused(page, 'Amount');
    const approver = await TestClient.signIn(client.service, 'priya@harborandpine.studio');
    // Sent by a second client while the amount step is open in the page. The code of the answer is
    // checked, since a refused approval would leave the step open and make the next wait fail
    // without a visible reason.
    expect((await approver.send('ApproveMoneyRequest', {reportID, full: 'true'})).jsonCode).toBe(200);
    await getPane(page).getByRole('textbox', {name: 'Amount'}).waitFor({state: 'detached'});
    await getText(page, 'Mercado Sur').waitFor();
    // The step has to give way to the expense it belongs to. Counting is enough here because the
    // expense has already been waited for.
    expect(await getPane(page).getByTestId('FullPageNotFoundView').count()).toBe(0);
});

test('an expense outlives the chat that it was begun in, and goes elsewhere without the codes of its workspace', async () => {
    const page = await client.signIn('zofia@harborandpine.studio');
    const begin = async (window: Page, amount: string) => {
        await window.goto(new URL('/create/submit/start/1/4100000000000001/manual', window.url()).href);
        await untilFocused(window, 'Amount');
        await window.keyboard.type(amount);
    };
    await begin(page, '12.50');
    await page.keyboard.press('Enter');
    await getButton(page, /^Category/).click();
    await getText(page, 'Client meals').click();
    await getButton(page, /Client meals/).waitFor();
    // The second window holds a draft at an earlier step, the amount, when the workspace goes. The
    // two windows together cover a draft with a chosen category and one that has barely begun.
    const other = await client.open();
    await begin(other, '7');
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    // The command takes its list of addresses as JSON text, so the array is put into text before
    // it is sent.
    const emailList = JSON.stringify(['zofia@harborandpine.studio']);
    expect((await ilse.send('DeleteMembersFromWorkspace', {policyID: '7A10C0FFEE0D1E01', emailList})).jsonCode).toBe(200);

    // Losing the chat must not close the pane: the amount stays, and the recipient turns into a
    // field that is still required.
    await getButton(page, /^To\s+Required/).waitFor();
    await getButton(page, 'Create $12.50 expense').click();
    await getText(page, 'Please select a participant').waitFor();
    await getButton(page, /^To/).click();
    await getText(page, 'Amélie Rousseau').click();
    await getButton(page, 'Create $12.50 expense').click();
    // The category was picked from the workspace that is gone and means nothing to the new
    // recipient, so it has to be sent empty.
    expect(await getAccepted('RequestMoney')).toMatchObject([{amount: '1250', category: '', payerEmail: 'amelie@harborandpine.studio'}]);

    // With its chat gone, this draft has no recipient left, so Enter on the amount leads to
    // choosing one instead of straight to the confirmation.
    await other.keyboard.press('Enter');
    await getText(other, 'Amélie Rousseau').click();
    await getButton(other, 'Create $7.00 expense').waitFor();
});

test('whoever works by key goes on where each step was opened', async () => {
    const page = await client.signIn();
    await page.goto(new URL('/r/4200000000000101', page.url()).href);
    const row = page.getByTestId('report-screen').getByRole('button', {name: /Mercado Sur/});
    const untilReached = (button: Locator) => button.and(page.locator(':focus')).waitFor();
    await row.press('Enter');
    await getButton(page, /^Merchant/).press('Enter');
    await untilFocused(page, 'Merchant');
    await page.keyboard.type(' 2');
    await page.keyboard.press('Enter');
    // The row's name contains the new merchant now, so this waits for the saved value and for the
    // focus in one go.
    await untilReached(getButton(page, /^Merchant.* 2$/));
    await getButton(page, 'Next').press('Enter');
    // Both expenses have a button called Next. Waiting for the first one's merchant to vanish
    // makes sure that the focus is checked on the second expense.
    await getPane(page).getByText('Mercado Sur 2').waitFor({state: 'detached'});
    await untilReached(getButton(page, 'Next'));
    await page.keyboard.press('Escape');
    // Closing the pane returns the focus to the row it was opened from, even though the pane has
    // since moved on to another expense.
    await expect.poll(() => row.evaluate((element) => element === document.activeElement)).toBe(true);
});

test('a tracked expense is submitted to a workspace, and keeps its category of that workspace', async () => {
    await signInAndLoad();
    const page = await client.open('/track-expense');
    await typeAmount(page, '18');
    await getButton(page, /Merchant/).click();
    await getPane(page).getByRole('textbox', {name: 'Merchant'}).fill('Pier 4');
    await getButton(page, 'Save').click();
    await getButton(page, /Category/).click();
    await getText(page, 'Client meals').click();
    await getButton(page, 'Create $18.00 expense').click();
    // The expense must have been accepted as a tracked one first, because the message offering to
    // submit it is used next.
    expect(await getAccepted('TrackExpense')).toMatchObject([{amount: '1800'}]);

    await page.getByRole('button', {name: 'Submit it to someone'}).last().click();
    await getText(page, 'Harbor & Pine').click();
    await getButton(page, 'Create $18.00 expense').click();
    // The category was chosen before there was any workspace to submit to. It must be sent along
    // unchanged when the expense moves there, together with the merchant.
    expect(await getAccepted('AddTrackedExpenseToPolicy')).toMatchObject([{amount: '1800', merchant: 'Pier 4', category: 'Client meals'}]);
});

test('every field of the confirmation leads to its step and back, and codes stay behind with their workspace', async () => {
    const page = await client.signIn();
    const choose = async (row: RegExp, title: string, text: string | RegExp) => {
        await getButton(page, row).click();
        await page.getByTestId(`Money_Request_Step_${title}`).getByText(text).first().click();
        // Steps slide over one another, so the finished one has to be gone before the next row is
        // pressed or its texts are looked for.
        await page.getByTestId(`Money_Request_Step_${title}`).waitFor({state: 'detached'});
    };
    await chooseFromCreateMenu(page, 'Create expense');
    await typeAmount(page, '120');
    await choose(/Category/, 'Category', /Meals/i);
    await choose(/Harbor & Pine/, 'Participants', 'Priya Raman');
    await choose(/Priya Raman/, 'Participants', 'Harbor & Pine');
    // The way through a person and back to the workspace drops the category, even though the
    // workspace at the end is the one it came from. It is then chosen a second time so that the
    // expense has one.
    await expect.poll(() => getButton(page, /Category/).innerText()).not.toMatch(/Meals/i);
    await choose(/Category/, 'Category', /Meals/i);
    await choose(/Project/, 'Tag', /Norrland/);
    // Matches a rate of two digits that does not begin with zero. A rate of nothing would leave no
    // tax to correct in the next step.
    await choose(/VAT/, 'Tax_Rate', /\([1-9]\d%\)/);
    await getButton(page, /Tax amount/).click();
    // More than the tax that the chosen rate allows on 120, so the step names the maximum and
    // stays open. Zero is within the range and must be sent as "0", not left out as if it were
    // empty.
    await getPane(page).getByRole('textbox', {name: 'Tax amount'}).fill('99');
    await getButton(page, 'Save').click();
    await getPane(page).getByText('Maximum tax amount is').waitFor();
    await getPane(page).getByRole('textbox', {name: 'Tax amount'}).fill('0');
    await getButton(page, 'Save').click();
    await getButton(page, /Date/).click();
    // Depending on how the field is rendered, it has one role or the other, and either is
    // accepted.
    await getPane(page)
        .getByRole('textbox', {name: 'Date'})
        .or(getPane(page).getByRole('combobox', {name: 'Date'}))
        .fill('2026-03-02');
    await getButton(page, 'Save').click();
    await getButton(page, /Merchant/).click();
    await getPane(page).getByRole('textbox', {name: 'Merchant'}).fill('Osteria');
    // Going back with an unsaved merchant asks first. Cancelling has to leave the typed name in
    // place, so that the save that follows can keep it.
    await getButton(page, 'Back').last().click();
    await page.getByRole('button', {name: 'Cancel'}).click();
    await getButton(page, 'Save').click();
    await getButton(page, /Attendees/).click();
    // The same person is entered twice in different case. The second entry must not be added as a
    // guest by that name, which the last check below looks for.
    for (const name of ['jonas', 'Jonas']) {
        await getPane(page).getByLabel('Name, email, or phone').fill(name);
        await page.keyboard.press('Enter');
    }
    await getPane(page).getByLabel('Name, email, or phone').fill('');
    // The step below lies in sight until this one has slid over it, and names the same people
    await expect.poll(() => getPane(page).getByText('Ilse Brandt', {exact: true}).filter({visible: true}).count()).toBe(1);
    await getText(page, 'Ilse Brandt').click();
    // The person who creates the expense is taken out above and put back by address, here with a
    // capital letter. The request must carry the address in its stored, lower-case form.
    await getPane(page).getByLabel('Name, email, or phone').fill('Ilse@harborandpine.studio');
    await page.keyboard.press('Enter');
    await getPane(page).getByLabel('Name, email, or phone').fill('A guest');
    await getText(page, 'A guest').click();
    await getButton(page, 'Save').click();
    await getButton(page, /Mileage for September/).click();
    await getPane(page).getByText('Create report').click();
    // Waiting for the report gives its ID, which the expense must name further down. It also keeps
    // the expense from being sent before its report.
    const [report] = await getAccepted('CreateAppReport');
    await getButton(page, 'Create $120.00 expense').click();

    const [expense] = await getAccepted('RequestMoney');
    expect(expense).toMatchObject({
        category: expect.stringMatching(/Meals/i),
        tag: expect.stringMatching(/Norrland/),
        taxAmount: '0',
        created: '2026-03-02',
        moneyRequestReportID: report?.moneyRequestReportID,
    });
    // The attendees arrive as text, so these checks look for substrings. Where the quotation marks
    // are included, the whole value has to match and not just a part of a longer one.
    expect(expense?.attendees).toContain('A guest');
    expect(expense?.attendees).toContain('jonas@harborandpine.studio');
    expect(expense?.attendees, 'who takes themself out can come back').toContain('"ilse@harborandpine.studio"');
    expect(expense?.attendees, 'somebody who is there comes no second time as a guest').not.toContain('"Jonas"');
});

test('a tax rate that an admin deletes meanwhile has to be chosen anew', async () => {
    const page = await signInAndLoad();
    const choose = async (row: RegExp, text: RegExp) => {
        await getButton(page, row).click();
        await getPane(page).getByText(text).filter({visible: true}).click();
    };
    await chooseFromCreateMenu(page, 'Create expense');
    await typeAmount(page, '115');
    await choose(/^VAT/, /^Food/);
    // Another admin deletes the rate while it is selected in the open confirmation. The page has
    // to learn of this without a reload.
    const tomas = await TestClient.signIn(client.service, 'tomas@harborandpine.studio');
    await tomas.send('DeletePolicyTaxes', {policyID: '7A10C0FFEE0D1E01', taxCodes: JSON.stringify(['id_FOOD'])});
    await getButton(page, /^VAT.*Required/).waitFor();
    await getButton(page, /Merchant/).click();
    await getPane(page).getByRole('textbox', {name: 'Merchant'}).fill('Osteria');
    await getButton(page, 'Save').click();
    // The deletion may not be passed over: creating is refused until another rate is chosen, and
    // the request then carries the code and the tax of that new rate alone.
    await getButton(page, 'Create $115.00 expense').click();
    await getText(page, 'VAT no longer valid').waitFor();
    await choose(/^VAT/, /^Reduced/);
    await getButton(page, 'Create $115.00 expense').click();
    expect(await getAccepted('RequestMoney')).toMatchObject([{taxCode: 'id_REDUCED', taxAmount: '1232'}]);
});

test("the composer's plus pays the other person of a chat", async () => {
    const page = await client.signIn();
    await page.getByText('Priya Raman', {exact: true}).first().click();
    await page.getByRole('button', {name: 'Add to this chat'}).filter({visible: true}).click();
    await page.getByRole('menuitem', {name: 'Pay Priya'}).click();
    await typeAmount(page, '5');
    await getText(page, 'Confirm details').waitFor();
    await getButton(page, /^(Pay|Mark)/)
        .first()
        .click();
    // Paying has more than one command, depending on the way of payment, so they are found by
    // their common beginning. Exactly one may have been sent, and it must have succeeded.
    await expect
        .poll(() => client.service.journal.entries.filter(({command}) => command.startsWith('SendMoney')))
        .toMatchObject([{jsonCode: 200}]);
});

test('a held Enter pays nobody before the confirmation has been seen', async () => {
    const page = await signInAndLoad();
    await page.getByText('Priya Raman', {exact: true}).first().click();
    await page.getByRole('button', {name: 'Add to this chat'}).filter({visible: true}).click();
    await page.getByRole('menuitem', {name: 'Pay Priya'}).click();
    await untilFocused(page, 'Amount');
    await page.keyboard.type('5');
    // Thirty rounds of 30 milliseconds make about 900 in all. Pressing a key down again without
    // releasing it counts as a repeat in the browser, just as a key that is held does.
    for (let time = 0; time < 900; time += 30) {
        await page.keyboard.down('Enter');
        await page.waitForTimeout(30);
    }
    await page.keyboard.up('Enter');
    const pay = getButton(page, /^(Pay|Mark)/).first();
    await pay.waitFor();
    const getPayments = () => client.service.journal.entries.filter(({command}) => command.startsWith('SendMoney'));
    // Read once and without polling, after the button has come into view: had the held key gone
    // through the confirmation, a payment could already be in the journal.
    expect(getPayments()).toEqual([]);
    await pay.click();
    await expect.poll(getPayments).toMatchObject([{jsonCode: 200}]);
});

test('a confirmation that is come back to shows no bill of another chat', async () => {
    const page = await signInAndLoad();
    for (const [name, amount] of [
        ['Ngozi Adeyemi', '5'],
        ['Priya Raman', '7'],
    ] as const) {
        await page.keyboard.press('Control+k');
        await page.keyboard.type(name);
        // Anchored at the start, so that an option which merely mentions the person further on is
        // not opened.
        const found = page.getByTestId('SearchRouter').getByRole('option', {name: new RegExp(`^${name}`)});
        await found.first().click();
        await page.getByRole('button', {name: 'Add to this chat'}).filter({visible: true}).click();
        await page.getByRole('menuitem', {name: 'Create expense'}).click();
        await typeAmount(page, amount);
        await getButton(page, `Create $${amount}.00 expense`).waitFor();
    }
    // Goes back past the second expense to a step of the first. Its draft has been replaced by
    // then, so the page must say that there is nothing here and must not offer the amount of the
    // other chat.
    await page.evaluate(() => window.history.go(-3));
    await getText(page, "Hmm... it's not here").waitFor();
    expect(await getButton(page, /^Create/).count()).toBe(0);
});

test('an expense that is refused with its new chat does not go with that unasked', async () => {
    const page = await signInAndLoad();
    client.service.faults.fail({jsonCode: 400}, {command: 'RequestMoney'});
    await chooseFromCreateMenu(page, 'Create expense');
    await typeAmount(page, '5');
    // The word boundary keeps the pattern from matching a label that merely starts with the same
    // two letters.
    await getButton(page, /^To\b/).click();
    await getPane(page).getByRole('textbox').fill('Ruth');
    await getPane(page).getByRole('option', {name: /^Ruth/}).first().click();
    await getButton(page, 'Create $5.00 expense').click();
    // The alert holds the message alone, so its parent is taken to reach the delete button beside
    // it.
    const notice = page.getByRole('alert').filter({hasText: 'Unexpected error creating this chat'}).locator('..');
    const question = page.getByRole('dialog', {name: 'Delete expense'});
    const card = page.getByTestId('report-screen').getByText('Ruth Keller owes $5.00').filter({visible: true});
    // The order matters: cancelling must leave the one card in place, and it is needed for the
    // second round, where confirming must remove it.
    for (const [answer, count] of [
        ['Cancel', 1],
        ['Delete expense', 0],
    ] as const) {
        await notice.getByRole('button', {name: 'Delete expense'}).click();
        await question.getByRole('button', {name: answer}).click();
        await question.waitFor({state: 'detached'});
        await expect.poll(() => card.count()).toBe(count);
    }
});

test('what was typed for one chat does not reach another, and a refused expense says so in its chat', async () => {
    const page = await client.signIn();
    await chooseFromCreateMenu(page, 'Create expense');
    await typeAmount(page, '118.20');
    await getText(page, 'Confirm details').waitFor();
    // Opens the start step for another chat while the first draft stands at its confirmation. The
    // amount typed here must replace the earlier one, and the recipient has to come from the
    // address.
    await page.goto(new URL('/create/submit/start/1/4100000000000004/manual', page.url()).href);
    await typeAmount(page, '5');
    await getText(page, 'Ngozi Adeyemi').waitFor();
    client.service.faults.fail({jsonCode: 400}, {command: 'RequestMoney'});
    await getButton(page, 'Create $5.00 expense').click();

    await page.getByText('Unexpected error submitting this expense').waitFor();
    // Nothing that was typed goes unasked
    await page.getByRole('button', {name: 'Delete expense'}).click();
    const question = page.getByRole('dialog', {name: 'Delete expense'});
    await question.getByRole('button', {name: 'Delete expense'}).click();
    // The amount has to disappear from the whole page, from the chat as well as from any preview.
    // Polling allows for the dialog closing first.
    await expect.poll(() => page.getByText('$5.00', {exact: true}).count()).toBe(0);
});

/**
 * Begins the expense with a list of results open behind the pane, chosen by its link in the
 * sidebar. It returns as soon as the last button is pressed and does not wait for the service, so
 * a caller who needs the answer must wait for it, and a failure has to be set up beforehand.
 */
async function createAmongResults(page: Page, merchant: string, list: RegExp) {
    await getTab(page, 'Reports').click();
    await page.getByTestId('SearchSidebar').getByRole('link', {name: list}).click();
    await chooseFromCreateMenu(page, 'Create expense');
    await typeAmount(page, '12');
    await getButton(page, /^Merchant/).click();
    await getPane(page).getByRole('textbox', {name: 'Merchant'}).fill(merchant);
    await page.keyboard.press('Enter');
    await getButton(page, 'Create $12.00 expense').click();
}

test('whoever opens a refused expense from the results and deletes it is back at them', async () => {
    const page = await client.signIn('lena@harborandpine.studio');
    client.service.faults.fail({jsonCode: 400}, {command: 'RequestMoney'});
    await createAmongResults(page, 'Pier', /^Reports/);
    // Kept as a locator and looked up again at the end, when the refused expense must have left
    // the results.
    const refused = page.getByTestId('SearchPage').getByRole('button', {name: 'Review'});
    await refused.click();
    await page.getByRole('button', {name: 'Delete expense'}).waitFor();
    // Nobody knows its next step, and nobody is asked. An inbox that was left before it had loaded goes on loading out of sight.
    await expect.poll(() => page.locator('svg:has(animateTransform)').filter({visible: true}).count()).toBe(0);
    await page.getByRole('button', {name: 'Delete expense'}).click();
    await page.getByRole('dialog', {name: 'Delete expense'}).getByRole('button', {name: 'Delete expense'}).click();
    await page.getByTestId('SearchPage').getByText('Site visit').waitFor();
    expect(await refused.count()).toBe(0);
});

test('whoever deletes an expense on no report from the results is back at them', async () => {
    const login = 'lena@harborandpine.studio';
    const lena = await TestClient.signIn(client.service, login);
    // Created by command and without a report, so the results contain it from the first load. The
    // amount is given in cents, 1200 for 12 dollars.
    await lena.send('TrackExpense', {transactionID: '9001', amount: 1200, currency: 'USD', merchant: 'Pier', created: '2026-12-30'});
    const page = await client.signIn(login);
    await getTab(page, 'Reports').click();
    await page.getByTestId('SearchPage').getByText('Pier').click();
    await getButton(page, 'More').click();
    await page.getByRole('menuitem', {name: 'Delete'}).click();
    await page.getByRole('dialog', {name: 'Delete expense'}).getByRole('button', {name: 'Delete'}).click();
    // Only the path is compared, since the address of the results carries its query along. Staying
    // on the deleted expense would leave another path here.
    await expect.poll(() => new URL(page.url()).pathname).toBe('/search');
});

test('an expense that was refused beside another one opens by itself, and is not selected with it', async () => {
    const page = await client.signIn('lena@harborandpine.studio');
    await createAmongResults(page, 'Quay', /^Expenses/);
    // The first expense has to be accepted before the failure is set up on the next line, or that
    // failure could hit this request instead of the second one.
    await getAccepted('RequestMoney');
    client.service.faults.fail({jsonCode: 400}, {command: 'RequestMoney'});
    await createAmongResults(page, 'Pier', /^Expenses/);
    await page.getByTestId('SearchPage').getByText('Unexpected error submitting this expense').waitFor();
    await page.getByTestId('SearchPage').getByText('Pier').click();
    await getButton(page, 'Delete expense').waitFor();
    await getPane(page)
        .getByRole('link', {name: /Expense Report/})
        .click();
    await page.getByRole('checkbox', {name: 'Select all'}).click();
    // Two expenses stand in the list but one is counted: selecting all must take the accepted one
    // and pass over the refused one.
    await expect.poll(() => page.getByRole('button', {name: /selected$/}).allInnerTexts()).toEqual(['1 selected']);
});
