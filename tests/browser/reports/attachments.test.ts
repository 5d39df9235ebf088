/*
 * Takes files through their whole way in a chat: picked or pasted, looked at in a dialog, sent,
 * opened and saved again. Test files are mostly made in the browser or in memory, and
 * `drawPicture` and `recordFilm` carry their bytes out of the page as plain values. Results are
 * checked at both ends: in what the page shows, and in `client.service.journal`, which lists the
 * commands that reached the service. Where timing matters, the tests cut the connection or let
 * `client.service.faults` refuse or hold a command. Waits for a download are started together with
 * the click, as the event could otherwise be missed.
 */
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {setUpClient} from '../harness';
import {readSealed} from '../pageState';
import {getComposer, getList, openChat, pick, PRIYAS_CHAT, say, ZOFIAS_CHAT} from './chatPage';

const client = setUpClient();

/** One page that says "Salary list" to those who know the password "open". */
const PROTECTED_PDF = [
    'JVBERi0xLjQKMSAwIG9iago8PC9UeXBlL0NhdGFsb2cvUGFnZXMgMiAwIFI+PgplbmRvYmoKMiAwIG9iago8PC9UeXBlL1BhZ2VzL0tpZHNbMyAwIFJdL0Nv',
    'dW50IDE+PgplbmRvYmoKMyAwIG9iago8PC9UeXBlL1BhZ2UvUGFyZW50IDIgMCBSL01lZGlhQm94WzAgMCAzMDAgMjAwXS9Db250ZW50cyA0IDAgUi9SZXNv',
    'dXJjZXM8PC9Gb250PDwvRjEgNSAwIFI+Pj4+Pj4KZW5kb2JqCjQgMCBvYmoKPDwvTGVuZ3RoIDQyPj5zdHJlYW0KguRUeEJtoGheHKAD5+ukok4YaiT8eVom',
    'P2jzDya/ileSzxSgPjhh9OT5CmVuZHN0cmVhbQplbmRvYmoKNSAwIG9iago8PC9UeXBlL0ZvbnQvU3VidHlwZS9UeXBlMS9CYXNlRm9udC9IZWx2ZXRpY2E+',
    'PgplbmRvYmoKNiAwIG9iago8PC9GaWx0ZXIvU3RhbmRhcmQvViAxL1IgMi9PIDw4ZWViMDk1ODE5NjYyYTc3NDQ0MmZiMDcyZTNkOWYxOWU5ZDEzMGVjMDlh',
    'NGQwMDYxZTc4ZmU5MjBmN2FiNjJmPi9VIDxjOTBmM2JlNTA2YTAxYjkwZWU1NzAzOTg0MjA4NTRlZTczZjQyYmI2OGY4NTI1ZTZjNzdiZGZkMWEyYzc1Yjgz',
    'Pi9QIC00Pj4KZW5kb2JqCnhyZWYKMCA3CjAwMDAwMDAwMDAgNjU1MzUgZiAKMDAwMDAwMDAwOSAwMDAwMCBuIAowMDAwMDAwMDU0IDAwMDAwIG4gCjAwMDAw',
    'MDAxMDUgMDAwMDAgbiAKMDAwMDAwMDIxNyAwMDAwMCBuIAowMDAwMDAwMzA2IDAwMDAwIG4gCjAwMDAwMDAzNjkgMDAwMDAgbiAKdHJhaWxlcgo8PC9TaXpl',
    'IDcvUm9vdCAxIDAgUi9FbmNyeXB0IDYgMCBSL0lEWzwzMDMxMzIzMzM0MzUzNjM3MzgzOTYxNjI2MzY0NjU2Nj48MzAzMTMyMzMzNDM1MzYzNzM4Mzk2MTYy',
    'NjM2NDY1NjY+XT4+CnN0YXJ0eHJlZgo1NTYKJSVFT0Y=',
].join('');

/** Draws a picture in one colour. */
async function drawPicture(page: Page, name: string, width: number, height: number) {
    // The function runs in the page and can't see variables of the test, so the size is handed
    // over as an argument. The canvas has exactly this many pixels, which is why later checks can
    // rely on `naturalWidth`.
    const address = await page.evaluate(
        ([x = 0, y = 0]) => {
            const canvas = document.createElement('canvas');
            canvas.width = x;
            canvas.height = y;
            canvas.getContext('2d')?.fillRect(0, 0, x, y);
            return canvas.toDataURL('image/png');
        },
        [width, height],
    );
    // A data URL has its description before the comma and the base64 text after it, so part 1 is
    // the picture itself.
    return {name, mimeType: 'image/png', buffer: Buffer.from(address.split(',')[1] ?? '', 'base64')};
}

