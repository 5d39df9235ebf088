// @vitest-environment node
import {afterAll, assert, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import Navigation from '@src/libs/Navigation/Navigation';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {getAllReportActions, getAllReports, getReport, isCompletedTaskReport, isUnread} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {RunningService} from '../../../../../service';
import {TestClient} from '../../../../../service/TestClient';
import {dismissRefusedRecords} from '../../../../../tests/dismissRefusedRecords';
import {ILSE, startSignedInClient, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {completeTask, createTask, deleteTask, editTask, editTaskAssignee, getAssigneeChat, reopenTask, setAssigneeValue} from '.';

/**
 * The chat most tasks here are shared into. previewOf looks only in this one, so a task made
 * elsewhere has no preview through it.
 */
const ROOM = '4100000000000002';
const PRIYA = {accountID: 5107, login: 'priya@harborandpine.studio', displayName: 'Priya Raman'};
const TOMAS = {accountID: 5103, login: 'tomas@harborandpine.studio'};
/**
 * The chat between Ilse and Priya that getAssigneeChat is expected to find. Tasks shared into ROOM
 * but assigned to Priya are told of here.
 */
const PRIYAS_CHAT = '4100000000000006';

let service: RunningService;
// One service and one signed-in client serve all the tests, so reports pile up from test to test.
// The actions also navigate, which is replaced because no screens are mounted here.
beforeAll(async () => {
    vi.spyOn(Navigation, 'navigate').mockReturnValue();
    vi.spyOn(Navigation, 'dismissModal').mockReturnValue();
    vi.spyOn(Navigation, 'dismissModalWithReport').mockReturnValue();
    service = await startSignedInClient();
});
afterAll(() => service.stop());
// A test may end offline with a change still queued, as the one about a new assignee does. Going
// online and draining the queue keeps that change from mixing with the next test's requests and
// faults.
beforeEach(async () => {
    await setIsOffline(false);
    await waitForIdle();
});

/**
 * Takes the first task with exactly this stored title, so every test needs titles of its own. The
 * stored title is HTML: after an edit to "Plan the *long* trip" it is found only with the strong
 * tags. The assert also narrows the type for callers.
 */
const findTask = (title: string) => {
    const task = Object.values(getAllReports()).find((report) => report?.type === 'task' && report.reportName === title);
    assert(task);
    return task;
};
/**
 * Looks the report up again by its ID, since the object a test got from create is a picture of the
 * task at that time.
 */
const read = ({reportID}: Report) => getReport(reportID);
const previewOf = (task: Report) => getAllReportActions(ROOM)[task.parentReportActionID ?? ''];

/**
 * The fields are spread last, so they can replace the share destination, as the task "Mop" does.
 * The task is looked up only once the queue is empty, so what comes back has been through the
 * service.
 */
async function create(title: string, fields: object = {}) {
    createTask({title, shareDestination: ROOM, ...fields});
    await waitForIdle();
    return findTask(title);
}

test('a task stands in its chat, waits for its assignee and is ticked off there too', async () => {
    const task = await create('Water the plants', {assignee: ILSE.login, assigneeAccountID: ILSE.accountID});
    expect(task.pendingFields?.createChat).toBeUndefined();
    expect(previewOf(task)).toMatchObject({childReportID: task.reportID, childStateNum: 0});
    expect(getReport(ROOM)?.hasOutstandingChildTask).toBe(true);

    // Offline, no answer can help: the task, its preview and the room's flag must all change from
    // the optimistic data alone.
    await setIsOffline(true);
    completeTask(task);
    await vi.waitFor(() => expect(isCompletedTaskReport(read(task))).toBe(true));
    expect(previewOf(task)?.childStatusNum).toBe(3);
    expect(getReport(ROOM)?.hasOutstandingChildTask).toBe(false);
    // The same state has to hold once the service has answered.
    await setIsOffline(false);
    await waitForIdle();
    expect(isCompletedTaskReport(read(task))).toBe(true);

    // The task is looked up again so that reopenTask gets the completed record, not the open one
    // from the start of the test.
    reopenTask(findTask('Water the plants'), ILSE.accountID);
    await waitForIdle();
    expect(isCompletedTaskReport(read(task))).toBe(false);
    expect(getReport(ROOM)?.hasOutstandingChildTask).toBe(true);
});

test('a refused change puts the old title, assignee and state back and says so in the task', async () => {
    const task = await create('Order lamps');
    // The fault hits one request of this command and is then used up, so later requests get
    // through.
    service.faults.fail({jsonCode: 403}, {command: 'EditTask', times: 1});
    editTask(task, {title: 'Order *desks*'});
    await waitForIdle();
    service.faults.fail({jsonCode: 403}, {command: 'EditTaskAssignee', times: 1});
    editTaskAssignee(task, PRIYA.login, PRIYA.accountID, getAssigneeChat(PRIYA));
    await waitForIdle();
    // Both errors are expected together: the refused assignee must not wipe out the error that the
    // refused title left before it.
    expect(read(task)).toMatchObject({
        reportName: 'Order lamps',
        managerID: task.managerID,
        errorFields: {reportName: expect.any(Object), managerID: expect.any(Object)},
    });
    // Two refusals in a row show that the second error replaces the first one: the count of
    // entries with errors stays at one in both rounds.
    service.faults.fail({jsonCode: 403}, {command: 'CompleteTask', times: 2});
    for (let attempt = 1; attempt <= 2; attempt += 1) {
        completeTask(task);
        await waitForIdle();
        expect(isCompletedTaskReport(read(task))).toBe(false);
        expect(Object.values(getAllReportActions(task.reportID)).filter(({errors}) => errors)).toHaveLength(1);
    }
    // Putting the errors away removes the entry that carried them, which leaves the task with
    // nothing but its beginning.
    await dismissRefusedRecords();
    expect(Object.values(getAllReportActions(task.reportID)).map(({actionName}) => actionName)).toEqual(['CREATED']);
});

test('an edit keeps what it does not name, and an emptied description is gone', async () => {
    const task = await create('Plan the trip', {description: 'By *train*'});
    // Only the title is named, so the description must come through as it was stored, already
    // turned from Markdown into HTML.
    editTask(task, {title: 'Plan the *long* trip'});
    await waitForIdle();
    expect(read(task)).toMatchObject({reportName: 'Plan the <strong>long</strong> trip', description: 'By <strong>train</strong>'});
    await setIsOffline(true);
    editTask(findTask('Plan the <strong>long</strong> trip'), {description: ''});
    // Waiting for the pending mark makes sure that the change was stored while offline, before the
    // connection returns.
    await vi.waitFor(() => expect(read(task)?.pendingFields?.description).toBe('update'));
    await setIsOffline(false);
    await waitForIdle();
    // A description that is missing and one that is empty both count as gone.
    expect(read(task)?.description ?? '').toBe('');
});

test('a title that was changed offline leaves the description that somebody else has written meanwhile', async () => {
    const task = await create('Book the hall', {description: 'For ten'});
    await setIsOffline(true);
    editTask(task, {title: 'Book the big hall'});
    // Changes the service's own data while the client is offline and still holds "For ten". If the
    // queued edit sent the description along with the title, "For fifty" would be overwritten.
    service.world.change((change) => change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${task.reportID}`, {description: 'For fifty'}));
    await setIsOffline(false);
    await waitForIdle();
    const changed = {reportName: 'Book the big hall', description: 'For fifty'};
    expect(service.world.report(task.reportID)).toMatchObject(changed);
    // The client may learn of the other person's change a little after its queue is empty, hence
    // the wait.
    await vi.waitFor(() => expect(read(task)).toMatchObject(changed));
});

test('a new assignee hears of the task in the chat between the two', async () => {
    const task = await create('Print the badges');
    editTaskAssignee(task, PRIYA.login, PRIYA.accountID, getAssigneeChat(PRIYA));
    await waitForIdle();
    expect(read(task)).toMatchObject({managerID: PRIYA.accountID});
    // Matching by the task's ID leaves out whatever else is said in that chat, so the count shows
    // that Priya is told exactly once.
    const told = Object.values(getAllReportActions(PRIYAS_CHAT)).filter(({childReportID}) => childReportID === task.reportID);
    expect(told).toHaveLength(1);

    await setIsOffline(true);
    // An empty login takes the assignee away. The note about it is looked for in the task itself,
    // and offline, so it is the optimistic one.
    editTaskAssignee(task, '');
    await vi.waitFor(() => expect(JSON.stringify(getAllReportActions(task.reportID))).toContain('"assigned to nobody"'));
});

test('no chat is left with a new assignee if the service refuses them', async () => {
    const task = await create('Sweep the yard');
    // Noted after the task exists, so that a chat begun for Tomas would be the only difference.
    const chats = Object.keys(getAllReports());
    service.faults.fail({jsonCode: 403}, {command: 'EditTaskAssignee', times: 1});
    editTaskAssignee(task, TOMAS.login, TOMAS.accountID, getAssigneeChat(TOMAS));
    await waitForIdle();
    expect(Object.keys(getAllReports())).toEqual(chats);
});

test('a refused task that begins a chat stays there until its error is put away', async () => {
    const chats = Object.keys(getAllReports());
    // Choosing Tomas fills in the draft, whose share destination becomes a new chat with him. The
    // draft is kept in a variable because the second task below needs that chat's ID too.
    setAssigneeValue(TOMAS);
    await untilShown();
    const draft = Lodex.getCached(LODEXKEYS.TASK);
    service.faults.fail({jsonCode: 403}, {command: 'CreateTask', times: 1});
    createTask({...draft, title: 'Wash the car'});
    // The chat opens in this very turn, and must not ask the service for itself
    expect(getReport(draft?.shareDestination)).toMatchObject({
        pendingFields: {createChat: 'add'},
        participants: {[ILSE.accountID]: {notificationPreference: 'always'}},
    });
    await waitForIdle();
    const entries = Object.values(getAllReportActions(draft?.shareDestination));
    // The chat is the task's parent here, so the refusal keeps it: its beginning is without error,
    // and the task's entry carries one.
    expect(entries.map(({actionName, errors}) => [actionName, !!errors])).toEqual([
        ['CREATED', false],
        ['ADDCOMMENT', true],
    ]);
    // Another refused task for the same person leaves it there
    service.faults.fail({jsonCode: 403}, {command: 'CreateTask', times: 1});
    // Now the task belongs to ROOM and the chat with Tomas would only tell of it. Its beginning is
    // known from the first attempt, so it is reused and the chat is not removed.
    createTask({...draft, shareDestination: ROOM, assigneeChatReport: getAssigneeChat(TOMAS), title: 'Book the ferry'});
    await waitForIdle();
    // Still two entries: the note about the second task is gone again, and the first task's error
    // remains.
    expect(Object.values(getAllReportActions(draft?.shareDestination)).map(({errors}) => !!errors)).toEqual([false, true]);
    await dismissRefusedRecords();
    // With the errors put away, the chat that was begun for the refused task goes as well.
    expect(Object.keys(getAllReports())).toEqual(chats);
});

test('a refused deletion gives the task back, and says so in its chat', async () => {
    const task = await create('Sort the keys');
    service.faults.fail({jsonCode: 403}, {command: 'CancelTask', times: 1});
    deleteTask(task);
    await waitForIdle();
    expect(previewOf(task)).toMatchObject({errors: expect.any(Object), message: [{text: expect.stringContaining('Sort the keys')}]});
    expect(read(task)?.isDeletedParentAction).toBeFalsy();
    await dismissRefusedRecords();
    expect(previewOf(task)?.errors).toBeUndefined();
});

test('a chat that only tells of a task in another one does not wait for its assignee', async () => {
    const priya = await TestClient.signIn(service, PRIYA.login);
    // Priya's own client makes a task for Ilse in ROOM, with entry 903 in their common chat
    // telling of it.
    await priya.send('CreateTask', {
        taskReportID: '901',
        parentReportID: ROOM,
        parentReportActionID: '902',
        htmlTitle: 'Sweep',
        assignee: ILSE.login,
        assigneeChatReportID: PRIYAS_CHAT,
        assigneeChatReportActionID: '903',
    });
    // Asks for everything after the last update applied here, which brings in what Priya has just
    // done.
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
    expect(getAllReportActions(PRIYAS_CHAT)['903']?.childReportID).toBe('901');
    // A task for Priya is made in this chat and deleted again, which leaves 903 as the entry that
    // could still wrongly turn the flag on.
    deleteTask(await create('Mop', {assignee: PRIYA.login, assigneeAccountID: PRIYA.accountID, shareDestination: PRIYAS_CHAT}));
    await untilAnswered();
    expect(getReport(PRIYAS_CHAT)?.hasOutstandingChildTask).toBeFalsy();
});

test('what the assignee has asked stays unread where they are told of a task in another chat', async () => {
    const priya = await TestClient.signIn(service, PRIYA.login);
    await priya.send('AddComment', {reportID: PRIYAS_CHAT, reportActionID: '904', reportComment: 'Can you call me?'});
    await fetchPendingUpdates();
    // Offline first, so that the unread state is checked against the optimistic data before the
    // service has a say.
    await setIsOffline(true);
    const assignee = {assignee: PRIYA.login, assigneeAccountID: PRIYA.accountID, assigneeChatReport: getAssigneeChat(PRIYA)};
    createTask({title: 'Dust', shareDestination: ROOM, ...assignee});
    await untilShown();
    // The note about the task is newer than Priya's question. Had the read time moved along with
    // it, her question would count as read.
    expect(isUnread(getReport(PRIYAS_CHAT))).toBe(true);
    await setIsOffline(false);
    await untilAnswered();
    expect(isUnread(getReport(PRIYAS_CHAT))).toBe(true);
});

test('a deleted task leaves its chat and the inbox', async () => {
    const task = await create('Cancel the order');
    // A function, because the preference is read both before and after the service answers.
    const readPreference = () => read(task)?.participants?.[ILSE.accountID]?.notificationPreference;
    await setIsOffline(true);
    deleteTask(task);
    await vi.waitFor(() => expect(readPreference()).toBe('hidden'));
    await setIsOffline(false);
    await waitForIdle();
    expect(read(task)?.isDeletedParentAction).toBe(true);
    expect(readPreference()).toBe('hidden');
    // Searching the whole message as JSON covers its text and its HTML alike. The room's last
    // message is checked too, since it is a separate copy of the text.
    expect(JSON.stringify(previewOf(task)?.message ?? '')).not.toContain('Cancel the order');
    expect(Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT}${ROOM}`)?.lastMessageText).not.toContain('Cancel the order');
});
