import {HELP_SITE} from '../hosts';

/** Workspaces: their settings, defaults, limits and imports. */
export const policyConstants = {
    POLICY: {
        TYPE: {
            PERSONAL: 'personal',
            TEAM: 'team',
            CORPORATE: 'corporate',
        },
        ROLE: {
            ADMIN: 'admin',
            AUDITOR: 'auditor',
            USER: 'user',
        },
        APPROVAL_MODE: {
            OPTIONAL: 'OPTIONAL',
            BASIC: 'BASIC',
            ADVANCED: 'ADVANCED',
            DYNAMICEXTERNAL: 'DYNAMIC_EXTERNAL',
            REPORTWISE: 'REPORTWISE',
            BILLCOM: 'BILLCOM',
        },
        /** The names of the approval modes in the texts. */
        APPROVAL_MODE_TRANSLATION_KEYS: {
            OPTIONAL: 'submitAndClose',
            BASIC: 'submitAndApprove',
            ADVANCED: 'advanced',
            DYNAMICEXTERNAL: 'dynamicExternal',
            REPORTWISE: 'reportwise',
            BILLCOM: 'billcom',
        },
        AUTO_REPORTING_FREQUENCIES: {
            INSTANT: 'instant',
            IMMEDIATE: 'immediate',
            WEEKLY: 'weekly',
            SEMI_MONTHLY: 'semimonthly',
            MONTHLY: 'monthly',
            TRIP: 'trip',
            MANUAL: 'manual',
        },
        AUTO_REPORTING_OFFSET: {
            LAST_BUSINESS_DAY_OF_MONTH: 'lastBusinessDayOfMonth',
            LAST_DAY_OF_MONTH: 'lastDayOfMonth',
        },
        /** Through the service, not at all, or outside the service. */
        REIMBURSEMENT_CHOICES: {
            REIMBURSEMENT_YES: 'reimburseYes',
            REIMBURSEMENT_NO: 'reimburseNo',
            REIMBURSEMENT_MANUAL: 'reimburseManual',
        },
        CASH_EXPENSE_REIMBURSEMENT_CHOICES: {
            REIMBURSABLE_DEFAULT: 'reimbursableDefault',
            NON_REIMBURSABLE_DEFAULT: 'nonReimbursableDefault',
            ALWAYS_REIMBURSABLE: 'alwaysReimbursable',
            ALWAYS_NON_REIMBURSABLE: 'alwaysNonReimbursable',
        },
        /** The fields that a rule can ask about, and the key of the report title. */
        FIELDS: {
            TAG: 'tag',
            CATEGORY: 'category',
            TAX: 'tax',
            FIELD_LIST_TITLE: 'text_title',
        },
        RULE_CONDITIONS: {
            MATCHES: 'matches',
        },
        EXPENSE_REPORT_RULES: {
            PREVENT_SELF_APPROVAL: 'preventSelfApproval',
            MAX_EXPENSE_AGE: 'maxExpenseAge',
        },
        PROHIBITED_EXPENSES: {
            ALCOHOL: 'alcohol',
            HOTEL_INCIDENTALS: 'hotelIncidentals',
            GAMBLING: 'gambling',
            TOBACCO: 'tobacco',
            ADULT_ENTERTAINMENT: 'adultEntertainment',
        },
        REQUIRE_RECEIPTS_OVER_OPTIONS: {
            DEFAULT: 'default',
            NEVER: 'never',
            ALWAYS: 'always',
        },
        EXPENSE_LIMIT_TYPES: {
            EXPENSE: 'expense',
            DAILY: 'daily',
        },
        /** Workspace fields as the change log names them. */
        DARUZUZION_KEYS: {
            DESCRIPTION: 'description',
            REIMBURSER: 'reimburser',
            REIMBURSEMENT_CHOICE: 'reimbursementChoice',
            APPROVAL_MODE: 'approvalMode',
            GENERAL_SETTINGS: 'generalSettings',
            AUTOREPORTING: 'autoReporting',
            AUTOREPORTING_FREQUENCY: 'autoReportingFrequency',
            AUTOREPORTING_OFFSET: 'autoReportingOffset',
        },
        /** The field of the workspace that switches each feature. */
        MORE_FEATURES: {
            ARE_CATEGORIES_ENABLED: 'areCategoriesEnabled',
            ARE_TAGS_ENABLED: 'areTagsEnabled',
            ARE_DISTANCE_RATES_ENABLED: 'areDistanceRatesEnabled',
            ARE_WORKFLOWS_ENABLED: 'areWorkflowsEnabled',
            ARE_REPORT_FIELDS_ENABLED: 'areReportFieldsEnabled',
            ARE_CONNECTIONS_ENABLED: 'areConnectionsEnabled',
            ARE_COMPANY_CARDS_ENABLED: 'areCompanyCardsEnabled',
            ARE_TALLIVO_CARDS_ENABLED: 'areTallivoCardsEnabled',
            ARE_INVOICES_ENABLED: 'areInvoicesEnabled',
            ARE_RULES_ENABLED: 'areRulesEnabled',
            ARE_PER_DIEM_RATES_ENABLED: 'arePerDiemRatesEnabled',
            IS_ATTENDEE_TRACKING_ENABLED: 'isAttendeeTrackingEnabled',
            ARE_RECEIPT_PARTNERS_ENABLED: 'receiptPartners',
            ARE_TAXES_ENABLED: 'tax',
        },
        RECEIPT_PARTNERS: {
            NAME: {
                UBER: 'uber',
            },
            NAME_USER_FRIENDLY: {
                uber: 'Uber for Business',
            },
            UBER_EMPLOYEE_STATUS: {
                CREATED: 'CREATED',
                INVITED: 'INVITED',
                LINKED_PENDING_APPROVAL: 'LINKED_PENDING_APPROVAL',
                LINKED: 'LINKED',
                SUSPENDED: 'SUSPENDED',
                DELETED: 'DELETED',
                NONE: 'NONE',
            },
        },
        /** What a workspace page can ask for: an admin, a group workspace, the upper tier. */
        ACCESS_VARIANTS: {
            ADMIN: 'admin',
            PAID: 'paid',
            PLENAR: 'plenar',
        },
        SECONDARY_ACTIONS: {
            IMPORT_SPREADSHEET: 'importSpreadsheet',
            DOWNLOAD_CSV: 'downloadCSV',
            SETTINGS: 'settings',
        },
        MEMBERS_BULK_ACTION_TYPES: {
            REMOVE: 'remove',
            MAKE_MEMBER: 'makeMember',
            MAKE_ADMIN: 'makeAdmin',
            MAKE_AUDITOR: 'makeAuditor',
        },
        BULK_ACTION_TYPES: {
            DELETE: 'delete',
            DISABLE: 'disable',
            ENABLE: 'enable',
            REQUIRE: 'require',
            NOT_REQUIRED: 'notRequired',
        },
        ROOM_PREFIX: '#',
        /** Fills in for the workspace or the actor of a chat that has none yet. */
        OWNER_EMAIL_FAKE: '_FAKE_',
        /** A report with this workspace ID has no workspace. */
        ID_FAKE: '_FAKE_',
        OWNER_ACCOUNT_ID_FAKE: 0,
        EMPTY: 'EMPTY',
        AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS: 2000000,
        AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS: 0,
        AUTO_REIMBURSEMENT_LIMIT_SUGGESTED_CENTS: 10000,
        AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS: 0,
        AUTO_APPROVE_REPORTS_UNDER_SUGGESTED_CENTS: 10000,
        RANDOM_AUDIT_DEFAULT_PERCENTAGE: 0,
        /** A fraction: one report in twenty. */
        RANDOM_AUDIT_SUGGESTED_PERCENTAGE: 0.05,
        /** A stored distance rate is this many times the rate shown. */
        CUSTOM_UNIT_RATE_BASE_OFFSET: 100,
        DEFAULT_REPORT_NAME_PATTERN: '{report:type} {report:startdate}',
        DEFAULT_FIELD_LIST_TYPE: 'formula',
        DEFAULT_FIELD_LIST_TARGET: 'expense',
        DEFAULT_FIELD_LIST_NAME: 'title',
        DEFAULT_TAG_LIST: {
            Tag: {
                name: 'Tag',
                orderWeight: 0,
                required: false,
                tags: {},
            },
        },
        DEFAULT_CATEGORIES: {
            ADVERTISING: 'Advertising',
            BENEFITS: 'Benefits',
            CAR: 'Car',
            EQUIPMENT: 'Equipment',
            FEES: 'Fees',
            HOME_OFFICE: 'Home Office',
            INSURANCE: 'Insurance',
            INTEREST: 'Interest',
            LABOR: 'Labor',
            MAINTENANCE: 'Maintenance',
            MATERIALS: 'Materials',
            MEALS_AND_ENTERTAINMENT: 'Meals and Entertainment',
            OFFICE_SUPPLIES: 'Office Supplies',
            OTHER: 'Other',
            PROFESSIONAL_SERVICES: 'Professional Services',
            RENT: 'Rent',
            TAXES: 'Taxes',
            TRAVEL: 'Travel',
            UTILITIES: 'Utilities',
        },
    },
    /** What a workspace starts with when taxes are turned on. */
    DEFAULT_TAX: {
        name: 'Tax',
        defaultExternalID: 'id_TAX_EXEMPT',
        defaultValue: '0%',
        foreignTaxDefault: 'id_TAX_EXEMPT',
        taxes: {
            id_TAX_EXEMPT: {
                name: 'Tax exempt',
                value: '0%',
            },
            id_TAX_RATE_1: {
                name: 'Tax Rate 1',
                value: '5%',
            },
        },
    },
    MAX_TAX_RATE_INTEGER_PLACES: 4,
    MAX_TAX_RATE_DECIMAL_PLACES: 4,
    MIN_TAX_RATE_DECIMAL_PLACES: 2,
    TAX_RATES: {
        NAME_MAX_LENGTH: 50,
        CUSTOM_NAME_MAX_LENGTH: 50,
    },
    /** The fields of the member's record that hold the two custom fields. */
    CUSTOM_FIELD_KEYS: {
        customField1: 'customField1',
        customField2: 'customField2',
    },
    /** Means no limit, in amounts and in ages. */
    DISABLED_MAX_EXPENSE_VALUE: Number.MAX_SAFE_INTEGER,
    CATEGORY_NAME_LIMIT: 256,
    /** Code points, also for tags. */
    API_TRANSACTION_CATEGORY_MAX_LENGTH: 255,
    API_TRANSACTION_TAG_MAX_LENGTH: 255,
    INVALID_CATEGORY_NAME: '###',
    WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH: 256,
    WORKSPACE_NAME_CHARACTER_LIMIT: 80,
    PARENT_CHILD_SEPARATOR: ': ',
    APPROVAL_WORKFLOW: {
        ACTION: {
            CREATE: 'create',
            EDIT: 'edit',
        },
        TYPE: {
            CREATE: 'create',
            UPDATE: 'update',
            REMOVE: 'remove',
        },
    },
    /** What a column of an imported sheet holds. */
    CSV_IMPORT_COLUMNS: {
        EMAIL: 'email',
        NAME: 'name',
        GL_CODE: 'glCode',
        SUBMIT_TO: 'submitTo',
        APPROVE_TO: 'approveTo',
        CUSTOM_FIELD_1: 'customField1',
        CUSTOM_FIELD_2: 'customField2',
        ROLE: 'role',
        APPROVE_TO_ALTERNATE: 'approveToAlternate',
        AMOUNT: 'amount',
        CURRENCY: 'currency',
        RATE_ID: 'rateID',
        ENABLED: 'enabled',
        IGNORE: 'ignore',
        DESTINATION: 'destination',
        REPORT_THRESHHOLD: 'reportThreshold',
        SUBRATE: 'subRate',
    },
    IMPORT_SPREADSHEET: {
        ICON_WIDTH: 180,
        ICON_HEIGHT: 160,
        CATEGORIES_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-categories`,
        MEMBERS_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-members`,
        TAGS_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-tags`,
        MULTI_LEVEL_TAGS_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-multi-level-tags`,
    },
    MULTI_LEVEL_TAGS_FILE_NAME: 'MultiLevelTags.csv',
    CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL: `${HELP_SITE}/workspaces/expense-report-rules`,
    CUSTOM_REPORT_NAME_HELP_URL: `${HELP_SITE}/workspaces/report-names`,
    SELECT_WORKFLOWS_HELP_URL: `${HELP_SITE}/workspaces/workflows`,
    DOMAIN_VERIFICATION_HELP_URL: `${HELP_SITE}/domains/verify-a-domain`,
    IMPORT_TAGS_TALLIVO_URL: `${HELP_SITE}/workspaces/import-tags`,
    IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS: `${HELP_SITE}/workspaces/dependent-tags`,
    DEEP_DIVE_PER_DIEM: `${HELP_SITE}/workspaces/per-diem`,
} as const;
