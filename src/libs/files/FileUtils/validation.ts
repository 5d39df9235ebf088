/*
 * Decides whether a picked file may be sent, and puts a refusal into words. The check works from
 * the name and the size alone and never reads contents. It yields a code, or an empty string for a
 * file that passes, and the text function turns that code into a translated title and reason. Both
 * take the size limit from the same helper, so a caller has to tell each of them whether the file
 * is a receipt.
 */
import {Str} from '@commonkit/str';
import {MEGABYTE} from '@src/constants/const/defaults';
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {hasHeicOrHeifExtension, splitExtensionFromFileName} from './names';
import type {FileRecord} from './types';

const {API_ATTACHMENT_VALIDATIONS, FILE_VALIDATION_ERRORS} = CONST;
/**
 * The wider type lets `includes` take any string, not just a listed extension.
 */
const RECEIPT_EXTENSIONS: readonly string[] = API_ATTACHMENT_VALIDATIONS.ALLOWED_RECEIPT_EXTENSIONS;

/** Why a file is refused; empty when it is not. */
export type FileValidationError = ValueOf<typeof FILE_VALIDATION_ERRORS> | '';

export interface ValidationOptions {
    /** Receipts are read by a machine: only some types, and none without contents. */
    isValidatingReceipts?: boolean;
    /** The answer speaks of some of several files. */
    isValidatingMultipleFiles?: boolean;
}

const getSizeLimit = (isReceipt: boolean) =>
    isReceipt ? API_ATTACHMENT_VALIDATIONS.RECEIPT_MAX_SIZE : API_ATTACHMENT_VALIDATIONS.MAX_SIZE;

/** Checks the type and the size of a file. Pictures are never too large: they are made smaller before they are sent. */
export function validateAttachment(
    file: FileRecord,
    {isValidatingReceipts = false, isValidatingMultipleFiles = false}: ValidationOptions = {},
): FileValidationError {
    // A missing size counts as 0: an ordinary file then passes, while a receipt is too small.
    const {name = '', size = 0} = file;
    // The type comes first, so a file that is wrong in both ways is refused for its type. The
    // extension is compared in lower case: "scan.PDF" is looked up as "pdf".
    if (isValidatingReceipts && !RECEIPT_EXTENSIONS.includes(splitExtensionFromFileName(name).fileExtension.toLowerCase())) {
        return isValidatingMultipleFiles ? FILE_VALIDATION_ERRORS.WRONG_FILE_TYPE_MULTIPLE : FILE_VALIDATION_ERRORS.WRONG_FILE_TYPE;
    }
    // Pictures are told by their names, and HEIC and HEIF are asked about separately. A file of
    // exactly the limit still passes.
    if (!Str.isImage(name) && !hasHeicOrHeifExtension(file) && size > getSizeLimit(isValidatingReceipts)) {
        return isValidatingMultipleFiles ? FILE_VALIDATION_ERRORS.FILE_TOO_LARGE_MULTIPLE : FILE_VALIDATION_ERRORS.FILE_TOO_LARGE;
    }
    // Only receipts have a lower limit, and its code is the same for one file or several.
    return isValidatingReceipts && size < API_ATTACHMENT_VALIDATIONS.MIN_SIZE ? FILE_VALIDATION_ERRORS.FILE_TOO_SMALL : '';
}

interface ErrorTextParameters {
    fileType?: string;
    maxUploadSizeInMB?: number;
}

/** The words for a refused file. */
export function getFileValidationErrorText(
    error: FileValidationError,
    {fileType = '', maxUploadSizeInMB}: ErrorTextParameters = {},
    isValidatingReceipts = false,
): {title: string; reason: string} {
    // A limit given by the caller wins, even 0; otherwise the one that applies to the file is
    // turned from bytes into megabytes.
    const limit = {maxUploadSizeInMB: maxUploadSizeInMB ?? getSizeLimit(isValidatingReceipts) / MEGABYTE};
    const attachmentError = translateLocal('attachmentPicker.attachmentError');
    const someFail = translateLocal('attachmentPicker.someFilesCantBeUploaded');
    switch (error) {
        case '':
            return {title: '', reason: ''};
        case FILE_VALIDATION_ERRORS.WRONG_FILE_TYPE:
            return {
                title: translateLocal('attachmentPicker.wrongFileType'),
                reason: translateLocal('attachmentPicker.notAllowedExtension'),
            };
        case FILE_VALIDATION_ERRORS.WRONG_FILE_TYPE_MULTIPLE:
            return {title: someFail, reason: translateLocal('attachmentPicker.unsupportedFileType', {fileType})};
        // Only the words for a receipt name the limit here; those for an ordinary file get no
        // number.
        case FILE_VALIDATION_ERRORS.FILE_TOO_LARGE:
            return {
                title: translateLocal('attachmentPicker.attachmentTooLarge'),
                reason: isValidatingReceipts
                    ? translateLocal('attachmentPicker.sizeExceededWithLimit', limit)
                    : translateLocal('attachmentPicker.sizeExceeded'),
            };
        case FILE_VALIDATION_ERRORS.FILE_TOO_LARGE_MULTIPLE:
            return {title: someFail, reason: translateLocal('attachmentPicker.sizeLimitExceeded', limit)};
        case FILE_VALIDATION_ERRORS.FILE_TOO_SMALL:
            return {title: translateLocal('attachmentPicker.attachmentTooSmall'), reason: translateLocal('attachmentPicker.sizeNotMet')};
        case FILE_VALIDATION_ERRORS.FOLDER_NOT_ALLOWED:
            return {title: attachmentError, reason: translateLocal('attachmentPicker.folderNotAllowedMessage')};
        case FILE_VALIDATION_ERRORS.MAX_FILE_LIMIT_EXCEEDED:
            return {title: someFail, reason: translateLocal('attachmentPicker.maxFileLimitExceeded')};
        case FILE_VALIDATION_ERRORS.PROTECTED_FILE:
            return {title: attachmentError, reason: translateLocal('attachmentPicker.protectedPDFNotSupported')};
        // Shares the default branch, so a code without a case of its own is also told as a
        // corrupted file.
        case FILE_VALIDATION_ERRORS.FILE_CORRUPTED:
        default:
            return {title: attachmentError, reason: translateLocal('attachmentPicker.errorWhileSelectingCorruptedAttachment')};
    }
}
