/*
 * Holds the Italian texts for entering a recovery code, with errors for a wrong or empty one and
 * labels for switching to the two-factor code and back.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Codice di recupero errato. Riprova.',
        pleaseFillRecoveryCode: 'Inserisci il tuo codice di recupero',
    },
    recoveryCode: 'Codice di recupero',
    use2fa: 'Usa il codice di autenticazione a due fattori',
    useRecoveryCode: 'Usa un codice di recupero',
} satisfies TranslationTable['recoveryCodeForm'];
