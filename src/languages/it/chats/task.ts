/*
 * Supplies the Italian labels and activity messages for tasks, with the assignee, title or
 * description filled in by the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Completa',
    completed: 'Completata',
    description: 'Descrizione',
    markAsComplete: 'Segna come completata',
    markAsIncomplete: 'Segna come da completare',
    messages: {
        // Like several messages here, this starts at the verb, so the name of whoever acted has to
        // come before it.
        assigned: ({assignee}) => `ha assegnato l’attività a ${assignee}`,
        canceled: "ha eliminato l'attività",
        completed: 'segnata come completata',
        created: ({title}) => `attività per ${title}`,
        descriptionChanged: ({description}) => `ha cambiato la descrizione in ${description}`,
        descriptionRemoved: 'ha rimosso la descrizione',
        error: "Non hai l'autorizzazione per farlo",
        reopened: 'segnata come da completare',
        titleChanged: ({title}) => `ha cambiato il titolo dell’attività in ${title}`,
        unassigned: 'non ha assegnato l’attività a nessuno',
    },
    task: 'Attività',
    title: 'Titolo',
} satisfies TranslationTable['task'];
