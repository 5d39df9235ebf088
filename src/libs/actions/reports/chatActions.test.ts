// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {generateAccountID, personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getReportActionMessage, isActionableMentionWhisper, isActionableReportMentionWhisper} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getAllReports, getChatByParticipants, getCurrentUserAccountID, getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getService, loginOf, startSignedInClient, switchPerson, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {
    addActions,
    deleteReportComment,
    flagComment,
    navigateToAndOpenChildReport,
    navigateToAndOpenReport,
    openReport,
    searchInServer,
    toggleEmojiReaction,
    updateDescription,
    updateGroupChatMemberRoles,
    updatePolicyRoomName,
    updateRoomVisibility,
} from './ReportChatActions';
import {resolveActionableMentionWhisper, resolveActionableReportMentionWhisper} from './ReportChatActions/messages/whispers';
import {completeTask, createTask, deleteTask, setAssigneeValue, setNewTaskTitle, startTask} from './Task';

/**
 * Runs chat actions of a signed-in client against a test service and checks what the client's
 * store holds afterwards. One table of actions goes to testWholeActions; the tests below it cover
 * refusals, offline work, mentions and tasks. A step usually calls an action, waits with
 * untilAnswered or, while offline, untilShown, and then reads the store again through the small
 * finders. The store, the service and the signed-in person are shared and carried from one test to
 * the next, so the order matters: a later search needs the room name '#journeys' that the table
 * sets, and each switchPerson holds until the next one.
 */
const ROOM = '4100000000000002';
const GROUP = '8800';
const FIRE = {name: 'fire', code: '🔥'};

// Vitest calls a function returned from beforeAll once the tests are over, so returning stop is
// what shuts the service down; no afterAll is needed.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * The return type never lets callers write "?? missing()" and go on with a value that cannot be
 * undefined. A failed lookup then stops the test at the lookup itself.
 */
function missing(): never {
    throw new Error('The record is not in the store');
}

const idOf = (name: string) => personalDetailsForLogin(loginOf(name))?.accountID ?? 0;
/**
 * Searches the room's actions in the store at the moment of the call and gives the first match. An
 * entry kept in a variable is therefore a snapshot; call again after an action to see its effect.
 */
const findEntry = (matches: (action: ReportAction) => boolean) => Object.values(getAllReportActions(ROOM)).find(matches) ?? missing();
/**
 * The first comment in the room by somebody other than the person signed in now, so the result can
 * change after switchPerson.
 */
const getMessage = () => findEntry((action) => action.actionName === 'ADDCOMMENT' && action.actorAccountID !== getCurrentUserAccountID());
const findReply = (reportID: string | undefined) =>
    Object.values(getAllReportActions(reportID)).find(({actionName}) => actionName === 'ADDCOMMENT') ?? missing();
/**
 * The same call both adds and takes back the reaction. The reactions are read from the cache on
 * each run, so a second run sees what the first one left.
 */
const react = () => toggleEmojiReaction(ROOM, getMessage(), FIRE, Lodex.getCached(`reportActionsReactions_${getMessage().reportActionID}`));

