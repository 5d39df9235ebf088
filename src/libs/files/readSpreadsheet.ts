import {decodeSheet, readSheet} from '@commonkit/readSheet';
import type {Sheet} from '@commonkit/readSheet';
import {LOCALES} from '@src/constants/locales';
import {IntlStore} from '@src/languages/IntlStore';
import type {PlainTranslationPath} from '@src/languages/types';
import {splitExtensionFromFileName} from '@src/libs/files/FileUtils';

export const SPREADSHEET_EXTENSIONS = ['csv', 'txt', 'xls', 'xlsx'];

/** In what spreadsheet programs save plain text where it isn't the Western code page, by the script of the country, or else its language. */
const CODE_PAGES = new Map(
    Object.entries({
        'windows-1250': 'bs cs hr hu pl ro sk sl sq sr',
        'windows-1251': 'Cyrl',
        'windows-1253': 'Grek',
        'windows-1254': 'az tr uz',
        'windows-1255': 'Hebr',
        'windows-1256': 'Arab',
        'windows-1257': 'et lt lv',
        'windows-874': 'Thai',
        big5: 'Hant',
        'euc-kr': 'Kore',
        gb18030: 'Hans',
        shift_jis: 'Jpan',
    }).flatMap(([codePage, places]) => places.split(' ').map((place) => [place, codePage] as const)),
);

/** English alone says nothing of the country: there, the device may speak of another. */
function getCodePage(): string | undefined {
    const countries = [IntlStore.getCurrentLocale() ?? LOCALES.EN, ...navigator.languages].map(
        (tag) => new Intl.Locale(tag).maximize().region,
    );
    const region = countries.find((country) => country !== 'US') ?? 'US';
    const {script = '', language} = new Intl.Locale('und', {region}).maximize();
    return CODE_PAGES.get(script) ?? CODE_PAGES.get(language);
}

/** The file comes back as everybody can read it, text in UTF-8, and whatever becomes of the picked one on the disk. */
type Reading = (Sheet & {file: File}) | {error: PlainTranslationPath};

const INVALID: Reading = {error: 'spreadsheet.invalidFileMessage'};

/** The cells of a file, or what is wrong with it. */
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
        const text = decodeSheet(bytes, getCodePage());
        // The reader makes rows of anything, also of a picture
        if (text !== undefined && (extension === 'xlsx' || text.includes('\0'))) {
            return INVALID;
        }
        const sheet = readSheet(reader, text ?? bytes);
        return sheet.rows.length > 0 ? {...sheet, file: new File([text ?? bytes], file.name, {type: file.type})} : INVALID;
    } catch {
        return INVALID;
    }
}
