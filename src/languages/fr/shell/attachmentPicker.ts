/*
 * Holds the French messages for picking and sending attachments: wrong type, damage, password
 * protection, folders, and files that are too big, too small or too many. Messages about one file
 * sit beside others about a batch, where only the acceptable files go through. The file count
 * limit is read from CONST once, when the module loads, whereas size limits and file types are
 * passed in at each call.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const attachmentPicker = {
    attachmentError: 'Erreur de pièce jointe',
    attachmentImageResized: "Cette image a été redimensionnée pour l'aperçu. Téléchargez-la pour la voir en pleine résolution.",
    attachmentImageTooLarge: "Cette image est trop grande pour être prévisualisée avant l'envoi.",
    attachmentTooLarge: 'Pièce jointe trop volumineuse',
    attachmentTooSmall: 'Pièce jointe trop petite',
    errorWhileSelectingCorruptedAttachment: 'Cette pièce jointe semble endommagée. Veuillez choisir un autre fichier.',
    folderNotAllowedMessage: 'Les dossiers ne peuvent pas être envoyés. Veuillez choisir un fichier.',
    maxFileLimitExceeded: `Vous avez choisi trop de fichiers à la fois. Seuls les ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} premiers seront envoyés.`,
    notAllowedExtension: "Ce type de fichier n'est pas autorisé. Veuillez choisir un autre fichier.",
    protectedPDFNotSupported: 'Les PDF protégés par mot de passe ne sont pas pris en charge',
    sizeExceeded: 'Cette pièce jointe dépasse la taille maximale',
    // The unit is in the text, so pass the limit in megabytes: 10 gives "la limite de 10 Mo".
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `Cette pièce jointe dépasse la limite de ${maxUploadSizeInMB} Mo`,
    // Plural counterpart of sizeExceededWithLimit, stating the rule for a whole selection.
    sizeLimitExceeded: ({maxUploadSizeInMB}) =>
        `Les fichiers doivent faire moins de ${maxUploadSizeInMB} Mo. Les fichiers plus volumineux ne seront pas envoyés.`,
    sizeNotMet: 'Cette pièce jointe est trop petite pour être envoyée',
    someFilesCantBeUploaded: 'Certains fichiers ne peuvent pas être envoyés',
    // The type follows "Les fichiers" directly, so "zip" reads "Les fichiers zip ne sont pas pris
    // en charge".
    unsupportedFileType: ({fileType}) =>
        `Les fichiers ${fileType} ne sont pas pris en charge. Seuls les types de fichiers pris en charge seront envoyés.`,
    wrongFileType: 'Type de fichier invalide',
} satisfies TranslationTable['attachmentPicker'];
