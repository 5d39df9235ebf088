/*
 * Supplies the Dutch messages for choosing attachments, mostly reasons why a file is refused. Size
 * and type messages that depend on the situation are functions. The file-count message is a plain
 * template string instead, so its limit is read from CONST once, when this module loads, and CONST
 * has to be initialised by then.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const attachmentPicker = {
    attachmentError: 'Fout in bijlage',
    attachmentImageResized: 'Deze afbeelding is verkleind voor het voorbeeld. Download haar voor de volledige resolutie.',
    attachmentImageTooLarge: 'Deze afbeelding is te groot om vóór het uploaden te tonen.',
    attachmentTooLarge: 'Bijlage is te groot',
    attachmentTooSmall: 'Bijlage is te klein',
    errorWhileSelectingCorruptedAttachment: 'Deze bijlage lijkt beschadigd. Kies een ander bestand.',
    folderNotAllowedMessage: 'Mappen kunnen niet worden geüpload. Kies een bestand.',
    maxFileLimitExceeded: `Je hebt te veel bestanden tegelijk gekozen. Alleen de eerste ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} worden geüpload.`,
    notAllowedExtension: 'Dit bestandstype is niet toegestaan. Kies een ander bestand.',
    protectedPDFNotSupported: "PDF's met een wachtwoord worden niet ondersteund",
    sizeExceeded: 'Deze bijlage overschrijdt de maximale grootte',
    // Speaks of a single attachment. The unit is part of the template, so the limit is passed as a
    // bare number of megabytes: 24 gives "limiet van 24 MB".
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `Deze bijlage is groter dan de limiet van ${maxUploadSizeInMB} MB`,
    // Plural counterpart for a selection of files; it also tells the user that the larger ones are
    // left out of the upload.
    sizeLimitExceeded: ({maxUploadSizeInMB}) =>
        `Bestanden moeten kleiner zijn dan ${maxUploadSizeInMB} MB. Grotere bestanden worden niet geüpload.`,
    sizeNotMet: 'Deze bijlage is te klein om te uploaden',
    someFilesCantBeUploaded: 'Sommige bestanden kunnen niet worden geüpload',
    // The type is joined to the noun with a hyphen, so pass it without a dot or trailing space:
    // "HEIC" gives "HEIC-bestanden".
    unsupportedFileType: ({fileType}) =>
        `${fileType}-bestanden worden niet ondersteund. Alleen ondersteunde bestandstypen worden geüpload.`,
    wrongFileType: 'Ongeldig bestandstype',
} satisfies TranslationTable['attachmentPicker'];
