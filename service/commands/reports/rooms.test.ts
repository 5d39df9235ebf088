// @vitest-environment node
import {afterEach, beforeEach, expect, it} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {addAction, comment, messageOf, sortedActions} from '../../chats/chats';
import {nameMakers} from '../../chats/policyRooms';
import {startService, type RunningService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

/**
 * Mira is the only one from outside the domain that the others share, and so stands for the guest
 * in these tests.
 */
const [ILSE, PRIYA, MIRA] = ['ilse@harborandpine.studio', 'priya@harborandpine.studio', 'mira@lumenprint.example'];
const [JONAS, NGOZI, MATEUS] = ['jonas@harborandpine.studio', 'ngozi@harborandpine.studio', 'mateus@harborandpine.studio'];
/**
 * This chat and the ones below are there once the service has started. Chats that a test makes
 * itself get short IDs such as 901.
 */
const ROOM = '4100000000000002';
const GROUP = '4100000000000003';
const ANNOUNCE = '4100000000000010';
const THREAD = '410000000000000110';
/**
 * The account of the support agent, whose words even an admin can't delete.
 */
const VALETOR = 8392101;
const HARBOR = '7A10C0FFEE0D1E01';

let service: RunningService;
let ilse: TestClient;

// Each test gets a service of its own, so that IDs like 901 can be used again and no change
// carries over. Ilse is signed in for all of them.
beforeEach(async () => {
    service = await startService({quiet: true});
    ilse = await TestClient.signIn(service, ILSE);
});
afterEach(() => service.stop());

it('tells in a room who has come and gone, and leaves nothing of it with those who left', async () => {
    const mira = await TestClient.signIn(service, MIRA);
    const miraID = service.service.accounts.find(MIRA) ?? 0;
    const invite = () => ilse.send('InviteToRoom', {reportID: ROOM, inviteeEmails: MIRA});
    await invite();
    await invite();
    await mira.send('LeaveRoom', {reportID: ROOM});
    // Looks into Mira's own records, not the shared room, to see that her copy went when she left.
    expect(service.world.vault.read(`${miraID}`, `${LODEXKEYS.DARUZUZION.REPORT}${ROOM}`)).toBeUndefined();
    // Brings her back, so that being removed can be told apart from leaving.
    await invite();
    await ilse.send('RemoveFromRoom', {reportID: ROOM, targetAccountIDs: miraID});
    // The list runs newest first, so the expected entries read backwards in time. Leaving names no
    // target, unlike the steps that one person takes upon another.
    const news = sortedActions(service.world, ROOM).slice(0, 4);
    expect(news.map(({actionName, originalMessage}) => [actionName, fieldsAt(originalMessage).targetAccountIDs])).toEqual([
        ['REMOVEFROMROOM', [miraID]],
        ['INVITETOROOM', [miraID]],
        ['LEAVEROOM', undefined],
        ['INVITETOROOM', [miraID]],
    ]);
});

it('names whoever comes into a group to those in it who have never met them', async () => {
    await TestClient.signIn(service, PRIYA);
    const login = 'dora@elsewhere.example';
    await TestClient.signIn(service, login);
    const heard: unknown[] = [];
    // Listens from before the group is made, and keeps only what is sent to Priya.
    service.world.onUpdate((accountID, {data}) => accountID === idOf(PRIYA) && heard.push(...data));
    await ilse.send('OpenReport', {reportID: '901', emailList: `${PRIYA},${JONAS}`, chatType: 'group'});
    await ilse.send('InviteToGroupChat', {reportID: '901', inviteeEmails: login});
    // The inner object is matched exactly but for the details, so the update has to name the
    // newcomer and nobody else.
    expect(heard).toContainEqual(
        expect.objectContaining({key: 'personalDetailsList', value: {[idOf(login)]: expect.objectContaining({login}) as object}}),
    );
});

it('names whoever was removed from a group also on a device that has never seen them there', async () => {
    const login = 'dora@elsewhere.example';
    await ilse.send('OpenReport', {reportID: '901', emailList: `${PRIYA},${login}`, chatType: 'group'});
    await ilse.send('RemoveFromGroupChat', {reportID: '901', accountIDList: idOf(login)});
    // The answer to opening the chat has to name the removed person by itself, since a new device
    // has nothing else to go by.
    const {lodexData} = await ilse.send('OpenReport', {reportID: '901'});
    // An answer can carry several updates of the list of people. They are collected apart, and one
    // of them has to hold the person.
    const people = lodexData.flatMap(({key, value}) => (key === LODEXKEYS.PERSONAL_DETAILS_LIST ? [fieldsAt(value)] : []));
    expect(people).toContainEqual(expect.objectContaining({[idOf(login)]: expect.objectContaining({login}) as object}));
});

it('makes whoever has been in a group longest its admin when the only one leaves', async () => {
    // Reads the role from the shared report. Somebody who is not in the group has none, which
    // gives undefined.
    const readRole = (login: string) => fieldsAt(service.world.report('901')?.participants, `${idOf(login)}`).role;
    await ilse.send('OpenReport', {reportID: '901', emailList: `${PRIYA},${JONAS}`, chatType: 'group'});
    // Jonas comes back later than Ngozi comes
    await ilse.send('RemoveFromGroupChat', {reportID: '901', accountIDList: `${idOf(JONAS)},${idOf(PRIYA)}`});
    // Ngozi comes in before Jonas returns. He was there from the start, but his time counts from
    // his return.
    await ilse.send('InviteToGroupChat', {reportID: '901', inviteeEmails: NGOZI});
    await ilse.send('InviteToGroupChat', {reportID: '901', inviteeEmails: JONAS});
    expect([ILSE, JONAS, NGOZI].map(readRole)).toEqual(['admin', 'member', 'member']);
    await ilse.send('LeaveGroupChat', {reportID: '901'});
    // Ilse is gone from the participants, and the role went to Ngozi rather than to Jonas.
    expect([ILSE, JONAS, NGOZI].map(readRole)).toEqual([undefined, 'member', 'admin']);
    const ngozi = await TestClient.signIn(service, NGOZI);
    // The role has to work as well as be shown: removing a member takes an admin.
    expect(await ngozi.send('RemoveFromGroupChat', {reportID: '901', accountIDList: idOf(JONAS)})).toMatchObject({jsonCode: 200});
});

it('leaves no group without an admin whose only one steps down or takes themself out', async () => {
    const readRoles = () => [ILSE, PRIYA].map((login) => fieldsAt(service.world.report('901')?.participants, `${idOf(login)}`).role);
    // The roles travel as JSON text, keyed by account ID.
    const stepDown = () =>
        ilse.send('UpdateGroupChatMemberRoles', {reportID: '901', memberRoles: JSON.stringify({[idOf(ILSE)]: 'member'})});
    const priya = await TestClient.signIn(service, PRIYA);
    // Jonas has been in it as long, but never signed in
    await ilse.send('OpenReport', {reportID: '901', emailList: `${JONAS},${PRIYA}`, chatType: 'group'});
    await stepDown();
    // Jonas is named first in the group, yet the role goes to Priya, who has signed in.
    expect(readRoles()).toEqual(['member', 'admin']);
    // Priya takes out herself and the only other candidate, so that the role has to come back to
    // Ilse.
    await priya.send('RemoveFromGroupChat', {reportID: '901', accountIDList: `${idOf(JONAS)},${idOf(PRIYA)}`});
    expect(readRoles()).toEqual(['admin', undefined]);
    await stepDown();
    // Alone in the group, Ilse stays admin although she asked to step down.
    expect(readRoles(), 'there is nobody else').toEqual(['admin', undefined]);
});

/**
 * Looks in the service of the running test, so it must be called inside one. An unknown login
 * gives 0.
 */
const idOf = (login: string) => service.service.accounts.find(login) ?? 0;
/**
 * Asks whether the account has access to the chat, whether or not it is listed among the
 * participants.
 */
const sees = (login: string, reportID: string) => service.world.canSee(idOf(login), `report_${reportID}`);

// Writing brings a different preference by the kind of chat: daily in a room, always in a thread.
it.each([
    [ROOM, NGOZI, 'daily'],
    [THREAD, ILSE, 'always'],
])('lets whoever only looked into chat %s hear of it once they write there', async (reportID, login, preference) => {
    const client = await TestClient.signIn(service, login);
    await client.send('OpenReport', {reportID});
    const read = () => fieldsAt(service.world.report(reportID)?.participants, `${idOf(login)}`).notificationPreference;
    // Opening the chat has already made them a participant, but a silent one.
    expect(read()).toBe('hidden');
    await client.send('AddComment', {reportID, reportActionID: '901', reportComment: 'Hello'});
    expect(read()).toBe(preference);
});

it('lets people who are invited hear of a room as its members do, and leaves alone what they have chosen since', async () => {
    const mira = await TestClient.signIn(service, MIRA);
    const read = () => fieldsAt(service.world.report(ROOM)?.participants, `${idOf(MIRA)}`).notificationPreference;
    await ilse.send('InviteToRoom', {reportID: ROOM, inviteeEmails: MIRA});
    // Taken before Mira chooses for herself, so that the end of the test can compare both moments.
    const first = read();
    await mira.send('UpdateReportNotificationPreference', {reportID: ROOM, notificationPreference: 'mute'});
    // Inviting somebody who is already in must not set their preference back to daily.
    await ilse.send('InviteToRoom', {reportID: ROOM, inviteeEmails: MIRA});
    expect([first, read()]).toEqual(['daily', 'mute']);
});

it('makes somebody else the admin of a group whose only one closes their account', async () => {
    const [mateus, priya] = [await TestClient.signIn(service, MATEUS), await TestClient.signIn(service, PRIYA)];
    await mateus.send('OpenReport', {reportID: '901', emailList: `${PRIYA},${JONAS}`, chatType: 'group'});
    // The two accounts close one after the other, Priya's first. When Mateus goes, she can no
    // longer take over, which leaves Jonas.
    expect([(await priya.send('CloseAccount')).jsonCode, (await mateus.send('CloseAccount')).jsonCode]).toEqual([200, 200]);
    const {participants} = service.world.report('901') ?? {};
    expect(fieldsAt(participants, `${idOf(JONAS)}`).role).toBe('admin');
});

// Both rows build the same room with a thread in it. The ID only decides which of the two Mira is
// invited to.
it.each([
    ['room', '901'],
    ['thread', '903'],
])('tells guests of a new %s whose it is, also once the workspace has another name', async (_, reportID) => {
    await ilse.send('AddWorkspaceRoom', {reportID: '901', policyID: HARBOR, reportName: '#harbor-print'});
    await ilse.send('AddComment', {reportID: '901', reportActionID: '902', reportComment: 'Hello'});
    await ilse.send('OpenReport', {reportID: '903', parentReportActionID: '902', emailList: ILSE});
    await ilse.send('InviteToRoom', {reportID, inviteeEmails: MIRA});
    // Reads through Mira's view. She is not in the workspace, so its name has to come with the
    // chat itself.
    const read = () => service.world.view(idOf(MIRA), `${LODEXKEYS.DARUZUZION.REPORT}${reportID}`);
    expect(read()).toMatchObject({policyName: 'Harbor & Pine'});
    // The name is also kept on the chats, so a new one has to reach them too.
    await ilse.send('UpdateWorkspaceGeneralSettings', {policyID: HARBOR, workspaceName: 'Harbor'});
    expect(read()).toMatchObject({policyName: 'Harbor'});
});

it('leaves it to whoever opens a thread on the words of somebody else whether they hear of it', async () => {
    const ngozi = await TestClient.signIn(service, NGOZI);
    await ilse.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment: 'Hello'});
    await ngozi.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: ILSE});
    // Ngozi only opened the thread and starts out hidden, while Ilse, whose words it is on, hears
    // of everything in it.
    expect(service.world.report('902')?.participants).toMatchObject({
        [idOf(NGOZI)]: {notificationPreference: 'hidden'},
        [idOf(ILSE)]: {notificationPreference: 'always'},
    });
});

