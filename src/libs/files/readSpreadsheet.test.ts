/*
 * Checks what `readSpreadsheet` makes of real bytes: the rows as text, the amounts beside them,
 * the file it gives back, or the key of an error. Most workbooks are built in memory with the same
 * library that reads them, and plain lists are given as text or as bytes of a certain code page.
 * The cases go from encodings and refusals through separators and number formats to the choice of
 * the sheet and the limits on size. `toMatchObject` compares the named properties only, but arrays
 * in them must agree in length, so a row too many fails as well.
 */
import {utils, write} from '@e965/xlsx';
import type {BookType, CellObject, WorkBook} from '@e965/xlsx';
import {strToU8, unzipSync, zipSync} from 'fflate';
import {expect, test, vi} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import type {Locale} from '@src/languages/locales';
import {toCSV} from '../../../service/files/csv';
import {readSpreadsheet} from './readSpreadsheet';

const save = (book: WorkBook) => write(book, {type: 'buffer', bookType: 'xlsx'}) as Uint8Array<ArrayBuffer>;
/**
 * The name matters, since its extension decides whether plain text is accepted at all.
 */
const read = (bytes: BlobPart, name = 'list.xlsx') => readSpreadsheet(new File([bytes], name));

// The second case also has a line with nothing but a separator. It must not become a row, and the
// mark at the start must not become part of the first cell.
test.each([
    ['UTF-8', Buffer.from('Café,007')],
    ['UTF-8 with a mark', Buffer.from('\uFEFFCafé;007\r\n;\r\n')],
    ['UTF-16', Buffer.from('\uFEFFCafé\t007', 'utf16le')],
    ['the Western code page', Buffer.from('Café,007', 'latin1')],
])('a file in %s keeps its accents and zeros', async (_encoding, bytes) => {
    expect(await readSpreadsheet(new File([bytes], 'list.csv'))).toMatchObject({rows: [['Café', '007']]});
});

test('an exported list comes in again as it went out, though a spreadsheet would run or shorten some of it', async () => {
    // Values that suffer in a spreadsheet: a leading plus or minus may be taken for a formula, and
    // a number of 16 digits loses its last one. The place name begins with an apostrophe of its
    // own, which has to survive.
    const row = ['+12025550144', '-10% off', '4100000000000009', '007', "'s-Hertogenbosch", 'Bed; "full", 2'];
    const csv = toCSV([row]);
    // The export puts an apostrophe before the long number. Reading has to take that one away
    // again, which the next line checks.
    expect(csv).toContain(",'4100000000000009,");
    expect(await read(csv, 'list.csv')).toMatchObject({rows: [row]});
});

// The name is judged first, so the PDF is refused although its content would do as a list. Next
// comes the empty file. The others get as far as the content: no filled cell, zero characters,
// plain words called a workbook, and an archive that breaks off.
test.each([
    ['list.csv', '', 'sizeNotMet'],
    ['list.csv', ' \n,,\n', 'invalidFileMessage'],
    ['list.csv', 'GIF89a\0\0\0', 'invalidFileMessage'],
    ['list.xlsx', 'just words', 'invalidFileMessage'],
    ['list.xlsx', 'PK\u0003\u0004 cut short', 'invalidFileMessage'],
    ['list.pdf', 'a,b', 'notAllowedExtension'],
])('%s with %j is refused', async (name, content, error) => {
    expect(await readSpreadsheet(new File([content], name))).toEqual({error: expect.stringContaining(error) as string});
});

