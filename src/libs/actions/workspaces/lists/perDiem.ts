/*
 * Edits, deletes, imports and exports the per diem rates of a workspace. Edits and deletions meet
 * in changeRates, which shows one version of the change locally and may send a smaller one, so
 * that two people can work on the same destination. changeSubRate prepares both versions for a
 * single subrate. An import changes no rates locally and only reports its outcome.
 */
import {mapValues, partition} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {write} from '@src/libs/server/API';
import {getPerDiemCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import {changePolicy, GENERIC_ERROR} from '../changePolicy';
import {createListDownload} from './downloadList';
import {createFeatureSwitch} from '../features';
import {buildImportResult} from './importResult';

/** What a workspace pays for a day away: each rate is a destination with a currency, and its subrates are the amounts. */

const {UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type SubRate = NonNullable<CustomUnitRate['subRates']>[number];
type RateChange = Pick<CustomUnitRate, 'name' | 'currency' | 'subRates'>;

/** A row of a sheet of rates. */
export interface ImportedPerDiemRate {
    destination: string;
    subRate: string;
    /** In hundredths. */
    amount: number;
    currency: string;
}

export const enablePerDiem = createFeatureSwitch(WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM, 'arePerDiemRatesEnabled');

const getUnit = (policyID: string) => getPerDiemCustomUnit(getPolicy(policyID));

/**
 * Takes the changes by the IDs of the destinations; null deletes one. `sent` names only the subrates that change, by their IDs, since
 * somebody else may change the others meanwhile.
 */
function changeRates(policyID: string, changes: Record<string, RateChange | null>, sent: object = changes) {
    // Without a per diem unit there is nothing to hang the rates on, so nothing is sent.
    const customUnitID = getUnit(policyID)?.customUnitID;
    if (!customUnitID) {
        return;
    }
    // Each entry gets a mark, and errors of an earlier try are cleared. Spreading null gives
    // nothing, so a deleted destination becomes just {errors: null, pendingAction: DELETE}.
    const rates = mapValues(changes, (change) => ({...change, errors: null, pendingAction: change ? UPDATE : DELETE}));
    changePolicy(
        WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT,
        {policyID, customUnitID, rates: JSON.stringify(sent)},
        {customUnits: {[customUnitID]: {rates}}},
        {error: GENERIC_ERROR},
    );
}

function changeSubRate(policyID: string, rateID: string, subRateID: string, change: Partial<SubRate>) {
    // The subrates are an array, so the local change needs the whole list with one entry replaced,
    // while the command gets only that entry's change by its ID. An unknown destination gives
    // undefined, and nothing is sent.
    const subRates = getUnit(policyID)?.rates[rateID]?.subRates?.map((subRate) =>
        subRate.id === subRateID ? {...subRate, ...change} : subRate,
    );
    if (subRates) {
        changeRates(policyID, {[rateID]: {subRates}}, {[rateID]: {subRates: {[subRateID]: change}}});
    }
}

export const editPerDiemRateDestination = (policyID: string, rateID: string, name: string): void =>
    changeRates(policyID, {[rateID]: {name}});

export const editPerDiemRateCurrency = (policyID: string, rateID: string, currency: string): void =>
    changeRates(policyID, {[rateID]: {currency}});

export const editPerDiemRateSubrate = (policyID: string, rateID: string, subRateID: string, name: string): void =>
    changeSubRate(policyID, rateID, subRateID, {name});

export const editPerDiemRateAmount = (policyID: string, rateID: string, subRateID: string, rate: number): void =>
    changeSubRate(policyID, rateID, subRateID, {rate});

/** A destination goes with its last subrate. */
export function deleteWorkspacePerDiemRates(policyID: string, subRateIDs: readonly string[]): void {
    const ids = new Set(subRateIDs);
    const changes: Record<string, RateChange | null> = {};
    const sent: Record<string, object> = {};
    for (const [rateID, {subRates = []}] of Object.entries(getUnit(policyID)?.rates ?? {})) {
        // With day and half in a destination, deleting day leaves [half] locally, and deleting
        // both gives null. The command gets {day: null} or {day: null, half: null}, never null for
        // the destination itself, so a subrate that somebody added meanwhile isn't deleted with
        // it.
        const [gone, left] = partition(subRates, ({id}) => ids.has(id));
        if (gone.length > 0) {
            changes[rateID] = left.length > 0 ? {subRates: left} : null;
            sent[rateID] = {subRates: Object.fromEntries(gone.map(({id}) => [id, null]))};
        }
    }
    changeRates(policyID, changes, sent);
}

export function importPerDiemRates(policyID: string, rates: readonly ImportedPerDiemRate[]): void {
    // The count for the dialog is of rows, so one destination with two subrates counts as 2.
    void write(
        WRITE_COMMANDS.IMPORT_PER_DIEM_RATES,
        {policyID, rates: JSON.stringify(rates)},
        buildImportResult('spreadsheet.importPerDiemRatesSuccessfulDescription', {rates: rates.length}),
    );
}

export const downloadPerDiemCSV = createListDownload(WRITE_COMMANDS.EXPORT_PER_DIEM_CSV, 'PerDiem.csv');
