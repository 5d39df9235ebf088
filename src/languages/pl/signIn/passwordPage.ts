/*
 * Polish texts for changing a password. The password rules in newPasswordPrompt are only described
 * here, so they must agree with whatever checks the password.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: 'Zmień hasło',
    // Warns that one change affects two accounts.
    changingYourPasswordPrompt: () => `Zmiana hasła obejmie zarówno Twoje konto ${MAIL_DOMAIN}, jak i konto New Tallivo.`,
    currentPassword: 'Obecne hasło',
    newPassword: 'Nowe hasło',
    newPasswordPrompt:
        'Twoje nowe hasło musi się różnić od starego hasła i zawierać co najmniej 8 znaków, 1 wielką literę, 1 małą literę i 1 cyfrę.',
} satisfies TranslationTable['passwordPage'];
