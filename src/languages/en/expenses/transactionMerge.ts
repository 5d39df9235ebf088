/*
 * Supplies the English wording for merging two expenses, grouped by the page that uses it. Most
 * entries are plain strings, while the functions fit in a field, a report name or the help link
 * from CONST.
 */
import CONST from '@src/constants/CONST';
import {withArticle} from '../shell/wording';

export const transactionMerge = {
    confirmationPage: {
        confirmButton: 'Merge expenses',
        header: 'Confirm details',
        pageTitle: "Confirm the details you're keeping. The details you don't keep will be deleted.",
    },
    detailsPage: {
        header: 'Select details',
        noDifferences: 'No differences found between the transactions',
        pageTitle: 'Select the details you want to keep:',
        pleaseSelectAttendees: 'Please select attendees',
        // Whatever withArticle returns for the field follows "Please select", so pass the field
        // name without an article.
        pleaseSelectError: ({field}: {field: string}) => `Please select ${withArticle(field)}`,
        selectAllDetailsError: 'Select all details before continuing.',
    },
    listPage: {
        header: 'Merge expenses',
        noEligibleExpenseFound: 'No eligible expenses found',
        // Takes no arguments but must still be called, and the help link is read from CONST at
        // that moment.
        noEligibleExpenseFoundSubtitle: () =>
            `<muted-text><centered-text>You don't have any expenses that can be merged with this one. <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">Learn more</a> about eligible expenses.</centered-text></muted-text>`,
        selectTransactionToMerge: ({reportName}: {reportName: string}) =>
            `Select an <a href="${CONST.HELP_DOC_LINKS.MERGE_EXPENSES}">eligible expense</a> to merge with <strong>${reportName}</strong>.`,
    },
    receiptPage: {
        header: 'Select receipt',
        pageTitle: 'Select the receipt you want to keep:',
    },
};