it('lets somebody write in a thread that another one has begun just before them', async () => {
    const [ngozi, jonas] = [await TestClient.signIn(service, NGOZI), await TestClient.signIn(service, JONAS)];
    await ilse.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment: 'Hello'});
    await ngozi.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: ILSE});
    // Jonas makes up 903 for a message that already has the thread 902. Opening it lets him into
    // 902, which is why he can write there next.
    await jonas.send('OpenReport', {reportID: '903', parentReportActionID: '901', emailList: ILSE});
    // His client has heard of the other thread by now
    expect(await jonas.send('AddComment', {reportID: '902', reportActionID: '904', reportComment: 'Hi'})).toMatchObject({jsonCode: 200});
});

it('closes a room that becomes private to those who only looked in, with its threads', async () => {
    const ngozi = await TestClient.signIn(service, NGOZI);
    await ilse.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment: 'Hello'});
    // Ngozi only opens the room and is not invited, so her access rests on the room being open to
    // the workspace.
    await ngozi.send('OpenReport', {reportID: ROOM});
    await ngozi.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: ILSE});
    const mateus = await TestClient.signIn(service, MATEUS);
    // Mateus opens the thread alone. He sees that one, but not the room around it.
    await mateus.send('OpenReport', {reportID: '902'});
    expect([sees(NGOZI, ROOM), sees(NGOZI, '902'), sees(MATEUS, ROOM), sees(MATEUS, '902')]).toEqual([true, true, false, true]);
    await ilse.send('UpdateRoomVisibility', {reportID: ROOM, visibility: 'private'});
    // Access to the thread goes with access to the room, also for Mateus, who never was in the
    // room.
    expect([sees(NGOZI, ROOM), sees(NGOZI, '902'), sees(MATEUS, '902')]).toEqual([false, false, false]);
    // Members of the room keep both, so the change shuts out only those who had looked in.
    expect([sees(ILSE, ROOM), sees(ILSE, '902'), sees(PRIYA, ROOM)]).toEqual([true, true, true]);
});

