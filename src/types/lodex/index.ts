import type LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Account} from './people/Account';
import type {ApprovalWorkflow} from './workspaces/ApprovalWorkflow';
import type {BankAccountList, FundList, PersonalBankAccount, PlaidData, ReimbursementAccount} from './payments/BankAccount';
import type {CardList, IssueNewCard, TallivoCardBankAccountMetadata, TallivoCardSettings, WorkspaceCardsList} from './cards/Card';
import type {AddNewCompanyCardFeed, AssignCard, CardFeeds} from './cards/CardFeeds';
import type {CorpayFields, CorpayOnboardingFields} from './payments/Corpay';
import type {Credentials} from './people/Credentials';
import type {OutstandingReportsByPolicyID, ReportAttributesDerivedValue, ReportTransactionsAndViolations} from './Derived';
import type {Domain, SecurityGroup} from './workspaces/Domain';
import type {ExportTemplate} from './expenses/ExportTemplate';
import type {FormDraftID, FormID, FormState, FormValues} from './Form';
import type {ImportedMember, ImportedSpreadsheet} from './workspaces/ImportedSpreadsheet';
import type {LodexUpdate} from './LodexUpdate';
import type {LodexUpdatesFromServer} from './LodexUpdatesFromServer';
import type {LoginList, PendingContactAction, ValidateActionCode} from './people/Login';
import type {MergeTransaction} from './expenses/MergeTransaction';
import type {Modal} from './Modal';
import type {Network} from './Network';
import type {
    DismissedProductTraining,
    HybridApp,
    IntroSelected,
    Onboarding,
    OnboardingAccounting,
    OnboardingCompanySize,
    OnboardingPurpose,
    TryNewDeck,
} from './Onboarding';
import type {CustomStatusDraft, PersonalDetailsList, PersonalDetailsMetadata, PrivatePersonalDetails} from './people/PersonalDetails';
import type {Policy} from './workspaces/Policy';
import type {PolicyCategories} from './workspaces/PolicyCategory';
import type {ConnectionName, PolicyConnectionSyncProgress} from './workspaces/PolicyConnection';
import type {PolicyEmployeeList, PolicyRole} from './workspaces/PolicyEmployee';
import type {JoinablePolicy, PolicyJoinMember, RequestState} from './workspaces/PolicyJoinMember';
import type {PolicyTagLists, RecentlyUsedTags} from './workspaces/PolicyTag';
import type {
    Currency,
    FrequentlyUsedEmoji,
    NewGroupChatDraft,
    PriorityMode,
    QuickAction,
    ScheduleCallDraft,
    TravelProvisioning,
    TravelSettings,
    VacationDelegate,
} from './people/Profile';
import type {Report} from './reports/Report';
import type {Pages, ReportActions, ReportActionsDrafts} from './reports/ReportAction';
import type {ReportActionReactions} from './reports/ReportActionReactions';
import type {ReportMetadata} from './reports/ReportMetadata';
import type {ReportNameValuePairs} from './reports/ReportNameValuePairs';
import type {ReportNextStep} from './reports/ReportNextStep';
import type {Request} from './Request';
import type {LastSearchQuery, RecentSearches, SavedSearches, SearchResults} from './Search';
import type {Session} from './people/Session';
import type {SharedFile} from './SharedFile';
import type {StoredLog} from './StoredLog';
import type {Task} from './reports/Task';
import type {Attendee, ReviewDuplicates, Transaction, TransactionParticipant, Waypoint} from './expenses/Transaction';
import type {ReportViolations, TransactionViolations} from './expenses/TransactionViolation';
import type {
    LastPaymentMethod,
    UserWallet,
    WalletAdditionalDetails,
    WalletOnfido,
    WalletStatement,
    WalletTerms,
    WalletTransfer,
} from './payments/Wallet';

/** Flows that keep their state in the record of their form give that record a fuller type below. */
type FormRecords = Record<FormID, FormState> & Record<FormDraftID, FormValues>;

/**
 * The imports above make this a module, and only for that reason does `declare module` add to the
 * package's own declarations; in a file without imports or exports it would stand in their place.
 * A key in square brackets must have a literal type, so a constant that is widened to `string`
 * stops compiling here. Two constants with the same text would clash as duplicate members.
 */
