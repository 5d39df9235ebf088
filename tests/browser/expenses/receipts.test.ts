/*
 * Drives a real browser through making, changing and splitting expenses by drop, file picker,
 * camera, typed values and shared files, then checks what reached the service. The tests share one
 * client: its browser context holds pages, routes and permissions, and its service keeps a journal
 * of commands, a world of stored data and a list of faults to inject. A typical test signs in,
 * opens a step, hands over a picture, confirms, and polls the journal, because requests arrive
 * some time after the click. Exact counts rely on a journal that starts empty for the test.
 */
import {readFileSync} from 'node:fs';
import type {FileChooser, Locator, Page} from 'playwright-core';
import {beforeEach, expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {setUpClient} from '../harness';
import {readSealed} from '../pageState';

const client = setUpClient();
const PICTURE = readFileSync('src/assets/test-receipt.png');
/**
 * Only commands answered with 200 pass the filter, so an attempt refused by an injected fault is
 * not counted. It must be called inside the poll callback, since every call returns a fresh array
 * and an earlier one does not grow.
 */
const sent = (command: string) => client.service.journal.of(command).filter(({jsonCode}) => jsonCode === 200);
const readExpense = (transactionID: string | undefined): Partial<Transaction> =>
    client.service.world.shared(`transactions_${transactionID}`);
/**
 * A string name matches any part of the label, ignoring case: 'Delete' would also find 'Delete
 * receipt', which is why some callers pass an anchored pattern. With several matches, the last in
 * document order is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();
/**
 * The address is given without a leading slash and resolved against the origin of the current
 * page, so the page must already have the app open.
 */
const go = (page: Page, address: string) => page.goto(new URL(`/${address}`, page.url()).href);
/**
 * The pattern covers a count as well as an amount, such as 'Create 3 expenses' and 'Create $7.00
 * expense'.
 */
const confirm = (page: Page) => button(page, /^Create .*expenses?$/).click();

beforeEach(async () => {
    // Permission and a fixed position keep steps that ask for a location from depending on the
    // machine or on an unanswered prompt.
    await client.context.grantPermissions(['geolocation']);
    await client.context.setGeolocation({latitude: 50.06, longitude: 19.94});
});

async function drag(target: Locator, events: string[], names: string[]) {
    // A DataTransfer exists only inside the page, so it is built there and held by a handle. The
    // picture is spread into a plain array of numbers to be serialised. All files get the same
    // bytes and the type image/png, so only their names tell them apart.
    const dataTransfer = await target.page().evaluateHandle(
        ([bytes, fileNames]) => {
            const transfer = new DataTransfer();
            fileNames.forEach((name) => transfer.items.add(new File([new Uint8Array(bytes)], name, {type: 'image/png'})));
            return transfer;
        },
        [[...PICTURE], names] as const,
    );
    // The events are synthetic and go out one after another with the same transfer. Nothing is
    // added between them: a 'dragleave' happens only if the caller lists it.
    for (const event of events) {
        await target.dispatchEvent(event, {dataTransfer});
    }
}

async function choose(page: Page, file: Parameters<FileChooser['setFiles']>[0]) {
    // Listening starts before the click, because a chooser that opened first would be missed. The
    // promise is awaited only after the click that fulfils it.
    const choosing = page.waitForEvent('filechooser');
    await button(page, 'Choose file').click();
    await (await choosing).setFiles(file);
}

/** Ilse's own chat with her workspace. */
async function openWorkspaceChat() {
    const page = await client.signIn();
    const chatID = String(client.service.world.shared('report_4200000000000003').chatReportID);
    await go(page, `r/${chatID}`);
    // A drop needs the text box as its target, so the chat counts as open only once that is there.
    await page.getByRole('textbox').last().waitFor();
    return {page, chatID};
}

async function dropReceipts(page: Page, names: string[]) {
    // The first 'dragenter' makes the 'Scan receipts' target appear. The second call waits for it
    // and drops there with a transfer of its own.
    await drag(page.getByRole('textbox').last(), ['dragenter'], names);
    await drag(page.getByText('Scan receipts'), ['dragenter', 'drop'], names);
}

test('three receipts dropped at once land on one report, without the file that is none', async () => {
    const {page} = await openWorkspaceChat();
    // 'notes.exe' has the bytes and type of a picture like the rest, so it can be turned away only
    // by its name. It stands third to show that the file after it still gets through in order.
    await dropReceipts(page, ['taxi.png', 'lunch.png', 'notes.exe', 'hotel.png']);
    await button(page, 'Got it').click();
    await confirm(page);

    await expect.poll(() => sent('RequestMoney').length).toBe(3);
    const expenses = sent('RequestMoney').map(({parameters}) => parameters);
    expect(expenses.map(({receipt}) => receipt)).toEqual(['taxi.png', 'lunch.png', 'hotel.png']);
    // A set of the report IDs of all three expenses has one member only when they agree.
    expect(new Set(expenses.map(({transactionID}) => readExpense(transactionID).reportID)).size).toBe(1);
});

test('a PDF becomes an expense also where half of its reader can not be fetched', async () => {
    const {page, chatID} = await openWorkspaceChat();
    // The route has to be in place before the scan step loads, or the worker could already have
    // been fetched.
    await client.context.route('**/assets/pdf.worker*', (route) => route.abort());
    await go(page, `create/submit/start/1/${chatID}/scan`);
    // The content is the eight characters of a PDF header padded with spaces to 1000 bytes, so
    // there is no page to render and the expense must be made without a preview.
    await choose(page, {name: 'taxi.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4'.padEnd(1000))});
    await confirm(page);
    await expect.poll(() => sent('RequestMoney').map(({parameters}) => parameters.receipt)).toEqual(['taxi.pdf']);
});

