/*
 * Collects the Spanish prompts and errors for signing in with a password and, where needed, a
 * two-factor code. Messages about empty fields sit at the top level, while the error group covers
 * rejected credentials, a locked account, missing access and a failed reset.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some errors state facts that the caller has to make true: accountLocked promises another try
 * within an hour, and unableToResetPassword says that a new link has already been sent. Of the two
 * login-or-password errors, only invalidLoginOrPassword also suggests a reset.
 */
export const passwordForm = {
    enterYourTwoFactorAuthenticationCodeToContinue: 'Introduce tu código de autenticación de dos factores para continuar',
    error: {
        accountLocked: 'Tu cuenta ha sido bloqueada tras varios intentos fallidos. Por favor, inténtalo de nuevo dentro de una hora.',
        fallback: 'Algo salió mal. Por favor, inténtalo más tarde.',
        incorrect2fa: 'Código de autenticación de dos factores incorrecto. Por favor, inténtalo de nuevo.',
        incorrectLoginOrPassword: 'Usuario o contraseña incorrectos. Por favor, inténtalo de nuevo.',
        incorrectPassword: 'Contraseña incorrecta. Por favor, inténtalo de nuevo.',
        invalidLoginOrPassword: 'Usuario o clave incorrectos. Por favor, inténtalo de nuevo o restablece la contraseña.',
        noAccess: 'No tienes acceso a esta aplicación. Añade tu nombre de usuario de GitHub para obtenerlo.',
        twoFactorAuthenticationEnabled:
            'Tienes activada la autenticación de 2 factores en esta cuenta. Inicia sesión con tu correo electrónico o tu número de teléfono.',
        unableToResetPassword:
            'No se pudo cambiar tu clave, probablemente porque el enlace para restablecerla ha caducado. Te hemos enviado un nuevo enlace. Revisa tu bandeja de entrada y tu carpeta de spam.',
    },
    forgot: '¿Has olvidado la contraseña?',
    pleaseFillOutAllFields: 'Por favor, completa todos los campos',
    pleaseFillPassword: 'Por favor, introduce tu contraseña',
    pleaseFillTwoFactorAuth: 'Por favor, introduce tu código de dos factores',
    requiredWhen2FAEnabled: 'Obligatorio cuando la 2FA está habilitada',
} satisfies TranslationTable['passwordForm'];
