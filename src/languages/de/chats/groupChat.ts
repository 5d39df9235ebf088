/*
 * German texts for group chats: a default name and a warning for the last member about to leave.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    // Builds a name from displayName, so Anna gives "Gruppenchat von Anna".
    defaultReportName: ({displayName}) => `Gruppenchat von ${displayName}`,
    lastMemberTitle: 'Achtung!',
    lastMemberWarning:
        'Sie sind die letzte Person hier. Wenn Sie gehen, ist dieser Chat für alle Mitglieder unzugänglich. Möchten Sie ihn wirklich verlassen?',
} satisfies TranslationTable['groupChat'];
