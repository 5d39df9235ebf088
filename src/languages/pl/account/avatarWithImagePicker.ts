/*
 * Polish menu texts and error messages for choosing, uploading and removing an avatar image.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: 'Przepraszamy, podczas usuwania awatara przestrzeni roboczej wystąpił nieoczekiwany problem',
    editImage: 'Edytuj zdjęcie',
    imageUploadFailed: 'Nie udało się przesłać obrazu',
    // The extensions are joined with a comma and a space: jpg and png read "jpg, png".
    notAllowedExtension: ({allowedExtensions}) =>
        `Zdjęcie profilowe musi być jednym z następujących typów: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Usuń zdjęcie',
    // Height comes before width in both pairs, so a minimum height of 80 and width of 100 reads
    // "80x100".
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Proszę przesłać obraz większy niż ${minHeightInPx}x${minWidthInPx} pikseli i mniejszy niż ${maxHeightInPx}x${maxWidthInPx} pikseli.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `Wybrany obraz przekracza maksymalny rozmiar przesyłania wynoszący ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Prześlij zdjęcie',
    viewPhoto: 'Wyświetl zdjęcie',
} satisfies TranslationTable['avatarWithImagePicker'];
