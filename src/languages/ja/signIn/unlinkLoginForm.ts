/*
 * Japanese texts for unlinking a secondary login.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: 'リンクを送信しました！',
    noLongerHaveAccess: ({primaryLogin}) => `${primaryLogin}にアクセスできなくなった場合は、アカウントのリンクを解除してください。`,
    successfullyUnlinkedLogin: 'セカンダリーログインのリンクを解除しました！',
    // The secondary login is the one being confirmed, but the code is resent from the primary
    // login's settings; swapping them would mislead.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `${secondaryLogin}を確認するには、${primaryLogin}のアカウント設定からマジックコードを再送信してください。`,
    unlink: 'リンク解除',
} satisfies TranslationTable['unlinkLoginForm'];
