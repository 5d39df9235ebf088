import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    default: () => `メッセージ <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> セットアップのヘルプについて`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `セットアップスペシャリストとチャットする <a href="${href}">${adminReportName}</a> ヘルプが必要な場合`,
} satisfies TranslationTable['systemChatFooterMessage'];
