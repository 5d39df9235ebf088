import {readCell} from '@commonkit/readCell';
import type {PlainTranslationPath} from '@src/languages/types';
import {splitExtensionFromFileName} from '@src/libs/files/FileUtils';

export const SPREADSHEET_EXTENSIONS = ['csv', 'txt', 'xls', 'xlsx'];

type Reading = {rows: string[][]} | {error: PlainTranslationPath};

const INVALID: Reading = {error: 'spreadsheet.invalidFileMessage'};

/** The first bytes of the two kinds of workbook. */
const WORKBOOKS = [
    [0x50, 0x4b, 0x03, 0x04],
    [0xd0, 0xcf, 0x11, 0xe0],
];

const startsWith = (bytes: Uint8Array, mark: readonly number[]) => mark.every((byte, index) => bytes[index] === byte);

/** Spreadsheet programs save text as UTF-16 with a mark, as UTF-8 with or without one, or in the old Western code page. */
function decode(bytes: Uint8Array): string {
    try {
        return new TextDecoder(startsWith(bytes, [0xff, 0xfe]) ? 'utf-16le' : 'utf-8', {fatal: true}).decode(bytes);
    } catch {
        return new TextDecoder('windows-1252').decode(bytes);
    }
}

/** The rows of a file's first sheet with every cell as it is written, or what is wrong with the file. */
export async function readSpreadsheet(file: File): Promise<Reading> {
    const extension = splitExtensionFromFileName(file.name).fileExtension.toLowerCase();
    if (!SPREADSHEET_EXTENSIONS.includes(extension)) {
        return {error: 'attachmentPicker.notAllowedExtension'};
    }
    if (file.size === 0) {
        return {error: 'spreadsheet.sizeNotMet'};
    }
    const reader = await import('@e965/xlsx').catch(() => undefined);
    if (!reader) {
        return {error: 'spreadsheet.importSpreadsheetLibraryError'};
    }
    try {
        const bytes = new Uint8Array(await file.arrayBuffer());
        const text = WORKBOOKS.some((mark) => startsWith(bytes, mark)) ? undefined : decode(bytes);
        // The reader makes rows of anything, also of a picture
        if (text !== undefined && (extension === 'xlsx' || text.includes('\0'))) {
            return INVALID;
        }
        // A workbook may claim a million rows that it doesn't have
        const book = text === undefined ? reader.read(bytes, {nodim: true}) : reader.read(text, {type: 'string', raw: true});
        const rows = reader.utils
            .sheet_to_json<string[]>(book.Sheets[book.SheetNames[0] ?? ''] ?? {}, {header: 1, raw: false, defval: '', blankrows: false})
            .map((row) => row.map(readCell))
            .filter((row) => row.some(Boolean));
        return rows.length > 0 ? {rows} : INVALID;
    } catch {
        return INVALID;
    }
}
