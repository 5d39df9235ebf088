import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const attachmentPicker = {
    attachmentError: 'Fehler beim Anhang',
    attachmentImageResized: 'Dieses Bild wurde für die Vorschau verkleinert. Laden Sie es herunter, um es in voller Auflösung zu sehen.',
    attachmentImageTooLarge: 'Dieses Bild ist zu groß für eine Vorschau vor dem Hochladen.',
    attachmentTooLarge: 'Der Anhang ist zu groß',
    attachmentTooSmall: 'Der Anhang ist zu klein',
    errorWhileSelectingCorruptedAttachment: 'Dieser Anhang scheint beschädigt zu sein. Bitte wählen Sie eine andere Datei.',
    folderNotAllowedMessage: 'Ordner können nicht hochgeladen werden. Bitte wählen Sie stattdessen eine Datei.',
    maxFileLimitExceeded: `Sie haben zu viele Dateien auf einmal ausgewählt. Es werden nur die ersten ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} hochgeladen.`,
    notAllowedExtension: 'Dieser Dateityp ist nicht erlaubt. Bitte wählen Sie eine andere Datei.',
    protectedPDFNotSupported: 'Passwortgeschützte PDFs werden nicht unterstützt',
    sizeExceeded: 'Dieser Anhang überschreitet die zulässige Größe',
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `Dieser Anhang ist größer als die zulässigen ${maxUploadSizeInMB} MB`,
    sizeLimitExceeded: ({maxUploadSizeInMB}) =>
        `Dateien müssen kleiner als ${maxUploadSizeInMB} MB sein. Größere Dateien werden nicht hochgeladen.`,
    sizeNotMet: 'Dieser Anhang ist zu klein zum Hochladen',
    someFilesCantBeUploaded: 'Einige Dateien können nicht hochgeladen werden',
    unsupportedFileType: ({fileType}) => `${fileType}-Dateien werden nicht unterstützt. Es werden nur unterstützte Dateitypen hochgeladen.`,
    wrongFileType: 'Ungültiger Dateityp',
} satisfies TranslationTable['attachmentPicker'];