// The order of these entries counts. Taking the reaction back needs the reaction before it, and
// deleting a reply needs the two levels of threads that the reply entry builds.
testWholeActions([
    {name: 'a reaction', prepare: () => openReport(ROOM), run: react},
    {name: 'a reaction taken back', run: react},
    {
        name: 'a flag',
        run: () => flagComment(getMessage(), 'bullying', getReport(ROOM) ?? missing()),
        shows: () => expect(getReportActionMessage(getMessage())?.moderationDecision?.decision).toBe('pendingHide'),
    },
    {
        name: 'a role in a group',
        // Opens the group under the fixed ID GROUP with Priya and Tomas in it, so that the role
        // change has a known report and a member to work on.
        prepare: () => navigateToAndOpenReport([loginOf('priya'), loginOf('tomas')], false, 'Three', '', undefined, GROUP, true),
        run: () => updateGroupChatMemberRoles(GROUP, [idOf('priya')], 'admin'),
    },
    {
        name: 'a reply to a reply',
        // Builds room message, thread, reply 'First', and a thread on that reply. Each wait lets
        // the step before it settle, because the next one reads childReportID from the stored
        // message or looks the reply up in the store.
        prepare: async () => {
            navigateToAndOpenChildReport(undefined, getMessage(), ROOM);
            await untilAnswered();
            await addActions(getMessage().childReportID, undefined, CONST.DEFAULT_TIME_ZONE, 'First');
            await untilAnswered();
            navigateToAndOpenChildReport(undefined, findReply(getMessage().childReportID), getMessage().childReportID);
        },
        run: () => addActions(findReply(getMessage().childReportID).childReportID, undefined, CONST.DEFAULT_TIME_ZONE, 'Second'),
        // The count sits on the message in the room and takes in both levels: 'First' in its
        // thread and 'Second' in the thread below 'First' make 2.
        shows: () => expect(getMessage().childVisibleActionCount).toBe(2),
        ignore: ['/lastReadTime', /^reportActions_.*\/reportID$/],
    },
    {
        name: 'a reply deleted',
        run: () => {
            // Goes down two levels: the reply in the message's thread gives childReportID, and the
            // comment found in that report is the one deleted. 'First' stays, which is why the
            // count on the room's message falls from 2 to 1 and not to 0.
            const {childReportID} = findReply(getMessage().childReportID);
            deleteReportComment(childReportID, findReply(childReportID));
        },
        accepted: () => expect(getMessage().childVisibleActionCount).toBe(1),
    },
    {name: "a room's name", run: () => updatePolicyRoomName(getReport(ROOM) ?? missing(), '#journeys')},
    {name: 'who finds a room', run: () => updateRoomVisibility(ROOM, getReport(ROOM)?.visibility, 'public')},
    {name: "a room's description", run: () => updateDescription(ROOM, '', 'Where *to*?')},
]);

test('an error goes from a message once the same is tried again', async () => {
    for (const run of [react, () => flagComment(getMessage(), 'spam', getReport(ROOM) ?? missing())]) {
        // The fault is used up by one request, so the first run is refused and the identical
        // second run gets through.
        getService().faults.fail({jsonCode: 403}, {times: 1});
        run();
        await untilAnswered();
        expect(Object.keys(getMessage().errors ?? {})).toHaveLength(1);
        run();
        await untilAnswered();
        // A cleared message keeps an empty errors object here; undefined would not equal {}.
        expect(getMessage().errors).toEqual({});
    }
});

test('a colleague finds a room that they are not in, and an admin takes down what somebody wrote there', async () => {
    // Must be read before the switch: the next person's store does not hold the room, as the check
    // after the switch shows.
    const policyID = getReport(ROOM)?.policyID ?? '';
    await switchPerson('ngozi');
    expect(getReport(ROOM)).toBeUndefined();
    // Finds the room by the name given to it in the table above, so this test cannot run without
    // that entry.
    searchInServer('journeys', policyID);
    await untilAnswered();
    expect(getReport(ROOM)?.reportName).toBe('#journeys');
    openReport(ROOM);
    await untilAnswered();
    await addActions(ROOM, ROOM, CONST.DEFAULT_TIME_ZONE, 'Hello all');
    await untilAnswered();
    await switchPerson('ilse');
    openReport(ROOM);
    await untilAnswered();
    const own = findEntry((action) => action.actorAccountID === idOf('ngozi'));
    deleteReportComment(ROOM, own);
    await untilAnswered();
    // Looked up again by ID because own was taken before the deletion. The entry is still in the
    // store, but with an empty html and no errors.
    const deleted = findEntry(({reportActionID}) => reportActionID === own.reportActionID);
    expect([getReportActionMessage(deleted)?.html, deleted.errors]).toEqual(['', undefined]);
});

test('a mention marks the chat for a member, and asks about an outsider and a room that is not there', async () => {
    await addActions(ROOM, ROOM, CONST.DEFAULT_TIME_ZONE, `@${loginOf('tomas')} @${loginOf('astrid')} see #night-trains`);
    await untilAnswered();
    // The service's answer to the message must have brought both whispers by now; findEntry throws
    // if either is absent.
    resolveActionableMentionWhisper(ROOM, findEntry(isActionableMentionWhisper), 'invited');
    resolveActionableReportMentionWhisper(ROOM, findEntry(isActionableReportMentionWhisper), 'created');
    await untilAnswered();
    expect(getReport(ROOM)?.participants).toHaveProperty(String(idOf('astrid')));
    expect(Object.values(getAllReports()).map((report) => report?.reportName)).toContain('#night-trains');
    // Kept before the switch to Tomas, since its created time is what his lastMentionedTime is
    // compared with and the entry itself is deleted later. The check on actionName leaves out
    // entries of other kinds that may carry the room's name.
    const mention = findEntry(
        (action) => action.actionName === 'ADDCOMMENT' && !!getReportActionMessage(action)?.html?.includes('night-trains'),
    );
    await switchPerson('tomas');
    expect(getReport(ROOM)?.lastMentionedTime).toBe(mention.created);
    await switchPerson('ilse');
    deleteReportComment(ROOM, mention);
    await untilAnswered();
    await switchPerson('tomas');
    expect(getReport(ROOM)?.lastMentionedTime).toBeUndefined();
});

