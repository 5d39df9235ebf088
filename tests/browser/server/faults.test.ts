/*
 * Runs a random but seeded series of chat actions in real browsers while the network, the service
 * and the browsers fail, and then compares three views of the chat: the service's record, each
 * browser's disk and each window's text. The test body signs both people in, live() alternates
 * faults with actions, and expectAllAgree is polled until all has settled. The messages array is
 * the model of what should exist, so each action must update it along with the page. The story
 * array logs the steps and also supplies the message numbers.
 */
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import type {Locator, Page} from 'playwright-core';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {startPageServer} from '../../../desktop/shell/pageServer';
import {startService} from '../../../service';
import type {RunningService} from '../../../service';
import {expectNoUnhandledCommands} from '../../unhandledCommands';
import {getComposer, getList} from '../reports/chatPage';
import {Computer} from '../Computer';
import {seeded} from '../../seeded';
import {enterCode, enterLogin, PAGES} from '../harness';
import {readDisk} from '../pageState';

/**
 * Two people, one with two windows, send, edit and delete numbered messages while faults strike. For longer runs:
 *
 *     FAULT_SEEDS=2,3,4 FAULT_STEPS=120 npm run browser -- faults
 */
const SEEDS = (process.env.FAULT_SEEDS ?? '1').split(',').map(Number);
const STEPS = Number(process.env.FAULT_STEPS ?? 30);
const STEPS_BETWEEN_FAULTS = 3;

const CHAT = '4100000000000006';
/**
 * Matches texts such as "Ilse #12 v2". With the g flag, match() gives all the full matches as
 * plain strings, which can be compared as lists.
 */
const NUMBERED = /(?:Ilse|Priya) #\d+ v\d+/g;
const PATIENCE = {timeout: 180_000, interval: 200};

interface Person {
    name: string;
    login: string;
    computer: Computer;
    windows: Page[];
}

/**
 * What the test expects of one message. Number and author stay, while the version rises with each
 * edit, so an outdated text can be told from the current one.
 */
interface Message {
    author: Person;
    number: number;
    version: number;
    /** A crash came right after Enter: it may be there, or have stayed in the field. */
    isUncertain: boolean;
}

let dataFolder: string;
/**
 * A restart replaces this object, so helpers read the variable at each use and must not keep the
 * service they once saw.
 */
let service: RunningService;
let server: Awaited<ReturnType<typeof startPageServer>>;
let people: Person[];
let messages: Message[];
let story: string[];
let random: () => number;

beforeEach(async () => {
    dataFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'faults-'));
    service = await startService({quiet: true, dataFolder});
    server = await startPageServer({directory: PAGES, serviceURL: service.url});
    people = ['Ilse', 'Priya'].map((name) => ({
        name,
        login: `${name.toLowerCase()}@harborandpine.studio`,
        computer: new Computer(),
        windows: [],
    }));
    messages = [];
    story = [];
});

afterEach(async ({task}) => {
    if (task.result?.state === 'fail') {
        // Read before the browsers are removed below. The short timeout and the catch turn a dead
        // window into its error text, so the report still appears.
        const windows = people.flatMap((person) => person.windows.map((page) => getList(page).ariaSnapshot({timeout: 2000}).catch(String)));
        const commands = service.journal.entries.slice(-30).map(({accountID, command, jsonCode}) => `${accountID} ${command} ${jsonCode}`);
        console.log([...story, ...commands, ...(await Promise.all(windows)).map((shown) => shown.slice(-800))].join('\n'));
    }
    await Promise.all(people.map(({computer}) => computer.remove()));
    await server.stop();
    await service.stop();
    fs.rmSync(dataFolder, {recursive: true, force: true});
});

/**
 * An empty list gives undefined in spite of the type; act() relies on that when an author has no
 * message to change.
 */
const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)]!;
const textOf = ({author, number, version}: Message) => `${author.name} #${number} v${version}`;

async function openWindow({computer}: Person): Promise<Page> {
    const page = await computer.open(new URL(`/r/${CHAT}`, server.url).href);
    await getComposer(page).waitFor();
    await page.locator('#splash').waitFor({state: 'detached'});
    return page;
}

/**
 * Only the first window goes through login and code. Further ones open the chat directly, since
 * they share the browser's profile and with it the session.
 */
