/*
 * Supplies the Portuguese texts for merging two expenses: picking the other expense, choosing
 * which receipt and details to keep, and confirming. Fixed texts are plain strings; those built
 * from a value or a link are functions.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Mesclar despesas',
        header: 'Confirmar detalhes',
        pageTitle: 'Confirme os detalhes que você vai manter. Os demais serão excluídos.',
    },
    detailsPage: {
        header: 'Selecionar detalhes',
        noDifferences: 'Nenhuma diferença encontrada entre as transações',
        pageTitle: 'Selecione os detalhes que você quer manter:',
        pleaseSelectAttendees: 'Por favor, selecione os participantes',
        pleaseSelectError: ({field}) => `Por favor selecione um(a) ${field}`,
        selectAllDetailsError: 'Selecione todos os detalhes antes de continuar.',
    },
    listPage: {
        header: 'Mesclar despesas',
        noEligibleExpenseFound: 'Nenhuma despesa elegível encontrada',
        // Takes no arguments but is still a function, so callers must invoke it. The markup tags
        // belong to the text and must stay balanced when the wording changes.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>Você não tem despesas que possam ser mescladas com esta. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">Saiba mais</a> sobre despesas elegíveis.</centered-text></muted-text>`,
        // `reportName` goes between the `<strong>` tags exactly as given.
        selectTransactionToMerge: ({reportName}) =>
            `Selecione uma <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">despesa elegível</a> para mesclar com <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: 'Selecionar recibo',
        pageTitle: 'Selecione o recibo que você quer manter:',
    },
} satisfies TranslationTable['transactionMerge'];
