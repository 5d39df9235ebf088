/*
 * German text for changing a known password. The prompt spells out the password rules, which must
 * match what is enforced.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: 'Passwort ändern',
    // Tells the user that one change affects two accounts, the one at the mail domain and the one
    // in the new app.
    changingYourPasswordPrompt: () =>
        `Das neue Passwort gilt sowohl für Ihr Konto bei ${MAIL_DOMAIN} als auch für Ihr Konto bei New Tallivo.`,
    currentPassword: 'Aktuelles Passwort',
    newPassword: 'Neues Passwort',
    newPasswordPrompt:
        'Ihr neues Passwort muss sich vom alten unterscheiden und mindestens 8 Zeichen, 1 Großbuchstaben, 1 Kleinbuchstaben und 1 Zahl enthalten.',
} satisfies TranslationTable['passwordPage'];
