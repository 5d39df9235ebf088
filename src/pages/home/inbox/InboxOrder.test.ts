/*
 * Checks the incremental order of the inbox against real writes to the store. The first test
 * compares it after every step with a fresh InboxOrder, and the second follows one thread as it
 * enters and leaves the list. Nothing here clears the store in between, so the second test asks
 * only about its own thread.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {InboxOrder} from './InboxOrder';
import type {InboxView} from './InboxOrder';

/**
 * Shared by all calls, because update compares betas and localeCompare by identity: a new function
 * each time would force a full build, and moving would go untested.
 */
const VIEW: InboxView = {
    currentReportID: '',
    priorityMode: 'default',
    betas: undefined,
    localeCompare: (a, b) => a.localeCompare(b),
    changes: 0,
};

/**
 * The minute is padded to two digits, so 7 becomes 10:07 and the timestamps sort as text in order
 * of time.
 */
const room = (id: number, minute: number, isPinned = false): Report => ({
    reportID: `${id}`,
    type: 'chat',
    chatType: 'policyRoom',
    reportName: `#room-${id}`,
    participants: {1: {notificationPreference: 'always'}},
    lastMessageText: 'Hello',
    lastVisibleActionCreated: `2025-01-01 10:${String(minute).padStart(2, '0')}:00.000`,
    isPinned,
});

beforeAll(async () => {
    // The keys are set up before the first write. Account 1 is the participant that the rooms
    // name.
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1});
});

test('moving only the chats that changed gives the order that sorting all would', async () => {
    const order = new InboxOrder();
    // Thirty rooms share eleven minutes, 0 to 10, so many of them tie on time.
    await Lodex.multiSet(Object.fromEntries(Array.from({length: 30}, (_, id) => [`report_${id + 1}`, room(id + 1, (id * 7) % 11)])));
    expect(order.update(VIEW)).toHaveLength(30);
    const stop = order.follow(() => {});
    for (let step = 1; step <= 60; step += 1) {
        // Step 5 gives 65 % 35 + 1 = 31, a room that the first thirty lack, so additions are
        // covered too.
        const id = ((step * 13) % 35) + 1;
        await Lodex.multiSet({
            [`report_${step % 9}`]: null,
            [`report_${id}`]: room(id, step % 17, step % 5 === 0),
            [`reportDraftComment_${(step - 1) % 30}`]: null,
            [`reportDraftComment_${step % 30}`]: 'draft',
        });
        // The new object has no earlier order to move within, so it sorts everything.
        expect(order.update(VIEW)).toEqual(new InboxOrder().update(VIEW));
    }
    stop();
});

test('the thread of an expense is listed once its report has another one', async () => {
    const order = new InboxOrder();
    order.follow(() => {});
    // Expense 1 points to thread 91, which is stored below; expense 2 points to 92, for which no
    // report is written.
    const expense = (id: number) => ({
        reportActionID: `${id}`,
        actionName: 'IOU' as const,
        created: '2025-01-01 10:00:00.000',
        childReportID: `9${id}`,
        message: [{type: 'COMMENT', html: '$5.00 expense', text: '$5.00 expense'}],
        originalMessage: {type: 'create' as const, IOUTransactionID: `${id}`, IOUReportID: '80'},
    });
    const report: Report = {reportID: '80', type: 'expense', reportName: 'Trip', participants: {1: {notificationPreference: 'always'}}};
    const thread: Report = {...room(91, 1), chatType: undefined, parentReportID: '80', parentReportActionID: '1'};
    await Lodex.set('report_91', thread);
    const list = async (transactionCount: number, entries: number) => {
        // Merging null removes an entry, so going from two entries to one takes expense 2 away.
        const actions = Object.fromEntries([1, 2].map((id) => [id, id > entries ? null : expense(id)]));
        const lastMessageText = `${entries} entries`;
        await Promise.all([
            Lodex.set('report_80', {...report, transactionCount, lastMessageText}),
            Lodex.merge('reportActions_80', actions),
        ]);
        return order.update(VIEW);
    };
    // The count and the entries must both say one for the thread to be left out.
    expect(await list(1, 1)).not.toContain('91');
    expect(await list(2, 2)).toContain('91');
    // The entry of an expense that the user deletes goes once the service has answered
    expect(await list(1, 2)).toContain('91');
    expect(await list(1, 1)).not.toContain('91');
});
