/*
 * Polish texts for separating a secondary login from the primary one.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: 'Link wysłany!',
    // Offers unlinking as the way out when the primary login can no longer be reached.
    noLongerHaveAccess: ({primaryLogin}) => `Jeśli nie masz już dostępu do ${primaryLogin}, rozłącz swoje konta.`,
    successfullyUnlinkedLogin: 'Login dodatkowy został odłączony!',
    // The secondary login is the one to verify; the primary login names the account whose settings
    // resend the code.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `Aby zweryfikować ${secondaryLogin}, proszę ponownie wysłać magiczny kod z Ustawień Konta ${primaryLogin}.`,
    unlink: 'Odłącz',
} satisfies TranslationTable['unlinkLoginForm'];
