/*
 * German texts for the screen where a member picks a preset avatar or uploads a photo.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'Oder wählen Sie einen eigenen Avatar',
    selectAvatar: 'Avatar auswählen',
    title: 'Profilbild bearbeiten',
    upload: 'Hochladen',
    uploadPhoto: 'Foto hochladen',
} satisfies TranslationTable['avatarPage'];
