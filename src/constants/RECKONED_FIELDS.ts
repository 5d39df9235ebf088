import LODEXKEYS from './LODEXKEYS';

/**
 * What follows from the expenses of a report. While changes wait it is worked out from those that show, so what a change itself says of it
 * counts only for a new report.
 */
export const REPORT_TOTALS = ['total', 'unheldTotal', 'nonReimbursableTotal', 'unheldNonReimbursableTotal', 'transactionCount'] as const;

/**
 * Fields of workspaces that a change works out from what it finds there. While it waits, what others add to them counts too, and what was
 * refused counts no more.
 */
export const RECKONED_FIELDS: ReadonlySet<string> = new Set(['approvalRules', 'expenseRules', 'defaultExternalID', 'foreignTaxDefault']);

/** The same for lists that are records of their own, by the beginnings of their keys. */
export const RECKONED_LISTS: readonly string[] = [LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS];
