/*
 * Polish texts for sending the sign-in link again.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: 'Link został wysłany ponownie',
    resendLink: 'Wyślij link ponownie',
    // loginType follows "swój", so it must be a masculine noun that fits there, such as "e-mail".
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `Wysłałem magiczny link do logowania na ${login}. Sprawdź swój ${loginType}, aby się zalogować.`,
} satisfies TranslationTable['resendValidationForm'];
