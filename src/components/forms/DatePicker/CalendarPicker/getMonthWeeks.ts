import {addDays, getDaysInMonth, startOfMonth} from 'date-fns';

/** The weeks of a month, each of seven places; those before the first and after the last day are empty. */
export function getMonthWeeks(month: Date, weekStartsOn: number): Array<Array<Date | undefined>> {
    const firstDay = startOfMonth(month);
    const emptyCount = (firstDay.getDay() - weekStartsOn + 7) % 7;
    const dayCount = getDaysInMonth(month);
    return Array.from({length: Math.ceil((emptyCount + dayCount) / 7)}, (_, week) =>
        Array.from({length: 7}, (_place, weekday) => {
            const day = week * 7 + weekday - emptyCount;
            return day >= 0 && day < dayCount ? addDays(firstDay, day) : undefined;
        }),
    );
}
