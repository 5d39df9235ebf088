/*
 * Reads a practice receipt into a file and hands it on under an object URL; a failed read is
 * logged and then passed to the optional callback.
 */
import CONST from '@src/constants/CONST';
import {readFileFromUri, withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import Log from '@src/libs/diagnostics/Log';

/** Reads the example receipt with which people practise. Whoever gets it releases its address. */
export function readTestReceipt(
    source: string,
    extension: string,
    onFileRead: (address: string, file: FileObject, fileName: string) => void,
    onFailure?: (error: unknown) => void,
) {
    // The time in milliseconds gives receipts read at different moments different names, and the
    // callback gets the same name.
    const fileName = `${CONST.TEST_RECEIPT.FILENAME}_${Date.now()}.${extension}`;
    readFileFromUri(
        source,
        fileName,
        (file) => onFileRead(withObjectURL(file).uri, file, fileName),
        (error) => {
            Log.warn('Error reading test receipt:', {message: error});
            onFailure?.(error);
        },
        CONST.TEST_RECEIPT.FILE_TYPE,
    );
}