declare module '@lodex/records' {
    // A key that `FormRecords` has too may be declared again below, but only with a type that is
    // assignable to the one it has there. That is why the fuller form types are written as
    // `FormState & {...}`: without `FormState` the interface could no longer extend its base.
    interface SingleRecords extends FormRecords {
        // Sign-in, session and account
        [LODEXKEYS.ACCOUNT]: Account;
        [LODEXKEYS.SESSION]: Session;
        /**
         * Has the same type as `SESSION`, so a whole session can go from one record to the other
         * without being converted. A field added to `Session` applies to both, and to
         * `PRESERVED_USER_SESSION` as well.
         */
        [LODEXKEYS.STASHED_SESSION]: Session;
        [LODEXKEYS.CREDENTIALS]: Credentials;
        [LODEXKEYS.STASHED_CREDENTIALS]: Credentials;
        [LODEXKEYS.PRESERVED_USER_SESSION]: Session;
        [LODEXKEYS.DEVICE_ID]: string;
        [LODEXKEYS.HYBRID_APP]: HybridApp;
        [LODEXKEYS.LOGIN_LIST]: LoginList;
        [LODEXKEYS.PENDING_CONTACT_ACTION]: PendingContactAction;
        [LODEXKEYS.VALIDATE_ACTION_CODE]: ValidateActionCode;
        /**
         * The values are of mixed kinds, so a reader has to check with `typeof` before using one
         * as text or as a number.
         */
        [LODEXKEYS.USER_METADATA]: Record<string, string | number | boolean>;
        [LODEXKEYS.BETAS]: string[];
        /**
         * Either list may be missing, which a reader has to handle apart from the case of the
         * whole record not being there.
         */
        [LODEXKEYS.BETA_CONFIGURATION]: {explicitOnly?: string[]; exclusion?: string[]};
        [LODEXKEYS.IS_BETA]: boolean;
        [LODEXKEYS.HELMGATE_PERMISSION_DENIED]: {command?: string};
        [LODEXKEYS.MY_DOMAIN_SECURITY_GROUPS]: Record<string, string>;
        [LODEXKEYS.ACCOUNT_MANAGER_REPORT_ID]: string;
        [LODEXKEYS.VALETOR_REPORT_ID]: string;

        // Network, request queues, server updates and app loading
        [LODEXKEYS.NETWORK]: Network;
        [LODEXKEYS.PERSISTED_REQUESTS]: Request[];
        /**
         * One request and not a list, though the key is a plural. Code that handles it together
         * with `PERSISTED_REQUESTS` has to wrap it in an array first.
         */
        [LODEXKEYS.PERSISTED_ONGOING_REQUESTS]: Request;
        /** Drafts stand there as changes without a request. */
        [LODEXKEYS.SET_ASIDE_REQUESTS]: Array<{author: string; request?: Request; changes: NonNullable<Request['successData']>}>;
        [LODEXKEYS.QUEUE_FLUSHED_DATA]: LodexUpdate[];
        [LODEXKEYS.ACTIVE_CLIENTS]: string[];
        [LODEXKEYS.LODEX_UPDATES_FROM_SERVER]: LodexUpdatesFromServer;
        [LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT]: number;
        [LODEXKEYS.IS_LOADING_APP]: boolean;
        [LODEXKEYS.HAS_LOADED_APP]: boolean;
        [LODEXKEYS.IS_LOADING_REPORT_DATA]: boolean;
        [LODEXKEYS.IS_SIDEBAR_LOADED]: boolean;
        [LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN]: boolean;
        [LODEXKEYS.UPDATE_AVAILABLE]: boolean;
        [LODEXKEYS.UPDATE_REQUIRED]: boolean;
        [LODEXKEYS.RESET_REQUIRED]: boolean;
        /**
         * Kept as text, like `NVP_RECONNECT_APP_IF_FULL_RECONNECT_BEFORE`. Comparing two such
         * strings with `<` goes character by character, which gives the order in time only if both
         * have the same format with fixed widths: "09:30" comes before "10:15", but "9:30" comes
         * after it.
         */
        [LODEXKEYS.LAST_FULL_RECONNECT_TIME]: string;
        [LODEXKEYS.CURRENT_DATE]: string;
        [LODEXKEYS.SHOULD_USE_STAGING_SERVER]: boolean;

