/*
 * Collects the fixed values for welcoming new users: the purposes they can choose, setup tasks,
 * tours, sample receipt, training, referrals and the exit survey. The purposes and accounting
 * names are declared first, since several groups of the exported object are built from them. Links
 * come in two forms: full ones that start with a host constant, and relative ones under api/ for
 * tours and bookings, which still need the service's address in front.
 */
import {TRIAL_PAGES} from '../commands';
import {ASSET_HOST, HELP_SITE, PUBLIC_SITE} from '../hosts';

/** The outside services for tours and bookings. An address without a host is one of our own service, which plays them. */
const TOUR_SERVICE = `api/${TRIAL_PAGES.PRODUCT_TOUR}/`;
/**
 * Ends in a slash, as the tour address does, so a path is appended without one; the admin tour,
 * for instance, is the tour address followed directly by 'admin'.
 */
const SCHEDULING_SERVICE = `api/${TRIAL_PAGES.SCHEDULING}/`;

/**
 * This purpose and the five below are constants of their own because they appear in more than one
 * group of choices. The shorthand properties then give each group the same key and the same
 * string, and a changed value reaches all groups at once. Purposes found in the full list alone
 * are written there directly.
 */
const PERSONAL_SPEND = 'newDeckPersonalSpend';
const MANAGE_TEAM = 'newDeckManageTeam';
const EMPLOYER = 'newDeckEmployer';
/**
 * The key in the groups is CHAT_SPLIT, while the value has the words the other way round, so one
 * cannot be derived from the other.
 */
const CHAT_SPLIT = 'newDeckSplitChat';
const LOOKING_AROUND = 'newDeckLookingAround';
/**
 * Missing from the selectable choices, though it is among the intro and create-expense ones. Code
 * that handles a purpose therefore cannot assume that it came from the selectable group.
 */
const SUBMIT = 'newDeckSubmit';

/**
 * Maps the key of each accounting product to its name in texts. It stands outside the exported
 * object because the video table there uses these names as computed keys, and an object cannot
 * refer to itself while it is being built. The const assertion keeps the names as literal types,
 * so the video table has exactly known keys.
 */
const ONBOARDING_ACCOUNTING_MAPPING = {
    quickbooksOnline: 'QuickBooks Online',
    xero: 'Xero',
    netsuite: 'NetSuite',
    intacct: 'Sage Intacct',
    quickbooksDesktop: 'QuickBooks Desktop',
    sap: 'SAP',
    oracle: 'Oracle',
    microsoftDynamics: 'Microsoft Dynamics',
    other: 'accounting software',
} as const;

/**
 * To find a connection video, go from key to name to path: xero gives 'Xero', which gives the Xero
 * walkthrough. The key itself finds nothing, and neither does a name without a video, such as
 * 'SAP'. These paths have no leading slash and need the asset host and a slash before them,
 * whereas the welcome video is already a full address. In the feature training, the content type's
 * value is also the key of its entry, so 'track-expenses' must change in both places. The sample
 * receipt's 1800 is 18.00 USD.
 */
