/*
 * Follows people who come to the client without a session of their own: a visitor in a public
 * room, a visitor who signs in there, somebody who uses the trial provider, and somebody who opens
 * the console on the sign-in page. The tests open addresses with `client.open`, make `ROOM` public
 * through `world.change`, and read the outcome from the page and from the `jsonCode` of journal
 * entries. Signing in takes `enterLogin` first and `enterCode` after it.
 */
import {expect, test} from 'vitest';
import {setUpClient} from '../harness';
import {readSealed} from '../pageState';

const client = setUpClient();
const ROOM = '4100000000000002';
const ILSE = 'ilse@harborandpine.studio';

test('a visitor reads a public room and nothing else, and signs in over it', async () => {
    const {journal, world} = client.service;
    const outside = await client.open(`r/${ROOM}`);
    // The room is not public yet, and the answer is the one for a room that does not exist. This
    // page is closed before the change, so the later entries come from the new one.
    await expect.poll(() => journal.of('VisitPublicRoom')[0]?.jsonCode).toBe(404);
    await outside.close();

    world.change((change) => change.merge(`report_${ROOM}`, {visibility: 'public'}));
    const page = await client.open(`r/${ROOM}`);
    await page.getByTestId('report-screen').getByText('Rail strike').first().waitFor();
    await expect.poll(() => journal.of('OpenReport').at(-1)?.jsonCode).toBe(200);
    // The session may be written after the room is shown. Parsing it before the token is there
    // would fail.
    await expect.poll(() => readSealed(page, 'session')).toContain('"authToken"');
    const {authToken} = JSON.parse(await readSealed(page, 'session')) as {authToken: string};
    // Asks the service directly with the visitor's token, so the answers show what the service
    // itself allows, not which buttons the page offers.
    const send = (name: string, reportID: string) =>
        client.service.service.answer({name, fields: new Map(Object.entries({authToken, reportID})), files: new Map()}).jsonCode;
    // In order: reading the public room is allowed, writing in it is refused, and so is reading
    // another report.
    expect([send('OpenReport', ROOM), send('AddComment', ROOM), send('OpenReport', '4100000000000005')]).toEqual([200, 403, 403]);

    await page.getByRole('button', {name: 'New', exact: true}).first().click();
    await page.getByText('Start chat').click();
    await page.getByLabel('Phone or email').waitFor();
    await page.getByRole('menu').waitFor({state: 'detached'});

    // A visitor who opens the settings gets the sign-in form, although a visitor's session exists
    // already.
    await page.goto(new URL('/settings/profile', page.url()).href);
    await client.enterLogin(page, ILSE);
    await client.enterCode(page, ILSE);
    await page.getByText('Zofia Wójcik').first().waitFor();
    await page.goto(new URL(`/r/${ROOM}`, page.url()).href);
    // The text field is the sign that the room can now be written in, which was refused to the
    // visitor.
    await page.getByTestId('report-screen').getByRole('textbox').waitFor();
});

test('a visitor who signs in to join the discussion can write at once', async () => {
    client.service.world.change((change) => change.merge(`report_${ROOM}`, {visibility: 'public'}));
    const page = await client.open(`r/${ROOM}`);
    await page.getByTestId('report-screen').getByRole('button', {name: 'Sign in'}).click();
    await client.enterLogin(page, 'mira@lumenprint.example');
    await client.enterCode(page, 'mira@lumenprint.example');
    await page.getByTestId('report-screen').getByRole('textbox').fill('Hello from Lumen Print');
    await page.keyboard.press('Enter');
    // An array has to match in length too, so this stands for exactly one comment, and an accepted
    // one.
    await expect.poll(() => client.service.journal.of('AddComment')).toMatchObject([{jsonCode: 200}]);
});

test('the trial provider signs in whoever has the code', async () => {
    // Listens before the click, because the new page could otherwise open unnoticed. The predicate
    // passes over pages with other addresses.
    const opening = client.context.waitForEvent('page', {predicate: (opened) => opened.url().endsWith('/sign-in-with-google')});
    await (await client.open()).getByRole('button', {name: 'Sign in with Google'}).click();
    const page = await opening;
    // The sign-in page, which comes first and stays under this one, has such a button too
    await page.getByText('take you to the desktop app').waitFor();
    await page.getByRole('button', {name: 'Sign in with Google'}).last().click();
    await page.getByLabel('Email', {exact: true}).fill(ILSE);
    await page.getByRole('button', {name: 'Send a code'}).click();
    // A wrong code must leave the form usable: the right one is entered in the same field
    // afterwards.
    await page.getByLabel('Code').fill('wrong');
    await page.keyboard.press('Enter');
    await page.getByText('That is not the code').waitFor();
    await page.getByLabel('Code').fill(client.service.codes.get(ILSE) ?? '');
    await page.getByRole('button', {name: 'Continue in this browser'}).click();
    await page.getByTestId('tab-bar').waitFor();
    await expect.poll(() => client.service.journal.of('SignInWithShortLivedAuthToken')).toMatchObject([{jsonCode: 200}]);
});

test('the console opens before anybody has signed in', async () => {
    const page = await client.open();
    await page.getByLabel('Phone or email').waitFor();
    await page.keyboard.press('Control+d');
    await page.getByText('Debug console').click();
    await page.getByTestId('ConsolePage').getByText('Save log').waitFor();
    // Counted only after "Save log" is visible, so the absence is that of a finished page.
    expect(await page.getByText('Share log').count()).toBe(0);
});
