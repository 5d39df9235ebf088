/*
 * Spanish texts for setting a password through an emailed link. Both passwordNotSet and
 * setPasswordLinkInvalid say that a new link has been sent, so they hold only after one was.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The length and character limits here repeat those in passwordPage and need to stay in step with
 * them.
 */
export const setPasswordPage = {
    enterPassword: 'Escribe una contraseña',
    newPasswordPrompt: 'La contraseña debe tener al menos 8 caracteres, 1 letra mayúscula, 1 letra minúscula y 1 número.',
    passwordFormTitle: '¡Bienvenido de nuevo a New Tallivo! Por favor, configura tu contraseña.',
    passwordNotSet: 'No se pudo cambiar tu clave. Te hemos enviado un nuevo enlace para que intentes cambiar la clave nuevamente.',
    setPassword: 'Configura tu contraseña',
    setPasswordLinkInvalid: 'El enlace para configurar tu contraseña ha expirado. Te hemos enviado un nuevo enlace a tu correo.',
    validateAccount: 'Verificar cuenta',
} satisfies TranslationTable['setPasswordPage'];
