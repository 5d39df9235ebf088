/*
 * Gives the Italian errors for a two-factor code that is wrong or left empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Codice di autenticazione a due fattori errato. Riprova.',
        pleaseFillTwoFactorAuth: 'Inserisci il codice di autenticazione a due fattori',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
