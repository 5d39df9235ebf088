/*
 * Holds Japanese notes recording that a duplicate was resolved or a receipt marked as cash.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: '重複を解決しました',
    },
    rter: {
        manual: 'この領収書を現金としてマークしました',
    },
} satisfies TranslationTable['violationDismissal'];
