/*
 * Chinese notices for unverified logins, by email or by text message.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated: '电子邮件尚未验证。点击按钮通过电子邮件重新发送验证链接。',
    numberHasNotBeenValidated: '号码尚未验证。点击按钮通过短信重新发送验证链接。',
} satisfies TranslationTable['loginField'];
