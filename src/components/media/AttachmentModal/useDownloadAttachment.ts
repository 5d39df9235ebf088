/*
 * Gives back a function that works out the address of a file and starts its download. A source
 * that is not a string, or that yields no address, is passed over silently.
 */
import {getFileNameFromURL} from '@commonkit/fileNames';
import CONST from '@src/constants/CONST';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import type {FileRecord} from '@src/libs/files/FileUtils';

interface DownloadOptions {
    isAuthTokenRequired?: boolean;
    /** From where the file was opened. */
    type?: string;
}

interface DownloadedAttachment {
    source: string | number | undefined;
    file?: FileRecord;
}

/** Saves a shown file on this computer. */
export function useDownloadAttachment({isAuthTokenRequired = false, type}: DownloadOptions = {}) {
    return ({source, file}: DownloadedAttachment) => {
        const address = typeof source === 'string' ? getAttachmentAddress(source, isAuthTokenRequired) : '';
        if (address) {
            // For files opened from search the name comes from the address, even if the file has
            // one of its own. Elsewhere it is the file's name, or empty without one. The download
            // is not awaited, so the caller doesn't learn when it ends.
            void fileDownload(address, type === CONST.ATTACHMENT_TYPE.SEARCH ? getFileNameFromURL(address) : (file?.name ?? ''));
        }
    };
}
