/*
 * Plays out chats in a browser and checks what becomes of drafts, edits, unread marks, focus and
 * scroll position when windows, people or refused requests get in each other's way. The user's
 * windows come from the shared `client`, while other people act through `TestClient` sessions on
 * the same service, so that their messages reach the page as news. Outcomes are read from the page
 * itself, from what `readDisk` finds stored and from the journal of commands at the service. The
 * order of steps matters: a fault, a held request or a patched browser method has to be in place
 * before the action that is to meet it. Waits on the page, the disk or the journal between steps
 * make sure that one state is reached before the next step disturbs it.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {TestClient} from '../../../service/TestClient';
import {getComposer, getList, openChat, pick, PRIYAS_CHAT, say, ZOFIAS_CHAT} from './chatPage';
import {NARROW, setUpClient} from '../harness';
import {readDisk} from '../pageState';

/**
 * The tests reuse message IDs such as 9001 and expect exact numbers of commands in the journal, so
 * they rely on nothing being carried over from one test to the next.
 */
const client = setUpClient();

const ROOM = '4100000000000002';
const GROUP = '4100000000000003';
/**
 * The chat in which a user ends up, along with draft and files, after being removed from the group
 * they were writing in.
 */
const OWN_CHAT = '4100000000000008';
/**
 * Resolves the path against the address the page has now, so the page must already be in the app.
 * A path with a leading slash replaces the whole old path and its query.
 */
const visit = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);
/**
 * The text matches as a part of the entry and regardless of case, which is why numbered messages
 * are looked up with their full stop: "Number 3." does not find "Number 30.", where "Number 3"
 * would.
 */
const getEntry = (page: Page, text: string) => getList(page).getByRole('article').filter({hasText: text});
/** Nothing while nobody has the focus: the page itself holds the text of every message. */
const readFocus = (page: Page) =>
    page.evaluate(() => {
        const focused = document.querySelector(':focus');
        // The text stands in only where there is no label at all. For the composer and the edit
        // field this gives their labels, by which the tests tell the two apart.
        return focused?.getAttribute('aria-label') ?? focused?.textContent;
    });

/** Message N has the ID 9000 + N. */
async function letPriyaCountTo(last: number, first = 1) {
    const priya = await TestClient.signIn(client.service, 'priya@harborandpine.studio');
    // Both ends are included, and each message is sent only after the one before it is answered,
    // so they keep their order. A later call has to go on after the last number to avoid using an
    // ID twice: `letPriyaCountTo(36, 31)` sends 9031 to 9036.
    for (let count = first; count <= last; count += 1) {
        await priya.send('AddComment', {reportID: PRIYAS_CHAT, reportComment: `Number ${count}.`, reportActionID: String(9000 + count)});
    }
}

test('what was typed outlives a refusal, a reload and the window', async () => {
    const page = await client.signIn();
    await openChat(page, ROOM);
    // Only the first message is refused. The fault has to be set before it is sent, and `times: 1`
    // lets the second attempt below go through.
    client.service.faults.fail({jsonCode: 400}, {command: 'AddComment', times: 1});
    await say(page, 'Meet at *nine*');
    // Something new is in the composer by the time the refused message is dismissed, so the
    // returning text has to join it and must not replace it.
    await getComposer(page).fill('Also:');
    await getEntry(page, 'Meet at nine')
        .getByRole('button', {name: /Close|Dismiss/})
        .click();
    // The new text comes first and the refused one follows on a line of its own. It returns as it
    // was typed, with its asterisks, though the entry showed it without them.
    await expect.poll(() => getComposer(page).inputValue()).toBe('Also:\nMeet at *nine*');

    await getComposer(page).press('Enter');
    // The refused message is in question here too, so the check looks for "Also:", which only the
    // second one contains.
    await expect.poll(() => client.service.journal.of('AddComment').at(-1)?.parameters.reportComment).toContain('Also:');
    // With the composer empty after sending, the arrow opens the last message for editing.
    await getComposer(page).press('ArrowUp');
    const field = page.getByRole('textbox', {name: 'Edit message'});
    await field.pressSequentially(' at the north gate, by the buses', {delay: 50});
    // The reload follows the last key without waiting for the disk, so the edit has to survive
    // even if its last letters were typed just now.
    await page.reload();
    await expect.poll(() => field.inputValue()).toBe('Also:\nMeet at *nine* at the north gate, by the buses');
    // After a reload the composer has the focus although an edit is open. Closing the emoji picker
    // of the edit must then give the focus to the edit field and not back to the composer.
    await getComposer(page).and(page.locator(':focus')).waitFor();
    await getList(page).getByRole('button', {name: 'Emoji'}).click();
    await page.getByRole('dialog', {name: 'Emoji'}).waitFor();
    await page.keyboard.press('Escape');
    await field.and(page.locator(':focus')).waitFor();

    await getComposer(page).fill('And bring a coat');
    await page.reload();
    await expect.poll(() => getComposer(page).inputValue()).toBe('And bring a coat');

    // `keyboard.type` writes to whatever has the focus, so typing before the composer has it would
    // lose letters.
    await getComposer(page).and(page.locator(':focus')).waitFor();
    await page.keyboard.type(' and boots');
    await page.close();
    // The new window has nothing but what the closed one left in storage, and that has to include
    // the words typed just before it closed.
    const reopened = await client.open(`r/${ROOM}`);
    await expect.poll(() => getComposer(reopened).inputValue()).toBe('And bring a coat and boots');
});

