/*
 * Chinese wording for setting a password from an emailed link. The length and character rules are
 * only stated as text and are not enforced here.
 */
import type {TranslationTable} from '@src/languages/types';

export const setPasswordPage = {
    enterPassword: '输入密码',
    newPasswordPrompt: '您的密码必须至少包含8个字符，1个大写字母，1个小写字母和1个数字。',
    passwordFormTitle: '欢迎回到 New Tallivo！请设置您的密码。',
    passwordNotSet: '我们无法设置您的新密码。我们已发送新的密码链接以便您重试。',
    setPassword: '设置密码',
    setPasswordLinkInvalid: '此设置密码的链接无效或已过期。新的链接已发送到您的电子邮箱中！',
    validateAccount: '验证账户',
} satisfies TranslationTable['setPasswordPage'];
