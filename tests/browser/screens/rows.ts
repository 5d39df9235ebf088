/*
 * Holds what a screen's pattern can't tell by itself: which records fill its parameters, who has
 * to be signed in, and which steps come first. The expressions are tested against the pattern with
 * its colons, as in "r/:reportID/notes", and not against the finished address. The matching rows
 * are laid over each other in the order of the table, and required parameters that are still open
 * take a usual value. Broad expressions therefore stand before narrow ones, and moving a row can
 * change what a screen is opened with.
 */
import type {Page} from 'playwright-core';
import SCREENS from '@src/constants/SCREENS';
import {HARBOR} from '../workspaces/workspacePage';
import {
    COMPANY_CARD,
    DINNER,
    DOMAIN_ID,
    EXPENSE_CHAT,
    FAIR,
    GROUP,
    ILSE_ID,
    LUMEN,
    NGOZIS_CHAT,
    PHYSICAL_CARD,
    ROOM,
    SHUTTLE,
    SUBMITTED_REPORT,
    threadOf,
    TRIP_ROOM,
    VIRTUAL_CARD,
} from './records';
import * as Situations from './situations';
import * as Steps from './steps';

/**
 * The keys are parameter names without the colon or the question mark. Numbers may stand here
 * because a value becomes text only when it is encoded into the address. Zero counts as a value:
 * the lookup falls back on null and undefined alone, so the "transactionID: 0" of the trip row is
 * kept and the usual transaction is not used. Slashes and other special characters are encoded, so
 * a value can't add a further part to the path.
 */
type Values = Record<string, string | number>;

/**
 * A row names only what differs, so all its fields are optional. When several rows fit, their
 * values are joined name by name, while any other field is replaced as a whole. The start of an
 * expense shows both: the general expense row gives it transactionID 1, the expense chat and a
 * draft to prepare, and the next row sets "before: undefined". The two values stay and the draft
 * is dropped. Leaving the field out of the second row would have kept the draft.
 */
export interface Row {
    /** What stands for the parameters of the address. */
    values?: Values;
    /**
     * Written without the question mark, which is added when the address is put together. Unlike
     * the values it goes in unencoded, so special characters have to be encoded here already. Two
     * fitting rows don't join their queries: the later one wins.
     */
    query?: string;
    /** The owner of the seeded company, if nothing is said. */
    situation?: Situations.Situation;
    /** Leaves behind the draft that the screen shows. */
    before?: (page: Page) => Promise<unknown>;
    /** For a screen that shows what only the press before it hands over: this stands for opening the address. */
    reach?: (page: Page, address: string) => Promise<unknown>;
    /** For an address that is meant to lead on: where to. */
    leadsTo?: string;
    /** Only the app for phones has it, so it must say that it is not here. */
    isForPhones?: boolean;
}

/**
 * Rows that set different fields add up. A pattern that ends in "/activate" meets one row with
 * cardID 81000001, in place of the usual 81000002, and another with this situation, and it gets
 * both.
 */
const {WITH_EVERYTHING} = Situations;

/**
 * The fallback for required parameters that no fitting row names. In a pattern that begins with
 * "r/:reportID/notes" the accountID comes from its row as 5101, while reportID comes from here as
 * 4100000000000002. Several entries belong together: reportActionID is the ID of ROOM followed by
 * 001, threadReportID is the thread of the same SHUTTLE that transactionID names, and rateID
 * begins with the ID of the workspace in policyID. Whoever changes one of these records has to
 * change its partners too. A new required parameter needs an entry here or in a row, or building
 * the addresses throws.
 */
export const USUAL_VALUES: Values = {
    accountID: 5102,
    action: 'create',
    approverIndex: 0,
    bank: 'vcf',
    bankAccountID: 7001,
    cardID: VIRTUAL_CARD,
    categoryName: 'Lodging',
    connection: 'netsuite',
    contactMethod: 'ilse@harborandpine.studio',
    contentType: 'referralFriend',
    currentRole: 'all',
    customFieldType: 'customField1',
    domain: 'harborandpine.studio',
    feed: 'vcf',
    fieldID: 'field_id_COST_CENTER',
    firstApproverEmail: 'tomas@harborandpine.studio',
    integration: 'uber',
    iouType: 'submit',
    login: 'zofia@harborandpine.studio',
    newContactMethod: 'ilse@fjordpost.example',
    newRole: 'submitter',
    orderWeight: 0,
    pageIndex: 0,
    policyID: HARBOR,
    rateID: `${HARBOR}-van`,
    reason: 'dontUnderstand',
    reportActionID: `${ROOM}001`,
    reportFieldID: 'field_id_COST_CENTER',
    reportID: ROOM,
    reportOrAccountID: ROOM,
    result: 'success',
    role: 'all',
    tagName: 'Studio',
    taxCode: 'id_FOOD',
    threadReportID: threadOf(SHUTTLE),
    transactionID: SHUTTLE,
    validateCode: '123456',
    valueIndex: 0,
    yearMonth: '202601',
};

