/*
 * Spanish wording for writing and confirming a workspace invitation, including the error for an
 * empty selection of members.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: 'Confirma los detalles',
    genericFailureMessage: 'Se ha producido un error al invitar al miembro al espacio de trabajo. Vuelva a intentarlo.',
    inviteMessagePrompt: '¡Añade un mensaje para que tu invitación destaque!',
    inviteNoMembersError: 'Por favor, selecciona al menos un miembro a invitar.',
    // Names the requester first and the workspace last: "Ana solicitó unirse al espacio de trabajo
    // Ventas".
    joinRequest: ({user, workspaceName}) => `${user} solicitó unirse al espacio de trabajo ${workspaceName}`,
    personalMessagePrompt: 'Mensaje',
} satisfies TranslationTable['workspace']['inviteMessage'];
