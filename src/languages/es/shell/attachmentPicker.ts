/*
 * Spanish messages for choosing and uploading attachments, chiefly the reasons a file is turned
 * down: size, type, damage, password protection, folders or too many files. Size limits and the
 * file type come from the caller, whereas the file-count limit comes from CONST.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * maxFileLimitExceeded is a template string, not a function, so the limit is read once, when the
 * module loads.
 */
export const attachmentPicker = {
    attachmentError: 'Error en el archivo adjunto',
    attachmentImageResized: 'Esta imagen se ha reducido para la vista previa. Descárgala para verla a resolución completa.',
    attachmentImageTooLarge: 'Esta imagen es demasiado grande para mostrarla antes de subirla.',
    attachmentTooLarge: 'El archivo adjunto es demasiado grande',
    attachmentTooSmall: 'El archivo adjunto es demasiado pequeño',
    errorWhileSelectingCorruptedAttachment: 'Este archivo adjunto parece estar dañado. Por favor, elige otro.',
    folderNotAllowedMessage: 'No se pueden subir carpetas. Por favor, elige un archivo.',
    maxFileLimitExceeded: `Has elegido demasiados archivos a la vez. Solo se subirán los ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} primeros.`,
    notAllowedExtension: 'Este tipo de archivo no está permitido. Por favor, elige otro.',
    protectedPDFNotSupported: 'No se admiten PDF protegidos con contraseña',
    sizeExceeded: 'Este archivo adjunto supera el tamaño máximo',
    // The unit is part of the text, so pass megabytes, not bytes: 24 gives 'supera el límite de 24
    // MB'.
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `Este archivo adjunto supera el límite de ${maxUploadSizeInMB} MB`,
    sizeLimitExceeded: ({maxUploadSizeInMB}) =>
        `Los archivos deben ocupar menos de ${maxUploadSizeInMB} MB. Los más grandes no se subirán.`,
    sizeNotMet: 'Este archivo adjunto es demasiado pequeño para subirlo',
    someFilesCantBeUploaded: 'Algunos archivos no se pueden subir',
    // fileType is placed after 'archivos', so 'EXE' gives 'No se admiten archivos EXE.'
    unsupportedFileType: ({fileType}) => `No se admiten archivos ${fileType}. Solo se subirán los tipos de archivo admitidos.`,
    wrongFileType: 'Tipo de archivo no válido',
} satisfies TranslationTable['attachmentPicker'];
