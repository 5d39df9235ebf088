/*
 * Follows files through a chat in a real browser: picked or pasted, previewed in a dialog, then
 * sent, opened or downloaded, or refused for their size. Test pictures are drawn on a canvas in
 * the page and the PDF is printed from a second tab, so no sample files are read from disk. Each
 * test signs in and opens the same chat first. What reached the service is read from its journal,
 * by command name.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {setUpClient} from './harness';

const client = setUpClient();

const ZOFIAS_CHAT = '4100000000000001';

const getList = (page: Page) => page.getByTestId('report-actions-list').filter({visible: true});
const getComposer = (page: Page) => page.getByRole('textbox', {name: 'Write something...'}).filter({visible: true});

/**
 * Needs a page that is already in the app, because the origin is taken from its current address.
 * The list can be there while the splash still is, so both are awaited before a test clicks.
 */
async function openChat(page: Page) {
    await page.goto(new URL(`/r/${ZOFIAS_CHAT}`, page.url()).href);
    await getList(page).waitFor();
    await page.locator('#splash').waitFor({state: 'detached'});
}

/** Draws a picture in one colour. */
async function drawPicture(page: Page, name: string, width: number, height: number) {
    // The callback runs in the browser and sees only the array passed to it. With no fill style
    // set, the canvas fills in black.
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
    // A data URL reads `data:image/png;base64,<data>`, so the part after the comma is the file
    // itself. The object has the shape `setFiles` takes for files held in memory.
    return {name, mimeType: 'image/png', buffer: Buffer.from(address.split(',')[1] ?? '', 'base64')};
}

type SentFile = Awaited<ReturnType<typeof drawPicture>>;

async function pick(page: Page, ...files: SentFile[]) {
    // The wait for the chooser starts together with the click. Started afterwards, it could miss
    // the event.
    const [chooser] = await Promise.all([
        page.waitForEvent('filechooser'),
        page.getByRole('button', {name: 'Add attachments'}).filter({visible: true}).click(),
    ]);
    await chooser.setFiles(files);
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

    await pick(page, await drawPicture(page, 'roof.png', 1600, 800), await drawPicture(page, 'door.png', 300, 600));
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    // Two files and one text make two commands: the text travels with one file, and the other file
    // goes alone.
    await expect.poll(() => client.service.journal.of('AddTextAndAttachment').length).toBe(1);
    await expect.poll(() => client.service.journal.of('AddAttachment').length).toBe(1);
    expect(await getComposer(page).inputValue()).toBe('');

    const thumbnail = getList(page).getByRole('button', {name: 'View attachment: roof.png'});
    await expect.poll(() => thumbnail.locator('img').getAttribute('src')).toMatch(/\/files\//);
    const box = await thumbnail.boundingBox();
    // The picture is 1600 by 800, so its ratio is 2, and one decimal place allows a difference
    // below 0.05. A missing box gives NaN, which fails here.
    expect(Number(box?.width) / Number(box?.height)).toBeCloseTo(2, 1);

    await thumbnail.click();
    const shown = dialog.getByRole('img', {name: 'roof.png'});
    // The natural width is that of the loaded file, whatever size it is shown at. It is 0 until
    // the picture has loaded, hence the poll.
    await expect.poll(() => shown.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1600);
    await page.keyboard.press('ArrowRight');
    await dialog.getByRole('img', {name: 'door.png'}).waitFor();
    const [download] = await Promise.all([page.waitForEvent('download'), dialog.getByRole('button', {name: 'Download'}).click()]);
    expect(download.suggestedFilename()).toBe('door.png');
    await page.keyboard.press('Escape');
    await dialog.waitFor({state: 'detached'});
    expect(new URL(page.url()).pathname).toBe(`/r/${ZOFIAS_CHAT}`);
});

test('a pasted file that is too large says so, and the others go on', async () => {
    const page = await client.signIn();
    await openChat(page);
    const {buffer} = await drawPicture(page, 'a.png', 50, 50);
    await getComposer(page).evaluate(
        (composer, picture) => {
            const clipboardData = new DataTransfer();
            // 25 * 1024 * 1024 is 26,214,400 bytes, just above the limit of 24 MB. The file is
            // made in the page, so its bytes need not be passed in.
            clipboardData.items.add(new File([new Uint8Array(25 * 1024 * 1024)], 'film.zip'));
            clipboardData.items.add(new File([Uint8Array.from(picture)], 'a.png', {type: 'image/png'}));
            composer.dispatchEvent(new ClipboardEvent('paste', {clipboardData, bubbles: true, cancelable: true}));
        },
        [...buffer],
    );
    const dialog = page.getByRole('dialog');
    await expect.poll(() => dialog.textContent()).toContain('Files must be smaller than 24 MB');
    await dialog.getByRole('button', {name: 'Got it'}).click();
    await dialog.getByRole('img', {name: 'a.png'}).waitFor();
});

test('a document shows its pages before it is sent, and is saved by a press', async () => {
    const page = await client.signIn();
    await openChat(page);
    const source = await client.context.newPage();
    // The forced break before the paragraph gives the PDF a second page.
    await source.setContent('<h1>Invoice 14</h1><p style="break-before: page">Terms</p>');
    const buffer = Buffer.from(await source.pdf());
    await source.close();
    await pick(page, {name: 'invoice.pdf', mimeType: 'application/pdf', buffer});
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('document', {name: 'invoice.pdf'}).getByText('Invoice 14').waitFor();
    await dialog.getByRole('button', {name: 'Send', exact: true}).click();
    const row = getList(page).getByRole('button', {name: 'invoice.pdf'});
    // The row is pressed once it reports itself as enabled, and the press then starts a download.
    await expect.poll(() => row.getAttribute('aria-disabled')).toBe('false');
    const [download] = await Promise.all([page.waitForEvent('download'), row.click()]);
    expect(download.suggestedFilename()).toBe('invoice.pdf');
});
