/*
 * Polish texts for signing in with a recovery code. use2fa and useRecoveryCode are the labels for
 * switching between the two kinds of code.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Nieprawidłowy kod odzyskiwania. Spróbuj ponownie.',
        pleaseFillRecoveryCode: 'Wprowadź kod odzyskiwania',
    },
    recoveryCode: 'Kod odzyskiwania',
    use2fa: 'Użyj kodu uwierzytelniania dwuskładnikowego',
    useRecoveryCode: 'Użyj kodu odzyskiwania',
} satisfies TranslationTable['recoveryCodeForm'];
