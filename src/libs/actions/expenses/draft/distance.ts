import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {roundToTwoDecimalPlaces} from '@src/libs/basics/NumberUtils';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getCurrency, getDistanceInMeters, getRateID, isDistanceRequest} from '@src/libs/expenses/TransactionUtils';
import {isPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {DistanceUnit} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {getTransactionKey} from '../TransactionDraftActions';
import {mergeDraft} from './mergeDraft';

/** A typed distance, in the unit that stands beside it. A draft's tax is worked out anew when it is sent. */
export function setMoneyRequestDistance(transactionID: string, quantity: number, isDraft = true, distanceUnit?: DistanceUnit) {
    const customUnit = {quantity, ...(distanceUnit && {distanceUnit})};
    void mergeDraft(transactionID, {comment: {customUnit}, ...(isDraft && {taxAmount: null})}, isDraft);
}

function getUnitOfRate(customUnitRateID: string, policy: Policy | undefined, currency: string): DistanceUnit | undefined {
    return customUnitRateID === CONST.CUSTOM_UNITS.FAKE_P2P_ID
        ? DistanceRequestUtils.getRateForP2P(currency).unit
        : DistanceRequestUtils.getRateByCustomUnitRateID({policy, customUnitRateID})?.unit;
}

/** The distance stays the same way, also where the new rate counts in another unit. */
export function changeDistanceRate(transactionID: string, customUnitRateID: string, policy: Policy | undefined, isDraft = true) {
    const transaction = Lodex.getCached(getTransactionKey(transactionID, isDraft));
    const oldUnit = transaction?.comment?.customUnit?.distanceUnit;
    const distanceUnit = getUnitOfRate(customUnitRateID, policy, getCurrency(transaction));
    const quantity =
        distanceUnit &&
        distanceUnit !== oldUnit &&
        roundToTwoDecimalPlaces(DistanceRequestUtils.convertDistanceUnit(getDistanceInMeters(transaction, oldUnit), distanceUnit));
    const customUnit = {
        customUnitRateID,
        ...(policy && {defaultP2PRate: null}),
        ...(distanceUnit && {distanceUnit}),
        ...(quantity ? {quantity} : {}),
    };
    void mergeDraft(transactionID, {comment: {customUnit}, ...(isDraft && {taxAmount: null})}, isDraft);
}

/** The rate that the user has chosen, which the next drive in that workspace begins with. */
export function setMoneyRequestDistanceRate(transactionID: string, customUnitRateID: string, policy: Policy | undefined, isDraft = true) {
    if (policy) {
        void Lodex.merge(LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES, {[policy.id]: customUnitRateID});
    }
    changeDistanceRate(transactionID, customUnitRateID, policy, isDraft);
}

/** A distance is paid at a rate of whoever pays it. A tracked drive keeps theirs, also where that is switched off by now. */
export function setRateForChat(transactionID: string, chat: Report | undefined) {
    const draft = Lodex.getCached(getTransactionKey(transactionID, true));
    const policy = getPolicy(chat?.policyID);
    const ownRate = DistanceRequestUtils.getRateByCustomUnitRateID({policy, customUnitRateID: getRateID(draft)});
    const isKept = !!draft?.linkedTrackedExpenseReportID && !!ownRate;
    if (!isDistanceRequest(draft) || isKept) {
        return;
    }
    const customUnitRateID = DistanceRequestUtils.getCustomUnitRateID({
        reportID: chat?.reportID,
        isPolicyExpenseChat: isPolicyExpenseChat(chat),
        policy,
        lastSelectedDistanceRates: Lodex.getCached(LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES),
    });
    changeDistanceRate(transactionID, customUnitRateID, policy);
}
