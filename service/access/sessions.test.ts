// @vitest-environment node
import fs from 'node:fs';
import http from 'node:http';
import os from 'node:os';
import path from 'node:path';
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import {WebSocket} from 'ws';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {REALTIME_CHANNEL_PREFIX} from '@src/constants/wire';
import {startService, type RunningService} from '../index';
import {VISITOR_ID} from '../store/Directory';
import {fieldsAt, textOf} from '../store/records';
import {TestClient} from '../TestClient';

const [ILSE, PRIYA, ZOFIA] = ['ilse@harborandpine.studio', 'priya@harborandpine.studio', 'zofia@harborandpine.studio'];
const TOMAS = 'tomas@harborandpine.studio';
const CHAT = '4100000000000006';
/**
 * The key keeps its prefix because service.record takes a whole key. Tests that need the bare
 * policy ID cut the prefix off with slice, which leaves 7A10C0FFEE0D1E01.
 */
const HARBOR = 'policy_7A10C0FFEE0D1E01';

/**
 * These are assigned anew before each test, and a test that restarts the service assigns service
 * again. Helpers therefore read the variable when they are called; a copy taken earlier would
 * still point to the stopped instance.
 */
let dataFolder: string;
let service: RunningService;
let ilse: TestClient;

beforeEach(async () => {
    // Only the temporary parent exists at this point. The service makes the records folder itself,
    // and the last test relies on that when it checks the file modes.
    dataFolder = path.join(fs.mkdtempSync(path.join(os.tmpdir(), 'service-test-')), 'records');
    service = await startService({quiet: true, dataFolder});
    ilse = await TestClient.signIn(service, ILSE);
});
afterEach(async () => {
    // The service stops first, so that the folder does not vanish beneath one that is still
    // running.
    await service.stop();
    // The parent is the folder that mkdtempSync made. Removing only the records folder would leave
    // an empty one behind for each test.
    fs.rmSync(path.dirname(dataFolder), {recursive: true});
});

/**
 * Builds a client around a given token without signing in, so that a test can act with a token
 * taken from any reply. It reads service at the call, so after a restart the client talks to the
 * new instance.
 */
const holder = (authToken: unknown) => Object.assign(new TestClient(service), {authToken: textOf(authToken)});
const codeOf = async (reply: Promise<{jsonCode: number}>) => (await reply).jsonCode;

/**
 * Asks for a code and signs in with it, reading the code only after the first reply, since that
 * request issues it. It returns the whole reply, where TestClient.signIn gives a client, so tests
 * can look at accountID, email or encryptedAuthToken.
 */
async function signInWithCode(email: string) {
    await holder('').send('BeginSignIn', {email});
    return holder('').send('SigninUser', {email, validateCode: service.codes.get(email) ?? ''});
}

it('refuses a command that it does not know', async () => {
    // Every plain object inherits a property of this name, so a bare lookup in a table of commands
    // would find a function here instead of nothing.
    expect(await codeOf(ilse.send('constructor'))).toBe(404);
    expect([...service.journal.unhandled]).toEqual(['constructor']);
});

it('takes back what a command wrote before it was refused', async () => {
    const task = {
        taskReportID: '71',
        parentReportID: '72',
        parentReportActionID: '73',
        assignee: 'new@example.com',
        assigneeChatReportID: '74',
    };
    expect(await codeOf(ilse.send('CreateTask', task))).toBe(403);
    expect(service.world.report('74')).toBeUndefined();
    // The index is checked apart from the report, because undoing the record alone could leave
    // accounts listed as seeing a chat that does not exist.
    expect(service.world.index.accountsSeeing('report_74').size).toBe(0);
    // The same IDs go through once the parent is chat 74, the one the refused call had named for
    // the assignee. Anything left over from that call could get in the way here.
    expect(await codeOf(ilse.send('CreateTask', {...task, parentReportID: '74'}))).toBe(200);
});

it('counts a write once, also over a restart', async () => {
    // A toggle shows a repeat that a plain assignment would hide: applied once it gives desktop
    // true, applied twice it would be back at off. Both sends share one idempotencyKey, which
    // marks the second as the same write.
    const write = {platformToMute: 'desktop', idempotencyKey: crypto.randomUUID()};
    const {lastUpdateID, lodexData} = await ilse.send('TogglePlatformMute', write);
    // The restart uses the same folder, so the first answer must come back from the stored records
    // and not from memory.
    await service.stop();
    service = await startService({quiet: true, dataFolder});
    // The repeat is answered with the first reply's update ID and data. A new client carries the
    // old token, because ilse was made for the instance that has stopped.
    expect(await holder(ilse.authToken).send('TogglePlatformMute', write)).toMatchObject({lastUpdateID, lodexData});
    expect(service.record(ILSE, LODEXKEYS.NVP_MUTED_PLATFORMS)).toEqual({desktop: true});
});

