/*
 * Provides the Italian text for reporting a message: the reasons with their descriptions, the
 * notices around hidden content, and the outcome of each severity level.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keys are sorted alphabetically, which puts levelThreeResult before levelTwoResult. By severity,
 * level one sends a warning, level two also hides the message in the channel and level three
 * removes it. All three flag the message for review.
 */
export const moderation = {
    assault: 'Aggressione',
    assaultDescription: "Attacco emotivo mirato con l'intento di ferire",
    bullying: 'Bullismo',
    bullyingDescription: "Prendere di mira una persona per ottenerne l'obbedienza",
    chooseAReason: 'Scegli qui sotto il motivo della segnalazione:',
    flagDescription: 'Tutti i messaggi segnalati verranno inviati a un moderatore per la revisione.',
    flaggedContent: 'Questo messaggio è stato segnalato per violazione delle regole della comunità e il contenuto è stato nascosto.',
    harassment: 'Molestie',
    harassmentDescription: 'Comportamento razzista, misogino o comunque discriminatorio',
    hideMessage: 'Nascondi messaggio',
    inconsiderate: 'Irrispettoso',
    inconsiderateDescription: 'Espressioni offensive o irriguardose, con intenzioni discutibili',
    intimidation: 'Intimidazione',
    intimidationDescription: 'Imporre con aggressività i propri fini nonostante obiezioni fondate',
    levelOneResult: 'Viene inviato un avviso anonimo e il messaggio è segnalato per la revisione.',
    levelThreeResult: 'Il messaggio è rimosso dal canale e segnalato per la revisione, con un avviso anonimo.',
    levelTwoResult: 'Il messaggio è nascosto nel canale e segnalato per la revisione, con un avviso anonimo.',
    revealMessage: 'Mostra messaggio',
    spam: 'Spam',
    spamDescription: 'Promozione non richiesta e fuori tema',
} satisfies TranslationTable['moderation'];
