/*
 * Supplies the Italian messages for choosing attachments, mostly explaining why a file is refused
 * or how its preview is limited. Messages about a size or a file type take the value as an
 * argument, while the file count limit comes from a shared constant.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * maxFileLimitExceeded is a template but not a function, so its limit is fixed once, when this
 * module loads.
 */
export const attachmentPicker = {
    attachmentError: "Errore nell'allegato",
    attachmentImageResized: "L'immagine è stata ridimensionata per l'anteprima. Scaricala per vederla a piena risoluzione.",
    attachmentImageTooLarge: "L'immagine è troppo grande per mostrarne l'anteprima prima del caricamento.",
    attachmentTooLarge: "L'allegato è troppo grande",
    attachmentTooSmall: "L'allegato è troppo piccolo",
    errorWhileSelectingCorruptedAttachment: "L'allegato sembra danneggiato. Scegli un altro file.",
    folderNotAllowedMessage: 'Non è possibile caricare cartelle. Scegli un file.',
    maxFileLimitExceeded: `Hai scelto troppi file insieme. Verranno caricati solo i primi ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT}.`,
    notAllowedExtension: 'Questo tipo di file non è consentito. Scegli un altro file.',
    protectedPDFNotSupported: 'I PDF protetti da password non sono supportati',
    sizeExceeded: "L'allegato supera la dimensione massima",
    // Refers to one attachment. The unit is part of the text, so the limit must be passed in
    // megabytes, not bytes: 10 gives "il limite di 10 MB".
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `L'allegato supera il limite di ${maxUploadSizeInMB} MB`,
    // Version for a group of files, saying that the larger ones are left out.
    sizeLimitExceeded: ({maxUploadSizeInMB}) =>
        `I file devono essere inferiori a ${maxUploadSizeInMB} MB. Quelli più grandi non verranno caricati.`,
    sizeNotMet: "L'allegato è troppo piccolo per essere caricato",
    someFilesCantBeUploaded: 'Alcuni file non possono essere caricati',
    unsupportedFileType: ({fileType}) => `I file ${fileType} non sono supportati. Verranno caricati solo i tipi di file supportati.`,
    wrongFileType: 'Tipo di file non valido',
} satisfies TranslationTable['attachmentPicker'];
