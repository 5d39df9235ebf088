import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    defaultReportName: ({displayName}) => `Gruppenchat von ${displayName}`,
    lastMemberTitle: 'Achtung!',
    lastMemberWarning:
        'Du bist die letzte Person hier. Wenn du gehst, ist dieser Chat für alle Mitglieder unzugänglich. Möchtest du ihn wirklich verlassen?',
} satisfies TranslationTable['groupChat'];
