/*
 * German text for sharing a file into the app, including the case where the file could not be
 * read.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'Nachricht',
    nothingToShare: 'Die Datei konnte nicht gelesen werden. Bitte teilen Sie sie erneut mit Tallivo.',
    shareToTallivo: 'Teilen mit Tallivo',
} satisfies TranslationTable['share'];
