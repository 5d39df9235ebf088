import type {TranslationTable} from '@src/languages/types';

export const task = {
    action: '完了する',
    completed: '完了済み',
    description: '説明',
    markAsComplete: '完了にする',
    markAsIncomplete: '未完了にする',
    messages: {
        canceled: 'タスクを削除しました',
        completed: '完了にしました',
        created: ({title}) => `タスク: ${title}`,
        error: 'この操作を行う権限がありません',
        reopened: '未完了にしました',
    },
    task: 'タスク',
    title: 'タイトル',
} satisfies TranslationTable['task'];
