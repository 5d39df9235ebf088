import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Completa',
    completed: 'Completata',
    description: 'Descrizione',
    markAsComplete: 'Segna come completata',
    markAsIncomplete: 'Segna come da completare',
    messages: {
        canceled: "ha eliminato l'attività",
        completed: 'segnata come completata',
        created: ({title}) => `attività per ${title}`,
        error: "Non hai l'autorizzazione per farlo",
        reopened: 'segnata come da completare',
    },
    task: 'Attività',
    title: 'Titolo',
} satisfies TranslationTable['task'];
