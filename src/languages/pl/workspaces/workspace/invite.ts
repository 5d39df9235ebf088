/*
 * Holds the Polish texts for inviting members to a workspace and for reporting who was invited or
 * removed.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'z',
    genericFailureMessage: 'Wystąpił błąd podczas zapraszania członka do przestrzeni roboczej. Spróbuj ponownie.',
    invitePeople: 'Zaproś nowych członków',
    // The space before "do" sits inside the condition, so without a room the text ends right after
    // the members.
    invited: ({members, room}) => `zaproszono ${members}${room ? ` do ${room}` : ''}`,
    // "członków" fits every count above one, so a single other form is enough: 2 and 5 both use
    // it.
    invitedMembers: () => ({one: 'zaproszono 1 członka', other: (count) => `zaproszono ${count} członków`}),
    member: 'Zaproś członka',
    members: 'Zaproś członków',
    pleaseEnterValidLogin: () =>
        `Proszę upewnić się, że adres e-mail lub numer telefonu jest prawidłowy (np. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // Mirrors invited, but takes the preposition "z" because members leave the room.
    removed: ({members, room}) => `usunięto ${members}${room ? ` z ${room}` : ''}`,
    removedMembers: () => ({one: 'usunięto 1 członka', other: (count) => `usunięto ${count} członków`}),
    to: 'do',
    user: 'użytkownik',
    users: 'użytkownicy',
} satisfies TranslationTable['workspace']['invite'];
