import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Terminer',
    completed: 'Terminé',
    description: 'Description',
    markAsComplete: 'Marquer comme terminée',
    markAsIncomplete: 'Marquer comme non terminée',
    messages: {
        canceled: 'a supprimé la tâche',
        completed: 'a marqué la tâche comme terminée',
        created: ({title}) => `tâche pour ${title}`,
        error: "Vous n'avez pas l'autorisation d'effectuer cette action",
        reopened: 'a marqué la tâche comme non terminée',
    },
    task: 'Tâche',
    title: 'Titre',
} satisfies TranslationTable['task'];
