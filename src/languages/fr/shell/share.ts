/*
 * Provides the French labels for sharing into the app, with a message for unreadable files.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'Message',
    nothingToShare: "Le fichier n'a pas pu être lu. Veuillez le partager à nouveau avec Tallivo.",
    shareToTallivo: 'Partager sur Tallivo',
} satisfies TranslationTable['share'];
