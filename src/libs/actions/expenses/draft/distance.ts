import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DistanceRequestUtils} from '@src/libs/expenses/DistanceRequestUtils';
import {getDistanceInMeters} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getTransactionKey} from '../TransactionDraftActions';
import {mergeDraft} from './mergeDraft';

/** The rate of a distance, or the destination of a per diem. */
export function setCustomUnitRateID(transactionID: string, customUnitRateID: string | undefined) {
    void mergeDraft(transactionID, {comment: {customUnit: {customUnitRateID: customUnitRateID ?? null}}});
}

/** A typed distance, in the expense's unit. A draft's tax is worked out anew when it is sent. */
export function setMoneyRequestDistance(transactionID: string, quantity: number, isDraft = true) {
    void mergeDraft(transactionID, {comment: {customUnit: {quantity}}, ...(isDraft && {taxAmount: null})}, isDraft);
}

/** The distance stays the same way, also where the new rate counts in another unit. */
export function setMoneyRequestDistanceRate(transactionID: string, customUnitRateID: string, policy: Policy | undefined, isDraft = true) {
    if (policy) {
        void Lodex.merge(LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES, {[policy.id]: customUnitRateID});
    }
    const distanceUnit = DistanceRequestUtils.getRateByCustomUnitRateID({policy, customUnitRateID})?.unit;
    const transaction = Lodex.getCached(getTransactionKey(transactionID, isDraft));
    const oldUnit = transaction?.comment?.customUnit?.distanceUnit;
    const quantity =
        distanceUnit &&
        distanceUnit !== oldUnit &&
        DistanceRequestUtils.convertDistanceUnit(getDistanceInMeters(transaction, oldUnit), distanceUnit);
    const customUnit = {
        customUnitRateID,
        ...(policy && {defaultP2PRate: null}),
        ...(distanceUnit && {distanceUnit}),
        ...(quantity ? {quantity} : {}),
    };
    void mergeDraft(transactionID, {comment: {customUnit}, ...(isDraft && {taxAmount: null})}, isDraft);
}
