/*
 * Chinese wording for handing a browser session over to the desktop app, with “，或” serving as a
 * joining fragment between choices.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: '继续使用网页版',
    doNotSeePrompt: '没有看到提示？',
    expired: '您的会话已过期。',
    launching: '正在启动Tallivo',
    loggedInAs: ({email}) => `您已使用${email}登录。在提示中选择“打开链接”，即可用此账户登录桌面应用。`,
    or: '，或',
    signIn: '请重新登录。',
    tryAgain: '重试',
} satisfies TranslationTable['deeplinkWrapper'];