it('checks the kind of chat and the role in it', async () => {
    const zofia = await TestClient.signIn(service, ZOFIA);
    const reportID = textOf(service.world.report('4200000000000001')?.parentReportID);
    const targetAccountIDs = String(service.service.accounts.find(ILSE));
    // The two refusals have different grounds. Here the role is what is lacking, as ZOFIA tries to
    // remove ILSE from a room; in the next call it is the kind of chat, as CHAT takes no
    // invitations.
    expect(await codeOf(zofia.send('RemoveFromRoom', {reportID, targetAccountIDs}))).toBe(403);
    expect(await codeOf(ilse.send('InviteToRoom', {reportID: CHAT, inviteeEmails: ZOFIA}))).toBe(403);
});

it('tells a stranger neither login nor status of somebody whose ID they guess', async () => {
    // The status is set first, so that there is something to hold back in the checks below.
    await ilse.send('UpdateStatus', {text: 'At the dentist', emojiCode: '🦷'});
    const accountID = `${service.service.accounts.find(ILSE)}`;
    const [stranger, zofia] = await Promise.all(['stranger@example.com', ZOFIA].map((login) => TestClient.signIn(service, login)));
    const look = async (viewer?: TestClient, login = '') => JSON.stringify(await viewer?.send('OpenPublicProfilePage', {accountID, login}));
    // The lookahead at the start rejects the reply if the address or the status occurs anywhere in
    // it, and the rest still demands the display name. Stringified JSON escapes line breaks, so
    // the dots reach across the whole reply.
    expect(await look(stranger)).toMatch(/^(?!.*(ilse@|dentist)).*Ilse/);
    // The code that somebody shares names their address, but nobody else's passes for it
    expect(await look(stranger, ZOFIA)).not.toMatch(/zofia@|ilse@/);
    expect(await look(stranger, ILSE)).toMatch(/^(?!.*dentist).*ilse@/);
    // This is the counter-check: a viewer who may see both gets them, so the refusals above do not
    // merely reflect data that is missing for everyone.
    expect(await look(zofia)).toMatch(/ilse@.*dentist/);
    // Nor do they get to a chat with them, which would name them
    const request = {payerAccountID: accountID, amount: '500', currency: 'USD', transactionID: '71', iouReportID: '72', chatReportID: '73'};
    expect(await stranger?.send('RequestMoney', request)).toMatchObject({jsonCode: 403, message: 'Nobody is named'});
    // Nor by a mention, which would also let them invite the person
    const [reportID, mention] = ['74', `<mention-user accountID="${accountID}"/>`];
    await stranger?.send('OpenReport', {reportID, emailList: 'friend@example.com', chatType: 'group'});
    await stranger?.send('AddComment', {reportID, reportActionID: '75', reportComment: mention});
    // Opening the group again shows what the mention has left in it. The name may appear, but
    // neither the address, the status nor a whisper that would offer to invite the person.
    expect(JSON.stringify(await stranger?.send('OpenReport', {reportID}))).toMatch(/^(?!.*(ilse@|dentist|MENTIONWHISPER)).*Ilse/);
});

it("tells visitors of a public room who speaks there, but nobody's address or telephone number", async () => {
    const [reportID, login] = ['4100000000000002', 'new@harborandpine.studio'];
    await ilse.send('UpdateRoomVisibility', {reportID, visibility: 'public'});
    const {lodexData} = await holder('').send('VisitPublicRoom', {reportID});
    // The visit is answered with a session of its own, whose token sits in the value of the first
    // update.
    const visitor = holder(fieldsAt(lodexData[0]?.value).authToken);
    // The update ID of this reply marks the point from which the pushed updates are read further
    // down.
    const start = await visitor.send('OpenApp');
    // The telephone number is invited only so that the room holds one which the visitor must not
    // find in any reply.
    await ilse.send('InviteToRoom', {reportID, inviteeEmails: `${login},+15005550006`});
    // The second is a further login of Iver's, the third somebody new, and the last belongs to nobody
    const named = ['Zofia@HarborAndPine.studio', 'secondary@fjordpost.example', 'new@fjordpost.example', 'typo@fjordpost'];
    // Each address becomes a mention of its own, joined by "or". The first is written in mixed
    // case, so it turns into a name only if the lookup ignores case.
    const reportComment = `Ask ${named.map((address) => `<mention-user>@${address}</mention-user>`).join(' or ')}`;
    await (await TestClient.signIn(service, login)).send('AddComment', {reportID, reportActionID: '901', reportComment});
    // Visitors get room content by three routes: updates pushed since their start, opening the
    // room, and a full start. The loop holds each of them to the same text, since hiding an
    // address in one would not hide it in the others.
    const pushed = service.world.vault.updatesSince(VISITOR_ID, start.lastUpdateID ?? 0);
    for (const reply of [pushed, await visitor.send('OpenReport', {reportID}), await visitor.send('OpenApp')]) {
        expect(JSON.stringify(reply)).toContain('"html":"Ask @Zofia W\u00f3jcik or @Iver Hagen or @Hidden or @Hidden"');
        // The pattern ignores case, so it also catches the first address as it was typed. The
        // starting reply is checked along with each later one.
        expect(JSON.stringify([start, reply])).not.toMatch(/\w+@(harborandpine|fjordpost)|5005550006/i);
    }
    // Nor do they learn what was said before they came, once it is not public any more
    await ilse.send('UpdateRoomVisibility', {reportID, visibility: 'restricted'});
    // Starting from update 1 asks for nearly the whole history, so the comment made while the room
    // was public would turn up here if it were still handed out.
    expect(JSON.stringify(await visitor.send('ReconnectApp', {updateIDFrom: 1}))).not.toContain('Ask');
});