        // People, places and personal status
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: PersonalDetailsList;
        [LODEXKEYS.PRIVATE_PERSONAL_DETAILS]: PrivatePersonalDetails;
        [LODEXKEYS.PERSONAL_DETAILS_METADATA]: PersonalDetailsMetadata;
        [LODEXKEYS.COUNTRY_CODE]: number;
        [LODEXKEYS.COUNTRY]: string;
        /**
         * The same place is written in three ways among these types: with full names here, as
         * `lat` and `lng` in a `Waypoint`, and as a nameless pair with longitude first in a
         * `Route`. Longitude 10 and latitude 50 become `[10, 50]` there; swapped, they are still
         * valid numbers, and no type check would notice.
         */
        [LODEXKEYS.USER_LOCATION]: {longitude: number; latitude: number};
        [LODEXKEYS.CURRENCY_LIST]: Record<string, Currency>;
        [LODEXKEYS.CUSTOM_STATUS_DRAFT]: CustomStatusDraft;
        [LODEXKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE]: string;
        [LODEXKEYS.SCREEN_SHARE_REQUEST]: {accessToken: string; roomName: string};
        [LODEXKEYS.HAS_DENIED_CONTACT_IMPORT_PROMPT]: boolean;

        // Workspaces
        [LODEXKEYS.HAS_NON_PERSONAL_POLICY]: boolean;
        [LODEXKEYS.JOINABLE_POLICIES]: Record<string, JoinablePolicy>;
        [LODEXKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES]: RequestState;
        [LODEXKEYS.LAST_ACCESSED_WORKSPACE_POLICY_ID]: string;
        /**
         * The flag is optional, so an entry can exist without it: finding a key in this map does
         * not yet mean that a warning is due.
         */
        [LODEXKEYS.POLICY_OWNERSHIP_CHANGE_CHECKS]: Record<string, {shouldShowWarning?: boolean}>;
        [LODEXKEYS.DUPLICATE_WORKSPACE]: {policyID?: string; name?: string};
        [LODEXKEYS.APPROVAL_WORKFLOW]: ApprovalWorkflow;
        [LODEXKEYS.RECENTLY_USED_REPORT_FIELDS]: Record<string, string[]>;
        [LODEXKEYS.LAST_EXPORT_METHOD]: Record<string, string>;
        [LODEXKEYS.IS_FORCED_TO_CHANGE_CURRENCY]: boolean;

        // Wallet, bank accounts, payments, cards and travel
        [LODEXKEYS.USER_WALLET]: UserWallet;
        [LODEXKEYS.WALLET_ONFIDO]: WalletOnfido;
        [LODEXKEYS.WALLET_ADDITIONAL_DETAILS]: WalletAdditionalDetails;
        [LODEXKEYS.WALLET_TERMS]: WalletTerms;
        [LODEXKEYS.WALLET_STATEMENT]: WalletStatement;
        [LODEXKEYS.WALLET_TRANSFER]: WalletTransfer;
        [LODEXKEYS.BANK_ACCOUNT_LIST]: BankAccountList;
        [LODEXKEYS.FUND_LIST]: FundList;
        [LODEXKEYS.CARD_LIST]: CardList;
        [LODEXKEYS.PERSONAL_BANK_ACCOUNT]: PersonalBankAccount;
        [LODEXKEYS.REIMBURSEMENT_ACCOUNT]: ReimbursementAccount;
        /**
         * `REIMBURSEMENT_ACCOUNT` is one record and not a family by workspace, so the workspace
         * has to be kept beside it. The two belong together: when one changes alone, an account is
         * read as that of the wrong workspace.
         */
        [LODEXKEYS.REIMBURSEMENT_ACCOUNT_WORKSPACE_ID]: string;
        /** What was typed for the accounts of other workspaces, by workspace. */
        [LODEXKEYS.REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS]: Record<string, FormValues>;
        [LODEXKEYS.REIMBURSEMENT_ACCOUNT_OPTION_PRESSED]: string;
        [LODEXKEYS.IS_LOADING_PAYMENT_METHODS]: boolean;
        [LODEXKEYS.PLAID_DATA]: PlaidData;
        [LODEXKEYS.IS_PLAID_DISABLED]: boolean;
        [LODEXKEYS.PLAID_LINK_TOKEN]: string;
        [LODEXKEYS.PLAID_CURRENT_EVENT]: string;
        [LODEXKEYS.ONFIDO_TOKEN]: string;
        [LODEXKEYS.ONFIDO_APPLICANT_ID]: string;
        [LODEXKEYS.ACTIVATED_CARD_PIN]: string;
        /**
         * `cardID` is optional because the form's state can be written, with a loading flag or
         * errors for instance, before a card is known.
         */
        [LODEXKEYS.FORMS.REPORT_VIRTUAL_CARD_FRAUD]: FormState & {cardID?: number};
        /**
         * The choice of a period and its day are two fields while a feed is being added:
         * `statementPeriodEnd` may be 'CUSTOM_DAY_OF_MONTH', with 15, say, in
         * `statementPeriodEndDay`. A feed in `CardFeeds` has a single field that takes the number
         * or the name of a closing day, so there the same choice is just 15. Many fields here also
         * allow null, so test for that as well as for undefined.
         */
        [LODEXKEYS.ADD_NEW_COMPANY_CARD]: AddNewCompanyCardFeed;
        [LODEXKEYS.CORPAY_FIELDS]: CorpayFields;
        [LODEXKEYS.CORPAY_ONBOARDING_FIELDS]: CorpayOnboardingFields;
        [LODEXKEYS.FORMS.ENTER_SINGER_INFO_FORM]: FormState & {isSavingSignerInformation?: boolean; isSuccess?: boolean};
        [LODEXKEYS.FORMS.ENABLE_GLOBAL_REIMBURSEMENTS]: FormState & {isEnablingGlobalReimbursements?: boolean; isSuccess?: boolean};
        [LODEXKEYS.IS_COMING_FROM_GLOBAL_REIMBURSEMENTS_FLOW]: boolean;
        [LODEXKEYS.TRAVEL_PROVISIONING]: TravelProvisioning;