test('pictures are looked at, sent with the text, opened, turned over by key and saved', async () => {
    const page = await client.signIn();
    await openChat(page);
    await getComposer(page).fill('From the site');
    await pick(page, await drawPicture(page, 'roof.png', 1600, 800), await drawPicture(page, 'door.png', 300, 600));

    // Nothing is sent before the user says so, and nothing typed is lost
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('img', {name: 'roof.png'}).waitFor();
    await page.keyboard.press('Escape');
    await dialog.waitFor({state: 'detached'});
    expect(await getComposer(page).inputValue()).toBe('From the site');
    expect(client.service.journal.of('AddTextAndAttachment')).toEqual([]);

    // Closing the dialog dropped the first choice, so both pictures are picked again.
    await pick(page, await drawPicture(page, 'roof.png', 1600, 800), await drawPicture(page, 'door.png', 300, 600));
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    // The text travels with the first file in `AddTextAndAttachment`, and the second file follows
    // alone in `AddAttachment`, hence one of each.
    const getSent = () => ['AddTextAndAttachment', 'AddAttachment'].map((command) => client.service.journal.of(command).length);
    await expect.poll(getSent).toEqual([1, 1]);
    expect(await getComposer(page).inputValue()).toBe('');

    const thumbnail = getList(page).getByRole('button', {name: 'View attachment: roof.png'});
    // Waits until the thumbnail shows the file of the service and no longer the local copy it had
    // while uploading.
    await expect.poll(() => thumbnail.locator('img').getAttribute('src')).toMatch(/\/files\//);
    const box = await thumbnail.boundingBox();
    // The picture is 1600 by 800, so its sides relate as 2 to 1. `toBeCloseTo(2, 1)` allows a
    // deviation of less than 0.05 for rounded pixels.
    expect(Number(box?.width) / Number(box?.height)).toBeCloseTo(2, 1);

    // Opened by key, so that the focus has a definite place to return to at the end of the test.
    await thumbnail.press('Enter');
    const shown = dialog.getByRole('img', {name: 'roof.png'});
    // The full width shows that the viewer loads the picture as it was sent, not a reduced one.
    await expect.poll(() => shown.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1600);
    await page.keyboard.press('ArrowRight');
    await dialog.getByRole('img', {name: 'door.png'}).waitFor();
    const [download] = await Promise.all([page.waitForEvent('download'), dialog.getByRole('button', {name: 'Download'}).click()]);
    expect(download.suggestedFilename()).toBe('door.png');
    await page.keyboard.press('Escape');
    await dialog.waitFor({state: 'detached'});
    await expect.poll(() => new URL(page.url()).pathname).toBe(`/r/${ZOFIAS_CHAT}`);
    // Who reads by key goes on from the picture
    await expect.poll(() => thumbnail.evaluate((element) => element === document.activeElement)).toBe(true);
});

test('a picture that is deleted while it is shown leaves the way to its neighbours', async () => {
    const page = await client.signIn();
    await openChat(page);
    const names = ['one.png', 'two.png', 'three.png'];
    await pick(page, ...(await Promise.all(names.map((name) => drawPicture(page, name, 300, 200)))));
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    await expect.poll(() => client.service.journal.of('AddAttachment')).toHaveLength(3);
    await getList(page).getByRole('button', {name: 'View attachment: two.png'}).click();
    await dialog.getByText('2 / 3').waitFor();

    // The journal keeps the order of arrival, so index 1 is `two.png`, the picture that the viewer
    // is showing.
    const id = String(client.service.journal.of('AddAttachment')[1]?.parameters.reportActionID);
    // A comment whose text is empty counts as deleted. It is merged on the service's side, as if
    // the deletion came from elsewhere.
    const deleted = {message: [{type: 'COMMENT', html: '', text: ''}]};
    client.service.world.change((change) => change.merge(`reportActions_${ZOFIAS_CHAT}`, {[id]: deleted}));
    // `getByRole` leaves out elements hidden from assistive technology, as those behind a dialog
    // may be. Selecting by attribute finds them too, so this waits until the thumbnail has really
    // gone.
    await page.locator('[aria-label="View attachment: two.png"]').waitFor({state: 'detached'});
    // From the place of the deleted picture, right must lead to the third and left then straight
    // to the first.
    await page.keyboard.press('ArrowRight');
    await dialog.getByRole('img', {name: 'three.png'}).waitFor();
    await page.keyboard.press('ArrowLeft');
    await dialog.getByRole('img', {name: 'one.png'}).waitFor();
});

test('what was sent offline arrives as it was picked, though its file has changed or gone, and so does all that follows', async () => {
    let page = await client.signIn();
    await openChat(page);
    const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'picked-'));
    const files = ['changed.txt', 'deleted.txt'].map((name) => path.join(folder, name));
    files.forEach((file) => fs.writeFileSync(file, 'As it was picked'));
    await pick(page, ...files);
    const dialog = page.getByRole('dialog');
    await dialog.getByText('1 / 2').waitFor();
    // The file changes between being picked and being sent. The old words can arrive only if the
    // client took a copy at the time of picking.
    fs.writeFileSync(String(files[0]), 'Saved once more');
    // Cut off before the press on Send, so that the files and the message have to wait in the
    // queue.
    await client.context.setOffline(true);
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    await dialog.waitFor({state: 'detached'});
    await say(page, 'The papers are above');
    await getList(page).getByText('The papers are above').waitFor();
    fs.rmSync(folder, {recursive: true});
    // The message was written last, so once it is in the stored queue the page can be closed
    // without losing it.
    await expect.poll(() => readSealed(page, 'networkRequestQueue')).toContain('The papers are above');
    await page.close();

    // The connection returns while no page is open. What arrives now was sent by the new page from
    // storage, not from the memory of the old one.
    await client.context.setOffline(false);
    page = await client.open(`r/${ZOFIAS_CHAT}`);
    // The comment was queued behind both files, so its arrival shows that they did not block what
    // follows.
    await expect.poll(() => client.service.journal.of('AddComment')).toHaveLength(1);
    const links = getList(page).getByRole('button', {name: /^(changed|deleted).txt/});
    // A link stays disabled until its file has been uploaded; both must be ready before they are
    // clicked.
    await expect.poll(() => links.evaluateAll((all) => all.map((link) => link.getAttribute('aria-disabled')))).toEqual(['false', 'false']);
    for (const link of await links.all()) {
        const [download] = await Promise.all([page.waitForEvent('download'), link.click()]);
        expect(fs.readFileSync(await download.path(), 'utf8')).toBe('As it was picked');
    }
});

