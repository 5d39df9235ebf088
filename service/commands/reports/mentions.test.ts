// @vitest-environment node
import {expect, it, onTestFinished} from 'vitest';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {policyOf} from '../../books';
import {startService, type RunningService} from '../../index';
import {VISITOR_ID} from '../../store/Directory';
import {followersOf} from '../../store/reading';
import {fieldsAt, textOf} from '../../store/records';
import {TestClient} from '../../TestClient';

/**
 * Checks whom a message calls, whom its author is asked about, and what answering such a question
 * does. A call shows as lastMentionedTime in a person's own view of a report and carries the
 * created time of the message that named them. A question is one more entry in the same report,
 * whispered to the author and answered through its own ID. The cases send commands through
 * signed-in clients, then read the outcome from the service's world or from the answers the
 * clients got. The order of the commands matters, since later expectations build on marks and
 * questions left by earlier ones. Cases don't share a service, so short IDs such as 901 can be
 * used again in the next one.
 */
const {TYPE} = CONST.REPORT.ACTIONS;
const MIRA = 'mira@lumenprint.example';
const ILSES_WORKSPACE_CHAT = '4100000000000005';
const ROOM = '4100000000000002';
const CHAT_OF_TWO = '4100000000000004';
const [ILSE, NGOZI] = ['ilse@harborandpine.studio', 'ngozi@harborandpine.studio'];

/**
 * Registers the stop with the running test, so the service is shut down even when an expectation
 * fails halfway. It therefore has to be called from inside a test, not while the tests are being
 * collected.
 */
async function start() {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    return service;
}

/**
 * Reads the shared record of the report and not the view of one person, so a question whispered to
 * somebody shows up here whoever asks.
 */
