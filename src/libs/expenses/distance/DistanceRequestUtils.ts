import CONST from '@src/constants/CONST';
import {mileageRates} from '@src/constants/const/mileageRates';
import {roundToTwoDecimalPlaces} from '@src/libs/basics/NumberUtils';
import {getCurrencySymbol, getLocalizedCurrencySymbol, getSmallestStep} from '@src/libs/formats/CurrencyUtils';
import {withLocalDecimals} from '@src/libs/formats/withLocalDecimals';
import {translateLocal} from '@src/libs/formats/Localize';
import {isPolicyExpenseChat} from '@src/libs/reports/ReportUtils/kinds';
import {getParentReport, getReportOrDraftReport} from '@src/libs/reports/ReportUtils/store';
import {getDistanceRateCustomUnit} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {DistanceUnit} from '@src/types/lodex/expenses/Transaction';
import {getCurrency, getRateID, getStoredMerchant, isCustomUnitRateIDForP2P} from '../TransactionUtils/fields';
import type {MaybeTransaction} from '../TransactionUtils/kinds';

const {DISTANCE_UNIT_MILES, FAKE_P2P_ID, MILES_TO_KILOMETERS, RATE_DECIMALS} = CONST.CUSTOM_UNITS;
const METERS_PER_UNIT: Record<DistanceUnit, number> = {km: 1000, mi: MILES_TO_KILOMETERS * 1000};
const FALLBACK_RATE = {rate: CONST.CUSTOM_UNITS.MILEAGE_IRS_RATE * 100, unit: DISTANCE_UNIT_MILES} as const;

type MaybePolicy = Policy | null | undefined;

export interface MileageRate {
    customUnitRateID?: string;
    /** For one unit, in minor units; absent when the expense's rate no longer exists. */
    rate?: number;
    currency: string;
    unit: DistanceUnit;
    name?: string;
    enabled?: boolean;
}

const getPolicyUnit = (policy: MaybePolicy) => getDistanceRateCustomUnit(policy)?.attributes?.unit;

/** A workspace's rates by ID: those that members may choose, and the selected one even when it is switched off. */
function getMileageRates(policy: MaybePolicy, includeDisabledRates = false, selectedRateID?: string): Record<string, MileageRate> {
    const rates: Record<string, MileageRate> = {};
    for (const [customUnitRateID, {rate, currency, name, enabled, pendingAction}] of Object.entries(
        getDistanceRateCustomUnit(policy)?.rates ?? {},
    )) {
        const isOffered = enabled !== false && pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
        if (isOffered || includeDisabledRates || customUnitRateID === selectedRateID) {
            rates[customUnitRateID] = {
                customUnitRateID,
                rate,
                currency: currency ?? policy?.outputCurrency ?? CONST.CURRENCY.USD,
                unit: getPolicyUnit(policy) ?? DISTANCE_UNIT_MILES,
                name,
                enabled,
            };
        }
    }
    return rates;
}

function getDefaultMileageRate(policy: MaybePolicy): MileageRate | undefined {
    const rates = Object.values(getMileageRates(policy));
    return rates.find(({name}) => name === CONST.CUSTOM_UNITS.DEFAULT_RATE) ?? rates[0];
}

function getRateByCustomUnitRateID({
    policy,
    customUnitRateID,
}: {
    policy: MaybePolicy;
    customUnitRateID: string | undefined;
}): MileageRate | undefined {
    return customUnitRateID ? getMileageRates(policy, true)[customUnitRateID] : undefined;
}

/** The rate and the unit that a new workspace begins with. */
function getFirstRate(currency: string): Pick<MileageRate, 'unit'> & {rate: number} {
    return mileageRates[currency] ?? FALLBACK_RATE;
}

/** The rate between people outside a workspace. An expense keeps the one that it was made with. */
function getRateForP2P(currency: string, transaction?: MaybeTransaction): MileageRate & {rate: number} {
    const own = transaction?.comment?.customUnit;
    const standard = mileageRates[currency];
    if (own?.defaultP2PRate && getCurrency(transaction) === currency) {
        const unit = own.distanceUnit ?? (standard ?? FALLBACK_RATE).unit;
        return {customUnitRateID: FAKE_P2P_ID, rate: own.defaultP2PRate, unit, currency};
    }
    return standard
        ? {customUnitRateID: FAKE_P2P_ID, ...standard, currency}
        : {customUnitRateID: FAKE_P2P_ID, ...FALLBACK_RATE, currency: CONST.CURRENCY.USD};
}

interface RateQuery {
    transaction: MaybeTransaction;
    policy: MaybePolicy;
}

