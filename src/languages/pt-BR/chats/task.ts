/*
 * Holds the Portuguese task labels and the messages about changes to a task. Those messages start
 * in lower case and lack a subject, except for error, which is a complete sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Concluir',
    completed: 'Concluída',
    description: 'Descrição',
    markAsComplete: 'Marcar como concluída',
    markAsIncomplete: 'Marcar como não concluída',
    messages: {
        assigned: ({assignee}) => `atribuiu a tarefa a ${assignee}`,
        canceled: 'excluiu a tarefa',
        completed: 'marcou como concluída',
        created: ({title}) => `tarefa para ${title}`,
        // A cleared description has its own text in descriptionRemoved; with an empty value this
        // one would break off after "para".
        descriptionChanged: ({description}) => `alterou a descrição para ${description}`,
        descriptionRemoved: 'removeu a descrição',
        error: 'Você não tem permissão para fazer isso',
        reopened: 'marcou como não concluída',
        titleChanged: ({title}) => `alterou o título da tarefa para ${title}`,
        unassigned: 'deixou a tarefa sem responsável',
    },
    task: 'Tarefa',
    title: 'Título',
} satisfies TranslationTable['task'];
