/*
 * German text for chats, comments, payments and pages that cannot be found or opened, with links
 * back to a useful place.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'Der gesuchte Chat konnte nicht gefunden werden.',
    commentYouLookingForCannotBeFound: 'Der gesuchte Kommentar konnte nicht gefunden werden. Geh zurück zum Chat',
    // Being a function, this reads the contact address from CONST when called, not while the
    // module loads.
    contactValetor: () => `Bei Fragen wenden Sie sich bitte an ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: 'Hol mich hier raus',
    goBackHome: 'Zurück zur Startseite',
    goToChatInstead: 'Geh stattdessen zum Chat.',
    iouReportNotFound: 'Die gesuchten Zahlungsdetails konnten nicht gefunden werden.',
    // The text names both deletion and lack of access, so it does not reveal which applies. The
    // two line breaks set the contact hint apart as its own paragraph.
    noAccess: () =>
        `Dieser Chat oder diese Ausgabe wurde möglicherweise gelöscht, oder Sie haben keinen Zugriff darauf.\n\nBei Fragen wenden Sie sich bitte an ${CONST.EMAIL.VALETOR}`,
    notHere: 'Hmm... es ist nicht hier.',
    pageNotFound: 'Ups, diese Seite wurde nicht gefunden',
} satisfies TranslationTable['notFound'];
