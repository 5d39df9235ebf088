import {format, isValid, parseISO} from 'date-fns';

/** In English, people in London write the day first, and those in Boston the month. An order that begins with the year leaves it open. */
function isMonthFirstIn(locale: string): boolean {
    const {region} = new Intl.Locale(navigator.language).maximize();
    const starts = [new Intl.Locale(locale, {region}), locale].map((tag) => new Intl.DateTimeFormat(tag).formatToParts(0)[0]?.type);
    return starts.find((start) => start !== 'year') !== 'day';
}

/** "14.10.2026" or "10/14/2026" as "2026-10-14"; which number is the month, language and region tell where the numbers don't. */
function readLocalDate(text: string, locale: string): string | undefined {
    const [, first = '', second = '', year] = /^(\d{1,2})[./-](\d{1,2})[./-](\d{4})$/.exec(text.replaceAll(/\s/g, '')) ?? [];
    if (!year) {
        return undefined;
    }
    const isMonthFirst = Number(second) > 12 || (Number(first) <= 12 && !text.includes('.') && isMonthFirstIn(locale));
    const [month, day] = isMonthFirst ? [first, second] : [second, first];
    return [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-');
}

/** A year more than ten years ahead, such as that of a birth, is one of the last century. */
const toFullYear = (year: string) => (Number(`20${year}`) > new Date().getFullYear() + 10 ? `19${year}` : `20${year}`);

/** The day of a whole date, and of one that could go on: "14.10.26", "2026/10/5", or "26/10/5" where people write the year first. */
export function readTypedDate(text: string, locale: string): string | undefined {
    if (isWholeDate(text)) {
        return text;
    }
    const [start, ownMark] = new Intl.DateTimeFormat(locale).formatToParts(0);
    if (text.includes('-') && ownMark?.value !== '-') {
        // Such as "26-10-14" or "2026-10-1", of which digits are being changed
        return undefined;
    }
    const isYearFirst = start?.type === 'year' || /^\d{4}[./]/.test(text);
    const yearLast = isYearFirst ? text.replace(/^(\d\d|\d{4})\D(\d{1,2})\D(\d{1,2})$/, '$3.$2.$1') : text;
    return readLocalDate(yearLast.replace(/(?<=\D)\d\d$/, toFullYear), locale);
}

/** Puts the dashes between typed digits. One that the user has typed or left at the end stays, and so do parts that are being changed. */
function formatTypedDate(text: string, locale: string): string {
    const localDate = readLocalDate(text, locale);
    if (localDate) {
        return localDate;
    }
    const isOwnWay = /^\d{1,2}([./-])(\d{1,2}(\1\d{0,4})?)?$/.test(text) || /^\d{4}([./])(\d{1,2}(\1\d?)?)?$/.test(text);
    if (isOwnWay || /^\d{0,4}-\d{0,2}-\d{0,2}(?<!--)$/.test(text)) {
        return text;
    }
    const digits = text.replace(/\D/g, '').slice(0, 8);
    const parts = [digits.slice(0, 4), digits.slice(4, 6), digits.slice(6)].filter(Boolean);
    const isPartEnded = /\D$/.test(text) && (digits.length === 4 || digits.length === 6);
    return parts.join('-') + (isPartEnded ? '-' : '');
}

export function isWholeDate(text: string): boolean {
    return /^\d{4}-\d{2}-\d{2}$/.test(text);
}

/**
 * What a change of the field makes of the date, and where the caret goes. In a full date, a digit takes the place of the next one; behind
 * it, that of the whole date.
 */
export function editTypedDate(text: string, caret: number, before: string, locale: string): {text: string; caret: number} {
    const added = isWholeDate(before) && caret === text.length && text.startsWith(before) ? text.slice(before.length).trim() : '';
    if (/^\d/.test(added)) {
        return editTypedDate(added, added.length, '', locale);
    }
    const countDigits = (part: string) => part.replace(/\D/g, '').length;
    const isOverfull = countDigits(text) > 8 && /^[\d-]*$/.test(text);
    const rest = isOverfull ? text.slice(caret).replace(/\d/, '') : text.slice(caret);
    const changed = text.slice(0, caret) + rest;
    // Whoever goes on behind a month of one digit has done with it
    const edited = formatTypedDate(caret === text.length ? changed.replace(/(?<=^\d{4}\D)\d(?=\D)/, '0$&') : changed, locale);
    const isShorter = text.length < before.length;
    const staysInPlace = !edited.includes('-') || countDigits(edited) !== countDigits(changed) || (isShorter && edited === text);
    if (caret === text.length || staysInPlace) {
        return {text: edited, caret: caret === text.length ? edited.length : Math.min(caret, edited.length)};
    }
    let place = 0;
    for (let digitsLeft = countDigits(text.slice(0, caret)); digitsLeft > 0; place += 1) {
        digitsLeft -= edited[place] === '-' ? 0 : 1;
    }
    const isPartFull = edited[place] === '-' && (place === 4 || place === 7);
    return {text: edited, caret: isPartFull && !isShorter ? place + 1 : place};
}

/** Whether a text is a whole day that the calendar would offer too. */
export function isChoosableDay(text: string, minDate?: Date, maxDate?: Date): boolean {
    const [earliest, latest] = [minDate, maxDate].map((date) => date && format(date, 'yyyy-MM-dd'));
    return isWholeDate(text) && isValid(parseISO(text)) && text >= (earliest ?? text) && text <= (latest ?? text);
}
