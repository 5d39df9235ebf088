import type {TransactionRow} from '@src/libs/search/SearchUIUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** A stored expense, or a row of a search with what it brought along. */
export type ExpenseItem = Transaction &
    Partial<Pick<TransactionRow, 'report' | 'reportAction' | 'from' | 'to' | 'formattedTotal' | 'isFromOneTransactionReport'>>;
