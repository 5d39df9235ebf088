/*
 * Spanish notices for a login that is not yet validated. They differ in channel: the confirmation
 * link is resent by email for an address and by text message for a number.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated:
        'El correo electrónico no está validado todavía. Haz clic en el botón para reenviar el enlace de confirmación via correo electrónico.',
    numberHasNotBeenValidated:
        'El número no está validado todavía. Haz clic en el botón para reenviar el enlace de confirmación por mensaje de texto.',
} satisfies TranslationTable['loginField'];
