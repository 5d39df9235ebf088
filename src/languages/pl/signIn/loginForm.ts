/*
 * Polish texts for the login form, including errors for a malformed address and for account
 * details that could not be fetched.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: 'Nie udało się pobrać danych konta. Spróbuj zalogować się ponownie.',
    error: {
        invalidFormatEmailLogin: 'Wprowadzony adres e-mail jest nieprawidłowy. Popraw go i spróbuj ponownie.',
    },
    loginForm: 'Formularz logowania',
    // The user value is inserted as given, with no Polish case ending added.
    notYou: ({user}) => `Nie ${user}?`,
    phoneOrEmail: 'Telefon lub e-mail',
} satisfies TranslationTable['loginForm'];
