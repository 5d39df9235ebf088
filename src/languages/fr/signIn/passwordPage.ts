/*
 * French wording for changing a password while the current one is known. The prompt states the
 * same length and character rules as setPasswordPage, and adds that the new password must differ
 * from the old.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: 'Changer le mot de passe',
    // Being a function, it reads the domain when the text is requested, not when the module loads.
    changingYourPasswordPrompt: () =>
        `Votre nouveau mot de passe s'appliquera à votre compte ${MAIL_DOMAIN} comme à votre compte New Tallivo.`,
    currentPassword: 'Mot de passe actuel',
    newPassword: 'Nouveau mot de passe',
    newPasswordPrompt:
        'Votre nouveau mot de passe doit être différent de votre ancien mot de passe et contenir au moins 8 caractères, 1 lettre majuscule, 1 lettre minuscule et 1 chiffre.',
} satisfies TranslationTable['passwordPage'];