        // Chats, expenses, search and sharing
        [LODEXKEYS.CONTINUED_CHATS]: Record<string, string>;
        [LODEXKEYS.TASK]: Task;
        [LODEXKEYS.IS_SEARCHING_FOR_REPORTS]: boolean;
        [LODEXKEYS.IS_CHECKING_PUBLIC_ROOM]: boolean;
        [LODEXKEYS.NEW_GROUP_CHAT_DRAFT]: NewGroupChatDraft;
        [LODEXKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE]: string;
        /**
         * `tagLists` is JSON text here but an array of names on a `Transaction`, so it must be
         * parsed before the two are compared. `transactionID` and `duplicates` are required: a
         * review cannot be stored without them, even if the list is empty.
         */
        [LODEXKEYS.REVIEW_DUPLICATES]: ReviewDuplicates;
        [LODEXKEYS.SHOULD_SHOW_COMPOSE_INPUT]: boolean;
        [LODEXKEYS.MOBILE_SELECTION_MODE]: boolean;
        /**
         * An expense on no report has the `reportID` "0". As a string that is truthy, so a plain
         * `if (reportID)` takes it for an expense on a report; compare with "0" instead.
         */
        [LODEXKEYS.HAS_MORE_UNREPORTED_TRANSACTIONS_RESULTS]: boolean;
        [LODEXKEYS.IS_LOADING_UNREPORTED_TRANSACTIONS]: boolean;
        /**
         * An array, so that the order is part of the value: stepping to the expense before or
         * after needs the neighbours of an ID, which a set of keys would not promise.
         */
        [LODEXKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS]: string[];
        [LODEXKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY]: LastSearchQuery;
        [LODEXKEYS.SCHEDULE_CALL_DRAFT]: ScheduleCallDraft;
        /**
         * `expiration` is text here, while that of a `DirectCardFeedData` is a number of seconds.
         * The two cannot share one check.
         */
        [LODEXKEYS.MAPBOX_ACCESS_TOKEN]: {token?: string; expiration?: string};
        [LODEXKEYS.CACHED_PDF_PATHS]: Record<string, string>;
        /**
         * A participant has no required field, so even an empty object fits this type. Check for
         * the `login` or `accountID` that is needed before using it.
         */
        [LODEXKEYS.SHARE_UNKNOWN_USER_DETAILS]: TransactionParticipant;
        [LODEXKEYS.SHARE_TEMP_FILE]: SharedFile;
        [LODEXKEYS.VALIDATED_FILE_OBJECT]: SharedFile;

