/*
 * Gives the Italian offline message, which asks the user to check the connection and retry.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: 'Sembra che tu sia offline. Controlla la tua connessione e riprova.',
} satisfies TranslationTable['session'];
