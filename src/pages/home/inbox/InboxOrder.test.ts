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

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1});
});

test('moving only the chats that changed gives the order that sorting all would', () => {
    const order = new InboxOrder();
    let records: InboxRecords = {
        reports: Object.fromEntries(Array.from({length: 30}, (_, id) => [`report_${id + 1}`, room(id + 1, (id * 7) % 11)])),
        currentReportID: '',
        priorityMode: 'default',
        betas: undefined,
        transactionViolations: undefined,
        reportNameValuePairs: undefined,
        reportAttributes: undefined,
        draftComments: {},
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
