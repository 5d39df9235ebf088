/*
 * Polish errors for the two-factor code field: one for a wrong code, one for an empty field.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Nieprawidłowy kod uwierzytelniania dwuskładnikowego. Spróbuj ponownie.',
        pleaseFillTwoFactorAuth: 'Wprowadź kod uwierzytelniania dwuskładnikowego',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
