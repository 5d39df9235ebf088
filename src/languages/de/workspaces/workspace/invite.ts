/*
 * German texts for inviting and removing workspace members, with the sample phone number taken
 * from the shared constants.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'von',
    genericFailureMessage: 'Beim Einladen des Mitglieds in den Arbeitsbereich ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
    invitePeople: 'Neue Mitglieder einladen',
    // The phrase has no subject, so the acting person's name must come before it. Without a room
    // that part disappears: 'hat Anna eingeladen' as against 'hat Anna in Team eingeladen'.
    invited: ({members, room}) => `hat ${members}${room ? ` in ${room}` : ''} eingeladen`,
    invitedMembers: () => ({one: 'hat 1 Mitglied eingeladen', other: (count) => `hat ${count} Mitglieder eingeladen`}),
    member: 'Mitglied einladen',
    members: 'Mitglieder einladen',
    pleaseEnterValidLogin: () =>
        `Bitte stellen Sie sicher, dass die E-Mail-Adresse oder Telefonnummer gültig ist (z. B. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // Mirrors `invited`, but the room takes 'aus' instead of 'in'.
    removed: ({members, room}) => `hat ${members}${room ? ` aus ${room}` : ''} entfernt`,
    removedMembers: () => ({one: 'hat 1 Mitglied entfernt', other: (count) => `hat ${count} Mitglieder entfernt`}),
    to: 'zu',
    user: 'Benutzer',
    users: 'Benutzer',
} satisfies TranslationTable['workspace']['invite'];
