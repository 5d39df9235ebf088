/*
 * Supplies the Dutch wording for the login form, including an invalid email address and account
 * details that can't be retrieved.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: 'De accountgegevens konden niet worden opgehaald. Probeer opnieuw in te loggen.',
    error: {
        invalidFormatEmailLogin: 'Het ingevoerde e-mailadres is ongeldig. Corrigeer het en probeer het opnieuw.',
    },
    loginForm: 'Inlogformulier',
    // The template adds the question mark, so user is the bare name or login.
    notYou: ({user}) => `Niet ${user}?`,
    phoneOrEmail: 'Telefoon of e-mail',
} satisfies TranslationTable['loginForm'];
