/*
 * Turns what an expense flow collected into the transaction kept on the device and into the
 * parameters of the command that creates it. buildExpense has to run first, because
 * getExpenseParameters reads the distance, rate and waypoints from the finished transaction, while
 * the amount and the receipt still come from the fields as entered. The two amounts can therefore
 * differ: the transaction holds what toStoredAmount returns for the report, and the command sends
 * the entered number.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {buildOptimisticTransaction, getPlainFields, toPlainParameters} from '@src/libs/expenses/TransactionUtils';
import {getParsedComment} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ExpenseParameters} from '@src/types/commands/expenses';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ExpenseFields} from './types';

const {RECEIPT_STATE} = CONST.IOU;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Fields as the builders take them, from fields as a screen hands them over. */
export function withParsedComment<Fields extends Pick<ExpenseFields, 'comment'>>(fields: Fields): Fields {
    return {...fields, comment: getParsedComment(fields.comment ?? '')};
}

export const getFlowDraft = () => Lodex.getCached(`${LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT}${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}`);

/**
 * No receipt gives no state. A state that the receipt brings along wins; otherwise the amount
 * decides, so 1250 gives OPEN and 0 gives SCAN_READY.
 */
const getReceiptState = ({receipt, amount}: ExpenseFields) =>
    receipt && (receipt.state ?? (amount ? RECEIPT_STATE.OPEN : RECEIPT_STATE.SCAN_READY));

/**
 * Falls back to waypoints when validWaypoints is undefined. An empty object counts as no stops, so
 * a typed distance is not taken for a route.
 */
function getWaypoints({waypoints, validWaypoints = waypoints}: ExpenseFields) {
    return Object.keys(validWaypoints ?? {}).length > 0 ? validWaypoints : undefined;
}

/** How a distance or per diem is worked out; nothing for any other expense. */
function getMeasures(
    fields: ExpenseFields,
    policy: Policy | undefined,
    existing: Transaction | undefined,
): Partial<Transaction> | undefined {
    const type = CONST.TRANSACTION.TYPE.CUSTOM_UNIT;
    // Sub-rates mark a per diem and are checked first, so it returns before any distance is worked
    // out.
    if (fields.customUnit?.subRates) {
        return {
            comment: {type, customUnit: {...fields.customUnit, name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL}},
            pendingFields: {subRates: ADD},
        };
    }
    const waypoints = getWaypoints(fields);
    // A distance of 0 without stops ends here too.
    if (!waypoints && !fields.distance) {
        return undefined;
    }
    const known = fields.customUnit ?? existing?.comment?.customUnit;
    const customUnit = {
        ...known,
        name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
        customUnitRateID: fields.customUnitRateID ?? known?.customUnitRateID,
    };
    const {amount, currency, created} = fields;
    // The rate is looked up through a throwaway transaction that carries the chosen rate ID. Its
    // unit is the one that the quantity below is expressed in.
    const {unit} = DistanceRequestUtils.getRate({
        transaction: {transactionID: '', merchant: '', amount, currency, created, comment: {customUnit}},
        policy,
    });
    const meters = waypoints && existing?.routes?.route0?.distance;
    // A typed distance wins over the measured route, and that over the quantity known before. With
    // stops but no route yet, the old quantity stays, or none.
    const quantity = fields.distance || (meters ? Number(DistanceRequestUtils.getRoundedDistanceInUnits(meters, unit)) : known?.quantity);
    return {
        comment: {type, waypoints, customUnit: {...customUnit, quantity, distanceUnit: unit}},
        ...(waypoints && {routes: existing?.routes, pendingFields: {waypoints: ADD}}),
    };
}

interface BuildExpenseParams {
    reportID: string;
    /** None for an expense that is on no report. */
    report?: Report;
    policy?: Policy;
    /** The draft or the saved expense that the new record is made from. */
    existingTransaction?: Transaction;
    existingTransactionID?: string;
}

/** The record of a new expense. One that moves keeps what the flow does not ask for, such as its receipt. */
export function buildExpense(
    fields: ExpenseFields,
    {reportID, report, policy, existingTransaction, existingTransactionID}: BuildExpenseParams,
): Transaction {
    // These three are kept out of the plain fields because they are added in another shape: the
    // receipt just below, the other two through getMeasures.
    const {receipt: file, customUnit: _perDiem, distance: _distance, ...plain} = fields;
    const receipt = file && {
        source: file.source ?? file.uri,
        name: file.name,
        state: getReceiptState(fields),
        isTestDriveReceipt: file.isTestDriveReceipt,
    };
    const built = buildOptimisticTransaction({
        existingTransactionID,
        existingTransaction: existingTransactionID ? existingTransaction : undefined,
        originalTransactionID: fields.originalTransactionID,
        policy,
        isDemoTransactionParam: fields.isTestDrive,
        transactionParams: {
            ...plain,
            reportID,
            amount: toStoredAmount(fields.amount, report),
            taxAmount: toStoredAmount(fields.taxAmount ?? 0, report),
            receipt,
        },
    });
    const moved = existingTransactionID ? existingTransaction : undefined;
    // Takes the existing transaction even without an ID, so a draft can lend its route and custom
    // unit although nothing is moved.
    const measures = getMeasures(fields, policy, existingTransaction);
    const {customUnit, waypoints, type} = moved?.comment ?? {};
    // Later spreads win: a moved expense keeps its old receipt if the new record has none, and its
    // old custom unit unless new measures replace it.
    return {
        ...built,
        ...(!built.receipt && moved?.receipt && {receipt: moved.receipt, filename: moved.filename}),
        ...measures,
        comment: {...built.comment, ...(customUnit && {customUnit, waypoints, type}), ...measures?.comment},
    };
}

/** What every creating command says of its expense. */
export function getExpenseParameters(fields: ExpenseFields, transaction: Transaction): ExpenseParameters {
    const {amount, currency, created, taxCode, taxAmount, receipt, gpsPoint} = fields;
    const {customUnit, waypoints} = transaction.comment ?? {};
    const json = (value: unknown) => (value ? JSON.stringify(value) : undefined);
    // The plain parameters come first, so that the entered values below override them.
    return {
        ...toPlainParameters(getPlainFields(transaction)),
        transactionID: transaction.transactionID,
        amount,
        currency,
        created,
        taxCode,
        taxAmount,
        receipt,
        receiptFilename: receipt?.name,
        receiptState: getReceiptState(fields),
        receiptGpsPoints: json(gpsPoint),
        distance: customUnit?.quantity ?? undefined,
        distanceUnit: customUnit?.distanceUnit,
        waypoints: json(waypoints),
        customUnitID: customUnit?.customUnitID,
        customUnitRateID: customUnit?.customUnitRateID,
        subRates: json(customUnit?.subRates),
        startDateTime: customUnit?.attributes?.dates?.start,
        endDateTime: customUnit?.attributes?.dates?.end,
    };
}
