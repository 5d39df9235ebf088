/**
 * Collects the addresses, sender names and sample values that the texts insert. Most links are
 * built from two base addresses, so moving the site or the help pages means changing one line. The
 * support mailboxes, the guides' domain, the newer app's address and the outside references are
 * written out in full and don't follow those bases. The values are computed once, when the module
 * loads.
 */
const SITE = 'https://www.tallivo.example';
/**
 * Must stay without a trailing slash, because the templates below add their own: a base ending in
 * "/" would give two in a row. Both bases also have to be declared before the object, which reads
 * them while it is being built.
 */
const HELP = 'https://help.tallivo.example';

/** Addresses and names that texts mention. */
const CONST = {
    CFPB_PREPAID_URL: 'https://www.consumerfinance.gov/prepaid',
    CLOUDFRONT_URL: `${SITE}/files`,
    COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL: `${HELP}/company-cards`,
    CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL: `${HELP}/report-rules`,
    CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL: `${HELP}/business-bank-account`,
    COUNTRY_ZIP_REGEX_DATA: {US: {samples: '12345, 12345-1234, 12345 1234'}},
    CUSTOM_EMOJIS: {GLOBAL_CREATE: '\uE100'},
    connectionsVideoPaths: {
        'QuickBooks Online': 'videos/walkthrough-connect_to_qbo-v2.mp4',
        Xero: 'videos/walkthrough-connect_to_xero-v2.mp4',
        NetSuite: 'videos/walkthrough-connect_to_netsuite-v2.mp4',
    },
    CUSTOM_REPORT_NAME_HELP_URL: `${HELP}/report-names`,
    DEEP_DIVE_ERECEIPTS: `${HELP}/ereceipts`,
    DEEP_DIVE_PER_DIEM: `${HELP}/per-diem`,
    DEEP_DIVE_TALLIVO_CARD: `${HELP}/tallivo-card`,
    DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK: `${HELP}/sidekars`,
    DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL: `${HELP}/camera-access`,
    DOMAIN_VERIFICATION_HELP_URL: `${HELP}/domain-verification`,
    ELECTRONIC_DISCLOSURES_URL: `${SITE}/electronic-disclosures`,
    EMAIL: {GUIDES_DOMAIN: 'team.tallivo.example', RECEIPTS: 'receipts@tallivo.example', VALETOR: 'valetor@tallivo.example'},
    EXAMPLE_PHONE_NUMBER: '+15005550006',
    FEES_URL: `${SITE}/fees`,
    HELP_DOC_LINKS: {MERGE_EXPENSES: `${HELP}/merge-expenses`},
    IMPORT_SPREADSHEET: {MULTI_LEVEL_TAGS_ARTICLE_LINK: `${HELP}/multi-level-tags`},
    IMPORT_TAGS_TALLIVO_URL: `${HELP}/import-tags`,
    IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS: `${HELP}/import-tags#dependent-tags`,
    NEW_TALLIVO_URL: 'https://new.tallivo.example',
    OLD_DECK_PUBLIC_URLS: {
        LICENSES_URL: `${SITE}/licenses`,
        PRIVACY_URL: `${SITE}/privacy`,
        TALLIVO_APPROVED_PROGRAM_URL: `${SITE}/accountants`,
        TERMS_URL: `${SITE}/terms`,
    },
    ONBOARDING_ACCOUNTING_MAPPING: {other: 'accounting software'},
    SAML_HELP_URL: `${HELP}/saml`,
    SELECT_WORKFLOWS_HELP_URL: `${HELP}/workflows`,
    SET_NOTIFICATION_LINK: `${HELP}/notifications`,
    TERMS: {
        CFPB_COMPLAINT: 'cfpb.gov/complaint',
        CFPB_PREPAID: 'cfpb.gov/prepaid',
        FDIC_PREPAID: 'fdic.gov/deposit/deposits/prepaid.html',
    },
    TALLIVO_URL: SITE,
    TRAVEL_TERMS_URL: `${SITE}/travel-terms`,
    VALETOR_CHAT_NAME: 'Valetor',
    WALLET: {PROGRAM_ISSUERS: {BANCORP_BANK: 'The Bancorp Bank, N.A.', TALLIVO_PAYMENTS: 'Tallivo Payments LLC'}},
};

/**
 * Importers share this one object, and it isn't frozen, so a change made to it at run time would
 * reach each of them.
 */
export default CONST;
