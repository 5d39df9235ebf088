/**
 * Gives the short texts that stand in for a deleted, hidden or reversed parent item.
 */
export const parentReportAction = {
    deletedExpense: 'Deleted expense',
    deletedMessage: 'Deleted message',
    deletedReport: 'Deleted report',
    deletedTask: 'Deleted task',
    hiddenMessage: 'Hidden message',
    reversedTransaction: 'Reversed transaction',
};
