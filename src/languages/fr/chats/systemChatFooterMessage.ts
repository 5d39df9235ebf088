/*
 * French footers telling users where to get setup help.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    // Keep the valetor-link tags around the name, as they mark the part that acts as a link.
    default: () => `Écrivez à <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> pour obtenir de l'aide avec la configuration`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `Discutez avec votre spécialiste de configuration dans <a href="${href}">${adminReportName}</a> pour obtenir de l'aide`,
} satisfies TranslationTable['systemChatFooterMessage'];
