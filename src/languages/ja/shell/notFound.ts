/*
 * Japanese texts for chats, comments, payments and pages that cannot be found or opened.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'お探しのチャットが見つかりません。',
    commentYouLookingForCannotBeFound: 'お探しのコメントが見つかりません。',
    // Being a function, this reads the contact address when called, not while the module loads.
    contactValetor: () => `ご不明な点は${CONST.EMAIL.VALETOR}までお問い合わせください`,
    getMeOutOfHere: 'このページを離れる',
    goBackHome: 'ホームに戻る',
    goToChatInstead: '代わりにチャットに移動します。',
    iouReportNotFound: 'お探しの支払いの詳細が見つかりません。',
    // The blank line separates the reason from the contact advice, which repeats the wording of
    // `contactValetor`.
    noAccess: () =>
        `このチャットまたは経費は削除されたか、アクセス権がない可能性があります。\n\nご不明な点は${CONST.EMAIL.VALETOR}までお問い合わせください`,
    notHere: 'ここにはないようです...',
    pageNotFound: 'ページが見つかりません',
} satisfies TranslationTable['notFound'];