test('the camera takes several receipts, and stops when its step is left', async () => {
    await client.context.grantPermissions(['camera']);
    const {page, chatID} = await openWorkspaceChat();
    await go(page, `create/submit/start/1/${chatID}/scan`);
    await button(page, 'Take a photo').click();
    await page.getByRole('switch', {name: 'Scan multiple receipts'}).click();
    await button(page, 'Got it').click();
    await page.locator('video').waitFor();
    // The handle holds the stream itself, not the video element, so it can still be asked after
    // the element is gone. It would not survive a reload, so the test moves on by clicks within
    // the app.
    const camera = await page.locator('video').evaluateHandle((video: HTMLVideoElement) => video.srcObject as MediaStream);
    for (const count of [1, 2]) {
        await button(page, 'Take a photo').click();
        // Waiting for the count to rise makes sure that one photo has been taken in before the
        // next press.
        await button(page, `Next (${count})`).waitFor();
    }
    // From here on, encoding a photo takes at least half a second longer. That leaves time to
    // press Next while the third photo is still unfinished.
    await page.evaluate(() => {
        const {toBlob} = HTMLCanvasElement.prototype;
        HTMLCanvasElement.prototype.toBlob = function slowly(done, ...rest) {
            // The native method needs the canvas as its this. The extra argument of setTimeout
            // hands the blob on to the callback after 500 ms.
            toBlob.call(this, (blob) => setTimeout(done, 500, blob), ...rest);
        };
    });
    await button(page, 'Take a photo').click();
    // The button still says 2 because the third photo is pending, yet the next step must offer 3
    // expenses: leaving early may not lose the photo.
    await button(page, 'Next (2)').click();
    await button(page, 'Create 3 expenses').waitFor();
    // A stream turns inactive once all its tracks have ended, which shows that the camera was
    // released and not merely hidden.
    await expect.poll(() => camera.evaluate((stream) => stream.active)).toBe(false);
    await button(page, 'Back').click();
    await button(page, 'Receipt 1').click();
    await button(page, 'Delete receipt').click();
    await button(page, /^Delete$/).click();
    // Three photos less the deleted one give the 2 on the button, and later the two requests.
    await button(page, 'Next (2)').click();
    await confirm(page);

    await expect.poll(() => sent('RequestMoney').length).toBe(2);
    expect(sent('RequestMoney')[0]?.parameters.receipt).toMatch(/^receipt_cropped_\d+\.jpeg$/);
});

