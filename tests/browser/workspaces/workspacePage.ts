/*
 * Finds and works the controls of a workspace's pages by their accessible names. Several matches
 * can exist at once, so most helpers keep to visible ones and take the last. The helpers that move
 * on wait for the side pane to close first.
 */
import type {Page} from 'playwright-core';

/** Steps that the tests of a workspace's pages share. */

export const HARBOR = '7A10C0FFEE0D1E01';
export const ILSE = 'ilse@harborandpine.studio';

/**
 * Resolves against the current address, so the page must already be at the app, that is, signed
 * in.
 */
export const visit = (page: Page, path: string, root = 'workspaces') => page.goto(new URL(`/${root}/${HARBOR}/${path}`, page.url()).href);
/**
 * Text has to match the whole name; for a pattern, exact has no effect.
 */
export const press = (page: Page, name: string | RegExp) =>
    page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
/** Of a table, or of a list to choose from. */
export const getRow = (page: Page, name: string | RegExp) =>
    page.getByRole('group', {name}).or(page.getByRole('option', {name})).filter({visible: true}).last();
/**
 * Returns at once if no pane is open.
 */
export const closed = (page: Page) => page.getByRole('dialog', {name: 'Side pane'}).waitFor({state: 'detached'});

export async function openPage(page: Page, name: string) {
    await closed(page);
    await page.getByTestId('WorkspaceInitialPage').getByRole('button', {name}).click();
    await page.getByRole('heading', {name, exact: true}).waitFor();
}

/**
 * Replaces the old text and submits with Enter, but doesn't wait for the outcome.
 */
export async function save(page: Page, field: string, text: string) {
    const input = page.getByRole('textbox', {name: field}).filter({visible: true}).last();
    await input.fill(text);
    await input.press('Enter');
}

export async function chooseFromMore(page: Page, name: string) {
    await press(page, 'More');
    await page.getByRole('menuitem', {name}).click();
}

export async function upload(page: Page, name: string, content: string | Buffer) {
    // Listening starts together with the click, so the chooser can't be missed.
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Choose file')]);
    await chooser.setFiles({name, mimeType: 'application/octet-stream', buffer: Buffer.from(content)});
}

export async function acknowledge(page: Page, verdict: string) {
    await page.getByText(verdict).waitFor();
    await press(page, 'Got it');
    await closed(page);
}
