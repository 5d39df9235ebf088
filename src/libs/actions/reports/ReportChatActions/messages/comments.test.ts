// @vitest-environment node
import {afterAll, assert, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {PubSub} from '@commonkit/PubSub';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {extractAttachments} from '@src/libs/files/extractAttachments';
import {Parser} from '@src/libs/text/Parser';
import {getReportActionHtml, getReportActionText} from '@src/libs/reports/ReportActionsUtils';
import {buildOptimisticChatReport, getAllReportActions, getParentReportAction, getReport} from '@src/libs/reports/ReportUtils';
import {dropSentFiles} from '@src/setup/dropSentFiles';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {RunningService} from '../../../../../../service';
import {ILSE, startSignedInClient, untilShown} from '../../../../../../tests/signedInClient';
import {TestClient} from '../../../../../../service/TestClient';
import {
    addActions,
    addAttachmentWithComment,
    addToComposer,
    APPEND_TO_COMPOSER_EVENT,
    deleteReportComment,
    editReportComment,
    isDraftWrittenHere,
    moveDraftComment,
    openReport,
    saveReportDraftComment,
    setReportActionEditDraft,
    subscribeToNewActionEvent,
} from '..';
import type {AppendToComposer, CommentAttachment} from '..';

/**
 * One service and one signed-in client serve all tests, so messages and drafts of earlier tests
 * are still there. That is why many tests compare with what they found before, not with fixed
 * values.
 */
let service: RunningService;
beforeAll(async () => {
    service = await startSignedInClient();
});
afterAll(() => service.stop());

// The order matters. Going online and waiting lets requests of the previous test drain while its
// faults still apply; clearing first would let them turn up in the next test's journal.
beforeEach(async () => {
    await setIsOffline(false);
    await waitForIdle();
    service.faults.clear();
    service.journal.clear();
});

/**
 * IDs are strings and must not be turned into numbers. The thread's lies above 9007199254740991,
 * the largest integer up to which a number is exact, and would be rounded.
 */
const PRIYA_CHAT = '4100000000000006';
const THREAD = '410000000000000110';
const {DEFAULT_TIME_ZONE} = CONST;

/**
 * Log requests are left out so that a test can compare the exact list of commands.
 */
const sent = () => service.journal.entries.map(({command}) => command).filter((command) => command !== 'Log');

/**
 * Clears the journal after the report has been opened, so that the requests for opening it don't
 * count among those a test looks at.
 */
async function open(reportID: string) {
    openReport(reportID);
    await waitForIdle();
    service.journal.clear();
}

/** Says something, and gives the entry as it stands before the service has answered. */
async function say(reportID: string, text: string, file?: CommentAttachment) {
    // The new entry is told by its ID, as the one that was not there before. Waiting only until it
    // is shown, not until the queue is idle, is what leaves it pending.
    const known = new Set(Object.keys(getAllReportActions(reportID)));
    void addActions(reportID, reportID, DEFAULT_TIME_ZONE, text, file);
    await untilShown();
    const action = Object.values(getAllReportActions(reportID)).find(({reportActionID}) => !known.has(reportActionID));
    assert(action);
    return action;
}
/**
 * Looks the entry up again by its ID. What say returns is the state at that moment and doesn't
 * follow later changes.
 */
const stored = (reportID: string, {reportActionID}: ReportAction) => getAllReportActions(reportID)[reportActionID];
const htmlOf = (reportID: string, action: ReportAction) => getReportActionHtml(stored(reportID, action));

/** What the chat list and the messages above a thread say of it. */
function surroundings(reportID: string) {
    const report = getReport(reportID);
    const parent = getParentReportAction(report);
    return {
        last: [report?.lastMessageText, report?.lastVisibleActionCreated, report?.lastActorAccountID],
        replies: [parent?.childVisibleActionCount, parent?.childCommenterCount, parent?.childOldestFourAccountIDs],
    };
}

test('a message shows at once, and counts as a reply', async () => {
    await open(THREAD);
    // Taken before the message is said, since the reply count depends on what the thread already
    // holds.
    const before = surroundings(THREAD);
    const heard = vi.fn<(accountID?: number, action?: ReportAction) => void>();
    const stopListening = subscribeToNewActionEvent(THREAD, heard);
    const action = await say(THREAD, 'It is *done*');
    stopListening();
    expect(action).toMatchObject({pendingAction: 'add', isOptimisticAction: true});
    expect(heard).toHaveBeenCalledWith(ILSE.accountID, expect.objectContaining({reportActionID: action.reportActionID}));
    // Still before the service has answered, so these are the client's own values. The chat list
    // shows plain text, "It is done", while the request below carries the same words as HTML.
    expect(surroundings(THREAD)).toEqual({
        last: ['It is done', action.created, ILSE.accountID],
        replies: [Number(before.replies[0]) + 1, 2, '5102,5101'],
    });
    await waitForIdle();
    expect(stored(THREAD, action)?.pendingAction).toBeUndefined();
    expect(service.journal.of('AddComment')[0]?.parameters).toMatchObject({reportComment: 'It is <strong>done</strong>', reportID: THREAD});
});

test('a refused message keeps its place with an error, and what it changed around it comes back', async () => {
    await open(THREAD);
    const before = surroundings(THREAD);
    // Without a number of times this fault stays in force until the next test clears it.
    service.faults.fail({jsonCode: 403}, {command: 'AddComment'});
    const action = await say(THREAD, 'Refused');
    // Shows that the message did change its surroundings. Without this, the comparison after the
    // refusal would also pass if nothing had ever been touched.
    expect(surroundings(THREAD)).not.toEqual(before);
    await waitForIdle();
    expect(surroundings(THREAD)).toEqual(before);
    // Only the texts of the errors are compared, because the test doesn't know the keys they are
    // stored under.
    expect(Object.values(stored(THREAD, action)?.errors ?? {})).toEqual(['report.genericAddCommentFailureMessage']);
});

test('a refused message that is changed is said anew', async () => {
    await open(THREAD);
    // Refuses once only. The changed message goes out as a new one, and a lasting fault would
    // refuse that too.
    service.faults.fail({jsonCode: 403}, {command: 'AddComment', times: 1});
    const action = await say(THREAD, 'Refused');
    await waitForIdle();
    editReportComment(getReport(THREAD), stored(THREAD, action), 'Accepted');
    await waitForIdle();
    // The message said anew has an ID of its own, so nothing is left under the old one. The next
    // line asks the service itself, to show that the text really arrived there.
    expect(stored(THREAD, action)).toBeUndefined();
    expect(service.world.report(THREAD)?.lastMessageText).toBe('Accepted');
});

test('a message whose deletion is refused comes back with all that the deletion changed', async () => {
    await open(THREAD);
    const action = await say(THREAD, 'Stays');
    // The message has to be accepted first, so that what gets refused is the deletion of something
    // the service knows.
    await waitForIdle();
    const before = surroundings(THREAD);
    service.faults.fail({jsonCode: 403}, {command: 'DeleteComment'});
    deleteReportComment(THREAD, stored(THREAD, action));
    await untilShown();
    // While the deletion is pending the entry keeps its place with its text emptied. The text must
    // therefore come back from what was remembered, as the last line checks.
    expect(stored(THREAD, action)).toMatchObject({pendingAction: 'delete', message: [{html: ''}]});
    expect(surroundings(THREAD)).not.toEqual(before);
    await waitForIdle();
    expect(surroundings(THREAD)).toEqual(before);
    expect(htmlOf(THREAD, action)).toBe('Stays');
});

test('the last reply takes its traces along', async () => {
    await open(PRIYA_CHAT);
    const parent = await say(PRIYA_CHAT, 'Question');
    await waitForIdle();
    // Builds the thread on the client alone. Opening it with this report and the parent's ID is
    // what ties it to the message.
    const thread = buildOptimisticChatReport({
        participantList: [ILSE.accountID],
        parentReportID: PRIYA_CHAT,
        parentReportActionID: parent.reportActionID,
    });
    openReport(thread.reportID, '', [ILSE.login], thread, {parentReportActionID: parent.reportActionID});
    const reply = await say(thread.reportID, 'Answer');
    // The parent counts the reply before the service has answered. Deleting that reply takes both
    // counts from 1 back to 0 below, again checked before the answer.
    expect(stored(PRIYA_CHAT, parent)).toMatchObject({childReportID: thread.reportID, childVisibleActionCount: 1, childCommenterCount: 1});
    await waitForIdle();
    deleteReportComment(thread.reportID, stored(thread.reportID, reply));
    await untilShown();
    expect(stored(PRIYA_CHAT, parent)).toMatchObject({
        childVisibleActionCount: 0,
        childCommenterCount: 0,
        childOldestFourAccountIDs: '',
    });
});

/**
 * Holds a link and bold text, so that an edit has markup to keep, change or lose.
 */
const PLAN = 'See [the plan](https://plans.example.com) *today*';

/**
 * Clears the journal once the first message has gone out, so that only what the edit sends
 * remains. The entry returned predates the edit; use htmlOf to read the result.
 */
async function edit(markdown: string): Promise<ReportAction> {
    await open(PRIYA_CHAT);
    const action = await say(PRIYA_CHAT, PLAN);
    await waitForIdle();
    service.journal.clear();
    editReportComment(getReport(PRIYA_CHAT), stored(PRIYA_CHAT, action), markdown);
    await waitForIdle();
    return action;
}

// The second case adds a space at the end, which must count as no change.
test.each([PLAN, `${PLAN} `])('an edit that changes nothing is not sent: "%s"', async (markdown) => {
    await edit(markdown);
    expect(sent()).toEqual([]);
});

// In the first case the untouched link stays a link, while in the second the bare address is not
// linked again. The third has 10,001 characters: its asterisks stay as typed and only "<" is
// escaped. Since "&lt;" is three characters longer, padding to 10,004 gives the same 9,998 times
// "x" on both sides.
test.each([
    [
        'another text',
        'See [the plan](https://plans.example.com) now',
        'See <a href="https://plans.example.com" target="_blank" rel="noreferrer noopener">the plan</a> now',
    ],
    ['a link that was taken away', 'See https://plans.example.com *today*', 'See https://plans.example.com <strong>today</strong>'],
    ['a text too long for markup', '*<*'.padEnd(10_001, 'x'), '*&lt;*'.padEnd(10_004, 'x')],
])('an edit to %s', async (_name, markdown, html) => {
    const action = await edit(markdown);
    expect(sent()).toEqual(['UpdateComment']);
    expect(htmlOf(PRIYA_CHAT, action)).toBe(html);
    // The chat list has to follow the edit, because the edited message is the last one in the
    // chat.
    expect(getReport(PRIYA_CHAT)?.lastMessageText).toBe(getReportActionText(stored(PRIYA_CHAT, action)));
});

test('an edit to nothing deletes', async () => {
    await edit('');
    expect(sent()).toEqual(['DeleteComment']);
});

test('a refused edit brings the old text back', async () => {
    await open(PRIYA_CHAT);
    const action = await say(PRIYA_CHAT, 'First');
    await waitForIdle();
    service.faults.fail({jsonCode: 403}, {command: 'UpdateComment'});
    editReportComment(getReport(PRIYA_CHAT), stored(PRIYA_CHAT, action), 'Second');
    // Looks before the answer to see the new text, then once more after it to see the old one.
    // Waiting for the queue at once would miss the first state.
    await untilShown();
    expect(htmlOf(PRIYA_CHAT, action)).toBe('Second');
    await waitForIdle();
    expect(htmlOf(PRIYA_CHAT, action)).toBe('First');
    expect(getReport(PRIYA_CHAT)?.lastMessageText).toBe('First');
});

/**
 * The address is made from the name, so a test can recognise the picture in a message's HTML.
 */
const picture = (name: string): CommentAttachment =>
    Object.assign(new File(['picture'], name, {type: 'image/png'}), {uri: `blob:http://app.localhost/${name}`});

test('what changes before it was sent leaves as it is now', async () => {
    await open(PRIYA_CHAT);
    // Keeps every request waiting, so that later changes meet messages that have not been sent.
    await setIsOffline(true);
    const edited = await say(PRIYA_CHAT, 'First');
    editReportComment(getReport(PRIYA_CHAT), edited, 'Second');
    const deleted = await say(PRIYA_CHAT, 'Never mind');
    editReportComment(getReport(PRIYA_CHAT), deleted, 'Never *ever*');
    await untilShown();
    deleteReportComment(PRIYA_CHAT, stored(PRIYA_CHAT, deleted));
    const pictured = await say(PRIYA_CHAT, 'Look', picture('boat.png'));
    // Edits the Markdown of the whole message, attachment included, as somebody would find it when
    // they open it for editing. Only the word changes, so the picture has to survive.
    const markdown = Parser.htmlToMarkdown(htmlOf(PRIYA_CHAT, pictured));
    editReportComment(getReport(PRIYA_CHAT), pictured, markdown.replace('Look', 'Look *here*'));
    await untilShown();
    expect(htmlOf(PRIYA_CHAT, pictured)).toContain('<img src="blob:http://app.localhost/boat.png"');
    // Polls, because the entry may still be there for a while after the deletion was called.
    await vi.waitFor(() => expect(stored(PRIYA_CHAT, deleted)).toBeUndefined());
    expect(getReport(PRIYA_CHAT)?.lastMessageText).not.toContain('Never');

    await setIsOffline(false);
    await waitForIdle();
    // Two requests are left of all the calls above: the first message already has its second text,
    // the deleted one was never sent, and the picture leaves with the edited words. No edit or
    // deletion goes out by itself.
    expect(service.journal.entries.map(({command, parameters}) => [command, parameters.reportComment])).toEqual([
        ['AddComment', 'Second'],
        ['AddTextAndAttachment', 'Look <strong>here</strong>'],
    ]);
    expect([edited, pictured].map((action) => stored(PRIYA_CHAT, action)?.pendingAction)).toEqual([undefined, undefined]);
    expect(htmlOf(PRIYA_CHAT, edited)).toBe('Second');
});

test('edits that are refused leave the old message with an error, and the last text open for editing', async () => {
    const action = await say(PRIYA_CHAT, 'Monday');
    await waitForIdle();
    await setIsOffline(true);
    // Takes the stored entry afresh each time, so that the second edit starts from the result of
    // the first.
    for (const text of ['Tuesday', 'Friday']) {
        editReportComment(getReport(PRIYA_CHAT), stored(PRIYA_CHAT, action), text);
        await untilShown();
    }
    // Names no command, so it does not depend on how the waiting edits are sent.
    service.faults.fail({jsonCode: 403});
    await setIsOffline(false);
    await waitForIdle();
    // Two edits were refused, yet the message shows one error and the text from before both of
    // them. Only the last text, "Friday", is kept as a draft.
    expect([htmlOf(PRIYA_CHAT, action), Object.keys(stored(PRIYA_CHAT, action)?.errors ?? {}).length]).toEqual(['Monday', 1]);
    expect(Lodex.getCached(`reportActionsDrafts_${PRIYA_CHAT}`)?.[action.reportActionID]).toEqual({message: 'Friday'});
});

test('a refused edit leaves alone what has been typed since', async () => {
    const action = await say(PRIYA_CHAT, 'Monday');
    await waitForIdle();
    await setIsOffline(true);
    editReportComment(getReport(PRIYA_CHAT), stored(PRIYA_CHAT, action), 'Tuesday');
    // Typed after the edit was made but before it is refused. The refused "Tuesday" must not
    // overwrite it, unlike in the test above, where no draft was in the way.
    await setReportActionEditDraft(PRIYA_CHAT, action, 'Wednesday, or');
    service.faults.fail({jsonCode: 403});
    await setIsOffline(false);
    await waitForIdle();
    expect(Lodex.getCached(`reportActionsDrafts_${PRIYA_CHAT}`)?.[action.reportActionID]).toEqual({message: 'Wednesday, or'});
});

test('edits of a message that is deleted elsewhere go on in the composer, and do not bring it back', async () => {
    // The second message is said only after the first has been shown, since each await finishes
    // before the next element is evaluated.
    const [typed, sentLate] = [await say(PRIYA_CHAT, 'Monday'), await say(PRIYA_CHAT, 'Noon')];
    await waitForIdle();
    // Sets up the two ways in which words can be lost: one message has a draft that was never
    // submitted, the other an edit that waits in the queue.
    await setReportActionEditDraft(PRIYA_CHAT, typed, 'Tuesday, or');
    await setIsOffline(true);
    editReportComment(getReport(PRIYA_CHAT), stored(PRIYA_CHAT, sentLate), 'Midnight');
    // A second client of the same person deletes both messages while this one is offline, so the
    // waiting edit leaves without knowing of it.
    const elsewhere = await TestClient.signIn(service, ILSE.login);
    for (const {reportActionID} of [typed, sentLate]) {
        await elsewhere.send('DeleteComment', {reportActionID});
    }
    await setIsOffline(false);
    await waitForIdle();
    // Asks for the updates after the last one applied here, which brings the news of the
    // deletions.
    reconnectApp(Number(Lodex.getCached('LodexUpdatesLastUpdateIDAppliedToClient')));
    // The two texts may reach the composer in either order, so the lines are sorted before they
    // are compared.
    await vi.waitFor(() =>
        expect(Lodex.getCached(`reportDraftComment_${PRIYA_CHAT}`)?.split('\n').toSorted()).toEqual(['Midnight', 'Tuesday, or']),
    );
    expect([typed, sentLate].map((action) => htmlOf(PRIYA_CHAT, action))).toEqual(['', '']);
    expect(stored(PRIYA_CHAT, sentLate)?.errors).toBeUndefined();
});

test('what was typed in a report that has gone stands once in an open composer, which may store it first', async () => {
    // Plays the open composer: it stores the text itself and then reports it as taken. If the move
    // stored the text as well, it would stand there twice.
    const composer = PubSub.subscribe(`${APPEND_TO_COMPOSER_EVENT}parent`, (event) => {
        const {text, onTaken} = event as AppendToComposer;
        void saveReportDraftComment('parent', text);
        onTaken();
    });
    await saveReportDraftComment('gone', 'Was this for us?');
    moveDraftComment('gone', 'parent');
    // Comes after all that is under way for this draft
    await Lodex.modify('reportDraftComment_parent', () => undefined);
    PubSub.unsubscribe(composer);
    expect(['gone', 'parent'].map((id) => Lodex.getCached(`reportDraftComment_${id}`))).toEqual([undefined, 'Was this for us?']);
});

test('a draft is handed on before the disk has it, so that no waiting message leaves for the former chat meanwhile', async () => {
    let handedOn: string | null | undefined;
    const isStored = saveReportDraftComment('77', 'And', () => {
        handedOn = Lodex.getCached('reportDraftComment_77');
    });
    // Checked without an await in between, which proves that the callback ran within the call
    // itself and already found the new draft in the cache.
    expect(handedOn).toBe('And');
    // Lets the write finish, so that it doesn't run on into the next test.
    await isStored;
});

test('a draft is no longer from this window once another one writes it', async () => {
    await saveReportDraftComment('thread', 'Paid by card');
    expect(isDraftWrittenHere('thread')).toBe(true);
    await saveReportDraftComment('thread', '');
    // As it comes from another window
    await Lodex.set('reportDraftComment_thread', 'Ask the landlord');
    // Setting the key directly bypasses saveReportDraftComment, so this window has no record of
    // having written that text.
    expect(isDraftWrittenHere('thread')).toBe(false);
});

test('files that are sent in one moment keep their order, also while only some have arrived', async () => {
    const names = ['1.png', '2.png', '3.png', '4.png', '5.png', '6.png'];
    // Earlier tests have left pictures in this chat, hence only the last six. The default is
    // evaluated on each call, so calling it without an argument reads the present state.
    const getNewest = (reportActions = getAllReportActions(PRIYA_CHAT)) => extractAttachments('r', {reportActions}).slice(-names.length);
    const getOrder = (reportActions?: Record<string, ReportAction>) =>
        getNewest(reportActions).map(({reportActionID = ''}) => reportActionID);
    await setIsOffline(true);
    // Stops the clock, so all six files get the same time and their order can't come from it. It
    // is restored before anything waits again.
    const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now());
    await addAttachmentWithComment(PRIYA_CHAT, PRIYA_CHAT, names.map(picture));
    clock.mockRestore();
    await untilShown();
    expect(getNewest().map(({file}) => file?.name)).toEqual(names);

    const order = getOrder();
    const waiting = getAllReportActions(PRIYA_CHAT);
    await setIsOffline(false);
    await waitForIdle();
    const first = getAllReportActions(PRIYA_CHAT)[order[0] ?? ''];
    assert(first);
    // Mixes one file that has arrived with five that still wait, and gives the first a time far
    // later than the rest. Sorting by time alone would put it last.
    expect(getOrder({...waiting, [first.reportActionID]: {...first, created: '2999-01-01 00:00:00.000'}})).toEqual(order);
    expect(getOrder()).toEqual(order);
});

