/*
 * Italian text for sharing into the app, including an unreadable file.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'Messaggio',
    nothingToShare: 'Impossibile leggere il file. Condividilo di nuovo con Tallivo.',
    shareToTallivo: 'Condividi su Tallivo',
} satisfies TranslationTable['share'];
