/*
 * Spanish prompts and errors for entering a magic code, an authenticator code or a recovery code.
 * An expired code and an incorrect one have separate messages, although both suggest requesting
 * another.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: 'Por favor, introduce el código de tu aplicación de autenticación',
    enterRecoveryCode: 'Por favor, introduce tu código de recuperación',
    error: {
        expiredMagicCode: 'Este código mágico ha caducado. Solicita otro para continuar.',
        incorrectMagicCode: 'Código mágico incorrecto o no válido. Inténtalo de nuevo o solicita otro código.',
        pleaseFillMagicCode: 'Por favor, introduce tu código mágico',
        pleaseFillTwoFactorAuth: 'Por favor, introduce tu código de autenticación de dos factores',
    },
    magicCodeNotReceived: '¿No recibiste un código mágico?',
    // Expects timeRemaining to be formatted already; it is set inside an anchor without an
    // address, so the tag only marks out the time.
    requestNewCode: ({timeRemaining}) => `Pedir un código nuevo en <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Solicitar un nuevo código',
    requiredWhen2FAEnabled: 'Obligatorio cuando la 2FA está habilitada',
} satisfies TranslationTable['validateCodeForm'];
