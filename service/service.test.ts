// @vitest-environment node
import fs from 'node:fs';
import http from 'node:http';
import os from 'node:os';
import path from 'node:path';
import {pickBy} from 'es-toolkit';
import Pusher from 'pusher-js';
import {afterEach, beforeEach, expect, it, onTestFinished, vi} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {PUSHER_EVENT, PUSHER_REPORT_EVENT, REALTIME_CHANNEL_PREFIX} from '@src/constants/wire';
import {spreadByKey} from '@src/libs/server/Network/waitingWrites/spreadByKey';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {startService, type RunningService} from './index';
import {fieldsAt, merged, textOf, type Fields} from './store/records';
import {TestClient} from './TestClient';

const ILSE = 'ilse@harborandpine.studio';
const TOMAS = 'tomas@harborandpine.studio';
const PRIYA = 'priya@harborandpine.studio';
const NGOZI = 'ngozi@harborandpine.studio';
/** The chat of Ilse and Priya. */
const CHAT = '4100000000000006';
const HARBOR = '7A10C0FFEE0D1E01';
const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

let service: RunningService;

// A new service for each test lets them all use the same IDs, such as comment 901, without meeting
// each other's records.
beforeEach(async () => {
    service = await startService({quiet: true, answerDelay: 30});
});
afterEach(() => service.stop());

/**
 * Serves for adding a comment and for editing one. The chat is fixed, so only those who are in it
 * can send this with success; Ngozi is refused.
 */
function comment(reportActionID: string, reportComment = 'Hello') {
    return {reportID: CHAT, reportActionID, reportComment};
}

it('numbers every change without a gap, and gives missed ones again to those who see them', async () => {
    const [ilse, priya, ngozi] = await Promise.all([ILSE, PRIYA, NGOZI].map((login) => TestClient.signIn(service, login)));
    // Taken before anything is written, these are the numbers to count from: the three writes
    // below become start + 1, start + 2 and start + 3.
    const [{lastUpdateID: start = 0}, {lastUpdateID: other}] = [await ilse!.send('OpenApp'), await ngozi!.send('OpenApp')];
    const added = await priya!.send('AddComment', comment('901'));
    await priya!.send('UpdateComment', {reportActionID: '901', reportComment: 'Hello there'});
    await ilse!.send('AddComment', comment('902'));

    expect(added.lastUpdateID).toBe(Number(added.previousUpdateID) + 1);
    // The lower end is left out and the upper one included. From start to start + 2 brings the
    // first comment and its edit, but not comment 902, which is start + 3.
    const missed = await ilse!.send('GetMissingLodexMessages', {updateIDFrom: start, updateIDTo: start + 2});
    expect(missed).toMatchObject({previousUpdateID: start, lastUpdateID: start + 2});
    const texts = missed.lodexData.filter(({key}) => key === `${REPORT_ACTIONS}${CHAT}`).map(({value}) => JSON.stringify(value));
    // The quotes are part of the pattern, so "Hello" does not match "Hello there". This shows that
    // the two steps are told one by one and in order, not as the final text twice.
    expect(texts).toEqual([expect.stringContaining('"Hello"'), expect.stringContaining('"Hello there"')]);
    expect((await ilse!.send('ReconnectApp', {updateIDFrom: start})).lastUpdateID).toBe(start + 3);
    // Ngozi is not in that chat. The numbers have moved on for her as well, but there is nothing
    // in them for her to see.
    expect((await ngozi!.send('ReconnectApp', {updateIDFrom: other ?? 0})).lodexData).toEqual([]);
    expect((await ngozi!.send('AddComment', comment('903'))).jsonCode).toBe(403);
});

/** What updates make of records. Entries count as a whole: a start leaves out older ones. */
function apply(updates: LodexUpdate[], known: Fields = {}): Fields {
    const records = {...known};
    for (const {key, value, isMerge} of spreadByKey(updates)) {
        // For the entries of a chat only their being there is kept: null stays null, and an object
        // becomes an empty one. With other records a merge builds on what is known, while a set
        // starts from nothing.
        records[key] = key.startsWith(REPORT_ACTIONS) ? value && {} : merged(isMerge ? records[key] : {}, value);
    }
    // Keys such as policy_1 or reportActions_1 pass; one with no underscore does not. Records that
    // are null count as gone, so a removed record equals one that was never sent.
    return pickBy(records, (value, key) => value !== null && /^(report|policy|transaction|nextStep)\w*_/.test(key));
}