export const onboardingConstants = {
    ONBOARDING_CHOICES: {
        PERSONAL_SPEND,
        MANAGE_TEAM,
        EMPLOYER,
        CHAT_SPLIT,
        LOOKING_AROUND,
        ADMIN: 'newDeckAdmin',
        SUBMIT,
        TRACK_WORKSPACE: 'newDeckTrackWorkspace',
        TEST_DRIVE_RECEIVER: 'testDriveReceiver',
    },
    SELECTABLE_ONBOARDING_CHOICES: {PERSONAL_SPEND, MANAGE_TEAM, EMPLOYER, CHAT_SPLIT, LOOKING_AROUND},
    CREATE_EXPENSE_ONBOARDING_CHOICES: {PERSONAL_SPEND, EMPLOYER, SUBMIT},
    INTRO_CHOICES: {SUBMIT, MANAGE_TEAM, CHAT_SPLIT},

    MANAGE_TEAMS_CHOICE: {
        MULTI_LEVEL: 'multiLevelApproval',
        CUSTOM_EXPENSE: 'customExpenseCoding',
        CARD_TRACKING: 'companyCardTracking',
        ACCOUNTING: 'accountingIntegrations',
        RULE: 'ruleEnforcement',
    },
    ONBOARDING_SIGNUP_QUALIFIERS: {
        INDIVIDUAL: 'individual',
        VSB: 'vsb',
        SMB: 'smb',
    },
    ONBOARDING_INVITE_TYPES: {
        IOU: 'iou',
        INVOICE: 'invoice',
        CHAT: 'chat',
        WORKSPACE: 'workspace',
    },
    ONBOARDING_COMPANY_SIZE: {
        MICRO: '1-10',
        SMALL: '11-50',
        MEDIUM_SMALL: '51-100',
        MEDIUM: '101-1000',
        LARGE: '1001+',
    },
    ONBOARDING_ACCOUNTING_MAPPING,
    /** Videos below the asset host, by the name of the service that they show. */
    connectionsVideoPaths: {
        [ONBOARDING_ACCOUNTING_MAPPING.quickbooksOnline]: 'videos/walkthrough-connect_to_qbo-v2.mp4',
        [ONBOARDING_ACCOUNTING_MAPPING.xero]: 'videos/walkthrough-connect_to_xero-v2.mp4',
        [ONBOARDING_ACCOUNTING_MAPPING.netsuite]: 'videos/walkthrough-connect_to_netsuite-v2.mp4',
    },
    ONBOARDING_TASK_TYPE: {
        CREATE_REPORT: 'createReport',
        CREATE_WORKSPACE: 'createWorkspace',
        VIEW_TOUR: 'viewTour',
        SETUP_CATEGORIES: 'setupCategories',
        SUBMIT_EXPENSE: 'submitExpense',
        TRACK_EXPENSE: 'trackExpense',
        ADD_ACCOUNTING_INTEGRATION: 'addAccountingIntegration',
        CONNECT_CORPORATE_CARD: 'connectCorporateCard',
        INVITE_TEAM: 'inviteTeam',
        SETUP_CATEGORIES_AND_TAGS: 'setupCategoriesAndTags',
        SETUP_TAGS: 'setupTags',
        START_CHAT: 'startChat',
        SPLIT_EXPENSE: 'splitExpense',
        REVIEW_WORKSPACE_SETTINGS: 'reviewWorkspaceSettings',
        INVITE_ACCOUNTANT: 'inviteAccountant',
        ADD_EXPENSE_APPROVALS: 'addExpenseApprovals',
    },
    ONBOARDING_HELP: {
        SCHEDULE_CALL: 'scheduleCall',
        EVENT_TIME: 'eventTime',
        RESCHEDULE: 'reschedule',
        CANCEL: 'cancel',
        REGISTER_FOR_WEBINAR: 'registerForWebinar',
    },
    REGISTER_FOR_WEBINAR_URL: `${PUBLIC_SITE}/webinars`,
    SCHEDULING_SERVICE_URL: SCHEDULING_SERVICE,
    SETUP_CALL_MINUTES: 30,
    SCHEDULE_CALL_STATUS: {
        CREATED: 'created',
        RESCHEDULED: 'rescheduled',
        CANCELLED: 'cancelled',
    },
    WELCOME_VIDEO_URL: `${ASSET_HOST}/videos/intro-1280.mp4`,

    /** What a test drive reads from its sample receipt, the amount in cents. */
    TEST_RECEIPT: {
        AMOUNT: 1800,
        CURRENCY: 'USD',
        MERCHANT: "Rero Zeda'z",
        FILENAME: 'test_receipt',
        FILE_TYPE: 'image/png',
    },
    STORYLANE: {
        ADMIN_TOUR: `${TOUR_SERVICE}admin`,
        ADMIN_TOUR_MOBILE: `${TOUR_SERVICE}admin-mobile`,
        EMPLOYEE_TOUR: `${TOUR_SERVICE}employee`,
        EMPLOYEE_TOUR_MOBILE: `${TOUR_SERVICE}employee-mobile`,
        TRACK_WORKSPACE_TOUR: `${TOUR_SERVICE}track-workspace`,
        TRACK_WORKSPACE_TOUR_MOBILE: `${TOUR_SERVICE}track-workspace-mobile`,
    },
    FEATURE_TRAINING: {
        CONTENT_TYPES: {
            TRACK_EXPENSE: 'track-expenses',
        },
        'track-expenses': {
            VIDEO_URL: `${ASSET_HOST}/videos/guided-setup-track-business-v2.mp4`,
            LEARN_MORE_LINK: `${PUBLIC_SITE}/track-expenses`,
        },
        TEST_DRIVE_COVER_ASPECT_RATIO: 1000 / 508,
    },
    PRODUCT_TRAINING_TOOLTIP_NAMES: {
        VALETOR_LHN_GBR: 'valetorLHNGBR',
        RENAME_SAVED_SEARCH: 'renameSavedSearch',
        SCAN_TEST_TOOLTIP: 'scanTestTooltip',
        SCAN_TEST_TOOLTIP_MANAGER: 'scanTestTooltipManager',
        SCAN_TEST_CONFIRMATION: 'scanTestConfirmation',
        OUTSTANDING_FILTER: 'outstandingFilter',
        ACCOUNT_SWITCHER: 'accountSwitcher',
        SCAN_TEST_DRIVE_CONFIRMATION: 'scanTestDriveConfirmation',
        MULTI_SCAN_EDUCATIONAL_MODAL: 'multiScanEducationalModal',
    },
    CHANGE_POLICY_TRAINING_MODAL: 'changePolicyModal',
    MIGRATED_USER_WELCOME_MODAL: 'migratedUserWelcomeModal',

    REFERRAL_PROGRAM: {
        CONTENT_TYPES: {
            SUBMIT_EXPENSE: 'submitExpense',
            START_CHAT: 'startChat',
            REFER_FRIEND: 'referralFriend',
            SHARE_CODE: 'shareCode',
        },
        LEARN_MORE_LINK: `${HELP_SITE}/articles/referral-programme`,
        LINK: `${PUBLIC_SITE}/join`,
    },
    EXIT_SURVEY: {
        REASONS: {
            FEATURE_NOT_AVAILABLE: 'featureNotAvailable',
            DONT_UNDERSTAND: 'dontUnderstand',
            PREFER_CLASSIC: 'preferClassic',
        },
        BENEFIT: {
            CHATTING_DIRECTLY: 'chattingDirectly',
            EVERYTHING_MOBILE: 'everythingMobile',
            TRAVEL_EXPENSE: 'travelExpense',
        },
        BOOK_MEETING_LINK: `${PUBLIC_SITE}/meet`,
    },
} as const;
