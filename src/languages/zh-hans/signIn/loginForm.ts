/*
 * Chinese wording for the login form and its errors.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: '无法检索账户详细信息。请尝试重新登录。',
    error: {
        invalidFormatEmailLogin: '输入的电子邮件无效。请修正格式并重试。',
    },
    loginForm: '登录表单',
    // The name sits directly before the question mark, as in “不是Ana？”.
    notYou: ({user}) => `不是${user}？`,
    phoneOrEmail: '电话或电子邮件',
} satisfies TranslationTable['loginForm'];
