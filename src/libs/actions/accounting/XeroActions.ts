/*
 * Changes a workspace's Xero settings, and keeps its report fields feature in step with the
 * tracking categories. The plain setters just bind table entries to the shared `setterOf`.
 * `updateXeroMappings` does more: it compares the mappings before and after the change, sends the
 * setting, and then may switch the feature on or off with a second action.
 */
import {trackingCategorySetting, XERO_SETTINGS} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import {enablePolicyReportFields} from '@src/libs/actions/workspaces/features';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {setterOf, updateSetting} from './settings';

export const updateXeroTenantID = setterOf(XERO_SETTINGS.tenantID);
export const updateXeroEnableNewCategories = setterOf(XERO_SETTINGS.enableNewCategories);
export const updateXeroImportTrackingCategories = setterOf(XERO_SETTINGS.importTrackingCategories);
export const updateXeroImportCustomers = setterOf(XERO_SETTINGS.importCustomers);
export const updateXeroImportTaxRates = setterOf(XERO_SETTINGS.importTaxRates);
export const updateXeroExportExporter = setterOf(XERO_SETTINGS.exporter);
export const updateXeroExportBillDate = setterOf(XERO_SETTINGS.billDate);
export const updateXeroExportBillStatus = setterOf(XERO_SETTINGS.billStatus);
export const updateXeroExportNonReimbursableAccount = setterOf(XERO_SETTINGS.nonReimbursableAccount);
export const updateXeroAutoSync = setterOf(XERO_SETTINGS.autoSync);
export const updateXeroAccountingMethod = setterOf(XERO_SETTINGS.accountingMethod);
export const updateXeroSyncSyncReimbursedReports = setterOf(XERO_SETTINGS.syncReimbursedReports);
export const updateXeroSyncReimbursementAccountID = setterOf(XERO_SETTINGS.reimbursementAccountID);
export const updateXeroSyncInvoiceDaruzuzionsAccountID = setterOf(XERO_SETTINGS.invoiceDaruzuzionsAccountID);

/** Maps one tracking category. The first such mapping gives the workspace report fields; the last one takes them away unless it has others. */
export function updateXeroMappings(policyID: string, categoryID: string, mapping: string) {
    const {TRACKING_CATEGORY_PREFIX, TRACKING_CATEGORY_OPTIONS} = CONST.XERO_CONFIG;
    const setting = trackingCategorySetting(categoryID);
    // Read ahead of `updateSetting`: its immediate local change would otherwise already be in
    // `before` and hide the switch.
    const {connections, fieldList = {}} = getPolicy(policyID) ?? {};
    const {config, data} = connections?.xero ?? {};
    const before = config?.mappings ?? {};
    const categories = data?.trackingCategories?.map(({name}) => name) ?? [];
    // A field that bears the name of a tracking category counts as coming from the mappings, and
    // the title field is ignored. What remains is a reason to keep the feature on.
    const hasOtherFields = Object.entries(fieldList).some(
        ([field, {name}]) => field !== CONST.POLICY.FIELDS.FIELD_LIST_TITLE && !categories.includes(name),
    );
    // Runs the same test on the old and the new mappings. If the one category mapped to a report
    // field now gets another value, `hadFields` is true and `hasFields` false.
    const [hadFields, hasFields = false] = [before, {...before, [setting.mark]: mapping}].map((mappings) =>
        Object.entries(mappings).some(
            ([key, value]) => key.startsWith(TRACKING_CATEGORY_PREFIX) && value === TRACKING_CATEGORY_OPTIONS.REPORT_FIELD,
        ),
    );
    // This key replaces the setting's own mark, so changes to different categories share one key.
    updateSetting(policyID, setting, mapping, {idempotencyKey: CONST.XERO_CONFIG.MAPPINGS});
    // Nothing is switched unless the answer changed: mapping a second category to a report field
    // leaves the feature as it is.
    if (hadFields !== hasFields && (hasFields || !hasOtherFields)) {
        enablePolicyReportFields(policyID, hasFields);
    }
}
