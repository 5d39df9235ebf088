/*
 * These tests run the helpers for report actions against small hand-built actions and compare ids,
 * texts or flags with literal expectations. The builders `action` and `money` fill in an ordinary
 * entry, so that a case names just the fields it is about. Some helpers take their actions as
 * arguments, while others read the session, a report or stored actions from Lodex. That store is
 * shared by all cases, which is why it is emptied before each one and a test writes what it needs
 * before it calls a helper.
 */
import {beforeEach, expect, it, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import {
    canActionsBeGrouped,
    getCombinedReportActions,
    getLastVisibleAction,
    getLastVisibleMessage,
    getOneTransactionThreadReportAction,
    getSortedReportActions,
    getSortedReportActionsForDisplay,
    isDeletedAction,
    shouldReportActionBeVisible,
} from '.';

/**
 * ME is the account in the session, and OTHER is the author of an action unless a case names
 * another. A case about the user's own message therefore has to set `actorAccountID` itself.
 */
const ME = 1;
const OTHER = 2;

// The keys are registered once while the module loads, before the first hook touches the store.
Lodex.init({keys: LODEXKEYS});
beforeEach(async () => {
    // Clearing comes first because it would wipe the session too. Without it, the self chat stored
    // as `report_6` or the actions under `reportActions_8` would reach later tests.
    await Lodex.clear();
    await Lodex.set('session', {accountID: ME});
});

/** Tests give what they are about; whatever makes it a comment is filled in. */
function action(fields: Record<string, unknown>): ReportAction {
    // `id` and `text` are shorthands and are taken out here, so neither ends up as a field of the
    // action. The rest is spread last and beats the defaults, even with an explicit `undefined`:
    // `{created: undefined}` really gives an action without a time.
    const {id = '1', text = 'Hello', ...others} = fields;
    return {
        reportActionID: id,
        actionName: 'ADDCOMMENT',
        created: '2026-01-01 10:00:00.000',
        actorAccountID: OTHER,
        message: [{type: 'COMMENT', html: text, text}],
        ...others,
    } as ReportAction;
}

/**
 * The key is the action's own id, so of two actions with the same id the later one stays. Ids that
 * look like whole numbers are enumerated in ascending order, whatever order they were passed in.
 */
const byID = (...actions: ReportAction[]): ReportActions => Object.fromEntries(actions.map((entry) => [entry.reportActionID, entry]));
const idsOf = (actions: readonly ReportAction[]) => actions.map(({reportActionID}) => reportActionID);
/**
 * The transaction id follows from the action's id: `money({id: 'e'})` points to `te`. The payload
 * is written after the given fields, so an `originalMessage` among them would be lost; only its
 * type can be chosen.
 */
const money = (fields: Record<string, unknown>, type = 'create') =>
    action({actionName: 'IOU', ...fields, originalMessage: {type, IOUTransactionID: `t${String(fields.id)}`}});

it('puts the creation first, then what has no time, and a preview after what happened in its moment', () => {
    const actions = [
        action({id: '9'}),
        action({id: '10'}),
        action({id: 'preview', actionName: 'REPORTPREVIEW'}),
        action({id: 'early', created: '2025-12-31 00:00:00.000'}),
        action({id: 'none', created: undefined}),
        action({id: 'created', actionName: 'CREATED', created: '2026-05-05 00:00:00.000'}),
    ];
    // The creation leads although its date in May is the latest. Ids 9 and 10 share one moment and
    // are expected in string order, where '10' comes before '9'. The preview has that same moment
    // too, but goes behind both.
    const inOrder = ['created', 'none', 'early', '10', '9', 'preview'];
    expect(idsOf(getSortedReportActions(actions))).toEqual(inOrder);
    expect(idsOf(getSortedReportActions(actions, true))).toEqual(inOrder.toReversed());
    // The input still starts with '9', so sorting must work on a copy.
    expect(idsOf(actions)[0]).toBe('9');
});

// Each row gives a description, the fields and whether the action counts as deleted. An empty text
// means a deletion for a comment but not for a hold, and a fragment that lacks `html` altogether
// is not the same as one whose `html` is empty.
test.each([
    ['no message at all', {message: undefined}, true],
    ['an empty first fragment', {message: [{html: '', text: ''}]}, true],
    ['a fragment without HTML', {message: [{text: 'a'}]}, false],
    ['a mark on its payload', {originalMessage: {deleted: '2026-01-01'}}, true],
    ['a hold without text', {actionName: 'HOLD', message: []}, false],
])('knows a deleted action by %s', (_what, fields, isDeleted) => {
    expect(isDeletedAction(action(fields))).toBe(isDeleted);
});

// The last two columns are whether the user may write and whether the action shows. Report 77 is
// never stored, so the rows that mention it cover a report unknown to this client.
test.each([
    ['a comment', {}, true, true],
    ['a kind that this client does not know', {actionName: 'FROMTHEFUTURE'}, true, false],
    ['a copy under its old number', {id: '5', sequenceNumber: 5}, true, false],
    ['a whisper to somebody else', {originalMessage: {whisperedTo: [OTHER]}}, true, false],
    ['a whisper to the user', {originalMessage: {whisperedTo: [ME]}}, true, true],
    ['a deletion on its way', {message: [{html: ''}], pendingAction: 'delete'}, true, true],
    ['a deleted message', {message: [{html: ''}]}, true, false],
    ['a deleted message with replies', {message: [{html: ''}], childVisibleActionCount: 1}, true, true],
    ['a question that the user may answer', {actionName: 'ACTIONABLEMENTIONWHISPER'}, true, true],
    ['the same for somebody who may not write', {actionName: 'ACTIONABLEMENTIONWHISPER'}, false, false],
    ['the same when answered', {actionName: 'ACTIONABLEMENTIONWHISPER', originalMessage: {resolution: 'nothing'}}, true, false],
    ['the end of a chat', {actionName: 'CLOSED', originalMessage: {reason: 'policyDeleted'}}, true, false],
    ['an expense that went to an unknown report', {actionName: 'MOVEDTRANSACTION', originalMessage: {toReportID: '77'}}, true, false],
    ['the preview of a report that the user does not see', {actionName: 'REPORTPREVIEW', childReportID: '77'}, true, false],
])('decides whether %s shows', (_what, fields, canWrite, isVisible) => {
    // The id doubles as the key under which the action is stored. That is what hides the copy
    // under its old number: its key '5' equals its `sequenceNumber` 5.
    const entry = action(fields);
    expect(shouldReportActionBeVisible(entry, entry.reportActionID, canWrite)).toBe(isVisible);
});

it('lists what shows, newest first, each judged by its own key', () => {
    const newer = action({id: '2', created: '2026-01-02 10:00:00.000'});
    const hidden = action({id: '3', message: []});
    expect(idsOf(getSortedReportActionsForDisplay(byID(action({}), newer, hidden)))).toEqual(['2', '1']);
    // The same action without a message was left out one line above. With the third argument set
    // it stays in the list.
    expect(getSortedReportActionsForDisplay(byID(hidden), true, true)).toHaveLength(1);
    expect(getSortedReportActionsForDisplay(undefined)).toEqual([]);
});

/**
 * Turns an offset from the start of 2026 in UTC into the store's time format: `at(300_000)` gives
 * '2026-01-01 00:05:00.000'.
 */
const at = (milliseconds: number) => new Date(Date.UTC(2026, 0, 1) + milliseconds).toISOString().replace('T', ' ').replace('Z', '');
// The second column changes the current action, the third the one before it. Untouched, both have
// the same author and moment and would be grouped. The limit is inclusive: 300000 milliseconds
// still group, 300001 don't. For a submission by an admin, `adminAccountID` counts as the author
// in place of the actor, on either side.
test.each([
    ['within five minutes', {created: at(300_000)}, {}, true],
    ['a moment later', {created: at(300_001)}, {}, false],
    ['by a delegate', {delegateAccountID: 9}, {}, false],
    ['by somebody else', {actorAccountID: 3}, {}, false],
    ['below a preview', {}, {actionName: 'REPORTPREVIEW'}, false],
    ['submitted to a vacation delegate', {actionName: 'SUBMITTED', originalMessage: {vacationer: 'Ilse'}}, {}, false],
    ['below what a vacation delegate approved', {}, {actionName: 'APPROVED', originalMessage: {managerOnVacation: 'Ilse'}}, false],
    ['submitted by an admin, below the admin', {actionName: 'SUBMITTED', actorAccountID: 5, adminAccountID: OTHER}, {}, true],
    ['below what an admin submitted', {actorAccountID: 7}, {actionName: 'SUBMITTED', adminAccountID: 7}, true],
])('groups messages: %s', (_what, current, previous, isGrouped) => {
    expect(canActionsBeGrouped(action({created: at(0), ...current}), action({created: at(0), ...previous}))).toBe(isGrouped);
});

it('joins a report and the thread of its only expense, with the earlier creation', async () => {
    const report = [action({id: 'r', actionName: 'CREATED', created: at(0)}), money({id: 'e'}), money({id: 'k'}, 'track')];
    const thread = [action({id: 't', actionName: 'CREATED', created: at(5000)}), action({id: 'c', created: at(9000)})];
    // The report's creation at 0 wins over the thread's at 5000, and both money entries drop out,
    // which leaves the comment and 'r'.
    expect(idsOf(getCombinedReportActions(report, '7', thread, '6'))).toEqual(['c', 'r']);
    // With equal times the thread's creation is the one that stays.
    const sameTime = thread.map((entry) => ({...entry, created: at(0)}));
    expect(idsOf(getCombinedReportActions(report, '7', sameTime, '6'))).toContain('t');
    // Once report 6 is known as the user's chat with themselves, the tracked expense 'k' stays in
    // the list.
    await Lodex.set('report_6', {reportID: '6', chatType: 'selfDM'});
    expect(idsOf(getCombinedReportActions(report, '7', thread, '6'))).toContain('k');
    // Without a thread the very same array comes back, which `toBe` checks by identity.
    expect(getCombinedReportActions(report, undefined, thread)).toBe(report);
});

it('finds the only expense of a report, and none among two', () => {
    const report = {reportID: '6', type: 'expense'} as const;
    // Gives just the id of what was found, or undefined when there is no single expense.
    const find = (...actions: ReportAction[]) => getOneTransactionThreadReportAction(report, undefined, actions, false)?.reportActionID;
    expect(find(action({}), money({id: 'a'}))).toBe('a');
    expect(find(money({id: 'a'}), money({id: 'b'}))).toBeUndefined();
    // An expense without a message counts as deleted, so nothing is left to find.
    expect(find(money({id: 'a', message: []}))).toBeUndefined();
    expect(getOneTransactionThreadReportAction({reportID: '6', type: 'chat'}, undefined, [money({id: 'a'})])).toBeUndefined();
});

it('gives the newest message that may stand for a chat, also as it will be after a change', async () => {
    // This is the newest of the three, yet its error keeps it from standing for the chat. The
    // expected answer is therefore action 2, with its line break turned into a space.
    const failed = action({id: '3', created: at(3000), errors: {1: 'no'}});
    await Lodex.set(
        'reportActions_8',
        byID(action({id: '1', created: at(1000)}), action({id: '2', text: 'Two\nlines', created: at(2000)}), failed),
    );
    expect(getLastVisibleMessage('8', true)).toEqual({lastMessageText: 'Two lines'});
    // The third argument is laid over the stored actions without saving anything. Emptying the
    // text of action 2 or setting it to null both let action 1 move up.
    expect(getLastVisibleAction('8', true, {2: {message: [{html: ''}]}})?.reportActionID).toBe('1');
    expect(getLastVisibleAction('8', true, {2: null})?.reportActionID).toBe('1');
    // Its time lies between actions 1 and 2. While it waits to be added it still comes last if
    // somebody else wrote it; from the user themselves it keeps its place by time, and action 2
    // wins.
    const waiting = {...action({id: '4', created: at(1500)}), pendingAction: 'add'};
    expect(getLastVisibleAction('8', true, {4: waiting})?.reportActionID, 'written after what has arrived').toBe('4');
    expect(getLastVisibleAction('8', true, {4: {...waiting, actorAccountID: ME}})?.reportActionID).toBe('2');
    const attachment = action({
        message: [{text: '[Attachment]', html: '<img data-tallivo-source="a"/>', translationKey: 'common.attachment'}],
    });
    // The action handed in as the fourth argument is the one described. For an attachment
    // `lastMessageHtml` carries the translation key, not the image's markup.
    expect(getLastVisibleMessage('8', true, {}, attachment)).toEqual({
        lastMessageText: '[Attachment]',
        lastMessageHtml: 'common.attachment',
    });
});
