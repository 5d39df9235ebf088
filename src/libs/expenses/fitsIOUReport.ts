import {getAmount, isCardTransaction, isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** Between two people one can only ask for money that one has spent, and a per diem needs a workspace. */
export const fitsIOUReport = (tracked: Transaction) =>
    getAmount(tracked, false, false, true) > 0 && !isPerDiemRequest(tracked) && !isCardTransaction(tracked);