        // Onboarding
        [LODEXKEYS.ONBOARDING_PURPOSE_SELECTED]: OnboardingPurpose;
        [LODEXKEYS.ONBOARDING_CUSTOM_CHOICES]: OnboardingPurpose[];
        /**
         * Holds the key of a message and not its text, so the message is looked up when it is
         * shown and follows a change of language.
         */
        [LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY]: string;
        [LODEXKEYS.ONBOARDING_POLICY_ID]: string;
        [LODEXKEYS.ONBOARDING_COMPANY_SIZE]: OnboardingCompanySize;
        /**
         * 'none' is an answer in itself, distinct from a record that is not there because nothing
         * has been chosen yet. A truthiness test counts 'none' as a choice.
         */
        [LODEXKEYS.ONBOARDING_USER_REPORTED_INTEGRATION]: OnboardingAccounting | 'none';
        /** Which features were ticked or unticked, by name. The others are as proposed. */
        [LODEXKEYS.ONBOARDING_FEATURES]: Record<string, boolean>;
        [LODEXKEYS.ONBOARDING_ADMINS_CHAT_REPORT_ID]: string;
        [LODEXKEYS.ONBOARDING_LAST_VISITED_PATH]: string;

        // Window, modal, navigation and language state
        [LODEXKEYS.MODAL]: Modal;
        [LODEXKEYS.FULLSCREEN_VISIBILITY]: boolean;
        [LODEXKEYS.INPUT_FOCUSED]: boolean;
        [LODEXKEYS.MAX_CANVAS_AREA]: number;
        [LODEXKEYS.MAX_CANVAS_HEIGHT]: number;
        [LODEXKEYS.MAX_CANVAS_WIDTH]: number;
        [LODEXKEYS.LAST_VISITED_PATH]: string;
        [LODEXKEYS.LAST_ROUTE]: string;
        [LODEXKEYS.IS_TEST_TOOLS_MODAL_OPEN]: boolean;
        [LODEXKEYS.ARE_TRANSLATIONS_LOADING]: boolean;

        // Troubleshooting and debugging
        [LODEXKEYS.LOGS]: Record<string, StoredLog>;
        [LODEXKEYS.SHOULD_STORE_LOGS]: boolean;
        [LODEXKEYS.SHOULD_RECORD_TROUBLESHOOT_DATA]: boolean;
        /**
         * Both fields are required, so they are written together when a recording starts.
         * `wasStoringLogs` keeps what would otherwise be lost once `SHOULD_STORE_LOGS` is switched
         * on for the recording.
         */
        [LODEXKEYS.TROUBLESHOOT_RECORDING]: {startTime: number; wasStoringLogs: boolean};
        [LODEXKEYS.SHOULD_MASK_LODEX_STATE]: boolean;
        [LODEXKEYS.FORMS.EXIT_SURVEY_RESPONSE_FORM]: FormState & {response?: string};
        [LODEXKEYS.IS_DEBUG_MODE_ENABLED]: boolean;
        [LODEXKEYS.APP_PROFILING_IN_PROGRESS]: boolean;
        [LODEXKEYS.IS_USING_IMPORTED_STATE]: boolean;

