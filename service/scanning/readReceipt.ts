import {createHash} from 'node:crypto';
import {once} from 'node:events';
import path from 'node:path';
import {Worker} from 'node:worker_threads';
import {maxBy, sumBy} from 'es-toolkit';
import {decodeSheet} from '@commonkit/readSheet';
import CONST from '@src/constants/CONST';
import {isKnownCurrency} from '../books';
import type {StoredFile} from '../files/Files';
import {FILE_ADDRESS} from '../store/Directory';
import {findDay, isDayAlone} from './receiptDay';
import {readKinds, type Kinds} from './readKinds';

/** What stood on a receipt. The amount is in hundredths. */
export interface Reading {
    amount: number;
    currency?: string;
    merchant?: string;
    created?: string;
    kinds?: Kinds;
}

const UNCLEAR = '';
const TEST_RECEIPT_NAME = new RegExp(`^${CONST.TEST_RECEIPT.FILENAME}_\\d+\\.\\w+$`);
const READER = path.join(import.meta.dirname, 'linesOfPDF.mjs');
/** In milliseconds. A receipt takes a hundredth of it. */
const LONGEST_READING = 10_000;
/** In bytes. No receipt says as much, and the service looks through all of it. */
const LONGEST_TEXT = 200_000;
/** In the languages of the client. Where a word goes on, as in "Zwischensumme" or "Subtotale", it is another. */
const TOTAL_WORDS = [
    'total|amount (?:due|paid|payable)|(?:net|montant) (?:payable|[àa] payer)|bill amount|d?a pagare?',
    '(?:gesamt|total|end|rechnungs|zahl)(?:betrag|summe|preis)|zu zahlen(?:der betrag)?|te betalen|do zap[łl]aty',
    'gesamt|summe|totale|totaal(?:bedrag|prijs)?|suma|razem',
].join('|');
/** What follows the word where it stands for a part of the total, or for something else. */
const OTHER_TOTALS = [
    'tax(?!i)|vat|gst|tva|iva(?! incl)|h\\.?t\\b|discount|sav(?:ing|ed)|tender|entregado|deposit|payments|distance|change|items|qty|quantity',
    'includes|before|refund|rembours|reembols|reso\\b|p\\w\\w p[ae][rs]s|(?:d[eo]s? )?tribut|incidentes',
    'netto|mwst|ust\\b|(?:umsatz|mehrwert)?steuer|btw|ptu|impo(?:nibile|st[ae])|scont[oi]|abz|rabat|korting|artikel',
    '\\(?ex(?:cl|\\b)(?!.{0,40}inc)|hors|sin\\b|sem\\b|base',
].join('|');
/** What stands before it there. With a tax included it is the whole. */
const PART_OF_TOTAL = [
    'sub[ -]?|sous[ -]|refund |included in |steuer |netto[a-z]* |imponibi?le ',
    // Suggestions, as in "18% (Tip $8.64 Total $60.64)" and "20%: $9.60 Total: $57.60"
    '^\\W{0,4}(?:tip )?\\d\\d ?%(?:tip|\\W){1,9}[\\d.]{1,9}\\W{1,3}',
    '(?<!(?:\\bin[ck]l?\\.?|after)[ -])\\b(?:tax|vat|tva|iva|btw|mwst|ust)\\.? ',
].join('|');
/** In scripts without capitals, whose words have no such bounds. */
const EASTERN_TOTALS = [
    '(?<!税抜|対象額?)(?:合 ?[計计]|[総总總共][計计])(?! ?(?:[(（]?税抜|节省|优惠))|总金额|应付|实付款|^金额',
    '(?<!(?:할인|공급가액|세액?) ?)(?:합 ?계|총 ?[계액]|(?:결제|청구|승인|받을|총) ?금액)',
].join('|');
const TOTAL = new RegExp(`(?<!${PART_OF_TOTAL})\\b(${TOTAL_WORDS})\\b(?!\\s+(${OTHER_TOTALS}))|${EASTERN_TOTALS}`, 'i');
/** Titles of what gives money back, mostly without a minus. */
const REFUND = new RegExp(
    [
        '^(?:refund(?: receipt)?|credit (?:note|memo)|gutschrift|avoir|nota (?:di|de) cr[eé]dito|factura rectificativa|creditnota|faktura korygująca|返金|退款)',
        '(?:\\W{1,3}n\\S{1,2})?(?:\\W{1,3}[\\w/-]*\\d)?$',
    ].join(''),
    'i',
);
/** Titles, headings, and the customer. Whoever had the address of a file among their expenses could load it. */
const NO_MERCHANT = new RegExp(
    [
        '^(receipt|(?:tax )?invoice|rechnung|quittung|fac?tura|facture|re[cç]u|recibo|factuur|fattura|faktura)\\b',
        ':$',
        '領収|請求書|发票|收据|영수증|계산서|매출전표|(?:様|御中)$',
        FILE_ADDRESS.source,
    ].join('|'),
    'i',
);
/**
 * Chinese invoices name the buyer and then the seller, often on one line, and Polish ones either of them first, or below both headings. Those of
 * online shops begin with "Paid".
 */
