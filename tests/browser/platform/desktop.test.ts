/*
 * Runs the desktop client as a real process and steers its window through the debugging port of
 * its browser. `beforeAll` completes `env`, starts the process, waits for its word in the terminal
 * and connects; the tests then share this one window, its session and the collected `terminal`
 * text. They depend on their order: a sign-in in one test serves those after it, and the last test
 * ends the process. Further starts get the same `env`, so they meet the running client through its
 * data folder. `afterAll` removes that folder with all the rest.
 */
import {spawn, spawnSync} from 'node:child_process';
import type {ChildProcess} from 'node:child_process';
import {generateKeyPairSync} from 'node:crypto';
import {mkdtempSync, readdirSync, readFileSync, rmSync} from 'node:fs';
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {gzipSync} from 'node:zlib';
import puppeteer from 'puppeteer-core';
import type {Browser, Page} from 'puppeteer-core';
import {afterAll, beforeAll, describe, expect, test, vi} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {DesktopBridge} from '@src/libs/platform/desktop/desktopBridge';
import {createManifest} from '../../../desktop/updates/manifest';
import {BROWSER_PATIENCE} from '../../patience';
import {readDisk} from '../pageState';

/** The client as a person starts it: a window of its own, with its own service behind it. */

const ROOT = path.resolve(import.meta.dirname, '../../..');
const START = path.join(ROOT, 'scripts/start.mjs');
const ILSE = 'ilse@harborandpine.studio';
const PRIYA = 'priya@harborandpine.studio';
const PRIYAS_CHAT = '4100000000000006';

const hasDisplay = process.platform !== 'linux' || Boolean(process.env.DISPLAY);
/**
 * `error` is set only if the program could not be started at all, so its exit status does not
 * matter here.
 */
const canShowWindow = hasDisplay || spawnSync('Xvfb', ['-help']).error === undefined;
// On CI a missing display has to fail loudly, while elsewhere the tests are just skipped by
// `describe.skipIf` below.
if (!canShowWindow && process.env.CI === 'true') {
    throw new Error('The tests of the desktop window need a display or Xvfb.');
}
if (!canShowWindow) {
    console.log('The tests of the desktop window are left out: there is neither a display nor Xvfb here.');
}

// These run in the page, where the desktop has put its bridge.
declare const desktopBridge: DesktopBridge;
declare const notices: unknown[];
declare const shown: Notification[];

/**
 * Made anew for each run. The client gets the public half through `env`, and `announce` uses the
 * private half for its manifests.
 */
const {privateKey, publicKey} = generateKeyPairSync('ed25519');
/** Whatever installs it changes nothing here. */
const emptyArchive = gzipSync(Buffer.alloc(1024));
const announce = (version: string) => createManifest(version, 'archive', emptyArchive, privateKey);
/**
 * The server below reads this variable at each request, so a test can publish an update by
 * assigning a new manifest. Version 0.0.0 offers nothing newer until then.
 */
let latest = announce('0.0.0');
/**
 * Each address other than `/feed` gets the archive.
 */
const feed = createServer(({url}, response) => response.end(url === '/feed' ? JSON.stringify(latest) : emptyArchive));

const folder = mkdtempSync(path.join(tmpdir(), 'desktop-'));
const downloads = path.join(folder, 'downloads');
/**
 * The home and data folders all lie in the temporary folder, which keeps the client away from the
 * files of whoever runs the tests. Port 0 lets the browser choose a free debugging port, which is
 * read back from a file later. `DISPLAY` and `UPDATE_FEED_URL` are added in `beforeAll`, when they
 * are known.
 */
const env: NodeJS.ProcessEnv = {
    ...process.env,
    HOME: folder,
    XDG_DATA_HOME: path.join(folder, 'share'),
    XDG_CONFIG_HOME: path.join(folder, 'config'),
    TALLIVO_DATA: path.join(folder, 'data'),
    CLIENT_PAGES: process.env.CLIENT_PAGES ?? path.join(ROOT, 'dist/client'),
    DOWNLOADS_FOLDER: downloads,
    BROWSER_SWITCHES: '--remote-debugging-port=0',
    SERVICE_URL: '',
    UPDATE_PUBLIC_KEY: publicKey.export({format: 'der', type: 'spki'}).toString('base64'),
};

