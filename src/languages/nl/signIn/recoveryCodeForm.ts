/*
 * Dutch texts for entering a recovery code, including the two labels for switching between that
 * code and a two-factor code.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Onjuiste herstelcode. Probeer het opnieuw.',
        pleaseFillRecoveryCode: 'Voer uw herstelcode in',
    },
    recoveryCode: 'Herstelcode',
    use2fa: 'Tweefactorauthenticatiecode gebruiken',
    useRecoveryCode: 'Herstelcode gebruiken',
} satisfies TranslationTable['recoveryCodeForm'];
