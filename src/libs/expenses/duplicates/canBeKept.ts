import {getTransaction, isCardTransaction} from '@src/libs/expenses/TransactionUtils';
import type {MaybeTransaction} from '@src/libs/expenses/TransactionUtils';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {getDuplicateIDs} from './getDuplicateIDs';

/** Whether an expense may be the one that stays of its group. What a card has paid stays as the card's charge, not as somebody typed it. */
export const canBeKept = (transaction: MaybeTransaction, violations: TransactionViolations | undefined): boolean =>
    isCardTransaction(transaction) ||
    !getDuplicateIDs(violations).some((transactionID) => isCardTransaction(getTransaction(transactionID)));
