/*
 * Puts a Chinese question about what to do with an expense, along with four possible answers.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: '分类',
    nothing: '暂不处理',
    question: '您想如何处理这笔费用？',
    share: '与我的会计分享',
    submit: '提交给他人',
} satisfies TranslationTable['actionableMentionTrackExpense'];