it('closes a room that becomes private also to whoever made and left it, and lists the admin who closes it', async () => {
    const jonas = await TestClient.signIn(service, JONAS);
    await jonas.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', visibility: 'restricted'});
    // Jonas made the room but is no longer in it when it becomes private, so having made it must
    // not keep him in.
    await jonas.send('LeaveRoom', {reportID: '905'});
    // Ilse only looks in, which alone would leave her a hidden participant.
    await ilse.send('OpenReport', {reportID: '905'});
    await ilse.send('UpdateRoomVisibility', {reportID: '905', visibility: 'private'});
    // Matches the whole list: nothing of Jonas is left, and Ilse is a proper member with the
    // preference of one.
    expect(service.world.report('905')?.participants).toEqual({[idOf(ILSE)]: {notificationPreference: 'daily'}});
});

it.each([
    ['private', []],
    ['restricted', [JONAS]],
    ['public', [JONAS, MIRA]],
])('shows a %s room to those who look for it by name: %s', async (visibility, finders) => {
    await ilse.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', visibility});
    // The last message mentions Ilse, so her login could slip into a search result by way of it.
    await ilse.send('AddComment', {reportID: '905', reportActionID: '906', reportComment: `<mention-user>@${ILSE}</mention-user>`});
    const find = async (login: string) => {
        const client = await TestClient.signIn(service, login);
        const reply = JSON.stringify(await client.send('SearchForReports', {searchInput: 'plans'}));
        // The whole reply is searched as text, so that her login would show up in whatever field
        // it stood.
        expect(reply, 'who is in it').not.toContain(ILSE);
        return reply.includes('report_905');
    };
    // Jonas is of the workspace and Mira is not: a restricted room is found by him alone, a public
    // one by both and a private one by neither.
    expect([await find(JONAS), await find(MIRA)]).toEqual([JONAS, MIRA].map((login) => finders.includes(login)));
});

