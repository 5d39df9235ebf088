/** Names, limits and waiting times that the screens share. Times are in milliseconds, sizes of files in bytes. */

export const MEGABYTE = 1024 * 1024;

/**
 * One frozen array is shared by all callers, so two results that are both empty compare equal with
 * ===, while two fresh [] literals would not. Code that compares by reference, such as a hook's
 * dependency list, then sees no change. Freezing protects the sharing: a push or an index write
 * throws a TypeError instead of filling the array for everyone else. The element type never lets
 * it stand for a readonly array of any element type.
 */
const EMPTY_ARRAY: readonly never[] = Object.freeze([]);
/**
 * The object counterpart, with the same rule: return this constant, not a new {}, where the
 * identity matters. Anyone who needs to add keys must first copy it, for example by spreading it
 * into a new object.
 */
const EMPTY_OBJECT: Readonly<Record<string, never>> = Object.freeze({});

/**
 * The const assertion makes this read-only for the type checker alone; at run time just the two
 * empty values are frozen. The calendar limits are ordinary Date objects, so a setter called on
 * one moves the limit for all users. Their months count from zero: (1920, 0, 1) is 1 January 1920
 * and (2100, 11, 31) is the start of 31 December 2100, both in local time. The largest attachment
 * is 24 * 1,048,576 = 25,165,824 bytes. SECONDS_PER_DAY is in seconds, so multiply it by 1000
 * before combining it with the delays here.
 */
export const defaultConstants = {
    PLATFORM: {
        WEB: 'web',
        DESKTOP: 'desktop',
        MOBILE_WEB: 'mobileWeb',
        IOS: 'ios',
        ANDROID: 'android',
    },
    /** As a page reports them in `nodeName`. */
    ELEMENT_NAME: {
        INPUT: 'INPUT',
        TEXTAREA: 'TEXTAREA',
    },
    CHUNK_LOAD_ERROR: 'ChunkLoadError',

    /** Returned wherever an empty value must stay the same object between calls. */
    EMPTY_ARRAY,
    EMPTY_OBJECT,
    /** Stands for a missing account or other numeric ID. */
    DEFAULT_NUMBER_ID: 0,

    BUTTON_STATES: {
        DEFAULT: 'default',
        ACTIVE: 'active',
        PRESSED: 'pressed',
        COMPLETE: 'complete',
        DISABLED: 'disabled',
    },
    SWIPE_DIRECTION: {
        RIGHT: 'right',
    },
    DIRECTION: {
        LEFT: 'left',
        RIGHT: 'right',
    },
    POPOVER_DROPDOWN_WIDTH: 336,
    POPOVER_DROPDOWN_MIN_HEIGHT: 120,
    CALENDAR_PICKER: {
        MIN_DATE: new Date(1920, 0, 1),
        MAX_DATE: new Date(2100, 11, 31),
    },

    ANIMATED_TRANSITION: 300,
    ANIMATION_IN_TIMING: 100,
    ARROW_HIDE_DELAY: 3000,
    COMPOSER_FOCUS_DELAY: 150,
    BACKGROUND_IMAGE_TRANSITION_DURATION: 1000,
    ANIMATED_HIGHLIGHT_ENTRY_DELAY: 50,
    ANIMATED_HIGHLIGHT_ENTRY_DURATION: 300,
    ANIMATED_HIGHLIGHT_START_DELAY: 10,
    ANIMATED_HIGHLIGHT_START_DURATION: 300,
    ANIMATED_HIGHLIGHT_END_DELAY: 800,
    ANIMATED_HIGHLIGHT_END_DURATION: 2000,
    ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DELAY: 7000,
    ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DURATION: 3000,

    DATE: {
        FNS_FORMAT_STRING: 'yyyy-MM-dd',
        // With its milliseconds, so that what happens within one second keeps its order.
        FNS_DB_FORMAT_STRING: 'yyyy-MM-dd HH:mm:ss.SSS',
        FNS_DATE_TIME_FORMAT_STRING: 'yyyy-MM-dd HH:mm:ss',
        LOCAL_TIME_FORMAT: 'h:mm a',
        SHORT_DATE_FORMAT: 'MM-dd',
        MONTH_DAY_ABBR_FORMAT: 'MMM d',
        MONTH_DAY_YEAR_ABBR_FORMAT: 'MMM d, yyyy',
        MONTH_DAY_YEAR_FORMAT: 'MMMM d, yyyy',
        SECONDS_PER_DAY: 86_400,
    },

    /** Countries that have rules or texts of their own. */
    COUNTRY: {
        US: 'US',
        AU: 'AU',
        CA: 'CA',
        GB: 'GB',
        IT: 'IT',
    },
    COMPANY_WEBSITE_DEFAULT_SCHEME: 'https',
    DEFAULT_COUNTRY_CODE: 1,
    EXAMPLE_PHONE_NUMBER: '+15005550006',

    API_ATTACHMENT_VALIDATIONS: {
        MAX_SIZE: 24 * MEGABYTE,
        RECEIPT_MAX_SIZE: 10 * MEGABYTE,
        MIN_SIZE: 240,
        ALLOWED_RECEIPT_EXTENSIONS: [
            'heic',
            'heif',
            'jpg',
            'jpeg',
            'jfif',
            'png',
            'gif',
            'webp',
            'tif',
            'tiff',
            'pdf',
            'htm',
            'html',
            'txt',
            'rtf',
            'doc',
            'docx',
            'msword',
            'zip',
            'xml',
            'eml',
            'message',
        ],
        MAX_FILE_LIMIT: 30,
    },
    AVATAR_ALLOWED_EXTENSIONS: ['jpg', 'jpeg', 'png', 'gif', 'bmp', 'svg'],
    AVATAR_MAX_ATTACHMENT_SIZE: 6 * MEGABYTE,
    AVATAR_MIN_WIDTH_PX: 80,
    AVATAR_MIN_HEIGHT_PX: 80,
    AVATAR_MAX_WIDTH_PX: 4096,
    AVATAR_MAX_HEIGHT_PX: 4096,
    DEFAULT_AVATAR_COUNT: 24,
    DEFAULT_IMAGE_FILE_NAME: 'image',
    DEFAULT_LODEX_DUMP_FILE_NAME: 'lodex-state.txt',

    /** Features that the service turns on for single accounts. */
    BETAS: {
        ALL: 'all',
        ASAP_SUBMIT: 'asapSubmit',
        CUSTOM_REPORT_NAMES: 'customReportNames',
        DEFAULT_ROOMS: 'defaultRooms',
        TALLIVO_CARD_EU_UK: 'tallivoCardEuUk',
        GLOBAL_REIMBURSEMENTS_ON_NEWDECK: 'globalReimbursementsOnNewDeck',
        IS_TRAVEL_VERIFIED: 'isTravelVerified',
        PREVENT_SPOTNANA_TRAVEL: 'preventSpotnanaTravel',
        NETSUITE_USA_TAX: 'netSuiteUsaTax',
        NEWDECK_MANAGER_QUILLBY: 'newDeckManagerQuillby',
        NEWDECK_REJECT: 'newDeckReject',
        PLAID_COMPANY_CARDS: 'plaidCompanyCards',
        UBER_FOR_BUSINESS: 'uberForBusiness',
    },
} as const;
