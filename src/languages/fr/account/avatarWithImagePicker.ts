/*
 * Holds the French wording for changing, viewing or removing a picture, with functions for the
 * upload errors that quote a limit.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: "Désolé, un problème inattendu est survenu lors de la suppression de l'avatar de votre espace de travail.",
    editImage: 'Modifier la photo',
    imageUploadFailed: "Échec du téléchargement de l'image",
    // Joins the list with commas, so jpg and png read "jpg, png".
    notAllowedExtension: ({allowedExtensions}) => `La photo de profil doit être l'un des types suivants : ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Supprimer la photo',
    // Height comes before width in both pairs, so keep that order when editing.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Veuillez télécharger une image de taille supérieure à ${minHeightInPx}x${minWidthInPx} pixels et inférieure à ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    // The number must already be in megabytes, because only the unit "Mo" is added.
    sizeExceeded: ({maxUploadSizeInMB}) => `L'image sélectionnée dépasse la taille maximale de téléchargement de ${maxUploadSizeInMB} Mo.`,
    uploadPhoto: 'Importer une photo',
    viewPhoto: 'Voir la photo',
} satisfies TranslationTable['avatarWithImagePicker'];
