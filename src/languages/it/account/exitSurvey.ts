/*
 * Gives the Italian texts shown to someone switching to the classic product: what they will lose,
 * an offer to book a call, a survey and a thank-you. The survey is split between two nested
 * groups, one with the reasons to choose from and one with the follow-up questions. Separate texts
 * cover being offline, when the switch cannot be made.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * prompts and reasons share the same three keys, so one key leads from a reason to its question:
 * preferClassic pairs the stated preference with "Perché preferisci Tallivo Classic?". Add or
 * rename a key in both groups together.
 */
export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Chattare direttamente su spese e report',
        everythingMobile: 'Possibilità di fare tutto su mobile',
        travelExpense: 'Viaggia e gestisci le spese alla velocità della chat',
    },
    bookACall: 'Prenota una chiamata',
    bookACallTextBottom:
        'Ci farebbe piacere sentirti per capire il motivo. Puoi prenotare una chiamata con uno dei nostri product manager senior per parlare delle tue esigenze.',
    bookACallTextTop: 'Passando a Tallivo Classic, ti perderai:',
    bookACallTitle: 'Vuoi parlare con un product manager?',
    goToTallivoClassic: 'Passa a Tallivo Classic',
    header: 'Prima di andare',
    offline:
        'Sembra che tu sia offline. Purtroppo Tallivo Classic non funziona offline, ma il Nuovo Tallivo sì. Se preferisci usare Tallivo Classic, riprova quando avrai una connessione a Internet.',
    offlineTitle: 'Pare che per ora dovrai restare qui...',
    prompts: {
        dontUnderstand: 'Cosa stai cercando di fare?',
        featureNotAvailable: 'Quale funzionalità ti serve che non è disponibile nel nuovo Tallivo?',
        preferClassic: 'Perché preferisci Tallivo Classic?',
    },
    quickTip: 'Un consiglio...',
    // Takes no argument but is still a function, so it must be called to get the text; the address
    // is read from CONST on each call.
    quickTipSubTitle: () =>
        `Puoi andare direttamente a Tallivo Classic da ${CONST.TALLIVO_URL}. Aggiungilo ai preferiti per averlo a portata di mano!`,
    reasonPage: {
        subtitle: 'Prima di andare, dicci perché vuoi passare a Tallivo Classic.',
        title: 'Dicci perché te ne vai',
    },
    reasons: {
        dontUnderstand: 'Non capisco come usare New Tallivo.',
        featureNotAvailable: 'Ho bisogno di una funzionalità disponibile solo in Tallivo Classic.',
        preferClassic: 'Capisco come utilizzare New Tallivo, ma preferisco Tallivo Classic.',
    },
    responsePlaceholder: 'La tua risposta',
    takeMeToTallivoClassic: 'Portami a Tallivo Classic',
    thankYou: 'Grazie per il tuo parere!',
    thankYouSubtitle: 'Le tue risposte ci aiuteranno a creare un prodotto migliore. Grazie mille!',
} satisfies TranslationTable['exitSurvey'];
