/*
 * Gathers signs of failure into a table of screens and returns the names of those that have one.
 * The signs are of three kinds: policy fields with errors, records that carry errors themselves,
 * and status tests, which also read the sync progress. The names of failed fields are collected
 * first, and most of the table asks for them through `hasFailed`.
 */
import CONST from '@src/constants/CONST';
import SCREENS from '@src/constants/SCREENS';
import {anyHasErrors, hasErrors} from '@src/libs/basics/hasErrors';
import {getReportFieldKey} from '@src/libs/reports/ReportUtils';
import type {Card} from '@src/types/lodex/cards/Card';
import type {CustomUnit, Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyConnectionSyncProgress} from '@src/types/lodex/workspaces/PolicyConnection';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import {getDistanceRateCustomUnit, getPerDiemCustomUnit, getTagLists, POLICY_ERROR_TESTS} from './PolicyUtils';

const {WORKSPACE} = SCREENS;
const {HAS_SYNC_ERRORS, HAS_QBO_EXPORT_ERROR, HAS_UBER_CREDENTIALS_ERROR} = CONST.INDICATOR_STATUS;
const {DUPLICATE_PARTS: FIELDS} = CONST.POLICY;

interface WorkspaceRecords {
    policy: Policy;
    categories?: PolicyCategories;
    tagLists?: PolicyTagLists;
    sync?: PolicyConnectionSyncProgress;
    /**
     * Decided by the caller: it alone marks the company cards page, and left out it counts as no
     * trouble.
     */
    hasFeedInTrouble?: boolean;
    tallivoCards?: readonly Card[];
}

/**
 * A failed rate marks the page even if the unit itself has no errors.
 */
const hasUnitErrors = (unit: CustomUnit | undefined) => hasErrors(unit) || anyHasErrors(unit?.rates);

/** The screens of a workspace on which an admin finds something that failed. */
export function getPagesWithErrors({
    policy,
    categories,
    tagLists,
    sync,
    hasFeedInTrouble = false,
    tallivoCards = [],
}: WorkspaceRecords): string[] {
    // Being in `errorFields` isn't enough, as a field counts only if errors stand under it.
    const failedFields = Object.entries(policy.errorFields ?? {}).flatMap(([field, errors]) => (hasErrors({errors}) ? field : []));
    const hasFailed = (...fields: string[]) => fields.some((field) => failedFields.includes(field));
    // A test runs only when its status is wanted, so accounting and receipt partners each see
    // their own.
    const hasStatus = (...wanted: string[]) => POLICY_ERROR_TESTS.some(([status, test]) => wanted.includes(status) && test(policy, sync));

    // An empty ID turns `getReportFieldKey` into a prefix, which catches the errors of single
    // report fields without knowing their IDs. NetSuite keeps a config under `options`, so it is
    // checked beside the `config` that is read from each connection.
    const pages = {
        [WORKSPACE.PROFILE]: hasErrors({errors: policy.errors}) || hasFailed('name', ...FIELDS.overview),
        [WORKSPACE.MEMBERS]: anyHasErrors(policy.employeeList),
        [WORKSPACE.REPORTS]:
            hasFailed(...FIELDS.reportFields, CONST.POLICY.FIELDS.FIELD_LIST_TITLE) ||
            failedFields.some((field) => field.startsWith(getReportFieldKey(''))) ||
            anyHasErrors(policy.fieldList),
        [WORKSPACE.CATEGORIES]: hasFailed(...FIELDS.categories) || anyHasErrors(categories),
        [WORKSPACE.TAGS]: hasFailed(...FIELDS.tags) || getTagLists(tagLists).some((list) => hasErrors(list) || anyHasErrors(list.tags)),
        [WORKSPACE.TAXES]: hasErrors(policy.taxRates) || anyHasErrors(policy.taxRates?.taxes),
        [WORKSPACE.WORKFLOWS]: hasFailed(...FIELDS.workflows, ...FIELDS.reimbursementAccount),
        [WORKSPACE.RULES]: hasFailed(...FIELDS.rules),
        [WORKSPACE.TALLIVO_CARD]: tallivoCards.some(hasErrors),
        [WORKSPACE.COMPANY_CARDS]: hasFeedInTrouble,
        [WORKSPACE.DISTANCE_RATES]: hasUnitErrors(getDistanceRateCustomUnit(policy)),
        [WORKSPACE.PER_DIEM]: hasUnitErrors(getPerDiemCustomUnit(policy)),
        [WORKSPACE.INVOICES]: hasErrors(policy.invoice),
        [WORKSPACE.ACCOUNTING.ROOT]:
            hasFailed('connections') ||
            hasStatus(HAS_SYNC_ERRORS, HAS_QBO_EXPORT_ERROR) ||
            hasErrors(policy.connections?.netsuite?.options?.config) ||
            Object.values(policy.connections ?? {}).some((connection) => hasErrors(connection?.config)),
        [WORKSPACE.RECEIPT_PARTNERS]: hasStatus(HAS_UBER_CREDENTIALS_ERROR) || anyHasErrors(policy.receiptPartners?.uber?.employees),
    };
    // Flattening drops the empty arrays, so screens without errors vanish.
    return Object.entries(pages).flatMap(([screen, hasError]) => (hasError ? screen : []));
}
