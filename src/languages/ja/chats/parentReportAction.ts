/*
 * Gives the Japanese placeholders for a parent item that was deleted, hidden or reversed.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: '削除された経費',
    deletedMessage: '削除されたメッセージ',
    deletedReport: '削除されたレポート',
    deletedTask: '削除されたタスク',
    hiddenMessage: '隠されたメッセージ',
    reversedTransaction: '返金取引',
} satisfies TranslationTable['parentReportAction'];
