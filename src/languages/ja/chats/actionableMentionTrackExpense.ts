/*
 * Asks in Japanese what to do with a tracked expense and labels the four possible answers.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'カテゴリに分類する',
    nothing: '今は何もしない',
    question: 'この経費をどうしますか？',
    share: '会計士と共有する',
    submit: '誰かに提出する',
} satisfies TranslationTable['actionableMentionTrackExpense'];
