/*
 * Supplies the Brazilian Portuguese text for changing a password. The satisfies clause makes the
 * compiler reject a key that is missing from or foreign to the passwordPage section.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: 'Alterar senha',
    // Must be called to get the text; the shared mail domain is filled in at that moment, so it
    // stays the same across languages.
    changingYourPasswordPrompt: () =>
        `Alterar sua senha atualizará sua senha tanto para sua conta ${MAIL_DOMAIN} quanto para sua conta New Tallivo.`,
    currentPassword: 'Senha atual',
    newPassword: 'Nova senha',
    newPasswordPrompt:
        'Sua nova senha deve ser diferente da sua senha antiga e conter pelo menos 8 caracteres, 1 letra maiúscula, 1 letra minúscula e 1 número.',
} satisfies TranslationTable['passwordPage'];
