/*
 * German placeholders shown in place of a deleted expense, message, report or task, a hidden
 * message or a reversed transaction.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: 'Gelöschte Ausgabe',
    deletedMessage: 'Gelöschte Nachricht',
    deletedReport: 'Gelöschter Bericht',
    deletedTask: 'Gelöschte Aufgabe',
    hiddenMessage: 'Versteckte Nachricht',
    reversedTransaction: 'Stornierte Transaktion',
} satisfies TranslationTable['parentReportAction'];