test('what was typed while the disk was full is stored once there is room', async () => {
    const page = await client.signIn();
    await openChat(page, ROOM);
    await page.evaluate(() => {
        // Keeps the real method, both to pass on writes under other keys and to put it back later.
        // Only writes of composer drafts fail, so the rest of the app goes on storing.
        const {put} = IDBObjectStore.prototype;
        IDBObjectStore.prototype.put = function putUnlessFull(value, key) {
            if (typeof key === 'string' && key.startsWith('reportDraftComment')) {
                throw new DOMException('The disk is full', 'QuotaExceededError');
            }
            return put.call(this, value, key);
        };
        window.addEventListener('room', () => Object.assign(IDBObjectStore.prototype, {put}));
    });
    await getComposer(page).fill('Bring a coat');
    // The notice proves that a write has failed by now. Without this wait the room could come back
    // before the first attempt, and no retry would be tested.
    await page.getByText("Your latest changes couldn't be saved on this device").waitFor();
    await page.evaluate(() => window.dispatchEvent(new Event('room')));
    // Nothing is typed after the failure, so the draft can only get here because the client stores
    // it again by itself.
    await expect.poll(() => readDisk(page, `reportDraftComment_${ROOM}`)).toBe('Bring a coat');
});

test('a message that is changed in two windows has one text in both', async () => {
    const page = await client.signIn();
    await openChat(page, GROUP);
    const other = await client.open(`r/${GROUP}`);
    await getEntry(other, 'Dinner is split').waitFor();
    await getEntry(page, 'Dinner is split').click({button: 'right'});
    await page.getByText('Edit message').click();
    // One locator for each window, in the order `page`, `other`. The edit is begun in the first,
    // and its field has to open in the second without any action there.
    const [here, there] = [page, other].map((window) => window.getByRole('textbox', {name: 'Edit message'}));
    await there!.waitFor();
    await here!.fill('Dinner was split');
    await expect.poll(() => there!.inputValue()).toBe('Dinner was split');
    // Now the change goes the other way, so neither window may treat its own text as the only one
    // that counts.
    await there!.fill('Dinner was split, and good');
    await expect.poll(() => here!.inputValue()).toBe('Dinner was split, and good');
});

test('a narrow window keeps its composer while a message is edited in another one', async () => {
    const page = await client.signIn(undefined, NARROW);
    const other = await client.open(`r/${ROOM}`, NARROW);
    await getComposer(other).waitFor();
    await openChat(page, GROUP);
    await getEntry(page, 'Dinner is split').click({button: 'right'});
    await page.getByText('Edit message').click();
    // In a narrow window the edit field takes the place of the composer. This confirms it for the
    // window that edits, before the other one is checked for the opposite.
    await getComposer(page).waitFor({state: 'detached'});
    // Comes after all that the other window hears of this one
    await getComposer(other).fill('Bring a coat');
    // The text is typed in `other` but read through `page`, as both windows share one disk.
    await expect.poll(() => readDisk(page, `reportDraftComment_${ROOM}`)).toBe('Bring a coat');
    await getComposer(other).waitFor();
});

test('a message lets go of its menu when that of another one opens', async () => {
    const page = await client.signIn();
    await openChat(page, GROUP);
    await getEntry(page, 'Who paid').click({button: 'right', position: {x: 400, y: 20}});
    await page.getByText('Copy message').waitFor();
    await getEntry(page, 'Dinner is split').click({button: 'right', position: {x: 80, y: 20}});
    await page.getByText('Edit message').waitFor();
    await page.keyboard.press('Escape');
    // Moves the pointer off the messages, since an entry under it would show its buttons anyway. A
    // button that is left now would belong to an entry that still believes its menu is open.
    await getComposer(page).hover();
    await expect.poll(() => getList(page).getByRole('button', {name: 'Reply in thread'}).count()).toBe(0);
});

test('a description outlives its closed pane and a refusal', async () => {
    const page = await client.signIn();
    await visit(page, `/r/${ROOM}/description`);
    const description = page.getByRole('textbox', {name: 'Room description'});
    // Waits for the present description, so that the text filled in next replaces something
    // already loaded and is not itself overwritten by it.
    await expect.poll(() => description.inputValue()).toContain('Trips');
    await description.fill('Trains only');
    // Closes the pane without saving. The text must be there again when the same address is opened
    // anew.
    await page.keyboard.press('Escape');
    await description.waitFor({state: 'detached'});
    await visit(page, `/r/${ROOM}/description`);
    await expect.poll(() => description.inputValue()).toBe('Trains only');

    client.service.faults.fail({jsonCode: 400}, {command: 'UpdateRoomDescription', times: 1});
    // The wait for the response begins before the click, as an answer that came before anybody
    // waited would be missed.
    await Promise.all([page.waitForResponse(/UpdateRoomDescription/), page.getByRole('button', {name: 'Save'}).click()]);
    const row = page.getByRole('button', {name: /Room description/});
    // The row shows the new text until the refusal takes it back. The filter holds the click until
    // then, so the pane opens after the refusal and still has to offer the refused words.
    await row.filter({hasNotText: 'Trains only'}).click();
    await expect.poll(() => description.inputValue()).toBe('Trains only');
});

test('a description outlives a window that closes before it is on the disk', async () => {
    await client.signIn();
    const page = await client.open(`r/${ROOM}/description`);
    const getDescription = (window: Page) => window.getByRole('textbox', {name: 'Room description'});
    await getDescription(page).waitFor();
    await page.evaluate(() => {
        // Assigning `oncomplete` now does nothing, so the window never hears through it that a
        // transaction is done. With `put` emptied below, nothing it writes that way reaches the
        // database, and the text has to outlive the window by another route.
        Object.defineProperty(IDBTransaction.prototype, 'oncomplete', {set() {}});
        Object.assign(IDBObjectStore.prototype, {put() {}});
    });
    await getDescription(page).fill('Trains only');
    await page.close();
    const reopened = await client.open(`r/${ROOM}/description`);
    await expect.poll(() => getDescription(reopened).inputValue()).toBe('Trains only');
});