// The second column is who sends the command. Whoever that is, the news is checked for all three
// people, since those who only look on have to be told as well.
it.each([
    ['somebody is removed from a workspace', ILSE, 'DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: TOMAS}],
    ['an admin leaves one', TOMAS, 'LeavePolicy', {policyID: HARBOR, email: TOMAS}],
    ['a workspace is deleted', ILSE, 'DeleteWorkspace', {policyID: HARBOR}],
    ['somebody leaves a room', PRIYA, 'LeaveRoom', {reportID: '4100000000000002'}],
])('when %s, what people are told leaves them with what they would get at a new start', async (_, login, command, parameters) => {
    service.world.change((change) => change.merge('private_tallivoCardSettings_910001', {currentBalance: 0}));
    const people = await Promise.all([ILSE, TOMAS, PRIYA].map((email) => TestClient.signIn(service, email)));
    // Everybody starts before the command is sent. The number each gets here marks where their
    // news begins.
    const starts = await Promise.all(people.map((person) => person.send('OpenApp')));
    expect((await people[[ILSE, TOMAS, PRIYA].indexOf(login)]?.send(command, parameters))?.jsonCode).toBe(200);
    for (const [index, person] of people.entries()) {
        const {lodexData = [], lastUpdateID = 0} = starts[index] ?? {};
        const news = await person.send('ReconnectApp', {updateIDFrom: lastUpdateID});
        // On the left is the old start with the news applied, on the right a new start. A record
        // that somebody has lost but was not told about would still stand on the left and fail the
        // test.
        expect(apply(news.lodexData, apply(lodexData))).toEqual(apply((await person.send('OpenApp')).lodexData));
    }
});

it('lets whoever comes to see very much at once load everything anew', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    const logins = Array.from({length: 160}, (_, index) => `person${index}@example.com`);
    const employees = (role: string) => JSON.stringify(logins.map((email) => ({email, role})));
    await ilse.send('AddMembersToWorkspace', {policyID: HARBOR, employees: employees('user')});
    const {accounts, world} = service.service;
    world.change((change) => logins.forEach((login) => accounts.changePrivate(change, accounts.find(login) ?? 0, {validated: true})));
    const person = await TestClient.signIn(service, logins[0] ?? '');
    const {lastUpdateID = 0, lodexData} = await person.send('OpenApp');

    // As an auditor the person gets to see the chats of the other new members too, which is why
    // more than 160 reports are expected below.
    expect((await ilse.send('UpdateWorkspaceMembersRole', {policyID: HARBOR, employees: employees('auditor')})).jsonCode).toBe(200);
    // The whole change of roles has a single number, so a range of one must bring all that has
    // come into sight.
    const news = await person.send('GetMissingLodexMessages', {updateIDFrom: lastUpdateID, updateIDTo: lastUpdateID + 1});
    const known = apply(news.lodexData, apply(lodexData));
    expect(Object.keys(known).filter((key) => key.startsWith(REPORT)).length).toBeGreaterThan(logins.length);
    // The new chats have taken the place of older ones among those whose entries a start brings
    const withoutEntries = (records: Fields) => pickBy(records, (_, key) => !key.startsWith(REPORT_ACTIONS));
    expect(withoutEntries(known)).toEqual(withoutEntries(apply((await person.send('OpenApp')).lodexData)));
    // Asking from the number just received brings nothing more, so the client does not load the
    // same again and again.
    expect((await person.send('ReconnectApp', {updateIDFrom: news.lastUpdateID ?? 0})).lodexData).toEqual([]);
});