/** What screens need beyond the usual values. Every row whose expression fits a screen's pattern counts, a later one over an earlier. */
export const ROWS: ReadonlyArray<[RegExp, Row]> = [
    // Chats and reports
    [/^r\/:reportID\/participants/, {values: {reportID: GROUP, accountID: 5104}}],
    [/^r\/:reportID\/notes/, {values: {accountID: ILSE_ID}}],
    [/^r\/:reportID\/(title|assignee)/, {situation: WITH_EVERYTHING, values: {reportID: Situations.TASK}}],
    [/^r\/:reportID\/split/, {situation: WITH_EVERYTHING, values: {reportID: NGOZIS_CHAT, reportActionID: Situations.SPLIT_ENTRY}}],
    [/^search\/r\/|^r\/:reportID\/(change-workspace|edit|add-unreported)/, {values: {reportID: FAIR}}],
    [/change-approver/, {values: {reportID: SUBMITTED_REPORT}}],
    [/^r\/:reportID\/trip/, {values: {reportID: TRIP_ROOM, transactionID: 0, sequenceIndex: 0}}],
    [/^attachment$/, {query: `source=${Situations.PICTURE_ADDRESS}`}],
    [/attachment\/add/, {reach: Steps.pickAttachment}],
    [/^new\/chat\/confirm$/, {reach: Steps.gatherGroup}],
    [/^new\/chat\/confirm\/name$/, {reach: Steps.nameGroup}],
    [/^share\//, {situation: Situations.SHARING_A_FILE}],

    // Expenses
    [
        /^:action/,
        {values: {transactionID: 1, reportID: EXPENSE_CHAT}, before: Steps.beginExpense('manual', SCREENS.MONEY_REQUEST.CREATE_TAB_MANUAL)},
    ],
    [/^:action\/:iouType\/start/, {before: undefined}],
    [
        /^:action\/:iouType\/(distance|waypoint)/,
        {before: Steps.beginExpense('distance-new/distance-map', SCREENS.MONEY_REQUEST.DISTANCE_CREATE_TAB_MAP)},
    ],
    [/^:action\/:iouType\/(destination|time|subrate)/, {before: Steps.beginPerDiem}],
    [/^:action\/:iouType\/report\/:reportID\/edit/, {reach: Steps.selectExpense('report', /^Move/), before: undefined}],
    [/^receipt-view/, {reach: Steps.viewPhotograph}],
    [/\/draft\//, {values: {transactionID: 1, reportID: EXPENSE_CHAT}, before: Steps.scanReceipt}],
    [/transaction\/:transactionID\/receipt/, {values: {reportID: threadOf(SHUTTLE)}}],
    [/^:type\/edit\/reason/, {values: {type: 'expense', transactionID: DINNER, reportID: threadOf(DINNER)}}],
    [/^reject/, {values: {transactionID: `${SUBMITTED_REPORT}01`, reportID: SUBMITTED_REPORT}}],
    [/^create\/split-expense/, {reach: Steps.beginSplit}],
    [/^edit\/split-expense/, {reach: Steps.editSplit}],
    [/duplicates\/(review\/|confirm)/, {situation: Situations.WITH_UNLIKE_DUPLICATES, reach: Steps.reviewDuplicates}],
    [/\/merge$/, {reach: Steps.beginMerge}],
    [/\/merge\/receipt/, {reach: Steps.chooseMergePartner}],
    [/\/merge\/details/, {reach: Steps.chooseMergeReceipt}],
    [/\/merge\/confirmation/, {reach: Steps.chooseMergeDetails}],
    [/^search\/r\/:reportID\/hold/, {reach: Steps.selectExpense('report', 'Hold')}],
    [/^search\/hold/, {reach: Steps.selectExpense('search', 'Hold')}],
    [/^search\/move-transactions/, {reach: Steps.selectExpense('search', /^Move/)}],
    [/^search\/saved-search/, {query: 'name=Meals&q=type:expense'}],

    // The account
    [/report-card-lost|\/activate$/, {values: {cardID: PHYSICAL_CARD}}],
    [/\/activate$/, {situation: WITH_EVERYTHING}],
    [/enter-signer-info/, {query: 'currency=GBP&country=GB'}],
    [/^bank-account\/:stepToOpen/, {query: `policyID=${HARBOR}`}],
    [/two-factor-auth\/verify$/, {before: Steps.copyRecoveryCodes}],
    [/two-factor-auth\/(success|disable)$/, {situation: Situations.WITH_SECOND_FACTOR}],
    [/^2fa-required/, {situation: Situations.OWING_SECOND_FACTOR}],
    [/unlock-account$/, {situation: Situations.LOCKED}],
    [/verify-account/, {situation: Situations.UNVALIDATED}],
    [/^debug\/:formType/, {values: {formType: 'report', fieldName: 'type'}}],
    [/^debug\/details/, {values: {fieldName: 'created'}}],
    [/^debug\/transaction/, {values: {index: 0}}],

    // Workspaces
    [/domain.*:accountID/, {values: {accountID: DOMAIN_ID}}],
    [/verified/, {situation: WITH_EVERYTHING}],
    [/rules\/(auto-|audit)|receipt-partners\//, {situation: WITH_EVERYTHING}],
    [/overview\/currency/, {situation: Situations.CUSTOMER, values: {policyID: LUMEN}}],
    [/\/imported/, {reach: Steps.uploadInto}],
    [/import\/multi-level/, {reach: Steps.uploadLevels}],
    [/imported\/multi-level/, {reach: Steps.importLevels}],
    [/imported\/confirmation/, {reach: Steps.importMembers}],
    [/per-diem\//, {values: {rateID: `${HARBOR}-germany`, subRateID: `${HARBOR}-germany-1`}}],
    [/reports\/(value|list-values|add-value)/, {values: {reportFieldID: 'field_id_COST_CENTER'}}],
    [/invite-message/, {reach: Steps.chooseInvitee}],
    [/approvals\/new/, {reach: Steps.addWorkflow}],
    [/approvals\/approver/, {before: Steps.editWorkflow}],
    [/company-cards\/:bank/, {values: {cardID: COMPANY_CARD}}],
    [/:feed\/bank-connection/, {values: {feed: 'oauth.chase.com'}}],
    [/accounting\/(:connection|netsuite\/add)|:cardID\/export/, {situation: Situations.WITH_NETSUITE}],
    [/:first/, {values: {first: 'import', second: 'custom-lists', third: 0, fourth: 'listName'}}],
    [/sage-intacct\/dimension/, {situation: Situations.WITH_INTACCT}],

    // Before the account
    [/^onboarding\/(?!explanation|migrated|test-drive|product-tour)/, {situation: Situations.NEWCOMER}],
    [/join-workspaces/, {situation: Situations.NEW_COLLEAGUE}],
    [/private-domain/, {situation: Situations.UNVALIDATED_COLLEAGUE}],
    [/^(troubleshoot\/console|sign-in-with-|[uv]\/|transition)/, {situation: Situations.SIGNED_OUT}],
    [/^sign-in-modal/, {situation: Situations.VISITOR}],

    // Sidebars, which a wide window shows beside their first page
    [/^home$/, {leadsTo: SCREENS.REPORT}],
    [/^settings$/, {leadsTo: SCREENS.SETTINGS.PROFILE.ROOT}],
    [/^workspaces\/:policyID$/, {leadsTo: SCREENS.WORKSPACE.PROFILE}],
    [/^domain\/:accountID$/, {leadsTo: SCREENS.DOMAIN.SAML}],

    // Addresses that lead on
    [/^start\//, {values: {iouRequestType: 'manual'}, leadsTo: SCREENS.MONEY_REQUEST.CREATE_TAB_MANUAL}],
    [/^(submit|track)-expense$/, {leadsTo: SCREENS.MONEY_REQUEST.CREATE}],
    [/^share\/submit-details/, {values: {reportOrAccountID: EXPENSE_CHAT}, leadsTo: SCREENS.MONEY_REQUEST.STEP_CONFIRMATION}],
    [/^valetor$/, {leadsTo: SCREENS.REPORT}],
    [/:policyID\/join$/, {leadsTo: SCREENS.WORKSPACE.PROFILE}],
    [/setup\/sync$/, {leadsTo: SCREENS.WORKSPACE.ACCOUNTING.ROOT}],
    [/^(u\/|sign-in-with-saml)/, {leadsTo: 'ReportsSplitNavigator'}],

    [/^pay\/new\/add-debit-card|trip\/:transactionID$/, {isForPhones: true}],
];