it('takes whoever is removed from a group out of its realtime channel', async () => {
    const priya = await TestClient.signIn(service, PRIYA);
    const accountID = service.service.accounts.find(PRIYA);
    const reportID = '7700000000000001';
    await ilse.send('OpenReport', {reportID, emailList: `${ZOFIA},${PRIYA}`, chatType: 'group', reportName: 'Three'});
    const socket = new WebSocket(`ws://127.0.0.1:${service.port}/app/local-realtime`);
    const heard: string[] = [];
    const {realtime} = service.service;
    // The order matters below: index 0 is the person's own channel, which they keep, and index 1
    // is the group's, which they lose.
    const channels = [`${REALTIME_CHANNEL_PREFIX.USER}${accountID}`, `${REALTIME_CHANNEL_PREFIX.REPORT}${reportID}`];
    socket.on('message', (data: Buffer) => {
        const {event, data: text, channel} = JSON.parse(data.toString()) as Record<string, string>;
        heard.push(`${event} ${channel ?? ''}`);
        if (event === 'pusher:connection_established') {
            // The payload is a JSON string inside the JSON message, hence the second parse.
            // Subscribing has to wait for this event, because the signature from
            // AuthenticatePusher is requested for this socket ID.
            const socketID = textOf(fieldsAt(JSON.parse(text ?? '')).socket_id);
            for (const name of channels) {
                void priya
                    .send('AuthenticatePusher', {socket_id: socketID, channel_name: name})
                    .then(({auth}) => socket.send(JSON.stringify({event: 'pusher:subscribe', data: {channel: name, auth}})));
            }
        }
    });
    // Both subscriptions must be confirmed before anything is sent, or the first round of news
    // could go out before the socket is listening.
    await vi.waitFor(() => expect(heard.filter((line) => line.includes('succeeded'))).toHaveLength(2));
    // Reversing sends to the group's channel first and to the person's own last. Once the news on
    // the own channel has arrived, news on the group's would have come before it, so its absence
    // below means something and is not just a matter of waiting too briefly.
    const sendBoth = () => Promise.all(channels.toReversed().map((name) => realtime.send(name, 'news', {})));
    await sendBoth();
    await vi.waitFor(() => expect(heard.filter((line) => line.startsWith('news'))).toHaveLength(2));
    expect(await codeOf(ilse.send('RemoveFromGroupChat', {reportID, accountIDList: `${accountID}`}))).toBe(200);
    // The first round left both news lines in the list. Without clearing it, the wait would
    // succeed at once and the last check would fail on old entries.
    heard.length = 0;
    await sendBoth();
    await vi.waitFor(() => expect(heard).toContain(`news ${channels[0]}`));
    expect(heard).not.toContain(`news ${channels[1]}`);
    socket.close();
});

it('keeps a limited delegate limited, and out once removed', async () => {
    // AddDelegate needs a code sent to the owner's own login, and this command issues it. The
    // tests below that add a delegate begin the same way.
    await ilse.send('ResendValidateCode');
    await ilse.send('AddDelegate', {delegateEmail: PRIYA, role: 'submitter', validateCode: service.codes.get(ILSE) ?? ''});
    const priya = await TestClient.signIn(service, PRIYA);
    const acting = holder((await priya.send('ConnectAsDelegate', {to: ILSE})).restrictedToken);
    const shortLivedAuthToken = textOf((await acting.send('OpenOldDeckLink')).shortLivedAuthToken);
    // The delegate's session passes itself on through a short-lived token. The new session must
    // inherit both the limited role and its dependence on the delegation, so each command is sent
    // from both sessions and the codes are compared in pairs.
    const handedOver = holder((await holder('').send('SignInWithShortLivedAuthToken', {shortLivedAuthToken})).authToken);
    const send = (command: string) => Promise.all([acting, handedOver].map((client) => codeOf(client.send(command))));

    expect(await send('LockAccount')).toEqual([403, 403]);
    await ilse.send('RemoveDelegate', {delegateEmail: PRIYA});
    // Before the removal a forbidden command gave 403 while the session lived on. Now even OpenApp
    // gives 407, which shows that the session itself has ended.
    expect(await send('OpenApp')).toEqual([407, 407]);
});

it('cuts a device off from the account in which it acts, too, once its own session is ended elsewhere', async () => {
    await ilse.send('ResendValidateCode');
    await ilse.send('AddDelegate', {delegateEmail: PRIYA, role: 'all', validateCode: service.codes.get(ILSE) ?? ''});
    // These are two sessions of one person. The second acts in the other account, while the first
    // turns on the second factor and thereby ends the other sessions.
    const [priya, other] = [await TestClient.signIn(service, PRIYA), await TestClient.signIn(service, PRIYA)];
    await other.send('ConnectAsDelegate', {to: ILSE});
    await priya.send('EnableTwoFactorAuth');
    // The spy is set just before the step that should cut the connections, so earlier calls do not
    // count. It still calls the real method.
    const drop = vi.spyOn(service.service.realtime, 'dropConnections');
    await priya.send('TwoFactorAuth_Validate', {twoFactorAuthCode: service.twoFactorCode(PRIYA)});
    // The expected ID is that of the account acted in, not of the delegate: a device that has
    // switched accounts listens under the former.
    expect(drop).toHaveBeenCalledWith(service.service.accounts.find(ILSE));
});

