/*
 * Builds the German footer lines that point the reader to a chat for setup help; both entries are
 * functions returning text with markup.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    default: () => `Nachricht an <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> für Hilfe bei der Einrichtung`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `Chatte mit deinem Setup-Spezialisten in <a href="${href}">${adminReportName}</a> für Hilfe`,
} satisfies TranslationTable['systemChatFooterMessage'];
