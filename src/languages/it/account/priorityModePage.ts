/*
 * Gives the Italian texts for choosing how chats are listed. Each mode has a label and a
 * description under its own key; the gsd key carries the label "#focus".
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        'Scegli se concentrarti (#focus) solo sulle chat non lette e fissate o vedere tutto, con le più recenti e quelle fissate in alto.',
    priorityMode: 'Modalità priorità',
    priorityModes: {
        default: {
            description: 'Mostra tutte le chat ordinate per le più recenti',
            label: 'Più recente',
        },
        gsd: {
            description: 'Mostra solo i non letti ordinati alfabeticamente',
            label: '#focus',
        },
    },
} satisfies TranslationTable['priorityModePage'];
