/*
 * Provides the French texts for confirming an invitation with a personal message, and for requests
 * to join.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: 'Confirmer les détails',
    genericFailureMessage: "Une erreur s'est produite lors de l'invitation du membre à l'espace de travail. Veuillez réessayer.",
    inviteMessagePrompt: 'Personnalisez votre invitation en ajoutant un message ci-dessous !',
    inviteNoMembersError: 'Veuillez sélectionner au moins un membre à inviter',
    // A full sentence with its own subject, so no name should be put in front of it, unlike the "a
    // invité" texts.
    joinRequest: ({user, workspaceName}) => `${user} a demandé à rejoindre ${workspaceName}`,
    personalMessagePrompt: 'Message',
} satisfies TranslationTable['workspace']['inviteMessage'];
