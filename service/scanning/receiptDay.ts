/** In milliseconds. Where the user is, it may be tomorrow already. */
const DAY = 86_400_000;
/** How the months begin in the languages of the client that write them as words. */
const MONTHS = new Map(
    Object.entries({
        Jan: 'jan ene gen sty',
        Feb: 'feb fév fev lut',
        Mar: 'mar mär maa mrt',
        Apr: 'apr avr abr kwi',
        May: 'may mai mei mag maj',
        Jun: 'jun juin giu cze',
        Jul: 'jul juil lug lip',
        Aug: 'aug aoû ago sie',
        Sep: 'sep set wrz',
        Oct: 'oct okt ott out paź',
        Nov: 'nov lis',
        Dec: 'dec déc dez dic gru',
    }).flatMap(([month, starts]) => starts.split(' ').map((start) => [start, month] as const)),
);
/** As in "28th", "1er août" and "1º de enero", where the sign is an "o" by then. */
const ORDINAL_END = /(?<=\b\d\d?)(?:st|nd|rd|th|er|o)\b/gi;
/** Such as "28-DEC-2026", "28-DEC-26", "28. Dezember 2026" and "1 de enero de 2027", but not "20 Nov-19 Dec". */
const DAY_FIRST_DATE = /\b(\d\d?)\.?[ /-](?:de )?(jui[ln]|\p{L}{3})\p{L}*[.,]?[ /-](?:del? )?(?:20|(?<=-\p{L}+\.?-))(?=\d\d\b)/giu;
const MONTH = `(?:${[...new Set(MONTHS.values())].join('|')})[a-z]*\\.?`;
/** Only forms that can't be read in two ways. */
const DATE = new RegExp(`\\b(${MONTH} \\d\\d?,? \\d{4}|\\d\\d? ${MONTH} \\d{4})\\b`, 'gi');
/** Polish invoices are numbered like days, as in "Faktura nr 15/12/2026" or "FV/15/12/2026". */
const NUMERIC_DATE = /(?<!\/|\b(?:faktura(?: vat)?|n(?:ume)?r(?: faktury)?|f[vs])[.:]? )\b(\d\d?)([./-])(\d\d?)\2(20\d\d)\b/gi;
/** As in "2027-01-04", or in Japan, China and Korea "2027年1月4日", "2027년 1월 4일" or "2027/1/4". */
const YEAR_FIRST_DATE = /(?<![\d./-])(20\d\d) ?([年년./-]) ?(0?[1-9]|1[0-2]) ?(?:[月월]|(?![年년])\2) ?(0?[1-9]|[12]\d|3[01])(?![./]?\d)/g;
/** As on many tickets, "30-12-26". */
const SHORT_DATE = /(?<![\d./-])(\d\d?)([./-])(\d\d?)\2(\d\d)(?![./-]?\d)/;
/** Bills for a month, a contract or a stay often name the days of these before their own. */
const INVOICE_DAY =
    /(?<!next )(?:invoice|bill|issue) date|(?:rechnungs|factuur)datum|(?:date|data|fecha) .{0,6}(?:issue|invoice|fac?t|[ée]mis|wyst)/i;
