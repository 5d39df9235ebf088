/*
 * Describes the NetSuite settings in three forms: those changed one at a time, those changed in
 * pairs by one command, and the custom forms, whose settings are built on demand. All of them come
 * from one maker, so they share the same home unless an option replaces it. The joint settings
 * point at the very objects of the single ones, which keeps path, marks and allowed values the
 * same whichever command makes the change. A setting that has a command here also names its
 * parameter, so none travels as `settingValue`.
 */
import CONST from '../CONST';
import {settingsOf, type JointSetting, type Setting} from './Setting';

/**
 * Settings that share one of these parameter names are told apart by their command alone, so a
 * command must not be reused for a second setting.
 */
const VALUE = {parameter: 'value'};
const ENABLED = {parameter: 'enabled'};
const MAPPING = {parameter: 'mapping'};
/**
 * One set of import types serves all five mappings, and one set of destinations serves both
 * reimbursable and non-reimbursable exports, so a value added to either becomes allowed in each of
 * those places.
 */
const {INTEGRATION_ENTITY_MAP_TYPES: IMPORT_TYPES, NETSUITE_EXPORT_DESTINATION: DESTINATIONS} = CONST;

/**
 * NetSuite keeps its settings one level deeper than the default home: `exportDate` lies under
 * connections, netsuite, options, config.
 */
const netsuite = settingsOf('netsuite', ['options', 'config']);

/**
 * The subsidiary and its ID have no command of their own, as one without the other would leave
 * name and ID at odds; both are marked under `subsidiary`, so they are pending or failed together.
 * autoSync is the one setting outside `options`: its `home` replaces the default, giving
 * connections, netsuite, config, autoSync, enabled. It also needs its `mark`, since the last step
 * of its path would give `enabled`. Elsewhere the mark is that last step, so
 * `syncOptions.mapping.jobs` is marked under `jobs`, beside `options.config` values and not inside
 * `mapping`.
 */
