/*
 * Polish messages for choosing files to upload: too large, too small, damaged, password-protected,
 * of a wrong type or too many at once. Limits are never written as digits here; they come from a
 * constant or from the caller.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * maxFileLimitExceeded is a string, not a function, so its limit is fixed when the module loads.
 * Its ending "pierwszych" suits counts such as 5 or 30, but 2 to 4 would need another form.
 */
export const attachmentPicker = {
    attachmentError: 'Błąd załącznika',
    attachmentImageResized: 'Ten obraz został zmniejszony na potrzeby podglądu. Pobierz go, aby zobaczyć pełną rozdzielczość.',
    attachmentImageTooLarge: 'Ten obraz jest zbyt duży, aby wyświetlić podgląd przed przesłaniem.',
    attachmentTooLarge: 'Załącznik jest za duży',
    attachmentTooSmall: 'Załącznik jest za mały',
    errorWhileSelectingCorruptedAttachment: 'Ten załącznik wygląda na uszkodzony. Wybierz inny plik.',
    folderNotAllowedMessage: 'Nie można przesyłać folderów. Wybierz plik.',
    maxFileLimitExceeded: `Wybrano zbyt wiele plików naraz. Przesłanych zostanie tylko ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} pierwszych.`,
    notAllowedExtension: 'Ten typ pliku jest niedozwolony. Wybierz inny plik.',
    protectedPDFNotSupported: 'Pliki PDF chronione hasłem nie są obsługiwane',
    sizeExceeded: 'Ten załącznik przekracza limit rozmiaru',
    // The unit is in the text, so pass a number of megabytes: 10 gives "limit 10 MB".
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `Ten załącznik przekracza limit ${maxUploadSizeInMB} MB`,
    // Covers several files and says that the larger ones are skipped.
    sizeLimitExceeded: ({maxUploadSizeInMB}) => `Pliki muszą być mniejsze niż ${maxUploadSizeInMB} MB. Większe nie zostaną przesłane.`,
    sizeNotMet: 'Ten załącznik jest za mały, aby go przesłać',
    someFilesCantBeUploaded: 'Niektórych plików nie można przesłać',
    // fileType is placed straight after "Pliki", so a short type name reads best.
    unsupportedFileType: ({fileType}) => `Pliki ${fileType} nie są obsługiwane. Przesłane zostaną tylko pliki obsługiwanych typów.`,
    wrongFileType: 'Nieprawidłowy typ pliku',
} satisfies TranslationTable['attachmentPicker'];
