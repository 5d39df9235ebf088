/*
 * French wording for signing in with a recovery code, with labels for switching to and from the
 * two-factor code and separate errors for an empty and a wrong code.
 */
import type {TranslationTable} from '@src/languages/types';

export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Code de récupération incorrect. Veuillez réessayer.',
        pleaseFillRecoveryCode: 'Veuillez entrer votre code de récupération',
    },
    recoveryCode: 'Code de récupération',
    use2fa: "Utiliser le code d'authentification à deux facteurs",
    useRecoveryCode: 'Utiliser un code de récupération',
} satisfies TranslationTable['recoveryCodeForm'];
