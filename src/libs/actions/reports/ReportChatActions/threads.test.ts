/*
 * Tests how replies, errors, drafts and unsent messages travel along a chain of threads, and where
 * they end up when a chat goes. Most tests plant records in a real store, trigger one change and
 * wait for the result, because the moves happen in callbacks after the call has returned. The
 * store is shared by all tests and startReportChat keeps its listeners connected, so drafts and
 * records are cleared before each test. Waiting changes, laid over the store with layOver, are
 * taken off again when their test finishes.
 */
import {beforeAll, beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {PubSub} from '@commonkit/PubSub';
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getAllReportActions, getOptimisticDataForParentReportAction, getReport} from '@src/libs/reports/ReportUtils';
import {noteUnstoredDraft} from '@src/libs/store/unstoredDrafts';
import {applyNews} from '@src/libs/server/ServerUpdates/applyNews';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {addToComposer, APPEND_TO_COMPOSER_EVENT, clearAllRelatedReportActionErrors, deleteReport, setReportActionEditDraft} from '.';
import type {AppendToComposer} from '.';
import {startReportChat} from './start';

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS, TRANSACTION} =
    LODEXKEYS.DARUZUZION;

/**
 * Any record with this value in a chat's name-value pairs marks the chat as archived in the tests
 * below.
 */
const ARCHIVED = {private_isArchived: '2026-01-02 10:00:00.000'};

/**
 * Returns a record keyed by the action ID, so that several messages can be spread or assigned into
 * one list. The given fields come last and replace the defaults, such as the message 'Hi'.
 */
const say = (reportActionID: string, fields: Partial<ReportAction<'ADDCOMMENT'>> = {}): Record<string, ReportAction> => ({
    [reportActionID]: {
        reportActionID,
        actionName: 'ADDCOMMENT',
        created: '2026-01-01 10:00:00.000',
        message: [{type: 'COMMENT', html: 'Hi', text: 'Hi'}],
        ...fields,
    },
});

/** Chat 1 has the thread 2 on its message 10, and that has the thread 3 on its message 20. */
async function plant(top: Partial<ReportAction<'ADDCOMMENT'>>, middle: Partial<ReportAction<'ADDCOMMENT'>>, ...replies: object[]) {
    // The current user is account 9, which the expected lists of people and the keys of unstored
    // drafts rely on. Replies go into chat 3; without any, it has an empty list. Extra fields are
    // added to message 10 for the top and to message 20 for the middle.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 9, email: 'me@example.com'},
        [`${REPORT}1`]: {reportID: '1', type: 'chat'},
        [`${REPORT}2`]: {reportID: '2', type: 'chat', parentReportID: '1', parentReportActionID: '10'},
        [`${REPORT}3`]: {reportID: '3', type: 'chat', parentReportID: '2', parentReportActionID: '20'},
        [`${REPORT_ACTIONS}1`]: say('10', {childReportID: '2', ...top}),
        [`${REPORT_ACTIONS}2`]: say('20', {childReportID: '3', ...middle}),
        [`${REPORT_ACTIONS}3`]: Object.assign({}, ...replies),
    });
}

// Initialised once for the whole run; later tests only empty the store.
beforeAll(() => Lodex.init({keys: LODEXKEYS}));
beforeEach(async () => {
    // All who follow the chats look for a draft that is to move on. The last of them must not find those of the next test.
    for (const reportID of ['5', '7', '6']) {
        // Chat 6 comes last because it is the user's own chat in these tests, into which drafts
        // from 5 and 7 move. Cleared earlier, it could be filled again by one of them.
        await Lodex.modify(`${REPORT_DRAFT_COMMENT}${reportID}`, () => undefined);
    }
    await Lodex.clear();
});

/**
 * Starts from chat 3 and returns the changed values from the nearest message upwards: first
 * message 20 in chat 2, then message 10 in chat 1.
 */
const countsAfter = (change: 'add' | 'delete') =>
    getOptimisticDataForParentReportAction(getReport('3'), '2026-01-02 10:00:00.000', change).optimisticData.map(({value}) => value);

