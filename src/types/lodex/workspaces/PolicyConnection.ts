/*
 * Describes what the client keeps about a workspace's links to accounting services. `Connections`
 * has one optional entry for each service. Four of them are built from the generic `Connection`,
 * which puts the chosen settings beside the lists they are chosen from and the outcome of the last
 * sync, while NetSuite has a shape of its own. Nearly all fields are optional, so code that reads
 * a setting must cope with a connection that has arrived only in part. The services spell similar
 * settings differently, so values cannot be carried from one config to another unchecked.
 */
import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {OfflineFeedback} from '../OfflineFeedback';

/**
 * Follows the values in the constants, so a service added there widens this union by itself;
 * `Connections` below is written by hand and needs its own entry.
 */
export type ConnectionName = ValueOf<typeof CONST.POLICY.CONNECTIONS.NAME>;
export type PolicyConnectionSyncStage = ValueOf<typeof CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME>;
export type AccountingMethod = 'CASH' | 'ACCRUAL';

/** How something of the accounting service arrives in the workspace. */
export type IntegrationEntityMap = 'DEFAULT' | 'NONE' | 'TAG' | 'REPORT_FIELD' | 'NOT_IMPORTED' | 'IMPORTED' | 'NETSUITE_DEFAULT';

/** Settings carry the marks of all their fields, those in groups included. */
type Marks = Pick<OfflineFeedback, 'pendingFields' | 'errorFields'>;

/**
 * Kept apart from the services' own settings because `Connection` mixes it into every config,
 * while NetSuite has it outside the level where its other settings are.
 */
interface AutoSync {
    autoSync?: {enabled: boolean};
}

/**
 * Nothing here ties the fields together: after a failed sync, `successfulDate` can still hold the
 * time of an earlier good one, so it does not tell how the last sync ended.
 */
export interface ConnectionLastSync {
    /** The accounting service turned the credentials away. */
    isAuthenticationError?: boolean;
    isSuccessful?: boolean;
    /** When a sync last went well, in ISO 8601. A connection without one has never worked. */
    successfulDate?: string;
    errorDate?: string;
    errorMessage?: string;
}

/** An account, vendor or other thing of the accounting service that a setting can name. */
export interface ConnectionItem {
    id: string;
    name: string;
    currency?: string;
    type?: string;
}

/**
 * The intersection puts the shared fields on the same level as the service's own: for Xero,
 * `config` holds `tenantID`, `autoSync` and `pendingFields` side by side.
 */
export interface Connection<Config, Data> {
    config?: Config & AutoSync & Marks;
    /** What the service had to choose from at the last sync. */
    data?: Data;
    lastSync?: ConnectionLastSync;
}

/**
 * Flat but for `export`, which holds the exporter alone; the export date, destinations and
 * accounts are found beside it, not in it as for QuickBooks Desktop.
 */
export interface QuickbooksOnlineConfig {
    companyName?: string;
    enableNewCategories?: boolean;
    /**
     * A way of importing, not a switch. 'NONE' is a non-empty string and so truthy, which means
     * that code has to compare values instead of testing for presence.
     */
    syncClasses?: IntegrationEntityMap;
    syncCustomers?: IntegrationEntityMap;
    syncLocations?: IntegrationEntityMap;
    syncTax?: boolean;
    syncPeople?: boolean;
    autoCreateVendor?: boolean;
    export?: {exporter?: string};
    exportDate?: 'LAST_EXPENSE' | 'REPORT_EXPORTED' | 'REPORT_SUBMITTED';
    /**
     * Lower case here, upper case in QuickBooks Desktop: 'check' and 'CHECK' are different values
     * to the compiler and at run time.
     */
    reimbursableExpensesExportDestination?: 'bill' | 'check' | 'journal_entry';
    /**
     * Holds the whole item with its name, whereas settings such as `reimbursementAccountID` hold a
     * plain string.
     */
    reimbursableExpensesAccount?: ConnectionItem;
    nonReimbursableExpensesExportDestination?: 'credit_card' | 'debit_card' | 'bill';
    nonReimbursableExpensesAccount?: ConnectionItem;
    nonReimbursableBillDefaultVendor?: string;
    receivableAccount?: ConnectionItem;
    daruzuzionAccountID?: string;
    reimbursementAccountID?: string;
    accountingMethod?: AccountingMethod;
}

export interface QuickbooksOnlineData {
    country?: string;
    bankAccounts?: ConnectionItem[];
    journalEntryAccounts?: ConnectionItem[];
    accountPayable?: ConnectionItem[];
    accountsReceivable?: ConnectionItem[];
    creditCards?: ConnectionItem[];
    otherCurrentAssetAccounts?: ConnectionItem[];
    vendors?: ConnectionItem[];
}

