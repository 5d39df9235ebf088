/*
 * Holds the Spanish texts for merging two expenses, grouped by page: choosing the expense, the
 * receipt and the details, then confirming. The list page returns HTML and takes its help link
 * from one shared constant.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Fusionar gastos',
        header: 'Confirma los detalles',
        pageTitle: 'Confirma los detalles que vas a conservar. Los demás se eliminarán.',
    },
    detailsPage: {
        header: 'Selecciona los detalles',
        noDifferences: 'No hay diferencias entre las transacciones',
        pageTitle: 'Selecciona los detalles que quieres conservar:',
        pleaseSelectAttendees: 'Por favor, selecciona los asistentes',
        // The "un(a)" form covers both genders, because only the field's name arrives here.
        pleaseSelectError: ({field}) => `Por favor, selecciona un(a) ${field}`,
        selectAllDetailsError: 'Selecciona todos los detalles antes de continuar.',
    },
    listPage: {
        header: 'Fusionar gastos',
        noEligibleExpenseFound: 'No se encontraron gastos válidos',
        // The outer tags set the style and centring, so the text needs a renderer that knows them.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>No tienes gastos que se puedan fusionar con este. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">Obtén más información</a> sobre los gastos válidos.</centered-text></muted-text>`,
        // The report name is inserted as it comes, inside the bold tag.
        selectTransactionToMerge: ({reportName}) =>
            `Selecciona un <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">gasto válido</a> con el que fusionar <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: 'Selecciona el comprobante',
        pageTitle: 'Selecciona el comprobante que quieres conservar:',
    },
} satisfies TranslationTable['transactionMerge'];
