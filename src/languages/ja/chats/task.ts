/*
 * Supplies Japanese task labels and the messages that report changes to a task. Messages with a
 * value are functions; removals and state changes are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The two completed keys differ: the outer one names a state, while the one under messages reports
 * an action.
 */
export const task = {
    action: '完了する',
    completed: '完了済み',
    description: '説明',
    markAsComplete: '完了にする',
    markAsIncomplete: '未完了にする',
    messages: {
        assigned: ({assignee}) => `担当者を${assignee}にしました`,
        canceled: 'タスクを削除しました',
        completed: '完了にしました',
        created: ({title}) => `タスク: ${title}`,
        descriptionChanged: ({description}) => `説明を次のように変更しました：${description}`,
        descriptionRemoved: '説明を削除しました',
        error: 'この操作を行う権限がありません',
        reopened: '未完了にしました',
        titleChanged: ({title}) => `タスクのタイトルを次のように変更しました：${title}`,
        unassigned: '担当者なしにしました',
    },
    task: 'タスク',
    title: 'タイトル',
} satisfies TranslationTable['task'];
