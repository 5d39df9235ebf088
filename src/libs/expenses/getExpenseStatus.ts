/*
 * Works out one status for a group of expenses from their holds, bookings, violations and scans.
 * All the conditions are computed into a list of pairs, and the first pair that applies gives the
 * result. The order of that list is therefore the order of precedence, and undefined means that
 * none applies.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    hasPendingRTERViolation,
    hasRejectedViolation,
    isBrokenConnectionViolation,
    isDuplicate,
    isOnHold,
    isPayAtEndBooking,
    isPendingCardTransaction,
    isScanning,
} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import {isReportOwner} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';

export type ExpenseStatus =
    | 'rejected'
    | 'bookingPending'
    | 'bookingArchived'
    | 'held'
    | 'allHeld'
    | 'duplicates'
    | 'brokenConnection'
    | 'pendingMatch'
    | 'pendingCard'
    | 'scanning';

interface StatusContext {
    report: Report | undefined;
    transactions: readonly Transaction[];
    /** Those that the user sees. */
    violations: AllTransactionViolations;
    /**
     * Kept apart from the reason: a booking archived for something other than its end date gets
     * neither booking status.
     */
    isArchived?: boolean;
    archiveReason?: string;
}

/** The one thing that a header says of its expenses, the most pressing first. */
export function getExpenseStatus({
    report,
    transactions,
    violations,
    isArchived = false,
    archiveReason,
}: StatusContext): ExpenseStatus | undefined {
    // every() is true of an empty list, so a report without expenses could otherwise come out as
    // 'allHeld'.
    if (transactions.length === 0) {
        return undefined;
    }
    const violationsOf = ({transactionID}: Transaction) =>
        violations[`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}`] ?? [];
    // Set for a lone expense; it chooses between 'held' and 'allHeld' and lets a broken connection
    // be named.
    const only = transactions.length === 1 ? transactions[0] : undefined;
    const isBooking = isPayAtEndBooking(transactions);
    // A rejection asks for a correction, which whoever has rejected the expense waits for
    const isOfOthers = !!report?.ownerAccountID && !isReportOwner(report);
    // Moving a row changes what is shown. Two held expenses of which one is a duplicate give
    // 'allHeld', since that row stands before 'duplicates'. Rows with every() need the whole group
    // to agree, while for those with some() one expense is enough.
    const statuses: Array<[ExpenseStatus, boolean]> = [
        ['rejected', !isOfOthers && transactions.some((expense) => hasRejectedViolation(violationsOf(expense)))],
        ['bookingPending', isBooking && !isArchived],
        ['bookingArchived', isBooking && archiveReason === CONST.REPORT.ARCHIVE_REASON.BOOKING_END_DATE_HAS_PASSED],
        [only ? 'held' : 'allHeld', transactions.every(isOnHold)],
        ['duplicates', transactions.some((expense) => isDuplicate(expense, violationsOf(expense)))],
        ['brokenConnection', !!only && violationsOf(only).some(isBrokenConnectionViolation)],
        ['pendingMatch', transactions.every((expense) => hasPendingRTERViolation(violationsOf(expense)))],
        ['pendingCard', transactions.every(isPendingCardTransaction)],
        ['scanning', transactions.some(isScanning)],
    ];
    return statuses.find(([, applies]) => applies)?.[0];
}
