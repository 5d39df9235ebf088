/*
 * Gives the Italian texts for editing a profile photo and for its upload errors, where functions
 * insert the limits passed in.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: "Si è verificato un problema imprevisto durante l'eliminazione dell'avatar dello spazio di lavoro",
    editImage: 'Modifica foto',
    imageUploadFailed: "Caricamento dell'immagine non riuscito",
    // Needs an array, since join builds the list: png and jpg come out as "png, jpg".
    notAllowedExtension: ({allowedExtensions}) =>
        `L'immagine del profilo deve essere di uno dei seguenti tipi: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Rimuovi foto',
    // Height comes before width in both pairs.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Carica un'immagine più grande di ${minHeightInPx}x${minWidthInPx} pixel e più piccola di ${maxHeightInPx}x${maxWidthInPx} pixel.`,
    // The unit is part of the text, so pass megabytes, not bytes.
    sizeExceeded: ({maxUploadSizeInMB}) => `L'immagine selezionata supera la dimensione massima di caricamento di ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Carica foto',
    viewPhoto: 'Visualizza foto',
} satisfies TranslationTable['avatarWithImagePicker'];
