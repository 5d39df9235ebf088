import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText: 'Scegli se #focus sui messaggi non letti e fissati solo, o mostra tutto con i messaggi più recenti e fissati in cima.',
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
