/*
 * Holds the French wording for closing an account: warnings that it cannot be undone, the question
 * about the reason for leaving, and the request to type the default contact method as
 * confirmation. Entries are fixed strings, except the sole-administrator message, which is built
 * per call.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'Fermer le compte',
    closeAccountPermanentlyDeleteData:
        'Êtes-vous sûr de vouloir supprimer votre compte ? Cela supprimera définitivement toutes les dépenses en cours.',
    closeAccountWarning: 'La fermeture de votre compte est irréversible.',
    defaultContact: 'Méthode de contact par défaut :',
    enterDefaultContact: 'Entrez votre méthode de contact par défaut',
    enterDefaultContactToConfirm:
        'Veuillez entrer votre méthode de contact par défaut pour confirmer la fermeture de votre compte. Votre méthode de contact par défaut est :',
    enterMessageHere: 'Entrez votre message ici',
    enterYourDefaultContactMethod: 'Veuillez entrer votre méthode de contact par défaut pour clôturer votre compte.',
    // Needs the workspace name at call time, because the message tells the user which workspace
    // must get another administrator or be deleted first.
    onlyAdmin: ({workspaceName}) =>
        `Vous êtes le seul administrateur de ${workspaceName}. Avant de fermer votre compte, nommez un autre membre administrateur ou supprimez l'espace de travail.`,
    reasonForLeavingPrompt:
        'Nous serions désolés de vous voir partir ! Pourriez-vous nous dire pourquoi, afin de nous aider à nous améliorer ?',
} satisfies TranslationTable['closeAccountPage'];