test('a reload loses neither a typed distance nor picked receipts, and another window leaves them alone', async () => {
    const {page, chatID} = await openWorkspaceChat();
    await go(page, `create/submit/start/1/${chatID}/distance-new/distance-manual`);
    const distance = page.getByRole('textbox', {name: 'Distance'});
    await distance.fill('12.5');
    await page.reload();
    await expect.poll(() => distance.inputValue()).toBe('12.5');

    // The second window holds a manual draft of $7.00 while the first goes on to scan. Each is
    // reloaded afterwards to show that neither takes over the other's draft.
    const other = await client.open(`/create/submit/start/1/${chatID}/manual`);
    await other.getByRole('textbox', {name: 'Amount'}).fill('7');
    await button(other, 'Next').click();
    await button(other, 'Create $7.00 expense').waitFor();

    await go(page, `create/submit/start/1/${chatID}/scan`);
    await choose(
        page,
        ['taxi.png', 'lunch.png'].map((name) => ({name, mimeType: 'image/png', buffer: PICTURE})),
    );
    await button(page, 'Create 2 expenses').waitFor();
    await other.reload();
    await other.getByText('Confirm details').last().waitFor();
    await expect.poll(() => button(other, /^Create /).innerText()).toBe('Create $7.00 expense');
    // Reloading both at once makes them restore their drafts at the same time, the case in which
    // one could overwrite the other.
    await Promise.all([page.reload(), other.reload()]);
    await button(page, 'Create 2 expenses').waitFor();
    // Going back to the scan step and on again shows that the restored receipts are known there
    // too, not just on the confirmation.
    await button(page, 'Back').click();
    await button(page, 'Next (2)').click();
    await confirm(page);
    await expect.poll(() => sent('RequestMoney').map(({parameters}) => parameters.receipt)).toEqual(['taxi.png', 'lunch.png']);
});

test('a distance with three stops is priced, made, and changed only when saved', async () => {
    const {page, chatID} = await openWorkspaceChat();
    const enterStop = async (row: string | RegExp, address: string) => {
        await button(page, row).click();
        await page.getByRole('combobox', {name: 'Address'}).fill(address);
        await page.getByRole('option', {name: address}).click();
        // Until the address step has left the page, the next click could land on it instead of the
        // list of stops.
        await page.getByTestId('IOURequestStepWaypoint').waitFor({state: 'detached'});
    };
    await go(page, `create/submit/start/1/${chatID}/distance-new/distance-map`);
    await enterStop(/^Start$/, '14 Harbor Street');
    // With only the start filled in, Next must be held back by the message about two addresses.
    await button(page, 'Next').click();
    await page.getByText('Please enter at least two different addresses').waitFor();
    await button(page, /^Stop$/).click();
    // Nothing has been typed for this stop yet, so the address on offer is the one used a moment
    // ago.
    await page.getByRole('option', {name: '14 Harbor Street'}).waitFor();
    await button(page, 'Back').click();
    await enterStop(/^Stop$/, '95 Main Street');
    await enterStop('Add stop', '210 State Street');
    await page.locator('.map-route').waitFor();
    await expect.poll(() => page.getByTestId('MapMarker').count()).toBe(3);
    await button(page, 'Next').click();
    await confirm(page);

    await expect.poll(() => sent('CreateDistanceRequest').length).toBe(1);
    const {transactionID, transactionThreadReportID} = sent('CreateDistanceRequest')[0]!.parameters;
    // The expense is read anew from the service at each call, so the same function serves for the
    // check after creation and for polling after the edit. Names come out in the order of the
    // object's keys.
    const readStops = () => Object.values(readExpense(transactionID).comment?.waypoints ?? {}).map(({name}) => name);
    expect(readStops()).toEqual(['14 Harbor Street', '95 Main Street', '210 State Street']);

    await go(page, `r/${transactionThreadReportID}`);
    const row = page.getByTestId('ExpenseDetailsView').getByRole('button', {name: /^Distance/});
    // This text is the yardstick for the edit: it must change while the new stop is merely
    // entered, and return to exactly this after Back.
    const before = await row.textContent();
    await row.click();
    await enterStop(/210 State Street/, '1001 Westbrook Street');
    await expect.poll(() => row.textContent()).not.toBe(before);
    await button(page, 'Back').click();
    await expect.poll(() => row.textContent()).toBe(before);
    const pane = page.getByTestId('IOURequestStepDistance');
    // The row is pressed again only after the pane has gone, so this opening is kept apart from
    // the quick double press further down.
    await pane.waitFor({state: 'detached'});
    await row.click();
    await pane.waitFor();
    // Beside the pane, the first press closes it, and the second opens it again while it leaves
    const {x, y} = (await row.boundingBox())!;
    // Raw mouse presses go to a point whatever lies on top of it, whereas a click on the row would
    // wait until nothing covered it. The point is 50 pixels right of and 10 below the row's top
    // left corner.
    await page.mouse.dblclick(x + 50, y + 10);
    await enterStop(/210 State Street/, '1001 Westbrook Street');
    await pane.locator('.map-route').waitFor();
    await button(page, 'Save').click();
    await expect.poll(() => readStops().at(-1)).toBe('1001 Westbrook Street');
    // Two edits were entered but one was abandoned, so exactly one update may have been sent.
    await expect.poll(() => sent('UpdateMoneyRequestDistance')).toHaveLength(1);
});

