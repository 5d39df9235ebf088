/*
 * Supplies the Polish labels of a task and the messages that record its changes. The entries under
 * messages are phrases without a subject, using impersonal verbs.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Ukończ',
    completed: 'Ukończone',
    description: 'Opis',
    markAsComplete: 'Oznacz jako ukończone',
    markAsIncomplete: 'Oznacz jako nieukończone',
    messages: {
        // The name stands after a colon, so it can keep its basic form instead of being declined
        // to fit the verb.
        assigned: ({assignee}) => `przydzielono zadanie: ${assignee}`,
        canceled: 'usunięto zadanie',
        completed: 'oznaczono jako ukończone',
        created: ({title}) => `zadanie: ${title}`,
        descriptionChanged: ({description}) => `zmieniono opis na: ${description}`,
        descriptionRemoved: 'usunięto opis',
        error: 'Nie masz uprawnień, aby to zrobić',
        reopened: 'oznaczono jako nieukończone',
        // Like descriptionChanged, it reports the new value and not the previous one.
        titleChanged: ({title}) => `zmieniono tytuł zadania na: ${title}`,
        unassigned: 'nie przydzielono zadania nikomu',
    },
    task: 'Zadanie',
    title: 'Tytuł',
} satisfies TranslationTable['task'];
