import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    default: () => `Wiadomość <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> w celu uzyskania pomocy przy konfiguracji`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `Porozmawiaj ze swoim specjalistą ds. konfiguracji w <a href="${href}">${adminReportName}</a> po pomoc`,
} satisfies TranslationTable['systemChatFooterMessage'];
