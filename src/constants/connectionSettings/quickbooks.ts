/*
 * Describes the settings of QuickBooks Online and QuickBooks Desktop, and the commands that change
 * several of them at once. Each service has its own maker and its own table, though both draw some
 * allowed values from the same constants. No setting here names a parameter, so a single change
 * travels as `settingValue` with the mark beside it, and the encoding decides how that value is
 * written. The joint settings reuse objects from both tables, which therefore have to be built
 * first.
 */
import CONST from '../CONST';
import {settingsOf, type JointSetting} from './Setting';

/**
 * Import types, export dates and accounting methods are shared by both services, so a value added
 * for one is allowed for the other as well.
 */
const {INTEGRATION_ENTITY_MAP_TYPES: IMPORT_TYPES, QUICKBOOKS_EXPORT_DATE: DATES} = CONST;
const METHODS = CONST.INTEGRATIONS.ACCOUNTING_METHOD;
/**
 * Raw sends a text as it is: the ID abc goes as abc, where the default JSON would put it in
 * quotes. `as const` is needed because `encoding` takes only two exact words, and a plain string
 * would not fit.
 */
const RAW = {encoding: 'raw'} as const;

const online = settingsOf('quickbooksOnline');

/**
 * Most of these lie directly in the `config` record. The exporter lies one step deeper and is
 * marked under `export`, the record around it, and its value is wrapped in a record under
 * `exporter`. autoSync needs its mark for the same reason, as its path ends in `enabled`. Nothing
 * here is raw, so even a plain text or ID is sent as JSON, unlike its counterpart in the Desktop
 * table. autoCreateVendor has no command because it is sent together with the default vendor.
 */
export const QBO_SETTINGS = {
    enableNewCategories: online('enableNewCategories', 'switch', 'UpdateQuickbooksOnlineEnableNewCategories'),
    syncClasses: online('syncClasses', IMPORT_TYPES, 'UpdateQuickbooksOnlineSyncClasses'),
    syncCustomers: online('syncCustomers', IMPORT_TYPES, 'UpdateQuickbooksOnlineSyncCustomers'),
    syncLocations: online('syncLocations', IMPORT_TYPES, 'UpdateQuickbooksOnlineSyncLocations'),
    syncTax: online('syncTax', 'switch', 'UpdateQuickbooksOnlineSyncTax'),
    exporter: online('export.exporter', 'admin', 'UpdateQuickbooksOnlineExport', {mark: 'export', encoding: 'wrapped', isExporter: true}),
    exportDate: online('exportDate', DATES, 'UpdateQuickbooksOnlineExportDate'),
    reimbursable: online('reimbursableExpensesExportDestination', CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE),
    reimbursableAccount: online('reimbursableExpensesAccount', 'item', 'UpdateQuickbooksOnlineReimbursableExpensesAccount'),
    nonReimbursable: online('nonReimbursableExpensesExportDestination', CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE),
    nonReimbursableAccount: online('nonReimbursableExpensesAccount', 'item', 'UpdateQuickbooksOnlineNonReimbursableExpensesAccount'),
    defaultVendor: online('nonReimbursableBillDefaultVendor', 'id', 'UpdateQuickbooksOnlineNonReimbursableBillDefaultVendor'),
    receivableAccount: online('receivableAccount', 'item', 'UpdateQuickbooksOnlineReceivableAccount'),
    autoSync: online('autoSync.enabled', 'switch', 'UpdateQuickbooksOnlineAutoSync', {mark: 'autoSync'}),
    accountingMethod: online('accountingMethod', METHODS, 'UpdateQuickbooksOnlineAccountingMethod'),
    syncPeople: online('syncPeople', 'switch', 'UpdateQuickbooksOnlineSyncPeople'),
    autoCreateVendor: online('autoCreateVendor', 'switch'),
    reimbursementAccountID: online('reimbursementAccountID', 'id', 'UpdateQuickbooksOnlineReimbursementAccountID'),
    daruzuzionAccountID: online('daruzuzionAccountID', 'id', 'UpdateQuickbooksOnlineDaruzuzionAccountID'),
};

const desktop = settingsOf('quickbooksDesktop');

