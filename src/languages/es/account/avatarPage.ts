/*
 * Provides the Spanish texts for picking a preset avatar or uploading a photo.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'O elige un avatar personalizado',
    selectAvatar: 'Seleccionar avatar',
    title: 'Editar foto de perfil',
    upload: 'Subir',
    uploadPhoto: 'Subir foto',
} satisfies TranslationTable['avatarPage'];
