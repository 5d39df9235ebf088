/*
 * Holds the French text for chats, comments, payment details and pages that cannot be found, plus
 * ways back.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'Le chat que vous recherchez est introuvable.',
    commentYouLookingForCannotBeFound: 'Le commentaire que vous recherchez est introuvable. Retournez à la discussion',
    // Ends with the bare address and no full stop.
    contactValetor: () => `Pour toute question, veuillez contacter ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: "Sortez-moi d'ici",
    goBackHome: "Retourner à la page d'accueil",
    goToChatInstead: 'Allez plutôt dans la discussion.',
    iouReportNotFound: 'Les détails de paiement que vous recherchez ne peuvent pas être trouvés.',
    // Covers deletion and missing access in one message; the two newlines set the contact line
    // apart as its own paragraph.
    noAccess: () =>
        `Ce chat ou cette dépense a peut-être été supprimé ou vous n'y avez pas accès.\n\nPour toute question, veuillez contacter ${CONST.EMAIL.VALETOR}`,
    notHere: "Hmm... ce n'est pas là.",
    pageNotFound: 'Oups, cette page est introuvable',
} satisfies TranslationTable['notFound'];
