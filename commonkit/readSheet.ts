import type * as Spreadsheets from '@e965/xlsx';
import type {CellObject, WorkSheet} from '@e965/xlsx';
import {strFromU8, strToU8, unzipSync, zipSync} from 'fflate';

/** Lists as people keep them: in workbooks, and in text that some spreadsheet program has saved. */

/** The package that reads workbooks. It is large, so whoever needs it loads it. */
type Reader = Pick<typeof Spreadsheets, 'read' | 'utils' | 'SSF'>;

export interface Sheet {
    /** Every cell as it is written. */
    rows: string[][];
    /** The same cells read as amounts: a number as it is, and not as its format rounds it. */
    amounts: string[][];
}

/** The first bytes of the two kinds of workbook. */
const ZIP = [0x50, 0x4b, 0x03, 0x04];
const WORKBOOKS = [ZIP, [0xd0, 0xcf, 0x11, 0xe0]];
const SEPARATORS = ['\t', ';', '|', ','];
/** Nobody types it. */
const UNUSED_SEPARATOR = '\u001F';
const NEARLY_ALL = 0.8;
const SAMPLE_LENGTH = 65_536;
const MOST_CELLS = 2_000_000;
const MOST_BYTES = 64_000_000;
/** Only the cells that there are, each with its format. */
const OPTIONS = {dense: true, cellNF: true};

/** What no Western list consists of: other signs than accented letters, or three of these in a row. */
const NOT_WESTERN = /[^\0-\x7FÀ-ÿ€]|[^\0-\x7F]{3}/;
/** Accented letters from a Mac, as the Western code page takes them: "CafŽ", "BŸro". Beside small letters its own words have none of these. */
const FROM_MAC = /(?=[a-z]|..[a-z])[A-Za-z][ŠŽŸˆ‡‹\x8D\x8F\x90\x9D]/;

const startsWith = (bytes: Uint8Array, mark: readonly number[]) => mark.every((byte, index) => bytes[index] === byte);

/**
 * The text of a file, or nothing for a workbook. Spreadsheet programs save text as UTF-16 with a mark, as UTF-8 with or without one, or in
 * the old code page of their country. Lists from abroad come there too, and "ér" is also a Chinese sign.
 */
export function decodeSheet(bytes: Uint8Array, localCodePage?: string): string | undefined {
    if (WORKBOOKS.some((mark) => startsWith(bytes, mark))) {
        return undefined;
    }
    const western = new TextDecoder('windows-1252').decode(bytes);
    const codePage = localCodePage ?? (FROM_MAC.test(western) ? 'macintosh' : 'windows-1252');
    const isWestern = !codePage.startsWith('windows') && !NOT_WESTERN.test(western);
    for (const encoding of [startsWith(bytes, [0xff, 0xfe]) ? 'utf-16le' : 'utf-8', ...(isWestern ? [] : [codePage])]) {
        try {
            return new TextDecoder(encoding, {fatal: true}).decode(bytes);
        } catch {
            // The next one may fit
        }
    }
    return western;
}

/**
 * What parts the first line and nearly all others, outside of quotes. Words hold such marks, too, so of several it is the one that parts
 * most lines alike, and where none does, the list has one column.
 */
