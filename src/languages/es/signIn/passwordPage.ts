/*
 * Spanish texts for changing a password from the current one to a new one.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * The limits in newPasswordPrompt are written out as text, not read from a constant, so they must
 * be edited by hand if the rule changes.
 */
export const passwordPage = {
    changePassword: 'Cambiar contraseña',
    changingYourPasswordPrompt: () => `El cambio de contraseña se aplica tanto a la cuenta de ${MAIL_DOMAIN} como a la de New Tallivo.`,
    currentPassword: 'Contraseña actual',
    newPassword: 'Nueva contraseña',
    newPasswordPrompt:
        'La nueva contraseña debe ser distinta de la anterior y tener al menos 8 caracteres, 1 letra mayúscula, 1 letra minúscula y 1 número.',
} satisfies TranslationTable['passwordPage'];
