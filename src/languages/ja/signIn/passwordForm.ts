/*
 * Japanese texts for signing in with a password and a two-factor code, covering prompts, empty
 * fields and failures. Some errors state behaviour decided elsewhere, such as a one-hour lock
 * after repeated failures or a new reset link already sent by mail. If that behaviour changes,
 * these sentences have to change with it.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: '続行するには二要素認証コードを入力してください',
    error: {
        accountLocked: '失敗が続いたため、アカウントがロックされました。1時間後にもう一度お試しください。',
        fallback: '問題が発生しました。後でもう一度お試しください。',
        incorrect2fa: '二要素認証コードが正しくありません。もう一度お試しください。',
        incorrectLoginOrPassword: 'ログインまたはパスワードが正しくありません。もう一度お試しください。',
        incorrectPassword: 'パスワードが正しくありません。もう一度お試しください。',
        invalidLoginOrPassword: 'ログインまたはパスワードが無効です。もう一度試すか、パスワードをリセットしてください。',
        noAccess: 'このアプリケーションへのアクセス権がありません。アクセスするにはGitHubのユーザー名を追加してください。',
        twoFactorAuthenticationEnabled: 'このアカウントでは2FAが有効です。メールアドレスまたは電話番号でログインしてください。',
        unableToResetPassword:
            'パスワードを変更できませんでした。以前のメールに記載されたリセット用リンクの有効期限が切れている可能性があります。新しいリンクをメールでお送りしましたので、もう一度お試しください。数分で届きます。受信トレイと迷惑メールフォルダをご確認ください。',
    },
    forgot: 'お忘れですか？',
    pleaseFillOutAllFields: 'すべての項目を入力してください',
    pleaseFillPassword: 'パスワードを入力してください',
    pleaseFillTwoFactorAuth: '二要素認証コードを入力してください',
    requiredWhen2FAEnabled: '2FAが有効な場合は必須です',
} satisfies TranslationTable['passwordForm'];
