/*
 * Points people to setup help, either through the general support chat or through a specialist's
 * room.
 */
import CONST from '@src/constants/CONST';

export const systemChatFooterMessage = {
    // The custom tag marks which words become the link; whatever renders this text must know it.
    default: () => `Message <valetor-link>${CONST.VALETOR_CHAT_NAME}</valetor-link> for help with setup`,
    newDeckManageTeam: ({adminReportName, href}: {adminReportName: string; href: string}) =>
        `Chat with your setup specialist in <a href="${href}">${adminReportName}</a> for help`,
};
