/*
 * Polish texts for editing a profile picture, by uploading a photo or choosing a preset avatar.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'Lub wybierz gotowy awatar',
    selectAvatar: 'Wybierz awatar',
    title: 'Edytuj zdjęcie profilowe',
    upload: 'Prześlij',
    uploadPhoto: 'Prześlij zdjęcie',
} satisfies TranslationTable['avatarPage'];
