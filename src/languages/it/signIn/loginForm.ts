/*
 * Holds the Italian sign-in form texts, with separate errors for account details that can't be
 * fetched and for a malformed email.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: "Impossibile recuperare i dati dell'account. Prova ad accedere di nuovo.",
    error: {
        invalidFormatEmailLogin: "L'email inserita non è valida. Correggi il formato e riprova.",
    },
    loginForm: 'Modulo di accesso',
    // The value goes straight before the question mark, so "Ada" gives "Non sei Ada?".
    notYou: ({user}) => `Non sei ${user}?`,
    phoneOrEmail: 'Telefono o email',
} satisfies TranslationTable['loginForm'];
