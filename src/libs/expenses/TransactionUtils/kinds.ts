import CONST from '@src/constants/CONST';
import type {CardList} from '@src/types/lodex/cards/Card';
import type {IOURequestType, Transaction} from '@src/types/lodex/expenses/Transaction';

/** Which kind of expense a record is, and where it stands. */

const {RECEIPT_STATE, REQUEST_TYPE} = CONST.IOU;

export type MaybeTransaction = Transaction | null | undefined;

function hasDistanceCustomUnit(transaction: MaybeTransaction): boolean {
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

function isMapDistanceRequest(transaction: MaybeTransaction): boolean {
    return transaction?.iouRequestType
        ? transaction.iouRequestType === REQUEST_TYPE.DISTANCE_MAP
        : hasDistanceCustomUnit(transaction) && Object.keys(transaction?.comment?.waypoints ?? {}).length > 0;
}

/** A saved expense counts as a scan for as long as only its receipt knows the amount. */
export function isScanRequest(transaction: MaybeTransaction): boolean {
    return transaction?.iouRequestType
        ? transaction.iouRequestType === REQUEST_TYPE.SCAN
        : !!transaction?.receipt?.source && !transaction.amount && !transaction.comment?.customUnit?.name;
}

const REQUEST_TYPE_TESTS = [
    [REQUEST_TYPE.DISTANCE_MANUAL, isManualDistanceRequest],
    [REQUEST_TYPE.DISTANCE_MAP, isMapDistanceRequest],
    [REQUEST_TYPE.DISTANCE, isDistanceRequest],
    [REQUEST_TYPE.SCAN, isScanRequest],
    [REQUEST_TYPE.PER_DIEM, isPerDiemRequest],
] as const;

export function getRequestType(transaction: MaybeTransaction): IOURequestType {
    return REQUEST_TYPE_TESTS.find(([, test]) => test(transaction))?.[0] ?? REQUEST_TYPE.MANUAL;
}

/** How an expense was paid for, as the search tells them apart. @public */
export function getTransactionType(transaction: MaybeTransaction, cardList?: CardList) {
    const {CARD, CASH, DISTANCE, PER_DIEM} = CONST.SEARCH.TRANSACTION_TYPE;
    if (hasDistanceCustomUnit(transaction)) {
        return DISTANCE;
    }
    if (transaction?.comment?.customUnit?.name === CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL) {
        return PER_DIEM;
    }
    const isCashCard = !!transaction?.cardID && cardList?.[transaction.cardID]?.cardName === CONST.COMPANY_CARDS.CARD_NAME.CASH;
    return isCashCard || !transaction?.cardName || transaction.cardName.includes(CONST.EXPENSE.TYPE.CASH_CARD_NAME) ? CASH : CARD;
}

export function isTransactionPendingDelete(transaction: MaybeTransaction): boolean {
    return transaction?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

/** Whether the expense has a file of its own, not only a receipt that the service drew. */
export function hasReceiptSource(transaction: MaybeTransaction): boolean {
    return !!transaction?.receipt?.source;
}

export function hasEReceipt(transaction: MaybeTransaction): boolean {
    return !!transaction?.hasEReceipt;
}

function hasReservationList(transaction: MaybeTransaction): boolean {
    return !!transaction?.receipt?.reservationList?.length;
}

/** Whether all that a report holds is a booking for which no card has been charged yet: its price is settled when the trip ends. */
export function isPayAtEndBooking(transactions: readonly Transaction[]): boolean {
    const [only, ...others] = transactions;
    return others.length === 0 && hasReservationList(only) && !isCardTransaction(only);
}

export function hasReceipt(transaction: MaybeTransaction): boolean {
    return !!transaction?.receipt?.state || !!transaction?.receipt?.source || !!transaction?.hasEReceipt;
}

export function isReceiptBeingScanned(transaction: MaybeTransaction): boolean {
    const state = transaction?.receipt?.state;
    return state === RECEIPT_STATE.SCAN_READY || state === RECEIPT_STATE.SCANNING;
}

/** Whether the scan is all that the expense waits for: nobody has typed an amount meanwhile. */
export function isScanning(transaction: MaybeTransaction): boolean {
    return isReceiptBeingScanned(transaction) && !transaction?.modifiedAmount && !transaction?.amount;
}

export function didReceiptScanSucceed(transaction: MaybeTransaction): boolean {
    return transaction?.receipt?.state === RECEIPT_STATE.SCAN_COMPLETE;
}

/** Whether the route of a distance expense is still being looked up. */
export function isFetchingRoute(transaction: MaybeTransaction): boolean {
    return !!transaction?.pendingFields?.waypoints || !!transaction?.comment?.isLoading;
}

/** What is said in place of an amount that a scan or a route has yet to bring. */
export function getAmountPlaceholder(transaction: MaybeTransaction) {
    if (isScanning(transaction)) {
        return 'iou.receiptStatusTitle';
    }
    return isFetchingRoute(transaction) && !transaction?.modifiedAmount && !transaction?.amount ? 'iou.fieldPending' : undefined;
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
