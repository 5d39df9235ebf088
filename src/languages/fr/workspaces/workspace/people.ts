import type {TranslationTable} from '@src/languages/types';

export const people = {
    addedWithPrimary: 'Certains membres ont été ajoutés avec leur identifiant principal.',
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} a un rapport en cours de traitement nécessitant une intervention. Veuillez lui demander d’effectuer l’action requise avant de supprimer cette personne de l’espace de travail.`,
    error: {
        cannotRemove: "Vous ne pouvez pas vous supprimer ou supprimer le propriétaire de l'espace de travail.",
        genericAdd: "Un problème est survenu lors de l'ajout de ce membre de l'espace de travail.",
        genericRemove: "Un problème est survenu lors de la suppression de ce membre de l'espace de travail.",
    },
    findMember: 'Trouver un membre',
    genericFailureMessage: "Une erreur s'est produite lors de la suppression d'un membre de l'espace de travail, veuillez réessayer.",
    importMembers: 'Importer des membres',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Ajouté par la connexion secondaire ${secondaryLogin}.`,
    makeAdmin: 'Nommer administrateur',
    makeAuditor: 'Nommer auditeur',
    makeMember: 'Rendre membre',
    removeGroupMemberButtonTitle: 'Retirer du groupe',
    removeMemberPrompt: ({memberName}) => `Êtes-vous sûr de vouloir supprimer ${memberName} ?`,
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Si vous retirez ${approver} de cet espace de travail, nous remplacerons cette personne dans le flux de travail d'approbation par ${workspaceOwner}, propriétaire de l'espace de travail.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Si vous supprimez ${memberName} de cet espace de travail, nous le remplacerons en tant qu'exportateur préféré par ${workspaceOwner}, le propriétaire de l'espace de travail.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} a des rapports de dépenses en attente d’approbation. Veuillez lui demander de les approuver, ou prenez le contrôle de ses rapports avant de retirer cette personne de l’espace de travail.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Vous ne pouvez pas retirer ${memberName} de cet espace de travail. Veuillez définir un nouveau rembourseur dans Flux de travail > Effectuer ou suivre des paiements, puis réessayez.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Si vous retirez ${memberName} de cet espace de travail, nous le/la remplacerons en tant que contact technique par ${workspaceOwner}, propriétaire de l’espace de travail.`,
    removeMemberTitle: 'Supprimer le membre',
    removeMembersPrompt: ({memberName}) => ({
        one: `Êtes-vous sûr de vouloir supprimer ${memberName} ?`,
        other: 'Êtes-vous sûr de vouloir supprimer ces membres ?',
    }),
    removeMembersTitle: () => ({one: 'Supprimer le membre', other: 'Supprimer des membres'}),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} est un approbateur dans cet espace de travail. Lorsque vous ne partagez plus cet espace de travail avec eux, nous les remplacerons dans le flux d'approbation par le propriétaire de l'espace de travail, ${ownerName}.`,
    removeRoomMemberButtonTitle: 'Retirer de la discussion',
    removeWorkspaceMemberButtonTitle: "Retirer de l'espace de travail",
    selectAll: 'Tout sélectionner',
    transferOwner: 'Transférer le propriétaire',
    workspaceMembersCount: ({count}) => `Nombre total de membres de l’espace de travail : ${count}`,
} satisfies TranslationTable['workspace']['people'];
