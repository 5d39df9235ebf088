/*
 * Polish prompts and errors for signing in with a password and a two-factor code. Missing input
 * and rejected input have separate messages. incorrectLoginOrPassword does not say which of the
 * two was wrong, while incorrectPassword names the password alone.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The one-hour wait in accountLocked is fixed text, so it has to be edited if the lock time
 * changes. unableToResetPassword promises that a new link has already been sent, so it fits only
 * where that has happened.
 */
export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: 'Wprowadź kod uwierzytelniania dwuskładnikowego, aby kontynuować',
    error: {
        accountLocked: 'Twoje konto zostało zablokowane po zbyt wielu nieudanych próbach. Spróbuj ponownie za 1 godzinę.',
        fallback: 'Coś poszło nie tak. Spróbuj ponownie później.',
        incorrect2fa: 'Nieprawidłowy kod uwierzytelniania dwuskładnikowego. Spróbuj ponownie.',
        incorrectLoginOrPassword: 'Nieprawidłowy login lub hasło. Spróbuj ponownie.',
        incorrectPassword: 'Nieprawidłowe hasło. Spróbuj ponownie.',
        invalidLoginOrPassword: 'Nieprawidłowy login lub hasło. Spróbuj ponownie lub zresetuj hasło.',
        noAccess: 'Nie masz dostępu do tej aplikacji. Proszę dodać swoją nazwę użytkownika GitHub, aby uzyskać dostęp.',
        twoFactorAuthenticationEnabled: 'Na tym koncie włączono 2FA. Zaloguj się za pomocą adresu e-mail lub numeru telefonu.',
        unableToResetPassword:
            'Nie udało się zmienić hasła. Prawdopodobnie link do resetowania ze starej wiadomości wygasł. Wysłaliśmy Ci nowy link, więc możesz spróbować ponownie. Sprawdź skrzynkę odbiorczą i folder spam; wiadomość powinna dotrzeć w ciągu kilku minut.',
    },
    forgot: 'Nie pamiętasz?',
    pleaseFillOutAllFields: 'Wypełnij wszystkie pola',
    pleaseFillPassword: 'Wprowadź swoje hasło',
    pleaseFillTwoFactorAuth: 'Wprowadź kod 2FA',
    requiredWhen2FAEnabled: 'Wymagane, gdy włączono 2FA',
} satisfies TranslationTable['passwordForm'];
