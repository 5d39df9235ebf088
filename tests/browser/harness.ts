import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import type {Browser, BrowserContext, BrowserContextOptions, Page} from 'playwright-core';
import {afterAll, afterEach, beforeAll, beforeEach, expect} from 'vitest';
import {startPageServer} from '../../desktop/shell/pageServer';
import {startService} from '../../service';
import type {RunningService, ServiceOptions} from '../../service';
import {keepFailure, startTrace} from './failures';
import {launchBrowser} from './launchBrowser';
import {changePagesBetweenSteps, findShownTexts, hideLeavingScreens, holdSettlingButtons, pressEnterOnceSettled} from './pageState';
import {expectNoUnhandledCommands} from '../unhandledCommands';

/** The built client: `npm run build` makes it. Another folder may be named while several people build. */
export const PAGES = process.env.CLIENT_PAGES ?? path.resolve(import.meta.dirname, '../../dist/client');

export const NARROW = {width: 420, height: 800};

/** The tab bar, which stands on every signed-in view of a tab. */
export const getTab = (page: Page, name: string) => page.getByTestId('tab-bar').getByRole('button', {name}).first();

/** Enters a login and the code that the service sends to it. */
export async function enterLogin(page: Page, login: string) {
    await page.getByLabel('Phone or email').fill(login);
    await page.keyboard.press('Enter');
}

export async function enterCode(page: Page, service: RunningService, login: string) {
    await page.getByLabel('Magic code').first().waitFor();
    await expect.poll(() => service.codes.get(login)).toBeTruthy();
    await page.getByLabel('Magic code').first().focus();
    await page.keyboard.type(service.codes.get(login) ?? '');
}

/**
 * The built client with a service of its own for each test of the file:
 *
 *     const client = setUpClient();
 *
 *     test('...', async () => {
 *         const page = await client.signIn();
 *         await getTab(page, 'Reports').click();
 *         expect(client.service.journal.of('Search')).toHaveLength(1);
 *     });
 */
export function setUpClient(options: ServiceOptions = {}) {
    let browser: Browser;
    let context: BrowserContext;
    let service: RunningService;
    let dataFolder: string;
    let server: Awaited<ReturnType<typeof startPageServer>>;
    const otherProfiles: BrowserContext[] = [];
    const problems: string[] = [];

    async function openProfile() {
        const profile = await browser.newContext({viewport: {width: 1280, height: 800}});
        await startTrace(profile);
        await holdSettlingButtons(profile);
        return profile;
    }

    beforeAll(async () => {
        browser = await launchBrowser();
    });
    afterAll(() => browser?.close());

    beforeEach(async () => {
        problems.length = 0;
        dataFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'service-'));
        service = await startService({quiet: true, dataFolder, ...options});
        server = await startPageServer({directory: PAGES, serviceURL: service.url});
        context = await openProfile();
    });
    afterEach(async ({task}) => {
        if (context && task.result?.state === 'fail') {
            await keepFailure(task.name, [context, ...otherProfiles]);
        }
        await Promise.all([context, ...otherProfiles.splice(0)].map((profile) => profile?.close()));
        await server?.stop();
        await service?.stop();
        fs.rmSync(dataFolder, {recursive: true, force: true});
        expect(problems, 'errors that the pages threw').toEqual([]);
        expectNoUnhandledCommands(service);
    });

    /** Opens a window. All windows of a test share one profile, as those of a person do. */
    async function open(address = '', viewport?: BrowserContextOptions['viewport'], profile = context): Promise<Page> {
        const page = await profile.newPage();
        page.on('pageerror', (error) => problems.push(error.stack || error.message));
        await changePagesBetweenSteps(page);
        await hideLeavingScreens(page);
        pressEnterOnceSettled(page);
        findShownTexts(page);
        if (viewport) {
            await page.setViewportSize(viewport);
        }
        await page.goto(server.url + address);
        return page;
    }

    async function signIn(login = 'ilse@harborandpine.studio', viewport?: BrowserContextOptions['viewport'], profile = context) {
        const page = await open('', viewport, profile);
        await enterLogin(page, login);
        await enterCode(page, service, login);
        await page.getByTestId('tab-bar').waitFor();
        return page;
    }

    return {
        get service() {
            return service;
        },
        get context() {
            return context;
        },
        open,
        enterLogin,
        enterCode: (page: Page, login: string) => enterCode(page, service, login),
        /** Opens a window as somebody of the seed, with the tabs in sight. */
        signIn: (login?: string, viewport?: BrowserContextOptions['viewport']) => signIn(login, viewport),
        /** Opens a window as somebody new, at the first setup question. */
        signUp: async (login: string, viewport?: BrowserContextOptions['viewport']) => {
            const page = await open('', viewport);
            await enterLogin(page, login);
            await page.getByRole('button', {name: 'Join'}).click();
            await enterCode(page, service, login);
            await page.getByTestId('OnboardingStep').waitFor();
            return page;
        },
        /** Ends the service and starts it again with what it had saved. */
        restartService: async () => {
            expectNoUnhandledCommands(service);
            await service.stop();
            service = await startService({quiet: true, dataFolder, ...options, port: service.port});
        },
        /** Signs somebody of the seed in at another computer. */
        signInElsewhere: async (login: string) => {
            const profile = await openProfile();
            otherProfiles.push(profile);
            return signIn(login, undefined, profile);
        },
    };
}
