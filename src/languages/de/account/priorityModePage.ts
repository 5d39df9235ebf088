/*
 * German texts for choosing which chats are listed. Each entry of priorityModes pairs a label with
 * a description: default shows all chats, newest first, and gsd only unread ones in alphabetical
 * order.
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        'Wählen Sie, ob Sie sich nur auf ungelesene und angeheftete Chats konzentrieren möchten oder alles mit den neuesten und angehefteten Chats oben anzeigen möchten.',
    priorityMode: 'Prioritätsmodus',
    priorityModes: {
        default: {
            description: 'Alle Chats anzeigen, die neuesten zuerst',
            label: 'Neueste',
        },
        gsd: {
            description: 'Nur ungelesene anzeigen, alphabetisch sortiert',
            label: '#fokus',
        },
    },
} satisfies TranslationTable['priorityModePage'];
