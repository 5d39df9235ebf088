import {TZDate, tzName} from '@date-fns/tz';
import {
    addDays,
    addHours,
    addMilliseconds,
    addMinutes,
    endOfDay,
    format,
    formatDistance,
    isBefore,
    isSameDay,
    isSameSecond,
    isSameWeek,
    isSameYear,
    isValid,
    parse,
    set,
    startOfDay,
} from 'date-fns';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Locale} from '@src/languages/locales';
import type {Timezone} from '@src/types/lodex/people/PersonalDetails';
import {getDBTime, readDBTime} from './databaseTime';
import {formatDate} from './formatDate';
import {translate, translateLocal} from './Localize';
import Log from '@src/libs/diagnostics/Log';
import {getDeviceTimezone} from '@src/libs/platform/device/deviceClock';
import {isActingAsDelegateSelector} from '@src/libs/store/selectors/account';

const {
    FNS_DATE_TIME_FORMAT_STRING: DATE_TIME,
    FNS_FORMAT_STRING: DAY,
    LOCAL_TIME_FORMAT,
    MONTH_DAY_ABBR_FORMAT,
    MONTH_DAY_YEAR_ABBR_FORMAT,
} = CONST.DATE;
const TIME_OF_DAY = 'hh:mm a';
const WEEKDAY = 'EEEE, MMM d';
const WEEKDAY_WITH_YEAR = 'EEEE, MMM d, yyyy';
const TIMEZONE_UPDATE_INTERVAL = 5 * 60_000;

let timeSkew = 0;
Lodex.connectWithoutView({
    key: LODEXKEYS.NETWORK,
    callback: (network) => {
        timeSkew = network?.timeSkew ?? 0;
    },
});

/** The name of the zone that a person's times are shown in. */
function getTimezoneName(timezone: Timezone | undefined): string {
    return timezone?.selected || getDeviceTimezone();
}

/** A moment seen in a time zone: its hours and days are those of the clocks there. Without a moment, now. */
function getLocalDateFromDatetime(locale: Locale | undefined, currentSelectedTimezone: string, datetime?: string): Date {
    const moment = datetime ? readDBTime(datetime) : new Date();
    const date = new TZDate(moment, currentSelectedTimezone);
    if (isValid(date) || datetime) {
        return date;
    }
    Log.warn('DateUtils.getLocalDateFromDatetime: toZonedTime returned an invalid date. Returning current date.', {
        locale,
        datetime,
        currentSelectedTimezone,
    });
    return moment;
}

function getWeekStartsOn() {
    return CONST.WEEK_STARTS_ON;
}

function getZoneAbbreviation(date: Date | string, timezone: string): string {
    return tzName(timezone, typeof date === 'string' ? readDBTime(date) : date, 'short');
}

/** The number of a date's day, by the clocks of its own time zone. */
const countDays = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 1000 / CONST.DATE.SECONDS_PER_DAY;

/** When a message was written, the way people say it: "Today at 9:05 AM". */
function datetimeToCalendarTime(
    locale: Locale | undefined,
    datetime: string,
    timezone: Timezone | undefined,
    shouldIncludeTimezone = false,
    isLowercase = false,
): string {
    const zone = getTimezoneName(timezone);
    const date = getLocalDateFromDatetime(locale, zone, datetime);
    if (!isValid(date)) {
        return '';
    }
    const now = new TZDate(Date.now(), zone);
    const time = `${formatDate(date, LOCAL_TIME_FORMAT, locale)}${shouldIncludeTimezone ? ` ${getZoneAbbreviation(date, zone)}` : ''}`;
    const near = (['common.yesterdayAt', 'common.todayAt', 'common.tomorrowAt'] as const)[countDays(date) - countDays(now) + 1];
    if (near) {
        const words = translate(locale, near);
        return `${isLowercase ? words.toLowerCase() : words} ${time}`;
    }
    const isThisWeek = isSameWeek(date, now, {weekStartsOn: getWeekStartsOn()});
    const day = formatDate(date, isThisWeek ? MONTH_DAY_ABBR_FORMAT : MONTH_DAY_YEAR_ABBR_FORMAT, locale);
    return translate(locale, 'common.conjunctionAt', {day, time});
}