const entriesOf = ({world}: RunningService, reportID: string) =>
    Object.values(fieldsAt(world.shared(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`))).map((entry) => fieldsAt(entry));

/**
 * Lets one person name another in a message of a fresh service and hands back functions to go on
 * from there. The message has the fixed ID 901, but the question that follows gets its ID from the
 * service, so `answer` has to look it up by its action name.
 */
async function mention(login: string, reportID: string, named = MIRA) {
    const service = await start();
    const {world} = service;
    const author = await TestClient.signIn(service, login);
    await author.send('AddComment', {reportID, reportActionID: '901', reportComment: `<mention-user>@${named}</mention-user>`});
    const answer = async (actionName: string, resolution: string) => {
        // An answered question stays in the report and is found again here. That is what lets a
        // case answer the same question twice and see the second answer refused.
        const reportActionID = textOf(entriesOf(service, reportID).find((entry) => entry.actionName === actionName)?.reportActionID);
        return (await author.send('ResolveActionableMentionWhisper', {reportActionID, resolution})).jsonCode;
    };
    return {
        answer,
        // Both readers look at the world when they are called, not when `mention` returns, so they
        // show the state after the answers given so far. Somebody who is no member has no entry in
        // employeeList, which gives undefined.
        readMembership: () => policyOf(world, textOf(world.report(reportID)?.policyID))?.employeeList?.[named],
        readCall: () => fieldsAt(service.record(named, `${LODEXKEYS.DARUZUZION.REPORT}${reportID}`)).lastMentionedTime,
    };
}

it('makes somebody a member whom an admin invites to submit expenses, and says so once', async () => {
    const {answer, readMembership} = await mention('ilse@harborandpine.studio', ILSES_WORKSPACE_CHAT);
    // An admin in a member's workspace chat passes `administersChat`, so `inviteToWorkspace` adds
    // the person with the role of a user and whispers a confirmation. That confirmation is the
    // second question, which knows no answer but 'done'.
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'inviteToSubmitExpense')).toBe(200);
    expect(readMembership()).toMatchObject({role: 'user'});
    expect(await answer(TYPE.ACTIONABLE_MENTION_INVITE_TO_SUBMIT_EXPENSE_CONFIRM_WHISPER, 'done')).toBe(200);
    // The first question now holds its resolution, and `answer` refuses a question that has one.
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'inviteToSubmitExpense')).not.toBe(200);
});

// The second address is there for `meetNamed`, which creates accounts for unknown logins as soon
// as the message is sent, provided that the author may invite to the chat. Without an account
// there would be nobody to ask about.
it.each([
    ['whom', MIRA],
    ['somebody new whom', 'ruth@taxes.example'],
])('lets a plain member invite to a room, where that calls %s they have named, but not to the workspace', async (_, named) => {
    const {answer, readMembership, readCall} = await mention('priya@harborandpine.studio', ROOM, named);
    // `answer` stores the resolution before it runs the outcome that refuses here. The valid
    // answer two steps further down can only succeed because a refused command leaves nothing of
    // that behind.
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'inviteToSubmitExpense')).not.toBe(200);
    expect(readMembership()).toBeUndefined();
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'invited')).toBe(200);
    // The person was not in the room when the message was written. `inviteToChat` looks up the
    // message that names them after bringing them in, and calls them to it.
    expect(readCall()).toBeDefined();
});

it('keeps the mark of an earlier mention when the newest one is edited or deleted, until that is hidden too', async () => {
    const service = await start();
    const ilse = await TestClient.signIn(service, ILSE);
    const mention = `<mention-user>@${NGOZI}</mention-user>`;
    // Keys that are whole numbers are listed in ascending order, so the messages go out as 901,
    // 902 and 903. The one in the middle names nobody and must be passed over when the mark moves
    // back.
    for (const [reportActionID, reportComment] of Object.entries({901: mention, 902: 'Hello', 903: mention})) {
        await ilse.send('AddComment', {reportID: CHAT_OF_TWO, reportActionID, reportComment});
    }
    const createdOf = (id: string) => entriesOf(service, CHAT_OF_TWO).find(({reportActionID}) => reportActionID === id)?.created;
    const readMark = () =>
        fieldsAt(service.world.view(service.service.accounts.find(NGOZI) ?? 0, `${LODEXKEYS.DARUZUZION.REPORT}${CHAT_OF_TWO}`))
            .lastMentionedTime;
    expect(readMark()).toBe(createdOf('903'));
    // The mark carries the time of 903, so `forgetMentions` looks for the newest message left that
    // names her. It passes over 902 and ends at 901.
    await ilse.send('UpdateComment', {reportActionID: '903', reportComment: 'Never mind'});
    expect(readMark()).toBe(createdOf('901'));
    // The former text no longer had her name, so the edit counts as a new mention. The mark is the
    // time at which the message was written, not that of the edit.
    await ilse.send('UpdateComment', {reportActionID: '903', reportComment: mention});
    expect(readMark()).toBe(createdOf('903'));
    await ilse.send('DeleteComment', {reportActionID: '903'});
    expect(readMark()).toBe(createdOf('901'));
    const ngozi = await TestClient.signIn(service, NGOZI);
    // From here on 901 is hidden and 903 is deleted, so no visible message names her. Taking her
    // name out of the hidden one and putting it back must not bring the mark back either.
    await ngozi.send('FlagComment', {reportActionID: '901', severity: 'bullying'});
    await ilse.send('UpdateComment', {reportActionID: '901', reportComment: 'Never mind'});
    await ilse.send('UpdateComment', {reportActionID: '901', reportComment: mention});
    expect(readMark()).toBeUndefined();
});

/**
 * Has to stand above the tables below, because their rows are evaluated while the tests are being
 * collected.
 */
const APPROVER = 'tomas@harborandpine.studio';

it.each([
    ['a room that one has left', ROOM, 'priya@harborandpine.studio', [false, false]],
    ['a room that one follows', ROOM, 'zofia@harborandpine.studio', [true, true]],
    ["a member's chat that one approves in", '4100000000000001', APPROVER, [false, true]],
    ['the trip of a member for whom one approves', '4100000000000090', APPROVER, [false, true]],
    ['a customer whose invoices one oversees', '4100000000000007', NGOZI, [false, true]],
])('calls people to %s', async (_, reportID, login, expected) => {
    const service = await start();
    const accountID = service.service.accounts.find(login) ?? 0;
    const person = await TestClient.signIn(service, login);
    await person.send('UpdateReportNotificationPreference', {reportID, notificationPreference: expected[0] ? 'daily' : 'hidden'});
    const ilse = await TestClient.signIn(service, ILSE);
    // The second message names the person by account and not by login. `findNamed` accepts such an
    // ID only if the author knows that account.
    const mentions = ['<mention-here>@here</mention-here>', `<mention-user accountID="${accountID}"/>`];
    const called: boolean[] = [];
    for (const [index, reportComment] of mentions.entries()) {
        await ilse.send('AddComment', {reportID, reportActionID: `90${index}`, reportComment});
        const {created} = entriesOf(service, reportID).find(({reportActionID}) => reportActionID === `90${index}`) ?? {};
        // Compares with the time of the message just sent. A mark left by the first message
        // therefore doesn't count as a call by the second.
        called.push(fieldsAt(service.world.view(accountID, `${LODEXKEYS.DARUZUZION.REPORT}${reportID}`)).lastMentionedTime === created);
    }
    expect(called).toEqual(expected);
});

it.each([
    ['an approver', ILSES_WORKSPACE_CHAT, APPROVER],
    ['a member of its room', ROOM, APPROVER],
    ['the other one of a chat', CHAT_OF_TWO, NGOZI],
])('calls %s to a thread that they never opened, without a question', async (_, reportID, login) => {
    const service = await start();
    const ilse = await TestClient.signIn(service, ILSE);
    await ilse.send('AddComment', {reportID, reportActionID: '901', reportComment: 'Hello'});
    // Makes a thread below message 901 with nobody but Ilse on its list, so the person named next
    // has had no part in it.
    await ilse.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: ILSE});
    await ilse.send('AddComment', {reportID: '902', reportActionID: '903', reportComment: `<mention-user>@${login}</mention-user>`});
    expect(fieldsAt(service.record(login, `${LODEXKEYS.DARUZUZION.REPORT}902`)).lastMentionedTime).toBeDefined();
    // Whoever is called is left out of the invitees, so a call and a question about the same
    // person exclude each other within one message.
    expect(entriesOf(service, '902').map(({actionName}) => actionName)).not.toContain(TYPE.ACTIONABLE_MENTION_WHISPER);
});

it('asks nobody to invite to a room in which only admins write any more', async () => {
    const service = await start();
    const [ilse, zofia] = [await TestClient.signIn(service, ILSE), await TestClient.signIn(service, 'zofia@harborandpine.studio')];
    // Has to come before the change of the write capability, since a plain member could not write
    // the message afterwards.
    await zofia.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment: 'Hello'});
    await ilse.send('UpdateReportWriteCapability', {reportID: ROOM, writeCapability: 'admins'});
    // Editing one's own message is still possible, and the name is new in it. The question fails
    // to appear because `mayInvite` also requires that the author may write in the room now.
    await zofia.send('UpdateComment', {reportActionID: '901', reportComment: `<mention-user>@${MIRA}</mention-user>`});
    expect(entriesOf(service, ROOM).map(({actionName}) => actionName)).not.toContain(TYPE.ACTIONABLE_MENTION_WHISPER);
});

it('calls a colleague to a task in a public room that names them, and nobody from outside', async () => {
    const service = await start();
    const ilse = await TestClient.signIn(service, ILSE);
    await ilse.send('UpdateRoomVisibility', {reportID: ROOM, visibility: 'public'});
    await ilse.send('CreateTask', {taskReportID: '901', parentReportID: ROOM, parentReportActionID: '902', htmlTitle: 'Sweep'});
    const reportComment = [NGOZI, MIRA].map((login) => `<mention-user>@${login}</mention-user>`).join(' ');
    await ilse.send('AddComment', {reportID: '901', reportActionID: '903', reportComment});
    // Asks whether the account can see the task at all, which is more than a missing mark would
    // tell. That the room is public does not open the task to somebody from outside who is named
    // in it.
    const isCalled = (login: string) => service.world.canSee(service.service.accounts.find(login) ?? 0, 'report_901');
    expect([NGOZI, MIRA].map(isCalled)).toEqual([true, false]);
});

it('names whoever is not in a room in the question about them, also to an author who has never met them', async () => {
    const service = await start();
    const lena = await TestClient.signIn(service, 'lena@harborandpine.studio');
    // Finds or creates both accounts beforehand, so that their IDs are known for the expectation
    // below. The second one is created with nothing but a login, and so it is the login that
    // describes it later.
    const [miraID, namelessID] = [MIRA, 'nameless@client.example'].map((login) => {
        const {accounts, world} = service.service;
        return accounts.find(login) ?? world.change((change) => accounts.create(change, login)).result;
    });
    const reportComment = '<mention-user>@mira@lumenprint.example</mention-user> <mention-user>@nameless@client.example</mention-user>';
    // The details have to arrive in three ways: with the answer to the message itself, with the
    // next start of the app, and when the room is opened again.
    const asked = await lena.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment});
    const inNextInbox = await lena.send('OpenApp');
    const onNextDevice = await lena.send('OpenReport', {reportID: ROOM});
    for (const {lodexData} of [asked, inNextInbox, onNextDevice]) {
        const people = lodexData.filter(({key}) => key === LODEXKEYS.PERSONAL_DETAILS_LIST).map(({value}) => value);
        // One answer can hold several updates of the personal details. They are laid over each
        // other, the later ones winning, before both people are looked up.
        expect(Object.assign({}, ...people)).toMatchObject({
            [`${miraID}`]: {displayName: 'Mira Solberg'},
            [`${namelessID}`]: {login: 'nameless@client.example'},
        });
    }
});

it('calls somebody whose address has an apostrophe, and tells it to no visitor', async () => {
    const service = await start();
    const ilse = await TestClient.signIn(service, ILSE);
    const login = "o'hara@client.example";
    // Brings the person into the room first, so that naming them leads to a call and not to a
    // question.
    await ilse.send('InviteToRoom', {reportID: ROOM, inviteeEmails: login});
    await ilse.send('UpdateRoomVisibility', {reportID: ROOM, visibility: 'public'});
    // The address arrives with its apostrophe escaped, as `&#x27;`. `loginsIn` has to unescape it
    // before the account can be found.
    await ilse.send('AddComment', {
        reportID: ROOM,
        reportActionID: '901',
        reportComment: `<mention-user>@o&#x27;hara@client.example</mention-user>`,
    });
    expect(fieldsAt(service.record(login, `${LODEXKEYS.DARUZUZION.REPORT}${ROOM}`)).lastMentionedTime).toBeDefined();
    // Searches for the part after the apostrophe, which reads the same whether the address is
    // escaped or not. Searching for the whole login would miss the escaped form.
    expect(JSON.stringify(service.world.view(VISITOR_ID, `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${ROOM}`))).not.toContain('hara@');
});

it('shows a question to whoever is asked only, and never as the last message of the room', async () => {
    const service = await start();
    const [ilse, zofia] = [await TestClient.signIn(service, ILSE), await TestClient.signIn(service, 'zofia@harborandpine.studio')];
    // Taken before anything is written, so the updates fetched from this point on cover the
    // message, the question and its answer.
    const {lastUpdateID} = await zofia.send('OpenApp');
    await ilse.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment: `<mention-user>@${MIRA}</mention-user>`});
    await ilse.send('AddComment', {reportID: ROOM, reportActionID: '902', reportComment: 'Hello'});
    const question = textOf(
        entriesOf(service, ROOM).find(({actionName}) => actionName === TYPE.ACTIONABLE_MENTION_WHISPER)?.reportActionID,
    );
    // Once 902 is gone, the question is newer than the message that led to it. The last message
    // must still fall back to the one that names Mira.
    await ilse.send('DeleteComment', {reportActionID: '902'});
    expect(textOf(service.world.report(ROOM)?.lastMessageText)).toContain(MIRA);
    // Answering changes the entry of the question, which is one more update that must not reach
    // the other member.
    await ilse.send('ResolveActionableMentionWhisper', {reportActionID: question, resolution: 'nothing'});
    // Collects what a client can learn in four ways: missed updates, the inbox, the room, and a
    // thread opened on the question itself. The question's ID must not occur in the answers. Ilse
    // gets true from the same search, which shows that it does find the ID where it is present.
    const heard = async (client: TestClient) =>
        JSON.stringify([
            await client.send('GetMissingLodexMessages', {updateIDFrom: Number(lastUpdateID)}),
            await client.send('OpenApp'),
            await client.send('OpenReport', {reportID: ROOM}),
            await client.send('OpenReport', {reportID: '903', parentReportActionID: question, emailList: ILSE}),
        ]).includes(question);
    expect([await heard(zofia), await heard(ilse)]).toEqual([false, true]);
});

