/*
 * Points the reader to setup help in Chinese, through one of two chats.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    // The custom valetor-link tag wraps the chat name, so the renderer has to recognise it.
    default: () => `如需设置方面的帮助，请给 <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> 发消息`,
    newDeckManageTeam: ({adminReportName, href}) => `如需帮助，请在 <a href="${href}">${adminReportName}</a> 中与您的设置专家聊天`,
} satisfies TranslationTable['systemChatFooterMessage'];
