/*
 * French message asking an offline user to check the connection and retry.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: 'Il semble que vous soyez hors ligne. Veuillez vérifier votre connexion et réessayer.',
} satisfies TranslationTable['session'];
