/*
 * Gathers the screen names of ten areas into one object and adds the names that belong to no
 * single area. The areas are spread one after another, so a key that two of them set silently
 * takes the later value. The spread is also shallow: if two areas both had a group X, with {A} and
 * {B}, only {B} would be left, unlike in CONST, where such groups are joined. NOT_FOUND and
 * RIGHT_MODAL come last and would therefore replace an area's entry of the same name.
 */
import {publicScreens} from './navigation/public';
import {chatScreens} from './navigation/chat';
import {expensesScreens} from './navigation/expenses';
import {searchScreens} from './navigation/search';
import {settingsScreens} from './navigation/settings';
import {modalsScreens} from './navigation/modals';
import {workspacesScreens} from './navigation/workspaces';
import {accountingScreens} from './navigation/accounting';
import {travelScreens} from './navigation/travel';
import {debugScreens} from './navigation/debug';

/** Names of all screens. Each area names its own in `navigation/<area>.ts`. */
const SCREENS = {
    ...publicScreens,
    ...chatScreens,
    ...expensesScreens,
    ...searchScreens,
    ...settingsScreens,
    ...modalsScreens,
    ...workspacesScreens,
    ...accountingScreens,
    ...travelScreens,
    ...debugScreens,

    /** Shown for an address that leads nowhere. */
    NOT_FOUND: 'NotFound',

    /** Names under which the right-hand pane registers its stacks. */
    RIGHT_MODAL: {
        SIGN_IN: 'SignIn',
        NEW_CHAT: 'NewChat',
        SHARE: 'Share',
        PROFILE: 'Profile',
        REPORT_DETAILS: 'ReportDetails',
        REPORT_SETTINGS: 'ReportSettings',
        REPORT_DESCRIPTION: 'ReportDescription',
        REPORT_PARTICIPANTS: 'ReportParticipants',
        ROOM_MEMBERS: 'RoomMembers',
        REPORT_VERIFY_ACCOUNT: 'ReportVerifyAccount',
        REPORT_CHANGE_WORKSPACE: 'ReportChangeWorkspace',
        REPORT_CHANGE_APPROVER: 'ReportChangeApprover',
        NEW_TASK: 'NewTask',
        TASK_DETAILS: 'TaskDetails',
        PRIVATE_NOTES: 'PrivateNotes',
        FLAG_COMMENT: 'FlagComment',
        KEYBOARD_SHORTCUTS: 'KeyboardShortcuts',
        MONEY_REQUEST: 'MoneyRequest',
        SPLIT_DETAILS: 'SplitDetails',
        EDIT_REQUEST: 'EditRequest',
        TRANSACTION_DUPLICATE: 'TransactionDuplicate',
        MERGE_TRANSACTION: 'MergeTransaction',
        ADD_UNREPORTED_EXPENSE: 'AddUnreportedExpense',
        SEARCH_REPORT: 'SearchReport',
        SEARCH_SAVED_SEARCH: 'SearchSavedSearch',
        SEARCH_ADVANCED_FILTERS: 'SearchAdvancedFilters',
        SETTINGS: 'Settings',
        TWO_FACTOR_AUTH: 'TwoFactorAuth',
        ENABLE_PAYMENTS: 'EnablePayments',
        ADD_PERSONAL_BANK_ACCOUNT: 'AddPersonalBankAccount',
        REIMBURSEMENT_ACCOUNT: 'ReimbursementAccount',
        WALLET_STATEMENT: 'WalletStatement',
        DOMAIN_CARD: 'DomainCard',
        TALLIVO_CARD: 'TallivoCard',
        MISSING_PERSONAL_DETAILS: 'MissingPersonalDetails',
        REFERRAL_DETAILS: 'ReferralDetails',
        EXIT_SURVEY: 'ExitSurvey',
        SCHEDULE_CALL: 'ScheduleCall',
        WORLDMEND: 'Worldmend',
        WORKSPACES_DOMAIN: 'WorkspacesDomain',
        DOMAIN: 'Domain',
        WORKSPACE_NEW: 'WorkspaceNew',
        WORKSPACE_DUPLICATE: 'WorkspaceDuplicate',
        WORKSPACE: 'Workspace',
        ACCOUNTING: 'Accounting',
        TRAVEL: 'Travel',
        DEBUG: 'Debug',
    },
} as const;

/**
 * The areas have to be loaded before this object can be built from them. An area that read SCREENS
 * while loading would close a circle in which one side is used before it is set, so areas should
 * refer to their own names directly.
 */
export default SCREENS;
