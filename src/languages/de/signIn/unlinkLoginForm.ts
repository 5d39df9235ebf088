/*
 * Gives the German texts for separating a secondary login from a primary one, two of them built
 * from the logins passed in.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: 'Link gesendet!',
    noLongerHaveAccess: ({primaryLogin}) => `Wenn Sie keinen Zugriff mehr auf ${primaryLogin} haben, trennen Sie bitte Ihre Konten.`,
    successfullyUnlinkedLogin: 'Sekundäres Login erfolgreich getrennt!',
    // The secondary login is the one being validated, while the primary login names the account
    // whose settings resend the code; swapping them would point the user to the wrong account.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `Um ${secondaryLogin} zu validieren, senden Sie bitte den magischen Code aus den Kontoeinstellungen von ${primaryLogin} erneut.`,
    unlink: 'Trennen',
} satisfies TranslationTable['unlinkLoginForm'];
