/*
 * Collects the fixed values that tie the app to its surroundings: environments, operating systems,
 * browsers, themes, storage keys, waiting times and the names used for measuring and recording. It
 * is a single exported object without functions, built once at load, which passes on the imported
 * locales and mail domain unchanged and forms the help links from the hosts. The screen lists copy
 * their names out of SCREENS at that same moment, so SCREENS must already be evaluated; an import
 * cycle that reached this point too early would fail on the nested welcome modal entry. Readers
 * take values by path and should treat the object as read-only, since nothing freezes it.
 */
import {LOCALES} from '../locales';
import SCREENS from '../SCREENS';
import {HELP_SITE, MAIL_DOMAIN, PUBLIC_SITE} from '../hosts';

export const platformConstants = {
    ENVIRONMENT: {
        DEV: 'development',
        STAGING: 'staging',
        PRODUCTION: 'production',
        ADHOC: 'adhoc',
    },
    ENVIRONMENT_SUFFIX: {
        DEV: ' Dev',
        ADHOC: ' AdHoc',
    },

    /** As the detection of the operating system names them. */
    OS: {
        WINDOWS: 'Windows',
        MAC_OS: 'macOS',
        ANDROID: 'Android',
        IOS: 'iOS',
        LINUX: 'Linux',
        NATIVE: 'Native',
    },
    BROWSER: {
        CHROME: 'chrome',
        FIREFOX: 'firefox',
        IE: 'ie',
        EDGE: 'edge',
        Opera: 'opera',
        SAFARI: 'safari',
        OTHER: 'other',
    },
    APP_STATE: {
        ACTIVE: 'active',
        BACKGROUND: 'background',
        INACTIVE: 'inactive',
    },
    THEME: {
        DEFAULT: 'system',
        FALLBACK: 'dark',
        DARK: 'dark',
        LIGHT: 'light',
        SYSTEM: 'system',
    },
    COLOR_SCHEME: {
        LIGHT: 'light',
        DARK: 'dark',
    },
    STATUS_BAR_STYLE: {
        LIGHT_CONTENT: 'light-content',
        DARK_CONTENT: 'dark-content',
    },
    NAVIGATION_BAR_BUTTONS_STYLE: {
        LIGHT: 'light',
        DARK: 'dark',
    },
    NAVIGATION_BAR_TYPE: {
        NONE: 'none',
        SOFT_KEYS: 'soft-keys',
        GESTURE_BAR: 'gesture-bar',
    },
    NAVIGATION_BAR_ANDROID_SOFT_KEYS_MINIMUM_HEIGHT_THRESHOLD: 30,

    /** The maker's e-mail domain, by which its staff are known. */
    TALLIVO_PARTNER_NAME: MAIL_DOMAIN,
    PATHS_TO_TREAT_AS_EXTERNAL: ['NewTallivo.dmg', 'docs/index.html'],
    MENU_HELP_URLS: {
        LEARN_MORE: PUBLIC_SITE,
        DOCUMENTATION: `${HELP_SITE}/new-tallivo/readme`,
        COMMUNITY_DISCUSSIONS: `${HELP_SITE}/community`,
        SEARCH_ISSUES: `${HELP_SITE}/new-tallivo/issues`,
    },

    DOWNLOADS_PATH: '/Downloads',
    NEW_TALLIVO_PATH: '/New Tallivo',
    DOWNLOADS_TIMEOUT: 5000,
    SIGNIN_ROUTE: '/signin',

    LOCALES,
    MISSING_TRANSLATION: 'MISSING TRANSLATION',
    WEEK_STARTS_ON: 1,
    DEFAULT_TIME_ZONE: {
        automatic: true,
        selected: 'America/Los_Angeles',
    },

    /** A number whose formatted text shows whether the platform formats numbers well enough. */
    POLYFILL_TEST: {
        STYLE: 'currency',
        CURRENCY: 'XAF',
        FORMAT: 'symbol',
        SAMPLE_INPUT: '123456.789',
        EXPECTED_OUTPUT: 'FCFA\u00A0123,457',
    },

    BOOT_SPLASH_STATE: {
        VISIBLE: 'visible',
        READY_TO_BE_HIDDEN: 'readyToBeHidden',
        HIDDEN: 'hidden',
    },
    ERROR_WINDOW_RELOAD_TIMEOUT: 60_000,
    SESSION_STORAGE_KEYS: {
        INITIAL_URL: 'INITIAL_URL',
        ACTIVE_WORKSPACE_ID: 'ACTIVE_WORKSPACE_ID',
        RETRY_LAZY_REFRESHED: 'RETRY_LAZY_REFRESHED',
        LAST_REFRESH_TIMESTAMP: 'LAST_REFRESH_TIMESTAMP',
        LAST_BUILD_RELOAD: 'LAST_BUILD_RELOAD',
        TYPED_LOGIN: 'TYPED_LOGIN',
        LAST_VISITED_PATH: {
            WORKSPACES_TAB: 'LAST_VISITED_PATH_WORKSPACES_TAB',
            SETTINGS_TAB: 'LAST_VISITED_PATH_SETTINGS_TAB',
        },
    },

    /** Screens that a tab does not return to. */
    EXCLUDE_FROM_LAST_VISITED_PATH: [
        SCREENS.NOT_FOUND,
        SCREENS.SAML_SIGN_IN,
        SCREENS.VALIDATE_LOGIN,
        SCREENS.MIGRATED_USER_WELCOME_MODAL.ROOT,
        SCREENS.MONEY_REQUEST.STEP_SCAN,
    ],
    DEEPLINK_PROMPT_DENYLIST: [SCREENS.HOME, SCREENS.SIGN_IN_WITH_APPLE_DESKTOP, SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP],

    /** IDs that stand for a missing ID: the store ignores records under them. */
    SKIPPABLE_DARUZUZION_MEMBER_IDS: ['0', '-1', 'undefined', 'null', 'NaN'],

    /** Names under which durations are measured, and the waiting times of the screens in milliseconds. */
    TIMING: {
        GET_ORDERED_REPORT_IDS: 'get_ordered_report_ids',
        CALCULATE_MOST_RECENT_LAST_MODIFIED_ACTION: 'calc_most_recent_last_modified_action',
        SPLASH_SCREEN: 'splash_screen',
        OPEN_SEARCH: 'open_search',
        OPEN_REPORT: 'open_report',
        OPEN_REPORT_FROM_PREVIEW: 'open_report_from_preview',
        OPEN_REPORT_THREAD: 'open_report_thread',
        OPEN_REPORT_SEARCH: 'open_report_search',
        SIDEBAR_LOADED: 'sidebar_loaded',
        LOAD_SEARCH_OPTIONS: 'load_search_options',
        SEND_MESSAGE: 'send_message',
        OPEN_CREATE_EXPENSE: 'open_create_expense',
        OPEN_CREATE_EXPENSE_CONTACT: 'open_create_expense_contact',
        OPEN_CREATE_EXPENSE_APPROVE: 'open_create_expense_approve',
        APPLY_AIRSHIP_UPDATES: 'apply_airship_updates',
        APPLY_PUSHER_UPDATES: 'apply_pusher_updates',
        APPLY_HTTPS_UPDATES: 'apply_https_updates',
        COMPUTE_REPORT_NAME: 'compute_report_name',
        COMPUTE_REPORT_NAME_FOR_NEW_REPORT: 'compute_report_name_for_new_report',
        COLD: 'cold',
        WARM: 'warm',
        TRIE_INITIALIZATION: 'trie_initialization',
        SEARCH_FILTER_OPTIONS: 'search_filter_options',
        PUSHER_PING_PONG: 'pusher_ping_pong',
        SEARCH_MOST_RECENT_OPTIONS: 'search_most_recent_options',
        DEBOUNCE_HANDLE_SEARCH: 'debounce_handle_search',
        FAST_SEARCH_TREE_CREATION: 'fast_search_tree_creation',

        REPORT_ACTION_ITEM_LAYOUT_DEBOUNCE_TIME: 1500,
        SHOW_LOADING_SPINNER_DEBOUNCE_TIME: 250,
        TEST_TOOLS_MODAL_THROTTLE_TIME: 800,
        TOOLTIP_SENSE: 1000,
        COMMENT_LENGTH_DEBOUNCE_TIME: 1500,
        SEARCH_OPTION_LIST_DEBOUNCE_TIME: 300,
        RESIZE_DEBOUNCE_TIME: 100,
        UNREAD_UPDATE_DEBOUNCE_TIME: 300,
        USE_DEBOUNCED_STATE_DELAY: 300,
        LIST_SCROLLING_DEBOUNCE_TIME: 200,
        LOCATION_UPDATE_INTERVAL: 5000,
        PLAY_SOUND_MESSAGE_DEBOUNCE_TIME: 500,
        NOTIFY_NEW_ACTION_DELAY: 700,
        /** A factor, not a time. */
        SKELETON_ANIMATION_SPEED: 3,
        SHOW_HOVER_PREVIEW_DELAY: 270,
        SHOW_HOVER_PREVIEW_ANIMATION_DURATION: 250,
        ACTIVITY_INDICATOR_TIMEOUT: 10_000,
    },

    TELEMETRY: {
        CONTEXT_FULLSTORY: 'Fullstory',
        CONTEXT_POLICIES: 'Policies',
        TAG_ACTIVE_POLICY: 'active_policy_id',
        SPAN_OPEN_REPORT: 'ManualOpenReport',
        SPAN_APP_STARTUP: 'ManualAppStartup',
        SPAN_OPEN_SEARCH_ROUTER: 'ManualOpenSearchRouter',
    },

    ANALYTICS: {
        EVENT: {
            SIGN_UP: 'sign_up',
            WORKSPACE_CREATED: 'workspace_created',
            PAID_ADOPTION: 'paid_adoption',
        },
    },

    /** Recording of sessions: which elements are recorded without their content, and the recorder's operations. */
    FULLSTORY: {
        CLASS: {
            MASK: 'fs-mask',
            UNMASK: 'fs-unmask',
            EXCLUDE: 'fs-exclude',
        },
        OPERATION: {
            TRACK_EVENT: 'trackEvent',
            GET_SESSION: 'getSession',
            INIT: 'init',
            LOG: 'log',
            SOURCE: 'source',
            OBSERVE: 'observe',
            RESTART: 'restart',
            SET_IDENTITY: 'setIdentity',
            SET_CONFIG: 'setConfig',
            SET_PAGE: 'setPage',
            SET_PROPERTIES: 'setProperties',
            SHUTDOWN: 'shutdown',
            START: 'start',
            STAT: 'stat',
        },
    },

    DEBUG_CONSOLE: {
        LEVELS: {
            INFO: 'INFO',
            ERROR: 'ERROR',
            RESULT: 'RESULT',
            DEBUG: 'DEBUG',
        },
    },
    DEBUG: {
        FORMS: {
            REPORT: 'report',
            REPORT_ACTION: 'reportAction',
            TRANSACTION: 'transaction',
            TRANSACTION_VIOLATION: 'transactionViolation',
        },
        DETAILS: 'details',
        JSON: 'json',
        REPORT_ACTIONS: 'actions',
        REPORT_ACTION_PREVIEW: 'preview',
        TRANSACTION_VIOLATIONS: 'violations',
    },
    TEST_TOOL: {
        NUMBER_OF_TAPS: 4,
    },
} as const;
