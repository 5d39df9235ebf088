import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: 'Concluir',
    completed: 'Concluída',
    description: 'Descrição',
    markAsComplete: 'Marcar como concluída',
    markAsIncomplete: 'Marcar como não concluída',
    messages: {
        canceled: 'excluiu a tarefa',
        completed: 'marcou como concluída',
        created: ({title}) => `tarefa para ${title}`,
        error: 'Você não tem permissão para fazer isso',
        reopened: 'marcou como não concluída',
    },
    task: 'Tarefa',
    title: 'Título',
} satisfies TranslationTable['task'];
