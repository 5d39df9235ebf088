/*
 * Supplies the Polish placeholders for content that was deleted, hidden or reversed, with a
 * separate wording for each kind of item.
 */
import type {TranslationTable} from '@src/languages/types';

export const parentReportAction = {
    deletedExpense: 'Usunięty wydatek',
    deletedMessage: 'Usunięta wiadomość',
    deletedReport: 'Usunięty raport',
    deletedTask: 'Usunięte zadanie',
    hiddenMessage: 'Ukryta wiadomość',
    reversedTransaction: 'Cofnięta transakcja',
} satisfies TranslationTable['parentReportAction'];
