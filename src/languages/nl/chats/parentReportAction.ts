/*
 * Dutch placeholders that stand in for a deleted or hidden message, or for a deleted expense,
 * report or task or a reversed transaction.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: 'Verwijderde uitgave',
    deletedMessage: 'Verwijderd bericht',
    deletedReport: 'Verwijderd rapport',
    deletedTask: 'Verwijderde taak',
    hiddenMessage: 'Verborgen bericht',
    reversedTransaction: 'Teruggeboekte transactie',
} satisfies TranslationTable['parentReportAction'];
