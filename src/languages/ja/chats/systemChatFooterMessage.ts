/*
 * Builds the Japanese help footer of the system chat, pointing either to a named chat constant or
 * to a linked admin report.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    default: () => `セットアップのヘルプは<valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link>にメッセージでお問い合わせください`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `ヘルプが必要な場合は<a href="${href}">${adminReportName}</a>でセットアップスペシャリストにご相談ください`,
} satisfies TranslationTable['systemChatFooterMessage'];
