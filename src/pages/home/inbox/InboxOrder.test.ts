import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {InboxOrder} from './InboxOrder';
import type {InboxRecords} from './InboxOrder';

const localeCompare = (a: string, b: string) => a.localeCompare(b);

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

const EMPTY: InboxRecords = {
    reports: {},
    currentReportID: '',
    priorityMode: 'default',
    betas: undefined,
    transactionViolations: undefined,
    reportNameValuePairs: undefined,
    reportAttributes: undefined,
    draftComments: {},
};

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1});
});

test('moving only the chats that changed gives the order that sorting all would', () => {
    const order = new InboxOrder();
    let records: InboxRecords = {
        ...EMPTY,
        reports: Object.fromEntries(Array.from({length: 30}, (_, id) => [`report_${id + 1}`, room(id + 1, (id * 7) % 11)])),
    };
    expect(order.update(records, localeCompare)).toHaveLength(30);
    for (let step = 1; step <= 60; step += 1) {
        const id = ((step * 13) % 35) + 1;
        const {[`report_${step % 9}`]: _gone, ...reports} = records.reports;
        records = {
            ...records,
            reports: {...reports, [`report_${id}`]: room(id, step % 17, step % 5 === 0)},
            draftComments: {[`reportDraftComment_${step % 30}`]: 'draft'},
        };
        expect(order.update(records, localeCompare)).toEqual(new InboxOrder().update(records, localeCompare));
    }
});

test('the thread of an expense is listed once its report has another one', async () => {
    const order = new InboxOrder();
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
    const list = async (count: number) => {
        const reports = {report_80: {...report, transactionCount: count}, report_91: thread};
        const actions = Object.fromEntries([1, 2].map((id) => [id, id > count ? null : expense(id)]));
        await Lodex.multiSet(reports);
        await Lodex.merge('reportActions_80', actions);
        return order.update({...EMPTY, reports}, localeCompare);
    };
    expect(await list(1)).not.toContain('91');
    expect(await list(2)).toContain('91');
    expect(await list(1)).not.toContain('91');
});
