/*
 * Chinese wording for detaching a secondary login from an account.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: '链接已发送！',
    noLongerHaveAccess: ({primaryLogin}) => `如果您不再能访问${primaryLogin}，请取消链接您的账户。`,
    successfullyUnlinkedLogin: '辅助登录已成功取消关联！',
    // The secondary login is what gets verified; the code is resent from the primary one's
    // settings.
    toValidateLogin: ({primaryLogin, secondaryLogin}) => `要验证${secondaryLogin}，请从${primaryLogin}的账户设置中重新发送验证码。`,
    unlink: '取消关联',
} satisfies TranslationTable['unlinkLoginForm'];
