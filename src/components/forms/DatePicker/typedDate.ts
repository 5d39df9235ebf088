import {format, isValid, parseISO} from 'date-fns';
import type {TextField} from '@src/libs/text/pasteText';

/** The numbers of a date, whatever stands between them. In "20261014" nothing does. */
const getNumbers = (text: string) => text.replace(/^(\d{4})-?(\d\d)-?(\d\d)$/, '$1-$2-$3').match(/\d+/g) ?? [];

/** Whether a date has all its digits: another one behind "14.10.2026" begins the next date, and one behind "14.10.20" goes on with the year. */
export function isWholeDate(text: string): boolean {
    const [first = '', , last = ''] = getNumbers(text);
    return last.length === 4 || (first.length === 4 && last.length === 2);
}

/** In English, people in London write the day first, and those in Boston the month. An order that begins with the year leaves it open. */
function isMonthFirstIn(locale: string): boolean {
    const {region} = new Intl.Locale(navigator.language).maximize();
    const starts = [new Intl.Locale(locale, {region}), locale].map((tag) => new Intl.DateTimeFormat(tag).formatToParts(0)[0]?.type);
    return starts.find((start) => start !== 'year') !== 'day';
}

/** The day of these numbers, if there is one. A short year more than ten years ahead, such as that of a birth, is one of the last century. */
function findDay(year: string, month: string, day: string): string | undefined {
    const century = Number(`20${year}`) > new Date().getFullYear() + 10 ? '19' : '20';
    const text = [year.length === 2 ? century + year : year, month.padStart(2, '0'), day.padStart(2, '0')].join('-');
    return /^\d{4}-\d\d-\d\d$/.test(text) && isValid(parseISO(text)) ? text : undefined;
}

/** The day that people mean by "2026-10-14", "20261014", "14.10.26" or "10/14/2026", as "yyyy-MM-dd". */
export function readTypedDate(text: string, locale: string): string | undefined {
    const [first = '', second = '', last = ''] = getNumbers(text);
    const [start, mark] = new Intl.DateTimeFormat(locale).formatToParts(0);
    if (text.includes('-') && first.length < 4 && last.length < 4 && mark?.value !== '-') {
        // Such as "26-10-14", which may begin with the year or with the day
        return undefined;
    }
    if (first.length === 4 || (last.length < 4 && start?.type === 'year')) {
        return findDay(first, second, last);
    }
    const isMonthFirst = Number(second) > 12 || (Number(first) <= 12 && !text.includes('.') && isMonthFirstIn(locale));
    return isMonthFirst ? findDay(last, first, second) : findDay(last, second, first);
}

/** Whether the calendar would offer a day too. */
export function isWithinBounds(day: string, minDate?: Date, maxDate?: Date): boolean {
    const [earliest = day, latest = day] = [minDate, maxDate].map((date) => date && format(date, 'yyyy-MM-dd'));
    return day >= earliest && day <= latest;
}

/**
 * Selects what gives way at the caret of a whole date: all of it to a pasted text and to a digit behind it, and the next digit to one for
 * which there is no room.
 */
export function selectReplaced(field: TextField | null, isPaste = false) {
    if (!field || field.selectionStart !== field.selectionEnd || !isWholeDate(field.value)) {
        return;
    }
    const caret = field.selectionStart ?? 0;
    const next = field.value.slice(caret).search(/\d/);
    if (next === -1 || isPaste) {
        field.select();
    } else if (field.value.replaceAll(/\D/g, '').length === 8) {
        field.setSelectionRange(caret + next, caret + next + 1);
    }
}
