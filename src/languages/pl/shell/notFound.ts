/*
 * Polish texts for pages, chats, comments and payment details that cannot be found or opened.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'Nie można znaleźć czatu, którego szukasz.',
    commentYouLookingForCannotBeFound: 'Nie można znaleźć komentarza, którego szukasz.',
    // Plain text without a link tag; the contact address is read from CONST when the function is
    // called.
    contactValetor: () => `W razie pytań napisz na ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: 'Zabierz mnie stąd',
    goBackHome: 'Wróć do strony głównej',
    goToChatInstead: 'Przejdź do czatu.',
    iouReportNotFound: 'Nie można znaleźć szczegółów płatności, których szukasz.',
    // One message covers both a deleted item and missing access. The \n\n puts a blank line before
    // the contact sentence.
    noAccess: () =>
        `Ten czat lub wydatek mógł zostać usunięty albo nie masz do niego dostępu.\n\nW razie pytań napisz na ${CONST.EMAIL.VALETOR}`,
    notHere: 'Hmm... nic tu nie ma',
    pageNotFound: 'Ups, nie można znaleźć tej strony',
} satisfies TranslationTable['notFound'];
