/*
 * Looks for a card's secrets in what a browser session leaves behind. The service keeps its data
 * inside the browser's profile, and replies that carry secrets are altered on their way to the
 * page. After the card is revealed and another activated, with recording on, the browser is killed
 * and its profile, console, exports and the service's journal are searched as text.
 */
import fs from 'node:fs';
import path from 'node:path';
import {strFromU8, unzipSync} from 'fflate';
import type {Page} from 'playwright-core';
import {assert, expect, onTestFinished, test} from 'vitest';
import {startPageServer} from '../../desktop/shell/pageServer';
import {startService} from '../../service';
import {changeCard, findCard} from '../../service/commands/cards/records';
import {Computer} from './Computer';
import {enterCode, enterLogin, getTab, PAGES} from './harness';

const ILSE = 'ilse@harborandpine.studio';
const PHYSICAL = 81_000_001;
/** Three or four digits stand in any file by chance, so the client is given these in their place. */
const MARKED = {cvv: '730194628501', pin: '582640917335'};

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last().click();

async function download(page: Page, button: string) {
    // `file.path()` resolves once the download has finished, so the whole file is read.
    const [file] = await Promise.all([page.waitForEvent('download'), press(page, button)]);
    return fs.readFileSync(await file.path());
}

/** Without zero bytes, so that text with two bytes a letter is found too. */
const readFolder = (folder: string) =>
    fs
        .readdirSync(folder, {recursive: true, withFileTypes: true})
        .filter((entry) => entry.isFile())
        .map((file) => fs.readFileSync(path.join(file.parentPath, file.name), 'latin1').replaceAll('\0', ''))
        .join();

test("a card's number, code and PIN stand in no file of the profile, no log and no dump", async () => {
    const computer = new Computer();
    const dataFolder = path.join(computer.profile, 'service');
    const service = await startService({quiet: true, dataFolder});
    const server = await startPageServer({directory: PAGES, serviceURL: service.url});
    // Registered before the first step that can fail in the page, so the processes end in either
    // case. The profile goes last, because the service's data folder lies in it.
    onTestFinished(async () => {
        await computer.kill();
        await server.stop();
        await service.stop();
        await computer.remove();
    });
    service.world.change((change) => changeCard({change}, findCard(service.world, PHYSICAL) ?? assert.fail(), {state: 4}));

    const page = await computer.open(server.url, {width: 1280, height: 800});
    const printed: string[] = [];
    page.on('console', (line) => printed.push(line.text()));
    const leaveCard = () => page.getByTestId('TallivoCardPage').getByRole('button', {name: 'Back'}).click();
    let pan = '';
    // The service answers as usual and just the copy for the page is changed. A reply with a card
    // number gets the marked code, one without gets the marked PIN. The first number seen is kept
    // in `pan`.
    await page.route(/RevealTallivoCardDetails|ActivatePhysicalTallivoCard/, async (route) => {
        const reply = (await (await route.fetch()).json()) as {pan?: string};
        pan ||= reply.pan ?? '';
        await route.fulfill({json: {...reply, ...(reply.pan ? {cvv: MARKED.cvv} : {pin: MARKED.pin})}});
    });
    await enterLogin(page, ILSE);
    await enterCode(page, service, ILSE);
    await getTab(page, 'Account').click();
    await press(page, 'Troubleshoot');
    await page.getByRole('switch', {name: /^Mask fragile/}).uncheck();
    // Recording starts before the cards are opened, so the reveal and the activation both fall
    // within it.
    await page.getByRole('switch', {name: 'Record Troubleshoot Data'}).click();

    await press(page, /^Wallet/);
    await press(page, /Software subscriptions/);
    // Drops the code left from signing in, so it cannot be taken for the one the reveal asks for.
    service.codes.delete(ILSE);
    await press(page, 'Reveal details');
    await enterCode(page, service, ILSE);
    await page.getByText(MARKED.cvv).waitFor();
    await leaveCard();
    await press(page, /Physical/);
    await press(page, 'Activate physical card');
    await page.getByLabel('Last 4').focus();
    await page.keyboard.type('5508\n');
    await page.getByText(`PIN ${MARKED.pin}`).waitFor();

    await press(page, 'Got it');
    await leaveCard();
    await press(page, 'Troubleshoot');
    await page.getByRole('switch', {name: 'Record Troubleshoot Data'}).click();
    const dump = String(await download(page, 'Export Lodex state'));
    // The download is a zip, and compressed text would not be found, so each file in it is
    // unpacked first.
    const recording = Object.values(unzipSync(await download(page, 'Download'))).map((file) => strFromU8(file));
    // The browser has to be gone before its profile is read, or files could still change during
    // the search.
    await computer.kill();

    const serviceFiles = readFolder(dataFolder);
    const clientFiles = readFolder(path.join(computer.profile, 'Default'));
    // An empty `pan` would be found in any text, so the search means something only with a full
    // number.
    expect(pan).toMatch(/^\d{16}$/);
    // What is no secret is found, so the search would find a secret too
    for (const text of [dump, serviceFiles, clientFiles]) {
        expect(text.includes('Software subscriptions')).toBe(true);
    }
    expect(String(recording).includes('RevealTallivoCardDetails')).toBe(true);

    const places = {dump, recording, printed, journal: JSON.stringify(service.journal.entries), files: readFolder(computer.profile)};
    // The number is also sought in groups: 1234567812345678 becomes 1234 5678 1234 5678. The
    // lookahead leaves no space after the last four digits.
    const secrets = [pan, pan.replaceAll(/\d{4}(?=\d)/g, '$& '), ...Object.values(MARKED)];
    // Collects the names of the places where a secret was found, so a failure tells where to look.
    expect(
        Object.entries(places).flatMap(([place, text]) => (secrets.some((secret) => String(text).includes(secret)) ? place : [])),
    ).toEqual([]);
    // The marks are put in after the service has replied, so its own files are searched for the
    // field names instead.
    expect(/"(cvv|pin)":/.test(serviceFiles)).toBe(false);
    expect(computer.problems).toEqual([]);
}, 180_000);
