/*
 * Defines the suggested searches of the menu, decides which of them a user is offered, and finds
 * the one to which a query belongs. The items are built once, when the module loads, and their
 * hashes go into KEYS_BY_HASH, which getSearchKey and getMenuKey consult. getTypeMenuSections
 * filters the items by the user's workspaces and by counts of the kind that countToDos returns. An
 * item therefore needs its entry in the lists, and a rule in CONCERNS if it is to be offered
 * without a count.
 */
import type {IconName} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    awaitsApproval,
    canApproveIOU,
    canIOUBePaid,
    canSubmitReport,
    isExpenseReport,
    isIOUReport,
    isReportOwner,
    isSettled,
} from '@src/libs/reports/ReportUtils';
import {isPaidGroupPolicy, isPolicyAdmin, isPreferredExporter} from '@src/libs/workspaces/PolicyUtils';
import {buildSearchQueryJSON, buildSearchQueryString, getQueryHashes, sanitizeSearchValue} from '@src/libs/search/SearchQueryUtils';
import type {PlainTranslationPath} from '@src/languages/types';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {SearchDataType, SearchQueryJSON} from '@src/types/lodex/Search';
import type {SearchKey} from './types';

const {DATA_TYPES, SEARCH_KEYS} = CONST.SEARCH;

export interface TypeMenuItem {
    key: SearchKey;
    translationPath: PlainTranslationPath;
    icon: IconName;
    query: string;
}

export interface TypeMenuSection {
    translationPath?: PlainTranslationPath;
    items: TypeMenuItem[];
}

/**
 * The text is parsed and written out again, so that query has the form that buildSearchQueryString
 * gives it rather than the one typed here.
 */
const item = (key: SearchKey, translationPath: PlainTranslationPath, icon: IconName, text: string): TypeMenuItem => ({
    key,
    translationPath,
    icon,
    query: buildSearchQueryString(buildSearchQueryJSON(text)),
});

const DATA_ITEMS = [
    item(SEARCH_KEYS.EXPENSES, 'common.expenses', 'receipt', 'type:expense'),
    item(SEARCH_KEYS.REPORTS, 'common.reports', 'report', 'type:expense-report'),
    item(SEARCH_KEYS.CHATS, 'search.menu.chats', 'chat-bubble', 'type:chat'),
];

const TO_DO_ITEMS = [
    item(SEARCH_KEYS.SUBMIT, 'search.menu.submit', 'send', 'type:expense-report action:submit'),
    item(SEARCH_KEYS.APPROVE, 'search.menu.approve', 'thumbs-up', 'type:expense-report action:approve'),
    item(SEARCH_KEYS.PAY, 'search.menu.pay', 'pay', 'type:expense-report action:pay'),
    item(SEARCH_KEYS.EXPORT, 'search.menu.export', 'export', 'type:expense-report action:export'),
];

const ACCOUNTING_ITEMS = [
    item(SEARCH_KEYS.STATEMENTS, 'search.menu.statements', 'bank', 'type:expense group-by:card expense-type:card posted:last-statement'),
    item(
        SEARCH_KEYS.UNAPPROVED_CASH,
        'search.menu.unapprovedCash',
        'cash',
        'type:expense status:drafts,outstanding group-by:from expense-type:cash,distance,per-diem reimbursable:yes',
    ),
    item(
        SEARCH_KEYS.UNAPPROVED_CARD,
        'search.menu.unapprovedCards',
        'credit-card',
        'type:expense status:drafts,outstanding group-by:card expense-type:card',
    ),
    item(
        SEARCH_KEYS.RECONCILIATION,
        'search.menu.reconciliation',
        'transfer',
        'type:expense group-by:withdrawal-id withdrawal-type:reimbursement',
    ),
];

/**
 * The source of the hash lookup below, so an item missing here would not be recognised by its
 * query. The items offered depend on the user, but this list doesn't.
 */
const suggestedSearchList = [...DATA_ITEMS, ...TO_DO_ITEMS, ...ACCOUNTING_ITEMS];

/** The searches of the menu in which people look for what they have filed. */
export const OWN_SPENDING_SEARCHES = suggestedSearchList
    .filter(({key}) => key === SEARCH_KEYS.EXPENSES || key === SEARCH_KEYS.REPORTS || key === SEARCH_KEYS.SUBMIT)
    .flatMap(({query}) => buildSearchQueryJSON(query) ?? []);

type Policies = Record<string, Policy | undefined> | undefined;
type Counts = Partial<Record<SearchKey, number>>;

/**
 * Being the workspace's approver is enough, and so is being named in the approval chain of at
 * least one employee, including for reports over a limit.
 */
const approves = ({approver, employeeList = {}}: Policy, login: string) =>
    approver === login ||
    Object.values(employeeList).some(({submitsTo, forwardsTo, overLimitForwardsTo}) =>
        [submitsTo, forwardsTo, overLimitForwardsTo].includes(login),
    );

/** What a workspace must be to the user for a search to concern them. */
const CONCERNS: Partial<Record<SearchKey, (policy: Policy, login: string) => boolean>> = {
    // Asked just for paid group workspaces, since getTypeMenuSections drops the others first. So
    // this one is offered to anyone who has such a workspace.
    submit: () => true,
    // Where approval is optional, even the named approver isn't offered this search on account of
    // that workspace.
    approve: (policy, login) => policy.approvalMode !== CONST.POLICY.APPROVAL_MODE.OPTIONAL && approves(policy, login),
    pay: (policy) => isPolicyAdmin(policy) && policy.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO,
    export: isPreferredExporter,
    statements: (policy) => isPolicyAdmin(policy),
    unapprovedCash: (policy) => isPolicyAdmin(policy),
    unapprovedCard: (policy) => isPolicyAdmin(policy),
    // Being an admin isn't enough here: the workspace also needs a bank account.
    reconciliation: (policy) => isPolicyAdmin(policy) && !!policy.achAccount?.bankAccountID,
};

