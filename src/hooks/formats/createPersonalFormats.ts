/*
 * Binds one person's locale, calling code and time zone to the shared date and phone number
 * functions, so that callers pass only the value to format.
 */
import {DateUtils} from '@src/libs/formats/DateUtils';
import {formatPhoneNumberWithCountryCode} from '@src/libs/formats/LocalePhoneNumber';
import {getDeviceCountryCode} from '@src/libs/formats/PhoneNumber';
import type {CreatePersonalFormats} from './LocaleContext';

/** How a person reads dates and phone numbers. */
export const createPersonalFormats: CreatePersonalFormats = ({locale, countryCode = getDeviceCountryCode(), timezone}) => {
    // Stands in only where a caller of `getLocalDateFromDatetime` names no zone;
    // `datetimeToCalendarTime` hands on the whole `timezone` instead.
    const zone = DateUtils.getTimezoneName(timezone);
    return {
        formatPhoneNumber: (phoneNumber) => formatPhoneNumberWithCountryCode(phoneNumber, countryCode),
        getLocalDateFromDatetime: (datetime, currentSelectedTimezone = zone) =>
            DateUtils.getLocalDateFromDatetime(locale, currentSelectedTimezone, datetime),
        datetimeToCalendarTime: (datetime, shouldIncludeTimezone, isLowercase) =>
            DateUtils.datetimeToCalendarTime(locale, datetime, timezone, shouldIncludeTimezone, isLowercase),
        datetimeToRelative: (datetime) => DateUtils.datetimeToRelative(locale, datetime),
    };
};
