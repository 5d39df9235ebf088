/*
 * Tests how contextMenuRef passes calls to the mounted menu and how getShownEntries picks entries
 * for given conditions. The first group mounts a fake menu that logs each opening and closing,
 * with fake timers because a delayed hide waits 800 ms. The second group varies a plain comment
 * written by the signed-in account and compares entry names in menu order. The mounted instance is
 * module state shared by the tests, so it is taken away after each one.
 */
import {afterEach, assert, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {Clipboard} from '@src/libs/platform/Clipboard';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {contextMenuRef} from './contextMenuRef';
import type {ContextMenuInstance, ShowContextMenuRequest} from './contextMenuRef';
import {getShownEntries} from './entries';
import type {ContextMenuConditions, ContextMenuPayload} from './types';

const {REPORT_ACTION, REPORT, EMAIL, LINK} = CONST.CONTEXT_MENU_TYPES;

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    // Account 1 is also the default author of the comments below, which makes them the user's own
    // for edit, delete and following a thread.
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1, email: 'ann@firm.com'});
});

/** A menu that opens and closes at once. */
function mountMenu() {
    const shown: string[] = [];
    const instance: ContextMenuInstance = {
        instanceIDRef: {current: ''},
        // The selection doubles as the instance ID, so 'a' and 'b' count as two separate openings.
        showContextMenu: ({selection}) => {
            instance.instanceIDRef.current = selection;
            shown.push(selection);
        },
        // The log needs the ID before it is emptied. onHide comes last because the next menu may
        // open from it and set a new ID, which must not be wiped.
        hideContextMenu: (options) => {
            shown.push(`-${instance.instanceIDRef.current}`);
            instance.instanceIDRef.current = '';
            options?.onHide?.();
        },
        showDeleteModal: () => shown.push('delete'),
        hideDeleteModal: () => {},
        isActiveReportAction: () => true,
        clearActiveReportAction: () => {},
        getAnchor: () => null,
    };
    contextMenuRef.setInstance(instance);
    // The same array keeps growing, so a test can look at it again after later calls.
    return shown;
}
const request = (selection: string): ShowContextMenuRequest => ({type: LINK, event: new MouseEvent('contextmenu'), selection});

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
    contextMenuRef.setInstance(null);
    vi.useRealTimers();
});

test('does nothing before the menu is on the page', () => {
    contextMenuRef.showContextMenu(request('a'));
    contextMenuRef.hideContextMenu(true);
    // Without an instance the answer is false, not undefined. The two calls before it just have to
    // return without throwing.
    expect(contextMenuRef.isActiveReportAction('1')).toBe(false);
});

test('closes one menu before it opens the next', () => {
    const shown = mountMenu();
    contextMenuRef.showContextMenu(request('a'));
    contextMenuRef.showContextMenu(request('b'));
    // The second request finds the ID 'a' still set, so the menu is hidden first and 'b' opens
    // from the onHide callback.
    expect(shown).toEqual(['a', '-a', 'b']);
});

test('a late farewell leaves the next menu alone', () => {
    const shown = mountMenu();
    contextMenuRef.showContextMenu(request('a'));
    contextMenuRef.hideContextMenu(true);
    contextMenuRef.showContextMenu(request('b'));
    // The pending hide remembered 'a', but the ID is 'b' by now, so it does nothing. The '-a' in
    // the log comes from opening 'b', not from the timer.
    vi.advanceTimersByTime(800);
    expect(shown).toEqual(['a', '-a', 'b']);
    // This time nothing opens in between, so the ID is still 'b' when the timer fires and the menu
    // does close.
    contextMenuRef.hideContextMenu(true);
    vi.advanceTimersByTime(800);
    expect(shown.at(-1)).toBe('-b');
});

/**
 * The given fields replace defaults as a whole: a new message array takes the place of the old one
 * instead of being merged with it.
 */