test('a link to an old message leads on to the newest, and one to no message says so', async () => {
    // With 220 messages, number 10 lies far from the newest, so the way down leads through
    // messages that are not around the linked one.
    await letPriyaCountTo(220);
    const page = await client.signIn();
    await visit(page, `/r/${PRIYAS_CHAT}/9010`);
    await getEntry(page, 'Number 10.').waitFor();
    // A trial only checks that the button can be clicked, without clicking it. The end has to be
    // reached by scrolling below.
    await page.getByRole('button', {name: 'Latest messages'}).click({trial: true});
    // The wheel acts on what is under the pointer, so the pointer must rest on the list first.
    await getList(page).hover();
    // Each call scrolls on before it looks, so polling it is what moves the list down, with time
    // between the turns for further messages to load.
    const isAtEnd = async () => {
        await page.mouse.wheel(0, 4000);
        return getEntry(page, 'Number 220.').isVisible();
    };
    await expect.poll(isAtEnd, {interval: 200}).toBe(true);

    // Priya's messages have the IDs 9001 to 9220, so this one leads to none of them.
    await visit(page, `/r/${PRIYAS_CHAT}/123`);
    await page.getByText('Go to the chat instead.').click();
    await getEntry(page, 'Number 220.').waitFor();
});

// The name of the button, the part of the address it should lead to, and the window size. An
// undefined size leaves the choice to `signIn`. The title uses only the first two.
test.each([
    ['Go back to home page', ZOFIAS_CHAT, undefined],
    ['Back', ZOFIAS_CHAT, undefined],
    ['Back', '/home', NARROW],
])('"%s" leads from a chat that is not there to %s', async (name, place, viewport) => {
    const page = await client.signIn(undefined, viewport);
    // Gives "Back" a chat to return to. In a narrow window it is expected to lead to the list of
    // chats at `/home` instead.
    await openChat(page);
    await visit(page, '/r/4999999999999999');
    // Without `exact`, "Back" would also match "Go back to home page", since names match by part
    // and regardless of case.
    await page.getByRole('button', {name, exact: true}).click();
    await expect.poll(() => page.url()).toContain(place);
});

test('a chat that was opened at its newest message goes along with the next ones, and a message keeps no mark of its menu', async () => {
    await letPriyaCountTo(30);
    const page = await client.signIn();
    // The link names the newest message. The chat must treat this as standing at its end, not as a
    // place in the past to hold on to.
    await visit(page, `/r/${PRIYAS_CHAT}/9030`);
    await getEntry(page, 'Number 30.').click({button: 'right'});
    await page.getByText('Copy message').click();
    await page.getByRole('dialog').waitFor({state: 'detached'});
    // With the pointer away from the entry and its menu closed, nothing should keep the buttons of
    // the entry on show.
    await getComposer(page).hover();
    await getList(page).getByRole('button', {name: 'Reply in thread'}).waitFor({state: 'detached'});

    await letPriyaCountTo(36, 31);
    // The bottom edge is measured from the top of the window, so a small enough value means that
    // the list has moved up to bring the new message into view.
    await expect.poll(() => getEntry(page, 'Number 36.').evaluate((entry) => entry.getBoundingClientRect().bottom)).toBeLessThan(740);
});

test('a chat keeps its place while an emoji is picked, and then goes along with what came meanwhile', async () => {
    await letPriyaCountTo(30);
    const page = await client.signIn();
    await visit(page, `/r/${PRIYAS_CHAT}`);
    // Rounded, so that fractions of a pixel do not count as movement when the two readings are
    // compared.
    const readTop = async () => Math.round((await getEntry(page, 'Number 28.').boundingBox())?.y ?? 0);
    const picker = page.getByRole('dialog', {name: 'Emoji'});
    await getEntry(page, 'Number 28.').hover();
    await getList(page).getByRole('button', {name: 'Add reaction'}).click();
    await picker.waitFor();
    // Read with the picker already open, so that a shift caused by opening it does not count.
    const top = await readTop();

    await letPriyaCountTo(32, 31);
    // Attached is enough: while the list holds its place the new message may lie below the view,
    // and waiting for it to be visible could then fail.
    await getEntry(page, 'Number 32.').waitFor({state: 'attached'});
    // Two messages have come in below, yet number 28 has not moved, so the picker still stands
    // beside the message it was opened for.
    expect(await readTop()).toBe(top);
    await page.keyboard.press('Escape');
    await picker.waitFor({state: 'detached'});
    await expect.poll(() => getEntry(page, 'Number 32.').evaluate((entry) => entry.getBoundingClientRect().bottom)).toBeLessThan(740);

    await page.locator(`[data-report-id="${ROOM}"]`).click();
    await getEntry(page, 'Northline has new seats').waitFor();
    // The chat before lies beneath for a moment more
    await page.getByRole('button', {name: 'Emoji'}).filter({visible: true}).last().click();
    await picker.waitFor();
    // Leaving the chat must close its picker too, since the chat it belongs to is gone from view.
    await page.goBack();
    await picker.waitFor({state: 'detached'});
});

