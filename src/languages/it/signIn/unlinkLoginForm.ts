/*
 * Holds the Italian texts for unlinking a secondary login from a primary one.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: 'Link inviato!',
    noLongerHaveAccess: ({primaryLogin}) => `Se non hai più accesso a ${primaryLogin}, scollega i tuoi account.`,
    successfullyUnlinkedLogin: 'Login secondario scollegato!',
    // The two logins aren't interchangeable: the secondary is the one to validate, while the code
    // is resent from the primary's account settings.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `Per convalidare ${secondaryLogin}, per favore reinvia il codice magico dalle Impostazioni dell'Account di ${primaryLogin}.`,
    unlink: 'Scollega',
} satisfies TranslationTable['unlinkLoginForm'];
