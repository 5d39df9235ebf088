/*
 * Holds the identities of the maker's own accounts: their IDs, their e-mail addresses and the
 * lists drawn from both. IDs are settled once, when the module loads, from a deployment's setting
 * or else the usual number. The getters then pick from the two tables ACCOUNT_ID and EMAIL and
 * build a new array or object on each read, so a caller that changes its result does not disturb
 * the next one. The tables do not match entry for entry: REWARDS has an ID but no address, and
 * TEAM an address but no ID.
 */
import {SMS_DOMAIN} from '@commonkit/str';
import {readAccountIDSetting} from '../BUILD_ENV';
import {ASSET_HOST, MAIL_DOMAIN} from '../hosts';

/** An account that the service does not have. */
const NO_ACCOUNT = -1;

/** The maker's own accounts. A deployment may give any of them another ID. */
function accountID(account: string, usualID: number) {
    // Only null or undefined falls back to the usual ID, so a setting of 0 would stand. BILLS is
    // 1371 without a setting and 42 if the setting gives 42.
    return readAccountIDSetting(account) ?? usualID;
}

/**
 * The text passed to accountID repeats the key, and the compiler does not compare the two. Without
 * settings, ADMIN, HELP, INTEGRATION_TESTING_CREDS and RECEIPTS all hold -1, so an ID of -1 does
 * not tell which account is meant.
 */
const ACCOUNT_ID = {
    ACCOUNTING: accountID('ACCOUNTING', 9645353),
    ACCOUNTS_PAYABLE: accountID('ACCOUNTS_PAYABLE', 10903701),
    ADMIN: accountID('ADMIN', NO_ACCOUNT),
    BILLS: accountID('BILLS', 1371),
    HOROLO: accountID('HOROLO', 10027416),
    VALETOR: accountID('VALETOR', 8392101),
    CONTRIBUTORS: accountID('CONTRIBUTORS', 9675014),
    FIRST_RESPONDER: accountID('FIRST_RESPONDER', 9375152),
    HELP: accountID('HELP', NO_ACCOUNT),
    INTEGRATION_TESTING_CREDS: accountID('INTEGRATION_TESTING_CREDS', NO_ACCOUNT),
    NOTIFICATIONS: accountID('NOTIFICATIONS', 11665625),
    PAYROLL: accountID('PAYROLL', 9679724),
    QA: accountID('QA', 3126513),
    QA_ZIDEVI: accountID('QA_ZIDEVI', 8595733),
    RECEIPTS: accountID('RECEIPTS', NO_ACCOUNT),
    REWARDS: accountID('REWARDS', 11023767),
    STUDENT_AMBASSADOR: accountID('STUDENT_AMBASSADOR', 10476956),
    SVFG: accountID('SVFG', 2012843),
    MANAGER_QUILLBY: accountID('MANAGER_QUILLBY', 18964612),
} as const;

const TEAM_DOMAIN = `team.${MAIL_DOMAIN}` as const;

/**
 * Besides addresses, the last four entries are domains: two bare ones, and two with an at-sign for
 * comparing the end of an address. An address in the team domain does not end with
 * TALLIVO_EMAIL_DOMAIN, which is why that domain has its own entry. A new entry reaches
 * TALLIVO_EMAILS_OBJECT by itself, but must be added to TALLIVO_EMAILS by hand.
 */
const EMAIL = {
    ACCOUNTING: `accounting@${MAIL_DOMAIN}`,
    ACCOUNTS_PAYABLE: `accountspayable@${MAIL_DOMAIN}`,
    ADMIN: `admin@${MAIL_DOMAIN}`,
    BILLS: `bills@${MAIL_DOMAIN}`,
    HOROLO: `horolo@${MAIL_DOMAIN}`,
    VALETOR: `valetor@${MAIL_DOMAIN}`,
    CONTRIBUTORS: `contributors@${MAIL_DOMAIN}`,
    FIRST_RESPONDER: `firstresponders@${MAIL_DOMAIN}`,
    HELP: `help@${MAIL_DOMAIN}`,
    INTEGRATION_TESTING_CREDS: `integrationtestingcreds@${MAIL_DOMAIN}`,
    NOTIFICATIONS: `notifications@${MAIL_DOMAIN}`,
    PAYROLL: `payroll@${MAIL_DOMAIN}`,
    QA: `qa@${MAIL_DOMAIN}`,
    QA_ZIDEVI: `qa+zidevi@${MAIL_DOMAIN}`,
    RECEIPTS: `receipts@${MAIL_DOMAIN}`,
    STUDENT_AMBASSADOR: `studentambassadors@${MAIL_DOMAIN}`,
    SVFG: `svfg@${MAIL_DOMAIN}`,
    TEAM: `team@${MAIL_DOMAIN}`,
    MANAGER_QUILLBY: `quillby@${MAIL_DOMAIN}`,
    GUIDES_DOMAIN: TEAM_DOMAIN,
    QA_DOMAIN: `qa.${MAIL_DOMAIN}`,
    TALLIVO_EMAIL_DOMAIN: `@${MAIL_DOMAIN}`,
    TALLIVO_TEAM_EMAIL_DOMAIN: `@${TEAM_DOMAIN}`,
} as const;

