/*
 * Supplies the Japanese security page texts, including the prompt for two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'セキュリティページに戻る',
    subtitle: '二要素認証を有効にして、アカウントを安全に保ちましょう。',
    title: 'セキュリティオプション',
} satisfies TranslationTable['securityPage'];
