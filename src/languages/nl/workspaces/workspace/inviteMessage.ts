/*
 * Keeps the Dutch texts of the invitation message form and its errors.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: 'Gegevens bevestigen',
    genericFailureMessage: 'Er is een fout opgetreden bij het uitnodigen van het lid voor de werkruimte. Probeer het opnieuw.',
    inviteMessagePrompt: 'Maak je uitnodiging persoonlijk met een bericht hieronder!',
    inviteNoMembersError: 'Selecteer ten minste één lid om uit te nodigen',
    // Both values are inserted as given, with the person asking first and the workspace they want
    // to join last.
    joinRequest: ({user, workspaceName}) => `${user} heeft verzocht om lid te worden van ${workspaceName}`,
    personalMessagePrompt: 'Bericht',
} satisfies TranslationTable['workspace']['inviteMessage'];