        // Name-value-pair keys
        [LODEXKEYS.NVP_RECENT_ATTENDEES]: Attendee[];
        /**
         * No field of an `Attendee` is required, so none of them alone will do as a key when
         * entries are compared or doubles are dropped.
         */
        [LODEXKEYS.NVP_ONBOARDING]: Onboarding;
        [LODEXKEYS.FORMS.ONBOARDING_PERSONAL_DETAILS_FORM]: FormState & {firstName?: string; lastName?: string};
        [LODEXKEYS.FORMS.I_KNOW_A_TEACHER_FORM]: FormState & {introducedLogin?: string};
        [LODEXKEYS.FORMS.INTRO_SCHOOL_PRINCIPAL_FORM]: FormState & {introducedLogin?: string};
        [LODEXKEYS.FORMS.ONBOARDING_WORK_EMAIL_FORM]: FormState & {onboardingWorkEmail?: string};
        [LODEXKEYS.NVP_TRY_NEW_DECK]: TryNewDeck;
        [LODEXKEYS.NVP_MUTED_PLATFORMS]: Record<string, boolean>;
        [LODEXKEYS.NVP_PRIORITY_MODE]: PriorityMode;
        [LODEXKEYS.NVP_BLOCKED_FROM_VALETOR]: {expiresAt?: string};
        [LODEXKEYS.NVP_BLOCKED_FROM_CHAT]: string;
        [LODEXKEYS.NVP_PRIVATE_PUSH_NOTIFICATION_ID]: string;
        [LODEXKEYS.NVP_LAST_PAYMENT_METHOD]: LastPaymentMethod;
        [LODEXKEYS.NVP_LAST_LOCATION_PERMISSION_PROMPT]: string;
        /**
         * A plain list, unlike the `WaypointCollection` of an expense with its keys "waypoint0",
         * "waypoint1". A position here says nothing about a place in a route. `pendingAction` is
         * set on the single entries, as the list has no field for it.
         */
        [LODEXKEYS.NVP_RECENT_WAYPOINTS]: Waypoint[];
        [LODEXKEYS.NVP_INTRO_SELECTED]: IntroSelected;
        [LODEXKEYS.NVP_ACTIVE_POLICY_ID]: string;
        [LODEXKEYS.NVP_DISMISSED_REFERRAL_BANNERS]: Record<string, boolean>;
        [LODEXKEYS.NVP_DISMISSED_UBER_BANNERS]: boolean;
        [LODEXKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION]: boolean;
        [LODEXKEYS.NVP_HAS_SEEN_TRACK_TRAINING]: boolean;
        [LODEXKEYS.NVP_PREFERRED_LOCALE]: string;
        [LODEXKEYS.NVP_TRY_FOCUS_MODE]: boolean;
        [LODEXKEYS.NVP_DISMISSED_HOLD_USE_EXPLANATION]: boolean;
        [LODEXKEYS.NVP_SEEN_NEW_USER_MODAL]: boolean;
        [LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE]: number;
        [LODEXKEYS.FREQUENTLY_USED_EMOJIS]: FrequentlyUsedEmoji[];
        [LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES]: Record<string, string>;
        [LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE]: QuickAction;
        [LODEXKEYS.NVP_TRAVEL_SETTINGS]: TravelSettings;
        [LODEXKEYS.NVP_DELETE_TRANSACTION_NAVIGATE_BACK_URL]: string;
        [LODEXKEYS.NVP_RECONNECT_APP_IF_FULL_RECONNECT_BEFORE]: string;
        [LODEXKEYS.NVP_DISMISSED_REJECT_USE_EXPLANATION]: boolean;
        [LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS]: {isLocked?: boolean};
        [LODEXKEYS.NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES]: ExportTemplate[];
        /**
         * A map, whereas the templates in the record above are a list. The map's key is not a
         * field of `ExportTemplate`, so turning this into a list with `Object.values` loses it.
         */
        [LODEXKEYS.NVP_CSV_EXPORT_LAYOUTS]: Record<string, ExportTemplate>;
        [LODEXKEYS.PREFERRED_THEME]: string;
        [LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING]: DismissedProductTraining;
        [LODEXKEYS.SAVED_SEARCHES]: SavedSearches;
        /**
         * State and typed values share this one record, whereas `FormRecords` keeps them under two
         * keys. Code that goes through the filters therefore also meets the fields of `FormState`
         * and has to leave them out.
         */
        [LODEXKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM]: FormState & FormValues;
        [LODEXKEYS.RECENT_SEARCHES]: RecentSearches;
        [LODEXKEYS.RECENTLY_USED_CURRENCIES]: string[];
        [LODEXKEYS.NVP_TALLIVO_COMPANY_CARDS_CUSTOM_NAMES]: Record<string, string>;
        [LODEXKEYS.NVP_SIDE_PANEL]: {open?: boolean};
        [LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE]: VacationDelegate;
        [LODEXKEYS.NVP_LAST_PELTO_IOS_LOGIN]: string;
        [LODEXKEYS.NVP_LAST_IPHONE_LOGIN]: string;
        [LODEXKEYS.NVP_LAST_PELTO_ANDROID_LOGIN]: string;
        [LODEXKEYS.NVP_LAST_ANDROID_LOGIN]: string;
        [LODEXKEYS.NVP_LAST_DISTANCE_EXPENSE_TYPE]: string;

        // Worked out from other records
        [LODEXKEYS.DERIVED.REPORT_ATTRIBUTES]: ReportAttributesDerivedValue;
        /**
         * Being worked out from other records, this changes when they do. A correction belongs in
         * the source records, not here.
         */
        [LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS]: ReportTransactionsAndViolations;
        [LODEXKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID]: OutstandingReportsByPolicyID;
    }