// Each row gives the visibility before and after. For Mira, a change from public to restricted is
// enough, because she is not of the workspace.
it.each([
    ['whom an admin took out', 'RemoveFromRoom', JONAS, ['restricted', 'private']],
    ['who left', 'LeaveRoom', JONAS, ['restricted', 'private']],
    ['from elsewhere', 'RemoveFromRoom', MIRA, ['public', 'restricted']],
])('closes the threads of a room with it to somebody %s', async (_, command, login, [before = '', after = '']) => {
    await ilse.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', visibility: before});
    const client = await TestClient.signIn(service, login);
    await client.send('OpenReport', {reportID: '905'});
    await client.send('AddComment', {reportID: '905', reportActionID: '901', reportComment: 'What about Bergen?'});
    // The thread is on the person's own words, so they are in it from the start.
    await ilse.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: login});
    // Leaving is sent by the person themself, removing by Ilse. The target means something only
    // for the latter.
    await (command === 'LeaveRoom' ? client : ilse).send(command, {reportID: '905', targetAccountIDs: idOf(login)});
    // Being out of the room does not yet close the thread, as the room is still open to people
    // like them.
    expect(sees(login, '902')).toBe(true);
    await ilse.send('UpdateRoomVisibility', {reportID: '905', visibility: after});
    // Once the room is tighter they lose the thread too, while Ilse keeps it.
    expect([sees(login, '905'), sees(login, '902'), sees(ILSE, '902')]).toEqual([false, false, true]);
});

