/*
 * Dutch menu labels and upload errors for the control that edits an avatar image.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: 'Sorry, er ging iets mis bij het verwijderen van de avatar van je werkruimte',
    editImage: 'Foto bewerken',
    imageUploadFailed: 'Uploaden van afbeelding mislukt',
    // Takes an array and joins it: “jpg” and “png” read “jpg, png” in the sentence.
    notAllowedExtension: ({allowedExtensions}) => `Profielfoto moet een van de volgende typen zijn: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Foto verwijderen',
    // Height comes before width in both pairs: a minimum height of 80 and width of 100 read
    // “80x100”.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Upload alstublieft een afbeelding die groter is dan ${minHeightInPx}x${minWidthInPx} pixels en kleiner dan ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    sizeExceeded: ({maxUploadSizeInMB}) =>
        `De geselecteerde afbeelding overschrijdt de maximale uploadgrootte van ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Foto uploaden',
    viewPhoto: 'Foto bekijken',
} satisfies TranslationTable['avatarWithImagePicker'];