export const NETSUITE_SETTINGS = {
    subsidiary: netsuite('subsidiary', 'text'),
    subsidiaryID: netsuite('subsidiaryID', 'id', undefined, {mark: 'subsidiary'}),
    departments: netsuite('syncOptions.mapping.departments', IMPORT_TYPES, 'UpdateNetSuiteDepartmentsMapping', MAPPING),
    classes: netsuite('syncOptions.mapping.classes', IMPORT_TYPES, 'UpdateNetSuiteClassesMapping', MAPPING),
    locations: netsuite('syncOptions.mapping.locations', IMPORT_TYPES, 'UpdateNetSuiteLocationsMapping', MAPPING),
    customers: netsuite('syncOptions.mapping.customers', IMPORT_TYPES, 'UpdateNetSuiteCustomersMapping', MAPPING),
    jobs: netsuite('syncOptions.mapping.jobs', IMPORT_TYPES, 'UpdateNetSuiteJobsMapping', MAPPING),
    crossSubsidiaryCustomers: netsuite(
        'syncOptions.crossSubsidiaryCustomers',
        'switch',
        'UpdateNetSuiteCrossSubsidiaryCustomerConfiguration',
        ENABLED,
    ),
    syncTax: netsuite('syncOptions.syncTax', 'switch', 'UpdateNetSuiteSyncTaxConfiguration', ENABLED),
    exporter: netsuite('exporter', 'admin', 'UpdateNetSuiteExporter', {parameter: 'email', isExporter: true}),
    exportDate: netsuite('exportDate', CONST.NETSUITE_EXPORT_DATE, 'UpdateNetSuiteExportDate', VALUE),
    reimbursable: netsuite(
        'reimbursableExpensesExportDestination',
        DESTINATIONS,
        'UpdateNetSuiteReimbursableExpensesExportDestination',
        VALUE,
    ),
    nonReimbursable: netsuite(
        'nonreimbursableExpensesExportDestination',
        DESTINATIONS,
        'UpdateNetSuiteNonreimbursableExpensesExportDestination',
        VALUE,
    ),
    defaultVendor: netsuite('defaultVendor', 'id', 'UpdateNetSuiteDefaultVendor', VALUE),
    reimbursablePayableAccount: netsuite('reimbursablePayableAccount', 'id', 'UpdateNetSuiteReimbursablePayableAccount', VALUE),
    payableAcct: netsuite('payableAcct', 'id', 'UpdateNetSuitePayableAcct', VALUE),
    journalPostingPreference: netsuite(
        'journalPostingPreference',
        CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE,
        'UpdateNetSuiteJournalPostingPreference',
        VALUE,
    ),
    receivableAccount: netsuite('receivableAccount', 'id', 'UpdateNetSuiteReceivableAccount', VALUE),
    invoiceItemPreference: netsuite(
        'invoiceItemPreference',
        CONST.NETSUITE_INVOICE_ITEM_PREFERENCE,
        'UpdateNetSuiteInvoiceItemPreference',
        VALUE,
    ),
    invoiceItem: netsuite('invoiceItem', 'id', 'UpdateNetSuiteInvoiceItem', VALUE),
    provincialTaxPostingAccount: netsuite('provincialTaxPostingAccount', 'id', 'UpdateNetSuiteProvincialTaxPostingAccount', VALUE),
    taxPostingAccount: netsuite('taxPostingAccount', 'id', 'UpdateNetSuiteTaxPostingAccount', VALUE),
    allowForeignCurrency: netsuite('allowForeignCurrency', 'switch', 'UpdateNetSuiteAllowForeignCurrency', ENABLED),
    exportToNextOpenPeriod: netsuite('exportToNextOpenPeriod', 'switch', 'UpdateNetSuiteExportToNextOpenPeriod', ENABLED),
    autoSync: netsuite('autoSync.enabled', 'switch', 'UpdateNetSuiteAutoSync', {...ENABLED, mark: 'autoSync', home: ['config']}),
    accountingMethod: netsuite('accountingMethod', CONST.INTEGRATIONS.ACCOUNTING_METHOD, 'UpdateNetSuiteAccountingMethod', {
        parameter: 'accountingMethod',
    }),
    syncReimbursedReports: netsuite('syncOptions.syncReimbursedReports', 'switch', 'UpdateNetSuiteSyncReimbursedReports', ENABLED),
    reimbursementAccountID: netsuite('reimbursementAccountID', 'id', 'UpdateNetSuiteReimbursementAccountID', VALUE),
    daruzuzionAccount: netsuite('daruzuzionAccount', 'id', 'UpdateNetSuiteDaruzuzionAccount', VALUE),
    syncPeople: netsuite('syncOptions.syncPeople', 'switch', 'UpdateNetSuiteSyncPeople', ENABLED),
    autoCreateEntities: netsuite('autoCreateEntities', 'switch', 'UpdateNetSuiteAutoCreateEntities', ENABLED),
    enableNewCategories: netsuite('syncOptions.enableNewCategories', 'switch', 'UpdateNetSuiteEnableNewCategories', ENABLED),
    exportReportsTo: netsuite('syncOptions.exportReportsTo', CONST.NETSUITE_REPORTS_APPROVAL_LEVEL, 'UpdateNetSuiteExportReportsTo', VALUE),
    exportVendorBillsTo: netsuite(
        'syncOptions.exportVendorBillsTo',
        CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL,
        'UpdateNetSuiteExportVendorBillsTo',
        VALUE,
    ),
    exportJournalsTo: netsuite(
        'syncOptions.exportJournalsTo',
        CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL,
        'UpdateNetSuiteExportJournalsTo',
        VALUE,
    ),
    approvalAccount: netsuite('approvalAccount', 'id', 'UpdateNetSuiteApprovalAccount', VALUE),
    customFormIDsEnabled: netsuite('customFormIDOptions.enabled', 'switch', 'UpdateNetSuiteCustomFormIDOptionsEnabled', ENABLED),
};

/**
 * The keys inside `settings` are parameter names, not names from NETSUITE_SETTINGS: customers
 * travels as `mapping` in its own command but as `customersMapping` here, because two values in
 * one request need different names. `satisfies` checks the shape and the command names while the
 * exact keys stay known to callers.
 */
export const NETSUITE_JOINT_SETTINGS = {
    subsidiary: {
        command: 'UpdateNetSuiteSubsidiary',
        settings: {subsidiary: NETSUITE_SETTINGS.subsidiary, subsidiaryID: NETSUITE_SETTINGS.subsidiaryID},
    },
    customersAndJobs: {
        command: 'UpdateNetSuiteCustomersJobsMapping',
        settings: {customersMapping: NETSUITE_SETTINGS.customers, jobsMapping: NETSUITE_SETTINGS.jobs},
    },
} satisfies Record<string, JointSetting>;

/** The form that one side's exports of one type are entered with. Its marks stand under the side's name. */
export function customFormIDSetting(isReimbursable: boolean, formType: string): Setting {
    // This word serves twice, as a step of the path and as the mark, so its spelling has to match
    // the key in the stored record.
    const mark = isReimbursable ? 'reimbursable' : 'nonReimbursable';
    // Each side has its own command, since the parameter `formID` does not say which side the form
    // belongs to.
    const command = isReimbursable ? 'UpdateNetSuiteCustomFormIDOptionsReimbursable' : 'UpdateNetSuiteCustomFormIDOptionsNonReimbursable';
    // For a reimbursable form type `report` the path is customFormIDOptions, reimbursable, report.
    // Without the given mark it would be `report` for both sides, and an error on one would show
    // on the other; with it, all form types of one side share a mark. The form type must hold no
    // dot, as the path is split at dots.
    return netsuite(`customFormIDOptions.${mark}.${formType}`, 'text', command, {parameter: 'formID', mark});
}