it('leaves what is too much to be told to be loaded, also when the write comes again later', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    const {lastUpdateID} = await ilse.send('OpenApp');
    const employees = JSON.stringify(Array.from({length: 900}, (_, index) => ({email: `person${index}@example.com`, role: 'user'})));
    // The key is what makes the second sending the same write. Without it, the service would have
    // no sign that this is a repeat.
    const write = {policyID: HARBOR, employees, idempotencyKey: crypto.randomUUID()};
    // Both numbers are the one the client already has, and no data comes with them. The client
    // therefore does not take the change for received.
    const untold = {previousUpdateID: lastUpdateID, lastUpdateID, lodexData: []};
    expect(await ilse.send('AddMembersToWorkspace', write)).toMatchObject(untold);
    // This moves the numbers on between the two tries. The repeated write must still be answered
    // with the old number, or the client would skip what it was never told.
    await ilse.send('AddComment', comment('901'));
    expect(await ilse.send('AddMembersToWorkspace', write)).toMatchObject(untold);
});

it('takes a comment once, and answers a second try as one for a known record', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    expect((await ilse.send('AddComment', comment('901'))).jsonCode).toBe(200);
    // The second try has the same ID but another text. It must change nothing, so the chat still
    // ends with the first one.
    expect(await ilse.send('AddComment', comment('901', 'Changed'))).toMatchObject({
        jsonCode: 400,
        message: '400 Unique Constraints Violation',
    });
    expect(service.record(ILSE, `${REPORT}${CHAT}`)).toMatchObject({lastMessageText: 'Hello'});
});

it('takes no endless comment, which would hold up everybody who reads it', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    // Nine characters, 20,000 times over, make 180,000 characters of links that are opened and
    // never closed.
    const endless = '<a href="'.repeat(20_000);
    expect((await ilse.send('AddComment', comment('901', endless))).jsonCode).toBe(403);
    // The same ID is taken right after the refusal, so a refused comment leaves nothing behind
    // that would occupy it. The edit below has to meet the same limit as the first text.
    expect((await ilse.send('AddComment', comment('901'))).jsonCode).toBe(200);
    expect((await ilse.send('UpdateComment', comment('901', endless))).jsonCode).toBe(403);
});

it('asks for a large file again after the session has ended, wherever in the form its token stands', async () => {
    const {authToken} = await TestClient.signIn(service, ILSE);
    // Both tries use comment 901. The one with the ended token must leave no trace, or the second
    // would be turned down as a known record.
    const send = async (token: string) => {
        const form = new FormData();
        const file = new File([new Uint8Array(2_000_000)], 'film.mp4');
        // The order of the fields matters: the token is set last, so it stands behind two million
        // bytes of film and is reached only after them.
        Object.entries({...comment('901'), file, authToken: token}).forEach(([name, value]) => form.set(name, value));
        const reply = await fetch(`${service.url}/api/AddAttachment`, {method: 'POST', body: form});
        return ((await reply.json()) as {jsonCode: number}).jsonCode;
    };
    // A refusal would be for good
    expect([await send('ended'), await send(authToken)]).toEqual([407, 200]);
});

it('has a large form come again later beside others, and has room for it once they have gone', async () => {
    const form = new Uint8Array(95_000_000);
    const send = async () => (await fetch(`${service.url}/api/Log`, {method: 'POST', body: form})).status;
    // These two are begun and never ended, so the service has to keep what has arrived. Destroying
    // them later raises an error on each, which would end the test run if nobody listened for it.
    const others = [1, 2].map(() => http.request(`${service.url}/api/Log`, {method: 'POST'}).on('error', () => undefined));
    // Waits until both bodies have been handed over. Only then are 190 MB taken up when the third
    // form of 95 MB asks for room.
    await Promise.all(others.map((other) => new Promise((resolve) => void other.write(form, resolve))));
    // The client gives up what fails in another way while the service is well
    expect(await send()).toBe(429);
    // Cutting the connections is what has to free the room; neither request gets an answer first.
    others.forEach((other) => other.destroy());
    // On a busy machine a single try takes seconds
    await expect.poll(send, {timeout: 60_000}).toBe(200);
});

