/*
 * Provides Italian text for pages, chats, comments or payments that cannot be found or opened,
 * with ways back and a contact address.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const notFound = {
    chatYouLookingForCannotBeFound: 'Impossibile trovare la chat che cerchi.',
    commentYouLookingForCannotBeFound: 'Impossibile trovare il commento che cerchi.',
    // A function, so it must be called to get the text.
    contactValetor: () => `Per qualsiasi domanda contatta ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: 'Portami via da qui',
    goBackHome: 'Torna alla pagina iniziale',
    goToChatInstead: 'Vai invece alla chat.',
    iouReportNotFound: 'Impossibile trovare i dettagli del pagamento che cerchi.',
    // Names both causes, deletion and lack of access, without saying which applies; two newlines
    // set the contact line apart.
    noAccess: () =>
        `Questa chat o spesa potrebbe essere stata eliminata, oppure non vi hai accesso.\n\nPer qualsiasi domanda contatta ${CONST.EMAIL.VALETOR}`,
    notHere: "Mmm... qui non c'è",
    pageNotFound: 'Ops, impossibile trovare questa pagina',
} satisfies TranslationTable['notFound'];
