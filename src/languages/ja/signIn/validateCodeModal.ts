/*
 * Japanese texts for the page opened from a magic code link, covering the code itself, expiry,
 * success and a further two-factor step. `or` starts with a comma because it joins two link texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeModal = {
    description: 'ログインを開始した画面で入力してください。',
    expiredCodeDescription: '元のデバイスに戻って新しいコードをリクエストしてください',
    expiredCodeTitle: 'マジックコードの有効期限が切れました',
    or: '、または',
    requestOneHere: 'ここでリクエスト',
    signInHere: '代わりにここでログイン',
    successfulSignInDescription: '元のタブに戻って続行してください。',
    successfulSignInTitle: 'ログインしました！',
    tfaRequiredDescription: 'ログインしようとしている画面で、二要素認証コードを入力してください。',
    tfaRequiredTitle: '二要素認証が必要です',
    title: 'マジックコードはこちらです',
} satisfies TranslationTable['validateCodeModal'];