test('a refused file can be saved, and sent again with its words', async () => {
    let page = await client.signIn();
    await openChat(page);
    await getComposer(page).fill('The *plan*');
    // Each such command is refused until the function given back here is called.
    const stopRefusing = client.service.faults.fail({jsonCode: 402}, {command: 'AddTextAndAttachment'});
    await pick(page, {name: 'plan.txt', mimeType: 'text/plain', buffer: Buffer.from('Two rooms')});
    await page.getByRole('dialog').getByRole('button', {name: 'Send', exact: true}).click();
    const message = getList(page).getByRole('article').filter({hasText: 'plan.txt'});
    await message.getByText('Unexpected error posting the comment').waitFor();
    expect(await message.getByTestId('attachment-loading-spinner').count()).toBe(0);
    await page.close();

    // A new page has to find the refused file in storage, as the first page's memory is gone.
    page = await client.open(`r/${ZOFIAS_CHAT}`);
    const kept = getList(page).getByRole('article').filter({hasText: 'plan.txt'});
    const [download] = await Promise.all([page.waitForEvent('download'), kept.getByText('Download', {exact: true}).click()]);
    expect(fs.readFileSync(await download.path(), 'utf8')).toBe('Two rooms');
    // Closing the error asks whether to delete the message. Cancelling must leave both message and
    // file for the next try.
    await kept.getByRole('button', {name: 'Close'}).click();
    await page.getByRole('dialog', {name: 'Delete message'}).getByRole('button', {name: 'Cancel'}).click();
    stopRefusing();
    // Two quick clicks must not send the file twice. The check below expects a single entry.
    await kept.getByText('Try again').dblclick();
    await expect.poll(() => kept.getByRole('button', {name: 'plan.txt'}).getAttribute('aria-disabled')).toBe('false');
    const sent = client.service.journal.of('AddTextAndAttachment').map(({parameters}) => [parameters.reportComment, parameters.file]);
    expect(sent).toEqual([['The <strong>plan</strong>', 'plan.txt']]);
});

