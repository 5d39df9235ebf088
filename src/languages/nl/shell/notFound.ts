/*
 * Supplies the Dutch wording for pages, chats, comments and payments that can't be found, along
 * with ways back.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'De chat die je zoekt, kan niet worden gevonden.',
    commentYouLookingForCannotBeFound: 'De opmerking die je zoekt, kan niet worden gevonden.',
    // Plain text with no mailto link; the address is read from CONST on each call.
    contactValetor: () => `Voor vragen kun je contact opnemen met ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: 'Haal me hier weg',
    goBackHome: 'Terug naar de startpagina',
    goToChatInstead: 'Ga in plaats daarvan naar de chat.',
    iouReportNotFound: 'De betalingsgegevens die u zoekt, kunnen niet worden gevonden.',
    // Names both possible causes, deletion and missing access, without saying which applies. The
    // two newlines put the contact line in a separate paragraph, so the display has to preserve
    // line breaks.
    noAccess: () =>
        `Deze chat of uitgave is mogelijk verwijderd, of je hebt er geen toegang toe.\n\nVoor vragen kun je contact opnemen met ${CONST.EMAIL.VALETOR}`,
    notHere: 'Hmm... hier is het niet',
    pageNotFound: 'Oeps, deze pagina kan niet worden gevonden',
} satisfies TranslationTable['notFound'];
