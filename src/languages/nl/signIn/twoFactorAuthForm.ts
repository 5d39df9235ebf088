/*
 * Dutch errors for a two-factor code that is wrong or left empty; incorrect2fa repeats the
 * passwordForm wording.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Onjuiste tweefactorauthenticatiecode. Probeer het opnieuw.',
        pleaseFillTwoFactorAuth: 'Voer uw tweefactorauthenticatiecode in',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
