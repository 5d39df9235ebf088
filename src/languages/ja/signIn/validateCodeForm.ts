/*
 * Japanese texts for entering a magic code, an authenticator code or a recovery code, with
 * separate errors for expired, wrong and empty input.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: '認証アプリのコードを入力してください',
    enterRecoveryCode: 'リカバリーコードを入力してください',
    error: {
        expiredMagicCode: 'このマジックコードは有効期限が切れています。新しいコードをリクエストしてください。',
        incorrectMagicCode: 'マジックコードが正しくないか、無効です。もう一度試すか、新しいコードをリクエストしてください。',
        pleaseFillMagicCode: 'マジックコードを入力してください',
        pleaseFillTwoFactorAuth: '二要素認証コードを入力してください',
    },
    magicCodeNotReceived: 'マジックコードが届きませんか？',
    // The remaining time is inserted as given, so the caller must pass it already formatted.
    requestNewCode: ({timeRemaining}) => `<a>${timeRemaining}</a>後に新しいコードをリクエストできます`,
    requestNewCodeAfterErrorOccurred: '新しいコードをリクエスト',
    requiredWhen2FAEnabled: '2FAが有効な場合は必須です',
} satisfies TranslationTable['validateCodeForm'];
