/*
 * Works in two steps: the first selector finds the reports whose chat is the given room, the
 * second picks the expenses that lie on those reports.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** The expenses on the reports that hang from a trip's room. */
export function useTripTransactions(reportID: string | undefined): Transaction[] {
    const [reportIDs = []] = useLodex(
        REPORT,
        {
            // Without the check for an ID, an undefined one would match every report that has no
            // chatReportID.
            selector: (reports) =>
                Object.values(reports ?? {}).flatMap((report) => (reportID && report?.chatReportID === reportID ? report.reportID : [])),
        },
        [reportID],
    );
    // Expenses are followed only once a report is found. The IDs are joined into one string as the
    // dependency, so a new array with the same IDs counts as unchanged.
    const [transactions = []] = useLodex(
        reportIDs.length > 0 ? TRANSACTION : undefined,
        {
            selector: (all) =>
                Object.values(all ?? {}).flatMap((expense) => (expense && reportIDs.includes(expense.reportID ?? '') ? expense : [])),
        },
        [reportIDs.join()],
    );
    return transactions;
}
