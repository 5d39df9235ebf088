/*
 * Labels in Japanese the four things a user can do with a tracked expense.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'カテゴリに分類する',
    nothing: '今は何もしない',
    share: '会計士と共有する',
    submit: '誰かに提出する',
} satisfies TranslationTable['actionableMentionTrackExpense'];