test('words that come back join what was typed just before, also while another window is open', async () => {
    const clients = Lodex.getCached(LODEXKEYS.ACTIVE_CLIENTS) ?? [];
    await saveReportDraftComment('78', 'Half');
    // Puts another window ahead of this one in the list of clients. The last line of the test
    // restores the list for those that follow.
    await Lodex.set(LODEXKEYS.ACTIVE_CLIENTS, ['another', ...clients]);
    // Deliberately not awaited: the words have to come back while this draft is still being
    // stored, and must join "Half a thought", not the earlier "Half".
    const stored = saveReportDraftComment('78', 'Half a thought');
    addToComposer('78', 'Given back');
    await stored;
    await vi.waitFor(() => expect(Lodex.getCached('reportDraftComment_78')).toBe('Half a thought\nGiven back'));
    await Lodex.set(LODEXKEYS.ACTIVE_CLIENTS, clients);
});

test('of several files the first one carries the text', async () => {
    await addAttachmentWithComment(PRIYA_CHAT, PRIYA_CHAT, ['a.png', 'b.png'].map(picture), 'Both');
    await waitForIdle();
    // Checks order as well as content: the text goes with the first file under its own command,
    // and the second follows without it.
    expect(service.journal.entries.map(({command, parameters}) => [command, parameters.reportComment])).toEqual([
        ['AddTextAndAttachment', 'Both'],
        ['AddAttachment', ''],
    ]);
});

test('a file that waits to be sent outlives the window, and is forgotten once it has arrived', async () => {
    await setIsOffline(true);
    // The last part of the address, "late", is what the stored copy is found under below.
    const notes = Object.assign(new File(['notes'], 'late.txt', {type: 'text/plain'}), {uri: 'blob:http://app.localhost/late'});
    const action = await say(PRIYA_CHAT, '', notes);
    // Clears away files that have been sent. This one is still waiting, so its copy has to remain
    // until the service has it.
    dropSentFiles();
    await untilShown();
    expect(Lodex.getCached('keptFile_late')?.file).toBeInstanceOf(Blob);
    await setIsOffline(false);
    await waitForIdle();
    expect(Lodex.getCached('keptFile_late')).toBeUndefined();
    // What is only a file can't be edited, so it says the same before and after
    expect(getReportActionText(stored(PRIYA_CHAT, action))).toBe('[Attachment]');
});
