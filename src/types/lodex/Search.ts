import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Errors, PendingAction} from './OfflineFeedback';
import type {PersonalDetailsList} from './people/PersonalDetails';
import type {Policy} from './workspaces/Policy';
import type {Report} from './reports/Report';
import type {ReportActions} from './reports/ReportAction';
import type {ReportNameValuePairs} from './reports/ReportNameValuePairs';
import type {Transaction} from './expenses/Transaction';
import type {TransactionViolations} from './expenses/TransactionViolation';

export type SearchDataType = ValueOf<typeof CONST.SEARCH.DATA_TYPES>;
export type SearchFilterKey = ValueOf<typeof CONST.SEARCH.SYNTAX_FILTER_KEYS>;
export type SearchOperator = ValueOf<typeof CONST.SEARCH.SYNTAX_OPERATORS>;
export type SearchGroupBy = ValueOf<typeof CONST.SEARCH.GROUP_BY>;
export type SearchSortBy = ValueOf<typeof CONST.SEARCH.TABLE_COLUMNS>;
export type SearchSortOrder = ValueOf<typeof CONST.SEARCH.SORT_ORDER>;

/** A leaf compares a filter's key with values; an inner node joins two nodes. */
export interface SearchFilterNode {
    operator: SearchOperator;
    left: SearchFilterNode | SearchFilterKey | (string & {});
    right: SearchFilterNode | string | string[];
}

export interface SearchFilterEntry {
    key: SearchFilterKey | (string & {});
    filters: Array<{operator: SearchOperator; value: string | number}>;
}

/** A parsed search query. */
export interface SearchQueryJSON {
    /** The text that was parsed. */
    inputQuery: string;
    type: SearchDataType;
    /** Empty for all. */
    status: string | string[];
    sortBy: SearchSortBy;
    sortOrder: SearchSortOrder;
    groupBy?: SearchGroupBy;
    policyID?: string[];
    filters: SearchFilterNode | null;
    /** The tree's leaves. */
    flatFilters: SearchFilterEntry[];
    /** Tells this search from others; its results are stored under it. */
    hash: number;
    /** The same without order and workspaces. */
    recentSearchHash: number;
    /** Only what is searched by, not the values. */
    similarSearchHash: number;
}

/** An expense with what a search says about it. A change in the store can take these fields away until the next search. */
export interface FoundTransaction extends Transaction {
    /** Where the expense is talked about; "0" while nobody has. */
    transactionThreadReportID?: string;
    isFromOneTransactionReport?: boolean;
    canDelete?: boolean;
    /** The currency of the search's sums. Beside it, `convertedAmount` is in that currency, and negative for what was spent. */
    convertedCurrency?: string;
    /** The payment by which the money for it left the bank, and when. */
    withdrawalID?: string;
    debitPosted?: string;
}

/** Results keep the keys that their records have in the store. */
export type SearchResultsData = {personalDetailsList?: PersonalDetailsList} & {[Key in `report_${string}`]?: Report} & {
    [Key in `policy_${string}`]?: Policy;
} & {
    [Key in `transactions_${string}`]?: FoundTransaction;
} & {[Key in `transactionViolations_${string}`]?: TransactionViolations} & {[Key in `reportActions_${string}`]?: ReportActions} & {
    [Key in `reportNameValuePairs_${string}`]?: ReportNameValuePairs;
};

/** The results of one search. */
export interface SearchResults {
    data: SearchResultsData;
    search: {
        isLoading?: boolean;
        offset?: number;
        hasMoreResults?: boolean;
        count?: number;
        /** The sum of all results, in minor units. */
        total?: number;
        currency?: string;
        status?: string | string[];
        type?: SearchDataType;
        /** The IDs of the messages or tasks that were found; `data` also holds what lies around them. */
        hits?: Record<string, boolean>;
    };
    errors?: Errors | null;
}

/** By the hash of the query. */
export type SavedSearches = Record<string, {name: string; query: string; pendingAction?: PendingAction | null; errors?: Errors | null}>;

/** By the hash of the query. */
export type RecentSearches = Record<string, {query: string; timestamp: string}>;

/** The search whose results the report page steps through. */
export interface LastSearchQuery {
    queryJSON?: SearchQueryJSON;
    offset?: number;
    hasMoreResults?: boolean;
    /** How many results were known when this was written. */
    previousLengthOfResults?: number;
    /** The report page may count the results once more. */
    allowPostSearchRecount?: boolean;
    searchKey?: ValueOf<typeof CONST.SEARCH.SEARCH_KEYS>;
}
