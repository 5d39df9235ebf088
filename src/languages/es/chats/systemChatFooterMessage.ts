/*
 * Builds the Spanish help footer of a chat: default wraps a constant contact name in a link tag,
 * while newDeckManageTeam links the specialist's report name to href.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    default: () => `Envía un mensaje a <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> para obtener ayuda con la configuración`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `Chatea con tu especialista asignado en <a href="${href}">${adminReportName}</a> para obtener ayuda`,
} satisfies TranslationTable['systemChatFooterMessage'];
