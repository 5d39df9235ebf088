/*
 * Explains in Japanese that reporting virtual card fraud permanently deactivates the card and
 * issues one with a new number.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'カードを無効化する',
    description:
        'バーチャルカードの情報が盗まれたり漏えいしたりした場合は、現在のカードを完全に無効化し、新しい番号のバーチャルカードを発行します。',
    reportVirtualCardFraud: 'バーチャルカードの詐欺被害を報告',
    title: 'バーチャルカードの詐欺被害を報告',
} satisfies TranslationTable['reportFraudPage'];