it.each([
    ['a private room', '905', (jonasID: number) => ilse.send('RemoveFromRoom', {reportID: '905', targetAccountIDs: jonasID})],
    ['a group', GROUP, (jonasID: number) => ilse.send('RemoveFromGroupChat', {reportID: GROUP, accountIDList: jonasID})],
    ['a room of the workspace', ROOM, () => ilse.send('DeleteMembersFromWorkspace', {policyID: HARBOR, emailList: JONAS})],
])('lets whoever was removed from %s into a thread on their old words by invitation only', async (_, reportID, remove) => {
    // Made in every row, though only the first one uses it, so that the steps stay the same.
    await ilse.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', visibility: 'private'});
    await ilse.send('InviteToRoom', {reportID, inviteeEmails: JONAS});
    const jonas = await TestClient.signIn(service, JONAS);
    await jonas.send('AddComment', {reportID, reportActionID: '901', reportComment: 'Hello'});
    await remove(idOf(JONAS));
    // Ilse names Jonas as the author of the message, but he can't read it any more, so he is left
    // out of the new thread.
    await ilse.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: JONAS});
    expect([sees(ILSE, '902'), sees(JONAS, '902')]).toEqual([true, false]);
    await ilse.send('InviteToRoom', {reportID: '902', inviteeEmails: JONAS});
    // The invitation opens the thread to him and nothing of the chat around it.
    expect([sees(JONAS, reportID), sees(JONAS, '902')]).toEqual([false, true]);
});

it.each([
    ['private', false],
    ['restricted', true],
])('lets a member who leaves a %s room with a thread in it read on: %s', async (visibility, isKept) => {
    await ilse.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', visibility});
    await ilse.send('AddComment', {reportID: '905', reportActionID: '901', reportComment: 'Hello'});
    await ilse.send('InviteToRoom', {reportID: '905', inviteeEmails: JONAS});
    const jonas = await TestClient.signIn(service, JONAS);
    await jonas.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: ILSE});
    // Pinned first, so that leaving has something to take away.
    await jonas.send('TogglePinnedChat', {reportID: '905', pinnedValue: 'true'});
    await jonas.send('LeaveRoom', {reportID: '905'});
    // In a restricted room Jonas can still read as a colleague, and so can he in the thread. In a
    // private one he loses both.
    expect([sees(JONAS, '905'), sees(JONAS, '902')]).toEqual([isKept, isKept]);
    // The pin goes in both rows, even where he can still see the room.
    expect(service.record(JONAS, `${LODEXKEYS.DARUZUZION.REPORT}905`)).toMatchObject({isPinned: false});
});

