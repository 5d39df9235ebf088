/*
 * Builds the Dutch footer lines that point to a chat for setup help. Both entries are functions,
 * so even the one without parameters must be called.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    default: () => `Stuur <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> een bericht voor hulp bij de installatie`,
    newDeckManageTeam: ({adminReportName, href}) => `Chat met uw instelspecialist in <a href="${href}">${adminReportName}</a> voor hulp`,
} satisfies TranslationTable['systemChatFooterMessage'];
