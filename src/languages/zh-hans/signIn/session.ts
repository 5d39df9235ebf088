/*
 * Holds the Chinese notice for retrying while offline.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: '看起来您已离线。请检查您的连接并重试。',
} satisfies TranslationTable['session'];
