import {format, isValid, parseISO} from 'date-fns';

/** Puts the dashes between typed digits. One that the user has typed or left at the end stays. */
export function formatTypedDate(text: string): string {
    const digits = text.replace(/\D/g, '').slice(0, 8);
    const parts = [digits.slice(0, 4), digits.slice(4, 6), digits.slice(6)].filter(Boolean);
    const isPartEnded = /\D$/.test(text) && (digits.length === 4 || digits.length === 6);
    return parts.join('-') + (isPartEnded ? '-' : '');
}

/** Whether a text is a whole day that the calendar would offer too. */
export function isChoosableDay(text: string, minDate?: Date, maxDate?: Date): boolean {
    const [earliest, latest] = [minDate, maxDate].map((date) => date && format(date, 'yyyy-MM-dd'));
    return /^\d{4}-\d{2}-\d{2}$/.test(text) && isValid(parseISO(text)) && text >= (earliest ?? text) && text <= (latest ?? text);
}
