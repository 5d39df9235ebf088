import CONST from '@src/constants/CONST';
import type {ExpenseParameters} from '@src/types/commands/expenses';
import type {Receipt, SubRate, Transaction} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../../access';
import {isKnownCurrency, policyOf, roundIn} from '../../../books';
import {timeNow} from '../../../store/clock';
import type {Call} from '../../../Command';
import {listOf, textOf} from '../../../store/records';
import {findRoute, readWaypoints, rememberWaypoints} from '../../../routes';
import {readPlainFields} from '../plainFields';
import {measureDistance, taxOfDrive} from './measureDistance';

/** A command that describes an expense. */
export type ExpenseCall = Call<keyof ExpenseParameters>;

const {RECEIPT_STATE} = CONST.IOU;
const LARGEST_AMOUNT = 10 ** CONST.IOU.DISTANCE_REQUEST_AMOUNT_MAX_LENGTH;

export function amountIn(value: unknown): number {
    const amount = Number(value || 0);
    return Number.isInteger(amount) && Math.abs(amount) < LARGEST_AMOUNT ? amount : refuse('Not an amount');
}

export function readDay(text: string): string {
    const day = (text || timeNow()).slice(0, 10);
    return /^\d{4}-\d\d-\d\d$/.test(day) && !Number.isNaN(Date.parse(day)) ? day : refuse('Not a date');
}

/** Only the service says that a scan is over. */
export function readReceipt(
    {service, file, text}: Call<'receipt' | 'receiptFilename'>,
    sentState = '',
): {receipt: Receipt; filename: string} | undefined {
    const sent = file('receipt');
    if (!sent) {
        return undefined;
    }
    const state = sentState === RECEIPT_STATE.SCAN_READY ? RECEIPT_STATE.SCAN_READY : RECEIPT_STATE.OPEN;
    const filename = text('receiptFilename') || sent.name;
    return {
        receipt: {source: service.files.add({...sent, name: filename}, {isPrivate: true}), filename, state, receiptID: Date.now()},
        filename,
    };
}

/** A per diem is worth what the workspace's own rates say, whatever the client has worked out, for as long as there are any. */
function pricePerDiem({service, text, json}: ExpenseCall, policyID: string | undefined): Partial<Transaction> {
    const [customUnitID, customUnitRateID, start, end] = [
        text('customUnitID'),
        text('customUnitRateID'),
        text('startDateTime'),
        text('endDateTime'),
    ];
    const unit = policyOf(service.world, policyID)?.customUnits?.[customUnitID];
    const destination = unit?.rates[customUnitRateID];
    if (unit?.name !== CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL || destination?.enabled === false || readDay(end) < readDay(start)) {
        refuse('No such per diem');
    }
    const currency = destination?.currency ?? text('currency');
    const subRates = listOf(json('subRates')).map((sent): SubRate => {
        const quantity = Number(sent.quantity);
        // Somebody may have deleted the rate, or the whole destination, while it was chosen offline
        const {id, name, rate} = destination?.subRates?.find((known) => known.id === sent.id) ?? {
            id: textOf(sent.id),
            name: textOf(sent.name),
            rate: amountIn(sent.rate),
        };
        return Number.isInteger(quantity) && quantity > 0 ? {id, name, rate, quantity} : refuse('No such per diem');
    });
    const customUnit = {
        name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL,
        customUnitID,
        customUnitRateID,
        subRates,
        attributes: {dates: {start, end}},
    };
    return {
        amount: amountIn(subRates.reduce((sum, {rate, quantity}) => sum + roundIn(currency, rate) * quantity, 0)),
        currency,
        comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit},
    };
}

function readMeasures(call: ExpenseCall, typed: Transaction, policyID: string | undefined): Partial<Transaction> {
    const {text} = call;
    if (text('subRates')) {
        return pricePerDiem(call, policyID);
    }
    if (!text('distance') && !text('waypoints')) {
        return {};
    }
    const waypoints = text('waypoints') ? readWaypoints(call) : undefined;
    const route0 = waypoints && findRoute(waypoints);
    if (waypoints) {
        rememberWaypoints(call, waypoints);
    }
    return measureDistance(call.service.world, {
        // A tracked drive counts by the rate of a workspace without being filed in it.
        policyIDs: policyID ? [policyID] : call.service.world.homesOf(call.accountID, 'policy_'),
        rateID: text('customUnitRateID'),
        currency: text('currency'),
        unit: text('distanceUnit'),
        distance: Number(text('distance')),
        waypoints,
        route0,
        isLost: waypoints && !route0,
        // Somebody may have deleted the rate while it was chosen offline
        expense: {...typed, comment: {customUnit: {policyID, customUnitRateID: text('customUnitRateID')}}},
    });
}

/** The fields that people type, with amounts as they see them. */
export function readTypedFields(call: ExpenseCall): Transaction {
    const {text} = call;
    const transactionID = /^\w+$/.test(text('transactionID')) ? text('transactionID') : refuse('Not an ID');
    const {merchant, comment, attendees, ...coding} = readPlainFields(call);
    return {
        ...coding,
        transactionID,
        amount: amountIn(text('amount')),
        currency: isKnownCurrency(text('currency')) ? text('currency') : refuse('Not a currency'),
        created: readDay(text('created')),
        inserted: timeNow(),
        merchant,
        comment: {comment, attendees},
        taxCode: text('taxCode'),
        taxAmount: amountIn(text('taxAmount')),
    };
}

/** The expense that a command describes, for the workspace that it is filed in, if any. */
export function readExpense(call: ExpenseCall, policyID?: string): Transaction {
    const typed = readTypedFields(call);
    const measures = readMeasures(call, typed, policyID);
    // A client that had no route, or the rate of before, has worked out the tax of another amount
    const isRepriced = measures.amount !== undefined && measures.amount !== typed.amount;
    const tax = isRepriced ? taxOfDrive(call.service.world, policyID, typed.taxCode, measures) : undefined;
    const expense = {
        ...typed,
        ...measures,
        ...(tax !== undefined && {taxAmount: tax}),
        comment: {...typed.comment, ...measures.comment},
        ...readReceipt(call, call.text('receiptState')),
    };
    return expense.amount || expense.receipt || expense.errorFields ? expense : refuse('An expense needs an amount or a receipt');
}
