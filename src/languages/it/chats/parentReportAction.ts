/*
 * Gives the Italian placeholders for parent content that was deleted, hidden or reversed, with
 * each participle agreeing with its noun.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: 'Spesa eliminata',
    deletedMessage: 'Messaggio eliminato',
    deletedReport: 'Report eliminato',
    deletedTask: 'Attività eliminata',
    hiddenMessage: 'Messaggio nascosto',
    reversedTransaction: 'Transazione stornata',
} satisfies TranslationTable['parentReportAction'];
