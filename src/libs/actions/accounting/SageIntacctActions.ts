/*
 * Changes a workspace's Sage Intacct connection: credentials, single settings, mappings and the
 * list of user dimensions. Settings and mappings go through the shared `updateSetting`, one
 * request for each. Dimensions are a list, so `updateSageIntacctUserDimension` builds the new list
 * from the stored policy, marks the touched dimension by its name and sends everything in one
 * command of its own.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import {INTACCT_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import {optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ChangedEntry} from '@src/types/commands/accounting';
import type {SageIntacctConfig, SageIntacctDimension} from '@src/types/lodex/workspaces/PolicyConnection';
import {beginSync} from './PolicyConnectionActions';
import {policyKeyOf, SETTING_ERROR, setterOf, updateSetting} from './settings';

const {MAPPINGS, DIMENSION_PREFIX} = CONST.SAGE_INTACCT_CONFIG;

/**
 * The values of these constants serve as keys of `INTACCT_SETTINGS`, so a new mapping needs an
 * entry in that table too.
 */
export type SageIntacctMappingName = (typeof MAPPINGS)[keyof typeof MAPPINGS];
/**
 * Picks the table's keys that end in `Vendor`, so a new setting with that ending joins the type by
 * itself.
 */
export type SageIntacctVendorSetting = Extract<keyof typeof INTACCT_SETTINGS, `${string}Vendor`>;

/**
 * The credentials go out as request parameters; `beginSync` receives none of them for its stored
 * updates.
 */
export function connectToSageIntacct(policyID: string, credentials: {companyID: string; userID: string; password: string}) {
    void write(WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT, {policyID, ...credentials}, beginSync(policyID, 'intacct'));
}

export const updateSageIntacctEntity = setterOf(INTACCT_SETTINGS.entity);
export const updateSageIntacctBillable = setterOf(INTACCT_SETTINGS.syncItems);
export const updateSageIntacctSyncTaxConfiguration = setterOf(INTACCT_SETTINGS.syncTax);
export const updateSageIntacctTaxSolutionID = setterOf(INTACCT_SETTINGS.taxSolutionID);
export const updateSageIntacctExporter = setterOf(INTACCT_SETTINGS.exporter);
export const updateSageIntacctExportDate = setterOf(INTACCT_SETTINGS.exportDate);
export const updateSageIntacctReimbursableExpensesExportDestination = setterOf(INTACCT_SETTINGS.reimbursable);
export const updateSageIntacctNonreimbursableExpensesExportDestination = setterOf(INTACCT_SETTINGS.nonReimbursable);
export const updateSageIntacctNonreimbursableExpensesExportAccount = setterOf(INTACCT_SETTINGS.nonReimbursableAccount);
export const updateSageIntacctAutoSync = setterOf(INTACCT_SETTINGS.autoSync);
export const updateSageIntacctAccountingMethod = setterOf(INTACCT_SETTINGS.accountingMethod);
export const updateSageIntacctImportEmployees = setterOf(INTACCT_SETTINGS.importEmployees);
export const updateSageIntacctApprovalMode = setterOf(INTACCT_SETTINGS.approvalMode);
export const updateSageIntacctSyncReimbursedReports = setterOf(INTACCT_SETTINGS.syncReimbursedReports);
export const updateSageIntacctSyncReimbursementAccountID = setterOf(INTACCT_SETTINGS.reimbursementAccountID);

export const updateSageIntacctMappingValue = (policyID: string, name: SageIntacctMappingName, mapping: string) =>
    updateSetting(policyID, INTACCT_SETTINGS[name], mapping);

export const updateSageIntacctDefaultVendor = (policyID: string, name: SageIntacctVendorSetting, vendorID: string) =>
    updateSetting(policyID, INTACCT_SETTINGS[name], vendorID);

/** A vendor bill has no employee whose defaults could apply. */
export function changeMappingsValueFromDefaultToTag(policyID: string, mappings: SageIntacctConfig['mappings']) {
    // Each mapping that stands at the default gets a request of its own; others, including missing
    // ones, are left alone. With departments and locations at the default and classes at the tag
    // value, two requests go out.
    for (const name of [MAPPINGS.DEPARTMENTS, MAPPINGS.CLASSES, MAPPINGS.LOCATIONS]) {
        if (mappings?.[name] === CONST.SAGE_INTACCT_MAPPING_VALUE.DEFAULT) {
            updateSageIntacctMappingValue(policyID, name, CONST.SAGE_INTACCT_MAPPING_VALUE.TAG);
        }
    }
}

/** Adds a dimension, replaces the one called `oldName`, or without a new one removes that. The list travels whole. */
export function updateSageIntacctUserDimension(policyID: string, dimension: SageIntacctDimension | undefined, oldName?: string) {
    const before = getPolicy(policyID)?.connections?.intacct?.config?.mappings?.dimensions ?? [];
    const added = dimension ? [dimension] : [];
    // `added` holds one item or none, so the same `flatMap` both replaces and removes. With [A, B,
    // C] and `oldName` B, a new D gives [A, D, C], in the same place, and no dimension gives [A,
    // C]. Without an `oldName` the new one goes last.
    const dimensions = oldName === undefined ? [...before, ...added] : before.flatMap((old) => (old.dimension === oldName ? added : old));
    const name = dimension?.dimension ?? oldName;
    const change = oldName === undefined ? 'add' : 'update';
    // When B is renamed to D, the pending mark goes under D, the name that shows while waiting,
    // and the error under B, the name that shows again after a refusal. An addition has no old
    // name, so both go under the new one.
    const updates = optimisticMerge(
        policyKeyOf(policyID),
        {connections: {intacct: {config: {mappings: {dimensions}}}}},
        {
            path: INTACCT_SETTINGS.entity.home,
            pendingFields: [`${DIMENSION_PREFIX}${name}`],
            mark: dimension ? change : 'delete',
            errorFields: [`${DIMENSION_PREFIX}${oldName ?? name}`],
            error: SETTING_ERROR,
        },
    );
    // `JSON.stringify` leaves out undefined members, so an addition is sent with `to` alone and a
    // removal with `from` alone.
    const changed: ChangedEntry = {from: oldName, to: dimension?.dimension};
    void write(
        WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION,
        {policyID, dimensions: JSON.stringify(dimensions), changedEntry: JSON.stringify(changed)},
        updates,
    );
}
