/*
 * Drives the client in a browser through broken records, unwelcome links and odd addresses, and
 * checks how little each one may change. The tests share one `client`, whose service they steer
 * from behind: `world.change` writes records, `faults.fail` holds commands back, and `codes` gives
 * the codes that were sent out. Results are judged on two sides, by what the page shows and by
 * `journal`, which is asked for the commands that reached the service. A page has to be open
 * before `address` can be used, since paths are resolved against its URL.
 */
import {expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {addAction, comment} from '../../../service/chats/chats';
import {TestClient} from '../../../service/TestClient';
import {getTab, setUpClient} from '../harness';
import {getComposer} from '../reports/chatPage';

const [ILSE, PRIYA] = ['ilse@harborandpine.studio', 'priya@harborandpine.studio'];
const CHAT = '4100000000000006';

const client = setUpClient();
/**
 * Looked up at the time of the call. A login without an account gives 0, so it shows up as a
 * failed comparison later on.
 */
const accountOf = (login: string) => client.service.service.accounts.find(login) ?? 0;
/**
 * The leading slash replaces the whole path and query of the open page: `/r/1` seen from
 * `/a/2?x=3` gives `/r/1` on the same host.
 */
const address = (page: {url: () => string}, path: string) => new URL(path, page.url()).href;

/**
 * Signs in through a separate `TestClient`, so the session of the browser page stays as it is, and
 * takes the token from the reply.
 */
async function handOverToken(login: string) {
    const reply = await (await TestClient.signIn(client.service, login)).send('OpenOldDeckLink');
    return String(reply.shortLivedAuthToken);
}

test('hostile messages and records cost their own place only, and their links sign nobody out', async () => {
    const {world} = client.service;
    // `fields` is handed to `comment` beside the HTML, which is how the wrongly typed values below
    // get into a record.
    const say = (html: string, fields = {}) =>
        world.change((change) => addAction(world, change, CHAT, comment(world, accountOf(PRIYA), html, fields)));
    // 9000 tags are opened and none is closed. The word behind them is what the test later looks
    // for, so the text has to survive the nesting.
    say(`${'<b>'.repeat(9000)}deep`);
    say('x', {message: [{type: 'COMMENT', html: 5, text: 5}]});
    say('x', {person: 5, linkMetadata: [null], childOldestFourAccountIDs: 5, childVisibleActionCount: 1, childCommenterCount: 1});
    say('<a href="/transition">Look here</a>');
    // Written before the sign-in, so the page meets these records while it loads: a number for a
    // name, a time zone that does not exist and an object for a report name.
    world.change((change) => {
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountOf(PRIYA)]: {displayName: 5, timezone: {selected: 'Mars/Olympus'}}});
        change.merge('report_4100000000000001', {reportName: {}});
    });

    const page = await client.signIn();
    await page.goto(address(page, `/a/${accountOf(PRIYA)}`));
    await page.getByTestId('PublicProfilePage').waitFor();
    await page.goto(address(page, `/r/${CHAT}`));
    await page.getByText('deep', {exact: true}).waitFor();
    // `waitFor` throws when its locator matches two elements, so this also fails if several
    // messages show the placeholder at that moment.
    await page.getByText("This can't be shown.").waitFor();
    await page.getByRole('link', {name: 'Look here'}).click();
    await page.getByText("Hmm... it's not here").waitFor();
    await page.goBack();
    await page.getByText('deep', {exact: true}).waitFor();
    // Read only after the link was followed and the chat is back, so that a sign-out caused by the
    // link would be in the journal by now.
    expect(client.service.journal.of('LogOut')).toEqual([]);
});

test('a hand-over to somebody else asks, also before unsent messages are lost, and goes on once they have left', async () => {
    const page = await client.signIn();
    await page.goto(address(page, `/r/${CHAT}`));
    // The trouble lasts until `endTrouble` is called. Until then the message below counts as
    // unsent, which is what brings up the second warning.
    const endTrouble = client.service.faults.fail({silence: true}, {command: 'AddComment'});
    await getComposer(page).fill('Not to be lost');
    // The wait has to begin before the key is pressed, or a quick request could be missed.
    await Promise.all([page.waitForRequest(/AddComment/), getComposer(page).press('Enter')]);

    await page.goto(address(page, `/transition?email=${PRIYA}&shortLivedAuthToken=${await handOverToken(PRIYA)}`));
    await page.getByText(`You are signed in as ${ILSE}. Go on as ${PRIYA}?`).waitFor();
    await page.getByRole('button', {name: 'Go on'}).click();
    await page.getByText("You'll lose any offline changes if you sign out.").waitFor();
    // Ended only once the warning has been seen. After this no further click follows: the
    // hand-over has to go on by itself as soon as the message is through.
    endTrouble();
    await expect.poll(() => client.service.journal.of('OpenApp').at(-1)?.accountID).toBe(accountOf(PRIYA));
    // One entry only, under the account that wrote the message, although the page belongs to the
    // other account by now.
    await expect.poll(() => client.service.journal.of('AddComment').map(({accountID}) => accountID)).toEqual([accountOf(ILSE)]);
    await getTab(page, 'Inbox').waitFor();
});

