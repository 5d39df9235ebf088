/*
 * Chinese wording for resending a sign-in link.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: '链接已重新发送',
    resendLink: '重新发送链接',
    // loginType goes into the sentence unchanged, directly after “您的”.
    weSentYouMagicSignInLink: ({login, loginType}) => `我已发送一个登录链接到${login}。请检查您的${loginType}以登录。`,
} satisfies TranslationTable['resendValidationForm'];