async function signIn(person: Person, windowCount: number) {
    const page = await person.computer.open(server.url);
    await enterLogin(page, person.login);
    await enterCode(page, service, person.login);
    // While the account still loads, the rows may move from under the pointer.
    await vi.waitFor(async () => {
        await page.locator(`[data-report-id="${CHAT}"]`).click();
        await getList(page).getByText('Do I need a receipt for the parcel stamps?').waitFor({timeout: 5000});
    }, PATIENCE);
    await getComposer(page).waitFor();
    person.windows.push(page);
    while (person.windows.length < windowCount) {
        person.windows.push(await openWindow(person));
    }
}

/** What a window is still writing to the disk may go with it; what came before may not. */
async function untilWritesAreStored(page: Page) {
    // Runs inside the page, so it can use nothing from this module. A lock that is held or waited
    // for means that the queue of requests is still being written.
    const isStoring = async () => {
        const {held = [], pending = []} = await navigator.locks.query();
        return [...held, ...pending].some(({name}) => name === 'lodex:networkRequestQueue');
    };
    // Polls far more often than PATIENCE does, because this wait follows each action.
    await vi.waitUntil(async () => !(await page.evaluate(isStoring)), {...PATIENCE, interval: 10});
}

async function send(author: Person, page: Page, isUncertain = false) {
    const message = {author, number: story.length, version: 1, isUncertain};
    story.push(`${textOf(message)} is sent in window ${author.windows.indexOf(page)}`);
    messages.push(message);
    await getComposer(page).fill(textOf(message));
    await getComposer(page).press('Enter');
}

async function choose(page: Page, message: Message, entry: string, opened: Locator) {
    story.push(`${entry}: ${textOf(message)} in window ${message.author.windows.indexOf(page)}`);
    // News may move the row from under the pointer, or close its menu; and a click that took too long may still have counted.
    await vi.waitFor(async () => {
        // Looked at first in each round: if an earlier click counted although it timed out,
        // another right click would only disturb what is open.
        if (await opened.isVisible()) {
            return;
        }
        await getList(page).getByText(textOf(message)).click({button: 'right', timeout: 5000});
        await page.getByRole('dialog').getByText(entry).click({timeout: 5000});
    }, PATIENCE);
}

async function edit(page: Page, message: Message) {
    const field = getList(page).getByRole('textbox', {name: 'Edit message'});
    // The other window's last edit is open here too, until its end has come over.
    await field.waitFor({state: 'detached'});
    await choose(page, message, 'Edit message', field);
    // Raised only after choose(), which finds the row by its old text; from here on textOf gives
    // the new one.
    message.version += 1;
    await field.fill(textOf(message));
    await field.press('Enter');
    await field.waitFor({state: 'detached'});
}

async function remove(page: Page, message: Message) {
    const confirm = page.getByRole('button', {name: 'Delete', exact: true});
    await choose(page, message, 'Delete message', confirm);
    await confirm.click();
    await page.getByRole('dialog').first().waitFor({state: 'detached'});
    // Compares by identity, and only after the dialog has gone, so a removal that fails midway
    // leaves the message expected.
    messages = messages.filter((other) => other !== message);
}

async function act() {
    const author = pick(people);
    const page = pick(author.windows);
    // Only the author's own messages among the chat's last five can be changed. Uncertain ones are
    // left out, since they may have no row to click.
    const message = pick(messages.slice(-5).filter((other) => other.author === author && !other.isUncertain));
    // With a message at hand, three draws in five still send, one edits and one deletes, so the
    // chat tends to grow.
    const change = pick([undefined, undefined, undefined, edit, remove]);
    await page.bringToFront();
    await (message && change ? change(page, message) : send(author, page));
    await untilWritesAreStored(page);
}

/** Each gives what ends it, if it lasts. */
const FAULTS: Record<string, (person: Person) => Promise<void> | (() => void) | void> = {
    offline: ({computer}) => {
        computer.isOffline = true;
        return () => {
            computer.isOffline = false;
        };
    },
    errors: () => service.faults.fail({status: 500}, {times: 4}),
    silence: () => service.faults.fail({silence: true}, {times: 4}),
    'a held reply': () => service.faults.hold('AddComment'),
    'expired tokens': () => service.expireTokens(),
    'dropped connections that are refused at first': () => {
        // Set before the connections drop, so that the first attempts to come back already meet
        // the refusals.
        service.faults.fail({status: 500}, {command: 'AuthenticatePusher', times: 3});
        service.dropConnections();
    },
    'a restarted service': async () => {
        // The new service is another object, so what the old one couldn't handle has to be checked
        // before it goes.
        expectNoUnhandledCommands(service);
        await service.stop();
        // Same folder and same port: the data must outlive the restart, and the page server still
        // points to the old address.
        service = await startService({quiet: true, dataFolder, port: service.port});
    },
    'a crashed window': async (person) => {
        const page = pick(person.windows);
        // Prepared ahead, so that nothing but the crash itself follows the Enter in send().
        const crash = await person.computer.prepareCrash(page);
        await send(person, page, true);
        await crash();
        person.windows[person.windows.indexOf(page)] = await openWindow(person);
    },
    'a killed browser': async (person) => {
        await send(person, pick(person.windows), true);
        await person.computer.kill();
        // The kill takes all the person's windows, so each index gets a new page; later steps
        // would otherwise pick a dead one.
        for (const index of person.windows.keys()) {
            person.windows[index] = await openWindow(person);
        }
    },
};

