/*
 * Dutch texts for entering a magic code, authenticator code or recovery code, with errors for
 * empty, wrong and expired input.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: 'Voer uw authenticatorcode in',
    enterRecoveryCode: 'Voer uw herstelcode in',
    error: {
        expiredMagicCode: 'Deze magische code is verlopen. Vraag een nieuwe aan om door te gaan.',
        incorrectMagicCode: 'Onjuiste of ongeldige magische code. Probeer het opnieuw of vraag een nieuwe code aan.',
        pleaseFillMagicCode: 'Voer uw magische code in',
        pleaseFillTwoFactorAuth: 'Voer uw tweefactorauthenticatiecode in',
    },
    magicCodeNotReceived: 'Geen magische code ontvangen?',
    // The anchor tag has no address of its own, and timeRemaining is inserted as given: '00:30'
    // reads 'over 00:30'.
    requestNewCode: ({timeRemaining}) => `Vraag een nieuwe code aan over <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Nieuwe code aanvragen',
    requiredWhen2FAEnabled: 'Vereist als 2FA is ingeschakeld',
} satisfies TranslationTable['validateCodeForm'];