it('shuts a delegate out of a locked account, whom its owner can then remove', async () => {
    await ilse.send('ResendValidateCode');
    await ilse.send('AddDelegate', {delegateEmail: PRIYA, role: 'all', validateCode: service.codes.get(ILSE) ?? ''});
    const priya = await TestClient.signIn(service, PRIYA);
    const connect = () => priya.send('ConnectAsDelegate', {to: ILSE});
    const acting = holder((await connect()).restrictedToken);
    await ilse.send('LockAccount');
    // The lock ends the acting session, so the delegate cannot use it to ask for the unlocking
    // either.
    expect(await codeOf(acting.send('RequestUnlockAccount'))).toBe(407);
    expect((await connect()).restrictedToken).toBeUndefined();
    await ilse.send('RemoveDelegate', {delegateEmail: PRIYA});
    await ilse.send('RequestUnlockAccount');
    // The account is unlocked again by now, so the lock can no longer explain the missing token.
    // It proves that the removal took effect although it was made while the account was locked.
    expect((await connect()).restrictedToken).toBeUndefined();
});

it('proves no further login of a locked account, which would let in whoever has it', async () => {
    const partnerUserID = 'ilse@fjordpost.example';
    await ilse.send('ResendValidateCode');
    await ilse.send('AddNewContactMethod', {partnerUserID, validateCode: service.codes.get(ILSE) ?? ''});
    // The code is requested before the lock, so the refusal below is due to the lock and not to a
    // missing code.
    await ilse.send('RequestContactMethodValidateCode', {email: partnerUserID});
    await ilse.send('LockAccount');
    const prove = () => codeOf(ilse.send('ValidateSecondaryLogin', {partnerUserID, validateCode: service.codes.get(partnerUserID) ?? ''}));
    expect(await prove()).toBe(403);
    await ilse.send('RequestUnlockAccount');
    // No new code was requested in between, so the refused attempt must have left the first one
    // usable.
    expect(await prove()).toBe(200);
});

it('knows a delegate by their new login in a session from before, and ends it once they are removed', async () => {
    const partnerUserID = 'priya@fjordpost.example';
    await ilse.send('ResendValidateCode');
    await ilse.send('AddDelegate', {delegateEmail: PRIYA, role: 'all', validateCode: service.codes.get(ILSE) ?? ''});
    const priya = await TestClient.signIn(service, PRIYA);
    // This session starts while the delegate still has the old login. Everything that follows
    // changes the login beneath it.
    const acting = holder((await priya.send('ConnectAsDelegate', {to: ILSE})).restrictedToken);
    await priya.send('ResendValidateCode');
    await priya.send('AddNewContactMethod', {partnerUserID, validateCode: service.codes.get(PRIYA) ?? ''});
    await priya.send('RequestContactMethodValidateCode', {email: partnerUserID});
    await priya.send('ValidateSecondaryLogin', {partnerUserID, validateCode: service.codes.get(partnerUserID) ?? ''});
    const {lastUpdateID: updateIDFrom = 0} = await acting.send('OpenApp');
    // The new login becomes the default before the old one is deleted, so the account has a
    // default login throughout.
    await priya.send('SetContactMethodAsDefault', {partnerUserID});
    await priya.send('DeleteContactMethod', {partnerUserID: PRIYA});
    const {lodexData} = await acting.send('ReconnectApp', {updateIDFrom});
    // Catching up from the earlier update ID must end with account data that names the delegate by
    // the new login, although the session was opened under the old one.
    expect(lodexData.at(-1)).toMatchObject({key: LODEXKEYS.ACCOUNT, value: {delegatedAccess: {delegate: partnerUserID}}});
    // The delegation was made with the old address and is now removed by the new one. This works
    // only if the stored entry followed the change of login.
    await ilse.send('RemoveDelegate', {delegateEmail: partnerUserID});
    expect(await codeOf(acting.send('OpenApp'))).toBe(407);
});

// Each row gives a label, the address the owner types, and the login with which the delegate then
// signs in. In the second row the two are equal, but the account comes into being only with the
// sign-in, after the delegation.
it.each([
    ['a further address', 'secondary@fjordpost.example', 'primary@fjordpost.example'],
    ['an address without an account', 'new@fjordpost.example', 'new@fjordpost.example'],
])('lets a delegate in who was named by %s', async (_, delegateEmail, login) => {
    await ilse.send('ResendValidateCode');
    await ilse.send('AddDelegate', {delegateEmail, role: 'all', validateCode: service.codes.get(ILSE) ?? ''});
    const delegate = await TestClient.signIn(service, login);
    expect(service.record(login, LODEXKEYS.ACCOUNT)).toMatchObject({delegatedAccess: {delegators: [{email: ILSE, role: 'all'}]}});
    const acting = holder((await delegate.send('ConnectAsDelegate', {to: ILSE})).restrictedToken);
    expect(await codeOf(acting.send('OpenApp'))).toBe(200);
    // The removal uses the address as the owner first typed it, which in the first row is not the
    // delegate's main login. It still has to find the entry and end the session.
    await ilse.send('RemoveDelegate', {delegateEmail});
    expect(await codeOf(acting.send('OpenApp'))).toBe(407);
    expect(service.record(ILSE, LODEXKEYS.ACCOUNT)).toMatchObject({delegatedAccess: {delegates: []}});
});

