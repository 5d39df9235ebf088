/*
 * Runs findUnreadMarkerIndex over a table of lists and contexts and compares the ID of the entry
 * it points at. Each case starts from the same default context and changes what its name speaks
 * of: what was there before, how far the user has scrolled, what was there when the chat opened,
 * or what came during an outage. Since an ID is by default the minute of its message, an expected
 * '20' means the message of 10:20.
 */
import {describe, expect, test} from 'vitest';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {findUnreadMarkerIndex} from './unreadMarker';
import type {UnreadMarkerContext} from './unreadMarker';

const ME = 1;
/**
 * The default author in said, so a case names an author mainly where the message is the user's
 * own.
 */
const OTHER = 2;

/** A message of a minute of one hour; its ID is the minute. */
const said = (minute: number, actorAccountID = OTHER, fields: Partial<ReportAction> = {}) =>
    ({
        reportActionID: String(minute),
        created: `2026-03-01 10:${minute}:00.000`,
        actionName: 'ADDCOMMENT',
        actorAccountID,
        ...fields,
    }) as ReportAction;

/**
 * Keyed by ID, so a case can show the same entry in an earlier state. With said(15, ME,
 * {reportActionID: '20'}) among the previous actions and said(20, ME) in the list, entry 20 has
 * moved from 10:15 to 10:20 and is not a new one.
 */
const byID = (actions: ReportAction[]) => Object.fromEntries(actions.map((action) => [action.reportActionID, action]));

/**
 * The last message read, by default. Minutes go into the time without padding, so they need two
 * digits: said(5) would give 10:5:00, which as text sorts after 10:40:00.
 */
const read = said(10);
/**
 * Newest first, as the lists of the cases are too. With the marker time at minute 10, the entries
 * 40, 30 and 20 are unread and the oldest of them, at index 2, bears the marker; with the time at
 * minute 40 none is left.
 */
const list = [said(40), said(30), said(20), read];

/**
 * Stands for a first look at the list: read up to minute 10, nothing known from before, not
 * scrolled. The changes are spread last and so win. Fields without a default, such as opened and
 * lostConnectionAt, are absent unless a case sets them.
 */
const context = (changes: Partial<UnreadMarkerContext> = {}): UnreadMarkerContext => ({
    unreadMarkerTime: read.created,
    currentUserAccountID: ME,
    previousActions: undefined,
    previousMarkerActionID: undefined,
    scrollOffset: 0,
    ...changes,
});

