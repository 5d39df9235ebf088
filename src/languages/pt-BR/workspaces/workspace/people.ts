/*
 * Holds the Brazilian Portuguese texts for managing workspace members: role changes, removal
 * prompts, import and error messages. Fixed texts are plain strings, while texts that name a
 * person or a count are functions that place the caller's values into a template. The removal
 * prompts vary with the role the member holds, and the caller decides which one applies, since
 * nothing here inspects the member. Texts that depend on quantity return an object with `one` and
 * `other` forms instead of a string.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `satisfies` checks the keys and function signatures against the shared table type while keeping
 * the literal's own inferred type. It also gives the destructured parameters their types, which is
 * why they carry no annotations.
 */
export const people = {
    addedWithPrimary: 'Alguns membros foram adicionados com o login principal.',
    // Explains a blocked removal rather than asking for confirmation: the member must first finish
    // the pending action on a report still being processed.
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} tem um relatório em processamento aguardando ação. Peça que essa pessoa conclua a ação necessária antes de removê-la do espaço de trabalho.`,
    error: {
        cannotRemove: 'Você não pode remover a si mesmo nem o proprietário do espaço de trabalho',
        genericAdd: 'Houve um problema ao adicionar este membro ao espaço de trabalho',
        genericRemove: 'Houve um problema ao remover esse membro do espaço de trabalho',
    },
    findMember: 'Buscar membro',
    genericFailureMessage: 'Ocorreu um erro ao remover um membro do espaço de trabalho, por favor, tente novamente.',
    importMembers: 'Importar membros',
    // The login is shown exactly as passed in, with a full stop directly after it, so the argument
    // should not bring its own punctuation.
    invitedBySecondaryLogin: ({secondaryLogin}) => `Adicionado pelo login secundário ${secondaryLogin}.`,
    makeAdmin: 'Tornar administrador',
    makeAuditor: 'Tornar auditor',
    makeMember: 'Tornar membro',
    removeGroupMemberButtonTitle: 'Remover do grupo',
    // General confirmation with no side effects to announce; the prompts below add what happens
    // when the member holds a special role.
    removeMemberPrompt: ({memberName}) => `Tem certeza de que deseja remover ${memberName}?`,
    // Takes `approver` where the sibling prompts take `memberName`. The order of the names carries
    // the meaning: the first person leaves and the workspace owner takes over in the approval
    // flow.
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Se você remover ${approver} deste espaço de trabalho, vamos substituí-lo(a) no fluxo de aprovação por ${workspaceOwner}, o(a) proprietário(a) do espaço de trabalho.`,
    // Same handover to the owner as for an approver, but for the preferred exporter role.
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Se você remover ${memberName} deste espaço de trabalho, vamos substituí-lo(a) como exportador preferido por ${workspaceOwner}, o(a) proprietário(a) do espaço de trabalho.`,
    // No replacement is announced here: the outstanding expense reports must be approved or taken
    // over before the member can be removed.
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} tem relatórios de despesas para aprovar. Peça que os aprove ou assuma o controle desses relatórios antes de removê-lo(a) do espaço de trabalho.`,
    // States a refusal, not a question. Another reimburser has to be chosen first, and the text
    // spells out the menu path, so it must stay in step with the labels of those menus.
    removeMemberPromptReimburser: ({memberName}) =>
        `Você não pode remover ${memberName} deste espaço de trabalho. Defina outro reembolsador em Fluxos de Trabalho > Fazer ou acompanhar pagamentos e tente novamente.`,
    // Announces that the owner becomes technical contact in place of the removed member.
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Se você remover ${memberName} deste espaço de trabalho, vamos substituí-lo(a) como contato técnico por ${workspaceOwner}, o(a) proprietário(a) do espaço de trabalho.`,
    removeMemberTitle: 'Remover membro',
    // The name appears in the singular form alone; the plural speaks of "esses membros", so
    // `memberName` has no effect when `other` is chosen.
    removeMembersPrompt: ({memberName}) => ({
        one: `Tem certeza de que deseja remover ${memberName}?`,
        other: 'Tem certeza de que deseja remover esses membros?',
    }),
    // A function although it takes no arguments, because plural entries here share the shape of a
    // call returning both forms.
    removeMembersTitle: () => ({one: 'Remover membro', other: 'Remover membros'}),
    // The owner arrives as `ownerName`, not `workspaceOwner` as in the prompts above, so arguments
    // cannot be reused between them without renaming.
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} é aprovador neste espaço de trabalho. Quando você deixar de compartilhar o espaço com ele, nós o substituiremos no fluxo de aprovação pelo proprietário do espaço de trabalho, ${ownerName}`,
    removeRoomMemberButtonTitle: 'Remover do chat',
    removeWorkspaceMemberButtonTitle: 'Remover do espaço de trabalho',
    selectAll: 'Selecionar tudo',
    transferOwner: 'Transferir proprietário',
    // Putting the number after a fixed label avoids the need for plural forms: 1 gives "Total de
    // membros do espaço de trabalho: 1" and 0 reads equally well.
    workspaceMembersCount: ({count}) => `Total de membros do espaço de trabalho: ${count}`,
} satisfies TranslationTable['workspace']['people'];
