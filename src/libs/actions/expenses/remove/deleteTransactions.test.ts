// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import {getAmount, getReportTransactions, isExpenseSplit, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {startSignedInClient, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {deleteTransactions} from '.';

/**
 * Expense IDs in this report are its ID with two digits added, such as 420000000000020002.
 */
const REPORT = '4200000000000200';

// Vitest calls the function that beforeAll returns once the tests are done, so the client is
// stopped then.
beforeAll(async () => (await startSignedInClient()).stop);

test('a split that loses a part is rewritten, and the other expenses go one by one, each taken from the total once', async () => {
    // The stub keeps the call from navigating and records whether it was made.
    const showReport = vi.spyOn(Navigation, 'dismissModalWithReport').mockReturnValue();
    openReport(REPORT);
    await untilAnswered();
    // The report is loaded while online. Going offline afterwards keeps the commands in the queue,
    // where they can be compared.
    await setIsOffline(true);
    const report = getReport(REPORT);
    const expenses = getReportTransactions(REPORT);
    // Takes one part of a split, so that the split is rewritten and not deleted whole, and two
    // more expenses by ID.
    const gone = [
        ...expenses.filter((expense) => isExpenseSplit(expense)).slice(0, 1),
        ...expenses.filter(({transactionID}) => [`${REPORT}02`, `${REPORT}03`].includes(transactionID)),
    ];

    const threadIDs = deleteTransactions(
        {report, reportActions: Object.values(getAllReportActions(REPORT))},
        gone.map(({transactionID}) => transactionID),
    );
    await untilShown();

    // Three expenses go but two threads come back, because the split's part is not deleted on its
    // own.
    expect(threadIDs).toHaveLength(2);
    // They may have been chosen in a search, which stays
    expect(showReport).not.toHaveBeenCalled();
    // The split comes first because splits are rewritten before the other expenses are deleted.
    await vi.waitFor(() =>
        expect(Lodex.getCached(LODEXKEYS.PERSISTED_REQUESTS)?.map(({command}) => command)).toEqual([
            'RevertSplitTransaction',
            'DeleteMoneyRequest',
            'DeleteMoneyRequest',
        ]),
    );
    // Offline, deleted expenses may still be listed with their mark, so they are filtered out
    // before counting.
    expect(getReportTransactions(REPORT).filter((expense) => !isTransactionPendingDelete(expense))).toHaveLength(expenses.length - 3);
    // Adding the amounts takes them out of the total. From -6000, three amounts of 1000 lead to
    // -3000; taking one of them twice would give -2000.
    expect(getReport(REPORT)?.total).toBe(gone.reduce((total, expense) => total + getAmount(expense, true), report?.total ?? 0));
});
