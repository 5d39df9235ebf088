/*
 * German texts for the step where an invitation gets its personal message, plus the notice that
 * someone asks to join.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: 'Details bestätigen',
    genericFailureMessage: 'Beim Einladen des Mitglieds in den Arbeitsbereich ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
    inviteMessagePrompt: 'Machen Sie Ihre Einladung besonders, indem Sie unten eine Nachricht hinzufügen!',
    inviteNoMembersError: 'Bitte wählen Sie mindestens ein Mitglied zum Einladen aus.',
    // Both values are inserted unchanged and have no fallback, so an undefined name would appear
    // as 'undefined'.
    joinRequest: ({user, workspaceName}) => `${user} hat beantragt, ${workspaceName} beizutreten.`,
    personalMessagePrompt: 'Nachricht',
} satisfies TranslationTable['workspace']['inviteMessage'];
