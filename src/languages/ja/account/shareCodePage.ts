/*
 * Gives the Japanese title and invitation text for sharing a personal code.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: '個人用のQRコードまたは紹介リンクを共有して、メンバーをTallivoに招待しましょう。',
    title: 'あなたのコード',
} satisfies TranslationTable['shareCodePage'];
