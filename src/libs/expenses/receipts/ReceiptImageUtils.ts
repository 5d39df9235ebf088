import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {isLocalFileSource, isUndrawableImage, splitExtensionFromFileName} from '@src/libs/files/FileUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getReceiptFilenameFromTransaction} from './getReceiptFilenameFromTransaction';
import {hasEReceipt, hasReceipt, hasReceiptSource, isFetchingRoute} from '../TransactionUtils';

export interface ThumbnailAndImageURIs {
    /** There is nothing to show. */
    isEmptyReceipt?: boolean;
    /** A tile stands for the file, since there is no picture of it. */
    isThumbnail?: boolean;
    isLocalFile?: boolean;
    /** The whole receipt, or the address of an e-receipt's page. */
    image?: string;
    thumbnail?: string;
    /** For an e-receipt. */
    transaction?: Transaction;
    filename?: string;
    /** Only the kinds that have a tile of their own. */
    fileExtension?: string;
}

/** What the views show of an expense's receipt. After a failed upload that is the file that could not be sent. */
export function getThumbnailAndImageURIs(
    transaction: Transaction | undefined,
    receiptSource: string | null = null,
    receiptName: string | null = null,
): ThumbnailAndImageURIs {
    const lastError = Object.entries(transaction?.errors ?? {})
        .toSorted(([one], [other]) => Number(one) - Number(other))
        .at(-1)?.[1];
    const unsent = typeof lastError === 'object' ? lastError : undefined;
    if (!hasReceipt(transaction) && !unsent?.source && !receiptSource && !receiptName) {
        return {isEmptyReceipt: true};
    }
    if (isFetchingRoute(transaction)) {
        return {isThumbnail: true, isLocalFile: true};
    }
    const image = unsent?.source || transaction?.receipt?.source || receiptSource || '';
    const filename = unsent?.filename || getReceiptFilenameFromTransaction(transaction) || receiptName || '';
    if (transaction && hasEReceipt(transaction) && !hasReceiptSource(transaction)) {
        return {image: ROUTES.ERECEIPT.getRoute(transaction.transactionID), transaction, filename};
    }
    const [isImage, isPDF] = [Str.isImage(filename) && !isUndrawableImage(filename), Str.isPDF(filename)];
    if ((isImage || isPDF) && /^(blob|file):/.test(image)) {
        return {image, isLocalFile: true, filename};
    }
    if (isImage || isPDF) {
        return {thumbnail: isImage ? `${image}.1024.jpg` : `${image.slice(0, -'.pdf'.length)}.jpg.1024.jpg`, image, filename};
    }
    const extension = splitExtensionFromFileName(filename).fileExtension.toLowerCase();
    const fileExtension = Object.values(CONST.IOU.FILE_TYPES).find((type) => type === extension);
    return {isThumbnail: true, fileExtension, image, isLocalFile: isLocalFileSource(image), filename};
}

/** Whether a shared file is of a type whose content has to be looked at before it can be used. */
export function shouldValidateFile(file: {mimeType?: string} | undefined): boolean {
    return file?.mimeType === CONST.SHARE_FILE_MIMETYPE.HEIC || file?.mimeType === CONST.SHARE_FILE_MIMETYPE.IMG;
}
