/*
 * Supplies the Italian texts for merging two expenses, from choosing the other expense through
 * receipt and details to the confirmation. The functions insert a field or report name, or a help
 * link taken from CONST.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Unisci spese',
        header: 'Conferma i dettagli',
        pageTitle: 'Conferma i dettagli da mantenere. Gli altri verranno eliminati.',
    },
    detailsPage: {
        header: 'Seleziona i dettagli',
        noDifferences: 'Nessuna differenza tra le transazioni',
        pageTitle: 'Seleziona i dettagli da mantenere:',
        pleaseSelectAttendees: 'Seleziona i partecipanti',
        // "un/a" covers both genders, since the gender of the field name is not known here.
        pleaseSelectError: ({field}) => `Seleziona un/a ${field}`,
        selectAllDetailsError: 'Seleziona tutti i dettagli prima di continuare.',
    },
    listPage: {
        header: 'Unisci spese',
        noEligibleExpenseFound: 'Nessuna spesa idonea trovata',
        // The tags wrap the whole text, so they have to stay balanced around the link when the
        // wording changes.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>Non hai spese che possono essere unite a questa. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">Scopri di più</a> sulle spese idonee.</centered-text></muted-text>`,
        // Points to the same help page as the empty list text, so both explain eligibility from
        // one source.
        selectTransactionToMerge: ({reportName}) =>
            `Seleziona una <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">spesa idonea</a> da unire a <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: 'Seleziona la ricevuta',
        pageTitle: 'Seleziona la ricevuta da mantenere:',
    },
} satisfies TranslationTable['transactionMerge'];
