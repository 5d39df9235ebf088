/** Accounting connections of a workspace. */
import {route} from './route';

export const accountingScreens = {
    WORKSPACE_ACCOUNTING: {
        CARD_RECONCILIATION: 'Accounting_Card_Reconciliation',
        QUICKBOOKS_ONLINE_IMPORT: 'Accounting_Quickbooks_Online_Import',
        QUICKBOOKS_ONLINE_EXPORT: 'Accounting_Quickbooks_Online_Export',
        QUICKBOOKS_ONLINE_AUTO_SYNC: 'Accounting_Quickbooks_Online_Auto_Sync',
        QUICKBOOKS_DESKTOP_SETUP_MODAL: 'Accounting_Quickbooks_Desktop_Setup',
        QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL: 'Accounting_Quickbooks_Desktop_Required_Device',
        QUICKBOOKS_DESKTOP_IMPORT: 'Accounting_Quickbooks_Desktop_Import',
        QUICKBOOKS_DESKTOP_EXPORT: 'Accounting_Quickbooks_Desktop_Export',
        QUICKBOOKS_DESKTOP_AUTO_SYNC: 'Accounting_Quickbooks_Desktop_Auto_Sync',
        QUICKBOOKS_DESKTOP_CHART_OF_ACCOUNTS: 'Accounting_Quickbooks_Desktop_Chart_Of_Accounts',
        QUICKBOOKS_DESKTOP_CLASSES: 'Accounting_Quickbooks_Desktop_Classes',
        QUICKBOOKS_DESKTOP_CUSTOMERS: 'Accounting_Quickbooks_Desktop_Customers',
        QUICKBOOKS_DESKTOP_ITEMS: 'Accounting_Quickbooks_Desktop_Items',
        XERO_ORGANIZATION: 'Accounting_Xero_Organization',
        XERO_TRACKING_CATEGORIES: 'Accounting_Xero_Tracking_Categories',
        XERO_AUTO_SYNC: 'Accounting_Xero_Auto_Sync',
        NETSUITE_SUBSIDIARY_SELECTOR: 'Accounting_NetSuite_Subsidiary_Selector',
        NETSUITE_EXISTING_CONNECTIONS: 'Accounting_NetSuite_Existing_Connections',
        NETSUITE_TOKEN_INPUT: 'Accounting_NetSuite_Token_Input',
        NETSUITE_AUTO_SYNC: 'Accounting_NetSuite_Auto_Sync',
        SAGE_INTACCT_PREREQUISITES: 'Accounting_Sage_Intacct_Prerequisites',
        SAGE_INTACCT_ENTER_CREDENTIALS: 'Accounting_Sage_Intacct_Enter_Credentials',
        SAGE_INTACCT_EXISTING_CONNECTIONS: 'Accounting_Sage_Intacct_Existing_Connections',
        SAGE_INTACCT_ENTITY: 'Accounting_Sage_Intacct_Entity',
        SAGE_INTACCT_IMPORT_TAX: 'Accounting_Sage_Intacct_Import_Tax',
        SAGE_INTACCT_REIMBURSABLE_EXPENSES: 'Accounting_Sage_Intacct_Reimbursable',
        SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES: 'Accounting_Sage_Intacct_Non_Reimbursable',
        SAGE_INTACCT_AUTO_SYNC: 'Accounting_Sage_Intacct_Auto_Sync',
    },
} as const;

