/*
 * Chinese errors for a two-factor code that is wrong or left empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: '两步验证代码不正确。请重试。',
        pleaseFillTwoFactorAuth: '请输入您的双因素认证代码',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
