/*
 * Gathers the fixed values of the payment features, such as step names, form field names, input
 * limits, service messages and links, into one exported object that other modules read by path.
 * The object is built once, when the module loads, and the links are put together from the two
 * imported hosts at that moment, so a later change of host would not reach them. Two tables stand
 * in front of it because more than one place draws on them: the owner fields feed both business
 * account flows, and the bank names feed both a plain table and the keys of the display labels.
 * Apart from the getter for those labels nothing is computed on reading, and no state is kept.
 */
import {HELP_SITE, PUBLIC_SITE} from '../hosts';

/** How the fields of one beneficial owner are named in the form: prefix, owner and field, joined by underscores. */
const OWNER_FIELDS = {
    PREFIX: 'beneficialOwner',
    FIRST_NAME: 'firstName',
    LAST_NAME: 'lastName',
    DOB: 'dob',
    SSN_LAST_4: 'ssnLast4',
    STREET: 'street',
    CITY: 'city',
    STATE: 'state',
    ZIP_CODE: 'zipCode',
} as const;

/**
 * The values, not the constant names, are the identifiers: they are lower case, and some drop
 * spaces or signs, as in 'americanexpress' and 'bbt', so compare against the exact text. The table
 * must stay above paymentConstants, which reads it while being built; a const read before its own
 * line has run throws. Key order follows the order written here, so where a new bank is inserted
 * matters to code that walks the table. Each value must be unique and needs a row in
 * BANK_NAMES_USER_FRIENDLY, or a lookup of its label gives undefined.
 */
const BANK_NAMES = {
    TALLIVO: 'tallivo',
    AMERICAN_EXPRESS: 'americanexpress',
    BANK_OF_AMERICA: 'bank of america',
    BB_T: 'bbt',
    CAPITAL_ONE: 'capital one',
    CHASE: 'chase',
    CHARLES_SCHWAB: 'charles schwab',
    CITIBANK: 'citibank',
    CITIZENS_BANK: 'citizens bank',
    DISCOVER: 'discover',
    FIDELITY: 'fidelity',
    GENERIC_BANK: 'generic bank',
    HUNTINGTON_BANK: 'huntington bank',
    HUNTINGTON_NATIONAL: 'huntington national',
    NAVY_FEDERAL_CREDIT_UNION: 'navy federal credit union',
    PNC: 'pnc',
    REGIONS_BANK: 'regions bank',
    SUNTRUST: 'suntrust',
    TD_BANK: 'td bank',
    US_BANK: 'us bank',
    USAA: 'usaa',
} as const;

/**
 * The closing "as const" gives readonly literal types but freezes nothing at run time, so the
 * DEFAULT_DATA objects and their empty errors are shared by every reader: copy them before
 * changing anything. The substep tables count from 0 and belong to one flow each: SSN is 2 under
 * REIMBURSEMENT_ACCOUNT but 4 under WALLET, so an index must not cross over, and inserting a
 * substep shifts those after it. EXCLUDED_COUNTRIES and EXCLUDED_CURRENCIES in CORPAY_FIELDS run
 * in parallel, IR beside IRR. For the instant transfer, 1.5 percent of 1000 cents is 15, below the
 * 25 of MINIMUM_FEE; the rate passes it from 1667 cents on.
 */
