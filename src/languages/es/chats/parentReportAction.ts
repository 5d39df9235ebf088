/*
 * Gives Spanish placeholders for a parent item that was deleted, hidden or reversed, one for each
 * kind of item.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: 'Gasto eliminado',
    deletedMessage: 'Mensaje eliminado',
    deletedReport: 'Informe eliminado',
    deletedTask: 'Tarea eliminada',
    hiddenMessage: 'Mensaje oculto',
    reversedTransaction: 'Transacción anulada',
} satisfies TranslationTable['parentReportAction'];
