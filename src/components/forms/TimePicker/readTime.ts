/*
 * Turns a text into the parts of a 12-hour time and such parts back into a text. The parts stay
 * strings so that leading zeros survive, and writeTime takes what readTime returns.
 */
import {getHours} from 'date-fns';
import CONST from '@src/constants/CONST';
import type {TimePeriod} from './timeRules';

export interface Time {
    hours: string;
    minutes: string;
    seconds: string;
    milliseconds: string;
    period: TimePeriod;
}

const TIME = /(\d{1,2}):(\d{2})(?::(\d{2})(?:\.(\d{1,3}))?)?(?:\s*([AP]M))?/i;
const {AM, PM} = CONST.TIME_PERIOD;
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Finds the time in a text such as "2024-10-14 15:30:00" or "03:30 PM"; without one it is the next full hour. */
export function readTime(text: string): Time {
    const [, hourText, minutes = '00', seconds = '00', milliseconds = '0', period] = TIME.exec(text) ?? [];
    // The remainder makes the hour after 23 the hour 0 instead of 24.
    const hour = hourText === undefined ? (getHours(new Date()) + 1) % 24 : Number(hourText);
    const isAfternoon = period ? period.toUpperCase() === PM : hour >= 12;
    // Hours 0 and 12 both leave 0 and become "12". A fraction is filled up on the right: ".25"
    // means "250".
    return {hours: twoDigits(hour % 12 || 12), minutes, seconds, milliseconds: milliseconds.padEnd(3, '0'), period: isAfternoon ? PM : AM};
}

/** "03:30 PM", or with the full format "15:30:00.000". */
export function writeTime({hours, minutes, seconds, milliseconds, period}: Time, isFullFormat: boolean): string {
    const hour = Number(hours) % 12;
    return isFullFormat
        ? `${twoDigits(period === PM ? hour + 12 : hour)}:${minutes}:${seconds}.${milliseconds}`
        : `${twoDigits(hour || 12)}:${minutes} ${period}`;
}
