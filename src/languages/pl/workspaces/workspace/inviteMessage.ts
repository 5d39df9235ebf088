/*
 * Supplies the Polish texts for the personal message sent with a workspace invitation, including
 * the check that at least one person is chosen.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: 'Potwierdź szczegóły',
    genericFailureMessage: 'Wystąpił błąd podczas zapraszania członka do przestrzeni roboczej. Spróbuj ponownie.',
    inviteMessagePrompt: 'Dodaj poniżej wiadomość, aby zaproszenie było bardziej osobiste!',
    inviteNoMembersError: 'Wybierz co najmniej jedną osobę do zaproszenia',
    // Worded for whoever decides on the request: user is the person asking to join, not the
    // reader.
    joinRequest: ({user, workspaceName}) => `${user} prosi o dołączenie do ${workspaceName}`,
    personalMessagePrompt: 'Wiadomość',
} satisfies TranslationTable['workspace']['inviteMessage'];
