/*
 * Holds the Dutch texts for changing a password, with the mail domain taken from shared contact
 * details.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: 'Wachtwoord wijzigen',
    // Written as a function, so MAIL_DOMAIN is read when the text is requested and not while
    // modules load.
    changingYourPasswordPrompt: () =>
        `Het wijzigen van je wachtwoord zal je wachtwoord voor zowel je ${MAIL_DOMAIN} als je New Tallivo accounts bijwerken.`,
    currentPassword: 'Huidig wachtwoord',
    newPassword: 'Nieuw wachtwoord',
    newPasswordPrompt:
        'Je nieuwe wachtwoord moet anders zijn dan je oude wachtwoord en moet ten minste 8 tekens, 1 hoofdletter, 1 kleine letter en 1 cijfer bevatten.',
} satisfies TranslationTable['passwordPage'];
