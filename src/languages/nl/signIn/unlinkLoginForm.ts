/*
 * Dutch texts for unlinking a secondary login from a primary one.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: 'Link verzonden!',
    noLongerHaveAccess: ({primaryLogin}) => `Als je geen toegang meer hebt tot ${primaryLogin}, ontkoppel dan je accounts.`,
    successfullyUnlinkedLogin: 'Secundaire login ontkoppeld!',
    // The two logins have different roles: secondaryLogin is the one being validated, primaryLogin
    // the account whose settings resend the code.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `Om ${secondaryLogin} te valideren, stuur de magische code opnieuw vanuit de Accountinstellingen van ${primaryLogin}.`,
    unlink: 'Ontkoppelen',
} satisfies TranslationTable['unlinkLoginForm'];
