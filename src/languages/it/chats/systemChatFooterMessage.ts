/*
 * Builds the Italian footer texts that tell the user where to get setup help.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    // A function, so the chat name is read from CONST on each call.
    default: () => `Scrivi a <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> per assistenza con la configurazione`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `Chatta con il tuo specialista di configurazione in <a href="${href}">${adminReportName}</a> per assistenza`,
} satisfies TranslationTable['systemChatFooterMessage'];
