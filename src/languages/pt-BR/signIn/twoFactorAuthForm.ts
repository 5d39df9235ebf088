/*
 * Error texts for the two-factor field, kept apart by case: one for a wrong code, one for an empty
 * field.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Código de autenticação de dois fatores incorreto. Por favor, tente novamente.',
        pleaseFillTwoFactorAuth: 'Por favor, insira seu código de autenticação de dois fatores',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
