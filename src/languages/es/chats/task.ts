import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Completar',
    completed: 'Completada',
    description: 'Descripción',
    markAsComplete: 'Marcar como completada',
    markAsIncomplete: 'Marcar como incompleta',
    messages: {
        canceled: 'eliminó la tarea',
        completed: 'marcó la tarea como completada',
        created: ({title}) => `tarea: ${title}`,
        error: 'No tienes permiso para hacer esto',
        reopened: 'marcó la tarea como incompleta',
    },
    task: 'Tarea',
    title: 'Título',
} satisfies TranslationTable['task'];