it.each([
    ['a guest is out of', PRIYA, [false, false]],
    ['whoever approves there reads on in', JONAS, [true, true]],
])("%s a member's chat that they leave", async (_, login, expected) => {
    const [chat, report, member] = ['4100000000000001', '901', 'zofia@harborandpine.studio'];
    const zofia = await TestClient.signIn(service, member);
    const person = await TestClient.signIn(service, login);
    // Written straight into the world: the person is put into the chat, and the member's expenses
    // are made to go to Jonas for approval.
    service.world.change((change) => {
        change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${chat}`, {participants: {[idOf(login)]: {notificationPreference: 'always'}}});
        change.merge(`${LODEXKEYS.DARUZUZION.POLICY}${HARBOR}`, {employeeList: {[member]: {submitsTo: JONAS}}});
    });
    const expense = {transactionID: '902', amount: 1000, currency: 'USD', merchant: 'Shop'};
    // The expense creates the report under the chat, whose access is then compared with that of
    // the chat.
    await zofia.send('RequestMoney', {...expense, chatReportID: chat, moneyRequestReportID: report});
    await person.send('OpenReport', {reportID: report});
    // Without this the later refusal for the guest would prove nothing, as they might never have
    // had access.
    expect([sees(login, chat), sees(login, report)]).toEqual([true, true]);
    expect((await person.send('LeaveRoom', {reportID: chat})).jsonCode).toBe(200);
    // Priya saw both only as a participant. Jonas approves for the member and keeps both after
    // leaving.
    expect([sees(login, chat), sees(login, report)]).toEqual(expected);
});

it('shows an auditor the invoices in a room that they have left', async () => {
    const [room, invoice] = ['4100000000000007', '4200000000000203'];
    await ilse.send('UpdateWorkspaceMembersRole', {policyID: HARBOR, employees: JSON.stringify([{email: PRIYA, role: 'auditor'}])});
    const priya = await TestClient.signIn(service, PRIYA);
    await priya.send('AddComment', {reportID: room, reportActionID: '901', reportComment: 'Thank you'});
    expect((await priya.send('LeaveRoom', {reportID: room})).jsonCode).toBe(200);
    // Priya has left the room by now, so it is her role as auditor that lets her read the room and
    // the invoice.
    expect([sees(PRIYA, room), sees(PRIYA, invoice)]).toEqual([true, true]);
});

it('lets a plain member who has made a private room take people out of it', async () => {
    const jonas = await TestClient.signIn(service, JONAS);
    await jonas.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', visibility: 'private'});
    // Several people are invited at once as a JSON list, where other tests send a single address.
    await jonas.send('InviteToRoom', {reportID: '905', inviteeEmails: JSON.stringify([NGOZI, PRIYA])});
    const ngozi = await TestClient.signIn(service, NGOZI);
    // Ngozi is in the room as well, but did not make it, and is refused.
    expect((await ngozi.send('RemoveFromRoom', {reportID: '905', targetAccountIDs: idOf(PRIYA)})).jsonCode).toBe(403);
    await jonas.send('RemoveFromRoom', {reportID: '905', targetAccountIDs: idOf(NGOZI)});
    // Priya is still there, so the refused command changed nothing.
    expect([sees(NGOZI, '905'), sees(PRIYA, '905')]).toEqual([false, true]);

    // Older rooms did not name whoever had made them
    service.world.change((change) => change.merge(`${LODEXKEYS.DARUZUZION.REPORT}905`, {ownerAccountID: 0}));
    // With the owner set to 0, the maker has to be found from what else the room holds.
    nameMakers(service.world);
    expect(service.world.report('905')?.ownerAccountID).toBe(idOf(JONAS));
});

it.each([
    ['an admin', ILSE, 'admins'],
    ['a plain member, who could not write there', JONAS, 'all'],
])('lets only admins write in a new room if that is what %s wants', async (_, login, writeCapability) => {
    const client = await TestClient.signIn(service, login);
    // Both rows send the same request, so the different outcome comes from the role of the sender
    // alone.
    await client.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', writeCapability: 'admins'});
    expect(service.world.report('905')).toMatchObject({writeCapability});
});

it('gives the name of a private room free once everybody has left it', async () => {
    const make = async (reportID: string) =>
        (await ilse.send('AddWorkspaceRoom', {reportID, policyID: HARBOR, reportName: '#plans', visibility: 'private'})).jsonCode;
    // The calls run in order: 905 takes the name, and 906 is refused for wanting the same one.
    const before = [await make('905'), await make('906')];
    await ilse.send('LeaveRoom', {reportID: '905'});
    // Ilse was the only one in 905. After she leaves, the request that was refused before goes
    // through.
    expect([...before, await make('906')]).toEqual([200, 403, 200]);
});

it('takes whoever is removed from a group out of its threads and tasks, but leaves them the tasks that are theirs', async () => {
    const jonas = await TestClient.signIn(service, JONAS);
    await ilse.send('AddComment', {reportID: GROUP, reportActionID: '901', reportComment: 'Hello'});
    await jonas.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: ILSE});
    await jonas.send('AddComment', {reportID: '902', reportActionID: '903', reportComment: 'Hello'});
    // A thread within the thread, to see that removal reaches further down than one level.
    await jonas.send('OpenReport', {reportID: '904', parentReportActionID: '903', emailList: JONAS});
    // The entry of each task gets the ID of the task with a 1 behind it, so 905 hangs from entry
    // 9051. Ilse is the author unless another is given.
    const addTask = (taskReportID: string, assignee: string, author = ilse) =>
        author.send('CreateTask', {
            taskReportID,
            parentReportID: GROUP,
            parentReportActionID: `${taskReportID}1`,
            htmlTitle: 'Tidy up',
            assignee,
        });
    // Three tasks, three ties to Jonas: 905 has nothing to do with him, 906 is assigned to him and
    // 907 was made by him.
    await addTask('905', ILSE);
    await addTask('906', JONAS);
    await addTask('907', ILSE, jonas);
    const seen = () => ['902', '904', '905', '906', '907'].filter((reportID) => sees(JONAS, reportID));
    expect(seen()).toEqual(['902', '904', '905', '906', '907']);
    await ilse.send('RemoveFromGroupChat', {reportID: GROUP, accountIDList: idOf(JONAS)});
    // Only the task he is to do and the one he wrote stay. Both threads go, although he opened
    // them himself.
    expect(seen()).toEqual(['906', '907']);
    // Ilse, whose words the thread 902 is on, loses nothing by his removal.
    expect(sees(ILSE, '902')).toBe(true);
});

// What is left to a former assignee depends on what else ties them to the task: nothing for Ngozi,
// the group around it for Jonas, having written it for Ilse.
it.each([
    ['who is not in its chat', NGOZI, ILSE, undefined],
    ['who looks on in its chat', JONAS, ILSE, 'hidden'],
    ['who wrote it', ILSE, ILSE, 'always'],
])('lets a former assignee %s hear no more of a task', async (_, former, author, preference) => {
    const client = await TestClient.signIn(service, author);
    const task = {taskReportID: '901', parentReportID: GROUP, parentReportActionID: '902', htmlTitle: 'Tidy up'};
    await client.send('CreateTask', {...task, assignee: former});
    // Writes in the task while it is still theirs, so that the thread made next is on words of
    // their own.
    await (await TestClient.signIn(service, former)).send('AddComment', {reportID: '901', reportActionID: '904', reportComment: 'Which?'});
    await client.send('OpenReport', {reportID: '905', parentReportActionID: '904', emailList: former});
    await client.send('EditTaskAssignee', {taskReportID: '901', editedTaskReportActionID: '903', assignee: PRIYA});
    const {participants, managerID} = service.world.report('901') ?? {};
    expect(managerID).toBe(idOf(PRIYA));
    // Undefined means that they are no longer a participant at all, while hidden keeps them in
    // without news.
    expect(fieldsAt(participants, `${idOf(former)}`).notificationPreference).toBe(preference);
    // Any preference, hidden too, means that they can still read the task, and with it the thread
    // in it.
    expect(sees(former, '905')).toBe(!!preference);
});

// Nobody may walk out of these chats, not even an admin such as Ilse.
it.each(['4100000000000005', '4100000000000001'])('keeps people in chat %s, which is theirs by what it is for', async (reportID) => {
    expect((await ilse.send('LeaveRoom', {reportID})).jsonCode).toBe(403);
});

it('lets an admin delete what a member wrote, but neither a task nor what the support agent said', async () => {
    const priyaID = service.service.accounts.find(PRIYA) ?? 0;
    // Entries are put straight into the world, so that each has just the author and message fields
    // that the case needs.
    service.world.change((change) => {
        const write = (reportActionID: string, accountID: number, fields = {}) => {
            const entry = comment(service.world, accountID, 'Hello', {reportActionID});
            addAction(service.world, change, ROOM, {...entry, message: [{...messageOf(entry), ...fields}]});
        };
        write('901', priyaID);
        // The same author as before, but with a task behind the message, which alone makes the
        // difference.
        write('902', priyaID, {taskReportID: '7'});
        write('903', VALETOR);
    });
    const remove = async (reportActionID: string) => (await ilse.send('DeleteComment', {reportActionID})).jsonCode;
    // Only the plain message of a member can go.
    expect([await remove('901'), await remove('902'), await remove('903')]).toEqual([200, 403, 403]);
});

it('tells of a task in the chat that there is, also whoever has made one up', async () => {
    const chat = '4100000000000006';
    // The client makes up the chat 903 for the assignee, not knowing that it already has one with
    // her.
    const {lodexData} = await ilse.send('CreateTask', {
        taskReportID: '901',
        parentReportID: GROUP,
        parentReportActionID: '902',
        htmlTitle: 'Sweep',
        assignee: PRIYA,
        assigneeChatReportID: '903',
        assigneeChatReportActionID: '904',
    });
    // No second chat is made under the ID that the client chose.
    expect(service.world.report('903')).toBeUndefined();
    // The entry about the task went to the existing chat instead, with the ID that the client gave
    // it.
    expect(sortedActions(service.world, chat)[0]?.reportActionID).toBe('904');
    const pointer = expect.objectContaining({preexistingReportID: chat}) as unknown;
    // The answer ties the made-up chat to the real one, so that the client can move over.
    expect(lodexData).toContainEqual(expect.objectContaining({key: 'report_903', value: pointer}));
    const jonas = await TestClient.signIn(service, JONAS);
    // The reaction is aimed at the entry in the chat of the other two. Jonas can read the task
    // through the group, but that must not let him in there.
    const reaction = {reportActionID: '904', emojiCode: JSON.stringify({name: 'smile'})};
    expect(await jonas.send('AddEmojiReaction', reaction), 'he sees the task, but not that chat').toMatchObject({jsonCode: 403});
});

it('lets nobody write in a chat that is over, nor in its threads', async () => {
    const write = async (reportActionID: string, reportID = ROOM) =>
        (await ilse.send('AddComment', {reportID, reportActionID, reportComment: 'Hello'})).jsonCode;
    const before = await write('901');
    // The thread is made while the room is still open, since nothing can be started in it later.
    await ilse.send('OpenReport', {reportID: '904', parentReportActionID: '901', emailList: ILSE});
    service.world.change((change) =>
        change.merge(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${ROOM}`, {private_isArchived: '2026-01-01'}),
    );
    // The same command worked before, so the refusals come from the room being over. The thread
    // has no such mark of its own and follows the room.
    expect([before, await write('902'), await write('903', '904')]).toEqual([200, 403, 403]);
});

