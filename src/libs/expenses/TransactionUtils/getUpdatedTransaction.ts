import CONST from '@src/constants/CONST';
import {roundToTwoDecimalPlaces} from '@src/libs/basics/NumberUtils';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import type {MileageRate} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {EXPENSE_REPORT, toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PlainFields, Routes, Transaction, WaypointCollection} from '@src/types/lodex/expenses/Transaction';
import {getCurrency, getRateID} from './fields';
import {isFetchingRoute, isReceiptBeingScanned} from './kinds';
import {withPlainFields} from './plainFields';
import {calculateTaxAmount, getCategoryTaxCodeAndAmount, getTaxOfAmount, getTaxValue, isTaxTracked} from './tax';

/** New values as people read them: amounts have the sign that shows, a distance is in the expense's unit. */
export interface TransactionChanges extends Partial<PlainFields> {
    created?: string;
    amount?: number;
    oldAmount?: number;
    currency?: string;
    oldCurrency?: string;
    taxCode?: string;
    taxAmount?: number;
    customUnitRateID?: string;
    distance?: number;
    waypoints?: WaypointCollection;
    routes?: Routes;
}

/** The fields that wait for the service after an edit; a new distance also changes what is worked out from it. */
function getChangedFields(changes: TransactionChanges): string[] {
    return [...Object.keys(changes), ...('distance' in changes ? ['quantity', 'amount', 'merchant'] : [])];
}

export function getClearedPendingFields(changes: TransactionChanges): Record<string, null> {
    return Object.fromEntries(getChangedFields(changes).map((field) => [field, null]));
}

/** An edited amount of nothing reads as no edit, so the first amount has to go too. */
const withAmount = (stored: number) => (stored === 0 ? {amount: 0, modifiedAmount: 0} : {modifiedAmount: stored});

/** The expense with its way or rate changed, and amount, tax and merchant worked out anew. */
function withDistance(
    old: Transaction,
    changes: TransactionChanges,
    policy: Policy | null | undefined,
    toStored: (shown: number) => number,
): Transaction {
    const {waypoints, routes, distance, customUnitRateID} = changes;
    const oldUnit = DistanceRequestUtils.getRate({transaction: old, policy}).unit;
    const customUnit = {...old.comment?.customUnit, ...(customUnitRateID && {customUnitRateID, defaultP2PRate: null})};
    const updated: Transaction = {
        ...old,
        comment: {...old.comment, customUnit, ...(waypoints && {waypoints})},
        ...(waypoints && {modifiedWaypoints: waypoints, isLoading: true}),
        ...(routes && {routes}),
    };
    const query = {transaction: updated, policy};
    // The workspace may count in another unit by now. Only a newly chosen rate brings its price of today.
    const {rate, currency, unit}: MileageRate = {
        ...DistanceRequestUtils.getRate(query),
        unit: DistanceRequestUtils.getUpdatedDistanceUnit(query),
        ...(!customUnitRateID && DistanceRequestUtils.getKeptRate({transaction: old, policy})),
    };

    let meters = waypoints ? (routes?.route0?.distance ?? 0) : DistanceRequestUtils.getDistanceInMeters(old, oldUnit);
    if (distance !== undefined) {
        meters = DistanceRequestUtils.convertToDistanceInMeters(distance, oldUnit);
    }
    customUnit.distanceUnit = unit;
    customUnit.quantity = meters ? roundToTwoDecimalPlaces(DistanceRequestUtils.convertDistanceUnit(meters, unit)) : null;
    if (!meters && (waypoints || isFetchingRoute(old))) {
        return {...updated, ...withAmount(0), modifiedMerchant: translateLocal('iou.fieldPending')};
    }
    // Only the service knows what the drive comes to.
    if (rate === undefined) {
        return updated;
    }
    const price = DistanceRequestUtils.getDistanceRequestAmount(meters, unit, rate, currency);
    const stored = toStored(price);
    const rateID = getRateID(updated) ?? '';
    const percentage = old.taxCode && getTaxValue(policy, old, old.taxCode);
    const taxable = DistanceRequestUtils.getTaxableAmount(policy, rateID, meters, price);
    // Which part of the drive counts for tax, only its rate says
    const hasRate = !!DistanceRequestUtils.getRateByCustomUnitRateID({policy, customUnitRateID: rateID});
    return {
        ...updated,
        ...withAmount(stored),
        taxAmount:
            percentage && hasRate
                ? toStored(convertToBackendAmount(calculateTaxAmount(percentage, taxable, currency)))
                : getTaxOfAmount(old, stored, currency),
        modifiedMerchant: DistanceRequestUtils.getDistanceMerchant(true, meters, unit, rate, currency),
        modifiedCurrency: currency,
    };
}

interface GetUpdatedTransactionParams {
    transaction: Transaction;
    transactionChanges: TransactionChanges;
    isFromExpenseReport: boolean;
    /** Typing the amount that a scan would have filled in ends the scan, unless this is false. */
    shouldUpdateReceiptState?: boolean;
    policy?: Policy | null;
}

/** A copy of an expense with an edit applied, and its changed fields marked as pending. */
export function getUpdatedTransaction({
    transaction,
    transactionChanges: changes,
    isFromExpenseReport,
    shouldUpdateReceiptState = true,
    policy,
}: GetUpdatedTransactionParams): Transaction {
    const toStored = (shown: number) => toStoredAmount(shown, isFromExpenseReport && EXPENSE_REPORT);
    const {amount, category, created, currency} = changes;
    let updated: Transaction = {
        ...withPlainFields(transaction, changes),
        ...(created !== undefined && {modifiedCreated: created}),
        ...(amount !== undefined && withAmount(toStored(amount))),
        ...(currency !== undefined && {modifiedCurrency: currency || getCurrency(transaction)}),
    };
    const hasNewDistance = !!changes.waypoints || !!changes.customUnitRateID || changes.distance !== undefined;
    if (hasNewDistance) {
        updated = withDistance(updated, changes, policy, toStored);
    }

    const {categoryTaxCode, categoryTaxAmount} =
        category === undefined || !isTaxTracked(policy, updated)
            ? {}
            : getCategoryTaxCodeAndAmount(category, updated, policy, isFromExpenseReport);
    const taxCode = changes.taxCode ?? categoryTaxCode;
    const endsScan = hasNewDistance || amount !== undefined || currency !== undefined;
    // At the same rate a tax that somebody has corrected stays
    const hasNewTax = endsScan || categoryTaxCode !== transaction.taxCode;
    const taxAmount = changes.taxAmount ?? (hasNewTax ? categoryTaxAmount : undefined);
    const pendingFields = getChangedFields(changes).map((field) => [field, CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE] as const);
    return {
        ...updated,
        ...(taxCode !== undefined && {taxCode}),
        ...(taxAmount !== undefined && {taxAmount: toStored(taxAmount)}),
        ...(shouldUpdateReceiptState &&
            endsScan &&
            isReceiptBeingScanned(transaction) && {receipt: {...transaction.receipt, state: CONST.IOU.RECEIPT_STATE.OPEN}}),
        pendingFields: {...transaction.pendingFields, ...Object.fromEntries(pendingFields)},
    };
}
