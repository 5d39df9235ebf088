/*
 * Provides the Italian wording for inviting and removing workspace members, including the activity
 * messages that report it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'da',
    genericFailureMessage: "Si è verificato un errore durante l'invito del membro nello spazio di lavoro. Riprova.",
    invitePeople: 'Invita nuovi membri',
    // The room is optional: when it is missing or empty, the whole " in ..." part disappears,
    // leaving no stray space.
    invited: ({members, room}) => `ha invitato ${members}${room ? ` in ${room}` : ''}`,
    invitedMembers: () => ({one: 'ha invitato 1 membro', other: (count) => `ha invitato ${count} membri`}),
    member: 'Invita membro',
    members: 'Invita membri',
    // The sample number comes from CONST.
    pleaseEnterValidLogin: () => `Assicurati che l'email o il numero di telefono siano validi (ad es. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    removed: ({members, room}) => `ha rimosso ${members}${room ? ` da ${room}` : ''}`,
    // For 4 members the plural form gives "ha rimosso 4 membri".
    removedMembers: () => ({one: 'ha rimosso 1 membro', other: (count) => `ha rimosso ${count} membri`}),
    to: 'a',
    user: 'utente',
    users: 'utenti',
} satisfies TranslationTable['workspace']['invite'];
