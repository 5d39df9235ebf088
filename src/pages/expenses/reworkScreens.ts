/*
 * Maps screen names to functions that import the page for each. Nothing is loaded by reading the
 * map; a page's module is fetched when its function is called. The keys come from SCREENS, so a
 * screen renamed there keeps its entry here, while a page file that moves needs its path changed.
 */
import SCREENS from '@src/constants/SCREENS';

const {MERGE_TRANSACTION, MONEY_REQUEST, TRANSACTION_DUPLICATE} = SCREENS;
/**
 * Shared by the seven duplicate screens that each settle one field, from merchant to reimbursable.
 * The page gets no argument from here that tells it which field is meant.
 */
const loadReviewField = () => import('./duplicates/ReviewFieldPage');

/** What is done with expenses that exist: they are split, merged, told from their duplicates and put on reports. */
export const reworkPages = {
    [MONEY_REQUEST.SPLIT_EXPENSE]: () => import('./split/SplitExpensePage'),
    [MONEY_REQUEST.SPLIT_EXPENSE_EDIT]: () => import('./split/SplitExpenseEditPage'),
    [SCREENS.SPLIT_DETAILS.ROOT]: () => import('./split/SplitBillDetailsPage'),
    [TRANSACTION_DUPLICATE.MERCHANT]: loadReviewField,
    [TRANSACTION_DUPLICATE.CATEGORY]: loadReviewField,
    [TRANSACTION_DUPLICATE.TAG]: loadReviewField,
    [TRANSACTION_DUPLICATE.DESCRIPTION]: loadReviewField,
    [TRANSACTION_DUPLICATE.TAX_CODE]: loadReviewField,
    [TRANSACTION_DUPLICATE.BILLABLE]: loadReviewField,
    [TRANSACTION_DUPLICATE.REIMBURSABLE]: loadReviewField,
    [TRANSACTION_DUPLICATE.CONFIRMATION]: () => import('./duplicates/ReviewConfirmationPage'),
    [MERGE_TRANSACTION.LIST_PAGE]: () => import('./merge/MergeTransactionsListPage'),
    [MERGE_TRANSACTION.RECEIPT_PAGE]: () => import('./merge/ReceiptReviewPage'),
    [MERGE_TRANSACTION.DETAILS_PAGE]: () => import('./merge/DetailsReviewPage'),
    [MERGE_TRANSACTION.CONFIRMATION_PAGE]: () => import('./merge/MergeConfirmationPage'),
    [SCREENS.ADD_UNREPORTED_EXPENSES_ROOT]: () => import('./unreported/AddUnreportedExpense'),
    [SCREENS.EDIT_REQUEST.REPORT_FIELD]: () => import('./report-fields/EditReportFieldPage'),
};