it('refuses more text than anybody has to send, and forgets old commands before they fill its memory', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    const categories = JSON.stringify([{name: 'x'.repeat(31_000_000)}]);
    expect(await ilse.send('ImportCategoriesSpreadsheet', {policyID: HARBOR, categories})).toMatchObject({jsonCode: 403});
    const parameters = {logPacket: 'x'.repeat(900_000)};
    // Sixty entries of 900,000 characters come to 54 million. At most 55 entries may be left, so
    // the journal has to drop at least five although their number is small.
    for (let time = 0; time < 60; time++) {
        service.journal.add({command: 'Log', parameters, isHandled: true, time});
    }
    expect(service.journal.of('Log').length).toBeLessThan(56);
    // Each name is new and belongs to no command. The set of unhandled names must stay below 200,
    // so it cannot grow with whatever callers make up.
    for (let number = 0; number < 200; number++) {
        service.service.answer({name: `MadeUp${number}`, fields: new Map(), files: new Map()});
    }
    expect(service.journal.unhandled.size).toBeLessThan(200);
});

it('keeps how somebody last paid, and nothing else that came with it', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    // The fields note and other are the ones that must not be stored.
    const lastUsedPaymentMethod = JSON.stringify({iou: {name: 'Elsewhere', note: 'x'}, lastUsed: {name: 'Elsewhere'}, other: 'x'});
    await ilse.send('CreateWorkspace', {policyID: 'AB12', policyName: 'New', lastUsedPaymentMethod});
    const method = {name: 'Elsewhere'};
    // The value is compared in full, so an extra field inside it would fail. It is filed under the
    // ID of the workspace that the command created.
    expect(service.record(ILSE, LODEXKEYS.NVP_LAST_PAYMENT_METHOD)).toHaveProperty('AB12', {iou: method, lastUsed: method});
});

// Each row has one field that is out of bounds, and the whole command is refused for it. In a
// plain object the key __proto__ reaches the prototype instead of adding an entry, so it cannot
// serve as an ID.
it.each([
    ['endless rules', 'UpdateCustomRules', {policyID: HARBOR, description: 'x'.repeat(100_000)}],
    ['the endless name of a file', 'UpdateWorkspaceAvatar', {policyID: HARBOR, file: new File([''], 'x'.repeat(100_000))}],
    ['an endless ID', 'AddComment', comment('9'.repeat(1000))],
    ['an ID that is none', 'AddWorkspaceRoom', {policyID: HARBOR, reportID: '__proto__', reportName: '#odd'}],
    ['somebody without an address', 'OpenReport', {reportID: '95', emailList: 'nobody'}],
    ['a choice that is none', 'AddWorkspaceRoom', {policyID: HARBOR, reportID: '95', reportName: '#odd', visibility: 'odd'}],
])('takes nothing that would hold up or confuse the windows of others: %s', async (_, command, parameters) => {
    const ilse = await TestClient.signIn(service, ILSE);
    expect((await ilse.send(command, parameters)).jsonCode).toBe(403);
});

it('names no more decimals for a currency than hundredths have', async () => {
    const {lodexData} = await (await TestClient.signIn(service, ILSE)).send('OpenApp');
    // The Kuwaiti dinar is divided into thousandths, yet the list has to say 2. The yen keeps its
    // 0, so 2 is an upper limit and not a fixed value.
    expect(lodexData.find(({key}) => key === LODEXKEYS.CURRENCY_LIST)?.value).toMatchObject({KWD: {decimals: 2}, JPY: {decimals: 0}});
});

it('shows a message below the name of its chat as it was typed', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    // The text is sent as HTML. For the line below the chat's name the tags have to go, and the
    // references have to become an ampersand, an apostrophe and a backtick.
    await ilse.send('AddComment', comment('901', 'Tea &amp; <strong>Ada&#x27;s</strong> &#x60;cake'));
    expect(service.record(ILSE, `${REPORT}${CHAT}`)).toMatchObject({lastMessageText: "Tea & Ada's `cake"});
});

