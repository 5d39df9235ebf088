/*
 * Supplies the Italian labels for choosing, uploading and changing a profile picture, as plain
 * strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'Oppure scegli un avatar personalizzato',
    selectAvatar: 'Seleziona avatar',
    title: 'Modifica immagine del profilo',
    upload: 'Carica',
    uploadPhoto: 'Carica foto',
} satisfies TranslationTable['avatarPage'];