test('an expense with a receipt made offline survives a restart and arrives once', async () => {
    const {page, chatID} = await openWorkspaceChat();
    // Aborting at the context cuts off its pages from the API, while the app's own files still
    // load.
    await client.context.route('**/api/**', (route) => route.abort());
    await dropReceipts(page, ['taxi.png']);
    await confirm(page);
    await page.getByRole('dialog', {name: 'Side pane'}).waitFor({state: 'detached'});
    // The page may be closed only once the request is in the stored queue, or there would be
    // nothing to resume from.
    await expect.poll(() => readSealed(page, LODEXKEYS.PERSISTED_REQUESTS)).toContain('RequestMoney');
    await page.close();

    // The connection comes back before the new page opens, so the stored request can go out at
    // startup.
    await client.context.unroute('**/api/**');
    await client.open(`r/${chatID}`);
    await expect.poll(() => sent('RequestMoney').length).toBe(1);
    const {receipt} = readExpense(sent('RequestMoney')[0]?.parameters.transactionID);
    const later = await client.open(`r/${sent('RequestMoney')[0]?.parameters.transactionThreadReportID}`);
    expect(receipt?.source).toMatch(/taxi\.png$/);
    // An image has a natural width of 0 until it is decoded, so this proves that the picture
    // itself can be loaded from the service, not just that an element exists.
    await expect
        .poll(() =>
            later
                .getByTestId('ExpenseDetailsView')
                .locator('img')
                .evaluate((image: HTMLImageElement) => image.naturalWidth),
        )
        .toBe(420);
    // This reads the journal without the filter on 200, so a repeated request would count even if
    // it had been refused.
    await expect.poll(() => client.service.journal.of('RequestMoney')).toHaveLength(1);
});

test('a refused receipt is sent again, deleted, and replaced by a telephone’s photograph', async () => {
    const page = await client.signIn();
    await go(page, 'r/4200000000000200025');
    await page.getByTestId('ExpenseDetailsView').waitFor();
    await button(page, /View attachment|Upload receipt/).click();
    await button(page, 'Replace receipt').click();
    // The fault applies once: the first upload is refused, and the one after 'Try again' goes
    // through.
    client.service.faults.fail({jsonCode: 400, message: 'No'}, {command: 'ReplaceReceipt', times: 1});
    // Cutting off the first 8 bytes removes the PNG signature, so the browser can not show the
    // file as a picture.
    await choose(page, {name: 'fax.tiff', mimeType: 'image/tiff', buffer: PICTURE.subarray(8)});
    await page.getByRole('link', {name: 'Try again'}).click();
    await expect.poll(() => sent('ReplaceReceipt').length).toBe(1);

    await button(page, 'View attachment').click();
    await button(page, 'Delete receipt').click();
    await button(page, /^Delete$/).click();
    await button(page, 'Upload receipt').waitFor();
    await expect.poll(() => sent('DetachReceipt').length).toBe(1);

    await button(page, 'Upload receipt').click();
    // Only the first fetch of the converter fails. The photo can become a JPEG only if the script
    // is asked for again.
    await client.context.route('**/assets/heic-to-*.js', (route) => route.fulfill({status: 500}), {times: 1});
    await choose(page, 'tests/browser/expenses/photo.heic');
    // Index 1 is the second accepted replacement, since the retried file holds index 0 and the
    // refused attempt is not counted.
    await expect.poll(() => sent('ReplaceReceipt')[1]?.parameters.receipt).toBe('photo.jpg');
});

