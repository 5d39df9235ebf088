/*
 * Supplies the Dutch texts for tasks: button and field labels, and the messages that report what
 * happened to a task. Most messages are phrases without a subject, so the name of the person has
 * to be put in front by whoever shows them.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Voltooien',
    completed: 'Voltooid',
    description: 'Beschrijving',
    markAsComplete: 'Markeren als voltooid',
    markAsIncomplete: 'Markeren als onvoltooid',
    messages: {
        assigned: ({assignee}) => `heeft de taak toegewezen aan ${assignee}`,
        canceled: 'heeft de taak verwijderd',
        completed: 'gemarkeerd als voltooid',
        // Unlike its neighbours this has no verb: the title "Inkoop" gives "taak voor Inkoop".
        created: ({title}) => `taak voor ${title}`,
        descriptionChanged: ({description}) => `heeft de beschrijving gewijzigd in ${description}`,
        descriptionRemoved: 'heeft de beschrijving verwijderd',
        error: 'Je hebt hiervoor geen toestemming',
        reopened: 'gemarkeerd als onvoltooid',
        titleChanged: ({title}) => `heeft de titel van de taak gewijzigd in ${title}`,
        unassigned: 'heeft de taak aan niemand toegewezen',
    },
    task: 'Taak',
    title: 'Titel',
} satisfies TranslationTable['task'];
