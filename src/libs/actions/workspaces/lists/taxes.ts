/*
 * Tax rates are part of the workspace itself, under taxRates.taxes by code, so the patches here go
 * to policyKey. The name of the tax and the two defaults are set by functions from createSetter,
 * and edits of a rate's own fields share buildRateChange. A code is also what the defaults and the
 * distance rates refer to. That is why deleting a rate or changing its code joins further merges,
 * some from buildDistanceChange, into the same write.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import {dismissError, joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getDistanceRateCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getTaxValueWithPercentage} from '@src/libs/workspaces/TaxUtils';
import type {TaxRate} from '@src/types/lodex/workspaces/Policy';
import type {LodexData} from '@src/types/lodex/Request';
import {addFormerKey, buildMove, changePolicy, createSetter, dismissRefused, forAll, GENERIC_ERROR, policyKey} from '../changePolicy';

/** The tax rates of a workspace, by their codes. */

const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const FAILURE = 'workspace.taxes.error.updateFailureMessage';
/**
 * This goes to the log, not to the user.
 */
const NO_RATES = 'Policy or tax rates not found';

/**
 * The three setters below store their value directly under taxRates, next to the table of rates.
 */
const path = ['taxRates'];

/**
 * parameter is the name the value is sent under, field the one it is stored under: this value goes
 * out as customTaxName and is kept as taxRates.name.
 */
export const setPolicyCustomTaxName = createSetter<string>({
    command: WRITE_COMMANDS.SET_POLICY_CUSTOM_TAX_NAME,
    parameter: 'customTaxName',
    path,
    field: 'name',
});
/**
 * Both defaults hold the code of a rate and are sent as taxCode, so only the command and the field
 * tell them apart. setPolicyTaxCode rewrites these same two fields when a code changes.
 */
export const setWorkspaceCurrencyDefault = createSetter<string>({
    command: WRITE_COMMANDS.SET_POLICY_TAXES_CURRENCY_DEFAULT,
    parameter: 'taxCode',
    path,
    field: 'defaultExternalID',
});
export const setForeignCurrencyDefault = createSetter<string>({
    command: WRITE_COMMANDS.SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT,
    parameter: 'taxCode',
    path,
    field: 'foreignTaxDefault',
});

/** The value comes with its percent sign. */
export function createPolicyTax(policyID: string, {name, value, code}: Pick<TaxRate, 'name' | 'value' | 'code'>): void {
    // The code becomes the key in the table, and a missing one would turn into the key
    // "undefined".
    if (!code) {
        Log.warn(NO_RATES);
        return;
    }
    // The service is told enabled: true, while the stored rate has no isDisabled.
    changePolicy(
        WRITE_COMMANDS.CREATE_POLICY_TAX,
        {policyID, taxFields: JSON.stringify({name, value, enabled: true, taxCode: code})},
        {taxRates: {taxes: {[code]: {name, value, code, errors: null, pendingAction: ADD}}}},
        {error: 'workspace.taxes.error.createFailureMessage'},
    );
}

/** The row of a rate shows as pending with its field, but only the field gets the error. */
function buildRateChange(policyID: string, codes: readonly string[], fields: Partial<TaxRate>): LodexData {
    // Every changed field is marked by its name: {value} becomes {value, pendingFields: {value:
    // UPDATE}}. The names are taken from fields alone, so the marks don't list themselves.
    const change = {...fields, pendingFields: forAll(Object.keys(fields), UPDATE)};
    return joinUpdates(
        optimisticMerge(policyKey(policyID), {taxRates: {taxes: forAll(codes, change)}}, {error: FAILURE}),
        optimisticMerge(policyKey(policyID), {taxRates: {taxes: forAll(codes, {pendingAction: UPDATE})}}),
    );
}

export function setPolicyTaxesEnabled(policyID: string, codes: readonly string[], enabled: boolean): void {
    if (getPolicy(policyID)) {
        // The command speaks of enabled and the cache of isDisabled, so the flag is turned round
        // for the store: switching on sends enabled: true and keeps isDisabled: false.
        const taxFieldsArray = JSON.stringify(codes.map((taxCode) => ({taxCode, enabled})));
        void write(
            WRITE_COMMANDS.SET_POLICY_TAXES_ENABLED,
            {policyID, taxFieldsArray},
            buildRateChange(policyID, codes, {isDisabled: !enabled}),
        );
    }
}

export function updatePolicyTaxValue(policyID: string, taxCode: string, percent: number): void {
    // The number is turned into the form that rates are stored in, and that same value is both
    // sent and kept.
    const value = getTaxValueWithPercentage(percent);
    void write(WRITE_COMMANDS.UPDATE_POLICY_TAX_VALUE, {policyID, taxCode, taxRate: value}, buildRateChange(policyID, [taxCode], {value}));
}

/**
 * Only the label changes. The code stays the key, so the defaults and distance rates that point to
 * it need no update, unlike in setPolicyTaxCode.
 */
export function renamePolicyTax(policyID: string, taxCode: string, newName: string): void {
    void write(WRITE_COMMANDS.RENAME_POLICY_TAX, {policyID, taxCode, newName}, buildRateChange(policyID, [taxCode], {name: newName}));
}