/** What may stand beside a day and its time, such as "Time:", "Monday," or "Date of issue". */
const DAY_WORD = /[\p{L} ]+:|^\p{L}+[.,]|[\p{L} ]*(?:date|datum|data|fecha)\b[\p{L}'’ ]*|\b(?:le|[ap]m|uhr)\b|\p{L}*日[付時]?/giu;

/** Digits of full width, years of the emperor, and days before a month in words: "令和８年" is 2026, and "28. Dezember 2026" is "28 Dec 2026". */
const simplifyDates = (text: string) =>
    text
        .normalize('NFKC')
        .replaceAll(/令和 ?(\d\d?|元) ?年/g, (_, year) => `${2018 + (Number(year) || 1)}年`)
        .replaceAll(ORDINAL_END, '')
        .replaceAll(DAY_FIRST_DATE, (_, day: string, month: string) => `${day} ${MONTHS.get(month.toLowerCase()) ?? month} 20`);

/** Whether a line says nothing but a day, as "Date: 12/30/2026 6:42 PM" and "発行日 2026年12月30日(水) 18:42" do. */
export function isDayAlone(line: string): boolean {
    const text = simplifyDates(line);
    const rest = [DATE, NUMERIC_DATE, YEAR_FIRST_DATE, SHORT_DATE].reduce((left, pattern) => left.replace(pattern, ''), text);
    return rest !== text && !/\p{L}{2}/u.test(rest.replaceAll(DAY_WORD, ''));
}

const toDate = (year: string, month: string, day: string) => `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
const toTime = (date: string) => Date.parse(`${date} UTC`);

/** Where these are paid, people write both "01/04/2027" and "04/01/2027" for the first of April. */
const MIXED = ['CAD', 'PHP'];

/** Whether the month comes first, as another date there tells, since hotels everywhere ask for dollars, or else the country, by its currency. */
function findOrder(lines: readonly string[], currency: string): boolean | undefined {
    if (!currency || MIXED.includes(currency)) {
        return undefined;
    }
    const dates = Array.from(lines.join('\n').matchAll(NUMERIC_DATE));
    const clear = dates.find(([, first, sign, second]) => sign !== '.' && Number(first) > 12 !== Number(second) > 12);
    return clear ? Number(clear[3]) > 12 : currency === 'USD';
}

/** With dots the day comes first. Otherwise a number that is no month tells which is the day, or else the order, if it is known. */
function readYearLast([, first = '', sign, second = '', year = '']: readonly string[], isMonthFirst?: boolean): string {
    const isSwapped = Number(second) > 12 || (isMonthFirst && sign !== '.' && Number(first) <= 12);
    const [day, month] = isSwapped ? [second, first] : [first, second];
    const isClear = sign === '.' || Number(day) > 12 || day === month || isMonthFirst !== undefined;
    return isClear ? toDate(year, month, day) : '';
}

const readYearFirst = ([, year = '', , month = '', day = '']: readonly string[]) => toDate(year, month, day);

/** Of the last half year, which tells whether the year comes first: "22-10-04" may as well be a phone number. */
function findShortDate(text: string, latest: number, isMonthFirst?: boolean): number | undefined {
    const [date = '', first = '', sign = '', second = '', last = ''] = SHORT_DATE.exec(text) ?? [];
    return [readYearLast([date, first, sign, second, `20${last}`], isMonthFirst), toDate(`20${first}`, second, last)]
        .map(toTime)
        .find((time) => time <= latest && time > latest - 180 * DAY);
}

/**
 * The day of a receipt, by its clearest date, since what begins with a year may also be the number of an order. One to come is that of a journey,
 * or by which to pay or return.
 */
function findDayAmong(lines: readonly string[], isMonthFirst?: boolean): string | undefined {
    const text = simplifyDates(lines.join('\n'));
    const latest = Date.now() + DAY;
    /** One that can't be read keeps later ones of its form from being taken for the day. */
    const findTime = (form: RegExp, read: (match: readonly string[]) => string) =>
        Array.from(text.matchAll(form), (match) => toTime(read(match))).find((time) => !(time > latest));
    const times = [
        findTime(DATE, ([date = '']) => date),
        findTime(NUMERIC_DATE, (match) => readYearLast(match)),
        findTime(YEAR_FIRST_DATE, readYearFirst),
        findShortDate(text, latest),
        findTime(NUMERIC_DATE, (match) => readYearLast(match, isMonthFirst)),
        findShortDate(text, latest, isMonthFirst),
    ];
    const time = times.find(Boolean);
    return time ? new Date(time).toISOString().slice(0, 10) : undefined;
}

/** The currency may be unknown. */
export function findDay(lines: readonly string[], currency = ''): string | undefined {
    const isMonthFirst = findOrder(lines, currency);
    const invoiceLines = lines.filter((line) => INVOICE_DAY.test(line));
    return findDayAmong(invoiceLines, isMonthFirst) ?? findDayAmong(lines, isMonthFirst);
}
