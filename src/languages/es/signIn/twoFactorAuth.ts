/*
 * Holds the Spanish texts for turning two-factor authentication on and off and for the cases where
 * it is compulsory. Turning it on goes through saving recovery codes, adding the key by QR code or
 * by hand, and entering a six-digit code. Turning it off asks for a code from the authenticator
 * app or a recovery code. Separate messages explain whether the company or an accounting
 * connection makes it mandatory.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some entries are parts of a longer text: scanCode stops at "con tu" and is completed by
 * authenticatorApp, which is why the latter starts in lower case. In codesLoseAccess, the line
 * breaks separate the warning about lost codes from the note that setup ends the other active
 * sessions. The texts under enabled and twoFactorAuthEnabled are identical, so a change of wording
 * has to be made in both.
 */
export const twoFactorAuth = {
    addKey: 'O añade esta clave secreta a tu aplicación de autenticación:',
    authenticatorApp: 'aplicación de autenticación',
    codesLoseAccess:
        'Si pierdes el acceso a tu aplicación de autenticación y no tienes estos códigos, perderás el acceso a tu cuenta. \n\nNota: Configurar la autenticación de dos factores cerrará la sesión de todas las demás sesiones activas.',
    congrats: '¡Felicidades! Ya cuentas con esa seguridad adicional.',
    copy: 'Copiar',
    disable: 'Desactivar',
    disableTwoFactorAuth: 'Desactivar la autenticación de dos factores',
    disabled: 'La autenticación de dos factores está desactivada',
    enableTwoFactorAuth: 'Activar la autenticación de dos factores',
    enabled: 'Autenticación de dos factores activada',
    enterCode: 'Después, introduce el código de seis dígitos que genere tu aplicación de autenticación.',
    errorStepCodes: 'Por favor, copia o descarga los códigos antes de continuar',
    explainProcessToRemove:
        'Para desactivar la autenticación de dos factores (2FA), introduce un código válido de tu aplicación de autenticación.',
    explainProcessToRemoveWithRecovery: 'Para desactivar la autenticación en dos pasos (2FA), introduce un código de recuperación válido.',
    headerTitle: 'Autenticación de dos factores',
    keepCodesSafe: '¡Guarda estos códigos de recuperación en un lugar seguro!',
    noAuthenticatorApp: 'Ya no necesitarás una aplicación de autenticación para iniciar sesión en Tallivo.',
    pleaseEnableTwoFactorAuth: 'Por favor, activa la autenticación de dos factores.',
    scanCode: 'Escanea el código QR con tu',
    stepCodes: 'Códigos de recuperación',
    stepSuccess: 'Finalizado',
    stepVerify: 'Verificar',
    twoFactorAuthCannotDisable: 'No se puede desactivar la autenticación de dos factores (2FA)',
    twoFactorAuthEnabled: 'Autenticación de dos factores activada',
    twoFactorAuthIsRequiredCompany: 'Tu empresa exige la autenticación de dos factores. Actívala para seguir usando Tallivo.',
    twoFactorAuthIsRequiredDescription: 'Por seguridad, Xero exige la autenticación de dos factores para conectar la integración.',
    twoFactorAuthIsRequiredForAdminsHeader: 'Se requiere autenticación de dos factores',
    twoFactorAuthIsRequiredForAdminsTitle: 'Por favor, activa la autenticación de dos factores',
    twoFactorAuthIsRequiredXero:
        'Tu conexión contable con Xero exige la autenticación de dos factores. Actívala para seguir usando Tallivo.',
    twoFactorAuthRequired: 'La autenticación de dos factores (2FA) es obligatoria para tu conexión con Xero y no se puede desactivar.',
    whatIsTwoFactorAuth:
        'La autenticación de dos factores (2FA) ayuda a proteger tu cuenta. Al iniciar sesión, tendrás que introducir un código generado por tu aplicación de autenticación preferida.',
} satisfies TranslationTable['twoFactorAuth'];
