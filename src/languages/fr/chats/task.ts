/*
 * Holds the French texts for tasks: labels, completion actions and the messages logged when a task
 * changes. Most messages are predicates beginning with "a", to be read after the name of the
 * person who acted.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Terminer',
    completed: 'Terminé',
    description: 'Description',
    markAsComplete: 'Marquer comme terminée',
    markAsIncomplete: 'Marquer comme non terminée',
    messages: {
        assigned: ({assignee}) => `a attribué la tâche à ${assignee}`,
        canceled: 'a supprimé la tâche',
        completed: 'a marqué la tâche comme terminée',
        // This one is a noun phrase: title 'Budget' gives "tâche pour Budget".
        created: ({title}) => `tâche pour ${title}`,
        // Clearing a description has its own text, descriptionRemoved, so this one expects a value
        // after the colon.
        descriptionChanged: ({description}) => `a changé la description : ${description}`,
        descriptionRemoved: 'a supprimé la description',
        error: "Vous n'avez pas l'autorisation d'effectuer cette action",
        reopened: 'a marqué la tâche comme non terminée',
        titleChanged: ({title}) => `a changé le titre de la tâche : ${title}`,
        unassigned: 'n’a attribué la tâche à personne',
    },
    task: 'Tâche',
    title: 'Titre',
} satisfies TranslationTable['task'];