const SELLERS = [
    /^[^]*(?<![品目])名称[:：] ?(\S+)/,
    /^(?:sprzedawca:?(?: nabywca:?)?|sold by|verkauft von|vendu par|venduto da|vendido por|verkocht door)\s+(?:: )?(.+)/im,
];
/** Often beside the seller. */
const CUSTOMER = /(?:^| )(?:nabywca|bill(?:ed)? to)\b.*/i;
/** A percentage, a date, or a row of dashes that leads to an amount and is no minus. */
const NO_AMOUNT = /(?<![\d.,])[\d.,]+\s*%|\b\d+([./-])\d\d?\1\d+\b|--+/g;
/**
 * Digits with separators between them, a blank only before a group of three, and the short words on both sides, which may be their currency. What
 * stands right before the next number belongs to that.
 */
const NUMBER = /(?<=([\p{L}\p{Sc}]{0,5}) ?)(\d+(?: \d{3}(?!\d))*(?:[.,'’]\d+)*)(?: ?([\p{L}\p{Sc}]{1,5})(?![\p{L}\p{Sc}]| ?\d))?/gu;
/** As in "35.00 (you saved 15.00)", which is no row of a table. */
const WORD_BEHIND = /\d[^\d\p{L}]*\p{L}/u;
/** As in "12.00-". Behind a whole number the dash stands for its decimals. */
const MINUS_BEHIND = /(?<![\d.,])([\d.,]*[.,]\d\d)-(?!\S)/g;
/** A dash before an amount and its currency, but not one within a word. */
const NEGATIVE = /(?:(?<!\p{L})[-−]\s*\D{0,4}|-)$/u;
/** What stands on receipts in place of a currency's code. */
const LOCAL_CODES = new Map([
    ['CDN', 'CAD'],
    ['NIS', 'ILS'],
    ['ש"ח', 'ILS'],
    ['JD', 'JOD'],
    ['د.أ', 'JOD'],
    ['KD', 'KWD'],
    ['د.ك', 'KWD'],
    ['DT', 'TND'],
]);
const LOCAL_CODE = new RegExp(`(?<!\\p{L})(?:${[...LOCAL_CODES.keys()].join('|').replaceAll('.', '\\.')})(?!\\p{L})`, 'gu');
/** Between a "$" and the letters that tell whose it is, as in "US $35.00" and "Total (CAD): $35.00", but not in "48.00 CAD ($35.00)". */
const GAP_BEFORE_DOLLARS = /(?<=\b[A-Z]{2}) (?=\$)|(?<=(?<!\d ?)\b(?:[A-Z]{2}D|ARS|CLP|COP|MXN))[ ():]{1,3}(?=\$)/g;
/** Those of Morocco or the Emirates, as the user chose. */
const DIRHAMS = /(?<!\p{L})(?:dhs?|dirhams?)(?!\p{L})/giu;
/** Those of West or Central Africa, which are worth the same. */
const CFA_FRANCS = /(?<!\p{L})(?:F\.? ?)?CFA(?!\p{L})/giu;
const SIGNS = new Map([
    ['€', 'EUR'],
    ['£', 'GBP'],
    ['euro', 'EUR'],
    ['euros', 'EUR'],
    ['dh', 'MAD'],
    ['Ft', 'HUF'],
    ['kč', 'CZK'],
    ['lei', 'RON'],
    ['RM', 'MYR'],
    ['Rp', 'IDR'],
    ['zł', 'PLN'],
    ['円', 'JPY'],
    ['원', 'KRW'],
    ['₩', 'KRW'],
    ['₹', 'INR'],
    ['₵', 'GHS'],
    ['US$', 'USD'],
    ['A$', 'AUD'],
    ['AU$', 'AUD'],
    ['C$', 'CAD'],
    ['CA$', 'CAD'],
    ['HK$', 'HKD'],
    ['MX$', 'MXN'],
    ['NT$', 'TWD'],
    ['NZ$', 'NZD'],
    ['R$', 'BRL'],
    ['S$', 'SGD'],
]);
/** Signs of several currencies, each with the one that it means where the user chose none of them. Crowns and "Dhs" could then be any. */
const SHARED_SIGNS = new Map([
    ['$', 'USD'],
    ['¥', 'JPY'],
    ['kr', UNCLEAR],
    ['dhs', UNCLEAR],
    ['dirhams', UNCLEAR],
]);
/** Signs and codes that mean a currency also where no amount stands beside them, unlike "ALL", "PEN" or "TOP". */
const PLAIN_MARK = /\p{Lu}{0,2}(?!¢)\p{Sc}|\b(?:CHF|EUR|GBP|PLN|USD)\b/gu;
/** The last separator marks the decimals. Before three digits it does so only in the currencies that have as many decimals. */
function parseAmount(number: string, currency: string) {
    const pattern = CONST.CURRENCIES_WITH_THREE_DECIMALS.includes(currency) ? /^(.*?)(?:[.,](\d{1,3}))?$/ : /^(.*?)(?:[.,](\d\d?))?$/;
    const [, whole = '', decimals = ''] = pattern.exec(number) ?? [];
    const amount = Number(whole.replace(/\D/g, '')) * 100 + Math.round(Number(decimals.padEnd(3, '0')) / 10);
    return {amount, hasDecimals: decimals.length > 1};
}

const narrowSignOf = (currency: string) =>
    new Intl.NumberFormat('en', {style: 'currency', currency, currencyDisplay: 'narrowSymbol'}).formatToParts(0)[0]?.value;

/** The last code or sign of a currency in a text. A code says more than the sign beside it. */
function findMark(text: string): string | undefined {
    const parts = text.match(/\p{Lu}{1,2}\$|\p{Sc}|\p{L}+/gu);
    const signs = parts?.map((part) => (SIGNS.has(part) ? part : part.replace(/^..?\$/, '$$').toLowerCase()));
    return parts?.findLast(isKnownCurrency) ?? signs?.findLast((sign) => SIGNS.has(sign) || SHARED_SIGNS.has(sign) || /\p{Sc}/u.test(sign));
}

/** A bare "$" may be one of many currencies, so it leaves the one that the user chose, if that is written so. */
function currencyOf(mark: string, chosenCurrency: string): string | undefined {
    const isChosen = !mark || !chosenCurrency || narrowSignOf(chosenCurrency) === mark;
    return isKnownCurrency(mark) ? mark : (SIGNS.get(mark) ?? (isChosen ? undefined : (SHARED_SIGNS.get(mark) ?? UNCLEAR)));
}

/**
 * The currency of a receipt that names a single one, as in "Prezzo (€)" above a column. Where the chosen one stands too, as in "45 kr", another only
 * tells what that is worth.
 */
function currencyAmong(lines: readonly string[], chosenCurrency: string): string | undefined {
    const text = lines.join('\n').normalize('NFKC');
    const words = new Set<string | undefined>(text.match(/\p{L}+/gu));
    if (chosenCurrency && (words.has(chosenCurrency) || words.has(narrowSignOf(chosenCurrency)))) {
        return undefined;
    }
    const marks = new Set(text.match(PLAIN_MARK)?.map(findMark));
    const currencies = new Set(Array.from(marks, (mark = '') => currencyOf(mark, chosenCurrency)));
    return currencies.size === 1 ? currencies.values().next().value : undefined;
}

/** Decimals or a currency beside it tell a price from the number of a card or of nights. Without any, all numbers count. */
function pricesAmong<T extends {isPrice: boolean}>(numbers: T[]): T[] {
    const prices = numbers.filter(({isPrice}) => isPrice);
    return prices.length > 0 ? prices : numbers;
}

/** The highest price on a line, since the others are parts of it, such as its tax, and the sum of a row of bare prices. */
function findPrice(line: string, chosenCurrency: string) {
    const text = line
        .normalize('NFKC')
        .replaceAll(LOCAL_CODE, (code) => LOCAL_CODES.get(code) ?? code)
        .replaceAll(GAP_BEFORE_DOLLARS, '')
        .replaceAll(DIRHAMS, ['AED', 'MAD'].includes(chosenCurrency) ? chosenCurrency : '$&')
        .replaceAll(CFA_FRANCS, chosenCurrency === 'XAF' ? 'XAF' : 'XOF')
        .replaceAll(NO_AMOUNT, ' ')
        .replaceAll(MINUS_BEHIND, '-$1');
    const markOfLine = findMark(text) ?? '';
    const numbers = Array.from(text.matchAll(NUMBER), ({index, 1: left, 2: number = '', 3: right = ''}) => {
        const ownMark = findMark(`${left} ${right}`);
        const mark = ownMark ?? markOfLine;
        const {amount, hasDecimals} = parseAmount(number, mark || chosenCurrency);
        return {amount, mark, isPrice: !!ownMark || hasDecimals, before: text.slice(0, index)};
    });
    const prices = pricesAmong(numbers);
    const highest = maxBy(prices, ({amount}) => amount);
    return highest && {...highest, sum: WORD_BEHIND.test(text) ? highest.amount : sumBy(prices, ({amount}) => amount)};
}

/**
 * The last total counts, in the currency beside it, or else elsewhere on its line, or else on the receipt, or else in the one that the user chose.
 * Less than a third of another total is its tax, a saving or the change, and a row that adds up to another one holds its net part and its tax. The
 * first line gives the merchant, unless a seller is named. Without a total nothing is read.
 */
export function readLines(lines: readonly string[], chosenCurrency = ''): Reading | undefined {
    const totals = lines
        .filter((line) => TOTAL.test(line))
        .flatMap((line) => findPrice(line, chosenCurrency) ?? [])
        .filter(({amount}) => amount > 0);
    const prices = pricesAmong(totals);
    const amounts = prices.map(({amount}) => amount);
    const highest = Math.max(...amounts);
    const total = prices.findLast(({amount, sum}) => amount * 3 >= highest && (sum === amount || !amounts.includes(sum)));
    const currency = total?.mark ? currencyOf(total.mark, chosenCurrency) : currencyAmong(lines, chosenCurrency);
    const isRefund = NEGATIVE.test(total?.before ?? '') || lines.some((line) => REFUND.test(line));
    if (!total || currency === UNCLEAR || !Number.isSafeInteger(total.amount) || isRefund) {
        return undefined;
    }
    const text = lines.join('\n');
    const sellers = SELLERS.map((form) => form.exec(text)?.[1] ?? '');
    const names = [...sellers, ...lines].map((line) => line.replace(CUSTOMER, ''));
    const merchant = names.find(
        (line) =>
            /\p{L}/u.test(line) &&
            Buffer.byteLength(line) <= CONST.MERCHANT_NAME_MAX_BYTES &&
            !isDayAlone(line) &&
            ![TOTAL, NO_MERCHANT].some((pattern) => pattern.test(line)),
    );
    return {amount: total.amount, currency, merchant, created: findDay(lines, currency ?? chosenCurrency)};
}

/** Files that took too long or too much, so that nobody waits for one of them again. */
const unreadable = new Set<string>();
let reader: Worker | undefined;
let lastReading: Promise<unknown> = Promise.resolve();

async function startReader(): Promise<Worker> {
    const thread = new Worker(READER, {execArgv: [], resourceLimits: {maxOldGenerationSizeMb: 256}});
    thread.unref();
    // Whoever waits for an answer hears of an error too, and the next one gets another thread
    thread.on('error', () => undefined);
    thread.once('exit', () => {
        reader = undefined;
    });
    await once(thread, 'message');
    return thread;
}

async function askReader(bytes: Buffer): Promise<string[]> {
    const hash = createHash('sha256').update(bytes).digest('hex');
    if (unreadable.has(hash)) {
        return [];
    }
    try {
        reader ??= await startReader();
        reader.postMessage(bytes);
        const [lines] = (await once(reader, 'message', {signal: AbortSignal.timeout(LONGEST_READING)})) as [string[] | undefined];
        if (lines) {
            return lines;
        }
    } catch {
        await reader?.terminate();
    }
    unreadable.add(hash);
    return [];
}

/**
 * The text of a PDF; nothing of one that can't be read. A small file can unpack to more than this process could bear, so each is read in a
 * thread that has little memory and time, and one after the other.
 */
export function linesOfPDF(bytes: Buffer): Promise<string[]> {
    const reading = lastReading.then(() => askReader(bytes));
    lastReading = reading;
    return reading;
}

/** The lines of a file that holds text. */
async function linesOf(name: string, bytes: Buffer): Promise<string[]> {
    if (bytes.subarray(0, 5).toString() === '%PDF-') {
        return linesOfPDF(bytes);
    }
    const text = name.toLowerCase().endsWith('.txt') && bytes.length <= LONGEST_TEXT ? decodeSheet(bytes) : undefined;
    return text?.split(/[\r\n]+/).map((line) => line.replaceAll(/\s+/g, ' ').trim()) ?? [];
}

/** Reads the example receipt, and a file that holds text. The local service can't read pictures, and does not pretend to. */
export async function readReceipt(name: string, file: StoredFile | undefined, chosenCurrency?: string): Promise<Reading | undefined> {
    if (file && TEST_RECEIPT_NAME.test(name)) {
        return {amount: CONST.TEST_RECEIPT.AMOUNT, currency: CONST.TEST_RECEIPT.CURRENCY, merchant: CONST.TEST_RECEIPT.MERCHANT};
    }
    const lines = file ? await linesOf(name, file.bytes) : [];
    const reading = readLines(lines, chosenCurrency);
    return reading && {...reading, kinds: readKinds(reading.merchant ?? '', lines)};
}
