/*
 * Holds the Italian texts for showing a magic code or the result of using one: expired, signed in,
 * or a two-factor code still needed.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The entry named or begins with a comma and no space, so it is written to follow directly after
 * other text, and the lower-case requestOneHere can continue that sentence.
 */
export const validateCodeModal = {
    description: "Inseriscilo dove hai iniziato l'accesso.",
    expiredCodeDescription: 'Torna al dispositivo di partenza e richiedi un nuovo codice',
    expiredCodeTitle: 'Codice magico scaduto',
    or: ', oppure',
    requestOneHere: 'richiedine uno qui',
    signInHere: 'Accedi invece da qui',
    successfulSignInDescription: 'Torna alla scheda di partenza per continuare.',
    successfulSignInTitle: 'Accesso effettuato!',
    tfaRequiredDescription: 'Inserisci il codice di autenticazione a due fattori dove stai cercando di accedere.',
    tfaRequiredTitle: 'Autenticazione a due fattori richiesta',
    title: 'Ecco il tuo codice magico',
} satisfies TranslationTable['validateCodeModal'];