it('lets nobody be their own delegate or stand in for themselves by a further login', async () => {
    const delegate = 'primary@fjordpost.example';
    await ilse.send('GetValidateCodeForAccountMerge', {email: delegate});
    // The merge makes this address a further login of the owner's account, so both attempts below
    // name the owner under another address.
    await ilse.send('MergeWithValidateCode', {email: delegate, validateCode: service.codes.get(delegate) ?? ''});
    await ilse.send('ResendValidateCode');
    const validateCode = service.codes.get(ILSE) ?? '';
    expect(await codeOf(ilse.send('AddDelegate', {delegateEmail: delegate, role: 'all', validateCode}))).toBe(403);
    const vacation = {vacationDelegateEmail: delegate, overridePolicyDiffWarning: 'true'};
    expect(await codeOf(ilse.send('SetVacationDelegate', vacation))).toBe(403);
});

it('lets a hand-over token sign in once and do nothing else', async () => {
    const link = holder((await ilse.send('OpenOldDeckLink')).shortLivedAuthToken);
    // The refused command comes first and must not use the token up, since the sign-in after it
    // still succeeds.
    expect(await codeOf(link.send('OpenApp'))).toBe(407);
    expect(await codeOf(link.send('SignInWithShortLivedAuthToken'))).toBe(200);
    expect(await codeOf(link.send('SignInWithShortLivedAuthToken'))).toBe(401);
    // An ordinary session token is not accepted in place of a hand-over token, even though it is
    // valid for other commands.
    expect(await codeOf(ilse.send('SignInWithShortLivedAuthToken'))).toBe(401);
});

it('shows a receipt to a session that sees the expense, and ends all of a device when it signs out', async () => {
    const [session, stranger] = [await signInWithCode(ILSE), await signInWithCode('ngozi@harborandpine.studio')];
    const load = (token: unknown) => fetch(`${service.url}/files/receipts/420000000000000201.svg?encryptedAuthToken=${textOf(token)}`);
    expect((await load(session.encryptedAuthToken)).headers.get('cache-control')).toBe('no-store');
    // A request without a session and one from an account that cannot see the expense get the same
    // 404, so the answer does not tell whether the receipt exists.
    expect([(await load('')).status, (await load(stranger.encryptedAuthToken)).status]).toEqual([404, 404]);

    await holder(session.authToken).send('LogOut');
    // Signing in also gives the device generated credentials with which it can authenticate again.
    // They have to end with the session, or the device could return after signing out.
    const device = fieldsAt(session.lodexData.find(({key}) => key === LODEXKEYS.CREDENTIALS)?.value);
    const credentials = {partnerUserID: textOf(device.autoGeneratedLogin), partnerUserSecret: textOf(device.autoGeneratedPassword)};
    expect(await codeOf(holder('').send('Authenticate', credentials))).toBe(401);
    expect((await load(session.encryptedAuthToken)).status).toBe(404);
    // The session from beforeEach belongs to the same account but to another device, so it must
    // survive.
    expect(await codeOf(ilse.send('OpenApp'))).toBe(200);
});

it('prints no token when a file cannot be given', async () => {
    const say = vi.spyOn(service.service, 'say');
    // A lone percent sign is not valid URL encoding, so decoding the path fails and the request
    // ends in the log line that is checked here.
    await fetch(`${service.url}/files/public/%?encryptedAuthToken=secret`);
    expect(say).toHaveBeenCalledWith(expect.stringMatching(/^Failed at \/files\/public\/%\?encryptedAuthToken=<redacted>/));
});

it('ends a code after a few misses, and gives no new recovery codes while the second factor is on', async () => {
    await ilse.send('BeginSignIn', {email: PRIYA});
    for (const validateCode of ['a', 'b', 'c', 'd', 'e']) {
        await ilse.send('SigninUser', {email: PRIYA, validateCode});
    }
    // Five misses have ended the code, so even the right one is refused. Only the code is spent:
    // the next line asks for a new one and gets in.
    expect(await codeOf(ilse.send('SigninUser', {email: PRIYA, validateCode: service.codes.get(PRIYA) ?? ''}))).toBe(402);
    expect((await signInWithCode(PRIYA)).jsonCode).toBe(200);

    const {lodexData} = await ilse.send('EnableTwoFactorAuth');
    // The codes arrive as one string separated by a comma and a space, of which the first is
    // taken.
    const [recoveryCode] = textOf(fieldsAt(lodexData.find(({key}) => key === LODEXKEYS.ACCOUNT)?.value).recoveryCodes).split(', ');
    // A recovery code does not complete the setup; that takes a code from the authenticator.
    expect(await codeOf(ilse.send('TwoFactorAuth_Validate', {twoFactorAuthCode: recoveryCode ?? ''}))).toBe(402);
    await ilse.send('TwoFactorAuth_Validate', {twoFactorAuthCode: service.twoFactorCode(ILSE)});
    // The empty data matters as much as the 403, since a refusal that still carried the account
    // data could hand out new recovery codes.
    expect(await ilse.send('EnableTwoFactorAuth')).toMatchObject({jsonCode: 403, lodexData: []});
});