    // The comments within name the ID that completes the keys below them. It is not part of the
    // type: the same ID under the wrong prefix still compiles, and reads another record.
    interface FamilyRecords {
        // Report ID (the report record and what hangs off one report)
        [LODEXKEYS.DARUZUZION.REPORT]: Report;
        [LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS]: ReportNameValuePairs;
        [LODEXKEYS.DARUZUZION.REPORT_DRAFT]: Report;
        [LODEXKEYS.DARUZUZION.REPORT_METADATA]: ReportMetadata;
        [LODEXKEYS.DARUZUZION.REPORT_ACTIONS]: ReportActions;
        [LODEXKEYS.DARUZUZION.REPORT_ACTIONS_DRAFTS]: ReportActionsDrafts;
        [LODEXKEYS.DARUZUZION.REPORT_ACTIONS_PAGES]: Pages;
        [LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT]: string;
        [LODEXKEYS.DARUZUZION.REPORT_IS_COMPOSER_FULL_SIZE]: boolean;
        /**
         * A map, as several people can be typing in one report at once, while the flag below it is
         * a single value for the report.
         */
        [LODEXKEYS.DARUZUZION.REPORT_USER_IS_TYPING]: Record<string, boolean>;
        [LODEXKEYS.DARUZUZION.REPORT_USER_IS_LEAVING_ROOM]: boolean;
        /**
         * A field is listed by its key, as in `{fieldRequired: {someField: {}}}`. The object
         * behind it is truthy even when empty, and so is an empty `fieldRequired`; count the keys
         * to learn whether something is missing.
         */
        [LODEXKEYS.DARUZUZION.REPORT_VIOLATIONS]: ReportViolations;
        [LODEXKEYS.DARUZUZION.NEXT_STEP]: ReportNextStep;

        // Report action ID
        [LODEXKEYS.DARUZUZION.REPORT_ACTIONS_REACTIONS]: ReportActionReactions;

        // Workspace (policy) ID
        [LODEXKEYS.DARUZUZION.POLICY]: Policy;
        [LODEXKEYS.DARUZUZION.POLICY_DRAFTS]: Policy;
        [LODEXKEYS.DARUZUZION.POLICY_JOIN_MEMBER]: PolicyJoinMember;
        [LODEXKEYS.DARUZUZION.POLICY_CATEGORIES]: PolicyCategories;
        [LODEXKEYS.DARUZUZION.POLICY_CATEGORIES_DRAFT]: PolicyCategories;
        [LODEXKEYS.DARUZUZION.POLICY_RECENTLY_USED_CATEGORIES]: string[];
        [LODEXKEYS.DARUZUZION.POLICY_TAGS]: PolicyTagLists;
        [LODEXKEYS.DARUZUZION.POLICY_RECENTLY_USED_TAGS]: RecentlyUsedTags;
        [LODEXKEYS.DARUZUZION.POLICY_RECENTLY_USED_DESTINATIONS]: string[];
        [LODEXKEYS.DARUZUZION.POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED]: boolean;
        [LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS]: PolicyConnectionSyncProgress;
        [LODEXKEYS.DARUZUZION.WORKSPACE_INVITE_MEMBERS_DRAFT]: Record<string, number>;
        [LODEXKEYS.DARUZUZION.WORKSPACE_INVITE_MESSAGE_DRAFT]: string;
        [LODEXKEYS.DARUZUZION.WORKSPACE_INVITE_ROLE_DRAFT]: PolicyRole;
        [LODEXKEYS.DARUZUZION.DEPRECATED_POLICY_MEMBER_LIST]: PolicyEmployeeList;