function findRate({transaction, policy}: RateQuery): MileageRate | undefined {
    if (isCustomUnitRateIDForP2P(transaction)) {
        return getRateForP2P(getCurrency(transaction), transaction);
    }
    const customUnitRateID = getRateID(transaction);
    return customUnitRateID ? getRateByCustomUnitRateID({policy, customUnitRateID}) : getDefaultMileageRate(policy);
}

/** The unit that the expense's rate counts in now. */
function getUpdatedDistanceUnit(query: RateQuery): DistanceUnit {
    return (
        findRate(query)?.unit ?? getPolicyUnit(query.policy) ?? query.transaction?.comment?.customUnit?.distanceUnit ?? DISTANCE_UNIT_MILES
    );
}

/** The rate of a distance expense. It keeps the unit that the expense was made in when its workspace changes to the other one. */
function getRate(query: RateQuery): MileageRate {
    const unit = query.transaction?.comment?.customUnit?.distanceUnit ?? getUpdatedDistanceUnit(query);
    return {currency: getCurrency(query.transaction), ...findRate(query), unit};
}

/**
 * The price that gave a drive its amount. Only the merchant still names it once its workspace has changed or deleted the rate; an older one
 * has commas in its thousands.
 */
function getOwnRate(transaction: MaybeTransaction): Pick<MileageRate, 'rate' | 'unit'> | undefined {
    const [, price = '', unit] = /([\d,]+(?:\.\d+)?) \/ (mi|km)$/.exec(getStoredMerchant(transaction)) ?? [];
    return unit ? {rate: Number((Number(price.replaceAll(',', '')) * 100).toFixed(2)), unit: unit as DistanceUnit} : undefined;
}

/** Whether a drive was priced as its rate is not now, such as before the last rise. */
function isPricedOtherwise(query: RateQuery): boolean {
    const [own, here] = [getOwnRate(query.transaction), findRate(query)];
    const isSamePrice = own?.rate === here?.rate && own?.unit === here?.unit && getCurrency(query.transaction) === here?.currency;
    return !!own && !isSamePrice;
}

/** Whether a drive has come from another workspace with a price that its rate does not have in this one. A copy has the rate IDs of its original. */
function isPricedElsewhere(query: RateQuery): boolean {
    const {policyID} = query.transaction?.comment?.customUnit ?? {};
    return !!policyID && policyID !== query.policy?.id && isPricedOtherwise(query);
}

/**
 * The price that a drive keeps while its way is corrected: that of its time, also where its rate was deleted or stayed behind in another
 * workspace. None where the workspace counts in another unit or currency by now, or never had this price.
 */
function getKeptRate(query: RateQuery) {
    const [own, here] = [getOwnRate(query.transaction), findRate(query)];
    const isSameMeasure = own?.unit === here?.unit && getCurrency(query.transaction) === here?.currency;
    return !here || (isSameMeasure && !isPricedElsewhere(query)) ? own : undefined;
}

/** By workspace ID. */
type LastRates = Record<string, string | undefined> | null;

/** The rate that the next drive in a workspace begins with: the one chosen last there, while it is offered. */
function getNextRateID(policy: Policy, lastSelectedDistanceRates?: LastRates): string | undefined {
    const lastRateID = lastSelectedDistanceRates?.[policy.id];
    return lastRateID && lastRateID in getMileageRates(policy) ? lastRateID : getDefaultMileageRate(policy)?.customUnitRateID;
}

interface RateIDQuery {
    reportID?: string;
    isPolicyExpenseChat?: boolean;
    policy: MaybePolicy;
    lastSelectedDistanceRates?: LastRates;
}

/** The rate that a new distance expense starts with in a chat. */
function getCustomUnitRateID({
    reportID,
    isPolicyExpenseChat: isKnownWorkspaceChat,
    policy,
    lastSelectedDistanceRates,
}: RateIDQuery): string {
    const report = getReportOrDraftReport(reportID);
    if (!policy || !(isKnownWorkspaceChat || isPolicyExpenseChat(report) || isPolicyExpenseChat(getParentReport(report)))) {
        return FAKE_P2P_ID;
    }
    return getNextRateID(policy, lastSelectedDistanceRates) ?? FAKE_P2P_ID;
}

function convertDistanceUnit(distanceInMeters: number, unit: DistanceUnit): number {
    return distanceInMeters / METERS_PER_UNIT[unit];
}

function convertToDistanceInMeters(distance: number, unit: DistanceUnit): number {
    return distance * METERS_PER_UNIT[unit];
}