it('answers 407 once a token has ended, until the device signs in again', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    service.expireTokens(ILSE);
    expect((await ilse.send('OpenApp')).jsonCode).toBe(407);
    await ilse.send('BeginSignIn', {email: ILSE});
    const signedIn = await ilse.send('SigninUser', {email: ILSE, validateCode: service.codes.get(ILSE) ?? ''});
    // Signing in also hands out a generated login and password. The device can use these to get a
    // new token without asking for another code.
    const credentials = signedIn.lodexData.find(({key}) => key === LODEXKEYS.CREDENTIALS);
    const {autoGeneratedLogin, autoGeneratedPassword} = fieldsAt(credentials?.value);
    // The token ends, but the credentials must outlast it, since Authenticate has nothing else to
    // go by.
    service.expireTokens();
    // A wrong secret must bring no token at all, whatever else the answer says.
    const wrong = await ilse.send('Authenticate', {partnerUserID: textOf(autoGeneratedLogin), partnerUserSecret: 'wrong'});
    expect(wrong).not.toHaveProperty('authToken');
    const renewed = await ilse.send('Authenticate', {
        partnerUserID: textOf(autoGeneratedLogin),
        partnerUserSecret: textOf(autoGeneratedPassword),
    });
    // The test puts the renewed token into the client by hand, so that the next command is sent
    // with it.
    ilse.authToken = String(renewed.authToken);
    expect((await ilse.send('OpenApp')).jsonCode).toBe(200);
});

it('still has everything after a restart, but for a change that was cut short', async () => {
    const dataFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'service-test-'));
    try {
        const first = await startService({quiet: true, dataFolder});
        const ilse = await TestClient.signIn(first, ILSE);
        const {lastUpdateID} = await ilse.send('AddComment', comment('901', 'Kept'));
        await first.stop();
        const log = fs.readdirSync(dataFolder).find((name) => name.endsWith('.jsonl')) ?? '';
        // This is what a crash in the middle of a write leaves: a last line whose JSON is never
        // closed. The first service has been stopped by now, so nothing else is writing to the
        // log.
        fs.appendFileSync(path.join(dataFolder, log), '{"writes":[{"scope":"sha');

        const second = await startService({quiet: true, dataFolder});
        const again = new TestClient(second);
        // No new sign-in takes place here. The old token has to work with the second service, so
        // sessions must outlast a restart as well.
        again.authToken = ilse.authToken;
        expect(second.record(ILSE, `${REPORT}${CHAT}`)).toMatchObject({lastMessageText: 'Kept'});
        // The numbering goes on from the last complete change. If the torn line had counted, the
        // previous number would be higher.
        expect((await again.send('AddComment', comment('902'))).previousUpdateID).toBe(lastUpdateID);
        await second.stop();
    } finally {
        fs.rmSync(dataFolder, {recursive: true});
    }
});

/** A disk that has room for so many bytes at once. */
function createSmallDisk(room: number) {
    // The real function is kept before the spy takes its place; otherwise the replacement would
    // call itself without end.
    const {writeFileSync} = fs;
    const disk = {room, tried: new Set<fs.PathOrFileDescriptor>(), refusals: 0};
    const write = vi.spyOn(fs, 'writeFileSync').mockImplementation((file, data, options) => {
        disk.tried.add(file);
        const bytes = Buffer.from(data as string);
        // Writes as much as fits and then fails, as a full disk does: with room for 3000, a text
        // of 3500 bytes leaves 3000 in the file and throws. The room is not used up by earlier
        // writes, and it is read anew each time, so a test can change it midway. With room 0 only
        // an empty write succeeds.
        writeFileSync(file, bytes.subarray(0, disk.room), options);
        if (bytes.length > disk.room) {
            disk.refusals += 1;
            throw Object.assign(new Error('No space left on device'), {code: 'ENOSPC'});
        }
    });
    onTestFinished(() => write.mockRestore());
    return disk;
}