it('ends the sessions of an account whose login has gone into another', async () => {
    const priya = await TestClient.signIn(service, PRIYA);
    await ilse.send('GetValidateCodeForAccountMerge', {email: PRIYA});
    expect(await codeOf(ilse.send('MergeWithValidateCode', {email: PRIYA, validateCode: service.codes.get(PRIYA) ?? ''}))).toBe(200);
    expect([await codeOf(priya.send('OpenApp')), await codeOf(ilse.send('OpenApp'))]).toEqual([407, 200]);
});

it('ends the sessions that a login has opened when it is deleted, but not the one in which that is done', async () => {
    const login = 'primary@fjordpost.example';
    await ilse.send('GetValidateCodeForAccountMerge', {email: login});
    await ilse.send('MergeWithValidateCode', {email: login, validateCode: service.codes.get(login) ?? ''});
    const [own, other] = [holder((await signInWithCode(login)).authToken), holder((await signInWithCode(login)).authToken)];
    const {shortLivedAuthToken} = await other.send('OpenOldDeckLink');
    // This session comes from the other one through a hand-over token, so it has to remember which
    // login it goes back to.
    const next = holder((await holder(shortLivedAuthToken).send('SignInWithShortLivedAuthToken')).authToken);
    expect(await codeOf(next.send('OpenApp'))).toBe(200);
    await own.send('DeleteContactMethod', {partnerUserID: login});
    // The codes follow the order of the clients. The session that deletes the login stays, as does
    // ilse, which was opened with a different login; the other session and the one derived from it
    // end.
    expect(await Promise.all([own, ilse, other, next].map((client) => codeOf(client.send('OpenApp'))))).toEqual([200, 200, 407, 407]);
});

// Each row gives a label, the login of the person who merges, and the login they take over. The
// rows vary who owns the workspace, because merging has to work from the owner's side as well as
// towards it.
it.each([
    ['the owner of a workspace', ILSE, ZOFIA],
    ['a member', PRIYA, TOMAS],
    ['a member', ZOFIA, ILSE],
    ['somebody else', 'mira@lumenprint.example', TOMAS],
])('%s who takes the login of a merged account keeps the own workspaces, and is an admin where either was', async (_, own, login) => {
    const accountID = service.service.accounts.find(own) ?? 0;
    // Reads service at the call, so the same helper serves before the merge and after the restart.
    const workspaces = () => service.world.homesOf(accountID, 'policy_').toSorted();
    const before = workspaces();
    const person = await TestClient.signIn(service, own);
    await person.send('GetValidateCodeForAccountMerge', {email: login});
    await person.send('MergeWithValidateCode', {email: login, validateCode: service.codes.get(login) ?? ''});
    expect(await codeOf(person.send('SetContactMethodAsDefault', {partnerUserID: login}))).toBe(200);
    await service.stop();
    service = await startService({quiet: true, dataFolder});
    expect(await signInWithCode(login)).toMatchObject({jsonCode: 200, accountID});
    expect(workspaces()).toEqual(expect.arrayContaining(before));
    // Exactly one personal workspace remains, named after the account that took the login over.
    // That of the merged account must not linger beside it.
    expect(workspaces().filter((policyID) => policyID.startsWith('PERSONAL'))).toEqual([`PERSONAL${accountID}`]);
    const harbor = service.record(login, HARBOR);
    // The employee list is keyed by login, so a change of the default login has to move the key as
    // well as the email inside the entry.
    expect(harbor).toMatchObject({role: 'admin', employeeList: {[login]: {email: login, role: 'admin'}}});
    const {owner, ownerAccountID} = fieldsAt(harbor);
    // The owner is stored both as a login and as an ID, and the two must still lead to the same
    // account.
    expect(ownerAccountID).toBe(service.service.accounts.find(textOf(owner)));
    const chats = service.world.homesOf(accountID, 'report_').flatMap((reportID) => service.world.report(reportID) ?? []);
    const place = {chatType: 'policyExpenseChat', policyID: HARBOR.slice('policy_'.length), ownerAccountID: accountID};
    expect(chats).toContainEqual(expect.objectContaining(place));
});

it.each(['primary@fjordpost.example', 'secondary@fjordpost.example'])(
    'lets nobody be locked out who merges %s and makes it the default',
    async (login) => {
        const accountID = service.service.accounts.find(ILSE);
        await ilse.send('GetValidateCodeForAccountMerge', {email: login});
        await ilse.send('MergeWithValidateCode', {email: login, validateCode: service.codes.get(login) ?? ''});
        // The merged login already opens the account, but the reply names the old default until
        // the next command changes it.
        expect(await signInWithCode(login)).toMatchObject({jsonCode: 200, accountID, email: ILSE});
        await ilse.send('SetContactMethodAsDefault', {partnerUserID: login});
        expect(await signInWithCode(login)).toMatchObject({jsonCode: 200, accountID});
        // The check holds in both rows: the further login follows when its main login is merged,
        // and stays put when it is merged itself.
        expect(service.service.accounts.find('secondary@fjordpost.example')).toBe(accountID);
    },
);