test('a deleted message comes and goes with its only reply, and both count above it', async () => {
    const message = [{type: 'COMMENT', html: '', text: ''}];
    // Message 20 has no text left and one reply. Without that reply it vanishes too, so message 10
    // loses two of its 3 and comes to 1.
    await plant({childVisibleActionCount: 3}, {childVisibleActionCount: 1, message});
    expect(countsAfter('delete')).toMatchObject([{20: {childVisibleActionCount: 0}}, {10: {childVisibleActionCount: 1}}]);
    // The way back: the first reply makes the empty message 20 visible again, so message 10 gains
    // both and goes from 1 to 3.
    await plant({childVisibleActionCount: 1}, {childVisibleActionCount: 0, message});
    expect(countsAfter('add')).toMatchObject([{20: {childVisibleActionCount: 1}}, {10: {childVisibleActionCount: 3}}]);
});

test('only the first four people stand at a message', async () => {
    // Account 9 replies. Message 20 has three people, so 9 becomes the fourth; message 10 has four
    // already, so its list and count stay as they are while its visible replies still grow.
    await plant(
        {childCommenterCount: 4, childOldestFourAccountIDs: '1,2,3,4'},
        {childCommenterCount: 3, childOldestFourAccountIDs: '1,2,3'},
    );
    expect(countsAfter('add')).toMatchObject([
        {20: {childVisibleActionCount: 1, childCommenterCount: 4, childOldestFourAccountIDs: '1,2,3,9'}},
        {10: {childVisibleActionCount: 1, childCommenterCount: 4, childOldestFourAccountIDs: '1,2,3,4'}},
    ]);
});

test('parents that point at each other are counted once', async () => {
    await plant({}, {});
    // Closes the circle: 3 lies below 2, 2 below 1, and 1 now below message 30 in chat 3. The walk
    // must stop after messages 20, 10 and 30, which makes three updates.
    await Lodex.merge(`${REPORT}1`, {parentReportID: '3', parentReportActionID: '30'});
    await Lodex.merge(`${REPORT_ACTIONS}3`, say('30'));
    expect(countsAfter('add')).toHaveLength(3);
});

test('an error goes from all messages that share it, and an unsent reply goes with it', async () => {
    // Error 5 stands at all three messages and error 6 only at message 10. Message 30 was never
    // sent, so it has nothing to stay for once its error is dismissed.
    await plant({errors: {5: 'a', 6: 'b'}}, {errors: {5: 'a'}}, say('30', {errors: {5: 'a'}, pendingAction: 'add'}));
    clearAllRelatedReportActionErrors('3', getAllReportActions('3')['30']);
    // The call gives nothing to wait for, so the store gets a turn to apply the changes before
    // they are checked.
    await new Promise(setImmediate);
    expect(getAllReportActions('3')['30']).toBeUndefined();
    // Message 20 is not deleted, as it is no unsent one; it only loses the shared error and is
    // left with an empty list.
    expect(getAllReportActions('2')['20']?.errors).toEqual({});
    expect(getAllReportActions('1')['10']?.errors).toEqual({6: 'b'});
});

test('what was typed below a message that never arrived goes on beside it', async () => {
    const unsent = {pendingAction: 'add'} as const;
    // Both messages were never sent. Dismissing message 10 takes thread 2 along, and with it the
    // place of message 20 and of the draft there.
    await plant({...unsent, errors: {5: 'a'}}, {...unsent, errors: {6: 'b'}});
    await Lodex.multiSet({[`${REPORT_DRAFT_COMMENT}1`]: 'First', [`${REPORT_DRAFT_COMMENT}2`]: 'Half'});
    clearAllRelatedReportActionErrors('1', getAllReportActions('1')['10']);
    // The order is the draft chat 1 already had, then the unsent message from the thread, then the
    // draft from the thread. 'Hi' appears once although messages 10 and 20 both read so.
    await vi.waitFor(() => expect(Lodex.getCached(`${REPORT_DRAFT_COMMENT}1`)).toBe('First\nHi\nHalf'));
    expect(getReport('2')).toBeUndefined();
});

test('a report that never arrived goes with its last refused entry where its chat has gone before', async () => {
    // Gives chat 3 two refused entries, each with an error of its own, so that dismissing one
    // leaves the other untouched.
    await plant({}, {}, ...['30', '31'].map((id) => say(id, {errors: {[id]: 'a'}, pendingAction: 'add'})));
    // Chat 2 above is gone and chat 3 is marked as optimistic, so no parent message is left
    // through which the report could be removed.
    await Lodex.multiSet({[`${REPORT}2`]: null, [`${REPORT_METADATA}3`]: {isOptimisticReport: true}});
    const dismiss = async (id: string) => {
        clearAllRelatedReportActionErrors('3', getAllReportActions('3')[id]);
        await new Promise(setImmediate);
        return !!getReport('3');
    };
    // The elements are awaited in order. After entry 30 the report still holds entry 31 and stays;
    // after 31 nothing is left and it goes.
    expect([await dismiss('30'), await dismiss('31')]).toEqual([true, false]);
});

