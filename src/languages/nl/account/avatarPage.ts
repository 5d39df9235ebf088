/*
 * Dutch texts for the page where a member picks or uploads a profile photo.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'Of kies een eigen avatar',
    selectAvatar: 'Avatar selecteren',
    title: 'Profielfoto bewerken',
    upload: 'Uploaden',
    uploadPhoto: 'Foto uploaden',
} satisfies TranslationTable['avatarPage'];
