/*
 * Gives the Spanish labels of a task and the messages about changes to it. Change messages such as
 * assigned start with a lower-case verb and name no actor.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Completar',
    completed: 'Completada',
    description: 'Descripción',
    markAsComplete: 'Marcar como completada',
    markAsIncomplete: 'Marcar como incompleta',
    messages: {
        assigned: ({assignee}) => `asignó la tarea a ${assignee}`,
        canceled: 'eliminó la tarea',
        completed: 'marcó la tarea como completada',
        created: ({title}) => `tarea: ${title}`,
        // Needs a non-empty description, or the sentence would stop after "a"; descriptionRemoved
        // words that case.
        descriptionChanged: ({description}) => `cambió la descripción a ${description}`,
        descriptionRemoved: 'eliminó la descripción',
        error: 'No tienes permiso para hacer esto',
        reopened: 'marcó la tarea como incompleta',
        titleChanged: ({title}) => `cambió el título de la tarea a ${title}`,
        unassigned: 'dejó la tarea sin asignar',
    },
    task: 'Tarea',
    title: 'Título',
} satisfies TranslationTable['task'];
