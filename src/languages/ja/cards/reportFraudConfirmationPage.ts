/*
 * Confirms in Japanese that the reported card is deactivated and a new virtual card is available.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: '了解しました',
    description: '現在のカードを完全に無効化しました。カードの詳細に戻ると、新しいバーチャルカードを利用できます。',
    title: 'カードの詐欺被害を報告しました',
} satisfies TranslationTable['reportFraudConfirmationPage'];
