/*
 * Chinese messages for pages, chats, comments and payments that cannot be found or opened. The two
 * entries naming the support address are functions, so they read the shared constant when called.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: '找不到您要查看的聊天。',
    commentYouLookingForCannotBeFound: '找不到您要查看的评论。',
    contactValetor: () => `如有任何问题，请联系${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: '离开此页',
    goBackHome: '返回首页',
    goToChatInstead: '改为前往聊天。',
    iouReportNotFound: '找不到您要查看的付款详情。',
    // The double newline separates the explanation from the contact advice as two paragraphs.
    noAccess: () => `此聊天或费用可能已被删除，或者您无权访问。\n\n如有任何问题，请联系${CONST.EMAIL.VALETOR}`,
    notHere: '嗯……它不在这里。',
    pageNotFound: '抱歉，无法找到此页面。',
} satisfies TranslationTable['notFound'];
