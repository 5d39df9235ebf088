/*
 * Spanish errors for a missing or wrong two-factor code; the wording of incorrect2fa matches the
 * one in passwordForm.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Código de autenticación de dos factores incorrecto. Por favor, inténtalo de nuevo.',
        pleaseFillTwoFactorAuth: 'Por favor, introduce tu código de autenticación de dos factores',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
