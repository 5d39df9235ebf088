/*
 * Holds the Italian texts for entering a magic code, an authenticator code or a recovery code. An
 * expired, a wrong and a missing magic code each have their own error.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: "Inserisci il codice dell'app di autenticazione",
    enterRecoveryCode: 'Inserisci il tuo codice di recupero',
    error: {
        expiredMagicCode: 'Questo codice magico è scaduto. Richiedine uno nuovo per continuare.',
        incorrectMagicCode: 'Codice magico errato o non valido. Riprova o richiedi un nuovo codice.',
        pleaseFillMagicCode: 'Inserisci il tuo codice magico',
        pleaseFillTwoFactorAuth: 'Inserisci il codice di autenticazione a due fattori',
    },
    magicCodeNotReceived: 'Non hai ricevuto il codice magico?',
    // timeRemaining is inserted between the tags with no formatting here, so it has to arrive
    // ready for display. requestNewCodeAfterErrorOccurred makes the same offer without a
    // countdown.
    requestNewCode: ({timeRemaining}) => `Richiedi un nuovo codice in <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Richiedi un nuovo codice',
    requiredWhen2FAEnabled: 'Obbligatorio se la 2FA è abilitata',
} satisfies TranslationTable['validateCodeForm'];
