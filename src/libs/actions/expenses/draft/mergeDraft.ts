import Lodex from '@lodex';
import type {ChangeOf} from '@lodex';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getTransactionKey} from '../TransactionDraftActions';

/** Changes a draft, or this client's copy of a saved expense. */
export function mergeDraft(transactionID: string | undefined, change: ChangeOf<Transaction>, isDraft = true): Promise<void> {
    return transactionID ? Lodex.merge(getTransactionKey(transactionID, isDraft), change) : Promise.resolve();
}
