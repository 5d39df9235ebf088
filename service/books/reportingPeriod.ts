/*
 * Turns a day and a workspace's reporting settings into the first and last day of a period, both
 * inclusive. Weekly and twice-monthly periods are worked out directly, monthly ones go through a
 * helper that reads the offset, and any other or absent frequency gives the day alone.
 */
import {
    addDays,
    addMonths,
    endOfISOWeek,
    endOfMonth,
    getDaysInMonth,
    isWeekend,
    setDate,
    startOfISOWeek,
    startOfMonth,
    subDays,
} from 'date-fns';
import CONST from '@src/constants/CONST';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

const {AUTO_REPORTING_FREQUENCIES: FREQUENCY, AUTO_REPORTING_OFFSET: OFFSET} = CONST.POLICY;
const MIDDLE_OF_MONTH = 15;

function monthAround(day: Date, offset: Policy['autoReportingOffset']): [first: Date, last: Date] {
    const month = startOfMonth(day);
    if (typeof offset === 'number') {
        // Capped at the length of the month, since setDate would run over into the next one: an
        // offset of 31 closes February on its last day.
        const closeOf = (of: Date) => setDate(of, Math.min(offset, getDaysInMonth(of)));
        // A day past the offset belongs to the period that closes next month. With offset 30,
        // January 31 gives January 31 to the last day of February.
        const closing = addMonths(month, day.getDate() <= offset ? 0 : 1);
        return [addDays(closeOf(addMonths(closing, -1)), 1), closeOf(closing)];
    }
    let last = endOfMonth(day);
    while (offset === OFFSET.LAST_BUSINESS_DAY_OF_MONTH && isWeekend(last)) {
        last = subDays(last, 1);
    }
    return [month, last];
}

/** The first and the last day of the period around a day whose expenses a workspace submits together. */
export function periodAround(day: Date, {autoReportingFrequency, autoReportingOffset}: Partial<Policy> = {}): [first: Date, last: Date] {
    switch (autoReportingFrequency) {
        case FREQUENCY.WEEKLY:
            return [startOfISOWeek(day), endOfISOWeek(day)];
        case FREQUENCY.SEMI_MONTHLY:
            return day.getDate() <= MIDDLE_OF_MONTH
                ? [startOfMonth(day), setDate(day, MIDDLE_OF_MONTH)]
                : [setDate(day, MIDDLE_OF_MONTH + 1), endOfMonth(day)];
        case FREQUENCY.MONTHLY:
            return monthAround(day, autoReportingOffset);
        default:
            return [day, day];
    }
}