test('what was said in vain in a room goes on in the own chat when somebody removes the user from it', async () => {
    // Comes before the news, since it joins in keepUnsentComments, which moves the texts.
    startReportChat();
    // Room 5 has no parent, so the search for a report that stays ends without one and falls back
    // to the user's own chat 6.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 9, email: 'me@example.com'},
        [`${REPORT}5`]: {reportID: '5', type: 'chat', chatType: 'policyRoom'},
        [`${REPORT}6`]: {reportID: '6', type: 'chat', chatType: 'selfDM', participants: {9: {notificationPreference: 'always'}}},
        [`${REPORT_ACTIONS}5`]: say('55', {pendingAction: 'add', errors: {5: 'a'}}),
    });
    await applyNews({updates: [setUpdate(`${REPORT}5`, null)], isForAnother: () => false});
    // The refused message arrives as text in the draft, not as an entry in chat 6.
    await vi.waitFor(() => expect(Lodex.getCached(`${REPORT_DRAFT_COMMENT}6`)).toBe('Hi'));
});

test('a file that waits in a room goes on in the own chat, once, when somebody removes the user from it', async () => {
    startReportChat();
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 9, email: 'me@example.com'},
        [`${REPORT}5`]: {reportID: '5', type: 'chat', chatType: 'policyRoom'},
        [`${REPORT}6`]: {reportID: '6', type: 'chat', chatType: 'selfDM', participants: {9: {notificationPreference: 'always'}}},
    });
    // A file has no text that a draft could hold, so it has to move as an entry of its own.
    const file = {pendingAction: 'add', isOptimisticAction: true, isAttachmentOnly: true} as const;
    // The entry lies only in the waiting changes and not in the store, as for a request that has
    // not been sent yet.
    await Lodex.layOver([[mergeUpdate(`${REPORT_ACTIONS}5`, say('56', file))]]);
    onTestFinished(() => Lodex.layOver([]));
    const removal = {updates: [setUpdate(`${REPORT}5`, null), setUpdate(`${REPORT_ACTIONS}5`, null)], isForAnother: () => false};
    await applyNews(removal);
    // In the new chat the entry carries an error, so that the user can see that it was not sent
    // there.
    await vi.waitFor(() => expect(getAllReportActions('6')['56']).toMatchObject({...file, errors: expect.any(Object)}));
    // Removes the moved file and repeats the same news. The waiting change is still laid over the
    // store, so a second move would show up here as a new entry 56.
    await Lodex.merge(`${REPORT_ACTIONS}6`, {56: null});
    await applyNews(removal);
    expect(getAllReportActions('6')).toEqual({});
});

test('new texts for older messages in a room go on in the own chat, once, whether they are typed or still wait', async () => {
    startReportChat();
    // Message 52 has a stored edit draft, while message 53 gets its new text from the waiting
    // changes below.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 9, email: 'me@example.com'},
        [`${REPORT}5`]: {reportID: '5', type: 'chat', chatType: 'policyRoom'},
        [`${REPORT}6`]: {reportID: '6', type: 'chat', chatType: 'selfDM', participants: {9: {notificationPreference: 'always'}}},
        [`${REPORT_ACTIONS}5`]: {...say('52'), ...say('53')},
        [`${REPORT_ACTIONS_DRAFTS}5`]: {52: {message: 'Half a thought'}},
    });
    // The typed text is newer than the stored draft, so it is the longer one that has to arrive.
    // The key consists of the account, 'edit' and the message ID.
    noteUnstoredDraft('9_edit_52', 'Half a thought more');
    const message = [{type: 'COMMENT', html: 'Hello', text: 'Hello', isEdited: true}];
    await Lodex.layOver([
        [
            mergeUpdate(`${REPORT}5`, {reportID: '5'}),
            mergeUpdate(`${REPORT_ACTIONS}5`, say('53', {actorAccountID: 9, pendingAction: 'update', message})),
        ],
        // Somebody else's message, which the user has flagged
        [mergeUpdate(`${REPORT_ACTIONS}5`, say('54', {actorAccountID: 3, pendingAction: 'update', message}))],
    ]);
    onTestFinished(() => Lodex.layOver([]));
    // Read before the removal, because the message can't be looked up afterwards, yet is needed to
    // store its draft.
    const typed = getAllReportActions('5')['52']!;
    const removal = {updates: [setUpdate(`${REPORT}5`, null), setUpdate(`${REPORT_ACTIONS}5`, null)], isForAnother: () => false};
    await applyNews(removal);
    // The field in which somebody was typing stores its last text as it goes, and the refusal opens the other message for editing
    await setReportActionEditDraft('5', typed, 'Half a thought more');
    // The text of message 53 now exists a second time, as a draft. After the repeated removal it
    // must still appear only once in the own chat.
    await Lodex.merge(`${REPORT_ACTIONS_DRAFTS}5`, {53: {message: 'Hello'}});
    await applyNews(removal);
    // The flagged message 54 also reads 'Hello' but belongs to account 3, so its text must not be
    // added.
    await vi.waitFor(() => expect(Lodex.getCached(`${REPORT_DRAFT_COMMENT}6`)).toBe('Hello\nHalf a thought more'));
    // Nothing may stay behind, or a later removal could move the same texts again.
    expect(Lodex.getCached(`${REPORT_ACTIONS_DRAFTS}5`)).toBeUndefined();
});

