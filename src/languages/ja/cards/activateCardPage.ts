/*
 * Supplies the Japanese texts for activating a physical card by its last four digits. A plain
 * mismatch and too many wrong entries have separate messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'カードを有効化',
    activatePhysicalCard: '物理カードを有効化',
    error: {
        thatDidNotMatch: 'カード番号の下4桁と一致しません。もう一度お試しください。',
        throttled:
            'Tallivoカードの下4桁の入力ミスが上限に達しました。番号が正しい場合はValetorにお問い合わせください。それ以外の場合は、後でもう一度お試しください。',
    },
    pleaseEnterLastFour: 'カード番号の下4桁を入力してください。',
    rememberPin: 'カードをご利用いただけます。このPINは再表示されないため、覚えておいてください。',
} satisfies TranslationTable['activateCardPage'];
