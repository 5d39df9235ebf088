/*
 * Supplies the Spanish texts for managing workspace members: adding, inviting, changing roles and
 * removing. Most of the functions word a removal prompt for a particular role the member holds,
 * telling the reader either who takes over or why removal must wait. They only format the values
 * they receive; choosing the right prompt is up to the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const people = {
    addedWithPrimary: 'Se agregaron algunos miembros con sus nombres de usuario principales.',
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} tiene un informe en proceso pendiente de su acción. Pídele que la complete antes de eliminarlo del espacio de trabajo.`,
    error: {
        cannotRemove: 'No puedes eliminarte ni a ti mismo ni al dueño del espacio de trabajo',
        genericAdd: 'Hubo un problema al añadir a este miembro al espacio de trabajo',
        genericRemove: 'Hubo un problema al eliminar a ese miembro del espacio de trabajo',
    },
    findMember: 'Encontrar miembro',
    genericFailureMessage:
        'Se ha producido un error al intentar eliminar a un miembro del espacio de trabajo. Por favor, inténtalo más tarde.',
    importMembers: 'Importar miembros',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Agregado por nombre de usuario secundario ${secondaryLogin}.`,
    makeAdmin: 'Hacer administrador',
    makeAuditor: 'Hacer auditor',
    makeMember: 'Hacer miembro',
    removeGroupMemberButtonTitle: 'Eliminar del grupo',
    removeMemberPrompt: ({memberName}) => `¿Estás seguro de que deseas eliminar a ${memberName}?`,
    // The approver, exporter and technical contact prompts share one pattern: removal goes ahead
    // and the workspace owner inherits the role, so both names are needed.
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Si eliminas a ${approver} de este espacio de trabajo, lo reemplazaremos en el flujo de aprobación por ${workspaceOwner}, el propietario del espacio de trabajo.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Si eliminas a ${memberName} de este espacio de trabajo, lo reemplazaremos como exportador preferido por ${workspaceOwner}, el propietario del espacio de trabajo.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} tiene informes de gastos pendientes de aprobar. Pídele que los apruebe o toma el control de sus informes antes de eliminarlo del espacio de trabajo.`,
    // Unlike the prompts that name a replacement, this one refuses removal until another payer is
    // chosen, so it takes no owner.
    removeMemberPromptReimburser: ({memberName}) =>
        `No puedes eliminar a ${memberName} de este espacio de trabajo. Elige otro pagador en Flujos de trabajo > Realizar o seguir pagos y vuelve a intentarlo.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Si eliminas a ${memberName} de este espacio de trabajo, lo reemplazaremos como contacto técnico por ${workspaceOwner}, el propietario del espacio de trabajo.`,
    removeMemberTitle: 'Eliminar miembro',
    // Returns both plural forms instead of a finished string. No count is received here, so the
    // selection falls to whoever reads the object. Only `one` uses `memberName`; `other` speaks of
    // the members as a group.
    removeMembersPrompt: ({memberName}) => ({
        one: `¿Estás seguro de que deseas eliminar a ${memberName}?`,
        other: '¿Estás seguro de que deseas eliminar a estos miembros?',
    }),
    // Uses the same `one` and `other` shape as the prompt above, so title and prompt can be
    // resolved with the same count.
    removeMembersTitle: () => ({one: 'Eliminar miembro', other: 'Eliminar miembros'}),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} es aprobador en este espacio de trabajo. Cuando deje de compartirlo con esta persona, la reemplazaremos en el flujo de aprobación por el propietario del espacio de trabajo, ${ownerName}`,
    removeRoomMemberButtonTitle: 'Eliminar del chat',
    removeWorkspaceMemberButtonTitle: 'Eliminar del espacio de trabajo',
    selectAll: 'Seleccionar todo',
    transferOwner: 'Transferir la propiedad',
    workspaceMembersCount: ({count}) => `Total de miembros del espacio de trabajo: ${count}`,
} satisfies TranslationTable['workspace']['people'];
