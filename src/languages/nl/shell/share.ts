/*
 * Supplies the Dutch wording for sharing a file into the app, including an unreadable file.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'Bericht',
    nothingToShare: 'Het bestand kon niet worden gelezen. Deel het opnieuw met Tallivo.',
    shareToTallivo: 'Delen met Tallivo',
} satisfies TranslationTable['share'];
