/*
 * French placeholders standing in for a parent item that was deleted, hidden or reversed, with
 * separate wording for expenses, messages, reports and tasks.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: 'Dépense supprimée',
    deletedMessage: 'Message supprimé',
    deletedReport: 'Rapport supprimé',
    deletedTask: 'Tâche supprimée',
    hiddenMessage: 'Message caché',
    reversedTransaction: 'Transaction annulée',
} satisfies TranslationTable['parentReportAction'];