const comment = (fields: Partial<ReportAction> = {}) =>
    ({
        reportActionID: '7',
        actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT,
        actorAccountID: 1,
        created: '2026-01-01 10:00:00.000',
        message: [{type: 'COMMENT', html: 'hi', text: 'hi'}],
        ...fields,
    }) as ReportAction;
/**
 * Debug mode and the offline state are left undefined, which counts as debug off and online.
 */
const conditions = (fields: Partial<ContextMenuConditions> = {}): ContextMenuConditions => ({
    type: REPORT_ACTION,
    reportAction: comment(),
    reportID: '5',
    isArchivedRoom: false,
    isHoroloReport: false,
    isPinnedChat: false,
    isUnreadChat: false,
    isThreadReportParentAction: false,
    ...fields,
});

// The fields are laid over the default conditions, and the order of the names counts. The first
// row has no joinThread because authors follow their own message by default, and no leaveThread
// because there is no childReportID yet. In the archived room replyInThread is missing for that
// same lack of a thread.
test.each([
    ['own message', {}, 'emojiReaction replyInThread edit markAsUnread copyMessage copyLink delete'],
    [
        "somebody else's",
        {reportAction: comment({actorAccountID: 2})},
        'emojiReaction replyInThread markAsUnread joinThread copyMessage copyLink',
    ],
    ['above its thread', {isThreadReportParentAction: true}, 'emojiReaction edit markAsUnread copyMessage copyLink delete'],
    ['archived room', {isArchivedRoom: true}, 'markAsUnread copyMessage copyLink'],
    ['calendar bot', {isHoroloReport: true}, 'emojiReaction replyInThread markAsUnread copyMessage copyLink'],
    ['deleted', {reportAction: comment({message: [{type: 'COMMENT', html: '', text: ''}]})}, ''],
    ['link', {type: LINK, reportAction: undefined}, 'copyLink'],
    ['address', {type: EMAIL, reportAction: undefined}, 'copyEmail'],
    ['unread pinned chat', {type: REPORT, reportAction: undefined, isPinnedChat: true, isUnreadChat: true}, 'markAsRead unpin'],
])('offers for %s what can be done', (_name, fields, names) => {
    const shown = getShownEntries(conditions(fields), false);
    expect(shown.map(({name}) => name).join(' ')).toBe(names);
});

test('a copied entry says what the chat shows', async () => {
    await IntlStore.load('en');
    const setString = vi.spyOn(Clipboard, 'setString').mockReturnValue();
    // Sends copyMessage down its plain text branch, so watching setString is enough.
    vi.spyOn(Clipboard, 'canSetHtml').mockReturnValue(false);
    const originalMessage = {oldMerchant: 'Ferry', merchant: 'Train'};
    // The stored text names no merchant, so a match below proves that the wording was built from
    // originalMessage.
    const message = [{type: 'COMMENT', html: 'changed the expense', text: 'changed the expense'}];
    const reportAction = comment({
        actionName: CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE,
        originalMessage,
        message,
    });
    const copy = getShownEntries(conditions({reportAction}), false).find(({name}) => name === 'copyMessage');
    // Narrows the type as well: an entry that draws itself has no onPress.
    assert(copy && 'onPress' in copy);
    // Passing false for isPopover keeps the copy from scheduling a hide.
    copy.onPress(false, {reportAction, selection: ''} as ContextMenuPayload);
    // The new merchant has to come before the old one; the words between them are left open.
    expect(setString).toHaveBeenCalledWith(expect.stringMatching(/merchant.*Train.*Ferry/));
});

test('the small menu leads to what it does not show', () => {
    const mini = getShownEntries(conditions(), true).map(({name}) => name);
    expect(mini).toEqual(['emojiReaction', 'replyInThread', 'edit', 'menu']);
    // Apart from menu, both lists together make up the row for an own message in the table above.
    expect(getShownEntries(conditions(), false, mini).map(({name}) => name)).toEqual(['markAsUnread', 'copyMessage', 'copyLink', 'delete']);
});
