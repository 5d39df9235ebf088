/*
 * Words the English messages for choosing attachments, covering size, type, damaged files, folders
 * and too many files at once. Limits aren't written into the sentences: the file count comes from
 * CONST, and the size in megabytes is passed in by the caller. Nothing here checks a file; the
 * caller does that and then picks the message that fits.
 */
import CONST from '@src/constants/CONST';

/**
 * The file count limit is read from CONST once, when this object is created, because that message
 * is a plain string rather than a function.
 */
export const attachmentPicker = {
    attachmentError: 'Attachment error',
    attachmentImageResized: 'This image was resized for the preview. Download it to see the full resolution.',
    attachmentImageTooLarge: 'This image is too large to preview before uploading.',
    attachmentTooLarge: 'Attachment is too large',
    attachmentTooSmall: 'Attachment is too small',
    errorWhileSelectingCorruptedAttachment: 'This attachment seems to be damaged. Please choose another file.',
    folderNotAllowedMessage: "Folders can't be uploaded. Please choose a file instead.",
    maxFileLimitExceeded: `You've chosen too many files at once. Only the first ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} will be uploaded.`,
    notAllowedExtension: "This file type isn't allowed. Please choose another file.",
    protectedPDFNotSupported: "Password-protected PDFs aren't supported",
    sizeExceeded: 'This attachment is over the size limit',
    // Expects megabytes, so a limit held in bytes must be converted first; 10 gives "larger than
    // the 10 MB limit".
    sizeExceededWithLimit: ({maxUploadSizeInMB}: {maxUploadSizeInMB: number}) =>
        `This attachment is larger than the ${maxUploadSizeInMB} MB limit`,
    sizeLimitExceeded: ({maxUploadSizeInMB}: {maxUploadSizeInMB: number}) =>
        `Files must be smaller than ${maxUploadSizeInMB} MB. Larger files won't be uploaded.`,
    sizeNotMet: 'This attachment is too small to upload',
    someFilesCantBeUploaded: "Some files can't be uploaded",
    // The file type opens the sentence and is inserted unchanged, so its letter case matters:
    // "HEIC" gives "HEIC files aren't supported."
    unsupportedFileType: ({fileType}: {fileType: string}) =>
        `${fileType} files aren't supported. Only supported file types will be uploaded.`,
    wrongFileType: 'Invalid file type',
};
