/*
 * Supplies the Polish footers that tell the reader where to get setup help.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    // The chat name comes from CONST, so it is not repeated in the translation.
    default: () => `Napisz do <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link>, aby uzyskać pomoc przy konfiguracji`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `Porozmawiaj ze swoim specjalistą ds. konfiguracji w <a href="${href}">${adminReportName}</a>, aby uzyskać pomoc`,
} satisfies TranslationTable['systemChatFooterMessage'];
