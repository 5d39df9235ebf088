/*
 * Japanese texts for setting a first password through a mailed link. The length and character
 * rules are also worded in `passwordPage`, so both need the same edit.
 */
import type {TranslationTable} from '@src/languages/types';

export const setPasswordPage = {
    enterPassword: 'パスワードを入力',
    newPasswordPrompt: 'パスワードは8文字以上にし、大文字、小文字、数字をそれぞれ1文字以上含めてください。',
    passwordFormTitle: '新しいTallivoへようこそ！パスワードを設定してください。',
    passwordNotSet: '新しいパスワードを設定できませんでした。新しいリンクをお送りしましたので、もう一度お試しください。',
    setPassword: 'パスワードを設定',
    setPasswordLinkInvalid: 'このパスワード設定リンクは無効か、有効期限が切れています。新しいリンクをメールでお送りしました！',
    validateAccount: 'アカウントを確認',
} satisfies TranslationTable['setPasswordPage'];
