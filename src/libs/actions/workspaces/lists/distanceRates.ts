/*
 * Switches distance rates on and off for a workspace, creates, edits and deletes rates, and sets
 * the unit's own settings. Each change goes out as a command together with the local data that
 * shows it at once. Rates lie in the workspace under the ID of their unit and then their own, and
 * changeUnit builds the outer part of that path. The setters for single fields come from
 * createRateSetter, and a deletion also flags the expenses that use the rates. The clear functions
 * take errors away at the same paths.
 */
import {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getPolicyData} from '@src/libs/expenses/TransactionViolationUtils';
import {dismissError, joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {goBackWhenEnableFeature} from '@src/libs/workspaces/featureNavigation';
import {getDistanceRateCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {WriteTaking} from '@src/types/commands';
import type {DistanceRates} from '@src/types/commands/workspaces';
import type {OfflineFeedback} from '@src/types/lodex/OfflineFeedback';
import type {CustomUnit, CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import type {LodexData} from '@src/types/lodex/Request';
import type {DistanceUnit} from '@src/types/lodex/expenses/Transaction';
import {changePolicy, forAll, GENERIC_ERROR, isUndecided, namesToSwitch, policyKey} from '../changePolicy';

/** What a workspace pays for a mile or a kilometre. */

const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {CUSTOM_UNIT_OUT_OF_POLICY} = CONST.VIOLATIONS;

type RateField = 'rate' | 'name' | 'enabled' | 'taxRateExternalID' | 'taxClaimablePercentage';

/**
 * The marks of pending changes and errors are the client's own state, so they are split off before
 * a rate is sent. The rest is a new object; the rate passed in stays as it was.
 */
const withoutMarks = <Record extends OfflineFeedback>({
    pendingAction: _action,
    pendingFields: _fields,
    errors: _errors,
    errorFields: _errorFields,
    ...rest
}: Record) => rest;

const changeUnit = (customUnitID: string, change: object) => ({customUnits: {[customUnitID]: change}});

/** Switching off leaves only the first rate that is in use enabled, so two switches never cancel out. */
export function enablePolicyDistanceRates(policyID: string, enabled: boolean): void {
    const command = WRITE_COMMANDS.ENABLE_POLICY_DISTANCE_RATES;
    const {customUnitID = '', rates = {}} = getDistanceRateCustomUnit(getPolicy(policyID)) ?? {};
    // With rates a (off), b (on) and c (on) this picks b. When none is on it falls back to the
    // first rate, and without rates it is undefined, which leaves the unit out of the change
    // below.
    const firstID = Object.keys(rates).find((id) => rates[id]?.enabled) ?? Object.keys(rates)[0];
    const names = namesToSwitch(enabled, {command, policyID, key: policyKey(policyID), path: ['customUnits', customUnitID, 'rates']});
    // The order of the spreads matters: the kept rate comes last and overrides the false that it
    // may have got from forAll. Switching off a, b and c with b kept gives false, true, false.
    // Switching on adds no exception.
    const change = {...forAll(names, {enabled}), ...(!enabled && firstID && {[firstID]: {enabled: true}})};
    changePolicy(
        command,
        {policyID, enabled},
        {areDistanceRatesEnabled: enabled, ...(firstID && changeUnit(customUnitID, {rates: change}))},
        {pendingFields: ['areDistanceRatesEnabled']},
    );
    if (enabled) {
        goBackWhenEnableFeature(policyID);
    }
}

/**
 * The caller picks customUnitRateID beforehand, since the rate is stored under it at once. The ADD
 * mark goes only into the local copy, not into the JSON that is sent.
 */
export function createPolicyDistanceRate(policyID: string, customUnitID: string, rate: CustomUnitRate): void {
    changePolicy(
        WRITE_COMMANDS.CREATE_POLICY_DISTANCE_RATE,
        {policyID, customUnitID, customUnitRate: JSON.stringify(rate)},
        changeUnit(customUnitID, {rates: {[rate.customUnitRateID]: {...rate, pendingAction: ADD}}}),
        {error: GENERIC_ERROR},
    );
}

/** Miles or kilometres. The rates keep their numbers. */
export function setPolicyDistanceRatesUnit(policyID: string, {customUnitID, name, attributes}: CustomUnit, unit: DistanceUnit): void {
    // The command gets all attributes with the new unit among them, while the local change holds
    // just the unit, so the other attributes stay as they are stored.
    changePolicy(
        WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_UNIT,
        {policyID, customUnit: JSON.stringify({customUnitID, name, attributes: {...attributes, unit}})},
        changeUnit(customUnitID, {attributes: {unit}, pendingFields: {attributes: UPDATE}}),
        {error: GENERIC_ERROR},
    );
}

/** Whether distance expenses carry tax. The command takes all attributes, but only this one changes: another admin may set the rest. */
export function enableDistanceRequestTax(
    policyID: string,
    customUnitName: string,
    customUnitID: string,
    attributes: NonNullable<CustomUnit['attributes']>,
): void {
    changePolicy(
        WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX,
        {policyID, customUnit: JSON.stringify({customUnitName, customUnitID, attributes})},
        changeUnit(customUnitID, {attributes: {taxEnabled: attributes.taxEnabled}, pendingFields: {taxEnabled: UPDATE}}),
        {error: GENERIC_ERROR},
    );
}

/** The lists for one field of several rates, which come with their new values. Rates that the unit doesn't have change nothing. */
function buildLodexDataForPolicyDistanceRateUpdates(
    policyID: string,
    unit: CustomUnit,
    rates: readonly CustomUnitRate[],
    field: RateField,
): LodexData {
    // The change mirrors where a field lies: a claimable part of 0.5 becomes {attributes:
    // {taxClaimablePercentage: 0.5}}, while a name stays on the rate itself. A missing tax value
    // turns into null, which clears the stored one; undefined would not say so.
    const getChange = (rate: CustomUnitRate) =>
        field === 'taxRateExternalID' || field === 'taxClaimablePercentage'
            ? {attributes: {[field]: rate.attributes?.[field] ?? null}}
            : {[field]: rate[field]};
    // Without this filter, merging a rate that the unit doesn't have would create a stub with one
    // field and a pending mark. The command still carries every rate it was given.
    const known = rates.filter(({customUnitRateID}) => !!unit.rates[customUnitRateID]);
    const changes = Object.fromEntries(
        known.map((rate) => [rate.customUnitRateID, {...getChange(rate), pendingFields: {[field]: UPDATE}}]),
    );
    return optimisticMerge(policyKey(policyID), changeUnit(unit.customUnitID, {rates: changes}), {error: GENERIC_ERROR});
}

const createRateSetter =
    (command: WriteTaking<DistanceRates>, field: RateField) =>
    (policyID: string, unit: CustomUnit, rates: readonly CustomUnitRate[]): void => {
        void write(
            command,
            {policyID, customUnitID: unit.customUnitID, customUnitRateArray: JSON.stringify(rates.map(withoutMarks))},
            buildLodexDataForPolicyDistanceRateUpdates(policyID, unit, rates, field),
        );
    };

export const updatePolicyDistanceRateValue = createRateSetter(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE, 'rate');
export const updatePolicyDistanceRateName = createRateSetter(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME, 'name');
export const updateDistanceTaxRate = createRateSetter(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE, 'taxRateExternalID');
/** The part is a fraction of the rate, from 0 to 1. */
export const updateDistanceTaxClaimableValue = createRateSetter(
    WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE,
    'taxClaimablePercentage',
);
export const setPolicyDistanceRatesEnabled = createRateSetter(WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED, 'enabled');

/** Expenses that nobody has approved yet break the rules when their rate goes. */
function flagExpensesWithRates(policyID: string, rateIDs: readonly string[]): LodexData[] {
    const {reports, transactionsAndViolations} = getPolicyData(policyID);
    return reports.filter(isUndecided).flatMap(({reportID}) => {
        const {transactions = {}, violations = {}} = transactionsAndViolations[reportID] ?? {};
        return Object.values(transactions).flatMap(({transactionID, comment}) => {
            const key = `${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}` as const;
            const before = violations[key];
            // An expense is skipped when it uses none of the rates, or when it already has this
            // violation, which would otherwise be listed twice.
            if (
                !rateIDs.includes(comment?.customUnit?.customUnitRateID ?? '') ||
                before?.some(({name}) => name === CUSTOM_UNIT_OUT_OF_POLICY)
            ) {
                return [];
            }
            const violation = {type: CONST.VIOLATION_TYPES.VIOLATION, name: CUSTOM_UNIT_OUT_OF_POLICY, showInReview: true};
            // The update holds the full new list, so the old violations are repeated in it. With
            // [A] before, the expense shows A and the new violation, and a failure restores [A];
            // with nothing before, a failure restores null.
            return {optimisticData: [setUpdate(key, [...(before ?? []), violation])], failureData: [setUpdate(key, before ?? null)]};
        });
    });
}

export function deletePolicyDistanceRates(policyID: string, customUnitID: string, rateIDs: readonly string[]): void {
    // The local change only disables and marks the rates; it doesn't take them out of the unit.
    // The violations travel with the same command, so a failure takes them back too. The IDs are
    // sent as one string, such as a,b for two rates.
    const change = changeUnit(customUnitID, {rates: forAll(rateIDs, {enabled: false, pendingAction: DELETE})});
    void write(
        WRITE_COMMANDS.DELETE_POLICY_DISTANCE_RATES,
        {policyID, customUnitID, customUnitRateID: rateIDs.join()},
        joinUpdates(optimisticMerge(policyKey(policyID), change, {error: GENERIC_ERROR}), ...flagExpensesWithRates(policyID, rateIDs)),
    );
}

/** Puts away the error of a deletion, or of a creation together with its rate. */
export const clearDistanceRateError = (policyID: string, customUnitID: string, rateID: string): void =>
    dismissError(policyKey(policyID), {path: ['customUnits', customUnitID, 'rates', rateID]});

export const clearPolicyDistanceRateErrorFields = (
    policyID: string,
    customUnitID: string,
    rateID: string,
    fields: readonly string[],
): void => dismissError(policyKey(policyID), {path: ['customUnits', customUnitID, 'rates', rateID], fields});

/** Puts away errors of the unit's own settings. */
export const clearPolicyDistanceRatesErrorFields = (policyID: string, customUnitID: string, fields: readonly string[]): void =>
    dismissError(policyKey(policyID), {path: ['customUnits', customUnitID], fields});
