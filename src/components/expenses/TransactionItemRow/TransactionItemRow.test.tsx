/*
 * Tests two things about an expense row: that its comment bubble changes colour with unread
 * comments, and that a note is shown exactly once in a table. The first goes through readBubble,
 * which fills the store, draws a stacked row and returns the bubble's colour. The second draws a
 * table row directly, with and without a column of descriptions.
 */
import {screen} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {getResultColumns} from './columns';
import {TransactionItemRow} from './TransactionItemRow';

/**
 * An hour apart: the thread's last comment is LATE, so reading up to EARLY leaves it unread.
 */
const [EARLY, LATE] = ['2026-03-04 10:00:00', '2026-03-04 11:00:00'];

// The store must know its keys before it is written to, and the bubble is found by its English
// name.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

async function readBubble(isFromOneTransactionReport: boolean, lastReadTime: string) {
    // Only the thread's read time varies between calls. The expense report itself is read up to
    // its last action, so it adds nothing unread.
    await Lodex.multiSet({
        report_1: {reportID: '1', type: 'expense', lastMessageText: 'paid', lastReadTime: EARLY, lastVisibleActionCreated: EARLY},
        report_3: {reportID: '3', type: 'chat', lastMessageText: 'Is there a bill?', lastReadTime, lastVisibleActionCreated: LATE},
    });
    const {unmount} = renderInTheme(
        <LocaleContextProvider>
            <TransactionItemRow
                transactionItem={{
                    transactionID: '4',
                    reportID: '1',
                    amount: -12000,
                    currency: 'USD',
                    created: '2026-03-04',
                    merchant: 'Hotel',
                    reportAction: {reportActionID: '2', actionName: 'IOU', created: EARLY, childReportID: '3', childVisibleActionCount: 1},
                    isFromOneTransactionReport,
                }}
            />
        </LocaleContextProvider>,
    );
    const bubble = await screen.findByRole('img', {name: /Comments/});
    const {backgroundColor} = bubble.style;
    // Without this the next call in the same test would find two bubbles.
    unmount();
    return backgroundColor;
}

test.each([true, false])('an unread comment has its colour, whether the expense is the only one of its report: %s', async (isOnly) => {
    // The two colours are compared with each other and not with a fixed value, so a change of
    // theme does not break the test.
    expect(await readBubble(isOnly, EARLY)).not.toBe(await readBubble(isOnly, LATE));
});

test.each([true, false])(
    'a table says once what an expense without a merchant was for, with a column of descriptions: %s',
    (description) => {
        // The merchant is empty on purpose: its cell then takes the note if there is no column of
        // descriptions, and stays empty if there is one.
        const {unmount} = renderInTheme(
            <LocaleContextProvider>
                <TransactionItemRow
                    transactionItem={{
                        transactionID: '5',
                        reportID: '1',
                        amount: 46262,
                        currency: 'USD',
                        created: '2026-03-04',
                        merchant: '',
                        comment: {comment: 'Rent'},
                    }}
                    table={getResultColumns({merchant: true, description}, false)}
                />
            </LocaleContextProvider>,
        );
        // Fails both for a missing note, as getAllByText throws without a match, and for one shown
        // in two cells.
        expect(screen.getAllByText('Rent')).toHaveLength(1);
        unmount();
    },
);
