import type {TranslationTable} from '@src/languages/types';

export const people = {
    addedWithPrimary: 'Alcuni membri sono stati aggiunti con il loro login principale.',
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} ha un report in elaborazione su cui deve intervenire. Chiedi a questa persona di completare l'azione richiesta prima di rimuoverla dallo spazio di lavoro.`,
    error: {
        cannotRemove: 'Non puoi rimuovere te stesso o il proprietario dello spazio di lavoro',
        genericAdd: "C'è stato un problema nell'aggiungere questo membro allo spazio di lavoro",
        genericRemove: "C'è stato un problema nel rimuovere questo membro dallo spazio di lavoro",
    },
    findMember: 'Cerca membro',
    genericFailureMessage: 'Si è verificato un errore durante la rimozione di un membro dallo spazio di lavoro, riprova',
    importMembers: 'Importa membri',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Aggiunto con il login secondario ${secondaryLogin}.`,
    makeAdmin: 'Rendi amministratore',
    makeAuditor: 'Rendi revisore',
    makeMember: 'Rendi membro',
    removeGroupMemberButtonTitle: 'Rimuovi dal gruppo',
    removeMemberPrompt: ({memberName}) => `Sei sicuro di voler rimuovere ${memberName}?`,
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Se rimuovi ${approver} da questo spazio di lavoro, nel flusso di approvazione subentrerà ${workspaceOwner}, che ne è proprietario.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Se rimuovi ${memberName} da questo spazio di lavoro, come esportatore preferito subentrerà ${workspaceOwner}, che ne è proprietario.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} ha report di spesa ancora da approvare. Chiedi a questa persona di approvarli, o prendine il controllo, prima di rimuoverla dallo spazio di lavoro.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Non puoi rimuovere ${memberName} da questo spazio di lavoro. Imposta un nuovo responsabile dei rimborsi in Flussi di lavoro > Effettua o traccia i pagamenti, quindi riprova.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Se rimuovi ${memberName} da questo spazio di lavoro, come referente tecnico subentrerà ${workspaceOwner}, che ne è proprietario.`,
    removeMemberTitle: 'Rimuovi membro',
    removeMembersPrompt: ({memberName}) => ({
        one: `Sei sicuro di voler rimuovere ${memberName}?`,
        other: 'Sei sicuro di voler rimuovere questi membri?',
    }),
    removeMembersTitle: () => ({one: 'Rimuovi membro', other: 'Rimuovi membri'}),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} è un approvatore in questo spazio di lavoro. Quando smetti di condividere questo spazio di lavoro con loro, li sostituiremo nel flusso di approvazione con il proprietario dello spazio di lavoro, ${ownerName}`,
    removeRoomMemberButtonTitle: 'Rimuovi dalla chat',
    removeWorkspaceMemberButtonTitle: 'Rimuovi dallo spazio di lavoro',
    selectAll: 'Seleziona tutto',
    transferOwner: 'Trasferisci proprietà',
    workspaceMembersCount: ({count}) => `Numero totale di membri dello spazio di lavoro: ${count}`,
} satisfies TranslationTable['workspace']['people'];
