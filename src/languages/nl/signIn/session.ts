/*
 * Dutch message asking an offline user to check the connection and retry.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: 'Je lijkt offline te zijn. Controleer je verbinding en probeer het opnieuw.',
} satisfies TranslationTable['session'];
