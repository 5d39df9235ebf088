import {browserDeviceKey, createCipher} from '@lodex';
import type {InitOptions} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    handleFullDisk,
    handleLostRecords,
    handleLostStorage,
    handleLostWrite,
    handleUnreadableWrites,
} from '@src/libs/server/Network/lostWrites';
import {repairStored} from '@src/libs/store/repairRecord';

const {DARUZUZION, FORMS} = LODEXKEYS;

/** Encrypted on disk: who is signed in, what waits to be sent or taken in, and what people type about cards, identity and bank logins. */
const SECRET_KEYS = [
    LODEXKEYS.SESSION,
    LODEXKEYS.ACCOUNT,
    LODEXKEYS.CREDENTIALS,
    LODEXKEYS.STASHED_SESSION,
    LODEXKEYS.STASHED_CREDENTIALS,
    LODEXKEYS.PRESERVED_USER_SESSION,
    LODEXKEYS.PERSISTED_REQUESTS,
    LODEXKEYS.PERSISTED_ONGOING_REQUESTS,
    LODEXKEYS.SET_ASIDE_REQUESTS,
    LODEXKEYS.LODEX_UPDATES_FROM_SERVER,
    LODEXKEYS.PRIVATE_PERSONAL_DETAILS,
    LODEXKEYS.REIMBURSEMENT_ACCOUNT,
    LODEXKEYS.REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS,
    LODEXKEYS.PERSONAL_BANK_ACCOUNT,
    LODEXKEYS.WALLET_ADDITIONAL_DETAILS,
    LODEXKEYS.WALLET_ONFIDO,
    LODEXKEYS.ADD_NEW_COMPANY_CARD,
    DARUZUZION.ASSIGN_CARD,
    DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER,
    DARUZUZION.WORKSPACE_CARDS_LIST,
    FORMS.ADD_NEW_CARD_FEED_FORM,
    FORMS.ADD_NEW_CARD_FEED_FORM_DRAFT,
    LODEXKEYS.MAPBOX_ACCESS_TOKEN,
    FORMS.ADD_PAYMENT_CARD_FORM_DRAFT,
    FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM,
    FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT,
    FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT,
    FORMS.ENTER_SINGER_INFO_FORM,
    FORMS.ENTER_SINGER_INFO_FORM_DRAFT,
    FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT,
    FORMS.WALLET_ADDITIONAL_DETAILS_DRAFT,
    FORMS.ENABLE_GLOBAL_REIMBURSEMENTS,
    FORMS.ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT,
    FORMS.LEGAL_NAME_FORM_DRAFT,
    FORMS.PROFILE_SETTINGS_FORM_DRAFT,
    FORMS.DATE_OF_BIRTH_FORM_DRAFT,
    FORMS.HOME_ADDRESS_FORM_DRAFT,
    FORMS.PERSONAL_DETAILS_FORM,
    FORMS.PERSONAL_DETAILS_FORM_DRAFT,
    FORMS.SAGE_INTACCT_CREDENTIALS_FORM,
    FORMS.SAGE_INTACCT_CREDENTIALS_FORM_DRAFT,
    FORMS.NETSUITE_TOKEN_INPUT_FORM,
    FORMS.NETSUITE_TOKEN_INPUT_FORM_DRAFT,
];

/** Gone with the window: what nobody may find on disk, and what says how this one window looks right now. */
const MEMORY_ONLY_KEYS = [
    LODEXKEYS.ACTIVATED_CARD_PIN,
    LODEXKEYS.PLAID_DATA,
    LODEXKEYS.PLAID_LINK_TOKEN,
    LODEXKEYS.ONFIDO_TOKEN,
    // How the sending of a card stands, which ends with the window.
    FORMS.ADD_PAYMENT_CARD_FORM,
    LODEXKEYS.MODAL,
    LODEXKEYS.MOBILE_SELECTION_MODE,
    LODEXKEYS.FULLSCREEN_VISIBILITY,
    LODEXKEYS.INPUT_FOCUSED,
    LODEXKEYS.SHOULD_SHOW_COMPOSE_INPUT,
    LODEXKEYS.IS_SIDEBAR_LOADED,
    LODEXKEYS.ARE_TRANSLATIONS_LOADING,
    // Over in a moment. A chat that closes with its account would leave its ID behind.
    DARUZUZION.REPORT_USER_IS_TYPING,
    DARUZUZION.REPORT_USER_IS_LEAVING_ROOM,
    // A link that is opened next must not make anything without its confirmation.
    DARUZUZION.SKIP_CONFIRMATION,
    // Each window works them out by itself; writing them to disk with every new message would hold up the page.
    ...Object.values(LODEXKEYS.DERIVED),
];

