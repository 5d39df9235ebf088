/*
 * Chinese placeholders that stand in for a parent item that was deleted, hidden or reversed.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: '已删除的费用',
    deletedMessage: '已删除消息',
    deletedReport: '已删除的报告',
    deletedTask: '已删除的任务',
    hiddenMessage: '隐藏信息',
    reversedTransaction: '已冲销的交易',
} satisfies TranslationTable['parentReportAction'];