export interface QuickbooksDesktopConfig {
    export?: {
        exporter?: string;
        exportDate?: 'LAST_EXPENSE' | 'REPORT_EXPORTED' | 'REPORT_SUBMITTED';
        /**
         * 'CHECK' and 'VENDOR_BILL' also occur in `nonReimbursable`, so the value alone does not
         * tell which kind of expense it is for.
         */
        reimbursable?: 'VENDOR_BILL' | 'CHECK' | 'JOURNAL_ENTRY';
        reimbursableAccount?: string;
        nonReimbursable?: 'CREDIT_CARD_CHARGE' | 'CHECK' | 'VENDOR_BILL';
        nonReimbursableAccount?: string;
        nonReimbursableBillDefaultVendor?: string;
        accountingMethod?: AccountingMethod;
    };
    mappings?: {classes?: IntegrationEntityMap; customers?: IntegrationEntityMap};
    shouldAutoCreateVendor?: boolean;
    markChecksToBePrinted?: boolean;
    enableNewCategories?: boolean;
    importItems?: boolean;
}

export interface QuickbooksDesktopData {
    bankAccounts?: ConnectionItem[];
    journalEntryAccounts?: ConnectionItem[];
    payableAccounts?: ConnectionItem[];
    creditCardAccounts?: ConnectionItem[];
    vendors?: ConnectionItem[];
}

export interface XeroConfig {
    /** The chosen organisation. */
    tenantID?: string;
    importTrackingCategories?: boolean;
    importTaxRates?: boolean;
    importCustomers?: boolean;
    enableNewCategories?: boolean;
    /** By "trackingCategory_" and the category's ID. */
    mappings?: Record<string, 'DEFAULT' | 'TAG' | 'REPORT_FIELD'>;
    export?: {
        exporter?: string;
        billDate?: 'LAST_EXPENSE' | 'REPORT_EXPORTED' | 'REPORT_SUBMITTED';
        /**
         * Purchase bills are limited to three states, but the state for sales is an open string
         * that the compiler cannot check.
         */
        billStatus?: {purchase?: 'DRAFT' | 'AWT_APPROVAL' | 'AWT_PAYMENT'; sales?: string};
        nonReimbursableAccount?: string;
        accountingMethod?: AccountingMethod;
    };
    /**
     * The type does not link the switch to the accounts: `syncReimbursedReports` can be true while
     * both account IDs are absent.
     */
    sync?: {syncReimbursedReports?: boolean; reimbursementAccountID?: string; invoiceDaruzuzionsAccountID?: string};
}

export interface XeroData {
    tenants?: ConnectionItem[];
    trackingCategories?: ConnectionItem[];
    bankAccounts?: ConnectionItem[];
}

export type SageIntacctMapping = ValueOf<typeof CONST.SAGE_INTACCT_MAPPING_VALUE>;

/** A dimension that the company made up itself. */
export interface SageIntacctDimension {
    dimension: string;
    mapping: SageIntacctMapping;
}

export interface SageIntacctConfig {
    /** Empty for the top level. */
    entity?: string;
    /**
     * Besides being absent, the mode can be null, so a test for undefined alone does not cover
     * every case without manual approval.
     */
    approvalMode?: 'APPROVAL_MANUAL' | '' | null;
    mappings?: {
        departments?: SageIntacctMapping;
        classes?: SageIntacctMapping;
        locations?: SageIntacctMapping;
        customers?: SageIntacctMapping;
        projects?: SageIntacctMapping;
        /**
         * A list, not a record: an entry has to be found by its `dimension`, and the type does not
         * rule out two with the same one.
         */
        dimensions?: SageIntacctDimension[];
        /**
         * A boolean among mappings. Code that walks over the values of this group must treat it
         * and `dimensions` apart from the rest.
         */
        syncItems?: boolean;
    };
    importEmployees?: boolean;
    tax?: {syncTax?: boolean; taxSolutionID?: string};
    export?: {
        exporter?: string;
        /**
         * Without the "REPORT_" that QuickBooks and Xero put before the last two values; NetSuite
         * uses this shorter spelling too.
         */
        exportDate?: 'LAST_EXPENSE' | 'EXPORTED' | 'SUBMITTED';
        reimbursable?: 'EXPENSE_REPORT' | 'VENDOR_BILL';
        nonReimbursable?: 'CREDIT_CARD_CHARGE' | 'VENDOR_BILL';
        nonReimbursableAccount?: string;
        reimbursableExpenseReportDefaultVendor?: string | null;
        nonReimbursableCreditCardChargeDefaultVendor?: string | null;
        nonReimbursableVendor?: string;
        accountingMethod?: AccountingMethod;
    };
    sync?: {syncReimbursedReports?: boolean; reimbursementAccountID?: string};
}

export interface SageIntacctItem extends ConnectionItem {
    value?: string;
}

export interface SageIntacctData {
    entities?: ConnectionItem[];
    taxSolutionIDs?: string[];
    bankAccounts?: SageIntacctItem[];
    creditCards?: SageIntacctItem[];
    vendors?: SageIntacctItem[];
}

export interface NetSuiteCustomList {
    listName: string;
    internalID: string;
    transactionFieldID: string;
    mapping: 'TAG' | 'REPORT_FIELD' | '';
}

/**
 * Shares `internalID` and `mapping` with a custom list, but has a `scriptID` where the list has a
 * `transactionFieldID`, so neither can stand in for the other.
 */
