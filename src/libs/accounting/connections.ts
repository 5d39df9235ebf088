import {differenceInMinutes} from 'date-fns';
import {get} from 'es-toolkit/compat';
import {INTACCT_SETTINGS, NETSUITE_SETTINGS, QBO_SETTINGS, XERO_SETTINGS} from '@src/constants/connectionSettings';
import type {Setting} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ConnectionName, PolicyConnectionSyncProgress} from '@src/types/lodex/workspaces/PolicyConnection';

/** How a workspace's connection to its accounting service stands. */

type MaybePolicy = Policy | null | undefined;

const {NAME, ROUTE, SYNC_STAGE_NAME, SYNC_STAGE_TIMEOUT_MINUTES} = CONST.POLICY.CONNECTIONS;
const SERVICES = Object.keys(NAME) as Array<keyof typeof NAME>;

export function getConnectionNameFromRouteParam(routeParam: string | undefined): ConnectionName | undefined {
    const service = SERVICES.find((key) => ROUTE[key] === routeParam);
    return service && NAME[service];
}

export function getRouteParamForConnection(name: string): string | undefined {
    const service = SERVICES.find((key) => NAME[key] === name);
    return service && ROUTE[service];
}

export function isConnectionAuthFailure(policy: MaybePolicy, name: ConnectionName): boolean {
    return !!policy?.connections?.[name]?.lastSync?.isAuthenticationError;
}

/** A connection that no sync has gone through yet has nothing to set. */
export function isConnectionUnverified(policy: MaybePolicy, name: ConnectionName): boolean {
    return !policy?.connections?.[name]?.lastSync?.successfulDate;
}

/** A sync that has been silent for long is taken to be over, so that a lost message can't block the next one for ever. */
export function isConnectionSyncRunning(progress: PolicyConnectionSyncProgress | undefined, policy: MaybePolicy): boolean {
    if (!progress || !policy || differenceInMinutes(Date.now(), progress.timestamp) >= SYNC_STAGE_TIMEOUT_MINUTES) {
        return false;
    }
    return progress.stageInProgress !== SYNC_STAGE_NAME.JOB_DONE;
}

/** Why the last sync failed, for another reason than the credentials; nothing while the next one runs. */
export function getSyncFailure(policy: MaybePolicy, name: ConnectionName, isSyncRunning: boolean): string | undefined {
    const lastSync = policy?.connections?.[name]?.lastSync;
    return !isSyncRunning && lastSync?.isSuccessful === false && lastSync.errorDate ? (lastSync.errorMessage ?? '') : undefined;
}

/** The other workspaces whose connection to a service the user may copy. */
export const getAdminPoliciesWithConnection = (
    policies: Readonly<Record<string, MaybePolicy>> | undefined,
    name: ConnectionName,
    exceptPolicyID: string,
) =>
    Object.values(policies ?? {}).filter(
        (policy): policy is Policy =>
            policy?.role === CONST.POLICY.ROLE.ADMIN && policy.id !== exceptPolicyID && !isConnectionUnverified(policy, name),
    );

export const readSetting = (policy: MaybePolicy, {home, path}: Setting): unknown => get(policy, [...home, ...path]);

const TAX_IMPORTS = [QBO_SETTINGS.syncTax, XERO_SETTINGS.importTaxRates, NETSUITE_SETTINGS.syncTax, INTACCT_SETTINGS.syncTax];

/** Whether the workspace takes its tax rates from its accounting service, too. Otherwise they are its own. */
export const importsTaxes = (policy: MaybePolicy): boolean => TAX_IMPORTS.some((setting) => readSetting(policy, setting) === true);

/** How the workspace uses the dimensions of its accounting service. */
function getDimensionUses(policy: MaybePolicy): unknown[] {
    const {quickbooksOnline, quickbooksDesktop, xero, intacct, netsuite} = policy?.connections ?? {};
    const {syncClasses, syncCustomers, syncLocations} = quickbooksOnline?.config ?? {};
    const {dimensions = [], ...mappings} = intacct?.config?.mappings ?? {};
    const {mapping, customLists = [], customSegments = []} = netsuite?.options?.config?.syncOptions ?? {};
    return [
        syncClasses,
        syncCustomers,
        syncLocations,
        ...Object.values({...quickbooksDesktop?.config?.mappings, ...mappings, ...mapping}),
        ...(xero?.config?.importTrackingCategories ? Object.values(xero.config.mappings ?? {}) : []),
        ...[...dimensions, ...customLists, ...customSegments].map((entry) => entry.mapping),
    ];
}

/** Whether the workspace takes any of its tags from its accounting service. Otherwise they are its own. */
export function importsTags(policy: MaybePolicy): boolean {
    const {quickbooksDesktop, xero} = policy?.connections ?? {};
    return getDimensionUses(policy).includes('TAG') || !!quickbooksDesktop?.config?.importItems || !!xero?.config?.importCustomers;
}

export const importsReportFields = (policy: MaybePolicy): boolean => getDimensionUses(policy).includes('REPORT_FIELD');
