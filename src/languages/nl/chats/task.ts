import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Voltooien',
    completed: 'Voltooid',
    description: 'Beschrijving',
    markAsComplete: 'Markeren als voltooid',
    markAsIncomplete: 'Markeren als onvoltooid',
    messages: {
        canceled: 'heeft de taak verwijderd',
        completed: 'gemarkeerd als voltooid',
        created: ({title}) => `taak voor ${title}`,
        error: 'Je hebt hiervoor geen toestemming',
        reopened: 'gemarkeerd als onvoltooid',
    },
    task: 'Taak',
    title: 'Titel',
} satisfies TranslationTable['task'];
