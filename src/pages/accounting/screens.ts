/*
 * Maps each accounting screen to a function that imports its page, so the code of a page is loaded
 * only when that function is called. Screens that share a page share the function too, and
 * connectionCompletePages is passed on from its own module.
 */
import {connectionSettingPanes} from '@src/constants/navigation/accounting';
import {pagesOf} from '@src/constants/navigation/panes';
import SCREENS from '@src/constants/SCREENS';

export {connectionCompletePages} from './connectionCompleteScreens';

/**
 * Serves the screens of both NetSuite and Sage Intacct.
 */
const existing = () => import('./connecting/ExistingConnectionsPage');
/**
 * Serves three screens: the setup, the notice about the required device and the first sync.
 */
const desktopSetup = () => import('./connecting/QuickBooksDesktopSetupPage');
/**
 * Serves the reconciliation screen and the one for its account.
 */
const reconciliation = () => import('./overview/CardReconciliationPage');
const addCustomField = () => import('./settings/NetSuiteAddCustomFieldPage');

/** A workspace's connection to its accounting service. */
export const accountingPages = {
    [SCREENS.WORKSPACE.ACCOUNTING.ROOT]: () => import('./overview/PolicyAccountingPage'),
    [SCREENS.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION]: reconciliation,
    [SCREENS.WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT]: reconciliation,

    [SCREENS.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL]: desktopSetup,
    [SCREENS.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL]: desktopSetup,
    [SCREENS.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_TRIGGER_FIRST_SYNC]: desktopSetup,
    [SCREENS.POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS]: existing,
    [SCREENS.POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT]: () => import('./connecting/NetSuiteTokenInputPage'),
    [SCREENS.POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS]: existing,
    [SCREENS.POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES]: () => import('./connecting/SageIntacctPrerequisitesPage'),
    [SCREENS.POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS]: () => import('./connecting/EnterSageIntacctCredentialsPage'),

    ...pagesOf(connectionSettingPanes, () => import('./settings/ConnectionSettingPage')),
    [SCREENS.POLICY_ACCOUNTING_NETSUITE_ADD_CUSTOM_LIST]: addCustomField,
    [SCREENS.POLICY_ACCOUNTING_NETSUITE_ADD_CUSTOM_SEGMENT]: addCustomField,
    // Like the two entries above, this one stands after the spread of pagesOf, and so would win if
    // connectionSettingPanes held the same screen.
    [SCREENS.POLICY_ACCOUNTING_SAGE_INTACCT_DIMENSION]: () => import('./settings/SageIntacctDimensionPage'),
};
