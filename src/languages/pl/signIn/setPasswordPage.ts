/*
 * Polish texts for setting a password through a link. Both passwordNotSet and
 * setPasswordLinkInvalid tell the user that a new link is available, so they rely on one having
 * been sent. The password rules are stated as text only.
 */
import type {TranslationTable} from '@src/languages/types';

export const setPasswordPage = {
    enterPassword: 'Wprowadź hasło',
    newPasswordPrompt: 'Twoje hasło musi mieć co najmniej 8 znaków, 1 wielką literę, 1 małą literę i 1 cyfrę.',
    passwordFormTitle: 'Witamy z powrotem w New Tallivo! Proszę ustawić swoje hasło.',
    passwordNotSet: 'Nie udało się ustawić nowego hasła. Wysłaliśmy Ci nowy link, więc możesz spróbować ponownie.',
    setPassword: 'Ustaw hasło',
    setPasswordLinkInvalid: 'Ten link do ustawienia hasła jest nieprawidłowy lub wygasł. Nowy czeka w Twojej skrzynce e-mail!',
    validateAccount: 'Zweryfikuj konto',
} satisfies TranslationTable['setPasswordPage'];