// The title runs on into the name of each case, so a name begins with the place of the marker.
describe('the unread marker stands', () => {
    // A row holds the name, the list, the changes and the expected ID, with undefined for no
    // marker. Several rows pin a limit between them. Scroll offsets 249 and 250 lie on either side
    // of the one for new messages: at 249 they get no marker, at 250 message 20 does. An own
    // message 20 gets none if previousActions lacks it, but bears the marker if there are no
    // previousActions at all. After an outage the marker goes to 30, the first message received,
    // unless lostConnectionAt is 10:25, which makes the own message of 10:20 older than the
    // outage.
    test.each<[string, ReportAction[], Partial<UnreadMarkerContext>, string | undefined]>([
        ['on the oldest unread message', list, {}, '20'],
        ['nowhere when all is read', list, {unreadMarkerTime: said(40).created}, undefined],
        [
            'nowhere for a message that comes in under the eyes of the user',
            list,
            {previousActions: byID([read]), scrollOffset: 249},
            undefined,
        ],
        [
            'on a message that comes in while older ones are read',
            [said(20), read],
            {previousActions: byID([read]), scrollOffset: 250},
            '20',
        ],
        [
            'nowhere for a message that comes in while the list fills',
            [said(30), read],
            {opened: {time: said(20).created, actions: undefined}},
            undefined,
        ],
        [
            'on a message that was there when the chat opened',
            [said(30), read],
            {opened: {time: said(20).created, actions: byID([said(30)])}},
            '30',
        ],
        [
            'on a message from before the visit that is loaded after the others',
            [said(20), read],
            {previousActions: byID([read]), opened: {time: said(30).created, actions: undefined}},
            '20',
        ],
        ['not on an own message just written', [said(20, ME), read], {previousActions: byID([read])}, undefined],
        [
            'not on an own message that has just been sent',
            [said(20, ME), read],
            {previousActions: byID([said(20, ME, {pendingAction: 'add', isOptimisticAction: true}), read])},
            undefined,
        ],
        [
            'not on an own message that gets its time from the service while it is being sent',
            [said(20, ME, {pendingAction: 'add', isOptimisticAction: true}), read],
            {previousActions: byID([said(15, ME, {reportActionID: '20', pendingAction: 'add', isOptimisticAction: true}), read])},
            undefined,
        ],
        [
            'not on an own task that is stored a moment after the chat opens at its end',
            [said(20, ME, {pendingAction: 'add'}), read],
            {previousActions: byID([read]), opened: {time: said(30).created, actions: byID([read])}},
            undefined,
        ],
        [
            'not on an own preview that a further expense brings down',
            [said(20, ME, {actionName: 'REPORTPREVIEW', childLastActorAccountID: ME}), read],
            {previousActions: byID([said(10, ME, {reportActionID: '20', actionName: 'REPORTPREVIEW'}), read])},
            undefined,
        ],
        [
            'not on the question about an expense that was tracked just before the chat opened',
            [said(20, OTHER, {actionName: 'ACTIONABLETRACKEXPENSEWHISPER'}), read],
            {opened: {time: said(30).created, actions: undefined}},
            undefined,
        ],
        [
            'on that question once it was marked as unread with what the user wrote after it',
            [said(30, ME), said(20, OTHER, {actionName: 'ACTIONABLETRACKEXPENSEWHISPER'}), read],
            {opened: {time: said(40).created, actions: undefined}},
            '20',
        ],
        ['on an own message that was marked as unread', [said(20, ME), read], {previousActions: undefined}, '20'],
        [
            'not on an own message from another device that is loaded once the chat is open',
            [said(20, ME), read],
            {opened: {time: said(30).created, actions: byID([read])}},
            undefined,
        ],
        [
            'where it stood when an own message follows what is new',
            [said(30, ME), said(20), read],
            {previousActions: byID([said(20), read]), previousMarkerActionID: '20'},
            '20',
        ],
        [
            'on an older own message that was marked as unread and is loaded after the others',
            [said(30), said(20, ME), read],
            {previousActions: byID([said(30)]), previousMarkerActionID: '30'},
            '20',
        ],
        [
            'nowhere once the message above the own one is deleted',
            [said(30, ME), read],
            {previousActions: byID([said(30, ME), said(20), read]), previousMarkerActionID: '20'},
            undefined,
        ],
        [
            'on the first message from the time without a connection, though it counts as read',
            list,
            {unreadMarkerTime: said(40).created, earliestReceivedOfflineMessageID: '30'},
            '30',
        ],
        [
            'on such a message also where own words from before it still wait',
            [said(30), said(20, ME, {pendingAction: 'add', isOptimisticAction: true}), read],
            {earliestReceivedOfflineMessageID: '30'},
            '30',
        ],
        [
            'on such a message also where own words from before it count as sent, but have not moved behind it yet',
            [said(30), said(20, ME), read],
            {earliestReceivedOfflineMessageID: '30'},
            '30',
        ],
        [
            'on an own message from before an outage that was marked as unread, whatever came meanwhile',
            [said(30), said(20, ME), read],
            {earliestReceivedOfflineMessageID: '30', lostConnectionAt: said(25).created},
            '20',
        ],
        [
            'on a preview by whoever acted last in its report',
            [said(20, ME, {actionName: 'REPORTPREVIEW', childLastActorAccountID: OTHER}), read],
            {previousActions: byID([read]), scrollOffset: 300},
            '20',
        ],
    ])('%s', (_name, actions, changes, expected) => {
        // Looking the entry up makes the case independent of its position in the list. An index
        // outside the list, such as -1, yields undefined, which the optional chaining passes on to
        // match the cases without a marker.
        expect(actions[findUnreadMarkerIndex(actions, context(changes))]?.reportActionID).toBe(expected);
    });
});
