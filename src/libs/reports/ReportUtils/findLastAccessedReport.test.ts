/*
 * Fills the cache with a few reports and checks which one findLastAccessedReport chooses. The
 * first test has visit times on record, so these decide; the second has none, so lastReadTime
 * decides. In both, the report with the latest time must lose because it is filtered out
 * beforehand.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {findLastAccessedReport} from './findLastAccessedReport';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

test('the client begins with the chat that was read last, and never with what a dead link named', async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.multiSet({
        [`${REPORT}1`]: {reportID: '1', type: 'chat'},
        [`${REPORT}2`]: {reportID: '2', type: 'chat'},
        [`${REPORT}3`]: {reportID: '3', type: 'chat', errorFields: {notFound: {1: 'gone'}}},
        [`${REPORT_METADATA}1`]: {lastVisitTime: '2026-10-01 10:00:00.000'},
        [`${REPORT_METADATA}2`]: {lastVisitTime: '2026-10-02 10:00:00.000'},
        [`${REPORT_METADATA}3`]: {lastVisitTime: '2026-10-03 10:00:00.000'},
    });
    // Chat 3 has the latest visit but carries notFound, so chat 2 wins over chat 1.
    expect(findLastAccessedReport(false)?.reportID).toBe('2');
});

// Each row rests on a different rule: 'hidden' is dropped as hidden for the user, 'always' must be
// recognised as the thread of a sole expense.
test.each([
    ['read', 'hidden'],
    ['asked about', 'always'],
])(
    'on a new device, a customer who has %s an invoice begins with its chat and not with the thread of its expense',
    async (_, preference) => {
        Lodex.init({keys: LODEXKEYS});
        // Any visit time left on record would switch the choice away from lastReadTime.
        await Lodex.clear();
        await Lodex.multiSet({
            session: {accountID: 5},
            [`${REPORT}1`]: {reportID: '1', type: 'chat', lastReadTime: '2026-10-01 10:00:00.000'},
            [`${REPORT}2`]: {reportID: '2', type: 'invoice', parentReportID: '1', parentReportActionID: '7'},
            [`${REPORT_ACTIONS}2`]: {
                8: {
                    actionName: 'IOU',
                    childReportID: '3',
                    message: [{html: '$5'}],
                    originalMessage: {type: 'create', IOUTransactionID: '9'},
                },
            },
            [`${REPORT}3`]: {
                reportID: '3',
                type: 'chat',
                parentReportID: '2',
                parentReportActionID: '8',
                participants: {5: {notificationPreference: preference}},
                lastReadTime: '2026-10-02 10:00:00.000',
            },
        });
        expect(findLastAccessedReport(false)?.reportID).toBe('1');
    },
);
