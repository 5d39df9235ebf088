/*
 * Turns a report's expenses into a sorted list of days, and a workspace's reporting schedule into
 * the period around a given moment. getAutoReportingDates picks the case by frequency: monthly
 * schedules go on to getMonthlyPeriod, and a trip starts on the first day that getExpenseDates
 * lists. Period bounds are in local time. Nothing is kept between calls.
 */
import {
    addDays,
    addMonths,
    endOfDay,
    endOfMonth,
    endOfWeek,
    getDaysInMonth,
    isWeekend,
    setDate,
    startOfMonth,
    startOfWeek,
    subDays,
} from 'date-fns';
import {uniq} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {getCreated, getReportTransactions, isScanning, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {readDate} from './formatDate';

const {AUTO_REPORTING_FREQUENCIES: FREQUENCY, AUTO_REPORTING_OFFSET} = CONST.POLICY;
const WEEK = {weekStartsOn: 1} as const;
const MIDDLE_OF_MONTH = 15;

/** The days of a report's expenses, oldest first; today alone while it has none. A scan has no day until it is read. */
export function getExpenseDates(
    reportID: string | undefined,
    changed?: Partial<Transaction>,
    expenses: readonly Transaction[] = getReportTransactions(reportID),
): string[] {
    if (!reportID) {
        return [];
    }
    // The changed expense replaces its stored copy as a whole, so its former day no longer counts.
    // One that moved to another report is only taken out.
    const stored = expenses.filter(({transactionID}) => transactionID !== changed?.transactionID);
    const isOnReport = !!changed?.transactionID && changed.reportID === reportID;
    const transactions = isOnReport
        ? [...stored, {transactionID: '', amount: 0, currency: '', created: '', merchant: '', ...changed}]
        : stored;
    if (transactions.length === 0) {
        return [new Date().toISOString()];
    }
    // A scan counts when it is the only expense. The list can come out empty, for example when the
    // one expense is being deleted, so callers have to expect no first day.
    const days = transactions
        .filter((transaction) => !isTransactionPendingDelete(transaction) && (transactions.length === 1 || !isScanning(transaction)))
        .map(getCreated)
        .filter(Boolean);
    // Thousands of expenses share few days
    return uniq(days).toSorted();
}

interface Period {
    startDate?: Date;
    endDate?: Date;
}

function getMonthlyPeriod(offset: Policy['autoReportingOffset'], now: Date): Period {
    const month = startOfMonth(now);
    if (typeof offset === 'number') {
        // Short months cap the offset, as setDate would roll day 30 of February over into March.
        const closingDay = (of: Date) => setDate(of, Math.min(offset, getDaysInMonth(of)));
        // The period runs from the day after one closing day to the next. With offset 10 on 11
        // December, 11 is past 10, so January closes it: 11 December to 10 January.
        const closingMonth = addMonths(month, now.getDate() <= offset ? 0 : 1);
        return {startDate: addDays(closingDay(addMonths(closingMonth, -1)), 1), endDate: endOfDay(closingDay(closingMonth))};
    }
    let endDate = endOfMonth(now);
    if (offset === AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH) {
        // Stepping back by whole days keeps the end-of-day time: Saturday 28 February 2026 becomes
        // Friday the 27th.
        while (isWeekend(endDate)) {
            endDate = subDays(endDate, 1);
        }
    }
    return {startDate: month, endDate};
}

/** The period whose expenses the workspace's schedule submits next. */
export function getAutoReportingDates(policy: Partial<Policy> | undefined, report: Partial<Report>, now = new Date()): Period {
    const month = startOfMonth(now);
    switch (policy?.autoReportingFrequency) {
        case undefined:
            return {};
        case FREQUENCY.WEEKLY:
            return {startDate: startOfWeek(now, WEEK), endDate: endOfWeek(now, WEEK)};
        case FREQUENCY.SEMI_MONTHLY:
            return now.getDate() <= MIDDLE_OF_MONTH
                ? {startDate: month, endDate: endOfDay(setDate(month, MIDDLE_OF_MONTH))}
                : {startDate: setDate(month, MIDDLE_OF_MONTH + 1), endDate: endOfMonth(now)};
        case FREQUENCY.MONTHLY:
            return getMonthlyPeriod(policy.autoReportingOffset, now);
        case FREQUENCY.TRIP: {
            const [oldest] = getExpenseDates(report.reportID);
            return {startDate: oldest ? readDate(oldest) : now, endDate: now};
        }
        default:
            return {startDate: now, endDate: now};
    }
}
