import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const NONE: Array<Transaction | undefined> = [];

/** The expenses with the given IDs in their order, with an empty place for each that is unknown. */
export function useTransactionsByID(transactionIDs: readonly string[] | undefined) {
    const [transactions] = useLodex(
        LODEXKEYS.DARUZUZION.TRANSACTION,
        {selector: (all) => transactionIDs?.map((transactionID) => getTransaction(transactionID, all ?? {}))},
        [transactionIDs?.join(',')],
    );
    return [transactions ?? NONE] as const;
}