/** A statement is that of one feed. */
function withFeed(entry: TypeMenuItem, feedID: string | undefined): TypeMenuItem {
    // The filter is added to the finished query, which then goes through item once more. Other
    // entries, and a statement without a feedID, come back unchanged.
    const {key, translationPath, icon, query} = entry;
    return feedID && key === SEARCH_KEYS.STATEMENTS
        ? item(key, translationPath, icon, `${query} feed:${sanitizeSearchValue(feedID)}`)
        : entry;
}

/** The searches that everybody has at hand, and those that concern the user or have something waiting. */
export function getTypeMenuSections(policies: Policies, login = '', counts: Counts = {}, defaultFeedID?: string): TypeMenuSection[] {
    // Missing policies are skipped along with workspaces that aren't paid group ones.
    const workspaces = Object.values(policies ?? {}).flatMap((policy) => (policy && isPaidGroupPolicy(policy) ? [policy] : []));
    // Something waiting is reason enough, even without a fitting workspace. A count of 0 doesn't
    // hide an item: the workspaces are asked next, and one that fits will do.
    const isOffered = ({key}: TypeMenuItem) => !!counts[key] || workspaces.some((policy) => CONCERNS[key]?.(policy, login));
    const sections: TypeMenuSection[] = [
        {items: DATA_ITEMS},
        {translationPath: 'search.menu.toDo', items: TO_DO_ITEMS.filter(isOffered)},
        {
            translationPath: 'search.menu.accounting',
            items: ACCOUNTING_ITEMS.filter(isOffered).map((entry) => withFeed(entry, defaultFeedID)),
        },
    ];
    // Without this, a user with nothing to do would see the heading of an empty section. The first
    // section always stays, as its items aren't filtered.
    return sections.filter(({items}) => items.length > 0);
}

/**
 * Uses recentSearchHash, the same hash that getSearchKey reads from a query. Should two items have
 * the same hash, the later one in the list would win.
 */
const KEYS_BY_HASH: ReadonlyMap<number | undefined, SearchKey> = new Map(
    suggestedSearchList.map(({key, query}) => [buildSearchQueryJSON(query)?.recentSearchHash, key]),
);

/**
 * Types not listed here, such as tasks, lead to no entry unless the query itself is one of the
 * menu's.
 */
const KEYS_BY_TYPE: Partial<Record<SearchDataType, SearchKey>> = {
    [DATA_TYPES.EXPENSE]: SEARCH_KEYS.EXPENSES,
    [DATA_TYPES.EXPENSE_REPORT]: SEARCH_KEYS.REPORTS,
    [DATA_TYPES.CHAT]: SEARCH_KEYS.CHATS,
};

/**
 * A feed filter changes the hash, so a statement made by withFeed isn't found directly. The filter
 * is taken out, the hash is worked out anew, and the result must be that of the plain statements
 * search.
 */
function isStatementOfFeed(query: SearchQueryJSON): boolean {
    const flatFilters = query.flatFilters.filter(({key}) => key !== CONST.SEARCH.SYNTAX_FILTER_KEYS.FEED);
    return KEYS_BY_HASH.get(getQueryHashes({...query, flatFilters}).recentSearchHash) === SEARCH_KEYS.STATEMENTS;
}

/** The menu's search that a query is, whatever its order, if it is one of them. */
export const getSearchKey = (query: SearchQueryJSON | undefined): SearchKey | undefined =>
    KEYS_BY_HASH.get(query?.recentSearchHash) ?? (query && isStatementOfFeed(query) ? SEARCH_KEYS.STATEMENTS : undefined);

/** The entry of the menu to which a search belongs: filters don't lead out of it. */
export const getMenuKey = (query: SearchQueryJSON | undefined): SearchKey | undefined =>
    getSearchKey(query) ?? (query && KEYS_BY_TYPE[query.type]);

/** How many reports wait for the user to submit, approve or pay them. */
export function countToDos(reports: Record<string, Report | undefined> | undefined, policies: Policies): Counts {
    const {POLICY, REPORT} = LODEXKEYS.DARUZUZION;
    // Starting from 0 means that the three counts are there even without reports. Exports aren't
    // counted, so that item depends on CONCERNS alone when these counts are used.
    const counts = {[SEARCH_KEYS.SUBMIT]: 0, [SEARCH_KEYS.APPROVE]: 0, [SEARCH_KEYS.PAY]: 0};
    for (const report of Object.values(reports ?? {})) {
        // Only expense and IOU reports that aren't settled yet can wait for someone.
        if (!report || (!isExpenseReport(report) && !isIOUReport(report)) || isSettled(report)) {
            continue;
        }
        // May be undefined, as when the report's workspace isn't among the policies; the report is
        // still checked.
        const policy = policies?.[`${POLICY}${report.policyID}`];
        // The three tests are independent, so one report can add 1 to more than one count.
        counts.submit += Number(isReportOwner(report) && canSubmitReport(report, policy));
        counts.approve += Number(canApproveIOU(report, policy));
        // A report that still awaits approval isn't counted as payable yet. The chat it belongs to
        // is looked up among the same reports, so a caller that passes just a part of them may
        // leave canIOUBePaid without it.
        counts.pay += Number(!awaitsApproval(report, policy) && canIOUBePaid(report, reports?.[`${REPORT}${report.chatReportID}`], policy));
    }
    return counts;
}
