/*
 * Chinese wording for showing a sign-in code in one place while the login was started in another,
 * including expiry, success and the extra two-factor step.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeModal = {
    description: '请在您发起登录的地方输入此代码。',
    expiredCodeDescription: '请返回原设备请求新代码',
    expiredCodeTitle: '验证码已过期',
    or: '，或',
    requestOneHere: '在此请求',
    signInHere: '改为在此登录',
    successfulSignInDescription: '请返回原标签页继续。',
    successfulSignInTitle: '您已登录！',
    tfaRequiredDescription: '请在您发起登录的地方输入双重身份验证代码。',
    tfaRequiredTitle: '需要双重身份验证',
    title: '这是您的验证码',
} satisfies TranslationTable['validateCodeModal'];
