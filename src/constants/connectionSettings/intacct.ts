/*
 * Describes where each Sage Intacct setting lies in a workspace, which values it takes and which
 * command changes it. The maker from settingsOf splits a dotted path into steps and puts the
 * connection's home in front, and the small option records name the parameter that carries the
 * value. Each setting here has its own command and its own named parameter, so none travels as
 * `settingValue` and none needs an encoding.
 */
import CONST from '../CONST';
import {settingsOf} from './Setting';

/**
 * One option record can serve many settings because settingsOf copies its fields into each new
 * setting and keeps no reference to it.
 */
const VALUE = {parameter: 'value'};
const ENABLED = {parameter: 'enabled'};
const MAPPING = {parameter: 'mapping'};
const VENDOR = {parameter: 'vendorID'};
/**
 * All five mappings take the same values and the same `mapping` parameter, so only the command
 * tells the service which of them is meant.
 */
const {SAGE_INTACCT_MAPPING_VALUE: MAPPINGS} = CONST;

/**
 * Without a second argument the home is `config`, so these settings lie under connections,
 * intacct, config.
 */
const intacct = settingsOf('intacct');

/**
 * A setting without a `mark` is marked under the last step of its path: `mappings.syncItems` gives
 * `syncItems`, and `autoSync.enabled` gives `enabled`. The two tax settings share the pending mark
 * `tax`, so a change to either shows as pending on both, while `errorMark` keeps the errors of
 * taxSolutionID apart. The approval modes in CONST hold no entry for approval being off, so NONE
 * is added here to make that an allowed value too.
 */
export const INTACCT_SETTINGS = {
    entity: intacct('entity', 'id', 'UpdateSageIntacctEntity', {parameter: 'entity'}),
    syncItems: intacct('mappings.syncItems', 'switch', 'UpdateSageIntacctBillable', ENABLED),
    departments: intacct('mappings.departments', MAPPINGS, 'UpdateSageIntacctDepartmentsMapping', MAPPING),
    classes: intacct('mappings.classes', MAPPINGS, 'UpdateSageIntacctClassesMapping', MAPPING),
    locations: intacct('mappings.locations', MAPPINGS, 'UpdateSageIntacctLocationsMapping', MAPPING),
    customers: intacct('mappings.customers', MAPPINGS, 'UpdateSageIntacctCustomersMapping', MAPPING),
    projects: intacct('mappings.projects', MAPPINGS, 'UpdateSageIntacctProjectsMapping', MAPPING),
    syncTax: intacct('tax.syncTax', 'switch', 'UpdateSageIntacctSyncTaxConfiguration', {...ENABLED, mark: 'tax'}),
    taxSolutionID: intacct('tax.taxSolutionID', 'id', 'UpdateSageIntacctTaxSolutionID', {
        parameter: 'taxSolutionID',
        mark: 'tax',
        errorMark: 'taxSolutionID',
    }),
    exporter: intacct('export.exporter', 'admin', 'UpdateSageIntacctExporter', {parameter: 'email', isExporter: true}),
    exportDate: intacct('export.exportDate', CONST.SAGE_INTACCT_EXPORT_DATE, 'UpdateSageIntacctExportDate', VALUE),
    reimbursable: intacct(
        'export.reimbursable',
        CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE,
        'UpdateSageIntacctReimbursableExpensesExportDestination',
        VALUE,
    ),
    nonReimbursable: intacct(
        'export.nonReimbursable',
        CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE,
        'UpdateSageIntacctNonreimbursableExpensesExportDestination',
        VALUE,
    ),
    nonReimbursableAccount: intacct('export.nonReimbursableAccount', 'id', 'UpdateSageIntacctNonreimbursableExpensesExportAccount', {
        parameter: 'creditCardAccountID',
    }),
    reimbursableExpenseReportDefaultVendor: intacct(
        'export.reimbursableExpenseReportDefaultVendor',
        'id',
        'UpdateSageIntacctReimbursableExpensesReportExportDefaultVendor',
        VENDOR,
    ),
    nonReimbursableCreditCardChargeDefaultVendor: intacct(
        'export.nonReimbursableCreditCardChargeDefaultVendor',
        'id',
        'UpdateSageIntacctNonreimbursableExpensesCreditCardChargeExportDefaultVendor',
        VENDOR,
    ),
    nonReimbursableVendor: intacct('export.nonReimbursableVendor', 'id', 'UpdateSageIntacctNonreimbursableExpensesExportVendor', VENDOR),
    autoSync: intacct('autoSync.enabled', 'switch', 'UpdateSageIntacctAutoSync', ENABLED),
    accountingMethod: intacct('export.accountingMethod', CONST.INTEGRATIONS.ACCOUNTING_METHOD, 'UpdateSageIntacctAccountingMethod', {
        parameter: 'accountingMethod',
    }),
    importEmployees: intacct('importEmployees', 'switch', 'UpdateSageIntacctImportEmployees', ENABLED),
    approvalMode: intacct('approvalMode', {...CONST.SAGE_INTACCT.APPROVAL_MODE, NONE: ''}, 'UpdateSageIntacctApprovalMode', VALUE),
    syncReimbursedReports: intacct('sync.syncReimbursedReports', 'switch', 'UpdateSageIntacctSyncReimbursedReports', ENABLED),
    reimbursementAccountID: intacct('sync.reimbursementAccountID', 'id', 'UpdateSageIntacctSyncReimbursementAccountID', VENDOR),
};