// Each command writes in the announcement chat by another way: the first two through the chat with
// the assignee, the last one by naming the chat itself.
it.each([
    ['CreateTask', {taskReportID: '901', parentReportID: GROUP, parentReportActionID: '902', assignee: ILSE}],
    ['EditTaskAssignee', {taskReportID: '900', editedTaskReportActionID: '903', assignee: ILSE}],
    [
        'SplitBill',
        {reportID: ANNOUNCE, transactionID: '904', amount: '1000', currency: 'USD', splits: JSON.stringify([{email: ILSE, amount: 1000}])},
    ],
])('lets no member write through %s where only admins do', async (command, parameters) => {
    service.world.change((change) => change.merge(`report_${ANNOUNCE}`, {writeCapability: 'admins'}));
    const jonas = await TestClient.signIn(service, JONAS);
    // Gives the second row a task to reassign. It is in the group, where Jonas may write.
    await jonas.send('CreateTask', {taskReportID: '900', parentReportID: GROUP, parentReportActionID: '905', htmlTitle: 'Sweep'});
    // The entries are compared rather than the reply, so it does not matter whether a command is
    // refused as a whole or only leaves this chat alone.
    const entries = sortedActions(service.world, ANNOUNCE);
    await jonas.send(command, {...parameters, assigneeChatReportID: ANNOUNCE, assigneeChatReportActionID: '906'});
    expect(sortedActions(service.world, ANNOUNCE)).toEqual(entries);
});

it('tells whom the last message of a room names to colleagues who look for it, also where these have no name yet', async () => {
    const dora = 'dora@harborandpine.studio';
    // The new colleague is added but never signs in, so there is only a login to call them by.
    await ilse.send('AddMembersToWorkspace', {policyID: HARBOR, employees: JSON.stringify([{email: dora, role: 'user'}])});
    // Public, so that Mira, who is not of the workspace, can find it as well.
    await ilse.send('AddWorkspaceRoom', {reportID: '905', policyID: HARBOR, reportName: '#plans', visibility: 'public'});
    await ilse.send('AddComment', {reportID: '905', reportActionID: '906', reportComment: `<mention-user>@${dora}</mention-user> knows`});
    const read = async (login: string) => {
        const client = await TestClient.signIn(service, login);
        return JSON.stringify(await client.send('SearchForReports', {searchInput: 'plans'}));
    };
    // A colleague gets the login in place of the missing name.
    expect(await read(JONAS)).toContain(`"lastMessageText":"@${dora} knows"`);
    // The same message shows an outsider only that somebody is named, not who it is.
    expect(await read(MIRA)).toContain('"lastMessageText":"@Hidden knows"');
});
