/*
 * Gives the German messages for a two-factor code that is wrong or missing, grouped under `error`.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Falscher Zwei-Faktor-Authentifizierungscode. Bitte versuchen Sie es erneut.',
        pleaseFillTwoFactorAuth: 'Bitte geben Sie Ihren Zwei-Faktor-Authentifizierungscode ein',
    },
} satisfies TranslationTable['twoFactorAuthForm'];
