/*
 * Finds an expense's file name, preferring the receipt's, even an empty one.
 */
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

export function getReceiptFilenameFromTransaction(transaction: Transaction | undefined): string | undefined {
    return transaction?.receipt?.filename ?? transaction?.filename;
}
