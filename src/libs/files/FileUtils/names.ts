import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {getDBTime} from '@src/libs/formats/databaseTime';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {FileRecord} from './types';

const {ATTACHMENT_FILE_TYPE, REGEX} = CONST;

/** Splits "invoice.2026.pdf" into "invoice.2026" and "pdf". A dot at the start begins a name, not an extension. */
export function splitExtensionFromFileName(name: string): {fileName: string; fileExtension: string} {
    const dot = name.lastIndexOf('.');
    return dot > 0 ? {fileName: name.slice(0, dot), fileExtension: name.slice(dot + 1)} : {fileName: name, fileExtension: ''};
}

export function hasHeicOrHeifExtension({name = ''}: FileRecord): boolean {
    return /^hei[cf]$/i.test(splitExtensionFromFileName(name).fileExtension);
}

/** A name that no earlier file has: "codes.txt" becomes "codes-2026-01-31 10_20_30.400.txt". */
export function appendTimeToFileName(name: string): string {
    const {fileName, fileExtension} = splitExtensionFromFileName(name);
    const withTime = `${fileName}-${getDBTime()}`.replace(REGEX.ILLEGAL_FILENAME_CHARACTERS, '_');
    return fileExtension ? `${withTime}.${fileExtension}` : withTime;
}

/** What can be shown of the file behind an address. */
export function getFileTypeFromSource(source: string): ValueOf<typeof ATTACHMENT_FILE_TYPE> {
    if (Str.isImage(source) && !isUndrawableImage(source)) {
        return ATTACHMENT_FILE_TYPE.IMAGE;
    }
    return Str.isVideo(source) ? ATTACHMENT_FILE_TYPE.VIDEO : ATTACHMENT_FILE_TYPE.FILE;
}

/** Whether a source is a file of this device that has not been uploaded. */
export function isLocalFileSource(source: string | number | undefined): boolean {
    return typeof source === 'string' && CONST.ATTACHMENT_LOCAL_URL_PREFIX.some((prefix) => source.startsWith(prefix));
}

/** A name under which a picture can be saved. */
export function getImageFileName(name: string): string {
    return splitExtensionFromFileName(name).fileExtension ? name : `${name || CONST.DEFAULT_IMAGE_FILE_NAME}.jpg`;
}

/** By what the service knows a file; nothing for one that it has not got yet. */
export function getStoredFileID(source: string): string | undefined {
    if (isLocalFileSource(source)) {
        return undefined;
    }
    return REGEX.ATTACHMENT_ID.exec(source)?.[1] ?? /\/files\/([\da-f-]{36})\//.exec(source)?.[1];
}

/** Pictures that browsers don't draw, however sound they are. */
export const isUndrawableImage = (name: string | undefined) => /\.(tiff?|hei[cf])$/i.test(name ?? '');
