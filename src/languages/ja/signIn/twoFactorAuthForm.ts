/*
 * Japanese errors for a two-factor code that is wrong or left empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: '二要素認証コードが正しくありません。もう一度お試しください。',
        pleaseFillTwoFactorAuth: '二要素認証コードを入力してください',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
