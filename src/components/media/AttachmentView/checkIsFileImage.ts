import {Str} from '@commonkit/str';

/** Whether a file can be shown as a picture. A number names one that comes with the client. */
export function checkIsFileImage(source: string | number | undefined, fileName?: string): boolean {
    return typeof source === 'number' || Str.isImage(source ?? '') || (!!fileName && Str.isImage(fileName));
}

/** Whether a file is a document with pages. */
export function isPdfFile(source: string, file?: {name?: string; type?: string}): boolean {
    return Str.isPDF(source) || Str.isPDF(file?.name ?? '') || file?.type === 'application/pdf';
}
