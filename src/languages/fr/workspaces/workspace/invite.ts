/*
 * Provides the French texts for inviting and removing members, including the messages that report
 * it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'de',
    genericFailureMessage: "Une erreur s'est produite lors de l'invitation du membre à l'espace de travail. Veuillez réessayer.",
    invitePeople: 'Inviter de nouveaux membres',
    // The room clause, with its leading space, is added only when room is truthy: "a invité Léa"
    // becomes "a invité Léa dans Projets".
    invited: ({members, room}) => `a invité ${members}${room ? ` dans ${room}` : ''}`,
    // The singular has the number written into it and is a plain string; only the plural needs the
    // count.
    invitedMembers: () => ({one: 'a invité 1 membre', other: (count) => `a invité ${count} membres`}),
    member: 'Inviter un membre',
    members: 'Inviter des membres',
    // The sample phone number comes from CONST, so it can be changed in one place.
    pleaseEnterValidLogin: () =>
        `Veuillez vous assurer que l'email ou le numéro de téléphone est valide (par exemple, ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // Mirrors invited, but the preposition becomes "de" because members leave the room.
    removed: ({members, room}) => `a retiré ${members}${room ? ` de ${room}` : ''}`,
    removedMembers: () => ({one: 'a retiré 1 membre', other: (count) => `a retiré ${count} membres`}),
    to: 'à',
    user: 'utilisateur',
    users: 'utilisateurs',
} satisfies TranslationTable['workspace']['invite'];
