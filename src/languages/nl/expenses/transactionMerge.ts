/*
 * Supplies the Dutch texts for merging two expenses, from choosing the second expense through
 * picking a receipt and details to the final confirmation. The help link in the list texts comes
 * from CONST, so callers pass no address for it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Uitgaven samenvoegen',
        header: 'Gegevens bevestigen',
        pageTitle: 'Bevestig de gegevens die je behoudt. De overige gegevens worden verwijderd.',
    },
    detailsPage: {
        header: 'Gegevens selecteren',
        noDifferences: 'Geen verschillen gevonden tussen de transacties',
        pageTitle: 'Selecteer de gegevens die je wilt behouden:',
        pleaseSelectAttendees: 'Selecteer deelnemers',
        // field comes straight after "een", so it must be a singular noun without its own article.
        // Attendees have a separate text above because they are plural.
        pleaseSelectError: ({field}) => `Selecteer een ${field}`,
        selectAllDetailsError: 'Selecteer alle gegevens voordat je doorgaat.',
    },
    listPage: {
        header: 'Uitgaven samenvoegen',
        noEligibleExpenseFound: 'Geen geschikte uitgaven gevonden',
        // The text carries its own tags for muted, centred display, so it should not be wrapped in
        // them again.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>Je hebt geen uitgaven die hiermee kunnen worden samengevoegd. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">Meer informatie</a> over geschikte uitgaven.</centered-text></muted-text>`,
        selectTransactionToMerge: ({reportName}) =>
            `Selecteer een <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">geschikte uitgave</a> om met <strong>${reportName}</strong> samen te voegen.`,
    },
    receiptPage: {
        header: 'Ontvangstbewijs selecteren',
        pageTitle: 'Selecteer het ontvangstbewijs dat je wilt behouden:',
    },
} satisfies TranslationTable['transactionMerge'];
