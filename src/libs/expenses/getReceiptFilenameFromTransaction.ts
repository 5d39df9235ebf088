/*
 * Reads the receipt's own file name before the one on the expense.
 */
import type {Transaction} from '@src/types/lodex/Transaction';

export function getReceiptFilenameFromTransaction(transaction: Transaction | undefined): string | undefined {
    return transaction?.receipt?.filename ?? transaction?.filename;
}
