/*
 * Tests how live events change what the client stores and when a message is announced. The push
 * channel is replaced by a map of listeners, so a test subscribes first, then sends an event by
 * calling the stored handler itself and reads the outcome from the real Lodex store. Window state
 * and the notification call are mocks, which lets the last table vary one condition at a time.
 * Every test starts from the same signed-in user and chat 7, written anew beforehand.
 */
import {afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import {showCommentNotification} from '@src/libs/platform/LocalNotification';
import Navigation from '@src/libs/Navigation/Navigation';
import {isVisible} from '@src/libs/platform/Visibility';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {showReportActionNotification, subscribeToReportLeavingEvents, subscribeToReportTypingEvents} from '.';

const {REPORT, REPORT_USER_IS_LEAVING_ROOM, REPORT_USER_IS_TYPING} = LODEXKEYS.DARUZUZION;
const [ME, PRIYA] = [1, 2];

/** What the client listens for, by channel and event. */
const listeners = vi.hoisted(() => new Map<string, (data: unknown) => void>());
// Vitest lifts this above the imports, which is why the map it fills has to come from vi.hoisted.
// A later subscription to the same channel and event takes the place of the earlier one.
vi.mock('@src/libs/server/Pusher', () => ({
    subscribe: (channel: string, event: string, onEvent: (data: unknown) => void) => {
        listeners.set(`${channel} ${event}`, onEvent);
        return Promise.resolve();
    },
    getPusherSocketID: () => undefined,
}));
vi.mock('@src/libs/server/ActiveClientManager', () => ({isClientTheLeader: vi.fn<() => boolean>()}));
vi.mock('@src/libs/platform/LocalNotification', () => ({showCommentNotification: vi.fn<() => Promise<void>>()}));
vi.mock('@src/libs/platform/Visibility', () => ({isVisible: vi.fn<() => boolean>(), hasFocus: () => true}));

/**
 * Without a matching subscription the optional call does nothing, so a wrong channel or event name
 * shows up only as a failed expectation.
 */
const hear = (event: string, accountID: number, isOn = true) =>
    listeners.get(`private-report-reportID-7 client-${event}`)?.({[accountID]: isOn});

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
beforeEach(async () => {
    // Only these two are faked. setImmediate has to stay real, because the helpers below wait on
    // it and would hang otherwise.
    vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
    vi.mocked(isClientTheLeader).mockReturnValue(true);
    vi.mocked(isVisible).mockReturnValue(false);
    await Lodex.set(LODEXKEYS.SESSION, {accountID: ME, email: 'me@example.com'});
    // Set, not merged, so that participants and parent links from an earlier test are gone. The
    // read time lies an hour before the sample message, which therefore counts as unread.
    await Lodex.set(`${REPORT}7`, {
        reportID: '7',
        type: 'chat',
        participants: {[ME]: {notificationPreference: 'always'}},
        lastReadTime: '2026-01-01 10:00:00.000',
    });
});
afterEach(() => {
    vi.useRealTimers();
    // The last table counts calls per case, so earlier calls must not carry over. Return values
    // are given again before each test.
    vi.clearAllMocks();
});

test('typing shows for a moment after the last event', async () => {
    await subscribeToReportTypingEvents('7');
    const typing = async (milliseconds: number) => {
        vi.advanceTimersByTime(milliseconds);
        // Moving the clock only fires the timers. The writes they start need these two waits
        // before the cache shows them.
        await Lodex.get(`${REPORT_USER_IS_TYPING}7`);
        await new Promise(setImmediate);
        return Lodex.getCached(`${REPORT_USER_IS_TYPING}7`);
    };
    [ME, PRIYA, CONST.ACCOUNT_ID.VALETOR].forEach((accountID) => hear('userIsTyping', accountID));
    const valetor = {[CONST.ACCOUNT_ID.VALETOR]: true};
    // The user's own typing was sent too but must not appear.
    expect(await typing(1400)).toEqual({[PRIYA]: true, ...valetor});
    hear('userIsTyping', PRIYA);
    // 2800 ms after the first event but 1400 after the second, so a new event has to restart the
    // wait.
    expect(await typing(1400)).toEqual({[PRIYA]: true, ...valetor});
    // Now 1600 ms after the second event, which is too long for a person, while the other account
    // still shows after 3000.
    expect(await typing(200)).toEqual({[PRIYA]: false, ...valetor});
    // 10100 ms after its only event this account has ended as well.
    expect(await typing(7100)).toEqual({[PRIYA]: false, [CONST.ACCOUNT_ID.VALETOR]: false});

    // What was written ends it at once; what others write does not
    hear('userIsTyping', CONST.ACCOUNT_ID.VALETOR);
    await Lodex.merge(`${REPORT}7`, {lastActorAccountID: PRIYA, lastVisibleActionCreated: '2026-01-01 11:00:00.000'});
    expect(await typing(0)).toMatchObject(valetor);
    await Lodex.merge(`${REPORT}7`, {lastActorAccountID: CONST.ACCOUNT_ID.VALETOR, lastVisibleActionCreated: '2026-01-01 11:00:01.000'});
    // No time has passed here, so the new message ended it and not a timer.
    expect(await typing(0)).toMatchObject({[CONST.ACCOUNT_ID.VALETOR]: false});
});

test('a leaving event that anybody can send closes a report only once the user has left it', async () => {
    await subscribeToReportLeavingEvents('7');
    const isLeaving = async () => {
        await new Promise(setImmediate);
        return Lodex.getCached(`${REPORT_USER_IS_LEAVING_ROOM}7`);
    };
    hear('userIsLeavingRoom', ME);
    expect(await isLeaving()).toBe(false);
    await Lodex.merge(`${REPORT}7`, {participants: {[ME]: {notificationPreference: 'hidden'}}});
    // No second event is sent: the change to the report alone has to turn the flag.
    expect(await isLeaving()).toBe(true);
});

const message: ReportAction = {
    reportActionID: '70',
    actionName: 'ADDCOMMENT',
    actorAccountID: PRIYA,
    created: '2026-01-01 11:00:00.000',
    message: [{type: 'COMMENT', html: 'Hi', text: 'Hi'}],
};

/** Makes the chat the thread of the only expense of a report. */
async function makeThread(notificationPreference: 'always' | 'mute') {
    const originalMessage = {type: 'create', IOUTransactionID: '9'};
    const entry = {...message, reportActionID: '80', actionName: 'IOU', childReportID: '7', originalMessage};
    await Lodex.set(`${REPORT}8`, {reportID: '8', type: 'expense', participants: {[ME]: {notificationPreference}}});
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}8`, {80: entry as ReportAction});
    // The link is needed in both directions, here and as childReportID above. Chat 7 itself keeps
    // 'always', so only the setting of report 8 differs between the two cases that use this.
    await Lodex.merge(`${REPORT}7`, {parentReportID: '8', parentReportActionID: '80'});
}

// Each row gives a name, the fields that replace those of the sample message, a change to the
// starting state, and whether a notification is due. The row with 10:00:00.000 equals the stored
// read time exactly, and that already counts as read.
test.each<[string, Partial<typeof message>, () => unknown, boolean]>([
    ['a message to an unseen window', {}, () => {}, true],
    ['a message in another window', {}, () => vi.mocked(isClientTheLeader).mockReturnValue(false), false],
    ['a message in a muted chat', {}, () => Lodex.merge(`${REPORT}7`, {participants: {[ME]: {notificationPreference: 'mute'}}}), false],
    ['a message about the only expense of a muted report', {}, () => makeThread('mute'), false],
    ['a message about the only expense of another report', {}, () => makeThread('always'), true],
    ["the user's own message", {actorAccountID: ME}, () => {}, false],
    ['a message that was read elsewhere', {created: '2026-01-01 10:00:00.000'}, () => {}, false],
    ['a deleted message', {message: [{type: 'COMMENT', html: '', text: ''}]}, () => {}, false],
    ['a whisper to somebody else', {message: [{type: 'COMMENT', html: 'Hi', whisperedTo: [3]}]}, () => {}, false],
    ['a message in the chat that the user looks at', {}, () => vi.mocked(isVisible).mockReturnValue(true), false],
])('%s', async (_name, fields, prepare, isAnnounced) => {
    // Chat 7 is on top in every row, so visibility alone separates the first row from the last.
    vi.spyOn(Navigation, 'getTopmostReportId').mockReturnValue('7');
    await prepare();
    showReportActionNotification('7', {...message, ...fields});
    // Checked without waiting, so the decision has to fall within the call itself.
    expect(showCommentNotification).toHaveBeenCalledTimes(isAnnounced ? 1 : 0);
});
