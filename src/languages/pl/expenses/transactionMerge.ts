/*
 * Supplies the Polish texts for merging two expenses: finding a match, choosing the receipt and
 * the details to keep, and confirming that the rest is deleted.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Scal wydatki',
        header: 'Potwierdź szczegóły',
        pageTitle: 'Potwierdź dane, które zachowujesz. Pozostałe zostaną usunięte.',
    },
    detailsPage: {
        header: 'Wybierz dane',
        noDifferences: 'Nie znaleziono różnic między transakcjami',
        pageTitle: 'Wybierz dane, które chcesz zachować:',
        pleaseSelectAttendees: 'Wybierz uczestników',
        // The inserted field name is the object of "wybrać", so it should be passed in the
        // accusative.
        pleaseSelectError: ({field}) => `Proszę wybrać ${field}`,
        selectAllDetailsError: 'Wybierz wszystkie dane, aby kontynuować.',
    },
    listPage: {
        header: 'Scal wydatki',
        noEligibleExpenseFound: 'Nie znaleziono kwalifikujących się wydatków',
        // The help link uses the same CONST entry as selectTransactionToMerge, so changing that
        // entry moves both.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>Nie masz wydatków, które można scalić z tym. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">Dowiedz się więcej</a> o kwalifikujących się wydatkach.</centered-text></muted-text>`,
        // reportName stands after "z" and is inserted unchanged, without being declined.
        selectTransactionToMerge: ({reportName}) =>
            `Wybierz <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">kwalifikujący się wydatek</a> do scalenia z <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: 'Wybierz paragon',
        pageTitle: 'Wybierz paragon, który chcesz zachować:',
    },
} satisfies TranslationTable['transactionMerge'];
