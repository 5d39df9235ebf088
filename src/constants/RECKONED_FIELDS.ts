import LODEXKEYS from './LODEXKEYS';

/**
 * Fields that a change works out from what it finds there. While it waits, what others add to them counts too, and what was refused counts
 * no more.
 */
export const RECKONED_FIELDS: ReadonlySet<string> = new Set([
    // Of reports
    'total',
    'unheldTotal',
    'nonReimbursableTotal',
    'unheldNonReimbursableTotal',
    'transactionCount',
    // Of workspaces
    'approvalRules',
    'expenseRules',
    'defaultExternalID',
    'foreignTaxDefault',
]);

/** The same for lists that are records of their own, by the beginnings of their keys. */
export const RECKONED_LISTS: readonly string[] = [LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS];