it('keeps no small change either while a message finds no room, and lets no file that is too large hold up others', async () => {
    const ilse = await TestClient.signIn(service, ILSE);
    // Tells only whether the request was answered or failed altogether; the jsonCode of an answer
    // is not looked at.
    const takes = (command: string, parameters: Record<string, string | File>) =>
        ilse.send(command, parameters).then(
            () => true,
            () => false,
        );
    const takesTheme = () => takes('UpdateTheme', {value: 'dark'});
    const disk = createSmallDisk(3000);
    expect(await takesTheme()).toBe(true);
    // The text alone has 2500 bytes, and what is stored along with it takes the change past 3000.
    expect(await takes('AddComment', comment('901', 'Long '.repeat(500)))).toBe(false);
    // The same small change fitted a moment ago. It is refused now because the message before it
    // still has no place.
    expect(await takesTheme()).toBe(false);

    disk.room = 2_000_000;
    // One byte more than the room, so all but the last byte reaches the disk before the write
    // fails.
    expect(await takes('AddAttachment', {...comment('902'), file: new File([new Uint8Array(disk.room + 1)], 'film.mp4')})).toBe(false);
    // Of the files called content that were tried, none may still exist: the part that was written
    // has to be cleared away.
    expect([...disk.tried].filter((file) => path.basename(String(file)) === 'content' && fs.existsSync(String(file)))).toEqual([]);
    // Unlike the message, the file that failed does not keep later changes waiting. The message
    // itself has room by now.
    expect(await takesTheme()).toBe(true);
});

it('answers a question and reads a receipt once there is room for that, and starts on a full disk with drafts to submit', async () => {
    const dataFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'service-test-'));
    onTestFinished(() => fs.rmSync(dataFolder, {recursive: true}));
    const first = await startService({quiet: true, dataFolder});
    first.world.change((change) => change.note('harvest', null));
    await first.stop();

    // The newcomer talks to the service that each test gets, not to the one on the data folder.
    // The small disk replaces a function for the whole process, so it affects them all.
    const newcomer = 'new.person@example.com';
    const client = await TestClient.signIn(service, newcomer);
    const reportID = textOf(service.record(newcomer, LODEXKEYS.VALETOR_REPORT_ID));
    const expense = {transactionID: '9901', amount: 0, currency: 'USD', created: '2026-05-04'};
    // The image holds nothing but a question mark, so there is nothing to read from it and the
    // scan is expected to end as failed.
    await client.send('TrackExpense', {...expense, receipt: new File(['?'], 'blurred.png'), receiptState: 'SCANREADY'});
    await client.send('AddComment', {reportID, reportActionID: '901', reportComment: 'How do I scan a receipt?'});
    // Set only after the question and the receipt have been taken. What fails from here on is the
    // follow-up: the agent's answer and the result of the scan.
    const disk = createSmallDisk(0);
    // Six refusals or more show that the service keeps trying and does not give up after the
    // first.
    await vi.waitUntil(() => disk.refusals > 5);
    // Starting must not throw although nothing can be written. It is stopped again before the room
    // returns.
    const second = await startService({quiet: true, dataFolder});
    await second.stop();
    disk.room = Infinity;
    await vi.waitFor(() => {
        expect(JSON.stringify(service.record(newcomer, `${REPORT_ACTIONS}${reportID}`))).toContain('Drop a receipt');
        expect(service.record(newcomer, `${LODEXKEYS.DARUZUZION.TRANSACTION}9901`)).toMatchObject({receipt: {state: 'SCANFAILED'}});
    });
});

it('tells whoever sends the support agent a receipt where that becomes an expense', async () => {
    const newcomer = 'new.person@example.com';
    const client = await TestClient.signIn(service, newcomer);
    const reportID = textOf(service.record(newcomer, LODEXKEYS.VALETOR_REPORT_ID));
    const file = new File(['?'], 'payment.pdf');
    await client.send('AddAttachment', {reportID, reportActionID: '901', file});
    await client.send('AddTextAndAttachment', {reportID, reportActionID: '902', reportComment: 'My train', file});
    const read = () => JSON.stringify(service.record(newcomer, `${REPORT_ACTIONS}${reportID}`));
    // Counts the text fields that hold the hint; the pattern cannot run past the end of one
    // string. Two are expected, one for the file sent alone and one for the file with a comment.
    await vi.waitFor(() => expect(read().match(/"text":"[^"]*Drop a receipt/g)).toHaveLength(2));
});

