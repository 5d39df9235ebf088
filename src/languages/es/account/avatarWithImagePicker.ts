/*
 * Provides the Spanish texts for editing, viewing and removing a picture, with the limits an
 * upload must meet.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: 'Lo sentimos, hubo un problema inesperado al eliminar el avatar de tu espacio de trabajo',
    editImage: 'Editar foto',
    imageUploadFailed: 'No se pudo subir la imagen',
    // Joins the extensions with commas, so ['jpg', 'png'] ends the sentence as "jpg, png.".
    notAllowedExtension: ({allowedExtensions}) =>
        `La foto de perfil debe ser de uno de los siguientes tipos: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Eliminar foto',
    // Height is printed before width in both pairs: a minimum height of 100 and width of 200 reads
    // "100x200".
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Por favor, elige una imagen más grande que ${minHeightInPx}x${minWidthInPx} píxeles y más pequeña que ${maxHeightInPx}x${maxWidthInPx} píxeles.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `La imagen supera el tamaño máximo de ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Subir foto',
    viewPhoto: 'Ver foto',
} satisfies TranslationTable['avatarWithImagePicker'];