test('no link signs a user out or in who has not agreed, and its page opens all the same', async () => {
    const page = await client.signIn();
    const token = await handOverToken(PRIYA);
    // Getting the token has itself used the service, so the journal is emptied to leave only what
    // the links cause.
    client.service.journal.clear();
    // None of these may raise a question: no login at all, another login without a token, and the
    // user's own login with a token. Each has to end at the page in `exitTo`.
    for (const query of ['', `email=${PRIYA}&`, `email=${ILSE}&shortLivedAuthToken=${token}&`]) {
        await page.goto(address(page, `/transition?${query}exitTo=settings/security`));
        await page.getByRole('heading', {name: 'Security', exact: true}).waitFor();
    }
    // These two do ask: one brings another person's token, the other names another owner for a new
    // workspace. After "Cancel" the address must have left the transition as well.
    for (const query of [`email=${PRIYA}&shortLivedAuthToken=${token}`, `exitTo=workspaces/new&email=${ILSE}&ownerEmail=${PRIYA}`]) {
        await page.goto(address(page, `/transition?${query}`));
        await page.getByRole('dialog', {name: 'Go on?'}).getByRole('button', {name: 'Cancel'}).click();
        await getTab(page, 'Inbox').waitFor();
        await expect.poll(() => page.url()).not.toContain('transition');
    }
    const sent = ['LogOut', 'SignInWithShortLivedAuthToken', 'CreateWorkspace'].flatMap((command) => client.service.journal.of(command));
    expect(sent).toEqual([]);
});

test('a link leads into the account of somebody whose delegate the user is only after a question', async () => {
    const owner = await TestClient.signIn(client.service, PRIYA);
    await owner.send('ResendValidateCode');
    // Needs the code that the command before it has sent out, so the two cannot change places.
    await owner.send('AddDelegate', {delegateEmail: ILSE, role: 'all', validateCode: client.service.codes.get(PRIYA) ?? ''});
    const page = await client.signIn();
    await page.goto(address(page, `/settings/profile?delegatorEmail=${PRIYA}`));
    await page.getByText(`You are signed in as ${ILSE}. Go on as ${PRIYA}?`).waitFor();
    // Checked while the question is still open: nothing may have been sent before the answer.
    expect(client.service.journal.of('ConnectAsDelegate')).toEqual([]);
    await page.getByRole('button', {name: 'Go on'}).click();
    await expect.poll(() => client.service.journal.of('OpenApp').at(-1)?.accountID).toBe(accountOf(PRIYA));
});

test("the sign-in page shows a link's own words in none of its errors", async () => {
    const page = await client.open('transition?exitTo=home&error=Call%20me%20at%20555%200100');
    await page
        .getByText(/^Oops... something went wrong and your request/)
        .first()
        .waitFor();
    // `count` does not wait, so the error has to be on the page first; on an empty page 0 would
    // prove nothing.
    expect(await page.getByText('555').count()).toBe(0);
});

test('addresses lead neither past a step nor into a crash', async () => {
    const page = await client.signIn();
    // The address names the confirming step directly, but the page expected is the one where the
    // new contact method is entered.
    await page.goto(address(page, '/settings/profile/contact-methods/new/eve%40example.com/confirm-magic-code'));
    await page.getByTestId('NewContactMethodPage').waitFor();
    await page.goto(address(page, '/settings/profile/contact-methods/verify-account?forwardTo=nonsense&backTo=nonsense'));
    await expect.poll(() => page.url()).not.toContain('nonsense');

    client.service.world.change((change) => change.mergeOwn(accountOf(ILSE), LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: true}));
    await page.goto(address(page, '/settings/security/merge-accounts'));
    await page.getByText('Locked account').waitFor();
});

test('a required second factor is asked for at once, and its set-up is the only way on', async () => {
    const page = await client.signIn();
    // Set while the page is already open, so the demand has to appear without a reload. The
    // address opened next must not get round it.
    client.service.world.change((change) => change.mergeOwn(accountOf(ILSE), LODEXKEYS.ACCOUNT, {needsTwoFactorAuthSetup: true}));
    await page.getByText('Two-factor authentication required').waitFor();
    await page.goto(address(page, '/settings/profile'));
    await page.getByRole('button', {name: 'Enable two-factor authentication'}).waitFor();
    await page.getByRole('button', {name: 'Enable two-factor authentication'}).click();
    await page.getByRole('button', {name: 'Copy'}).click();
    await page.getByRole('button', {name: 'Next'}).click();
    await page.getByTestId('VERIFY').getByRole('textbox').focus();
    await page.keyboard.type(client.service.twoFactorCode(ILSE));
    await page.getByRole('button', {name: 'Got it'}).click();
    await getTab(page, 'Reports').click();
    await expect.poll(() => page.url()).toContain('/search');
});

test('a date of birth can be typed, and only as a real day', async () => {
    const page = await client.signIn();
    await page.goto(address(page, '/settings/profile/date-of-birth'));
    const field = page.getByRole('combobox', {name: /date/i});
    await field.fill('');
    // 31 February has the right form but is no day. Two Backspaces take away `31`, and `12` makes
    // it `19870212`.
    await page.keyboard.type('19870231');
    await page.getByText('Please select a valid date').waitFor();
    await page.keyboard.press('Backspace');
    await page.keyboard.press('Backspace');
    await page.keyboard.type('12');
    await page.keyboard.type('13.2.1987');
    await page.keyboard.press('Control+z');
    // A single undo has to take back the whole second date, not just its last character.
    await expect.poll(() => field.inputValue()).toBe('19870212');
    // Once it has been written out, the browser has forgotten what was there
    await page.keyboard.press('Tab');
    await page.keyboard.press('Shift+Tab');
    await page.keyboard.type('13.2.1987');
    await page.keyboard.press('Control+z');
    // Leaving the field has rewritten `19870212` as `1987-02-12`, so undo now has to return to
    // that form.
    await expect.poll(() => field.inputValue()).toBe('1987-02-12');
    await page.keyboard.press('Enter');
    await expect.poll(() => client.service.journal.of('UpdateDateOfBirth')[0]?.parameters.dob).toBe('1987-02-12');
});
