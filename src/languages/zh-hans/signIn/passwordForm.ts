/*
 * Chinese wording for password sign-in, with the nested error group covering wrong credentials,
 * lockout, missing access and failed resets. Separate texts exist for a wrong password and a wrong
 * login or password. The one-hour lockout is fixed text here, so it has to be kept in step with
 * the real duration by hand.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: '输入双重身份验证代码以继续',
    error: {
        accountLocked: '由于多次尝试失败，您的账户已被锁定。请在1小时后再试。',
        fallback: '出现问题。请稍后再试。',
        incorrect2fa: '两步验证代码不正确。请重试。',
        incorrectLoginOrPassword: '登录名或密码错误。请再试一次。',
        incorrectPassword: '密码错误。请重试。',
        invalidLoginOrPassword: '登录名或密码无效。请重试或重置您的密码。',
        noAccess: '您无权访问此应用程序。请添加您的GitHub用户名以获取访问权限。',
        twoFactorAuthenticationEnabled: '您在此账户上启用了双重身份验证。请使用您的电子邮件或电话号码登录。',
        unableToResetPassword:
            '我们无法更改您的密码，可能是旧邮件中的密码重置链接已过期。我们已向您发送新链接以便重试，几分钟内即可送达，请查看收件箱和垃圾邮件文件夹。',
    },
    forgot: '忘记了？',
    pleaseFillOutAllFields: '请填写所有字段',
    pleaseFillPassword: '请输入您的密码',
    pleaseFillTwoFactorAuth: '请输入您的双重身份验证代码',
    requiredWhen2FAEnabled: '启用双重身份验证时必填',
} satisfies TranslationTable['passwordForm'];
