import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Erledigen',
    completed: 'Erledigt',
    description: 'Beschreibung',
    markAsComplete: 'Als erledigt markieren',
    markAsIncomplete: 'Als unerledigt markieren',
    messages: {
        canceled: 'hat die Aufgabe gelöscht',
        completed: 'als erledigt markiert',
        created: ({title}) => `Aufgabe: ${title}`,
        error: 'Dazu fehlt Ihnen die Berechtigung',
        reopened: 'als unerledigt markiert',
    },
    task: 'Aufgabe',
    title: 'Titel',
} satisfies TranslationTable['task'];
