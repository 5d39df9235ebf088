import type {PlainFields, Receipt, Transaction} from './Transaction';

/** Two expenses on their way to become one, with the values chosen so far. */
export interface MergeTransaction extends Partial<Omit<Transaction, 'receipt' | 'comment'> & PlainFields> {
    /** The expense that stays, and the one that goes into it. */
    targetTransactionID?: string;
    sourceTransactionID?: string;
    receipt?: Receipt | null;
}