it('pushes changes to the other clients of an account, encrypted, and the support agent answers there', async () => {
    const client = await TestClient.signIn(service, 'new.person@example.com');
    const {lodexData} = await client.send('OpenApp');
    const value = (key: string) => lodexData.find((update) => update.key === key)?.value;
    const reportID = String(service.record('new.person@example.com', LODEXKEYS.VALETOR_REPORT_ID));
    const {accountID} = value(LODEXKEYS.SESSION) as {accountID: number};

    const connect = () =>
        new Pusher('local-realtime', {
            cluster: 'local',
            wsHost: '127.0.0.1',
            wsPort: service.port,
            forceTLS: false,
            enabledTransports: ['ws'],
            disableStats: true,
            channelAuthorization: {
                transport: 'ajax',
                endpoint: '',
                // The permission to join a channel is asked for through the signed-in client, so
                // it carries the account's token. The library decrypts the events of an encrypted
                // channel with the shared_secret that is passed on here.
                customHandler: async ({socketId, channelName}, done) => {
                    const reply = await client.send('AuthenticatePusher', {socket_id: socketId, channel_name: channelName});
                    done(reply.jsonCode === 200 ? null : new Error(reply.message), {
                        auth: textOf(reply.auth),
                        shared_secret: textOf(reply.shared_secret),
                    });
                },
            },
        });
    const [sender, other] = [connect(), connect()];
    const events: string[] = [];
    const join = async (pusher: Pusher, name: string) => {
        const channel = pusher.subscribe(name);
        // Events sent before the subscription stands would be missed, so nothing is written until
        // each channel has confirmed. By then the connection also has the socket ID that the
        // question needs.
        await new Promise((resolve) => channel.bind('pusher:subscription_succeeded', resolve));
        return channel;
    };
    try {
        const own = await join(sender, `${REALTIME_CHANNEL_PREFIX.USER}${accountID}`);
        const there = await join(other, `${REALTIME_CHANNEL_PREFIX.USER}${accountID}`);
        const chat = await join(other, `${REALTIME_CHANNEL_PREFIX.REPORT}${reportID}`);
        // Both windows write to one list with their name in front, which shows who got an event
        // and in which order.
        own.bind(PUSHER_EVENT.MULTIPLE_EVENTS, (data: unknown) => events.push(`sender ${JSON.stringify(data)}`));
        there.bind(PUSHER_EVENT.MULTIPLE_EVENTS, (data: unknown) => events.push(`other ${JSON.stringify(data)}`));
        chat.bind(PUSHER_REPORT_EVENT.USER_IS_TYPING, () => events.push('typing'));
        // The socket ID tells the service which window the comment comes from. That window knows
        // its own comment already and is left out when it is pushed.
        const question = {
            reportID,
            reportActionID: '901',
            reportComment: 'How do I scan a receipt?',
            pusherSocketID: sender.connection.socket_id,
        };
        await client.send('AddComment', question);
        await vi.waitFor(() => expect(events).toHaveLength(4));
        // The question reaches only the other window. The agent's answer comes from neither, so
        // both get it, and as either may be first, the last two patterns name no window.
        expect(events).toEqual([
            expect.stringMatching(/^other .*How do I scan/),
            'typing',
            expect.stringMatching(/Drop a receipt/),
            expect.stringMatching(/Drop a receipt/),
        ]);
        // A window that was never open is no reason to tell nobody, or to end
        await client.send('UpdateTheme', {value: 'dark', pusherSocketID: 'none'});
        // With a socket ID that fits no window, nobody is left out. The two events may come in
        // either order, so they are sorted before they are compared.
        await vi.waitFor(() =>
            expect(events.slice(4).toSorted()).toEqual(
                [/^other .*dark/, /^sender .*dark/].map((text) => expect.stringMatching(text) as string),
            ),
        );
    } finally {
        // Done even when an expectation fails, since an open client would go on trying to connect
        // after the service has stopped.
        sender.disconnect();
        other.disconnect();
    }
});
