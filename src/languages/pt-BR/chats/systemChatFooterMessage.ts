/*
 * Points readers to setup help in Portuguese, through a link inside the sentence.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const systemChatFooterMessage = {
    // valetor-link is not a standard HTML tag, so the renderer has to know it.
    default: () => `Envie uma mensagem ao <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> para obter ajuda com a configuração`,
    newDeckManageTeam: ({adminReportName, href}) =>
        `Converse com seu especialista em configuração em <a href="${href}">${adminReportName}</a> para ajuda`,
} satisfies TranslationTable['systemChatFooterMessage'];
