/*
 * Gathers the fixed values for signing in, merging and closing accounts, two-factor
 * authentication, delegates, status, pronouns and personal details. It holds data only: help
 * addresses are built from the shared host, and the token types are passed on from the wire
 * constants, so either changes in one place. Many of the texts are compared with stored or
 * received values, so changing one breaks the match with data that already holds the old text.
 */
import {HELP_SITE} from '../hosts';
import {AUTH_TOKEN_TYPES} from '../wire';

/**
 * `errors` is null and not left out, so that spreading this over older data replaces the errors
 * there. Both defaults below are this same object, and `as const` guards it only at compile time,
 * so it has to be copied before it is changed.
 */
const CLEAN_FORM = {errors: null, success: '', isLoading: false} as const;

/**
 * Compare with these entries and do not rebuild a text from its key: HAS_POLICY_ERRORS holds
 * `hasPolicyError`, without the final s. In MERGE_ACCOUNT_RESULTS the failures do not all start
 * with `err_`, as `too_many_attempts` and `account_unvalidated` show, so a test for that prefix
 * misses two. PRONOUNS.SELF_SELECT starts with PREFIX yet is not in PRONOUNS_LIST, so it must be
 * told apart before the prefix is cut off and the rest looked up: `__predefined_heHimHis` leaves
 * `heHimHis`, which is listed, but `selfSelect` is not.
 */
export const accountConstants = {
    SIGN_IN_METHOD: {
        APPLE: 'Apple',
        GOOGLE: 'Google',
    },
    LOGIN_TYPE: {
        PHONE: 'phone',
        EMAIL: 'email',
    },
    MAGIC_CODE_LENGTH: 6,
    MAGIC_CODE_EMPTY_CHAR: ' ',
    TFA_CODE_LENGTH: 6,
    LOGIN_CHARACTER_LIMIT: 254,
    PASSWORD_PAGE: {
        ERROR: {
            ALREADY_VALIDATED: 'Account already validated',
            VALIDATE_CODE_FAILED: 'Validate code failed',
        },
    },
    MERGE_ACCOUNT_INVALID_CODE_ERROR: '401 Not authorized - Invalid validateCode',
    SAML_HELP_URL: `${HELP_SITE}/articles/single-sign-on`,

    AUTH_TOKEN_TYPES,
    /** How far the automatic sign-in from a magic link has come. */
    AUTO_AUTH_STATE: {
        NOT_STARTED: 'not-started',
        SIGNING_IN: 'signing-in',
        JUST_SIGNED_IN: 'just-signed-in',
        FAILED: 'failed',
    },

    DEFAULT_ACCOUNT_DATA: CLEAN_FORM,
    DEFAULT_CLOSE_ACCOUNT_DATA: CLEAN_FORM,

    TWO_FACTOR_AUTH_STEPS: {
        COPY_CODES: 'COPY_CODES',
        VERIFY: 'VERIFY',
        SUCCESS: 'SUCCESS',
        ENABLED: 'ENABLED',
        DISABLED: 'DISABLED',
        DISABLE: 'DISABLE',
    },
    MERGE_ACCOUNT_RESULTS: {
        SUCCESS: 'success',
        ERR_2FA: 'err_2fa',
        ERR_NO_EXIST: 'err_no_exist',
        ERR_SCANWISE: 'err_scanwise',
        ERR_SCANWISENER: 'err_scanwisener',
        ERR_INVOICING: 'err_invoicing',
        ERR_SAML_PRIMARY_LOGIN: 'err_saml_primary_login',
        ERR_SAML_DOMAIN_CONTROL: 'err_saml_domain_control',
        ERR_SAML_NOT_SUPPORTED: 'err_saml_not_supported',
        ERR_ACCOUNT_LOCKED: 'err_account_locked',
        ERR_MERGE_SELF: 'err_merge_self',
        TOO_MANY_ATTEMPTS: 'too_many_attempts',
        ACCOUNT_UNVALIDATED: 'account_unvalidated',
    },

    DELEGATE_ROLE: {
        ALL: 'all',
        SUBMITTER: 'submitter',
    },
    DELEGATE: {
        DENIED_ACCESS_VARIANTS: {
            DELEGATE: 'delegate',
            SUBMITTER: 'submitter',
        },
    },
    DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK: `${HELP_SITE}/articles/delegate-roles`,
    SIDEKAR_HELP_URL: `${HELP_SITE}/articles/sidekar`,

    /** When a status clears by itself. */
    CUSTOM_STATUS_TYPES: {
        NEVER: 'never',
        THIRTY_MINUTES: 'thirtyMinutes',
        ONE_HOUR: 'oneHour',
        AFTER_TODAY: 'afterToday',
        AFTER_WEEK: 'afterWeek',
        CUSTOM: 'custom',
    },
    STATUS_TEXT_MAX_LENGTH: 100,

    PRONOUNS_LIST: [
        'coCos',
        'eEyEmEir',
        'heHimHis',
        'heHimHisTheyThemTheirs',
        'sheHerHers',
        'sheHerHersTheyThemTheirs',
        'merMers',
        'neNirNirs',
        'neeNerNers',
        'perPers',
        'theyThemTheirs',
        'thonThons',
        'veVerVis',
        'viVir',
        'xeXemXyr',
        'zeZieZirHir',
        'zeHirHirs',
        'callMeByMyName',
    ],
    PRONOUNS: {
        /** Marks a stored pronoun as one of the list, to be shown in the reader's language. */
        PREFIX: '__predefined_',
        SELF_SELECT: '__predefined_selfSelect',
    },

    LEGAL_NAMES_CHARACTER_LIMIT: 150,
    DISPLAY_NAME: {
        MAX_LENGTH: 50,
        RESERVED_NAMES: ['Tallivo', 'Valetor'],
    },
    DATE_BIRTH: {
        MIN_AGE: 0,
        MIN_AGE_FOR_PAYMENT: 18,
        MAX_AGE: 150,
    },
    REFERRER: {
        NOTIFICATION: 'notification',
    },

    /** Why the account tab carries a mark. */
    INDICATOR_STATUS: {
        HAS_USER_WALLET_ERRORS: 'hasUserWalletErrors',
        HAS_PAYMENT_METHOD_ERROR: 'hasPaymentMethodError',
        HAS_POLICY_ERRORS: 'hasPolicyError',
        HAS_CUSTOM_UNITS_ERROR: 'hasCustomUnitsError',
        HAS_EMPLOYEE_LIST_ERROR: 'hasEmployeeListError',
        HAS_QBO_EXPORT_ERROR: 'hasQBOExportError',
        HAS_SYNC_ERRORS: 'hasSyncError',
        HAS_REIMBURSEMENT_ACCOUNT_ERRORS: 'hasReimbursementAccountErrors',
        HAS_LOGIN_LIST_ERROR: 'hasLoginListError',
        HAS_WALLET_TERMS_ERRORS: 'hasWalletTermsErrors',
        HAS_LOGIN_LIST_INFO: 'hasLoginListInfo',
        HAS_PHONE_NUMBER_ERROR: 'hasPhoneNumberError',
        HAS_CARD_CONNECTION_ERROR: 'hasCardConnectionError',
        HAS_UBER_CREDENTIALS_ERROR: 'hasUberCredentialsError',
    },
} as const;