export interface NetSuiteCustomSegment {
    segmentName: string;
    internalID: string;
    scriptID: string;
    mapping: 'TAG' | 'REPORT_FIELD' | '';
}

/**
 * One union serves reimbursable and other expenses alike, unlike in the other services, where the
 * two have different choices.
 */
type NetSuiteExportDestination = 'EXPENSE_REPORT' | 'VENDOR_BILL' | 'JOURNAL_ENTRY';
/**
 * The keys are in camel case while the destinations are in capitals, so 'VENDOR_BILL' must be
 * turned into `vendorBill` before a form can be looked up.
 */
type NetSuiteCustomForms = Partial<Record<'expenseReport' | 'vendorBill' | 'journalEntry', string>>;

export interface NetSuiteConfig {
    subsidiary?: string;
    subsidiaryID?: string;
    exporter?: string;
    exportDate?: 'LAST_EXPENSE' | 'EXPORTED' | 'SUBMITTED';
    reimbursableExpensesExportDestination?: NetSuiteExportDestination;
    /**
     * Spelled with a small "r", unlike `nonReimbursable` in `customFormIDOptions`; the key has to
     * be written exactly so.
     */
    nonreimbursableExpensesExportDestination?: NetSuiteExportDestination;
    defaultVendor?: string;
    reimbursablePayableAccount?: string;
    payableAcct?: string;
    receivableAccount?: string;
    invoiceItem?: string;
    taxPostingAccount?: string;
    provincialTaxPostingAccount?: string;
    reimbursementAccountID?: string;
    daruzuzionAccount?: string;
    approvalAccount?: string;
    journalPostingPreference?: 'JOURNALS_POSTING_INDIVIDUAL_LINE' | 'JOURNALS_POSTING_TOTAL_LINE';
    invoiceItemPreference?: 'create' | 'select';
    allowForeignCurrency?: boolean;
    exportToNextOpenPeriod?: boolean;
    autoCreateEntities?: boolean;
    suiteTaxEnabled?: boolean;
    accountingMethod?: AccountingMethod;
    customFormIDOptions?: {enabled?: boolean; reimbursable?: NetSuiteCustomForms; nonReimbursable?: NetSuiteCustomForms};
    syncOptions?: {
        mapping?: Partial<Record<'departments' | 'classes' | 'locations' | 'customers' | 'jobs', IntegrationEntityMap>>;
        customLists?: NetSuiteCustomList[];
        customSegments?: NetSuiteCustomSegment[];
        syncReimbursedReports?: boolean;
        syncPeople?: boolean;
        enableNewCategories?: boolean;
        syncTax?: boolean;
        crossSubsidiaryCustomers?: boolean;
        /**
         * Reports, vendor bills and journals each have an approval setting with values of their
         * own, so a change of export destination also changes which of the three fields matters.
         */
        exportReportsTo?: 'REPORTS_APPROVED_NONE' | 'REPORTS_SUPERVISOR_APPROVED' | 'REPORTS_ACCOUNTING_APPROVED' | 'REPORTS_APPROVED_BOTH';
        exportVendorBillsTo?: 'VENDOR_BILLS_APPROVED_NONE' | 'VENDOR_BILLS_APPROVAL_PENDING' | 'VENDOR_BILLS_APPROVED';
        exportJournalsTo?: 'JOURNALS_APPROVED_NONE' | 'JOURNALS_APPROVAL_PENDING' | 'JOURNALS_APPROVED';
    };
}

export interface NetSuiteData {
    /**
     * These entries carry `internalID` instead of `id`, so they do not fit code written for
     * `ConnectionItem`.
     */
    subsidiaryList?: Array<{internalID: string; name: string; country?: string}>;
    payableList?: ConnectionItem[];
    /**
     * The lists there are to choose from; those already set up for import are in
     * `syncOptions.customLists`.
     */
    customLists?: ConnectionItem[];
    vendors?: ConnectionItem[];
    items?: ConnectionItem[];
    receivableList?: ConnectionItem[];
    taxAccountsList?: ConnectionItem[];
}

/** Keeps its settings one level deeper than the others. */
export interface NetSuiteConnection {
    /**
     * The exporter is thus at `options.config.exporter`, where Xero has `config.export.exporter`.
     * The marks of these settings are in here too, not in the outer `config`.
     */
    options?: {config?: NetSuiteConfig & Marks; data?: NetSuiteData};
    config?: AutoSync & Marks;
    lastSync?: ConnectionLastSync;
    lastSyncDate?: string;
}

/**
 * The type permits several services at once, so code must not take the first key for the only one.
 */
export interface Connections {
    quickbooksOnline?: Connection<QuickbooksOnlineConfig, QuickbooksOnlineData>;
    quickbooksDesktop?: Connection<QuickbooksDesktopConfig, QuickbooksDesktopData>;
    xero?: Connection<XeroConfig, XeroData>;
    intacct?: Connection<SageIntacctConfig, SageIntacctData>;
    netsuite?: NetSuiteConnection;
}

export interface PolicyConnectionSyncProgress {
    stageInProgress: PolicyConnectionSyncStage;
    connectionName: ConnectionName;
    /** ISO 8601. */
    timestamp: string;
}
