import {pickBy} from 'es-toolkit';
import type {SharedEntries, SharedList} from '@src/types/lodex/SharedLists';
import type {CustomUnit, Policy, TaxRatesWithDefault} from '@src/types/lodex/workspaces/Policy';
import type {PolicyEmployee} from '@src/types/lodex/workspaces/PolicyEmployee';
import LODEXKEYS from './LODEXKEYS';

/*
 * What must be known of a key, or of a field of its record, while a change of it waits. The compiler asks for a line here when a list is
 * added that several people may change. A draft has DRAFT in the name of its key.
 */

const {DARUZUZION, FORMS} = LODEXKEYS;

/**
 * Whether a change of a list counts by what it adds and removes. Then what others do to the list meanwhile counts too, and what was refused
 * counts no more. Of the other lists the last change stands as a whole.
 */
const ARE_CHANGES_JOINED: Record<SharedList, boolean> = {
    [DARUZUZION.TRANSACTION_VIOLATIONS]: true,
    [DARUZUZION.REPORT_ACTIONS_PAGES]: false,
    [DARUZUZION.POLICY_RECENTLY_USED_CATEGORIES]: false,
    [DARUZUZION.POLICY_RECENTLY_USED_DESTINATIONS]: false,
    [DARUZUZION.IMPORTED_SPREADSHEET_MEMBER_DATA]: false,

    // Workspaces
    approvalRules: true,
    expenseRules: true,
    subRates: false,
    formerKeys: false,

    // Their report fields
    values: false,
    disabledOptions: false,
    externalIDs: false,
    keys: false,

    // Their accounting systems
    customLists: false,
    customSegments: false,
    dimensions: false,
};

/** Single values that name an entry of a list, and so change with it, unless somebody has just chosen them: then the entry is marked. */
const FOLLOWING: ReadonlyArray<keyof CustomUnit | keyof Policy | keyof PolicyEmployee | keyof TaxRatesWithDefault> = [
    'defaultExternalID',
    'foreignTaxDefault',
    'defaultCategory',
    'approver',
    'technicalContact',
    'submitsTo',
    'forwardsTo',
    'overLimitForwardsTo',
];

/** Whether an entry that somebody else has removed shows once more when a change of it is refused, to say why. */
const DO_ENTRIES_RETURN: Record<SharedEntries, boolean> = {
    [DARUZUZION.POLICY_CATEGORIES]: true,
    [DARUZUZION.POLICY_CATEGORIES_DRAFT]: false,
    // A whole list of tags would be offered for expenses, and displace the others there
    [DARUZUZION.POLICY_TAGS]: false,
    [DARUZUZION.DEPRECATED_POLICY_MEMBER_LIST]: false,
    [DARUZUZION.WORKSPACE_CARDS_LIST]: false,
    [DARUZUZION.REPORT_ACTIONS]: false,
    [LODEXKEYS.BANK_ACCOUNT_LIST]: false,
    [LODEXKEYS.CARD_LIST]: false,
    [LODEXKEYS.FUND_LIST]: false,
    [LODEXKEYS.PERSONAL_DETAILS_LIST]: false,
    [LODEXKEYS.SAVED_SEARCHES]: true,

    // Within workspaces and lists of tags
    tags: true,
    taxes: true,
    customUnits: true,
    rates: true,
    fieldList: true,
    employeeList: true,
    employees: false,

    // Within reports and card feeds
    participants: false,
    privateNotes: false,
    companyCards: false,
};

/** Takes keys, prefixes of families and names of fields, and says whether a key or a field is one of them. */
function among(names: readonly string[]) {
    const known = new Set(names);
    const families = names.filter((name) => name.endsWith('_'));
    return (place: string) => known.has(place) || families.some((prefix) => place.startsWith(prefix));
}

const chosen = (table: Record<string, boolean>) => Object.keys(pickBy(table, Boolean));
const drafts = Object.entries({...LODEXKEYS, ...FORMS, ...DARUZUZION}).flatMap(([name, key]) =>
    name.includes('DRAFT') && typeof key === 'string' ? [key] : [],
);

/** What a refusal puts into a draft is the user's text, not an old value. */
export const isDraft = among(drafts);

export const joinsChanges = among([...chosen(ARE_CHANGES_JOINED), ...FOLLOWING]);

export const returnsEntries = among(chosen(DO_ENTRIES_RETURN));

/**
 * What people say about themselves, and how they pay and are paid. An error there tells of something that they have chosen or typed, and
 * not merely how a request went.
 */
export const isOfAccount = among([
    LODEXKEYS.PERSONAL_DETAILS_LIST,
    LODEXKEYS.PRIVATE_PERSONAL_DETAILS,
    LODEXKEYS.LOGIN_LIST,
    LODEXKEYS.SAVED_SEARCHES,
    LODEXKEYS.USER_WALLET,
    LODEXKEYS.BANK_ACCOUNT_LIST,
    LODEXKEYS.FUND_LIST,
    LODEXKEYS.CARD_LIST,
]);

/**
 * What follows from the expenses of a report. While changes wait it is worked out from those that show, so what a change itself says of it
 * counts only for a new report.
 */
export const REPORT_TOTALS = ['total', 'unheldTotal', 'nonReimbursableTotal', 'unheldNonReimbursableTotal', 'transactionCount'] as const;
