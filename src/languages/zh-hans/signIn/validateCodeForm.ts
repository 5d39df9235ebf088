/*
 * Chinese wording for entering a verification, authenticator or recovery code, with errors for
 * expired, wrong and empty input.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: '请输入身份验证器代码',
    enterRecoveryCode: '请输入您的恢复代码',
    error: {
        expiredMagicCode: '此验证码已过期。请获取新代码以继续。',
        incorrectMagicCode: '验证码不正确或无效。请重试或请求新代码。',
        pleaseFillMagicCode: '请输入您的验证码',
        pleaseFillTwoFactorAuth: '请输入您的双因素认证代码',
    },
    magicCodeNotReceived: '没有收到验证码？',
    // The anchor tags wrap only the remaining time, which the caller supplies already formatted.
    requestNewCode: ({timeRemaining}) => `<a>${timeRemaining}</a>后可请求新代码`,
    requestNewCodeAfterErrorOccurred: '请求新代码',
    requiredWhen2FAEnabled: '启用双重身份验证时必填',
} satisfies TranslationTable['validateCodeForm'];