test('a draft gets another receipt, and its refused expense is made from the chat after a restart', async () => {
    const {page} = await openWorkspaceChat();
    await dropReceipts(page, ['taxi.png']);
    await page.getByRole('dialog', {name: 'Side pane'}).getByRole('button', {name: /View/}).click();
    await button(page, 'Replace receipt').click();
    await choose(page, {name: 'cab.png', mimeType: 'image/png', buffer: PICTURE});
    await page.getByTestId('IOURequestStepScan').waitFor({state: 'detached'});
    // Without a limit on times, this fault stays until clear() is called, so an early resend would
    // be refused as well.
    client.service.faults.fail({jsonCode: 400, message: 'No'}, {command: 'RequestMoney'});
    // The wait is set up before confirming, so a quick answer is not missed.
    const refused = page.waitForResponse('**/api/RequestMoney*');
    await confirm(page);
    await refused;

    const retry = page.getByRole('link', {name: 'Try again'});
    await retry.waitFor();
    // Until the request has left the disk, a restart sends it once more by itself
    await expect.poll(() => readSealed(page, LODEXKEYS.PERSISTED_REQUESTS)).not.toContain('RequestMoney');
    await page.reload();
    await retry.waitFor();
    client.service.faults.clear();
    // Two quick presses must still make a single expense, which the final count checks.
    await retry.dblclick();
    await expect.poll(() => sent('RequestMoney').map(({parameters}) => parameters.receipt)).toEqual(['cab.png']);
    // The count is taken after the queue is empty, when a second request would no longer be
    // waiting in it.
    await expect.poll(() => readSealed(page, LODEXKEYS.PERSISTED_REQUESTS)).not.toContain('RequestMoney');
    expect(sent('RequestMoney')).toHaveLength(1);
});

test('a typed amount outlasts a passing drag, and dropped receipts each go where they are told', async () => {
    const page = await client.signIn();
    await go(page, 'create/create/start/1/77/manual');
    const amount = page.getByRole('textbox', {name: 'Amount'});
    await amount.fill('12');
    // The drag enters and leaves without a drop. The drop target covers the form in between, and
    // the amount must still be there afterwards.
    await drag(amount, ['dragenter'], ['taxi.png']);
    await drag(page.getByText('Scan receipts'), ['dragleave'], ['taxi.png']);
    expect(await amount.inputValue()).toBe('12');

    await drag(amount, ['dragenter', 'drop'], ['taxi.png', 'lunch.png']);
    await page
        .getByRole('dialog', {name: 'Side pane'})
        .getByRole('button', {name: /^Report/})
        .click();
    // This takes only the expense on display, the first one, off the report. That is why
    // 'taxi.png' is expected under TrackExpense and 'lunch.png' under RequestMoney.
    await page.getByText('Remove expense from report').click();
    await confirm(page);
    const listReceipts = () => ['TrackExpense', 'RequestMoney'].map((command) => sent(command).map(({parameters}) => parameters.receipt));
    await expect.poll(listReceipts).toEqual([['taxi.png'], ['lunch.png']]);
});