/** How long ago or ahead a moment is, in words: "5 minutes ago". */
function datetimeToRelative(locale: Locale | undefined, datetime: string): string {
    const date = readDBTime(datetime);
    return isValid(date) ? formatDistance(date, new Date(), {addSuffix: true, locale: IntlStore.getDateLocale(locale)}) : '';
}

/** Like `getDBTime`, by the clock of the service. */
function getDBTimeWithSkew(moment = Date.now()): string {
    return getDBTime(moment + timeSkew);
}

function addMillisecondsFromDateTime(datetime: string, milliseconds: number): string {
    return getDBTime(addMilliseconds(readDBTime(datetime), milliseconds));
}

function subtractMillisecondsFromDateTime(datetime: string, milliseconds: number): string {
    return addMillisecondsFromDateTime(datetime, -milliseconds);
}

/** Formats a moment in a time zone; an unknown zone gives the time in UTC, an unreadable moment nothing. */
function formatInTimeZoneWithFallback(moment: Date | string | number, timezone: string, pattern: string): string {
    const date = typeof moment === 'string' ? readDBTime(moment) : new Date(moment);
    if (!isValid(date)) {
        return '';
    }
    const zoned = new TZDate(date, timezone);
    return formatDate(isValid(zoned) ? zoned : new TZDate(date, 'UTC'), pattern);
}

function formatWithUTCTimeZone(datetime: string, pattern: string = DAY): string {
    return formatInTimeZoneWithFallback(datetime, 'UTC', pattern);
}

function formatToLocalTime(datetime: string | Date): string {
    return formatDate(typeof datetime === 'string' ? readDBTime(datetime) : datetime, LOCAL_TIME_FORMAT);
}

function getOneHourFromNow(): string {
    return format(addHours(new Date(), 1), DATE_TIME);
}

function getEndOfToday(): string {
    return format(endOfDay(new Date()), DATE_TIME);
}

function getStartOfToday(): string {
    return format(startOfDay(new Date()), DATE_TIME);
}

/** Takes the time of day from one text and the day from another. Unreadable texts give nothing. */
function combineDateAndTime(updatedTime: string, inputDateTime: string): string {
    if (!updatedTime || !inputDateTime || !/[-:]/.test(updatedTime)) {
        return '';
    }
    const time = parse(updatedTime, updatedTime.includes('-') ? DATE_TIME : TIME_OF_DAY, new Date());
    const day = parse(inputDateTime, inputDateTime.includes(':') ? DATE_TIME : DAY, new Date());
    if (!isValid(time) || !isValid(day)) {
        return '';
    }
    return format(set(day, {hours: time.getHours(), minutes: time.getMinutes(), seconds: time.getSeconds()}), DATE_TIME);
}

/** When a status with the given choice clears itself. */
function getDateFromStatusType(type: string): string {
    const {THIRTY_MINUTES, ONE_HOUR, AFTER_TODAY, AFTER_WEEK, NEVER} = CONST.CUSTOM_STATUS_TYPES;
    switch (type) {
        case THIRTY_MINUTES:
            return format(addMinutes(new Date(), 30), DATE_TIME);
        case ONE_HOUR:
            return getOneHourFromNow();
        case AFTER_TODAY:
            return getEndOfToday();
        case AFTER_WEEK:
            return format(addDays(new Date(), 7), DATE_TIME);
        case NEVER:
            return NEVER;
        default:
            return '';
    }
}

/** Until when a status holds: "Until 6:00 PM". */
function getStatusUntilDate(datetime: string, inputTimezone: string, currentTimezone: string): string {
    if (!datetime) {
        return '';
    }
    const moment = parse(datetime, DATE_TIME, new TZDate(Date.now(), inputTimezone));
    if (!isValid(moment)) {
        return '';
    }
    const date = new TZDate(moment, currentTimezone);
    const now = new TZDate(Date.now(), currentTimezone);
    if (isSameSecond(date, endOfDay(now))) {
        return translateLocal('statusPage.untilTomorrow');
    }
    const time = formatDate(date, LOCAL_TIME_FORMAT);
    if (isSameDay(date, now)) {
        return translateLocal('statusPage.untilTime', {time});
    }
    const day = formatDate(date, isBefore(now, date) && isSameYear(date, now) ? MONTH_DAY_ABBR_FORMAT : MONTH_DAY_YEAR_ABBR_FORMAT);
    return translateLocal('statusPage.untilTime', {time: `${day} ${time}`});
}

