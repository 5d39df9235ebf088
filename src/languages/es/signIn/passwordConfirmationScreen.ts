/*
 * Spanish confirmation shown once a password has been updated.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: 'Todo listo. Guarda tu nueva contraseña en un lugar seguro.',
    passwordUpdated: '¡Contraseña actualizada!',
} satisfies TranslationTable['passwordConfirmationScreen'];
