/*
 * Provides the one session message, which asks an offline user to retry.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: 'Parece que você está offline. Verifique sua conexão e tente novamente.',
} satisfies TranslationTable['session'];