it('asks no more about people who have come in and rooms that have been made without an answer', async () => {
    const service = await start();
    const ilse = await TestClient.signIn(service, ILSE);
    const workspaceID = textOf(service.world.report(ROOM)?.policyID);
    const named = [MIRA, 'ruth@taxes.example', NGOZI].map((login) => `<mention-user>@${login}</mention-user>`).join(' ');
    // The second name gets no question, because NEW_ROOM_NAME wants a small letter after any
    // digits and hyphens. '#4711' has none and is more likely the number of an order.
    const reportComment = `${named} <mention-report>#crit</mention-report> <mention-report>#4711</mention-report>`;
    // The same text is sent twice as two messages. Neither is an edit of the other, so both ask
    // their own questions.
    for (const reportActionID of ['901', '902']) {
        await ilse.send('AddComment', {reportID: ROOM, reportActionID, reportComment});
    }
    await ilse.send('AddComment', {
        reportID: ILSES_WORKSPACE_CHAT,
        reportActionID: '903',
        reportComment: '<mention-report>#crit</mention-report>',
    });
    // Lists the questions still open: a question about a room as its name, one about people as the
    // number of those not yet in. A message asks about people first, so the two messages give 3,
    // '#crit', 3, '#crit'.
    const readQuestions = (reportID = ROOM) =>
        entriesOf(service, reportID)
            .filter(
                ({actionName}) => actionName === TYPE.ACTIONABLE_MENTION_WHISPER || actionName === TYPE.ACTIONABLE_REPORT_MENTION_WHISPER,
            )
            .map(({originalMessage}) => fieldsAt(originalMessage))
            .filter(({resolution}) => !resolution)
            .map(({inviteeAccountIDs, roomName}) => roomName ?? [inviteeAccountIDs].flat().length);
    expect(readQuestions()).toEqual([3, '#crit', 3, '#crit']);
    const ngozi = await TestClient.signIn(service, NGOZI);
    // Opening the room brings Ngozi in, which takes her out of both questions about people. The
    // counts fall from 3 to 2, and the questions about the room stay.
    await ngozi.send('OpenReport', {reportID: ROOM});
    await ngozi.send('AddComment', {reportID: ROOM, reportActionID: '905', reportComment: '<mention-report>#crit</mention-report>?'});
    expect(readQuestions()).toEqual([2, '#crit', 2, '#crit', '#crit']);
    expect(readQuestions(ILSES_WORKSPACE_CHAT)).toEqual(['#crit']);
    // Inviting Mira by another command counts as well, so only the third person is left in both
    // questions.
    await ilse.send('InviteToRoom', {reportID: ROOM, inviteeEmails: JSON.stringify([MIRA])});
    expect(readQuestions()).toEqual([1, '#crit', 1, '#crit', '#crit']);
    // Making the room settles the questions that Ilse was asked about it, in this room and in her
    // workspace chat too.
    await ilse.send('AddWorkspaceRoom', {reportID: '904', policyID: workspaceID, reportName: '#crit', visibility: 'private'});
    // Ngozi does not hear of a private room
    expect(readQuestions()).toEqual([1, 1, '#crit']);
    expect(readQuestions(ILSES_WORKSPACE_CHAT)).toEqual([]);
    const [{reportActionID} = {reportActionID: ''}] = entriesOf(service, ROOM).filter(
        ({actionName}) => actionName === TYPE.ACTIONABLE_MENTION_WHISPER,
    );
    // Answering one question brings in the last person who was missing. The other question about
    // people then has nobody left and disappears with it, so just Ngozi's question about the room
    // remains.
    await ilse.send('ResolveActionableMentionWhisper', {reportActionID: textOf(reportActionID), resolution: 'invited'});
    expect(readQuestions()).toEqual(['#crit']);
});

