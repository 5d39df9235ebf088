import CONST from '@src/constants/CONST';
import {getAmount, getCurrency} from '@src/libs/expenses/TransactionUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {splitShareAmount} from './splitShareAmount';

/** Who pays how much of a split bill. Shares that were not stored with it are even, and the payer's takes the rest. */
export function getBillShares(bill: Transaction, accountIDs: readonly number[], payerAccountID: number | null | undefined) {
    const splits = bill.comment?.splits ?? [];
    const total = getAmount(bill);
    if (splits.some(({amount}) => !!amount)) {
        return splits.map(({accountID = CONST.DEFAULT_NUMBER_ID, amount = 0}) => ({accountID, amount}));
    }
    return accountIDs.map((accountID) => ({
        accountID,
        amount: splitShareAmount(accountIDs.length - 1, total, getCurrency(bill), accountID === payerAccountID),
    }));
}