test('a thread on a message that is refused stays, with the reply in it', async () => {
    await setIsOffline(true);
    await addActions(ROOM, ROOM, CONST.DEFAULT_TIME_ZONE, 'Never sent');
    const head = findEntry((action) => !!getReportActionMessage(action)?.html?.includes('Never sent'));
    navigateToAndOpenChildReport(undefined, head, ROOM);
    // Offline there is no answer to wait for, only the local change. The thread's ID is then read
    // from the stored message, as head was taken before the thread was opened.
    await untilShown();
    const threadID = getAllReportActions(ROOM)[head.reportActionID]?.childReportID;
    await addActions(threadID, undefined, CONST.DEFAULT_TIME_ZONE, 'Below it');
    // Set while still offline, so that it is in place when the queued requests go out. It refuses
    // a single AddComment, yet both the thread and the reply in it must end up with errors.
    getService().faults.fail({jsonCode: 403}, {command: 'AddComment', times: 1});
    await setIsOffline(false);
    await untilAnswered();
    expect(Object.keys(getReport(threadID)?.errorFields ?? {})).toEqual(['createChat']);
    expect(findReply(threadID).errors).toBeDefined();
});

/**
 * Fills the draft under the key 'task' step by step, then creates the task from it and waits for
 * the answer. The result is found by its title alone, so each title must be used once in this
 * store.
 */
async function assign(title: string, login: string, accountID: number, chatID?: string) {
    startTask(chatID);
    setNewTaskTitle(title);
    setAssigneeValue({accountID, login}, chatID);
    await untilAnswered();
    createTask(Lodex.getCached('task') ?? {});
    await untilAnswered();
    return Object.values(getAllReports()).find((report) => report?.reportName === title) ?? missing();
}

test('a task for a new address leaves neither its draft nor a made-up account', async () => {
    const login = 'new@elsewhere.example';
    const task = await assign('Say hello', login, generateAccountID(login));
    // Asked for again by login, because the task was created with a generated ID and the service
    // gives the account a different one.
    const accountID = personalDetailsForLogin(login)?.accountID ?? 0;
    expect(accountID).not.toBe(generateAccountID(login));
    expect(getChatByParticipants([accountID, getCurrentUserAccountID() ?? 0])?.reportID).toBe(task.parentReportID);
    expect(Lodex.getCached('task')).toBeUndefined();
});

test('a task that is refused, and its deletion with it, still says why', async () => {
    await setIsOffline(true);
    startTask(ROOM);
    setNewTaskTitle('Sweep');
    await untilShown();
    createTask(Lodex.getCached('task') ?? {});
    await untilShown();
    const task = Object.values(getAllReports()).find((report) => report?.reportName === 'Sweep') ?? missing();
    // The task is deleted while its creation is still queued, so both requests meet the fault once
    // the client is online.
    deleteTask(task);
    // Without a limit or a command this refuses requests until stop is called; left running, it
    // would break the next test.
    const stop = getService().faults.fail({jsonCode: 403});
    await setIsOffline(false);
    await untilAnswered();
    stop();
    // The entry must show the failed creation, with 'add' still pending and the errors kept, and
    // not vanish with the deletion.
    expect(findEntry(({childReportID}) => childReportID === task.reportID)).toMatchObject({
        pendingAction: 'add',
        errors: expect.any(Object) as object,
    });
});

test('a chat waits for somebody until the last of their tasks is done', async () => {
    // The awaits in the list run one after the other, so the two drafts do not mix. Tomas is still
    // the person signed in, so the flag read below is his.
    const tasks = [await assign('One', loginOf('tomas'), idOf('tomas'), ROOM), await assign('Two', loginOf('tomas'), idOf('tomas'), ROOM)];
    const flags = [];
    for (const task of tasks) {
        completeTask(task);
        await untilAnswered();
        flags.push(getReport(ROOM)?.hasOutstandingChildTask);
    }
    // After 'One' is done 'Two' is still open, which gives true; after 'Two' nothing is left,
    // which gives false.
    expect(flags).toEqual([true, false]);
});
