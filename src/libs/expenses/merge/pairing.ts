import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    getCreated,
    getTransaction,
    hasRejectedViolation,
    isCardTransaction,
    isDistanceRequest,
    isExpenseSplit,
    isOnHold,
    isPendingCardTransaction,
    isPerDiemRequest,
    isScanning,
    isTransactionPendingDelete,
    isUnreported,
} from '@src/libs/expenses/TransactionUtils';
import type {Transactions} from '@src/libs/expenses/TransactionUtils';
import {getCurrentUserAccountID, getReport, isMoneyRequestReportEligibleForMerge} from '@src/libs/reports/ReportUtils';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {MergeTransaction} from '@src/types/lodex/expenses/MergeTransaction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** @public */
export const getMergeTargetTransaction = (draft: MergeTransaction | undefined) => getTransaction(draft?.targetTransactionID);
/** @public */
export const getMergeSourceTransaction = (draft: MergeTransaction | undefined) => getTransaction(draft?.sourceTransactionID);

/**
 * A card's charge must stay to match the statement, a part of a split to keep its sum, and what is on hold or rejected until that is
 * settled; otherwise the one the user began with stays.
 */
export function pickMergeTargetAndSource(starting: Transaction, selected: Transaction) {
    const isObjectedTo = (expense: Transaction) =>
        isOnHold(expense) ||
        hasRejectedViolation(Lodex.getCached(`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${expense.transactionID}`));
    const weigh = (expense: Transaction) =>
        4 * Number(isCardTransaction(expense)) + 2 * Number(isExpenseSplit(expense)) + Number(isObjectedTo(expense));
    const [targetTransaction, sourceTransaction] = weigh(selected) > weigh(starting) ? [selected, starting] : [starting, selected];
    return {targetTransaction, sourceTransaction};
}

/** The receipt of a drive is its route, which stays with the way that it shows. */
export function shouldChooseMergeReceipt(pair: ReadonlyArray<Transaction | undefined>): boolean {
    return pair.every((expense) => !!expense?.receipt?.source && !isDistanceRequest(expense));
}

const getOwnerID = (expense: Transaction) =>
    isUnreported(expense) ? getCurrentUserAccountID() : getReport(expense.reportID)?.ownerAccountID;

function canTakePart(expense: Transaction): boolean {
    const {reportID = ''} = expense;
    if (
        reportID === CONST.REPORT.SPLIT_REPORT_ID ||
        [isTransactionPendingDelete, isScanning, isPendingCardTransaction, isPerDiemRequest].some((test) => test(expense))
    ) {
        return false;
    }
    return isUnreported(expense) || isMoneyRequestReportEligibleForMerge(reportID, isPolicyAdmin(getPolicy(getReport(reportID)?.policyID)));
}

/** The expenses of the same person that can become one with the given one, newest first. */
export function getEligibleMergeExpenses(
    starting: Transaction,
    transactions: Transactions = Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {},
): Transaction[] {
    const fits = (other: Transaction | undefined): other is Transaction => {
        if (!other?.transactionID || other.transactionID === starting.transactionID || getOwnerID(other) !== getOwnerID(starting)) {
            return false;
        }
        const {sourceTransaction: source} = pickMergeTargetAndSource(starting, other);
        return canTakePart(other) && isDistanceRequest(other) === isDistanceRequest(starting) && !isCardTransaction(source);
    };
    const eligible = canTakePart(starting) ? Object.values(transactions).filter(fits) : [];
    return eligible.toSorted((one, other) => getCreated(other).localeCompare(getCreated(one)));
}
