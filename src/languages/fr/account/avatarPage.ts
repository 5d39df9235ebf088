/*
 * Holds the French labels for choosing or uploading a profile picture.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'Ou choisissez un avatar personnalisé',
    selectAvatar: 'Choisir un avatar',
    title: 'Modifier la photo de profil',
    upload: 'Importer',
    uploadPhoto: 'Importer une photo',
} satisfies TranslationTable['avatarPage'];
