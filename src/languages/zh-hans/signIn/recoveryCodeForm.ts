/*
 * Chinese wording for signing in with a recovery code, plus labels for switching to and from
 * two-factor codes.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: '恢复代码不正确。请重试。',
        pleaseFillRecoveryCode: '请输入您的恢复代码',
    },
    recoveryCode: '恢复代码',
    use2fa: '使用双重身份验证代码',
    useRecoveryCode: '使用恢复代码',
} satisfies TranslationTable['recoveryCodeForm'];