test('a bill that could not be read is shared with a workspace only once it is filled in', async () => {
    const page = await client.signIn();
    const pane = page.getByRole('dialog', {name: 'Side pane'});
    const enter = async (name: string, text: string) => {
        await pane.getByRole('button', {name}).click();
        await pane.getByRole('textbox', {name}).fill(text);
        await pane.getByRole('button', {name: 'Save'}).click();
    };
    // The same button is pressed three times: to make the split, to be held back while details are
    // missing, and to complete it.
    const split = () => pane.getByRole('button', {name: 'Split expense'}).click();
    await go(page, 'create/split/start/1/77/scan');
    await choose(page, {name: 'bar.png', mimeType: 'image/png', buffer: PICTURE});
    await pane.getByText('Harbor & Pine').click();
    await split();
    await page.getByText('Receipt missing details').last().click();
    await enter('Amount', '30');
    await split();
    // An amount alone is not enough here, so the merchant and category follow before the last
    // press.
    await pane.getByText('Transaction is missing fields').waitFor();
    await enter('Merchant', 'Pier 4');
    await pane.getByRole('button', {name: 'Category'}).click();
    await pane.getByText('Client meals').click();
    await split();
    // The amount travels in hundredths, so a typed 30 becomes '3000'. The one-element array also
    // demands that exactly one bill was completed.
    await expect
        .poll(() => sent('CompleteSplitBill'))
        .toMatchObject([{parameters: {amount: '3000', merchant: 'Pier 4', category: 'Client meals'}}]);
});

test('a shared file goes to somebody new, or becomes an expense', async () => {
    const page = await client.signIn();
    // The script runs when a document loads, so it must be registered before the next go(). It
    // puts a bridge in place that hands over a file on one channel and answers undefined on the
    // others.
    await page.addInitScript((base64) => {
        const ignore = () => undefined;
        const invoke = async (channel: string) => (channel === 'requestSharedFile' ? {name: 'bill.png', base64} : undefined);
        globalThis.desktopBridge = {send: ignore, sendSync: ignore, on: ignore, removeAllListeners: ignore, invoke};
    }, PICTURE.toString('base64'));
    await go(page, 'share/root');
    await page.getByTestId('ShareRootPage').getByRole('textbox').fill('newcomer@example.com');
    await page.getByTestId('ShareRootPage').getByText('newcomer@example.com').first().click();
    await page.getByTestId('ShareDetailsPage').getByLabel('Message').fill('Is this yours?');
    await button(page, 'View attachment').click();
    await page.getByRole('dialog', {name: 'bill.png'}).getByRole('button', {name: 'Close'}).click();
    await button(page, /^Share$/).click();
    await expect.poll(() => sent('AddTextAndAttachment').length).toBe(1);
    // The app must end up in the very chat that received the message, whose ID is taken from the
    // request.
    await page.waitForURL(`**/r/${sent('AddTextAndAttachment')[0]?.parameters.reportID}`);

    // Loading the address afresh runs the bridge script again, so the same file is offered a
    // second time.
    await go(page, 'share/root');
    await page.getByRole('tab', {name: 'Submit'}).click();
    await page.getByTestId('ShareRootPage').getByText('Ngozi').first().click();
    await confirm(page);
    await expect.poll(() => sent('RequestMoney').map(({parameters}) => parameters.receipt)).toEqual(['bill.png']);
    await page.getByRole('dialog', {name: 'Side pane'}).waitFor({state: 'detached'});
});

test('whoever photographed a bill in another country fills in its amount and currency, and the others owe their shares of it', async () => {
    await client.signIn();
    const page = await client.open('/start/split/scan');
    await choose(page, {name: 'bill.png', mimeType: 'image/png', buffer: PICTURE});
    await page.getByLabel('Name, email, or phone').fill('Jonas');
    // The filter drops matches that are in the document but hidden, and the last visible one is
    // pressed.
    await page.getByText('Jonas Brückner', {exact: true}).filter({visible: true}).last().click();
    await button(page, 'Next').click();
    await button(page, /^Split/).click();
    await page.getByText('Receipt missing details').filter({visible: true}).last().click();
    await button(page, /^Amount/).click();
    await button(page, /^Select a currency/).click();
    await page.getByRole('textbox', {name: 'Search'}).last().fill('Swiss');
    await page.getByRole('option', {name: /^CHF/}).last().click();
    await page.getByRole('textbox', {name: 'Amount'}).fill('50');
    await page.keyboard.press('Enter');
    await page.getByText('CHF 50.00').waitFor();
    await button(page, 'Split expense').click();
    // 50 francs are sent as '5000', with the chosen currency beside them and in a single request.
    await expect.poll(() => sent('CompleteSplitBill').map(({parameters}) => parameters)).toMatchObject([{amount: '5000', currency: 'CHF'}]);
});