test('what was typed in a thread goes on above it also when its window closed before it was stored', async () => {
    // Only setTimeout is faked, so that the delay before a draft moves can be run through at once
    // while other timing stays real.
    vi.useFakeTimers({toFake: ['setTimeout']});
    onTestFinished(() => void vi.useRealTimers());
    startReportChat();
    await plant({}, {});
    await Lodex.set(`${REPORT_DRAFT_COMMENT}3`, 'Half a thought');
    // The key is account 9 and chat 3. An unstored text for it makes keepUnsentComments put the
    // move off for TIME_TO_LEAVE instead of moving the draft right away.
    noteUnstoredDraft('9_3', 'Half a thought');
    await applyNews({updates: [setUpdate(`${REPORT}3`, null)], isForAnother: () => false});
    // No composer is there to take the text along, so the delayed move is what brings the draft
    // from chat 3 to its parent, chat 2.
    await vi.runAllTimersAsync();
    await vi.waitFor(() => expect(Lodex.getCached(`${REPORT_DRAFT_COMMENT}2`)).toBe('Half a thought'));
});

test('a text that moves on goes into a composer that opens just then, since what is typed there would overwrite the draft', async () => {
    // Called while nobody listens yet; the composer that subscribes next must still be offered the
    // text.
    addToComposer('2', 'Half a thought');
    const taken: string[] = [];
    const id = PubSub.subscribe(`${APPEND_TO_COMPOSER_EVENT}2`, (event) => {
        const {text, onTaken} = event as AppendToComposer;
        taken.push(text);
        // Confirms that the composer has the text. It then must not be stored as a draft as well,
        // or it would exist twice.
        onTaken();
    });
    onTestFinished(() => PubSub.unsubscribe(id));
    await vi.waitFor(() => expect(taken).toEqual(['Half a thought']));
    // Read from the store itself, since the cache alone wouldn't show what was written there.
    expect(await Lodex.get(`${REPORT_DRAFT_COMMENT}2`)).toBeNull();
});

test('who was removed from a room and invited again, before this client hears of it, finds there what they wrote', async () => {
    startReportChat();
    const room = {reportID: '5', type: 'chat', chatType: 'policyRoom'} as const;
    // Entry 49 was refused with a file and text, entry 50 with text only. Just the latter can go
    // on as a draft.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 9, email: 'me@example.com'},
        [`${REPORT}5`]: room,
        [`${REPORT}6`]: {reportID: '6', type: 'chat', chatType: 'selfDM', participants: {9: {notificationPreference: 'always'}}},
        [`${REPORT_ACTIONS}5`]: {
            ...say('49', {pendingAction: 'add', errors: {5: 'a'}, isAttachmentWithText: true}),
            ...say('50', {pendingAction: 'add', errors: {5: 'a'}}),
        },
        [`${REPORT_DRAFT_COMMENT}5`]: 'Half a thought',
    });
    // Still waits to be sent
    await Lodex.layOver([[mergeUpdate(`${REPORT_ACTIONS}5`, say('51', {pendingAction: 'add'}))]]);
    // Takes the waiting entry 51 off again, so that it doesn't lie over the room of the next test.
    onTestFinished(() => Lodex.layOver([]));
    const removal = [setUpdate(`${REPORT}5`, null), setUpdate(`${REPORT_ACTIONS}5`, null)];
    const invitation = [setUpdate(`${REPORT}5`, room), setUpdate(`${REPORT_ACTIONS}5`, say('40'))];
    // The removal comes first by itself, and the later list repeats it with the invitation behind
    // it. Room 5 is thus restored by what has already arrived, and its texts must not go to the
    // own chat.
    await applyNews({updates: removal, later: [...removal, ...invitation], isForAnother: () => false});
    // The text of entry 50 is put below the draft that was there already.
    await vi.waitFor(() => expect(Lodex.getCached(`${REPORT_DRAFT_COMMENT}5`)).toBe('Half a thought\nHi'));
    // Entry 40 comes with the invitation, 49 and 51 are kept, and 50 has become a draft. Keys that
    // are whole numbers are listed in ascending order, so the order of insertion plays no part.
    expect(Object.keys(getAllReportActions('5'))).toEqual(['40', '49', '51']);
    expect(Lodex.getCached(`${REPORT_DRAFT_COMMENT}6`)).toBeUndefined();
});

