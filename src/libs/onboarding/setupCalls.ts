import {addMinutes} from 'date-fns';
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {CalendlyCall, CalendlySchedule, ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';

const {MONTH_DAY_YEAR_FORMAT, LOCAL_TIME_FORMAT, FNS_FORMAT_STRING} = CONST.DATE;

/** The call that was booked last. */
export const reportNameValuePartsSelector = (pairs: ReportNameValuePairs | undefined) => pairs?.calendlyCalls?.at(-1);

export const getCallTimezone = ({timezone}: Pick<PersonalDetails, 'timezone'>): string =>
    timezone?.selected || CONST.DEFAULT_TIME_ZONE.selected;

const endOf = (start: string) => addMinutes(new Date(start), CONST.SETUP_CALL_MINUTES);

export function isUpcomingCall(call: CalendlyCall | undefined): boolean {
    return !!call?.eventTime && call.status !== CONST.SCHEDULE_CALL_STATUS.CANCELLED && endOf(call.eventTime).getTime() > Date.now();
}

/** A call's day, its start, and its hours with the zone, as the user's clock shows them. */
export function describeCallTime(timeSlot: string, timezone: string) {
    const inZone = (moment: Date, pattern: string) => DateUtils.formatInTimeZoneWithFallback(moment, timezone, pattern);
    const begin = new Date(timeSlot);
    const start = inZone(begin, LOCAL_TIME_FORMAT);
    return {
        day: inZone(begin, MONTH_DAY_YEAR_FORMAT),
        start,
        hours: `${start} - ${inZone(endOf(timeSlot), LOCAL_TIME_FORMAT)} ${DateUtils.getZoneAbbreviation(begin, timezone)}`,
    };
}

/** The free times in their order, each with a guide who is free then and with its day in the user's zone. */
export function getFreeSlots(schedule: CalendlySchedule | undefined, timezone: string) {
    const guideOfSlot = new Map(
        schedule?.guides?.flatMap(({timeSlots, ...guide}) => timeSlots.map((timeSlot) => [timeSlot, guide] as const)),
    );
    return [...guideOfSlot]
        .filter(([timeSlot]) => Date.parse(timeSlot) > Date.now())
        .toSorted(([one], [other]) => Date.parse(one) - Date.parse(other))
        .map(([timeSlot, guide]) => ({
            timeSlot,
            guide,
            date: DateUtils.formatInTimeZoneWithFallback(new Date(timeSlot), timezone, FNS_FORMAT_STRING),
        }));
}
