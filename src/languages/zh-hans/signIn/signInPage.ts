/*
 * Chinese wording for the sign-in page, from entering a login to receiving a code. Separate titles
 * cover email and phone delivery, suspended delivery, and logins handled by a company's single
 * sign-on.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    codeSentTo: ({login}) => `请输入我们发送到${login}的验证码。代码应在一两分钟内送达。`,
    emailSuspendedTitle: '我们的邮件无法送达',
    newCodeSent: '我们已向您发送新代码。',
    // Addresses a login with no account yet, so it invites joining instead of greeting a returning
    // user.
    newHere: ({login}) => `${login}还没有账户。立即加入，我们会向您发送验证码。`,
    newHereTitle: '很高兴认识您',
    orSignInWith: '或使用以下方式登录',
    phoneSuspendedTitle: '我们的短信无法送达',
    phoneValidatedTitle: '您的号码已恢复正常',
    secondaryLoginTitle: '此登录名属于另一个账户',
    singleSignOn: '使用单点登录',
    singleSignOnRequired: ({login}) => `${login}所属的公司要求员工通过其专用页面登录。`,
    singleSignOnTitle: '通过贵公司登录',
    startHere: '无论是初次使用还是再次回来，都请先输入电子邮件地址或电话号码。',
    title: '很高兴见到您',
    titleCodeByEmail: '请查收邮件',
    titleCodeByPhone: '请查收短信',
} satisfies TranslationTable['signInPage'];