test('a copied message takes its picture and its file into another chat', async () => {
    const page = await client.signIn();
    await client.context.grantPermissions(['clipboard-read', 'clipboard-write']);
    // Brackets and an ampersand have a meaning in Markdown or HTML, so these names would be
    // damaged by a copy that doesn't escape them.
    const files = [
        await drawPicture(page, 'roof (new).png', 300, 200),
        {name: 'a&b.txt', mimeType: 'text/plain', buffer: Buffer.from('Two')},
    ];
    for (const [index, file] of files.entries()) {
        await openChat(page);
        await getComposer(page).fill(`Look ${index}`);
        await pick(page, file);
        await page.getByRole('dialog').getByRole('button', {name: 'Send', exact: true}).click();
        const attachment = getList(page).getByRole('button', {name: file.name});
        // A `blob:` address is valid only in the browser that made it. A message copied before the
        // upload is done would carry a picture that nobody else can open.
        const isUploading = (element: HTMLElement) => element.ariaDisabled === 'true' || !!element.querySelector('[src^="blob:"]');
        await expect.poll(() => attachment.evaluate(isUploading)).toBe(false);
        const message = getList(page).getByText(`Look ${index}`);
        await message.click({button: 'right'});
        await page.getByText('Copy message').click();
        await openChat(page, PRIYAS_CHAT);
        await getComposer(page).focus();
        await page.keyboard.press('Control+V');
        await getComposer(page).press('Enter');
        // A locator searches anew at each use, so the same one now finds the pasted copy in the
        // other chat.
        await message.waitFor();
    }
    // The copies go out as ordinary comments that refer to the files, without a second upload.
    await expect.poll(() => client.service.journal.of('AddComment')).toHaveLength(2);
    // Opening both as the other user, in a browser of her own, proves that the copies work beyond
    // the sender's device.
    const elsewhere = await client.signInElsewhere('priya@harborandpine.studio');
    await openChat(elsewhere, PRIYAS_CHAT);
    const picture = getList(elsewhere).getByRole('button', {name: 'View attachment: roof (new).png'}).locator('img');
    await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(300);
    const [download] = await Promise.all([
        elsewhere.waitForEvent('download'),
        getList(elsewhere).getByRole('button', {name: 'a&b.txt'}).click(),
    ]);
    expect(fs.readFileSync(await download.path(), 'utf8')).toBe('Two');
});

test('a pasted file that is too large says so, and the others go on', async () => {
    const page = await client.signIn();
    await openChat(page);
    const {buffer} = await drawPicture(page, 'a.png', 50, 50);
    await getComposer(page).evaluate(
        (composer, picture) => {
            const clipboardData = new DataTransfer();
            // 25 MiB is just over the limit that the message names. The large file comes first, so
            // its refusal must not stop the one behind it.
            clipboardData.items.add(new File([new Uint8Array(25 * 1024 * 1024)], 'film.zip'));
            clipboardData.items.add(new File([Uint8Array.from(picture)], 'a.png', {type: 'image/png'}));
            composer.dispatchEvent(new ClipboardEvent('paste', {clipboardData, bubbles: true, cancelable: true}));
        },
        [...buffer],
    );
    const dialog = page.getByRole('dialog');
    await expect.poll(() => dialog.textContent()).toContain('Files must be smaller than 24 MB');
    // The notice has to be confirmed before the remaining picture is offered.
    await dialog.getByRole('button', {name: 'Got it'}).click();
    await dialog.getByRole('img', {name: 'a.png'}).waitFor();
});