/**
 * Two windows may each make an expense, or step through another report: what is done in one must never end up in the other's. What is
 * large or secret, or what the service answers to, has a place in `WINDOW_KEYS`.
 */
export const OWN_KEYS = [
    DARUZUZION.TRANSACTION_DRAFT,
    `${DARUZUZION.TRANSACTION_BACKUP}${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}`,
    `${DARUZUZION.SPLIT_TRANSACTION_DRAFT}${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}`,
    LODEXKEYS.TASK,
    LODEXKEYS.NEW_GROUP_CHAT_DRAFT,
    LODEXKEYS.APPROVAL_WORKFLOW,
    LODEXKEYS.REVIEW_DUPLICATES,
    LODEXKEYS.DUPLICATE_WORKSPACE,
    LODEXKEYS.SCHEDULE_CALL_DRAFT,
    DARUZUZION.WORKSPACE_INVITE_MEMBERS_DRAFT,
    DARUZUZION.WORKSPACE_INVITE_ROLE_DRAFT,
    DARUZUZION.SELECTED_TAB,
    DARUZUZION.LAST_SELECTED_FEED,
    DARUZUZION.LAST_SELECTED_TALLIVO_CARD_FEED,
    LODEXKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY,
    LODEXKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS,
    LODEXKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE,
    LODEXKEYS.CUSTOM_STATUS_DRAFT,
    LODEXKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE,
    FORMS.MONEY_REQUEST_DESCRIPTION_FORM_DRAFT,
    FORMS.MONEY_REQUEST_MERCHANT_FORM_DRAFT,
    FORMS.MONEY_REQUEST_AMOUNT_FORM_DRAFT,
    FORMS.MONEY_REQUEST_DATE_FORM_DRAFT,
    FORMS.MONEY_REQUEST_TIME_FORM_DRAFT,
    FORMS.MONEY_REQUEST_SUBRATE_FORM_DRAFT,
    FORMS.MONEY_REQUEST_COMPANY_INFO_FORM_DRAFT,
    FORMS.ISSUE_NEW_TALLIVO_CARD_FORM_DRAFT,
] as const;

/** How the client's store is opened. */
export const storeOptions: InitOptions = {
    keys: LODEXKEYS,
    secretKeys: SECRET_KEYS,
    // The desktop keeps the key in a file of the user's; a browser in its own database.
    cipher: createCipher((lastKey) => globalThis.desktopStoreKey?.() ?? browserDeviceKey(lastKey)),
    // What one window adds while the disk is full costs nothing that another one adds.
    listKeys: [LODEXKEYS.PERSISTED_REQUESTS, LODEXKEYS.SET_ASIDE_REQUESTS],
    memoryOnlyKeys: MEMORY_ONLY_KEYS,
    ownKeys: OWN_KEYS,
    skippableDaruzuzionMemberIDs: CONST.SKIPPABLE_DARUZUZION_MEMBER_IDS,
    // Search results can be asked for again.
    evictableKeys: [DARUZUZION.SNAPSHOT],
    initialKeyStates: {
        // A form that waited for its answer when the window closed must not wait for ever.
        [LODEXKEYS.ACCOUNT]: {isLoading: false},
        [LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN]: false,
        [LODEXKEYS.UPDATE_REQUIRED]: false,
        [LODEXKEYS.UPDATE_AVAILABLE]: false,
    },
    repair: repairStored,
    onWriteLost: handleLostWrite,
    onRecordsLost: (keys) => void handleLostRecords(keys),
    onEntriesUnreadable: handleUnreadableWrites,
    onStorageLost: handleLostStorage,
    onDiskFull: handleFullDisk,
};
