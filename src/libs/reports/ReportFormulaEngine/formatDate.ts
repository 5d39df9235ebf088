import {format, getDayOfYear, getDaysInMonth, getISODay, getISOWeek, isValid} from 'date-fns';
import {TZDate} from '@date-fns/tz';

const pad = (number: number) => String(number).padStart(2, '0');
const local = (pattern: string) => (date: Date) => format(date, pattern);
const utc = (pattern: string) => (date: Date) => format(new TZDate(date, 'UTC'), pattern);

/** The day is that of the local calendar and the time that of UTC, as the service writes them. */
const TOKENS: ReadonlyArray<[tokens: readonly string[], write: (date: Date) => string | number]> = [
    [['yyyy', 'YYYY', 'Y'], local('yyyy')],
    [['yy', 'y'], local('yy')],
    [['MMMM', 'F'], local('MMMM')],
    [['MMM', 'M'], local('MMM')],
    [['MM'], local('MM')],
    [['n'], local('M')],
    [['dddd', 'l'], local('EEEE')],
    [['ddd', 'D'], local('EEE')],
    [['dd', 'd'], local('dd')],
    [['j'], local('d')],
    [['w'], (date) => date.getDay()],
    [['N'], getISODay],
    [['z'], (date) => getDayOfYear(date) - 1],
    [['W'], (date) => pad(getISOWeek(new TZDate(date, 'UTC')))],
    [['S'], (date) => format(date, 'do').slice(-2)],
    [['tt', 'A'], utc('a')],
    [['a'], utc('aaa')],
    [['hh', 'h'], utc('hh')],
    [['HH', 'H'], utc('HH')],
    [['g'], utc('h')],
    [['G'], utc('H')],
    [['mm', 'i'], utc('mm')],
    [['ss', 's'], utc('ss')],
    [['t'], getDaysInMonth],
    [['c'], (date) => date.toISOString()],
    [['r'], local('EEE, dd MMM yyyy HH:mm:ss xx')],
    [['U'], (date) => Math.floor(date.getTime() / 1000)],
];

const WRITERS = new Map(TOKENS.flatMap(([tokens, write]) => tokens.map((token) => [token, write] as const)));
const ANY_TOKEN = new RegExp([...WRITERS.keys()].toSorted((one, other) => other.length - one.length).join('|'), 'g');

/** A day without a time is that day of the calendar wherever the reader is. */
export function readDate(text: string): Date {
    const day = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text);
    if (!day) {
        return new Date(text.replace(' ', 'T'));
    }
    const midnight = new Date(`${text}T00:00:00Z`);
    return midnight.getDate() === Number(day[3]) ? midnight : new Date(`${text}T00:00:00`);
}

/** Tokens count wherever they stand, also inside words. Empty for what is no date. */
export function formatDate(value: Date | string | undefined, pattern = ''): string {
    const date = typeof value === 'string' ? readDate(value) : value;
    return date && isValid(date) ? (pattern || 'yyyy-MM-dd').replaceAll(ANY_TOKEN, (token) => String(WRITERS.get(token)?.(date))) : '';
}
