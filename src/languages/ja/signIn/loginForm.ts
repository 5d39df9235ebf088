/*
 * Japanese texts for the form that takes a login.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: 'アカウント情報を取得できませんでした。もう一度ログインしてください。',
    error: {
        invalidFormatEmailLogin: '入力されたメールアドレスは無効です。形式を修正して、もう一度お試しください。',
    },
    loginForm: 'ログインフォーム',
    // Lets someone who sees another person's login say so; the name goes in exactly as passed.
    notYou: ({user}) => `${user}ではありませんか？`,
    phoneOrEmail: '電話番号またはメールアドレス',
} satisfies TranslationTable['loginForm'];