test('the open chat stays unread once it is marked so, also where it is open on another device', async () => {
    await letPriyaCountTo(2);
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    const readLabel = () => page.locator(`[data-report-id="${PRIYAS_CHAT}"]`).getAttribute('aria-label');
    // The chat has to count as read before it is marked. Otherwise the label checked at the end
    // could be left over from before.
    await expect.poll(readLabel).not.toContain('New messages');
    const elsewhere = await client.signInElsewhere('ilse@harborandpine.studio');
    await openChat(elsewhere, PRIYAS_CHAT);
    await getEntry(elsewhere, 'Number 2.').waitFor();
    await getEntry(page, 'Number 2.').click({button: 'right'});
    await page.getByText('Mark as unread').click();
    await page.getByRole('dialog').waitFor({state: 'detached'});
    // The line shows that the mark has reached the other device, where the same chat is open. Only
    // then does the label below prove that neither open chat has undone it.
    await elsewhere.getByRole('separator', {name: 'New message line indicator'}).waitFor();
    await expect.poll(readLabel).toContain('New messages');

    // Leaving the chat and coming back counts as reading it, which ends the mark.
    await page.locator(`[data-report-id="${ROOM}"]`).click();
    await page.locator(`[data-report-id="${PRIYAS_CHAT}"]`).click();
    await expect.poll(readLabel).not.toContain('New messages');
});

test('what was spent stands above the talk about it also where it comes last', async () => {
    const {world} = client.service;
    const key = 'transactions_420000000000010001';
    // Taken before the expense is removed, as the same value is put back later. The report is then
    // laid out without its expense, which arrives last.
    const expense = world.shared(key);
    world.change((change) => change.set(key, null));
    const page = await client.signIn();
    await visit(page, '/r/4200000000000100015');
    // The rows must be there before the expense returns, or it would simply be part of the first
    // layout.
    await page.getByTestId('money-report-list').locator('[data-row="1"]').waitFor({state: 'attached'});
    world.change((change) => change.set(key, expense));
    await expect.poll(() => page.getByTestId('ExpenseDetailsView').count()).toBe(1);
});

test('what is said about the only expense of a report is unread until it is seen, and again when it is marked so', async () => {
    const report = '4200000000000100';
    const jonas = await TestClient.signIn(client.service, 'jonas@harborandpine.studio');
    // The comment goes to the thread of the expense, whose ID is that of the report with 015
    // added: 4200000000000100 becomes 4200000000000100015. The checks below look at the row of the
    // report itself, which has to count it as news.
    await jonas.send('AddComment', {reportID: `${report}015`, reportComment: 'By bicycle, in fact.', reportActionID: '9001'});
    const page = await client.signIn();
    await visit(page, `/r/${report}`);
    const row = page.locator(`[data-report-id="${report}"]`);
    const readLabel = () => row.getAttribute('aria-label');
    await page.getByRole('button', {name: 'New messages', exact: true}).click();
    await page.getByText('By bicycle, in fact.').filter({visible: true}).last().waitFor();
    await expect.poll(readLabel).not.toContain('New messages');

    await row.click({button: 'right'});
    await page.getByText('Mark as unread').click();
    await page.getByRole('dialog').waitFor({state: 'detached'});
    await expect.poll(readLabel).toContain('New messages');
    await row.click({button: 'right'});
    await page.getByText('Mark as read').click();
    await expect.poll(readLabel).not.toContain('New messages');

    // A page that shows whole has room for hardly a line more
    await page.setViewportSize({width: 1280, height: 1500});
    await visit(page, `/r/${report}`);
    const list = page.getByTestId('money-report-list');
    // Sets the window height so that the given number of pixels is left between the message and
    // the lower edge of the list. With a window of 1500, a list that ends at 1400 and a message
    // that ends at 1100, the room is 300. For 15 pixels the height becomes 1500 - 300 + 15 = 1215.
    // This relies on the list shrinking along with the window.
    const leaveRoomBelow = async (text: string, pixels: number) => {
        const said = list.getByRole('article').filter({hasText: text});
        await said.waitFor();
        const [listBox, saidBox] = await Promise.all([list.boundingBox(), said.boundingBox()]);
        const room = (listBox?.y ?? 0) + (listBox?.height ?? 0) - (saidBox?.y ?? 0) - (saidBox?.height ?? 0);
        await page.setViewportSize({width: 1280, height: Math.round((page.viewportSize()?.height ?? 0) - room + pixels)});
    };
    // Leaves no room for another message, so the next comment arrives out of view and must stay
    // unread until the button leads to it.
    await leaveRoomBelow('By bicycle, in fact.', 15);
    await jonas.send('AddComment', {reportID: `${report}015`, reportComment: 'And back by tram.', reportActionID: '9002'});
    await page.getByRole('button', {name: 'New messages', exact: true}).click();
    await expect.poll(readLabel).not.toContain('New messages');

    // What the user has done since may go on standing below the view
    await page.locator(`[data-report-id="${ROOM}"]`).click();
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    // The comment by Jonas comes between two actions of the user's own, so the last entry is one
    // of these and not the news.
    await ilse.send('HoldRequest', {transactionIDList: `${report}01`, comment: 'Which tram?'});
    await jonas.send('AddComment', {reportID: `${report}015`, reportComment: 'The last one.', reportActionID: '9003'});
    await ilse.send('UnHoldRequest', {transactionID: `${report}01`});
    await visit(page, `/r/${report}`);
    await expect.poll(readLabel).toContain('New messages');
    // The comment is in view while what follows it has only 15 pixels. Seeing the comment must be
    // enough for the report to count as read.
    await leaveRoomBelow('The last one.', 15);
    await expect.poll(readLabel).not.toContain('New messages');

    await say(page, 'On foot, then.');
    await expect.poll(() => client.service.journal.of('AddComment').at(-1)?.parameters.reportComment).toBe('On foot, then.');
    await page.locator(`[data-report-id="${ROOM}"]`).click();
    await page.goBack();
    await list.getByText('On foot, then.').waitFor();
    const countLines = () => list.getByRole('separator', {name: 'New message line indicator'}).count();
    // Coming back to the report must not put the line for new messages above the user's own reply.
    await expect.poll(countLines, {message: 'own words are no news'}).toBe(0);

    await list.getByRole('article').filter({hasText: 'The last one.'}).click({button: 'right'});
    await page.getByText('Mark as unread').click();
    await page.getByRole('dialog').waitFor({state: 'detached'});
    await page.locator(`[data-report-id="${ROOM}"]`).click();
    await page.goBack();
    // Unlike before, the line has to survive leaving and returning, because this time the comment
    // was marked on purpose.
    await expect.poll(countLines, {message: 'what was marked is still to be read'}).toBe(1);
});

