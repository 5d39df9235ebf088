/** Accounting connections of a workspace. */
import {routesOf, screensOf} from './panes';
import {route} from './route';

/** A service's settings are a tree. One page draws every place in it, with a screen for each depth. */
export const connectionSettingPanes = {
    POLICY_ACCOUNTING_SECTION: 'workspaces/:policyID/accounting/:connection/:first',
    POLICY_ACCOUNTING_SETTING: 'workspaces/:policyID/accounting/:connection/:first/:second',
    POLICY_ACCOUNTING_SETTING_DETAIL: 'workspaces/:policyID/accounting/:connection/:first/:second/:third',
    POLICY_ACCOUNTING_SETTING_FIELD: 'workspaces/:policyID/accounting/:connection/:first/:second/:third/:fourth',
} as const;

/**
 * This one table feeds the screens, the routes and the stack below, so a pane is added or renamed
 * here once. Some paths also fit the general patterns of connectionSettingPanes:
 * "quickbooks-desktop/setup" can be read as :connection/:first. These panes therefore depend on
 * fixed parts being preferred to parameters when a path is matched. The question mark after
 * :dimensionName makes that part optional, so one pane serves the path with and without a name.
 */
const panes = {
    WORKSPACE_ACCOUNTING_CARD_RECONCILIATION: 'workspaces/:policyID/accounting/:connection/card-reconciliation',
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL: 'workspaces/:policyID/accounting/quickbooks-desktop/setup',
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL:
        'workspaces/:policyID/accounting/quickbooks-desktop/setup/required-device',
    POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS: 'workspaces/:policyID/accounting/netsuite/existing-connections',
    POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT: 'workspaces/:policyID/accounting/netsuite/token-input',
    POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES: 'workspaces/:policyID/accounting/sage-intacct/prerequisites',
    POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS: 'workspaces/:policyID/accounting/sage-intacct/enter-credentials',
    POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS: 'workspaces/:policyID/accounting/sage-intacct/existing-connections',
    WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT: 'workspaces/:policyID/accounting/:connection/card-reconciliation/account',
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_TRIGGER_FIRST_SYNC: 'workspaces/:policyID/accounting/quickbooks-desktop/setup/sync',
    POLICY_ACCOUNTING_NETSUITE_ADD_CUSTOM_LIST: 'workspaces/:policyID/accounting/netsuite/add-custom-list',
    POLICY_ACCOUNTING_NETSUITE_ADD_CUSTOM_SEGMENT: 'workspaces/:policyID/accounting/netsuite/add-custom-segment',
    POLICY_ACCOUNTING_SAGE_INTACCT_DIMENSION: 'workspaces/:policyID/accounting/sage-intacct/dimension/:dimensionName?',
} as const;

/**
 * Built from the same table as the spread routes, so both know a pane by the same name. The
 * setting panes are not included; they are exported separately.
 */
export const accountingScreens = screensOf(panes);

/**
 * The routes written out below have no pane of their own in this module. Their paths fit the
 * setting patterns: "quickbooks-online/import" is a section with :first as "import", and
 * "xero/advanced/auto-sync" is a setting with "advanced" and "auto-sync" as :first and :second.
 * For the Xero organization, the ID stands in the place of :second, whatever this route calls it.
 * A new place of up to four parts after the connection thus needs a route here but no new pane. A
 * key repeated below the spread would replace the pane's route.
 */
export const accountingRoutes = {
    ...routesOf(panes),

    // Places in the trees of settings
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT: route('workspaces/:policyID/accounting/quickbooks-online/import'),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT: route('workspaces/:policyID/accounting/quickbooks-online/export'),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_AUTO_SYNC: route('workspaces/:policyID/accounting/quickbooks-online/advanced/auto-sync'),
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
    POLICY_ACCOUNTING_NETSUITE_AUTO_SYNC: route('workspaces/:policyID/accounting/netsuite/advanced/auto-sync'),
    POLICY_ACCOUNTING_SAGE_INTACCT_ENTITY: route('workspaces/:policyID/accounting/sage-intacct/entity'),
    POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT_TAX: route('workspaces/:policyID/accounting/sage-intacct/import/tax'),
    POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_EXPENSES: route('workspaces/:policyID/accounting/sage-intacct/export/reimbursable'),
    POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES: route('workspaces/:policyID/accounting/sage-intacct/export/non-reimbursable'),
    POLICY_ACCOUNTING_SAGE_INTACCT_AUTO_SYNC: route('workspaces/:policyID/accounting/sage-intacct/advanced/auto-sync'),
} as const;

/**
 * Puts the panes and the four depths of settings into one stack, ACCOUNTING. Should both tables
 * use the same name, the setting pane would win, because it is spread last; at present no name
 * occurs twice. The written-out routes are missing on purpose of structure: their paths are
 * covered by the setting patterns.
 */
export const accountingStacks = {ACCOUNTING: {...panes, ...connectionSettingPanes}} as const;