// Each row has the language of the client, the expected text, its bytes and perhaps a second
// language of the device. The first country other than the US decides: 'en' with 'en-KR' leads to
// Korea, but 'de' with 'ko-KR' stays with Germany. Some rows hold text that doesn't fit the code
// page of their country and must come out right all the same.
test.each<[Locale, string, number[], string?]>([
    ['en', '회식비', [0xc8, 0xb8, 0xbd, 0xc4, 0xba, 0xf1], 'en-KR'],
    ['en', 'Çarşı', [0xc7, 0x61, 0x72, 0xfe, 0xfd], 'tr-TR'],
    ['en', '交通費', [0xa5, 0xe6, 0xb3, 0x71, 0xb6, 0x4f], 'zh-TW'],
    ['en', 'Услуги', [0xd3, 0xf1, 0xeb, 0xf3, 0xe3, 0xe8], 'bg'],
    ['de', 'Café', [0x43, 0x61, 0x66, 0xe9], 'ko-KR'],
    ['ja', '交通費', [0x8c, 0xf0, 0x92, 0xca, 0x94, 0xef]],
    ['zh-hans', '交通费', [0xbd, 0xbb, 0xcd, 0xa8, 0xb7, 0xd1]],
    ['pl', 'Usługi', [0x55, 0x73, 0xb3, 0x75, 0x67, 0x69]],
    ['ja', 'Café', [0x43, 0x61, 0x66, 0xe9]],
    ['ja', 'Hôtel', [0x48, 0xf4, 0x74, 0x65, 0x6c]],
    ['zh-hans', 'Refeição', [0x52, 0x65, 0x66, 0x65, 0x69, 0xe7, 0xe3, 0x6f]],
    ['fr', 'Pièce', [0x50, 0x69, 0x8f, 0x63, 0x65]],
    ['pl', 'Więcej', [0x57, 0x69, 0xea, 0x63, 0x65, 0x6a]],
])('a plain list of an office that speaks %s says "%s"', async (locale, text, bytes, device = 'en-US') => {
    vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['en-US', device]);
    // The code page is looked up during the reading, so the language has to be in place before.
    await IntlStore.load(locale);
    const reading = await read(new Uint8Array(bytes), 'list.csv');
    expect(reading).toMatchObject({rows: [[text]]});
    // `text()` always decodes UTF-8, so this holds only if the file given back was written anew
    // and not passed on in its old encoding.
    expect('file' in reading && (await reading.file.text())).toBe(text);
});

// The separator isn't simply the most frequent one: "Bahn, Flug, Taxi;4670" has two commas and one
// semicolon, yet makes two cells. Separators in quotes don't count, a list of one column keeps its
// commas, and a first line `sep=;` settles the matter without becoming a row.
test.each([
    [
        'Name;GL Code\nBahn, Flug, Taxi;4670\nA, B, C, D;1',
        [
            ['Name', 'GL Code'],
            ['Bahn, Flug, Taxi', '4670'],
            ['A, B, C, D', '1'],
        ],
    ],
    [
        'Bahn, Flug, Taxi;4670\nHotel;4680',
        [
            ['Bahn, Flug, Taxi', '4670'],
            ['Hotel', '4680'],
        ],
    ],
    ['"Bahn; Flug; Taxi",4670', [['Bahn; Flug; Taxi', '4670']]],
    [
        'Name,Code; old or new\nHotel,1',
        [
            ['Name', 'Code; old or new'],
            ['Hotel', '1'],
        ],
    ],
    ['Bahn, Flug\t4670', [['Bahn, Flug', '4670']]],
    ['Name\nVerpflegung\nPorto, Fracht', [['Name'], ['Verpflegung'], ['Porto, Fracht']]],
    ['Porto, Fracht\n"Bahn, Flug"\nHotel\n', [['Porto, Fracht'], ['Bahn, Flug'], ['Hotel']]],
    ['sep=;\nBahn,Flug;4670', [['Bahn,Flug', '4670']]],
    [
        'TABLE,ID\nOak,1',
        [
            ['TABLE', 'ID'],
            ['Oak', '1'],
        ],
    ],
    ['<table><tr><td>Hotel</td><td>007</td></tr></table>', [['Hotel', '007']]],
])('%j is parted where it should be', async (text, rows) => {
    expect(await read(text, 'list.txt')).toMatchObject({rows});
});

// The last two columns are the text as the cell shows it and the same cell read as an amount. With
// the format `0`, 28.4 shows as "28", but its amount is "28.40". Day 46,152 is the 10th of May
// 2026, so `d.m` gives "10.5" in both.
test.each<[string, CellObject, string, string]>([
    ['a long number', {t: 'n', v: 202_600_000_001}, '202600000001', '202600000001'],
    ['a long number in a column of text', {t: 'n', v: 202_600_000_001, z: '@'}, '202600000001', '202600000001'],
    ['a code with zeros', {t: 'n', v: 7, z: '0000'}, '0007', '7.00'],
    ['an amount that its column rounds', {t: 'n', v: 28.4, z: '0'}, '28', '28.40'],
    ['an amount of three decimals', {t: 'n', v: 62.125}, '62.125', '62.13'],
    ['a debt with its currency', {t: 'n', v: -1234.5, z: '#,##0.00 "EUR";(#,##0.00 "EUR")'}, '(1,234.50 EUR)', '-1234.50 EUR'],
    ['an amount right behind its currency', {t: 'n', v: 28, z: '[$CHF]0.00'}, 'CHF28.00', '28.00 CHF'],
    ['an amount that became a day', {t: 'n', v: 46_152, z: 'd.m'}, '10.5', '10.5'],
    ['a mistake', {t: 'e', v: 42}, '', ''],
])('%s is read as it stands there', async (_kind, cell, text, amount) => {
    // The neighbour keeps the row alive. Without it, the mistake, which reads as empty, would
    // leave a blank row, and those are dropped.
    const sheet = {'!ref': 'A1:B1', A1: cell, B1: {t: 's', v: 'x'}};
    expect(await read(save(utils.book_new(sheet)))).toMatchObject({rows: [[text, 'x']], amounts: [[amount, 'x']]});
});