test('an own report that is marked as unread stays so until the line below its only expense is seen again', async () => {
    const report = '4200000000000204';
    const ngozi = await TestClient.signIn(client.service, 'ngozi@harborandpine.studio');
    await ngozi.send('AddComment', {reportID: `${report}015`, reportComment: 'By boat?', reportActionID: '9003'});
    // A low window, so that the comment below the expense is out of view when the report opens.
    const page = await client.signIn(undefined, {width: 1280, height: 520});
    await visit(page, `/r/${report}`);
    const row = page.locator(`[data-report-id="${report}"]`);
    const goToNews = () => page.getByRole('button', {name: 'New messages', exact: true}).click();
    await goToNews();
    await expect.poll(() => row.getAttribute('aria-label')).not.toContain('New messages');
    await row.click({button: 'right'});
    await page.getByText('Mark as unread').click();
    await page.getByRole('dialog').waitFor({state: 'detached'});
    await page.locator(`[data-report-id="${ROOM}"]`).click();
    await row.click();
    // The button has to be there again, which shows that returning to the report has not used up
    // the mark. Only going down to the comment does.
    await goToNews();
    await expect.poll(() => row.getAttribute('aria-label')).not.toContain('New messages');
});

test('a long report is read once its head tells how far it has come, unless a comment or a mark below is still to be seen', async () => {
    const report = '4200000000000001';
    const ilse = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    const page = await client.signIn('zofia@harborandpine.studio', {width: 1280, height: 600});
    const row = page.locator(`[data-report-id="${report}"]`);
    const readLabel = () => row.getAttribute('aria-label');
    const goToNews = () => page.getByRole('button', {name: 'New messages', exact: true}).click();
    await ilse.send('ApproveMoneyRequest', {reportID: report});
    await expect.poll(readLabel).toContain('New messages');
    await row.click();
    // Opening is enough here, with no step down the list, as an approval is told by the head of
    // the report.
    await expect.poll(readLabel).not.toContain('New messages');

    await row.click({button: 'right'});
    await page.getByText('Mark as unread').click();
    await page.getByRole('dialog').waitFor({state: 'detached'});
    await page.locator(`[data-report-id="${ZOFIAS_CHAT}"]`).click();
    await row.click();
    // The mark sits below, out of reach of the head, so this time the user has to go down to it.
    await goToNews();
    await expect.poll(readLabel).not.toContain('New messages');

    // On another computer the comment is not among the entries that come first
    await page.locator(`[data-report-id="${ZOFIAS_CHAT}"]`).click();
    await ilse.send('AddComment', {reportID: report, reportComment: 'Good trip?', reportActionID: '9001'});
    // 25 rounds of two commands put 50 later actions after the comment, which pushes it out of the
    // first batch that a new device loads.
    for (let count = 0; count < 25; count += 1) {
        await ilse.send('UnapproveExpenseReport', {reportID: report});
        await ilse.send('ApproveMoneyRequest', {reportID: report});
    }
    const elsewhere = await client.signInElsewhere('zofia@harborandpine.studio');
    await elsewhere.setViewportSize({width: 1280, height: 600});
    await visit(elsewhere, `/r/${report}`);
    // Proves that the device had to ask for older entries. The button below must then appear for a
    // comment that was not in the first batch.
    await expect.poll(() => client.service.journal.of('GetOlderActions').length).toBeGreaterThan(0);
    await elsewhere.getByRole('button', {name: 'New messages', exact: true}).click();
});

test('a conversation is held by keyboard alone', async () => {
    await letPriyaCountTo(30);
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    // Presses the keys one after another on whatever has the focus, so a wrong stop on the way
    // sends the rest of them to the wrong place.
    const press = async (...keys: string[]) => {
        for (const key of keys) {
            await page.keyboard.press(key);
        }
    };
    await getEntry(page, 'Number 30.').waitFor();
    // A chat that opens takes the keyboard
    await getComposer(page).and(page.locator(':focus')).waitFor();
    await press('Shift+Tab', 'Shift+Tab');
    const reachedEntry = page.getByRole('article', {name: /^Priya Raman.*Number 30\./}).and(page.locator(':focus'));
    await reachedEntry.waitFor();
    // Goes from number 30 up to 29, sideways into its buttons and presses the first, which adds a
    // reaction. The journal confirms that it was for 9029.
    await press('ArrowUp', 'ArrowRight', 'Enter');
    await expect.poll(() => client.service.journal.of('AddEmojiReaction')[0]?.parameters.reportActionID).toBe('9029');
    await press('ArrowUp', 'Tab', 'Tab');
    await expect.poll(() => readFocus(page)).toBe('Write something...');

    // Coming back from the composer lands on number 30 again, though the arrows had moved higher
    // up before. Enter then opens its menu.
    await press('Shift+Tab', 'Shift+Tab', 'Enter');
    await page.getByRole('dialog').getByText('Flag as offensive').waitFor();
    await press('Escape');
    // Closing a menu or picking an emoji has to hand the focus back to the same entry, or the next
    // Enter would go astray.
    await reachedEntry.waitFor();
    await press('Enter');
    await page.getByRole('dialog').getByRole('button', {name: 'Add reaction'}).press('Enter');
    await page.getByRole('dialog', {name: 'Emoji'}).getByRole('textbox').pressSequentially('rocket');
    await press('Enter');
    await reachedEntry.waitFor();
    await press('Enter');
    await page.getByRole('dialog').getByText('Reply in thread').waitFor();
    await press('ArrowDown', 'Enter');
    await page.getByRole('button', {name: 'Thread', exact: true}).waitFor();
    // The composer of the thread must have the focus before anything is typed, as no click puts it
    // there.
    await expect.poll(() => readFocus(page)).toBe('Write something...');
    await page.keyboard.type('Notd');
    await press('Enter');
    await getEntry(page, 'Notd').waitFor();
    await press('ArrowUp');
    await expect.poll(() => readFocus(page)).toBe('Edit message');
    // The caret stands at the end of "Notd", so removing the d and typing "ed" makes "Noted".
    await press('Backspace', 'e', 'd', 'Enter');
    await getEntry(page, 'Noted').waitFor();
    await expect.poll(() => readFocus(page)).toBe('Write something...');
});

