/*
 * Spanish message for a session that appears to be offline.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: 'Parece que estás desconectado. Por favor, comprueba tu conexión e inténtalo de nuevo.',
} satisfies TranslationTable['session'];
