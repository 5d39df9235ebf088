/*
 * Covers the Dutch wording for inviting and removing workspace members, including the activity
 * lines that report it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'van',
    genericFailureMessage: 'Er is een fout opgetreden bij het uitnodigen van het lid voor de werkruimte. Probeer het opnieuw.',
    invitePeople: 'Nieuwe leden uitnodigen',
    // The space before "voor" sits inside the condition, so leaving out room leaves no double
    // space: "heeft 2 leden uitgenodigd" against "heeft 2 leden voor #team uitgenodigd".
    invited: ({members, room}) => `heeft ${members}${room ? ` voor ${room}` : ''} uitgenodigd`,
    invitedMembers: () => ({one: 'heeft 1 lid uitgenodigd', other: (count) => `heeft ${count} leden uitgenodigd`}),
    member: 'Lid uitnodigen',
    members: 'Leden uitnodigen',
    pleaseEnterValidLogin: () => `Zorg ervoor dat het e-mailadres of telefoonnummer geldig is (bijv. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // Follows the same optional-room pattern as invited, with "uit" as the preposition.
    removed: ({members, room}) => `heeft ${members}${room ? ` uit ${room}` : ''} verwijderd`,
    removedMembers: () => ({one: 'heeft 1 lid verwijderd', other: (count) => `heeft ${count} leden verwijderd`}),
    to: 'naar',
    user: 'gebruiker',
    users: 'gebruikers',
} satisfies TranslationTable['workspace']['invite'];