it.each([
    ['brings whoever wants to create a room into the one', 'restricted', true],
    ['tells nothing of a private room', 'private', false],
])('%s that a colleague has made since, elsewhere', async (_, visibility, isOpen) => {
    const service = await start();
    const [ilse, jonas] = [await TestClient.signIn(service, ILSE), await TestClient.signIn(service, 'jonas@harborandpine.studio')];
    const reportComment = '<mention-report>#crit</mention-report>';
    await ilse.send('AddComment', {reportID: ILSES_WORKSPACE_CHAT, reportActionID: '901', reportComment});
    const policyID = textOf(service.world.report(ILSES_WORKSPACE_CHAT)?.policyID);
    // Jonas makes the room after Ilse was asked, and she is not in it. Her question is still there
    // to be answered.
    await jonas.send('AddWorkspaceRoom', {reportID: '902', policyID, reportName: '#crit', visibility});
    const question = entriesOf(service, ILSES_WORKSPACE_CHAT).find(({actionName}) => actionName === TYPE.ACTIONABLE_REPORT_MENTION_WHISPER);
    const answer = {reportActionID: textOf(question?.reportActionID), resolution: 'created'};
    // `createRoom` finds the room under that name and makes no second one. If Ilse may read it she
    // is brought in; a private one makes the command fail with the same refusal as any other,
    // which doesn't say that it exists.
    const {jsonCode} = await ilse.send('ResolveActionableReportMentionWhisper', answer);
    // Two followers are Jonas and Ilse, one is Jonas alone.
    expect([jsonCode === 200, followersOf(service.world.report('902') ?? {}).length]).toEqual([isOpen, isOpen ? 2 : 1]);
});