export const paymentConstants = {
    /** The business bank account in US dollars. */
    BANK_ACCOUNT: {
        /** In the order of the flow. */
        STEP: {
            COUNTRY: 'CountryStep',
            BANK_ACCOUNT: 'BankAccountStep',
            REQUESTOR: 'RequestorStep',
            COMPANY: 'CompanyStep',
            BENEFICIAL_OWNERS: 'BeneficialOwnersStep',
            ACH_CONTRACT: 'ACHContractStep',
            VALIDATION: 'ValidationStep',
            ENABLE: 'EnableStep',
        },
        STATE: {
            SETUP: 'SETUP',
            VERIFYING: 'VERIFYING',
            PENDING: 'PENDING',
            OPEN: 'OPEN',
            LOCKED: 'LOCKED',
        },
        SETUP_TYPE: {
            MANUAL: 'manual',
            PLAID: 'plaid',
            NONE: '',
        },
        MAX_LENGTH: {
            SSN: 4,
            FULL_SSN: 9,
            ZIP_CODE: 10,
        },
        STEP_NAMES: ['1', '2', '3', '4', '5', '6', '7'],
        STEPS_HEADER_HEIGHT: 40,
        TYPE: {
            BUSINESS: 'BUSINESS',
        },
        BENEFICIAL_OWNER_INFO_STEP: {
            BENEFICIAL_OWNER_DATA: OWNER_FIELDS,
        },
    },

    /** The business bank account in other currencies, set up with a payment provider. */
    NON_USD_BANK_ACCOUNT: {
        /** In the order of the flow. */
        STEP: {
            COUNTRY: 'CountryStep',
            BANK_INFO: 'BankInfoStep',
            BUSINESS_INFO: 'BusinessInfoStep',
            BENEFICIAL_OWNER_INFO: 'BeneficialOwnerInfoStep',
            SIGNER_INFO: 'SignerInfoStep',
            AGREEMENTS: 'AgreementsStep',
            DOCUSIGN: 'DocusignStep',
            FINISH: 'FinishStep',
        },
        STEP_NAMES: ['1', '2', '3', '4', '5', '6'],
        STEP_NAMES_WITH_DOCUSIGN: ['1', '2', '3', '4', '5', '6', '7'],
        BENEFICIAL_OWNER_INFO_STEP: {
            BENEFICIAL_OWNER_DATA: {
                ...OWNER_FIELDS,
                FULL_NAME: 'fullName',
                RESIDENTIAL_ADDRESS: 'residentialAddress',
                OWNERSHIP_PERCENTAGE: 'ownershipPercentage',
                COUNTRY: 'country',
                PROOF_OF_OWNERSHIP: 'proofOfOwnership',
                COPY_OF_ID: 'copyOfID',
                ADDRESS_PROOF: 'addressProof',
                CODICE_FISCALE: 'codiceFiscale',
            },
        },
        CURRENT_USER_KEY: 'currentUser',
        BANK_INFO_STEP_ACCOUNT_HOLDER_KEY_PREFIX: 'accountHolder',
        CORPAY_UNDEFINED_OPTION_VALUE: 'Undefined',
        DISCLOSURES_URL: `${PUBLIC_SITE}/legal/payment-provider/australian-disclosures`,
    },

    REIMBURSEMENT_ACCOUNT: {
        DEFAULT_DATA: {
            achData: {state: 'SETUP'},
            isLoading: false,
            errorFields: {},
            errors: {},
            maxAttemptsReached: false,
            shouldShowResetModal: false,
        },
        SUBSTEP_INDEX: {
            BANK_ACCOUNT: {
                ACCOUNT_NUMBERS: 0,
            },
            PERSONAL_INFO: {
                LEGAL_NAME: 0,
                DATE_OF_BIRTH: 1,
                SSN: 2,
                ADDRESS: 3,
            },
            BUSINESS_INFO: {
                BUSINESS_NAME: 0,
                TAX_ID_NUMBER: 1,
                COMPANY_WEBSITE: 2,
                PHONE_NUMBER: 3,
                COMPANY_ADDRESS: 4,
                COMPANY_TYPE: 5,
                INCORPORATION_DATE: 6,
                INCORPORATION_STATE: 7,
                INCORPORATION_CODE: 8,
            },
            UBO: {
                LEGAL_NAME: 0,
                DATE_OF_BIRTH: 1,
                SSN: 2,
                ADDRESS: 3,
            },
        },
    },
    VALIDATION_REIMBURSEMENT_INPUT_LIMIT: 20,
    INCORPORATION_TYPES: {
        LLC: 'LLC',
        CORPORATION: 'Corp',
        PARTNERSHIP: 'Partnership',
        COOPERATIVE: 'Cooperative',
        SOLE_PROPRIETORSHIP: 'Sole Proprietorship',
        OTHER: 'Other',
    },
    DIRECT_REIMBURSEMENT_CURRENCIES: ['USD', 'AUD', 'CAD', 'EUR', 'GBP'],
    ENABLE_GLOBAL_REIMBURSEMENTS: {
        STEP_NAMES: ['1', '2', '3'],
    },
    LIST_OF_RESTRICTED_BUSINESSES: `${HELP_SITE}/articles/restricted-businesses`,

    /** The personal deposit account abroad: the provider lists its fields by country. */
    CORPAY_FIELDS: {
        EXCLUDED_COUNTRIES: ['IR', 'CU', 'SY', 'UA', 'KP', 'RU'],
        EXCLUDED_CURRENCIES: ['IRR', 'CUP', 'SYP', 'UAH', 'KPW', 'RUB'],
        BANK_ACCOUNT_DETAILS_FIELDS: ['accountNumber', 'localAccountNumber', 'routingCode', 'localRoutingCode', 'swiftBicCode'],
        ACCOUNT_TYPE_KEY: 'BeneficiaryAccountType',
        ACCOUNT_HOLDER_COUNTRY_KEY: 'accountHolderCountry',
        BANK_INFORMATION_FIELDS: [
            'bankName',
            'bankAddressLine1',
            'bankAddressLine2',
            'bankCity',
            'bankRegion',
            'bankPostal',
            'BeneficiaryBankBranchName',
        ],
        ACCOUNT_HOLDER_FIELDS: [
            'accountHolderName',
            'accountHolderAddress1',
            'accountHolderAddress2',
            'accountHolderCity',
            'accountHolderRegion',
            'accountHolderCountry',
            'accountHolderPostal',
            'accountHolderPhoneNumber',
            'accountHolderEmail',
            'ContactName',
            'BeneficiaryCPF',
            'BeneficiaryRUT',
            'BeneficiaryCedulaID',
            'BeneficiaryTaxID',
        ],
        SPECIAL_LIST_REGION_KEYS: ['bankRegion', 'accountHolderRegion'],
        SPECIAL_LIST_ADDRESS_KEYS: ['bankAddressLine1', 'accountHolderAddress1'],
        STEPS_NAME: {
            COUNTRY_SELECTOR: 'CountrySelector',
            BANK_ACCOUNT_DETAILS: 'BankAccountDetails',
            ACCOUNT_TYPE: 'AccountType',
            BANK_INFORMATION: 'BankInformation',
            ACCOUNT_HOLDER_INFORMATION: 'AccountHolderInformation',
            CONFIRMATION: 'Confirmation',
            SUCCESS: 'Success',
        },
        INDEXES: {
            MAPPING: {
                COUNTRY_SELECTOR: 0,
                BANK_ACCOUNT_DETAILS: 1,
                ACCOUNT_TYPE: 2,
                BANK_INFORMATION: 3,
                ACCOUNT_HOLDER_INFORMATION: 4,
                CONFIRMATION: 5,
                SUCCESS: 6,
            },
        },
    },

    WALLET: {
        TRANSFER_METHOD_TYPE: {
            INSTANT: 'instant',
            ACH: 'ach',
        },
        /** Rates in percent, fees in cents. */
        TRANSFER_METHOD_TYPE_FEE: {
            INSTANT: {
                RATE: 1.5,
                MINIMUM_FEE: 25,
            },
            ACH: {
                RATE: 0,
                MINIMUM_FEE: 0,
            },
        },
        ERROR: {
            SSN: 'ssnError',
            KBA: 'kbaNeeded',
            KYC: 'kycFailed',
            // Messages of the service, known by their exact text
            FULL_SSN_NOT_FOUND: 'Full SSN not found',
            MISSING_FIELD: 'Missing required additional details fields',
            WRONG_ANSWERS: 'Wrong answers',
            ONFIDO_FIXABLE_ERROR: 'Onfido returned a fixable error',
            ONFIDO_USER_CONSENT_DENIED: 'user_consent_denied',
            KBA_NEEDED: 'KBA needed',
            NO_ACCOUNT_TO_LINK: '405 No account to link to wallet',
            INVALID_WALLET: '405 Invalid wallet account',
            NOT_OWNER_OF_BANK_ACCOUNT: '401 Wallet owner does not own linked bank account',
            INVALID_BANK_ACCOUNT: '405 Attempting to link an invalid bank account to a wallet',
            NOT_OWNER_OF_FUND: '401 Wallet owner does not own linked fund',
            INVALID_FUND: '405 Attempting to link an invalid fund to a wallet',
        },
        STEP: {
            ADD_BANK_ACCOUNT: 'AddBankAccountStep',
            ADDITIONAL_DETAILS: 'AdditionalDetailsStep',
            ADDITIONAL_DETAILS_KBA: 'AdditionalDetailsKBAStep',
            ONFIDO: 'OnfidoStep',
            TERMS: 'TermsStep',
            ACTIVATE: 'ActivateStep',
        },
        STEP_REFACTOR: {
            ADD_BANK_ACCOUNT: 'AddBankAccountStep',
            ADDITIONAL_DETAILS: 'AdditionalDetailsStep',
            VERIFY_IDENTITY: 'VerifyIdentityStep',
            TERMS_AND_FEES: 'TermsAndFeesStep',
        },
        STEP_NAMES: ['1', '2', '3', '4'],
        SUBSTEP_INDEXES: {
            BANK_ACCOUNT: {
                ACCOUNT_NUMBERS: 0,
            },
            PERSONAL_INFO: {
                LEGAL_NAME: 0,
                DATE_OF_BIRTH: 1,
                ADDRESS: 2,
                PHONE_NUMBER: 3,
                SSN: 4,
            },
        },
        TIER_NAME: {
            PLATINUM: 'PLATINUM',
            GOLD: 'GOLD',
            SILVER: 'SILVER',
            BRONZE: 'BRONZE',
        },
        WEB_MESSAGE_TYPE: {
            STATEMENT: 'STATEMENT_NAVIGATE',
            VALETOR: 'VALETOR_NAVIGATE',
        },
        STATEMENT_ACTIONS: {
            SUBMIT_EXPENSE: 'start/submit/manual',
            PAY_SOMEONE: 'start/pay/manual',
            SPLIT_EXPENSE: 'start/split/manual',
        },
        /** The trial looks nobody up: it takes the last digits of the SSN as a wish. */
        TRIAL_SSN_ENDING: {
            FULL_SSN: '1111',
            QUESTIONS: '2222',
        },
        MTL_WALLET_PROGRAM_ID: '760',
        BANCORP_WALLET_PROGRAM_ID: '660',
        PROGRAM_ISSUERS: {
            TALLIVO_PAYMENTS: 'Tallivo Payments LLC',
            BANCORP_BANK: 'The Bancorp Bank, N.A.',
        },
    },

    PLAID: {
        EVENT: {
            OPEN: 'OPEN',
            HANDOFF: 'HANDOFF',
            ERROR: 'ERROR',
            EXIT: 'EXIT',
        },
        DEFAULT_DATA: {
            bankName: '',
            plaidAccessToken: '',
            bankAccounts: [],
            isLoading: false,
            errors: {},
        },
    },
    PLAID_SUPPORT_COUNTRIES: [
        'US',
        'CA',
        'GB',
        'AT',
        'BE',
        'DK',
        'EE',
        'FI',
        'FR',
        'DE',
        'IE',
        'IT',
        'LV',
        'LT',
        'NL',
        'NO',
        'PL',
        'PT',
        'ES',
        'SE',
    ],
    PLAID_EXCLUDED_COUNTRIES: ['IR', 'CU', 'SY', 'UA', 'KP'],

    ONFIDO: {
        CONTAINER_ID: 'onfido-mount',
        /** How the user lets a trial check end. */
        TRIAL_OUTCOME: {
            PASSED: 'passed',
            UNREADABLE: 'unreadable',
            PENDING: 'pending',
            FAILED: 'failed',
        },
        TYPE: {
            DOCUMENT: 'document',
            FACE: 'face',
        },
        VARIANT: {
            VIDEO: 'video',
        },
        SMS_NUMBER_COUNTRY_CODE: 'US',
        ERROR: {
            USER_CANCELLED: 'User canceled flow.',
            USER_TAPPED_BACK: 'User exited by clicking the back button.',
            USER_EXITED: 'User exited by manual action.',
        },
    },
    ONFIDO_FACIAL_SCAN_POLICY_URL: `${PUBLIC_SITE}/legal/identity-check/facial-scan-policy`,
    ONFIDO_PRIVACY_POLICY_URL: `${PUBLIC_SITE}/legal/identity-check/privacy`,
    ONFIDO_TERMS_OF_SERVICE_URL: `${PUBLIC_SITE}/legal/identity-check/terms`,

    /** Where a payment met the identity check. */
    KYC_WALL_SOURCE: {
        REPORT: 'REPORT',
        ENABLE_WALLET: 'ENABLE_WALLET',
        TRANSFER_BALANCE: 'TRANSFER_BALANCE',
    },

    PAYMENT_METHODS: {
        DEBIT_CARD: 'debitCard',
        PERSONAL_BANK_ACCOUNT: 'bankAccount',
        BUSINESS_BANK_ACCOUNT: 'businessBankAccount',
    },
    PAYMENT_SELECTED: {
        BBA: 'BBA',
        PBA: 'PBA',
    },
    PAYMENT_CARD_CURRENCY: {
        USD: 'USD',
        AUD: 'AUD',
        GBP: 'GBP',
        NZD: 'NZD',
        EUR: 'EUR',
    },
    INTEGRATIONS: {
        /** When expenses paid out of pocket leave for an accounting service. */
        ACCOUNTING_METHOD: {
            ACCRUAL: 'ACCRUAL',
            CASH: 'CASH',
        },
    },
    PAYMENT_METHOD_ID_KEYS: {
        DEBIT_CARD: 'fundID',
        BANK_ACCOUNT: 'bankAccountID',
    },
    LAST_PAYMENT_METHOD: {
        LAST_USED: 'lastUsed',
        IOU: 'iou',
        EXPENSE: 'expense',
        INVOICE: 'invoice',
    },

    /** In this order a bank is looked up by its name. */
    BANK_NAMES,
    // Being a getter, this builds a new object at each read, so two reads are never identical by
    // reference; keep the result in a variable when looping or when identity matters, for instance
    // in a dependency list. It takes its keys from the module's BANK_NAMES rather than from
    // "this", so it also works when the property is destructured. Spreading paymentConstants runs
    // it once and leaves an ordinary property in the copy. There is no setter, so an assignment
    // throws in module code. The outer "as const" does not reach into the function body, which is
    // why the labels have the type string and not literal types.
    get BANK_NAMES_USER_FRIENDLY() {
        // The computed keys are the values of BANK_NAMES: BB_T becomes the key 'bbt', so looking
        // up 'bbt' gives 'Truist', while looking up 'BB_T' gives undefined. Matching is exact,
        // including case and spaces: 'bank of america' finds its label, 'Bank of America' does
        // not. The 'generic bank' row is an ordinary entry and is not used by itself for unknown
        // names, so a caller must handle undefined or ask for that row. If two banks had the same
        // value, the later row would silently replace the earlier label. Labels may be reworded
        // freely without touching the keys.
        return {
            [BANK_NAMES.TALLIVO]: 'Tallivo',
            [BANK_NAMES.AMERICAN_EXPRESS]: 'American Express',
            [BANK_NAMES.BANK_OF_AMERICA]: 'Bank of America',
            [BANK_NAMES.BB_T]: 'Truist',
            [BANK_NAMES.CAPITAL_ONE]: 'Capital One',
            [BANK_NAMES.CHASE]: 'Chase',
            [BANK_NAMES.CHARLES_SCHWAB]: 'Charles Schwab',
            [BANK_NAMES.CITIBANK]: 'Citibank',
            [BANK_NAMES.CITIZENS_BANK]: 'Citizens',
            [BANK_NAMES.DISCOVER]: 'Discover',
            [BANK_NAMES.FIDELITY]: 'Fidelity',
            [BANK_NAMES.GENERIC_BANK]: 'Bank',
            [BANK_NAMES.HUNTINGTON_BANK]: 'Huntington',
            [BANK_NAMES.HUNTINGTON_NATIONAL]: 'Huntington National',
            [BANK_NAMES.NAVY_FEDERAL_CREDIT_UNION]: 'Navy Federal Credit Union',
            [BANK_NAMES.PNC]: 'PNC',
            [BANK_NAMES.REGIONS_BANK]: 'Regions',
            [BANK_NAMES.SUNTRUST]: 'SunTrust',
            [BANK_NAMES.TD_BANK]: 'TD Bank',
            [BANK_NAMES.US_BANK]: 'U.S. Bank',
            [BANK_NAMES.USAA]: 'USAA',
        };
    },

    TERMS: {
        CFPB_PREPAID: 'cfpb.gov/prepaid',
        CFPB_COMPLAINT: 'cfpb.gov/complaint',
        FDIC_PREPAID: 'fdic.gov/deposit/deposits/prepaid.html',
    },
    CFPB_PREPAID_URL: 'https://cfpb.gov/prepaid',
    FEES_URL: `${PUBLIC_SITE}/fees`,
    ELECTRONIC_DISCLOSURES_URL: `${PUBLIC_SITE}/legal/electronic-disclosures`,
    PERSONAL_DATA_PROTECTION_INFO_URL: `${PUBLIC_SITE}/legal/personal-data`,
    CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL: `${HELP_SITE}/articles/connect-a-business-bank-account`,
    BANK_ACCOUNT_PERSONAL_DOCUMENTATION_INFO_URL: `${HELP_SITE}/articles/bank-account-personal-documents`,

    OLD_DECK_PUBLIC_URLS: {
        TERMS_URL: `${PUBLIC_SITE}/terms`,
        PRIVACY_URL: `${PUBLIC_SITE}/privacy`,
        LICENSES_URL: `${PUBLIC_SITE}/licenses`,
        WALLET_AGREEMENT_URL: `${PUBLIC_SITE}/legal/wallet-agreement`,
        BANCORP_WALLET_AGREEMENT_URL: `${PUBLIC_SITE}/legal/bancorp-wallet-agreement`,
        TALLIVO_APPROVED_PROGRAM_URL: `${PUBLIC_SITE}/accountants`,
    },
} as const;