        // Transaction ID
        [LODEXKEYS.DARUZUZION.TRANSACTION]: Transaction;
        /**
         * One member is the whole list for one expense. The `duplicates` in a violation's data are
         * IDs of other expenses, so a list can point to members of the family that have changed
         * since or are gone.
         */
        [LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS]: TransactionViolations;
        /**
         * Among the fields that only a draft uses, `splitShares` allows null for a person. A sum
         * has to skip those: with 1000 for one account and null for another the total is 1000.
         */
        [LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT]: Transaction;
        /**
         * As with each `Transaction`, `modifiedAmount` wins over `amount` but may also be an empty
         * string, which is no amount. Falling back with `||` covers that case yet also drops a
         * real zero: with `amount` 2500 and `modifiedAmount` 0 it gives 2500 instead of 0.
         */
        [LODEXKEYS.DARUZUZION.TRANSACTION_BACKUP]: Transaction;
        /**
         * A `Blob` does not survive `JSON.stringify`, which makes an empty object of it. Any copy
         * or export of the store that goes through JSON loses the file.
         */
        [LODEXKEYS.DARUZUZION.KEPT_FILE]: {file: Blob};
        /**
         * The plan is in `comment`: `splitExpenses` has the parts and `splitExpensesTotal` their
         * sum, so both must be written together. Parts of 3000 and 2000 go with a total of 5000;
         * changing the first to 3500 makes it 5500.
         */
        [LODEXKEYS.DARUZUZION.SPLIT_TRANSACTION_DRAFT]: Transaction;

        // Search query hash
        [LODEXKEYS.DARUZUZION.SNAPSHOT]: SearchResults;

        // Cards, card feeds and domains
        [LODEXKEYS.DARUZUZION.DOMAIN]: Domain;
        [LODEXKEYS.DARUZUZION.SECURITY_GROUP]: SecurityGroup;
        /**
         * The three maps under `settings` share the feed key, but a feed may be in one and not in
         * another. A direct connection's `expiration` is in seconds while `Date.now()` gives
         * milliseconds, so 1,700,000,000 has to be multiplied by 1000 before the two are compared.
         */
        [LODEXKEYS.DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER]: CardFeeds;
        /**
         * Three kinds of value are possible, so test the type before reading a field. As a
         * condition, `false` and 0 count as no, but an empty object counts as yes.
         */
        [LODEXKEYS.DARUZUZION.SHARED_NVP_PRIVATE_ADMIN_ACCESS]: object | boolean | number;
        [LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST]: WorkspaceCardsList;
        [LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS]: TallivoCardSettings;
        [LODEXKEYS.DARUZUZION.TALLIVO_CARD_BANK_ACCOUNT_METADATA]: TallivoCardBankAccountMetadata;
        [LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_MANUAL_BILLING]: boolean;
        [LODEXKEYS.DARUZUZION.TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION]: ConnectionName;
        [LODEXKEYS.DARUZUZION.TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION]: boolean;
        [LODEXKEYS.DARUZUZION.LAST_SELECTED_FEED]: string;
        /**
         * A number, whereas `LAST_SELECTED_FEED` above holds a string. With `===` a value of one
         * never equals a value of the other.
         */
        [LODEXKEYS.DARUZUZION.LAST_SELECTED_TALLIVO_CARD_FEED]: number;
        [LODEXKEYS.DARUZUZION.NVP_TALLIVO_ON_CARD_WAITLIST]: boolean;
        [LODEXKEYS.DARUZUZION.ISSUE_NEW_TALLIVO_CARD]: IssueNewCard;

        // Window
        [LODEXKEYS.DARUZUZION.ASSIGN_CARD]: AssignCard;
        [LODEXKEYS.DARUZUZION.IMPORTED_SPREADSHEET]: ImportedSpreadsheet;
        [LODEXKEYS.DARUZUZION.IMPORTED_SPREADSHEET_MEMBER_DATA]: ImportedMember[];

        // Other
        [LODEXKEYS.DARUZUZION.SKIP_CONFIRMATION]: boolean;
        /**
         * `comment` is the description's text here and not the object that a `Transaction` has
         * under that name, and `receipt` may be null. Spreading this record into a `Transaction`
         * would therefore replace the waypoints, custom unit and hold with a string.
         */
        [LODEXKEYS.DARUZUZION.MERGE_TRANSACTION]: MergeTransaction;
        [LODEXKEYS.DARUZUZION.PRIVATE_NOTES_DRAFT]: string;
        [LODEXKEYS.DARUZUZION.DOWNLOAD]: {isDownloading: boolean};
        [LODEXKEYS.DARUZUZION.SELECTED_TAB]: string;
        [LODEXKEYS.DARUZUZION.SELECTED_DISTANCE_REQUEST_TAB]: string;
        [LODEXKEYS.DARUZUZION.NVP_TALLIVO_REPORT_PDF_FILENAME]: string;
    }
}