test('a thread that could not be created says so, and leaves the inbox once that is put away', async () => {
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    await getEntry(page, 'parcel stamps').click({button: 'right'});
    // Lets the request for the chat itself arrive first. The fault set next counts for a single
    // `OpenReport`, which has to be that of the new thread.
    await expect.poll(() => client.service.journal.of('OpenReport').at(-1)?.parameters.reportID).toBe(PRIYAS_CHAT);
    client.service.faults.fail({jsonCode: 404}, {command: 'OpenReport', times: 1});
    await page.getByRole('dialog').getByText('Reply in thread').click();
    const failed = page.getByRole('region', {name: 'List of chats'}).getByRole('button', {name: /parcel stamps.*errors/});
    await failed.waitFor();
    await getList(page).getByText('Unexpected error creating this chat').waitFor();
    await getList(page).getByRole('button', {name: 'Close'}).click();
    await failed.waitFor({state: 'detached'});
});

test('the first file is attached without a connection', async () => {
    const page = await client.signIn();
    // The wait starts before the chat is opened, as this code may be fetched at any time after. It
    // has to be loaded while there is a connection, since it cannot be fetched later.
    const isFetched = page.waitForResponse(/AttachmentModalScreen/);
    await openChat(page);
    await isFetched;
    await page.waitForLoadState('networkidle');
    await client.context.setOffline(true);
    await pick(page, {name: 'notes?.txt', mimeType: 'text/plain', buffer: Buffer.alloc(400, 'a')});
    await page.getByRole('dialog', {name: /notes/}).getByRole('button', {name: 'Send'}).press('Enter');
    // The entry appears while still offline, with the question mark in its name replaced by an
    // underscore.
    await getEntry(page, 'notes_.txt').waitFor();
    await client.context.setOffline(false);
    // Exactly one: once the connection is back, the waiting file must be sent, and not twice.
    await expect.poll(() => client.service.journal.of('AddAttachment')).toHaveLength(1);
});

test('a picture opens from the results of a search, among the others that were found', async () => {
    const page = await client.signIn();
    // A piece of the page itself serves as a genuine PNG, so no picture file is needed.
    const picture = new Uint8Array(await page.screenshot({clip: {x: 0, y: 0, width: 200, height: 200}}));
    const priya = await TestClient.signIn(client.service, 'priya@harborandpine.studio');
    for (const [index, name] of ['first.png', 'second.png'].entries()) {
        const file = new File([picture], name, {type: 'image/png'});
        await priya.send('AddAttachment', {reportID: PRIYAS_CHAT, reportActionID: String(9000 + index), file});
    }
    await visit(page, '/search?q=type:chat');
    // Opening the second of two files shows by the "2 / 2" below that both finds can be paged
    // through, in the order they were sent.
    await page.getByRole('button', {name: 'View attachment: second.png', exact: true}).click();
    await page
        .getByRole('dialog', {name: /second/})
        .getByText('2 / 2')
        .waitFor();
    await expect.poll(() => page.url()).toContain('hashKey=');
});

test('the first reply in a thread shows also to somebody who has only its address', async () => {
    const priya = await TestClient.signIn(client.service, 'priya@harborandpine.studio');
    // The IDs build on each other: 901 is the room, 902 a message in it, and 903 the thread that
    // hangs on that message.
    await priya.send('AddWorkspaceRoom', {reportID: '901', policyID: '7A10C0FFEE0D1E01', reportName: '#moves', visibility: 'restricted'});
    await priya.send('AddComment', {reportID: '901', reportActionID: '902', reportComment: 'Who moves where?'});
    await priya.send('OpenReport', {reportID: '903', parentReportActionID: '902', emailList: 'priya@harborandpine.studio'});
    const page = await client.signIn();
    await openChat(page, '903');
    await say(page, 'Second floor');
    // A count of one rules out both a reply that stays hidden and one that shows twice, as written
    // here and as it comes back from the service.
    await expect.poll(() => getEntry(page, 'Second floor').count()).toBe(1);
});