function findSeparator(text: string): string {
    const lines = text
        .slice(0, SAMPLE_LENGTH)
        .replaceAll(/(^|[\t;|,\r\n])(?:"[^"]*")+/g, '$1""')
        .split(/[\r\n]+/)
        .filter((line) => line.trim() !== '');
    const countAlike = (separator: string) => {
        const [first = 0, ...others] = lines.map((line) => line.split(separator).length);
        const isParting = first > 1 && others.filter((count) => count > 1).length >= others.length * NEARLY_ALL;
        return isParting ? 1 + others.filter((count) => count === first).length : 0;
    };
    const counts = SEPARATORS.map(countAlike);
    const most = Math.max(...counts);
    return (most > 0 && SEPARATORS[counts.indexOf(most)]) || UNUSED_SEPARATOR;
}

function readText({read}: Reader, text: string) {
    // Some programs save a web page and call it a workbook. Other text gets a first line that nothing else can be taken for.
    const isPlain = !/^(\s*<|sep=)/.test(text);
    return read(isPlain ? `sep=${findSeparator(text)}\n${text}` : text, {...OPTIONS, type: 'string', raw: true});
}

/** A small workbook can unpack to gigabytes, so it is unpacked here, as far as it keeps to a size that it names beforehand. */
function unpack(bytes: Uint8Array): Uint8Array {
    let size = 0;
    const filter = ({originalSize}: {originalSize: number}) => {
        size += originalSize;
        if (size > MOST_BYTES) {
            throw new RangeError('Too large a workbook');
        }
        return true;
    };
    const parts = unzipSync(bytes, {filter});
    for (const [name, part] of Object.entries(parts).filter(([path]) => path.endsWith('.xml'))) {
        // The reader makes a cell wherever a link reaches, and one link can cover a whole sheet
        parts[name] = strToU8(strFromU8(part, true).replaceAll(/<(\w+:)?hyperlink /g, '<link '), true);
    }
    return zipSync(parts, {level: 0});
}

/** Exported files have an apostrophe before a text that a spreadsheet would run or shorten, such as a phone number. */
const clean = (text: string) => text.trim().replace(/^'\s*(?=[=+\-@]|\d{16,}$)/, '');

function toText({utils}: Reader, cell: CellObject | undefined): string {
    if (!cell || cell.t === 'e') {
        return '';
    }
    const text = clean(utils.format_cell(cell));
    // A format without a width of its own shortens long numbers, so that different ones look the same
    return cell.t === 'n' && /^-?\d(\.\d+)?E\+\d+$/.test(text) ? String(cell.v) : text;
}

function toAmount(reader: Reader, cell: CellObject | undefined): string {
    const text = toText(reader, cell);
    if (cell?.t !== 'n' || typeof cell.v !== 'number' || (Number.isInteger(cell.v) && text === String(cell.v))) {
        return text;
    }
    if (typeof cell.z !== 'string' || reader.SSF.is_date(cell.z) || text.endsWith('%')) {
        return text;
    }
    const hundredths = Math.round(Number((cell.v * 100).toPrecision(15)));
    return [(hundredths / 100).toFixed(2), ...(/(?<![A-Za-z])[A-Z]{3}(?![A-Za-z])/.exec(text) ?? [])].join(' ');
}

function readCells(reader: Reader, {'!data': data = []}: WorkSheet): Sheet | undefined {
    // Rows and cells may lie far apart, so only those are counted that there are
    const widthOf = (row: CellObject[]) => Number(Object.keys(row).findLast((column) => toText(reader, row[Number(column)])) ?? -1) + 1;
    const filled = Object.values(data)
        .map((row) => ({row, width: widthOf(row)}))
        .filter(({width}) => width > 0);
    const width = filled.reduce((widest, row) => Math.max(widest, row.width), 0);
    if (filled.length * width > MOST_CELLS) {
        throw new RangeError('Too many cells');
    }
    const read = (toCell: typeof toText) => filled.map(({row}) => Array.from({length: width}, (_, column) => toCell(reader, row[column])));
    return width > 0 ? {rows: read(toText), amounts: read(toAmount)} : undefined;
}

/** The first visible sheet with cells, without its empty rows and the empty columns at its right. Throws for what is no workbook. */
export function readSheet(reader: Reader, content: Uint8Array | string): Sheet {
    const book =
        typeof content === 'string'
            ? readText(reader, content)
            : reader.read(startsWith(content, ZIP) ? unpack(content) : content, OPTIONS);
    for (const [index, name] of book.SheetNames.entries()) {
        const sheet = book.Workbook?.Sheets?.[index]?.Hidden ? undefined : readCells(reader, book.Sheets[name] ?? {});
        if (sheet) {
            return sheet;
        }
    }
    return {rows: [], amounts: []};
}
