/*
 * Checks that pages fetch only the code and fonts they need, by comparing the requests of a
 * browser with the built files on disk. Minified code has no useful names, so each package is
 * known by a word in its text and each language by its translation of one phrase. The first test
 * collects file names as they are requested, and `findIn` turns them into names of packages and
 * languages.
 */
import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {expect, test} from 'vitest';
import {getTab, PAGES, setUpClient} from '../harness';

const client = setUpClient();

/** Each large package by a word that no other code has. */
const PACKAGES = {
    map: 'leaflet-tile-loaded',
    spreadsheets: 'xl/workbook.xml',
    PDF: 'pdfjs_internal_',
    HEIC: 'heif_context_alloc',
    animations: 'bodymovin',
};

const texts = import.meta.glob<Record<string, {youAppearToBeOffline: string}>>('/src/languages/*/shell/common.ts', {eager: true});
/**
 * The path `/src/languages/de/shell/common.ts` splits into an empty part, `src`, `languages`, `de`
 * and so on, so index 3 is the language.
 */
const LANGUAGES = Object.entries(texts).map(([file, {common}]) => [file.split('/')[3] ?? '', common?.youAppearToBeOffline ?? ''] as const);

/** Which of the packages and languages some files of the build hold. */
function findIn(files: readonly string[]) {
    const contents = files.filter((file) => /\.m?js$/.test(file)).map((file) => readFileSync(path.join(PAGES, 'assets', file), 'utf8'));
    // The result follows the order of the two lists, not that of the files, which lets the tests
    // compare it with `toEqual`.
    return [...Object.entries(PACKAGES), ...LANGUAGES].flatMap(([name, word]) =>
        contents.some((code) => code.includes(word)) ? [name] : [],
    );
}

test('chats, a report, the search and workspaces load no large package and no other language', async () => {
    // Each word must occur somewhere in the build. Otherwise a word that has gone out of use would
    // let the last check pass for nothing.
    expect(findIn(readdirSync(path.join(PAGES, 'assets')))).toEqual([...Object.keys(PACKAGES), ...LANGUAGES.map(([name]) => name)]);

    // The page to sign in has an animation, so the count begins with the next start.
    const page = await client.signIn();
    await page.locator('[data-report-id]').first().waitFor();
    const address = new URL('/r/4200000000000001', page.url()).href;
    // Leaves the old page before counting begins, so none of its requests get into the list.
    await page.goto('about:blank');
    const loaded: string[] = [];
    page.on('request', (request) => loaded.push(...(/\/assets\/([^?]+)/.exec(request.url())?.slice(1) ?? [])));
    await page.goto(address);
    await page.getByTestId('report-expense').first().waitFor();
    // The last of the pages that load ahead for use without a connection
    await expect.poll(() => loaded.some((file) => file.startsWith('SearchMoneyRequestReportPage'))).toBe(true);
    await getTab(page, 'Reports').click();
    await page.locator('.result-row').first().waitFor();
    await getTab(page, 'Workspaces').click();
    await page.getByText('Lumen Print').filter({visible: true}).first().waitFor();

    expect(findIn(loaded)).toEqual(['en']);
});

test('a page in Japanese leaves the large file of emoji alone', async () => {
    const page = await client.open();
    await page.getByRole('button', {name: 'English'}).click();
    await page.getByRole('menuitem', {name: '日本語'}).click();
    await page.getByText('ようこそ').waitFor();
    const files = await page.evaluate(async () => {
        // Fonts load only when text needs them; this waits until those under way are done.
        await document.fonts.ready;
        return performance.getEntriesByType('resource').map(({name}) => name);
    });
    // One regular font proves that the list does contain fonts, so the empty result for emoji
    // means something.
    expect(files.filter((file) => file.includes('TallivoNeue-Regular'))).toHaveLength(1);
    expect(files.filter((file) => file.includes('emoji'))).toEqual([]);
});
