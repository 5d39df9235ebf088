import type {Page} from 'playwright-core';

export const ZOFIAS_CHAT = '4100000000000001';
export const PRIYAS_CHAT = '4100000000000006';

export const getList = (page: Page) => page.getByTestId('report-actions-list').filter({visible: true});
export const getComposer = (page: Page) => page.getByRole('textbox', {name: 'Write something...'}).filter({visible: true});

/** The first chats stand in the inbox before it is known which ones wait for the user, and those come in above them. */
export const untilInboxIsWhole = (page: Page, lastName = 'Mateus Lima') =>
    page.getByRole('region', {name: 'List of chats'}).getByRole('button', {name: lastName}).waitFor();

export async function openChat(page: Page, reportID = ZOFIAS_CHAT) {
    await page.goto(new URL(`/r/${reportID}`, page.url()).href);
    await getList(page).waitFor();
    await page.locator('#splash').waitFor({state: 'detached'});
}

export async function say(page: Page, text: string) {
    await getComposer(page).fill(text);
    await getComposer(page).press('Enter');
}

/** Chooses files through the composer's menu: given ones, or ones of the disk by their path. */
export async function pick(page: Page, ...files: Array<{name: string; mimeType: string; buffer: Buffer}> | string[]) {
    await page.getByRole('button', {name: 'Add to this chat'}).filter({visible: true}).click();
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByRole('menuitem', {name: 'Add attachments'}).click()]);
    await chooser.setFiles(files);
}
