/*
 * Spanish texts for inviting and removing workspace members, as labels, errors and lowercase
 * activity phrases that follow a person's name.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'de',
    genericFailureMessage: 'Se ha producido un error al invitar al miembro al espacio de trabajo. Vuelva a intentarlo.',
    invitePeople: 'Invitar nuevos miembros',
    // The room part is dropped when room is missing or empty: Ana with room ventas gives "invitó a
    // Ana a ventas", otherwise just "invitó a Ana".
    invited: ({members, room}) => `invitó a ${members}${room ? ` a ${room}` : ''}`,
    invitedMembers: () => ({one: 'invitó a 1 miembro', other: (count) => `invitó a ${count} miembros`}),
    member: 'Invitar miembros',
    members: 'Invitar miembros',
    pleaseEnterValidLogin: () =>
        `Asegúrese de que el correo electrónico o el número de teléfono sean válidos (p. ej. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // Mirrors invited, but with "de" before the room.
    removed: ({members, room}) => `eliminó a ${members}${room ? ` de ${room}` : ''}`,
    removedMembers: () => ({one: 'eliminó a 1 miembro', other: (count) => `eliminó a ${count} miembros`}),
    to: 'a',
    user: 'miembro',
    users: 'miembros',
} satisfies TranslationTable['workspace']['invite'];
