import CONST from '@src/constants/CONST';
import type {Transaction} from '@src/types/lodex/Transaction';

/** Which kind of expense a record is, and where it stands. */

const {RECEIPT_STATE, REQUEST_TYPE} = CONST.IOU;

export type MaybeTransaction = Transaction | null | undefined;

export function hasDistanceCustomUnit(transaction: MaybeTransaction): boolean {
    return transaction?.comment?.customUnit?.name === CONST.CUSTOM_UNITS.NAME_DISTANCE;
}

/** A draft knows how it was begun; a saved expense only what it counts. */
export function isDistanceRequest(transaction: MaybeTransaction): boolean {
    const requestType = transaction?.iouRequestType;
    return requestType ? requestType.startsWith(REQUEST_TYPE.DISTANCE) : hasDistanceCustomUnit(transaction);
}

export function isManualDistanceRequest(transaction: MaybeTransaction): boolean {
    if (transaction?.iouRequestType) {
        return transaction.iouRequestType === REQUEST_TYPE.DISTANCE_MANUAL;
    }
    return hasDistanceCustomUnit(transaction) && Object.keys(transaction?.comment?.waypoints ?? {}).length === 0;
}

export function isPerDiemRequest(transaction: MaybeTransaction): boolean {
    return transaction?.iouRequestType
        ? transaction.iouRequestType === REQUEST_TYPE.PER_DIEM
        : transaction?.comment?.customUnit?.name === CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL;
}

export function hasReceipt(transaction: MaybeTransaction): boolean {
    return !!transaction?.receipt?.state || !!transaction?.receipt?.source || !!transaction?.hasEReceipt;
}

export function isReceiptBeingScanned(transaction: MaybeTransaction): boolean {
    const state = transaction?.receipt?.state;
    return state === RECEIPT_STATE.SCAN_READY || state === RECEIPT_STATE.SCANNING;
}

const NO_MERCHANTS = new Set<string>(['', CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, CONST.TRANSACTION.DEFAULT_MERCHANT]);

/** Whether the scan of a receipt is over and left something out that an expense needs. */
export function hasMissingScanFields(transaction: MaybeTransaction): boolean {
    if (!transaction || !hasReceipt(transaction) || isReceiptBeingScanned(transaction) || isDistanceRequest(transaction)) {
        return false;
    }
    const hasFailed = transaction.receipt?.state === RECEIPT_STATE.SCAN_FAILED || transaction.receipt?.state === RECEIPT_STATE.OPEN;
    const hasNoAmount = !transaction.modifiedAmount && !transaction.amount;
    const hasNoDate = !transaction.modifiedCreated && !transaction.created;
    const hasNoMerchant = NO_MERCHANTS.has(transaction.modifiedMerchant || transaction.merchant);
    return hasFailed && (hasNoAmount || hasNoDate || hasNoMerchant);
}

/** Whether the route of a distance expense is still being looked up. */
export function isFetchingRoute(transaction: MaybeTransaction): boolean {
    return !!transaction?.pendingFields?.waypoints || !!transaction?.comment?.isLoading;
}

export function isOnHold(transaction: MaybeTransaction): boolean {
    return !!transaction?.comment?.hold;
}

/** Whether the expense came from a card. */
export function isCardTransaction(transaction: MaybeTransaction): boolean {
    return !!transaction?.managedCard || (!!transaction?.cardID && !transaction.cardName?.includes(CONST.EXPENSE.TYPE.CASH_CARD_NAME));
}

/** Whether the bank has not posted a card's charge yet. */
export function isPendingCardTransaction(transaction: MaybeTransaction): boolean {
    return isCardTransaction(transaction) && transaction?.status === CONST.TRANSACTION.STATUS.PENDING;
}

/** What the company's own card paid can't be changed. */
export function areAmountAndDateLocked(transaction: MaybeTransaction): boolean {
    return !!transaction?.managedCard;
}

/** Expenses of the test drive stand for nothing. */
export function isAlwaysDeletable(transaction: MaybeTransaction): boolean {
    return !!transaction?.comment?.isDemoTransaction;
}

/** The company answers for some cards' charges, which therefore can't be deleted. */
export function canDeleteCardTransactionByLiabilityType(transaction: MaybeTransaction): boolean {
    const isPaidByCompany = transaction?.comment?.liabilityType === CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT;
    return !isCardTransaction(transaction) || !isPaidByCompany;
}

export function hasTransactionErrors(transaction: MaybeTransaction): boolean {
    return Object.keys(transaction?.errors ?? {}).length > 0;
}

/** The expenses whose receipts a preview keeps showing beside a new one. */
export function getRecentReceiptTransactionIDs(createdByTransactionID: Record<string, string> = {}): string[] {
    const newestFirst = Object.entries(createdByTransactionID).sort(([, a], [, b]) => (a > b ? -1 : Number(a < b)));
    return newestFirst.slice(0, 2).map(([transactionID]) => transactionID);
}
