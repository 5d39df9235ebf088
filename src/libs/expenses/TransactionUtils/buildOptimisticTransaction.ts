/*
 * Assembles a whole transaction record from the fields given for an expense. The plain fields are
 * laid down first and explicit values over them, while the nested comment is built separately and
 * includes the custom unit of a distance or sub-rate expense. An existing transaction lends its
 * card fields and e-receipt flag and helps to settle the distance unit; amounts and texts must
 * come in `transactionParams`.
 */
import CONST from '@src/constants/CONST';
import {rand64} from '@src/libs/basics/NumberUtils';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getDBTime} from '@src/libs/formats/databaseTime';
import type {PendingAction, PendingFields} from '@src/types/lodex/OfflineFeedback';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {
    PlainFields,
    Receipt,
    SplitExpense,
    Transaction,
    TransactionComment,
    TransactionCustomUnit,
    TransactionParticipant,
} from '@src/types/lodex/expenses/Transaction';
import {isManualDistanceRequest} from './kinds';
import type {MaybeTransaction} from './kinds';
import {fillPlainFields} from './plainFields';

export interface TransactionParams extends Partial<PlainFields> {
    /** As it is stored: negative on an expense report. */
    amount: number;
    modifiedAmount?: number;
    currency: string;
    reportID: string | undefined;
    /** In the unit of the expense's rate. */
    distance?: number;
    created?: string;
    /** `name` is that of a picked file. */
    receipt?: Receipt & {name?: string};
    taxCode?: string;
    taxAmount?: number;
    pendingFields?: PendingFields | null;
    source?: string;
    filename?: string;
    customUnit?: TransactionCustomUnit;
    splitExpenses?: SplitExpense[];
    splitExpensesTotal?: number;
    participants?: TransactionParticipant[];
    pendingAction?: PendingAction | null;
}

/**
 * The two `existing` fields are independent: a transaction passed without `existingTransactionID`
 * still gets a new random ID.
 */
export interface BuildOptimisticTransactionParams {
    originalTransactionID?: string;
    existingTransactionID?: string;
    /** The draft, or the expense that moves. */
    existingTransaction?: MaybeTransaction;
    policy?: Policy | null;
    transactionParams: TransactionParams;
    isDemoTransactionParam?: boolean;
}

function buildCustomUnit({
    existingTransaction,
    policy,
    transactionParams,
}: BuildOptimisticTransactionParams): TransactionCustomUnit | undefined {
    const {pendingFields, customUnit, distance} = transactionParams;
    // Pending sub-rates take the caller's `customUnit` as it is, and win over pending waypoints
    // when both are present.
    if (pendingFields?.subRates) {
        return customUnit;
    }
    // Pending waypoints mark a drive with stops; a manual one is known by the existing transaction
    // instead. Anything else gets no unit here, even if `customUnit` was passed.
    if (!pendingFields?.waypoints && !isManualDistanceRequest(existingTransaction)) {
        return undefined;
    }
    return {distanceUnit: DistanceRequestUtils.getUpdatedDistanceUnit({transaction: existingTransaction, policy}), quantity: distance};
}

function buildComment(parameters: BuildOptimisticTransactionParams): TransactionComment {
    const {originalTransactionID, isDemoTransactionParam, transactionParams} = parameters;
    const {source, splitExpenses, splitExpensesTotal} = transactionParams;
    const customUnit = buildCustomUnit(parameters);
    // Absent values leave out their key instead of storing an empty one. An empty `splitExpenses`
    // list and a total of 0 are left out too.
    return {
        ...(isDemoTransactionParam && {isDemoTransaction: true}),
        ...(source && {source}),
        ...(originalTransactionID && {originalTransactionID}),
        ...(splitExpenses?.length && {splitExpenses}),
        ...(splitExpensesTotal && {splitExpensesTotal}),
        ...(customUnit && {customUnit}),
    };
}

/** A new expense as it shows until the service has confirmed it. */
export function buildOptimisticTransaction(parameters: BuildOptimisticTransactionParams): Transaction {
    const {existingTransactionID, existingTransaction, transactionParams: fields} = parameters;
    // The default replaces only undefined, so an explicit null for `pendingAction` stays null in
    // the result.
    const {receipt, pendingFields, pendingAction = CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD} = fields;
    // A picked file's name counts only with a receipt source: "a.jpg" without one gives an empty
    // string unless `filename` is set.
    const filename = (receipt?.source && receipt.name) || (fields.filename ?? '');
    // One timestamp serves `inserted` and a missing or empty `created`, so the two agree when no
    // date was given.
    const now = getDBTime();
    const {merchant, comment, attendees, ...others} = fillPlainFields(fields);
    // `others` comes first so that the explicit keys win over it. An empty merchant becomes the
    // partial placeholder, which isMerchantMissing still counts as missing, and a receipt without
    // a state starts as ready to scan.
    return {
        ...others,
        ...(pendingFields && Object.keys(pendingFields).length > 0 && {pendingFields}),
        transactionID: existingTransactionID ?? rand64(),
        amount: fields.amount,
        currency: fields.currency,
        reportID: fields.reportID,
        comment: {comment, attendees, ...buildComment(parameters)},
        merchant: merchant || CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        created: fields.created || now,
        pendingAction,
        ...(receipt?.source && {
            receipt: {
                source: receipt.source,
                filename: filename || receipt.filename,
                state: receipt.state ?? CONST.IOU.RECEIPT_STATE.SCAN_READY,
                isTestDriveReceipt: receipt.isTestDriveReceipt,
            },
        }),
        hasEReceipt: existingTransaction?.hasEReceipt,
        filename,
        taxCode: fields.taxCode ?? '',
        taxAmount: fields.taxAmount ?? 0,
        modifiedAmount: fields.modifiedAmount,
        inserted: now,
        participants: fields.participants,
        cardID: existingTransaction?.cardID,
        cardName: existingTransaction?.cardName,
        cardNumber: existingTransaction?.cardNumber,
    };
}
