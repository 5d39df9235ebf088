/*
 * Japanese texts for signing in with a recovery code, including the labels for switching between
 * that and a two-factor code.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: '回復コードが正しくありません。もう一度お試しください。',
        pleaseFillRecoveryCode: 'リカバリーコードを入力してください',
    },
    recoveryCode: 'リカバリーコード',
    use2fa: '二要素認証コードを使用',
    useRecoveryCode: 'リカバリーコードを使用',
} satisfies TranslationTable['recoveryCodeForm'];
