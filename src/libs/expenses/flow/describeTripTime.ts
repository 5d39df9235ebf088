import {addDays, differenceInCalendarDays, differenceInMinutes, isSameDay, parseISO, startOfDay} from 'date-fns';
import type {translateLocal} from '@src/libs/formats/Localize';

const getHours = (start: Date, end: Date) => differenceInMinutes(end, start) / 60;

/** How long a trip takes, by which the amounts of a per diem go: "First day: 7.50 hours", "Trip: 2 full days". */
export function describeTripTime(dates: {start: string; end: string}, translate: typeof translateLocal): string[] {
    const [start, end] = [parseISO(dates.start), parseISO(dates.end)];
    if (isSameDay(start, end)) {
        return [translate('iou.firstDayText', {count: getHours(start, end)})];
    }
    const fullDays = differenceInCalendarDays(end, start) - 1;
    const lastHours = getHours(startOfDay(end), end);
    return [
        translate('iou.firstDayText', {count: getHours(start, startOfDay(addDays(start, 1)))}),
        ...(fullDays > 0 ? [translate('iou.tripLengthText', {count: fullDays})] : []),
        ...(lastHours > 0 ? [translate('iou.lastDayText', {count: lastHours})] : []),
    ];
}