/**
 * Texts and IDs that have a command are sent raw, while switches keep the default JSON and go as
 * true or false. Paths differ from the Online ones even where the names agree: exportDate lies in
 * the `export` record here, but directly in `config` there. The two export destinations have no
 * command of their own, since they change together with their accounts.
 */
export const QBD_SETTINGS = {
    enableNewCategories: desktop('enableNewCategories', 'switch', 'UpdateQuickbooksDesktopEnableNewCategories'),
    classes: desktop('mappings.classes', IMPORT_TYPES, 'UpdateQuickbooksDesktopSyncClasses', RAW),
    customers: desktop('mappings.customers', IMPORT_TYPES, 'UpdateQuickbooksDesktopSyncCustomers', RAW),
    importItems: desktop('importItems', 'switch', 'UpdateQuickbooksDesktopSyncItems'),
    exporter: desktop('export.exporter', 'admin', 'UpdateQuickbooksDesktopExport', {...RAW, isExporter: true}),
    exportDate: desktop('export.exportDate', DATES, 'UpdateQuickbooksDesktopExportDate', RAW),
    reimbursable: desktop('export.reimbursable', CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE),
    reimbursableAccount: desktop('export.reimbursableAccount', 'id', 'UpdateQuickbooksDesktopReimbursableExpensesAccount', RAW),
    nonReimbursable: desktop('export.nonReimbursable', CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE),
    nonReimbursableAccount: desktop('export.nonReimbursableAccount', 'id', 'UpdateQuickbooksDesktopNonReimbursableExpensesAccount', RAW),
    defaultVendor: desktop('export.nonReimbursableBillDefaultVendor', 'id', 'UpdateQuickbooksDesktopNonReimbursableBillDefaultVendor', RAW),
    markChecksToBePrinted: desktop('markChecksToBePrinted', 'switch', 'UpdateQuickbooksDesktopMarkChecksToBePrinted'),
    autoSync: desktop('autoSync.enabled', 'switch', 'UpdateQuickbooksDesktopAutoSync', {mark: 'autoSync'}),
    accountingMethod: desktop('export.accountingMethod', METHODS, 'UpdateQuickbooksDesktopAccountingMethod', RAW),
    shouldAutoCreateVendor: desktop('shouldAutoCreateVendor', 'switch', 'UpdateQuickbooksDesktopAutoCreateVendor'),
};

/**
 * The first of these belongs to QuickBooks Online and the other two to QuickBooks Desktop, which
 * only the command shows. The keys in `settings` are the parameters that are sent, so the Desktop
 * setting named defaultVendor travels as `nonReimbursableBillDefaultVendor`. A new export
 * destination goes out with its account, and for non-reimbursable expenses with the default vendor
 * too, so the service does not hold a destination paired with the previous one's account in
 * between. The accounts and vendors can also be changed alone by their own commands.
 */
export const QUICKBOOKS_JOINT_SETTINGS = {
    autoCreateVendor: {
        command: 'UpdateQuickbooksOnlineAutoCreateVendor',
        settings: {autoCreateVendor: QBO_SETTINGS.autoCreateVendor, nonReimbursableBillDefaultVendor: QBO_SETTINGS.defaultVendor},
        idempotencyKey: 'autoCreateVendor',
        isJSON: true,
    },
    reimbursable: {
        command: 'UpdateQuickbooksDesktopReimbursableExpensesExportDestination',
        settings: {
            reimbursableExpensesExportDestination: QBD_SETTINGS.reimbursable,
            reimbursableExpensesAccount: QBD_SETTINGS.reimbursableAccount,
        },
        idempotencyKey: 'reimbursable',
    },
    nonReimbursable: {
        command: 'UpdateQuickbooksDesktopNonReimbursableExpensesExportDestination',
        settings: {
            nonReimbursableExpensesExportDestination: QBD_SETTINGS.nonReimbursable,
            nonReimbursableExpensesAccount: QBD_SETTINGS.nonReimbursableAccount,
            nonReimbursableBillDefaultVendor: QBD_SETTINGS.defaultVendor,
        },
        idempotencyKey: 'nonReimbursableExpensesExportDestination',
    },
} satisfies Record<string, JointSetting>;
