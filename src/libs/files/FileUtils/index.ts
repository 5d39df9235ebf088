/** Files on their way in and out: names, checks, pictures, and where the file in a message is. */
export {
    addImageSize,
    base64ToFile,
    convertImageToJpegWithCanvas,
    decodeHeic,
    drawToFile,
    getImageResolution,
    makeFile,
    readFileFromUri,
    readWhole,
    releaseObjectURL,
    resizeImageIfTooLarge,
    validateImageForCorruption,
    withObjectURL,
} from './contents';
export {getAttachmentAddress} from './getAttachmentAddress';
export {
    appendTimeToFileName,
    getFileTypeFromSource,
    getImageFileName,
    getStoredFileID,
    hasHeicOrHeifExtension,
    isLocalFileSource,
    isUndrawableImage,
    splitExtensionFromFileName,
} from './names';
export type {FileObject, FileRecord} from './types';
export {getFileValidationErrorText, validateAttachment} from './validation';
export type {FileValidationError, ValidationOptions} from './validation';
