/*
 * French errors for the two-factor code field, one for an empty code and one for a wrong code.
 */
import type {TranslationTable} from '@src/languages/types';

export const twoFactorAuthForm = {
    error: {
        incorrect2fa: "Code d'authentification à deux facteurs incorrect. Veuillez réessayer.",
        pleaseFillTwoFactorAuth: "Veuillez entrer votre code d'authentification à deux facteurs",
    },
} satisfies TranslationTable['twoFactorAuthForm'];