test('whoever leaves a group after a look into one of its threads goes on in a chat that is still there', async () => {
    const [group, thread] = [GROUP, '902'];
    const elsewhere = await TestClient.signIn(client.service, 'ilse@harborandpine.studio');
    await elsewhere.send('AddComment', {reportID: group, reportActionID: '901', reportComment: 'Hello'});
    await elsewhere.send('OpenReport', {reportID: thread, parentReportActionID: '901', emailList: 'ilse@harborandpine.studio'});
    const page = await client.signIn();
    // Puts the thread into the page's history before the group is opened, so that leaving the
    // group could lead back into it.
    await openChat(page, thread);
    await visit(page, `/r/${group}/details`);
    await page.getByRole('button', {name: 'Leave', exact: true}).click();
    await expect.poll(() => client.service.journal.of('LeaveGroupChat')).toHaveLength(1);
    await expect.poll(() => page.url()).not.toMatch(new RegExp(`/r/(${group}|${thread})`));
    await getComposer(page).waitFor();
});

/** Opens a group of somebody else, with half a message in it, and gives the way to be removed from it. */
async function writeInGroup() {
    const amelie = await TestClient.signIn(client.service, 'amelie@harborandpine.studio');
    const reportID = '4999999999999999';
    const emailList = 'ilse@harborandpine.studio,jonas@harborandpine.studio';
    await amelie.send('OpenReport', {reportID, emailList, chatType: 'group', reportName: 'Lund', createdReportActionID: '49999'});
    const page = await client.signIn();
    // Cleared after signing in, so that the `ReconnectApp` awaited below is one made since then.
    client.service.journal.clear();
    await openChat(page, reportID);
    await getComposer(page).fill('Half a thought');
    await expect.poll(() => client.service.journal.of('ReconnectApp')).not.toEqual([]);
    // Removal is left to the caller, who decides what the user is in the middle of when it
    // happens.
    return {page, reportID, remove: () => amelie.send('RemoveFromGroupChat', {reportID, accountIDList: '5101'})};
}

test('whoever is removed from a group while they write goes on in their own chat, and not in that of others', async () => {
    const {page, reportID, remove} = await writeInGroup();
    await remove();
    await expect.poll(() => page.url()).toContain(OWN_CHAT);
    await expect.poll(() => getComposer(page).inputValue()).toBe('Half a thought');
    // The draft has to move and not be copied, so nothing may remain under the ID of the group.
    await expect.poll(() => readDisk(page, `reportDraftComment_${reportID}`)).toBeUndefined();
});

test('files that somebody looks at while they are removed from a group go to their own chat', async () => {
    const {page, reportID, remove} = await writeInGroup();
    await pick(page, {name: 'plan.txt', mimeType: 'text/plain', buffer: Buffer.from('Two rooms')});
    const send = page.getByRole('dialog').getByRole('button', {name: 'Send', exact: true});
    await send.waitFor();
    await remove();
    // Waits until the client has dropped the group, with the preview still open. Sending only now
    // makes the file look for a new place.
    await expect.poll(() => readDisk(page, `report_${reportID}`)).toBeUndefined();
    await send.click();
    await expect.poll(() => client.service.journal.of('AddAttachment').map(({parameters}) => parameters.reportID)).toEqual([OWN_CHAT]);
    await expect.poll(() => page.url()).toContain(OWN_CHAT);
    await getList(page).getByRole('button', {name: 'plan.txt'}).waitFor();
    expect(await getComposer(page).inputValue()).toBe('Half a thought');
});

/** Opens a chat that is new to the client, while the other person has begun one too. `leadOn` lets the client hear of that. */
async function openChatThatExists() {
    const page = await client.signIn();
    let release = () => {};
    const isReleased = new Promise<void>((resolve) => {
        release = resolve;
    });
    await client.context.route('**/api/OpenReport*', async (route) => {
        // Only requests that name Noor wait. For others the condition is falsy, so they go on at
        // once. Noor's own request does not pass through this browser and is not held either.
        await (route.request().postData()?.includes('noor@') && isReleased);
        await route.continue();
    });
    await page.keyboard.press('Control+k');
    await page.getByTestId('SearchRouter').getByRole('combobox').fill('Noor');
    await page.getByTestId('SearchRouter').getByRole('option', {name: /^Noor/}).first().click();
    await getComposer(page)
        .and(page.getByRole('textbox', {description: 'Noor Bakker'}))
        .waitFor();
    const reportID = '99887766';
    const noor = await TestClient.signIn(client.service, 'noor@harborandpine.studio');
    await noor.send('OpenReport', {reportID, emailList: 'ilse@harborandpine.studio', createdReportActionID: '998877661'});
    const leadOn = async () => {
        release();
        // The older chat must have reached the disk before the caller goes on, though the page may
        // still be on its way there.
        await expect.poll(() => readDisk(page, `report_${reportID}`)).toBeDefined();
    };
    return {page, reportID, leadOn};
}

test('a new chat that goes on in an older one takes along files that are looked at, an edit and a draft', async () => {
    const {page, reportID, leadOn} = await openChatThatExists();
    await say(page, 'First words');
    await getComposer(page).press('ArrowUp');
    await page.getByRole('button', {name: 'Save'}).waitFor();
    // Typed at once after the edit opens, so this also relies on the edit field having the focus.
    // The composer is filled separately after it.
    await page.keyboard.type(' and more');
    await getComposer(page).fill('Half a thought');
    await pick(page, {name: 'plan.txt', mimeType: 'text/plain', buffer: Buffer.from('Two rooms')});
    const send = page.getByRole('dialog').getByRole('button', {name: 'Send', exact: true});
    await send.waitFor();
    await leadOn();
    await expect.poll(() => page.url()).toContain(reportID);
    // The preview was opened in the new chat, but its file must go to the older one, to which the
    // page has moved by now.
    await send.click();
    await expect.poll(() => client.service.journal.of('AddAttachment').map(({parameters}) => parameters.reportID)).toEqual([reportID]);
    await getList(page).getByRole('button', {name: 'plan.txt'}).waitFor();
    expect(await getComposer(page).inputValue()).toBe('Half a thought');
    expect(await getList(page).getByRole('textbox').inputValue()).toBe('First words and more');
});

