/*
 * Supplies the Portuguese notices that take the place of a parent item once it is deleted, hidden
 * or reversed.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: 'Despesa excluída',
    deletedMessage: 'Mensagem deletada',
    deletedReport: 'Relatório excluído',
    deletedTask: 'Tarefa excluída',
    hiddenMessage: 'Mensagem oculta',
    reversedTransaction: 'Transação estornada',
} satisfies TranslationTable['parentReportAction'];
