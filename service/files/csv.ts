export type Cell = string | number | boolean | null | undefined;

/** What a spreadsheet would run, also behind blanks, and numbers of which it would keep the first 15 digits only. */
const CHANGED = /^(\s*[=+\-@]|[\t\r]|\d{16,}$)/;

function toCell(cell: Cell, decimalMark: string): string {
    if (typeof cell !== 'string') {
        return typeof cell === 'number' ? String(cell).replace('.', decimalMark) : String(cell ?? '');
    }
    const text = CHANGED.test(cell) ? `'${cell}` : cell;
    return /[",;\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

/**
 * The text of a CSV file. No text becomes a formula or another number, so amounts must come as numbers. The mark at its start says that it
 * is UTF-8. Where people write "1,5", their spreadsheet expects semicolons between the cells, and takes "1.5" for a day in May.
 */
export function toCSV(rows: ReadonlyArray<readonly Cell[]>, locale = 'en'): string {
    const decimalMark = new Intl.NumberFormat(locale).format(0.5).includes(',') ? ',' : '.';
    const separator = decimalMark === ',' ? ';' : ',';
    return `\uFEFF${rows.map((row) => `${row.map((cell) => toCell(cell, decimalMark)).join(separator)}\r\n`).join('')}`;
}
