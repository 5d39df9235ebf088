/*
 * Holds the French texts for merging two expenses, grouped by page: choosing the other expense,
 * the receipt, the details to keep, and confirming. Two texts on the list page link to the same
 * help address and return markup.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Fusionner les dépenses',
        header: 'Confirmer les détails',
        pageTitle: 'Confirmez les détails que vous gardez. Les autres seront supprimés.',
    },
    detailsPage: {
        header: 'Sélectionner les détails',
        noDifferences: 'Aucune différence trouvée entre les transactions',
        pageTitle: 'Sélectionnez les détails à conserver :',
        pleaseSelectAttendees: 'Veuillez sélectionner des participants',
        // The gender of the field name is not known here, hence "un/une": 'catégorie' gives
        // "Veuillez sélectionner un/une catégorie".
        pleaseSelectError: ({field}) => `Veuillez sélectionner un/une ${field}`,
        selectAllDetailsError: 'Sélectionnez tous les détails avant de continuer.',
    },
    listPage: {
        header: 'Fusionner les dépenses',
        noEligibleExpenseFound: 'Aucune dépense éligible trouvée',
        // A function although it takes nothing, so the help link is looked up at call time; it has
        // to be invoked to get the text.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>Vous n’avez aucune dépense pouvant être fusionnée avec celle-ci. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">En savoir plus</a> sur les dépenses éligibles.</centered-text></muted-text>`,
        // reportName is put in strong tags here, so it should be passed as a bare name.
        selectTransactionToMerge: ({reportName}) =>
            `Sélectionnez une <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">dépense éligible</a> à fusionner avec <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: 'Sélectionner le reçu',
        pageTitle: 'Sélectionnez le reçu à conserver :',
    },
} satisfies TranslationTable['transactionMerge'];