test('copied cells are pasted as text, not as their picture, and the paste can be undone', async () => {
    const page = await client.signIn();
    await openChat(page);
    const composer = getComposer(page);
    const {buffer} = await drawPicture(page, 'cells.png', 50, 50);
    await composer.fill('It costs ten');
    await composer.evaluate(
        (field: HTMLTextAreaElement, picture) => {
            // Spreadsheets put the same cells on the clipboard as HTML, as plain text and as a
            // picture. The paste has to choose the first and leave the picture.
            const clipboardData = new DataTransfer();
            clipboardData.setData('text/html', '<table><tr><td>Lamp</td><td><b>12.50</b></td></tr></table>');
            clipboardData.setData('text/plain', 'Lamp\t12.50');
            clipboardData.items.add(new File([Uint8Array.from(picture)], 'cells.png', {type: 'image/png'}));
            // In `It costs ten` the positions 9 to 12 hold `ten`, so the paste must replace just
            // this word.
            field.setSelectionRange(9, 12);
            field.dispatchEvent(new ClipboardEvent('paste', {clipboardData, bubbles: true, cancelable: true}));
        },
        [...buffer],
    );
    // The asterisks come from the bold cell in the HTML. The plain text has no trace of them, so
    // this shows which of the two was used.
    expect(await composer.inputValue()).toBe('It costs Lamp *12.50*');
    // One undo must bring back the replaced word as well, not merely take out what was pasted.
    await page.keyboard.press('Control+z');
    expect(await composer.inputValue()).toBe('It costs ten');

    // So many lines are more than the browser itself can take back in time
    await composer.evaluate((field: HTMLTextAreaElement) => {
        const clipboardData = new DataTransfer();
        clipboardData.setData('text/plain', 'Lamp\n'.repeat(150));
        field.select();
        field.dispatchEvent(new ClipboardEvent('paste', {clipboardData, bubbles: true, cancelable: true}));
    });
    // The pattern asks for a white space after the last word too, so the closing line break must
    // be kept.
    expect(await composer.inputValue()).toMatch(/^(Lamp\s){150}$/);
    // A single undo has to take back all 150 lines and restore the text that was selected.
    await page.keyboard.press('Control+z');
    expect(await composer.inputValue()).toBe('It costs ten');
});

test('a document shows its pages before it is sent, and is saved by a press', async () => {
    const page = await client.signIn();
    await openChat(page);
    const source = await client.context.newPage();
    // The browser prints this page as a PDF, which gives a real document of two pages without a
    // file kept for the test.
    await source.setContent('<h1>Invoice 14</h1><p style="break-before: page">Terms</p>');
    const buffer = Buffer.from(await source.pdf());
    await source.close();
    await pick(page, {name: 'invoice.pdf', mimeType: 'application/pdf', buffer});
    const dialog = page.getByRole('dialog');
    // Text found by `getByText` shows that the pages are drawn with readable text and not just as
    // a picture.
    await dialog.getByRole('document', {name: 'invoice.pdf'}).getByText('Invoice 14').waitFor();
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    const row = getList(page).getByRole('button', {name: 'invoice.pdf'});
    await expect.poll(() => row.getAttribute('aria-disabled')).toBe('false');
    const [download] = await Promise.all([page.waitForEvent('download'), row.click()]);
    expect(download.suggestedFilename()).toBe('invoice.pdf');
});

test('a document is named where its reader can not be fetched, and can be sent', async () => {
    const page = await client.signIn();
    await openChat(page);
    // With the reader's code out of reach the document can't be drawn, so its name must stand in.
    // Sending needs no reader and must still work.
    await client.context.route('**/assets/PDFDocument-*.js', (route) => route.abort());
    await pick(page, {name: 'salaries.pdf', mimeType: 'application/pdf', buffer: Buffer.from(PROTECTED_PDF, 'base64')});
    const dialog = page.getByRole('dialog');
    await dialog.getByText('salaries.pdf').last().waitFor();
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    await expect.poll(() => client.service.journal.of('AddAttachment').length).toBe(1);
});

test('a protected document opens with its password, and typing it sends nothing', async () => {
    const page = await client.signIn();
    await openChat(page);
    await pick(page, {name: 'salaries.pdf', mimeType: 'application/pdf', buffer: Buffer.from(PROTECTED_PDF, 'base64')});
    const dialog = page.getByRole('dialog');
    await dialog.getByText('enter the password').click();
    // A wrong password comes first, to see that the dialog says so and lets the user try again.
    await dialog.getByLabel('Password').fill('wrong');
    await page.keyboard.press('Enter');
    await dialog.getByText('Incorrect password').waitFor();
    await dialog.getByLabel('Password').fill('open');
    await page.keyboard.press('Enter');
    await dialog.getByText('Salary list').waitFor();
    // Enter confirms the password in a dialog that also has a Send button, so the journal must
    // show that neither press sent the file.
    expect(client.service.journal.of('AddAttachment')).toEqual([]);
});

