/*
 * French wording for the first sign-in form, including its errors for a badly formed email and for
 * account details that can't be loaded.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: 'Impossible de récupérer les détails du compte. Veuillez essayer de vous reconnecter.',
    error: {
        invalidFormatEmailLogin: "L'e-mail saisi est invalide. Veuillez corriger le format et réessayer.",
    },
    loginForm: 'Formulaire de connexion',
    // French puts a space before the question mark: user "X" gives "Pas X ?".
    notYou: ({user}) => `Pas ${user} ?`,
    phoneOrEmail: 'Téléphone ou e-mail',
} satisfies TranslationTable['loginForm'];