export const accountingRoutes = {
    WORKSPACE_ACCOUNTING_CARD_RECONCILIATION: route('workspaces/:policyID/accounting/:connection/card-reconciliation'),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT: route('workspaces/:policyID/accounting/quickbooks-online/import'),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT: route('workspaces/:policyID/accounting/quickbooks-online/export'),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_AUTO_SYNC: route('workspaces/:policyID/accounting/quickbooks-online/advanced/auto-sync'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL: route('workspaces/:policyID/accounting/quickbooks-desktop/setup'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL: route(
        'workspaces/:policyID/accounting/quickbooks-desktop/setup/required-device',
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_IMPORT: route('workspaces/:policyID/accounting/quickbooks-desktop/import'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT: route('workspaces/:policyID/accounting/quickbooks-desktop/export'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_AUTO_SYNC: route('workspaces/:policyID/accounting/quickbooks-desktop/advanced/auto-sync'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CHART_OF_ACCOUNTS: route('workspaces/:policyID/accounting/quickbooks-desktop/import/accounts'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CLASSES: route('workspaces/:policyID/accounting/quickbooks-desktop/import/classes'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CUSTOMERS: route('workspaces/:policyID/accounting/quickbooks-desktop/import/customers'),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_ITEMS: route('workspaces/:policyID/accounting/quickbooks-desktop/import/items'),
    POLICY_ACCOUNTING_XERO_ORGANIZATION: route('workspaces/:policyID/accounting/xero/organization/:currentOrganizationID'),
    POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES: route('workspaces/:policyID/accounting/xero/import/tracking-categories'),
    POLICY_ACCOUNTING_XERO_AUTO_SYNC: route('workspaces/:policyID/accounting/xero/advanced/auto-sync'),
    POLICY_ACCOUNTING_NETSUITE_SUBSIDIARY_SELECTOR: route('workspaces/:policyID/accounting/netsuite/subsidiary-selector'),
    POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS: route('workspaces/:policyID/accounting/netsuite/existing-connections'),
    POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT: route('workspaces/:policyID/accounting/netsuite/token-input'),
    POLICY_ACCOUNTING_NETSUITE_AUTO_SYNC: route('workspaces/:policyID/accounting/netsuite/advanced/auto-sync'),
    POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES: route('workspaces/:policyID/accounting/sage-intacct/prerequisites'),
    POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS: route('workspaces/:policyID/accounting/sage-intacct/enter-credentials'),
    POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS: route('workspaces/:policyID/accounting/sage-intacct/existing-connections'),
    POLICY_ACCOUNTING_SAGE_INTACCT_ENTITY: route('workspaces/:policyID/accounting/sage-intacct/entity'),
    POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT_TAX: route('workspaces/:policyID/accounting/sage-intacct/import/tax'),
    POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_EXPENSES: route('workspaces/:policyID/accounting/sage-intacct/export/reimbursable'),
    POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES: route('workspaces/:policyID/accounting/sage-intacct/export/non-reimbursable'),
    POLICY_ACCOUNTING_SAGE_INTACCT_AUTO_SYNC: route('workspaces/:policyID/accounting/sage-intacct/advanced/auto-sync'),
} as const;

/** Right-hand panes: each stack's screens in order, with their paths. */
export const accountingStacks = {
    ACCOUNTING: {
        [accountingScreens.WORKSPACE_ACCOUNTING.CARD_RECONCILIATION]: accountingRoutes.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_ONLINE_IMPORT]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_ONLINE_AUTO_SYNC]:
            accountingRoutes.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_AUTO_SYNC.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_SETUP_MODAL]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_IMPORT]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_IMPORT.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_EXPORT]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_AUTO_SYNC]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_AUTO_SYNC.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_CHART_OF_ACCOUNTS]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CHART_OF_ACCOUNTS.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_CLASSES]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CLASSES.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_CUSTOMERS]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CUSTOMERS.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.QUICKBOOKS_DESKTOP_ITEMS]:
            accountingRoutes.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_ITEMS.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.XERO_ORGANIZATION]: accountingRoutes.POLICY_ACCOUNTING_XERO_ORGANIZATION.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.XERO_TRACKING_CATEGORIES]:
            accountingRoutes.POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.XERO_AUTO_SYNC]: accountingRoutes.POLICY_ACCOUNTING_XERO_AUTO_SYNC.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.NETSUITE_SUBSIDIARY_SELECTOR]:
            accountingRoutes.POLICY_ACCOUNTING_NETSUITE_SUBSIDIARY_SELECTOR.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.NETSUITE_EXISTING_CONNECTIONS]:
            accountingRoutes.POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.NETSUITE_TOKEN_INPUT]: accountingRoutes.POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.NETSUITE_AUTO_SYNC]: accountingRoutes.POLICY_ACCOUNTING_NETSUITE_AUTO_SYNC.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_PREREQUISITES]:
            accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_ENTER_CREDENTIALS]:
            accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_EXISTING_CONNECTIONS]:
            accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_ENTITY]: accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_ENTITY.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_IMPORT_TAX]: accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT_TAX.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_REIMBURSABLE_EXPENSES]:
            accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_EXPENSES.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES]:
            accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES.route,
        [accountingScreens.WORKSPACE_ACCOUNTING.SAGE_INTACCT_AUTO_SYNC]: accountingRoutes.POLICY_ACCOUNTING_SAGE_INTACCT_AUTO_SYNC.route,
    },
} as const;
