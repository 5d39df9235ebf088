/*
 * Checks useOptionItem against a real store: records are written to Lodex, a small component draws
 * the text of a row, and the tests read that text from the page. The first test changes records
 * that a chat merely points to and expects its row to follow. The second puts the newest words in
 * the thread of an only expense and expects them in the row of the report.
 */
import {act, render} from '@testing-library/react';
import {expect, it} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {useOptionItem} from './useOptionItem';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {ADD_COMMENT, IOU, REPORT_PREVIEW, SUBMITTED} = CONST.REPORT.ACTIONS.TYPE;

/**
 * Draws nothing but the text under the name, so the content of the page is the result of the hook.
 * A row without data gives an empty paragraph.
 */
function Row({reportID}: {reportID: string}) {
    return <p>{useOptionItem(reportID).optionItem?.alternateText}</p>;
}

// Chat 1 reaches report 2 through the childReportID of its preview, and chat 3 reaches transaction
// 7 through the originalMessage of its entry. Neither chat holds the amount itself.
it('follows the report and the expense that only the newest entry of a chat names', async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    const participants = {1: {notificationPreference: 'always'}, 2: {notificationPreference: 'always'}} as const;
    const entry = {created: '2026-01-05 10:00:00.000', actorAccountID: 1, message: [{type: 'COMMENT', html: 'x', text: 'x'}]};
    // Amounts are in cents: the total of 500 must read as $5.00.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 1},
        [`${REPORT}1`]: {reportID: '1', type: 'chat', participants},
        [`${REPORT}2`]: {reportID: '2', type: 'iou', chatReportID: '1', ownerAccountID: 1, managerID: 2, total: 500, currency: 'USD'},
        [`${REPORT}3`]: {reportID: '3', type: 'chat', participants},
        [`${TRANSACTION}7`]: {transactionID: '7', reportID: '2', amount: 500, currency: 'USD', merchant: 'Pens'},
        [`${REPORT_ACTIONS}1`]: {5: {...entry, reportActionID: '5', actionName: REPORT_PREVIEW, childReportID: '2'}},
        [`${REPORT_ACTIONS}3`]: {
            6: {...entry, reportActionID: '6', actionName: IOU, originalMessage: {type: 'create', IOUTransactionID: '7', IOUReportID: '2'}},
        },
    });
    const {container} = render(
        ['1', '3'].map((reportID) => <Row key={reportID} reportID={reportID} />),
        {wrapper: LocaleContextProvider},
    );
    // Reads the page afresh at each call, in the order of the rows: chat 1, then chat 3.
    const readRows = () => [...container.querySelectorAll('p')].map(({textContent}) => textContent);
    expect(readRows()).toEqual([expect.stringContaining('$5.00'), 'added $5.00 for Pens']);
    // Only the report and the transaction change here, not the chats or their entries. The new
    // texts, $9.00 from 900 and $11.00 from 1100, therefore appear only if the rows follow the
    // records that their entries name. Waiting in act lets React finish drawing first.
    await act(() => Lodex.merge(`${REPORT}2`, {total: 900}));
    await act(() => Lodex.merge(`${TRANSACTION}7`, {amount: 1100, merchant: 'Ink'}));
    expect(readRows()).toEqual([expect.stringContaining('$9.00'), 'added $11.00 for Ink']);
});

// Entry 5 of report 1 names report 2 as its thread, and report 2 points back at that entry. The
// thread's last entry is from 11:00, an hour after the report's own, so its question must win over
// the submission in entry 6.
it('says what was last written in a report of one expense, though that stands in the thread of the expense', async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    const [created, later] = ['2026-01-05 10:00:00.000', '2026-01-05 11:00:00.000'];
    const entry = {created, actorAccountID: 2, message: [{type: 'COMMENT', html: 'submitted $5.00', text: 'submitted $5.00'}]};
    const question = {type: 'COMMENT', html: 'Whom did you write to?', text: 'Whom did you write to?'};
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 1},
        [`${REPORT}1`]: {reportID: '1', type: 'expense', ownerAccountID: 1, managerID: 2, lastVisibleActionCreated: created},
        [`${REPORT}2`]: {reportID: '2', type: 'chat', parentReportID: '1', parentReportActionID: '5', lastVisibleActionCreated: later},
        [`${REPORT_ACTIONS}1`]: {
            5: {
                ...entry,
                reportActionID: '5',
                actionName: IOU,
                childReportID: '2',
                originalMessage: {type: 'create', IOUTransactionID: '7', IOUReportID: '1'},
            },
            6: {...entry, reportActionID: '6', actionName: SUBMITTED},
        },
        [`${REPORT_ACTIONS}2`]: {7: {...entry, created: later, reportActionID: '7', actionName: ADD_COMMENT, message: [question]}},
    });
    // A part of the text is enough, as the row may put something around the words, such as who
    // wrote them.
    const {container} = render(<Row reportID="1" />, {wrapper: LocaleContextProvider});
    expect(container.textContent).toContain(question.text);
});