test('an expense that is begun in a new chat goes on with that into an older one', async () => {
    const {page, reportID, leadOn} = await openChatThatExists();
    await page.getByRole('button', {name: 'Add to this chat'}).filter({visible: true}).click();
    await page.getByRole('menuitem', {name: 'Create expense'}).click();
    await page.getByRole('textbox', {name: 'Amount'}).fill('12.50');
    // The move happens between entering the amount and going on, so the amount and the open form
    // have to survive it.
    await leadOn();
    await getComposer(page).waitFor();
    await page.keyboard.press('Enter');
    await page.getByRole('button', {name: 'Create $12.50 expense'}).click();
    // The expense has to name the older chat, not the one in which it was begun.
    await expect.poll(() => client.service.journal.of('RequestMoney').map(({parameters}) => parameters.chatReportID)).toEqual([reportID]);
    await expect.poll(() => page.url()).toContain(reportID);
});

/** Lets the other windows hear only later of what this one stores, as when they are busy. */
async function holdNews(page: Page) {
    await page.evaluate(() => {
        const {setItem} = Storage.prototype;
        const held: string[] = [];
        Storage.prototype.setItem = function setUnlessNews(key, value) {
            // Only the key that carries news between windows is held back. Writes under other keys
            // go through as before, and this window goes on hearing the others.
            if (key === 'SYNC_LODEX') {
                held.push(value);
            } else {
                setItem.call(this, key, value);
            }
        };
        window.addEventListener('tell', () => {
            Object.assign(Storage.prototype, {setItem});
            // Other windows get a storage event for the whole batch, with one held value on each
            // line. Removing the key afterwards lets the same value cause an event again, as an
            // unchanged one does not.
            localStorage.setItem('SYNC_LODEX', held.join('\n'));
            localStorage.removeItem('SYNC_LODEX');
        });
    });
    return () => page.evaluate(() => void window.dispatchEvent(new Event('tell')));
}

test('a new chat that goes on in an older one takes along a window that hears of it late, or is only opened then', async () => {
    const {page, reportID, leadOn} = await openChatThatExists();
    // Drops the leading slash, so `/r/123` becomes `r/123`, as `client.open` takes it. Without its
    // first two characters this gives the ID for the drafts key below.
    const address = new URL(page.url()).pathname.slice(1);
    const other = await client.open(address);
    await say(other, 'First words');
    await getComposer(other).press('ArrowUp');
    await other.getByRole('button', {name: 'Save'}).waitFor();
    // From here on `page` hears nothing of the edit and the draft made in `other`. The returned
    // function is named after who gets to hear.
    const tellPage = await holdNews(other);
    await other.keyboard.type(' and more');
    await getComposer(other).fill('Half a thought');
    await pick(other, {name: 'plan.txt', mimeType: 'text/plain', buffer: Buffer.from('Two rooms')});
    const send = other.getByRole('dialog').getByRole('button', {name: 'Send', exact: true});
    await send.waitFor();
    const draftsKey = `reportActionsDrafts_${address.slice(2)}`;
    // Makes sure the edit is on the shared disk, as the move may begin before `page` is told of
    // it.
    await expect.poll(async () => JSON.stringify(await readDisk(other, draftsKey))).toContain('First words and more');
    // Now the move itself is kept from `other`, which stays on the old address until `tellOthers`
    // runs.
    const tellOthers = await holdNews(page);
    await leadOn();
    await tellPage();
    await expect.poll(() => page.url()).toContain(reportID);
    await tellOthers();
    await expect.poll(() => other.url()).toContain(reportID);
    await send.click();
    await expect.poll(() => client.service.journal.of('AddAttachment').map(({parameters}) => parameters.reportID)).toEqual([reportID]);
    await getList(other).getByRole('button', {name: 'plan.txt'}).waitFor();
    // The third window opens the old address only after the move, and has to find its way to the
    // older chat with the draft and the edit. The list is built before the loop starts, so it is
    // open during the checks of the other two.
    for (const window of [other, page, await client.open(address)]) {
        await expect.poll(() => getComposer(window).inputValue()).toBe('Half a thought');
        await expect.poll(() => getList(window).getByRole('textbox').inputValue()).toBe('First words and more');
        expect(window.url()).toContain(reportID);
    }
});

test('two messages are changed in two windows, of which one hears late of the other', async () => {
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    await say(page, 'Monday');
    await say(page, 'Noon');
    await expect.poll(() => client.service.journal.of('AddComment')).toHaveLength(2);
    const other = await client.open(`r/${PRIYAS_CHAT}`);
    const getFields = (window: Page) => getList(window).getByRole('textbox');
    const change = async (window: Page, text: string) => {
        await getEntry(window, text).hover();
        await window.getByRole('button', {name: 'Edit message'}).click();
        // An edit of the other message may be open too, so the focus picks out the field that was
        // just opened.
        await getFields(window).and(window.locator(':focus')).fill(`${text}, or`);
        await expect
            .poll(async () => JSON.stringify(await readDisk(window, `reportActionsDrafts_${PRIYAS_CHAT}`)))
            .toContain(`${text}, or`);
    };
    // Edits of both messages are stored under one key for the chat. `other` changes "Noon" before
    // it has heard of the edit of "Monday", and must not write over it.
    const tellOthers = await holdNews(page);
    await change(page, 'Monday');
    await change(other, 'Noon');
    await tellOthers();
    for (const window of [page, other]) {
        await expect
            .poll(() => Promise.all([0, 1].map((row) => getFields(window).nth(row).inputValue())))
            .toEqual(['Monday, or', 'Noon, or']);
    }
});
