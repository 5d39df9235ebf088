/*
 * Describes the Xero settings, with a fixed table for those every connection has and a function
 * for the mapping of a single tracking category, whose key depends on its ID. No setting names a
 * parameter, so each value travels as `settingValue` beside its mark.
 */
import CONST from '../CONST';
import {settingsOf, type Setting} from './Setting';

const {TRACKING_CATEGORY_PREFIX, TRACKING_CATEGORY_OPTIONS, INVOICE_STATUS} = CONST.XERO_CONFIG;
const RAW = {encoding: 'raw'} as const;

const xero = settingsOf('xero');

/**
 * Two values are wrapped under the last step of their path but marked under the step before it:
 * billStatus is written under `purchase` and marked `billStatus`, and autoSync is written under
 * `enabled` and marked `autoSync`.
 */
export const XERO_SETTINGS = {
    tenantID: xero('tenantID', 'id', 'UpdateXeroTenantID'),
    enableNewCategories: xero('enableNewCategories', 'switch', 'UpdateXeroEnableNewCategories'),
    importTrackingCategories: xero('importTrackingCategories', 'switch', 'UpdateXeroImportTrackingCategories'),
    importCustomers: xero('importCustomers', 'switch', 'UpdateXeroImportCustomers'),
    importTaxRates: xero('importTaxRates', 'switch', 'UpdateXeroImportTaxRates'),
    exporter: xero('export.exporter', 'admin', 'UpdateXeroExportExporter', RAW),
    billDate: xero('export.billDate', CONST.XERO_EXPORT_DATE, 'UpdateXeroExportBillDate', RAW),
    billStatus: xero('export.billStatus.purchase', INVOICE_STATUS, 'UpdateXeroExportBillStatus', {mark: 'billStatus', encoding: 'wrapped'}),
    nonReimbursableAccount: xero('export.nonReimbursableAccount', 'id', 'UpdateXeroExportNonReimbursableAccount', RAW),
    autoSync: xero('autoSync.enabled', 'switch', 'UpdateXeroAutoSync', {mark: 'autoSync', encoding: 'wrapped'}),
    accountingMethod: xero('export.accountingMethod', CONST.INTEGRATIONS.ACCOUNTING_METHOD, 'UpdateXeroAccountingMethod', RAW),
    syncReimbursedReports: xero('sync.syncReimbursedReports', 'switch', 'UpdateXeroSyncSyncReimbursedReports'),
    reimbursementAccountID: xero('sync.reimbursementAccountID', 'id', 'UpdateXeroSyncReimbursementAccountID', RAW),
    invoiceDaruzuzionsAccountID: xero('sync.invoiceDaruzuzionsAccountID', 'id', 'UpdateXeroSyncInvoiceDaruzuzionsAccountID', RAW),
};

/** How one tracking category is used. */
export function trackingCategorySetting(categoryID: string): Setting {
    // The category ID is part of the key, so each category has its own pending mark and error: ID
    // 123 gives `trackingCategory_123`.
    const mark = `${TRACKING_CATEGORY_PREFIX}${categoryID}`;
    // The path is replaced after the setting is made, because settingsOf splits at dots and would
    // break an ID that holds one into two steps. For ID 123 it is mappings, trackingCategory_123.
    return {...xero('mappings', TRACKING_CATEGORY_OPTIONS, 'UpdateXeroMappings', {mark, encoding: 'wrapped'}), path: ['mappings', mark]};
}
