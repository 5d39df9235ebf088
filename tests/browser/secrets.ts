/*
 * Signs a login in with a real browser, against a service and a page server started for the one
 * test, and then searches what the session leaves behind for secrets. The caller drives the
 * returned page, may take dumps along the way, and calls expectNowhere last, because that kills
 * the browser. Dumps and console lines gather in two shared arrays from the start. The service's
 * data folder lies inside the browser's profile, so the sweep over the profile covers the
 * service's files as well.
 */
import fs from 'node:fs';
import path from 'node:path';
import {strFromU8, unzipSync} from 'fflate';
import type {Page} from 'playwright-core';
import {expect, onTestFinished} from 'vitest';
import {startPageServer} from '../../desktop/shell/pageServer';
import {startService} from '../../service';
import type {RunningService} from '../../service';
import {Computer} from './Computer';
import {enterCode, enterLogin, getTab, PAGES} from './harness';

const press = (page: Page, name: string) => page.getByRole('button', {name}).filter({visible: true}).last().click();

async function download(page: Page, button: string) {
    // The wait begins before the press, as a download that started earlier would be missed.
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

/** Signs somebody in at a computer with a real profile, unmasks the dumps, starts the log's recording, and stays on the Account tab. */
export async function watchForSecrets(login: string, prepare?: (service: RunningService) => void) {
    const computer = new Computer();
    const dataFolder = path.join(computer.profile, 'service');
    const service = await startService({quiet: true, dataFolder});
    const server = await startPageServer({directory: PAGES, serviceURL: service.url});
    // The service's data folder is within the computer's profile, so the service stops before the
    // computer is removed.
    onTestFinished(async () => {
        await computer.kill();
        await server.stop();
        await service.stop();
        await computer.remove();
    });
    prepare?.(service);

    const page = await computer.open(server.url, {width: 1280, height: 800});
    const printed: string[] = [];
    // Listens from before the login, so that lines printed while the code is entered count too.
    page.on('console', (line) => printed.push(line.text()));
    await enterLogin(page, login);
    await enterCode(page, service, login);
    await getTab(page, 'Account').click();
    await press(page, 'Troubleshoot');
    await page.getByRole('switch', {name: /^Mask fragile/}).uncheck();
    await page.getByRole('switch', {name: 'Record Troubleshoot Data'}).click();

    const dumps: string[] = [];
    /** Needs the Account tab in sight. */
    async function takeDump() {
        await press(page, 'Troubleshoot');
        dumps.push(String(await download(page, 'Export Lodex state')));
    }

    /** Ends the session and searches all that it left. The known text and command must be found, or the search would prove nothing. */
    async function expectNowhere(secrets: readonly string[], known: {text: string; command: string}) {
        await takeDump();
        await page.getByRole('switch', {name: 'Record Troubleshoot Data'}).click();
        const recording = Object.values(unzipSync(await download(page, 'Download'))).map((file) => strFromU8(file));
        // Dump and recording need a living page, so the kill follows them; after it the browser
        // writes no more to the files read below.
        await computer.kill();

        const serviceFiles = readFolder(dataFolder);
        // Checked one by one, so that a hit in the dumps can't cover for a folder that was read in
        // vain.
        for (const text of [String(dumps), serviceFiles, readFolder(path.join(computer.profile, 'Default'))]) {
            expect(text.includes(known.text)).toBe(true);
        }
        expect(String(recording).includes(known.command)).toBe(true);

        const places = {dumps, recording, printed, journal: JSON.stringify(service.journal.entries), files: readFolder(computer.profile)};
        // A secret found in two places gives two findings, such as "abc in dumps" and "abc in
        // printed".
        const findings = Object.entries(places).flatMap(([place, text]) =>
            secrets.filter((secret) => String(text).includes(secret)).map((secret) => `${secret} in ${place}`),
        );
        expect(findings).toEqual([]);
        expect(computer.problems).toEqual([]);
        return {serviceFiles};
    }
    return {page, service, takeDump, expectNowhere};
}
