/*
 * French confirmation shown after a password change, with a reminder to keep the new one safe.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: 'Tout est prêt. Gardez votre nouveau mot de passe en lieu sûr.',
    passwordUpdated: 'Mot de passe mis à jour !',
} satisfies TranslationTable['passwordConfirmationScreen'];
