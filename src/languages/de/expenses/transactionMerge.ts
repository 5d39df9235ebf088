/*
 * Provides the German texts for merging two expenses, from picking the second expense through
 * choosing a receipt and details to the final confirmation. Entries with a help link are functions
 * that read the address from CONST when called.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Ausgaben zusammenführen',
        header: 'Details bestätigen',
        pageTitle: 'Bestätige die Details, die du behältst. Alle anderen Details werden gelöscht.',
    },
    detailsPage: {
        header: 'Details auswählen',
        noDifferences: 'Keine Unterschiede zwischen den Transaktionen gefunden',
        pageTitle: 'Wähle die Details, die du behalten möchtest:',
        pleaseSelectAttendees: 'Bitte wähle Teilnehmer aus',
        // The "ein(e)" covers masculine, feminine and neuter field names, since only the name
        // itself is passed in.
        pleaseSelectError: ({field}) => `Bitte wähle ein(e) ${field}`,
        selectAllDetailsError: 'Wähle alle Details aus, bevor du fortfährst.',
    },
    listPage: {
        header: 'Ausgaben zusammenführen',
        noEligibleExpenseFound: 'Keine geeigneten Ausgaben gefunden',
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>Du hast keine Ausgaben, die mit dieser zusammengeführt werden können. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">Erfahre mehr</a> über geeignete Ausgaben.</centered-text></muted-text>`,
        // Here reportName is the text shown in bold as the merge partner, while the link explains
        // which expenses are eligible.
        selectTransactionToMerge: ({reportName}) =>
            `Wähle eine <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">geeignete Ausgabe</a> zum Zusammenführen mit <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: 'Beleg auswählen',
        pageTitle: 'Wähle den Beleg, den du behalten möchtest:',
    },
} satisfies TranslationTable['transactionMerge'];