/** Changes the distance rates that carry one of these taxes. */
function buildDistanceChange(policyID: string, codes: readonly string[], change: object): LodexData {
    const unit = getDistanceRateCustomUnit(getPolicy(policyID));
    // With rate r1 on tax A and r2 on tax B, the codes [A] give [r1]. Rates without attributes are
    // compared as an empty code.
    const rateIDs = Object.entries(unit?.rates ?? {}).flatMap(([id, {attributes}]) =>
        codes.includes(attributes?.taxRateExternalID ?? '') ? id : [],
    );
    // Without a matching rate the result is an empty object, which joinUpdates takes as nothing to
    // do. All matching rates get the same change.
    return unit && rateIDs.length > 0
        ? optimisticMerge(
              policyKey(policyID),
              {customUnits: {[unit.customUnitID]: {rates: forAll(rateIDs, change)}}},
              {error: GENERIC_ERROR},
          )
        : {};
}

/** The workspace's own default takes the place of a deleted one for foreign currencies. */
export function deletePolicyTaxes(policyID: string, chosen: readonly string[]): void {
    const table = getPolicy(policyID)?.taxRates;
    if (!table) {
        Log.warn(NO_RATES);
        return;
    }
    // Returns the codes still to be deleted after refused ones are dismissed, with
    // clearTaxRateError as the way to put away their errors. The table was read before this, so
    // the names below come from the rates as they were.
    const codes = dismissRefused(table.taxes, chosen, (code) => clearTaxRateError(policyID, code));
    if (codes.length === 0) {
        return;
    }
    const key = policyKey(policyID);
    // The rates stay in the table, disabled and marked, until the service answers.
    const taxes = forAll(codes, {pendingAction: DELETE, errors: null, isDisabled: true});
    // The claimable percentage goes together with the tax it was meant for. The keys of this
    // object also supply the pending marks further down, so a field added here is marked too.
    const withoutTax = {taxRateExternalID: null, taxClaimablePercentage: null};
    // Names and codes are sent in the same order, so equal positions belong to the same rate. If B
    // is the foreign default, A the workspace's own, and B is deleted, foreignTaxDefault becomes
    // A; when the foreign default is not among the codes, that merge is left out.
    void write(
        WRITE_COMMANDS.DELETE_POLICY_TAXES,
        // Another admin may have given a rate its name by the time this arrives
        {policyID, taxNames: JSON.stringify(codes.map((code) => table.taxes[code]?.name)), taxCodes: JSON.stringify(codes)},
        joinUpdates(
            optimisticMerge(key, {taxRates: {taxes}}, {error: 'workspace.taxes.error.deleteFailureMessage'}),
            codes.includes(table.foreignTaxDefault)
                ? optimisticMerge(key, {taxRates: {foreignTaxDefault: table.defaultExternalID, pendingFields: {foreignTaxDefault: UPDATE}}})
                : {},
            buildDistanceChange(policyID, codes, {attributes: withoutTax, pendingFields: forAll(Object.keys(withoutTax), UPDATE)}),
        ),
    );
}

/** Gives a rate another code, also where it is a default or belongs to a distance rate. */
export function setPolicyTaxCode(policyID: string, oldTaxCode: string, newTaxCode: string): void {
    const table = getPolicy(policyID)?.taxRates;
    const rate = table?.taxes[oldTaxCode];
    // Besides a missing rate, an unchanged code ends here too, because a move needs two different
    // keys.
    if (!table || !rate || oldTaxCode === newTaxCode) {
        return;
    }
    // Finds which defaults point to the old code. If both are A and A becomes B, both are set to
    // B; if neither is, the list is empty and the merge below changes nothing.
    const defaults = (['defaultExternalID', 'foreignTaxDefault'] as const).filter((field) => table[field] === oldTaxCode);
    // All references move in the same write as the rate, so that none of them points to a code
    // that is gone. The refusal is put on the code field, where clearTaxRateFieldError can clear
    // it alone.
    void write(
        WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE,
        {policyID, oldTaxCode, newTaxCode, taxID: rate.name},
        joinUpdates(
            buildMove(policyKey(policyID), {
                path: ['taxRates', 'taxes'],
                from: oldTaxCode,
                to: newTaxCode,
                entry: rate,
                change: {code: newTaxCode, previousTaxCode: oldTaxCode, formerKeys: addFormerKey(rate, oldTaxCode), errorFields: null},
                field: 'code',
                refusal: {errorFields: {code: errorWithTranslationKey(FAILURE)}},
            }),
            optimisticMerge(policyKey(policyID), {taxRates: forAll(defaults, newTaxCode)}),
            buildDistanceChange(policyID, [oldTaxCode], {attributes: {taxRateExternalID: newTaxCode}}),
        ),
    );
}

/**
 * Clears the error of one field and leaves those of the rate's other fields.
 */
export const clearTaxRateFieldError = (policyID: string, code: string, field: string): void =>
    dismissError(policyKey(policyID), {path: ['taxRates', 'taxes', code], fields: [field]});

/** Puts away all errors of a rate. One that was never created goes with them. */
export function clearTaxRateError(policyID: string, code: string): void {
    // The check keeps the merge from creating an entry for a code that is no longer in the table.
    const rate = getPolicy(policyID)?.taxRates?.taxes[code];
    if (rate) {
        // Null for the whole entry removes a rate that was still being added. For others only the
        // errors go, and a pendingAction stays.
        void Lodex.merge(policyKey(policyID), {
            taxRates: {taxes: {[code]: rate.pendingAction === ADD ? null : {errors: null, errorFields: null}}},
        });
    }
}
