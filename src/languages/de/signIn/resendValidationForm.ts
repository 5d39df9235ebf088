/*
 * German text for sending a sign-in link again.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: 'Link wurde erneut gesendet',
    resendLink: 'Link erneut senden',
    // loginType is placed after "dein", so it has to be a German noun that fits that form.
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `Ich habe einen magischen Anmeldelink an ${login} gesendet. Bitte überprüfe dein ${loginType}, um dich anzumelden.`,
} satisfies TranslationTable['resendValidationForm'];
