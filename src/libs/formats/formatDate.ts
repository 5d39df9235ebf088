import {format} from 'date-fns';
import {LOCALES} from '@src/constants/locales';
import {IntlStore} from '@src/languages/IntlStore';

/** Names of months, days or halves of the day: a pattern with one of them is written for people, any other for machines. */
const WORDS = /MMM|EEE|a\b/;

const PARTS: ReadonlyArray<[RegExp, Intl.DateTimeFormatOptions]> = [
    [/y/, {year: 'numeric'}],
    [/M/, {month: 'numeric'}],
    [/MMM/, {month: 'short'}],
    [/MMMM/, {month: 'long'}],
    [/d/, {day: 'numeric'}],
    [/EEE/, {weekday: 'short'}],
    [/EEEE/, {weekday: 'long'}],
    [/h/i, {hour: 'numeric'}],
    [/m/, {minute: '2-digit'}],
];

const formats = new Map<string, Intl.DateTimeFormat>();

function getFormat(locale: string, pattern: string) {
    const key = `${locale} ${pattern}`;
    let known = formats.get(key);
    if (!known) {
        const options: Intl.DateTimeFormatOptions = {timeZone: 'UTC'};
        PARTS.forEach(([token, part]) => token.test(pattern) && Object.assign(options, part));
        known = new Intl.DateTimeFormat(locale, options);
        formats.set(key, known);
    }
    return known;
}

/** Writes what an English pattern such as "MMM d, yyyy" names in the order and the words of the language in use: "1. Mai 2024". */
export function formatDate(date: Date, pattern: string, locale = IntlStore.getCurrentLocale() ?? LOCALES.EN): string {
    if (locale === LOCALES.EN || !WORDS.test(pattern)) {
        return format(date, pattern);
    }
    // The date may carry a zone of its own, so it is its clock that gets written.
    const clock = Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes());
    return getFormat(locale, pattern).format(clock);
}
