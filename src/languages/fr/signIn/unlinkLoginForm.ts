/*
 * French wording for separating a secondary login from its primary account.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlinkLoginForm = {
    linkSent: 'Lien envoyé !',
    noLongerHaveAccess: ({primaryLogin}) => `Si vous n'avez plus accès à ${primaryLogin}, veuillez dissocier vos comptes.`,
    successfullyUnlinkedLogin: 'Connexion secondaire dissociée avec succès !',
    // The secondary login is the one being validated, but the code is resent from the primary
    // account's settings; swapping the two would send the user to the wrong account.
    toValidateLogin: ({primaryLogin, secondaryLogin}) =>
        `Pour valider ${secondaryLogin}, veuillez renvoyer le code magique depuis les Paramètres du compte de ${primaryLogin}.`,
    unlink: 'Dissocier',
} satisfies TranslationTable['unlinkLoginForm'];
