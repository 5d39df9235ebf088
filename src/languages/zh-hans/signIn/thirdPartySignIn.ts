/*
 * Chinese wording for signing in through another provider, named by the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    goBackMessage: ({provider}) => `不想使用${provider}登录？`,
    redirectToDesktopMessage: '完成登录后，我们将带您前往桌面应用。',
} satisfies TranslationTable['thirdPartySignIn'];
