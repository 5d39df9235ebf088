/*
 * Holds the French texts for copying a workspace, some of them fragments to be joined to other
 * text: the confirmation question starts with two line breaks so that it can follow a message.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'catégories et vos règles de catégorisation automatique',
    confirmDuplicate: '\n\nVoulez-vous continuer ?',
    // Can be called with no argument, since both the object and its fields have defaults. These
    // replace undefined only; a null count would be printed as "null".
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `Vous êtes sur le point de créer et de partager ${newWorkspaceName} avec ${totalMembers} membres de l'espace de travail d'origine.`,
    delayedSubmission: 'soumission différée',
    error: "Une erreur s'est produite lors de la duplication de votre nouvel espace de travail. Veuillez réessayer.",
    // A workspace called "Ventes" is offered as "Ventes (copie)"; nothing here checks whether that
    // name is already taken.
    proposedName: ({name}) => `${name} (copie)`,
    reimbursementAccount: 'compte de remboursement',
    selectFeatures: 'Sélectionnez les fonctionnalités à copier',
    title: 'Nommez votre nouvel espace de travail',
    welcomeNote: "Merci d'utiliser désormais mon nouvel espace de travail",
    whichFeatures: 'Quelles fonctionnalités voulez-vous copier dans votre nouvel espace de travail ?',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