/** The length of a route that was just found, or else the quantity that the expense has. */
function getDistanceInMeters(transaction: MaybeTransaction, unit?: DistanceUnit): number {
    const customUnit = transaction?.comment?.customUnit;
    const countedIn = customUnit?.distanceUnit ?? unit;
    return transaction?.routes?.route0?.distance || (countedIn ? convertToDistanceInMeters(customUnit?.quantity ?? 0, countedIn) : 0);
}

function getRoundedDistanceInUnits(distanceInMeters: number, unit: DistanceUnit): string {
    return roundToTwoDecimalPlaces(convertDistanceUnit(distanceInMeters, unit)).toFixed(CONST.DISTANCE_DECIMAL_PLACES);
}

/** In minor units, from the distance as it shows, so that the merchant text adds up. Yen and the like come out whole. */
function getDistanceRequestAmount(distanceInMeters: number, unit: DistanceUnit, rate: number, currency?: string): number {
    const step = getSmallestStep(currency);
    const hundredthsOfUnit = Math.round(Number(getRoundedDistanceInUnits(distanceInMeters, unit)) * 100);
    return Math.round((hundredthsOfUnit * rate) / 100 / step) * step;
}

/** "$0.70 / mi" or "CHF 0.70 / km", with more decimals only where the rate has them. */
function getRateText(unit: DistanceUnit, rate: number, currency: string): string {
    const symbol = getCurrencySymbol(currency) ?? getLocalizedCurrencySymbol(currency) ?? currency;
    const gap = /[^\p{S}\p{Z}]$/u.test(symbol) ? ' ' : '';
    const price = (rate / 100).toFixed(RATE_DECIMALS + 1).replace(/0{1,2}$/, '');
    return `${symbol}${gap}${price} / ${unit}`;
}

function getRateForDisplay(unit: DistanceUnit | undefined, rate: number | undefined, currency: string, translate = translateLocal): string {
    return rate === undefined || !unit ? translate('iou.fieldPending') : withLocalDecimals(getRateText(unit, rate, currency));
}

/** "12.50 miles" */
function getDistanceForDisplay(
    hasRoute: boolean,
    distanceInMeters: number,
    unit: DistanceUnit | undefined,
    translate = translateLocal,
): string {
    if (!hasRoute || !unit || !distanceInMeters) {
        return translate('iou.fieldPending');
    }
    const unitName = translate(unit === DISTANCE_UNIT_MILES ? 'common.miles' : 'common.kilometers');
    return `${withLocalDecimals(getRoundedDistanceInUnits(distanceInMeters, unit))} ${unitName}`;
}

/** "12.50 mi @ $0.70 / mi". */
// oxlint-disable-next-line eslint/max-params -- called like this by others
function getDistanceMerchant(
    hasRoute: boolean,
    distanceInMeters: number,
    unit: DistanceUnit | undefined,
    rate: number | undefined,
    currency: string,
    translate = translateLocal,
): string {
    if (!hasRoute || !distanceInMeters || !unit || rate === undefined) {
        return translate('iou.fieldPending');
    }
    const distance = `${getRoundedDistanceInUnits(distanceInMeters, unit)} ${unit}`;
    return `${distance} ${CONST.DISTANCE_MERCHANT_SEPARATOR} ${getRateText(unit, rate, currency)}`;
}

/** The part of a distance expense's amount on which tax can be reclaimed. Without an amount, it is that of what the rate gives now. */
function getTaxableAmount(policy: MaybePolicy, customUnitRateID: string, distanceInMeters: number, amount = 0): number {
    const {rate = 0, currency, attributes} = getDistanceRateCustomUnit(policy)?.rates[customUnitRateID] ?? {};
    const price = amount || getDistanceRequestAmount(distanceInMeters, getPolicyUnit(policy) ?? DISTANCE_UNIT_MILES, rate, currency);
    return Math.round(price * (attributes?.taxClaimablePercentage ?? 0));
}

export const DistanceRequestUtils = {
    convertDistanceUnit,
    convertToDistanceInMeters,
    getCustomUnitRateID,
    getNextRateID,
    getDefaultMileageRate,
    getDistanceForDisplay,
    getDistanceInMeters,
    getDistanceMerchant,
    getDistanceRequestAmount,
    getFirstRate,
    getKeptRate,
    getMileageRates,
    getOwnRate,
    getRate,
    getRateByCustomUnitRateID,
    getRateForDisplay,
    getRateForP2P,
    getRoundedDistanceInUnits,
    getTaxableAmount,
    getUpdatedDistanceUnit,
    isPricedElsewhere,
    isPricedOtherwise,
    withLocalDecimals,
};
