/** Tables that the constants module offers beside its main one. */

import {cardConstants} from './const/cards';

const {BANKS} = cardConstants.COMPANY_CARDS;
const {FEED_BANK_NAME: FEED} = cardConstants.COMPANY_CARD;

/** The feed that a sign-in at a bank's own page brings, by bank. */
export const DIRECT_FEEDS: Record<string, string> = {
    [BANKS.AMEX]: FEED.AMEX_DIRECT,
    [BANKS.BANK_OF_AMERICA]: FEED.BANK_OF_AMERICA,
    [BANKS.BREX]: FEED.BREX,
    [BANKS.CAPITAL_ONE]: FEED.CAPITAL_ONE,
    [BANKS.CHASE]: FEED.CHASE,
    [BANKS.CITI_BANK]: FEED.CITIBANK,
    [BANKS.WELLS_FARGO]: FEED.WELLS_FARGO,
};

/** The switch of a workspace that an onboarding task needs to be on. */
export const ONBOARDING_TASK_FEATURES = {
    setupCategories: 'areCategoriesEnabled',
    addAccountingIntegration: 'areConnectionsEnabled',
    connectCorporateCard: 'areCompanyCardsEnabled',
    setupTags: 'areTagsEnabled',
} as const;

/** What the fraud-protection service learns about an account. */
export const FRAUD_EVENT_TYPES = {
    START_SUPPORT_SESSION: 'StartSupportSession',
    STOP_SUPPORT_SESSION: 'StopSupportSession',
    START_SIDEKAR_SESSION: 'StartSidekarSession',
    STOP_SIDEKAR_SESSION: 'StopSidekarSession',
    ISSUE_TALLIVO_CARD: 'IssueTallivoCard',
    EDIT_TALLIVO_CARD_LIMIT: 'EditTallivoCardLimit',
    ISSUE_ADMIN_ISSUED_VIRTUAL_CARD: 'IssueAdminIssuedVirtualCard',
    EDIT_LIMIT_ADMIN_ISSUE_VIRTUAL_CARD: 'EditLimitAdminIssueVirtualCard',
    REQUEST_NEW_PHYSICAL_TALLIVO_CARD: 'RequestNewPhysicalTallivoCard',
    REQUEST_NEW_VIRTUAL_TALLIVO_CARD: 'RequestNewVirtualTallivoCard',
    MERGE_ACCOUNT: 'MergeAccount',
    TOGGLE_TWO_FACTOR_AUTH: 'ToggleTwoFactorAuth',
    ADD_SECONDARY_LOGIN: 'AddSecondaryLogin',
    VIEW_VIRTUAL_CARD_PAN: 'ViewVirtualCardPAN',
    BUSINESS_BANK_ACCOUNT_SETUP: 'BusinessBankAccountSetup',
    PERSONAL_BANK_ACCOUNT_SETUP: 'PersonalBankAccountSetup',
    NEW_EMAILS_INVITED: 'NewEmailsInvited',
} as const;
