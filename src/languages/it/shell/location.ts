/*
 * Supplies Italian text for using the current location.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * After a refusal, please, allowPermission and tryAgain join into one sentence, which is why they
 * start in lower case or lack a full stop.
 */
export const location = {
    allowPermission: "consenti l'accesso alla posizione nelle impostazioni",
    notFound: 'Non siamo riusciti a trovare la tua posizione. Riprova o inserisci un indirizzo manualmente.',
    permissionDenied: "Sembra che tu abbia negato l'accesso alla tua posizione.",
    please: 'Per favore',
    tryAgain: 'e riprova.',
    useCurrent: 'Usa la posizione attuale',
} satisfies TranslationTable['location'];
