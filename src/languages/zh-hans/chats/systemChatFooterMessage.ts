import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    default: () => `消息 <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> 帮助设置`,
    newDeckManageTeam: ({adminReportName, href}) => `与您的设置专家聊天在 <a href="${href}">${adminReportName}</a> 帮助`,
} satisfies TranslationTable['systemChatFooterMessage'];