// Each row names the case, the records that bring it about and the draft expected in the own chat
// at the end. In the last row the user is an admin of policy B and can still write, so the draft
// stays in chat 5 and only 'Last' arrives.
test.each<[string, Record<string, object>, string]>([
    ['is archived', {[`${REPORT_NAME_VALUE_PAIRS}5`]: ARCHIVED}, 'Half a thought\nLast'],
    ['is left to the admins', {[`${REPORT}5`]: {reportID: '5', policyID: 'A', writeCapability: 'admins'}}, 'Half a thought\nLast'],
    ['is not there any more', {[`${REPORT}5`]: {reportID: '5', errorFields: {notFound: {5: 'a'}}}}, 'Half a thought\nLast'],
    ['is left to the user and other admins', {[`${REPORT}5`]: {reportID: '5', policyID: 'B', writeCapability: 'admins'}}, 'Last'],
])('what was typed in a chat that %s goes on, once, where the user can write', async (_, changes, own) => {
    startReportChat();
    // The user has the role 'user' in policy A and 'admin' in B, which alone separates the second
    // row from the fourth. Chat 7 is still open at this point.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 9, email: 'me@example.com'},
        [`${POLICY}A`]: {id: 'A', role: 'user'},
        [`${POLICY}B`]: {id: 'B', role: 'admin'},
        [`${REPORT}5`]: {reportID: '5', type: 'chat', chatType: 'policyRoom'},
        [`${REPORT}6`]: {reportID: '6', type: 'chat', chatType: 'selfDM', participants: {9: {notificationPreference: 'always'}}},
        [`${REPORT}7`]: {reportID: '7', type: 'chat', chatType: 'policyExpenseChat'},
        [`${REPORT_DRAFT_COMMENT}5`]: 'Half a thought',
        [`${REPORT_DRAFT_COMMENT}7`]: 'Last',
    });
    await Lodex.multiSet(changes);
    // 'Last' is added here by hand, as chat 7 hasn't been archived yet. For the last row the
    // missing draft gives '\nLast', which trims to 'Last', so the check holds at once.
    await vi.waitFor(() => expect(`${Lodex.getCached(`${REPORT_DRAFT_COMMENT}6`) ?? ''}\nLast`.trim()).toBe(own));
    // Archiving chat 7 sends its draft after the first. Once 'Last' has arrived, a second copy
    // from chat 5, or one that should have stayed there, would show up in front of it or behind
    // it.
    await Lodex.merge(`${REPORT_NAME_VALUE_PAIRS}7`, ARCHIVED);
    await vi.waitFor(() => expect(Lodex.getCached(`${REPORT_DRAFT_COMMENT}6`)).toBe(own));
});

test('a report is forgotten with the threads and expenses in it', async () => {
    const expense = {reportActionID: '30', actionName: 'IOU', originalMessage: {type: 'create', IOUTransactionID: '300'}};
    // Places an expense in the lowest chat, so that forgetting chat 1 has to go down two threads
    // to reach transaction 300.
    await plant({}, {}, {30: expense});
    // Report 4 is linked to none of the others and has to survive.
    await Lodex.multiSet({[`${TRANSACTION}300`]: {transactionID: '300'}, [`${REPORT}4`]: {reportID: '4'}});
    deleteReport('1', true);
    await new Promise(setImmediate);
    // Compares all keys left in the store, so that a forgotten list of actions or a transaction
    // would fail the test too. Only the session is left out.
    expect([...(await Lodex.getAllKeys())].filter((key) => key !== LODEXKEYS.SESSION)).toEqual([`${REPORT}4`]);
});