/**
 * Holds everything the client has printed so far and is never cut. `readTerminal` searches it from
 * the beginning and gives the first match, so a second code for the same login would not be found:
 * here each login asks for a code just once.
 */
let terminal = '';
let display: ChildProcess | undefined;
let client: ChildProcess;
let browser: Browser;
let page: Page;
/** To the question whether to leave a page. */
let answer: 'accept' | 'dismiss' = 'accept';

/** Waits for a line in the terminal, and gives what the pattern asks for. */
const readTerminal = (pattern: RegExp) =>
    vi.waitFor(() => pattern.exec(terminal)?.[1] ?? Promise.reject(new Error(`Nothing in the terminal like ${pattern}`)));

const readCode = (login: string) => readTerminal(new RegExp(`Magic code for ${login}: (\\d+)`));

/** Stays when the window asks whether to leave the page. */
async function stayAfter(step: () => Promise<unknown>) {
    // Preventing the default makes the browser ask before it leaves. The listener stays until the
    // page is replaced; later navigations get through because `answer` is back at `accept` by
    // then.
    await page.evaluate(() => window.addEventListener('beforeunload', (event) => event.preventDefault()));
    // The browser asks only for a page that has been used
    await page.mouse.click(600, 300);
    // Has to be set before `step` runs, because the handler from `beforeAll` reads it at the
    // moment the question comes.
    answer = 'dismiss';
    // Also set up before `step`, since a question that comes at once would be missed otherwise. If
    // no question comes, the test hangs here until its time is up.
    const asks = new Promise((resolve) => void page.once('dialog', resolve));
    await step();
    await asks;
    // Late enough: the handler from `beforeAll` was registered first, so it has already used
    // `dismiss` when `asks` is resolved.
    answer = 'accept';
}

/** Starts a display that nobody sees, and names it. */
function startDisplay(): Promise<string> {
    // `-displayfd 1` lets Xvfb pick a free number and write it to its standard output. `99` and a
    // line break become `:99`, the form that `DISPLAY` takes.
    display = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1400x900x24', '-nolisten', 'tcp'], {stdio: ['ignore', 'pipe', 'ignore']});
    return new Promise((resolve) => display?.stdout?.once('data', (number: Buffer) => resolve(`:${number.toString().trim()}`)));
}

/** Speaks to the client's service as another person would. */
async function signInElsewhere(email: string) {
    // Takes the first local address that the client has printed as that of its service, so the
    // client must have started before this is called.
    const [url = ''] = /http:\/\/127\.0\.0\.1:\d+/.exec(terminal) ?? [];
    const send = async (command: string, parameters: Record<string, string>) => {
        const body = new FormData();
        Object.entries(parameters).forEach(([name, value]) => body.set(name, value));
        return (await fetch(`${url}/api/${command}?`, {method: 'POST', body})).json() as Promise<{
            authToken?: string;
            shortLivedAuthToken?: string;
        }>;
    };
    // This command makes the service print the code that the next line waits for. Only with that
    // code does the second command give a token.
    await send('BeginSignIn', {email});
    const {authToken = ''} = await send('SigninUser', {email, validateCode: await readCode(email)});
    // The token is added to every command sent through this function, so callers name only what
    // the command itself needs.
    return (command: string, parameters: Record<string, string>) => send(command, {authToken, ...parameters});
}

