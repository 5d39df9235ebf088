/*
 * Holds the Italian texts for changing a password. The password requirements are spelled out as
 * text only; nothing here enforces them.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: 'Cambia password',
    // A function so that the mail domain is read at the call; callers must invoke it rather than
    // display it directly.
    changingYourPasswordPrompt: () => `La nuova password varrà sia per il tuo account ${MAIL_DOMAIN} sia per quello di New Tallivo.`,
    currentPassword: 'Password attuale',
    newPassword: 'Nuova password',
    newPasswordPrompt:
        'La tua nuova password deve essere diversa dalla tua vecchia password e contenere almeno 8 caratteri, 1 lettera maiuscola, 1 lettera minuscola e 1 numero.',
} satisfies TranslationTable['passwordPage'];