/** Records a second of changing colours. */
async function recordFilm(page: Page) {
    const bytes = await page.evaluate(async () => {
        const canvas = document.createElement('canvas');
        const pen = canvas.getContext('2d');
        const recorder = new MediaRecorder(canvas.captureStream(), {mimeType: 'video/webm'});
        // `start()` is given no interval, so the recorder hands over all its data in one event
        // after `stop()`. The listener is set before the recording starts.
        const recorded = new Promise<Blob>((resolve) => recorder.addEventListener('dataavailable', ({data}) => resolve(data)));
        recorder.start();
        // Twenty frames of 50 ms make about a second, and the hue moves on by 18 degrees each
        // time, from 0 to 342. The stream takes a new picture when the canvas changes, so each
        // frame must differ.
        for (let frame = 0; pen && frame < 20; frame += 1) {
            pen.fillStyle = `hsl(${frame * 18} 60% 50%)`;
            pen.fillRect(0, 0, canvas.width, canvas.height);
            await new Promise((resolve) => setTimeout(resolve, 50));
        }
        recorder.stop();
        return [...new Uint8Array(await (await recorded).arrayBuffer())];
    });
    return {name: 'site.webm', mimeType: 'video/webm', buffer: Buffer.from(bytes)};
}

test('a video plays on from its message into the viewer and back, and stops when the chat is left', async () => {
    const page = await client.signIn();
    await openChat(page);
    await pick(page, await recordFilm(page));
    const dialog = page.getByRole('dialog');
    // Holds back the upload until `arrive` is called, so that the video first plays from the local
    // file.
    const arrive = client.service.faults.hold('AddAttachment');
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    await getList(page).getByRole('button', {name: 'Play: site.webm'}).click();
    // The handle stands for this one element, unlike a locator. Later checks thus prove that the
    // same player moves between message and viewer and isn't replaced by a new one.
    const video = await getList(page).locator('video').elementHandle();
    await video?.evaluate((element: HTMLVideoElement) => {
        // The film lasts about a second. Without the loop it would end by itself and look paused.
        element.loop = true;
        return element.play();
    });
    // Gives two answers: whether the video is playing, and whether it is inside the dialog.
    // `[true, false]` thus means playing in the message.
    const read = () => video?.evaluate((element: HTMLVideoElement) => [!element.paused, !!element.closest('[role="dialog"]')]);
    await getList(page).getByTestId('VideoPlayer').getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Playback speed'}).click();
    await page.getByRole('menuitem', {name: '0.5'}).click();
    arrive();
    // The address changes from the local file to that of the service in the middle of playback.
    // Neither the playing nor the chosen speed may be lost by it, as the next two checks show.
    await expect.poll(() => video?.getAttribute('src')).toMatch(/^http/);
    expect(await read()).toEqual([true, false]);
    expect(await video?.evaluate((element: HTMLVideoElement) => element.playbackRate)).toBe(0.5);

    await getList(page).getByRole('button', {name: 'Expand'}).click();
    await dialog.getByRole('button', {name: 'Pause'}).waitFor();
    // The element now sits in the dialog and still plays; moving a video within a document
    // normally pauses it.
    expect(await read()).toEqual([true, true]);
    const isFullScreen = () => page.evaluate(() => !!document.fullscreenElement);
    await dialog.getByRole('button', {name: 'Fullscreen'}).click();
    // The player hears of each change a moment late, and has its menu only outside of full screen
    const menu = dialog.getByTestId('VideoPlayer').getByRole('button', {name: 'More'});
    await menu.waitFor({state: 'detached'});
    expect(await isFullScreen()).toBe(true);
    // The first Escape leaves full screen and must keep the viewer open. The second, further down,
    // closes the viewer.
    await page.keyboard.press('Escape');
    await menu.waitFor();
    expect(await isFullScreen()).toBe(false);
    expect(await read()).toEqual([true, true]);
    await page.keyboard.press('Escape');
    await dialog.waitFor({state: 'detached'});
    await getList(page).locator('video').waitFor();
    expect(await read()).toEqual([true, false]);

    await page
        .getByRole('button', {name: /^Priya Raman/})
        .first()
        .click();
    // The handle still reaches the element after its chat has gone from view, so this can tell
    // that it was stopped and doesn't play on unseen.
    await expect.poll(read).toEqual([false, false]);
});