async function live() {
    let endings: Array<() => void> = [];
    let toCome: string[] = [];
    // With the default 30 steps, faults strike at steps 0, 3 and so on up to 27. That makes ten,
    // enough for each of the nine kinds to come at least once.
    for (let step = 0; step < STEPS; step += 1) {
        if (step % STEPS_BETWEEN_FAULTS === 0) {
            // Every fault has its turn before one comes again, and lasts into the next.
            toCome = toCome.length > 0 ? toCome : Object.keys(FAULTS);
            const [name, person] = [pick(toCome), pick(people)];
            toCome = toCome.filter((other) => other !== name);
            story.push(`FAULT ${name} (${person.name})`);
            // Ends all but the latest fault. One begun at step 0 is kept at step 3, when the list
            // holds just that one, and ended at step 6, when it holds two.
            endings.splice(0, endings.length - 1).forEach((end) => end());
            // A fault without an ending still takes a place in the list, or the one before it
            // would last too long.
            endings = [...endings, (await FAULTS[name]?.(person)) ?? (() => {})];
        }
        await act();
    }
    endings.forEach((end) => end());
}

type StoredActions = Record<string, {created?: string; message?: Array<{text?: string}>; pendingAction?: string; errors?: object}>;

/**
 * Sorts by creation time, because the record is keyed by ID and its own order says nothing.
 * Actions without a numbered text drop out.
 */
const listTexts = (actions: StoredActions) =>
    Object.values(actions)
        .toSorted((one, other) => String(one.created).localeCompare(String(other.created)))
        .flatMap(({message}) => message?.[0]?.text?.match(NUMBERED) ?? []);

/**
 * Throws until everything agrees, so it is meant to be polled. The test knows the order only
 * within one person's messages; between the two people the service decides, and disks and windows
 * must follow it.
 */
async function expectAllAgree() {
    const kept = listTexts(service.record(people[0]!.login, `reportActions_${CHAT}`) as StoredActions);
    for (const person of people) {
        // An uncertain message is expected only if the service has it; a certain one always, so a
        // lost message fails here.
        const wanted = messages.filter((message) => message.author === person && (!message.isUncertain || kept.includes(textOf(message))));
        expect(
            kept.filter((text) => text.startsWith(person.name)),
            'the service',
        ).toEqual(wanted.map(textOf));
    }
    for (const {name, windows} of people) {
        const stored = await readDisk<StoredActions>(windows[0]!, `reportActions_${CHAT}`);
        // An action is unsettled if it has a pendingAction or, failing that, at least one error;
        // an empty errors object counts as settled.
        const unsettled = Object.values(stored).filter(({pendingAction, errors}) => pendingAction ?? Object.keys(errors ?? {}).length);
        expect(unsettled, `what is pending or failed with ${name}`).toEqual([]);
        expect(listTexts(stored), `the disk of ${name}`).toEqual(kept);
        for (const [index, page] of windows.entries()) {
            expect((await getList(page).innerText()).match(NUMBERED), `window ${index} of ${name}`).toEqual(kept);
        }
    }
}

test.each(SEEDS)(
    'under faults every message arrives once and in order, and all windows agree with the service (seed %i)',
    {timeout: 900_000 + STEPS * 5000},
    async (seed) => {
        // Set before anything is picked, so that a seed draws the same numbers each time.
        random = seeded(seed);
        // Gives Ilse two windows and Priya one.
        await Promise.all(people.map((person, index) => signIn(person, 2 - index)));
        await live();
        // So high that every message is drawn.
        await Promise.all(
            people.flatMap(({windows}) => windows.map((page) => page.setViewportSize({width: 1000, height: 1000 + STEPS * 60}))),
        );
        await vi.waitFor(expectAllAgree, PATIENCE);
        expect(people.flatMap(({computer}) => computer.problems)).toEqual([]);
        expectNoUnhandledCommands(service);
    },
);