export const systemAccountConstants = {
    ACCOUNT_ID,

    /** Accounts of the maker that take part in chats, where expenses make no sense. */
    get TALLIVO_ACCOUNT_IDS(): number[] {
        // NOTIFICATIONS is left out, as it belongs to RESTRICTED_ACCOUNT_IDS. The filter drops
        // accounts that this deployment lacks: with the usual IDs, 18 entries shrink to 14.
        // Without it, -1 would count as one of the maker's accounts.
        return [
            ACCOUNT_ID.ACCOUNTING,
            ACCOUNT_ID.ACCOUNTS_PAYABLE,
            ACCOUNT_ID.ADMIN,
            ACCOUNT_ID.BILLS,
            ACCOUNT_ID.HOROLO,
            ACCOUNT_ID.VALETOR,
            ACCOUNT_ID.CONTRIBUTORS,
            ACCOUNT_ID.FIRST_RESPONDER,
            ACCOUNT_ID.HELP,
            ACCOUNT_ID.INTEGRATION_TESTING_CREDS,
            ACCOUNT_ID.PAYROLL,
            ACCOUNT_ID.QA,
            ACCOUNT_ID.QA_ZIDEVI,
            ACCOUNT_ID.RECEIPTS,
            ACCOUNT_ID.REWARDS,
            ACCOUNT_ID.STUDENT_AMBASSADOR,
            ACCOUNT_ID.SVFG,
            ACCOUNT_ID.MANAGER_QUILLBY,
        ].filter((id) => id !== NO_ACCOUNT);
    },

    /** Accounts that nobody can write to. */
    get RESTRICTED_ACCOUNT_IDS(): number[] {
        return [ACCOUNT_ID.NOTIFICATIONS];
    },

    EMAIL,

    get TALLIVO_EMAILS(): string[] {
        // The 19 addresses without the four domains. Unlike the list of IDs it holds
        // NOTIFICATIONS, and it keeps the addresses of accounts whose ID is -1, so the two lists
        // cannot be paired by position.
        return [
            EMAIL.ACCOUNTING,
            EMAIL.ACCOUNTS_PAYABLE,
            EMAIL.ADMIN,
            EMAIL.BILLS,
            EMAIL.HOROLO,
            EMAIL.VALETOR,
            EMAIL.CONTRIBUTORS,
            EMAIL.FIRST_RESPONDER,
            EMAIL.HELP,
            EMAIL.INTEGRATION_TESTING_CREDS,
            EMAIL.NOTIFICATIONS,
            EMAIL.PAYROLL,
            EMAIL.QA,
            EMAIL.QA_ZIDEVI,
            EMAIL.RECEIPTS,
            EMAIL.STUDENT_AMBASSADOR,
            EMAIL.SVFG,
            EMAIL.TEAM,
            EMAIL.MANAGER_QUILLBY,
        ];
    },

    /** For quick look-ups: every address and domain of the maker. */
    get TALLIVO_EMAILS_OBJECT(): Partial<Record<string, true>> {
        // Other texts give undefined, hence the Partial. Keys must match exactly, capitals
        // included. The object is rebuilt on each read, so a loop should read it once beforehand.
        return Object.fromEntries(Object.values(EMAIL).map((email) => [email, true]));
    },

    get RESTRICTED_EMAILS(): string[] {
        // The counterpart of RESTRICTED_ACCOUNT_IDS; an account restricted in one list belongs in
        // the other too.
        return [EMAIL.NOTIFICATIONS];
    },

    VALETOR_DISPLAY_NAME: 'Valetor',
    VALETOR_CHAT_NAME: 'Valetor',
    DISPLAY_NAME: {
        TALLIVO_VALETOR: 'Valetor',
    },
    VALETOR_ICON_URL: `${ASSET_HOST}/images/icons/valetor.svg`,
    VALETOR_ICON_URL_2021: `${ASSET_HOST}/images/icons/valetor-2021.svg`,

    SMS: {
        RECEIPTS_PHONE_NUMBER: '555-0142',
        /** Makes a login of a phone number. */
        DOMAIN: SMS_DOMAIN,
    },

    SETUP_SPECIALIST_LOGIN: 'Setup Specialist',

    CHALKWING: {
        PROD_PUBLIC_ROOM_ID: '7470147100835202',
        PROD_POLICY_ID: 'B795B6319125BDF2',
        TEST_PUBLIC_ROOM_ID: '207591744844000',
        TEST_POLICY_ID: 'ABD1345ED7293535',
        POLICY_NAME: 'TallivoCause / Chalkwing!',
        PUBLIC_ROOM_NAME: '#chalkwing',
    },
} as const;
