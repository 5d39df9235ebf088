import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Ukończ',
    completed: 'Ukończone',
    description: 'Opis',
    markAsComplete: 'Oznacz jako ukończone',
    markAsIncomplete: 'Oznacz jako nieukończone',
    messages: {
        canceled: 'usunięto zadanie',
        completed: 'oznaczono jako ukończone',
        created: ({title}) => `zadanie: ${title}`,
        error: 'Nie masz uprawnień, aby to zrobić',
        reopened: 'oznaczono jako nieukończone',
    },
    task: 'Zadanie',
    title: 'Tytuł',
} satisfies TranslationTable['task'];
