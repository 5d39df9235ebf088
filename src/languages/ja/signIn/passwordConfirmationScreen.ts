/*
 * Japanese confirmation shown once a password has been changed.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: '設定が完了しました。新しいパスワードは大切に保管してください。',
    passwordUpdated: 'パスワードを更新しました！',
} satisfies TranslationTable['passwordConfirmationScreen'];
