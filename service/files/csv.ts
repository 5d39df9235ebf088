export type Cell = string | number | boolean | null | undefined;

/** What a spreadsheet would run, also behind blanks, and numbers of which it would keep the first 15 digits only. */
const CHANGED = /^(\s*[=+\-@]|[\t\r]|\d{16,}$)/;

function toCell(cell: Cell): string {
    if (typeof cell !== 'string') {
        return String(cell ?? '');
    }
    const text = CHANGED.test(cell) ? `'${cell}` : cell;
    return /[",;\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

/**
 * The text of a CSV file. No text becomes a formula or another number, so amounts must come as numbers. The mark at its start says that it
 * is UTF-8.
 */
export function toCSV(rows: ReadonlyArray<readonly Cell[]>): string {
    return `\uFEFF${rows.map((row) => `${row.map(toCell).join(',')}\r\n`).join('')}`;
}
