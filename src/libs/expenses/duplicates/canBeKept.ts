import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getTransaction, isCardTransaction} from '@src/libs/expenses/TransactionUtils';
import type {MaybeTransaction} from '@src/libs/expenses/TransactionUtils';
import {canEditMoneyRequest, isFinishedReport} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getDuplicateIDs} from './getDuplicateIDs';

/** Whether somebody else decides on an expense by now, such as the next approver. What has been decided is in nobody's hands. */
function isOutOfHands(expense: MaybeTransaction): boolean {
    const entry = expense && !isFinishedReport(expense.reportID) && findExpenseEntry(expense);
    return !!entry && !canEditMoneyRequest(entry);
}

/**
 * Whether an expense may be the one that stays of its group. What a card has paid stays as the card's charge, not as somebody typed it, and
 * what has been approved or paid stays anyway: a copy that is kept beside it would be paid again. Without the others there is no choice, nor
 * where the user can change only some of them. Whoever has kept it before chooses again once another one has come to its group.
 */
export function canBeKept(transaction: MaybeTransaction): boolean {
    const violations = Lodex.getCached(`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transaction?.transactionID}`);
    const others = getDuplicateIDs(violations).flatMap((transactionID) => getTransaction(transactionID) ?? []);
    const staysAnyway = (other: Transaction) => isCardTransaction(other) || isFinishedReport(other.reportID);
    const hasChoice = others.length > 0 && ![transaction, ...others].some(isOutOfHands);
    return hasChoice && (isCardTransaction(transaction) || !others.some(staysAnyway));
}
