/*
 * Brazilian Portuguese text for editing an avatar image, including the messages for rejected
 * uploads.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: 'Desculpe, ocorreu um problema inesperado ao excluir o avatar do espaço de trabalho',
    editImage: 'Editar foto',
    imageUploadFailed: 'Falha ao carregar a imagem',
    // Expects an array, joined with commas: ["jpg", "png"] is shown as "jpg, png".
    notAllowedExtension: ({allowedExtensions}) => `A foto de perfil deve ser de um dos seguintes tipos: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Remover foto',
    // Height is printed before width in both pairs, so a minimum height of 80 and width of 100
    // reads "80x100".
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Por favor, carregue uma imagem maior que ${minHeightInPx}x${minWidthInPx} pixels e menor que ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `A imagem selecionada excede o tamanho máximo de upload de ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Carregar foto',
    viewPhoto: 'Ver foto',
} satisfies TranslationTable['avatarWithImagePicker'];
