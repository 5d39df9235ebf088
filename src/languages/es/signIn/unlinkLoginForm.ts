/*
 * Spanish texts for separating a secondary login from its primary account.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: '¡Enlace enviado!',
    // Offers unlinking as the way out when the primary login can no longer be reached.
    noLongerHaveAccess: ({primaryLogin}) => `Si ya no tienes acceso a ${primaryLogin} por favor, desvincula las cuentas.`,
    successfullyUnlinkedLogin: '¡Nombre de usuario secundario desvinculado correctamente!',
    // The two logins are not interchangeable: the secondary one is validated, but the code is
    // resent from the primary one's settings.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `Para validar ${secondaryLogin}, reenvía el código mágico desde la Configuración de la cuenta de ${primaryLogin}.`,
    unlink: 'Desvincular',
} satisfies TranslationTable['unlinkLoginForm'];
