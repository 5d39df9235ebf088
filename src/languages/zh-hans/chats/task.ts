/*
 * Chinese wording for tasks: field labels, the complete and incomplete actions, and the messages
 * that report a change. Sentences that carry a value are functions, the others plain strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: '完成',
    completed: '已完成',
    description: '描述',
    markAsComplete: '标记为已完成',
    markAsIncomplete: '标记为未完成',
    messages: {
        assigned: ({assignee}) => `将任务分配给 ${assignee}`,
        canceled: '删除了任务',
        completed: '已标记为完成',
        created: ({title}) => `任务：${title}`,
        // Setting a description uses this text, while clearing it has its own entry,
        // `descriptionRemoved`.
        descriptionChanged: ({description}) => `将描述更改为：${description}`,
        descriptionRemoved: '移除了描述',
        error: '您无权执行此操作',
        reopened: '已标记为未完成',
        titleChanged: ({title}) => `将任务标题更改为：${title}`,
        unassigned: '未将任务分配给任何人',
    },
    task: '任务',
    title: '标题',
} satisfies TranslationTable['task'];
