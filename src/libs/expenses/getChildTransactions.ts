/*
 * Picks out the expenses that were split off from one original: their comment names its ID and
 * gives a split as the source. The list passed in is searched, or the cached one where it is
 * undefined. A part on a report counts while getReport finds that report, an unreported part
 * without one.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getReport} from '@src/libs/reports/ReportUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isTransactionPendingDelete, isUnreported} from './TransactionUtils';
import type {Transactions} from './TransactionUtils';

/** The parts that an expense was cut into and that are still there. */
export function getChildTransactions(
    transactions: Transactions | undefined,
    reports: Reports | undefined,
    originalTransactionID: string | undefined,
): Transaction[] {
    // Without an ID the comparison below would be undefined with undefined, and match split parts
    // that name no original.
    if (!originalTransactionID) {
        return [];
    }
    return Object.values(transactions ?? Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).filter(
        (part): part is Transaction =>
            part?.comment?.originalTransactionID === originalTransactionID &&
            part.comment.source === CONST.IOU.TYPE.SPLIT &&
            !isTransactionPendingDelete(part) &&
            (isUnreported(part) || !!getReport(part.reportID, reports)),
    );
}