/** What another zone's clock shows at a moment that is written in one zone's time. Where this platform knows no such zone, the same. */
function moveToTimezone(datetime: string, inputTimezone: string, timezone: string): string {
    const moment = new TZDate(parse(datetime, DATE_TIME, new TZDate(Date.now(), inputTimezone)), timezone);
    return isValid(moment) ? format(moment, DATE_TIME) : datetime;
}

function getFormattedReservationRangeDate(start: Date, end: Date): string {
    const isThisYear = isSameYear(start, new Date());
    if (isSameDay(start, end)) {
        return formatDate(start, isThisYear ? WEEKDAY : WEEKDAY_WITH_YEAR);
    }
    const pattern = isThisYear && isSameYear(start, end) ? WEEKDAY : WEEKDAY_WITH_YEAR;
    return `${formatDate(start, pattern)} ${translateLocal('common.conjunctionTo')} ${formatDate(end, pattern)}`;
}

/** The zone setting of the user, brought up to date when it follows the device. A delegate's device tells nothing of the owner. */
function getCurrentTimezone(timezone: Timezone): Timezone {
    const deviceTimezone = getDeviceTimezone();
    const isOwnDevice = !isActingAsDelegateSelector(Lodex.getCached(LODEXKEYS.ACCOUNT));
    return timezone.automatic && isOwnDevice && timezone.selected !== deviceTimezone ? {...timezone, selected: deviceTimezone} : timezone;
}

let lastTimezoneUpdate = Number.NEGATIVE_INFINITY;

/** The zone is sent at most once in five minutes, so that two devices in different zones don't fight over it. */
function canUpdateTimezone(): boolean {
    return Date.now() - lastTimezoneUpdate >= TIMEZONE_UPDATE_INTERVAL;
}

function setTimezoneUpdated() {
    lastTimezoneUpdate = Date.now();
}

/** The same setting with a zone name that this platform lists; older names of a zone become its present one. */
function formatToSupportedTimezone(timezone: Timezone): Timezone {
    const zones = Intl.supportedValuesOf('timeZone');
    const {selected} = timezone;
    if (!selected || zones.includes(selected)) {
        return timezone;
    }
    try {
        return {...timezone, selected: new Intl.DateTimeFormat('en', {timeZone: selected}).resolvedOptions().timeZone};
    } catch {
        return {...timezone, selected: CONST.DEFAULT_TIME_ZONE.selected};
    }
}

/** A record tells a day, which is the same everywhere, or a moment. */
const isWholeDay = (datetime: string) => datetime.length === DAY.length;

function doesDateBelongToAPastYear(date: string): boolean {
    return (isWholeDay(date) ? Number(date.slice(0, 4)) : readDBTime(date).getFullYear()) < new Date().getFullYear();
}

/** Reading, shifting and showing moments. The store keeps them as texts in UTC. */
export const DateUtils = {
    addMillisecondsFromDateTime,
    canUpdateTimezone,
    combineDateAndTime,
    datetimeToCalendarTime,
    datetimeToRelative,
    doesDateBelongToAPastYear,
    extractDate: (datetime: string) => datetime.slice(0, DAY.length),
    formatInTimeZoneWithFallback,
    formatToLocalTime,
    formatToSupportedTimezone,
    formatWithUTCTimeZone,
    getCurrentTimezone,
    getDBTime,
    getDBTimeWithSkew,
    getDateFromStatusType,
    getEndOfToday,
    getFormattedReservationRangeDate,
    getLocalDateFromDatetime,
    getMicroseconds: () => Date.now() * 1000,
    getOneHourFromNow,
    getStartOfToday,
    getStatusUntilDate,
    getTimezoneName,
    getWeekStartsOn,
    getZoneAbbreviation,
    isWholeDay,
    isTimeAtLeastOneMinuteInFuture: ({dateTimeString}: {dateTimeString: string}) =>
        parse(dateTimeString, DATE_TIME, new Date()).getTime() >= Date.now() + 60_000,
    moveToTimezone,
    setTimezoneUpdated,
    subtractMillisecondsFromDateTime,
};