it('lets no account take a login back that has gone into another', async () => {
    const [own, partnerUserID] = ['primary@fjordpost.example', 'secondary@fjordpost.example'];
    await ilse.send('GetValidateCodeForAccountMerge', {email: partnerUserID});
    await ilse.send('MergeWithValidateCode', {email: partnerUserID, validateCode: service.codes.get(partnerUserID) ?? ''});
    await ilse.send('SetContactMethodAsDefault', {partnerUserID});
    const iver = await TestClient.signIn(service, own);
    const iverID = service.service.accounts.find(own) ?? 0;
    // Writes a proven entry straight into the list of the account that lost the login, so that the
    // list and the actual owner of the login disagree. The refusal must go by where the login
    // leads now, not by this list.
    service.world.change((change) =>
        change.mergeOwn(iverID, LODEXKEYS.LOGIN_LIST, {[partnerUserID]: {partnerUserID, validatedDate: '2026-01-02 03:04:05.678'}}),
    );
    expect(await codeOf(iver.send('SetContactMethodAsDefault', {partnerUserID}))).toBe(403);
    expect(service.world.homesOf(iverID, 'policy_')).not.toContain(HARBOR.slice('policy_'.length));
});

it('leads the login of a closed account to the new one, also over a restart', async () => {
    const [login, closedID] = ['back@fjordpost.example', 9_000_000];
    // One change both names the closed account's login and closes it, so no account is open under
    // this address when the sign-in below happens.
    service.world.change((change) => {
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {[closedID]: {accountID: closedID, login}});
        service.service.accounts.close(change, closedID);
    });
    await TestClient.signIn(service, login);
    await service.stop();
    // After the restart the service has only its records to go by, and those hold the login for a
    // closed account as well as for the new one.
    service = await startService({quiet: true, dataFolder});
    expect((await signInWithCode(login)).jsonCode).toBe(200);
});

it("lets nobody in by a further login that is not proven, or past a company's own page", async () => {
    const [further, required] = ['secondary@fjordpost.example', 'required@single-sign-on.example'];
    for (const email of [further, required]) {
        await ilse.send('RequestNewValidateCode', {email});
        const reply = await ilse.send('SigninUser', {email, validateCode: service.codes.get(email) ?? ''});
        // The code sent is the right one for the address, so the refusal rests on the login
        // itself.
        expect(reply).toMatchObject({jsonCode: 402});
        expect(reply.authToken).toBeUndefined();
    }
    const newcomer = await TestClient.signIn(service, 'newcomer@gmail.com');
    const workAddress = {workEmail: further, validateCode: service.codes.get(further) ?? ''};
    expect(await newcomer.send('MergeIntoAccountAndLogIn', workAddress)).not.toHaveProperty('authToken');
    // The refusal leaves the code to what it was sent for
    expect(await codeOf(ilse.send('UnlinkLogin', {accountID: 5307, validateCode: service.codes.get(further) ?? ''}))).toBe(200);
});

it('opens a merged account to none of its logins that was never proven', async () => {
    const [login, further] = ['primary@fjordpost.example', 'secondary@fjordpost.example'];
    await ilse.send('GetValidateCodeForAccountMerge', {email: login});
    await ilse.send('MergeWithValidateCode', {email: login, validateCode: service.codes.get(login) ?? ''});
    await ilse.send('RequestNewValidateCode', {email: further});
    // The merge proved only the main login with its code. The further one came along unproven, so
    // even a right code for it opens nothing.
    expect(await codeOf(holder('').send('SigninUser', {email: further, validateCode: service.codes.get(further) ?? ''}))).toBe(402);
});

it('lets in by a link with the code of a further login, until a few misses end it', async () => {
    const login = 'primary@fjordpost.example';
    const accountID = service.service.accounts.find(ILSE) ?? 0;
    // The link names the account by ID and says nothing of the login, so a code sent to any of its
    // proven logins has to be matched through the account.
    const follow = (validateCode: string) => codeOf(holder('').send('SigninUserWithLink', {accountID, validateCode}));
    await ilse.send('GetValidateCodeForAccountMerge', {email: login});
    await ilse.send('MergeWithValidateCode', {email: login, validateCode: service.codes.get(login) ?? ''});
    await holder('').send('BeginSignIn', {email: login});
    expect(await follow(service.codes.get(login) ?? '')).toBe(200);
    // A new code is requested so that the misses count against one that has not been used.
    await holder('').send('BeginSignIn', {email: login});
    for (const guess of ['a', 'b', 'c', 'd', 'e']) {
        await follow(guess);
    }
    expect(await follow(service.codes.get(login) ?? '')).toBe(402);
});