// These two kinds are stored in other ways than xlsx, so the shown text and the exact amount have
// to be found there, too: "28" beside "28.40".
test.each<BookType>(['biff8', 'xlml'])('a workbook of the kind %s gives its numbers, too', async (bookType) => {
    const sheet = utils.aoa_to_sheet([['x', {t: 'n', v: 28.4, z: '0'}, {t: 'n', v: 46_152, z: 'd.m'}]]);
    const bytes = write(utils.book_new(sheet), {type: 'buffer', bookType}) as Uint8Array<ArrayBuffer>;
    expect(await read(bytes, 'list.xls')).toMatchObject({rows: [['x', '28', '10.5']], amounts: [['x', '28.40', '10.5']]});
});

test('the first visible sheet with cells is read, without the empty columns at its right', async () => {
    const book = utils.book_new();
    const sheets = {
        Old: [['old']],
        Empty: [['']],
        Now: [
            ['now', '', ''],
            ['', '', ''],
            ['then', 'x', ''],
        ],
        Last: [['last']],
    };
    for (const [name, rows] of Object.entries(sheets)) {
        utils.book_append_sheet(book, utils.aoa_to_sheet(rows), name);
    }
    // 1 means hidden. `Old` is passed over for that and `Empty` for having no filled cell, which
    // leaves `Now`, though `Last` would do as well.
    utils.book_set_sheet_visibility(book, 'Old', 1);
    // The blank row in the middle is gone, and so is the third column, which no row fills. The
    // second column stays because of the "x", so the first row keeps an empty cell there.
    expect(await read(save(book))).toMatchObject({
        rows: [
            ['now', ''],
            ['then', 'x'],
        ],
    });
});

test('a small workbook that claims every cell there is costs no more than it holds, and one that truly spans or unpacks to too much is refused', async () => {
    const parts = unzipSync(save(utils.book_new(utils.aoa_to_sheet([['one']]))));
    const name = 'xl/worksheets/sheet1.xml';
    // The whole extent of an xlsx sheet: 16,384 columns by 1,048,576 rows.
    const everything = 'ref="A1:XFD1048576"';
    // A cell far below the last row that a sheet can have. It must neither stretch the result nor
    // appear in it.
    const lastRow = '<row r="4000000000"><c r="XFD4000000000" t="e"><v>#N/A</v></c></row></sheetData>';
    const xml = new TextDecoder()
        .decode(parts[name])
        .replace(/ref="[^"]*"/, everything)
        .replace('</sheetData>', `${lastRow}<hyperlinks><hyperlink ${everything} location="x"/></hyperlinks>`);
    // Three pieces mean that the range stands there twice, as the size of the sheet and in the
    // hyperlink. If the library wrote its markup differently, the replacements would miss silently
    // and the test would prove nothing.
    expect(xml.split(everything)).toHaveLength(3);
    expect(xml).toContain(lastRow);
    expect(await read(zipSync({...parts, [name]: strToU8(xml)}) as BlobPart)).toMatchObject({rows: [['one']]});
    // A hundred million zeros pack into a small archive, so the size of the file alone doesn't
    // give it away.
    const bomb = zipSync({...parts, 'xl/theme/theme2.xml': new Uint8Array(100_000_000)}) as BlobPart;
    expect(await read(bomb)).toEqual({error: 'spreadsheet.invalidFileMessage'});
    // Each line is one cell longer than the last, up to 1,501. Filled up to a rectangle, that
    // makes 1500 × 1501, or about 2.25 million cells, from roughly half as many characters.
    const steps = Array.from({length: 1500}, (_, index) => [...Array<string>(index + 1).fill(''), 'x'].join(','));
    expect(await read(steps.join('\n'), 'list.csv')).toEqual({error: 'spreadsheet.invalidFileMessage'});
});