describe.skipIf(!canShowWindow)('the desktop window', () => {
    beforeAll(async () => {
        // `env` has to be complete before the `spawn` below, because a process keeps the
        // environment it was started with.
        env.DISPLAY = hasDisplay ? process.env.DISPLAY : await startDisplay();
        await new Promise<void>((resolve) => feed.listen(0, '127.0.0.1', resolve));
        env.UPDATE_FEED_URL = `http://127.0.0.1:${(feed.address() as AddressInfo).port}/feed`;
        // Standard output is piped, because the codes and links are read from it. Errors go
        // straight to the terminal of the test run.
        client = spawn(process.execPath, [START], {env, stdio: ['ignore', 'pipe', 'inherit']});
        client.stdout?.on('data', (chunk: Buffer) => {
            terminal += chunk.toString();
        });
        // The brackets are needed: `readTerminal` gives the first group and goes on waiting if
        // there is none.
        await readTerminal(/(is open)/);
        // The browser writes its chosen port into the first line of this file. Before the client
        // reports that it is open, the file may not be there.
        const [port = ''] = readFileSync(path.join(folder, 'data/window/DevToolsActivePort'), 'utf8').split('\n');
        // Without `null`, puppeteer would force its own default size on the page instead of
        // leaving it that of the window.
        browser = await puppeteer.connect({browserURL: `http://127.0.0.1:${port}`, defaultViewport: null});
        const [firstPage] = await browser.pages();
        if (!firstPage) {
            throw new Error('There is no window');
        }
        page = firstPage;
        page.setDefaultTimeout(BROWSER_PATIENCE);
        // The window asks before it leaves a page whose last change is not on disk yet
        page.on('dialog', (dialog) => void dialog[answer]());
    });
    afterAll(async () => {
        // The listener comes before `kill`, so a quick exit is not missed. After the last test the
        // process has ended already and its `exit` event is over; waiting for it then would never
        // finish.
        const hasEnded = new Promise((resolve) => client.once('exit', resolve));
        if (client.exitCode === null) {
            client.kill();
            await hasEnded;
        }
        feed.close();
        display?.kill();
        // Comes after the exit, when the client no longer writes here. The retries help where a
        // file is still held for a moment.
        rmSync(folder, {recursive: true, force: true, maxRetries: 5});
    });

    test('a second start hands its link to the open window and ends, also after several at once', async () => {
        const startAgain = (place: string) =>
            new Promise((resolve) => {
                spawn(process.execPath, [START, `new-tallivo://new.tallivo.example/settings/${place}`], {env}).once('exit', resolve);
            });
        // Three starts at once may arrive in any order, so their addresses are not checked. The
        // one after them runs alone, and its query string tells its arrival from theirs.
        await Promise.all(['profile', 'security', 'preferences'].map(startAgain));
        const later = spawnSync(process.execPath, [START, 'new-tallivo://new.tallivo.example/settings/about?from=link'], {
            env,
            encoding: 'utf8',
            timeout: 120_000,
        });
        expect(later).toMatchObject({status: 0, stdout: 'New Tallivo is already open.\n'});
        await expect.poll(() => page.url()).toBe('http://app.localhost/settings/about?from=link');
        // However many starts there were, they all have to share the one window.
        expect(await browser.pages()).toHaveLength(1);
    });

    test('a link that names no page leaves the client in the window', async () => {
        // A lone `%` is no valid percent-encoding, and decoding it throws. The window has to fall
        // back to the start page and stay usable.
        spawnSync(process.execPath, [START, 'new-tallivo://new.tallivo.example/settings/100%'], {env});
        await expect.poll(() => page.url()).toBe('http://app.localhost/');
        await page.waitForSelector('::-p-aria(Phone or email)');
    });

    test('"Quit" asks before something is lost', async () => {
        await stayAfter(async () => {
            await page.keyboard.press('F10');
            await page.waitForSelector('::-p-aria([role="menu"])');
            // One ArrowUp from the freshly opened menu has to land on "Quit", so the place of that
            // entry matters here.
            await page.keyboard.press('ArrowUp');
            await page.keyboard.press('Enter');
        });
        // This also fails if the window has closed after all, because then no page is left to
        // answer.
        expect(await page.evaluate(() => document.visibilityState)).toBe('visible');
    });

    test('a link to what is no page leaves the client running', async () => {
        spawnSync(process.execPath, [START, 'new-tallivo://new.tallivo.example/files/public/sage-intacct-package.xml'], {env});
        spawnSync(process.execPath, [START, 'new-tallivo:settings/about'], {env});
        // Waiting for this address first matters: the next link has to end at `/`, and that would
        // prove nothing if the window were still there.
        await expect.poll(() => page.url()).toBe('http://app.localhost/settings/about');
        // The name is looked up in the built pages, so the next link points to a file that does
        // exist but is no page.
        const script = readdirSync(path.join(env.CLIENT_PAGES ?? '', 'assets')).find((name) => name.endsWith('.js'));
        spawnSync(process.execPath, [START, `new-tallivo:assets/${script}`], {env});
        await expect.poll(() => page.url()).toBe('http://app.localhost/');
    });

    test('a message from somebody else is announced, and a click on the notice leads to it', async () => {
        await page.goto('http://app.localhost/');
        await page.locator('::-p-aria(Phone or email)').fill(ILSE);
        await page.keyboard.press('Enter');
        // The link in the mail opens in this window, which knows by now that somebody begins to sign in
        await page.waitForSelector('::-p-text(Check your inbox)', {visible: true});
        // The link stands in brackets in the terminal, so the group takes everything up to the
        // closing one. It is only a path, and the scheme and host are put before it below.
        const signInPath = await readTerminal(new RegExp(`Magic code for ${ILSE}: .*by link: ([^)]+)`));
        spawnSync(process.execPath, [START, `new-tallivo://new.tallivo.example${signInPath}`], {env});
        await page.waitForSelector('[data-testid="tab-bar"]');
        // Only the system can show notices, and nobody clicks on them here.
        await page.evaluate(() => {
            // Each notice is still a real one, created through `super`, but is kept in a list that
            // later calls find as the global `shown`. Loading the page anew would lose both, so
            // from here to the click the test stays in the same document.
            const list: Notification[] = [];
            const RealNotification = Notification;
            const KeptNotification = class extends RealNotification {
                constructor(title: string, options?: NotificationOptions) {
                    super(title, options);
                    list.push(this);
                }
            };
            Object.assign(globalThis, {shown: list, Notification: KeptNotification});
        });

        const sendAsPriya = await signInElsewhere(PRIYA);
        // Notices cannot leave the page as objects, so their texts are copied into plain arrays.
        const readNotices = () => page.evaluate(() => shown.map(({title, body}) => [title, body]));
        // The first ones may come before the window listens; it then finds them among the missed ones, which are no news.
        await vi.waitFor(async () => {
            // Every attempt needs an ID of its own, since it sends a new message. If no notice
            // comes within two seconds, the inner wait throws and the outer one tries again.
            const reportActionID = String(Date.now());
            await sendAsPriya('AddComment', {reportID: PRIYAS_CHAT, reportComment: 'Lunch at <b>one</b>?', reportActionID});
            await vi.waitUntil(async () => (await readNotices()).length > 0, {timeout: 2000});
        });
        // The tags are gone: `Lunch at <b>one</b>?` is announced as `Lunch at one?`. Only the
        // first notice is compared, because several attempts may have left more.
        expect((await readNotices())[0]).toEqual(['Priya Raman', 'Lunch at one?']);

        // Another window in front
        const other = await browser.newPage();
        await other.bringToFront();
        const hasFocus = () => page.evaluate(() => document.hasFocus());
        // The window must have lost the focus first; otherwise finding it focused after the click
        // would say nothing about the notice.
        await expect.poll(hasFocus).toBe(false);
        await page.evaluate(() => shown[0]?.dispatchEvent(new Event('click')));
        await expect.poll(() => page.url()).toContain(`/r/${PRIYAS_CHAT}`);
        await expect.poll(hasFocus).toBe(true);
        await other.close();
    });

    test('an expense is made in the window', async () => {
        const press = (name: string) => page.locator(`::-p-aria([name="${name}"][role="button"])`).click();
        await page.goto(`http://app.localhost/r/${PRIYAS_CHAT}`);
        await press('New');
        await page.locator('[role="menuitem"] ::-p-text(Create expense)').click();
        // Typing goes to whatever has the focus, so the digits would be lost if they came before
        // the field is ready.
        await page.waitForSelector('input[aria-label="Amount"]:focus');
        await page.keyboard.type('18.40');
        await page.keyboard.press('Enter');
        await page.locator('[role="dialog"] ::-p-text(Merchant)').click();
        await page.locator('::-p-aria([name="Merchant"][role="textbox"])').fill('Harbour ferry');
        await page.keyboard.press('Enter');
        // The wait for the answer begins before the click. A button still marked `data-settling`
        // does not match, so the click is held back until the mark is gone.
        await Promise.all([
            page.waitForResponse((response) => response.url().includes('RequestMoney')),
            page.locator('[role="dialog"] [role="button"]:not([data-settling]) ::-p-text(Create $18.40)').click(),
        ]);

        // The search lists what the service has
        await page.waitForSelector('[role="dialog"]', {hidden: true});
        // Lets the client finish its own way back to the chat before the next address is opened,
        // so that the two do not cross.
        await expect.poll(() => page.url()).toContain('/r/');
        await page.goto('http://app.localhost/search?q=type:expense merchant:ferry');
        const readFooter = () => page.evaluate(() => document.querySelector('[data-testid="SearchPageFooter"]')?.textContent ?? '');
        await expect.poll(readFooter).toMatch(/Expenses: 1.*\$18\.40/);
    });

    test('the coloured copy of a long text breaks its lines where the field does, whose scrollbar takes room', async () => {
        await page.goto(`http://app.localhost/r/${PRIYAS_CHAT}`);
        const composer = page.locator('::-p-aria([name="Write something..."][role="textbox"])');
        const readWidths = () =>
            page.evaluate(() => {
                const field = document.activeElement as HTMLElement;
                // The first number is the room that the scrollbar takes, the second the difference
                // in width between the field and its copy. With a field of 590 and a copy of 600
                // the second would be -10, and lines would break at different places.
                return [field.offsetWidth - field.clientWidth, field.clientWidth - (field.previousElementSibling?.clientWidth ?? 0)];
            });
        await composer.click();
        // Inserts the text without pressing keys, so the line breaks do not act as Enter, which
        // sends a message. Forty lines are enough to bring up the scrollbar, ten pixels wide.
        await page.keyboard.sendCharacter('Rain\n'.repeat(40));
        await expect.poll(readWidths).toEqual([10, 0]);
        await composer.fill('Rain');
        await expect.poll(readWidths).toEqual([0, 0]);
        // Leaves no draft behind for the tests that follow in the same window.
        await composer.fill('');
    });

    test('downloads are saved under clean names that take nothing from other files', async () => {
        const elsewhere = createServer((_request, response) => response.end('from elsewhere')).listen(0, '127.0.0.1');
        await new Promise((resolve) => elsewhere.once('listening', resolve));
        const outside = `http://127.0.0.1:${(elsewhere.address() as AddressInfo).port}/statement`;
        // The function runs in the page and cannot see variables of the test, so the outer address
        // is passed as an argument.
        const urls = await page.evaluate((address) => {
            const list: unknown[] = [];
            Object.assign(globalThis, {notices: list});
            desktopBridge.on('download-completed', (notice) => list.push(notice));
            // Such an address exists only within this page, unlike the second one, which a server
            // gives out. Both have to end up in the same folder.
            const own = URL.createObjectURL(new Blob(['from the page']));
            for (const url of [own, address]) {
                desktopBridge.send('download', {url, options: {filename: '../../re:port.txt', saveAs: true}});
            }
            return [own, address];
        }, outside);
        await expect.poll(() => page.evaluate(() => notices)).toEqual(urls.map((url) => ({url})));
        // The folders in `../../re:port.txt` are dropped and the colon becomes `_`, which gives
        // `re_port.txt`. The second download wants the same name and gets ` (1)`, so the first
        // keeps its contents, as the next two lines check.
        expect(readdirSync(downloads).sort()).toEqual(['re_port (1).txt', 're_port.txt']);
        expect(readFileSync(path.join(downloads, 're_port.txt'), 'utf8')).toBe('from the page');
        expect(readFileSync(path.join(downloads, 're_port (1).txt'), 'utf8')).toBe('from elsewhere');
        elsewhere.close();
    });

    test('a hand-over link signs in without its token ever standing in an address', async () => {
        const login = 'zofia@harborandpine.studio';
        const {shortLivedAuthToken = ''} = await (await signInElsewhere(login))('OpenOldDeckLink', {});
        const addresses: string[] = [];
        // Collects the address of every request from here on, the opening of the page included, so
        // it has to be in place before the link is handed over.
        page.on('request', (request) => addresses.push(request.url()));
        const link = `new-tallivo://new.tallivo.example/transition?email=${login}&shortLivedAuthToken=${shortLivedAuthToken}&exitTo=settings/profile`;
        spawnSync(process.execPath, [START, link], {env});
        await page.locator('[role="button"]:not([data-settling]) ::-p-text(Go on)').click();
        await page.waitForFunction(
            (text) => location.pathname === '/settings/profile' && document.body.innerText.includes(text),
            {},
            login,
        );
        // Shows that the transition really was among the collected addresses. Without this, the
        // next line would also pass on an empty list.
        expect(addresses.join()).toContain('/transition?email=');
        expect(addresses.join()).not.toContain(shortLivedAuthToken);
    });

    test('a file that is given at a start is offered for sharing', async () => {
        // The path is relative, so it counts from the working directory that the new process
        // inherits from the test run, which has to be the root of the project.
        spawnSync(process.execPath, [START, 'src/assets/test-receipt.png'], {env});
        await page.waitForFunction(() => document.body.innerText.includes('test-receipt.png'));
        await expect.poll(() => page.url()).toBe('http://app.localhost/share/root');
    });

    test('a link that a web page words like a path hands over no file', async () => {
        // `x/..` cancels out, which leaves the same path as in the test before. Because it came as
        // a link, it has to become an address in the window and not an offer to share the file.
        spawnSync(process.execPath, [START, 'new-tallivo:x/../src/assets/test-receipt.png'], {env});
        await expect.poll(() => page.url()).toBe('http://app.localhost/src/assets/test-receipt.png');
    });

    test('the local service comes back when its process has ended', async () => {
        const readOwner = () => Number(readFileSync(path.join(folder, 'data/service/in-use'), 'utf8'));
        const first = readOwner();
        // SIGKILL leaves the process no time to tidy up, so its number stays in the file until a
        // successor writes its own. A different number therefore means that a new process has
        // taken over.
        process.kill(first, 'SIGKILL');
        const ask = () => page.evaluate(async () => (await fetch('/api/Ping', {method: 'HEAD'})).status);
        await expect.poll(readOwner).not.toBe(first);
        await expect.poll(ask).toBe(200);
    });

    test('a start without an address goes on where the client was left', async () => {
        await page.goto('http://app.localhost/settings/about');
        // Waits until the address is on disk, because the start page reads the last place from
        // what was stored. Going on sooner could lead to an older one.
        await expect.poll(() => readDisk(page, LODEXKEYS.LAST_VISITED_PATH)).toBe('/settings/about');
        await page.goto('http://app.localhost/');
        await expect.poll(() => page.url()).toBe('http://app.localhost/settings/about');
    });

    test('a page from elsewhere finds no bridge in the window, and no answer from the desktop', async () => {
        const elsewhere = createServer((_request, response) => {
            response.setHeader('content-type', 'text/html').end('<iframe src="http://app.localhost/"></iframe>');
        }).listen(0, '127.0.0.1');
        await new Promise((resolve) => elsewhere.once('listening', resolve));
        await page.goto(`http://127.0.0.1:${(elsewhere.address() as AddressInfo).port}/`);
        const findDesktop = () => Object.getOwnPropertyNames(globalThis).filter((name) => name.toLowerCase().includes('desktop'));
        // There are two frames, the foreign page and the client inside it. Even the client must
        // not find the bridge while it is framed by a page from elsewhere.
        expect(await Promise.all(page.frames().map((frame) => frame.evaluate(findDesktop)))).toEqual([[], []]);

        // Back at the client, the bridge serves again.
        await Promise.all([page.waitForNavigation(), page.locator('button').click()]);
        expect(await page.evaluate(() => desktopBridge.invoke('requestDeviceID'))).toMatch(/^[\da-f-]{32,}$/);
        // Cuts the connections that the browser may keep open, which could otherwise hold up the
        // closing of the server.
        elsewhere.closeAllConnections();
        elsewhere.close();
    });

    test('whoever stays when an update wants to restart the client ends it later by closing the window', async () => {
        // Higher than the version of the running client, so the feed now has an update to offer.
        // The manifest is made with the same key as the first one.
        latest = announce('999.0.0');
        await stayAfter(() => page.evaluate(() => desktopBridge.send('silent-update')));
        // Listens before the window closes. Closing through puppeteer does not run the page's
        // question about leaving, so nothing can hold it up here.
        const hasEnded = new Promise((resolve) => client.once('exit', resolve));
        // That ends everything that the start began.
        await page.close();
        // Zero means that the process ended by itself and in order; a signal would have given
        // `null`. No window is left after this, so this test has to stay the last one.
        expect(await hasEnded).toBe(0);
    });
});
