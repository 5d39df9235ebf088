/*
 * Polish prompts and errors for entering a magic code, an authenticator code or a recovery code.
 * Expired, wrong and empty magic codes have separate messages, and the first two suggest asking
 * for a new one.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: 'Wprowadź kod z aplikacji uwierzytelniającej',
    enterRecoveryCode: 'Wprowadź kod odzyskiwania',
    error: {
        expiredMagicCode: 'Ten magiczny kod wygasł. Poproś o nowy, aby kontynuować.',
        incorrectMagicCode: 'Magiczny kod jest błędny lub nieważny. Spróbuj ponownie albo poproś o nowy kod.',
        pleaseFillMagicCode: 'Wprowadź magiczny kod',
        pleaseFillTwoFactorAuth: 'Wprowadź kod uwierzytelniania dwuskładnikowego',
    },
    magicCodeNotReceived: 'Magiczny kod nie dotarł?',
    // The a tag has no href and merely marks the remaining time, which the caller supplies already
    // formatted.
    requestNewCode: ({timeRemaining}) => `Poproś o nowy kod za <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Poproś o nowy kod',
    requiredWhen2FAEnabled: 'Wymagane, gdy włączono 2FA',
} satisfies TranslationTable['validateCodeForm'];
