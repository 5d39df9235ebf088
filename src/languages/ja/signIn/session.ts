/*
 * Japanese message for a session request made while offline.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: 'オフラインのようです。接続を確認して、もう一度お試しください。',
} satisfies TranslationTable['session'];