it('lets nobody make a newcomer of an account again, who could give it away to another without a code', async () => {
    const value = JSON.stringify({hasCompletedGuidedSetupFlow: false});
    // The newcomer state decides whether a work address may be added, so it cannot be reset
    // through the general setter. The next call confirms that the account is still not treated as
    // a newcomer.
    expect(await codeOf(ilse.send('SetNameValuePair', {name: LODEXKEYS.NVP_ONBOARDING, value}))).toBe(400);
    expect(await codeOf(ilse.send('AddWorkEmail', {workEmail: 'somebody@elsewhere.example'}))).toBe(403);
});

it('gives no account away that has a second factor', async () => {
    const [login, workEmail] = ['newcomer@gmail.com', 'primary@fjordpost.example'];
    const newcomer = await TestClient.signIn(service, login);
    await newcomer.send('EnableTwoFactorAuth');
    await newcomer.send('TwoFactorAuth_Validate', {twoFactorAuthCode: service.twoFactorCode(login)});
    expect(await codeOf(newcomer.send('AddWorkEmail', {workEmail}))).toBe(403);
    // The refusal comes before a code is issued, so none is waiting for the work address.
    expect(service.codes.has(workEmail)).toBe(false);
});

it('blames no right code for a work address that somebody has invited meanwhile', async () => {
    const workEmail = 'noa@harborandpine.studio';
    const newcomer = await TestClient.signIn(service, 'noa@gmail.com');
    await newcomer.send('AddWorkEmail', {workEmail});
    // The account for the work address is made after the code was sent and before it is entered,
    // which is the gap this test is about.
    service.world.change((change) => service.service.accounts.create(change, workEmail));
    const answer = await newcomer.send('ValidateUserAndGetAccessiblePolicies', {validateCode: service.codes.get(workEmail) ?? ''});
    expect(JSON.stringify(answer.lodexData)).toContain('contacts.genericFailureMessages.addContactMethod');
});

it('lets no delegate bring in somebody else or give the account away, however much the delegate may do', async () => {
    // The owner requests a fresh code each time, so the delegate's attempt carries a valid one and
    // can be refused only because a delegate makes it.
    const add = async (client: TestClient, delegateEmail: string) => {
        await ilse.send('ResendValidateCode');
        return codeOf(client.send('AddDelegate', {delegateEmail, role: 'all', validateCode: service.codes.get(ILSE) ?? ''}));
    };
    expect(await add(ilse, PRIYA)).toBe(200);
    const acting = holder((await (await TestClient.signIn(service, PRIYA)).send('ConnectAsDelegate', {to: ILSE})).restrictedToken);
    expect(await add(acting, ZOFIA)).toBe(403);
    for (const [command, parameters] of [
        ['RemoveDelegate', {delegateEmail: PRIYA}],
        ['ConnectAsDelegate', {to: ILSE}],
        ['SetVacationDelegate', {vacationDelegateEmail: PRIYA}],
        ['CloseAccount', {}],
        ['MergeWithValidateCode', {email: PRIYA}],
    ] as const) {
        // The command is compared along with its code, so that a failure in the loop says which
        // command it was.
        expect([command, await codeOf(acting.send(command, parameters))]).toEqual([command, 403]);
    }
    // The general setter must not serve as a way round the dedicated commands, so these names are
    // rejected as input with 400 instead of 403.
    for (const [name, value] of [
        [LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE, {creator: ILSE, delegate: PRIYA}],
        [LODEXKEYS.NVP_TRAVEL_SETTINGS, {hasAcceptedTerms: true}],
    ] as const) {
        expect([name, await codeOf(acting.send('SetNameValuePair', {name, value: JSON.stringify(value)}))]).toEqual([name, 400]);
    }
    // The session is still alive, so the refusals above concerned the commands and not an ended
    // session.
    expect(await codeOf(acting.send('OpenApp'))).toBe(200);
});

// The last row is a complete WebSocket handshake. Node passes upgrades to a different event than
// ordinary requests, so the origin has to be checked on that path too.
it.each([
    {host: 'evil.example'},
    {origin: 'https://evil.example'},
    {
        origin: 'https://evil.example',
        connection: 'Upgrade',
        upgrade: 'websocket',
        'sec-websocket-version': '13',
        'sec-websocket-key': 'dGhlIHNhbXBsZSBub25jZQ==',
    },
])('does not answer %o', async (headers) => {
    const status = await new Promise((resolve) => {
        // The first outcome settles the promise. A completed upgrade counts as 101 and fails the
        // test, while a connection dropped without an answer counts as refused.
        http.get(`${service.url}/app/local-realtime`, {headers}, (response) => resolve(response.statusCode))
            .on('upgrade', () => resolve(101))
            .on('error', () => resolve(403));
    });
    expect(status).toBe(403);
});

it.skipIf(process.platform === 'win32')('keeps its records from other users of the computer', () => {
    const paths = [dataFolder, ...fs.readdirSync(dataFolder).map((name) => path.join(dataFolder, name))];
    // The mask keeps the permission bits of group and others. A file with mode 600 gives 0 and
    // passes, while 644 leaves 044 and is listed. Windows is skipped because its modes do not
    // express this.
    expect(paths.filter((file) => fs.statSync(file).mode & 0o077)).toEqual([]);
});
