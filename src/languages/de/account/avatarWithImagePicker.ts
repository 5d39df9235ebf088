/*
 * German texts for changing, viewing and removing a picture, with messages for uploads refused by
 * file type, dimensions or size.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: 'Beim Löschen des Avatars Ihres Arbeitsbereichs ist leider ein unerwartetes Problem aufgetreten',
    editImage: 'Foto bearbeiten',
    imageUploadFailed: 'Das Bild konnte nicht hochgeladen werden',
    // The extensions are joined with a comma and a space, so jpg and png read as "jpg, png".
    notAllowedExtension: ({allowedExtensions}) => `Das Profilbild muss einer der folgenden Typen sein: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Foto entfernen',
    // Height comes before width in both pairs: a minimum height of 80 and width of 100 give
    // "80x100 Pixel".
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Bitte laden Sie ein Bild hoch, das größer als ${minHeightInPx}x${minWidthInPx} Pixel und kleiner als ${maxHeightInPx}x${maxWidthInPx} Pixel ist.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `Das ausgewählte Bild überschreitet die maximale Größe von ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Foto hochladen',
    viewPhoto: 'Foto anzeigen',
} satisfies TranslationTable['avatarWithImagePicker'];
